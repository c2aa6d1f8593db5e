import type { Cover } from './covers';
import { faces } from './faces';
import { Canvas, type Mask } from './light';
import { stand, standWhole } from './portrait';
import { air, footing, sheen } from './scenery';
import { hold } from './things';

/** Where somebody stands in a wide picture who stands at `x`, `y` in an upright one. */
export const widened = ({ x, y, size }: { x: number; y: number; size: number }) => ({
  x: 0.66 + (x - 0.5) * 0.62,
  y: 0.245 + (y - 0.54) * 0.25,
  size: size * 0.5,
});

/** Shadows where people stand, so that they stand on something. */
function ground(canvas: Canvas, { figures = [] }: Cover, u: number) {
  for (const { x, foot, tall, pose, build } of figures)
    if (pose !== 'dive' && pose !== 'up')
      footing(canvas, x, foot * canvas.depth, tall * u * (build === 'stout' || pose === 'run' ? 0.2 : 0.15));
}

/** Everybody on a cover and what they carry, the farthest drawn first; the answer is where they are. */
export function gather(canvas: Canvas, { figures = [], people = [], things = [], lit }: Cover, wide: boolean): Mask {
  const placed = <T extends { x: number; y: number; size: number }>(one: T): T => ({
    ...one,
    ...(wide && widened(one)),
  });
  const { depth } = canvas;
  const u = wide ? 0.5 : 1;
  const masks = [
    ...figures.map(({ face, foot, tall, ...one }) =>
      standWhole(canvas, { ...one, face: faces[face], foot: foot * depth, tall: tall * u }, lit),
    ),
    ...people.toReversed().map(one => stand(canvas, faces[one.face], placed(one), lit)),
    ...things.map(thing => {
      const carrier = people.find(({ face }) => face === thing.held);
      return hold(canvas, placed(thing), lit, carrier && { ...placed(carrier), face: faces[carrier.face] });
    }),
  ];
  return canvas.united(masks);
}

/** The scene of a cover with its people before it; `stage`, without them, is all that stands behind them. */
export function compose(
  cover: Cover,
  width: number,
  height: number,
  { people = true, drift = true, stage = false } = {},
) {
  const canvas = new Canvas(width, height);
  const wide = width > height;
  cover.scene(canvas, canvas.depth, wide ? 0.56 : 1);
  if (!cover.isGrounded) sheen(canvas, canvas.depth * 0.67);
  if (people || stage) {
    cover.behind?.(canvas, canvas.depth, wide ? 0.56 : 1);
    ground(canvas, cover, wide ? 0.5 : 1);
  }
  if (drift && cover.air) air(canvas, ...cover.air);
  if (people) {
    gather(canvas, cover, wide);
    cover.near?.(canvas, canvas.depth, wide ? 0.56 : 1);
  }
  if (drift && cover.air && people) {
    const [what, colour, { count = 100, ...rest } = {}] = cover.air;
    air(canvas, what, colour, { ...rest, count: Math.round(count * 0.3), seed: 77 });
  }
  canvas.bloom(0.45);
  return canvas;
}
