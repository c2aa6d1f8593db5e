/*
 * Draws somebody with a letter at chosen moments of the scene and hands the drawing to shown. The
 * words in beat.told pick the face and, if they name a vehicle, what drives off behind the reader,
 * while the spans taken with from say when each thing begins. If to holds somebody, the letter
 * gives way halfway to a ticket that is torn in two; if not, the reader keeps the letter to the
 * end.
 */
import { held } from '../../holding';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { feltIn } from '../../moods';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, isUpright, puffs, shown } from '../kit';

/** Somebody reads a letter, and after that all is different: one sees it in their face, and by what they do with their ticket. */

const HAPPY = /\b(?:smil\w*|laugh\w*|happy|joy\w*|grin\w*|cheer\w*)\b/;
/**
 * Tried before HAPPY, so a text that fits both, such as "she smiles and cries", ends in sobbing.
 */
const SAD = /\b(?:cr(?:y|ies|ying)|tears? (?:run|roll|in|fall)|weep\w*|sob\w*|sad\w*|breaks? down)\b/;

/**
 * Both halves run through the same zigzag points, so with no gap between them they look like one
 * whole ticket.
 */
const half = (side: number) =>
  fill(
    side < 0 ? 'M-92 -46H0L-12 -28L6 -10L-10 12L4 30L-6 46H-92Z' : 'M0 -46H92V46H-6L4 30L-10 12L6 -10L-12 -28Z',
    '#F0B43A',
  ) + line(side < 0 ? 'M-74 -18H-26M-74 8H-34' : 'M26 -18H74M30 8H74', '#A8702A', 8);

export function reading(scene: Scene): Shown {
  const { by, what, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [second] = to;
  const feels = from(0.36, 0.46);
  const face = SAD.test(told)
    ? 'sobbing'
    : HAPPY.test(told)
      ? 'laugh'
      : feltIn({ ...beat, feel: beat.feel ?? 'surprise' });
  // Without a second figure both stay 0, and the tests on down below then keep the letter in the
  // picture and draw no ticket.
  const tears = second ? from(0.62, 0.74) : 0;
  const down = second ? from(0.46, 0.56) : 0;
  const chest: Point = [92, -one.tall * 0.57];
  const apart = 120 * tears;
  // The torn halves move by the same amounts as these hands, so each hand stays on its piece: with
  // tears at 1, apart is 120, the right half lies at x 180 and its hand at 258, still 78 from the
  // middle. A change here needs the same change in ticket.
  const hands: readonly [Point, Point] =
    down > 0.5
      ? [
          [60 + 78 + apart, -one.tall * 0.58 - apart * 0.4],
          [60 - 78 - apart, -one.tall * 0.58 - apart * 0.1],
        ]
      : [
          [chest[0] + 48, chest[1]],
          [chest[0] - 60, chest[1] + 10],
        ];
  const paper = what?.thing ? place(propOf(what.thing, 170), { y: 85 }) : held({ name: 'letter' }).drawing;
  const reader = one.draw({
    x: -20,
    y: 40,
    scale: 1.08,
    hands: one.isPerson ? hands : undefined,
    pose: {
      face: feels > 0.3 ? face : 'calm',
      gaze: 0.45,
      nod: mix(15, face === 'sobbing' ? 12 : -3, feels),
      wept: face === 'sobbing' ? feels * 3 : 0,
      wind: 0.15,
      wave: clock,
    },
  });
  const letter =
    down < 0.5
      ? place(paper, { x: chest[0] + 8, y: chest[1] - 30 * (1 - down), turn: -4 + 2 * Math.sin(clock * 2) })
      : '';
  const ticket =
    down > 0.5
      ? [-1, 1]
          .map(side =>
            place(half(side), {
              x: 60 + side * apart,
              y: -one.tall * 0.58 - 26 - apart * (side > 0 ? 0.4 : 0.1),
              turn: side * 26 * tears,
            }),
          )
          .join('') +
        (tears > 0.2
          ? times(9, i => {
              // Each scrap falls in a loop of its own, and the cap at 1 lets it lie at the bottom
              // for a while before it starts again.
              const own = Math.min(1, tears * 0.5 + ((clock * 0.5 + i / 9) % 1));
              return disc(60 + (i - 4) * 34, -one.tall * 0.56 + 260 * own, 7, '#F8D27A');
            })
          : '')
      : '';
  // And the train leaves without them.
  const ridden = /\b(?:train|station|platform|railway)\b/.test(told)
    ? 'train'
    : /\b(?:bus|coach)\b/.test(told)
      ? 'bus'
      : undefined;
  const leaves = from(0.7, 1);
  // The square makes it start slowly: halfway through, in a wide picture, it has gone from 380 to
  // 710 only, a quarter of the way to 1700.
  const x = mix(isUpright(scene) ? 250 : 380, 1700, leaves ** 2);
  const behind = ridden
    ? place(propOf(thingFor(ridden)!.thing, 560), { x, y: -90 }) + puffs(clock, x - 330, -130, from(0.66, 0.74))
    : '';
  return shown(scene, behind + reader + letter + ticket, {
    left: isUpright(scene) ? -290 : -440,
    right: isUpright(scene) ? 330 : 500,
    top: -660,
    low: 40,
  });
}
