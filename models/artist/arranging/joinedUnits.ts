import type { LightCanvas } from '../../../art/lib/light';
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import { measureThing, paintThing, placeThingOnGround } from '../../../art/things/drawThing';
import type { SceneContext, SceneUnit } from './unit';

export function joinUnitBehindAnother(back: SceneUnit, front: SceneUnit, isBeside: boolean): SceneUnit {
  const apart = isBeside ? Math.min(back.wide, front.wide) * 0.4 : 0;
  const wide = Math.max(back.wide, front.wide) + apart;
  const step = 0.06;
  return {
    ...front,
    wide,
    high: Math.max(back.high + step, front.high),
    loose: [],
    draw: (x, foot, scale, sheet) => [
      ...back.draw(x - (isBeside ? (wide - back.wide) / 2 : 0) * scale, foot - step * scale, scale, sheet),
      ...front.draw(x + (isBeside ? (wide - front.wide) / 2 : 0) * scale, foot, scale, sheet),
    ],
  };
}

const STONY = new Set<string>([
  'moonscape',
  'mars',
  'cave',
  'desert',
  'beach',
  'coast',
  'inferno',
  'clifftop',
  'snowfield',
]);

const ABOARD = new Set<string>([
  'harbour',
  'shipdeck',
  'shipbow',
  'rooftop',
  'street',
  'metropolis',
  'alley',
  'bridgedeck',
]);

export function paintStool(
  canvas: LightCanvas,
  x: number,
  foot: number,
  scale: number,
  { lit, place }: Pick<SceneContext, 'lit' | 'place'>,
  high = 0.23,
) {
  const stump = {
    name: Object.hasOwn(rooms, place) ? 'stool' : STONY.has(place) ? 'rock' : ABOARD.has(place) ? 'barrel' : 'stump',
  } as const;
  const box = measureThing(stump);
  const size = (high * scale * 1000) / box.height;
  return paintThing(canvas, stump, placeThingOnGround(stump, x * 1000, foot * 1000, size), lit);
}

export function joinUnitsUnderShelter(row: SceneUnit[], cover: SceneUnit, part: number): SceneUnit {
  const gap = -0.24 * Math.min(...row.map(one => one.wide));
  const across = row.reduce((sum, one) => sum + one.wide + gap, -gap);
  const wide = Math.max(across * 1.2, cover.name === 'mushroom' ? 1.3 * Math.max(...row.map(one => one.high)) : 0);
  const size = wide / cover.wide;
  const tall = cover.high * size;
  const high = Math.max(tall, Math.max(...row.map(one => one.high)) + tall * part);
  return {
    ...row[0]!,
    wide,
    high,
    loose: [],
    draw(x, foot, scale, sheet) {
      const masks = cover.draw(x, foot - (high - tall) * scale, scale * size, sheet);
      let left = x - (across * scale) / 2;
      for (const one of row) {
        masks.push(...one.draw(left + (one.wide * scale) / 2, foot, scale, sheet));
        left += (one.wide + gap) * scale;
      }
      return masks;
    },
  };
}

export function joinUnitLeapingOverOthers(jumper: SceneUnit, row: SceneUnit[]): SceneUnit {
  const across = row.reduce((sum, one) => sum + one.wide, 0);
  const up = Math.max(...row.map(one => one.high)) * 1.12;
  return {
    ...jumper,
    wide: Math.max(across, jumper.wide),
    high: up + jumper.high,
    loose: [],
    isLeaping: true,
    draw(x, foot, scale, sheet) {
      let left = x - (across * scale) / 2;
      const masks = row.flatMap(one => {
        left += one.wide * scale;
        return one.draw(left - (one.wide * scale) / 2, foot, scale, sheet);
      });
      const { leap = 0.5 } = sheet;
      const [dx, rise] = [(leap - 0.5) * 1.24 * Math.min(x, 1 - x), up * Math.sin(Math.PI * leap) ** 0.7];
      return [...masks, ...jumper.draw(x + dx, foot - rise * scale, scale, sheet)];
    },
  };
}

const sized = (unit: SceneUnit, by: number): SceneUnit => ({
  ...unit,
  wide: unit.wide * by,
  high: unit.high * by,
  draw: (x, foot, scale, sheet) => unit.draw(x, foot, scale * by, sheet),
});

export const scaleMountToRider = (unit: SceneUnit): SceneUnit =>
  unit.rider ? sized(unit, Math.min(1.5, Math.max(0.5, 0.97 / unit.rider))) : unit;
