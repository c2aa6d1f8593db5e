/** Offset in pixels of a floating element from its initial position, to the right and down. */
export interface FloatingElementOffset {
  x: number;
  y: number;
}

export interface FloatingElementArea {
  /** Width in pixels of the sidebar, which `width` doesn't include. */
  left: number;
  width: number;
  height: number;
  top: number;
  bottom: number;
  /** Height in pixels that the screen needs at the bottom for its buttons. */
  foot: number;
}

export interface FloatingPositionRules {
  /** Returns the final position after a drag. */
  rest(
    place: FloatingElementOffset,
    room: FloatingElementArea,
    size?: { width: number; height: number },
  ): FloatingElementOffset;
  /** Returns the position on the same side after the size of the window or element has changed. */
  refit(
    place: FloatingElementOffset,
    room: FloatingElementArea,
    size?: { width: number; height: number },
  ): FloatingElementOffset;
}

export const FLOATING_MUSIC_BUTTON_SIZE = 56;
export const FLOATING_EDGE_MARGIN = 16;
export const FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN = 98;
const CLEAR = 8;
const TOP_BUTTONS_HEIGHT_PX = 60;

const clamp = (value: number, least: number, max: number) => Math.max(least, Math.min(value, max));

export const musicButtonPositionRules: FloatingPositionRules = {
  rest({ x, y }, { width, height, top, bottom, foot }) {
    const isLeft = width - FLOATING_EDGE_MARGIN - FLOATING_MUSIC_BUTTON_SIZE / 2 + x < width / 2;
    const highest =
      top +
      TOP_BUTTONS_HEIGHT_PX -
      (height - bottom - FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN - FLOATING_MUSIC_BUTTON_SIZE);
    const lowest = FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN - CLEAR - Math.max(0, foot - bottom);
    return {
      x: isLeft ? -(width - 2 * FLOATING_EDGE_MARGIN - FLOATING_MUSIC_BUTTON_SIZE) : 0,
      y: clamp(y, highest, Math.max(highest, lowest)),
    };
  },
  refit: ({ x, y }, room) => musicButtonPositionRules.rest({ x: x && -room.width, y }, room),
};

export const playerBarPositionRules: FloatingPositionRules = {
  rest(
    { x, y },
    { width, height, foot },
    size = { width: FLOATING_MUSIC_BUTTON_SIZE, height: FLOATING_MUSIC_BUTTON_SIZE },
  ) {
    const isLeft = FLOATING_EDGE_MARGIN + x + size.width / 2 < width / 2;
    const highest = -Math.max(0, height - size.height - FLOATING_EDGE_MARGIN - TOP_BUTTONS_HEIGHT_PX);
    return {
      x: isLeft ? 0 : Math.max(0, width - size.width - 2 * FLOATING_EDGE_MARGIN),
      y: clamp(y, highest, Math.max(highest, -foot)),
    };
  },
  refit: ({ x, y }, room, size) => playerBarPositionRules.rest({ x: x && room.width, y }, room, size),
};
