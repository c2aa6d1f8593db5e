/*
 * Renders summaries as pressable rows, either chapters grouped under their arcs or arcs alone. In
 * the chapter list the arcs come first as collapsible groups, followed by the uncovered chapters.
 * Pressing a row hands the summary and its kind to onOpen, except for an arc heading in the
 * chapter list, which just opens or closes its group. Both lists build arc titles, token counts
 * and savings with the same helpers, so an arc reads alike in either.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { arcTokenStats, getPercentOfTokensSavedByChapter, listChaptersOfArc } from '@/helpers/story/storyMemory';
import { formatLocalNumber } from '@/helpers/text/format';
import {
  ARC_SUMMARY_KIND,
  CHAPTER_SUMMARY_KIND,
  type ChatSummary,
  type SummaryKind,
} from '@/services/chat/memory/summaryKinds';
import type { Arc, Chapter } from '@/types/chat';
import { SummaryNumberBadge } from './SummaryNumberBadge';
import type { ChatMemory } from './useChatMemory';

interface Props {
  memory: Pick<ChatMemory, 'chapters' | 'arcs' | 'uncovered'>;
  onOpen: (kind: SummaryKind, summary: ChatSummary) => void;
}

/**
 * The uncovered chapters are added after the groups without a check for overlap, so they must not
 * include a chapter that listChaptersOfArc returns for an arc, or it would be listed twice.
 */
export const ChapterList = ({ memory: { chapters, arcs, uncovered }, onOpen }: Props) => (
  <View style={styles.list}>
    {arcs.map(arc => (
      <ArcGroup key={arc._id} arc={arc} chapters={chapters} onOpen={onOpen} />
    ))}
    {uncovered.map(chapter => (
      <ChapterRow key={chapter._id} chapter={chapter} onPress={() => onOpen(CHAPTER_SUMMARY_KIND, chapter)} />
    ))}
  </View>
);

/**
 * The full chapter list is needed here just to work out each arc's saving. The range uses the
 * arc's chapter bounds as stored, without the added one that message positions get in ChapterRow.
 */
export function ArcList({ memory: { chapters, arcs }, onOpen }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.list}>
      {arcs.map(arc => {
        const { chaptersFrom: from, chaptersTo: to, disabled } = arc;
        const range = t('chatSettings.memory.arcRange', { from, to });
        return (
          <PressableElement
            key={arc._id}
            onPress={() => onOpen(ARC_SUMMARY_KIND, arc)}
            style={[styles.row, styles.arc, disabled && styles.disabled]}
          >
            <SummaryNumberBadge isArc />
            <Words title={arcTitle(t, arc)} line={`${range} • ${tokensOf(t, arc)}`} saved={savedBy(arc, chapters)} />
            <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
          </PressableElement>
        );
      })}
    </View>
  );
}

/**
 * The helpers below are plain functions that cannot call hooks, so the component passes its
 * translate function in.
 */
type Translate = ReturnType<typeof useTranslation>['t'];
const arcTitle = (t: Translate, { title, arcNumber }: Arc) =>
  title || t('arcDetails.arcFallback', { number: arcNumber });
const tokensOf = (t: Translate, { summaryTokens = 0 }: ChatSummary) =>
  `${formatLocalNumber(summaryTokens)} ${t('chatSettings.memory.tokens')}`;
/**
 * Turns a saving of zero or less into undefined, which makes Words leave the percentage out: 35
 * stays 35, while -10 becomes 0 and then undefined. NaN ends up as undefined too, because it
 * passes through Math.max and is falsy.
 */
const savedBy = (arc: Arc, chapters: readonly Chapter[]) =>
  Math.max(0, arcTokenStats(arc, chapters).percentageSaved) || undefined;

function ArcGroup({ arc, chapters, onOpen }: { arc: Arc; chapters: readonly Chapter[] } & Pick<Props, 'onOpen'>) {
  const { t } = useTranslation();
  // Each group has its own open state, so several can be open at once. It is lost when the list
  // unmounts, and the groups then start closed again.
  const [isOpen, setOpen] = useState(false);
  // Picked out even while the group is closed, because the heading shows how many chapters there
  // are.
  const own = listChaptersOfArc(arc, chapters);
  return (
    <View>
      <PressableElement
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={[styles.row, styles.arc, arc.disabled && styles.disabled]}
      >
        <SummaryNumberBadge isArc />
        <Words
          title={arcTitle(t, arc)}
          line={`${t('chatSettings.memory.chapterCount', { count: own.length })} (${tokensOf(t, arc)})`}
          saved={savedBy(arc, chapters)}
        />
        <Ionicons aria-hidden name={isOpen ? 'chevron-down' : 'chevron-forward'} size={18} color={palette.goldenrod} />
      </PressableElement>
      {isOpen && (
        <View style={styles.group}>
          {own.map(chapter => (
            <ChapterRow key={chapter._id} chapter={chapter} onPress={() => onOpen(CHAPTER_SUMMARY_KIND, chapter)} />
          ))}
        </View>
      )}
    </View>
  );
}

function ChapterRow({ chapter, onPress }: { chapter: Chapter; onPress: () => void }) {
  const { t } = useTranslation();
  const { chapterNumber, title, messagesFrom, messagesTo, disabled } = chapter;
  // Message positions count from zero, so a chapter from 0 to 19 is shown as 1 to 20. Unlike
  // savedBy for arcs, the saving below is passed on unclamped, so a negative result can be shown.
  const range = t('chatSettings.memory.chapterRange', { from: messagesFrom + 1, to: messagesTo + 1 });
  return (
    <PressableElement onPress={onPress} style={[styles.row, disabled && styles.disabled]}>
      <SummaryNumberBadge>{chapterNumber}</SummaryNumberBadge>
      <Words
        title={title}
        line={`${range} (${tokensOf(t, chapter)})`}
        saved={getPercentOfTokensSavedByChapter(chapter)}
      />
      <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
    </PressableElement>
  );
}

/**
 * An undefined saving hides the percentage. Otherwise the sign decides the look: 40 gives "+40%"
 * and 0 gives "0%" in the saved colour, while -5 gives "-5%" in the lost colour, its minus coming
 * from the number itself.
 */
const Words = ({ title, line, saved }: { title?: string; line: string; saved?: number }) => (
  <View style={styles.words}>
    <StyledText numberOfLines={2} size="label">
      {title}
    </StyledText>
    <Text style={styles.line}>
      {line}
      {saved !== undefined && (
        <Text style={saved < 0 ? styles.lost : styles.saved}>{` ${saved > 0 ? '+' : ''}${saved}%`}</Text>
      )}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  arc: { backgroundColor: 'rgba(255,191,105,0.1)' },
  disabled: { opacity: 0.5 },
  group: {
    gap: 6,
    marginTop: 6,
    marginLeft: 16,
    paddingLeft: 12,
    borderLeftWidth: 2,
    borderLeftColor: palette.goldenrod,
  },
  words: { flex: 1, gap: 3 },
  line: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70] },
  saved: { color: palette.green[275] },
  lost: { color: palette.red[275] },
});
