export type Surface = 'none' | 'idleBall' | 'ball' | 'floatingBar' | 'foldedBar' | 'dockedBar';

interface Situation {
  /** Without its query. */
  path: string;
  isDesktop: boolean;
  hasTrack: boolean;
  /** The listener or the edition does without a way to the music. */
  isBallOff: boolean;
  isFolded: boolean;
}

/** Which player shows: the pages of the music have one of their own. */
export function surfaceFor({ path, isDesktop, hasTrack, isBallOff, isFolded }: Situation): Surface {
  if (path.startsWith('/music/playlist/')) return 'none';
  if (isDesktop) {
    if (!hasTrack) return 'none';
    if (path === '/music' || path.startsWith('/music/')) return 'dockedBar';
    return isFolded ? 'foldedBar' : 'floatingBar';
  }
  if (path.startsWith('/music/artist/') || path === '/music/radio' || path === '/music') return 'none';
  if (hasTrack) return 'ball';
  return isBallOff ? 'none' : 'idleBall';
}
