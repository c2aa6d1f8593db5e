/*
 * Loads what the voice editor needs and opens it for a new voice or an existing one. The speech
 * models and the voice are fetched together, and the creation mode is taken from the voice or, for
 * a new one, from the user's latest work. Voices that are missing or belong to someone else lead
 * to a message and back out of the screen before the editor is shown. The screen also carries out
 * deletion and keeps the loaded record in step after a save.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StudioLoader } from '@/components/generation/StudioLoader';
import { usePageTitle } from '@/components/kit/usePageTitle';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import envConfig from '@/config/env';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import { updateUserCounts } from '@/redux/authSlice';
import { store, useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { isJobWaitingForChoice, isRunning } from '@/services/generation/createGenerationJobs';
import { goBack } from '@/services/goBack';
import { lastEditedRecordId } from '@/services/recordDrafts';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import { getCreationModeOfVoice, type VoiceCreationMode } from '@/services/voices/voiceForm';
import type { GenerationModel } from '@/types/media';
import type { UserProfile } from '@/types/user';
import type { TtsVoice } from '@/types/voice';
import { VoiceEditor } from './VoiceEditor';

interface Opened {
  models: GenerationModel[];
  /**
   * Absent for a new voice; this is also how the loader decides where the mode comes from.
   */
  voice?: TtsVoice;
  mode: VoiceCreationMode;
}

const leave = () => goBack('/voices');

export function EditVoiceScreen() {
  const { t } = useTranslation();
  // A route without an id is treated as a new voice, the same as the literal 'new'.
  const { _ttsVoiceId: id = 'new' } = useRouteParams<{ _ttsVoiceId?: string }>();
  const isNew = id === 'new';
  const { user, signInSettled } = useAppSelector(({ auth }) => auth);
  const userId = user?._id;
  // The key holds both ids, so another voice or another user gets a record of its own. Loading
  // waits until the user is known, since ownership is checked against that id.
  const opened = useServerRecord<Opened>({
    key: `${id} ${userId}`,
    enabled: userId !== undefined,
    async load(signal) {
      // Started without await so that it runs alongside the voice request. A failure becomes an
      // empty list, so missing models do not block the editor, whereas a failed voice request
      // makes the whole load fail.
      const models = api.get<GenerationModel[]>('/tts/models', { signal }).then(
        ({ data }) => data ?? [],
        () => [],
      );
      const voice = isNew ? undefined : (await api.get<TtsVoice>(`tts/voices/id/${id}`, { signal })).data;
      return { models: await models, voice, mode: voice ? getCreationModeOfVoice(voice) : await getLastCreationMode() };
    },
  });
  const { value, error, reload, setValue } = opened;
  const { voice, models = [] } = value ?? {};
  // Null until the user picks a mode, which lets the loaded mode apply until then.
  const [chosenMode, setMode] = useState<VoiceCreationMode | null>(null);
  usePageTitle(isNew ? undefined : `${t('voiceEdit.editVoice')}${voice?.version ? ` (v${voice.version})` : ''}`);

  const status = error === undefined ? undefined : asApiError(error).status;
  // Ownership is checked here as well as by the server's 403, because a voice that can be read
  // need not belong to this user.
  const isForeign = status === 403 || (voice !== undefined && voice._userId !== userId);
  // Stays null for other errors, such as a lost connection; those go to the loader below, together
  // with the reload function.
  const reason = isForeign ? t('voiceEditMessages.noPermission') : status === 404 ? userErrorMessage(error) : null;
  // Depends on the text alone, so re-renders with the same reason do not repeat the message or
  // leave twice.
  useEffect(() => {
    if (reason === null) return;
    showMessage(reason, 'error');
    leave();
  }, [reason]);

  // Resolves to false when the user declines; otherwise the result of the loading layer is passed
  // on to the editor. Leaving the screen is not done here but through onGone.
  async function remove() {
    if (!(await askConfirmation({ message: t('voiceEdit.deleteVoiceConfirm'), confirmText: t('common.delete') })))
      return false;
    return runWithLoadingLayer(async () => {
      const data = await deleteRecordIfExists<{ userCounts?: Partial<UserProfile> }>(`tts/voices/id/${id}`);
      if (data?.userCounts) store.dispatch(updateUserCounts(data.userCounts));
    });
  }

  // The user's choice wins over the loaded mode, and 'design' fills in until loading has ended.
  const mode = chosenMode ?? value?.mode ?? 'design';
  // With a reason to leave, value and error are both withheld, so someone else's voice never
  // reaches the editor. The editor's key includes the mode, so switching mode mounts a new editor
  // with fresh state. The model is the configured one if the list has it, then the one marked as
  // default, then the first; an empty list gives undefined.
  return (
    <StudioLoader
      isSignedOut={signInSettled && !user}
      value={reason === null ? value : undefined}
      error={reason === null ? error : undefined}
      reload={reload}
    >
      {() => (
        <VoiceEditor
          key={`${userId} ${id} ${mode}`}
          mode={mode}
          onMode={setMode}
          voice={voice}
          model={
            models.find(({ _id }) => _id === envConfig.previewSpeechModelId) ??
            models.find(one => one.default) ??
            models[0]
          }
          onSaved={saved => {
            // A new voice has no loaded record to bring up to date.
            if (isNew) return;
            // A returned voice replaces the old one while models and mode are kept, which saves a
            // request. Without it, the record is loaded again.
            if (saved && value) setValue({ ...value, voice: saved });
            else void reload();
          }}
          onDelete={remove}
          onGone={leave}
        />
      )}
    </StudioLoader>
  );
}

/**
 * Picks the mode for a new voice so that unfinished work is found again. It reads the store
 * directly because it runs inside the loader, where hooks cannot be used.
 */
async function getLastCreationMode(): Promise<VoiceCreationMode> {
  const { currentCreatingVoice: job } = store.getState().image;
  // A job with an _id belongs to an existing voice and says nothing about a new one. A finished or
  // failed job is passed over too.
  if (job && !job._id && (isRunning(job) || isJobWaitingForChoice(job))) return job.voiceMode as VoiceCreationMode;
  // The id 'new-clone' stands for an unsaved clone; any other answer, including none, gives
  // 'design'.
  return (await lastEditedRecordId('voice')) === 'new-clone' ? 'clone' : 'design';
}
