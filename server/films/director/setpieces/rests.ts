/*
 * Matches a wish against a few quiet scenes and describes the one that fits, or gives undefined.
 * Each reader first tests the raw text, then lets the helpers from ./reading work out who is there
 * and which events belong, and last fills one object with pose, cast, things and place. The
 * readers share only constant patterns, and these carry no g flag, so testing one leaves nothing
 * behind for the next call.
 */
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  doersOf,
  everybody,
  idOf,
  isAll,
  isPerson,
  membersOf,
  notIn,
  type Reader,
  things,
} from './reading';

/** When it is over for today: at a window with a cup or a blanket, and on some stairs without one's shoes. */

const CALM =
  /^(?:drink|sip|hold|have|look|watch|stand|sit|wrap|share|cuddle|snuggle|lean|come|rise|snow|rain|fall|be|wait|smile|enjoy|see|shine|hug|huddle|laugh|warm|think|go|start)$/;
/**
 * Whole words only, so a cupcake is no cup.
 */
const CUP = /\b(?:coffee|tea|cocoa|hot chocolate|cup|mug)\b/i;
const atwindow: Reader = reading => {
  const { text } = reading;
  const isWindow = /\bwindows?\b|\blook(?:s|ing)? out\b/i.test(text);
  const isBlanket = /\bblankets?\b/i.test(text);
  if (!isWindow || !(CUP.test(text) || isBlanket)) return undefined;
  // The place below is a fixed living room, so tea at a train window has to be turned away here.
  if (
    /\b(?:bus|train|tram|car|plane|ship|break\w*|smash\w*|burglar|thief|ghost|monster|face|jumps?|cake|pie|steals?|knocks?|sofa|couch|bed|tent|fort)\b/i.test(
      text,
    )
  )
    return undefined;
  // The first person goes into by and the second into to; a third would have no slot, hence the
  // limit of two.
  const all = everybody(reading).filter(isPerson(reading));
  if (!all.length || all.length > 2) return undefined;
  const shows = things(reading);
  return {
    pose: 'atwindow',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events: besides(reading, [], CALM),
    place: 'living room',
    isFixed: true,
    isOwn: true,
  };
};

const SHOES = /\b(?:shoes?|heels|boots|sneakers|trainers)\b/i;
const shoesoff: Reader = reading => {
  const { text } = reading;
  const isTired =
    /\b(?:nurse|doctor|surgeon|waitress|waiter|shift|after work|long (?:day|night)|tired|exhausted)\b/i.test(text);
  // The event's own words must mention the shoes, so taking a sip in a wish that names boots
  // elsewhere doesn't count.
  const takes = SHOES.test(text)
    ? reading.event(/^(?:take|kick|slip|pull|remove|throw|drop)$/, one => SHOES.test(one.told))
    : undefined;
  const sits = reading.event(/^(?:sit|rest|sink|collapse|slump)$/, one =>
    /\b(?:stairs?|steps|floor|kerb|curb|corridor)\b/i.test(one.told + text),
  );
  const event = takes ?? sits;
  // Shoes needn't be named: "a nurse sits on the stairs" passes through "nurse" and sits.
  if (!isTired || !event || /\b(?:cinderella|bride|throws? (?:it|them) at|dances?)\b/i.test(text)) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  if (!by.length || !isPerson(reading)(by[0]!) || everybody(reading).length > 1) return undefined;
  const shows = things(reading);
  // The first small food becomes what, and is left out of drawn so that it isn't there twice.
  const [meal] = membersOf(reading, shows).filter(one => one.ids.length > 0 && SORTS.food(one) && SORTS.small(one));
  return {
    pose: 'shoesoff',
    by,
    what: meal?.ids[0],
    drawn: castOf(reading, shows).filter(id => !by.includes(id) && id !== meal?.ids[0]),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:sit|rest|take|kick|drink|sip|come|rise|sigh|close|lean|fall|sleep|doze|be|smile|hold|have|get|cry|return|arrive|go|finish|eat|breathe)$/,
    ),
    place: /\b(?:home|sofa|couch)\b/i.test(text) ? 'living room' : 'hospital',
    isFixed: /\b(?:home|sofa|couch|nurse|hospital|surgeon|doctor)\b/i.test(text),
    hour: /\bsun\b|\bsunrise\b|\bmorning\b/i.test(text) ? 'dawn' : undefined,
  };
};

const READS =
  /^(?:read|sit|sleep|fall|doze|nap|drink|curl|lie|be|snore|crackle|burn|snow|rain|purr|listen|look|laugh|smile|hold|turn|relax|warm|have|enjoy|shine|lean|hide)$/;
/** "Something cosy with a fireplace and a book": whoever reads there is somebody. */
const fireside: Reader = reading => {
  const { text } = reading;
  const isFire = /\b(?:fire ?place|by (?:the|a|an open) fire|hearth|chimney|fire)\b/i.test(text);
  if (!isFire || !/\b(?:books?|reads?|reading|novel|newspaper)\b/i.test(text)) return undefined;
  // "Burns her books in the fire" has both a fire and a book, but nobody reads there.
  if (
    /\b(?:camp ?fire|bonfire|burn(?:s|ed|ing)? (?:the|a|his|her|books?)|dragon|wizard|spell|on fire|magic|falls? out|flies|library)\b/i.test(
      text,
    )
  )
    return undefined;
  const all = everybody(reading);
  const events = besides(reading, [], READS);
  if (all.length > 2 || !isAll(reading, events)) return undefined;
  const people = all.filter(isPerson(reading));
  // Persons come first. Without one, "my", "me" or "I" leaves by empty; otherwise the first of all
  // reads, even if it is an animal.
  const by = (people.length ? people : /\b(?:my|me|i)\b/i.test(text) ? [] : all).slice(0, 1);
  const shows = things(reading);
  return {
    pose: 'fireside',
    by,
    to: all.filter(notIn(by)),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events,
    place: 'living room',
    isFixed: true,
    isOwn: true,
    hour: 'night',
  };
};

/** In a house in a tree, with a book and whoever listens. */
const treehouse: Reader = reading => {
  const { told, text } = reading;
  if (!/\btree ?house\b/i.test(text) || !reading.event(/^(?:read|look|sit|hide|tell|play|sleep)$/)) return undefined;
  const events = besides(reading, [], READS);
  // Toys go behind everybody else, so a teddy gets the to slot only if no other listener is there.
  const heard = membersOf(
    reading,
    told.named.filter(one => /^(?:teddy|teddy ?bear|doll|toy|bear)$/.test(one.noun)).map(idOf),
  ).flatMap(({ ids }) => ids.slice(0, 1));
  const all = [...everybody(reading), ...heard];
  const by = all.filter(isPerson(reading)).slice(0, 1);
  if (!by.length || !isAll(reading, events) || !/\b(?:read\w*|books?|comics?|stor(?:y|ies))\b/i.test(text))
    return undefined;
  const shows = things(reading);
  return {
    pose: 'treehouse',
    by,
    to: all.filter(notIn(by)).slice(0, 1),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events,
    place: 'forest',
    isFixed: true,
    isOwn: true,
  };
};

/**
 * "A girl reads a book by the fire in a tree house" fits treehouse and fireside alike, so their
 * order matters to a caller that takes the first result.
 */
export const rests: readonly Reader[] = [atwindow, treehouse, fireside, shoesoff];
