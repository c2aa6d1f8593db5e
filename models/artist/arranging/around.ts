import { place } from '../../../art/lib/lit';
import { aroundOf, boxOf, extentOf, lay } from '../../../art/things/drawn';
import { whereOf } from '../../../art/things/habits';
import type { Thing } from '../reading/sketch';
import { measured, type Scene, type Unit } from './unit';

export function unitAround(thing: Thing, beast: Thing, { lit }: Scene, power: number): Unit | undefined {
  const inner = boxOf(thing);
  const coil = aroundOf(beast, inner);
  if (!coil) return undefined;
  const whole = extentOf(coil.behind + coil.before);
  const left = Math.min(whole.x, inner.x);
  const top = Math.min(whole.y, inner.y);
  const wide = Math.max(whole.x + whole.width, inner.x + inner.width) - left;
  const foot = inner.y + inner.height;
  const high = Math.max(measured(thing, power), measured({ ...beast, gait: undefined }, power) * 0.8);
  const per = high / (foot - top);
  return {
    wide: wide * per,
    high,
    where: whereOf(thing.name) === 'water' ? 'water' : 'ground',
    name: thing.name,
    loose: [],
    draw(x, y, scale, { canvas, phase }) {
      const size = per * scale * 1000;
      const spot = { x: x * 1000 - (left + wide / 2) * size, y: y * 1000 - foot * size, scale: size };
      const put = (drawing: string) =>
        place(
          canvas,
          `<g transform="translate(${spot.x} ${spot.y}) scale(${size})">${drawing}</g>`,
          { x, y: y - (high * scale) / 2, size: (wide * size) / 1000, edge: (wide * size) / 1500 },
          { ...lit, open: 1 },
        );
      return [put(coil.behind), lay(canvas, { ...thing, phase }, spot, lit), put(coil.before)];
    },
  };
}
