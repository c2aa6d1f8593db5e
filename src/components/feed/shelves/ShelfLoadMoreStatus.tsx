/*
 * Shows the state of loading further cards at the end of a row: a spinner while they load, a retry
 * button after a failure, and otherwise nothing. Loading comes first, so a retry in progress hides
 * the button. Both states share the style `more`, whose fixed width of 72 keeps the row from
 * changing its length between them.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { CardRowProps } from './CardRow.types';

export function ShelfLoadMoreStatus({ isLoadingMore, retry }: Pick<CardRowProps, 'isLoadingMore' | 'retry'>) {
  const { t } = useTranslation();
  if (isLoadingMore) return <Spinner alone style={styles.more} />;
  if (!retry) return null;
  return (
    <PressableElement label={t('common.retry')} onPress={retry} style={[styles.more, styles.retry]}>
      <Ionicons name="refresh" size={22} color={palette.blue[100]} />
      <Text style={styles.text}>{t('common.retry')}</Text>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  more: { width: 72, height: '100%' },
  retry: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { ...TEXT_SIZES[13], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
