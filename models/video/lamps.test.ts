/*
 * Checks that the lamps in a drawn night picture are switched on one after the other.
 */
import { createLampDarkener } from './lamps';

const WIDTH = 60;
const HEIGHT = 40;
const drawn = (colourAt: (x: number, y: number) => readonly number[]) => ({
  data: Buffer.from(
    Array.from({ length: WIDTH * HEIGHT }, (_, i) => [...colourAt(i % WIDTH, Math.floor(i / WIDTH))]).flat(),
  ),
  width: WIDTH,
  height: HEIGHT,
  left: 0,
  top: 0,
});
const redAt = ({ data }: { data: Buffer }, x: number, y: number) => data[(y * WIDTH + x) * 3]!;

test('the windows in a night picture light up in turn', () => {
  const windows = [10, 30, 50];
  const night = drawn((x, y) =>
    y > 18 && y < 23 && windows.some(at => Math.abs(x - at) < 3) ? [240, 222, 168] : [40, 50, 90],
  );
  const litAt = (part: number) =>
    windows.filter(x => redAt(createLampDarkener(night)(night, part), x, 20) > 200).length;
  // Three lamps begin to light up at 0.16, 0.4 and 0.64 and take 0.025 each, so 0.35 and 0.6 lie
  // between two of these moments.
  expect([0, 0.35, 0.6, 1].map(litAt)).toEqual([0, 1, 2, 3]);
});
