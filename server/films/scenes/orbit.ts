import { isPerson, type World } from './world';

/** The camera goes all round whoever stands there: they are seen from every side, and the land passes behind them. */

const ROUND =
  /\b(?:camera|drone|shot|view)\b[^.;,]{0,16}? (?:circl|orbit|spin|rotat|swirl|mov|fl|go|turn)(?:e?s|ies|ing)? (?:all )?(?:around|round|about)\b|\b(?:orbit(?:ing)?|circling|360(?: ?°|[- ]degrees?)?)[- ](?:shot|camera|view)\b|\b(?:camera|drone) (?:slowly |gently |then )?(?:circles|orbits|circling|orbiting)\b/i;
export const isRound = (text: string) => ROUND.test(text);

type Side = NonNullable<World['bodies'][number]['look']['turn']>;
/** From the front, over their right side and their back, and round again. */
const SIDES: readonly (readonly [turn: Side | undefined, side: 1 | -1])[] = [
  [undefined, 1],
  ['side', 1],
  ['behind', 1],
  ['behind', -1],
  ['side', -1],
  [undefined, -1],
];

export function orbited(world: World, part: number) {
  const turn = part * 2 * Math.PI;
  const [turned, side] = SIDES[Math.floor(part * SIDES.length + 0.5) % SIDES.length]!;
  for (const [id, body] of world.bodies.entries()) {
    const [far, deep] = [body.x * Math.cos(turn), body.x * Math.sin(turn)];
    const size = 1 + 0.1 * deep;
    Object.assign(body, { x: far, z: body.z + deep, wide: body.wide * size, high: body.high * size });
    if (isPerson(world.roles[id]!) && !body.look.mount && body.look.pose !== 'lie')
      Object.assign(body, { look: { ...body.look, ...(turned && { turn: turned }) }, side });
    else body.side = (body.side * Math.sign(Math.cos(turn) || 1)) as 1;
  }
}
