/*
 * Shows a pill over the chat while a summary of its chapters or arcs is being written, with a
 * headline, a line of detail and a progress bar; a press calls the parent's handler. Both kinds of
 * progress come from the store and may belong to another chat, so they are filtered by chat id
 * first. The run last shown is kept in local state, and all texts are made from that copy.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { liveSummaryStatsLine } from '@/services/chat/memory/summaries';

interface Props {
  chatId: string;
  topOffset?: number;
  hidden?: boolean;
  onPress: () => void;
}

export function SummarizationProgressPill({ chatId, topOffset = 0, hidden = false, onPress }: Props) {
  const { t } = useTranslation();
  const chapters = useAppSelector(({ app }) => app.summarizationProgress);
  const arcs = useAppSelector(({ app }) => app.arcProgress);
  const isOfHere = ({ isRunning, chatId: of }: { isRunning: boolean; chatId: string | null }) =>
    isRunning && of === chatId;
  // Chapters come first in the array, so they win if both kinds are running for this chat.
  const now = [chapters, arcs].find(isOfHere);
  const isShown = !hidden && now !== undefined;
  // Keeps the last text while the pill fades out.
  const [run, setRun] = useState(now ?? chapters);
  // A new progress object replaces the copy during rendering, so the pill is not painted with old
  // numbers first. Once the run ends, nothing replaces it.
  if (now && now !== run) setRun(now);

  const { current, title, summaryTokens, phase } = run;
  // A total of 0 becomes 1, which keeps the bar's width from being a division by zero.
  const total = run.total || 1;
  // Only arc progress has this field, so its presence tells the two shapes apart and lets
  // TypeScript narrow the type.
  const isArc = 'arcNumber' in run;
  const number = isArc ? run.arcNumber : run.chapterNumber;
  const memory = 'chatSettings.memory';
  // The text names the item in progress, while the bar shows those already done: current 2 of 5
  // reads as 3 of 5 with the bar at 40%. At 5 of 5 the limit keeps the text from saying 6.
  const headline =
    phase === 'stopping'
      ? t(`${memory}.stoppingAfterChapterShort`)
      : t(`${memory}.${isArc ? 'creatingArc' : 'summarizing'}Progress`, {
          current: Math.min(current + 1, total),
          total,
        });
  // Blank titles and a token count of 0 drop out, so the separator appears only between two real
  // parts. If nothing is left, the next line falls back to the chapter or arc number, and without
  // a number to the preparing text.
  const news = [title.trim(), summaryTokens && liveSummaryStatsLine(run, t)].filter(Boolean).join(' · ');
  const detail =
    news || (number ? t(`${memory}.writing${isArc ? 'Arc' : 'Chapter'}`, { number }) : t(`${memory}.preparingSummary`));

  return (
    <TransitionView
      aria-hidden={!isShown}
      style={[styles.band, { top: topOffset }, isShown ? styles.shown : styles.away]}
    >
      <PressableElement
        label={headline}
        accessibilityHint={t(`${memory}.tapToOpenMemory`)}
        onPress={onPress}
        style={styles.pill}
      >
        <View style={styles.row}>
          <Spinner color={palette.blue[75]} />
          <View style={styles.lines}>
            <Text numberOfLines={1} style={styles.headline}>
              {headline}
            </Text>
            <Text numberOfLines={1} style={[styles.detail, phase === 'stopping' && styles.dim]}>
              {detail}
            </Text>
          </View>
          <Ionicons name="chevron-forward" size={18} color={palette.whiteAlpha[70]} />
        </View>
        <View style={styles.track}>
          <View
            {...highContrastFillProps}
            style={[styles.done, { width: `${Math.round(Math.min(1, Math.max(0, current / total)) * 100)}%` }]}
          />
        </View>
      </PressableElement>
    </TransitionView>
  );
}

/**
 * The band spans the full width to centre the pill, and box-none lets touches beside the pill
 * reach the messages below. When away, the pill takes none either.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 90,
    alignItems: 'center',
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
    transitionProperty: ['opacity', 'transform', 'visibility'],
    transitionDuration: 250,
  } as ViewStyle,
  shown: { opacity: 1, transform: [{ translateY: 0 }] },
  away: { opacity: 0, transform: [{ translateY: -12 }], pointerEvents: 'none', ...webStyle({ visibility: 'hidden' }) },
  pill: {
    width: '100%',
    maxWidth: 520,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[750],
    boxShadow: `0 8px 24px ${palette.blackAlpha[50]}`,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
  lines: { flex: 1, gap: 2 },
  headline: { ...TEXT_SIZES[14], color: palette.white, fontWeight: '600' },
  detail: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70] },
  dim: { opacity: 0.6 },
  track: { height: 3, backgroundColor: palette.whiteAlpha[10] },
  done: { height: '100%', backgroundColor: palette.blue[75] },
});
