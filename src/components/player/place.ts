/** How far something floating was moved from where it begins, down and to the right. */
export interface Place {
  x: number;
  y: number;
}

/** The window, and how much of its edges belongs to others. */
export interface Room {
  /** What lies beside the screen; the width is without it. */
  left: number;
  width: number;
  height: number;
  top: number;
  bottom: number;
  /** What the screen keeps for its own commands at its lower edge. */
  foot: number;
}

/** Keeps what floats against one side of the window and clear of its upper and lower edge. */
export interface Dock {
  /** Where it begins, from the window's lower edge. */
  rest(place: Place, room: Room, size?: { width: number; height: number }): Place;
  /** The same side in a window or a shape of another size. */
  refit(place: Place, room: Room, size?: { width: number; height: number }): Place;
}

export const BALL = 56;
export const EDGE = 16;
export const BALL_BOTTOM = 98;
const CLEAR = 8;
/** What screens keep for their own commands at their upper edge. */
const HEAD = 60;

const clamp = (value: number, least: number, max: number) => Math.max(least, Math.min(value, max));

/** The ball begins at the right, above a phone's tabs. */
export const ballDock: Dock = {
  rest({ x, y }, { width, height, top, bottom, foot }) {
    const isLeft = width - EDGE - BALL / 2 + x < width / 2;
    const highest = top + HEAD - (height - bottom - BALL_BOTTOM - BALL);
    const lowest = BALL_BOTTOM - CLEAR - Math.max(0, foot - bottom);
    return { x: isLeft ? -(width - 2 * EDGE - BALL) : 0, y: clamp(y, highest, Math.max(highest, lowest)) };
  },
  refit: ({ x, y }, room) => ballDock.rest({ x: x && -room.width, y }, room),
};

/** The bar of a wide window, and the ball it folds into, begin at the left of the lower edge. */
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
