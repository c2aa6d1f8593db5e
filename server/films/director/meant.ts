/*
 * Looks up a thing to draw for each doing that comes with a meant noun, finds it in the cast or
 * adds it there, and writes its id into the slot the doing asks for. Doings that mean nothing, or
 * something `thingFor` doesn't know, go through unchanged. The moments are copied, but the
 * company's own cast grows.
 */
import { table } from '../../../kit/table';
import { thingFor } from '../takes/things';
import { type Company, partOf } from './cast';
import type { Doing } from './rows';

/** What nobody names, because there is no other way: whoever throws has a ball, and a cellist has a cello. */

const INSTRUMENTS = table<Readonly<Record<string, string>>>({
  pianist: 'piano',
  organist: 'piano',
  guitarist: 'guitar',
  busker: 'guitar',
  cellist: 'cello',
  drummer: 'drum',
  trumpeter: 'trumpet',
  flutist: 'flute',
  flautist: 'flute',
  harpist: 'harp',
  saxophonist: 'saxophone',
  accordionist: 'accordion',
});
const instrumentOf = (noun = '') => INSTRUMENTS[noun] ?? 'violin';

export const withMeant = <Moment extends { doing: Doing }>(moments: readonly Moment[], { cast }: Company): Moment[] =>
  moments.map(moment => {
    const { meant } = moment.doing;
    const doer = cast[moment.doing.by[0] ?? -1];
    const found = meant && thingFor(meant.noun === 'instrument' ? instrumentOf(doer?.noun) : meant.noun);
    if (!meant || !found) return moment;
    const { thing, high } = found;
    const { as, noun } = meant;
    const part = partOf({ told: `a ${noun}`, noun }, thing.name, high);
    const known = cast.findIndex(one => one.noun === noun || (noun === 'instrument' && one.name === thing.name));
    // `push` returns the new length, so one less is the index, and that is the id. A later moment
    // that means the same noun finds it.
    const id = known < 0 ? cast.push({ told: part.told, noun, name: thing.name, thing, high, part }) - 1 : known;
    return { ...moment, doing: { ...moment.doing, [as]: as === 'what' || as === 'mount' ? id : [id] } };
  });
