import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line, mix } from './kit';
import { headAside, type Mien, type One } from './pair';

/** People as a whole, from the side: they walk, run, bow, and have their hands where the picture needs them. */

export type Spot = readonly [x: number, y: number];

export interface Whole extends One {
  isChild?: boolean;
  hat?: 'cap' | 'fedora' | 'hood';
  /** What they wear falls to their knees, or flares, or ends at their hips. */
  cut?: 'coat' | 'dress' | 'jacket';
  legs?: string;
  /** Up to their knees, in this colour. */
  boots?: string;
}

interface Stance {
  x: number;
  /** Where their feet are. */
  y: number;
  /** As tall as a grown person is there. */
  high: number;
  /** They look to the left. */
  flip?: boolean;
  /** Of the back, forwards, in degrees. */
  lean?: number;
  /** How many steps they have made, and how wide these are, in degrees. */
  step?: number;
  stride?: number;
  /** They sit on something as high as their knees. */
  sits?: boolean;
  /** Where their nearer hand is in the picture, and the other one; arms hang without it. */
  hand?: Spot;
  far?: Spot;
  mien?: Mien;
}

/** The bones of a grown person of 1250: from the hip to the knee, the ankle, the shoulder, and on to the hand. */
const [THIGH, SHIN, BACK, UPPER, LOWER] = [272, 262, 352, 186, 188];
const rad = (degrees: number) => (degrees * Math.PI) / 180;
const along = ([x, y]: Spot, degrees: number, long: number): Spot => [
  x + long * Math.sin(rad(degrees)),
  y + long * Math.cos(rad(degrees)),
];

/** An elbow is below and behind the way from the shoulder to the hand. */
function bent(from: Spot, to: Spot): readonly [Spot, Spot] {
  const way = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const far = Math.max(40, Math.min(UPPER + LOWER - 2, Math.hypot(to[0] - from[0], to[1] - from[1])));
  const bend = Math.acos((UPPER ** 2 + far ** 2 - LOWER ** 2) / (2 * UPPER * far));
  return [
    [from[0] + UPPER * Math.cos(way + bend), from[1] + UPPER * Math.sin(way + bend)],
    [from[0] + far * Math.cos(way), from[1] + far * Math.sin(way)],
  ];
}

const HATS = {
  cap: (tone: string) =>
    fill('M-110 -50Q-128 -146 -20 -158Q92 -160 96 -66Q0 -92 -110 -50Z', tone) +
    fill('M-112 -46Q0 -92 97 -62L98 -88Q0 -116 -116 -72Z', '#E0B04A') +
    fill('M70 -74Q132 -74 142 -44Q104 -48 72 -54Z', '#14121E') +
    disc(64, -98, 12, '#F4D878'),
  fedora: (tone: string) =>
    fill('M-96 -72Q-104 -172 -40 -178Q0 -164 34 -180Q92 -176 92 -74Z', tone) +
    fill('M-97 -82Q0 -112 92 -82V-106Q0 -134 -99 -106Z', '#000000', { opacity: 0.4 }) +
    fill('M-168 -58Q-20 -118 156 -62Q120 -42 0 -60Q-120 -42 -168 -58Z', tone),
  hood: (tone: string) =>
    fill('M-66 130Q-142 60 -128 -50Q-112 -152 -4 -152Q86 -146 92 -66Q56 -96 30 -54Q6 0 18 74Q-6 120 -66 130Z', tone) +
    fill('M92 -66Q56 -96 30 -54Q6 0 18 74L2 92Q-20 0 16 -66Q46 -112 92 -66Z', '#150E28', { opacity: 0.22 }),
};

const skirtOf = (cut: Whole['cut'], back: number, front: number) =>
  cut === 'dress'
    ? `M-84 -60Q-110 60 ${back - 40} 300Q0 330 ${front + 40} 300Q110 60 86 -60Z`
    : cut === 'coat'
      ? `M-112 -60L${back - 16} 262Q0 284 ${front + 16} 262L108 -60Z`
      : 'M-112 -30L-116 44Q0 60 112 44L108 -30Z';

/** Somebody, but for their nearer arm: what they hold is drawn between the two. */
export function folk(
  who: Whole,
  { x, y, high, flip, lean = 0, step = 0, stride = 0, sits, hand, far, mien = {} }: Stance,
) {
  const { skin, coat, isMan, isChild, hat, cut = 'jacket', legs = '#2E3048', boots } = who;
  const tall = isChild ? 0.62 : 1;
  const scale = (high / 1250) * tall;
  const way = flip ? -1 : 1;
  const inside = ([px, py]: Spot): Spot => [((px - x) / scale) * way, (py - y) / scale];
  const outside = ([px, py]: Spot): Spot => [x + px * scale * way, y + py * scale];
  const leg = (ahead: number) => {
    const turn = 2 * Math.PI * (step + ahead);
    const thigh = sits ? 76 + 5 * ahead : stride * Math.sin(turn) + stride * 0.12;
    const shin = sits ? 6 : thigh - stride * 1.25 * Math.max(0, Math.cos(turn)) - stride * 0.1;
    const knee = along([ahead ? 16 : -16, 0], thigh, THIGH);
    return { knee, ankle: along(knee, shin, SHIN), shin };
  };
  const [near, other] = [leg(0), leg(0.5)];
  const hip: Spot = [0, -Math.max(near.ankle[1], other.ankle[1]) - 32];
  const shoulder: Spot = [
    hip[0] + BACK * Math.sin(rad(lean)) - 8 * Math.cos(rad(lean)),
    hip[1] - BACK * Math.cos(rad(lean)),
  ];
  const limb = ({ knee, ankle, shin }: typeof near, isFar: boolean) => {
    const tone = cut === 'dress' ? skin : legs;
    return place(
      line(`M${isFar ? 16 : -16} 0L${knee[0]} ${knee[1]}`, tone, cut === 'dress' ? 66 : 92) +
        line(`M${knee[0]} ${knee[1]}L${ankle[0]} ${ankle[1]}`, tone, cut === 'dress' ? 48 : 72) +
        (isFar
          ? line(`M16 0L${knee[0]} ${knee[1]}L${ankle[0]} ${ankle[1]}`, '#120C26', cut === 'dress' ? 50 : 74, {
              opacity: 0.25,
            })
          : '') +
        (boots
          ? line(`M${mix(knee[0], ankle[0], 0.25)} ${mix(knee[1], ankle[1], 0.25)}L${ankle[0]} ${ankle[1]}`, boots, 84)
          : '') +
        place(fill('M-40 -26H24Q34 -4 70 6Q84 16 80 32H-42Z', boots ?? (isMan ? '#1E1A26' : '#3A2430')), {
          x: ankle[0],
          y: ankle[1],
          turn: -shin * 0.7,
        }),
      { x: hip[0], y: hip[1] },
    );
  };
  const armTo = (target: Spot | undefined, ahead: number) => {
    const swing = -stride * 0.85 * Math.sin(2 * Math.PI * (step + ahead)) + lean * 0.3;
    const hanging = along(shoulder, swing, stride > 34 ? 290 : 358);
    return bent(shoulder, target ? inside(target) : hanging);
  };
  const sleeve = ([elbow, end]: readonly [Spot, Spot], isFar: boolean) => {
    const d = `M${shoulder[0]} ${shoulder[1]}L${elbow[0]} ${elbow[1]}L${mix(elbow[0], end[0], 0.82)} ${mix(elbow[1], end[1], 0.82)}`;
    const turn = (Math.atan2(end[1] - elbow[1], end[0] - elbow[0]) * 180) / Math.PI;
    return (
      place(
        disc(0, 0, 33, skin, 26) +
          line('M10 -14Q22 -32 34 -26', skin, 17) +
          line('M-12 24Q8 32 26 14', '#5A2E3A', 4, { opacity: 0.3 }),
        { x: end[0], y: end[1], turn },
      ) +
      line(d, '#150E28', 79, { opacity: 0.2 }) +
      line(d, coat, 70) +
      (isFar ? line(d, '#120C26', 70, { opacity: 0.28 }) : '')
    );
  };
  const nearArm = armTo(hand, 0);
  const farArm = armTo(far, 0.5);
  const size = isChild ? 1.42 : 1;
  const knees = [near.knee[0], other.knee[0]];
  const skirt = skirtOf(cut, -112 + 0.9 * Math.min(0, ...knees), 108 + 0.9 * Math.max(0, ...knees));
  const chest = isMan
    ? 'M-34 -420Q-124 -400 -130 -280Q-132 -110 -112 20H108Q122 -130 112 -262Q104 -388 44 -420Z'
    : 'M-34 -416Q-106 -394 -108 -280Q-102 -170 -84 -110Q-104 -40 -108 20H106Q106 -40 84 -110Q120 -190 106 -280Q98 -388 40 -416Z';
  const head =
    fill('M-56 40L30 70Q26 110 48 148Q0 190 -62 142Z', skin) +
    fill('M-20 66L30 70Q26 96 34 116Q4 104 -20 66Z', '#5A2E4A', { opacity: 0.25 }) +
    place(
      headAside(hat === 'hood' ? { ...who, isLong: false } : who, { ...mien, nod: 0 }) +
        (hat ? HATS[hat](hat === 'hood' ? coat : '#2A3050') : ''),
      {
        turn: mien.nod ?? 0,
      },
    );
  const trunk = place(
    place(head, { x: 8, y: -452 - 98 * size, scale: size }) +
      fill(chest, coat) +
      fill('M-34 -420Q-124 -400 -130 -280Q-132 -110 -112 20H-50Q-84 -160 -74 -330Z', '#150E28', { opacity: 0.18 }) +
      line('M40 -408Q66 -200 56 10', '#150E28', 6, { opacity: 0.25 }),
    { x: hip[0], y: hip[1], turn: lean },
  );
  const put = (drawing: string) => place(drawing, { x, y, scale, flip });
  return {
    body: put(
      sleeve(farArm, true) +
        limb(other, true) +
        limb(near, false) +
        place(
          fill(skirt, coat) +
            line(`M56 0L${56 + 0.5 * Math.max(0, ...knees)} ${cut === 'jacket' ? 44 : 260}`, '#150E28', 6, {
              opacity: 0.25,
            }),
          {
            x: hip[0],
            y: hip[1],
          },
        ) +
        trunk,
    ),
    arm: put(sleeve(nearArm, false)),
    hand: outside(nearArm[1]),
    far: outside(farArm[1]),
  };
}

/** Open, or as it is carried; its handle is on 0, 0, and it is some 340 high. */
export function umbrella(tone: string, open = 1, drops = 0) {
  const [wide, edge, dip] = [mix(20, 210, open), mix(-60, -196, open), mix(4, 20, open)];
  const rim = Array.from({ length: 6 }, (_, i) => {
    const [a, b] = [wide - (i * wide) / 3, wide - ((i + 1) * wide) / 3];
    return `Q${(a + b) / 2} ${edge - dip} ${b} ${edge}`;
  }).join('');
  const top = -314;
  return (
    line(`M0 ${top - 18}V24Q0 50 -22 50Q-40 48 -38 30`, '#8A5A3A', 9) +
    fill(
      `M${-wide} ${edge}Q${-wide * 0.92} ${mix(top + 60, top, open)} 0 ${top}Q${wide * 0.92} ${mix(top + 60, top, open)} ${wide} ${edge}${rim}Z`,
      tone,
    ) +
    fill(
      `M${wide / 3} ${edge}Q${wide * 0.36} ${top + 40} 0 ${top}Q${wide * 0.92} ${mix(top + 60, top, open)} ${wide} ${edge}Q${wide * 0.83} ${edge - dip} ${wide * 0.667} ${edge}Q${wide * 0.5} ${edge - dip} ${wide / 3} ${edge}Z`,
      '#150E28',
      { opacity: 0.2 },
    ) +
    line(
      `M${-wide / 3} ${edge}Q${-wide * 0.34} ${top + 40} 0 ${top}Q${wide * 0.34} ${top + 40} ${wide / 3} ${edge}`,
      '#150E28',
      4,
      { opacity: 0.35 },
    ) +
    (drops > 0 && open > 0.9
      ? Array.from({ length: 7 }, (_, i) => {
          const own = (drops * 6 + i * 0.37) % 1;
          return disc(-180 + i * 60, -250 - 56 * Math.sin((i / 6) * Math.PI) - 26 * own, 5 * (1 - own), '#FFFFFF');
        }).join('')
      : '')
  );
}

const SOMEBODY =
  /\b(?:somebody|someone|man|woman|girl|boy|guy|lady|child|kid|staff|master|detective|inspector|friend|boyfriend|girlfriend|lady|prince|princess|boss|stranger|officer|lover|conductor|grand\w+)\b/;

/** Who does it: the last "he" or "she" before it, or whomever its sentence begins with. */
export function doerOf(told: string, deed: RegExp) {
  const sentence = told.split(/[.;!]/).find(one => deed.test(one)) ?? '';
  const before = sentence.slice(0, sentence.search(deed));
  const [last = ''] = before.trimEnd().split(' ').slice(-1);
  // "And a girl runs": that is she, and not who was told of first.
  return SOMEBODY.test(last) ? last : (before.match(/\b(?:he|she)\b/g)?.at(-1) ?? SOMEBODY.exec(before)?.[0] ?? '');
}
