export type MusicPlayerLayout = 'none' | 'idleBall' | 'ball' | 'floatingBar' | 'foldedBar' | 'dockedBar';

interface Situation {
  path: string;
  /** Whether the page is one of the five main screens. */
  isTab: boolean;
  isDesktop: boolean;
  hasTrack: boolean;
  /** The floating music button is switched off, by the user or in this edition. */
  isBallOff: boolean;
  isFolded: boolean;
  /** The window is small or uses large fonts, so a floating button would cover too much. */
  isTight: boolean;
}

/** Music pages have their own player. */
export function choosePlayerLayout({
  path,
  isTab,
  isDesktop,
  hasTrack,
  isBallOff,
  isFolded,
  isTight,
}: Situation): MusicPlayerLayout {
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

/**
 * Whether the player is reduced to a handle at the window's edge, because the page has another purpose or needs the
 * space.
 */
export const isPlayerReducedToHandle = ({ path, isTab, isTight }: Pick<Situation, 'path' | 'isTab' | 'isTight'>) =>
  (isTight || !isTab) && !/^\/music(\/|$)/.test(path);
