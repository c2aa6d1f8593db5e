import { createAutoScrollTracker } from './autoScrollTracker';

const windowHeight = 800;

/** Each step is [offset, content height]; returns for each whether the list still follows its end. */
function scroll(steps: [number, number][]) {
  const follower = createAutoScrollTracker();
  return steps.map(([offset, contentHeight]) => {
    follower.onScroll({ offset, contentHeight, windowHeight });
    return follower.isFollowing();
  });
}

test.each<[string, [number, number][], boolean[]]>([
  [
    'stops at the first small step away',
    [
      [1200, 2000],
      [1180, 2000],
    ],
    [true, false],
  ],
  [
    'stays stopped on the way back, until the end',
    [
      [1200, 2000],
      [900, 2000],
      [1190, 2000],
      [1200, 2000],
    ],
    [true, false, false, true],
  ],
  [
    'follows while a reply grows faster than the list scrolls',
    [
      [1200, 2000],
      [1210, 2300],
      [1400, 2600],
    ],
    [true, true, true],
  ],
  [
    'ignores rows above that shrink',
    [
      [1200, 2000],
      [1210, 2100],
      [1110, 2000],
    ],
    [true, true, true],
  ],
  [
    'stays stopped when older messages move the reader down',
    [
      [1200, 2000],
      [300, 2000],
      [1300, 3000],
    ],
    [true, false, false],
  ],
  [
    'ignores a composer that gets lower',
    [
      [1200, 2000],
      [1050, 1850],
    ],
    [true, true],
  ],
])('automatic scrolling %s', (_, steps, follows) => expect(scroll(steps)).toEqual(follows));
