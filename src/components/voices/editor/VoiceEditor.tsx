/*
 * Builds the page on which a voice is designed or cloned, edited, saved and deleted. `VoiceEditor`
 * opens a draft and shows a skeleton until it is ready; `OpenEditor` then takes form, previews,
 * progress and actions from `useVoiceEditorState` and arranges them. Wide screens get tabs and a
 * side pane with the current voice, while narrow ones stack the same parts in one column. In
 * design mode, choosing a preview opens the details for saving; in clone mode, the details are the
 * whole form.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StudioActions } from '@/components/generation/StudioActions';
import { StudioLayout, StudioSkeleton } from '@/components/generation/StudioLayout';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { PillButton } from '@/components/kit/PillButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { baseUnitsToCredits } from '@/helpers/text/decimal';
import { priceOfModelUse } from '@/helpers/text/prices';
import { openDraft } from '@/services/recordDrafts';
import { createEmptyVoiceForm, type VoiceCreationMode, voiceToForm } from '@/services/voices/voiceForm';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';
import { CurrentVoiceCard, CurrentVoicePane, type SavedOrPreviewedVoice } from './CurrentVoicePane';
import { EditorTabs } from './EditorTabs';
import { RecentVoices } from './RecentVoices';
import { useVoiceEditorState } from './useVoiceEditorState';
import { VoiceDesignFields } from './VoiceDesignFields';
import { VoiceDetailFields } from './VoiceDetailFields';
import { formatPreviewName, PlayableVoicePreviewRow, VoicePreviewRowWithPlaceholders } from './VoicePreviewRows';

interface Props {
  mode: VoiceCreationMode;
  onMode: (mode: VoiceCreationMode) => void;
  /** The voice as saved on the server; missing for new voices. */
  voice?: TtsVoice;
  /**
   * Used for the price on the generate button; without a model, no price is shown.
   */
  model?: GenerationModel;
  onSaved: (voice?: TtsVoice) => void;
  /** Asks for confirmation; returns whether the voice was deleted. */
  onDelete: () => Promise<boolean>;
  /** Leaves the page after the voice was deleted. */
  onGone: () => void;
}

/**
 * Kept apart from `OpenEditor` so that the hooks there run only with an open draft, which
 * `useVoiceEditorState` relies on when it treats the draft's record as a complete form.
 */
export function VoiceEditor(props: Props) {
  const { mode, voice } = props;
  // New voices have one draft for each mode, `new-design` and `new-clone`, so switching the mode
  // doesn't mix their contents.
  const draft = useRecordDraft('voice', voice?._id ?? `new-${mode}`);
  // Computed once for each mount. When `voice` changes later, for example after saving, the
  // starting form isn't rebuilt and the effect below doesn't open the draft again.
  const [opened] = useState(() => (voice ? voiceToForm(voice) : createEmptyVoiceForm(i18n.language)));
  // Drafts of new voices are restored without a message; for a saved voice, the user is told that changes were
  // restored.
  useEffect(() => (opened._id ? draft.open(opened) : openDraft(draft.place, opened).close), [opened]);
  return draft.isOpen ? <OpenEditor {...props} draft={draft} /> : <StudioSkeleton />;
}

function OpenEditor({
  mode,
  onMode,
  voice,
  model,
  onSaved,
  onDelete,
  onGone,
  draft,
}: Props & { draft: ReturnType<typeof useRecordDraft<'voice'>> }) {
  const { t } = useTranslation();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  const studio = useVoiceEditorState({ mode, voice, draft, onSaved });
  const { form, change, sound, previews, chosen, result, progress } = studio;
  // Compares with null because progress can be an empty text, which still means that work is under
  // way.
  const isBusy = progress !== null;
  const isCloned = mode === 'clone';
  // A picked file that isn't uploaded yet goes before the stored picture.
  const cover = form.cover?.uri ?? form.imageUrl;

  // Set after deletion. It turns off the question below, which would otherwise ask about changes
  // to a voice that no longer exists.
  const [isGone, setGone] = useState(false);
  // Asks only about voices that are stored. Leaving a new voice needs no question, because its
  // draft is restored on the next visit.
  useConfirmUnsavedLeave(studio.isStored && draft.isDirty && !isGone, { onLeave: draft.discard });
  // The screen can only close after the next render, which switches off the question about unsaved changes.
  useEffect(() => {
    if (isGone) onGone();
  }, [isGone]);

  // A draft that comes back with a selected preview continues where the user left off, on the tab
  // for saving.
  const [tab, setTab] = useState<'generate' | 'save'>(chosen ? 'save' : 'generate');
  // Remembers that the jump to the save tab has happened. A ref is enough, since nothing on the
  // screen depends on it.
  const hasSwitched = useRef(Boolean(chosen));
  // Selects a preview and, on wide screens, moves to the save tab the first time only. Later
  // choices leave the tab alone, so that the user can compare previews without being moved away.
  // On narrow screens there are no tabs, and the jump stays available in case the window gets
  // wider.
  function choose(chosenId: string) {
    change({ chosenId });
    if (!isWide || hasSwitched.current) return;
    hasSwitched.current = true;
    setTab('save');
  }

  // If previews are waiting when the page opens, they are shown first, next to the fields for saving the selected one.
  const [isFirst] = useState(previews.some(({ voiceId }) => voiceId !== voice?.inworldVoiceId));
  // Used on narrow screens only, in one of two places: above the form if `isFirst` is set,
  // otherwise below the design fields. As `isFirst` is fixed when the page opens, the row doesn't
  // move when new previews arrive. The saved voice's own preview doesn't count as waiting.
  const row = (
    <PlayableVoicePreviewRow
      previews={previews}
      chosenId={form.chosenId}
      cover={cover}
      onChoose={choose}
      sound={sound}
    />
  );

  // With an empty preview text, the price is worked out for the placeholder sentence.
  const text = form.previewText.trim() || t('voiceEdit.sampleVoiceScriptPlaceholder');
  const credits = baseUnitsToCredits(priceOfModelUse(model, { kind: 'voice', text, samples: form.numberOfSamples }));
  // The reset button appears only when there is a description or a preview text to clear.
  const design = (
    <>
      <Card>
        <VoiceDesignFields form={form} onChange={change} disabled={isBusy} />
        {!isWide && !isFirst && row}
      </Card>
      <StudioActions
        label={t(previews.length ? 'voiceEdit.generateMore' : 'voiceEdit.designVoiceButton')}
        busyLabel={progress ?? ''}
        icon="mic"
        busy={isBusy}
        price={model ? { credits, coins: ['free', 'paid'] } : undefined}
        onPress={studio.design}
        onReset={form.designPrompt || form.previewText ? studio.resetDesign : undefined}
        resetLabel={t('voiceEdit.resetGenerate')}
      />
    </>
  );

  // False for a new designed voice without a selected preview, which also keeps the save tab
  // closed. Saving a designed voice needs a selected preview, as `publish` takes one, while
  // cloning works from the form. After saving, the button says so and stays disabled until
  // `result` is null again, for example because the user edits the voice. Hidden voices get no
  // delete button.
  const details = (isCloned || chosen || voice) && (
    <>
      <Card>
        <VoiceDetailFields mode={mode} form={form} voice={voice} onChange={change} sound={sound} disabled={isBusy} />
      </Card>
      {isCloned ? (
        <StudioActions
          label={t('voiceEdit.save')}
          busyLabel={progress ?? ''}
          icon="save-outline"
          busy={isBusy}
          onPress={studio.clone}
          onReset={studio.resetAll}
        />
      ) : (
        chosen && (
          <StudioActions
            label={t(
              result ? 'voiceEdit.voiceSaved' : studio.isStored ? 'voiceEdit.updateVoice' : 'voiceEdit.createVoice',
            )}
            busyLabel={progress ?? ''}
            icon={result ? 'checkmark-circle' : 'checkmark-circle-outline'}
            busy={isBusy}
            disabled={result !== null}
            onPress={() => studio.publish(chosen)}
            onReset={studio.resetDetails}
            resetLabel={t('voiceEdit.resetSaveDetails')}
          />
        )
      )}
      {voice && voice.visibility !== 'hidden' && (
        <PillButton
          quiet
          label={t('voiceEdit.delete')}
          icon={<Ionicons aria-hidden name="trash" size={18} color={palette.red[300]} />}
          disabled={isBusy}
          onPress={async () => {
            // If the user declines, `onDelete` returns false and the editor stays open.
            if (await onDelete()) setGone(true);
          }}
          labelStyle={styles.delete}
        />
      )}
    </>
  );

  const stored = voice?.samples?.[0];
  // Picks the voice for the side pane. A result that was just saved comes first; then a clone
  // shows its stored sample, and a design shows the selected preview. The third preview has index
  // 2 and is named "Voice 3". With null, the pane shows the empty title and hint.
  const shown: SavedOrPreviewedVoice | null =
    result ??
    (isCloned
      ? voice && stored
        ? {
            name: form.name,
            state: t('voiceEdit.cloned'),
            cover,
            sampleUrl: stored.voiceUrl,
            script: stored.transcription,
          }
        : null
      : chosen
        ? {
            name: formatPreviewName(previews.indexOf(chosen)),
            state: t('voiceEdit.selected'),
            cover,
            sampleUrl: chosen.audioUrl,
            script: form.previewText,
          }
        : null);
  // Wide screens only. The tiles give way once a result is shown, and return when it is hidden or
  // dismissed.
  const pane = (
    <CurrentVoicePane
      voice={shown}
      cover={cover}
      progress={progress}
      emptyTitle={t(
        isCloned
          ? 'voiceEdit.cloneNoPreview'
          : previews.length
            ? 'voiceEdit.tapPreviewToListen'
            : 'voiceEdit.noPreviewsYet',
      )}
      emptyHint={
        isCloned ? t('voiceEdit.cloneDesktopHint') : previews.length ? undefined : t('voiceEdit.designDesktopHint')
      }
      sound={sound}
    >
      {!isCloned && !result && (
        <VoicePreviewRowWithPlaceholders
          previews={previews}
          chosenId={form.chosenId}
          cover={cover}
          onChoose={choose}
          wanted={form.numberOfSamples}
          isMaking={isBusy}
        />
      )}
    </CurrentVoicePane>
  );
  // While cloning, narrow screens show a card with the name and cover from the form, since there
  // is no result yet. It goes before `result`, so an earlier voice isn't shown as the one in
  // progress.
  const making = isCloned && isBusy ? { name: form.name || t('voiceEdit.untitledVoice'), state: '', cover } : null;
  const card = making ?? result;
  return (
    <StudioLayout
      isBusy={!isWide && Boolean(card)}
      result={
        isWide ? (
          pane
        ) : (
          <>
            {card && (
              <CurrentVoiceCard voice={card} progress={making && progress} sound={sound} onClose={studio.dismiss} />
            )}
            {isFirst && previews.length > 0 && <Card title={t('voiceEdit.previewsHeading')}>{row}</Card>}
          </>
        )
      }
      recent={
        !voice && (
          <RecentVoices
            runs={studio.runs}
            saved={studio.saved}
            activeId={studio.activeId}
            onSelect={run => {
              // The form now holds the values of the selected run, so the tab goes back to the
              // fields that show them.
              studio.goBackTo(run);
              setTab('generate');
            }}
          />
        )
      }
      form={
        <>
          {!voice && (
            <SingleChoiceButtons
              inLine
              title={t('voiceEdit.creationType')}
              value={mode}
              options={[
                { key: 'design', title: t('voiceEdit.designVoice') },
                { key: 'clone', title: t('voiceEdit.cloneVoice') },
              ]}
              onChange={onMode}
            />
          )}
          {isCloned ? (
            details
          ) : isWide ? (
            <>
              <EditorTabs value={tab} isSaveOpen={Boolean(details)} onChange={setTab} />
              {tab === 'save' && details ? details : design}
            </>
          ) : (
            <>
              {isFirst && details}
              {design}
              {!isFirst && details}
            </>
          )}
        </>
      }
      actions={null}
    />
  );
}

const styles = StyleSheet.create({ delete: { color: palette.red[300] } });
