interface ScrollPosition {
  offset: number;
  contentHeight: number;
  windowHeight: number;
}

/** Browsers round scroll positions on scaled screens. */
const TOLERANCE_PX = 2;

/** A change of the content's height doesn't count as scrolling. */
export function createAutoScrollTracker() {
  let isFollowing = true;
  let last = { offset: 0, toEnd: 0 };
  return {
    isFollowing: () => isFollowing,
    stopFollowing() {
      isFollowing = false;
    },
    onScroll({ offset, contentHeight, windowHeight }: ScrollPosition) {
      const toEnd = contentHeight - windowHeight - offset;
      if (toEnd <= TOLERANCE_PX) isFollowing = true;
      else if (offset < last.offset && toEnd > last.toEnd) isFollowing = false;
      last = { offset, toEnd };
    },
  };
}
