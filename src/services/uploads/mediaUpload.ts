/*
 * Holds a batch of chosen files and turns them into saved media records in two stages: each file
 * is uploaded for a temporary path, then the server is asked to create records for those paths.
 * Both results are stored on the items in one observable state, so a repeated `send` does only
 * what an item still lacks.
 */
import type { FileUploadStatus } from '@/constants/media';
import { FILE_STATUS_DONE, FILE_STATUS_FAILED, FILE_STATUS_QUEUED, FILE_STATUS_UPLOADING } from '@/constants/media';
import { createObservable } from '@/helpers/flow/observable';
import { type BatchUploadProgress, processBatchUpload, type UploadFile } from '@/helpers/media/upload';
import { generateVideoThumbnail } from '@/helpers/media/videoThumbnail';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import type { MediaRecord } from '@/types/media';

/** `duration` is the length of a video in seconds. */
type ChosenFile = UploadFile & { duration?: number | null };

/**
 * The fields tell the stage: without `tempPath` the file has yet to be uploaded; with `tempPath`
 * but without `created`, only its record is missing.
 */
export interface UploadItem {
  id: number;
  file: ChosenFile;
  status: FileUploadStatus;
  tempPath?: string;
  thumbnailTempPath?: string;
  /** The saved media record; a file that has one is never uploaded again. */
  created?: MediaRecord;
}

interface State {
  items: readonly UploadItem[];
  /**
   * Set when `send` starts, and null again once it ends, even with an error.
   */
  progress: Pick<BatchUploadProgress, 'completed' | 'total' | 'overall'> | null;
}

/**
 * `created` has only the records made by this call, while `failed` counts all items still without
 * a record.
 */
interface UploadOutcome {
  created: MediaRecord[];
  failed: number;
  /** Names of files that are not valid pictures; they were removed from the batch. */
  refused: string[];
  /** The error of the first file that failed. */
  why?: string;
}

/**
 * Names like `file_12` say nothing about the content, so they give an empty description.
 */
const DEFAULT_FILE_NAME_PATTERN = /^file_\d+$/;

function describe({ fileName, name }: UploadFile) {
  // Cuts only the last extension: 'my.first.film.mp4' becomes 'my.first.film'.
  const words = (fileName || name || '').replace(/\.[^./]+$/, '');
  return DEFAULT_FILE_NAME_PATTERN.test(words) ? '' : words;
}

/** Each file remembers its progress, so a retry doesn't upload it again or create a second record. */
export function createMediaUpload(
  mediaType: 'image' | 'video',
  {
    upload = processBatchUpload,
    posterOf = generateVideoThumbnail,
    descriptionOf = describe,
    server = api as Pick<typeof api, 'post'>,
  } = {},
) {
  const state = createObservable<State>({ items: [], progress: null });
  // Only counts up, so the id of a removed item isn't given to another file.
  let lastId = 0;

  const set = (change: Partial<State>) => state.set({ ...state.get(), ...change });
  // Matches nothing if the item was removed in the meantime, so a late callback changes no other
  // item.
  const change = (id: number, what: Partial<UploadItem>) =>
    set({ items: state.get().items.map(item => (item.id === id ? { ...item, ...what } : item)) });
  const waiting = () => state.get().items.filter(({ created }) => !created);

  // Returns the error of the first failed file, or undefined. Temporary paths reach the items
  // through the callbacks, not through the return value.
  async function transfer(items: readonly UploadItem[]) {
    // Indexes from the uploader refer to this array, not to the list in the state, which may gain
    // or lose items during the upload.
    const idAt = (index: number) => items[index]!.id;
    // Keeps the order of `items`, with a gap where no poster could be made, so `posters[index]`
    // belongs to the same file.
    const posters = mediaType === 'video' ? await Promise.all(items.map(({ file }) => posterOf(file))) : [];
    const { results } = await upload(
      items.map(({ file }) => file),
      ({ completed, total, overall }) => set({ progress: { completed, total, overall } }),
      'gallery',
      {
        continueOnError: true,
        onFileProgress: index => change(idAt(index), { status: FILE_STATUS_UPLOADING }),
        onFileComplete: (index, _file, { tempPath }) => change(idAt(index), { status: FILE_STATUS_DONE, tempPath }),
        onFileError: index => change(idAt(index), { status: FILE_STATUS_FAILED }),
      },
    );
    const videoed = results.flatMap(({ success, index }) => {
      // Skips failed videos; their posters are made anew when they are retried.
      const poster = success && posters[index];
      return poster ? [{ id: idAt(index), poster }] : [];
    });
    if (videoed.length) await sendPosters(videoed);
    return results.flatMap(result => (result.success ? [] : result.error))[0];
  }

  /** Uploads preview pictures of videos. Errors are ignored, because a video is valid without one. */
  async function sendPosters(videoed: readonly { id: number; poster: UploadFile }[]) {
    try {
      const posters = videoed.map(({ poster }) => poster);
      const { results } = await upload(posters, null, 'gallery', { continueOnError: true });
      for (const result of results) {
        // This index counts within `videoed`. If the second of three videos has no poster, the
        // third one's poster has index 1.
        if (result.success) change(videoed[result.index]!.id, { thumbnailTempPath: result.tempPath });
      }
    } catch (error) {
      console.warn('[MediaUpload] Thumbnail batch upload failed:', (error as Error).message);
    }
  }

  async function createRecords(items: readonly UploadItem[], galleryId: string | undefined) {
    const mediaItems = items.map(({ file, tempPath, thumbnailTempPath }) => ({
      _id: null,
      tempPath,
      type: mediaType,
      description: descriptionOf(file),
      imagePrompt: '',
      ...(thumbnailTempPath && { thumbnailTempPath }),
    }));
    const { data } = await server.post<{ media?: MediaRecord[] }>('media', {
      mediaItems,
      ...(galleryId && { _galleryId: galleryId }),
    });
    const created = data?.media ?? [];
    // Records are matched by position, so the answer must keep the order of the request. An item
    // without a counterpart stays waiting.
    for (const [i, { id }] of items.entries()) change(id, { created: created[i] });
    return created;
  }

  async function createRecordsOfValidFiles(items: readonly UploadItem[], galleryId: string | undefined) {
    if (!items.length) return { created: [], refused: [] };
    try {
      return { created: await createRecords(items, galleryId), refused: [] };
    } catch (error) {
      const { notPictures } = (asApiError(error).data ?? {}) as { notPictures?: string[] };
      const unfit = items.filter(({ tempPath }) => notPictures?.includes(tempPath!));
      // Other errors go to the caller. The items keep their temporary paths, so the next `send`
      // repeats only this step.
      if (!unfit.length) throw error;
      set({ items: state.get().items.filter(({ id }) => !unfit.some(item => item.id === id)) });
      // The request is repeated once without the refused files; if that fails too, the error
      // reaches the caller.
      const others = items.filter(item => !unfit.includes(item));
      return {
        created: others.length ? await createRecords(others, galleryId) : [],
        refused: unfit.map(({ file }) => file.fileName || file.name || '?'),
      };
    }
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    add(files: readonly ChosenFile[]) {
      const added = files.map((file): UploadItem => ({ id: ++lastId, file, status: FILE_STATUS_QUEUED }));
      // Files that failed earlier are queued again together with the new ones.
      const known = state
        .get()
        .items.map(item =>
          item.status === FILE_STATUS_FAILED ? { ...item, status: FILE_STATUS_QUEUED as FileUploadStatus } : item,
        );
      set({ items: [...known, ...added] });
    },
    remove: (id: number) => set({ items: state.get().items.filter(item => item.id !== id) }),
    async send(galleryId?: string): Promise<UploadOutcome> {
      const missing = waiting().filter(({ tempPath }) => !tempPath);
      for (const { id } of missing) change(id, { status: FILE_STATUS_QUEUED });
      set({ progress: { completed: 0, total: missing.length, overall: 0 } });
      try {
        const why = missing.length ? await transfer(missing) : undefined;
        // Read anew, because the callbacks have replaced the items. Files whose records couldn't
        // be created by an earlier `send` are included.
        const arrived = waiting().filter(({ tempPath }) => tempPath);
        const { created, refused } = await createRecordsOfValidFiles(arrived, galleryId);
        return { created, failed: waiting().length, refused, why };
      } finally {
        set({ progress: null });
      }
    },
  };
}

export type MediaUpload = ReturnType<typeof createMediaUpload>;
