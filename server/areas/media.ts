/*
 * Serves a user's media records: reading, deleting and listing them, and turning uploads into new
 * ones, besides a lookup of picture sizes that is open to anyone. Handlers that take ids pass the
 * records they find through `owned` together with the caller, and the list starts from the
 * caller's own id. For uploads, `claimMedia` does the slow work on files and builds plain rows,
 * and only then does the handler add them to the store.
 */
import type { MediaRecord, MediaType } from '@/types/media';
import { area, type Call } from '../kit/area';
import { newestFirst, owned, pageOf } from '../kit/lists';
import { fields, line, list, maybe, number, oneOf, text } from '../kit/shape';
import { pathOfRef } from '../media/addresses';
import { sizeOfFile } from '../media/dimensions';

interface MediaItem {
  tempPath: string;
  type: MediaType;
  description?: string;
  imagePrompt?: string;
  /** The poster of a video. */
  thumbnailTempPath?: string;
}

const mediaItem = fields<MediaItem>({
  tempPath: text,
  type: oneOf('image', 'video', 'music'),
  description: maybe(text),
  imagePrompt: maybe(text),
  thumbnailTempPath: maybe(text),
});

export const media = area(({ get, post }) => {
  /** One record, or a list of those whose ids are joined by commas and which are still there. */
  get('media/:mediaId', ({ params, store, user }) => {
    // The number of ids decides the shape of the answer: one id gives a single record through
    // `need`, several give an array. With `a,b` where `b` is gone, the array holds just `a`.
    const ids = params.mediaId.split(',');
    if (ids.length === 1) return { media: owned(store.media.need(ids[0]), user) };
    return { media: ids.flatMap(id => store.media.get(id) ?? []).map(one => owned(one, user)) };
  });

  post('media/delete', { body: { mediaIds: list(line) } }, ({ body, store, user }) => {
    // The whole list has passed `owned` before the loop removes its first record. Ids that are no
    // longer there are skipped.
    const mine = body.mediaIds.flatMap(id => store.media.get(id) ?? []).map(one => owned(one, user));
    for (const { _id } of mine) store.media.remove(_id);
  });

  /** What somebody has, the newest first. */
  get(
    'media',
    {
      query: {
        page: maybe(number),
        limit: maybe(number),
        type: maybe(oneOf('image', 'video', 'music')),
        _galleryId: maybe(line),
      },
    },
    ({ query: { type, _galleryId, ...query }, store, user }) => {
      // The filters run before the paging, so pages are cut from matching records alone. A type or
      // gallery left out filters nothing.
      const mine = store.media
        .where({ _userId: user._id })
        .filter(one => (!type || one.type === type) && (!_galleryId || one._galleryId === _galleryId));
      const { data, total } = pageOf(newestFirst(mine), query);
      return { media: data, pagination: { totalCount: total } };
    },
  );

  /** Keeps uploaded files as records of the user, in a gallery when one is named. */
  post('media', { body: { mediaItems: list(mediaItem), _galleryId: maybe(text) } }, async ({ body, ...call }) => {
    // Every file is claimed and measured before the first row is added. If one of them fails,
    // `Promise.all` rejects and no record is made for the others either.
    const rows = await Promise.all(body.mediaItems.map(item => claimMedia(call, item, body._galleryId)));
    return { media: call.store.together(() => rows.map(row => call.store.media.add(row))) };
  });

  post('media/dimensions', { access: 'anyone', body: { urls: list(text) } }, async ({ body, files }) => {
    // Only the first 20 urls are looked at. One that has no path, no file or no readable size
    // becomes null here and is missing from the answer, so a caller must not count on finding each
    // url again.
    const sizes = await Promise.all(
      body.urls.slice(0, 20).map(async url => {
        const path = pathOfRef(url);
        const size = path && (await files.exists(path)) ? await sizeOfFile(files.locate(path)!.file) : null;
        return [url, size] as const;
      }),
    );
    return { dimensions: Object.fromEntries(sizes.filter(([, size]) => size)) };
  });
});

async function claimMedia(
  { files, user }: Pick<Call, 'files' | 'user'>,
  { tempPath, type, description = '', imagePrompt = '', thumbnailTempPath }: MediaItem,
  _galleryId?: string,
): Promise<Omit<MediaRecord, '_id'>> {
  // The record keeps the url that the claim returns, while the file is still located by its
  // `tempPath` for measuring.
  const url = await files.claim(tempPath);
  const size = await sizeOfFile(files.locate(tempPath)!.file);
  const thumbnailUrl = thumbnailTempPath && (await files.claim(thumbnailTempPath));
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
