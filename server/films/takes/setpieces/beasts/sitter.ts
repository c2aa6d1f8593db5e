import { kindOf } from '../../../../../art/creatures/beasts';
import type { Face } from '../../../../../art/heads/people';
import { shade } from '../../../../../art/lib/colour';
import { beastNamed } from '../../../../../models/artist/beasts';
import { whoIs } from '../../../people/casting';
import { headOf } from '../../../people/head';
import { taper } from '../../../people/limbs';
import type { MienName } from '../../../people/miens';
import { disc, fill, line, type Point, place } from '../../kit';
import type { Player } from '../../stage';

/** Animals that sit before us and have a face: whatever they think of it is seen, as it is in people. */

export interface Sat {
  x?: number;
  y?: number;
  /** From the ground to the crown. */
  high: number;
  face?: MienName;
  /** Where the head is turned, from -1, to the left, to 1. */
  gaze?: number;
  eyes?: readonly [number, number];
  nod?: number;
  lean?: number;
  /** They look to the right, and then to the left. */
  flip?: boolean;
  /** Places on the stage that their paws touch: the one that we see at the left first. */
  paws?: readonly [Point | undefined, Point | undefined];
  clock: number;
  /** They look at what is behind them. */
  isBehind?: boolean;
  /** They are at work. */
  tie?: string;
}

/** As tall as one is drawn. */
const TALL = 400;

/** Their face, in the colour that the wish gives them; nobody knows one of a jellyfish. */
export function facedOf(one: Player): Face | undefined {
  if (one.look?.described) return one.look.described;
  const beast = beastNamed(one.noun) ?? beastNamed(one.name);
  if (!beast) return undefined;
  const noun = `${beast}folk`;
  const own = whoIs({ told: `a ${noun}`, noun, name: noun, wide: 0.5, high: 1 });
  return { ...own, skin: one.thing?.colour ?? own.skin };
}

/** Their head, with the chin on 0, 0 and some 160 high. */
function headAs(face: Face, { face: name = 'calm', gaze = 0.3, eyes, nod = 0, isBehind }: Partial<Sat>) {
  const { behind, on, before } = headOf(face, { name, gaze, eyes, isBehind });
  return place(behind + on + before, { turn: nod });
}

/** Only their head, with the chin on that place: whoever looks out of something. */
export function headed(
  one: Player,
  { x = 0, y = 0, scale = 1, flip = false, ...put }: Partial<Sat> & { scale?: number },
) {
  const face = facedOf(one);
  return face && place(headAs(face, put), { x, y, scale: 1.46 * scale, flip });
}

const BIRD = /^(?:owl|duck|raven|penguin|pigeon|parrot|chicken)$/;

/** Somebody who sits there, seen from before; undefined for whoever has no face. */
export function sat(one: Player, put: Sat): string | undefined {
  const face = facedOf(one);
  if (!face?.beast) return undefined;
  const { x = 0, y = 0, high, clock, lean = 0, flip = false } = put;
  const [first, second] = put.paws ?? [];
  const paws = flip ? [second, first] : [first, second];
  const { skin } = face;
  const kind = kindOf(face.beast);
  const isBird = BIRD.test(face.beast);
  const isStout = kind.isStout || /\b(?:fat|chubby|plump|round|big|huge)\b/.test(one.told);
  const isSocked = /\bwhite (?:paws|socks|feet|boots)\b/.test(one.told);
  const size = high / TALL;
  const wide = isStout ? 1.24 : 1;
  const dark = shade(skin, 0.14);
  const own = ([px, py]: Point) => ({ x: ((flip ? -1 : 1) * (px - x)) / size, y: (py - y) / size });
  const swing = Math.sin(clock * 2.4);
  const tail =
    kind.tail === 'long'
      ? line(`M${-50 * wide} -22C-150 6 ${-176 - 10 * swing} -50 ${-150 - 34 * swing} -128`, dark, 24)
      : kind.tail === 'brush'
        ? line(`M${-50 * wide} -30C-130 0 ${-160 - 8 * swing} -40 ${-150 - 22 * swing} -112`, dark, 54) +
          line(`M${-155 - 16 * swing} -94L${-150 - 24 * swing} -122`, kind.muzzle, 38)
        : '';
  const limb = (i: 0 | 1) => {
    const side = i ? 1 : -1;
    const tone = i ? dark : shade(skin, 0.07);
    const top = { x: side * 30 * wide, y: -134 };
    const goal = paws[i] ? own(paws[i]) : { x: side * 27 * wide, y: -12 };
    if (isBird)
      return paws[i]
        ? fill(taper({ x: side * 62 * wide, y: -150 }, goal, 26, 12), dark)
        : fill(
            `M${side * 52 * wide} -176Q${side * 112 * wide} -120 ${side * (84 + 4 * swing) * wide} -42Q${side * 56 * wide} -70 ${side * 52 * wide} -176Z`,
            dark,
          );
    return fill(taper(top, goal, 25, 18), tone) + disc(goal.x + 3, goal.y + 1, 23, isSocked ? '#FFFFFF' : tone, 17);
  };
  const feet = isBird
    ? disc(-30 * wide, -4, 28, '#F2A02E', 11) + disc(30 * wide, -4, 28, '#F2A02E', 11)
    : disc(-66 * wide, -14, 34, dark, 17) + disc(66 * wide, -14, 34, dark, 17);
  const trunk =
    (isBird ? '' : disc(-56 * wide, -52, 50, dark, 52) + disc(56 * wide, -52, 50, dark, 52)) +
    fill(
      `M${-54 * wide} -196C${-92 * wide} -130 ${-98 * wide} -4 ${-56 * wide} -4H${56 * wide}C${98 * wide} -4 ${92 * wide} -130 ${54 * wide} -196Q0 -236 ${-54 * wide} -196Z`,
      skin,
    ) +
    (put.isBehind
      ? ''
      : disc(2, isBird ? -96 : -128, (isBird ? 62 : 38) * wide, kind.muzzle, isBird ? 88 : 62, { opacity: 0.9 }));
  const tie = put.tie
    ? fill('M-12 -194H14L8 -172L20 -108L2 -84L-16 -108L-6 -172Z', put.tie) +
      fill('M-12 -194H14L8 -172H-6Z', shade(put.tie, 0.2))
    : '';
  const head = place(headAs(face, put), { y: -188, scale: 1.46 });
  const still = [0, 1].filter(i => !paws[i]).map(i => limb(i as 0 | 1));
  const busy = [0, 1].filter(i => paws[i]).map(i => limb(i as 0 | 1));
  // From behind one sees all of the tail, and no paws.
  const drawn = put.isBehind
    ? feet + trunk + head + tail
    : tail + feet + trunk + still.join('') + tie + head + busy.join('');
  return place(drawn, {
    x,
    y,
    scale: size,
    flip,
    turn: lean,
  });
}

/** Two who sit close together and look at each other now and then, with the stick of something between them. */
export function close(one: Player, other: Player, clock: number): { drawing: string; high: number } | undefined {
  if (!facedOf(one)?.beast || !facedOf(other)?.beast) return undefined;
  // One sees who is the larger of them, and the smaller one's face.
  const highs = [one, other].map((each, i, all) => (each.tall >= all[1 - i]!.tall * 0.95 ? 470 : 350));
  const top = Math.max(...highs) * 0.5;
  const sit = (i: 0 | 1) =>
    sat([one, other][i]!, {
      x: i ? 128 : -128,
      y: 30,
      high: highs[i]!,
      flip: i === 1,
      clock: clock + i,
      face: Math.sin(clock * 1.2 + i * 2) > 0.5 ? 'love' : 'tender',
      eyes: [0.8, highs[i]! < highs[1 - i]! ? -0.6 : 0.4],
      nod: 4 * Math.sin(clock * 1.4 + i),
      lean: i ? -4 : 4,
      paws: i ? undefined : [undefined, [0, -top]],
    })!;
  return { drawing: sit(1) + sit(0), high: top };
}
