/*
 * Puts a named kind of seller in the street to sell, as long as nothing they are told to do leads
 * elsewhere.
 */
import { besides, castOf, type Reader } from './reading';

/** "An umbrella seller is happy": what they sell is in their name. */
const vending: Reader = reading => {
  const { told } = reading;
  // The space asks for the wares: "umbrella seller" passes and "seller" alone doesn't.
  const seller = told.named.find(
    ({ noun, name, kind }) => kind === 'person' && /(?:seller|vendor)s?$/.test(noun) && name.includes(' '),
  );
  const own = seller ? told.events.filter(one => one.by.includes(seller.id)) : [];
  // A seller of whom no event is told passes too, as there is nothing to object to.
  if (
    !seller ||
    own.some(({ verb }) => !/^(?:be|feel|smile|laugh|cry|wait|sell|stand|look|sit|get|become|start)$/.test(verb))
  )
    return undefined;
  return {
    pose: 'selling',
    by: castOf(reading, [seller.id]),
    events: besides(reading, own, /^(?:rain|start|begin|snow|come|buy|shine)$/),
    place: 'street',
  };
};
export const vendors: readonly Reader[] = [vending];
