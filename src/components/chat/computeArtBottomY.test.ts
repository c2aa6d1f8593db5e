/*
 * Checks where the art above the story ends for pictures at various heights, and when the reader
 * counts as having left the newest text. Each case overrides only what differs from a shared
 * starting place.
 */
import { computeArtBottomY, hasScrolledPastNewestText } from './computeArtBottomY';

/**
 * Here `before` is above `least`, so the art starts out visible; cases with 58 start with it
 * pushed away.
 */
const place = { usual: 280, least: 58, before: 280, isAtEnd: false };

// The expected edge is 12 above the highest picture that meets the art, but at least 58: a top of
// 200 gives 188, and one of -100 gives 58.
test.each([
  ['no picture in the story', [], {}, 280],
  ['a picture further down', [{ top: 400, bottom: 700 }], {}, 280],
  ['a picture that has scrolled up to the art', [{ top: 200, bottom: 500 }], {}, 188],
  ['a picture that is partly behind the header', [{ top: -100, bottom: 200 }], {}, 58],
  ['two pictures, of which the higher one counts', [{ top: 500, bottom: 700 }, { top: 150, bottom: 490 }], {}, 138], // biome-ignore format: one line a case
  ['a reader who has scrolled past the picture', [{ top: -400, bottom: -100 }], { before: 58 }, 58],
  ['a reader so far past the picture that it is no longer rendered', [], { before: 58 }, 58],
  [
    'a reader at the end of the story, after a picture',
    [{ top: -400, bottom: -100 }],
    { before: 58, isAtEnd: true },
    280,
  ],
  ['a reader who jumps back to a point before the picture', [{ top: 600, bottom: 900 }], { before: 58 }, 280],
])('computes where the art above the story ends: %s', (_, pictures, where, edge) => {
  expect(computeArtBottomY(pictures, { ...place, ...where })).toBe(edge);
});

test.each([
  ['at the top of the opening', 0, true, false],
  ['further down in the opening', 300, true, true],
  ['at the end of the story', 1160, false, false],
  ['at earlier messages', 700, false, true],
])('detects whether the user has scrolled away from the newest text: %s', (_, y, isOpening, isAway) => {
  // The greatest offset is 2000 - 840 = 1160. At 700 there are 460 pixels left, well over the
  // threshold of 48.
  const list = { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 840 } };
  expect(hasScrolledPastNewestText(list, isOpening)).toBe(isAway);
});
