/*
 * Distributes the scroll events of one list to three receivers: the position setter, listeners for
 * nearness to the bottom, and subscribers to the raw events. Each event passes through them in
 * that order, so a subscriber already finds the new position and bottom state.
 */
import { noteLayoutActivity } from '@/helpers/look/layoutEpoch';

export interface ScrollEvent {
  nativeEvent: {
    contentOffset?: { y: number };
    contentSize?: { height: number };
    layoutMeasurement?: { height: number };
  };
}

export type ScrollCallback = (event: ScrollEvent) => void;

/**
 * Distance in pixels from the end of the list; the comparison is strict, so exactly 200 is not
 * near.
 */
const NEAR_BOTTOM = 200;

export function createScrollBus(setScrollY: (y: number) => void) {
  const subscribers = new Set<ScrollCallback>();
  const bottomListeners = new Set<() => void>();
  // Starts as true, so a list that has never reported a full measurement counts as being at its
  // bottom.
  let nearBottom = true;

  // Returns the function that removes the member again. Because members are kept in a Set, adding
  // the same function twice still gives one call for each event.
  const join = <T>(members: Set<T>, member: T) => {
    members.add(member);
    return () => {
      members.delete(member);
    };
  };

  return {
    onScroll(event: ScrollEvent) {
      noteLayoutActivity();
      const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
      if (contentOffset) setScrollY(contentOffset.y);
      // All three measurements are needed for the distance; without them the last known state
      // stays.
      if (contentOffset && contentSize && layoutMeasurement) {
        const near = contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_BOTTOM;
        if (near !== nearBottom) {
          // Must be set before the listeners run, because they get no argument and read the state
          // through `getBottom`.
          nearBottom = near;
          for (const listener of bottomListeners) listener();
        }
      }
      for (const subscriber of subscribers) subscriber(event);
    },
    subscribe: (callback: ScrollCallback) => join(subscribers, callback),
    subscribeBottom: (listener: () => void) => join(bottomListeners, listener),
    getBottom: () => nearBottom,
  };
}
