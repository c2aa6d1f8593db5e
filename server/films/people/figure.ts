import { light, mix, shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { sheer } from '../../../assets/src/world/changed';
import type { Face } from '../../../assets/src/world/people';
import { disc, fill, line } from '../tableaux/kit';
import { legsOf, shoesOf, skirtOf, sleevesOf, trunkIn } from './clothes';
import { type Frame, frameOf } from './frames';
import { headIn, napeIn } from './heads';
import { around, type Bend, between, from, radians, type Spot, taper } from './limbs';
import { type Mien, type MienName, miens, usualMien } from './miens';
import { boned, finned, sheeted, smoking } from './spirits';
import { capeOf, decked, scarfOf, wingsBehind } from './worn';

export interface Held {
  /** Points up from the hand. */
  drawing: string;
  turn: number;
}

/** How somebody stands, and what is on their face. */
export interface Posture {
  lean?: number;
  /** The one behind their body first. */
  arms?: readonly [Bend, Bend];
  legs?: readonly [Bend, Bend];
  nod?: number;
  /** From -1, to the left, to 1; and beyond that from the side. */
  gaze?: number;
  face?: MienName;
  /** What is otherwise on their face just now: lips that speak, lids that blink. */
  miming?: Partial<Mien>;
  /** Where their eyes look, across and down. */
  eyes?: readonly [number, number];
  /** For how long tears have run, in seconds. */
  wept?: number;
  holds?: readonly [Held | undefined, Held | undefined];
  wind?: number;
  wave?: number;
  isAloft?: boolean;
  isBehind?: boolean;
}

export const STAND: readonly [Bend, Bend] = [
  [7, 3],
  [-7, -3],
];
export const HANG: readonly [Bend, Bend] = [
  [16, 8],
  [-16, -8],
];
const [THIGH, SHIN, SOLE] = [80, 74, 12];
export const [UPPER, LOWER] = [60, 66];
const NECK: Spot = { x: 0, y: -104 };
/** A head that is drawn 980 high, on this body. */
const SKULL = 0.186;

/** Where the arms grow, told from the hip: the one behind the body first. */
export const shouldersOf = ({ wide }: Frame): readonly [Spot, Spot] => [
  { x: 34 * wide, y: -92 },
  { x: -36 * wide, y: -92 },
];

/** From the hip to the ground. */
export const hipOf = ({ legs }: Frame, bent: readonly [Bend, Bend] = STAND) =>
  Math.max(...bent.map(([a, b]) => (THIGH * Math.cos(radians(a)) + SHIN * Math.cos(radians(b))) * legs)) + SOLE;

const HANDS = (skin: string, wrist: Spot, elbow: Spot, isHolding: boolean) => {
  const turn = (-Math.atan2(wrist.x - elbow.x, wrist.y - elbow.y) * 180) / Math.PI;
  return place(
    isHolding
      ? disc(0, 0, 13.5, skin, 12.5) + line('M-9 -2Q-2 3 8 1M-8 5Q0 9 7 6', shade(skin, 0.28), 2)
      : fill('M-10 -12Q-15 2 -11 14Q-6 23 2 22Q11 20 11 8Q14 10 15 3Q16 -6 9 -12Z', skin) +
          line('M-4 10V19M3 10V20', shade(skin, 0.28), 2),
    { x: wrist.x, y: wrist.y, turn },
  );
};

/** A boot or a shoe that stands on 0, 0 and points to the right. */
function shoe(face: Face, tone: string) {
  const { dress, footwear } = face;
  if (face.isBarefoot) return fill('M-11 -16H9Q14 0 34 6Q38 12 34 12H-13Z', tone);
  if (footwear?.kind === 'heel' || (dress === 'gown' && !footwear))
    return fill('M-10 -14H8Q18 4 37 9L38 12H16L-4 2L-7 12H-12Z', tone);
  const isHigh =
    footwear?.kind === 'boot' ||
    footwear?.kind === 'wellington' ||
    (!footwear && /^(?:armour|tights|space|trench|fur|tunic|uniform)$/.test(dress));
  return isHigh
    ? fill('M-16 -38H14L16 -12Q38 -6 40 12H-17Z', tone) + fill('M-17 7H40V12H-17Z', shade(tone, 0.3))
    : fill('M-14 -14H11Q36 -6 38 12H-16Z', tone) + fill('M-16 8H38V12H-16Z', shade(tone, 0.3));
}

/** What hangs from the waist, over legs that may be anywhere. */
function skirts(face: Face, { wide }: Frame, knees: readonly Spot[], feet: readonly Spot[], sway: number) {
  const skirt = skirtOf(face);
  if (!skirt) return { behind: '', before: '' };
  const { long, isOpen, wide: spread = 1 } = skirt;
  const w = (face.lashes ? 28 : 34) * wide;
  const hem = [0, 1].map(i =>
    long <= 0.5 ? between({ x: i ? -15 : 15, y: 0 }, knees[i]!, long * 2) : between(knees[i]!, feet[i]!, long * 2 - 1),
  );
  const low = Math.max(...hem.map(({ y }) => y));
  const out = (22 + 20 * long) * spread * wide;
  const [left, right] = [
    Math.min(...hem.map(({ x }) => x)) - out + sway,
    Math.max(...hem.map(({ x }) => x)) + out + sway,
  ];
  const middle = (left + right) / 2;
  const tone = face.colour;
  if (isOpen)
    return {
      behind: fill(`M${-w} -14L${left} ${low}H${right}L${w} -14Z`, shade(tone, 0.34)),
      before:
        fill(
          `M${-w} -16Q${left * 0.7} 20 ${left} ${low}Q${left + 10} ${low + 6} ${middle - 14} ${low + 2}L-2 -16Z`,
          tone,
        ) +
        fill(
          `M${w} -16Q${right * 0.7} 20 ${right} ${low}Q${right - 10} ${low + 6} ${middle + 18} ${low + 2}L2 -16Z`,
          shade(tone, 0.14),
        ),
    };
  const isTorn = face.dress === 'rags' || face.isTorn;
  const edge = isTorn
    ? Array.from(
        { length: 7 },
        (_, i) => `L${right - ((right - left) * (i + 0.5)) / 7} ${low + (i % 2 ? -12 : 10)}`,
      ).join('')
    : `Q${middle} ${low + 15} `;
  return {
    behind: '',
    before:
      fill(
        `M${-w} -16Q${left * 0.75} 16 ${left} ${low}${isTorn ? '' : ''}L${left} ${low}${isTorn ? `L${right} ${low}${edge}L${left} ${low}L${right} ${low}` : `${edge}${right} ${low}`}Q${right * 0.75} 16 ${w} -16Z`,
        tone,
      ) +
      fill(
        `M${w * 0.3} -16Q${middle + (right - middle) * 0.3} 30 ${middle + (right - middle) * 0.4} ${low + 8}L${right} ${low}Q${right * 0.75} 16 ${w} -16Z`,
        shade(tone, 0.15),
      ) +
      (face.trim && !isTorn && long > 0.45
        ? line(`M${left + 3} ${low - 7}Q${middle} ${low + 8} ${right - 3} ${low - 7}`, mix(face.trim, tone, 0.15), 7)
        : ''),
  };
}

/** Somebody who was described, on their feet at 0, 0 and 396 tall, turned a little to the right. */
export function figure(face: Face, posture: Posture = {}) {
  const {
    lean = 0,
    arms = HANG,
    legs: bent = STAND,
    holds = [],
    wind = 0,
    wave = 0,
    isAloft,
    isBehind,
    nod = 0,
  } = posture;
  const frame = frameOf(face);
  const { wide, legs: long, head: large, size } = frame;
  const hips: readonly Spot[] = [
    { x: 15 * wide, y: 0 },
    { x: -15 * wide, y: 0 },
  ];
  const knees = hips.map((hip, i) => from(hip, bent[i]![0], THIGH * long));
  const feet = knees.map((knee, i) => from(knee, bent[i]![1], SHIN * long));
  const ground = isAloft ? 0 : Math.max(...feet.map(({ y }) => y)) + SOLE;
  const [cloth, boots, sleeve] = [legsOf(face), shoesOf(face), sleevesOf(face)];
  const thick = 0.6 + 0.4 * wide;
  const leg = (i: number) => {
    const turn = bent[i]![1];
    const isFlipped = !isAloft && i === 1 && turn < -2 && turn > -12 && bent[0]![1] > 2 && bent[0]![1] < 12;
    const tone = i ? cloth : shade(cloth, 0.22);
    return (
      fill(taper(hips[i]!, knees[i]!, 25 * thick, 18 * thick), tone) +
      fill(taper(knees[i]!, feet[i]!, 18 * thick, 12 * thick), tone) +
      place(shoe(face, i ? boots : shade(boots, 0.2)), {
        ...feet[i]!,
        turn: Math.abs(turn) > 14 && (isAloft || feet[i]!.y < ground - SOLE - 7) ? -turn * 0.75 : 0,
        flip: isFlipped,
      })
    );
  };
  const shoulders = shouldersOf(frame).map(one => around(one, lean));
  const elbows = shoulders.map((one, i) => from(one, arms[i]![0], UPPER));
  const wrists = elbows.map((one, i) => from(one, arms[i]![1], LOWER - 14));
  const hands = elbows.map((one, i) => from(one, arms[i]![1], LOWER));
  const skin = face.gloves ?? face.skin;
  const isArmoured = face.dress === 'armour';
  const arm = (i: number) => {
    const held = holds[i];
    const tone = i ? shade(sleeve, 0.05) : shade(sleeve, 0.22);
    const bare = i ? skin : shade(skin, 0.12);
    return (
      (held ? place(held.drawing, { ...hands[i]!, turn: held.turn }) : '') +
      fill(taper(elbows[i]!, hands[i]!, 11, 9), bare) +
      HANDS(bare, hands[i]!, elbows[i]!, held !== undefined) +
      fill(taper(shoulders[i]!, elbows[i]!, 20 * thick, 16 * thick), tone) +
      fill(taper(elbows[i]!, wrists[i]!, 16 * thick, 13 * thick), tone) +
      (isArmoured
        ? disc(shoulders[i]!.x, shoulders[i]!.y, 25 * thick, light(face.colour, 0.22)) +
          disc(shoulders[i]!.x + 4, shoulders[i]!.y + 5, 19 * thick, light(face.colour, 0.08))
        : '')
    );
  };
  const neck = around(NECK, lean);
  // Hands that meet do so before the body.
  const isRound = !isBehind && hands[0]!.x < shoulders[0]!.x - 8 && hands[0]!.y < -10;
  const name = posture.face ?? usualMien(face.mouth);
  const mien: Mien = { ...miens[name], ...posture.miming };
  const tilt = lean * 0.4 + nod + (mien.hangs ?? 0) * 0.6;
  const scale = SKULL * large;
  const eyes = around({ x: 2, y: 11 - (900 - 462) * scale }, tilt);
  const moment = { name, mien, gaze: posture.gaze, eyes: posture.eyes, wept: posture.wept };
  const { head, falls } = isBehind ? { head: napeIn(face), falls: '' } : headIn(face, moment);
  const onNeck = (drawing: string) =>
    drawing &&
    place(`<g transform="translate(-500 -900)">${drawing}</g>`, { ...neck, y: neck.y + 11, scale, turn: tilt });
  const { before, behind } = trunkIn(face, frame);
  const trunk = { turn: lean };
  const skirt = skirts(face, frame, knees, feet, -30 * wind);
  const cape = capeOf(face, neck, wide, wind, wave, lean * 0.75);
  const body = { face, frame, hips, knees, feet, shoulders, elbows, hands, neck, wave, holds };
  const isBones = face.isBones && !face.isClad;
  const low = face.fin ? finned(body) : face.wisp ? smoking(body) : skirt.behind + leg(0) + leg(1) + skirt.before;
  /** What is behind the arm that is farther away, and before it. */
  const back = (isBehind ? '' : cape + wingsBehind(face, neck, wave)) + place(isBehind ? '' : behind, trunk);
  const front =
    low +
    (isBehind ? '' : onNeck(head)) +
    place(before + decked(face, frame), trunk) +
    (isBehind ? onNeck(head) + cape + wingsBehind(face, neck, wave) : onNeck(falls)) +
    scarfOf(face, neck, wind, wave);
  const whole = isBones ? boned(body, onNeck(head)) : face.isGhost ? sheeted(body, mien) : undefined;
  const up = ({ x, y }: Spot) => ({ x: x * size, y: (y - ground) * size });
  const stood = (drawing: string) =>
    drawing && place(sheer(face, `<g transform="translate(0 ${-ground})">${drawing}</g>`), { scale: size });
  return {
    drawing: stood(whole ?? back + (isRound ? '' : arm(0)) + front + (isRound ? arm(0) : '') + arm(1)),
    /** Their arm behind, their body, and the arm before it: somebody else may be between these. */
    layers: () =>
      whole ? (['', stood(whole), ''] as const) : ([stood(arm(0)), stood(back + front), stood(arm(1))] as const),
    far: up(hands[0]!),
    near: up(hands[1]!),
    head: up({ x: neck.x + eyes.x, y: neck.y + eyes.y }),
  };
}
