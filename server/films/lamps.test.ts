import { GROUND, SKY, WATER } from '../drawing/relief';
import { lampsIn } from './lamps';
import { orbIn } from './sun';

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

test('windows are dark until each is lit, one after the other', () => {
  const windows = [10, 30, 50];
  const night = drawn((x, y) =>
    y > 18 && y < 23 && windows.some(at => Math.abs(x - at) < 3) ? [240, 222, 168] : [40, 50, 90],
  );
  const litAt = (part: number) => windows.filter(x => redAt(lampsIn(night)(night, part), x, 20) > 200).length;
  expect([0, 0.35, 0.6, 1].map(litAt)).toEqual([0, 1, 2, 3]);
});

test('the sun comes up from behind the land, and shines on water only', () => {
  const land = drawn(() => [30, 60, 30]);
  // Sky, then land, and water before it.
  const ground = Uint8Array.from({ length: WIDTH * HEIGHT }, (_, i) =>
    i < 24 * WIDTH ? SKY : i < 28 * WIDTH ? GROUND : WATER,
  );
  const rise = orbIn(land, ground, { name: 'sun', isSetting: false });
  const brightest = (part: number, from: number, till: number) => {
    const data = Buffer.from(land.data);
    rise(data, new Uint8Array(WIDTH * HEIGHT), { part, time: 1 });
    return Math.max(
      ...Array.from({ length: WIDTH * (till - from) }, (_, i) =>
        redAt({ data }, i % WIDTH, from + Math.floor(i / WIDTH)),
      ),
    );
  };
  expect(brightest(0, 0, 24)).toBeLessThan(200);
  expect(brightest(1, 0, 24)).toBeGreaterThan(240);
  expect(brightest(1, 28, HEIGHT)).toBeGreaterThan(brightest(1, 24, 28) + 20);
});
