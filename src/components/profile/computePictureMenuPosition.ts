/*
 * Works out where a picture menu opens, keeping it `EDGE` away from the window's borders as far as
 * its size allows.
 */
import type { MenuButtonRect } from '@/components/kit/menu/menuPosition';

export const PICTURE_MENU_SIZE = { width: 260, height: 236 };
const EDGE = 8;

export function computePictureMenuPosition(
  picture: 'avatar' | 'background',
  anchor: MenuButtonRect | null,
  window: { width: number; height: number },
) {
  if (!anchor) return picture === 'avatar' ? null : { top: 60, right: 16 };
  const { pageX, pageY, width, height } = anchor;
  // In windows lower than 252 (236 + 2 × 8) the menu starts at 8 instead of above the screen.
  const lowest = Math.max(EDGE, window.height - PICTURE_MENU_SIZE.height - EDGE);
  if (picture === 'background') {
    return { top: Math.min(lowest, pageY + height + 5), right: Math.max(EDGE, window.width - (pageX + width)) };
  }
  const beside = pageX + width;
  // In a window 390 wide the limit is 382: an avatar ending at 120 needs 380 and fits, one ending
  // at 130 doesn't, so the menu moves to the avatar's left edge.
  const fits = beside + PICTURE_MENU_SIZE.width <= window.width - EDGE;
  return { top: Math.min(lowest, pageY + 0.8 * height), left: fits ? beside : Math.max(EDGE, pageX) };
}
