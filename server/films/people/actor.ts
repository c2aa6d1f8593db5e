/*
 * Draws a whole jointed person as SVG text, from a Role that says how they look and a Pose that
 * says how their joints are turned. The outermost way in is performed: acted finds the pose
 * between two beats, actor turns its angles into joints, limbs and clothes, and headOf and maneOf
 * supply the head in larger units of their own. The places of hands and head come back with the
 * drawing. Limbs come in pairs, index 0 for the far, darker side and index 1 for the near one. No
 * state is kept here between calls; movement comes from the time, wind and wave passed in.
 */
import type { Face as Described } from '../../../art/heads/people';
import { light, shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { disc, done, fill, line, mix, rect, times } from '../kit';
import { figure, HANG, type Held, type Posture, STAND } from './figure';
import { type Bend, from as on, radians as rad, type Spot, taper } from './limbs';
import type { MienName } from './miens';
import { COWLS, HAIRDOS, HATS, type Hairdo } from './wardrobe';

/** Somebody who is seen whole, and does what the artist's people can't: each of their joints is told where it is. */

export interface Role {
  /** Who was described in a wish is drawn as that, and not by what follows. */
  described?: Described;
  skin: string;
  hair: string;
  hairdo: keyof typeof HAIRDOS;
  coat: string;
  legs: string;
  /**
   * A hex colour whose first digit is 0 to 5 is drawn as a high boot, others as a low shoe:
   * '#3A2A20' gives boots, '#C08040' shoes. With isArmoured it is a boot whatever the colour.
   */
  shoes: string;
  /** As long as a robe or a dress. */
  isLong: boolean;
  /** How far down their shins it comes. */
  hem?: number;
  isHer: boolean;
  isArmoured: boolean;
  hat?: keyof typeof HATS;
  hatTone?: string;
  cowl?: keyof typeof COWLS;
  cloak?: string;
  scarf?: string;
  beard?: string;
  eyes?: string;
  hasScar?: boolean;
  /** An elf's ears. */
  isPointed?: boolean;
  hasTusks?: boolean;
}

export type { Bend, Held };
export { taper };
export type Face = MienName;
export interface Pose extends Posture {
  /** Of this colour, where others have legs. */
  tail?: string;
}

const INK = '#2A1E2C';

/** The hair that hangs behind a head, and behind whatever is below it. */
function maneOf({ hair, hairdo, cowl }: Role, { nod = 0, wind = 0, wave = 0, isBehind }: Pose = {}) {
  // A wind of 1 turns the hair by 66 degrees, and by 7 more or less as wave goes round. Both parts
  // are multiplied by wind, so in still air the hair hangs quiet.
  const blown = (drawing: string, by = 1) =>
    place(drawing, { turn: (66 * wind + 7 * wind * Math.sin(wave * 6.283)) * by });
  // From behind, headOf draws the hair itself, over the skull, so nothing hangs here. The turn by
  // nod has to be the one headOf uses, or the mane would come off the head.
  return cowl || isBehind ? '' : place(HAIRDOS[hairdo].back({ hair, blown, wind, wave }), { turn: nod });
}

/** 0, 0 is between the eyes; 100 units are as high as half of it. */
export function headOf(role: Role, { nod = 0, gaze = 0, face = 'calm', isBehind, wind = 0 }: Pose = {}) {
  const { skin, hair, hairdo, hat, hatTone, cowl, coat, beard, isHer, eyes = INK, hasScar, isPointed, hasTusks } = role;
  const { front, behind }: Hairdo = HAIRDOS[hairdo];
  // The skull's outline stays still and only the features slide, 24 units for a gaze of 1, which
  // looks like a turned head. The nose moves 1.3 times as far.
  const g = gaze * 24;
  const isShut = /laugh|cheer|shut|squeeze/.test(face);
  const isWide = /fear|shout/.test(face);
  const eye = (side: number) => {
    const x = side * 35 + g;
    return isShut
      ? line(
          face === 'squeeze'
            ? `M${x - side * 15} -9L${x + side * 11} 3L${x - side * 15} 14`
            : face === 'shut'
              ? `M${x - 15} 3Q${x} 14 ${x + 15} 3`
              : `M${x - 15} 8Q${x} -12 ${x + 15} 8`,
          INK,
          7,
        )
      : disc(x, 2, isWide ? 17 : 14, '#FFFFFF', isWide ? 19 : 15) +
          disc(x + gaze * 3, 2, isWide ? 7 : 9, eyes, isWide ? 8 : 12) +
          disc(x + 3 + gaze * 3, -3, 3, '#FFFFFF');
  };
  // How far the inner end of a brow sinks, as y grows downwards; the outer end rises by 0.4 of it.
  // Angry, at 12, runs from -17 inside to -33.8 outside, and fear, at -12, from -41 to -24.2.
  // Faces not named here keep level brows.
  const brow = { angry: 12, shout: 12, fear: -12, squeeze: 8, smirk: 5 }[face as string] ?? 0;
  const brows = [-1, 1]
    .map(side =>
      line(
        `M${g + side * 18} ${-29 + brow}Q${g + side * 36} ${-40 - (isWide && brow < 0 ? 8 : 0)} ${g + side * 52} ${-29 - brow * 0.4}`,
        INK,
        isHer ? 6 : 8,
        { opacity: 0.85 },
      ),
    )
    .join('');
  const open = (wide: number, high: number) =>
    fill(
      `M${g - wide} 48Q${g} 42 ${g + wide} 48Q${g + wide} ${48 + high} ${g} ${50 + high}Q${g - wide} ${48 + high} ${g - wide} 48Z`,
      '#7A2436',
    ) +
    fill(`M${g - wide + 4} 48Q${g} 43 ${g + wide - 4} 48L${g + wide - 8} 57Q${g} 54 ${g - wide + 8} 57Z`, '#FFFFFF') +
    disc(g, 44 + high * 0.86, wide * 0.55, '#E8707A', high * 0.17);
  const mouth =
    face === 'cheer' || face === 'laugh'
      ? open(30, 36)
      : face === 'shout'
        ? open(26, 34)
        : face === 'fear'
          ? disc(g, 64, 13, '#7A2436', 16)
          : line(
              face === 'glad'
                ? `M${g - 24} 56Q${g} 78 ${g + 24} 56`
                : face === 'smirk'
                  ? `M${g - 14} 64Q${g + 8} 66 ${g + 24} 52`
                  : face === 'squeeze'
                    ? `M${g - 20} 66q7 -10 14 0q7 10 14 0q7 -10 14 0`
                    : face === 'angry'
                      ? `M${g - 20} 66Q${g} 54 ${g + 20} 66`
                      : `M${g - 15} 62Q${g} 66 ${g + 15} 62`,
              '#9A3E48',
              7,
            );
  // Later shapes cover earlier ones, so the mouth has to follow the beard or it would vanish
  // beneath it. The beard's upper corners stay at the jaw, while its tip goes 0.6 of the way with
  // the gaze.
  const features = isBehind
    ? ''
    : disc(g - 52, 40, 17, '#E8707A', 11, { opacity: 0.35 }) +
      disc(g + 52, 40, 17, '#E8707A', 11, { opacity: 0.35 }) +
      eye(-1) +
      eye(1) +
      brows +
      line(`M${g * 1.3} 14Q${g * 1.3 + 8} 30 ${g * 1.3 - 4} 32`, shade(skin, 0.35), 5) +
      (beard
        ? fill(
            `M-86 14Q-76 40 -40 36Q${g} 26 40 36Q76 40 86 14Q92 100 ${g * 0.6 + 30} 148Q${g * 0.6} 176 ${g * 0.6 - 30} 148Q-92 100 -86 14Z`,
            beard,
          ) + fill(`M${g - 40} 44Q${g} 30 ${g + 40} 44Q${g} 56 ${g - 40} 44Z`, shade(beard, 0.15))
        : '') +
      mouth +
      (hasTusks
        ? fill(`M${g - 24} 62L${g - 19} 40L${g - 12} 62ZM${g + 24} 62L${g + 19} 40L${g + 12} 62Z`, '#FFF8E4')
        : '') +
      (hasScar ? line(`M${g + 46} -40L${g + 26} 34`, '#B0485A', 7) : '');
  const ears = isPointed
    ? fill('M-80 -6L-146 -40L-82 30ZM80 -6L146 -40L82 30Z', skin)
    : disc(-86, 8, 15, skin, 22) + disc(86, 8, 15, skin, 22);
  return place(
    ears +
      fill('M-86 -30Q-86 -110 0 -110Q86 -110 86 -30Q88 50 44 88Q0 116 -44 88Q-88 50 -86 -30Z', isBehind ? hair : skin) +
      features +
      (cowl ? COWLS[cowl](coat, isBehind ? coat : 'none') : isBehind ? behind(hair) : front(hair, wind)) +
      (hat ? HATS[hat](hatTone ?? shade(coat, 0.2)) : ''),
    { turn: nod },
  );
}

export interface Played {
  drawing: string;
  /** Their hands and their head, as they are drawn. */
  far: Spot;
  near: Spot;
  head: Spot;
  /** Of whoever was described: the arm behind their body, the body, and the arm before it. */
  layers?: () => readonly [behind: string, body: string, before: string];
}

/** How high above the ground their hip is. */
export const hipOf = (legs: readonly [Bend, Bend] = STAND) =>
  Math.max(...legs.map(([thigh, shin]) => 80 * Math.cos(rad(thigh)) + 74 * Math.cos(rad(shin)))) + 12;
/** Legs of somebody who goes down to what lies on the ground. */
export const crouched = (part = 1): readonly [Bend, Bend] => [
  [mix(7, 82, part), mix(3, -34, part)],
  [mix(-7, 50, part), mix(-3, -62, part)],
];

/** Some 410 high, on their feet at 0, 0, turned a little to the right. */
export function actor(role: Role, pose: Pose = {}): Played {
  if (role.described) return figure(role.described, pose);
  const { skin, coat, legs, shoes, isLong, isHer, isArmoured, cloak, scarf, hem: long = 0.62 } = role;
  const { lean = 0, arms = HANG, legs: bent = STAND, holds = [], wind = 0, wave = 0, isAloft, isBehind, tail } = pose;
  const hips: readonly Spot[] = [
    { x: 15, y: 0 },
    { x: -15, y: 0 },
  ];
  // Angles are degrees from straight down, and a shin's is not added to its thigh's: both at 20
  // make a straight leg. The lengths 80 and 74 are also written in hipOf; changed in one place
  // only, the feet would no longer meet the ground.
  const knees = hips.map((hip, i) => on(hip, bent[i]![0], 80));
  const feet = knees.map((knee, i) => on(knee, bent[i]![1], 74));
  // The leg that reaches lower decides, so the other foot may hang in the air. Two straight legs
  // give 80 + 74 + 12 = 166, where 12 is the depth of the shoe below the ankle. Aloft, the hips
  // themselves stay on 0, 0.
  const ground = isAloft ? 0 : hipOf(bent);
  // A shoe stays level until the shin tilts beyond 14 degrees, then tips by three quarters of that
  // angle. When both shins are nearly upright and spread, as in crouched(0) with 3 and -3, the
  // near shoe is mirrored so that the toes point outwards.
  const leg = (i: number) => {
    const tone = i ? legs : shade(legs, 0.22);
    const [turn] = [bent[i]![1]];
    return (
      fill(taper(hips[i]!, knees[i]!, 25, 18), tone) +
      fill(taper(knees[i]!, feet[i]!, 18, 12), tone) +
      place(
        isArmoured || /#[0-5]/.test(shoes)
          ? fill('M-15 -34H13L16 -12Q38 -6 40 12H-17Z', i ? shoes : shade(shoes, 0.2))
          : fill('M-14 -14H11Q36 -6 38 12H-16Z', i ? shoes : shade(shoes, 0.2)),
        {
          ...feet[i]!,
          turn: Math.abs(turn) > 14 ? -turn * 0.75 : 0,
          flip: !isAloft && i === 1 && turn < -2 && turn > -12 && bent[0]![1] > 2 && bent[0]![1] < 12,
        },
      )
    );
  };
  // A tail is bent by the near leg's angles alone and is drawn in place of both legs, though the
  // height of the hip still comes from the two of them.
  const [hip, knee, fin] = [{ x: 0, y: 0 }, knees[1]!, feet[1]!];
  const fish = tail
    ? place(
        fill('M0 -10Q-30 30 -76 66Q-30 74 0 48Q30 74 76 66Q30 30 0 -10Z', shade(tail, 0.12)) +
          line('M0 0L-48 58M0 0L48 58', tail, 6),
        { ...fin, turn: -bent[1]![1] },
      ) +
      fill(taper(hip, knee, 33, 22), tail) +
      fill(taper(knee, fin, 22, 10), tail) +
      times(4, i => {
        const at = { x: hip.x + ((knee.x - hip.x) * (i + 0.7)) / 4, y: hip.y + ((knee.y - hip.y) * (i + 0.7)) / 4 };
        return line(
          `M${at.x - 20 + i * 3} ${at.y}q${10 - i} 12 ${20 - i * 3} 0q${10 - i} 12 ${20 - i * 3} 0`,
          shade(tail, 0.2),
          4,
        );
      })
    : '';
  // Turns a point of the upper body about the hip. It must agree with the turn the trunk is drawn
  // with, or shoulders and neck would leave it. A lean of 90 takes the neck from 0, -112 to 112,
  // 0.
  const turned = ({ x, y }: Spot): Spot => {
    const a = rad(lean);
    return { x: x * Math.cos(a) - y * Math.sin(a), y: x * Math.sin(a) + y * Math.cos(a) };
  };
  const shoulders = [turned({ x: 34, y: -98 }), turned({ x: -36, y: -98 })];
  // Only the shoulders follow the lean: the arms' own angles are again from straight down, so the
  // arms of somebody who bows still hang.
  const elbows = shoulders.map((one, i) => on(one, arms[i]![0], 60));
  const wrists = elbows.map((one, i) => on(one, arms[i]![1], 54));
  const hands = elbows.map((one, i) => on(one, arms[i]![1], 66));
  const sleeve = (i: number) => {
    const tone = i ? shade(coat, 0.07) : shade(coat, 0.24);
    const held = holds[i];
    return (
      (held ? place(held.drawing, { ...hands[i]!, turn: held.turn }) : '') +
      fill(taper(elbows[i]!, hands[i]!, 11, 10), skin) +
      disc(hands[i]!.x, hands[i]!.y, 14, i ? skin : shade(skin, 0.12)) +
      fill(taper(shoulders[i]!, elbows[i]!, 20, 16), tone) +
      fill(taper(elbows[i]!, wrists[i]!, 16, 13), tone) +
      (isArmoured
        ? disc(shoulders[i]!.x, shoulders[i]!.y, 27, light(coat, 0.4)) +
          disc(shoulders[i]!.x + 4, shoulders[i]!.y + 5, 20, light(coat, 0.2))
        : '')
    );
  };
  const neck = turned({ x: 0, y: -112 });
  const head = turned({ x: 2, y: -172 });
  const flap = (i: number) => 12 * wind * Math.sin((wave + i * 0.17) * 6.283);
  const back = cloak
    ? place(
        fill(
          `M-38 -4Q${-60 - 90 * wind} 60 ${-62 - 190 * wind + flap(0)} ${230 - 150 * wind + flap(1)}Q${-10 - 130 * wind} ${262 - 110 * wind + flap(2)} ${62 - 130 * wind + flap(3)} ${236 - 70 * wind}Q${52 - 30 * wind} 80 38 -4Z`,
          cloak,
        ),
        neck,
      )
    : '';
  const waist = isHer ? 26 : 32;
  // The hem lies this share of the way from knee to foot, 0.62 unless the role says otherwise. The
  // skirt spans the outermost of both points and 30 more on either side, so it opens with the
  // stride.
  const hem = feet.map((foot, i) => ({ x: mix(knees[i]!.x, foot.x, long), y: mix(knees[i]!.y, foot.y, long) }));
  const skirt = isLong
    ? fill(
        `M${-waist} -14Q-44 30 ${Math.min(...hem.map(({ x }) => x)) - 30} ${Math.max(...hem.map(({ y }) => y))}Q0 ${Math.max(...hem.map(({ y }) => y)) + 14} ${Math.max(...hem.map(({ x }) => x)) + 30} ${Math.max(...hem.map(({ y }) => y))}Q44 30 ${waist} -14Z`,
        coat,
      ) +
      line(
        `M-4 10L${Math.min(...hem.map(({ x }) => x)) + 14} ${Math.max(...hem.map(({ y }) => y)) - 12}`,
        shade(coat, 0.25),
        5,
      )
    : '';
  const trunk = place(
    fill(
      `M-46 -104Q-30 -122 0 -122Q30 -122 46 -104Q44 -54 ${waist} -20L${waist + 4} 14H${-waist - 4}L${-waist} -20Q-44 -54 -46 -104Z`,
      coat,
    ) +
      fill(`M20 -120Q34 -116 46 -104Q44 -54 ${waist} -20L${waist + 4} 14H10Q26 -50 20 -120Z`, shade(coat, 0.18)) +
      (isArmoured
        ? fill('M-42 -104Q0 -126 42 -104Q40 -60 0 -40Q-40 -60 -42 -104Z', light(coat, 0.4)) +
          fill('M10 -116Q28 -112 42 -104Q40 -60 0 -40Q20 -70 10 -116Z', light(coat, 0.2))
        : '') +
      ((isLong && !isArmoured) || tail
        ? ''
        : rect(-waist - 3, -8, waist * 2 + 6, 13, shade(legs, 0.45), 4) + rect(-8, -10, 16, 17, '#E0B04A', 3)),
    { turn: lean },
  );
  // Brings the head's units down to the body's and gives it only 0.4 of the lean: bowing by 30
  // tilts the head by 12, before nod is added.
  const skull = { ...head, scale: 0.53, turn: lean * 0.4 };
  // The order is from back to front. A cloak lies under everything when they face us, and over the
  // trunk when they don't. The near arm comes last, to pass before body and scarf.
  const drawing = place(
    (isBehind ? '' : back) +
      place(maneOf(role, pose), skull) +
      sleeve(0) +
      (fish || leg(0) + leg(1)) +
      skirt +
      trunk +
      fill(taper(neck, head, 15, 15), shade(skin, 0.12)) +
      (isBehind ? back : '') +
      place(headOf(role, pose), skull) +
      (scarf
        ? line(`M${neck.x - 26} ${neck.y + 2}Q${neck.x} ${neck.y + 16} ${neck.x + 26} ${neck.y + 2}`, scarf, 21) +
          fill(
            `M${neck.x - 16} ${neck.y - 6}Q${neck.x - 70} ${neck.y + 20 - 40 * wind + flap(0)} ${neck.x - 60 - 90 * wind} ${neck.y + 90 - 100 * wind + flap(2)}L${neck.x - 34 - 90 * wind} ${neck.y + 104 - 90 * wind + flap(2)}Q${neck.x - 40} ${neck.y + 40 - 30 * wind + flap(1)} ${neck.x} ${neck.y + 10}Z`,
            scarf,
          )
        : '') +
      sleeve(1),
    { y: -ground },
  );
  const up = (spot: Spot) => ({ x: spot.x, y: spot.y - ground });
  return { drawing, far: up(hands[0]!), near: up(hands[1]!), head: up(head) };
}

/** How legs are in a step, from 0 to 1: each swings forward with its knee bent. */
export function stride(step: number, wide = 28): readonly [Bend, Bend] {
  // A leg swings forward while the cosine is positive, and only then does its knee fold. At step 0
  // with wide 28 the far leg has its thigh at 7 and its shin at -48; the near one, half a step on,
  // is at 7 and -6.
  const one = (ahead: number): Bend => {
    const a = (step + ahead) * Math.PI * 2;
    const thigh = wide * Math.sin(a);
    return [thigh + wide * 0.25, thigh - 6 - wide * 1.5 * Math.max(0, Math.cos(a))];
  };
  return [one(0), one(0.5)];
}
/** Their arms go against it. */
export const swung = (step: number, wide = 28): readonly [Bend, Bend] => {
  // The far arm gets -a where the far leg gets the sine itself, hence the opposite swing. Forearms
  // stay 0.9 of wide ahead: at step 0.25 the far arm is at -28 and -2.8, the near one at 28 and
  // 53.2.
  const a = wide * Math.sin(step * Math.PI * 2);
  return [
    [-a, -a + wide * 0.9],
    [a, a + wide * 0.9],
  ];
};

/** A shadow on which they stand. */
export const under = (x: number, y: number, wide = 70, opacity = 0.32) =>
  disc(x, y, wide, '#0A0814', wide * 0.13, { opacity });

/** In a hand, pointing up from it. */
export const sword = (tone = '#EAF1F8', long = 190, grip = '#6A3E24') =>
  fill(`M-8 -16H8V${-long}L0 ${-long - 20}L-8 ${-long}Z`, tone) +
  fill(`M0 -16H8V${-long}L0 ${-long - 20}Z`, shade(tone, 0.25)) +
  rect(-27, -24, 54, 11, '#E0AE3E', 5) +
  rect(-6, -16, 12, 42, grip, 4) +
  disc(0, 30, 9, '#E0AE3E');
export const katana = (tone = '#EAF1F8') =>
  fill('M-6 -14Q-2 -120 14 -206L22 -196Q12 -110 7 -14Z', tone) +
  line('M4 -20Q6 -120 18 -196', '#A8B8CC', 3) +
  disc(0, -14, 17, '#D8A83E', 6) +
  rect(-6, -12, 12, 48, '#2A2438', 4) +
  times(3, i => line(`M-5 ${-4 + i * 13}L5 ${4 + i * 13}`, '#D8CCE0', 3));

/** How somebody is at a moment: between two of them they move. */
export interface Beat extends Omit<Pose, 'holds'> {
  /**
   * In the unit of the time given to acted; beats have to be listed in rising order of it.
   */
  at: number;
  /**
   * Left out, it means 0 and not the place of the beat before: whoever has walked to 300 needs it
   * in the later beats too, or drifts back.
   */
  x?: number;
  y?: number;
  /** Around their middle, as in a somersault. */
  spin?: number;
  /** How what they hold is turned. */
  held?: readonly [number, number];
}

const bent = (a: readonly [Bend, Bend], b: readonly [Bend, Bend], part: number): readonly [Bend, Bend] => [
  [mix(a[0][0], b[0][0], part), mix(a[0][1], b[0][1], part)],
  [mix(a[1][0], b[1][0], part), mix(a[1][1], b[1][1], part)],
];

export function acted(beats: readonly Beat[], time: number) {
  // Finds the first beat later than time, or the last one when none is left. With beats at 0, 1
  // and 2, time 0.5 gives index 1 and time 5 gives index 2. Before the first beat both ends are
  // that beat, and its pose is held. The list must not be empty.
  const next = Math.max(1, beats.findIndex(({ at }) => at > time) + 1 || beats.length) - 1;
  const [a, b] = [beats[Math.max(0, next - 1)]!, beats[next]!];
  const part = a === b ? 1 : done(time, a.at, b.at);
  const number = (key: 'x' | 'y' | 'spin' | 'lean' | 'nod' | 'gaze') => mix(a[key] ?? 0, b[key] ?? 0, part);
  // A face can't be mixed, so it changes once more than half of the way is done. Arms and legs
  // that a beat leaves out are those of HANG and STAND.
  return {
    x: number('x'),
    y: number('y'),
    spin: number('spin'),
    held: [mix(a.held?.[0] ?? 0, b.held?.[0] ?? 0, part), mix(a.held?.[1] ?? 0, b.held?.[1] ?? 0, part)] as const,
    pose: {
      lean: number('lean'),
      nod: number('nod'),
      gaze: number('gaze'),
      face: (part > 0.5 ? b : a).face,
      arms: bent(a.arms ?? HANG, b.arms ?? HANG, part),
      legs: bent(a.legs ?? STAND, b.legs ?? STAND, part),
    } satisfies Pose,
  };
}

/** Them, where they are then, with something in their hands. */
export function performed(
  role: Role,
  beats: readonly Beat[],
  time: number,
  {
    items = [],
    wind = 0,
    wave = 0,
    scale = 1,
    flip = false,
    isBehind = false,
    tail,
  }: {
    items?: readonly [string | undefined, string | undefined] | readonly [];
    wind?: number;
    wave?: number;
    scale?: number;
    flip?: boolean;
    isBehind?: boolean;
    tail?: string;
  } = {},
) {
  const { x, y, spin, held, pose } = acted(beats, time);
  const one = actor(role, {
    ...pose,
    isBehind,
    tail,
    wind,
    wave,
    holds: [0, 1].map(i => (items[i] ? { drawing: items[i]!, turn: held[i]! } : undefined)) as [
      Held | undefined,
      Held | undefined,
    ],
  });
  // Takes a spot the way the drawing goes: with x 100, scale 2 and flip, a hand at 30 comes to 100
  // - 60 = 40. The drawing itself is first lowered by 200 and then raised by 200 * scale, so that
  // spin turns it around its middle while the unspun feet still land on x, y.
  const at = (spot: Spot) => ({ x: x + spot.x * scale * (flip ? -1 : 1), y: y + spot.y * scale });
  return {
    drawing: place(place(one.drawing, { y: 200 }), { x, y: y - 200 * scale, turn: spin, scale, flip }),
    near: at(one.near),
    far: at(one.far),
    head: at(one.head),
  };
}

/** One tongue of fire with its foot on 0, 0 and 220 high, that flickers in its own time. */
export const flame = (time: number, ahead = 0) => {
  // Six flickers in one unit of time; ahead shifts the phase, so 0.5 makes a neighbour lean the
  // other way. The middle tongue leans 0.6 as far and the core not at all.
  const lean = 12 * Math.sin((time * 6 + ahead) * 6.283);
  return (
    fill(
      `M-46 0Q-78 -66 -30 -128Q-30 -92 -10 -96Q-18 -160 ${24 + lean} -222Q24 -156 50 -116Q58 -132 56 -150Q86 -70 46 0Z`,
      '#E8501E',
    ) +
    fill(`M-32 0Q-54 -50 -16 -96Q-12 -74 0 -76Q0 -124 ${22 + lean * 0.6} -160Q22 -110 38 -80Q54 -40 32 0Z`, '#FF9A2E') +
    fill(`M-18 0Q-28 -34 2 -86Q28 -36 18 0Z`, '#FFE88A')
  );
};
