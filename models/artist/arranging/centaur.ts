import type { PoseName } from '../../../art/bodies/body';
import { finely } from '../../../art/bodies/limbs';
import { person } from '../../../art/bodies/person';
import type { Face } from '../../../art/heads/face';
import { place as put } from '../../../art/lib/lit';
import { boxOf, drawingOf } from '../../../art/things/drawn';
import { skullOf } from '../../../art/things/dressing';
import type { Somebody } from '../reading/sketch';
import type { InHand, Scene, Unit } from './unit';

const BODY = 0.74;
const WAIST = -440;

type Stance = Parameters<typeof person>[1];

export const artistOf = ({ isCentaur, isLively }: Face & Pick<Somebody, 'isCentaur'>) =>
  isCentaur && isLively ? (face: Face, stance: Stance) => centaur(face, stance) : person;

/** How far a centaur reaches behind and in front of its waist, and its height; in heights of a person. */
export const SPAN = { back: 0.86, front: 0.14, high: 1.28 };

/** Draws the human half above y = 0, and the horse below it. */
function centaur(face: Face, stance: Stance, gait?: 'run'): string {
  const steed = { name: 'steed', colour: face.hairColour, gait } as const;
  const box = boxOf(steed);
  const each = (BODY * 1000) / box.height;
  const chest = skullOf('steed', gait)!;
  const [left, up] = [(chest.x - 2) * each, (chest.y + 40 - 150) * each];
  const horse = `<g transform="translate(${-left} ${-150 * each}) scale(${each})">${finely(drawingOf({ ...steed, phase: stance.phase }), 0.7)}</g>`;
  const rider = `<g transform="translate(0 ${up}) scale(1.12) translate(0 ${-WAIST})"><clipPath id="waist"><path d="M-900 -1500H900V${WAIST}Q0 ${WAIST + 70} -900 ${WAIST}Z"/></clipPath><g clip-path="url(#waist)">${person(face, stance)}</g></g>`;
  return (stance.arms === 'over' ? '' : horse) + rider;
}

export function unitOfCentaur(face: Somebody, isRunning: boolean, inHand: InHand, { lit }: Scene): Unit {
  return {
    wide: SPAN.back + SPAN.front,
    high: SPAN.high,
    where: 'ground',
    name: 'person',
    loose: [],
    face,
    draw(x, foot, scale, { canvas, phase }) {
      const pose: PoseName = inHand.held ? 'hold' : isRunning ? 'guard' : 'ease';
      const whole = centaur(face, { pose, ...inHand, phase }, isRunning ? 'run' : undefined);
      const at = x + ((SPAN.back - SPAN.front) / 2) * scale;
      const drawing = `<g transform="translate(${at * 1000} ${foot * 1000}) scale(${scale})">${whole}</g>`;
      return [put(canvas, drawing, { x, y: foot - scale * 0.6, size: scale * 0.9, edge: scale * 0.17 }, lit)];
    },
  };
}
