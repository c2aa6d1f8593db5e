/*
 * Lets users star a media file, change its details, and see which models they can filter by. Both
 * changing routes load the record and check its owner before they write. The filter route writes
 * nothing: it compares the model names in the user's usage snapshots with the seed lists.
 */
import { COMPOSITION_TYPES } from '@/constants/media';
import type { GenerationModel, GenerationUsageSnapshot } from '@/types/media';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { flag, oneOf, optional, shortText } from '../../kit/shape';
import { imageModels, videoModels } from '../seed';
import { addGalleryToMedia, fileNotesShape } from './userGalleries';

export const mediaDetailRoutes = defineApiArea(({ get, post, put }) => {
  post('media/:mediaId/star', { body: { starred: flag } }, ({ params, body: { starred }, store, user }) => {
    const media = requireOwner(store.media.need(params.mediaId), user);
    store.media.change(media._id, { starred });
  });

  put(
    'media/info',
    {
      body: {
        mediaId: shortText,
        description: optional(fileNotesShape),
        _galleryId: optional(shortText),
        compositionType: optional(oneOf(...COMPOSITION_TYPES)),
      },
    },
    ({ body: { mediaId, _galleryId, ...told }, store, user, language }) => {
      const media = requireOwner(store.media.need(mediaId), user);
      const gallery = _galleryId ? requireOwner(store.galleries.need(_galleryId), user) : null;
      // Files without a type count as images, and so do folders without a mediaType, so the two
      // defaults must stay the same.
      const kind = media.type ?? 'image';
      if (gallery && (gallery.mediaType ?? 'image') !== kind)
        throw badRequest('This folder is for another type of file.');
      if (told.compositionType && kind !== 'image') throw badRequest('Only images can have a type.');
      // A field that was left out keeps its stored value. The defaults apply only to undefined, so
      // an empty text doesn't bring the old description back.
      const { description = media.description, compositionType = media.compositionType } = told;
      // Without a folder in the request, gallery is null and spreading it adds nothing, so the
      // file stays where it was.
      const saved = store.media.change(mediaId, {
        description,
        compositionType,
        ...(gallery && { _galleryId: gallery._id }),
      });
      return { media: addGalleryToMedia(store, saved, language) };
    },
  );

  /** Models by which users can filter their media: only those that were used, because others would give no results. */
  get(
    'media/filter-options',
    { query: { type: oneOf('image', 'video') } },
    async ({ query: { type }, store, user }) => {
      const usage = type === 'image' ? 'imageGenUsageSnapshot' : 'videoGenUsageSnapshot';
      const mine = await store.media.gather({ _userId: user._id });
      // Files without a snapshot add undefined to the set, which matches no model's name.
      const used = new Set(mine.map(one => modelNameOf(one[usage])));
      // The result follows the order of the seed list. A model that was used but isn't in that
      // list doesn't appear.
      const models = (type === 'image' ? imageModels : videoModels).filter(({ name }) => used.has(name)).map(option);
      return type === 'image' ? { imageGenModels: models } : { videoGenModels: models };
    },
  );
});

/**
 * Snapshots hold the model either as a name or as an object with a name; both forms give the same
 * string here.
 */
const modelNameOf = ({ model }: GenerationUsageSnapshot = {}) => (typeof model === 'string' ? model : model?.name);

const option = ({ _id, name, sizeConfig }: GenerationModel) => ({
  _id,
  name,
  presets: (sizeConfig?.presets ?? []).map(({ aspectRatio, label }) => ({ aspectRatio, label })),
});
