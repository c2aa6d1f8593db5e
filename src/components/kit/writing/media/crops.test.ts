/*
 * Checks the crop arithmetic and the filling of columns with small examples.
 */
import { arrangeMasonryColumns, CROP_ASPECT_RATIOS, computeCrop } from './crops';

test('crops the sides of a wide picture, and the top and bottom of a tall one', () => {
  const room = { width: 300, height: 300 };
  // A ratio of 3:4 keeps 225 of the 300 width; half of the other 75 is 37.5, rounded to 38.
  expect(computeCrop({ width: 1600, height: 1600 }, room, CROP_ASPECT_RATIOS.cover)).toEqual({
    width: 300,
    height: 300,
    side: 38,
    edge: 0,
  });
  // Scaled to 150 by 300, the picture keeps a height of 200, so 50 goes at each end.
  expect(computeCrop({ width: 500, height: 1000 }, room, CROP_ASPECT_RATIOS.cover)).toEqual({
    width: 150,
    height: 300,
    side: 0,
    edge: 50,
  });
});

test('adds each picture to the shortest column, or to the first of several equal ones', () => {
  // After three items the heights are 1, 2 and 0.5, so the fourth joins the third column, making
  // 1.5, and the fifth the first.
  expect(arrangeMasonryColumns([1, 0.5, 2, 1, 0.75], 3, ratio => ratio)).toEqual([[1, 0.75], [0.5], [2, 1]]);
});
