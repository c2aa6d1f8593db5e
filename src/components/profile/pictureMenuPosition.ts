/*
 * Computes where the picture menu opens from the measured button, keeping it off the window edges
 * where it can.
 */
import type { TriggerRect } from '@/components/kit/menu/menuPlace';

export const PICTURE_MENU = { width: 260, height: 236 };
const EDGE = 8;

/** Menu position: beside the portrait, or below the button for the background. */
export function pictureMenuPosition(
  picture: 'avatar' | 'background',
  anchor: TriggerRect | null,
  window: { width: number; height: number },
) {
  if (!anchor) return picture === 'avatar' ? null : { top: 60, right: 16 };
  const { pageX, pageY, width, height } = anchor;
  // In a window 700 high, the top is at most 700 - 236 - 8 = 456.
  const lowest = Math.max(EDGE, window.height - PICTURE_MENU.height - EDGE);
  if (picture === 'background') {
    return { top: Math.min(lowest, pageY + height + 5), right: Math.max(EDGE, window.width - (pageX + width)) };
  }
  const beside = pageX + width;
  // With a window 400 wide and a portrait from 100 to 200, the menu would end at 460, beyond 392,
  // so it starts at 100.
  const fits = beside + PICTURE_MENU.width <= window.width - EDGE;
  return { top: Math.min(lowest, pageY + 0.8 * height), left: fits ? beside : Math.max(EDGE, pageX) };
}
