/*
 * Keeps the video scenes of a reply up to date and requests new versions of their beats.
 * Regenerating, editing and reverting all go through askForBeat, which allows one request per
 * beat, may change the screen at once and then puts in the server's scene. pollVideoScene reloads
 * a scene until it is finished. Both share the running set: while a beat of the scene is being
 * requested, polled data is discarded so that it can't undo what is shown.
 */
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { idOfLastChatWithFinishedMedia } from '@/services/chat/adaptation/replyMediaChanges';
import { isSameId } from '@/services/chat/messages/messages';
import { showRequestError } from '@/services/requestErrors';
import type { VideoScene, VideoSceneBeat } from '@/types/message';
import type { ReplyLocation } from './replyPictureActions';

const SCENE_POLL_INTERVAL_MS = 5000;

/**
 * A scene with such an id is not polled as rendering, and its selection isn't sent to the server.
 */
export const isVideoPlaceholder = ({ _id }: VideoScene) => String(_id).startsWith('temp-');
/**
 * A failed scene is finished too, so polling stops for it.
 */
export const isVideoSceneFinished = ({ status }: VideoScene) => status === 'completed' || status === 'failed';
export const isVideoSceneRendering = (scene: VideoScene) => !isVideoSceneFinished(scene) && !isVideoPlaceholder(scene);

export const listVideoSceneUsageRecords = ({ llmUsages = [], videoGenUsages = [] }: VideoScene) => [
  ...llmUsages,
  ...videoGenUsages,
];

const isBeingVideoed = ({ status }: VideoSceneBeat) => status === 'queued' || status === 'streaming';

/** The video of a beat (one part of the scene); there is none while it is generated again, or after that has failed. */
export const getVideoOfBeat = (beat: VideoSceneBeat) =>
  beat.mediaSnapshot?.url && !isBeingVideoed(beat) && beat.status !== 'failed' ? beat.mediaSnapshot : undefined;

/**
 * Returns an index. The last selected scene wins, then the last scene: with three scenes and none
 * selected it is 2, and with an empty list 0.
 */
export const findInitialVideoScene = (scenes: readonly VideoScene[]) => {
  const selected = scenes.findLastIndex(scene => scene.selected);
  return selected < 0 ? Math.max(0, scenes.length - 1) : selected;
};

const changeScenes = ({ chat, messageId, choiceId }: ReplyLocation, make: (scene: VideoScene) => VideoScene) =>
  chat.updateChoice(messageId, choiceId, ({ videoScenes = [] }) => ({ videoScenes: videoScenes.map(make) }));

/**
 * The selection on the screen is kept, since the server's copy may be older. If no scene has this
 * id, nothing is replaced.
 */
const replaceScene = (place: ReplyLocation, news: VideoScene) =>
  changeScenes(place, scene => (isSameId(scene._id, news._id) ? { ...news, selected: scene.selected } : scene));

/** Beats for which a request is running; server data loaded meanwhile may be outdated. */
const running = new Set<string>();
/**
 * An empty beat number gives a prefix for all beats of a scene. The slash matters: 's1/' matches
 * 's1/2' but not 's10/2'.
 */
const requestOf = (sceneId: string, beatNumber: number | '') => `${sceneId}/${beatNumber}`;
export const isBeatVideoRequested = ({ _id }: VideoScene, { beatNumber }: VideoSceneBeat) =>
  running.has(requestOf(_id, beatNumber));

/**
 * The first request follows after one interval, and the next timer starts only when an answer is
 * in, so polls don't overlap. The returned function stops it.
 */
export function pollVideoScene(place: ReplyLocation, sceneId: string) {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(ask, SCENE_POLL_INTERVAL_MS);
  };
  async function ask() {
    const scene = await readScene(place, sceneId).catch(() => null);
    // clearTimeout can't stop a request that is already on its way, so its answer is dropped here.
    if (isOver) return;
    // Checked after the response, because a beat may have been requested while the scene was
    // loading.
    const isOld = !scene || [...running].some(request => request.startsWith(requestOf(sceneId, '')));
    if (!isOld) replaceScene(place, scene);
    // A failed or discarded answer is followed by another attempt, without a limit on their
    // number.
    if (isOld || !isVideoSceneFinished(scene)) wait();
    else idOfLastChatWithFinishedMedia.set(place.chat.chatId);
  }
  wait();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

async function readScene({ chat }: ReplyLocation, sceneId: string) {
  const answer = await api.get<VideoScene | undefined>(`chats/${chat.chatId}/video-scenes/${sceneId}`);
  return sceneIn(answer);
}

function sceneIn(answer: { data?: VideoScene }) {
  // The scene may be wrapped in data or be the answer itself. Anything without an _id counts as no
  // scene.
  const scene = answer.data ?? (answer as unknown as VideoScene);
  return scene._id ? scene : null;
}

export function saveSelectedVideoScene(place: ReplyLocation, scene: VideoScene) {
  if (isVideoPlaceholder(scene)) return;
  const { chat, messageId, choiceId } = place;
  // The screen changes before the request, and exactly the scenes with another id lose their
  // selection.
  changeScenes(place, one => ({ ...one, selected: one._id === scene._id }));
  api
    .put(`chats/${chat.chatId}/messages/${messageId}/choices/${choiceId}/select-video-scene`, {
      _videoSceneId: scene._id,
    })
    // The scene is shown even if saving fails.
    .catch(() => {});
}

export interface BeatVideoRequest {
  prompt?: string;
  referenceVideoIds?: string[];
  referenceImageUrls?: string[];
}

/**
 * The queued status also hides the beat's old video, because getVideoOfBeat returns none for it.
 * Other beats keep theirs.
 */
const videoing = (beatNumber: number) => (scene: VideoScene) => ({
  ...scene,
  status: 'generating',
  beats: scene.beats?.map(beat =>
    beat.beatNumber === beatNumber ? { ...beat, status: 'queued' as const, error: null } : beat,
  ),
});

export const regenerateBeat = (
  place: ReplyLocation,
  scene: VideoScene,
  { beatNumber }: VideoSceneBeat,
  { prompt, ...references }: BeatVideoRequest = {},
) =>
  askForBeat(place, scene, beatNumber, {
    what: 'regenerate',
    body: { ...(prompt && { prompt }), ...references },
    otherwise: 'Regeneration failed',
    meanwhile: videoing(beatNumber),
  });

export const editBeat = (
  place: ReplyLocation,
  scene: VideoScene,
  { beatNumber }: VideoSceneBeat,
  request: BeatVideoRequest,
) =>
  askForBeat(place, scene, beatNumber, {
    what: 'edit',
    body: request,
    otherwise: 'Edit failed',
    meanwhile: videoing(beatNumber),
  });

/**
 * Without meanwhile, the current video stays visible until the server has responded.
 */
export const revertBeat = (
  place: ReplyLocation,
  scene: VideoScene,
  { beatNumber }: VideoSceneBeat,
  historyIndex: number,
) => askForBeat(place, scene, beatNumber, { what: 'revert', body: { historyIndex }, otherwise: 'Revert failed' });

interface Wish {
  what: 'regenerate' | 'edit' | 'revert';
  body?: object;
  otherwise: string;
  /** Changes the scene on the screen until the server responds. */
  meanwhile?: (scene: VideoScene) => VideoScene;
}

/**
 * Sends one request for a beat and puts in the scene that comes back. The scene argument must be
 * the one from before the request, since its clip is later compared with the server's.
 */
async function askForBeat(place: ReplyLocation, scene: VideoScene, beatNumber: number, wish: Wish) {
  const { chat, messageId, choiceId } = place;
  const request = requestOf(scene._id, beatNumber);
  // A second request for the same beat is dropped silently, whatever its kind.
  if (running.has(request)) return;
  running.add(request);
  if (wish.meanwhile) changeScenes(place, one => (one._id === scene._id ? wish.meanwhile!(one) : one));
  const path = `chats/${chat.chatId}/messages/${messageId}/choices/${choiceId}/video-scenes/${scene._id}`;
  try {
    const answer = await api.post<VideoScene | undefined>(`${path}/beats/${beatNumber}/${wish.what}`, wish.body ?? {}, {
      timeoutMs: LONG_REQUEST_TIMEOUT_MS,
    });
    const news = sceneIn(answer);
    if (news) replaceScene(place, news);
  } catch (reason) {
    // Maybe only the response was lost, and the server is creating the video. A second request would be paid twice, so
    // the scene is checked first.
    const now = await readScene(place, scene._id).catch(() => null);
    // This also undoes the change made by meanwhile if the server never began the work.
    if (now) replaceScene(place, now);
    const clip = ({ beats }: VideoScene) => beats?.find(beat => beat.beatNumber === beatNumber)?._mediaId;
    // An error is shown if the scene can't be read, or if it is finished with the same clip as
    // before. A scene still generating, or 'new' in place of 'old', means that the request got
    // through.
    if (!now || (isVideoSceneFinished(now) && clip(now) === clip(scene))) {
      showRequestError(reason, { chatId: chat.chatId, otherwise: wish.otherwise });
    }
  } finally {
    // A request left in the set would block this beat and make polling discard the scene's data
    // from then on.
    running.delete(request);
  }
}
