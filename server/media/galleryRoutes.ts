/*
 * Answers requests about a user's media folders: listing, opening, creating, renaming, sorting and
 * deleting them. The contents come from `groupMediaByGallery`, which is asked for one user and one
 * media type, and `withContents` turns them into a count and a latest date. Routes that take a
 * folder id pass the record through `requireOwner` before they use or change it. Names of default
 * folders are translated for the answer, while the stored name stays as it is.
 */
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList, requireOwner } from '../../kit/lists';
import { fields, list, number, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { iterateInSteps } from '../../kit/yieldToOtherTasks';
import { removeMedia } from './remove';
import {
  createDateRangeFilter,
  createMediaSearchTextFilter,
  createMediaUsageFilter,
  dateRange,
  groupMediaByGallery,
  linked,
  listGalleriesOfUser,
  type StoredGallery,
  translateNameOfDefaultGallery,
} from './userGalleries';

const mediaType = optional(oneOf('image', 'video', 'music'));
const readOrders = list(fields({ _id: shortText, order: number }));
const words = { name: textUpTo(100), description: optional(textUpTo(100)) };

export const galleries = defineApiArea(({ get, post, put, delete: del }) => {
  /** With a page number: one page of folders with their contents. Without: all folders, without contents. */
  get(
    'galleries',
    {
      query: {
        mediaType,
        page: optional(number),
        limit: optional(number),
        search: optional(shortText),
        linked,
        dateRange,
      },
    },
    async ({ query: { mediaType = 'image', search, ...query }, store, user, language }) => {
      // Search, filters and `limit` have no effect without a page number.
      if (query.page === undefined)
        return listGalleriesOfUser(store, user._id, mediaType).map(gallery =>
          translateNameOfDefaultGallery(gallery, language),
        );
      const { galleries, itemsOf } = await groupMediaByGallery(store, user._id, mediaType);
      const isFound = createMediaSearchTextFilter(search);
      const isLinked = await createMediaUsageFilter(store, user._id, query.linked);
      const isRecent = createDateRangeFilter(query.dateRange);
      // The order of these steps matters. Names are translated before the search, so that users
      // find the names they see. The date filter comes after `withContents`, so that an old folder
      // with a new file counts as recent.
      const found = galleries
        .map(gallery => translateNameOfDefaultGallery(gallery, language))
        .filter(({ name, displayName = name, description }) => isFound([displayName, description]))
        .map(gallery => withContents(gallery, itemsOf(gallery)))
        .filter(gallery => isRecent(gallery.updatedAt))
        .filter(gallery => !query.linked || itemsOf(gallery).some(({ _id }) => isLinked(_id)));
      const { data, total, hasNext } = getPageOfList(found, query);
      return { galleries: data, pagination: { hasMore: hasNext, totalCount: total } };
    },
  );

  get('galleries/:galleryId', async ({ params, store, user, language }) => {
    const gallery = requireOwner(store.galleries.need(params.galleryId), user);
    const { itemsOf } = await groupMediaByGallery(store, user._id, gallery.mediaType ?? 'image');
    return { gallery: withContents(translateNameOfDefaultGallery(gallery, language), itemsOf(gallery)) };
  });

  post('galleries', { body: { ...words, mediaType } }, ({ body, store, user }) => {
    const { description = '', mediaType = 'image' } = body;
    // A new folder gets the highest order among the folders of its type: 0, 1 and 4 lead to 5. A
    // missing order counts as 0.
    const orders = listGalleriesOfUser(store, user._id, mediaType).map(({ order = 0 }) => order);
    return store.galleries.add({
      _userId: user._id,
      name: named(body.name),
      description: description.trim(),
      mediaType,
      order: Math.max(...orders) + 1,
    });
  });

  put('galleries', { body: { ...words, _id: shortText } }, ({ body: { _id, name, description }, store, user }) => {
    const { description: before } = requireOwner(store.galleries.need(_id), user);
    // A missing description keeps the old one, but an empty one clears it, because `??` does not
    // replace an empty string.
    return store.galleries.change(_id, { name: named(name), description: description?.trim() ?? before });
  });

  put('galleries/reorder', async ({ body, store, user }) => {
    const orders = readOrders(body, 'galleries');
    // All owners are checked before the first change, so a list with one folder of another user
    // changes nothing.
    for await (const { _id } of iterateInSteps(orders)) requireOwner(store.galleries.need(_id), user);
    // Changing the order must not change the date of the last update.
    await store.oneByOne(
      orders,
      ({ _id, order }) =>
        store.galleries.get(_id) && store.galleries.change(_id, ({ updatedAt }) => ({ order, updatedAt })),
    );
  });

  del('galleries/:galleryId', async ({ params, store, user }) => {
    const gallery = requireOwner(store.galleries.need(params.galleryId), user);
    if (gallery.isDefault) throw badRequest('The default folder cannot be deleted.');
    const { itemsOf } = await groupMediaByGallery(store, user._id, gallery.mediaType ?? 'image');
    // The files go first: if this fails, the folder is still there and the request can be
    // repeated.
    await removeMedia(store, user._id, itemsOf(gallery));
    store.galleries.remove(gallery._id);
  });
});

function named(name: string) {
  if (!name.trim()) throw badRequest('A folder needs a name.');
  return name.trim();
}

function withContents(gallery: StoredGallery, items: readonly { createdAt?: string }[]) {
  // Dates are compared as text, which works for ISO dates of the same form: `2024-05-02` is
  // greater than `2024-05-01`. A missing date is an empty string and never wins, and an empty
  // folder keeps its own date.
  const isLater = (date: string, { createdAt = '' }) => (createdAt > date ? createdAt : date);
  return { ...gallery, mediaCount: items.length, updatedAt: items.reduce(isLater, gallery.updatedAt ?? '') };
}
