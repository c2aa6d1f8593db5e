import { webStyle } from '@/helpers/look/webStyle';

/**
 * For a row that scrolls sideways, with at least so much room before its first thing and after its last: what does not fit goes
 * out of sight instead of being cut, as if the row went on there.
 */
export const fadedEnds = (room: number) =>
  webStyle({
    maskImage: `linear-gradient(to right, transparent, black ${room}px, black calc(100% - ${room}px), transparent)`,
  });
