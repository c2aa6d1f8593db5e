/*
 * Draws several people together, either in a row behind a table with a cloth or sitting in a
 * vessel such as a boat or bathtub. The row comes back as a size plus a `draw` function; the
 * vessel wraps such a group, calls its `draw` at a shifted height and paints the hull over the
 * people. Overlaps come purely from painting order, and the returned masks keep that order.
 */
import { person } from '../../../art/bodies/person';
import type { PersonStance } from '../../../art/bodies/stance';
import type { Face } from '../../../art/heads/face';
import type { LightCanvas, PixelMask } from '../../../art/lib/light';
import { type Lighting, paintLitDrawing } from '../../../art/lib/lighting';
import { measureThing, paintThing, placeThingOnGround } from '../../../art/things/drawThing';
import { createEatingPose } from '../cutlery';
import type { SketchThing } from '../reading/sketch';
import type { ActDefinition } from './acts';
import { isSmall } from './postures';
import { drawTableWithCloth } from './props';

/**
 * `wide` and `high` are multiples of `scale`, while `x`, `foot` and `scale` are fractions of the
 * canvas width, even for vertical positions.
 */
interface Group {
  wide: number;
  high: number;
  draw: (canvas: LightCanvas, x: number, foot: number, scale: number, lit: Lighting, phase?: number) => PixelMask[];
}

const APART = 0.36;

export function createRowOfPeople(faces: Face[], act: ActDefinition, things: SketchThing[], k: number) {
  const wide = faces.length * APART + 0.12;
  const top = 0.4 * k;
  const high = Math.max(...faces.map(face => (isSmall(face) ? 0.86 : 0.95))) * (k < 1 ? 0.84 : 1);
  const served = things.length
    ? Array.from({ length: Math.min(faces.length, 4) }, (_, i) => things[i % things.length]!)
    : [];
  const draw = (
    canvas: LightCanvas,
    x: number,
    foot: number,
    scale: number,
    lit: Lighting,
    phase?: number,
  ): PixelMask[] => {
    const put = (drawing: string, at: number, low: number, flip = false) =>
      paintLitDrawing(
        canvas,
        `<g transform="translate(${at * 1000} ${low * 1000}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`,
        { x: at, y: foot - scale * 0.45, size: scale * 0.9, edge: scale * 0.17 },
        lit,
      );
    // Spreads the slots evenly around `x` over the same total width, whatever their number. With
    // four people and a scale of 1, neighbours sit 0.36 apart, while two dishes stand at -0.36 and
    // +0.36.
    const spot = (i: number, length: number) => x + (i - (length - 1) / 2) * ((wide - 0.12) / length) * scale;
    const seatOf = (face: Face) => (isSmall(face) ? (k < 1 ? 0 : -0.16) : 0.08);
    const armOf = (face: Face, i: number) => {
      if (!face.isLively) return [];
      // The target is in the person's own coordinates, so the seat offset is added back: a grown
      // person sunk by 0.08 at a table of 0.4 gets -480 - 16 = -496.
      const onTable = [isSmall(face) ? 100 : 150, -(top + seatOf(face)) * 1000 - 16] as const;
      const stance: PersonStance =
        act.bite && i % 2 === 0
          ? createEatingPose(face, 'hold', act.bite)
          : { pose: 'hold', arms: 'over', touch: [undefined, onTable] };
      return [
        put(
          person(face, { ...stance, phase }),
          spot(i, faces.length),
          foot + seatOf(face) * scale,
          i >= faces.length / 2,
        ),
      ];
    };
    // Bodies come first, then the table, the dishes and last the `over` arms, so that hands lie on
    // the cloth instead of vanishing behind it.
    return [
      ...faces.map((face, i) => {
        const felt: Face =
          face.isLively && act.feel && /^happy/.test(face.mouth ?? 'happy') ? { ...face, mouth: act.feel } : face;
        const stance = { pose: 'hold' as const, phase };
        // The clip path uses this to cut the figure 60 units above the ground. For a grown person
        // that is -80 - 60 = -140 in the figure's own coordinates.
        const low = foot + seatOf(face) * scale;
        const figure = person(felt, { ...stance, ...(face.isLively && { arms: 'far' as const }) });
        return put(
          `<clipPath id="seat${i}"><path d="M-600 -1600H600V${(foot - low) * (1000 / scale) - 60}H-600Z"/></clipPath><g clip-path="url(#seat${i})">${figure}</g>`,
          spot(i, faces.length),
          low,
          i >= faces.length / 2,
        );
      }),
      put(drawTableWithCloth(wide * 1000, top * 1000), x, foot),
      ...served.map((thing, i) => {
        const box = measureThing(thing);
        const size = Math.min(0.17 / box.height, 0.26 / box.width) * scale * 1000;
        const [px, py] = [spot(i, served.length) * 1000, (foot - (top - 0.03) * scale) * 1000];
        return paintThing(canvas, thing, placeThingOnGround(thing, px, py, size), lit);
      }),
      ...faces.flatMap(armOf),
    ];
  };
  return { wide, high, draw, isUpright: false, isInWater: false, isAfloat: false };
}

const RIM = { boat: 0.24, bath: 0.5 };

export function placePeopleInBoatOrTub(vessel: SketchThing, { wide, high, draw }: Group, count: number) {
  const box = measureThing(vessel);
  const long = Math.max(wide * 1.1, 0.9 + count * 0.4);
  const isAfloat = vessel.name !== 'bathtub';
  const rim = isAfloat ? RIM.boat : RIM.bath;
  // The part of the bodies that sinks below the rim. A row 0.95 high in a boat ends up 0.95 - 0.42
  // + 0.24 = 0.77 high.
  const low = high < 0.9 ? 0.2 : 0.42;
  return {
    wide: long,
    high: high - low + rim,
    isUpright: false,
    isInWater: isAfloat,
    isAfloat,
    draw(canvas: LightCanvas, x: number, foot: number, scale: number, lit: Lighting, phase?: number): PixelMask[] {
      const before = canvas.data.slice();
      const masks = draw(canvas, x, foot + (low - rim) * scale, scale, lit, phase);
      // Index of the first pixel in a row, not a row number: colour data needs it times three,
      // masks use it as it is. The canvas is restored from here down before the hull is painted,
      // so no legs show beneath it, and the people's masks are cut at the same place.
      const line = Math.floor((foot - (isAfloat ? 0.06 : 0.2) * scale) * canvas.width) * canvas.width;
      canvas.data.set(before.subarray(line * 3), line * 3);
      const size = (long * scale * 1000) / box.width;
      const hull = paintThing(
        canvas,
        { ...vessel, gait: 'sit' },
        placeThingOnGround(vessel, x * 1000, foot * 1000, size),
        lit,
      );
      return [...masks.map(mask => mask.map((value, i) => (i < line ? value : 0))), hull];
    },
  };
}
