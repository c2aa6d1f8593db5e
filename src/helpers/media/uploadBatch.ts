/*
 * Uploads a list of files through a given upload function, a few at a time. Workers draw files
 * from one shared iterator; each file is normalized, described in uniform fields, uploaded and
 * stored under its original index. Progress, results and cancel functions are shared by all
 * workers of a batch. By default the first error cancels the running uploads and rejects the
 * batch; with `continueOnError` it becomes a failed result and the worker goes on.
 */
import { createCanceledError } from '../net/transport';
import { normalizeImageForUpload } from './normalizeImage';
import type { UploadProgress } from './uploadBytes';
import {
  type UploadFile,
  type UploadType,
  uploadFileMimeType,
  uploadFileName,
  uploadFileSizeBytes,
} from './uploadFile';

interface FileSummary {
  name: string;
  size: number;
  type: string;
}

interface Uploaded {
  tempPath: string;
  uniqueId: string;
  url: string;
  success: true;
}

interface UploadSuccess extends Uploaded {
  file: FileSummary;
  index: number;
}

export type UploadResult = UploadSuccess | { success: false; error: string; file: FileSummary; index: number };

export interface BatchUploadProgress {
  /** Progress of the whole batch, from 0 to 1. */
  overall: number;
  /**
   * With `continueOnError`, failed files count here too.
   */
  completed: number;
  total: number;
  /** Progress of each file in percent, by its index. */
  details: Map<number, number>;
}

export interface BatchUploadOptions {
  /** Number of parallel uploads; 3 by default. */
  concurrent?: number;
  continueOnError?: boolean;
  /** Receives the function that cancels the whole batch. */
  onStart?: (giveUp: () => void) => void;
  onFileProgress?: (index: number, file: UploadFile, percentage: number) => void;
  onFileComplete?: (index: number, file: UploadFile, result: UploadSuccess) => void;
  onFileError?: (index: number, file: UploadFile, error: unknown) => void;
}

export interface BatchUploadResult {
  success: boolean;
  results: UploadResult[];
  summary: { total: number; succeeded: number; failed: number };
  cancelAll(): void;
  cancelByIndex(index: number): void;
}

/**
 * The outer promise resolves when the upload has started and `cancel` can be called; the inner one
 * resolves when it is finished.
 */
type UploadOne = (
  file: UploadFile,
  onProgress: (progress: UploadProgress) => void,
  uploadType: UploadType,
) => Promise<{ promise: Promise<Uploaded>; cancel(): void }>;

const summarize = (file: UploadFile, index: number): FileSummary => ({
  name: uploadFileName(file) ?? `file_${index}`,
  size: uploadFileSizeBytes(file) ?? 0,
  type: uploadFileMimeType(file) ?? 'unknown',
});

/** Browsers and file pickers use different field names. */
function describe(file: UploadFile, index: number): UploadFile {
  const { name, size } = summarize(file, index);
  const mimeType = uploadFileMimeType(file) ?? 'application/octet-stream';
  if (typeof File !== 'undefined' && file instanceof File) {
    return { uri: URL.createObjectURL(file), mimeType, fileName: name, fileSize: size, file };
  }
  // A file with an empty URI, or with neither URI nor MIME type, is passed on as it is.
  if (file.uri === '' || (file.uri === undefined && !uploadFileMimeType(file))) return file;
  const uri = file.uri ?? file.path ?? file.localUri ?? '';
  return { uri, mimeType, fileName: name, fileSize: size, file: file.file ?? file };
}

export const createBatchUploader =
  (uploadOne: UploadOne) =>
  async (
    files: readonly UploadFile[],
    onProgress: ((progress: BatchUploadProgress) => void) | null | undefined,
    uploadType: UploadType,
    { concurrent = 3, continueOnError, onStart, onFileProgress, onFileComplete, onFileError }: BatchUploadOptions = {},
  ): Promise<BatchUploadResult> => {
    const total = files.length;
    // Files that have not started count as 0 percent, so the average covers the whole batch from
    // the beginning.
    const details = new Map(files.map((_file, index) => [index, 0]));
    const results: UploadResult[] = [];
    // Entries stay after an upload ends, so `cancel` must tolerate being called on a finished
    // upload.
    const cancels = new Map<number, () => void>();
    const cancelAll = () => {
      for (const cancel of cancels.values()) cancel();
    };
    let completed = 0;
    let isGivenUp = false;
    onStart?.(() => {
      isGivenUp = true;
      cancelAll();
    });

    const report = () => {
      const sum = [...details.values()].reduce((all, percentage) => all + percentage, 0);
      // Percentages are averaged per file, whatever the file sizes: 100, 50 and 0 give 0.5.
      onProgress?.({ overall: sum / total / 100, completed, total, details });
    };

    async function send(given: UploadFile, index: number) {
      const file = describe(await normalizeImageForUpload(given), index);
      // The batch may have been cancelled during normalization; nothing is sent then.
      if (isGivenUp) throw createCanceledError();
      const { promise, cancel } = await uploadOne(
        file,
        ({ percentage = 0 }) => {
          details.set(index, percentage);
          onFileProgress?.(index, file, percentage);
          report();
        },
        uploadType,
      );
      cancels.set(index, cancel);
      // If the batch was given up while this upload was starting, `cancelAll` ran before its
      // cancel function was registered, so it is cancelled here.
      if (isGivenUp) cancel();
      const uploaded = await promise;
      // Such an address is empty or only valid locally, so the upload counts as failed although
      // its promise resolved.
      if (/^(blob:|data:|$)/.test(uploaded.url)) {
        throw new Error(`Upload failed - invalid URL returned: ${uploaded.url.slice(0, 50)}`);
      }
      const result: UploadSuccess = { ...uploaded, file: summarize(file, index), index };
      // Uploads finish in any order; storing by index keeps the results in the order of the files.
      results[index] = result;
      completed++;
      details.set(index, 100);
      report();
      onFileComplete?.(index, file, result);
    }

    async function sendOrReport(file: UploadFile, index: number) {
      try {
        await send(file, index);
      } catch (error) {
        const message = (error as Error | undefined)?.message || 'Upload failed';
        results[index] = { success: false, error: message, file: summarize(file, index), index };
        onFileError?.(index, file, error);
        if (!continueOnError) {
          // Uploads cancelled here fail in turn and reach this code again; the flag prevents a
          // second round of cancelling.
          if (!isGivenUp) cancelAll();
          isGivenUp = true;
          // Rejects the whole batch through `Promise.all`. Other workers stop before taking their
          // next file.
          throw error;
        }
        completed++;
        report();
      }
    }

    // Each worker takes the next waiting file. The first error of a worker fails the batch.
    const waiting = files.entries();
    const lane = async () => {
      // An array iterator is not closed when one worker leaves the loop, and it hands out each
      // index once.
      for (const [index, file] of waiting) {
        if (isGivenUp) return;
        await sendOrReport(file, index);
      }
    };
    // Five files with the default limit start three workers, two files start two, and an empty
    // list starts none.
    await Promise.all(Array.from({ length: Math.min(concurrent, total) }, lane));

    const failed = results.filter(result => !result.success).length;
    return {
      success: failed === 0,
      results,
      summary: { total, succeeded: total - failed, failed },
      cancelAll,
      cancelByIndex: index => cancels.get(index)?.(),
    };
  };
