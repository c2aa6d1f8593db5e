/*
 * Lets users read, list, delete, move and register their media records. Files arrive separately
 * under temporary paths; registering claims them for the user, checks the pictures, reads their
 * pixel sizes and only then adds records. Requests that name records by id go through an owner
 * check first, and lists of ids pass it completely before anything is changed. A record or folder
 * without a type counts as one for images throughout.
 */
import type { MediaRecord, MediaType } from '@/types/media';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList, requireOwner, sortNewestFirst } from '../../kit/lists';
import { getPathOfMediaRef } from '../../kit/mediaRef';
import { fields, list, listWithoutDuplicates, number, oneOf, optional, shortText, text } from '../../kit/shape';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import { readPixelSizeOfFile } from './dimensions';
import { findInvalidPictures } from './pictures';
import { removeMedia } from './remove';
import {
  addGalleriesToMedia,
  addGalleryToMedia,
  createMediaFilter,
  fileNotesShape,
  groupMediaByGallery,
  mediaFilterShape,
} from './userGalleries';

interface MediaItem {
  tempPath: string;
  type: MediaType;
  description?: string;
  imagePrompt?: string;
  thumbnailTempPath?: string;
}

const mediaItem = fields<MediaItem>({
  tempPath: text,
  type: oneOf('image', 'video', 'music'),
  description: optional(fileNotesShape),
  imagePrompt: optional(fileNotesShape),
  thumbnailTempPath: optional(text),
});

const ids = listWithoutDuplicates(list(shortText, 10_000));

export const media = defineApiArea(({ get, post, put }) => {
  /** One record, or several if their ids are separated by commas; missing ones are left out. */
  get('media/:mediaId', async ({ params, store, user, language }) => {
    const ids = params.mediaId.split(',');
    // The form of the answer depends on the number of ids asked for, not on the number found: "a"
    // gives one record, "a,b" gives a list even if only one of them exists.
    if (ids.length === 1)
      return { media: addGalleryToMedia(store, requireOwner(store.media.need(ids[0]), user), language) };
    return { media: addGalleriesToMedia(store, await ownMedia({ store, user }, ids), language) };
  });

  post('media/delete', { body: { mediaIds: ids } }, async ({ body, store, user }) => {
    // The owner check covers the whole list before the first removal, so a refused id cannot leave
    // the list half deleted.
    const mine = await ownMedia({ store, user }, body.mediaIds);
    await removeMedia(store, user._id, mine);
  });

  /** Moves media to another folder of the same type. */
  put('media', { body: { _id: shortText, mediaIds: ids } }, async ({ body, store, user }) => {
    const { _id: _galleryId, mediaType = 'image' } = requireOwner(store.galleries.need(body._id), user);
    const mine = await ownMedia({ store, user }, body.mediaIds);
    // One file of another type refuses the whole move: with two images and a song for an image
    // folder, nothing is moved.
    if (mine.some(({ type = 'image' }) => type !== mediaType))
      throw badRequest('This folder is for another type of file.');
    // The records were read before an await, so one of them may be gone by now. Looking it up
    // again skips it instead of changing a missing record.
    await store.oneByOne(mine, ({ _id }) => store.media.get(_id) && store.media.change(_id, { _galleryId }));
    store.galleries.change(_galleryId, {});
  });

  get(
    'media',
    {
      query: {
        page: optional(number),
        limit: optional(number),
        type: optional(oneOf('image', 'video', 'music')),
        _galleryId: optional(shortText),
        ...mediaFilterShape,
      },
    },
    async ({ query: { type, _galleryId, page, limit, ...query }, store, user, language }) => {
      // With a folder, the files come from the grouping for that folder's type; without one, from
      // all records of the user.
      const gallery = _galleryId ? requireOwner(store.galleries.need(_galleryId), user) : null;
      const mine = gallery
        ? (await groupMediaByGallery(store, user._id, gallery.mediaType ?? 'image')).itemsOf(gallery)
        : await store.media.gather({ _userId: user._id });
      const isWanted = await createMediaFilter(store, user._id, query);
      // Filtering comes before paging, so that the total counts only matching files and pages are
      // not partly empty.
      const found = mine.filter(one => (!type || (one.type ?? 'image') === type) && isWanted(one));
      const { data, total, hasNext } = getPageOfList(sortNewestFirst(found), { page, limit });
      return { media: addGalleriesToMedia(store, data, language), pagination: { hasMore: hasNext, totalCount: total } };
    },
  );

  /** A repeated call with the same files returns the existing records. */
  post('media', { body: { mediaItems: list(mediaItem), _galleryId: optional(text) } }, async ({ body, ...call }) => {
    if (body._galleryId) requireOwner(call.store.galleries.need(body._galleryId), call.user);
    // Items with the same `tempPath` are merged: the last one supplies the data but keeps the
    // place of the first. For example, a1, b, a2 becomes a2, b.
    const items = [...new Map(body.mediaItems.map(item => [item.tempPath, item])).values()];
    const pictures = items.filter(({ type }) => type === 'image').map(({ tempPath }) => tempPath);
    await call.files.claim(
      call.user,
      items.flatMap(({ tempPath, thumbnailTempPath = [] }) => [tempPath].concat(thumbnailTempPath)),
    );
    const refused = await findInvalidPictures(call.files, pictures);
    // The application removes these files and sends the others again.
    if (refused.length) throw badRequest('These files are not images.', { data: { notPictures: refused } });
    // Everything that must be awaited happens here, because the callback of `together` below is
    // synchronous.
    const rows = await Promise.all(items.map(item => claimMedia(call, item, body._galleryId)));
    return {
      media: call.store.together(() => {
        const { media } = call.store;
        // The lookup and the insertion run without a pause between them, so two equal requests
        // cannot both add a record for one URL. If a record exists, it is returned as it is, and
        // the new description is dropped.
        return rows.map(row => media.one({ _userId: call.user._id, url: row.url }) ?? media.add(row));
      }),
    };
  });

  // Only the first 20 URLs are looked at. URLs without a readable size are missing from the
  // answer, so callers can't rely on finding a key for each URL they sent.
  post('media/dimensions', { access: 'anyone', body: { urls: list(text) } }, async ({ body, files }) => {
    const sizes = await Promise.all(
      body.urls.slice(0, 20).map(async url => {
        const path = getPathOfMediaRef(url);
        const size = path && (await files.exists(path)) ? await readPixelSizeOfFile(files.locate(path)!.file) : null;
        return [url, size] as const;
      }),
    );
    return { dimensions: Object.fromEntries(sizes.filter(([, size]) => size)) };
  });
});

/**
 * Ids without a record yield an empty list and so disappear from the result, while found records
 * must pass the owner check.
 */
const ownMedia = ({ store, user }: Pick<Call, 'store' | 'user'>, ids: readonly string[]) =>
  mapInSteps(ids, id => {
    const found = store.media.get(id);
    return found ? [requireOwner(found, user)] : [];
  });

async function claimMedia(
  { files, user }: Pick<Call, 'files' | 'user'>,
  { tempPath, type, description = '', imagePrompt = '', thumbnailTempPath }: MediaItem,
  _galleryId?: string,
): Promise<Omit<MediaRecord, '_id'>> {
  // The route has already claimed these files, so claiming one again for the same user must work
  // and return its URL. The size below is read through the temporary path, which must therefore
  // still resolve after the claim.
  const url = await files.claimOne(user, tempPath);
  const size = await readPixelSizeOfFile(files.locate(tempPath)!.file);
  const thumbnailUrl = thumbnailTempPath && (await files.claimOne(user, thumbnailTempPath));
  return {
    _userId: user._id,
    _galleryId: _galleryId ?? null,
    type,
    url,
    description,
    imagePrompt,
    ...(thumbnailUrl && { thumbnailUrl }),
    ...size,
  };
}
