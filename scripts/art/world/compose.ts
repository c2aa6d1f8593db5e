/*
 * Paints a cover in layers on one canvas: scene, shadows, air, people with their things, then
 * whatever is near. Since each layer covers the ones before it, the order of the calls is the
 * depth of the picture. Leaving out the people also leaves out their shadows and the cover's own
 * behind and near layers.
 */
import type { Cover } from '../../../art/covers/cover';
import { faces } from '../../../art/heads/faces';
import { stand, standWhole } from '../../../art/heads/portrait';
import { Canvas } from '../../../art/lib/light';
import { air, footing, sheen } from '../../../art/places/scenery';
import { hold } from '../../../art/things/things';

/** Shadows where people stand, so that they stand on something. */
function ground(canvas: Canvas, { figures = [] }: Cover) {
  // Diving figures and those in the pose up are off the ground, so they get no shadow. Here foot
  // is a share of the canvas depth, not a distance.
  for (const { x, foot, tall, pose, build } of figures)
    if (pose !== 'dive' && pose !== 'up')
      footing(canvas, x, foot * canvas.depth, tall * (build === 'stout' || pose === 'run' ? 0.2 : 0.15));
}

/** Everybody on a cover and what they carry, the farthest drawn first. */
function gather(canvas: Canvas, { figures = [], people = [], things = [], lit }: Cover) {
  for (const { face, foot, ...one } of figures)
    standWhole(canvas, { ...one, face: faces[face], foot: foot * canvas.depth }, lit);
  // The first person listed ends up in front. toReversed copies, so the cover keeps its order for
  // the next drawing.
  for (const one of people.toReversed()) stand(canvas, faces[one.face], one, lit);
  for (const thing of things) {
    // A thing whose held matches nobody's face is still drawn, with no carrier.
    const carrier = people.find(({ face }) => face === thing.held);
    hold(canvas, thing, lit, carrier && { ...carrier, face: faces[carrier.face] });
  }
}

/** The scene of a cover, with its people before it or not. */
export function compose(cover: Cover, width: number, height: number, { people = true } = {}) {
  const canvas = new Canvas(width, height);
  cover.scene(canvas, canvas.depth, 1);
  if (!cover.isGrounded) sheen(canvas, canvas.depth * 0.67);
  if (people) {
    cover.behind?.(canvas, canvas.depth, 1);
    ground(canvas, cover);
  }
  if (cover.air) air(canvas, ...cover.air);
  if (people) {
    gather(canvas, cover);
    cover.near?.(canvas, canvas.depth, 1);
  }
  if (cover.air && people) {
    // A second, thinner layer in front of the people: 30 of the default 100. The seed comes after
    // rest, so it replaces the cover's own.
    const [what, colour, { count = 100, ...rest } = {}] = cover.air;
    air(canvas, what, colour, { ...rest, count: Math.round(count * 0.3), seed: 77 });
  }
  canvas.bloom(0.45);
  return canvas;
}
