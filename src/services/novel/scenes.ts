import type { VisualNovelScene } from '@/types/message';

type Medium = string | false | undefined;

/** A medium is there, or known not to come. */
const isSettled = (medium: Medium) => medium === false || Boolean(medium);

/** Nobody speaks before the people and the place are to be seen. */
export const arePicturesSettled = ({ backgroundMediaUrl, foregroundMediaUrl }: VisualNovelScene) =>
  isSettled(backgroundMediaUrl) && isSettled(foregroundMediaUrl);

export const isSceneSettled = (scene: VisualNovelScene) => arePicturesSettled(scene) && isSettled(scene.ttsChunkUrl);

/** What a scene still waits for; nothing of what it will not have. */
export const expectedMedia = ({ backgroundMediaUrl, foregroundMediaUrl, ttsChunkUrl }: VisualNovelScene) =>
  Object.entries({ background: backgroundMediaUrl, foreground: foregroundMediaUrl, voice: ttsChunkUrl })
    .filter(([, medium]) => medium !== false)
    .map(([kind, medium]) => ({ kind: kind as 'background' | 'foreground' | 'voice', isReady: Boolean(medium) }));

/** Ahead, so that pictures and voices are there when their scene is. */
const AHEAD = 2;
const KEPT = 4;

/** Which scenes are drawn, seen or not: those near the current one, and those that were near it a moment ago. */
export function mountedScenes(before: readonly number[], current: number, count: number): readonly number[] {
  const wanted = [current - 1, current, ...Array.from({ length: AHEAD }, (_, i) => current + 1 + i)];
  const next = [...new Set([...before, ...wanted])]
    .filter(index => index >= 0 && index < count && Math.abs(index - current) <= KEPT)
    .sort((a, b) => a - b);
  return next.join() === before.join() ? before : next;
}
