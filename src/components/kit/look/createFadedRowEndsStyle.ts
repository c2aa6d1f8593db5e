import { webStyle } from '@/helpers/look/webStyle';

/** `room` is the row's padding in pixels. */
export const createFadedRowEndsStyle = (room: number) =>
  webStyle({
    maskImage: `linear-gradient(to right, transparent, black ${room}px, black calc(100% - ${room}px), transparent)`,
  });
