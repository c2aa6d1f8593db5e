import { computeHeaderSlideOnScroll } from './headerSlideOnScroll';

function scroll(height: number, ...positions: number[]) {
  let place = { translateY: 0, anchor: 0, moving: false };
  return positions.map(y => {
    const { anchor, slide } = computeHeaderSlideOnScroll(y, place, height);
    place = { anchor, translateY: slide?.to ?? place.translateY, moving: false };
    return place.translateY;
  });
}

test.each([
  ['small steps down add up', 74, [40, 51, 80, 101, 102], [0, 0, 0, 0, -74]],
  ['exactly 50 px is not far enough', 40, [50, 51], [0, -40]],
  ['a jump within its own height moves only the anchor', 74, [60, 110, 111], [0, 0, -74]],
  ['the same with the lower bar', 60, [55, 105, 106], [0, 0, -60]],
  ['up by more than 50 px brings it back, wherever the list is', 60, [500, 450, 449], [-60, -60, 0]],
  ['near the top it always comes back', 60, [62, 11, 10], [-60, 0, 0]],
  ['pulled past the top it stays', 60, [-80, 0], [0, 0]],
])('slides the header while the user scrolls: %s', (_name, height, positions, places) =>
  expect(scroll(height, ...positions)).toEqual(places),
);

test.each([
  [
    'near the top the way back is shorter',
    10,
    { translateY: -60, anchor: 40, moving: false },
    { anchor: 10, slide: { to: 0, duration: 150 } },
  ],
  ['11 px is not near the top', 11, { translateY: -60, anchor: 40, moving: false }, { anchor: 40 }],
  ['while it moves, only the anchor follows', 900, { translateY: -20, anchor: 0, moving: true }, { anchor: 900 }],
])('computes the next step of the header animation: %s', (_name, y, place, step) =>
  expect(computeHeaderSlideOnScroll(y, place, 60)).toEqual(step),
);
