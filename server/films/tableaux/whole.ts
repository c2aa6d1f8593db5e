import { type Spine, stroke } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { disc, fill, kneeOf, line, mix, type Point, times } from './kit';
import { headAside, headBehind, headOn, iceCrown, locks, type Mien, type One } from './pair';

/** Somebody from head to foot, whose hands and feet are where a tableau wants them. They stand on 0, 0, 1000 tall. */

export interface Pose extends Mien {
  /** From the side they look to the right. */
  view?: 'aside' | 'front' | 'behind';
  garb?: 'casual' | 'suit' | 'gown' | 'dress' | 'uniform' | 'robe' | 'jersey' | 'tutu' | 'coat';
  /** First the hand that is farther away, or on the left of the picture; without a place it hangs. */
  hands?: readonly [Point | undefined, Point | undefined];
  /** In the same order. */
  feet?: readonly [Point, Point];
  /** How far their hips are from where they have them standing. */
  hips?: Point;
  /** Degrees, forward or to the right. */
  lean?: number;
  /** What is in each hand, around 0, 0. */
  holds?: readonly [string | undefined, string | undefined];
  /** Their arms are crossed. */
  isFolded?: boolean;
  /** Of somebody with their back to us: their hands are behind it. */
  isHiding?: boolean;
  /** From the front: a leg that is lifted points to the side. */
  isTurnedOut?: boolean;
  /** How far a skirt swings. */
  swing?: number;
  /** How far a dress or a coat is carried back and ahead by the knees of somebody who walks or runs. */
  hem?: readonly [number, number];
  legs?: string;
  /** Up to the calves, in this colour. */
  boots?: string;
  /** Drawn for a head from the side, 0, 0 between the ears. */
  hat?: string;
  /** With the large head of a child: how small they are is told by their place. */
  isChild?: boolean;
}

const [HIP, HEAD] = [-500, 0.74];
/** Half a leg and half an arm: what is nearly stretched is stretched, or people stand there with bent knees. */
const [LEG, ARM] = [
  [233.5, 238],
  [145, 152],
] as const;
const halfOf = ([ax, ay]: Point, [x, y]: Point, [least, most]: readonly [number, number]) =>
  Math.min(most, Math.max(least, Math.hypot(x - ax, y - ay) / 2 + 0.4));
const SHADE = '#120C26';

export const turnedBy = (degrees: number) => {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return ([x, y]: Point): Point => [x * cos - y * sin, x * sin + y * cos];
};
const reached = ([ax, ay]: Point, [x, y]: Point, most: number): Point => {
  const part = Math.min(1, most / (Math.hypot(x - ax, y - ay) || 1));
  return [ax + (x - ax) * part, ay + (y - ay) * part];
};

const headSize = ({ isChild }: Pose) => HEAD * (isChild ? 1.42 : 1);

/** Where the middle of their head is. */
export function headOf({ hips: [x, y] = [0, 0], lean = 0, view = 'aside', isChild }: Pose): Point {
  const [hx, hy] = turnedBy(lean)([view === 'aside' ? 10 : 0, isChild ? -434 : -404]);
  return [x + hx, HIP + y + hy];
}

/** A hand at the end of an arm that comes from there. */
function hand([ex, ey]: Point, [x, y]: Point, skin: string, held?: string) {
  const turn = (Math.atan2(y - ey, x - ex) * 180) / Math.PI;
  const isLeft = Math.abs(turn) > 90;
  const at = { x, y, turn: isLeft ? turn - 180 : turn, flip: isLeft };
  return held === undefined
    ? place(
        line('M8 -9Q20 -24 35 -22', skin, 13) +
          fill('M-8 -14Q16 -21 36 -16Q60 -14 63 -6Q65 1 57 3Q62 9 50 13Q28 19 -8 14Z', skin) +
          line('M38 -6L57 -5M36 4L53 4', SHADE, 2.5, { opacity: 0.3 }),
        at,
      )
    : place(fill('M-8 -14H10V14H-8Z', skin), at) +
        place(held, { x: x + 14 * Math.cos((turn * Math.PI) / 180), y: y + 14 * Math.sin((turn * Math.PI) / 180) }) +
        place(
          fill('M-4 -17Q20 -25 36 -16Q44 0 34 15Q16 23 -4 16Z', skin) +
            line('M22 -15Q30 -12 30 -6M22 -4Q32 -2 31 4M21 7Q29 9 27 14', SHADE, 2.5, { opacity: 0.3 }),
          at,
        );
}

const limb = (spine: Spine, tone: string, opacity = 1) => fill(stroke(spine), tone, { opacity });

/** An elbow hangs down, or points away from the body. */
function elbowOf(from: Point, end: Point, out: number) {
  const [one, other] = [1, -1].map(side => kneeOf(from, end, halfOf(from, end, ARM), side)) as [Point, Point];
  const low = ([x, y]: Point) => y + out * x;
  return low(one) > low(other) ? one : other;
}

function arm(from: Point, to: Point, out: number, bare: boolean, { skin, coat }: One, held?: string, isFar = false) {
  const end = reached(from, to, ARM[1] * 1.98);
  const elbow = elbowOf(from, end, out);
  const spine: Spine = bare
    ? [
        [...from, 44],
        [...elbow, 37],
        [...end, 25],
      ]
    : [
        [...from, 56],
        [...elbow, 48],
        [...end, 40],
      ];
  const tone = bare ? skin : coat;
  return (
    hand(elbow, end, skin, held) +
    disc(...from, spine[0]![2] / 2, tone) +
    limb(spine, tone) +
    (isFar ? limb(spine, SHADE, 0.2) : '')
  );
}

function leg(
  hip: Point,
  [x, y]: Point,
  side: number,
  tone: string,
  isBare: boolean,
  isAside: boolean,
  isOut = false,
  shoeTone = '#2A2234',
  isFar = false,
  boots?: string,
) {
  const ankle = reached(hip, [x - (isAside ? 8 : 0), y - 34], LEG[1] * 1.99);
  // From the front a leg that is lifted is a short one.
  const half = isAside || isOut ? halfOf(hip, ankle, LEG) : Math.hypot(ankle[0] - hip[0], ankle[1] - hip[1]) / 2 + 0.3;
  const knee = kneeOf(hip, ankle, half, side);
  const shoe = isAside
    ? 'M-26 34Q-32 -4 -16 -10H16Q28 8 56 14Q70 20 68 34Z'
    : 'M-27 36Q-30 -6 0 -10Q30 -6 27 36Q0 42 -27 36Z';
  const spine: Spine = [
    [...hip, isBare ? 66 : 76],
    [...knee, isBare ? 46 : 64],
    [ankle[0], ankle[1] + 8, isBare ? 30 : 50],
  ];
  return (
    place(fill(shoe, boots ?? shoeTone), {
      x: ankle[0],
      y: ankle[1],
      turn: isAside ? Math.max(-40, Math.min(60, -y * 0.5)) : 0,
    }) +
    limb(spine, tone) +
    (boots
      ? limb(
          [
            [mix(knee[0], ankle[0], 0.3), mix(knee[1], ankle[1], 0.3), 72],
            [ankle[0], ankle[1] + 8, 56],
          ],
          boots,
        )
      : '') +
    (isFar ? limb(spine, SHADE, 0.2) : '')
  );
}

const TORSOS = {
  aside: [
    'M-34 -306Q-64 -290 -68 -226Q-66 -110 -52 24H50Q60 -100 60 -190Q58 -282 26 -304Z',
    'M-28 -302Q-52 -288 -54 -232Q-46 -146 -36 -110Q-58 -50 -58 24H54Q52 -50 36 -110Q50 -170 56 -204Q48 -266 24 -300Z',
  ],
  front: [
    'M-30 -304Q-90 -298 -100 -246Q-90 -120 -70 24H70Q90 -120 100 -246Q90 -298 30 -304Z',
    'M-26 -300Q-72 -294 -80 -250Q-70 -170 -50 -110Q-68 -40 -70 24H70Q68 -40 50 -110Q70 -170 80 -250Q72 -294 26 -300Z',
  ],
} as const;

/** From the waist to the floor, or to the knees. */
function skirt([x, y]: Point, foot: number, half: number, swing: number, tone: string, top = 46) {
  const [s, high] = [24 * swing, foot - y];
  const hem = (side: number) => `${x + side * half + s} ${foot - 12}`;
  return (
    fill(
      `M${x - top} ${y}C${x - half * 0.6} ${y + high * 0.16} ${x - half * 0.86} ${y + high * 0.5} ${hem(-1)}Q${x + s} ${foot + 24} ${hem(1)}C${x + half * 0.86} ${y + high * 0.5} ${x + half * 0.6} ${y + high * 0.16} ${x + top} ${y}Z`,
      tone,
    ) +
    times(5, i =>
      line(
        `M${x - 26 + i * 13} ${y + 24}Q${x + (i - 2) * half * 0.34} ${y + high * 0.5} ${x + (i - 2) * half * 0.42 + s} ${foot - 10}`,
        i % 2 ? '#FFFFFF' : SHADE,
        7,
        { opacity: i % 2 ? 0.16 : 0.13 },
      ),
    ) +
    fill(
      `M${x + 20} ${y}Q${x + half * 0.5} ${y + high * 0.5} ${x + half * 0.5 + s} ${foot + 2}L${hem(1)}C${x + half * 0.86} ${y + high * 0.5} ${x + half * 0.6} ${y + high * 0.16} ${x + top} ${y}Z`,
      SHADE,
      { opacity: 0.12 },
    )
  );
}

/** All of them, in the order in which they are drawn. */
export const whole = (one: One, pose: Pose = {}) => partsOf(one, pose).join('');

/** Where somebody is in a picture. */
export interface Place {
  x: number;
  y: number;
  scale?: number;
  flip?: boolean;
  turn?: number;
  /** Nobody stands there, and no shadow lies below them. */
  isAloft?: boolean;
}
/** A place of the picture as whoever is there has it. */
export const reach = ({ x, y, scale = 1, flip = false }: Place, [px, py]: Point): Point => [
  (px - x) / (flip ? -scale : scale),
  (py - y) / scale,
];
const shadow = ({ garb }: Pose, { x, y, scale = 1, isAloft }: Place) =>
  isAloft ? '' : disc(x, y + 2, (garb === 'gown' ? 200 : 110) * scale, SHADE, 15 * scale, { opacity: 0.3 });
/** With the shadow that they stand on. */
export const standing = (one: One, pose: Pose, at: Place) => shadow(pose, at) + place(whole(one, pose), at);

/** Where the rim of their crown is, in the picture. */
export function crownOf(pose: Pose, { x, y, scale = 1, flip = false }: Place) {
  const [hx, hy] = headOf(pose);
  return { x: x + (flip ? -scale : scale) * (hx - 8), y: y + scale * (hy - 70), scale: scale * headSize(pose) };
}
/** Where their lips are, as they have it themselves. */
export function lipsOf(pose: Pose): Point {
  const [hx, hy] = headOf(pose);
  const [dx, dy] = turnedBy((pose.nod ?? 0) + (pose.lean ?? 0) * 0.5)([92 * headSize(pose), 42 * headSize(pose)]);
  return [hx + dx, hy + dy];
}
/** Several who touch: `held` is between what they reach out with. */
export function company(folk: readonly (readonly [One, Pose, Place])[], held = '') {
  const parts = folk.map(([one, pose, at]) => partsOf(one, pose).map(part => place(part, at)));
  const all = (i: number) => parts.map(part => part[i]).join('');
  return folk.map(([, pose, at]) => shadow(pose, at)).join('') + all(0) + all(1) + held + all(2);
}

/** What is farther away, the body, and the arm that lies over it: somebody else may stand between them. */
export function partsOf(one: One, pose: Pose = {}): readonly [string, string, string] {
  const {
    view = 'aside',
    garb = one.isMan || one.hasTrousers ? 'casual' : 'dress',
    lean = 0,
    swing = 0,
    hips: [hx, hy] = [0, 0],
  } = pose;
  const { skin, coat, isMan } = one;
  const isAside = view === 'aside';
  const turn = turnedBy(lean);
  const at = ([x, y]: Point): Point => {
    const [dx, dy] = turn([x, y]);
    return [hx + dx, HIP + hy + dy];
  };
  // Whoever sits on a throne has a robe that hides their knees.
  const isLong = garb === 'robe' && (hy > 80 || !isMan);
  const isGown = garb === 'gown' || isLong;
  const isBare = garb === 'gown' || garb === 'jersey' || garb === 'tutu';
  const isLow = garb === 'gown' || garb === 'tutu';
  const hasSkirt = garb === 'dress' || (garb === 'uniform' && !isMan);
  const legs = pose.legs ?? (hasSkirt ? skin : garb === 'suit' ? coat : garb === 'uniform' ? '#3A4058' : '#34405E');
  const shoulders: readonly [Point, Point] = isAside
    ? [at([16, -268]), at([-10, -268])]
    : [at([isMan ? -80 : -62, -266]), at([isMan ? 80 : 62, -266])];
  const hips: readonly [Point, Point] = isAside
    ? [
        [hx + 10, HIP + hy],
        [hx - 8, HIP + hy],
      ]
    : [
        [hx - 30, HIP + hy],
        [hx + 30, HIP + hy],
      ];
  const feet =
    pose.feet ??
    (isAside
      ? ([
          [22, 0],
          [-14, 0],
        ] as const)
      : ([
          [-42, 0],
          [42, 0],
        ] as const));
  const down = (i: 0 | 1): Point => {
    const [x, y] = shoulders[i];
    return isAside ? [x + 26, y + 292] : [x + (i ? 34 : -34), y + 290];
  };
  const folded = pose.isFolded ? foldedArms(at, isAside, isBare, one) : undefined;
  const arms =
    folded ??
    ([0, 1] as const).map(i =>
      arm(
        shoulders[i],
        pose.hands?.[i] ?? down(i),
        isAside ? -0.7 : i ? 2.2 : -2.2,
        isBare,
        one,
        pose.holds?.[i],
        isAside && i === 0,
      ),
    );
  const stands = isGown
    ? ''
    : ([0, 1] as const)
        .map(i =>
          leg(
            hips[i],
            feet[i]!,
            isAside ? 1 : i ? 1 : -1,
            legs,
            hasSkirt || garb === 'tutu',
            isAside,
            pose.isTurnedOut,
            garb === 'tutu' ? '#F0A0B4' : undefined,
            isAside && i === 0,
            pose.boots,
          ),
        )
        .join('');
  const body = TORSOS[isAside ? 'aside' : 'front'][isMan ? 0 : 1];
  const waist = at([0, isMan ? -40 : -108]);
  const torso = place(
    fill(body, isLow ? skin : coat, garb === 'coat' ? { stroke: coat, strokeWidth: 18 } : undefined) +
      (isLow
        ? fill(
            isAside
              ? 'M-54 -222Q-46 -146 -36 -100H36Q50 -170 56 -208Q20 -236 -54 -222Z'
              : 'M-78 -232Q-66 -160 -50 -100H50Q66 -160 78 -232Q40 -246 0 -216Q-40 -246 -78 -232Z',
            coat,
          )
        : '') +
      (view === 'behind' ? '' : chestOf(garb, isAside)) +
      fill(
        isAside
          ? 'M-34 -300Q-64 -290 -68 -226Q-62 -110 -50 24H-24Q-40 -120 -34 -300Z'
          : 'M40 -300Q90 -290 92 -240Q80 -120 64 24H40Q60 -140 40 -300Z',
        SHADE,
        {
          opacity: isLow ? 0 : 0.16,
        },
      ),
    { x: hx, y: HIP + hy, turn: lean },
  );
  const cloth = isGown
    ? isLong
      ? skirt(at([0, -30]), 0, 128, swing, coat, isAside ? 52 : 74)
      : skirt(waist, 0, 196, swing, coat)
    : garb === 'robe'
      ? skirt(at([0, -20]), HIP + hy + 210, 86, swing, coat, isAside ? 52 : 72) +
        line(`M${hx - 70} ${HIP + hy + 202}Q${hx} ${HIP + hy + 220} ${hx + 70} ${HIP + hy + 202}`, '#F4F8FF', 18)
      : garb === 'coat'
        ? coatTails(hx, HIP + hy, pose.hem, coat)
        : hasSkirt
          ? pose.hem
            ? skirt(
                waist,
                HIP + hy + 230,
                104 + (pose.hem[1] - pose.hem[0]) / 2,
                swing + (pose.hem[0] + pose.hem[1]) / 48,
                coat,
              )
            : skirt(waist, HIP + hy + 230, 104, swing, garb === 'uniform' ? '#3E4668' : coat)
          : '';
  const ruffles =
    garb === 'tutu'
      ? place(
          disc(0, 4, 176, coat, 40) +
            disc(0, -4, 168, '#FFFFFF', 32, { opacity: 0.5 }) +
            fill('M-60 -110H60L84 6Q0 34 -84 6Z', coat) +
            times(11, i =>
              line(`M${-30 + i * 6} -40L${-160 + i * 32} ${6 + 24 * Math.sin((i / 10) * 3.14)}`, SHADE, 4, {
                opacity: 0.12,
              }),
            ),
          { x: hx, y: HIP + hy, turn: lean },
        )
      : '';
  const cape = garb === 'robe' && !isLong ? capeOf(at([0, -296]), view, swing, coat) : '';
  const [headX, headY] = headOf(pose);
  const mien = { ...pose, nod: (pose.nod ?? 0) + lean * 0.5 };
  const neck = (d: string) =>
    place(fill(d, skin) + fill(d, SHADE, { opacity: 0.16 }), { x: headX, y: headY, scale: headSize(pose), turn: lean });
  const head = { x: headX, y: headY, scale: headSize(pose) };
  if (view === 'behind')
    return [
      pose.isHiding ? '' : arms.join(''),
      stands +
        torso +
        cloth +
        ruffles +
        neck('M-24 40H24V140H-24Z') +
        cape +
        place(headBehind(one, mien.nod), { ...head, y: headY + 48 }),
      pose.isHiding ? arms.join('') : '',
    ];
  if (view === 'front')
    return [
      cape + place(locks(one, mien.nod), head),
      stands +
        torso +
        cloth +
        ruffles +
        neck('M-32 50H32L40 140Q0 176 -40 140Z') +
        place(headOn(one, mien) + (one.crown && !pose.isBare ? place(iceCrown, { y: -108 }) : ''), head),
      arms.join(''),
    ];
  return [
    cape + arms[0],
    stands +
      torso +
      cloth +
      ruffles +
      neck('M-46 40L30 70Q26 110 40 144Q-4 170 -48 140Z') +
      place(headAside(one, mien) + (pose.hat ? place(pose.hat, { turn: mien.nod }) : ''), head),
    arms[1],
  ];
}

/** What a coat has below the waist: it ends above the knees, and goes where they go. */
function coatTails(x: number, y: number, [back, ahead]: readonly [number, number] = [0, 0], tone: string) {
  return (
    fill(
      `M${x - 62} ${y - 40}L${x - 92 + back} ${y + 226}Q${x} ${y + 246} ${x + 90 + ahead} ${y + 226}L${x + 60} ${y - 40}Z`,
      tone,
    ) + line(`M${x + 34} ${y - 20}L${x + 46 + ahead * 0.6} ${y + 226}`, SHADE, 5, { opacity: 0.3 })
  );
}

/** From the shoulders to the floor, with a hem of fur. */
function capeOf([x, y]: Point, view: Pose['view'], swing: number, tone: string) {
  const s = 22 * swing;
  const [d, hem] =
    view === 'aside' || !view
      ? [
          `M${x + 22} ${y}Q${x - 84} ${y + 10} ${x - 92} ${y + 210}Q${x - 120 + s} -260 ${x - 150 + s} -14H${x + 4}L${x + 22} ${y}Z`,
          `M${x - 148 + s} -16H${x + 2}`,
        ]
      : [
          `M${x - 60} ${y}Q${x - 112} ${y + 30} ${x - 122} ${y + 240}L${x - 150 + s} -14H${x + 150 + s}L${x + 122} ${y + 240}Q${x + 112} ${y + 30} ${x + 60} ${y}Z`,
          `M${x - 148 + s} -16H${x + 148 + s}`,
        ];
  return (
    fill(d, tone) +
    fill(d, SHADE, { opacity: 0.28 }) +
    line(hem, '#F4F8FF', 24) +
    (view === 'behind'
      ? line(`M${x - 62} ${y + 4}Q${x} ${y + 30} ${x + 62} ${y + 4}`, '#F4F8FF', 30) +
        line(`M${x - 50} ${y + 130}L${x - 66 + s} -40M${x + 50} ${y + 130}L${x + 66 + s} -40`, SHADE, 7, {
          opacity: 0.2,
        })
      : '')
  );
}

/** Arms that are crossed lie on each other, and no arm is as long there as it is. */
function foldedArms(
  at: (place: Point) => Point,
  isAside: boolean,
  isBare: boolean,
  { skin, coat }: One,
): readonly [string, string] {
  const tone = isBare ? skin : coat;
  const [thick, thin] = isBare ? [42, 32] : [54, 44];
  const bow = (...way: readonly Point[]) => {
    const spine = way.map((place, i): Spine[number] => [...at(place), i ? thin : thick]);
    return disc(...at(way[0]!), thick / 2, tone) + limb(spine, tone);
  };
  const fingers = ([x, y]: Point, turn: number) =>
    place(
      fill('M-10 -15Q14 -20 30 -14Q40 0 30 12Q12 20 -10 14Z', skin) +
        line('M16 -8H32M16 3H31', SHADE, 2.5, { opacity: 0.3 }),
      { x, y, turn },
    );
  return isAside
    ? [
        '',
        bow([-10, -268], [-16, -176], [4, -126], [50, -130]) +
          disc(...at([52, -130]), thin / 2, tone) +
          fingers(at([-2, -176]), 200),
      ]
    : [
        '',
        bow([-80, -266], [-104, -170], [-60, -122], [46, -150]) +
          fingers(at([56, -158]), -20) +
          bow([80, -266], [104, -170], [60, -126], [-40, -136]) +
          line(`M${at([-46, -114]).join(' ')}L${at([56, -104]).join(' ')}`, SHADE, 5, { opacity: 0.25 }),
      ];
}

/** What is to be seen on a chest. */
function chestOf(garb: Pose['garb'], isAside: boolean) {
  if (garb === 'suit')
    return isAside
      ? fill('M6 -304L36 -296Q56 -250 44 -170Z', '#F4F4FA') + line('M30 -284L44 -190', '#8E2E44', 10)
      : fill('M-26 -304H26L0 -150Z', '#F4F4FA') +
          fill('M-9 -290H9L13 -190L0 -166L-13 -190Z', '#8E2E44') +
          line('M-30 -304L0 -150L30 -304M0 -150V20', SHADE, 5, { opacity: 0.35 });
  if (garb === 'uniform')
    return isAside
      ? fill('M6 -304L34 -296Q50 -260 42 -214Z', '#F4F4FA')
      : fill('M-26 -304H26L0 -200Z', '#F4F4FA') +
          line('M-28 -304L0 -200L28 -304M0 -200V20', SHADE, 5, { opacity: 0.35 });
  if (garb === 'jersey')
    return isAside
      ? line('M-20 -120H30', '#FFFFFF', 8)
      : line('M-60 -20H60', '#FFFFFF', 8) + line('M-26 -170H-8V-90M14 -170H34V-132H14V-90H36', '#FFFFFF', 11);
  if (garb === 'robe')
    return isAside
      ? line('M-38 -292Q10 -256 34 -292M38 -280Q54 -160 44 20', '#F4F8FF', 26)
      : line('M-44 -296Q0 -262 44 -296M0 -272V24', '#F4F8FF', 26);
  return '';
}

/** Where the feet of somebody are who walks to the right: a step is as long as both its parts. */
export function strides(phase: number, long = 90): readonly [Point, Point] {
  const foot = (ahead: number): Point => {
    const own = (((phase + ahead) % 1) + 1) % 1;
    return own < 0.5
      ? [long * (1 - 4 * own), 0]
      : [-long * Math.cos((own - 0.5) * 6.283), -56 * Math.sin((own - 0.5) * 6.283)];
  };
  return [foot(0.5), foot(0)];
}
