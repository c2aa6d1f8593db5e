/*
 * Renders a box of label and value rows with the token counts and cost of one summary, which can
 * be a chapter or an arc. The two are told apart by the field arcNumber, and that choice selects
 * both the translation prefix and the source of the statistics. Rows are gathered in display order
 * in one array and drawn by a single map. A chapter without llmUsage renders nothing, while an arc
 * without it still shows its token rows.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { arcTokenStats, getPercentOfTokensSavedByChapter } from '@/helpers/story/storyMemory';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { formatLocalNumber } from '@/helpers/text/format';
import type { Arc, Chapter } from '@/types/chat';

/**
 * Both names are returned when the list holds both types or neither: ['free'] gives the free name,
 * ['paid'] the paid one, and a missing or empty list gives "free/paid" with the configured names.
 */
function listPayingCreditTypes({ balanceTypes = [] }: NonNullable<Chapter['llmUsage']>) {
  const { free, paid } = SITE.currency;
  const isFree = balanceTypes.includes('free');
  return isFree === balanceTypes.includes('paid') ? `${free}/${paid}` : isFree ? free : paid;
}

export function SummaryUsage({ summary, chapters }: { summary: Chapter | Arc; chapters: readonly Chapter[] }) {
  const { t } = useTranslation();
  const { llmUsage, summaryTokens = 0 } = summary;
  const isArc = 'arcNumber' in summary;
  const page = isArc ? 'arcDetails' : 'chapterDetails';
  if (!isArc && !llmUsage) return null;
  const stats = isArc
    ? arcTokenStats(summary, chapters)
    : { chaptersTokens: summary.messagesTokens ?? 0, percentageSaved: getPercentOfTokensSavedByChapter(summary) };
  const of = `${formatLocalNumber(summaryTokens)}/${formatLocalNumber(stats.chaptersTokens)}`;

  // The label also serves as the React key of its row, so no label may be pushed twice.
  const rows: [label: string, value: string, isGood?: boolean][] = [];
  if (isArc) {
    rows.push([`${page}.chaptersTokens`, `${formatLocalNumber(stats.chaptersTokens)} tokens`]);
    rows.push([`${page}.arcSummary`, `${formatLocalNumber(summaryTokens)} tokens`]);
  }
  if (llmUsage) {
    rows.push([`${page}.model`, llmUsage.llmSnapshot?.name ?? llmUsage.llmSnapshot?.model ?? 'N/A']);
    const read = `${formatLocalNumber(llmUsage.promptTokens)} in / ${formatLocalNumber(llmUsage.completionTokens)} out`;
    rows.push([`${page}.${isArc ? 'llmTokens' : 'tokens'}`, read]);
  }
  // A saving of zero or less gets no row, so a summary that is longer than its source doesn't show
  // a negative percentage.
  if (stats.percentageSaved > 0) rows.push([`${page}.saved`, `${stats.percentageSaved}% (${of} tokens)`, true]);
  if (llmUsage) {
    rows.push([
      `${page}.cost`,
      `${roundTo(baseUnitsToCredits(llmUsage.totalCost ?? 0), 2)} ${listPayingCreditTypes(llmUsage)}`,
    ]);
  }
  return (
    <View style={styles.box}>
      {rows.map(([label, value, isGood]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{t(label)}</Text>
          <Text style={[styles.value, isGood && styles.good]}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 14, borderRadius: 12, backgroundColor: palette.whiteAlpha[4] },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
  value: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.whiteAlpha[90], textAlign: 'right' },
  good: { color: palette.green[275] },
});
