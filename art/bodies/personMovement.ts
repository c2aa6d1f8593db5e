/*
 * Turns a requested movement into a changed stance, a changed face and a transform around the
 * finished drawing. `applyMovementToStance` translates gestures and movements of things into
 * `swings`, one slot per hand, and shifts the drawing of the thing by what the hand cannot follow.
 * `swingArms` resolves those swings against a measured body, and `movePointWithHand` moves a point
 * of a grasp by the resulting way. Offsets in swings are unscaled, with y growing downwards, until
 * `swingArms` multiplies them by `size`.
 */
import type { HandGestureName } from '../covers/posters/handGestures';
import { applyFaceMovement, shiftDrawing } from '../covers/posters/portraitMovement';
import type { Face } from '../heads/face';
import type { ItemShift, PersonMovement } from '../heads/personMovementTypes';
import { personPoses } from './body';
import { fitMovementToStance } from './bodyMovement';
import { type Grasp, type HandPositions, moveHandsToTargets } from './grasp';
import type { PersonPose, Point } from './pose';
import type { HandMovement, HandMovements, PersonStance } from './stance';
import { distanceOfTwoSteps, isGait } from './steps';

const SMALL = 0.36;
const LEAVING = 0.5;
const NODDING = 40;

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/**
 * Where the near hand goes for a gesture, measured from the neck, with positive y below it;
 * `mirrored` gives the far hand its place.
 */
const HANDS: Record<HandGestureName, Point> = {
  stop: [172, -196],
  warn: [168, -150],
  two: [168, -150],
  palm: [236, 30],
  thumb: [176, 40],
  fist: [150, -20],
  guard: [140, -10],
  salute: [112, -214],
  brow: [92, -196],
  hair: [74, -270],
  temple: [122, -160],
  spectacles: [116, -150],
  rim: [112, -150],
  ear: [130, -150],
  cheek: [96, -90],
  mouth: [88, -76],
  bite: [82, -64],
  psst: [82, -66],
  chin: [70, -30],
  rest: [74, -30],
  heart: [14, 126],
  lapel: [46, 110],
  hold: [10, 190],
  belly: [26, 270],
};
const MOUTH: Point = [90, -50];
const CROWN: Point = [44, -330];
const BESIDE: Point = [186, -210];

/**
 * The farthest that a hand follows a thing; `loose` moves the drawing by the remainder. With y
 * 300, the hand goes down 230 and the thing another 70. Sideways, a single hand follows at 0.6, so
 * it reaches the limit at an x of about 383.
 */
const HELD = 230;
const LOWERED: Point = [44, 110];
/** A thing in both hands hardly moves to the side or turns, so that both still hold it. */
const [SWAY, TILT] = [24, 5];
const NECK_HEIGHT = 790;
const USUAL_GRASP: Pick<Grasp, 'at' | 'span' | 'other' | 'isAtFace' | 'isBehind'> = {
  at: [172, 140],
  span: { left: 0, right: 0, top: 0 },
};

const EATING = { ...USUAL_GRASP, isAtFace: true };
/** Poses in which the thing in the hand touches another one, such as a shovel in the ground, or aims at it. */
const USING = /^(?:dig|pour|cook|row|prepare|write|point|lap|carry|bear)$/;
/** A lowered cup or ice cream is upright; at the mouth, it leans towards the face. */
const UPRIGHT = -30;

const mirrored = ([x, y]: Point): Point => [-x, y];

/** Heights measured from the neck. A thing that is raised higher would leave the picture. */
const [CHEST, CHIN, CROWN_TOP, HIGHEST] = [80, -10, -340, -470];
const RISE = 130;
const [HEAD_HALF_WIDTH, FARTHEST] = [120, 250];

function carried(
  { at, span, other, isAtFace, isBehind }: typeof USUAL_GRASP,
  { atMouth = 0, atCrown = 0, atEyes = 0, aloft = 0, x = 0, y = 0 }: ItemShift,
): HandMovement {
  const top = Math.min(0, span.top);
  const isBeforeFace = at[0] + span.left < HEAD_HALF_WIDTH;
  // Limits the top of a thing held aloft: 130 above its present top or at the crown, whichever is
  // higher, but not past HIGHEST. With the hand at y 140 and a thing reaching 200 above it, the
  // top goes to -340 and the hand to -140.
  const highest = Math.max(HIGHEST, Math.min(at[1] + top - RISE, CROWN_TOP));
  const raised = Math.max(BESIDE[1], Math.min(at[1], highest - top));
  const beside = isBehind ? at[0] : within(HEAD_HALF_WIDTH - span.left, BESIDE[0], FARTHEST);
  // The strongest of the four wishes wins, and the earlier one on a tie. Its strength is kept as
  // `far`, so the hand can approach the target gradually.
  const [to, far] = [
    [[MOUTH[0], MOUTH[1] - top * 0.8], atMouth],
    [CROWN, atCrown],
    [HANDS.spectacles, atEyes],
    [[beside, raised], aloft],
  ].reduce((a, b) => ((b[1] as number) > (a[1] as number) ? b : a)) as [Point, number];
  // A person who already eats, drinks or smokes lowers the hand between two bites.
  if (isAtFace && (atMouth || atEyes)) return { by: LOWERED, far: other ? 0 : atMouth };
  if (far > 0) return { to, far };
  // Higher up, a box in both hands would hide the upper arms, and a violin the face.
  const up = other || isBeforeFace ? Math.min(0, (other ? CHEST : CHIN) - at[1] - top) : -HELD;
  const aside = other ? SWAY : HELD;
  // A thing that reaches above the chin may not move to the left, where it would cross the face.
  return { by: [within(x * 0.6, top < CHIN - at[1] ? 0 : -aside, aside), within(y, up, HELD)], far: 1 };
}

const turnInHand = ({ at, span, other, isAtFace }: typeof USUAL_GRASP, turn: number) => {
  if (other) return within(turn, -TILT, TILT);
  if (isAtFace) return -turn;
  // A long thing would cross the face if it leant back.
  return span.top < CHIN - at[1] ? Math.max(turn, -TILT) : turn;
};

/** What leaves the hand falls to the ground, not through it. */
const loose = (grasp: typeof USUAL_GRASP, { x = 0, y = 0, turn = 0, ...rest }: ItemShift): ItemShift => ({
  ...rest,
  turn: turnInHand(grasp, turn),
  x: x - within(x, -HELD / 0.6, HELD / 0.6),
  y: Math.min(y - within(y, -HELD, HELD), Math.max(0, NECK_HEIGHT - HELD - grasp.at[1] - (grasp.span.foot ?? 0))),
});

const WAY_OUT = 950;
/** People who already walk or run cross the picture anyway. */
export const canLeave = (stance: PersonStance, { rise }: PersonMovement) =>
  !isGait(stance.pose) && (isUpright(stance) || rise === 1) && !stance.touch?.some(Boolean);
const isUpright = ({ pose }: PersonStance) => personPoses[pose].hip[1] < personPoses.stand.hip[1] + 70;

export function applyMovementToStance(stance: PersonStance, now: PersonMovement): PersonStance {
  const { act, isBoth, reach = 1, sway = 0, leaving } = now;
  // The phase follows from the distance covered, the same one that `movePersonDrawing` shifts by,
  // so that the feet do not slide over the ground.
  const stride = leaving
    ? (['walk', ((leaving * WAY_OUT) / 1000 / distanceOfTwoSteps('walk')) % 1] as const)
    : now.stride;
  const { grasps = [], held } = stance;
  const holder = grasps.length ? (grasps[0]!.isFar ? 0 : 1) : held ? 1 : undefined;
  const swings: [HandMovement?, HandMovement?] = [undefined, undefined];
  const [grasp = stance.arms === 'over' ? EATING : USUAL_GRASP] = grasps;
  // Rises from 0 to 1 at half the phase and returns to 0, so a repeated cycle has no jump; without
  // a phase it stays 0.
  const beat = (1 - Math.cos((stance.phase ?? 0) * 2 * Math.PI)) / 2;
  const isHammering = /^(?:forge|strike)$/.test(stance.pose);
  const blow = isHammering ? { x: 80 * beat, y: 220 * beat, turn: 60 * beat } : undefined;
  const isUsed = stance.company === 'touching' || USING.test(stance.pose);
  // For a thing already at the face, `carried` reads `atMouth` as the way down: 0 stays at the
  // mouth and 1 is fully lowered. `turnInHand` reverses the turn, so the lowered thing is turned
  // by 30.
  const eaten = { atMouth: beat, turn: UPRIGHT * beat };
  const thing = blow ?? (grasp.isAtFace ? eaten : isUsed ? undefined : now.thing);
  if (thing && holder !== undefined) {
    swings[holder] = carried(grasp, thing);
    if (grasp.other) swings[1 - holder] = { isFollowing: true, far: 1 };
  }
  // Without the second hand, a thing that needs both would hang in the air. The pose can already be the gesture.
  if (act && !grasp.other && act !== (stance.pose as string)) {
    // A first grasp in the near hand sends the gesture to the far hand; otherwise the near hand
    // makes it. With `isBoth`, the gesture also replaces the swing of the holding hand.
    const free = grasps.some(({ isFar }) => Boolean(isFar) === (holder === 0)) && holder === 1 ? 0 : 1;
    const [x, y] = HANDS[act];
    for (const i of isBoth ? [0, 1] : [free]) {
      const to: Point = [x + sway * 5, y + Math.abs(sway)];
      swings[i] = { to: i ? to : mirrored(to), far: within(reach, 0, 1) };
    }
  }
  const moved = (drawing: string) => (thing ? (shiftDrawing(drawing, loose(grasp, thing)) ?? '') : drawing);
  // Later entries win, so the stride has to follow `fitMovementToStance` for its pose and phase to
  // count. Only the first grasp has its drawing shifted, because `thing` moves that one.
  return {
    ...stance,
    ...fitMovementToStance(stance, now),
    ...(stride &&
      (leaving || isUpright(stance)) && {
        pose: stride[0],
        phase: leaving ? stride[1] : (stance.phase ?? stride[1]),
        moved: {},
        attitude: undefined,
      }),
    swings,
    grasps: grasps.map((one, i) => (i ? one : { ...one, drawing: moved(one.drawing) })),
    ...(held && { held: moved(held) }),
  };
}

export function applyHeadTurnAndExpression(face: Face, now: PersonMovement): Face {
  const { tilt = 0, turn = 0, gaze, blown } = now;
  const moved = applyFaceMovement(face, now);
  const { look = {} } = moved;
  return {
    ...moved,
    look: {
      ...look,
      tilt: (look.tilt ?? 0) + tilt * 0.8,
      turn: (look.turn ?? 0) + turn,
      ...(gaze && { gaze }),
      ...(blown && { blown }),
    },
  };
}

export const isPersonLeavingPicture = ({ across = 0, up = 0 }: PersonMovement = {}) => Math.abs(across) > 60 || up > 60;

/**
 * Up to 40 of `up` shows as a nod, and only the rest lifts the person in `movePersonDrawing`: an
 * `up` of 100 gives -16 here and a lift of 54 there.
 */
export const computeNodAngle = ({ up = 0, gaze }: PersonMovement) =>
  within(-up, -NODDING, NODDING) * 0.4 + within(gaze?.[1] ?? 0, -1, 1) * 5;

export function movePersonDrawing(
  drawing: string,
  { across = 0, up = 0, near = 1, lean = 0, opacity = 1, leaving }: PersonMovement,
  stance: PersonStance,
) {
  // People who have stood up are nearer to the viewer.
  const low = isUpright(stance) ? 0 : 140;
  if (leaving) return `<g transform="translate(${-WAY_OUT * leaving} ${low}) scale(-1 1)">${drawing}</g>`;
  const x = across * (SMALL + LEAVING * Math.min(1, Math.abs(across) / 1000) ** 2);
  const y = -(up - within(up, -NODDING, NODDING)) * 0.9;
  // The lean turns about the feet, whereas the size changes about a point 460 above them.
  return `<g transform="translate(${x} ${y}) rotate(${lean * 0.5}) translate(0 -460) scale(${near}) translate(0 460)"${opacity < 1 ? ` opacity="${opacity}"` : ''}>${drawing}</g>`;
}

interface Body {
  neck: Point;
  shoulders: readonly [Point, Point];
  size: number;
  at: (point: Point) => Point;
  undo: (point: Point) => Point;
}

export function swingArms(pose: PersonPose, swings: HandMovements, { neck, at, ...body }: Body) {
  const ways = swings.map((swing, i): Point => {
    if (!swing) return [0, 0];
    const [x, y] = at(pose.arms[i]![1]);
    const { to, by = [0, 0], far } = swing;
    const [dx, dy] = to
      ? [neck[0] + to[0] * body.size - x, neck[1] + to[1] * body.size - y]
      : [by[0] * body.size, by[1] * body.size];
    return [dx * far, dy * far];
  }) as [Point, Point];
  // This has to wait until both ways are known. The following hand copies the way of the other
  // one, so the distance between them stays the same.
  for (const i of [0, 1] as const) if (swings[i]?.isFollowing) ways[i] = ways[1 - i]!;
  // A hand that does not move stays undefined instead of getting its present position as a target.
  const hands = ways.map(([dx, dy], i) => {
    const [x, y] = at(pose.arms[i]![1]);
    return dx || dy ? ([x + dx, y + dy] as const) : undefined;
  }) as unknown as HandPositions;
  return { pose: moveHandsToTargets(pose, { ...body, hands }), hands, ways };
}

export const movePointWithHand = ([x, y]: Point, { isFar }: Grasp, ways?: readonly [Point, Point]): Point => {
  const [dx, dy] = ways?.[isFar ? 0 : 1] ?? [0, 0];
  return [x + dx, y + dy];
};
