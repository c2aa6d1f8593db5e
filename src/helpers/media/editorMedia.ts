import type { LocalAsset, MediaEntry } from '@/types/media';
import { api } from '../net/api';
import type { MediaGroup } from './entries';
import { type BatchProgress, processBatchUpload, type UploadFile, type UploadType } from './upload';

/** So many pictures take so long that people are told before. */
const MANY = 40;

/** What kept a record from being saved; the editor has words for it below `upload`. */
export class EditorMediaError extends Error {
  constructor(
    readonly text: 'someFailed' | 'itemMissingFile',
    readonly values: Record<string, number>,
  ) {
    super(`${text} ${JSON.stringify(values)}`);
  }
}

interface Options {
  media: readonly MediaEntry[];
  uploadType: UploadType;
  /** What has become of an entry, which may lie somewhere else in the list by now. */
  onChange: (id: string, asset: Partial<LocalAsset>) => void;
  onBegin: (count: number) => void;
  onProgress: (progress: Pick<BatchProgress, 'overall' | 'completed' | 'total'>) => void;
  /** Told before a batch that takes long, in minutes. */
  onMany: (count: number, minutes: number) => void;
  /** Is handed what ends the transfers. */
  onStart: (giveUp: () => void) => void;
  isCancelled: () => boolean;
  upload?: typeof processBatchUpload;
  server?: Pick<typeof api, 'post'>;
}

type Picked = MediaEntry & { asset: LocalAsset };

const isPicked = (entry: MediaEntry): entry is Picked => Boolean(entry.asset?.uri || entry.asset?.file);
const hasArrived = ({ asset }: Picked) => Boolean(asset.uploadId && !asset.hasChanged);
const isStored = ({ _id }: MediaEntry) => /^[0-9a-f]{24}$/i.test(String(_id));

/**
 * Uploads what was picked on the device, before its record is saved. An entry keeps the picture of the device until
 * then: the server throws away what waits too long, and it can be sent again. Answers false when it was cancelled.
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
  /** Marks those that the server doesn't have, to be sent again, and answers them. */
  async function findMissing(entries: readonly { id: string; tempPath: string }[]) {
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
  const gone = await findMissing(earlier);
  const waiting = picked.filter(entry => !hasArrived(entry) || gone.includes(entry._id));
  const total = waiting.length;
  if (total) {
    if (total > MANY) onMany(total, Math.ceil(total / 8));
    onBegin(total);
    const { results } = await upload(waiting.map(fileOf), onProgress, uploadType, {
      concurrent: 4,
      continueOnError: true,
      onStart,
    });
    if (isCancelled()) return false;
    const arrived = results.flatMap(result => {
      if (!result?.success || !result.tempPath) return [];
      const { tempPath, uniqueId: uploadId, url: address } = result;
      const { _id: id } = waiting[result.index]!;
      onChange(id, { tempPath, uploadId, address, hasChanged: false });
      return { id, tempPath };
    });
    const failed = total - arrived.length || (await findMissing(arrived)).length;
    if (failed) throw new EditorMediaError('someFailed', { failed, total });
  }
  const count = media.filter(entry => !isStored(entry) && !isPicked(entry) && !entry.tempPath && !entry.type).length;
  if (count) throw new EditorMediaError('itemMissingFile', { count });
  return !isCancelled();
}

function fileOf({ asset }: Picked): UploadFile {
  const { uri, type, mimeType, name, fileName, size, fileSize } = asset as LocalAsset & UploadFile;
  const called = name ?? fileName;
  const weight = size ?? fileSize;
  return { uri, type: type ?? mimeType, name: called, fileName: called, size: weight, fileSize: weight };
}

/**
 * An entry as the server is sent it: with the file that has arrived there, and nothing of this device. What is for none
 * of `groups` is a foreground.
 */
export function sentEntry(entry: MediaEntry, groups: readonly MediaGroup[]): MediaEntry {
  const { asset } = entry;
  const compositionType = groups.find(group => group === entry.compositionType) ?? 'foreground';
  if (!asset?.uploadId || !asset.address) return { ...entry, compositionType };
  const { file: _file, address, ...rest } = asset;
  return { ...entry, compositionType, url: address, tempPath: asset.tempPath, asset: { ...rest, uri: address } };
}
