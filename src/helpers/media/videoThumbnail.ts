/*
 * Makes a JPEG thumbnail from the start of a video with a native player. `generateVideoThumbnail`
 * waits until the player is ready, takes a frame at second 0, then renders and saves it. Failures
 * are logged and give null, so callers need no error handling but must expect a missing thumbnail.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import type { UploadFile } from './uploadFile';

const TIME_LIMIT = 10_000;

export async function generateVideoThumbnail({ uri }: UploadFile): Promise<UploadFile | null> {
  if (!uri) return null;
  let player: VideoPlayer | undefined;
  try {
    player = createVideoPlayer(uri);
    await whenReady(player);
    const [frame] = await player.generateThumbnailsAsync(0);
    const rendered = await ImageManipulator.manipulate(frame!).renderAsync();
    const saved = await rendered.saveAsync({ format: SaveFormat.JPEG, compress: 0.85 });
    return { uri: saved.uri, mimeType: 'image/jpeg', fileName: `thumb_${Date.now()}.jpg` };
  } catch (error) {
    console.warn('[videoThumbnail] generation failed:', (error as Error).message);
    return null;
  } finally {
    // Runs after success and failure, because the player holds native resources until it is
    // released.
    player?.release();
  }
}

const whenReady = (player: VideoPlayer) =>
  new Promise<void>((resolve, reject) => {
    // The status may have been reached before the listener exists, and no further event would
    // announce it.
    if (player.status === 'readyToPlay') return resolve();
    if (player.status === 'error') return reject(new Error('Video failed to load'));
    // The first outcome removes both the timer and the listener, so neither stays behind.
    const end = (settle: () => void) => {
      clearTimeout(timer);
      listener.remove();
      settle();
    };
    const timer = setTimeout(() => end(() => reject(new Error('Video load timed out'))), TIME_LIMIT);
    const listener = player.addListener('statusChange', ({ status, error }) => {
      if (status === 'readyToPlay') end(resolve);
      else if (status === 'error') end(() => reject(new Error(error?.message ?? 'Video failed to load')));
    });
  });
