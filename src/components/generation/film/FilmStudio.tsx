/*
 * Holds the state of one film form and turns it into jobs. The lists are loaded first; then the
 * form opens with the settings of a reused film, of a known job, or with defaults. Asking for a
 * film checks the form, builds the request and starts a job, which shows up again among the runs.
 * Choosing an earlier run goes the other way and fills the form from its job. The prompt is kept
 * apart from the rest of the form, so the two have to be updated together.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MediaViewerModal } from '@/components/gallery/viewer/MediaViewerModal';
import { coinsOf } from '@/components/kit/credit/unitOf';
import { Card } from '@/components/kit/form/Card';
import { useKeptText } from '@/components/kit/form/useKeptText';
import { Press } from '@/components/kit/Press';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { Words } from '@/components/kit/Words';
import { HELP_PAGES } from '@/constants/links';
import { palette } from '@/constants/palette';
import { isSame } from '@/helpers/flow/same';
import { filmRate } from '@/helpers/media/filmRules';
import { isPerSecondProvider } from '@/helpers/story/videoPrices';
import { say } from '@/services/ask';
import { isRunning } from '@/services/generation/createJobs';
import { followJob, startJob } from '@/services/generation/jobs';
import { openLink } from '@/services/openLink';
import type { GenerationJob } from '@/types/generation';
import type { FilmKind, Gallery, GenerationModel, MediaRecord } from '@/types/media';
import { Banner } from '../Banner';
import { ModelField } from '../ModelField';
import { RecentRuns } from '../RecentRuns';
import type { Run } from '../runs';
import { Studio } from '../Studio';
import { StudioActions } from '../StudioActions';
import { StudioGate } from '../StudioGate';
import { usePurpose } from '../usePurpose';
import { useRefusal } from '../useRefusal';
import { useRuns } from '../useRuns';
import { FilmFields } from './FilmFields';
import { FilmInputs } from './FilmInputs';
import { FilmPrompt } from './FilmPrompt';
import { FilmResult } from './FilmResult';
import {
  type FilmForm,
  filmCost,
  filmFormOf,
  filmProblem,
  filmRequest,
  firstFilm,
  isOutOfReach,
  wishOf,
  withChoice,
  withFilmModel,
} from './filmForm';
import { memoryOf, tellReused } from './reuse';
import { type FilmStudioLists, useFilmLists } from './useFilmLists';
import { usePreparedFrame } from './usePreparedFrame';

interface Params {
  reuseMediaId?: string;
  /** "true": the film is to be the moving cover of a story or a character. */
  forVideoCover?: string;
  /**
   * Taken as the first frame only for a loop that is to be a cover, and only while the form has no
   * frame yet.
   */
  loopFrameUrl?: string;
}

/** Makes films from a description and from pictures, or one that goes round for a cover. */
export function FilmStudio({ kind }: { kind: FilmKind }) {
  const { reuseMediaId } = useRouteParams<Params>();
  const lists = useFilmLists(reuseMediaId);
  // The key mounts a new `Filled` when the user or the reused film changes. Its form and galleries
  // are read from the lists on mount only, so without the key they would stay those of the earlier
  // user or film.
  return (
    <StudioGate {...lists}>
      {value => <Filled key={`${lists.userId} ${reuseMediaId}`} kind={kind} lists={value} />}
    </StudioGate>
  );
}

function Filled({ kind, lists }: { kind: FilmKind; lists: FilmStudioLists }) {
  const { t } = useTranslation();
  const { reuseMediaId, forVideoCover, loopFrameUrl } = useRouteParams<Params>();
  const isCover = forVideoCover === 'true';
  // `handBack` can be missing, and then the result gets no `onUse`.
  const { purpose, handBack } = usePurpose();
  // A job without a `videoMode` counts as one of the current kind. Jobs for covers and other jobs
  // are kept apart, so a cover in progress does not turn up on the ordinary screen.
  const isOurs = (one: GenerationJob) => (one.videoMode ?? kind) === kind && Boolean(one.forVideoCover) === isCover;
  const { job, runs, shown, show } = useRuns('video', isOurs);
  // Its answer is awaited; from then on the film is made without its form.
  const isSending = job?.progress === 'starting';

  // A copy in state, because a gallery created in the form has to be offered at once, without
  // loading the lists again.
  const [galleries, setGalleries] = useState(lists.galleries);
  const offered = { models: lists.models, galleries };
  // Evaluated on the first render only. When a film is to be reused, the current job is passed
  // over, even if that film could not be found.
  const [form, change] = useState(() => startOf(kind, lists, reuseMediaId ? null : job));
  // Works on the latest form, so two choices made before the next render both count.
  const choose = (choice: Partial<FilmForm>) => change(now => withChoice(now, choice));
  const { reused } = lists;
  // The key keeps the texts of loops, other films and each reused film apart. When a reuse was
  // asked for but brought no film, the starting text is empty and not the prompt of an unrelated
  // job.
  const prompt = useKeptText(`film_${kind}_${reuseMediaId ?? ''}`, reused?.prompt ?? (reuseMediaId ? '' : job?.prompt));

  // Kept by name because several things can be under way at once: when one ends, it clears its own
  // entry and leaves the others.
  const [busy, setBusy] = useState<Readonly<Record<string, boolean>>>({});
  const tellBusy = (name: string, isBusy: boolean) => setBusy(now => ({ ...now, [name]: isBusy }));
  // Without a `url` there is no frame to prepare. Once the form has a first frame the `url` is
  // withdrawn, and `onReady` checks again, so a picture chosen during the preparation is not
  // replaced.
  usePreparedFrame({
    url: kind === 'loop' && isCover && !form.firstFrame ? loopFrameUrl : undefined,
    galleryId: lists.pictureGalleryId,
    onBusy: isBusy => tellBusy('prepared', isBusy),
    onReady: frame => change(now => (now.firstFrame ? now : { ...now, firstFrame: frame })),
  });
  // An effect event reads the current values without being a dependency, so the message appears
  // once on mount. Only `undefined` means that no reuse was asked for; other values go to
  // `tellReused`, and the missing models are then not mentioned here.
  const tellOnce = useEffectEvent(() => {
    if (reused !== undefined) tellReused(reused, lists.models);
    else if (!lists.models.length) say(t('videoGeneration.error.loadModels'), 'error');
  });
  useEffect(() => tellOnce(), []);

  const { refusal, listenFor } = useRefusal(prompt.text);
  // The button calls this through an arrow function without arguments, so that the press event
  // does not end up in `wish`.
  async function make(wish = prompt.text) {
    const problem = filmProblem(form, wish);
    if (problem) return say(t(problem), 'error');
    const { body, about } = filmRequest(form, wish, isCover);
    // Other news is ignored. The typed text is forgotten only after 'start', so a request that
    // fails before then does not cost the user their words.
    const onNews = ({ type }: { type?: string }) => {
      if (type !== 'start') return;
      say(t('videoGeneration.success.submitted'));
      // The film remembers it from now on.
      prompt.forget();
    };
    // The refusal is tied to `wish`, the words that were really sent, which may differ from
    // `prompt.text`.
    await startJob('video', { body, about, onNews, onRefused: listenFor(wish) });
  }
  // `setText` does not change `prompt.text` for the function that is already running, so the offer
  // is passed on directly. Otherwise the refused words would be sent again.
  function take(offer: string) {
    prompt.setText(offer);
    void make(offer);
  }
  // The run's settings are laid over the current form and looked up in `offered`, which includes
  // galleries created since the screen was opened. A job without a prompt empties the field.
  function goBackTo({ job }: Run) {
    show(job.id);
    prompt.setText(job.prompt ?? '');
    change(now => filmFormOf(wishOf(job), now, offered));
  }
  // Follows the large render of a draft as a job of its own. It already has an id, so it is
  // followed and not started. The draft's `mediaId` moves to `draftOfMediaId`, which is how the
  // two are matched further down.
  function followFinal(
    { id: _id, slot: _slot, media, mediaId: draftOfMediaId, ...draft }: GenerationJob,
    finalId: string,
  ) {
    // These three describe the draft's own run and would be wrong for the new job.
    const { startTime: _start, resultUrl: _url, progress: _progress, ...about } = draft;
    // `media` is not carried over, so its still has to be saved separately for the new job.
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
  // Null until a model is chosen; until then no price is shown and the form is not compared with
  // the running jobs.
  const { model } = form;
  // Another film can be asked for meanwhile, but not the same one twice.
  const isInTheMaking =
    model !== null &&
    runs.some(run => isRunning(run.job) && isAskedBy(run.job, filmRequest(form, prompt.text, isCover).about));
  const cost = filmCost(form);
  // Leads from a draft to its large film. If a run has `mediaId` 'f1' and `draftOfMediaId` 'd1',
  // looking up 'd1' gives 'f1', and `withFinal` writes it into a copy of the shown draft.
  const finals = new Map(runs.map(({ job }) => [job.draftOfMediaId, job.mediaId]));
  const seen = shown && withFinal(shown.job, finals.get(shown.job.mediaId));
  // The fields are locked while a request is being sent; the button waits for more. It is also
  // busy during anything listed in `busy` and while a running film has the same settings as the
  // form. Changing the prompt, for example, frees it again although the first film is still being
  // made. The thumbnail is left out of that comparison.
  return (
    <>
      <Studio
        isBusy={isSending}
        banner={
          isCover ? (
            <Banner
              purpose={purpose}
              text="videoGeneration.generatingVideoCoverFor"
              textNew="videoGeneration.generatingVideoCover"
            />
          ) : (
            <Banner purpose={purpose} text="videoGeneration.generatingFor" />
          )
        }
        result={
          <FilmResult
            job={seen}
            purpose={purpose}
            onUse={handBack ? film => handBack([film]) : undefined}
            onFinalRender={followFinal}
          />
        }
        recent={
          <RecentRuns hasRunning runs={runs} models={lists.models} activeId={shown?.job.id} onSelect={goBackTo} />
        }
        form={
          <>
            {kind === 'custom' && !isCover && HELP_PAGES.trailers && <TrailerGuide url={HELP_PAGES.trailers} />}
            <Card>
              <ModelField
                label={t('videoGeneration.selectModel')}
                description={t('videoGeneration.modelTooltip')}
                required
                models={lists.models}
                model={model}
                priceOf={one => filmCost(one === model ? form : withFilmModel(form, one))}
                rateOf={one => ({
                  price: filmRate(one),
                  note: t(isPerSecondProvider(one) ? 'videoGeneration.perSecond' : 'videoGeneration.perMillionTokens'),
                })}
                isDisabled={one => isOutOfReach(kind, one)}
                // What was brought back from a film whose model is gone stays, wherever the new one allows it.
                onSelect={(one: GenerationModel) =>
                  change(now => (now.model ? withFilmModel(now, one) : withChoice(now, { model: one })))
                }
                disabled={isSending}
              />
              <FilmInputs
                form={form}
                pictureGalleryId={lists.pictureGalleryId}
                disabled={isSending || busy.prepared === true}
                onChoose={choose}
                change={how => change(now => withChoice(how(now), {}))}
                onUploading={tellBusy}
                onView={view}
              />
              <FilmPrompt
                prompt={prompt.text}
                onChange={prompt.setText}
                disabled={isSending}
                frame={kind === 'loop' ? form.firstFrame : undefined}
                onBusy={isBusy => tellBusy('prompt', isBusy)}
                refusal={refusal}
                onTake={take}
              />
            </Card>
            <FilmFields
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
            busy={isSending || isInTheMaking || Object.values(busy).includes(true)}
            price={model ? { credits: cost, coins: coinsOf(model) } : undefined}
            onPress={() => make()}
          />
        }
      />
      {viewed && <MediaViewerModal item={viewed} onClose={() => view(null)} />}
    </>
  );
}

/** Whether a film was asked for with just this. */
const isAskedBy = (job: GenerationJob, about: Partial<GenerationJob>) =>
  Object.entries(about).every(([name, value]) => name === 'thumbnailUrl' || isSame(job[name], value));

/** The form as it is opened: with what another film was made from, or with what is being made. */
function startOf(kind: FilmKind, lists: FilmStudioLists, job: GenerationJob | null) {
  const form = firstFilm(lists, kind);
  const { reused } = lists;
  // The base has its model removed, so the first model of the list does not quietly take the place
  // of one that is gone. The select handler relies on this: with no model yet, it keeps the
  // restored settings through `withChoice`.
  if (reused) return filmFormOf(memoryOf(reused), { ...form, model: null }, lists);
  return job ? filmFormOf(wishOf(job), form, lists) : form;
}

/** A draft knows of the large film as soon as that is ordered. */
const withFinal = (job: GenerationJob, finalId: string | null | undefined): GenerationJob =>
  finalId && job.media ? { ...job, media: { ...job.media, _finalMediaId: finalId } } : job;

/**
 * Shown by `Filled` for custom films that are not covers, and only if there is a page to open.
 */
function TrailerGuide({ url }: { url: string }) {
  const { t } = useTranslation();
  return (
    <Press accessibilityRole="link" onPress={() => openLink(url)} style={styles.guide}>
      <Ionicons aria-hidden name="film-outline" size={24} color={palette.blue[100]} />
      <View style={styles.words}>
        <Words size="label">{t('videoGeneration.trailerGuide.title')}</Words>
        <Words size="note">{t('videoGeneration.trailerGuide.description')}</Words>
      </View>
      <Ionicons aria-hidden name="open-outline" size={18} color={palette.whiteAlpha[60]} />
    </Press>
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
