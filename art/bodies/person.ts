/*
 * Builds the SVG markup of a whole person as one string. `person` first resolves a requested
 * movement by calling itself with an adjusted stance and shifting the result; without one, it
 * narrows the body for a stride and hands over to `figure`. `figure` measures the pose, prepares
 * body parts, garments and things as strings, and joins them from back to front, since later
 * markup covers earlier markup. With the feet at 0 and y growing downwards, higher points of the
 * body have smaller y. Arm index 0 is the far arm, 1 the near arm.
 */
import { findClothesCut } from '../clothes/cuts';
import { drawFabricOnBody } from '../clothes/fabric';
import { drawGarment } from '../clothes/garments';
import { clothesPattern, drawPatternOnClothes } from '../clothes/pattern';
import { drawClothingPieces } from '../clothes/pieces';
import { drawJointPlates, steelColour } from '../clothes/plateArmour';
import { drawShawl } from '../clothes/shawl';
import { drawSkirt } from '../clothes/skirts';
import { drawBagAtHip, drawTrouserBraces } from '../clothes/straps';
import type { AccessoryName, FabricName } from '../clothes/wear';
import { drawApronAndCape } from '../clothes/wraps';
import { headDrawingFunctions, withUprightHead } from '../covers/posters/heads';
import { drawAnimalTail } from '../creatures/animalHeads';
import { drawGhostTail, drawMermaidTail, drawSheetGhost, drawSkeleton } from '../creatures/apparitions';
import { applyBodyMaterial, makeGhostTransparent, placeOnPlinth } from '../heads/bodyMaterials';
import type { Face } from '../heads/face';
import { turnGazeTo } from '../heads/gaze';
import { isLongHeaddress } from '../heads/headdresses';
import { drawEarphone, drawFlowersInSoil, drawHangingHair, drawHeadWithHats, drawTattoo } from '../heads/people';
import type { PersonMovement } from '../heads/personMovementTypes';
import { drawArmsWithHands, TWO_HANDED_POSES } from './armsWithHands';
import { bodyProportionsByBuild, type PoseName } from './body';
import { isIdlePose } from './bodyMovement';
import type { Grasp } from './grasp';
import { drawHeadFromBehind } from './headFromBehind';
import { drawLeg } from './legs';
import { OUTLINE_COLOUR, recolourOutlines, strokePath } from './limbs';
import { measurePersonInPose } from './measurePersonInPose';
import { fitNeckWidthToBody, measureBodyScaleAndGirth } from './personMeasurements';
import {
  applyHeadTurnAndExpression,
  applyMovementToStance,
  canLeave,
  computeNodAngle,
  movePersonDrawing,
} from './personMovement';
import { computePhysique } from './physique';
import type { Point } from './pose';
import { createRestingHand } from './resting';
import type { PersonStance } from './stance';
import { isGait } from './steps';
import { drawTorso } from './trunk';
import { drawWings } from './wings';

const HANDLING = new Set<PoseName>(['hold', 'work', 'play', 'carry', 'offer', 'eat', 'tuck', 'lift', 'sit', 'rest']);
/**
 * `figure` draws these on the body itself, so it takes them out of the wear that it passes to the
 * head.
 */
const APART: AccessoryName[] = ['tattoo', 'scarf', 'shawl', 'apron', 'flowerbed'];
/** The person is 1000 high, stands at 0, 0 and looks to the right. */
export function person(face: Face, stance: PersonStance): string {
  // The inner call gets a face without `stir` and therefore skips this branch, so the recursion is
  // one level deep.
  const { now: asked } = face.stir ?? {};
  if (asked) {
    const { stir: _, ...still } = face;
    // When `canLeave` refuses, `leaving` becomes 0, which the later conditions read as not
    // leaving, while the other movements stay in force.
    const now = asked.leaving && !canLeave(stance, asked) ? { ...asked, leaving: 0 } : asked;
    const drawing = person(still, { ...applyMovementToStance(stance, now), nod: computeNodAngle(now), now });
    return movePersonDrawing(drawing, now, stance);
  }
  const isAside = stance.phase !== undefined && isGait(stance.pose);
  const seen = isAside ? seenFromSide(face, stance.build) : face;
  const drawing = figure(fitNeckWidthToBody(applyBodyMaterial(seen), stance.skull), stance);
  return recolourOutlines(face.hewn ? placeOnPlinth(drawing, face.hewn) : makeGhostTransparent(face, drawing));
}

function seenFromSide(face: Face, build = face.build ?? 'slim'): Face {
  // The computed physique is stored back as the body of the figure with smaller widths: shoulders
  // of 100 become 44, ribs of 100 become 82 and hips of 100 become 88.
  const { shoulders, ribs, hips, ...body } = computePhysique(face, build);
  const narrow = { ...body, shoulders: shoulders * 0.44, ribs: ribs * 0.82, hips: hips * 0.88 };
  return { ...face, look: { ...face.look, turn: 90 }, figure: { ...face.figure, build, body: narrow } };
}

function asFlat(face: Face, glance?: PersonMovement['gaze']): Face {
  const { turn = 0, nod = 0, tilt = 0, gaze } = face.look ?? {};
  // The head jumps from front to profile: a turn of 30 stays 30, but 31 becomes 90. Half of the
  // nod is added to the tilt, at most 8 either way, so a nod of 10 adds 5 and one of 20 adds 8.
  const bent = { turn: turn > ASIDE ? 90 : turn, tilt: tilt + Math.max(-8, Math.min(8, nod * 0.5)) };
  // A glance from the movement is taken as it is. Otherwise the face's own gaze is softened, so
  // [1, 1] becomes [0.3, 0.8].
  const calm = glance ? { gaze: glance } : gaze && { gaze: [gaze[0] * 0.3, gaze[1] * 0.8] as const };
  return withUprightHead({ ...face, look: { ...face.look, ...bent, ...calm } });
}
const ASIDE = 30;
const MAX_NOD_OF_FRONT = 18;

/** The hair looks different from the side, so only a person who leaves or always looks there turns the head so far. */
function limitGlance({ look }: Face, now: PersonMovement, pose: PoseName): PersonMovement {
  const { turn = 0 } = now;
  if (turn >= 90 && (pose === 'sit' || isIdlePose(pose))) return now;
  // `asFlat` switches to the profile above ASIDE, so both turns together may not pass it: a look
  // of 20 and a glance of 25 leave a glance of 10, which ends at 30. A head already beyond 30 gets
  // no further turn.
  const room = ASIDE - (look?.turn ?? 0);
  return now.leaving ? now : { ...now, turn: room < 0 ? 0 : Math.min(room, turn) };
}

/** In a video, the head keeps its direction, because it looks different from the side. */
const atRest = ({ phase: _, moved, swings, nod, ...stance }: PersonStance): PersonStance => stance;

/**
 * Chooses what the eyes aim at, in this order: an explicit `eyed` point, nothing for someone who
 * is posing, the thing in the hands, and finally a point straight ahead for a deeply bent head.
 * Without an aim the face is returned unchanged.
 */
function lookAtHands(
  face: Face,
  { pose: name, build = face.build ?? 'slim', held, eyed, isPosing }: PersonStance,
  { frame: { pose, at, neck }, holding: [inFar, inNear], size }: ReturnType<typeof measurePersonInPose>,
): Face {
  const [a, b] = [at(pose.arms[0][1]), at(pose.arms[1][1])];
  const handled: Point | undefined = inNear
    ? inFar
      ? [(inNear[0] + inFar[0]) / 2, (inNear[1] + inFar[1]) / 2]
      : inNear
    : held && HANDLING.has(name)
      ? TWO_HANDED_POSES.has(name)
        ? [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 30]
        : [b[0], b[1] - 30]
      : undefined;
  // A bent head is seen from the side; from the front, the neck would look broken.
  const ahead: Point | undefined = (pose.nod ?? 0) > MAX_NOD_OF_FRONT ? [neck[0] + 400, neck[1]] : undefined;
  const aim = eyed ?? (isPosing ? undefined : (handled ?? ahead));
  // `onHead` rotates the head by the same sum, so the two have to be changed together for the eyes
  // to meet their target.
  const tilt = (pose.nod ?? 0) + bodyProportionsByBuild[build].stoop * 0.14;
  return aim ? turnGazeTo(face, [neck[0] + 20, neck[1] - 400 * size], aim, tilt) : face;
}

function figure(face: Face, stance: PersonStance): string {
  const {
    pose: name,
    build = face.build ?? 'slim',
    turn,
    held = '',
    perched = '',
    atop = '',
    pendant = '',
    bitten = '',
    slung = '',
    isPacked,
    bag = '',
    lap = '',
    grasps = [],
    arms,
  } = stance;
  const isAway = turn === 'behind';
  const measures = measurePersonInPose(face, stance);
  const { frame, straight, bow, head, size, grip, bite, heldAt, hands, rest } = measures;
  const { pose, at, neck, hip, l, r, k, girth, isSeated, hem, low, waist, seat } = frame;
  const { isChild } = measureBodyScaleAndGirth(face, build);
  const { stoop } = bodyProportionsByBuild[build];
  const { colour, skin, dress, wear = [] } = face;
  const cut = findClothesCut(face);
  const isArmoured = dress === 'armour';
  const isPlated = isArmoured && Boolean(face.isLively) && !face.machine;
  const _steel = steelColour(colour);
  const isBare = face.isBones && !face.isClad;
  // Turns parts about the hip when the person bows. What passes through here is placed by
  // `straight.neck`; the head and arms use the `neck` and pose of the frame and stay outside.
  const bent = (drawing: string) =>
    bow && drawing ? `<g transform="rotate(${bow} ${hip[0]} ${hip[1]})">${drawing}</g>` : drawing;
  const { skirt, skirtPoints, isHanging, reachOf } = drawSkirt(frame);
  const { throat, torso, trunk, nape, collar } = drawTorso(straight);
  const { apron, cape, mantle, scarf } = drawApronAndCape(frame, skirtPoints, isAway);
  const inBothHands = grasps.some(({ other }) => other);
  const shawl = drawShawl(frame, inBothHands);
  const pieces = drawClothingPieces(frame, inBothHands);
  const leg = (i: 0 | 1) => drawLeg(frame, i, { isHanging, isPlated });
  const weave = clothesPattern(face);
  const inPattern = (drawing: string) => (weave && drawing ? drawPatternOnClothes(drawing, weave, hip[0], k) : drawing);

  const { limb, fromUnder } = drawArmsWithHands(face, stance, measures);
  const arm = (i: 0 | 1) => {
    const { upper, lower } = limb(i);
    return upper + lower;
  };
  // The largest y among the ends of a hanging skirt is its lowest point; without a hem or a
  // hanging skirt, `foot` stays undefined. The spread grows with the hem: at girth 1 and the
  // default of 44, no hem gives 22 and a hem of 0.5 gives 39.6.
  const lustre = (fabric: FabricName) => {
    const ends = hem && isHanging ? reachOf(hem) : [];
    const foot = ends.length ? Math.max(...ends.map(({ end }) => end[1])) : undefined;
    return drawFabricOnBody(fabric, colour, {
      neck: straight.neck,
      hip,
      waist,
      foot,
      spread: (cut.spread ?? 44) * girth * (0.5 + (hem ?? 0) * 0.8),
    });
  };
  const plates = (i: 0 | 1) => (isArmoured ? drawJointPlates(frame, i, isPlated) : '');
  const hasBed = wear.includes('flowerbed');
  // With a hood or a long headdress, the head is painted after the torso and garment instead of
  // before them, so that it covers them.
  const isHooded = wear.some(one => one === 'hood' || isLongHeaddress(one));
  const [a, b] = [at(pose.arms[0][1]), at(pose.arms[1][1])];
  const isMoving = stance.now || stance.phase !== undefined;
  // During a movement the eyes aim at where the hands are at rest, which takes a second
  // measurement. Aiming at the swinging hands would turn the head along with them.
  const looking = lookAtHands(face, stance, isMoving ? measurePersonInPose(face, atRest(stance)) : measures);
  const seen = stance.now
    ? asFlat(applyHeadTurnAndExpression(looking, limitGlance(looking, stance.now, name)), stance.now.gaze)
    : asFlat(looking);
  // Transforms apply from right to left: the point 490, 880 of the head drawing becomes the
  // origin, is scaled and turned about, and lands on the neck plus the offset of the skull. Beard
  // and hanging hair pass through here too, so that they stay attached.
  const onHead = (drawing: string) =>
    `<g transform="translate(${neck[0] + head.x} ${neck[1] + head.y + (isAway ? 14 : 0)}) rotate(${(pose.nod ?? 0) + stoop * 0.14}) scale(${size * (build === 'stout' ? 1.12 : 1)} ${size}) translate(-490 -880)">${drawing}</g>`;
  const skull = onHead(
    isAway
      ? drawHeadFromBehind(face, 800)
      : drawHeadWithHats({ ...seen, wear: wear.filter(one => !APART.includes(one)) }, headDrawingFunctions.head),
  );
  const wings = wear.includes('wings')
    ? `<g transform="translate(${neck[0]} ${neck[1] + 60}) scale(0.5)">${drawWings(face, 0, 0)}</g>`
    : '';
  const both = () => {
    if (!held || !TWO_HANDED_POSES.has(name)) return '';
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
  // Three layers of things in the hands: early, between upper arms and forearms, and near the top.
  // `isBehind` must not be combined with `isOpen` or `isHung`, because such a thing would fall
  // into two layers.
  const [behind, between, upon] = [
    inHands(one => Boolean(one.isBehind)),
    inHands(one => !one.isBehind && !one.isOpen && !one.isHung),
    inHands(one => Boolean(one.isOpen || one.isHung)),
  ];
  const isOnBelly = at(pose.arms[0][0])[0] > hip[0] - waist * 0.96 && a[0] < hip[0];
  const isOnChest = a[0] > l[0] && a[1] > neck[1] + 20 * k && a[1] < hip[1] - 90 * k;
  // Decides whether the far arm passes in front of the body. A hand with a target counts by
  // position: at `k` 1 with the far shoulder at -100, a target at -120 does and one at -140 does
  // not, unless the far hand holds something at the face. Without a target, the rest or the place
  // of the hand decides.
  const isRound =
    !pose.isAside &&
    (hands[0]
      ? hands[0][0] > l[0] - 30 * k || grasps.some(one => one.isFar && one.isAtFace)
      : !pose.isBack &&
        (Boolean(rest && createRestingHand(rest, 0).isBefore) ||
          (a[0] > l[0] + 50 * k && a[1] > neck[1] - 30 * k) ||
          isOnBelly ||
          isOnChest));
  const tilted = (drawing: string) =>
    pose.tilt ? `<g transform="translate(-60 60) rotate(${pose.tilt} 0 -420)">${drawing}</g>` : drawing;
  // With `arms` set to 'over', only the near arm is wanted. This has to precede the two returns
  // below, which would deliver a whole skeleton or ghost.
  if (arms === 'over' && (face.isBones || face.isGhost)) return '';
  if (isBare)
    return tilted(
      behind +
        between +
        drawSkeleton(pose, at, { neck, hip, l, r }, skull, held && !TWO_HANDED_POSES.has(name) ? held : '') +
        upon +
        both(),
    );
  if (face.isGhost)
    return drawSheetGhost(
      face,
      onHead,
      { neck, hip, tall: isChild ? 0.6 : 1 },
      behind + between + upon + (held && `<g transform="translate(${at(pose.arms[1][1]).join(' ')})">${held}</g>`),
    );
  const isUp = name === 'lift';
  // An arm hidden by the mantle. A hand with a target never counts, nor does one above its elbow
  // unless there is a rest; otherwise the elbow must be covered or the hand must lie more than 130
  // `k` below the neck.
  const isUnder = (i: 0 | 1) => {
    const [elbow, hand] = pose.arms[i].map(at) as [Point, Point];
    const isRaised = !rest && hand[1] < elbow[1];
    return Boolean(pieces.mantle) && !hands[i] && !isRaised && (pieces.isOnElbow(i) || hand[1] > neck[1] + 130 * k);
  };
  const isUnseen = (i: 0 | 1) => isUnder(i) && pieces.isOut(i);
  const isCovered = Boolean(pieces.mantle) && !pose.isBack && (isUnder(1) || !pieces.isOut(1));
  const [hasFar, hasNear] = [arms !== 'near' && arms !== 'none', arms !== 'far' && arms !== 'none'];
  const [farArm, nearArm] = [
    () => (!hasFar || isUnseen(0) ? '' : arm(0)),
    () => (!hasNear || isUnseen(1) ? '' : arm(1) + plates(1)),
  ];
  const isAbove = ([x, y]: Point) => y < neck[1] + 110 * k && Math.abs(x - neck[0]) < 120 * k;
  // The beard is painted again over the near upper arm, but not when a hand or certain clothing
  // pieces are there, since it would cover them.
  const isBearded = !pieces.breast && !pieces.raised && !isAbove(a) && !isAbove(b);
  const beard = isBearded ? onHead(drawHangingHair({ ...seen, hair: 1 }, headDrawingFunctions.falls)) : '';
  // Gives an arm in two parts so that `armsBefore` can slip a thing between them. Empty parts mean
  // that the arm is painted elsewhere or not at all.
  const before = (i: 0 | 1, isSeen: boolean): readonly [upper: string, lower: string] => {
    if (!isSeen || isUnder(i)) return ['', ''];
    if (pieces.mantle) return fromUnder(i, pieces);
    const { upper, lower } = limb(i);
    return [upper + (i ? pieces.raised + beard : plates(0)), lower];
  };
  const armsBefore = () => {
    // Beside a skirt, `farArm` has already been painted behind the body; the forearm is repeated
    // here so that a hand below `low` lies over the skirt.
    const isBeside = !isRound && !pose.isAside && !pose.isBack && !pieces.mantle && hem && a[1] > low && hasFar;
    const [far, near] = [
      isBeside ? (['', limb(0).lower] as const) : before(0, isRound && hasFar),
      before(1, !pose.isBack && !isCovered && hasNear),
    ];
    // Both upper arms come first, then the thing, then both forearms, which thus close over it.
    // With nothing between, the far arm is finished before the near one starts.
    return between ? far[0] + near[0] + between + far[1] + near[1] : far.join('') + near.join('');
  };
  const onBack =
    slung &&
    `<g transform="translate(${(neck[0] + hip[0]) / 2 - 30} ${(neck[1] + hip[1]) / 2 - 40}) scale(${k}) rotate(-28)">${slung}</g>`;
  const inLap = lap && isSeated && `<g transform="translate(${hip[0] + 178 * k} ${hip[1] - 40 * k})">${lap}</g>`;
  const onShoulder = perched && `<g transform="translate(${l[0] + 28 * k} ${l[1]}) scale(${k})">${perched}</g>`;
  // From behind, the layers are reversed: the arms and the things in the hands come first and are
  // covered by the torso, while slung things, bag and wings end up on top.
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
        strokePath(
          `M${straight.neck[0] + 2} ${straight.neck[1] + 34 * k}L${hip[0]} ${low - 8}`,
          3.6,
          OUTLINE_COLOUR,
          0.35,
        ),
    ) +
    plates(0) +
    plates(1) +
    cape +
    shawl.back +
    skull +
    onBack +
    (bag && drawBagAtHip(frame, bag)) +
    wings;
  const bagged = bag && drawBagAtHip(frame, bag);
  // Apart from the repeated forearm, an arm has one slot. The far arm goes early unless `isRound`,
  // then before the mantle if `isUnder(0)`, otherwise into `armsBefore`; the near arm goes early
  // for `isBack`, before the mantle if `isCovered`, otherwise also into `armsBefore`. The
  // conditions exclude one another, so a change to one has to be matched in the others, or an arm
  // appears twice or vanishes. A fin or wisp takes the place of legs and skirt.
  const drawn =
    arms === 'over'
      ? nearArm()
      : isAway
        ? away()
        : wings +
          onBack +
          cape +
          shawl.back +
          pieces.behind +
          behind +
          (isUp ? both() : '') +
          (isRound ? '' : farArm()) +
          (pose.isBack ? nearArm() : '') +
          (face.beast ? drawAnimalTail(face.beast, skin, hip, k) : '') +
          (face.fin || face.wisp ? '' : leg(0) + leg(1) + inPattern(skirt())) +
          (isHooded ? '' : skull) +
          bent(nape) +
          bent(
            inPattern(torso) +
              (face.fabric && dress !== 'bare' ? lustre(face.fabric) : '') +
              drawGarment({
                face,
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
                ? drawTattoo(skin, straight.neck[0] + 22, straight.neck[1] + 104 * k, 0.56 * k)
                : ''),
          ) +
          (face.wisp ? drawGhostTail(face.wisp, hip, seat, k) : '') +
          (face.fin ? drawMermaidTail(face.fin, hip, pose.legs[1].map(at) as [Point, Point], seat) : '') +
          (isRound ? '' : plates(0)) +
          apron +
          (pendant && `<g transform="translate(${neck[0] + 4} ${neck[1] + 16 * k}) scale(${k})">${pendant}</g>`) +
          (isHooded ? skull : '') +
          onHead(drawHangingHair(seen, headDrawingFunctions.falls) + drawEarphone(seen)) +
          onShoulder +
          (atop &&
            `<g transform="translate(${neck[0] + head.x} ${neck[1] + head.y - 610 * size}) scale(${k})">${atop}</g>`) +
          (inLap || '') +
          mantle +
          scarf +
          pieces.breast +
          (isPacked ? drawTrouserBraces(frame) : '') +
          bagged +
          (isRound && isUnder(0) ? farArm() : '') +
          (isCovered ? nearArm() : '') +
          (pieces.mantle && pieces.mantle + onHead(drawHangingHair(seen, headDrawingFunctions.falls))) +
          armsBefore() +
          (pose.isBack || isCovered || !hasNear ? '' : plates(1)) +
          (hasBed ? drawFlowersInSoil(l[0], l[1] - 14, 0.62) : '') +
          pieces.over +
          shawl.front +
          (bitten &&
            `<g transform="translate(${neck[0] + 50 * bite} ${neck[1] - 57 * bite}) scale(${bite})">${bitten}</g>`) +
          upon +
          (isUp ? '' : both());
  return tilted(drawn);
}
