import { arrangeMasonryColumns, CROP_ASPECT_RATIOS, computeCrop } from './crops';

test('a crop takes the sides of a wide picture and the edges of a high one', () => {
  const room = { width: 300, height: 300 };
  expect(computeCrop({ width: 1600, height: 1600 }, room, CROP_ASPECT_RATIOS.cover)).toEqual({
    width: 300,
    height: 300,
    side: 38,
    edge: 0,
  });
  expect(computeCrop({ width: 500, height: 1000 }, room, CROP_ASPECT_RATIOS.cover)).toEqual({
    width: 150,
    height: 300,
    side: 0,
    edge: 50,
  });
});

test('each picture goes into the column with the least in it, the first of equal ones', () => {
  expect(arrangeMasonryColumns([1, 0.5, 2, 1, 0.75], 3, ratio => ratio)).toEqual([[1, 0.75], [0.5], [2, 1]]);
});
