/*
 * Lets the player write a chapter or arc summary by hand and read its source in a second tab. The
 * title and summary are kept as persisted text under a key for the kind and branch, and are
 * forgotten only after the server has accepted them. For an arc, a stepper chooses how many of the
 * uncovered chapters it covers, counted from the first one, and the reading tab shows the same
 * chapters. Saving goes through one canSave condition, which controls both the button and the save
 * function.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NumberStepper } from '@/components/kit/form/NumberStepper';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { asApiError } from '@/helpers/net/apiTypes';
import { CHAPTERS_PER_ARC, getHighestNumberOrZero } from '@/helpers/story/storyMemory';
import { createPlayerWrittenSummary } from '@/services/chat/memory/summaryEdits';
import type { SummaryKind } from '@/services/chat/memory/summaryKinds';
import { showMessage } from '@/services/dialogs';
import type { Chapter } from '@/types/chat';
import { MemoryTabs } from './MemoryTabs';
import { SourceMessages } from './SourceMessages';
import { SummaryFields } from './SummaryFields';
import type { ChatMemory } from './useChatMemory';

interface Props {
  kind: SummaryKind;
  memory: ChatMemory;
  onClose: () => void;
}

export function WriteSummaryPage({ kind, memory, onClose }: Props) {
  const { t } = useTranslation();
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  const { chatId, branchId, uncovered } = memory;
  const isArc = kind.name === 'arc';
  // One more than the highest existing number of this kind: with chapters up to 7, the page
  // announces chapter 8. It is also the key of the source messages, so they are mounted afresh
  // when another chapter arrives meanwhile.
  const number = getHighestNumberOrZero((isArc ? memory.arcs : memory.chapters).map(kind.numberOf)) + 1;
  // The branch and kind are part of the key, so the draft of an arc and that of a chapter, or
  // drafts on two branches, don't overwrite each other.
  const place = `own ${kind.name} ${branchId}`;
  const title = usePersistedText(`${place} title`);
  const words = usePersistedText(`${place} summary`);
  const [tab, setTab] = useState<'write' | 'read'>('write');
  // Null until the stepper is used; until then the arc covers all uncovered chapters and follows
  // their number.
  const [chosen, setChosen] = useState<number | null>(null);
  const [isSaving, setSaving] = useState(false);
  const [error, setError] = useState<string | null>(null);

  // This number can become smaller while the page is open, because arcs may be written in the background.
  const max = uncovered.length;
  // The choice is limited on each render instead of being changed in the state: with 12 chosen and
  // only 9 chapters left, the arc covers 9, and the choice of 12 counts again if there are enough
  // chapters later.
  const arcSize = Math.min(chosen ?? max, max);
  // Text of spaces alone doesn't count, because save sends the trimmed text. The minimum size
  // applies only to arcs; a chapter can be saved whatever arcSize is.
  const canSave =
    Boolean(title.text.trim() && words.text.trim()) && (!isArc || arcSize >= CHAPTERS_PER_ARC.min) && !isSaving;

  async function save() {
    if (!canSave) return;
    setSaving(true);
    setError(null);
    try {
      // The trimmed text is taken before the request, so the drafts can be forgotten afterwards
      // without affecting what was sent.
      const own = { title: title.text.trim(), summary: words.text.trim() };
      const saved = await createPlayerWrittenSummary(kind, chatId, own, arcSize);
      // The drafts must outlive the await: if the request fails, control jumps to the catch block
      // and the player's text is still there for another attempt.
      title.forget();
      words.forget();
      // The number returned by the service takes precedence over the one computed here, which may
      // be outdated by the time the request ends.
      showMessage(text(isArc ? 'customArcCreated' : 'customChapterCreated', { number: saved ?? number }));
      onClose();
    } catch (reason) {
      setError(asApiError(reason).message || text('customSaveFailed'));
      // Saving is switched off only after a failure. After a success, the page stays locked while
      // onClose takes it away, so a second press can't create the summary twice.
      setSaving(false);
    }
  }
  return (
    <ReusableModal
      visible
      title={text(isArc ? 'writeArcTitle' : 'writeChapterTitle')}
      initialHeightPercent={0.92}
      maxHeightPercent={0.95}
      onClose={onClose}
      dismissDisabled={isSaving}
      showConfirmButton
      confirmButtonText={isSaving ? t('chatSettings.saving') : text('customSave')}
      isConfirmDisabled={!canSave}
      onConfirm={save}
    >
      <View style={styles.tabs}>
        <MemoryTabs
          tabs={[
            { key: 'write', title: text('customTabWrite'), icon: 'create-outline' },
            { key: 'read', title: text('customTabRead'), icon: 'book-outline' },
          ]}
          value={tab}
          onChange={setTab}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.body}>
        {tab === 'write' ? (
          <>
            <Text style={styles.intro}>{text(isArc ? 'customArcIntro' : 'customChapterIntro', { number })}</Text>
            {isArc && (
              <NumberStepper
                title={text('customArcChapters')}
                tooltip={text('customArcChaptersHint', { min: CHAPTERS_PER_ARC.min, max: max })}
                value={arcSize}
                min={Math.min(CHAPTERS_PER_ARC.min, max)}
                max={max}
                disabled={isSaving}
                onChange={setChosen}
              />
            )}
            <SummaryFields
              kind={kind}
              words={{ title: title.text, summary: words.text }}
              onChange={typed => {
                // Compared with undefined and not tested for truth, because an empty string is a
                // valid change: it clears the field. A field that is missing from the change keeps
                // its text.
                if (typed.title !== undefined) title.setText(typed.title);
                if (typed.summary !== undefined) words.setText(typed.summary);
              }}
              disabled={isSaving}
              problem={error}
            />
          </>
        ) : isArc ? (
          <ArcSource chapters={uncovered.slice(0, arcSize)} />
        ) : (
          <SourceMessages key={number} chatId={chatId} />
        )}
      </ScrollView>
    </ReusableModal>
  );
}

function ArcSource({ chapters }: { chapters: readonly Chapter[] }) {
  const { t } = useTranslation();
  const [first, last] = [chapters[0], chapters.at(-1)];
  // Without uncovered chapters, the slice is empty and has neither a first nor a last chapter, so
  // a hint replaces the range.
  if (!first || !last) return <Text style={styles.intro}>{t('chatSettings.memory.customReadEmpty')}</Text>;
  const range = { from: first.chapterNumber, to: last.chapterNumber };
  return (
    <>
      <Text style={styles.intro}>{t('chatSettings.memory.customReadArcHint', range)}</Text>
      {chapters.map(({ _id, chapterNumber, title, summary }) => (
        <View key={_id} style={styles.chapter}>
          <StyledText size="label">{`${chapterNumber}. ${title ?? ''}`}</StyledText>
          <CustomMarkdown fontSize={14}>{summary}</CustomMarkdown>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16, paddingBottom: 4 },
  scroll: { flex: 1 },
  body: { gap: 18, padding: 16 },
  intro: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
  chapter: { gap: 4 },
});
