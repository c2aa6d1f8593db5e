/*
 * Sends files to storage in two steps: the server grants a signed URL, then the file goes straight
 * to that URL. The grant's `tempPath` is what later requests use to refer to the file. A single
 * upload hands out its cancel function as soon as it has started, which lets the batch uploader
 * stop uploads that are still running. Single files and video frames go through the same batch
 * path.
 */
import type { MediaRecord } from '@/types/media';
import { api } from '../net/api';
import { createBatchUploader } from './uploadBatch';
import type { UploadProgress } from './uploadBytes';
import {
  type UploadFile,
  type UploadType,
  uploadFileMimeType,
  uploadFileName,
  uploadFileSizeBytes,
} from './uploadFile';
import { uploadFileToSignedUrl } from './uploadFileToSignedUrl';

export { compressImageAsset } from './images';
export type { BatchUploadOptions, BatchUploadProgress, BatchUploadResult, UploadResult } from './uploadBatch';
export type { UploadProgress } from './uploadBytes';
export type { UploadFile, UploadType } from './uploadFile';

interface SignedUrlGrant {
  signedUrl: string;
  /** ID of the uploaded file for later requests. */
  tempPath: string;
  uniqueId: string;
}

type OnProgress = ((progress: UploadProgress) => void) | null | undefined;

/**
 * The server gets the same description of a file for single and batch grants.
 */
const describe = (file: UploadFile) => ({
  fileName: uploadFileName(file),
  fileType: uploadFileMimeType(file),
  fileSize: uploadFileSizeBytes(file),
});

export async function getSignedUrl(file: UploadFile, uploadType: UploadType) {
  const { data } = await api.post<SignedUrlGrant>('/upload/signed-url', { ...describe(file), uploadType });
  return data;
}

export async function getBatchSignedUrls(files: UploadFile[], uploadType: UploadType) {
  const { data } = await api.post('/upload/batch-signed-urls', { files: files.map(describe), uploadType });
  return data;
}

/** Uploads a file to a signed URL, without the application's own headers. */
export function uploadToGCS(file: UploadFile, signedUrl: string, onProgress?: OnProgress) {
  // Each upload has its own controller, so cancelling one leaves the others running.
  const abort = new AbortController();
  const upload = uploadFileToSignedUrl({
    uri: file.uri ?? '',
    signedUrl,
    contentType: uploadFileMimeType(file) ?? 'application/octet-stream',
    // The wrapper lets callers pass null, while the upload always gets a function to call.
    onProgress: progress => onProgress?.(progress),
    signal: abort.signal,
  }).then(status => ({ success: true as const, status, url: signedUrl.split('?')[0]! }));
  return { upload, cancel: () => abort.abort() };
}

/** Uploads one file unchanged. Resolves when the upload has started; its `promise` resolves when it has finished. */
export async function processUpload(file: UploadFile, onProgress: OnProgress, uploadType: UploadType) {
  const grant = await getSignedUrl(file, uploadType);
  if (!grant?.signedUrl) throw new Error('Failed to get signed URL from server');
  const { tempPath, uniqueId } = grant;
  const { upload, cancel } = uploadToGCS(file, grant.signedUrl, onProgress);
  return {
    promise: upload.then(({ url, success }) => ({ tempPath, uniqueId, url, success })),
    cancel,
    tempPath,
    uniqueId,
  };
}

/**
 * Unlike a direct call of `processUpload`, a batch first normalizes each image.
 */
export const processBatchUpload = createBatchUploader(processUpload);

/**
 * The batch stops at its first error by default, so a failed upload rejects here instead of giving
 * null. Null is left for a result without a `tempPath`.
 */
export async function uploadSingleFile(file: UploadFile, uploadType: UploadType) {
  const { results } = await processBatchUpload([file], null, uploadType);
  const [sent] = results;
  return sent?.success && sent.tempPath ? { tempPath: sent.tempPath, url: sent.url } : null;
}

type Frame = UploadFile & { uri: string };

/**
 * The frame must be in temporary storage before the gallery entry can be created from its
 * `tempPath`. The result joins the server's ID and URL with the local URI and dimensions.
 */
export async function uploadVideoFrameToGallery(frame: Frame, galleryId: string) {
  try {
    const uploaded = await uploadSingleFile(frame, 'videos');
    if (!uploaded) throw new Error('Failed to upload frame image to temp storage');
    const mediaItems = [{ tempPath: uploaded.tempPath, type: 'image', description: '' }];
    const { data } = await api.post<{ media?: MediaRecord[] }>('/media', { _galleryId: galleryId, mediaItems });
    // One item was sent, so the first record is the new one.
    const created = data?.media?.[0];
    if (!created) throw new Error('Failed to create media in gallery');
    const { uri, width, height } = frame;
    return { _id: created._id, url: created.url, uri, width, height };
  } catch (error) {
    console.error('[uploadVideoFrameToGallery] Error:', error);
    throw error;
  }
}
