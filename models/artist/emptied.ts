import { skullOf } from '../../art/things/dressing';
import { handheld } from '../../art/things/habits';
import type { Placed } from './arranging';
import type { Sketch, Thing } from './reading';

/** Whatever stands there by itself. */
export const isThing = ({ isPerson, unit }: Placed) =>
  !isPerson &&
  !unit.face &&
  !unit.isTaken &&
  !unit.rider &&
  !skullOf(unit.name) &&
  !(handheld as ReadonlySet<string>).has(unit.name);

/** What a picture still shows when everybody has gone, with all that they had on them. */
export function leftOf(sketch: Sketch): Sketch {
  const { seat, things } = sketch;
  const isLeft = ({ name, isHeld, isPerched, isSlung, isAtop }: Thing) =>
    !skullOf(name) && !isHeld && !isPerched && !isSlung && !isAtop && !handheld.has(name);
  const standing = things.filter(isLeft);
  return {
    ...sketch,
    people: [],
    crowd: undefined,
    act: undefined,
    meanwhile: undefined,
    together: undefined,
    pose: undefined,
    gesture: undefined,
    seat: undefined,
    things: seat && !standing.some(({ name }) => name === seat) ? [...standing, { name: seat } as Thing] : standing,
  };
}
