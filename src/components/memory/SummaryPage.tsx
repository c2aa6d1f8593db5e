/*
 * Shows one chapter or arc summary in a modal and lets the player switch from reading to editing
 * it. The typed state is the switch: null means reading, with the action bar and, for chapters, a
 * tab with the source messages; an object means editing, with the input fields and the save
 * button. The actions come from useSummaryActions, whose busy and error values drive the locked
 * buttons, the spinner and the alert.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { IconButton } from '@/components/kit/IconButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { SummaryScreenCallbacks } from '@/services/chat/memory/summaryActions';
import { confirmDiscardChanges, showMessage } from '@/services/dialogs';
import { MemoryTabs } from './MemoryTabs';
import { SourceMessages } from './SourceMessages';
import { type SummaryAction, SummaryActions } from './SummaryActions';
import { SummaryFields } from './SummaryFields';
import { SummaryUsage } from './SummaryUsage';
import { useSummaryActions } from './useSummaryActions';

export function SummaryPage(screen: SummaryScreenCallbacks) {
  const { kind, summary, memory, onClose, onGoToMessage } = screen;
  const { t } = useTranslation();
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  // The empty defaults also serve the change check below: a summary without a title equals an
  // untouched title field, so opening the editor does not count as a change.
  const { title = '', summary: words = '', disabled, manual } = summary;
  // Tested by the presence of the property, not its value, so a chapter object must not carry
  // arcNumber at all, even as undefined.
  const isArc = 'arcNumber' in summary;
  const number = kind.numberOf(summary);
  const [typed, setTyped] = useState<{ title: string; summary: string } | null>(null);
  // The summary as it stood when editing began. It is passed to save along with the typed text,
  // because the summary prop can be a different object by then.
  const [opened, setOpened] = useState(summary);
  const [tab, setTab] = useState<'summary' | 'source'>('summary');
  const { busy, error, dismiss, isCovered, isLatest, isRunning, save, toggle, rewrite, remove, goToFirst } =
    useSummaryActions(screen);

  // Compares the text itself, so typing a letter and deleting it again counts as unchanged: Save
  // turns off and closing asks nothing.
  const isChanged = typed !== null && (typed.title !== title || typed.summary !== words);
  useConfirmUnsavedLeave(isChanged);
  // Without changes the page closes at once; otherwise it closes just when the player agrees to
  // discard them.
  const close = async () => {
    if (!isChanged || (await confirmDiscardChanges())) onClose();
  };
  const saveTyped = async () => {
    // When save reports no success, typed stays as it is, so the player's text remains in the
    // fields for another try. Only a successful save goes on to the reading view and the message.
    if (!typed || !(await save(typed, opened))) return;
    setTyped(null);
    showMessage(text(isArc ? 'arcUpdated' : 'chapterUpdated'));
  };

  // A covered summary can't be edited, rewritten, switched on or off, or deleted from here.
  // Deleting also requires it to be the latest one, and neither deleting nor rewriting is offered
  // during a run. SummaryActions adds its own lock on top while busy is set.
  const actions: SummaryAction[] = [
    {
      key: 'edit',
      icon: 'pencil',
      label: t('common.edit'),
      disabled: isCovered,
      // Both states are set from the same render, so the starting text in the fields matches the
      // summary kept for saving.
      onPress: () => {
        setOpened(summary);
        setTyped({ title, summary: words });
      },
    },
    {
      key: 'rewrite',
      icon: 'refresh-outline',
      label: text('rewrite'),
      disabled: isCovered || isRunning,
      onPress: rewrite,
    },
    {
      key: 'toggle',
      icon: disabled ? 'eye-outline' : 'eye-off-outline',
      label: text(disabled ? 'turnOn' : 'turnOff'),
      color: palette.goldenrod,
      disabled: isCovered,
      onPress: toggle,
    },
    {
      key: 'remove',
      icon: 'trash-outline',
      label: t('common.delete'),
      color: palette.red[275],
      disabled: isCovered || !isLatest || isRunning,
      onPress: remove,
    },
  ];
  // This action is offered for chapters alone, and just when the caller supplied onGoToMessage. It
  // has no covered or latest condition, so it stays usable for a chapter that is part of an arc.
  if (!isArc && onGoToMessage) {
    actions.push({ key: 'go', icon: 'arrow-forward-circle-outline', label: text('goToMessage'), onPress: goToFirst });
  }

  // Chapter numbers are shown as stored, while message positions count from zero and get one
  // added: messages 20 to 39 read as 21 to 40.
  const range =
    'arcNumber' in summary
      ? [summary.chaptersFrom, summary.chaptersTo]
      : [summary.messagesFrom + 1, summary.messagesTo + 1];
  const [from, to] = range;
  // The second entry is falsy unless the summary was written by hand. It is filtered out before
  // joining, so no stray separator is shown.
  const meta = [
    text(isArc ? 'arcSummarizedFrom' : 'chapterSummarizedFrom', { from, to }),
    manual && text('writtenByYou'),
  ];
  // Dismissing is blocked during a save, but not during the other actions. The secondary button
  // drops the typed text without the question that closing asks. The chosen tab outlives editing,
  // so leaving the editor returns to the tab that was open before.
  return (
    <ReusableModal
      visible
      title={`${text(kind.name)} ${number}`}
      initialHeightPercent={0.92}
      maxHeightPercent={0.95}
      onClose={close}
      dismissDisabled={busy === 'save'}
      showConfirmButton={typed !== null}
      confirmButtonText={t(busy === 'save' ? 'chatSettings.saving' : 'common.save')}
      isConfirmDisabled={busy !== null || !isChanged}
      onConfirm={saveTyped}
      showSecondaryButton
      secondaryButtonLabel={t('common.cancel')}
      secondaryButtonIcon={<Ionicons name="close" size={22} color={palette.white} />}
      onSecondaryPress={() => setTyped(null)}
    >
      <View style={styles.page}>
        {!isArc && !typed && (
          <View style={styles.tabs}>
            <MemoryTabs
              tabs={[
                { key: 'summary', title: text('chapterTabSummary'), icon: 'document-text-outline' },
                { key: 'source', title: text('customTabRead'), icon: 'book-outline' },
              ]}
              value={tab}
              onChange={setTab}
            />
          </View>
        )}
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.body}>
          {typed ? (
            <SummaryFields
              kind={kind}
              words={typed}
              onChange={change => setTyped({ ...typed, ...change })}
              disabled={busy === 'save'}
            />
          ) : !isArc && tab === 'source' ? (
            <SourceMessages chatId={memory.chatId} chapterId={summary._id} />
          ) : (
            <>
              <Text style={styles.meta}>{meta.filter(Boolean).join(' · ')}</Text>
              <View style={styles.head}>
                <Text style={styles.title}>{title || (isArc && t('arcDetails.arcFallback', { number }))}</Text>
                {disabled && <Text style={styles.badge}>{text('disabled')}</Text>}
              </View>
              <CustomMarkdown fontSize={15}>{words}</CustomMarkdown>
              <SummaryUsage summary={summary} chapters={memory.chapters} />
              {isCovered && <Text style={styles.meta}>{text('partOfArc')}</Text>}
            </>
          )}
        </ScrollView>
        {error !== null && (
          <View role="alert" style={styles.error}>
            <Ionicons aria-hidden name="alert-circle" size={20} color={palette.red[175]} />
            <Text style={styles.errorText}>{error}</Text>
            <IconButton icon="close" label={t('common.close')} onPress={dismiss} size={18} color={palette.red[175]} />
          </View>
        )}
        {!typed && <SummaryActions actions={actions} busy={busy} />}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingHorizontal: 16, paddingBottom: 4 },
  scroll: { flex: 1 },
  body: { gap: 16, padding: 16 },
  meta: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...TEXT_STYLES.title, flexShrink: 1 },
  badge: {
    ...TEXT_SIZES[11],
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.goldenrod,
    color: palette.goldenrod,
    textTransform: 'uppercase',
  },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingLeft: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(255,100,100,0.35)',
    backgroundColor: 'rgba(255,100,100,0.12)',
  },
  errorText: { ...TEXT_SIZES[14], flex: 1, paddingVertical: 10, color: palette.red[175] },
});
