/*
 * Makes a JPEG thumbnail in the browser by loading a video into a detached element, seeking and
 * drawing the frame on a canvas. `generateWebVideoThumbnail` throws on failure, while
 * `generateVideoThumbnail` logs the error and returns null.
 */
import type { UploadFile } from './uploadFile';

const TIME_LIMIT = 10_000;

export async function generateVideoThumbnail({ uri }: UploadFile): Promise<UploadFile | null> {
  if (!uri) return null;
  try {
    return await generateWebVideoThumbnail(uri);
  } catch (error) {
    console.warn('[videoThumbnail] generation failed:', (error as Error).message);
    return null;
  }
}

export async function generateWebVideoThumbnail(src: string): Promise<UploadFile> {
  const video = document.createElement('video');
  // Without this, a video from another origin taints the canvas and `toBlob` throws. It has to be
  // set before `src`.
  video.crossOrigin = 'anonymous';
  video.preload = 'auto';
  video.muted = true;
  video.playsInline = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    await new Promise((resolve, reject) => {
      timer = setTimeout(() => reject(new Error('Video load timed out')), TIME_LIMIT);
      video.onerror = () => reject(new Error('Video load failed for thumbnail'));
      // Skips the first frame, which is often black.
      video.onloadeddata = () => {
        video.currentTime = 0.1;
      };
      // Only the end of the seek settles the promise, since drawing earlier could catch the wrong
      // frame.
      video.onseeked = resolve;
      video.src = src;
    });
    const canvas = document.createElement('canvas');
    canvas.width = video.videoWidth || 480;
    canvas.height = video.videoHeight || 270;
    canvas.getContext('2d')!.drawImage(video, 0, 0, canvas.width, canvas.height);
    const blob = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', 0.85));
    if (!blob) throw new Error('Thumbnail blob failed');
    const fileName = `thumb_${Date.now()}.jpg`;
    const file = new File([blob], fileName, { type: 'image/jpeg' });
    // The object URL keeps the file in memory until it is revoked, which is left to the caller.
    return { uri: URL.createObjectURL(file), mimeType: 'image/jpeg', fileName, fileSize: file.size, file };
  } finally {
    clearTimeout(timer);
    // The handler goes first, so that emptying the element can't trigger it; `load()` then drops
    // the media.
    video.onerror = null;
    video.removeAttribute('src');
    video.load();
  }
}
