/*
 * Turns a face and a stance into the SVG markup of one whole figure, built up as plain strings.
 * `person` adapts the face, `figure` draws it, and the result is finished and tinted. In `figure`
 * everything starts from the joints and sizes that `measuredIn` gives: clothes, limbs and things
 * carried are prepared from them, some as strings and some as functions that are called later. The
 * long sum at the end puts them together. SVG paints in document order, so a piece's place in that
 * sum decides what covers what. In the paired lists, index 0 is the far side and 1 the near one.
 */
import { shade } from '../lib/colour';
import { bones, fishTail, sheet, wisp } from './apparitions';
import { sleeveOf } from './arms';
import { beastTail } from './beasts';
import { builds, type Point, type PoseName, type Stance } from './body';
import { changed, onPlinth, sheer } from './changed';
import { cutOf } from './cuts';
import { drawn as folded } from './drape';
import { type Fabric, onBody } from './fabric';
import { garment } from './garments';
import { gazing } from './gaze';
import type { Grasp, Touch } from './grasp';
import { hand } from './hands';
import { isLongOn } from './headdresses';
import { legOf } from './legs';
import { angle, INK, stroke, tinted } from './limbs';
import { patternOf, woven } from './pattern';
import { bedAt, type Dress, earphone, type Face, fallsOf, headOf, tattooOf, type Wear } from './people';
import { piecesOf } from './pieces';
import { jointPlates, steelOf } from './plate';
import { pocketAt } from './pockets';
import { measuredIn } from './posing';
import { hookAt } from './prostheses';
import { handIn } from './resting';
import { shawlOf } from './shawl';
import { skirting } from './skirts';
import { necked, sizesOf } from './stature';
import { atHip, braces } from './straps';
import { trunkOf } from './trunk';
import { aside, fromBehind } from './turns';
import { clipped } from './visage/lines';
import { wingsOf } from './wings';
import { type Worn, wornOn } from './worn';
import { wrapsOf } from './wraps';

export { measured, missedBy } from './stature';

/**
 * The drawings in here are SVG markup around an origin of their own. `figure` only moves, turns
 * and scales them, so a drawing with another origin lands beside its place.
 */
export interface Person extends Stance {
  /** Drawn in the near hand, around 0, 0; or in both. */
  held?: string;
  /**
   * On the shoulder at `l`, standing on 0, 0; it grows with the body.
   */
  perched?: string;
  /** On the head, standing on 0, 0. */
  atop?: string;
  /** Around the neck, hanging from 0, 0. */
  pendant?: string;
  /** Between the teeth, around 0, 0. */
  bitten?: string;
  /**
   * On the back, around 0, 0, halfway between neck and hip and turned by 28 degrees.
   */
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
  /** What they have about them. */
  worn?: readonly Worn[];
  /** The same in their hair, in the measures of a head. */
  hairpin?: string;
  /** Where that is which they look at. */
  eyed?: Point;
  /** How broad the head is for its height, and how large for the body; 1 is what most have. */
  broad?: number;
  /**
   * This one goes into the face before anything is measured, while `broad` only stretches the
   * finished head.
   */
  skull?: number;
  /** Somebody else stands between their arms: only the far one is drawn, only the near one, or that alone. */
  arms?: 'far' | 'near' | 'over';
}

/**
 * In these poses the held thing lies between the hands: `arm` leaves it out, and `both` draws it
 * once.
 */
const BOTH = new Set<PoseName>(['carry', 'lift']);
/** Whoever does something with their hands looks at it. */
const HANDLING = new Set<PoseName>(['hold', 'work', 'play', 'carry', 'offer', 'eat', 'tuck', 'lift', 'sit', 'rest']);
/** Worn on the body, not with the head. */
const APART: Wear[] = ['tattoo', 'scarf', 'shawl', 'apron', 'flowerbed'];
/**
 * Fists with nothing in them. A touch for that hand opens it again, and any grasps overrule the
 * pose.
 */
const CLENCHED = new Set<PoseName>(['vow', 'punch', 'guard', 'pull', 'wrestle', 'run']);
/** There are no folds in these. */
const SMOOTH = new Set<Dress>(['bare', 'armour', 'space', 'gown', 'dress']);
/** The whole of somebody, 1000 high, with the feet at 0, 0, looking to the right. */
export function person(face: Face, stance: Person): string {
  // `figure` gets the changed face, but the plinth and the sheerness below are decided by the face
  // as it came in.
  const drawing = figure(necked(changed(face), stance.skull), stance);
  return tinted(face.hewn ? onPlinth(drawing, face.hewn) : sheer(face, drawing));
}

/**
 * Skeletons without clothes and ghosts return early with drawings of their own, so most clothing
 * and things worn never reach them. Something absent is an empty string, which adds nothing to the
 * sum.
 */
function figure(face: Face, stance: Person): string {
  const {
    pose: name,
    build = face.build ?? 'slim',
    turn = 'half',
    held = '',
    perched = '',
    atop = '',
    pendant = '',
    bitten = '',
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
    arms,
    attitude,
    armsOf = attitude && [attitude, attitude],
    worn = [],
    hairpin = '',
  } = stance;
  const isAway = turn === 'behind';
  // `straight` is the body before it bows. Trunk, folds and garment are drawn from it and then
  // turned by `bent`; what stands outside `bent` has to use the joints of `frame` instead.
  const { frame, straight, bow, head, size, shoulders, grip, bite, heldAt, holding, hands } = measuredIn(face, stance);
  const { pose, at, neck, hip, l, r, k, girth, isSeated, hem, low, waist, seat } = frame;
  const { isChild } = sizesOf(face, build);
  const { stoop } = builds[build];
  const { colour, trim = '#D9C8F2', skin, dress, wear = [] } = face;
  const cut = cutOf(face);
  const isArmoured = dress === 'armour';
  // Full plate needs armour on somebody lively who is no machine. It also turns the hands to
  // steel, in place of gloves or skin.
  const isPlated = isArmoured && Boolean(face.isLively) && !face.machine;
  const steel = steelOf(colour);
  const isBare = face.isBones && !face.isClad;
  // Turns a drawing about the hip by the bow, in degrees. Empty drawings stay empty, so no hollow
  // groups are left behind.
  const bent = (drawing: string) =>
    bow && drawing ? `<g transform="rotate(${bow} ${hip[0]} ${hip[1]})">${drawing}</g>` : drawing;
  const { skirt, skirtPoints, isHanging, reachOf } = skirting(frame);
  const { throat, torso, trunk, nape, collar, ring } = trunkOf(straight);
  const { apron, cape, mantle, scarf } = wrapsOf(frame, skirtPoints, isAway);
  const inBothHands = grasps.some(({ other }) => other);
  const shawl = shawlOf(frame, inBothHands);
  const pieces = piecesOf(frame, inBothHands);
  const leg = (i: 0 | 1) => legOf(frame, i, { isHanging, isPlated });
  const weave = patternOf(face);
  const inPattern = (drawing: string) => (weave && drawing ? woven(drawing, weave, hip[0], k) : drawing);

  /** Whoever waves does so with the free hand. */
  const busy = name === 'wave' ? 0 : 1;
  /** What they hold is in the hand that they have left. */
  const hooked = held || grasps.length ? 0 : 1;
  /** A hand says something only where it is held out, or up. */
  const isIdle = ([x, y]: Point) => y > neck[1] + 60 * k && Math.abs(x - neck[0]) < 190 * k;
  // One arm, from back to front: the held thing, the hand, the sleeve, the pocket. The fingers
  // thus close over what is held, and the sleeve covers the wrist.
  const arm = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    const from = shoulders[i];
    const end: Point = [to[0] + stoop * 0.5, to[1]];
    const joint: Point = [elbow[0] + stoop * 0.6, elbow[1]];
    // `!i` is true for the far arm, so a grasp with `isFar` counts for arm 0 and one without it
    // for arm 1. A grasp with `other` counts for both.
    const isHolding = grasps.some(one => Boolean(one.other) || Boolean(one.isFar) === !i);
    // With grasps, only they decide: the hand closes if it holds something and none of its own
    // grasps is open. Without them, `held` or the pose decides.
    const isFist = grasps.length
      ? isHolding && !grasps.some(one => one.isOpen && Boolean(one.isFar) === !i)
      : Boolean(held && (i === busy || isPair || BOTH.has(name))) || (CLENCHED.has(name) && !touch[i]);
    // An arm with a grasp never takes up a resting attitude. The empty object leaves both names
    // undefined, so the choices below still work.
    const { grip, isPocketed } = (armsOf && !isHolding && handIn(armsOf, i)) || {};
    const inHand =
      held && !BOTH.has(name) && (i === busy || isPair)
        ? `<g transform="translate(${end[0]} ${end[1]})">${held}</g>`
        : '';
    // A hidden hand beats the hook, and the hook beats any drawn hand. For the hand itself a
    // resting grip comes first, then fist, pointing (near hand only), rest and open.
    return (
      inHand +
      (grip === 'hidden'
        ? ''
        : face.hasHook && i === hooked
          ? hookAt(end, angle(joint, end))
          : hand(
              end,
              angle(joint, end),
              isPlated ? shade(steel, 0.1) : (face.gloves ?? skin),
              0.92 * frame.body.hand,
              grip ?? (isFist ? 'fist' : name === 'point' && i && !touch[i] ? 'point' : isIdle(end) ? 'rest' : 'open'),
            )) +
      sleeveOf(frame, i, { from, joint, end, weave }) +
      (isPocketed && i ? pocketAt(frame, joint, end) : '')
    );
  };
  // The sheen needs to know how far down the cloth goes. As y grows downwards, the largest end of
  // the hanging skirt is its foot; without a hem there is none. With the default 44 and a girth of
  // 1, the spread is 22 without a hem and 57.2 with a hem of 1.
  const lustre = (fabric: Fabric) => {
    const ends = hem && isHanging ? reachOf(hem) : [];
    const foot = ends.length ? Math.max(...ends.map(({ end }) => end[1])) : undefined;
    return onBody(fabric, colour, {
      neck: straight.neck,
      hip,
      waist,
      foot,
      spread: (cut.spread ?? 44) * girth * (0.5 + (hem ?? 0) * 0.8),
    });
  };
  const plates = (i: 0 | 1) => (isArmoured ? jointPlates(frame, i, isPlated) : '');
  const hasBed = wear.includes('flowerbed');
  // A hood or long headdress has to lie over the garment, so the skull is then painted after the
  // trunk and not before it.
  const isHooded = wear.some(one => one === 'hood' || isLongOn(one));
  const [a, b] = [at(pose.arms[0][1]), at(pose.arms[1][1])];
  const [inFar, inNear] = [holding[0], holding[1]];
  // The point between two filled hands, or the near hand's own. A grasp in the far hand alone sets
  // no point. A plain `held` counts only in the handling poses, 30 above the hand or above the
  // middle of both.
  const handled: Point | undefined = inNear
    ? inFar
      ? [(inNear[0] + inFar[0]) / 2, (inNear[1] + inFar[1]) / 2]
      : inNear
    : held && HANDLING.has(name)
      ? BOTH.has(name)
        ? [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 30]
        : [b[0], b[1] - 30]
      : undefined;
  // A given point wins even over posing; posing only stops them from looking at their hands.
  const aim = eyed ?? (isPosing ? undefined : handled);
  // In side view the aim is ignored. Otherwise the gaze starts from about where the eyes are and
  // is told the tilt that `onHead` applies, so the two sums must stay alike.
  const seen =
    turn === 'side'
      ? aside(face)
      : aim
        ? gazing(face, [neck[0] + 20, neck[1] - 400 * size], aim, (pose.nod ?? 0) + stoop * 0.14)
        : face;
  // Brings a drawing in the measures of a head onto the neck: its point 490, 880 becomes the
  // origin, then it is scaled, tilted and moved. Height gives way as breadth grows: `broad` 1.2
  // makes it 1.2 wide and 0.9 high, and 1 leaves both alone.
  const onHead = (drawing: string) =>
    `<g transform="translate(${neck[0] + head.x} ${neck[1] + head.y + (isAway ? 14 : 0)}) rotate(${(pose.nod ?? 0) + stoop * 0.14}) scale(${size * (build === 'stout' ? 1.12 : 1) * broad} ${size * (1.5 - broad * 0.5)}) translate(-490 -880)">${drawing}</g>`;
  // What is worn on the body is taken out here, since it is drawn with the trunk or the wraps and
  // would otherwise appear on the head too.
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
      .map(
        one =>
          `<g transform="translate(${heldAt(one).join(' ')}) scale(${one.isAtFace ? bite : grip})">${one.drawing}</g>`,
      )
      .join('');
  // Three depths for things in the hands: before the body is painted, after it but under the arms
  // that come late, and on top of the hands.
  const [behind, between, upon] = [
    inHands(one => Boolean(one.isBehind)),
    inHands(one => !one.isBehind && !one.isOpen && !one.isHung),
    inHands(one => Boolean(one.isOpen || one.isHung)),
  ];
  /** The far arm comes round to what is before the body. */
  const isRound = hands[0]
    ? hands[0][0] > l[0] - 30 * k || grasps.some(one => one.isFar && one.isAtFace)
    : !pose.isBack && a[0] > l[0] + 50 * k && a[1] > neck[1] - 30 * k;
  // Bones and ghosts are drawn whole further down, so there is no single arm to lay over somebody
  // else.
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
  // The near arm is under the mantle, unless it is out of it or behind the back.
  const isCovered = Boolean(pieces.mantle) && !pose.isBack && !pieces.isOut(1);
  // Functions, because the place of each arm is chosen only in the sum. The near one brings its
  // joint plates along; the far plates are painted with the trunk.
  const [farArm, nearArm] = [() => (arms === 'near' ? '' : arm(0)), () => (arms === 'far' ? '' : arm(1) + plates(1))];
  const onBack =
    slung &&
    `<g transform="translate(${(neck[0] + hip[0]) / 2 - 30} ${(neck[1] + hip[1]) / 2 - 40}) scale(${k}) rotate(-28)">${slung}</g>`;
  // This can be `false` when nobody sits, and would then be written out as a word; hence the
  // fallback to an empty string where it is used.
  const inLap = lap && isSeated && `<g transform="translate(${hip[0] + 178 * k} ${hip[1] - 40 * k})">${lap}</g>`;
  const onShoulder = perched && `<g transform="translate(${l[0] + 28 * k} ${l[1]}) scale(${k})">${perched}</g>`;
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
    bent(
      nape +
        inPattern(torso) +
        collar +
        stroke(`M${straight.neck[0] + 2} ${straight.neck[1] + 34 * k}L${hip[0]} ${low - 8}`, 3.6, INK, 0.35),
    ) +
    plates(0) +
    plates(1) +
    cape +
    shawl.back +
    skull +
    (isGlancing ? ring + onHead(fallsOf(seen)) : '') +
    onBack +
    (bag && atHip(frame, bag)) +
    wings;
  // The near arm has three possible places: early when it is behind the back, just under the
  // mantle when covered, or late, over the clothes. The conditions exclude each other, so it is
  // painted once. The far arm likewise moves to the front when it comes round. The falling hair is
  // painted again after a mantle, which would otherwise cover it.
  const drawn =
    arms === 'over'
      ? nearArm()
      : isAway
        ? away()
        : wings +
          onBack +
          wornOn('behind', worn, frame) +
          cape +
          shawl.back +
          pieces.behind +
          behind +
          (isUp ? both() : '') +
          (hasBed || isRound ? '' : farArm()) +
          (pose.isBack ? nearArm() : '') +
          (face.beast ? beastTail(face.beast, skin, hip, k) : '') +
          (face.fin || face.wisp ? '' : leg(0) + leg(1) + inPattern(skirt())) +
          (hairpin && onHead(hairpin)) +
          (isHooded ? '' : skull) +
          // No hair is seen through a neckline.
          bent(nape) +
          bent(
            inPattern(torso) +
              (!face.machine && !SMOOTH.has(dress)
                ? clipped(trunk, folded(straight.neck, hip, waist, dress === 'dungarees' ? trim : colour, k))
                : '') +
              (face.fabric && dress !== 'bare' ? lustre(face.fabric) : '') +
              garment({
                // A headscarf lies in the neckline.
                face: wear.includes('headscarf') ? { ...face, skin: trim } : face,
                neck: straight.neck,
                hip,
                low,
                waist,
                hips: seat,
                k,
                body: frame.body,
                throat,
                trunk,
              }) +
              (wear.includes('tattoo') && dress === 'bare'
                ? tattooOf(skin, straight.neck[0] + 22, straight.neck[1] + 104 * k, 0.56 * k)
                : ''),
          ) +
          (face.wisp ? wisp(face.wisp, hip, seat, k) : '') +
          (face.fin ? fishTail(face.fin, hip, pose.legs[1].map(at) as [Point, Point], seat) : '') +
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
          pieces.breast +
          (isPacked ? braces(frame) : '') +
          (bag && atHip(frame, bag)) +
          wornOn(undefined, worn, frame) +
          (isCovered ? nearArm() : '') +
          (pieces.mantle && pieces.mantle + onHead(fallsOf(seen))) +
          between +
          (isRound ? pieces.slit(0, farArm()) : '') +
          (pose.isBack || isCovered ? '' : pieces.slit(1, nearArm())) +
          pieces.over +
          shawl.front +
          wornOn('over', worn, frame) +
          (bitten &&
            `<g transform="translate(${neck[0] + 50 * bite} ${neck[1] - 57 * bite}) scale(${bite})">${bitten}</g>`) +
          upon +
          (isUp ? '' : both());
  // The feet are at 0 and up is negative, so the tilt turns about a point 420 above the ground,
  // and the whole is then shifted by -60, 60.
  return pose.tilt ? `<g transform="translate(-60 60) rotate(${pose.tilt} 0 -420)">${drawn}</g>` : drawn;
}
