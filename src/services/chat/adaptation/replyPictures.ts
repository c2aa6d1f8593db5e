/*
 * Creates manga, illustrations and videos for a reply and keeps the chat's progress display in
 * step. Each kind first claims the session's single `generatingImage` slot, then writes its
 * results into the reply's choice, and frees the slot when it ends. Manga and illustrations arrive
 * over a stream held in `current`. A video is a plain request whose order is stored before it is
 * sent, so that `resumeFilm` can look for the result after a reload.
 */
import { i18n } from '@/config/i18n';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import type { StreamHandle, StreamOutcome } from '@/helpers/net/apiTypes';
import { UserFacingError } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { setToast } from '@/redux/appSlice';
import { setSplitDisplayMode, setViewedMessageId } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { DISPLAY_MODE_OF_MEDIA_KIND } from '@/services/message/media/replyMedia';
import type { MangaPage, MangaScene, MediaSnapshot, Message, UsageRecord, VideoScene } from '@/types/message';
import type { AdaptationOptions, ReplyMediaInProgress } from '../chat';
import type { ChatSession } from '../chatSession';
import { handleTurnError } from '../turn/turnErrors';
import { findMediaTargetReplyIds, streamReplyMedia } from './mediaRun';
import {
  LOST_VIDEO_REQUEST_TIMEOUT_MS,
  type PendingVideoRequest,
  pendingVideoRequestStorage,
  pollForRequestedVideo,
  RELOADED_VIDEO_REQUEST_TIMEOUT_MS,
} from './pendingVideoRequest';
import { idOfLastChatWithFinishedMedia } from './replyMediaChanges';
import type { MediaTargetReplyIds } from './runTarget';

interface Asked extends Pick<AdaptationOptions, 'instruction' | 'onOver'> {
  /** Set for illustrations that the storyteller has requested: the id of its request. */
  toolCallId?: string;
}

interface PictureFrame {
  message?: string;
  mediaSnapshots?: MediaSnapshot[];
  imageGenUsages?: UsageRecord[];
  llmUsages?: UsageRecord[];
}

/**
 * A frame may bring a whole new scene, news about the scene named by `mangaSceneId`, or just
 * progress, so every field is optional.
 */
interface MangaFrame extends PictureFrame {
  totalPages?: number;
  mangaScene?: MangaScene;
  mangaSceneId?: string;
  generatingPageNumber?: number;
  pageUpdate?: MangaPage;
  status?: MangaScene['status'];
}

/**
 * Local scenes get ids that start with `temp-`; the prefix here must match the one in
 * `mangaPlaceholder`.
 */
const isPlaceholder = ({ _id }: { _id: string }) => _id.startsWith('temp-');
const settings = () => store.getState().chat.chatInfo?.settings ?? {};
/**
 * Returns the held list itself when nothing is added, so a missing list stays undefined instead of
 * becoming empty.
 */
const joined = <T>(held: T[] | undefined, added: T[] | undefined) =>
  added?.length ? [...(held ?? []), ...added] : held;

/** If the chat was reloaded meanwhile, the list may already have an older version of the same picture. */
const addPictures = (held: MediaSnapshot[] = [], drawn: MediaSnapshot[] = []) => [
  ...held.filter(({ _id }) => !drawn.some(picture => picture._id === _id)),
  ...drawn,
];

export function createReplyPictureGenerator(session: ChatSession) {
  const { messages, change, state, api, path } = session;
  let current: Pick<StreamHandle, 'stop'> | null = null;

  // Claims the slot for one generation, or returns null after telling the player why not. All
  // three kinds pass through here, so no two of them start side by side in a session.
  function markReplyAsBeingDrawn(message: Message, type: ReplyMediaInProgress['type'], totalPages = 0) {
    if (state.get().generatingImage) {
      showMessage(i18n.t('chat.imageGenInProgress'), 'info');
      return null;
    }
    const target = findMediaTargetReplyIds(session, message);
    if (!target) {
      showSystemAlert(i18n.t('chat.messageNotFound'));
      return null;
    }
    showImageGen(target, type, totalPages);
    return target;
  }
  function showImageGen(
    { messageId, choiceId }: MediaTargetReplyIds,
    type: ReplyMediaInProgress['type'],
    totalPages = 0,
  ) {
    change({ generatingImage: { choiceId, type, status: 'Preparing...', totalPages } });
    store.dispatch(setSplitDisplayMode({ messageId, mode: DISPLAY_MODE_OF_MEDIA_KIND[type] }));
    store.dispatch(setViewedMessageId(messageId));
  }
  // Runs after success, failure and stop alike. Until `generatingImage` is null again,
  // `markReplyAsBeingDrawn` turns down every new request.
  const cleanupImageGen = () => {
    current = null;
    change({ generatingImage: null });
    idOfLastChatWithFinishedMedia.set(session.chatId);
  };
  const progress = (changes: Partial<ReplyMediaInProgress>) => {
    const { generatingImage } = state.get();
    // News that comes after the slot was freed is dropped, since there is no progress left to
    // update.
    if (generatingImage) change({ generatingImage: { ...generatingImage, ...changes } });
  };

  // Frees the slot first, then reports. An end that is neither `done` nor `failed` gets no
  // message.
  function finish(end: StreamOutcome, doneText: string, otherwise: string) {
    cleanupImageGen();
    if (end.how === 'done') store.dispatch(setToast({ message: i18n.t(doneText) }));
    else if (end.how === 'failed') handleTurnError(session, end.error, { otherwise });
  }

  function generateManga(message: Message, { instruction, onOver }: Asked = {}) {
    // A missing setting and 0 both give two pages.
    const pages = settings().mangaMaxPages || 2;
    const target = markReplyAsBeingDrawn(message, 'manga', pages);
    if (!target) return undefined;
    const changeScenes = createSceneUpdater(session, target, 'mangaScenes');
    const withoutPlaceholder = (scenes: MangaScene[]) => scenes.filter(scene => !isPlaceholder(scene));
    // Shows the expected number of empty pages until the server sends the real scene.
    changeScenes(scenes => [...scenes, mangaPlaceholder(pages)]);

    const body = instruction ? { instruction } : undefined;
    current = streamReplyMedia<MangaFrame>(session, target, {
      route: 'generate-manga',
      makes: 'mangaScenes',
      body,
      onOver,
      onFrame(frame) {
        if (frame.message) progress({ status: frame.message });
        if (frame.totalPages) progress({ totalPages: frame.totalPages });
        const { mangaScene, mangaSceneId } = frame;
        if (mangaScene) {
          // The new scene takes the place of the placeholder and becomes the last one. With an old
          // scene `s1` and a placeholder, the list turns into `s1` with `selected: false`,
          // followed by the new scene.
          changeScenes(scenes => [
            ...withoutPlaceholder(scenes).map(scene => ({ ...scene, selected: false })),
            mangaScene,
          ]);
        }
        // This comes after the step above, so a frame that carries both a scene and news about it
        // finds the scene already in the list.
        if (mangaSceneId) {
          changeScenes(scenes => scenes.map(scene => (scene._id === mangaSceneId ? withNews(scene, frame) : scene)));
        }
      },
      onEnd(end) {
        // Only the placeholder is taken out. A scene that the server has already sent stays, with
        // the pages it has.
        if (end.how === 'failed') changeScenes(withoutPlaceholder);
        finish(end, 'chat.mangaPageGenerated', 'Manga generation failed');
      },
    });
    return current;
  }

  function generateLightNovel(message: Message, { instruction, toolCallId, onOver }: Asked = {}) {
    const target = markReplyAsBeingDrawn(message, 'light-novel', 1);
    if (!target) return undefined;
    // A storyteller's request is identified by its id alone; an instruction is then not sent. With
    // neither, the request has no body.
    const body = toolCallId ? { toolCallId } : instruction ? { instruction } : undefined;
    current = streamReplyMedia<PictureFrame>(session, target, {
      route: 'generate-light-novel',
      makes: 'mediaSnapshots',
      body,
      onOver,
      onFrame({ message: status, mediaSnapshots, imageGenUsages, llmUsages }) {
        if (status) progress({ status });
        // Pictures are merged by id, so one that is sent again replaces its older version and
        // moves to the end. Usage records are simply appended.
        messages.updateChoice(target.messageId, target.choiceId, choice => ({
          mediaSnapshots: addPictures(choice.mediaSnapshots, mediaSnapshots),
          imageGenUsages: joined(choice.imageGenUsages, imageGenUsages),
          llmUsages: joined(choice.llmUsages, llmUsages),
        }));
      },
      onEnd: end => finish(end, 'chat.lightNovelGenerated', 'Illustration generation failed'),
    });
    return current;
  }

  /** The server renders the videos, and the component that shows them polls for them. */
  async function generateVideoScene(message: Message, { instruction, onOver }: Asked = {}) {
    const target = markReplyAsBeingDrawn(message, 'video');
    // The caller hears false here as well, so `onOver` is called even if nothing was started.
    if (!target) return onOver?.(false);
    const { messageId, choiceId, choice } = target;
    // A finished video is recognised as a scene whose id is not in this list, so it must be taken
    // before the request is sent.
    const known = choice.videoScenes?.map(({ _id }) => _id) ?? [];
    const order: PendingVideoRequest = {
      messageId,
      choiceId,
      known,
      settledAt: Date.now() + RELOADED_VIDEO_REQUEST_TIMEOUT_MS,
    };
    // Stored before the request goes out: a reload while it is running would otherwise leave no
    // trace of the order.
    pendingVideoRequestStorage.keep(session.chatId, order);
    const url = path(`messages/${messageId}/choices/${choiceId}/generate-video-scene`);
    const asked = api.post<VideoScene | undefined>(url, instruction ? { instruction } : {}, {
      timeoutMs: LONG_REQUEST_TIMEOUT_MS,
    });
    const scene = asked.then(
      answer => answer.data ?? (answer as unknown as VideoScene),
      // Maybe only the response was lost, and the server is creating the video. A second request would be paid twice,
      // so the reply is checked first.
      async reason => {
        // The short limit counts from the moment of the failure. If the connection breaks 10
        // seconds after the request, the check runs until about second 13, while the stored order
        // still says 30.
        const latest = { ...order, settledAt: Date.now() + LOST_VIDEO_REQUEST_TIMEOUT_MS };
        // An answer with an error skips the check. If the check itself fails or finds nothing, the
        // first error is the one reported.
        const found = isNoResponseError(reason) && (await pollForRequestedVideo(api, latest).catch(() => null));
        if (found) return found;
        throw reason;
      },
    );
    const isMade = await awaitVideo(order, scene);
    onOver?.(isMade);
  }

  // Shows a placeholder while the scene is on its way, then swaps it for the scene or removes it.
  // Both a new request and a resumed one end here, so the stored order is forgotten and the slot
  // freed in one place. Failures are reported here and come back as false, not as a rejection.
  async function awaitVideo(order: PendingVideoRequest, coming: Promise<VideoScene>) {
    const changeScenes = createSceneUpdater(session, order, 'videoScenes');
    const placeholder = videoPlaceholder();
    const replace = (scene?: VideoScene) =>
      changeScenes(scenes => [
        ...scenes.filter(({ _id }) => _id !== placeholder._id && _id !== scene?._id),
        ...(scene ? [scene] : []),
      ]);
    changeScenes(scenes => [...scenes, placeholder]);
    try {
      const scene = await coming;
      // An answer without an id can't be tracked, so it takes the same way as a failed request.
      if (!scene._id) throw new Error('No scene returned');
      replace(scene);
      return true;
    } catch (reason) {
      replace();
      handleTurnError(session, reason, { otherwise: 'Failed to start video scene' });
      return false;
    } finally {
      pendingVideoRequestStorage.forget(session.chatId);
      cleanupImageGen();
    }
  }

  // Picks up an order that a reload has interrupted, without sending a new request.
  async function pollForVideoAfterReload() {
    const order = await pendingVideoRequestStorage.find(session.chatId);
    // Storage is read asynchronously, so the session may have closed or begun another generation
    // meanwhile. The order then stays stored.
    if (!order || !session.isOpen() || state.get().generatingImage) return;
    const choice = messages.find(order.messageId)?.choices.find(({ _id }) => _id === order.choiceId);
    // Nothing is left to wait for if the choice is gone or already has a scene that wasn't known
    // before.
    if (!choice || choice.videoScenes?.some(({ _id }) => !order.known.includes(_id))) {
      return pendingVideoRequestStorage.forget(session.chatId);
    }
    showImageGen(order, 'video');
    const coming = pollForRequestedVideo(api, order).then(scene => {
      // Null means that the time is up. As an error it makes `awaitVideo` remove the placeholder
      // and tell the player.
      if (!scene) throw new UserFacingError(i18n.t('chat.filmNotMade'));
      return scene;
    });
    await awaitVideo(order, coming);
  }

  return {
    generateManga,
    generateLightNovel,
    generateVideoScene,
    resumeFilm: pollForVideoAfterReload,
    // Reaches manga and illustration streams; a video request doesn't set `current`.
    stop: () => current?.stop(),
  };
}

/**
 * Binds a choice and one of its scene lists. `make` gets the list as it is at the time of the
 * change, or an empty one, and must return a new list.
 */
const createSceneUpdater =
  <Key extends 'mangaScenes' | 'videoScenes', Scene extends Key extends 'mangaScenes' ? MangaScene : VideoScene>(
    { messages }: ChatSession,
    { messageId, choiceId }: MediaTargetReplyIds,
    key: Key,
  ) =>
  (make: (scenes: Scene[]) => Scene[]) =>
    messages.updateChoice(messageId, choiceId, choice => ({ [key]: make((choice[key] ?? []) as Scene[]) }));

/**
 * Merges one frame into its scene. With pages 1 and 2, a frame with `pageUpdate` for page 1 and
 * `generatingPageNumber` 2 replaces page 1 entirely and gives page 2 a new `updatedAt`.
 */
function withNews(scene: MangaScene, frame: MangaFrame): MangaScene {
  const { generatingPageNumber, pageUpdate, status, llmUsages, imageGenUsages } = frame;
  const pages = scene.pages?.map(page => {
    if (page.pageNumber === pageUpdate?.pageNumber) return pageUpdate;
    return page.pageNumber === generatingPageNumber ? { ...page, updatedAt: new Date().toISOString() } : page;
  });
  // A status that comes together with a page doesn't close the scene.
  const isFinal = !pageUpdate && (status === 'completed' || status === 'failed');
  // The closing frame's usage lists replace the collected ones instead of being added to them; if
  // they are empty or missing, the collected ones stay. Pages are left as they were.
  if (isFinal) {
    return {
      ...scene,
      status,
      ...(llmUsages?.length && { llmUsages }),
      ...(imageGenUsages?.length && { imageGenUsages }),
    };
  }
  return {
    ...scene,
    pages,
    llmUsages: joined(scene.llmUsages, llmUsages),
    imageGenUsages: joined(scene.imageGenUsages, imageGenUsages),
  };
}

const mangaPlaceholder = (pages: number): MangaScene => ({
  _id: `temp-${Date.now()}`,
  status: 'generating',
  pages: Array.from({ length: pages }, (_, i) => ({
    pageNumber: i + 1,
    status: 'generating',
    updatedAt: new Date().toISOString(),
  })),
});

/**
 * One queued beat is enough to show the video's frame, in the chat's aspect ratio or 16:9.
 */
const videoPlaceholder = (): VideoScene => ({
  _id: `temp-${Date.now()}`,
  status: 'generating',
  beats: [{ beatNumber: 1, status: 'queued', aspectRatio: settings().videoSceneAspectRatio ?? '16:9' }],
});
