/*
 * Turns the error of a failed load into a readable text and offers a button that calls `retry`.
 */
import embarrassed from '@assets/vesk/renvi/renvi_embarrassment.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { errorText } from '@/helpers/net/errorText';
import { EmptyScene } from './EmptyScene';
import { PillButton } from './PillButton';

interface Props {
  /**
   * Can be whatever was thrown, since TypeScript can't know the type of a caught value; errorText
   * makes the message from it.
   */
  error: unknown;
  retry: () => void;
}

/** Shown instead of a list that could not be loaded. */
export function FailedScene({ error, retry }: Props) {
  const { t } = useTranslation();
  return (
    <EmptyScene picture={embarrassed} text={errorText(error)}>
      <PillButton label={t('common.retry')} onPress={retry} style={styles.button} />
    </EmptyScene>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 220 } });
