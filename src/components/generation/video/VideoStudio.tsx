/*
 * Shows the page on which a user fills in a form, starts a video job of the given kind and sees
 * the results. The loaded data passes through `StudioLoader` to `Filled`, which holds the form,
 * the prompt, the folders and the busy flags. Changes to the form go through the pure functions of
 * `videoForm`, and `make` checks the form before it builds the request and starts the job. Jobs
 * come back through `useStudioJobs`, from where a recent one can be loaded into the form again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MediaViewerModal } from '@/components/gallery/viewer/MediaViewerModal';
import { getCreditTypesForModel } from '@/components/kit/credit/creditTypes';
import { Card } from '@/components/kit/form/Card';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { getVideoUnitPrice } from '@/helpers/media/videoRules';
import { isPerSecondProvider } from '@/helpers/story/videoPrices';
import { showMessage } from '@/services/dialogs';
import { isRunning } from '@/services/generation/createGenerationJobs';
import { followJob, startJob } from '@/services/generation/generationJobs';
import { openLink } from '@/services/openLink';
import type { GenerationJob } from '@/types/generation';
import type { Gallery, GenerationModel, MediaRecord, VideoKind } from '@/types/media';
import { GenerationPurposeBanner } from '../GenerationPurposeBanner';
import { ModelField } from '../ModelField';
import type { PictureGenerationResult } from '../pictureGenerationResults';
import { RecentPictureResults } from '../RecentPictureResults';
import { StudioActions } from '../StudioActions';
import { StudioLayout } from '../StudioLayout';
import { StudioLoader } from '../StudioLoader';
import { useGenerationPurpose } from '../useGenerationPurpose';
import { usePromptRefusal } from '../usePromptRefusal';
import { useStudioJobs } from '../useStudioJobs';
import { convertVideoInputToSettings, showReusedSettingsMessage } from './reuseVideoSettings';
import { useUploadedCoverFrame } from './useUploadedCoverFrame';
import { useVideoStudioData, type VideoStudioData } from './useVideoStudioData';
import { VideoFields } from './VideoFields';
import { VideoInputFields } from './VideoInputFields';
import { VideoPrompt } from './VideoPrompt';
import { VideoResult } from './VideoResult';
import {
  buildVideoRequest,
  changeVideoModel,
  changeVideoSetting,
  computeVideoCost,
  createInitialVideoForm,
  findVideoFormProblem,
  getRequestedVideoSettings,
  isVideoModelUnsupported,
  restoreVideoForm,
  type VideoForm,
} from './videoForm';

interface Params {
  reuseMediaId?: string;
  /** "true" if the video is for the cover of a story or character. */
  forVideoCover?: string;
  /**
   * Has an effect just for the cover of kind `loop`, and then only while the form has no first
   * frame.
   */
  loopFrameUrl?: string;
}

export function VideoStudio({ kind }: { kind: VideoKind }) {
  const { reuseMediaId } = useRouteParams<Params>();
  const lists = useVideoStudioData(reuseMediaId);
  // `Filled` reads the lists and the last job into its state once, when it mounts. The key
  // therefore contains the user and the reused video, so that a change of either builds a new form
  // instead of keeping the old one.
  return (
    <StudioLoader {...lists}>
      {value => <Filled key={`${lists.userId} ${reuseMediaId}`} kind={kind} lists={value} />}
    </StudioLoader>
  );
}

function Filled({ kind, lists }: { kind: VideoKind; lists: VideoStudioData }) {
  const { t } = useTranslation();
  const { reuseMediaId, forVideoCover, loopFrameUrl } = useRouteParams<Params>();
  const isCover = forVideoCover === 'true';
  const { purpose, handBack } = useGenerationPurpose();
  // A job without `videoMode` counts as the kind of this page. `Boolean` makes a missing
  // `forVideoCover` equal to false, so that jobs for covers and other jobs stay apart.
  const isOurs = (one: GenerationJob) => (one.videoMode ?? kind) === kind && Boolean(one.forVideoCover) === isCover;
  const { job, runs, shown, show } = useStudioJobs('video', isOurs);
  // The form is locked just while the job is starting. Once its progress changes, the user can
  // prepare another video while the first one runs.
  const isSending = job?.progress === 'starting';

  // A copy in state, because a folder that is created in the form has to appear in the list
  // without loading everything again.
  const [galleries, setGalleries] = useState(lists.galleries);
  const offered = { models: lists.models, galleries };
  // With a video to reuse, the last job is ignored even if the settings of that video could not be
  // loaded. Otherwise the form would show settings that belong to a different video.
  const [form, change] = useState(() => buildInitialForm(kind, lists, reuseMediaId ? null : job));
  const choose = (choice: Partial<VideoForm>) => change(now => changeVideoSetting(now, choice));
  const { reused } = lists;
  // The name keeps one draft per kind and reused video, for example `film_loop_` without reuse. If
  // reuse was asked for but failed, the starting text is empty rather than the prompt of the last
  // job.
  const prompt = usePersistedText(
    `film_${kind}_${reuseMediaId ?? ''}`,
    reused?.prompt ?? (reuseMediaId ? '' : job?.prompt),
  );

  // One flag per task, as several can run at once. With a single boolean, the first task to end
  // would enable the button while another is still uploading.
  const [busy, setBusy] = useState<Readonly<Record<string, boolean>>>({});
  const tellBusy = (name: string, isBusy: boolean) => setBusy(now => ({ ...now, [name]: isBusy }));
  useUploadedCoverFrame({
    url: kind === 'loop' && isCover && !form.firstFrame ? loopFrameUrl : undefined,
    galleryId: lists.pictureGalleryId,
    onBusy: isBusy => tellBusy('prepared', isBusy),
    // A frame that was set during the upload, for example by `goBackTo`, wins over the uploaded
    // one.
    onReady: frame => change(now => (now.firstFrame ? now : { ...now, firstFrame: frame })),
  });
  // `undefined` means that no reuse was asked for, while null means that it failed. Null must
  // therefore reach `showReusedSettingsMessage`, which reports the failure. The effect event reads
  // the current values without making the effect run again.
  const tellOnce = useEffectEvent(() => {
    if (reused !== undefined) showReusedSettingsMessage(reused, lists.models);
    else if (!lists.models.length) showMessage(t('videoGeneration.error.loadModels'), 'error');
  });
  useEffect(() => tellOnce(), []);

  const { refusal, listenFor } = usePromptRefusal(prompt.text);
  // `take` passes the text as `wish` because `prompt.text` still has the old value in the render
  // that calls `setText`. The button calls this through an arrow function, since the press event
  // would otherwise arrive as the prompt.
  async function make(wish = prompt.text) {
    const problem = findVideoFormProblem(form, wish);
    if (problem) return showMessage(t(problem), 'error');
    // `body` is the request, while `about` describes it on the job. `hasSameSettings` compares
    // against `about`, and `goBackTo` restores the form from the job.
    const { body, about } = buildVideoRequest(form, wish, isCover);
    // Until the news of type `start` arrives, the draft of the prompt is kept, so the text is not
    // lost if the job never starts.
    const onNews = ({ type }: { type?: string }) => {
      if (type !== 'start') return;
      showMessage(t('videoGeneration.success.submitted'));
      // The job stores the prompt from now on, so the draft is deleted.
      prompt.forget();
    };
    await startJob('video', { body, about, onNews, onRefused: listenFor(wish) });
  }
  function take(offer: string) {
    prompt.setText(offer);
    void make(offer);
  }
  // `job` is the selected one here and hides the latest job of the outer scope. The result, the
  // prompt and the form change together, so that the form matches the video on display.
  function goBackTo({ job }: PictureGenerationResult) {
    show(job.id);
    prompt.setText(job.prompt ?? '');
    change(now => restoreVideoForm(getRequestedVideoSettings(job), now, offered));
  }
  // Adds a job for the full render of a draft. It takes over the settings of the draft's job, but
  // not the fields that belong to that one run, such as its id, start time and progress.
  // `draftOfMediaId` links the two, and `finals` relies on it.
  function followFinal(
    { id: _id, slot: _slot, media, mediaId: draftOfMediaId, ...draft }: GenerationJob,
    finalId: string,
  ) {
    const { startTime: _start, resultUrl: _url, progress: _progress, ...about } = draft;
    // `media` is not copied to the new job, so its thumbnail is taken out here to give the new job
    // a picture.
    const thumbnailUrl = media?.thumbnailUrl ?? draft.thumbnailUrl;
    void followJob('video', {
      ...about,
      thumbnailUrl,
      mediaId: finalId,
      resolution: '1080p',
      draft: false,
      draftOfMediaId,
    });
  }

  const [viewed, view] = useState<MediaRecord | null>(null);
  const { model } = form;
  // Blocks a second, identical job while the first one runs. Changing a setting or the prompt
  // makes the request differ and frees the button again.
  const isAlreadyGenerating =
    model !== null &&
    runs.some(
      run => isRunning(run.job) && hasSameSettings(run.job, buildVideoRequest(form, prompt.text, isCover).about),
    );
  const cost = computeVideoCost(form);
  // Leads from a draft to its full render: a job with `draftOfMediaId` "d" and `mediaId` "f" gives
  // d → f. The result shown for "d" then knows about "f".
  const finals = new Map(runs.map(({ job }) => [job.draftOfMediaId, job.mediaId]));
  const seen = shown && addFinalVideoId(shown.job, finals.get(shown.job.mediaId));
  return (
    <>
      <StudioLayout
        isBusy={isSending}
        banner={
          isCover ? (
            <GenerationPurposeBanner
              purpose={purpose}
              text="videoGeneration.generatingVideoCoverFor"
              textNew="videoGeneration.generatingVideoCover"
            />
          ) : (
            <GenerationPurposeBanner purpose={purpose} text="videoGeneration.generatingFor" />
          )
        }
        result={
          <VideoResult
            job={seen}
            purpose={purpose}
            onUse={handBack ? video => handBack([video]) : undefined}
            onFinalRender={followFinal}
          />
        }
        recent={
          <RecentPictureResults
            hasRunning
            runs={runs}
            models={lists.models}
            activeId={shown?.job.id}
            onSelect={goBackTo}
          />
        }
        form={
          <>
            {kind === 'custom' && !isCover && HELP_PAGE_URLS.trailers && <TrailerGuide url={HELP_PAGE_URLS.trailers} />}
            <Card>
              <ModelField
                label={t('videoGeneration.selectModel')}
                description={t('videoGeneration.modelTooltip')}
                required
                models={lists.models}
                model={model}
                priceOf={one => computeVideoCost(one === model ? form : changeVideoModel(form, one))}
                rateOf={one => ({
                  price: getVideoUnitPrice(one),
                  note: t(isPerSecondProvider(one) ? 'videoGeneration.perSecond' : 'videoGeneration.perMillionTokens'),
                })}
                isDisabled={one => isVideoModelUnsupported(kind, one)}
                onSelect={(one: GenerationModel) =>
                  change(now => (now.model ? changeVideoModel(now, one) : changeVideoSetting(now, { model: one })))
                }
                disabled={isSending}
              />
              <VideoInputFields
                form={form}
                pictureGalleryId={lists.pictureGalleryId}
                disabled={isSending || busy.prepared === true}
                onChoose={choose}
                change={how => change(now => changeVideoSetting(how(now), {}))}
                onUploading={tellBusy}
                onView={view}
              />
              <VideoPrompt
                prompt={prompt.text}
                onChange={prompt.setText}
                disabled={isSending}
                frame={kind === 'loop' ? form.firstFrame : undefined}
                onBusy={isBusy => tellBusy('prompt', isBusy)}
                refusal={refusal}
                onTake={take}
              />
            </Card>
            <VideoFields
              form={form}
              galleries={galleries}
              disabled={isSending}
              onChoose={choose}
              onCreateGallery={(gallery: Gallery) => setGalleries(now => [...now, gallery])}
            />
          </>
        }
        actions={
          <StudioActions
            label={t('videoGeneration.generate.button')}
            busyLabel={t('videoGeneration.generate.generating')}
            icon="videocam"
            busy={isSending || isAlreadyGenerating || Object.values(busy).includes(true)}
            price={model ? { credits: cost, coins: getCreditTypesForModel(model) } : undefined}
            onPress={() => make()}
          />
        }
      />
      {viewed && <MediaViewerModal item={viewed} onClose={() => view(null)} />}
    </>
  );
}

/**
 * Compares just the fields that the new request describes, so progress and other run data of the
 * job don't matter. The thumbnail is skipped because it is not a setting.
 */
const hasSameSettings = (job: GenerationJob, about: Partial<GenerationJob>) =>
  Object.entries(about).every(([name, value]) => name === 'thumbnailUrl' || isEquivalent(job[name], value));

/**
 * Reused settings come first, then those of the last job, then the defaults.
 */
function buildInitialForm(kind: VideoKind, lists: VideoStudioData, job: GenerationJob | null) {
  const form = createInitialVideoForm(lists, kind);
  const { reused } = lists;
  // The default model is removed from the base form, so that it can't silently replace a reused
  // model that is no longer offered.
  if (reused) return restoreVideoForm(convertVideoInputToSettings(reused), { ...form, model: null }, lists);
  return job ? restoreVideoForm(getRequestedVideoSettings(job), form, lists) : form;
}

/**
 * Returns the same object if there is no full render or the job has no media yet; otherwise it
 * copies, as the job belongs to the job list.
 */
const addFinalVideoId = (job: GenerationJob, finalId: string | null | undefined): GenerationJob =>
  finalId && job.media ? { ...job, media: { ...job.media, _finalMediaId: finalId } } : job;

function TrailerGuide({ url }: { url: string }) {
  const { t } = useTranslation();
  return (
    <PressableElement accessibilityRole="link" onPress={() => openLink(url)} style={styles.guide}>
      <Ionicons aria-hidden name="film-outline" size={24} color={palette.blue[100]} />
      <View style={styles.words}>
        <StyledText size="label">{t('videoGeneration.trailerGuide.title')}</StyledText>
        <StyledText size="note">{t('videoGeneration.trailerGuide.description')}</StyledText>
      </View>
      <Ionicons aria-hidden name="open-outline" size={18} color={palette.whiteAlpha[60]} />
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  guide: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 16,
    backgroundColor: palette.blueAlpha[15],
  },
  words: { flex: 1, gap: 2 },
});
