import type { VisualNovelScene } from '@/types/message';

type Medium = string | false | undefined;

/** Whether the server has finished a picture or sound: its value is then a URL, or `false` if there will be none. */
const isSettled = (medium: Medium) => medium === false || Boolean(medium);

/** The speech starts only after the pictures of the scene are known. */
export const areScenePicturesFinished = ({ backgroundMediaUrl, foregroundMediaUrl }: VisualNovelScene) =>
  isSettled(backgroundMediaUrl) && isSettled(foregroundMediaUrl);

export const isSceneMediaFinished = (scene: VisualNovelScene) =>
  areScenePicturesFinished(scene) && isSettled(scene.ttsChunkUrl);

export const listPendingSceneMedia = ({ backgroundMediaUrl, foregroundMediaUrl, ttsChunkUrl }: VisualNovelScene) =>
  Object.entries({ background: backgroundMediaUrl, foreground: foregroundMediaUrl, voice: ttsChunkUrl })
    .filter(([, medium]) => medium !== false)
    .map(([kind, medium]) => ({ kind: kind as 'background' | 'foreground' | 'voice', isReady: Boolean(medium) }));

const PRELOADED_SCENE_COUNT = 2;
const KEPT = 4;

export function listScenesToKeepMounted(before: readonly number[], current: number, count: number): readonly number[] {
  const wanted = [current - 1, current, ...Array.from({ length: PRELOADED_SCENE_COUNT }, (_, i) => current + 1 + i)];
  const next = [...new Set([...before, ...wanted])]
    .filter(index => index >= 0 && index < count && Math.abs(index - current) <= KEPT)
    .sort((a, b) => a - b);
  return next.join() === before.join() ? before : next;
}
