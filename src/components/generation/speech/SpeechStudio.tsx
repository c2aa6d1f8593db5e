/*
 * Puts the speech form, its price and the result on one screen. The outer component reads the
 * route parameters and loads models and voices; `Filled` then keeps the settings in state and the
 * title and script in persisted drafts. Generating checks the form, builds the request and hands
 * it to `startJob`, while `useStudioJobs` supplies the job and the earlier runs for the result
 * area. Selecting an earlier run copies its stored settings back into the form and both texts.
 * Picture uploads and script writing report their state here, because generation has to wait for
 * both.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getCreditTypesForModel } from '@/components/kit/credit/creditTypes';
import { Card } from '@/components/kit/form/Card';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import {
  getAudioGenerationUnitPrice,
  getDefaultAudioTitle,
  isMultiSpeakerAudioModel,
  MAX_AUDIO_TITLE_CHARACTERS,
} from '@/helpers/media/audioGenerationRules';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showMessage } from '@/services/dialogs';
import { type GenerationJobEvents, isRunning } from '@/services/generation/createGenerationJobs';
import { dismissJob, startJob } from '@/services/generation/generationJobs';
import type { GenerationJob } from '@/types/generation';
import { ModelField } from '../ModelField';
import { StudioActions } from '../StudioActions';
import { StudioLayout } from '../StudioLayout';
import { StudioLoader } from '../StudioLoader';
import type { GeneratedSound } from '../sound/generatedSound';
import { RecentSounds } from '../sound/RecentSounds';
import { SoundResult } from '../sound/SoundResult';
import { useStudioJobs } from '../useStudioJobs';
import { AdvancedSpeechSettings } from './AdvancedSpeechSettings';
import {
  buildAudioGenerationRequest,
  changeAudioGenerationModel,
  computeAudioGenerationCost,
  createInitialAudioGenerationForm,
  findAudioGenerationProblem,
  isScriptTooLong,
  restoreAudioGenerationForm,
  type StoredAudioGenerationSettings,
} from './audioGenerationForm';
import { ScriptField } from './ScriptField';
import { type SpeechStudioData, useSpeechStudioData } from './useSpeechStudioData';
import { VoicesField } from './VoicesField';

interface Params {
  title?: string;
  script?: string;
  _ttsModelId?: string;
  /** Voice ids separated by commas, when earlier settings are reused. */
  _ttsVoiceId?: string;
}

export function SpeechStudio() {
  const { title = '', script = '', _ttsVoiceId = '' } = useRouteParams<Params>();
  // Splitting an empty string yields one empty entry, which the filter removes, so no parameter
  // means no ids. "a,b" becomes the ids a and b.
  const lists = useSpeechStudioData(_ttsVoiceId.split(',').filter(Boolean));
  // The key remounts `Filled` when the user, the texts or the voices in the route change. Without
  // it, the state initializers below would not run again and the old form would stay.
  return (
    <StudioLoader {...lists}>
      {value => <Filled key={[lists.userId, title, script, _ttsVoiceId].join(' ')} lists={value} />}
    </StudioLoader>
  );
}

/** A reused script has its own draft, so that it doesn't replace another one. */
const placeOf = ({ script, title }: Params) => `recital_${[title, script?.slice(0, 40)].filter(Boolean).join('_')}`;

/**
 * Needs the loaded lists on its first render, because the form is created from them once.
 */
function Filled({ lists: { models, voices } }: { lists: SpeechStudioData }) {
  const { t } = useTranslation();
  const params = useRouteParams<Params>();
  // Texts or voices from the route take precedence over the remembered job. A model id alone
  // doesn't count as reuse.
  const isReused = Boolean(params.script || params.title || voices.length);
  const { job, runs, shown, show } = useStudioJobs('audio');
  const isMaking = isRunning(job);

  // Runs once per mount, so a job that starts or ends later doesn't overwrite what is being
  // edited. `first` also supplies whatever the stored job lacks.
  const [form, change] = useState(() => {
    const first = createInitialAudioGenerationForm(models, params._ttsModelId, voices);
    return job && !isReused ? restoreAudioGenerationForm(job as StoredAudioGenerationSettings, first, models) : first;
  });
  // Kept from the first render, so that the initial texts below don't change when another job
  // becomes current. A job has its script in `prompt`, the route has it in `script`.
  const [remembered] = useState(() => (job && !isReused ? job : params) as StoredAudioGenerationSettings & Params);
  // Title "News" with script "Hello" gives the places recital_News_Hello_title for the title and
  // recital_News_Hello for the script, so the two drafts don't overwrite each other.
  const title = usePersistedText(`${placeOf(params)}_title`, remembered.title);
  const script = usePersistedText(placeOf(params), remembered.prompt ?? remembered.script);
  const [isUploading, setUploading] = useState(false);
  const [isWriting, setWriting] = useState(false);
  // Locks the model, the voices and the controls. The title stays editable during an upload or
  // while a script is written, and `ScriptField` locks its own input while writing.
  const isBusy = isMaking || isUploading || isWriting;

  // The order matters: the account and the form are checked before `buildAudioGenerationRequest`,
  // which relies on a model being present.
  async function make() {
    if (!requireFullAccount()) return;
    const problem = findAudioGenerationProblem(form, script.text);
    if (problem) return showMessage(t(problem), 'error');
    const onNews = ({ type }: GenerationJobEvents) => {
      // Later news is ignored. If the job never reports its start, both drafts are kept and
      // nothing typed is lost.
      if (type !== 'start') return;
      // The job stores the texts from now on, so the drafts are deleted.
      title.forget();
      script.forget();
    };
    // Spreading adds `body` for the server and `about` for the job's memory next to the listener.
    const made = await startJob('audio', { ...buildAudioGenerationRequest(form, title.text, script.text), onNews });
    // Only a completed job gets the success message; other outcomes show nothing here.
    if (made.progress === 'complete') showMessage(t('audioGen.success.generated'));
  }
  // Brings an earlier run back into both the result area and the form.
  function goBackTo(id: string) {
    // The id comes from a tile that was built from `runs`, so a match is expected.
    const run = runs.find(({ job }) => job.id === id)!;
    const memory = run.job as StoredAudioGenerationSettings;
    show(id);
    // The current form is the fallback: if the run's model is no longer listed, the present model
    // stays selected.
    change(now => restoreAudioGenerationForm(memory, now, models));
    // A missing text empties the field, so that the previous draft isn't mixed with the restored
    // settings.
    title.setText(memory.title ?? '');
    script.setText(memory.prompt ?? '');
  }
  function close() {
    // A running job is never dismissed by closing; the selection is merely cleared. A finished run
    // that was selected is dismissed too.
    if (shown && !isMaking) dismissJob(shown.job.id);
    show(null);
  }

  const { model } = form;
  // Used for the price while no script is typed. The tests show this for the one-voice model: a
  // blank script with a 100-letter example costs 0.12, as much as 100 plain letters would.
  const example = t('audioGen.scriptPlaceholder');
  const cost = computeAudioGenerationCost(form, script.text, example);
  // A running job takes precedence over a selected earlier run.
  const seen = isMaking ? job : shown?.job;
  // A selected run that failed has no sound to show, so the result area falls back to the picture
  // of the first chosen voice.
  const isShown = isMaking || seen?.progress === 'complete';
  return (
    <StudioLayout
      isBusy={isMaking}
      result={
        <SoundResult
          kind="speech"
          sound={isShown ? soundOf(seen!, models) : { coverUrl: form.voices[0]?.imageUrl }}
          isMaking={isMaking}
          message={isMaking ? messageOf(job) : null}
          onClose={close}
        >
          <RecentSounds
            icon="mic"
            runs={runs.filter(({ job }) => !isRunning(job)).map(({ job }) => tileOf(job))}
            activeId={shown?.job.id}
            onSelect={({ id }) => goBackTo(id)}
          />
        </SoundResult>
      }
      form={
        <Card>
          <ModelField
            label={t('audioGen.modelLabel')}
            description={t('audioGen.modelDesc')}
            sheetTitle={t('audioGen.pickModel')}
            required
            models={models}
            model={model}
            priceOf={one => computeAudioGenerationCost({ ...form, model: one }, script.text, example)}
            rateOf={one => ({
              price: getAudioGenerationUnitPrice(one),
              note: t(isMultiSpeakerAudioModel(one) ? 'audioGen.perMinute' : 'audioGen.perMillionBytes'),
            })}
            onSelect={one => change(now => changeAudioGenerationModel(now, one))}
            disabled={isBusy || !models.length}
          />
          <VoicesField form={form} change={change} disabled={isBusy} onUploading={setUploading} />
          {isMultiSpeakerAudioModel(model) && (
            <AdvancedSpeechSettings
              controls={form.controls}
              onChange={controls => change(now => ({ ...now, controls }))}
              disabled={isBusy}
            />
          )}
          <EditInput
            title={t('audioGen.titleLabel')}
            tooltip={t('audioGen.titleDesc')}
            value={title.text}
            onChangeText={title.setText}
            inputProps={{
              editable: !isMaking,
              placeholder: t('audioGen.titlePlaceholder'),
              maxLength: MAX_AUDIO_TITLE_CHARACTERS,
            }}
          />
          <ScriptField
            form={form}
            script={script.text}
            onChange={script.setText}
            disabled={isMaking}
            onBusy={setWriting}
          />
        </Card>
      }
      actions={
        <StudioActions
          label={t('audioGen.generate')}
          busyLabel={t('audioGen.progress.generating')}
          icon="mic-outline"
          busy={isMaking}
          disabled={isUploading || isWriting || isScriptTooLong(script.text)}
          price={model ? { credits: cost, coins: getCreditTypesForModel(model) } : undefined}
          onPress={make}
          onReset={
            title.text.trim() || script.text.trim()
              ? () => {
                  // Just the texts are emptied; the model, voices, picture and controls stay. The
                  // reset is offered as soon as either text contains more than spaces.
                  title.setText('');
                  script.setText('');
                  close();
                }
              : undefined
          }
        />
      }
    />
  );

  // Picks the most precise progress text there is: the part being made, then the job's own
  // message, then a general one.
  function messageOf({ message, chunkIndex = 0, totalChunks = 0 }: GenerationJob) {
    const total = Number(totalChunks);
    // `chunkIndex` counts from 0, so index 0 of 3 is shown as 1 of 3. A single part, or a total
    // that isn't a number, falls through to the messages below.
    if (total > 1) return t('audioGen.progress.chunk', { done: Number(chunkIndex) + 1, total });
    return message ?? t(job?.progress === 'starting' ? 'audioGen.progress.starting' : 'audioGen.progress.generating');
  }
}

/**
 * Gives the first voice and the script along with the title, as material for a default. The empty
 * defaults keep this working for jobs that stored none of them.
 */
const titleOf = ({ title = '', voices = [], prompt = '' }: StoredAudioGenerationSettings) =>
  getDefaultAudioTitle(title, voices[0], prompt);

/**
 * Turns a job into what the player shows. It works for a running job as well, whose url and
 * duration may still be undefined.
 */
function soundOf(job: GenerationJob, models: SpeechStudioData['models']): GeneratedSound {
  const { modelId, prompt, resultUrl, mediaId, durationMs, media, ...memory } = job as GenerationJob &
    StoredAudioGenerationSettings;
  const voices = memory.voices ?? [];
  // 2500 ms become 2.5 seconds. A missing or zero duration is falsy after the division, so the
  // duration of the media is tried next; if that fails too, the result below is undefined instead
  // of NaN.
  const seconds = Number(durationMs) / 1000 || Number(media?.duration);
  // Voices come first and the model last. A model that is no longer listed gives undefined, which
  // is filtered out below.
  const names = [...voices.map(({ name }) => name), models.find(({ _id }) => _id === modelId)?.name];
  return {
    url: resultUrl,
    title: titleOf({ ...memory, prompt }),
    subtitle: names.filter(Boolean).join(' · '),
    description: prompt,
    coverUrl: coverOf(memory),
    durationSeconds: seconds || undefined,
    ...(mediaId && { reported: { mediaId } }),
  };
}

/**
 * The first voice's picture wins; the style picture serves scenes that were made without a voice.
 */
const coverOf = ({ voices, picture }: StoredAudioGenerationSettings) => voices?.[0]?.imageUrl ?? picture?.url;

/**
 * Everything that isn't complete counts as failed. That holds because running jobs are filtered
 * out before the tiles are built.
 */
const tileOf = (job: GenerationJob) => ({
  id: job.id,
  status: job.progress === 'complete' ? ('complete' as const) : ('failed' as const),
  title: titleOf(job as StoredAudioGenerationSettings),
  coverUrl: coverOf(job as StoredAudioGenerationSettings),
});
