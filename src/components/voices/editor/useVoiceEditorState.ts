/*
 * Holds the state and actions of the voice editor. The form lives in a draft, generation jobs come
 * from the Redux store, and this hook joins them: waiting jobs supply the previews, and finished
 * work is written back into the draft. `design`, `publish` and `clone` go through
 * `runOneActionAtATime`, so that only one of them runs at once. A designed voice is complete when
 * `publish` returns, whereas a clone may finish later, when its job is reported as complete in the
 * store.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  addOrUpdatePictureResult,
  type PictureGenerationResult,
} from '@/components/generation/pictureGenerationResults';
import type { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { i18n } from '@/config/i18n';
import { UserFacingError, userErrorMessage } from '@/helpers/net/errorText';
import { selectGenerationJobsOfKind } from '@/redux/imageSlice';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { isJobWaitingForChoice, isRunning } from '@/services/generation/createGenerationJobs';
import { dismissJob } from '@/services/generation/generationJobs';
import { keepDraftOpenDuring, replaceDraft } from '@/services/recordDrafts';
import {
  generateVoicePreviews,
  loadVoice,
  mergeVoiceFormWithServer,
  saveClonedVoice,
  saveDesignedVoice,
} from '@/services/voices/voiceCreation';
import {
  createEmptyVoiceForm,
  fillVoiceFormFromJob,
  findVoiceCloneProblem,
  findVoiceDesignProblem,
  listVoicePreviews,
  listVoicePreviewsOfJob,
  MAX_VOICE_PREVIEWS,
  type VoiceCreationMode,
} from '@/services/voices/voiceForm';
import type { GenerationJob } from '@/types/generation';
import type { TtsVoice, VoiceDesignPreview, VoiceForm } from '@/types/voice';
import type { SavedOrPreviewedVoice } from './CurrentVoicePane';
import { useVoiceSamplePlayer } from './useVoiceSamplePlayer';

interface Options {
  mode: VoiceCreationMode;
  /** The voice as saved on the server; missing for new voices. */
  voice?: TtsVoice;
  draft: ReturnType<typeof useRecordDraft<'voice'>>;
  /** Receives the saved voice; without it, the voice has to be loaded again. */
  onSaved: (voice?: TtsVoice) => void;
}

interface SavedVoice extends SavedOrPreviewedVoice {
  /**
   * Kept with the result, because the jobs they came from are dismissed after saving.
   */
  previews: readonly VoiceDesignPreview[];
}

export function useVoiceEditorState({ mode, voice, draft, onSaved }: Options) {
  const { t } = useTranslation();
  const { place, change, isDirty } = draft;
  const form = draft.record as VoiceForm;
  const sound = useVoiceSamplePlayer();

  /** A new voice has an id after saving, and can be changed while its editor is open. */
  const storedId = voice?._id ?? form._id;
  // For a saved voice, its id has to match. For a new one, jobs without an id match, and so do
  // jobs of the voice that was just saved from this editor. The mode has to be the same in both
  // cases.
  const isOurs = (job: GenerationJob) =>
    job.voiceMode === mode && (job._id === voice?._id || (!voice && job._id === storedId));
  // `sameJobs` compares the entries, so a new array with the same jobs causes no render and
  // doesn't run the effect below.
  const all = useAppSelector(({ image }) => selectGenerationJobsOfKind(image, 'currentCreatingVoice'), sameJobs);
  const jobs = all.filter(isOurs);
  const running = jobs.findLast(isRunning);
  const waiting = jobs.filter(isJobWaitingForChoice);
  /** Results since the editor was opened, newest first. */
  const [runs, setRuns] = useState<readonly PictureGenerationResult[]>([]);
  // Starts from the runs known so far, so a run stays in the list after its job is dismissed from
  // the store.
  useEffect(() => {
    setRuns(now =>
      all
        .filter(isOurs)
        .reduce<readonly PictureGenerationResult[]>((next, job) => addOrUpdatePictureResult(next, { job }), now),
    );
  }, [all]);
  // Finished results are removed when the user leaves; running jobs and unselected previews are kept for the next
  // visit.
  const leave = useEffectEvent(() => {
    for (const { id } of jobs.filter(job => !isRunning(job) && !isJobWaitingForChoice(job))) dismissJob(id);
  });
  // The cleanup runs when the editor closes. As an effect event, `leave` sees the jobs of the
  // latest render, not those of the first.
  useEffect(() => () => leave(), []);

  const [work, setWork] = useState<string | null>(null);
  // A ref changes at once, while state would change with the next render, so a second quick press
  // is caught.
  const isWorking = useRef(false);

  const [last, setResult] = useState<SavedVoice | null>(null);
  // If the user has changed the voice after saving it, the saved result is hidden, so that the voice can be saved
  // again.
  const result = storedId && isDirty ? null : last;
  // Saved voices by job id, with the form as it was after saving, so that `goBackTo` can restore
  // it.
  const [saved, setSaved] = useState<Readonly<Record<string, SavedOrPreviewedVoice & { record: VoiceForm }>>>({});
  /** An earlier result that the user has selected again. */
  const [brought, bring] = useState<GenerationJob | null>(null);
  // A run that was selected again comes first, unless it is still waiting; then it would be listed
  // twice.
  const sources = brought && !waiting.some(({ id }) => id === brought.id) ? [brought, ...waiting] : waiting;
  // A new voice keeps the previews of its last save even after further edits, since their jobs are
  // gone. For a stored voice, editing hides the result, and the previews are listed from the voice
  // and the jobs again.
  const previews = (voice ? result : last)?.previews ?? listVoicePreviews(voice, sources);
  const chosen = previews.find(({ voiceId }) => voiceId === form.chosenId);

  // If the user returns while a new voice is in progress, the form is filled from its job. Changes
  // made by the user are left alone.
  const fillEmptyFormFromRunningJob = useEffectEvent(() => {
    const job = running ?? waiting.at(-1);
    if (job && !voice && !isDirty) change(fillVoiceFormFromJob(job, form));
  });
  const hasJobs = jobs.length > 0;
  // Depends on whether there are jobs at all, so progress updates don't fill the form again.
  useEffect(() => fillEmptyFormFromRunningJob(), [hasJobs]);

  async function runOneActionAtATime(what: () => Promise<unknown>) {
    // Checks all voice jobs, including those of other voices and of the other mode.
    if (isWorking.current || all.some(isRunning)) return showMessage(t('voiceEditMessages.alreadyCreating'), 'warning');
    isWorking.current = true;
    sound.samples.pause();
    try {
      await keepDraftOpenDuring(place, what);
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
    // Reached after success and failure alike, as errors are caught above. Otherwise the editor
    // would stay busy.
    isWorking.current = false;
    setWork(null);
  }

  function applySavedVoiceToDraft(
    record: VoiceForm,
    { _id, imageUrl }: Pick<Partial<TtsVoice>, '_id' | 'imageUrl'>,
  ): VoiceForm {
    // The picked files are dropped from the form after saving, and the picture comes from the
    // saved voice. If no id is returned, the one in the record stays.
    const kept = { ...record, _id: _id ?? record._id, imageUrl: imageUrl ?? null, cover: null, recording: null };
    replaceDraft(place, kept);
    return kept;
  }

  function design() {
    const problem = findVoiceDesignProblem(form);
    if (problem) return showMessage(t(problem), 'error');
    setResult(null);
    // After a new voice was saved, further results belong to the next one.
    const next = { ...form, _id: voice?._id };
    // Clears the id in the draft too; otherwise the next save would update the voice saved before.
    // `next` is passed on directly, because `form` still has the old values in this render.
    if (storedId !== next._id) change({ _id: next._id });
    return runOneActionAtATime(() => generateVoicePreviews(next));
  }

  const publish = (preview: VoiceDesignPreview) =>
    runOneActionAtATime(async () => {
      if (!form.name.trim()) return showMessage(t('voiceEdit.nameRequired'), 'error');
      setWork(t('voiceEdit.publishingVoice'));
      // Combines the form with the server's version, starting from the last saved state. If
      // nothing comes back, saving ends here without a change.
      const renewed = await mergeVoiceFormWithServer(form, draft.saved);
      if (!renewed) return;
      const made = await saveDesignedVoice(renewed, preview, setWork);
      const shown: SavedOrPreviewedVoice = {
        name: renewed.name,
        state: t('voiceEdit.saved'),
        cover: made.imageUrl,
        sampleUrl: preview.audioUrl,
        script: made.previewText,
      };
      // The run that the preview came from. There may be none, for example when a saved voice is
      // updated after its jobs were dismissed.
      const source = sources.find(job =>
        listVoicePreviewsOfJob(job).some(({ voiceId }) => voiceId === preview.voiceId),
      );
      const record = applySavedVoiceToDraft(renewed, made);
      setSaved(now => {
        // Without a source, the entry that already holds this voice is updated. If there is none
        // either, the list stays as it is.
        const [id] = source ? [source.id] : Object.keys(now).filter(id => now[id]!.record._id === made._id);
        return id ? { ...now, [id]: { ...shown, record } } : now;
      });
      // Stores the previews from the time of the press, so they stay visible when their jobs are
      // dismissed next.
      setResult({ ...shown, previews });
      for (const { id } of waiting) dismissJob(id);
      onSaved(made);
      // `storedId` is still the value from before saving, so the first save is reported as a
      // creation.
      showMessage(t(storedId ? 'voiceEdit.voiceUpdated' : 'voiceEdit.voiceCreated'));
    });

  function clone() {
    // The player knows the length of a recording by its address. An unknown length counts as 0
    // seconds in the check below.
    const seconds = sound.state.lengths[form.recording?.uri ?? ''];
    // In the editor for new voices, a new recording creates another voice.
    const next = voice || !form.recording ? form : { ...form, _id: undefined };
    return runOneActionAtATime(async () => {
      // A voice created in this editor isn't passed in as `voice`, so it is loaded before it can
      // be updated.
      const stored = voice ?? (next._id ? await loadVoice(next._id) : undefined);
      const problem = findVoiceCloneProblem(next, stored, seconds ?? 0);
      // Thrown, not returned, so that the shared error handling shows the message.
      if (problem) throw new UserFacingError(t('voiceEditMessages.saveFailed', { message: t(problem) }));
      setResult(null);
      setWork(t('voiceEditMessages.preparingUpload'));
      const renewed = await mergeVoiceFormWithServer(next, draft.saved);
      if (!renewed) return;
      const job = await saveClonedVoice(renewed, stored, setWork);
      // If the job is already complete, the draft is updated right away. Otherwise this happens in
      // `show`, once the job completes.
      if (job.progress === 'complete') applySavedVoiceToDraft(renewed, getClonedVoice(job));
    });
  }

  const cloned = jobs.findLast(job => mode === 'clone' && job.progress === 'complete');
  // Takes over a finished clone: the form is filled from its job, marked as saved and listed under
  // the job's id. The job isn't a full voice, so `onSaved` is called without one and the caller
  // has to load it.
  const show = useEffectEvent((job: GenerationJob) => {
    const shown: SavedOrPreviewedVoice = {
      name: String(job.name || t('voiceEdit.untitledVoice')),
      state: t(voice ? 'voiceEdit.saved' : 'voiceEdit.cloned'),
      cover: job.imageUrl as string | undefined,
      sampleUrl: job.sampleUrl as string | undefined,
      script: job.sampleScript as string | undefined,
    };
    const record = applySavedVoiceToDraft(fillVoiceFormFromJob(job, form), getClonedVoice(job));
    setSaved(now => ({ ...now, [job.id]: { ...shown, record } }));
    setResult({ ...shown, previews: [] });
    onSaved();
  });
  useEffect(() => {
    // Depends on the id, so further updates of the same job don't overwrite what the user edits
    // afterwards.
    if (cloned) show(cloned);
  }, [cloned?.id]);

  function removeFinishedJobs() {
    setResult(null);
    bring(null);
    // Running jobs are kept, as their results are still to come.
    for (const { id } of jobs.filter(job => !isRunning(job))) dismissJob(id);
  }

  return {
    form,
    change,
    isStored: storedId !== undefined,
    sound,
    previews,
    chosen,
    result,
    runs,
    saved,
    activeId: brought?.id ?? jobs.at(-1)?.id,
    progress: work ?? (running ? running.message || t(BUSY[mode]) : null),
    design,
    publish,
    clone,

    // Closes the result card. In the editor for new voices, the form starts empty again; a saved
    // voice keeps its form.
    dismiss() {
      removeFinishedJobs();
      if (!voice) replaceDraft(place, createEmptyVoiceForm(i18n.language));
    },

    async resetDesign() {
      if (!(await askToReset())) return;
      change({ designPrompt: '', previewText: '', numberOfSamples: MAX_VOICE_PREVIEWS });
      // Counts the previews of all waiting jobs: two jobs with 3 and 2 previews give 5. If the
      // user declines the second question, the fields are cleared but the previews stay.
      const count = waiting.flatMap(listVoicePreviewsOfJob).length;
      // Unsaved previews were paid for and can't be restored.
      const question = { message: t('voiceEdit.confirmDropPreviews', { count }), confirmText: t('common.remove') };
      if (count && (await askConfirmation(question))) removeFinishedJobs();
    },
    async resetDetails() {
      if (!(await askToReset())) return;
      const { name, description, imageUrl, cover, gender, ageGroup, visibility, supportedLanguageCodes } =
        createEmptyVoiceForm(i18n.language);
      // Leaves the design prompt, the preview text and the selected preview alone, so that the
      // same preview can be saved with other details.
      change({ name, description, imageUrl, cover, gender, ageGroup, visibility, supportedLanguageCodes });
      setResult(null);
    },
    async resetAll() {
      if (!(await askToReset())) return;
      removeFinishedJobs();
      // A saved voice keeps its id, so saving after the reset updates it and doesn't create
      // another one.
      change({ ...createEmptyVoiceForm(i18n.language), ...(voice && { _id: voice._id }) });
      sound.samples.pause();
      showMessage(t('voiceEdit.resetSuccess'));
    },

    // Shows an earlier run again. If it was saved from this editor, its result and saved form come
    // back. Otherwise the form is filled from the job, without a selected preview and without the
    // id of a voice saved in between, so that saving doesn't overwrite that voice.
    goBackTo({ job }: PictureGenerationResult) {
      bring(job);
      const made = saved[job.id];
      setResult(made ? { ...made, previews: listVoicePreviewsOfJob(job) } : null);
      if (made) replaceDraft(place, made.record);
      else change({ ...fillVoiceFormFromJob(job, form), _id: voice?._id, chosenId: null });
    },
  };
}

const getClonedVoice = ({ voiceId, imageUrl }: GenerationJob) => ({
  _id: voiceId as string | undefined,
  imageUrl: imageUrl as string | undefined,
});

export type VoiceEditorState = ReturnType<typeof useVoiceEditorState>;

const BUSY = { design: 'voiceEdit.designing', clone: 'voiceEdit.cloning' } as const;

/**
 * Uses `i18n` directly, because the `useTranslation` hook isn't available outside the component.
 */
const askToReset = () =>
  askConfirmation({ message: i18n.t('voiceEdit.confirmReset'), confirmText: i18n.t('common.reset') });

/**
 * Compares the jobs by identity and in order, so a replaced job object counts as a change even if
 * its id is the same.
 */
const sameJobs = (one: readonly GenerationJob[], other: readonly GenerationJob[]) =>
  one.length === other.length && one.every((job, i) => job === other[i]);
