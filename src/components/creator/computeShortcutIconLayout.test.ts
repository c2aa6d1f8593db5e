/*
 * Checks the layout at a padding of 10, with window widths just on either side of both column
 * limits: 290 and 289, 265 and 264.
 */
import { computeShortcutIconLayout } from './computeShortcutIconLayout';

test.each([
  [390, 4, 89],
  [360, 4, 81],
  [290, 4, 65],
  [289, 3, 87],
  [265, 3, 79],
  [264, 2, 90],
])('a window of width %i shows %i columns of shortcuts with a width of %i', (width, numColumns, iconWidth) => {
  expect(computeShortcutIconLayout(width, 10)).toEqual({
    numColumns,
    iconWidth,
    iconHeight: iconWidth,
    iconSpacing: 8,
  });
});
