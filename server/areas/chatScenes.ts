/*
 * Turns a chat reply into manga pages, short films or a staged visual novel, and lets the player
 * choose among them, redo a page or beat, and go back to an earlier version. Each route finds the
 * reply with placeOf and works through the Place it gets: change writes the choice's scenes, paid
 * runs the work against a price. Manga and staging report through a stream while they run; films
 * answer at once and are then asked for by id. A scene at 'generating' belongs to the work that
 * makes it, so pageOf and beatOf refuse it with 409.
 */
import { estimateVideoSceneMana, mangaPagesOf, mangaPrice } from '@/helpers/story/adaptationPrices';
import type { MediaRecord } from '@/types/media';
import type {
  MangaPage,
  MangaPageVersion,
  MangaScene,
  Message,
  UsageRecord,
  VideoScene,
  VideoSceneBeat,
} from '@/types/message';
import { drawMangaPage, PANELS } from '../chats/mangaPage';
import { type Moment, momentsOf } from '../chats/moments';
import { priceIn } from '../chats/paying';
import { type Branch, findLastMessage, openChat } from '../chats/records';
import { type Caller, type Place, placeOf } from '../chats/workshop';
import { area } from '../kit/area';
import { newId } from '../kit/collection';
import { ApiError, notFound } from '../kit/errors';
import { list, maybe, number, text } from '../kit/shape';
import { type StreamWriter, stream } from '../kit/stream';
import { stage } from '../novels/staging';

const FILM_MS = 9000;

/** What replies are staged as: manga pages, films, visual novels. */
export const chatScenes = area(({ get, post, put }) => {
  const reply = 'chats/:chatId/messages/:messageId/choices/:choiceId';

  post(`${reply}/generate-manga`, { body: { instruction: maybe(text) } }, ({ params, ...call }) => {
    // The place is looked up before the stream is opened, so an error thrown there is answered as
    // an error and not in the middle of a stream.
    const place = placeOf(call, params);
    return stream(out => drawManga(call, place, out));
  });

  post(`${reply}/generate-video-scene`, { body: { instruction: maybe(text) } }, ({ params, body, ...call }) =>
    film(call, placeOf(call, params), body.instruction),
  );

  const beat = `${reply}/video-scenes/:sceneId/beats/:beatNumber`;
  post(`${beat}/regenerate`, { body: { prompt: maybe(text) } }, ({ params, body, ...call }) =>
    filmAgain(call, placeOf(call, params), params, body.prompt),
  );
  post(`${beat}/revert`, { body: { historyIndex: number } }, ({ params, body, ...call }) =>
    goBackTo(placeOf(call, params), params, body.historyIndex),
  );

  post(`${reply}/stream/visual`, ({ params, ...call }) => {
    const place = placeOf(call, params);
    return stream(out => stage(call, place, out));
  });

  get('chats/:chatId/manga-scenes/:sceneId', ({ params, ...call }) =>
    sceneOf(call, params.chatId, 'mangaScenes', params.sceneId),
  );
  get('chats/:chatId/video-scenes/:sceneId', ({ params, ...call }) =>
    sceneOf(call, params.chatId, 'videoScenes', params.sceneId),
  );
  put(`${reply}/select-manga-scene`, { body: { _mangaSceneId: text } }, ({ params, body, ...call }) =>
    placeOf(call, params).change(({ mangaScenes }) => ({ mangaScenes: select(mangaScenes, body._mangaSceneId) })),
  );
  const page = `${reply}/manga-scenes/:sceneId/pages/:pageNumber`;
  post(
    `${page}/regenerate`,
    { body: { prompt: maybe(text), images: maybe(list(text)) } },
    ({ params, body, ...call }) => redrawPage(call, placeOf(call, params), params, body),
  );
  post(`${page}/revert`, { body: { historyIndex: number } }, ({ params, body, ...call }) => {
    const at = pageOf(placeOf(call, params), params);
    const version = at.page.editHistory?.[body.historyIndex];
    if (!version) throw notFound('This version');
    // editedAt belongs to the entry in the history, not to the page, so it is dropped before the
    // version is laid over the page. The history itself stays whole, and the player can go forward
    // again.
    const { editedAt: _, ...shown } = version;
    return at.keep({ ...at.page, ...shown, status: 'completed', error: null, updatedAt: now() });
  });
  put(`${reply}/select-video-scene`, { body: { _videoSceneId: text } }, ({ params, body, ...call }) =>
    placeOf(call, params).change(({ videoScenes }) => ({ videoScenes: select(videoScenes, body._videoSceneId) })),
  );
});

const select = <Scene extends { _id: string }>(scenes: Scene[] = [], id: string) =>
  scenes.map(scene => ({ ...scene, selected: scene._id === id }));

/** The scenes with this one as it is now, selected. */
const withSelected = <Scene extends { _id: string }>(scenes: Scene[] = [], scene: Scene) => [
  ...select(
    scenes.filter(({ _id }) => _id !== scene._id),
    scene._id,
  ),
  scene,
];

/**
 * Finds the message by testing the scenes of all its choices, not just the one shown, so a scene
 * can still be reached after the player has turned to another choice of the reply.
 */
function sceneOf(call: Caller, chatId: string, key: 'mangaScenes' | 'videoScenes', id: string) {
  const { branch } = openChat(call, chatId);
  const scenesOf = ({ choices }: Message) => choices.flatMap((choice): { _id: string }[] => choice[key] ?? []);
  const isHere = (message: Message) => scenesOf(message).some(({ _id }) => _id === id);
  const message = findLastMessage(call.store, branch, isHere);
  if (!message) throw notFound('This scene');
  return scenesOf(message).find(({ _id }) => _id === id);
}

/** What was made is a file of the player's as well, to be found, reported and changed by its id. */
function fileOf({ store }: Caller, { _userId }: Branch, file: Partial<MediaRecord>) {
  const { _id } = store.media.add({ ...file, _userId, generated: true });
  return { ...file, _id };
}

function drawManga(call: Caller, { branch, choice, change, paid }: Place, out: StreamWriter) {
  const { settings } = branch.play;
  const moments = momentsOf(branch, choice);
  // At least one page, and no more than the moments fill or the settings allow. If PANELS were 4,
  // ten moments would fill ceil(10 / 4) = 3 pages; with mangaPagesOf at 2 only two are drawn, and
  // the last two moments are on none.
  const count = Math.max(1, Math.min(mangaPagesOf(settings), Math.ceil(moments.length / PANELS)));
  const pages = priceIn(settings, 'manga', model => mangaPrice(model, settings, count).low);
  const price = { ...pages, purposeType: 'generate-manga' };
  const shownOn = (pageNumber: number) => moments.slice((pageNumber - 1) * PANELS, pageNumber * PANELS);
  // What a page is to show is known before it is drawn: then one that fails can be asked for again.
  const waiting = (pageNumber: number): MangaPage => {
    const shown = shownOn(pageNumber);
    const prompt = promptOf(shown);
    const characters = facesOf(shown);
    const genInput = { prompt, images: characters.map(({ url }) => url) };
    return { pageNumber, status: 'generating', updatedAt: now(), prompt, characters, genInput };
  };
  return paid(price, async ({ usage, book }) => {
    let scene: MangaScene = {
      _id: newId(),
      status: 'generating',
      selected: true,
      createdAt: now(),
      pages: Array.from({ length: count }, (_, i) => waiting(i + 1)),
      imageGenUsages: [usage],
    };
    const mangaSceneId = scene._id;
    // The local scene is the one that counts while this runs: each call merges the news into it
    // and writes the whole of it over the stored one. A change made to this scene from elsewhere
    // would be lost with the next page.
    const keep = (news: Partial<MangaScene>) => {
      scene = { ...scene, ...news, updatedAt: now() };
      change(({ mangaScenes }) => ({ mangaScenes: withSelected(mangaScenes, scene) }));
    };
    // Stored before the first frame goes out, so the id a client hears of can already be asked
    // for, with all pages waiting.
    keep({});
    out.frame({ message: 'Cutting the scene into panels...', totalPages: count });
    out.frame({ mangaScene: scene });
    for (let i = 0; i < count; i++) {
      out.frame({ mangaSceneId, generatingPageNumber: i + 1, message: `Inking page ${i + 1} of ${count}...` });
      await out.pause(2500);
      const url = await call.files.save('manga', 'webp', await drawMangaPage(call.files, shownOn(i + 1)));
      // Starts from the waiting page to keep its prompt, characters and genInput, then lays the
      // picture over it. The one payment is split evenly: a cost of 30 for 3 pages puts 10 on each
      // page's snapshot.
      const pageUpdate: MangaPage = {
        ...scene.pages![i]!,
        ...printed(call, branch, url, { ...usage, totalCost: (usage.totalCost ?? 0) / count }),
        status: 'completed',
        updatedAt: now(),
      };
      keep({ pages: scene.pages!.map(one => (one.pageNumber === pageUpdate.pageNumber ? pageUpdate : one)) });
      out.frame({ mangaSceneId, pageUpdate });
    }
    book(() => keep({ status: 'completed' }));
    out.frame({ mangaSceneId, status: 'completed', imageGenUsages: scene.imageGenUsages });
  });
}

const promptOf = (moments: readonly Moment[]) => moments.map(({ text }) => text).join('\n\n');

/** A page as a file of the player's, with its price. */
function printed(call: Caller, branch: Branch, url: string, { _id, totalCost, paid }: UsageRecord): MangaPageVersion {
  const file = fileOf(call, branch, { url, type: 'image', width: 800, height: 1200 });
  return {
    _mediaId: file._id,
    mediaSnapshot: { ...file, imageGenUsageSnapshot: { totalCost, paid } },
    _imageGenUsageId: _id,
  };
}

/**
 * Finds a page that may be changed, together with the way to store it. A page number in the path
 * that is no number becomes NaN, equals nothing and ends in notFound.
 */
function pageOf({ choice, change }: Place, { sceneId, pageNumber }: { sceneId: string; pageNumber: string }) {
  const scene = choice.mangaScenes?.find(({ _id }) => _id === sceneId);
  const page = scene?.pages?.find(one => one.pageNumber === Number(pageNumber));
  if (!page) throw notFound('This page');
  // Whoever draws the whole scene writes all of its pages.
  if (scene?.status === 'generating' || isAtWork(page)) throw new ApiError(409, 'This is still being drawn.');
  /** Others may have changed the rest of the scene meanwhile. */
  const keep = (news: MangaPage, usage?: UsageRecord) =>
    change(({ mangaScenes = [] }) => ({
      mangaScenes: mangaScenes.map(one =>
        one._id === sceneId
          ? {
              ...one,
              updatedAt: now(),
              pages: one.pages?.map(old => (old.pageNumber === page.pageNumber ? news : old)),
              ...(usage && { imageGenUsages: [...(one.imageGenUsages ?? []), usage] }),
            }
          : one,
      ),
    }));
  return { page, keep };
}

/** A server that was ended in the middle of a page leaves it like that: after a while it may be asked for again. */
const LONGEST_PAGE_MS = 5 * 60_000;
/**
 * A page marked four minutes ago is still at work, one marked six minutes ago is not. Without
 * updatedAt the date parses to NaN, the comparison fails and the page counts as free.
 */
const isAtWork = ({ status, updatedAt = '' }: MangaPage) =>
  status === 'generating' && Date.now() - Date.parse(updatedAt) < LONGEST_PAGE_MS;

/** Draws a page once more: in other panels, with the words that are wanted now and the people who are still to be seen. */
function redrawPage(
  call: Caller,
  place: Place,
  ids: { sceneId: string; pageNumber: string },
  wish: { prompt?: string; images?: string[] },
) {
  const { branch, choice, paid } = place;
  const { page, keep } = pageOf(place, ids);
  const { _mediaId, mediaSnapshot, _imageGenUsageId, genInput, updatedAt } = page;
  // With ?? an empty prompt from the player counts as a wish and is kept; only a missing one falls
  // back to the words used last.
  const prompt = wish.prompt ?? genInput?.prompt ?? page.prompt ?? '';
  const images = wish.images ?? genInput?.images;
  const before: MangaPageVersion = { _mediaId, mediaSnapshot, _imageGenUsageId, genInput, prompt: page.prompt };
  // The first redraw puts the page as it was at index 0, so the new picture becomes index 1 and
  // both can be gone back to. A page that never got a picture starts with an empty history.
  const history = page.editHistory ?? (mediaSnapshot ? [{ ...before, editedAt: updatedAt }] : []);
  const { settings } = branch.play;
  const price = priceIn(settings, 'manga', model => mangaPrice(model, settings, 1).low);
  return paid({ ...price, purposeType: 'regenerate-manga-page' }, async ({ usage, book }) => {
    keep({ ...page, status: 'generating', error: null, updatedAt: now() });
    try {
      await call.pace.wait(2500);
      // The wanted words are read as if they were the reply itself. When images are given, a
      // moment whose speaker's cover is not among them keeps its text but loses its figure.
      const moments = momentsOf(branch, { ...choice, content: prompt }).map(moment =>
        !images || images.includes(moment.speaker?.cover?.url ?? '') ? moment : { ...moment, figure: undefined },
      );
      const url = await call.files.save('manga', 'webp', await drawMangaPage(call.files, moments, history.length));
      const version = { ...printed(call, branch, url, usage), genInput: { prompt, images }, prompt };
      const editHistory = [...history, { ...version, editedAt: now() }];
      return book(() =>
        keep({ ...page, ...version, editHistory, status: 'completed', error: null, updatedAt: now() }, usage),
      );
    } catch (error) {
      // The page goes back exactly as it was, with its old status and updatedAt, so a failed
      // redraw loses no picture and can be tried again at once.
      keep(page);
      throw error;
    }
  });
}

/** Answers at once; the one clip is ready a little later, and whoever looks at it asks for it until then. */
function film(call: Caller, place: Place, instruction?: string): VideoScene {
  const { settings } = place.branch.play;
  const aspectRatio = settings.videoSceneAspectRatio ?? '16:9';
  // The player's instruction wins, then the settings, then the text of the reply's first moment.
  // An empty instruction still wins, as ?? passes over null and undefined only; empty settings do
  // not.
  const prompt =
    instruction ?? (settings.videoScenePromptInstructions || momentsOf(place.branch, place.choice)[0]?.text);
  const beat = { _id: newId(), beatNumber: 1, aspectRatio, prompt, genInput: { prompt } };
  const scene = { _id: newId(), status: 'generating', selected: true, beats: [beat] };
  return render(call, place, scene, beat, 'generate-video-scene');
}

/** A clip made again leaves the former ones to go back to. */
function filmAgain(call: Caller, place: Place, { sceneId, beatNumber }: BeatIds, prompt?: string): VideoScene {
  const { scene, beat } = beatOf(place, { sceneId, beatNumber });
  // Unlike the redrawing of a page, an empty prompt here falls back to the former words.
  const words = prompt || beat.genInput?.prompt || beat.prompt;
  const again = {
    ...beat,
    prompt: words,
    genInput: { ...beat.genInput, prompt: words },
    editHistory: versionsOf(beat),
  };
  return render(call, place, scene, again, 'regenerate-video-beat');
}

function goBackTo(place: Place, ids: BeatIds, historyIndex: number): VideoScene {
  const { scene, beat } = beatOf(place, ids);
  const version = beat.editHistory?.[historyIndex];
  if (!version) throw notFound('This version');
  const { _mediaId, mediaSnapshot } = version;
  // Only the clip goes back; prompt and genInput stay those of the latest attempt, since the
  // versions of a beat are stored without words.
  const former = withBeat(scene, { ...beat, _mediaId, mediaSnapshot, status: 'completed', error: null });
  place.change(({ videoScenes }) => ({ videoScenes: replaced(videoScenes, former) }));
  return former;
}

type BeatIds = { sceneId: string; beatNumber: string };

/** One beat of a film that nobody is working on. */
function beatOf({ choice }: Place, { sceneId, beatNumber }: BeatIds) {
  const scene = choice.videoScenes?.find(({ _id }) => _id === sceneId);
  const beat = scene?.beats?.find(one => one.beatNumber === Number(beatNumber));
  if (!scene || !beat) throw notFound('This scene');
  // Two renders of one scene would each write their own copy of it, and the later would undo the
  // earlier.
  if (scene.status === 'generating') throw new ApiError(409, 'This scene is being filmed already.');
  return { scene, beat };
}

/**
 * Gives a beat's first clip its entry when it is about to be replaced, so the former clip sits at
 * 0 and the new one follows at 1. From then on the list has entries and is used as it is.
 */
const versionsOf = ({ editHistory = [], _mediaId, mediaSnapshot }: VideoSceneBeat) =>
  editHistory.length || !mediaSnapshot ? editHistory : [{ _mediaId, mediaSnapshot, editedAt: now() }];

/**
 * Writes over the scene in its place and adds nothing: a scene that is gone from the list stays
 * gone.
 */
const replaced = (scenes: VideoScene[] = [], scene: VideoScene) =>
  scenes.map(one => (one._id === scene._id ? scene : one));

/**
 * The scene takes its status from this one beat, 'queued' becoming 'generating', which is what
 * beatOf looks at. The beat must therefore come with a status.
 */
const withBeat = (scene: VideoScene, beat: VideoSceneBeat): VideoScene => ({
  ...scene,
  status: beat.status === 'queued' ? 'generating' : beat.status!,
  beats: scene.beats!.map(one => (one.beatNumber === beat.beatNumber ? beat : one)),
});

/**
 * Marks the beat as queued, starts the paid work without awaiting it and returns the scene; the
 * work later writes the finished or failed beat by itself. A first film and a remake differ only
 * in the beat they hand in and the purposeType.
 */
function render(
  call: Caller,
  { branch, change, paid }: Place,
  wanted: VideoScene,
  beat: VideoSceneBeat,
  purposeType: string,
) {
  const { videoCover, cover } = branch.play.storylineSnapshot ?? {};
  const { settings } = branch.play;
  let scene = withBeat(wanted, { ...beat, status: 'queued', error: null });
  // A story without a cover film can only end as 'failed' below, so it is priced at 0.
  const scenePrice = priceIn(settings, 'film', model =>
    videoCover?.url ? estimateVideoSceneMana(model, settings) : 0,
  );
  const filming = paid({ ...scenePrice, purposeType }, async ({ usage, book }) => {
    scene = { ...scene, videoGenUsages: [...(scene.videoGenUsages ?? []), usage] };
    change(({ videoScenes }) => ({ videoScenes: withSelected(videoScenes, scene) }));
    await call.pace.wait(FILM_MS);
    const clip =
      videoCover?.url && fileOf(call, branch, { url: videoCover.url, type: 'video', thumbnailUrl: cover?.url });
    const { editHistory } = beat;
    // An empty editHistory counts as well as a filled one: a beat that failed at first gets its
    // first clip as entry 0 when it is made again.
    const done: VideoSceneBeat = clip
      ? {
          ...beat,
          status: 'completed',
          error: null,
          _mediaId: clip._id,
          mediaSnapshot: clip,
          ...(editHistory && {
            editHistory: [...editHistory, { _mediaId: clip._id, mediaSnapshot: clip, editedAt: now() }],
          }),
        }
      : { ...beat, status: 'failed', error: 'There is no film of this story.' };
    book(() => change(({ videoScenes }) => ({ videoScenes: replaced(videoScenes, withBeat(scene, done)) })));
  });
  // The reply may have been deleted meanwhile: then nobody waits for its film.
  filming.catch(() => {});
  return scene;
}

const now = () => new Date().toISOString();

/**
 * The Map keeps one entry for each speaker id, in the order of first appearance: moments by A,
 * nobody, B and A give A and B. Moments without a speaker share one entry, which drops out for
 * want of a cover.
 */
const facesOf = (moments: readonly Moment[]) =>
  [...new Map(moments.map(({ speaker }) => [speaker?._id, speaker])).values()].flatMap(speaker =>
    speaker?.cover?.url ? { url: speaker.cover.url, name: speaker.name ?? '' } : [],
  );
