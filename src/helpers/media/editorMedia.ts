/*
 * Uploads the picked files of an editor before its record is saved, and shapes the entries for
 * sending. Earlier uploads are checked on the server first, and those that are gone join the new
 * files in one batch. Results go back through onChange, so once the caller has applied them,
 * another attempt sends just what is still missing. Failed uploads and entries without a file end
 * in an error, a cancelled batch in false.
 */
import type { LocalAsset, MediaEntry } from '@/types/media';
import { api } from '../net/api';
import type { MediaGroup } from './mediaEntries';
import { type BatchUploadProgress, processBatchUpload, type UploadFile, type UploadType } from './upload';

const MAX_UPLOADS_WITHOUT_WARNING = 40;

/** `text` is a translation key below `upload`. */
export class EditorMediaUploadError extends Error {
  constructor(
    readonly text: 'someFailed' | 'itemMissingFile',
    readonly values: Record<string, number>,
  ) {
    // The message is meant for logs, for example: someFailed {"failed":2,"total":10}.
    super(`${text} ${JSON.stringify(values)}`);
  }
}

interface Options {
  media: readonly MediaEntry[];
  uploadType: UploadType;
  /** `id` identifies the image, because its position in the list may have changed. */
  onChange: (id: string, asset: Partial<LocalAsset>) => void;
  onBegin: (count: number) => void;
  onProgress: (progress: Pick<BatchUploadProgress, 'overall' | 'completed' | 'total'>) => void;
  /** Called before an upload of many files, with their number and the estimated minutes. */
  onMany: (count: number, minutes: number) => void;
  /** Receives the function that cancels the uploads. */
  onStart: (giveUp: () => void) => void;
  isCancelled: () => boolean;
  upload?: typeof processBatchUpload;
  server?: Pick<typeof api, 'post'>;
}

type Picked = MediaEntry & { asset: LocalAsset };

const isPicked = (entry: MediaEntry): entry is Picked => Boolean(entry.asset?.uri || entry.asset?.file);
/**
 * An upload id alone is not enough: an asset marked as changed has to be sent again.
 */
const hasArrived = ({ asset }: Picked) => Boolean(asset.uploadId && !asset.hasChanged);
const isStored = ({ _id }: MediaEntry) => /^[0-9a-f]{24}$/i.test(String(_id));

/**
 * Uploads the picked files before their record is saved; resolves to false if cancelled. The local files are needed
 * until then, because the server deletes unused uploads after a while.
 */
export async function uploadEditorMediaForSave({
  media,
  uploadType,
  onChange,
  onBegin,
  onProgress,
  onMany,
  onStart,
  isCancelled,
  upload = processBatchUpload,
  server = api,
}: Options): Promise<boolean> {
  // Asks the server which temporary files are gone, marks their entries as changed so that they no
  // longer count as uploaded, and returns their ids. An empty list costs no request.
  async function markDeletedUploadsForResend(entries: readonly { id: string; tempPath: string }[]) {
    if (!entries.length) return [];
    const tempPaths = entries.map(({ tempPath }) => tempPath);
    const { data } = await server.post<{ allExist: boolean; missing?: string[] }>('/upload/verify-files', {
      tempPaths,
    });
    const missing = data.allExist ? [] : entries.filter(({ tempPath }) => data.missing?.includes(tempPath));
    for (const { id } of missing) onChange(id, { hasChanged: true });
    return missing.map(({ id }) => id);
  }

  const picked = media.filter(isPicked);
  const earlier = picked.filter(hasArrived).map(({ _id, asset }) => ({ id: _id, tempPath: asset.tempPath ?? '' }));
  const gone = await markDeletedUploadsForResend(earlier);
  // The entries were collected before onChange marked any of them, so the marks need not show
  // here; the returned ids are checked as well.
  const waiting = picked.filter(entry => !hasArrived(entry) || gone.includes(entry._id));
  const total = waiting.length;
  if (total) {
    // The estimate assumes eight files a minute, rounded up: 41 files give 6 minutes, while 40
    // give no warning.
    if (total > MAX_UPLOADS_WITHOUT_WARNING) onMany(total, Math.ceil(total / 8));
    onBegin(total);
    // The files go out in the order of the waiting list, because the index in each result is used
    // below to find its entry again.
    const { results } = await upload(waiting.map(fileOf), onProgress, uploadType, {
      concurrent: 4,
      continueOnError: true,
      onStart,
    });
    // This comes before the results are applied, so a cancelled batch reports no finished file
    // through onChange.
    if (isCancelled()) return false;
    const arrived = results.flatMap(result => {
      if (!result?.success || !result.tempPath) return [];
      const { tempPath, uniqueId: uploadId, url: address } = result;
      const { _id: id } = waiting[result.index]!;
      // The upload id together with a cleared change mark makes the entry count as uploaded in the
      // next attempt.
      onChange(id, { tempPath, uploadId, address, hasChanged: false });
      return { id, tempPath };
    });
    // With 10 files and 8 arrived, 2 have failed and the server is not asked. If all arrived, it
    // is asked whether they still exist, and the ones gone count as failed.
    const failed = total - arrived.length || (await markDeletedUploadsForResend(arrived)).length;
    if (failed) throw new EditorMediaUploadError('someFailed', { failed, total });
  }
  // Counts entries with nothing behind them: no stored id, no picked file, no temporary path and
  // no type.
  const count = media.filter(entry => !isStored(entry) && !isPicked(entry) && !entry.tempPath && !entry.type).length;
  if (count) throw new EditorMediaUploadError('itemMissingFile', { count });
  return !isCancelled();
}

/**
 * Pickers name the same things differently, so both spellings are filled from whichever is
 * present. A size of 0 is kept, because ?? passes over null and undefined alone.
 */
function fileOf({ asset }: Picked): UploadFile {
  const { uri, type, mimeType, name, fileName, size, fileSize } = asset as LocalAsset & UploadFile;
  const called = name ?? fileName;
  const weight = size ?? fileSize;
  return { uri, type: type ?? mimeType, name: called, fileName: called, size: weight, fileSize: weight };
}

/**
 * A group that is not in the list becomes "foreground". Once an upload has an id and an address,
 * the address replaces the local URI and the file object is left out; otherwise the asset stays as
 * it is.
 */
export function mediaEntryToSend(entry: MediaEntry, groups: readonly MediaGroup[]): MediaEntry {
  const { asset } = entry;
  const compositionType = groups.find(group => group === entry.compositionType) ?? 'foreground';
  if (!asset?.uploadId || !asset.address) return { ...entry, compositionType };
  const { file: _file, address, ...rest } = asset;
  return { ...entry, compositionType, url: address, tempPath: asset.tempPath, asset: { ...rest, uri: address } };
}
