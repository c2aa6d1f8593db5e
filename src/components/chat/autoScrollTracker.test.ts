/*
 * Feeds sequences of scroll events to a fresh tracker and compares its answer after each one.
 * Since the tracker judges an event against the previous one, the order of the steps matters.
 */
import { createAutoScrollTracker } from './autoScrollTracker';

/**
 * With content 2000 high, the end is at offset 1200.
 */
const windowHeight = 800;

/** Each step is [offset, content height]; returns for each whether the list still follows its end. */
function scroll(steps: [number, number][]) {
  const follower = createAutoScrollTracker();
  return steps.map(([offset, contentHeight]) => {
    follower.onScroll({ offset, contentHeight, windowHeight });
    return follower.isFollowing();
  });
}

// Following stops when the offset falls and the distance to the end grows. When rows above shrink,
// 1210 of 2100 becomes 1110 of 2000: the offset falls, but the distance stays 90, so following
// continues.
test.each<[string, [number, number][], boolean[]]>([
  [
    'stops as soon as the user scrolls up slightly',
    [
      [1200, 2000],
      [1180, 2000],
    ],
    [true, false],
  ],
  [
    'resumes only when the user has scrolled back to the end',
    [
      [1200, 2000],
      [900, 2000],
      [1190, 2000],
      [1200, 2000],
    ],
    [true, false, false, true],
  ],
  [
    'continues while a reply grows faster than the list scrolls',
    [
      [1200, 2000],
      [1210, 2300],
      [1400, 2600],
    ],
    [true, true, true],
  ],
  [
    'continues when rows above get shorter',
    [
      [1200, 2000],
      [1210, 2100],
      [1110, 2000],
    ],
    [true, true, true],
  ],
  [
    'stays stopped when older messages are added above',
    [
      [1200, 2000],
      [300, 2000],
      [1300, 3000],
    ],
    [true, false, false],
  ],
  [
    'continues when the message field gets lower',
    [
      [1200, 2000],
      [1050, 1850],
    ],
    [true, true],
  ],
])('automatic scrolling %s', (_, steps, follows) => expect(scroll(steps)).toEqual(follows));
