/*
 * Sends the gallery's changes to the server and tells the user how they went. The actions pass
 * their request to runAndShowResult, which turns success or failure into a message and a boolean,
 * so callers needn't catch request errors. Deleting a selection or a folder asks for confirmation
 * first. Creating and editing a folder also read the current folders from the server, to find one
 * that was already created or to merge the changes of another device.
 */
import { i18n } from '@/config/i18n';
import { playSuccessHaptic } from '@/helpers/device/touch/haptics';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { createRecordOnce, deleteRecordIfExists } from '@/helpers/net/retries';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { Gallery, MediaType } from '@/types/media';

/**
 * "done" is a translated text, but "failed" is a translation key, because its text includes the
 * error, which is known only afterwards.
 */
async function runAndShowResult(work: () => Promise<unknown>, done: string, failed: string) {
  try {
    await work();
  } catch (error) {
    showMessage(i18n.t(failed, { error: userErrorMessage(error) }), 'error');
    return false;
  }
  showMessage(done);
  return true;
}

/**
 * Deletes without asking; deleteSelectedMedia adds the confirmation.
 */
export const deleteMedia = (mediaIds: readonly string[]) =>
  runAndShowResult(
    () => api.post('media/delete', { mediaIds }),
    i18n.t('gallery.success.deleted', { count: mediaIds.length }),
    'gallery.error.deleteFailed',
  );

export async function deleteSelectedMedia(mediaIds: readonly string[]) {
  const message = i18n.t('gallery.deleteMultipleConfirm', { count: mediaIds.length });
  // An empty selection ends here before any dialog opens. The result false therefore means nothing
  // selected, cancelled or failed.
  if (!mediaIds.length || !(await askConfirmation({ message, confirmText: i18n.t('common.confirm') }))) return false;
  const isGone = await deleteMedia(mediaIds);
  if (isGone) playSuccessHaptic();
  return isGone;
}

/**
 * The id is that of the target folder.
 */
export async function moveMediaToFolder(mediaIds: readonly string[], _id: string) {
  const isMoved = await runAndShowResult(
    () => api.put('media', { _id, mediaIds }),
    i18n.t('gallery.success.moved'),
    'gallery.errors.move',
  );
  if (isMoved) playSuccessHaptic();
  return isMoved;
}

export interface FolderNameAndDescription {
  name: string;
  description: string;
}

/** Returns null if the request failed. */
export async function createGallery(words: FolderNameAndDescription, mediaType: MediaType) {
  const make = async () => (await api.post<Gallery>('galleries', { ...words, mediaType })).data;
  // Looks for the folder among those on the server. It must have the same name and description and
  // no items, so a folder of the same name that is already in use isn't mistaken for the new one.
  const find = async () => {
    const { data } = await api.get<Gallery[]>('galleries', { params: { mediaType } });
    return data?.find(
      ({ name, description = '', mediaCount }) =>
        name === words.name && description === words.description && !mediaCount,
    );
  };
  // Assigned inside the callback, because runAndShowResult returns only a boolean. TypeScript
  // doesn't follow that assignment and would treat the variable as null at the end, hence the cast
  // there.
  let created: Gallery | null = null;
  await runAndShowResult(
    async () => {
      created = await createRecordOnce(`${mediaType} folder ${words.name}`, make, find);
    },
    i18n.t('gallery.success.created'),
    'gallery.error.createFailed',
  );
  return created as Gallery | null;
}

/** Returns nothing if saving failed or the user keeps the changes of another device. */
export async function saveFolderNameAndDescription(
  words: FolderNameAndDescription,
  opened: Gallery,
): Promise<FolderNameAndDescription | null> {
  const { _id, mediaType } = opened;
  // If the list can't be loaded or lacks the folder, the version that was opened stands in for the
  // server's, so the merge sees no foreign changes.
  const shelf = await api.get<Gallery[]>('galleries', { params: { mediaType } }).catch(() => null);
  const theirs = wordsOf(shelf?.data?.find(one => one._id === _id) ?? opened);
  const nameOf = (field: string) => i18n.t(`gallery.modal.${field}Label`);
  // A three-way merge: the opened version is the common base of the server's words and the user's.
  const merged = await mergeFormWithServerVersion({ before: wordsOf(opened), theirs, mine: words }, { nameOf });
  if (!merged) return null;
  const change = () => api.put('galleries', { ...merged, _id });
  const isDone = await runAndShowResult(change, i18n.t('gallery.success.updated'), 'gallery.error.updateFailed');
  // The merged words can differ from those passed in, so callers should show the returned ones.
  return isDone ? merged : null;
}

/**
 * Applies the same defaults to both versions of a folder, so a missing description doesn't look
 * like a change.
 */
const wordsOf = ({ name = '', description = '' }: Gallery): FolderNameAndDescription => ({ name, description });

/**
 * Asks for confirmation, because the content is deleted too. Asks again if another device has added items meanwhile.
 */
export async function deleteGallery({ _id, name, mediaCount: count = 0 }: Gallery): Promise<boolean> {
  const { t } = i18n;
  const question = [t('gallery.confirm.deleteGalleryTitle', { name }), t('gallery.confirm.deleteGalleryBody')];
  const message = [...question, ...(count ? [t('gallery.itemsCount', { count })] : [])].join('\n\n');
  if (!(await askConfirmation({ message, confirmText: t('gallery.confirm.deleteAll') }))) return false;
  // If this check fails, the count is taken as 0 and the deletion goes on with the confirmation
  // already given.
  const now = await api.get<{ gallery?: Gallery }>(`galleries/${_id}`).catch(() => null);
  // Only a higher count asks again: after confirming 3 items, 5 on the server lead to a new
  // question that names 5, while 2 are deleted directly. The fresh record is passed on, so each
  // round compares with the number the user last saw.
  if ((now?.data?.gallery?.mediaCount ?? 0) > count) return deleteGallery(now!.data.gallery!);
  return runAndShowResult(
    () => deleteRecordIfExists(`galleries/${_id}`),
    t('gallery.success.galleryDeleted'),
    'gallery.error.deleteFailed',
  );
}

/** The first folder gets the highest number. */
export const saveFolderOrder = (galleries: readonly Gallery[]) =>
  runAndShowResult(
    () =>
      api.put(
        'galleries/reorder',
        galleries.map(({ _id }, i) => ({ _id, order: galleries.length - 1 - i })),
      ),
    i18n.t('gallery.success.reordered'),
    'gallery.error.reorderFailed',
  );
