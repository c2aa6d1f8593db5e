import { webStyle } from '@/helpers/look/webStyle';

/**
 * Mask for a horizontally scrolling row that fades out its content at both ends. `room` is the row's padding in pixels.
 */
export const createFadedRowEndsStyle = (room: number) =>
  webStyle({
    maskImage: `linear-gradient(to right, transparent, black ${room}px, black calc(100% - ${room}px), transparent)`,
  });
