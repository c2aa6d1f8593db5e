/*
 * Checks the exact limit at which a menu flips upwards, and the smallest distance of a
 * right-aligned menu from the window's edge.
 */
import { computeMenuPosition } from './menuPosition';

const window = { width: 390, height: 844 };
const trigger = { pageX: 300, pageY: 100, width: 86, height: 40 };

it('opens upwards where the rows do not fit below', () => {
  // `room` is the height left below the button; four rows need 4 * 50 + 20 = 220.
  const above = (room: number) => computeMenuPosition({ ...trigger, pageY: 844 - room - 40 }, 4, window, 'left');
  expect(above(220)).toEqual({ left: 300, top: 629, maxHeight: 203 });
  expect(above(210)).toEqual({ left: 300, bottom: 255, maxHeight: 577 });
});

it('keeps a right-aligned menu away from the edge of the window', () => {
  expect(computeMenuPosition(trigger, 1, window, 'right')).toMatchObject({ right: 12, top: 145 });
  expect(computeMenuPosition({ ...trigger, pageX: 200 }, 1, window, 'right')).toMatchObject({ right: 104 });
});
