/*
 * Displays a running summary job: what is being written, which step it is at, a progress bar and a
 * line of live figures. It holds no state and draws everything from the run record it is given.
 * The stop button calls stopChapterSummarization, and a record in the 'stopping' phase hides that
 * button and changes the status text.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { ArcSummaryProgress, ChapterSummaryProgress } from '@/redux/appSlice';
import { liveSummaryStatsLine, stopChapterSummarization } from '@/services/chat/memory/summaries';
import type { SummaryKind } from '@/services/chat/memory/summaryKinds';
import { SummaryNumberBadge } from './SummaryNumberBadge';

export function SummaryProgressCard({
  kind,
  run,
}: {
  /**
   * Has to match the run: the wording follows kind, while the number is read from whichever field
   * the run carries.
   */
  kind: SummaryKind;
  run: ChapterSummaryProgress | ArcSummaryProgress;
}) {
  const { t } = useTranslation();
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  const isArc = kind.name === 'arc';
  const { title, current, phase } = run;
  // A total of 0 becomes 1, so the width of the bar comes out as 0% instead of NaN.
  const total = run.total || 1;
  // Without a number the badge shows an ellipsis, and the heading falls back from title to number
  // to a general preparing text.
  const number = 'arcNumber' in run ? run.arcNumber : run.chapterNumber;
  const isStopping = phase === 'stopping';
  // The text names the step in progress and the bar what lies behind it: with current 2 and total
  // 5, the text gets 3 of 5 and the bar is 40% wide. The cap keeps a run with current 5 at 5 of 5
  // instead of 6.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <SummaryNumberBadge isArc={isArc}>{number ?? '…'}</SummaryNumberBadge>
        <View style={styles.words}>
          <StyledText numberOfLines={2} size="label">
            {title || (number ? text(isArc ? 'writingArc' : 'writingChapter', { number }) : text('preparingSummary'))}
          </StyledText>
          <StyledText aria-live="polite" size="note">
            {isStopping
              ? text('stoppingAfterChapterShort')
              : text(isArc ? 'creatingArcProgress' : 'summarizingProgress', {
                  current: Math.min(current + 1, total),
                  total,
                })}
          </StyledText>
        </View>
        {!isStopping && (
          <ActionPill
            label={text('stop')}
            spoken={text('stopAfterChapter')}
            icon={['ion', 'stop']}
            onPress={() => stopChapterSummarization()}
          />
        )}
      </View>
      <View style={styles.track}>
        <View {...highContrastFillProps} style={[styles.done, { width: `${Math.round((current / total) * 100)}%` }]} />
      </View>
      <StyledText size="note">{liveSummaryStatsLine(run, t)}</StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 14, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  track: { height: 3, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[10] },
  done: { height: '100%', backgroundColor: palette.blue[75] },
});
