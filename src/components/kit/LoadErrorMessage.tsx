/*
 * Shows a failed load as an empty-list message: a picture, the text that userErrorMessage derives
 * from the error, and a translated button that calls retry. It keeps no state, so the parent has
 * to replace it when data arrives.
 */
import embarrassed from '@assets/vesk/renvi/renvi_embarrassment.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { userErrorMessage } from '@/helpers/net/errorText';
import { EmptyListMessage } from './EmptyListMessage';
import { PillButton } from './PillButton';

interface Props {
  error: unknown;
  retry: () => void;
}

export function LoadErrorMessage({ error, retry }: Props) {
  const { t } = useTranslation();
  return (
    <EmptyListMessage picture={embarrassed} text={userErrorMessage(error)}>
      <PillButton label={t('common.retry')} onPress={retry} style={styles.button} />
    </EmptyListMessage>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 220 } });
