/*
 * Plays one scare from left to right: a small newcomer hops in, the large animal sees it, leaps
 * onto a tree, a rock or a stool, and screams there. Progress values taken from the scene's own
 * time start the steps in turn, while the clock only drives the trembling, hopping and sweating.
 * The large one's place is worked out first, and its paws, sweat and exclamation mark all hang on
 * that point. The finished drawing goes to shown with the edges that the picture must hold.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, puffs, seenAs, shown } from '../kit';
import { facedOf, sat } from './sitter';

/**
 * Placed at y 20, the middle crown ends at -400 - 90 + 20 = -470, which is the perch that scared
 * uses for a tree. Change one and the other must follow, or the animal floats or sinks into the
 * leaves.
 */
const tree = (sway: number) =>
  place(
    fill('M-62 40Q-30 -200 -46 -430H46Q30 -200 62 40Z', '#8A5A3C') +
      fill('M6 40Q10 -200 4 -430H46Q30 -200 62 40Z', '#6E4630') +
      [-1, 1].map(side => disc(side * 150, -430, 130, side > 0 ? '#3E8A4E' : '#4E9E58', 96)).join('') +
      disc(0, -400, 150, '#58AA60', 90),
    { turn: sway },
  );
const stool =
  rect(-150, -176, 300, 36, '#C8843E', 14) +
  rect(-124, -144, 34, 170, '#9A6230', 8) +
  rect(90, -144, 34, 170, '#9A6230', 8) +
  rect(-110, -70, 220, 20, '#9A6230', 8);

/** Whoever is large jumps onto whatever is there, and the small one only wanted to say hello. */
export function scared(scene: Scene): Shown | undefined {
  const { by, to, what, from, beat, where } = scene;
  const clock = clockOf(scene);
  const [large, small] = [by[0]!, to[0] ?? what];
  // Undefined means that this scene can't be played: people don't leap here, and without a face or
  // a newcomer there is no fright to show.
  if (large.isPerson || !facedOf(large) || !small) return undefined;
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const isWet = /\b(?:water|sea|reef|ocean)\b/.test(where?.place ?? '');
  const isTree = /\btrees?\b/i.test(told);
  const [sees, up] = [from(0.24, 0.32), from(0.34, 0.44)];
  const x = isTall ? 96 : 170;
  // A tree in the words wins over water in the place, and seat below must choose in the same
  // order, or the feet miss what is drawn.
  const perch = isTree ? -470 : isWet ? -150 : -176;
  // The sine is 0 at both ends, so the arc changes neither the start nor the landing. Halfway to
  // the stool the feet are at -76 - 130 = -206, higher than the perch at -176.
  const leap = 130 * Math.sin(Math.PI * up);
  const shake = up > 0.9 ? 7 * Math.sin(clock * 46) : 0;
  const high = isTall ? 500 : 480;
  const at: Point = [x + shake, mix(24, perch, up) - leap];
  const scream = up > 0.3;
  const body = sat(large, {
    x: at[0],
    y: at[1],
    high,
    clock,
    flip: true,
    face: scream ? (Math.floor(clock * 2) % 3 ? 'scream' : 'fear') : sees > 0.3 ? 'shocked' : 'proud',
    eyes: sees > 0.2 ? [0.7, 0.9] : [0, 0],
    nod: sees > 0.2 ? 8 : -4,
    lean: scream ? 4 * Math.sin(clock * 21) : 0,
    paws: scream
      ? [
          [at[0] - 128, at[1] - high * 0.76 + 16 * Math.sin(clock * 23)],
          [at[0] + 128, at[1] - high * 0.76 + 16 * Math.cos(clock * 21)],
        ]
      : undefined,
  })!;
  // The small one has arrived at 0.24, just when the large one begins to see it.
  const comes = from(0.02, 0.24);
  const tiny = isTall ? 190 : 200;
  const sx = mix(-760, isTall ? -190 : -260, comes);
  const hop = comes < 1 ? 16 * Math.abs(Math.sin(clock * 11)) : 0;
  const hello = from(0.62, 0.7);
  // Whoever sat can't draw falls through to a person, then a thing on its shadow, then a plain
  // animal, so a scare by a cucumber works too.
  const other =
    sat(small, {
      x: sx,
      y: 60 - hop,
      high: tiny,
      clock,
      face: hello > 0.4 ? 'glad' : sees > 0.3 ? 'puzzled' : 'calm',
      eyes: [0.7, -0.7],
      nod: -8 * sees,
      paws: [undefined, hello > 0.2 ? [sx + 84, 60 - tiny * 0.78 + 14 * Math.sin(clock * 12)] : undefined],
    }) ??
    (small.isPerson
      ? small.draw({ x: sx, y: 50, scale: 0.5, pose: { face: 'puzzled', gaze: 0.8 } })
      : small.thing
        ? disc(sx, 62, 70, '#00000030', 11) +
          place(propOf(small.thing, Math.min(190, Math.max(120, small.tall))), {
            x: sx,
            y: 62 - hop,
            turn: 6 * Math.sin(clock * 5),
          })
        : small.draw({ x: sx, y: 60, scale: seenAs(small, 140, 210) }));
  const sweat = scream
    ? times(9, i => {
        // Nine drops run a ninth of a round apart, and each has faded to nothing when it jumps
        // back to its start.
        const own = (clock * 1.5 + i / 9) % 1;
        const a = -2.9 + i * 0.33;
        return place(fill('M0 -20Q14 2 0 11Q-14 2 0 -20Z', '#BFE6FF', { opacity: 1 - own }), {
          x: at[0] + Math.cos(a) * (170 + 120 * own),
          y: at[1] - high * 0.62 + Math.sin(a) * (150 + 120 * own),
          turn: (a * 180) / Math.PI + 90,
          scale: 1.3,
        });
      })
    : '';
  const marks =
    sees > 0.2 && up < 0.4
      ? line(`M${at[0] - 20} ${at[1] - high - 100}V${at[1] - high - 30}`, '#FFD34A', 24) +
        disc(at[0] - 20, at[1] - high + 6, 14, '#FFD34A')
      : '';
  const seat = isTree
    ? place(tree(up > 0.9 ? 2 * Math.sin(clock * 9) : 0), { x, y: 20 })
    : isWet
      ? place(
          fill('M-210 40Q-190 -130 -40 -156Q130 -170 200 40Z', '#5A7A8A') +
            fill('M40 -160Q150 -140 200 40H90Z', shade('#5A7A8A', 0.2)),
          { x, y: 20 },
        )
      : place(stool, { x, y: 20 });
  // On the ground of the sea there is much before them.
  const lift = isWet ? 190 : 0;
  // The lift raises drawing and top edge by the same 190 but leaves the low edge, so the extra
  // room opens below them.
  return shown(
    scene,
    place(
      seat + body + sweat + marks + other + (up > 0.05 && up < 1 ? puffs(clock, x, 20, 1 - up, { far: 130 }) : ''),
      { y: -lift },
    ),
    { left: isTall ? -300 : -480, right: isTall ? 320 : 480, top: (isTree ? -1010 : -760) - lift, low: 90 },
  );
}
