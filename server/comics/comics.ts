/*
 * Draws the comic of a chat reply, and later redraws, edits or restores single pages of it. A
 * reply is split into panels, the panels are shared out over pages, and each page is inked, stored
 * as media and written back into the reply through `change`. Drawing runs inside `paid`, which
 * hands over the usage record and the callbacks for delivery and booking. Redrawing and editing
 * differ only in how they prepare the panels; both end in the same routine, which keeps the
 * history of versions that restoring picks from.
 */
import { getMangaPrice, getMaxMangaPages } from '@/helpers/story/adaptationPrices';
import type { Character } from '@/types/character';
import type { MangaPage, MangaPageVersion, MangaScene, UsageRecord } from '@/types/message';
import { newId } from '../../kit/collection';
import { ApiError, notFound } from '../../kit/errors';
import type { StreamWriter } from '../../kit/stream';
import { isWithinLastMs } from '../../kit/within';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import { MAX_PANELS } from '../../models/artist/comics/layout';
import { applyWholePageInstructions, formatManuscript } from '../../models/artist/comics/manuscript';
import { PAGE_SIZE_PX } from '../../models/artist/comics/pageSize';
import { type ComicMoment, splitReplyIntoPictures } from '../../models/artist/comics/script';
import { getPriceForChatModel } from '../chats/paying';
import type { ReplyContext, ReplyMediaCallContext } from '../chats/replyContext';
import { splitReplyForPictures } from '../chats/replyPassages';
import type { Branch } from '../chats/types';
import {
  addPanelBackgrounds,
  addSelectedScene,
  getCurrentIsoTime,
  listCharactersForMedia,
  listVisibleCharactersWithPortraits,
  parseComicPanels,
  saveSceneMedia,
} from './scenes';

export function drawManga(
  call: ReplyMediaCallContext,
  { branch, choice, toldBefore, change, paid }: ReplyContext,
  out: StreamWriter,
  instruction?: string,
) {
  const { settings } = branch.play;
  const cast = listCharactersForMedia(branch);
  const told = splitReplyIntoPictures(splitReplyForPictures(branch, choice), getMaxMangaPages(settings) * MAX_PANELS);
  const wishes = [settings.mangaPromptInstructions, instruction].filter((prompt): prompt is string => Boolean(prompt));
  const cuts = applyWholePageInstructions(told, wishes, cast);
  const count = Math.ceil(cuts.length / MAX_PANELS);
  // Spreads the panels evenly instead of filling the first pages: if a page held 6, then 13 panels
  // would make 3 pages of 5, 5 and 3.
  const each = Math.ceil(cuts.length / count);
  // Page numbers start at 1. Another list may be passed, but it must have the same panels in the
  // same order, or pages would no longer match their saved prompts.
  const shownOn = (pageNumber: number, all = cuts) => all.slice((pageNumber - 1) * each, pageNumber * each);
  // The prompt of each page is saved before it is drawn, so that a failed page can be drawn again.
  const waiting = (pageNumber: number): MangaPage => {
    const prompt = formatManuscript(shownOn(pageNumber), wishes);
    const characters = listVisibleCharactersWithPortraits(shownOn(pageNumber));
    const genInput = { prompt, images: characters.map(({ url }) => url) };
    return { pageNumber, status: 'generating', updatedAt: getCurrentIsoTime(), prompt, characters, genInput };
  };
  const pages = getPriceForChatModel(settings, 'manga', model => getMangaPrice(model, settings, count).low);
  return paid({ ...pages, purposeType: 'generate-manga' }, async ({ usage, book, handOut }) => {
    let scene: MangaScene = {
      _id: newId(),
      status: 'generating',
      selected: true,
      createdAt: getCurrentIsoTime(),
      pages: Array.from({ length: count }, (_, i) => waiting(i + 1)),
      imageGenUsages: [usage],
    };
    const mangaSceneId = scene._id;
    // `scene` is the running copy that each change builds on, so updates must go through here or
    // the next one would overwrite them.
    const keep = (changes: Partial<MangaScene>) => {
      scene = { ...scene, ...changes, updatedAt: getCurrentIsoTime() };
      change(({ mangaScenes }) => ({ mangaScenes: addSelectedScene(mangaScenes, scene) }));
    };
    // Stores the scene with all its waiting pages before the reader is told about it.
    keep({});
    out.frame({ message: 'Cutting the scene into panels...', totalPages: count });
    out.frame({ mangaScene: scene });
    const drawn = await addPanelBackgrounds(call, { choice, toldBefore }, cuts);
    for (let i = 0; i < count; i++) {
      out.frame({ mangaSceneId, generatingPageNumber: i + 1, message: `Inking page ${i + 1} of ${count}...` });
      await out.pause(1500);
      await yieldToOtherTasks();
      const url = await call.files.save('manga', 'webp', await call.inker.page(shownOn(i + 1, drawn), i));
      // The one payment covers all pages, so each page records its share: a total of 12 over 3
      // pages is 4 each. The scene itself keeps the undivided usage.
      const pageUpdate: MangaPage = {
        ...scene.pages![i]!,
        ...savePage(call, branch, url, { ...usage, totalCost: (usage.totalCost ?? 0) / count }),
        status: 'completed',
        updatedAt: getCurrentIsoTime(),
      };
      // The page counts as delivered, because it is in the player's gallery even if the reply was deleted.
      handOut((i + 1) / count);
      keep({ pages: scene.pages!.map(one => (one.pageNumber === pageUpdate.pageNumber ? pageUpdate : one)) });
      out.frame({ mangaSceneId, pageUpdate });
    }
    // The scene is marked as completed within the booking, and the last frame follows only after
    // that.
    book(() => keep({ status: 'completed' }));
    out.frame({ mangaSceneId, status: 'completed', imageGenUsages: scene.imageGenUsages });
  });
}

/**
 * Adds the picture to the media and returns the fields that tie a page to it, with the cost copied
 * into the snapshot.
 */
function savePage(
  call: ReplyMediaCallContext,
  branch: Branch,
  url: string,
  { _id, totalCost, paid }: UsageRecord,
): MangaPageVersion {
  const file = saveSceneMedia(call, branch, { url, type: 'image', ...PAGE_SIZE_PX });
  return {
    _mediaId: file._id,
    mediaSnapshot: { ...file, imageGenUsageSnapshot: { totalCost, paid } },
    _imageGenUsageId: _id,
  };
}

interface PageIds {
  sceneId: string;
  pageNumber: string;
}

/**
 * Finds a page and refuses while it or its whole scene is being drawn. Callers get the page as it
 * is now, and a `keep` that replaces it by its number in whatever the reply holds at that later
 * moment.
 */
function pageOf({ choice, change }: ReplyContext, { sceneId, pageNumber }: PageIds) {
  const scene = choice.mangaScenes?.find(({ _id }) => _id === sceneId);
  const page = scene?.pages?.find(one => one.pageNumber === Number(pageNumber));
  if (!page) throw notFound('This page');
  if (scene?.status === 'generating' || isAtWork(page)) throw new ApiError(409, 'This comic is still being drawn.');
  /** Other pages of the scene may have changed in the meantime, so only this one is replaced. */
  const keep = (news: MangaPage, usage?: UsageRecord) =>
    change(({ mangaScenes = [] }) => ({
      mangaScenes: mangaScenes.map(one =>
        one._id === sceneId
          ? {
              ...one,
              updatedAt: getCurrentIsoTime(),
              pages: one.pages?.map(old => (old.pageNumber === page.pageNumber ? news : old)),
              ...(usage && { imageGenUsages: [...(one.imageGenUsages ?? []), usage] }),
            }
          : one,
      ),
    }));
  return { page, keep };
}

/** If the server stopped while it was drawing a page, the page can be drawn again after this time. */
const LONGEST_PAGE_MS = 5 * 60_000;
/**
 * Only a recent start counts as work: a page still marked as generating stops blocking once its
 * last update is more than five minutes old.
 */
const isAtWork = ({ status, updatedAt = '' }: MangaPage) =>
  status === 'generating' && isWithinLastMs(LONGEST_PAGE_MS, updatedAt);

export function restoreComicPageVersion(place: ReplyContext, ids: PageIds, historyIndex: number) {
  const { page, keep } = pageOf(place, ids);
  const version = page.editHistory?.[historyIndex];
  if (!version) throw notFound('This version');
  // The date belongs to the history entry, not to the page. The history itself stays on the page
  // untouched, so one can go back and forth between versions.
  const { editedAt: _, ...shown } = version;
  return keep({ ...page, ...shown, status: 'completed', error: null, updatedAt: getCurrentIsoTime() });
}

export interface ComicPageRequest {
  prompt?: string;
  images?: string[];
}

export function redrawComicPage(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  ids: PageIds,
  wish: ComicPageRequest,
) {
  const { page } = pageOf(place, ids);
  // Only a missing prompt falls back to the saved one; an empty one is used as it is.
  const prompt = wish.prompt ?? page.genInput?.prompt ?? page.prompt ?? '';
  const images = wish.images ?? page.genInput?.images;
  const { cuts, directions } = parseComicPanels(place, prompt, MAX_PANELS);
  // People leave the page only if a list of pictures is given and their cover is not in it. Those
  // without a cover stay, and an empty list removes everybody who has one.
  const stays = ({ cover }: Character) => !images || !cover?.url || images.includes(cover.url);
  const shown = cuts.map(cut => ({ ...cut, people: cut.people.filter(({ person }) => stays(person)) }));
  return drawAnew(call, place, ids, {
    shown,
    genInput: { prompt, images },
    directions,
    purpose: 'regenerate-manga-page',
  });
}

export function editPage(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  ids: PageIds,
  { prompt: wanted = '', images = [] }: ComicPageRequest,
) {
  const { page } = pageOf(place, ids);
  const cast = listCharactersForMedia(place.branch);
  const { cuts, directions } = parseComicPanels(place, page.genInput?.prompt ?? page.prompt ?? '', MAX_PANELS);
  const guests = cast.filter(({ cover }) => cover?.url && images.includes(cover.url));
  const isThere = (person: Character) => cuts.some(({ people }) => people.some(one => one.person._id === person._id));
  const joined = guests.filter(person => !isThere(person));
  // One panel for each newcomer, the emptiest first and the earlier one on a tie. With 2, 0 and 1
  // people in three panels, two guests go to the second and the third. Guests beyond the number of
  // panels are left out.
  const roomy = cuts.toSorted((a, b) => a.people.length - b.people.length).slice(0, joined.length);
  const peopled = cuts.map(cut => {
    // Panels that were not picked have index -1, which yields no guest and leaves them as they
    // are. This compares objects, so `roomy` must hold the very same cuts.
    const guest = joined[roomy.indexOf(cut)];
    // Keeps at most one of the people already there, so the guest makes two at the most.
    return guest ? { ...cut, people: [...cut.people.slice(0, 1), { person: guest }], hasPlayer: false } : cut;
  });
  const shown = applyWholePageInstructions(peopled, [wanted], cast);
  // The new wish goes into the saved prompt, so that a later redraw still knows it.
  const all = [...directions, wanted].filter(Boolean);
  const genInput = {
    prompt: formatManuscript(shown, all),
    images: listVisibleCharactersWithPortraits(shown).map(({ url }) => url),
  };
  // Only the old directions are passed on, since they are applied while drawing; the new wish is
  // already in `shown` and would otherwise be applied twice.
  return drawAnew(call, place, ids, { shown, genInput, directions, purpose: 'edit-manga-page' });
}

interface Anew {
  shown: readonly ComicMoment[];
  directions: string[];
  genInput: NonNullable<MangaPage['genInput']>;
  purpose: string;
}

function drawAnew(
  call: ReplyMediaCallContext,
  place: ReplyContext,
  ids: PageIds,
  { shown, directions, genInput, purpose }: Anew,
) {
  const { branch, paid } = place;
  const { page, keep } = pageOf(place, ids);
  const { _mediaId, mediaSnapshot, _imageGenUsageId, updatedAt } = page;
  const before: MangaPageVersion = {
    _mediaId,
    mediaSnapshot,
    _imageGenUsageId,
    genInput: page.genInput,
    prompt: page.prompt,
  };
  // The first redraw starts the history with the page as it was, if it had a picture. A page that
  // never got one starts with an empty history.
  const history = page.editHistory ?? (mediaSnapshot ? [{ ...before, editedAt: updatedAt }] : []);
  const { settings } = branch.play;
  const cast = listCharactersForMedia(branch);
  const price = getPriceForChatModel(settings, 'manga', model => getMangaPrice(model, settings, 1).low);
  return paid({ ...price, purposeType: purpose }, async ({ usage, book, handOut }) => {
    // From here on other requests for this page are refused, as its status and time are fresh.
    keep({ ...page, status: 'generating', error: null, updatedAt: getCurrentIsoTime() });
    try {
      await call.pace.wait(1500);
      const cuts = applyWholePageInstructions(shown, directions, cast).slice(0, MAX_PANELS);
      // The history grows with each version, so the page is cut differently each time: page 2
      // passes 3 for its first redraw and 4 for the next.
      const drawn = await call.inker.page(
        await addPanelBackgrounds(call, place, cuts),
        page.pageNumber + history.length,
      );
      const version = {
        ...savePage(call, branch, await call.files.save('manga', 'webp', drawn), usage),
        genInput,
        prompt: genInput.prompt,
      };
      handOut();
      // The new version joins the history too, so the list also holds the page now shown.
      const editHistory = [...history, { ...version, editedAt: getCurrentIsoTime() }];
      return book(() =>
        keep(
          { ...page, ...version, editHistory, status: 'completed', error: null, updatedAt: getCurrentIsoTime() },
          usage,
        ),
      );
    } catch (error) {
      // Puts the page back as it was, with its old picture, status and time, then passes the error
      // on to `paid`.
      keep(page);
      throw error;
    }
  });
}
