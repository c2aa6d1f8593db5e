/*
 * Stages a shown card, a dance on one's head and a picture painted on a wall, and lists these
 * readers with two from the rolling module. Each reader checks the wording, picks one event,
 * derives the actor from it and returns undefined if nobody is left to act. Word ids go into
 * `shows`, while castOf supplies the figures for the other roles.
 */
import { alive, besides, castOf, doersOf, idOf, isAlive, named, objectsOf, type Reader } from './reading';
import { bearing, rolling } from './rolling';

/** Cards for those who broke the rules, and dances on one's head. */

const carding: Reader = reading => {
  const { told, text } = reading;
  if (!/\b(?:red|yellow) cards?\b/i.test(text)) return undefined;
  // The card has to be the object of the event; a card mentioned elsewhere in the story isn't
  // enough.
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:show|give|get|receive|hold|pull|raise|see|wave)$/.test(one.verb) &&
      objectsOf(reading, one).some(({ noun }) => noun === 'card'),
  );
  if (!event) return undefined;
  const judge = told.named.find(one => isAlive(one) && /^(?:referee|umpire|ref)$/.test(one.noun));
  const isGot = /^(?:get|receive|see)$/.test(event.verb);
  // A named referee shows the card, whatever the sentence's grammar. Without one, the doer shows
  // it, except in "a player gets a red card": there the doer is the receiver, `by` stays empty and
  // the reader gives up.
  const by = judge ? castOf(reading, [judge.id]).slice(0, 1) : isGot ? [] : doersOf(reading, event).slice(0, 1);
  // The first other living one gets the card. There may be none, and the scene still stands.
  const to = alive(reading)
    .filter(id => !by.includes(id))
    .slice(0, 1);
  if (!by.length) return undefined;
  return {
    pose: 'carding',
    by,
    to,
    drawn: castOf(reading, named(reading, /card|^whistle$/).map(idOf)).filter(
      id => !by.includes(id) && !to.includes(id),
    ),
    shows: named(reading, /card|^(?:whistle|match|game|pitch)$/).map(idOf),
    events: besides(reading, [event], /^(?:cry|whistle|shout|argue|leave|protest|blow|look|complain|play)$/),
    place: 'stadium',
  };
};

const breaking: Reader = reading => {
  const { told, text } = reading;
  if (
    !/\bbreak ?-?danc\w*|\b(?:spins?|spinning|dances?|dancing) on (?:his|her|its|their) head\b|\bhead ?-?spins?\b|\bb-?boys?\b/i.test(
      text,
    )
  )
    return undefined;
  const event = told.events.find(one => !one.isNot && one.by.some(id => isAlive(told.named[id]!)));
  // Without an event done by somebody living, the first living one in the story dances.
  const by = event ? doersOf(reading, event).slice(0, 1) : alive(reading).slice(0, 1);
  if (!by.length) return undefined;
  return {
    pose: 'breaking',
    by,
    drawn: castOf(reading, named(reading, /^(?:crowd|head|everyone|everybody|audience)$/).map(idOf)).filter(
      id => !by.includes(id),
    ),
    shows: named(reading, /^(?:crowd|head|everyone|everybody|audience|street|breakdance|headspin)$/).map(idOf),
    events: besides(reading, event ? [event] : [], /^(?:spin|dance|clap|cheer|breakdance|watch|do|turn|go|laugh)$/),
    place: 'street',
    isFixed: reading.isAnywhere,
  };
};

/** "Paints a huge whale on a wall": it isn't there, but on the wall. */
const muraling: Reader = reading => {
  const { told, text } = reading;
  // The verb needs an object, and the text needs a wall, house, train or similar surface after
  // "on", "onto" or "across".
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:paint|spray|draw|spray-paint|spraypaint|graffiti|chalk)$/.test(one.verb) &&
      one.what.length > 0 &&
      /\b(?:on|onto|across) (?:an?|the|his|her|their|some) (?:\p{L}+ ){0,2}(?:wall|facade|building|house|bridge|train|garage door)\b/iu.test(
        text,
      ),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  const what = event ? castOf(reading, event.what).find(id => !by.includes(id)) : undefined;
  // Paintings in a cave are left alone.
  if (!event || !by.length || what === undefined || named(reading, /^(?:cave)$/).length) return undefined;
  const walls = named(reading, /^(?:wall|brick wall|facade|building|house|bridge|train|mural|graffiti|paint|spray)$/);
  // The motif may count as alive, so it is kept out of the onlookers. In "A girl paints a whale on
  // a wall and a boy watches", the girl is `by`, the whale `what` and the boy `to`.
  return {
    pose: 'muraling',
    by,
    to: alive(reading)
      .filter(id => !by.includes(id) && id !== what && !castOf(reading, event.what).includes(id))
      .slice(0, 1),
    what,
    drawn: castOf(reading, walls.map(idOf)).filter(id => !by.includes(id) && id !== what),
    shows: walls.map(idOf),
    events: besides(reading, [event], /^(?:paint|spray|draw|smile|watch|look|stop|clap|step|admire|be)$/),
    place: 'street',
    isFixed: reading.isAnywhere,
    hour: 'day',
    isOwn: true,
  };
};

export const fields: readonly Reader[] = [muraling, carding, breaking, rolling, bearing];
