/*
 * Checks how a header slides away and returns as a list scrolls, first over whole series of
 * positions and then for single steps.
 */
import { computeHeaderSlideOnScroll } from './headerSlideOnScroll';

/**
 * Feeds each step's anchor and position into the next, as if every slide ended before the next
 * scroll event. Returns the header's offset after each position.
 */
function scroll(height: number, ...positions: number[]) {
  let place = { translateY: 0, anchor: 0, moving: false };
  return positions.map(y => {
    const { anchor, slide } = computeHeaderSlideOnScroll(y, place, height);
    place = { anchor, translateY: slide?.to ?? place.translateY, moving: false };
    return place.translateY;
  });
}

// In the first row, 51 is over 50 px from 0 but still within the 74 px header, so only the anchor
// moves to 51. At 101 the distance is exactly 50, and at 102 it is 51, which hides the header.
test.each([
  ['hides it after several small steps down', 74, [40, 51, 80, 101, 102], [0, 0, 0, 0, -74]],
  ['hides it after more than 50 px, not after exactly 50 px', 40, [50, 51], [0, -40]],
  ['does not hide a header of 74 px at a scroll position of 60 px', 74, [60, 110, 111], [0, 0, -74]],
  ['does not hide a header of 60 px at a scroll position of 55 px', 60, [55, 105, 106], [0, 0, -60]],
  ['shows it after scrolling up more than 50 px, anywhere in the list', 60, [500, 450, 449], [-60, -60, 0]],
  ['shows it when the user scrolls back near the top', 60, [62, 11, 10], [-60, 0, 0]],
  ['keeps it visible when the list is pulled beyond the top', 60, [-80, 0], [0, 0]],
])('slides the header while the user scrolls: %s', (_name, height, positions, places) =>
  expect(scroll(height, ...positions)).toEqual(places),
);

// These cases check the anchor and duration, and the moving state that `scroll` never produces.
test.each([
  [
    'shows the header faster within 10 px of the top',
    10,
    { translateY: -60, anchor: 40, moving: false },
    { anchor: 10, slide: { to: 0, duration: 150 } },
  ],
  [
    'does not show the header yet 11 px from the top',
    11,
    { translateY: -60, anchor: 40, moving: false },
    { anchor: 40 },
  ],
  [
    'updates only the anchor while the header is moving',
    900,
    { translateY: -20, anchor: 0, moving: true },
    { anchor: 900 },
  ],
])('computes the next step of the header animation: %s', (_name, y, place, step) =>
  expect(computeHeaderSlideOnScroll(y, place, 60)).toEqual(step),
);
