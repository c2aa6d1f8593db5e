/*
 * Turns a described person and a posture into one SVG drawing, along with the points where the
 * hands and the eyes end up. Joints are worked out first, from the hip at 0, 0 outwards, and
 * clothes, limbs and head are then drawn on them. In paired values the first belongs to the side
 * behind the body. At the end the drawing is moved up until the soles stand at 0 and scaled to the
 * common height; the returned points take the same two steps. Bones, ghosts and robots replace the
 * usual layers but share these joints.
 */
import { sheer } from '../../../art/heads/changed';
import type { Face } from '../../../art/heads/people';
import { light, shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { disc, fill, line } from '../kit';
import { type Frame, frameOf } from './frames';
import { darkOf, fitOf, garmentOf, sleevesOf, trunkOf } from './garments';
import { type Gesture, handAs } from './hand';
import { headOf } from './head';
import { hemOf, legIn, SOLE, type Stride } from './legs';
import { around, type Bend, from, radians, type Spot, taper } from './limbs';
import { type Mien, type MienName, miens, usualMien } from './miens';
import { isRiveted, riveted } from './robots';
import { boned, finned, sheeted, smoking } from './spirits';
import { capeOf, decked, furBehind, scarfOf, wingsBehind } from './worn';

export interface Held {
  /** Points up from the hand. */
  drawing: string;
  /**
   * In degrees, and independent of the forearm: whoever moves the arm has to set this anew if the
   * thing should turn along.
   */
  turn: number;
}

/** How somebody stands, and what is on their face. */
export interface Posture {
  /**
   * Degrees by which trunk, shoulders and neck turn about the hip. The angles of the arms are not
   * changed by it.
   */
  lean?: number;
  /** The one behind their body first. */
  arms?: readonly [Bend, Bend];
  /**
   * Thigh and shin, both measured from the vertical, so the shin does not add to the thigh. A
   * third and a fourth number stretch or shorten them and count as 1 if left out.
   */
  legs?: readonly [Bend, Bend];
  nod?: number;
  /** From -1, to the left, to 1; and beyond that from the side. */
  gaze?: number;
  face?: MienName;
  /** How far that has come into their body, too: from 0 to 1. */
  felt?: number;
  /** What is otherwise on their face just now: lips that speak, lids that blink. */
  miming?: Partial<Mien>;
  /** Where their eyes look, across and down. */
  eyes?: readonly [number, number];
  /** For how long tears have run, in seconds. */
  wept?: number;
  holds?: readonly [Held | undefined, Held | undefined];
  /** What their hands do that hold nothing. */
  gestures?: readonly [Gesture | undefined, Gesture | undefined];
  wind?: number;
  wave?: number;
  /**
   * The hip then stays at 0 instead of the soles, and the caller decides how high somebody floats.
   */
  isAloft?: boolean;
  /**
   * Seen from the back: the front of the garment gives way to a seam, and cape and wings come over
   * the body.
   */
  isBehind?: boolean;
  /** The light comes from behind them. */
  isLitBehind?: boolean;
}

export const STAND: readonly [Bend, Bend] = [
  [7, 3],
  [-7, -3],
];
export const HANG: readonly [Bend, Bend] = [
  [12, 5],
  [-12, -3],
];
/**
 * Together 184, the length of straight legs that frameOf reckons with. If one changes without the
 * other, people no longer come out at the common height.
 */
const [THIGH, SHIN] = [92, 92];
/**
 * Not scaled by the legs or the trunk of the frame, just by its overall size, so arms are
 * relatively long on somebody short.
 */
export const [UPPER, LOWER] = [64, 66];
const NECK: Spot = { x: 0, y: -118 };
/** A head that is drawn 100 high, on this body. */
const SKULL = 0.6;
/**
 * The wrist lies this much before the end of the forearm: 66 - 9 = 57 from the elbow. Sleeves stop
 * at the wrist, and held things sit at the full 66.
 */
const HAND = 9;

/** Where the arms grow, told from the hip: the one behind the body first. */
export const shouldersOf = ({ wide, trunk }: Frame): readonly [Spot, Spot] => [
  { x: 30 * wide, y: -99 * trunk },
  { x: -32 * wide, y: -99 * trunk },
];

/** From the hip to the ground. */
export const hipOf = ({ legs }: Frame, bent: readonly [Bend, Bend] = STAND) =>
  Math.max(
    ...bent.map(
      ([a, b, up = 1, low = 1]) => (THIGH * up * Math.cos(radians(a)) + SHIN * low * Math.cos(radians(b))) * legs,
    ),
  ) + SOLE;

/** Where a sleeve ends. */
function cuffOf(elbow: Spot, wrist: Spot, r: number, tone: string) {
  // The 1 stands in for a forearm of no length, which would otherwise divide by zero and put NaN
  // into the path.
  const far = Math.hypot(wrist.x - elbow.x, wrist.y - elbow.y) || 1;
  const [dx, dy] = [(wrist.x - elbow.x) / far, (wrist.y - elbow.y) / far];
  const [x, y] = [wrist.x + dx * 2, wrist.y + dy * 2];
  // The stroke runs square to the forearm, r to each side. Butt ends keep it from growing wider
  // than the sleeve.
  return line(
    `M${(x - dy * r).toFixed(1)} ${(y + dx * r).toFixed(1)}L${(x + dy * r).toFixed(1)} ${(y - dx * r).toFixed(1)}`,
    tone,
    4,
    { strokeLinecap: 'butt' },
  );
}

/** Somebody who was described, on their feet at 0, 0 and 396 tall, turned a little to the right. */
export function figure(face: Face, posture: Posture = {}) {
  const { lean = 0, arms = HANG, legs: bent = STAND, holds = [], gestures = [], wind = 0, wave = 0 } = posture;
  const { isAloft, isBehind, nod = 0 } = posture;
  const isLit = !posture.isLitBehind;
  const frame = frameOf(face);
  const { wide, legs: long, trunk: high, head: large, size } = frame;
  const hips: readonly Spot[] = [
    { x: 11 * wide, y: 0 },
    { x: -11 * wide, y: 0 },
  ];
  // Joints follow one another: hip to knee to foot, and below that shoulder to elbow to wrist. A
  // change further up carries everything after it along.
  const knees = hips.map((hip, i) => from(hip, bent[i]![0], THIGH * long * (bent[i]![2] ?? 1)));
  const feet = knees.map((knee, i) => from(knee, bent[i]![1], SHIN * long * (bent[i]![3] ?? 1)));
  // The lower foot bears the body, so a raised leg hangs in the air instead of lifting the whole
  // person.
  const ground = isAloft ? 0 : Math.max(...feet.map(({ y }) => y)) + SOLE;
  const stride: Stride = { hips, knees, feet, bent, ground, isAloft };
  const garment = garmentOf(face);
  const shoulders = shouldersOf(frame).map(one => around(one, lean));
  const elbows = shoulders.map((one, i) => from(one, arms[i]![0], UPPER * (arms[i]![2] ?? 1)));
  const wrists = elbows.map((one, i) => from(one, arms[i]![1], LOWER * (arms[i]![3] ?? 1) - HAND));
  const hands = elbows.map((one, i) => from(one, arms[i]![1], LOWER * (arms[i]![3] ?? 1)));
  const skin = face.gloves ?? face.skin;
  const sleeve = sleevesOf(face);
  const thick = (0.55 + 0.45 * wide) * (face.lashes ? 0.86 : 1) * (face.dress === 'space' ? 1.3 : 1);
  // Skin is drawn under whatever sleeve there is, so short, rolled or missing sleeves need no arm
  // of their own.
  const bareArm = (i: number, tone: string) =>
    fill(taper(shoulders[i]!, elbows[i]!, 11 * thick, 8.4 * thick), tone) +
    fill(taper(elbows[i]!, wrists[i]!, 8.4 * thick, 5.2 * thick), tone);
  const cloth = (i: number, tone: string) => {
    const cuff = shade(tone, 0.16);
    const [a, b, c] = [shoulders[i]!, elbows[i]!, wrists[i]!];
    const kind = garment.sleeves ?? 'long';
    if (kind === 'none') return '';
    if (kind === 'short') {
      // The sleeve ends 56 hundredths of the way from shoulder to elbow.
      const half = { x: a.x + (b.x - a.x) * 0.56, y: a.y + (b.y - a.y) * 0.56 };
      return fill(taper(a, half, 12.6 * thick, 11 * thick), tone);
    }
    if (kind === 'rolled') {
      const half = { x: b.x + (c.x - b.x) * 0.24, y: b.y + (c.y - b.y) * 0.24 };
      return fill(taper(a, b, 13 * thick, 10.6 * thick), tone) + fill(taper(b, half, 10.6 * thick, 10.6 * thick), cuff);
    }
    const loose = kind === 'wide';
    // A wide sleeve spreads from 12 to 17 towards the wrist and gets a dark disc as its opening;
    // others taper and end in a cuff.
    return (
      fill(taper(a, b, 13.4 * thick, (loose ? 13 : 10.6) * thick), tone) +
      (loose
        ? fill(taper(b, c, 12 * thick, 17 * thick), tone) + disc(c.x, c.y, 8 * thick, shade(tone, 0.4))
        : fill(taper(b, c, 10.6 * thick, 7.8 * thick), tone) + cuffOf(b, c, 7.9 * thick, cuff))
    );
  };
  const arm = (i: number) => {
    const held = holds[i];
    // The arm behind is darker, which sets it off from the body. With the light behind them, the
    // arm in front is lightened a little instead of shaded.
    const tone = i ? (isLit ? shade(sleeve, 0.07) : light(sleeve, 0.03)) : shade(sleeve, 0.2);
    const bare = i ? skin : shade(skin, 0.12);
    // The x difference goes first, so a forearm that hangs straight down gives 0. One that points
    // straight right gives -90, as SVG turns clockwise for positive angles.
    const turn = (-Math.atan2(wrists[i]!.x - elbows[i]!.x, wrists[i]!.y - elbows[i]!.y) * 180) / Math.PI;
    const hand = place(handAs(held ? 'grip' : (gestures[i] ?? 'rest'), bare), {
      ...wrists[i]!,
      turn,
      scale: (face.lashes ? 0.92 : 1) * (0.8 + 0.2 * large),
    });
    // The hand comes after what it holds, so the fingers close over it. Armour goes on last and
    // hides the joints of the sleeve.
    return (
      bareArm(i, bare) +
      cloth(i, tone) +
      (held ? place(held.drawing, { ...hands[i]!, turn: held.turn }) : '') +
      hand +
      (face.dress === 'armour'
        ? disc(shoulders[i]!.x, shoulders[i]!.y + 3, 15 * thick, light(face.colour, i ? 0.1 : 0), 16 * thick) +
          disc(elbows[i]!.x, elbows[i]!.y, 9 * thick, light(face.colour, i ? 0.16 : 0))
        : '')
    );
  };
  const neck = around({ x: NECK.x, y: NECK.y * high }, lean);
  // Hands that meet do so before the body.
  const isRound = !isBehind && hands[0]!.x < shoulders[0]!.x - 8 && hands[0]!.y < -10;
  const name = posture.face ?? usualMien(face.mouth);
  // Miming is spread last, so speaking lips or blinking lids replace those of the mood while its
  // other parts remain.
  const mien: Mien = { ...miens[name], ...posture.miming };
  // The head follows less than half of the lean: leaning by 10 with a nod of 4 gives 8.5, before
  // what the mien adds.
  const tilt = lean * 0.45 + nod + (mien.hangs ?? 0) * 0.6;
  const scale = SKULL * large;
  const head = headOf(face, {
    name,
    mien,
    gaze: posture.gaze,
    eyes: posture.eyes,
    wept: posture.wept,
    wind,
    wave,
    isBehind,
    isLitBefore: isLit,
  });
  // The 9 repeats the shift in onNeck, and 48 is the height of grown eyes in face.ts. If either
  // changes there, this point drifts off the eyes.
  const eyes = around({ x: 3 * scale, y: -(9 + 48) * scale }, tilt);
  const onNeck = (drawing: string) =>
    drawing && place(`<g transform="translate(0 -9)">${drawing}</g>`, { ...neck, scale, turn: tilt });
  const fit = fitOf(face, frame);
  // SVG applies the right-hand step first, so the trunk is stretched upright and then leaned. The
  // neck is worked out in the same order, which keeps the head on its collar.
  const trunk = (drawing: string) => `<g transform="rotate(${lean.toFixed(2)}) scale(1 ${high})">${drawing}</g>`;
  const half = (face.lashes ? 8 : 10.4) * (0.6 + 0.4 * wide) * (0.7 + 0.3 * large);
  const nape = trunk(
    fill(`M${-half - 3} -108L${-half} -134H${half}L${half + 3} -108Q0 -98 ${-half - 3} -108Z`, face.skin) +
      fill(
        `M${-half} -134H${half}L${half + 1} -121Q${half * 0.3} -112 ${-half * 0.3} -113L${-half * 0.5} -104L${-half - 3} -106Z`,
        shade(face.skin, 0.2),
      ),
  );
  const dressed = trunk(
    fill(trunkOf(fit), face.dress === 'bare' ? face.skin : face.colour) +
      (isBehind ? line('M0 -104V8', shade(face.colour, 0.14), 1.4) : garment.front(fit)) +
      fill(darkOf(fit, isLit), '#170A2C', { opacity: 0.15 }),
  );
  const hem = hemOf(face, frame, stride, fit.waist, -26 * wind, isLit);
  const cape = capeOf(face, neck, frame, wind, wave);
  const body = { face, frame, hips, knees, feet, shoulders, elbows, hands, neck, wave, holds };
  const isBones = face.isBones && !face.isClad;
  // A fin outranks a wisp, and both do without legs and hem.
  const low = face.fin
    ? finned(body)
    : face.wisp
      ? smoking(body)
      : hem.behind + legIn(face, frame, stride, 0) + legIn(face, frame, stride, 1);
  /** What is behind the arm that is farther away, and before it. */
  const back = isBehind
    ? ''
    : furBehind(face, frame, wave) + cape + wingsBehind(face, neck, wave) + onNeck(head.behind);
  // From behind, a cape would cover the head, so the head is drawn once more on top of it.
  const front =
    low +
    nape +
    dressed +
    (face.fin || face.wisp ? '' : hem.before) +
    (isBehind ? '' : decked(face, frame)) +
    onNeck(head.on) +
    (isBehind ? cape + wingsBehind(face, neck, wave) + (cape ? onNeck(head.on) : '') : onNeck(head.before)) +
    scarfOf(face, neck, wind, wave);
  // Clothed bones go through the usual layers. Bare ones come before the ghost if somebody is
  // both, and a robot outranks either when the result is put together.
  const whole = isBones ? boned(body, onNeck(head.on)) : face.isGhost ? sheeted(body, mien) : undefined;
  const robot = isRiveted(face)
    ? riveted({ ...body, lean }, { mien, name, gaze: posture.gaze, eyes: posture.eyes, isBehind, tilt })
    : undefined;
  // Must keep the same shift and scale as stood, or things placed at the hands and eyes would miss
  // the drawing.
  const up = ({ x, y }: Spot) => ({ x: x * size, y: (y - ground) * size });
  const stood = (drawing: string) =>
    drawing && place(sheer(face, `<g transform="translate(0 ${-ground})">${drawing}</g>`), { scale: size });
  // The arm behind is drawn after the body when its hand reaches across, and before it otherwise.
  return {
    drawing: stood(
      robot
        ? (isRound ? '' : robot.behind) + robot.body + (isRound ? robot.behind : '') + robot.before
        : (whole ?? back + (isRound ? '' : arm(0)) + front + (isRound ? arm(0) : '') + arm(1)),
    ),
    /** Their arm behind, their body, and the arm before it: somebody else may be between these. */
    layers: () =>
      robot
        ? ([stood(robot.behind), stood(robot.body), stood(robot.before)] as const)
        : whole
          ? (['', stood(whole), ''] as const)
          : ([stood(arm(0)), stood(back + front), stood(arm(1))] as const),
    far: up(hands[0]!),
    near: up(hands[1]!),
    head: up({ x: neck.x + eyes.x, y: neck.y + eyes.y }),
  };
}
