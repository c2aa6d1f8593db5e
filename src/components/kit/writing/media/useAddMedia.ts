/*
 * Collects pictures and videos for one group of a record that is being edited and appends them to
 * that record's draft in the store. Stored media from the galleries, the picture generator, the
 * picture editor, the recent list and the URL all pass through `addStoredMedia`, which drops
 * incomplete and duplicate records. Pictures from the device take their own path: they are
 * compressed and get a fresh id. Both paths end in `add`, which changes the draft first and then
 * reports one entry to the caller. The media list is read from the store again for each check,
 * since a picker can stay open for a long time.
 */
import { randomUUID } from 'expo-crypto';
import { type ComponentProps, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useRouteParams } from '@/components/kit/useRouteParams';
import {
  createMediaEntry,
  filterMediaByGroup,
  groupOfMedia,
  isMediaInList,
  MAX_MEDIA_PER_GROUP,
  MAX_MEDIA_PER_RECORD,
  type MediaGroup,
} from '@/helpers/media/mediaEntries';
import { compressImageAsset } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import { keepDraftOpenDuring } from '@/services/recordDrafts';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import { pickMediaFromDevice } from '@/services/uploads/deviceLibrary';
import { changeDraftMedia, type DraftWithMediaKey, type RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaEntry, MediaRecord } from '@/types/media';
import type { AddMediaModal } from './AddMediaModal';

/**
 * `place` is the key of the draft in the store and has to begin with `kind`, because the record's
 * id is cut out of it. `group` is the group that new media go to unless a generated picture brings
 * its own.
 */
interface Options {
  kind: EditableRecordKind;
  place: DraftWithMediaKey;
  name: string;
  group: MediaGroup;
  onAdded: (entry: MediaEntry) => void;
}

/**
 * Taken from the modal's props, so a change to the shape of its actions shows up here as a type
 * error.
 */
type Actions = ComponentProps<typeof AddMediaModal>['actions'];

export function useAddMedia({ kind, place, name, group, onAdded }: Options) {
  const { t } = useTranslation();
  // Reads the current list from the store, because it may change while the user selects a picture.
  const media = () => (store.getState().edit.drafts[place]?.record as RecordWithMedia | undefined)?.media ?? [];
  // Checks the limit of the current group and shows the error itself, so callers just stop on
  // true. Appearances have no limit per group here; for them only `hasRoom` counts.
  const isFull = () => {
    const isAtLimit = group !== 'appearance' && filterMediaByGroup(media(), group).length >= MAX_MEDIA_PER_GROUP;
    if (isAtLimit) showMessage(t('media.limitReached', { max: MAX_MEDIA_PER_GROUP }), 'error');
    return isAtLimit;
  };
  // Checks the limit of the whole record across its groups. With a maximum of 50 and 48 entries
  // present, adding 2 is accepted, while adding 3 is refused with `allowed` 2. `Math.max` keeps
  // that number at 0 if the record already holds more than the maximum.
  const hasRoom = (count: number) => {
    const current = media().length;
    if (current + count <= MAX_MEDIA_PER_RECORD) return true;
    showMessage(
      t('media.limitExceeded', {
        max: MAX_MEDIA_PER_RECORD,
        current,
        allowed: Math.max(0, MAX_MEDIA_PER_RECORD - current),
      }),
      'error',
    );
    return false;
  };
  // `shown` is the entry that the caller is told about, by default the last one. An empty list
  // leaves it undefined, so neither the draft nor the caller is touched.
  function add(entries: readonly MediaEntry[], shown = entries.at(-1)) {
    if (!shown) return;
    // The change is a function of the list at that moment, so entries that were added in the
    // meantime are kept.
    changeDraftMedia(place, media => [...media, ...entries]);
    onAdded(shown);
  }

  // Accepts null, which counts as nothing chosen. `groupFor` decides the group of each record;
  // without it everything goes to the current group.
  function addStoredMedia(records: readonly MediaRecord[] | null, groupFor = (_: MediaRecord): MediaGroup => group) {
    // A record without an id couldn't be compared with the others, and one without a URL has
    // nothing to show.
    const found = (records ?? []).filter(({ _id, url }) => _id && url);
    if (!found.length || !hasRoom(found.length)) return;
    const before = media();
    // Keeps a record if the draft doesn't have it yet and if it is the first with its id in this
    // selection. For x, y, x with y already in the draft, only the first x is kept and the warning
    // below counts 2.
    const isNew = ({ _id }: MediaRecord, at: number) =>
      !isMediaInList(before, _id) && found.findIndex(one => one._id === _id) === at;
    const added = found.filter(isNew);
    const count = found.length - added.length;
    if (count)
      showMessage(t(count > 1 ? 'media.duplicateImagesWarning' : 'media.duplicateImageWarning', { count }), 'warning');
    // If each record was a duplicate, this passes an empty list, and `add` does nothing after the
    // warning.
    add(added.map(record => createMediaEntry(record, groupFor(record))));
  }
  /** A generated picture is added to the group that it was generated for. */
  const ownGroup = (record: MediaRecord) => {
    const own = groupOfMedia(record);
    // Only backgrounds and illustrations keep their own group: an illustration generated from the
    // background screen is added to the illustrations. On the appearance screen the picture always
    // becomes an appearance.
    return group !== 'appearance' && (own === 'background' || own === 'illustration') ? own : group;
  };

  // If the page of the picture generator was reloaded, it passes the picture in the URL.
  const { addImage, mediaId } = useRouteParams<{ addImage?: string; mediaId?: string }>();
  // The empty dependency list makes this run once per mount, so later renders don't add the
  // picture again. If the draft already has it, `addStoredMedia` only shows the duplicate warning.
  useEffect(() => {
    if (!addImage || !mediaId) return;
    api
      .get<{ media?: MediaRecord }>(`media/${mediaId}`)
      .then(({ data }) => (data.media ? addStoredMedia([data.media]) : showMessage(t('media.mediaNotFound'), 'error')))
      .catch(error => showMessage(t('media.addMediaError', { error: userErrorMessage(error) }), 'error'));
  }, []);

  // Route parameters that tell the gallery, generator and editor screens what the media are for.
  // The id is what follows `kind` and one separator character in `place`: for the 9 letters of
  // `storyline` it starts at index 10.
  const purpose = {
    returnType: kind,
    contextName: name,
    recordId: place.slice(kind.length + 1),
    compositionType: group,
  };
  // Selects several stored items at once. The group limit is checked before the gallery opens, and
  // the record limit once the number of chosen items is known.
  async function fromGallery(pathname: '/creation/gallery' | '/creation/video-gallery') {
    if (isFull()) return;
    const params = {
      ...purpose,
      mode: 'select',
      multiSelect: 'true',
      ...(pathname === '/creation/gallery' ? { type: 'media' } : { maxDurationSec: '60' }),
    };
    addStoredMedia(await pick<MediaRecord[]>({ pathname, params }));
  }
  async function fromDevice() {
    // Asking for room for one picture avoids opening the device library when nothing could be
    // added.
    if (isFull() || !hasRoom(1)) return;
    try {
      // An appearance is a single picture cropped to 9:16; other groups allow several pictures
      // without a crop.
      const picked = await pickMediaFromDevice(
        'image',
        group === 'appearance' ? { isMany: false, crop: [9, 16] } : { isMany: true },
      );
      // The number of pictures is known only now, so the record limit is checked again before the
      // work of compressing them.
      if (!picked.length || !hasRoom(picked.length)) return;
      await runWithLoadingLayer(() =>
        keepDraftOpenDuring(place, async () => {
          // `Promise.all` keeps the order, so `images[i]` belongs to `picked[i]`. If one picture
          // fails, the whole selection is rejected: no entry is added and the error message below
          // appears.
          const images = await Promise.all(picked.map(compressImageAsset));
          const entries = images.map((image, i): MediaEntry => {
            const { uri = '', width, height, type } = image;
            // The name comes from the picked file. Its last extension is removed for the
            // description, so `beach.final.jpg` becomes `beach.final`; an appearance gets no
            // description.
            const file = picked[i]!.fileName ?? '';
            return {
              _id: randomUUID(),
              url: uri,
              width,
              height,
              compositionType: group,
              description: group === 'appearance' ? '' : file.replace(/\.[^./]+$/, ''),
              selectByAI: true,
              // Stores the file's URL instead of the browser's File object, which can't be saved on the device.
              asset: { uri, width, height, type: type ?? undefined, name: file || undefined },
            };
          });
          // Reports the first picture of the selection, unlike stored media, where the last one is
          // reported.
          add(entries, entries[0]);
        }),
      );
    } catch (error) {
      showMessage(t('media.uploadError', { error: userErrorMessage(error) }), 'error');
    }
  }
  const generate = async () =>
    addStoredMedia(await pick<MediaRecord[]>({ pathname: '/creation/generate-image', params: purpose }), ownGroup);
  // Works in two steps: one picture is chosen in the gallery, then its id is handed to the editing
  // screen. What comes back from there is added like a generated picture.
  async function edit() {
    const params = { ...purpose, mode: 'select', type: 'media' };
    const [picture] = (await pick<MediaRecord[]>({ pathname: '/creation/gallery', params })) ?? [];
    // Leaving the gallery without a choice ends here, before the second screen opens.
    if (!picture?._id) return;
    const again = { ...purpose, mediaId: picture._id };
    addStoredMedia(await pick<MediaRecord[]>({ pathname: '/creation/edit-image', params: again }), ownGroup);
  }

  const actions: Actions = [
    {
      key: 'generate',
      icon: 'sparkles',
      title: t('media.generateWithAI'),
      subtitle: t('media.createNewImages'),
      onPress: generate,
      primary: true,
    },
    {
      key: 'upload',
      icon: 'cloud-upload-outline',
      title: t('media.uploadFromDevice'),
      subtitle: t('media.addYourOwnImages'),
      onPress: fromDevice,
    },
    {
      key: 'gallery',
      icon: 'images-outline',
      title: t('media.selectFromGallery'),
      // Shows the number of available pictures, or a general text while the count is zero or
      // unknown.
      subtitle: count => (count ? t('media.imagesAvailable', { count }) : t('media.chooseExistingImages')),
      onPress: () => fromGallery('/creation/gallery'),
    },
    {
      key: 'videoGallery',
      icon: 'film-outline',
      title: t('media.selectFromVideoGallery'),
      subtitle: t('media.chooseVideosMaxLength'),
      onPress: () => fromGallery('/creation/video-gallery'),
    },
    {
      key: 'edit',
      icon: 'color-wand-outline',
      title: t('media.editFromGallery'),
      subtitle: t('media.editExistingImages'),
      onPress: edit,
    },
  ];
  return {
    actions: group === 'appearance' ? actions.filter(({ key }) => OF_APPEARANCES.includes(key)) : actions,
    // Adds a picture directly, without opening a picker. As it may have been generated for another
    // group, `ownGroup` chooses where it goes.
    takeRecent: (picture: MediaRecord) => {
      if (!isFull()) addStoredMedia([picture], ownGroup);
    },
    viewAll: () => fromGallery('/creation/gallery'),
  };
}

/**
 * Keys of the actions offered for appearances; videos and editing from the gallery are left out.
 */
const OF_APPEARANCES = ['generate', 'upload', 'gallery'];
