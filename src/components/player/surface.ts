export type Surface = 'none' | 'idleBall' | 'ball' | 'floatingBar' | 'foldedBar' | 'dockedBar';

interface Situation {
  /** Without its query. */
  path: string;
  /** One of the five main screens. */
  isTab: boolean;
  isDesktop: boolean;
  hasTrack: boolean;
  /** The listener or the edition does without a way to the music. */
  isBallOff: boolean;
  isFolded: boolean;
  /** A small window, or one that large type fills: a ball would lie on much of what it shows. */
  isTight: boolean;
}

/** Which player shows: the pages of the music have one of their own. */
export function surfaceFor({ path, isTab, isDesktop, hasTrack, isBallOff, isFolded, isTight }: Situation): Surface {
  if (path.startsWith('/music/playlist/')) return 'none';
  if (isDesktop) {
    if (!hasTrack) return 'none';
    if (path === '/music' || path.startsWith('/music/')) return 'dockedBar';
    return isFolded ? 'foldedBar' : 'floatingBar';
  }
  if (path.startsWith('/music/artist/') || path === '/music/radio' || path === '/music') return 'none';
  if (hasTrack) return 'ball';
  return isBallOff || isTight || !isTab ? 'none' : 'idleBall';
}

/** Whether the player waits at the edge of the window until somebody brings it out: the page was opened for something else, or needs the room. */
export const waitsAtEdge = ({ path, isTab, isTight }: Pick<Situation, 'path' | 'isTab' | 'isTight'>) =>
  (isTight || !isTab) && !/^\/music(\/|$)/.test(path);
