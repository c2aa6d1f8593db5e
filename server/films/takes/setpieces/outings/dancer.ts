import { disc, mix } from '../../kit';
import { towards } from '../../postures';
import { type Player, playerOf } from '../../stage';
import { seenAs } from '../kit';

/** How ballet is danced, and in what. */

type Limbs = Parameters<typeof towards>[0];
interface Step {
  arms: Limbs;
  legs: Limbs;
  lean: number;
  /** How often they turn meanwhile. */
  turns?: number;
}
export const CROWN: Limbs = [
  [142, 204],
  [-142, -204],
];
const WINGS: Limbs = [
  [104, 92],
  [-104, -92],
];
const STEPS: readonly Step[] = [
  {
    arms: CROWN,
    legs: [
      [4, 2],
      [-4, -2],
    ],
    lean: 0,
  },
  {
    arms: [
      [118, 108],
      [-78, -92],
    ],
    legs: [
      [2, 2],
      [-82, -88],
    ],
    lean: 15,
  },
  {
    arms: [
      [58, -64],
      [-58, 64],
    ],
    legs: [
      [1, 1],
      [-56, 64],
    ],
    lean: 0,
    turns: 2,
  },
  {
    arms: [
      [150, 196],
      [-96, -84],
    ],
    legs: [
      [2, 2],
      [-64, -128],
    ],
    lean: 7,
  },
  {
    arms: WINGS,
    legs: [
      [70, 78],
      [-3, -3],
    ],
    lean: -8,
  },
];

/** On the tips of her toes, so many seconds after she began. */
export function dancer(one: Player, clock: number, { x, y, high }: { x: number; y: number; high: number }, stops = 0) {
  const size = one.isPerson ? high / one.tall : seenAs(one, high * 0.7, high);
  const beat = clock / 1.15;
  const step = STEPS[Math.floor(beat) % STEPS.length]!;
  const next = STEPS[Math.floor(beat + 1) % STEPS.length]!;
  const own = Math.min(1, Math.max(0, ((beat % 1) - 0.55) / 0.45));
  const part = own * own * (3 - 2 * own);
  const spin = step.turns && beat % 1 < 0.62 ? ((beat % 1) / 0.62) * step.turns : 0;
  const side = Math.cos(spin * 2 * Math.PI);
  const drawn = one.draw({
    scale: size,
    turn: one.isPerson ? 0 : 8 * Math.sin(clock * 3),
    isAloft: true,
    pose: {
      arms: towards(step.arms, next.arms, part),
      legs: towards(step.legs, next.legs, part),
      lean: mix(step.lean, next.lean, part),
      nod: -6,
      face: stops > 0.5 ? 'asleep' : 'tender',
      isBehind: side < -0.1,
      wind: spin ? 0.4 : 0.1,
      wave: clock,
    },
  });
  return (
    disc(x, y, high * 0.15, '#06040E', high * 0.022, { opacity: 0.4 }) +
    `<g transform="translate(${x.toFixed(1)} ${(y - 6 * Math.abs(Math.sin(beat * Math.PI))).toFixed(1)}) scale(${(0.74 + 0.26 * Math.abs(side)).toFixed(3)} 1)">${drawn}</g>`
  );
}

/** Whoever dances ballet wears what one dances it in. */
export function inTulle(one: Player): Player {
  const face = one.look?.described;
  if (!face) return one;
  const footwear = { kind: 'heel' as const, colour: '#F2A8BC' };
  const tone = /^#[c-f]/i.test(face.colour) ? face.colour : '#F2B4C8';
  const described = face.wear?.includes('tutu')
    ? { ...face, footwear }
    : { ...face, footwear, dress: 'dress' as const, colour: tone, wear: [...(face.wear ?? []), 'tutu' as const] };
  return playerOf({ ...one, look: { ...one.look!, described } });
}
