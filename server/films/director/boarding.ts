import type { Event, Named, Told } from '../../../models/language/grammar/told';
import { isOf } from './kinds';

/** "A taxi stops, and a woman gets out": out of the taxi, though nobody says so; and whoever gets in does so there. */
export function withCarriers({ named: all, ...told }: Told): Told {
  const { events } = told;
  const named = all.map(one => aboard(one, all));
  const window = named.find(({ noun }) => /^window(?:sill|pane)?$/.test(noun));
  const isCarrier = (id: number) =>
    named[id]!.kind !== 'person' && isOf(named[id]!.noun, 'vehicle', 'craft', 'public transport');
  const isOnFoot = (id: number) => /^(?:person|animal)$/.test(named[id]!.kind) && !isCarrier(id);
  return {
    ...told,
    named,
    events: events
      .flatMap(event => riding(event, isCarrier))
      .map((event, i): Event => {
        const { verb, particle = '', by, what, where } = event;
        // "A paper boat carries a ladybird": she sails in it.
        const [boat] = by;
        if (verb === 'carry' && boat !== undefined && by.every(isCarrier) && what.length > 0 && what.every(isOnFoot))
          return { ...event, verb: 'sail', by: what, what: [], where: [{ how: 'in', id: boat }, ...where] };
        // "Sits at the window and looks out": of that.
        if (window && particle === 'out' && LOOKS.test(verb) && !what.length && !where.length)
          return { ...event, particle: undefined, where: [{ how: 'out of', id: window.id }] };
        const how = particle === 'in' ? 'into' : /^(?:out|off)$/.test(particle) ? 'out of' : undefined;
        if (!how || !LEAVES.test(verb) || what.length || !by.length || !by.every(isOnFoot)) return event;
        if (where.some(one => /^(?:of|from|out of|in|into|onto|through)$/.test(one.how))) return event;
        const carrier = events
          .slice(0, i)
          .findLast(one => one.by.some(isCarrier) && !one.isNot)
          ?.by.find(isCarrier);
        return carrier === undefined
          ? event
          : { ...event, particle: undefined, where: [...where, { how, id: carrier }] };
      }),
  };
}
/** "A dog in a hat on a bicycle": no hat rides. */
function aboard(one: Named, all: readonly Named[]): Named {
  const isRidden = ({ how, id }: Named['bonds'][number]) =>
    how === 'on' && isOf(all[id]!.noun, 'vehicle', 'craft', 'public transport');
  const isHad = (by: Named, id: number) => by.bonds.some(bond => bond.id === id && /^(?:in|with)$/.test(bond.how));
  if (one.kind === 'thing') {
    const isWorn = all.some(other => isLiving(other) && isHad(other, one.id));
    return isWorn && one.bonds.some(isRidden) ? { ...one, bonds: one.bonds.filter(bond => !isRidden(bond)) } : one;
  }
  if (!isLiving(one)) return one;
  const rides = all.flatMap(thing =>
    thing.kind === 'thing' && isHad(one, thing.id) ? thing.bonds.filter(isRidden) : [],
  );
  return rides.length ? { ...one, bonds: [...one.bonds, ...rides] } : one;
}
const isLiving = ({ kind }: Named) => /^(?:person|animal)$/.test(kind);

/** "A cat wearing sunglasses on a skateboard": it rides there, whatever it wears. */
function riding(event: Event, isCarrier: (id: number) => boolean): Event[] {
  const mount = event.where.find(({ how, id }) => how === 'on' && isCarrier(id));
  if (!mount || event.isNot || !HAS.test(event.verb)) return [event];
  const where = event.where.filter(one => one !== mount);
  return [
    { ...event, where },
    { ...event, verb: 'ride', what: [mount.id], where },
  ];
}
const HAS = /^(?:wear|have|hold|carry)$/;

const LOOKS = /^(?:look|stare|gaze|peer|peek|watch)$/;
const LEAVES = /^(?:get|climb|step|hop|jump|clamber|come)$/;
