/*
 * Serves the pictures and other media made for a chat's messages, removes a piece from a chat, and
 * sells edits of single images. The chat routes first resolve the branch through
 * `requireUnchangedChat` and leave reading and removal to the gallery helpers. An edit runs in a
 * fixed order: checks of the request, a credit check, the artist's judgement, then a paid job that
 * draws and saves the new image. Last comes `keep`, which puts the edited record into the branches
 * that the job found to show the old one.
 */
import type { StoryMediaKind } from '@/helpers/story/mediaOfReply';
import type { MediaRecord } from '@/types/media';
import { defineApiArea } from '../../kit/area';
import { ApiError, badRequest, notFound } from '../../kit/errors';
import { getPageOfList, requireOwner } from '../../kit/lists';
import { number, oneOf, optional, textUpTo } from '../../kit/shape';
import { table } from '../../kit/table';
import type { Store } from '../collections';
import { createPaidMedia } from '../media/paidMedia';
import { requireEnoughCredit } from '../users/balance';
import {
  listGeneratedMedia,
  loadRevealedPicturesOfChat,
  MARKER_OF_MESSAGES_WITH_MEDIA,
  removeGeneratedMedia,
  replaceGeneratedMedia,
} from './gallery';
import { readBranches, readMessages, requireUnchangedChat } from './records';
import type { Branch } from './types';

/** Must equal the price that the application shows. */
const EDIT_PRICE = 0.02;
/**
 * Requests say `light-novel` while listed media has the kind `lightnovel`, so the word must be
 * translated before the two are compared.
 */
const KIND_OF: Record<string, StoryMediaKind> = table({ 'light-novel': 'lightnovel', manga: 'manga' });

export const chatGalleryRoutes = defineApiArea(({ get, post, delete: remove }) => {
  get('chats/:chatId/gallery/collection', ({ params, ...call }) =>
    loadRevealedPicturesOfChat(call.store, requireUnchangedChat(call, params.chatId).chat),
  );

  get(
    'chats/:chatId/storyMedia',
    {
      query: {
        page: optional(number),
        pageSize: optional(number),
        category: optional(oneOf('adaptations')),
        mediaType: optional(oneOf('light-novel', 'manga')),
        type: optional(oneOf('video')),
      },
    },
    async ({ params, query: { page, pageSize, mediaType, type }, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      // `type` wins over `mediaType`. With neither, `wanted` is undefined and the filter below
      // lets every kind through.
      const wanted = type ?? (mediaType && KIND_OF[mediaType]);
      const made = listGeneratedMedia(await readMessages(call.store, branch, MARKER_OF_MESSAGES_WITH_MEDIA)).filter(
        ({ kind }) => !wanted || kind === wanted,
      );
      // Filtering comes before paging, so the total and `hasNext` describe the wanted kind only:
      // with 30 pieces of which 10 are manga, a request for manga reports 10.
      const { data, total, hasNext } = getPageOfList(made, { page, limit: pageSize ?? 24 });
      // The edit fields are spread last, so those of the media record win over the copy inside the
      // message.
      const shown = data.map(({ media }) => ({ ...media, generated: true, ...editOf(call.store, media._id) }));
      return { data: shown, hasNext, totalCount: total };
    },
  );

  remove('chats/:chatId/storyMedia/:mediaId', ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    if (!removeGeneratedMedia(call.store, branch, params.mediaId)) throw notFound('This image');
  });

  post(
    'media/:mediaId/edit-replace',
    { once: 'meanwhile', body: { editPrompt: textUpTo(2000) } },
    async ({ params, body, ...call }) => {
      const { store, user } = call;
      const media = requireOwner(store.media.need(params.mediaId), user);
      // A prompt of nothing but spaces becomes empty here and is refused before the artist is
      // called.
      const editPrompt = body.editPrompt.trim();
      if (!editPrompt) throw badRequest('Please describe what to change.');
      if ((media.type ?? 'image') !== 'image') throw badRequest('Only images can be edited.');
      const references = media.url ? [media.url] : [];
      requireEnoughCredit(store, user._id, { amount: EDIT_PRICE });
      await call.artist.judge({ prompt: editPrompt, references, composition: media.compositionType });
      // Another edit may have replaced the image while this one was checked.
      if (store.media.need(media._id).url !== media.url)
        throw new ApiError(409, 'This image has changed in the meantime. Please try again.');
      // Filled by `work` and read by `keep`, so `keep` relies on `work` having finished.
      const showing: Branch[] = [];
      const work = async () => {
        const { width = 768, height = 1152, compositionType: composition } = media;
        const drawn = await call.artist.draw({ prompt: editPrompt, references, width, height, composition });
        const url = await call.files.save('replies', 'webp', drawn);
        // The same image can appear in several branches, so the search covers all of the user's
        // branches and not just one chat.
        for await (const branch of readBranches(store, { _userId: user._id }))
          if ((await readMessages(store, branch, media._id)).length) showing.push(branch);
        // The record is read again because drawing and saving take time. `editData` keeps the
        // prompt of the base image, while the new record's own `imagePrompt` is the edit prompt.
        const { url: baseMediaUrl, description: baseMediaDescription, imagePrompt } = store.media.need(media._id);
        const editData = { baseMediaUrl, baseMediaDescription, imagePrompt };
        return { url, width, height, imagePrompt: editPrompt, editData };
      };
      const keep = (edited: MediaRecord) => {
        for (const branch of showing) replaceGeneratedMedia(store, branch, edited);
        return { media: { ...edited, generated: true }, cost: { totalCost: EDIT_PRICE } };
      };
      const order = { kind: 'picture', amount: EDIT_PRICE, purposeType: 'media-edit', replaces: media, keep } as const;
      return (await createPaidMedia(call, order, work)).kept;
    },
  );
});

/** Edits are stored with the media record, not with the reply. */
function editOf(store: Store, id: string): Partial<MediaRecord> {
  // A missing record and one without an edit both give an empty object, so spreading the result
  // leaves the listed media as it was.
  const { editData, imagePrompt } = store.media.get(id) ?? {};
  return editData ? { editData, imagePrompt } : {};
}
