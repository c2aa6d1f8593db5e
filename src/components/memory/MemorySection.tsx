/*
 * Shows a chat's memory as a collapsible card with figures, a tab each for chapters and arcs, and
 * pages for reading or writing a summary. `useChatMemory` supplies one memory object, which the
 * figures, tabs and pages share. Three pieces of local state decide which tab is chosen, which
 * summary is open and which kind is being written. Another hook can set the first two from outside
 * the card.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { Spinner } from '@/components/kit/Spinner';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import {
  CHAPTER_SIZE,
  CHAPTERS_PER_ARC,
  countSummarisedMessages,
  countSummarisedTokens,
  countSummaryTokens,
  getPercentOfTokensSaved,
} from '@/helpers/story/storyMemory';
import { formatLocalNumber } from '@/helpers/text/format';
import {
  ARC_SUMMARY_KIND,
  CHAPTER_SUMMARY_KIND,
  type ChatSummary,
  type SummaryKind,
} from '@/services/chat/memory/summaryKinds';
import { openLink } from '@/services/openLink';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import type { MessageJumpTarget } from '@/types/requests';
import type { OnSettingsUpdate } from '@/types/settingsTabs';
import { MemoryTabs } from './MemoryTabs';
import { SummaryPage } from './SummaryPage';
import { SummaryTab } from './SummaryTab';
import { useChatMemory } from './useChatMemory';
import { useOpenRequestedMemory } from './useOpenRequestedMemory';
import { WriteSummaryPage } from './WriteSummaryPage';

/**
 * The parent owns the expanded state; this component only reports that the header was pressed.
 */
interface Props {
  chatId: string;
  chatInfo: ChatInfo;
  isExpanded: boolean;
  onToggleExpanded: () => void;
  onSettingsUpdate: OnSettingsUpdate;
  onGoToMessage?: (target: MessageJumpTarget) => void;
  /** Scrolls the settings tab to a view within the memory section. */
  onFocusList: (target: View | null) => void;
  allLlms: readonly LlmModel[];
}

export function MemorySection(props: Props) {
  const { chatInfo, isExpanded, onToggleExpanded, onSettingsUpdate, onGoToMessage, onFocusList, allLlms } = props;
  const { t } = useTranslation();
  // Also receives `isExpanded`, so the hook knows whether the card is open.
  const memory = useChatMemory(chatInfo, allLlms, isExpanded);
  // A missing message count is treated as 0, which keeps the count out of the header and the badge
  // hidden.
  const { chapters, arcs, messageCount = 0 } = memory;
  // Holds the name of the kind, which doubles as the tab key; the kind object is picked from it
  // when the list is rendered. The name is also the key of `SummaryTab`, so switching tabs mounts
  // a new list and drops the local state of the old one.
  const [name, setName] = useState<SummaryKind['name']>('chapter');
  // Keeps the kind and the id rather than the summary itself, so an open page shows the newest
  // data after a reload. The kind is needed to know which list to search.
  const [shown, setShown] = useState<{ kind: SummaryKind; id: string } | null>(null);
  // Kind of summary being written, or null while that page is closed. It is independent of
  // `shown`, so closing one page leaves the other alone.
  const [written, setWritten] = useState<SummaryKind | null>(null);
  // Handed to both the tab bar and the hook below, which gives the hook a view to scroll to.
  const tabs = useRef<View>(null);
  const open = (kind: SummaryKind, { _id }: ChatSummary) => setShown({ kind, id: _id });
  // Passes the same functions that the user's own presses use, so a requested memory takes the
  // same path as a tapped one.
  useOpenRequestedMemory({ memory, tabs, showTab: setName, open, onFocusList });

  const text = (key: string) => t(`chatSettings.memory.${key}`);
  // Serves the figures and also the badge, which appears once the messages not yet summarised
  // would fill two chapters.
  const summarised = countSummarisedMessages(chapters);
  const inUse = countSummaryTokens(chapters, arcs);
  // Compares the tokens of the summarised messages with those of the summaries in use. The result
  // is shown only when above 0, so a memory that saves nothing displays no percentage.
  const saved = getPercentOfTokensSaved(countSummarisedTokens(chapters), inUse);
  // These figures are shown even when they are 0, unlike the header's counts, so the row keeps its
  // three columns. The labels serve as React keys and must differ from each other.
  const figures = [
    [arcs.length, text('arcs')],
    [chapters.length, text('chapters')],
    [summarised, text('messages')],
  ] as const;
  // Translation key and number for each part of the collapsed header. The number is passed as
  // `count`, from which i18next chooses the plural form.
  const counts = [
    ['chatSettings.memory.messageCount', messageCount],
    ['chatSettings.memory.arcCount', arcs.length],
    ['chatSettings.memory.chapterCount', chapters.length],
  ] as const;
  // Leaves out zeros: with 40 messages, no arcs and 2 chapters, the header gets two parts. `map`
  // returns a new array, so the percentage can be pushed onto it.
  const summary = counts.filter(([, count]) => count > 0).map(([key, count]) => t(key, { count }));
  if (saved > 0) summary.push(t('chatSettings.memory.percentSaved', { percent: saved }));
  // Looks the open summary up again on each render. If it is no longer in its list, for instance
  // after deletion, `entry` is undefined and the page disappears although `shown` is still set.
  // When the page closes, it clears `shown` only if that is still the same object, so a summary
  // opened in the meantime stays open.
  const entry = shown && (shown.kind === ARC_SUMMARY_KIND ? arcs : chapters).find(({ _id }) => _id === shown.id);
  return (
    <>
      <Card
        collapsible
        title={t('chatSettings.main.memory')}
        summary={summary.join(' • ')}
        badge={messageCount - summarised >= 2 * CHAPTER_SIZE ? text('available') : undefined}
        isOpen={isExpanded}
        onToggle={onToggleExpanded}
      >
        <View style={styles.about}>
          <Text style={styles.description}>
            {text('sectionDescription')}{' '}
            {HELP_PAGE_URLS.memory && (
              <Text accessibilityRole="link" onPress={() => openLink(HELP_PAGE_URLS.memory!)} style={styles.link}>
                {t('common.learnMore')}
              </Text>
            )}
          </Text>
          <View style={styles.tokens}>
            <Text style={styles.number}>
              {formatLocalNumber(inUse)} <Text style={styles.what}>{text('tokens')}</Text>
            </Text>
            {saved > 0 && <Text style={styles.saved}>+{saved}%</Text>}
          </View>
        </View>
        <View style={styles.figures}>
          {figures.map(([count, what]) => (
            <View key={what} style={styles.figure}>
              <Text style={styles.number}>{formatLocalNumber(count)}</Text>
              <Text style={styles.what}>{what}</Text>
            </View>
          ))}
        </View>
        <MemoryTabs
          ref={tabs}
          tabs={[
            { key: 'chapter', title: text('chapters') },
            {
              key: 'arc',
              title: text('arcs'),
              news: memory.uncovered.length >= CHAPTERS_PER_ARC.min ? text('available') : undefined,
            },
          ]}
          value={name}
          onChange={setName}
        />
        {memory.error ? (
          <ListLoadError error={memory.error} retry={memory.reload} />
        ) : memory.isLoading ? (
          <Spinner alone size="large" />
        ) : (
          <SummaryTab
            key={name}
            kind={name === 'arc' ? ARC_SUMMARY_KIND : CHAPTER_SUMMARY_KIND}
            memory={memory}
            onSettingsUpdate={onSettingsUpdate}
            onOpen={open}
            onWrite={setWritten}
          />
        )}
      </Card>
      {shown && entry && (
        <SummaryPage
          key={shown.id}
          kind={shown.kind}
          summary={entry}
          memory={memory}
          onClose={() => setShown(open => (open === shown ? null : open))}
          onGoToMessage={onGoToMessage}
        />
      )}
      {written && <WriteSummaryPage kind={written} memory={memory} onClose={() => setWritten(null)} />}
    </>
  );
}

/**
 * `what` is nested inside `number` in the token count, where text styles are inherited, so it sets
 * its own size, colour and font. Tabular digits have equal widths, which keeps numbers from
 * shifting as they change.
 */
const styles = StyleSheet.create({
  about: { flexDirection: 'row', gap: 16, alignItems: 'flex-start' },
  description: { ...TEXT_SIZES[14], flex: 1, color: palette.whiteAlpha[70] },
  link: { color: palette.blue[100], textDecorationLine: 'underline' },
  tokens: { alignItems: 'flex-end', gap: 2 },
  saved: { ...TEXT_SIZES[13], color: palette.green[275], fontFamily: 'Roboto-Medium' },
  figures: { flexDirection: 'row', paddingVertical: 12, borderRadius: 12, backgroundColor: palette.whiteAlpha[4] },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  number: { ...TEXT_STYLES.title, fontVariant: ['tabular-nums'] },
  what: { ...TEXT_SIZES[12], color: palette.whiteAlpha[60], fontFamily: 'Roboto-Regular' },
});
