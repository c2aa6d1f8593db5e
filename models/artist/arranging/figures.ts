import type { PoseName } from '../../../art/bodies/body';
import { isGait } from '../../../art/bodies/steps';
import type { AccessoryName } from '../../../art/clothes/wear';
import { INK_COLOUR } from '../../../art/creatures/kinds/drawingKit';
import { type FullBodyPlacement, paintFullBody } from '../../../art/heads/portrait';
import { paintLitDrawing as put } from '../../../art/lib/lighting';
import { personHeightByBuild } from '../../../art/things/thingProperties';
import { createGroupPerformingAct } from '../acts/acting';
import { type ActDefinition, actDefinitions } from '../acts/acts';
import type { Posture } from '../acts/postures';
import type { SketchAction, SketchPerson } from '../reading/sketch';
import { paintStool } from './joinedUnits';
import { type HeldItems, isEmptyHanded, isOpenWater, type SceneContext, type SceneUnit } from './unit';

const UPRIGHT = new Set<Posture>(
  'stand ease reach hold eat point wave carry work ponder offer hug drape waltz bear folded akimbo loose clasp'.split(
    ' ',
  ) as Posture[],
);

const HIGH = new Set<AccessoryName>(['cook', 'tophat', 'pointedHat', 'tricorn', 'beanie', 'brimmed', 'crown']);

export function spaceForHeldThings({ grasps = [] }: HeldItems, size: number) {
  const ends = grasps.map(({ at: [x], span }) => [x + span.left * size, x + span.right * size] as const);
  const half = size < 1 ? 160 : 210;
  const left = Math.max(0, ...ends.map(([from]) => -from - half)) / 1000;
  const right = Math.max(0, ...ends.map(([, to]) => to - half)) / 1000;
  const top = Math.max(
    0,
    ...grasps.map(({ at: [, y], span }) => (size < 1 ? 395 - y * 0.5 : 790 - y) - span.top * size),
  );
  return { wide: left + right, aside: (right - left) / 2, high: top / 1000 };
}

const gaitOfPose = (pose?: string) => (isGait(pose) ? pose : pose === 'wheel' ? 'walk' : undefined);

export function createPersonUnit(
  face: SketchPerson,
  given: Posture | undefined,
  inHand: HeldItems,
  { lit, place }: SceneContext,
  flip: boolean,
  isFlying = false,
  {
    isLoaded,
    ...worn
  }: Pick<
    FullBodyPlacement,
    'perched' | 'atop' | 'pendant' | 'bitten' | 'slung' | 'isPacked' | 'bag' | 'lap' | 'isPair'
  > & {
    isLoaded?: boolean;
  } = {},
): SceneUnit {
  // A mermaid can't stand on land.
  const pose =
    face.fin && !isOpenWater(place) && place !== 'underwater' && (given ?? 'stand') === 'stand' ? 'sit' : given;
  const held = !isEmptyHanded(inHand);
  const isAloft = pose === 'dive' || pose === 'soar';
  const room = spaceForHeldThings(inHand, face.build === 'child' ? 0.62 : 1);
  return {
    wide:
      room.wide +
      (face.wear?.includes('wings') ? 0.3 : 0) +
      (isAloft
        ? 1.3 * (face.size ?? 1)
        : pose === 'bear' || pose === 'doze'
          ? 0.66
          : (face.size ?? 1) > 1
            ? 0.44 * face.size!
            : pose === 'point' || pose === 'offer'
              ? 0.78
              : held && pose === 'reach'
                ? 0.36
                : face.build === 'child'
                  ? 0.34
                  : 0.39),
    high: Math.max(
      room.high,
      isAloft
        ? 0.86
        : personHeightByBuild[face.build ?? 'slim'] * (face.size ?? 1) +
            (face.wear?.some(one => HIGH.has(one)) ? 0.12 : 0) +
            (isLoaded ? 0.2 : 0) +
            (pose === 'strike'
              ? 0.26
              : pose === 'lift' && held
                ? 0.36
                : pose === 'up'
                  ? 0.14
                  : held && pose === 'reach'
                    ? face.build === 'child'
                      ? 0.03
                      : 0.18
                    : 0),
    ),
    isUpright: UPRIGHT.has(pose ?? 'stand') && !isFlying && !face.wisp,
    where: isFlying ? 'sky' : 'ground',
    name: 'person',
    isLeft: flip,
    gait: gaitOfPose(pose),
    loose: [],
    face,
    draw: (x, foot, scale, { canvas, phase }) => [
      ...(pose === 'sit' || pose === 'doze' || pose === 'sip' || pose === 'groom'
        ? [paintStool(canvas, x, foot, scale, { lit, place: face.fin ? 'coast' : place })]
        : []),
      paintFullBody(
        canvas,
        {
          face,
          pose: (pose as PoseName | undefined) ?? (inHand.held ? 'hold' : face.isLively ? 'ease' : 'stand'),
          x: inHand.held && pose === 'reach' ? x - 0.09 * scale : x - (flip ? -1 : 1) * room.aside * scale,
          foot,
          tall: scale * (face.size ?? 1),
          flip,
          ...inHand,
          ...worn,
          ...(face.stir?.now?.atop?.size === 0 && { atop: undefined }),
          phase,
          turn: face.isAway || (place === 'shopfront' && !pose && !held) ? 'behind' : undefined,
        },
        lit,
      ),
      ...(face.isAway && face.wear?.some(one => one === 'brimmed' || one === 'tophat')
        ? [put(canvas, hatOver(x, foot, scale * (face.size ?? 1)), { x, y: foot - scale, size: scale * 0.3 }, lit)]
        : []),
    ],
  };
}

export function createUnitOfPeopleInAct(
  people: SketchPerson[],
  act: SketchAction,
  { lit }: SceneContext,
  worn?: readonly { perched?: string; pendant?: string }[],
): SceneUnit {
  const { wide, high, draw, isUpright, isAfloat, isInWater } = createGroupPerformingAct(people, act, worn);
  const { isOverWater }: ActDefinition = actDefinitions[act.name];
  return {
    wide,
    high,
    isUpright,
    hasOwnWater: isInWater || isOverWater,
    where: isAfloat ? 'water' : 'ground',
    name: 'person',
    gait: gaitOfPose((actDefinitions[act.name] as ActDefinition).pose),
    loose: [],
    draw: (x, foot, scale, { canvas, phase, part }) => draw(canvas, x, foot, scale, lit, phase, part),
  };
}

const onHead = 'translate(0 -248) scale(0.7)';

const hatOver = (x: number, foot: number, tall: number) =>
  `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${tall}) ${onHead}" fill="#3A3440" stroke="${INK_COLOUR}" stroke-width="8" stroke-linejoin="round"><path d="M-98 -940C-104 -1020 -96 -1082 -40 -1086C-14 -1074 14 -1074 40 -1086C96 -1082 104 -1020 98 -940Z"/><path d="M-176 -934C-90 -976 90 -976 176 -934C90 -900 -90 -900 -176 -934Z"/></g>`;
