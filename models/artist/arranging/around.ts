import { paintLitDrawing } from '../../../art/lib/lighting';
import { drawAnimalAroundThing, measureDrawing, measureThing, paintThing } from '../../../art/things/drawThing';
import { usualPositionOfThing } from '../../../art/things/thingProperties';
import type { SketchThing } from '../reading/sketch';
import { displayHeightOfThing, type SceneContext, type SceneUnit } from './unit';

export function createAnimalAroundThing(
  thing: SketchThing,
  beast: SketchThing,
  { lit }: SceneContext,
  power: number,
): SceneUnit | undefined {
  const inner = measureThing(thing);
  const coil = drawAnimalAroundThing(beast, inner);
  if (!coil) return undefined;
  const whole = measureDrawing(coil.behind + coil.before);
  const left = Math.min(whole.x, inner.x);
  const top = Math.min(whole.y, inner.y);
  const wide = Math.max(whole.x + whole.width, inner.x + inner.width) - left;
  const foot = inner.y + inner.height;
  const high = Math.max(
    displayHeightOfThing(thing, power),
    displayHeightOfThing({ ...beast, gait: undefined }, power) * 0.8,
  );
  const per = high / (foot - top);
  return {
    wide: wide * per,
    high,
    where: usualPositionOfThing(thing.name) === 'water' ? 'water' : 'ground',
    name: thing.name,
    loose: [],
    draw(x, y, scale, { canvas, phase }) {
      const size = per * scale * 1000;
      const spot = { x: x * 1000 - (left + wide / 2) * size, y: y * 1000 - foot * size, scale: size };
      const put = (drawing: string) =>
        paintLitDrawing(
          canvas,
          `<g transform="translate(${spot.x} ${spot.y}) scale(${size})">${drawing}</g>`,
          { x, y: y - (high * scale) / 2, size: (wide * size) / 1000, edge: (wide * size) / 1500 },
          { ...lit, open: 1 },
        );
      return [put(coil.behind), paintThing(canvas, { ...thing, phase }, spot, lit), put(coil.before)];
    },
  };
}
