import type { PoseName } from '../../../art/bodies/body';
import { reduceOutlineWidth } from '../../../art/bodies/limbs';
import { person } from '../../../art/bodies/person';
import type { Face } from '../../../art/heads/face';
import { paintLitDrawing as put } from '../../../art/lib/lighting';
import { drawThing, measureThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { SketchPerson } from '../reading/sketch';
import type { HeldItems, SceneContext, SceneUnit } from './unit';

const BODY = 0.74;
const WAIST = -440;

type Stance = Parameters<typeof person>[1];

export const chooseBodyDrawingFunction = ({ isCentaur, isLively }: Face & Pick<SketchPerson, 'isCentaur'>) =>
  isCentaur && isLively ? (face: Face, stance: Stance) => drawCentaur(face, stance) : person;

/** Length of a centaur behind and in front of its waist, and its height, in heights of a person. */
export const CENTAUR_SIZE = { back: 0.86, front: 0.14, high: 1.28 };

function drawCentaur(face: Face, stance: Stance, gait?: 'run'): string {
  const steed = { name: 'steed', colour: face.hairColour, gait } as const;
  const box = measureThing(steed);
  const each = (BODY * 1000) / box.height;
  const chest = findAnimalHeadArea('steed', gait)!;
  const [left, up] = [(chest.x - 2) * each, (chest.y + 40 - 150) * each];
  const horse = `<g transform="translate(${-left} ${-150 * each}) scale(${each})">${reduceOutlineWidth(drawThing({ ...steed, phase: stance.phase }), 0.7)}</g>`;
  const rider = `<g transform="translate(0 ${up}) scale(1.12) translate(0 ${-WAIST})"><clipPath id="waist"><path d="M-900 -1500H900V${WAIST}Q0 ${WAIST + 70} -900 ${WAIST}Z"/></clipPath><g clip-path="url(#waist)">${person(face, stance)}</g></g>`;
  return (stance.arms === 'over' ? '' : horse) + rider;
}

export function createCentaurUnit(
  face: SketchPerson,
  isRunning: boolean,
  inHand: HeldItems,
  { lit }: SceneContext,
): SceneUnit {
  return {
    wide: CENTAUR_SIZE.back + CENTAUR_SIZE.front,
    high: CENTAUR_SIZE.high,
    where: 'ground',
    name: 'person',
    loose: [],
    face,
    draw(x, foot, scale, { canvas, phase }) {
      const pose: PoseName = inHand.held ? 'hold' : isRunning ? 'guard' : 'ease';
      const match = drawCentaur(face, { pose, ...inHand, phase }, isRunning ? 'run' : undefined);
      const at = x + ((CENTAUR_SIZE.back - CENTAUR_SIZE.front) / 2) * scale;
      const drawing = `<g transform="translate(${at * 1000} ${foot * 1000}) scale(${scale})">${match}</g>`;
      return [put(canvas, drawing, { x, y: foot - scale * 0.6, size: scale * 0.9, edge: scale * 0.17 }, lit)];
    },
  };
}
