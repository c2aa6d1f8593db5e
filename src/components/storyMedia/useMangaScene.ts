/*
 * Keeps track of which manga scene is shown and keeps that scene up to date while it is being
 * drawn. The first hook holds the chosen index and moves it when the list grows. The second cleans
 * up leftover placeholders, reloads on return to the app and polls an unfinished scene.
 */
import { useEffect, useRef, useState } from 'react';
import { useIsAppActive } from '@/components/kit/useIsAppActive';
import {
  isMangaPlaceholder,
  isMangaSceneBeingDrawn,
  MANGA_POLL_INTERVAL_MS,
  reloadMangaScene,
  removeMangaPlaceholders,
} from '@/services/message/media/mangaScenes';
import type { ReplyLocation } from '@/services/message/media/replyPictureActions';
import type { MangaScene } from '@/types/message';

export function useSelectedSceneIndex(scenes: readonly MangaScene[]) {
  const count = scenes.length;
  const [shown, setShown] = useState(() => ({ index: scenes.findIndex(({ selected }) => selected), count }));
  // Set during rendering, so React renders again before showing the old index. A longer list drops
  // the choice: with index 1 of 3, a fourth scene gives -1 and thus shows index 3.
  if (shown.count !== count) setShown({ index: count > shown.count ? -1 : shown.index, count });
  const { index } = shown;
  const setIndex = (to: number) => setShown({ index: to, count });
  // No choice, or one beyond a shortened list, means the last scene. For an empty list the result
  // is -1.
  return [index < 0 || index >= count ? count - 1 : index, setIndex] as const;
}

export function usePollMangaScene(place: ReplyLocation, scene: MangaScene | undefined, isGenerating: boolean) {
  const isAppActive = useIsAppActive();
  // Lets the effects read the latest place without depending on it; a new but equal object would
  // otherwise restart the polling.
  const newest = useRef(place);
  newest.current = place;
  const sceneId = scene && !isMangaPlaceholder(scene) ? scene._id : null;
  // A placeholder that remains although nothing is being generated.
  const isLeft = Boolean(scene) && !sceneId && !isGenerating && isAppActive;
  useEffect(() => {
    if (isLeft) removeMangaPlaceholders(newest.current);
  }, [isLeft]);

  const wasActive = useRef(isAppActive);
  useEffect(() => {
    // Reloads only on the change from inactive to active, not on mounting or when another scene is
    // chosen.
    if (isAppActive && !wasActive.current && sceneId) void reloadMangaScene(newest.current, sceneId);
    wasActive.current = isAppActive;
  }, [isAppActive, sceneId]);

  const isFollowed = Boolean(scene && sceneId) && !isGenerating && isAppActive && isMangaSceneBeingDrawn(scene!);
  useEffect(() => {
    if (!isFollowed || !sceneId) return;
    const read = () => void reloadMangaScene(newest.current, sceneId);
    // Reads at once, since the interval first fires after a full period.
    read();
    const timer = setInterval(read, MANGA_POLL_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isFollowed, sceneId]);
}
