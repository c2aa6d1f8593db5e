/*
 * Lays out the memory tab for one kind of summary: model and detail settings, the button for a new
 * run, its progress, the existing summaries and an entry for writing one by hand. Run state is
 * read from the app store, while counts, lists and settings come from memory. The run button
 * doesn't start work here but opens a planning dialog for the kind. Opening or writing a summary
 * is left to the parent through callbacks.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  CHAPTER_SIZE,
  CHAPTERS_PER_ARC,
  countChaptersReadyToSummarise,
  countSummarisedMessages,
} from '@/helpers/story/storyMemory';
import { getSummaryDetailLevel, SUMMARY_DETAIL_LEVELS } from '@/helpers/story/summaryCost';
import { useAppSelector } from '@/redux/store';
import type { ChatSummary, SummaryKind } from '@/services/chat/memory/summaryKinds';
import { showMessage } from '@/services/dialogs';
import type { OnSettingsUpdate } from '@/types/settingsTabs';
import { ArcSizeDialog } from './ArcSizeDialog';
import { ChapterCountDialog } from './ChapterCountDialog';
import { ArcList, ChapterList } from './SummaryLists';
import { SummaryModelRow } from './SummaryModelRow';
import { SummaryProgressCard } from './SummaryProgressCard';
import type { ChatMemory } from './useChatMemory';

interface Props {
  kind: SummaryKind;
  memory: ChatMemory;
  onSettingsUpdate: OnSettingsUpdate;
  onOpen: (kind: SummaryKind, summary: ChatSummary) => void;
  onWrite: (kind: SummaryKind) => void;
}

export function SummaryTab({ kind, memory, onSettingsUpdate, onOpen, onWrite }: Props) {
  const { t } = useTranslation();
  // A message count that is undefined is taken as 0, which keeps missing above zero for chapters
  // and the run button off.
  const { chatId, chapters, arcs, uncovered, settings, messageCount = 0 } = memory;
  const isArc = kind.name === 'arc';
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  const [isPlanning, setPlanning] = useState(false);
  // The store holds one record per kind, not per chat, so this may describe a run in another chat.
  const run = useAppSelector(({ app }) => (isArc ? app.arcProgress : app.summarizationProgress));
  // Label and progress card react just to a run in this chat. The buttons below check
  // run.isRunning alone, so a run of this kind in another chat blocks them as well.
  const isHere = run.isRunning && run.chatId === chatId;
  // Looks at both kinds, so the detail level is locked on either tab while a chapter or arc run is
  // active in this chat.
  const isBusyHere = useAppSelector(({ app }) =>
    [app.arcProgress, app.summarizationProgress].some(one => one.isRunning && one.chatId === chatId),
  );

  // Summarizing needs messages for at least two chapters, because the newest messages are not summarized.
  const missing = isArc
    ? CHAPTERS_PER_ARC.min - uncovered.length
    : 2 * CHAPTER_SIZE - (messageCount - countSummarisedMessages(chapters));
  // A missing value of zero or less means enough material is waiting. With a CHAPTER_SIZE of 20,
  // for example, 50 messages of which 20 are summarised leave 30, so 40 - 30 = 10 are missing.
  // Writing a chapter by hand goes by the helper's count instead, so it can be allowed while the
  // run button is still off.
  const canWriteOwn = isArc ? missing <= 0 : countChaptersReadyToSummarise(messageCount, chapters) > 0;
  const isEmpty = !(isArc ? arcs : chapters).length;
  const runLabel = text(isArc ? (isHere ? 'creatingArc' : 'createArc') : isHere ? 'summarizing' : 'summarizeStory');

  // Chapters are counted once more on press, by the helper rather than by missing. A result of
  // zero shows a warning and the dialog stays closed.
  const plan = () => {
    if (!isArc && !countChaptersReadyToSummarise(messageCount, chapters))
      return showMessage(text('noChaptersToCreate'), 'warning');
    setPlanning(true);
  };
  // The hint about missing chapters is left out while there are no chapters at all, so an empty
  // arc tab then shows just its empty notice. The dialogs are mounted only while planning, so
  // their local state starts afresh each time one is opened.
  return (
    <>
      <SummaryModelRow kind={kind} memory={memory} onSettingsUpdate={onSettingsUpdate} />
      <SingleChoiceButtons
        inLine
        label={text('summaryDetail')}
        options={SUMMARY_DETAIL_LEVELS.map(({ key, saving }) => ({
          key,
          title: `${text(`summaryDetailLevels.${key}`)}\n${text('summaryDetailSaving', { percent: saving })}`,
        }))}
        value={getSummaryDetailLevel(settings)}
        onChange={summaryDetail => {
          // Pressing the level already in use saves nothing.
          if (summaryDetail !== getSummaryDetailLevel(settings)) void onSettingsUpdate({ summaryDetail }, true);
        }}
        disabled={isBusyHere}
        note={text(`summaryDetailHints.${getSummaryDetailLevel(settings)}`)}
      />
      <PillButton
        label={isHere ? `${runLabel} (${run.current}/${run.total})` : runLabel}
        disabled={missing > 0 || run.isRunning}
        onPress={plan}
      />
      {isHere && <SummaryProgressCard kind={kind} run={run} />}
      {missing > 0 && (!isArc || chapters.length > 0) && (
        <Text style={styles.hint}>{text(isArc ? 'chaptersNeededForArc' : 'messagesNeeded', { count: missing })}</Text>
      )}
      {isEmpty ? (
        <View style={styles.empty}>
          <Ionicons
            aria-hidden
            name={isArc ? 'library-outline' : 'folder-open-outline'}
            size={32}
            color={palette.whiteAlpha[30]}
          />
          <Text style={styles.hint}>{text(isArc ? 'noArcs' : 'noChapters')}</Text>
        </View>
      ) : isArc ? (
        <ArcList memory={memory} onOpen={onOpen} />
      ) : (
        <ChapterList memory={memory} onOpen={onOpen} />
      )}
      <PressableElement
        disabled={!canWriteOwn || run.isRunning}
        onPress={() => onWrite(kind)}
        style={[styles.own, (!canWriteOwn || run.isRunning) && styles.off]}
      >
        <Ionicons aria-hidden name="pencil" size={18} color={palette.blue[100]} />
        <View style={styles.words}>
          <StyledText size="label">{text(isArc ? 'writeOwnArc' : 'writeOwnChapter')}</StyledText>
          <StyledText size="note">{text('writeOwnHint')}</StyledText>
        </View>
        <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.blue[100]} />
      </PressableElement>
      {isPlanning &&
        (isArc ? (
          <ArcSizeDialog memory={memory} onClose={() => setPlanning(false)} />
        ) : (
          <ChapterCountDialog memory={memory} onClose={() => setPlanning(false)} />
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  hint: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70], textAlign: 'center' },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  own: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.blue[100],
  },
  off: { opacity: 0.45 },
  words: { flex: 1, gap: 2 },
});
