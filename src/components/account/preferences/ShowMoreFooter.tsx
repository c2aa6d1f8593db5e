/*
 * Provides the two endings of a preference list: a footer with the shown and total counts and an
 * optional button, and a message for a list without rows.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  shown: number;
  total: number;
  /**
   * Null means there is nothing further to load, which hides the button but keeps the counts.
   */
  onMore: (() => void) | null;
  isBusy?: boolean;
}

export function ShowMoreFooter({ shown, total, onMore, isBusy = false }: Props) {
  const { t } = useTranslation();
  // With a total of zero the footer gives way to the empty message.
  if (!total) return null;
  return (
    <View style={styles.end}>
      <Text style={styles.text}>{t('contentPreferences.showing', { shown, total })}</Text>
      {onMore && <PillButton quiet label={t('contentPreferences.loadMore')} busy={isBusy} onPress={onMore} />}
    </View>
  );
}

export function EmptyPreferenceList({ term, children }: { term: string; children: ReactNode }) {
  const { t } = useTranslation();
  // A term of blanks alone counts as no search, so the caller's own text appears instead of the
  // no-matches message.
  return (
    <Text role="status" style={styles.nothing}>
      {term.trim() ? t('contentPreferences.noMatches', { query: term.trim() }) : children}
    </Text>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 56 },
  text: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  nothing: {
    ...TEXT_SIZES[15],
    alignSelf: 'center',
    maxWidth: 340,
    paddingVertical: 48,
    color: palette.blueGray[200],
    textAlign: 'center',
  },
});
