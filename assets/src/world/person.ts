import { shade } from '../lib/colour';
import { bones, fishTail, sheet, wisp } from './apparitions';
import { sleeveOf } from './arms';
import { beastTail } from './beasts';
import { body, builds, type Point, type PoseName, posed, type Stance } from './body';
import { changed, onPlinth, sheer } from './changed';
import { cuts } from './cuts';
import { drawn as folded } from './drape';
import { type Fabric, onBody } from './fabric';
import { garment } from './garments';
import { gazing } from './gaze';
import { type Grasp, grasping, handsFor, type Touch } from './grasp';
import { hand } from './hands';
import { isLongOn } from './headdresses';
import { legOf } from './legs';
import { angle, INK, stroke, tinted } from './limbs';
import { patternOf, woven } from './pattern';
import { bedAt, type Dress, earphone, type Face, fallsOf, headOf, tattooOf, type Wear } from './people';
import { jointPlates, steelOf } from './plate';
import { hookAt } from './prostheses';
import { shawlOf } from './shawl';
import { skirting } from './skirts';
import { type Frame, girthsOf, measured, shouldersAt, sizesOf, skullOf } from './stature';
import { atHip, braces } from './straps';
import { trunkOf } from './trunk';
import { fromBehind } from './turns';
import { clipped } from './visage/lines';
import { wingsOf } from './wings';
import { wrapsOf } from './wraps';

export { measured, missedBy } from './stature';

export interface Person extends Stance {
  /** Drawn in the near hand, around 0, 0; or in both. */
  held?: string;
  perched?: string;
  /** On the head, standing on 0, 0. */
  atop?: string;
  /** Around the neck, hanging from 0, 0. */
  pendant?: string;
  slung?: string;
  /** What is on the back has straps that are seen from before. */
  isPacked?: boolean;
  /** At the hip, hanging from 0, 0 by its strap. */
  bag?: string;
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
  /** Whoever has their back to us looks round. */
  isGlancing?: boolean;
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
const APART: Wear[] = ['tattoo', 'scarf', 'shawl', 'apron', 'flowerbed'];
const CLENCHED = new Set<PoseName>(['vow', 'punch', 'guard', 'pull', 'wrestle', 'run']);
/** How far a jacket reaches below the hips. */
const LOW: Partial<Record<Dress, number>> = { suit: 62, jacket: 52, waistcoat: 22 };
/** The skirt begins at the waist. */
const BODICES: Dress[] = ['dress', 'gown', 'robe'];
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

function figure(face: Face, stance: Person): string {
  const {
    pose: name,
    build = face.build ?? 'slim',
    turn = 'half',
    phase,
    held = '',
    perched = '',
    atop = '',
    pendant = '',
    slung = '',
    isPacked,
    bag = '',
    lap = '',
    isPair,
    grasps = [],
    isPosing,
    isGlancing,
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
      ? // What is smaller reaches less far from the lips.
        [neck[0] + 46 + (x - 50) * grip, neck[1] - 60 + head.y + (y + 50) * grip]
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
  const isBare = face.isBones && !face.isClad;
  const hem = isBare ? undefined : wear.includes('skirt') ? 0.44 : wear.includes('tutu') ? undefined : cut.hem;
  // From the shoulders to the belt.
  const low = hip[1] + (BODICES.includes(dress) ? -14 : hem ? 8 : (LOW[dress] ?? 40)) * tall;
  const { waist, seat } = girthsOf(face, build);
  const frame: Frame = {
    face,
    build,
    pose,
    at,
    neck,
    hip,
    hips,
    l,
    r,
    tall,
    wide,
    k,
    girth,
    isSeated,
    hem,
    low,
    waist,
    seat,
  };
  const { skirt, skirtPoints, isHanging, reachOf } = skirting(frame);
  const { torso, trunk, loin, nape, collar, ring } = trunkOf(frame);
  const { apron, cape, mantle, scarf } = wrapsOf(frame, skirtPoints, isAway);
  const shawl = shawlOf(
    frame,
    grasps.some(({ other }) => other),
  );
  const leg = (i: 0 | 1) => legOf(frame, i, { isHanging, isPlated });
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
      sleeveOf(frame, i, { from, joint, end, weave })
    );
  };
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
  const plates = (i: 0 | 1) => (isArmoured ? jointPlates(frame, i, isPlated) : '');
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
    isAway && !isGlancing ? fromBehind(face, 800) : headOf({ ...seen, wear: wear.filter(one => !APART.includes(one)) }),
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
    inHands(one => !one.isBehind && !one.isOpen && !one.isHung),
    inHands(one => Boolean(one.isOpen || one.isHung)),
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
    `<g transform="translate(${(neck[0] + hip[0]) / 2 - 30} ${(neck[1] + hip[1]) / 2 - 40}) scale(${k}) rotate(-28)">${slung}</g>`;
  const inLap = lap && isSeated && `<g transform="translate(${hip[0] + 178 * k} ${hip[1] - 40 * k})">${lap}</g>`;
  const onShoulder = perched && `<g transform="translate(${l[0] + 6 * k} ${l[1] - 8 * k}) scale(${k})">${perched}</g>`;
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
    collar +
    stroke(`M${neck[0] + 2} ${neck[1] + 34 * k}L${hip[0]} ${low - 8}`, 3.6, INK, 0.35) +
    plates(0) +
    plates(1) +
    cape +
    shawl.back +
    skull +
    (isGlancing ? ring + onHead(fallsOf(seen)) : '') +
    onBack +
    (bag && atHip(frame, bag)) +
    wings;
  const drawn =
    arms === 'over'
      ? nearArm()
      : isAway
        ? away()
        : wings +
          onBack +
          cape +
          shawl.back +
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
          garment({
            // A headscarf lies in the neckline.
            face: wear.includes('headscarf') ? { ...face, skin: trim } : face,
            neck,
            hip,
            low,
            waist,
            hips: seat,
            k,
            trunk,
          }) +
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
          onHead(fallsOf(seen) + earphone(seen)) +
          onShoulder +
          (atop &&
            `<g transform="translate(${neck[0] + head.x} ${neck[1] + head.y - 610 * size}) scale(${k})">${atop}</g>`) +
          (inLap || '') +
          mantle +
          scarf +
          (isPacked ? braces(frame) : '') +
          (bag && atHip(frame, bag)) +
          between +
          (isRound ? farArm() : '') +
          nearArm() +
          shawl.front +
          upon +
          (isUp ? '' : both());
  return pose.tilt ? `<g transform="translate(-60 60) rotate(${pose.tilt} 0 -420)">${drawn}</g>` : drawn;
}
