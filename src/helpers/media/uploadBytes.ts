/*
 * Sends the content behind a URI to a signed URL with a PUT request and reports progress on the
 * way. `uploadBytes` first reads the whole content into a blob, then sends it and resolves with
 * the HTTP status, or rejects on a failed read, an error status, a timeout or a cancellation. The
 * progress and status helpers are separate so that another way of uploading can report in the same
 * form.
 */
import { createCanceledError, createConnectionError, isSuccessResponse } from '../net/transport';

export interface UploadProgress {
  loaded: number;
  total: number;
  /** Upload progress: an integer from 0 to 100. */
  percentage: number;
}

export interface SignedUrlUpload {
  uri: string;
  /** The signed URL is a credential: never log it. */
  signedUrl: string;
  contentType: string;
  onProgress: (progress: UploadProgress) => void;
  signal: AbortSignal;
}

const TIME_LIMIT = 300_000;
const MAX_MS_WITHOUT_PROGRESS = 60_000;

export function createUploadProgress(loaded = 0, total = 0): UploadProgress {
  // A total of 0 counts as unknown, and the final 1 prevents a division by zero: (0, 0) gives 0
  // percent, (50, 0) gives 100 and (1, 3) gives 33.
  const all = total || loaded || 1;
  return { loaded, total: all, percentage: Math.min(100, Math.round((loaded * 100) / all)) };
}

export function checkUploadStatus(status: number, body: string) {
  if (!isSuccessResponse({ status })) throw new Error(`Upload failed with status ${status}: ${body}`);
  return status;
}

/** Uses `XMLHttpRequest`, because `fetch` reports no upload progress. */
export async function uploadBytes({ uri, signedUrl, contentType, onProgress, signal }: SignedUrlUpload) {
  const source = await fetch(uri, { signal }).catch(error => {
    throw signal.aborted ? createCanceledError() : createConnectionError(error);
  });
  if (!source.ok) throw new Error(`Upload failed: the file could not be read (${source.status})`);
  const bytes = await source.blob();
  return new Promise<number>((resolve, reject) => {
    // The signal may abort while the blob is read, and a listener added after that would never
    // run.
    if (signal.aborted) return reject(createCanceledError());
    const request = new XMLHttpRequest();
    request.open('PUT', signedUrl);
    request.timeout = TIME_LIMIT;
    request.setRequestHeader('Content-Type', contentType);
    let still: ReturnType<typeof setTimeout>;
    // Restarts the stall timer. It keeps running after the last progress event, so the response
    // too must arrive within 60 seconds of it.
    const watch = () => {
      clearTimeout(still);
      still = setTimeout(() => {
        // `abort()` calls `onabort`, which stands for a cancellation by the caller; swapping the
        // handler makes a stall reject with `ETIMEDOUT` instead.
        request.onabort = request.ontimeout;
        request.abort();
      }, MAX_MS_WITHOUT_PROGRESS);
    };
    // `loadend` follows success, error, timeout and abort alike, so the timer can't outlive the
    // request.
    request.onloadend = () => clearTimeout(still);
    request.upload.onprogress = ({ loaded, total }) => {
      watch();
      onProgress(createUploadProgress(loaded, total || bytes.size));
    };
    request.onload = () => {
      try {
        resolve(checkUploadStatus(request.status, request.responseText));
      } catch (error) {
        reject(error);
      }
    };
    request.onerror = () => reject(createConnectionError());
    request.ontimeout = () => reject(Object.assign(new Error('Upload timeout'), { code: 'ETIMEDOUT' }));
    request.onabort = () => reject(createCanceledError());
    signal.addEventListener('abort', () => request.abort(), { once: true });
    watch();
    request.send(bytes);
  });
}
