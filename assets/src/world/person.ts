import { mix, shade } from '../lib/colour';
import { bones, fishTail, sheet, wisp } from './apparitions';
import { beastTail } from './beasts';
import { body, builds, isShort, type Point, type Pose, type PoseName, posed, type Stance } from './body';
import { changed, onPlinth, sheer } from './changed';
import { cuts, legsOf } from './cuts';
import { flutes, drawn as folded, gathered, hungFrom, kneeling, seated } from './drape';
import { type Fabric, onBody, onLimb } from './fabric';
import { garment } from './garments';
import { gazing } from './gaze';
import { type Grasp, grasping, handsFor, longest, type Touch } from './grasp';
import { hand } from './hands';
import { isLongOn } from './headdresses';
import { along, angle, band, bent, cloth, flat, foot, grown, INK, shortSleeve, solid, stroke, tinted } from './limbs';
import { onSleeve, patternOf, woven } from './pattern';
import { type Build, bedAt, type Dress, duckAt, type Face, fallsOf, headOf, tattooOf, type Wear } from './people';
import { limbPlates, steelOf } from './plate';
import { hookAt, peg } from './prostheses';
import { fromBehind } from './turns';
import { neckOf as neckOn } from './visage';
import { clipped } from './visage/lines';
import { wingsOf } from './wings';

export interface Person extends Stance {
  /** Drawn in the near hand, around 0, 0; or in both. */
  held?: string;
  perched?: string;
  /** Around the neck, hanging from 0, 0. */
  pendant?: string;
  slung?: string;
  /** On the knees of whoever sits, standing on 0, 0. */
  lap?: string;
  /** The same thing in the other hand. */
  isPair?: boolean;
  /** What they have in their hands, by its grips; instead of `held`. */
  grasps?: readonly Grasp[];
  /** They look at us, and not at what they hold. */
  isPosing?: boolean;
  /** What their hands touch that is not theirs. */
  touch?: Touch;
  /** Where that is which they look at. */
  eyed?: Point;
  /** How broad the head is for its height, and how large for the body; 1 is what most have. */
  broad?: number;
  skull?: number;
  /** Somebody else stands between their arms: only the far one is drawn, only the near one, or that alone. */
  arms?: 'far' | 'near' | 'over';
}

/** Arms that are raised pass beside the face, however large it is. */
const RAISED = new Set<string>(['up', 'wave', 'lift', 'dance', 'throw', 'clap', 'skip', 'leap']);
const BOTH = new Set<PoseName>(['carry', 'lift']);
/** Whoever does something with their hands looks at it. */
const HANDLING = new Set<PoseName>(['hold', 'work', 'play', 'carry', 'offer', 'eat', 'tuck', 'lift', 'sit', 'rest']);
/** Worn on the body, not with the head. */
const APART: Wear[] = ['tattoo', 'scarf', 'apron', 'flowerbed'];
const CLENCHED = new Set<PoseName>(['vow', 'punch', 'guard', 'pull', 'wrestle', 'run']);
/** How far a jacket reaches below the hips. */
const LOW: Partial<Record<Dress, number>> = { suit: 62, jacket: 52, waistcoat: 22 };
/** The skirt begins at the waist. */
const BODICES: Dress[] = ['dress', 'gown', 'robe'];
/** Worn over what is below it, and open in front. */
const OPEN: Dress[] = ['coat', 'trench', 'fur'];
/** How much broader than others somebody is around the waist and the hips, and how far the belly stands out. */
const BELLIES: Partial<Record<Build, readonly [waist: number, seat: number, out: number]>> = {
  stout: [1.56, 1.3, 34],
  dwarf: [1.22, 1.1, 8],
  hulk: [1.24, 1.06, 20],
};
/** There are no folds in these. */
const SMOOTH = new Set<Dress>(['bare', 'armour', 'space', 'gown', 'dress']);
/** How people stand about: each in their own way. */
const EASE: readonly PoseName[] = ['ease', 'loose', 'clasp', 'folded', 'loose'];
const CHILDREN: readonly PoseName[] = ['ease', 'loose', 'clasp'];
const easeOf = ({ eyes, brows = 0, hair, isLively, build, hasHook }: Face): PoseName => {
  const ways = build === 'child' ? CHILDREN : EASE;
  return isLively && !hasHook ? ways[(eyes + brows + hair) % ways.length]! : 'ease';
};

/** The whole of somebody, 1000 high, with the feet at 0, 0, looking to the right. */
export function person(face: Face, stance: Person): string {
  const drawing = figure(changed(face), stance);
  return tinted(face.hewn ? onPlinth(drawing, face.hewn) : sheer(face, drawing));
}

/** How somebody of a build is measured: where a point of a pose is on them, and how large a head of 980. */
export function measured(build: Build) {
  const { tall: grown, wide, head, stoop } = builds[build];
  const isChild = build === 'child';
  const tall = isChild ? 0.56 : grown;
  const at = ([x, y]: Point): Point => [
    x * (isChild ? 0.7 : (0.6 + wide * 0.4) * (isShort(build) ? 0.84 : 1)),
    y * tall,
  ];
  const neckOf = (pose: Pose): Point => {
    const [x, y] = at(pose.neck);
    return [x + stoop * 0.7, y + stoop * 0.4];
  };
  return { tall, at, neckOf, head: 0.302 * head };
}

/** How large the head of somebody is, and where its middle line is, from the neck: animals in clothes have larger ones. */
export function skullOf({ machine, dragon, isBones, beast, lashes, build = 'slim' }: Face): {
  size: number;
  x: number;
  y: number;
} {
  const { head } = measured(build);
  // Whoever is broad has a short neck.
  const y = build === 'child' ? 4 : lashes ? -8 : build === 'slim' || build === 'thin' ? -1 : 9;
  return machine || dragon || isBones || beast ? { size: head * 1.11, x: 6, y: 20 } : { size: head, x: 6, y };
}

/** How large the clothes of somebody are, and how thick their limbs, by those of most people. */
function sizesOf(face: Face, build: Build) {
  const isChild = build === 'child';
  const isShe = Boolean(face.lashes) && !isChild;
  return {
    isChild,
    isShe,
    k: isChild ? 0.66 : isShort(build) ? 0.84 : 1,
    girth: (isChild ? 0.78 : 0.55 + builds[build].wide * 0.45) * (isShe ? 0.88 : 1),
  };
}

/** Where the shoulders of somebody are, and their sleeves begin; one may be lower. */
function shouldersAt(face: Face, build: Build, neck: Point, slope: number) {
  const { tall } = measured(build);
  const { wide } = builds[build];
  const { isChild, isShe, k, girth } = sizesOf(face, build);
  const half = (isShe ? 80 : 100) * (isChild ? 0.66 : 0.45 + wide * (build === 'stout' ? 0.42 : 0.55));
  const l: Point = [neck[0] - half, neck[1] + 36 * tall + slope];
  const r: Point = [neck[0] + half * 0.94, neck[1] + 36 * tall - slope];
  const sleeves: readonly [Point, Point] = [
    [l[0] + 10 * girth, l[1] + 23 * k],
    [r[0] - 10 * girth, r[1] + 23 * k],
  ];
  return { l, r, sleeves };
}

/** How far a hand would be from where it has to be, for somebody who stands like that. */
export function missedBy(face: Face, pose: Pose, hand: 0 | 1, [x, y]: Point) {
  const build = face.build ?? 'slim';
  const { tall, neckOf } = measured(build);
  const [fx, fy] = shouldersAt(face, build, neckOf(pose), 0).sleeves[hand];
  return Math.max(0, Math.hypot(x - fx, y - fy) - longest(build === 'child' ? 0.56 : tall));
}

function figure(face: Face, stance: Person): string {
  const {
    pose: name,
    build = face.build ?? 'slim',
    turn = 'half',
    phase,
    held = '',
    perched = '',
    pendant = '',
    slung = '',
    lap = '',
    isPair,
    grasps = [],
    isPosing,
    touch = [],
    eyed,
    broad = 1,
    skull: headed = 1,
    arms,
  } = stance;
  if (turn === 'side') return body(face, { ...stance, build }, held);
  const isAway = turn === 'behind';
  const free = posed(name === 'ease' && !held && !grasps.length && phase === undefined ? easeOf(face) : name, phase);
  const isCarrying = held && (name === 'walk' || name === 'run');
  // The arm that swings back is the one behind.
  const swung = name === 'walk' || name === 'run' ? { ...free, arms: [free.arms[1], free.arms[0]] as const } : free;
  const before: readonly [Point, Point] = [
    [112, -640],
    [196, -600],
  ];
  const given = isCarrying ? { ...free, arms: [free.arms[0], before] as typeof free.arms } : swung;
  const { wide, stoop } = builds[build];
  const { isChild, isShe, k, girth } = sizesOf(face, build);
  const { tall, at, neckOf } = measured(build);
  const head = skullOf({ ...face, build });
  const [cx, cy] = [at(given.neck)[0], at(given.neck)[1] - 130];
  const beside = (one: Point, side: -1 | 1): Point => {
    const [x, y] = at(one);
    const [room, down] = [!RAISED.has(name) ? 116 : 140, y - cy];
    if (Math.abs(down) > room || Math.abs(x - cx) > room) return one;
    const way = cx + side * Math.sqrt(Math.max(0, room ** 2 - down ** 2));
    return [(way / (x || 1)) * one[0] || way, one[1]];
  };
  const posture =
    RAISED.has(name) || (isChild && name !== 'eat')
      ? {
          ...given,
          arms: given.arms.map((limb, i) => limb.map(one => beside(one, i ? 1 : -1))) as unknown as typeof given.arms,
        }
      : given;
  const hip = at(posture.hip);
  const neck = neckOf(posture);
  const { colour, trim = '#D9C8F2', skin, dress, wear = [] } = face;
  const cut = cuts[dress];
  // The shoulder rises with the hand; who only stands there has one lower, too.
  const lifted = (at(posture.arms[0][1])[1] - at(posture.arms[1][1])[1]) * 0.07;
  const slope = (Math.abs(lifted) < 4 ? 8 : Math.max(-17, Math.min(17, lifted))) * k;
  const { l, r, sleeves: shoulders } = shouldersAt(face, build, neck, slope);
  // Whoever has something in their hands has their hands where it is.
  const grip = isChild ? 0.62 : tall;
  // A head is as large on a child, and whatever is raised beside it as far out.
  const heldAt = ({ at: [x, y], isAtFace }: Grasp): Point =>
    isAtFace
      ? [neck[0] + x - 4, neck[1] + y - 10 + head.y]
      : [
          neck[0] + (isChild ? (Math.abs(x) > 160 ? Math.sign(x) * Math.min(210, Math.abs(x)) : x * 0.8) : x),
          neck[1] + (y - (lap ? 84 : 0)) * (isChild ? 0.56 : 1),
        ];
  const holding = handsFor(grasps, heldAt, grip);
  // Whatever is in the lap has a hand on it.
  const stroked: Point | undefined = lap ? [hip[0] + 74 * k, hip[1] - 104 * k] : undefined;
  const hands: Touch = [holding[0] ?? touch[0], holding[1] ?? touch[1] ?? stroked];
  const pose = hands.some(Boolean)
    ? grasping(posture, {
        hands,
        shoulders,
        size: isChild ? 0.56 : tall,
        undo: ([x, y]) => [(x - stoop * 0.5) / at([1, 0])[0], y / tall],
      })
    : posture;
  const spread = (isShe ? 23 : build === 'stout' ? 36 : 21) * wide;
  const hips = [-1, 1].map((side): Point => [hip[0] + side * spread, hip[1] + 14 * tall]);
  const isArmoured = dress === 'armour';
  const isPlated = isArmoured && Boolean(face.isLively) && !face.machine;
  const steel = steelOf(colour);
  const isSeated = hip[1] > -330 * tall;
  const legs = legsOf(face);
  const isBare = face.isBones && !face.isClad;
  const hasSkirt = cut.legs === 'skin' && !face.isBones;
  const shoe =
    face.beast && !cut.legs
      ? foot('paw', skin)
      : face.isBarefoot || cut.shoe === 'bare'
        ? foot('bare', skin)
        : cut.shoe === 'slipper'
          ? foot('slipper', shade(colour, 0.35))
          : cut.shoe === 'trainer'
            ? foot('trainer', mix(trim, '#E8E2DA', 0.5))
            : foot('boot', isPlated ? steel : isArmoured || dress === 'space' ? shade(colour, 0.25) : '#54382A');

  const weave = patternOf(face);
  const inPattern = (drawing: string) => (weave && drawing ? woven(drawing, weave, hip[0], k) : drawing);

  /** Whoever waves does so with the free hand. */
  const busy = name === 'wave' ? 0 : 1;
  /** What they hold is in the hand that they have left. */
  const hooked = held || grasps.length ? 0 : 1;
  const arm = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    const from = shoulders[i];
    const end: Point = [to[0] + stoop * 0.5, to[1]];
    const joint: Point = [elbow[0] + stoop * 0.6, elbow[1]];
    const isHolding = grasps.some(one => Boolean(one.other) || Boolean(one.isFar) === !i);
    const isFist = grasps.length
      ? isHolding && !grasps.some(one => one.isOpen && Boolean(one.isFar) === !i)
      : Boolean(held && (i === busy || isPair || BOTH.has(name))) || (CLENCHED.has(name) && !touch[i]);
    const isBare = cut.arms === 'skin';
    const thick = cut.sleeve.map(one => one * girth) as [number, number, number];
    // A wide sleeve ends sooner, or there would be no hand.
    const length = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
    const free = Math.min(0.42, 0.14 + (Math.max(0, thick[2] - 30 * girth) * 2) / length);
    const wrist = along(joint, end, 1 - free);
    const tone = isBare ? skin : cut.arms === 'trim' ? trim : colour;
    const cuff =
      cut.cuff === 'none'
        ? ''
        : band(
            along(joint, wrist, 0.99),
            along(wrist, end, (0.88 * 0.14) / free),
            thick[2] * 2.06,
            cut.cuff === 'dark' ? shade(colour, 0.14) : trim,
          );
    // The sleeve goes on into the shoulder: there is no line between them.
    const inward = i ? -1 : 1;
    const [cx, cy, cr] = [from[0] + inward * 20 * girth, from[1] + 3 * k, 21 * girth];
    const open = (drawing: string) =>
      `<clipPath id="sleeve${i}"><path clip-rule="evenodd" d="M-3000 -3000H3000V3000H-3000ZM${cx - cr} ${cy}a${cr} ${cr} 0 1 0 ${cr * 2} 0a${cr} ${cr} 0 1 0 ${-cr * 2} 0Z"/></clipPath>${drawing.replace('<g ', `<g clip-path="url(#sleeve${i})" `)}`;
    const cap =
      dress === 'dress'
        ? open(grown([shortSleeve(from, along(from, joint, 0.36), 25 * girth, 31 * girth)], colour, 4))
        : '';
    const crease = stroke(
      `M${along(from, joint, 0.9).join(' ')}q${(i ? -1 : 1) * 8 * girth} ${6 * girth} ${(i ? -1 : 1) * 17 * girth} ${2 * girth}`,
      3,
      INK,
      0.35,
    );
    const inHand =
      held && !BOTH.has(name) && (i === busy || isPair)
        ? `<g transform="translate(${end[0]} ${end[1]})">${held}</g>`
        : '';
    return (
      inHand +
      (face.hasHook && i === hooked
        ? hookAt(end, angle(joint, end))
        : hand(
            end,
            angle(joint, end),
            isPlated ? shade(steel, 0.1) : (face.gloves ?? skin),
            0.92 * (isChild ? 0.72 : 0.9 + wide * 0.1) * (isShe ? 0.86 : 1),
            isFist ? 'fist' : name === 'point' && i && !touch[i] ? 'point' : 'open',
          )) +
      open(grown([bent(from, joint, wrist, thick, 0.84)], tone)) +
      (isPlated ? limbPlates(from, joint, wrist, thick, steel) : '') +
      (face.isLively && !isBare && !isPlated
        ? gathered(along(joint, from, 0.05), thick[1], tone, angle(from, joint) - 90)
        : '') +
      (weave && !isBare && !isPlated && cut.arms !== 'trim' ? onSleeve(weave, from, joint, wrist, thick[0]) : '') +
      (face.fabric && !isBare && !isPlated ? onLimb(face.fabric, tone, from, joint, wrist, thick[0]) : '') +
      cuff +
      cap +
      (isBare || isPlated ? '' : crease)
    );
  };
  const leg = (i: 0 | 1) => {
    const [knee, end] = pose.legs[i].map(at) as [Point, Point];
    const size = isChild ? 0.76 : isShe ? 0.84 : 0.96;
    const ankle: Point = [end[0], end[1] - (hasSkirt ? 26 : 38) * size];
    const thick = (
      hasSkirt ? [34, 26, 15] : isArmoured || dress === 'space' ? [38, 33, 30] : [build === 'stout' ? 46 : 38, 36, 33]
    ).map(one => one * girth) as [number, number, number];
    if (face.isPegged && i)
      return (
        grown([bent(hips[i]!, along(hips[i]!, knee, 0.8), along(hips[i]!, knee, 1.08), thick)], legs) +
        peg(knee, end, girth)
      );
    // Whoever stands at ease has one foot turned out.
    const isOut = !i && end[1] > -4 && end[0] < hip[0] - 44 && Math.abs(knee[0] - hip[0]) < 60;
    return (
      `<g transform="translate(${end[0]} ${end[1]}) scale(${isOut ? -size * 0.86 : size} ${size})">${shoe}</g>` +
      (isHanging && (hem ?? 0) > 0.9 ? '' : grown([bent(hips[i]!, knee, ankle, thick)], hasSkirt ? skin : legs)) +
      (isPlated ? limbPlates(hips[i]!, knee, ankle, thick, steel) : '') +
      (face.isLively && !hasSkirt && !isPlated && !face.machine
        ? gathered(knee, thick[1], legs, angle(hips[i]!, knee) - 90) +
          gathered(along(knee, ankle, 0.84), thick[2] * 1.04, legs, angle(knee, ankle) - 90, 3)
        : '') +
      (hasSkirt || isPlated
        ? ''
        : stroke(`M${knee[0] - 12 * girth} ${knee[1] + 6}q${12 * girth} ${9 * girth} ${25 * girth} 1`, 3, INK, 0.35))
    );
  };
  const hem = isBare ? undefined : wear.includes('skirt') ? 0.44 : wear.includes('tutu') ? undefined : cut.hem;
  const reachOf = (to: number) =>
    ([0, 1] as const).map(i => {
      const [knee, end] = pose.legs[i].map(at) as [Point, Point];
      return { knee, end: to <= 0.5 ? along(hips[i]!, knee, to * 2) : along(knee, end, (to - 0.5) * 2) };
    });
  /** Whether clothes hang freely from the hips. */
  const isHanging = reachOf(hem ?? 0.5).every(
    ({ end, knee }) => end[1] > hip[1] + 60 * tall && Math.abs(knee[0] - hip[0]) < (isSeated ? 110 : 170),
  );
  const skirtPoints = (to: number, pad: number) =>
    reachOf(to).flatMap(({ knee, end }) => {
      const out = pad * (0.5 + to * 0.8);
      return [
        [hip[0] - 46 * wide, hip[1] - 16],
        [hip[0] + 46 * wide, hip[1] - 16],
        // One sits on one's gown.
        ...(isSeated
          ? [[hip[0] - 46 * wide * k, hip[1] + 46 * girth] as Point, [hip[0] + 20, hip[1] + 50 * girth] as Point]
          : []),
        ...(to > 0.5 ? [[knee[0] + 22, knee[1] - 14] as Point, [knee[0] - 22, knee[1] - 6] as Point] : []),
        [end[0] - out, end[1]],
        [end[0] + out, end[1]],
      ] as Point[];
    });

  // From the shoulders to the belt.
  const low = hip[1] + (BODICES.includes(dress) ? -14 : hem ? 8 : (LOW[dress] ?? 40)) * tall;
  const [round, broad0, out] = (face.isLively && BELLIES[build]) || (build === 'stout' ? [1.2, 1.08, 0] : [1, 1, 0]);
  const plump = face.isPlump && build !== 'stout' ? 1.4 : 1;
  const waist = (isShe ? 47 : 62) * wide * (isChild ? 0.92 : round) * plump;
  const seat = (isShe ? 59 : 60) * wide * broad0 * plump ** 0.6;
  const middle = along(neck, hip, out ? 0.7 : 0.62);
  const skirt = () => {
    if (!hem) return '';
    const ends = reachOf(hem);
    const pad = (cut.spread ?? 44) * girth;
    // Over crossed legs a gown lies as they do.
    const isCrossed = isSeated && ends.every(({ knee }, i) => (knee[0] - hip[0]) * (i ? 1 : -1) > 80);
    if (isCrossed)
      return ends
        .map(({ knee, end }, i) => {
          const to = hem <= 0.5 ? along(hips[i]!, knee, 0.96) : end;
          return grown([bent(hips[i]!, knee, to, [46 * girth, 47 * girth, 42 * girth])], colour);
        })
        .join('');
    const [behind, knee] = [
      Math.min(...pose.legs.map(([, end]) => at(end)[0])),
      pose.legs.map(([one]) => at(one)).reduce((a, b) => (a[0] > b[0] ? a : b)),
    ];
    // A gown falls from the knee of whoever kneels, and lies on the ground behind them.
    if (hem > 0.6 && isSeated && behind < hip[0] - 60 && hip[1] < -150 * tall)
      return kneeling({ colour, hip, seat, knee, behind, girth });
    // It lies on the thighs of whoever sits, and ends before the knees.
    if (!isHanging && hem <= 0.5 && isSeated && ends.every(({ knee: [x] }) => x - hip[0] > 90 * tall))
      return grown(
        ends.map(({ knee }, i) =>
          shortSleeve(hips[i]!, along(hips[i]!, knee, Math.min(0.94, hem * 1.9)), 52 * girth, 47 * girth),
        ),
        colour,
      );
    if (!isHanging && hem <= 0.5) return cloth(skirtPoints(hem, pad * 0.9), colour);
    // Over the knees of whoever sits it falls to the ground.
    if (!isHanging && hem > 0.6 && isSeated && knee[0] > hip[0] + 90 * tall)
      return seated({
        colour,
        hip,
        seat,
        knees: ends.map(one => one.knee),
        foot: Math.max(...ends.map(({ end }) => end[1])),
        girth,
      });
    // Over knees that are bent it lies as they do, and hangs from there.
    if (!isHanging)
      return (
        grown(
          ends.map(({ knee, end }, i) => {
            const wide = (44 + pad * 0.2) * girth;
            const long = Math.hypot(end[0] - knee[0], end[1] - knee[1]) || 1;
            return bent(hips[i]!, knee, along(knee, end, Math.max(0.4, 1 - wide / long)), [
              52 * girth,
              50 * girth,
              wide,
            ]);
          }),
          colour,
        ) +
        stroke(
          ends
            .map(({ knee: [kx, ky], end: [ex, ey] }) => {
              const [dx, dy] = [ex - kx, ey - ky];
              return `M${kx + dx * 0.1 + 10} ${ky + dy * 0.1}L${kx + dx * 0.92 + 14} ${ky + dy * 0.92}M${kx + dx * 0.3 - 16} ${ky + dy * 0.3}L${kx + dx * 0.94 - 18} ${ky + dy * 0.94}`;
            })
            .join(''),
          3.4,
          INK,
          0.35,
        )
      );
    const feet = ends.map(({ end }) => end[0]);
    // Whoever strides fills what would hang in folds.
    const out = Math.min(pad * (0.5 + hem * 0.8), Math.max(30, (350 * girth - Math.abs(feet[0]! - feet[1]!)) / 2));
    const [a, b] = [Math.min(...feet) - out, Math.max(...feet) + out];
    const y = Math.max(...ends.map(({ end }) => end[1]));
    const [top, far] = [hip[1] - 18 * tall, (y - hip[1]) * 0.45];
    const wave = (b - a) / 4;
    const part = (x: number) => a + (b - a) * x;
    // A gown stands out from the hips.
    const bell = face.isLively && dress === 'gown' ? 1.9 : 1.3;
    return (
      solid(
        `M${hip[0] - seat * 0.96} ${top}C${hip[0] - seat * bell} ${top + far} ${a} ${y - far} ${a} ${y}q${wave / 2} ${9 * k} ${wave} ${7 * k}q${wave / 2} ${7 * k} ${wave} ${2 * k}q${wave / 2} ${5 * k} ${wave} ${-2 * k}q${wave / 2} ${2 * k} ${wave} ${-7 * k}C${b} ${y - far} ${hip[0] + seat * bell} ${top + far} ${hip[0] + seat * 0.96} ${top}Z`,
        colour,
      ) +
      (face.isLively && hem > 0.4 ? flutes({ colour, hip, seat, top, from: a, to: b, foot: y + 4 * k }) : '') +
      (OPEN.includes(dress)
        ? flat(
            `M${hip[0] + 8} ${top + far * 0.7}C${part(0.52)} ${y - far * 0.6} ${part(0.42)} ${y - far * 0.3} ${part(0.4)} ${y + 9 * k}L${part(0.64)} ${y + 9 * k}C${part(0.6)} ${y - far * 0.4} ${part(0.56)} ${y - far * 0.7} ${hip[0] + 8} ${top + far * 0.7}Z`,
            shade(colour, 0.5),
          ) + stroke(`M${hip[0] + 8} ${top}V${top + far * 0.8}`, 3.6, INK, 0.5)
        : stroke(
            `M${part(0.26)} ${y - 4}C${part(0.3)} ${y - far} ${hip[0] - seat * 0.5} ${top + far} ${hip[0] - seat * 0.42} ${top + 36 * tall}M${part(0.74)} ${y - 4}C${part(0.7)} ${y - far} ${hip[0] + seat * 0.5} ${top + far} ${hip[0] + seat * 0.46} ${top + 50 * tall}` +
              (dress === 'dress'
                ? `M${part(0.5)} ${y}C${part(0.5)} ${y - far} ${hip[0]} ${top + far * 1.4} ${hip[0]} ${top + far}`
                : `M${part(0.54)} ${y}L${hip[0] + 8} ${top}`),
            3.6,
            INK,
            dress === 'dress' ? 0.32 : 0.5,
          ))
    );
  };
  // The shoulders fall from the neck.
  const { left: nearSide, right: farSide } = neckOn(face);
  const [throat, rise] = [((farSide - nearSide) / 2) * head.size - 3, 15 * k];
  const torso = solid(
    `M${neck[0] - throat} ${neck[1] - rise}C${neck[0] - throat - 4 * k} ${neck[1] + 4 * k} ${l[0] + 34 * k} ${l[1] - 22 * k} ${l[0] + 6 * k} ${l[1] - 6 * k}C${l[0] - 10 * k} ${l[1] + 6 * k} ${l[0] - 8 * k} ${l[1] + 40 * tall} ${l[0] + 4 * k} ${l[1] + 72 * tall}` +
      `C${l[0] + 12 * k} ${l[1] + 112 * tall} ${middle[0] - waist} ${middle[1] - 50 * tall} ${middle[0] - waist} ${middle[1]}C${middle[0] - waist} ${middle[1] + 34 * tall} ${hip[0] - seat} ${hip[1] - 44 * tall} ${hip[0] - seat} ${low}` +
      `Q${hip[0]} ${low + 15 * k} ${hip[0] + seat} ${low}` +
      `C${hip[0] + seat} ${hip[1] - 44 * tall} ${middle[0] + waist + out} ${middle[1] + 34 * tall} ${middle[0] + waist + out} ${middle[1]}C${middle[0] + waist + out} ${middle[1] - 50 * tall} ${r[0] - 10 * k} ${r[1] + 112 * tall} ${r[0] - 2} ${r[1] + 72 * tall}` +
      `C${r[0] + 8 * k} ${r[1] + 40 * tall} ${r[0] + 10 * k} ${r[1] + 6 * k} ${r[0] - 6 * k} ${r[1] - 6 * k}C${r[0] - 34 * k} ${r[1] - 22 * k} ${neck[0] + throat + 10 * k} ${neck[1] + 4 * k} ${neck[0] + throat + 6} ${neck[1] - rise}Q${neck[0] + 3} ${neck[1] + 30 * k} ${neck[0] - throat} ${neck[1] - rise}Z`,
    dress === 'bare' ? skin : dress === 'dungarees' ? trim : colour,
  );
  const trunk = / d="([^"]+)"/.exec(torso)![1]!;
  // Whoever bends down does so from the hips.
  const loin =
    Math.abs(neck[0] - hip[0]) > 130
      ? solid(
          `M${hip[0] - seat} ${low + 8 * k}C${hip[0] - seat * 1.1} ${hip[1] - 70 * k} ${hip[0] + seat * 1.1} ${hip[1] - 70 * k} ${hip[0] + seat} ${low + 8 * k}Z`,
          dress === 'bare' ? legs : colour,
        )
      : '';
  const lustre = (fabric: Fabric) => {
    const ends = hem && isHanging ? reachOf(hem) : [];
    const foot = ends.length ? Math.max(...ends.map(({ end }) => end[1])) : undefined;
    return onBody(fabric, colour, {
      neck,
      hip,
      waist,
      foot,
      spread: (cut.spread ?? 44) * girth * (0.5 + (hem ?? 0) * 0.8),
    });
  };
  const plates = isArmoured
    ? (i: 0 | 1) => {
        const [x, y] = i ? r : l;
        const [knee] = pose.legs[i].map(at) as [Point, Point];
        const [elbow] = pose.arms[i].map(at) as [Point, Point];
        return (
          solid(
            `M${x - 46 * girth} ${y + 26 * k}C${x - 52 * girth} ${y - 34 * k} ${x + 50 * girth} ${y - 36 * k} ${x + 46 * girth} ${y + 24 * k}C${x + 20 * girth} ${y + 46 * k} ${x - 20 * girth} ${y + 48 * k} ${x - 46 * girth} ${y + 26 * k}Z`,
            isPlated ? mix(steel, '#FFFFFF', 0.12) : trim,
          ) +
          stroke(
            `M${x - 38 * girth} ${y + 10 * k}Q${x} ${y + 28 * k} ${x + 38 * girth} ${y + 8 * k}`,
            isPlated ? 7 : 3.4,
            isPlated ? trim : INK,
            isPlated ? 1 : 0.6,
          ) +
          (isPlated ? [] : !i && wear.includes('flowerbed') ? [knee] : [knee, elbow])
            .map(
              ([a, b]) =>
                `<ellipse cx="${a}" cy="${b}" rx="${25 * girth}" ry="${29 * girth}" fill="${trim}" stroke="${INK}" stroke-width="5"/>`,
            )
            .join('')
        );
      }
    : () => '';
  const belly = (part: number): Point => [
    neck[0] + 8 * k + (hip[0] - neck[0]) * part,
    neck[1] + (low - neck[1]) * part,
  ];
  const linen = face.apron ?? '#FBF6EC';
  const apron = wear.includes('apron')
    ? cloth(
        [
          ...skirtPoints(0.42, 30 * girth).map(
            ([x, y]): Point => [hip[0] + (x - hip[0]) * (build === 'stout' ? 1.04 : 0.86) + 8, y + 6],
          ),
        ],
        linen,
        14,
      ) +
      solid(
        `M${neck[0] - 40 * k} ${neck[1] + 90 * k}H${neck[0] + 54 * k}L${hip[0] + waist * 0.92} ${hip[1]}H${hip[0] - waist * 0.78}Z`,
        linen,
        4,
      ) +
      stroke(
        `M${neck[0] - 38 * k} ${neck[1] + 92 * k}L${neck[0] - 28 * k} ${neck[1] + 16}M${neck[0] + 52 * k} ${neck[1] + 92 * k}L${neck[0] + 36 * k} ${neck[1] + 12}`,
        8,
        linen,
      ) +
      (face.isLively
        ? stroke(
            `M${hip[0] - 36 * k} ${hip[1] + 30 * k}h${84 * k}v${44 * k}q${-42 * k} ${16 * k} ${-84 * k} 0Z`,
            3.6,
            INK,
            0.5,
          )
        : [0.36, 0.62, 1.1]
            .map((part, i) => duckAt(belly(part)[0] + (i % 2 ? -24 : 18) * k, belly(part)[1], 0.6 * k))
            .join(''))
    : '';
  /** How low their lower foot is, which whoever jumps has in the air. */
  const ground = Math.min(0, Math.max(...pose.legs.map(([, end]) => at(end)[1])) + 20);
  const hasCape = dress === 'cloak' || Boolean(face.cape);
  const capeColour = face.cape ?? shade(colour, 0.14);
  const cape =
    hasCape && isSeated
      ? cloth(
          [
            [l[0] + 6, l[1] + 6],
            [r[0] - 6, r[1] + 6],
            [hip[0] - 104 * k, hip[1] + 60 * k],
            [hip[0] - 70 * k, hip[1] + 96 * k],
            [hip[0] + 50 * k, hip[1] + 60 * k],
          ],
          capeColour,
        )
      : hasCape
        ? hungFrom({
            colour: capeColour,
            from: [l[0] + 4, l[1] + 4],
            to: [r[0] - 4, r[1] + 4],
            hip,
            foot: Math.min(ground - 34, hip[1] + 400 * tall),
            girth: k * (0.7 + wide * 0.3),
          })
        : '';
  const mantle =
    face.cape && !isAway
      ? solid(
          `M${l[0] - 4} ${l[1] - 8 * k}C${neck[0] - 40 * k} ${neck[1] + 10 * k} ${neck[0] - 44 * k} ${neck[1] - 6 * k} ${neck[0] - 40 * k} ${neck[1] - 14 * k}Q${neck[0]} ${neck[1] + 40 * k} ${neck[0] + 46 * k} ${neck[1] - 16 * k}C${neck[0] + 50 * k} ${neck[1] - 4 * k} ${neck[0] + 48 * k} ${neck[1] + 10 * k} ${r[0] + 4} ${r[1] - 8 * k}L${r[0] + 2} ${r[1] + 26 * k}Q${neck[0] + 4} ${neck[1] + 104 * k} ${l[0] - 2} ${l[1] + 26 * k}Z`,
          face.cape,
          4,
        ) +
        `<circle cx="${neck[0] + 4}" cy="${neck[1] + 44 * k}" r="${13 * k}" fill="#F2C85A" stroke="${INK}" stroke-width="4"/>`
      : '';
  const scarf = wear.includes('scarf')
    ? solid(
        `M${neck[0] - 48 * k} ${neck[1] - 16 * k}Q${neck[0]} ${neck[1] + 26 * k} ${neck[0] + 52 * k} ${neck[1] - 18 * k}C${neck[0] + 64 * k} ${neck[1] + 8 * k} ${neck[0] + 58 * k} ${neck[1] + 26 * k} ${neck[0] + 40 * k} ${neck[1] + 36 * k}Q${neck[0]} ${neck[1] + 56 * k} ${neck[0] - 40 * k} ${neck[1] + 36 * k}C${neck[0] - 58 * k} ${neck[1] + 24 * k} ${neck[0] - 60 * k} ${neck[1] + 4 * k} ${neck[0] - 48 * k} ${neck[1] - 16 * k}Z`,
        trim,
      ) +
      solid(
        `M${neck[0] + 14 * k} ${neck[1] + 38 * k}l${40 * k} ${-8 * k}l${18 * k} ${140 * k}l${-46 * k} ${7 * k}Z`,
        trim,
      )
    : '';
  const hasBed = wear.includes('flowerbed');
  const isHooded = wear.some(one => one === 'hood' || isLongOn(one));
  const size = head.size * headed * (face.beast ? 1.2 : 1);
  const [a, b] = [at(pose.arms[0][1]), at(pose.arms[1][1])];
  const [inFar, inNear] = [holding[0], holding[1]];
  const handled: Point | undefined = inNear
    ? inFar
      ? [(inNear[0] + inFar[0]) / 2, (inNear[1] + inFar[1]) / 2]
      : inNear
    : held && HANDLING.has(name)
      ? BOTH.has(name)
        ? [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 30]
        : [b[0], b[1] - 30]
      : undefined;
  const aim = eyed ?? (isPosing ? undefined : handled);
  const seen = aim ? gazing(face, [neck[0] + 20, neck[1] - 120 * tall], aim, (pose.nod ?? 0) + stoop * 0.14) : face;
  const onHead = (drawing: string) =>
    `<g transform="translate(${neck[0] + head.x} ${neck[1] + head.y + (isAway ? 14 : 0)}) rotate(${(pose.nod ?? 0) + stoop * 0.14}) scale(${size * (build === 'stout' ? 1.12 : 1) * broad} ${size * (1.5 - broad * 0.5)}) translate(-490 -880)">${drawing}</g>`;
  const skull = onHead(
    isAway ? fromBehind(face, 800) : headOf({ ...seen, wear: wear.filter(one => !APART.includes(one)) }),
  );
  // The neck goes on below the collar.
  const nape =
    face.machine || face.dragon || face.beast
      ? ''
      : flat(
          `M${neck[0] - throat} ${neck[1] - rise - 6}L${neck[0] - throat - 8 * k} ${neck[1] + 46 * k}H${neck[0] + throat + 12 * k}L${neck[0] + throat + 5} ${neck[1] - rise - 6}Z`,
          skin,
        );
  const wings = wear.includes('wings')
    ? `<g transform="translate(${neck[0]} ${neck[1] + 60}) scale(0.5)">${wingsOf(face, 0, 0)}</g>`
    : '';
  const both = () => {
    if (!held || !BOTH.has(name)) return '';
    return `<g transform="translate(${(a[0] + b[0]) / 2} ${(a[1] + b[1]) / 2 - (name === 'lift' ? 16 : 6)})">${held}</g>`;
  };
  const inHands = (test: (grasp: Grasp) => boolean) =>
    grasps
      .filter(test)
      .map(one => `<g transform="translate(${heldAt(one).join(' ')}) scale(${grip})">${one.drawing}</g>`)
      .join('');
  const [behind, between, upon] = [
    inHands(one => Boolean(one.isBehind)),
    inHands(one => !one.isBehind && !one.isOpen),
    inHands(one => Boolean(one.isOpen)),
  ];
  /** The far arm comes round to what is before the body. */
  const isRound = hands[0]
    ? hands[0][0] > l[0] - 30 * k || grasps.some(one => one.isFar && one.isAtFace)
    : a[0] > l[0] + 50 * k && a[1] > neck[1] - 30 * k;
  if (arms === 'over' && (face.isBones || face.isGhost)) return '';
  if (isBare)
    return (
      behind +
      between +
      bones(pose, at, { neck, hip, l, r }, skull, held && !BOTH.has(name) ? held : '') +
      upon +
      both()
    );
  if (face.isGhost)
    return sheet(
      face,
      onHead,
      { neck, hip, tall: isChild ? 0.6 : 1 },
      behind + between + upon + (held && `<g transform="translate(${at(pose.arms[1][1]).join(' ')})">${held}</g>`),
    );
  const isUp = name === 'lift';
  const [farArm, nearArm] = [() => (arms === 'near' ? '' : arm(0)), () => (arms === 'far' ? '' : arm(1) + plates(1))];
  const onBack =
    slung &&
    `<g transform="translate(${(neck[0] + hip[0]) / 2 - 30} ${(neck[1] + hip[1]) / 2 - 40}) rotate(-28)">${slung}</g>`;
  const inLap = lap && isSeated && `<g transform="translate(${hip[0] + 178 * k} ${hip[1] - 40 * k})">${lap}</g>`;
  const onShoulder = perched && `<g transform="translate(${l[0] - 10} ${l[1] - 16})">${perched}</g>`;
  // The arms are before whoever has their back to us.
  const away = () =>
    behind +
    between +
    upon +
    arm(0) +
    arm(1) +
    leg(0) +
    leg(1) +
    inPattern(skirt()) +
    nape +
    inPattern(torso) +
    // The collar lies on the neck.
    flat(
      `M${neck[0] - throat - 3} ${neck[1] - rise}Q${neck[0] + 3} ${neck[1] - rise - 10 * k} ${neck[0] + throat + 8} ${neck[1] - rise}Q${neck[0]} ${neck[1] + 60 * k} ${neck[0] - throat - 3} ${neck[1] - rise}Z`,
      dress === 'bare' ? skin : dress === 'dungarees' ? trim : colour,
    ) +
    stroke(`M${neck[0] + 2} ${neck[1] + 34 * k}L${hip[0]} ${low - 8}`, 3.6, INK, 0.35) +
    plates(0) +
    plates(1) +
    cape +
    skull +
    onBack +
    wings;
  const drawn =
    arms === 'over'
      ? nearArm()
      : isAway
        ? away()
        : wings +
          onBack +
          cape +
          behind +
          (isUp ? both() : '') +
          (hasBed || isRound ? '' : farArm()) +
          (face.beast ? beastTail(face.beast, skin, hip, k) : '') +
          (face.fin || face.wisp ? '' : leg(0) + leg(1) + inPattern(skirt())) +
          nape +
          (isHooded ? '' : skull) +
          loin +
          inPattern(torso) +
          (face.isLively && !face.machine && !SMOOTH.has(dress)
            ? clipped(trunk, folded(neck, hip, waist, dress === 'dungarees' ? trim : colour, k))
            : '') +
          (face.fabric && dress !== 'bare' ? lustre(face.fabric) : '') +
          garment({ face, neck, hip, low, waist, hips: seat, k, trunk }) +
          (face.wisp ? wisp(face.wisp, hip, seat, k) : '') +
          (face.fin ? fishTail(face.fin, hip, pose.legs[1].map(at) as [Point, Point], seat) : '') +
          (wear.includes('tattoo') && dress === 'bare'
            ? tattooOf(skin, neck[0] + 22, neck[1] + 104 * k, 0.56 * k)
            : '') +
          plates(0) +
          (hasBed ? bedAt(l[0], l[1] - 14, 0.62) : '') +
          apron +
          (pendant && `<g transform="translate(${neck[0] + 4} ${neck[1] + 16 * k}) scale(${k})">${pendant}</g>`) +
          (isHooded ? skull : '') +
          onHead(fallsOf(seen)) +
          onShoulder +
          (inLap || '') +
          mantle +
          scarf +
          between +
          (isRound ? farArm() : '') +
          nearArm() +
          upon +
          (isUp ? '' : both());
  return pose.tilt ? `<g transform="translate(-60 60) rotate(${pose.tilt} 0 -420)">${drawn}</g>` : drawn;
}
