/*
 * Displays, prices, redraws, edits and reverts the manga pages of a reply. A page change is first
 * written to the chat and then sent to the server; afterwards the scene is reloaded, so that the
 * server's data replace the provisional state. Redrawing and editing share one request path, which
 * notes the running page in a module-wide set. That blocks a second request for the page and keeps
 * reloads from overwriting it, so the note must be removed before the final reload.
 */
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { idOfLastChatWithFinishedMedia } from '@/services/chat/adaptation/replyMediaChanges';
import { isSameId } from '@/services/chat/messages/messages';
import { showRequestError } from '@/services/requestErrors';
import type { MangaPage, MangaPageVersion, MangaScene } from '@/types/message';
import type { ReplyLocation } from './replyPictureActions';

export const MANGA_POLL_INTERVAL_MS = 5000;
const MANGA_PAGE_TIMEOUT_MS = 5 * 60_000;

export const isMangaPlaceholder = ({ _id }: Pick<MangaScene, '_id'>) => _id.startsWith('temp-');

/**
 * Falls back to the ID of the picture, then to an empty string, so that two versions can be
 * compared without null checks.
 */
export const mediaIdOfMangaPage = ({ _mediaId, mediaSnapshot }: MangaPageVersion) =>
  String(_mediaId ?? mediaSnapshot?._id ?? '');

/**
 * A page without its own time uses that of the scene. If there is no time at all, the comparison
 * with NaN is false and the page doesn't count as being drawn.
 */
function isBeingDrawn(page: MangaPage, { updatedAt, createdAt }: MangaScene, now = Date.now()) {
  const since = Date.parse(page.updatedAt ?? updatedAt ?? createdAt ?? '');
  return page.status === 'generating' && now - since < MANGA_PAGE_TIMEOUT_MS;
}

export const isMangaSceneBeingDrawn = (scene: MangaScene, now?: number) =>
  Boolean(scene.pages?.some(page => isBeingDrawn(page, scene, now)));

type PageLook = 'picture' | 'waiting' | 'failed' | 'late';

/** If redrawing has failed, the old picture is shown. */
export function getMangaPageDisplayState(page: MangaPage, isGenerating: boolean, now = Date.now()): PageLook {
  const { status, updatedAt, mediaSnapshot } = page;
  // Only the page's own time counts here. Without one, the difference is NaN and the page is not
  // late, so a generating page stays 'waiting'.
  const isLate = !isGenerating && now - Date.parse(updatedAt ?? '') > MANGA_PAGE_TIMEOUT_MS;
  // An old picture is hidden while its page is generating, and comes back once that takes longer
  // than five minutes.
  if (mediaSnapshot?.url && (status !== 'generating' || isLate)) return 'picture';
  if (status === 'failed') return 'failed';
  return status === 'generating' && isLate ? 'late' : 'waiting';
}

const sum = (costs: (number | undefined)[]) => costs.reduce<number>((total, cost = 0) => total + cost, 0);

export function sumMangaSceneCredits(scenes: readonly MangaScene[]) {
  const costs = scenes.map(({ llmUsages = [], imageGenUsages = [], pages = [] }) => {
    // Pages without a price are skipped. As soon as one page has a price, the scene's own image
    // costs are ignored, so that nothing is counted twice.
    const priced = pages.flatMap(({ mediaSnapshot }) => mediaSnapshot?.imageGenUsageSnapshot ?? []);
    // Older pages have no price of their own, so their costs are taken from the scene.
    const drawn = priced.length ? priced : imageGenUsages;
    return sum([...llmUsages, ...drawn].map(({ totalCost }) => totalCost));
  });
  return roundTo(baseUnitsToCredits(sum(costs)), 4);
}

const changeScenes = ({ chat, messageId, choiceId }: ReplyLocation, make: (scenes: MangaScene[]) => MangaScene[]) =>
  chat.updateChoice(messageId, choiceId, ({ mangaScenes = [] }) => ({ mangaScenes: make(mangaScenes) }));

/**
 * Merges the changes into one page. If the scene or page isn't in the chat, nothing is added.
 */
const changePage = (place: ReplyLocation, sceneId: string, pageNumber: number, changes: Partial<MangaPage>) =>
  changeScenes(place, scenes =>
    scenes.map(scene =>
      scene._id === sceneId
        ? {
            ...scene,
            pages: scene.pages?.map(page => (page.pageNumber === pageNumber ? { ...page, ...changes } : page)),
          }
        : scene,
    ),
  );

export const removeMangaPlaceholders = (place: ReplyLocation) =>
  changeScenes(place, scenes => scenes.filter(scene => !isMangaPlaceholder(scene)));

/** Pages with a running request. Server data for them are ignored, because they may be older than the request. */
const asked = new Set<string>();
const keyOf = (sceneId: string, pageNumber: number) => `${sceneId}-${pageNumber}`;

/**
 * Returns the server's data as received, not the merged scene, so that askForPage can judge what
 * the server really knows. Failures are only logged and give undefined.
 */
export async function reloadMangaScene(place: ReplyLocation, sceneId: string) {
  try {
    const { data } = await api.get<MangaScene>(`chats/${place.chat.chatId}/manga-scenes/${sceneId}`);
    changeScenes(place, scenes =>
      scenes.map(scene => {
        if (scene._id !== sceneId) return scene;
        // A page with a running request keeps its local version; if the chat has no such page, the
        // server's is used.
        const pages = data.pages?.map(
          page =>
            (asked.has(keyOf(sceneId, page.pageNumber)) &&
              scene.pages?.find(({ pageNumber }) => pageNumber === page.pageNumber)) ||
            page,
        );
        // The local selection wins, because selectMangaScene doesn't wait until its choice is
        // saved.
        return { ...scene, ...data, pages, selected: scene.selected };
      }),
    );
    return data;
  } catch (error) {
    console.warn('[MangaSceneViewer] Poll failed:', asApiError(error).message);
    return undefined;
  }
}

const roadOf = ({ chat, messageId, choiceId }: ReplyLocation) =>
  `chats/${chat.chatId}/messages/${messageId}/choices/${choiceId}`;

export function selectMangaScene(place: ReplyLocation, scene: MangaScene) {
  // A placeholder has only a temporary ID, which can't be saved as the selection.
  if (isMangaPlaceholder(scene)) return;
  const { _id: _mangaSceneId } = scene;
  changeScenes(place, scenes => scenes.map(one => ({ ...one, selected: one._id === _mangaSceneId })));
  // The scene is shown even if saving fails.
  api.put(`${roadOf(place)}/select-manga-scene`, { _mangaSceneId }).catch(() => {});
}

export interface MangaPageRequest {
  prompt?: string;
  images?: string[];
}

/**
 * Leaves out an empty prompt but sends an empty list of images, whereas editPage does the reverse:
 * with '' and [], this sends only images and editPage only the prompt.
 */
export const redrawMangaPage = (
  place: ReplyLocation,
  sceneId: string,
  page: MangaPage,
  { prompt, images }: MangaPageRequest = {},
) =>
  askForPage(place, sceneId, page, {
    what: 'regenerate',
    body: { ...(prompt && { prompt }), ...(images && { images }) },
    otherwise: 'Regeneration failed',
  });

export const editPage = (
  place: ReplyLocation,
  sceneId: string,
  page: MangaPage,
  { prompt = '', images = [] }: MangaPageRequest,
) =>
  askForPage(place, sceneId, page, {
    what: 'edit',
    body: { prompt, ...(images.length && { images }) },
    otherwise: 'Edit failed',
  });

interface Asked {
  what: 'regenerate' | 'edit';
  body: object;
  otherwise: string;
}

/** Requests a new picture; the old one is kept until the new one is finished, or if the request fails. */
async function askForPage(place: ReplyLocation, sceneId: string, page: MangaPage, { what, body, otherwise }: Asked) {
  const { pageNumber } = page;
  const key = keyOf(sceneId, pageNumber);
  if (asked.has(key)) return;
  // Set before the first await, so a second call made right after the first already finds it.
  asked.add(key);
  // The new time restarts the five minutes after which a page counts as late.
  changePage(place, sceneId, pageNumber, { status: 'generating', error: null, updatedAt: new Date().toISOString() });
  try {
    const path = `${roadOf(place)}/manga-scenes/${sceneId}/pages/${pageNumber}/${what}`;
    await api.post(path, body, { timeoutMs: LONG_REQUEST_TIMEOUT_MS });
    // Must come before the reload, which would otherwise keep the local 'generating' page instead
    // of the finished one.
    asked.delete(key);
    await reloadMangaScene(place, sceneId);
  } catch (reason) {
    console.warn(`[MangaSceneViewer] ${otherwise}:`, asApiError(reason).message);
    asked.delete(key);
    // A status means that the server has answered and refused; without one, the outcome is
    // unknown.
    const isRefused = Boolean(asApiError(reason).status);
    // If the response was lost, the page may be drawn and paid already, so the server is checked before a retry.
    const known = await reloadMangaScene(place, sceneId);
    const now = known?.pages?.find(one => one.pageNumber === pageNumber);
    // A successful reload has already put the server's page in place. Only if that failed too is
    // the earlier page restored by hand.
    if (isRefused && !known) changePage(place, sceneId, pageNumber, page);
    // A different media ID means that the new picture is already there: 'b' before and 'c' now
    // counts as success although the response was lost.
    const isUnderWay =
      now && (now.status === 'generating' || !isSameId(mediaIdOfMangaPage(now), mediaIdOfMangaPage(page)));
    if (isRefused || !isUnderWay) showRequestError(reason, { chatId: place.chat.chatId, otherwise });
  } finally {
    // Runs after failures too, but not for a duplicate call, which returns before the try block.
    idOfLastChatWithFinishedMedia.set(place.chat.chatId);
  }
}

export async function revertMangaPage(place: ReplyLocation, sceneId: string, page: MangaPage, historyIndex: number) {
  const version = page.editHistory?.[historyIndex];
  if (!version) return;
  const { pageNumber } = page;
  // The edit time belongs to the history entry, not to the page, so it isn't copied.
  const { editedAt: _, ...shown } = version;
  changePage(place, sceneId, pageNumber, { ...shown, status: 'completed', error: null });
  try {
    await api.post(`${roadOf(place)}/manga-scenes/${sceneId}/pages/${pageNumber}/revert`, { historyIndex });
  } catch (reason) {
    console.warn('[MangaSceneViewer] Revert failed:', asApiError(reason).message);
    // Restored before the reload below, so the page is right even if the reload fails as well.
    changePage(place, sceneId, pageNumber, page);
    showRequestError(reason, { chatId: place.chat.chatId, otherwise: 'Revert failed' });
  }
  await reloadMangaScene(place, sceneId);
}
