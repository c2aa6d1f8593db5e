/** Offset in pixels of a floating element from its initial position, to the right and down. */
export interface Place {
  x: number;
  y: number;
}

/** Size of the window, and the space at its edges that floating elements must keep free. */
export interface Room {
  /** Width in pixels of the sidebar, which `width` doesn't include. */
  left: number;
  width: number;
  height: number;
  top: number;
  bottom: number;
  /** Height in pixels that the screen needs at the bottom for its buttons. */
  foot: number;
}

/** Keeps a floating element at one side of the window, and away from the top and bottom. */
export interface Dock {
  /** The final position after a drag. */
  rest(place: Place, room: Room, size?: { width: number; height: number }): Place;
  /** The position on the same side after the size of the window or element has changed. */
  refit(place: Place, room: Room, size?: { width: number; height: number }): Place;
}

export const BALL = 56;
export const EDGE = 16;
export const BALL_BOTTOM = 98;
const CLEAR = 8;
/** Height in pixels that screens need at the top for their buttons. */
const HEAD = 60;

const clamp = (value: number, least: number, max: number) => Math.max(least, Math.min(value, max));

/** The round button starts at the right, above the tab bar. */
export const ballDock: Dock = {
  rest({ x, y }, { width, height, top, bottom, foot }) {
    const isLeft = width - EDGE - BALL / 2 + x < width / 2;
    const highest = top + HEAD - (height - bottom - BALL_BOTTOM - BALL);
    const lowest = BALL_BOTTOM - CLEAR - Math.max(0, foot - bottom);
    return { x: isLeft ? -(width - 2 * EDGE - BALL) : 0, y: clamp(y, highest, Math.max(highest, lowest)) };
  },
  refit: ({ x, y }, room) => ballDock.rest({ x: x && -room.width, y }, room),
};

/** The floating bar of wide windows, and its folded form, start at the bottom left. */
export const barDock: Dock = {
  rest({ x, y }, { width, height, foot }, size = { width: BALL, height: BALL }) {
    const isLeft = EDGE + x + size.width / 2 < width / 2;
    const highest = -Math.max(0, height - size.height - EDGE - HEAD);
    return {
      x: isLeft ? 0 : Math.max(0, width - size.width - 2 * EDGE),
      y: clamp(y, highest, Math.max(highest, -foot)),
    };
  },
  refit: ({ x, y }, room, size) => barDock.rest({ x: x && room.width, y }, room, size),
};
