import type { Event, Told } from '../../language/grammar/told';
import { isOf } from './kinds';

/** "A taxi stops, and a woman gets out": out of the taxi, though nobody says so; and whoever gets in does so there. */
export function withCarriers(told: Told): Told {
  const { named, events } = told;
  const window = named.find(({ noun }) => /^window(?:sill|pane)?$/.test(noun));
  const isCarrier = (id: number) =>
    named[id]!.kind !== 'person' && isOf(named[id]!.noun, 'vehicle', 'craft', 'public transport');
  const isOnFoot = (id: number) => /^(?:person|animal)$/.test(named[id]!.kind) && !isCarrier(id);
  return {
    ...told,
    events: events.map((event, i): Event => {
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
      return carrier === undefined ? event : { ...event, particle: undefined, where: [...where, { how, id: carrier }] };
    }),
  };
}
const LOOKS = /^(?:look|stare|gaze|peer|peek|watch)$/;
const LEAVES = /^(?:get|climb|step|hop|jump|clamber|come)$/;
