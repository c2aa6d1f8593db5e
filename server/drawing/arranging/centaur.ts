import type { PoseName } from '../../../assets/src/world/body';
import { finely } from '../../../assets/src/world/limbs';
import { person } from '../../../assets/src/world/person';
import { place as put } from '../../../assets/src/world/portrait';
import { skullOf } from '../dressing';
import type { Somebody } from '../reading';
import { boxOf, drawingOf } from '../things';
import type { InHand, Scene, Unit } from './unit';

/** How tall the horse is for whoever grows out of it, and where they do. */
const BODY = 0.74;
const WAIST = -440;

/** Somebody to the waist, and a horse from there on. */
export function unitOfCentaur(face: Somebody, isRunning: boolean, inHand: InHand, { lit }: Scene): Unit {
  const steed = { name: 'steed', colour: face.hairColour, gait: isRunning ? ('run' as const) : undefined } as const;
  const box = boxOf(steed);
  const each = (BODY * 1000) / box.height;
  const [wide, high] = [(box.width * each) / 1000, 1.28];
  return {
    wide,
    high,
    where: 'ground',
    name: 'person',
    loose: [],
    face,
    draw(x, foot, scale, { canvas, phase }) {
      const pose: PoseName = inHand.held ? 'hold' : isRunning ? 'guard' : 'ease';
      const chest = skullOf('steed', steed.gait)!;
      const horse = `<g transform="translate(${-(box.x + box.width / 2) * each} ${-150 * each}) scale(${each})">${finely(drawingOf({ ...steed, phase }), 0.7)}</g>`;
      const [left, up] = [(chest.x - 2 - box.x - box.width / 2) * each, (chest.y + 40 - 150) * each];
      const whole = person(face, { pose, ...inHand, phase, isPlated: true });
      const rider = `<g transform="translate(${left} ${up}) scale(1.12) translate(0 ${-WAIST})"><clipPath id="waist"><path d="M-900 -1500H900V${WAIST}Q0 ${WAIST + 70} -900 ${WAIST}Z"/></clipPath><g clip-path="url(#waist)">${whole}</g></g>`;
      const drawing = `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${scale})">${horse}${rider}</g>`;
      return [put(canvas, drawing, { x, y: foot - scale * 0.6, size: scale * 0.9, edge: scale * 0.17 }, lit)];
    },
  };
}
