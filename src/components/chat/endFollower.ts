interface ScrollPosition {
  offset: number;
  contentHeight: number;
  windowHeight: number;
}

/** Browsers round positions on scaled screens. */
const TOLERANCE_PX = 2;

/**
 * Decides whether a list follows what is added at its end. Scrolling away from the end stops that, until the reader is
 * back there. A change of height alone isn't scrolling: the distance to the end then changes by itself.
 */
export function createEndFollower() {
  let isFollowing = true;
  let last = { offset: 0, toEnd: 0 };
  return {
    isFollowing: () => isFollowing,
    onScroll({ offset, contentHeight, windowHeight }: ScrollPosition) {
      const toEnd = contentHeight - windowHeight - offset;
      if (toEnd <= TOLERANCE_PX) isFollowing = true;
      else if (offset < last.offset && toEnd > last.toEnd) isFollowing = false;
      last = { offset, toEnd };
    },
  };
}
