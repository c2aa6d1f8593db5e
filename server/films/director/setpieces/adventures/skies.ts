/*
 * Recognises four scenes with visitors from the sky and turns each into a pose with its place,
 * figures, events and things to show. A reader first seeks the event that makes the scene, such as
 * a theft, a crash or a question, and then checks who did it or which words surround it.
 * `heroesOf` supplies the people who matter, and `ALIENS` keeps the visitors from being taken for
 * them. Whatever doesn't fit gives undefined, so the checks have to come before the result is
 * built.
 */
import { idsOf, isIn, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** What comes from the sky: it takes a cow, falls into the desert, or is as large as the town. */

const SHIPS =
  /\b(?:space ?ships?|star ?ships?|ufos?|flying saucers?|alien ships?|spacecraft|mother ?ships?|rockets?|saucers?)\b/i;
/**
 * Matches the whole noun, whereas `SHIPS` finds its words anywhere in a text.
 */
const ALIENS = /^(?:alien|martian|extraterrestrial|ufo|saucer|flying saucer|spaceship)s?$/;

/** "A ufo steals a cow, and the farmer waves." */
export const abducted: Reader = reading => {
  // "Take", "rise" and "float" fit many stories, so this event counts only together with a ufo or
  // an alien in the text, checked next.
  const takes = reading.event(
    /^(?:steal|take|abduct|beam|lift|kidnap|suck|pull|snatch|catch|grab|carry|pick|levitate|float|rise|borrow)$/,
  );
  if (!takes || !reading.says(/\b(?:ufos?|flying saucers?|aliens?|saucers?|space ?ships?)\b/i)) return undefined;
  const all = heroesOf(reading).filter(({ named }) => !ALIENS.test(named.noun));
  // Three tries, the surest first: what is taken, if it is alive or its `high` is above 0.8; then
  // an animal that `isIn` finds in the event; then an animal that is the doer itself, as in "a cow
  // floats up to the ufo". In "a ufo steals a cow" the first try already finds the cow.
  const prey =
    reading
      .members(takes.what)
      .find(one => one.ids.length > 0 && (one.isAlive || one.high > 0.8) && !ALIENS.test(one.named.noun)) ??
    all.find(one => isIn(takes, one.named.id) && one.named.kind === 'animal') ??
    all.find(one => takes.by.includes(one.named.id) && one.named.kind === 'animal');
  if (!prey) return undefined;
  // Taken from `reading.alive` and not from `heroesOf`, whose crowd words include "farmer": he may
  // watch here.
  const [watcher] = reading.alive.filter(
    one => one !== prey && one.named.kind === 'person' && !ALIENS.test(one.named.noun),
  );
  // `by` is the one who watches and `to` the one who is taken. The ufo is in neither and comes in
  // through `shows`.
  return {
    pose: 'abducted',
    by: watcher ? idsOf([watcher]).slice(0, 1) : [],
    to: idsOf([prey]).slice(0, 1),
    events: seenIn(
      reading,
      /^(?:steal|take|abduct|beam|lift|kidnap|suck|pull|snatch|catch|grab|carry|pick|levitate|float|rise|borrow|come|hover|fly|appear|watch|look|see|wave|scream|shout|stand|shine|moo|be|glow)$/,
    ),
    shows: reading.called(
      /^(?:ufo|saucer|flying saucer|alien|space ?ship|beam|light|light beam|farm|field|barn|meadow|night|sky|cow|moo|star|grass)s?$/,
    ),
    place: 'farm',
    isFixed: true,
    hour: 'night',
  };
};

/** "A spaceship crashes into the desert, with a huge explosion." */
export const crashland: Reader = reading => {
  // "Land" counts only if the event's text also has a word starting with "crash", so a gentle
  // landing is left alone. If there are doers, one of them must be a ship by name or noun; without
  // a doer the event's own text must mention one.
  const falls = reading.event(
    /^(?:crash|fall|smash|plummet|plunge|explode|slam|hit|burst|land)$/,
    ({ by, told, verb }) =>
      verb === 'land' && !/\bcrash\w*/i.test(told)
        ? false
        : by.length
          ? by.some(id => SHIPS.test(reading.told.named[id]!.name) || SHIPS.test(reading.told.named[id]!.noun))
          : SHIPS.test(told),
  );
  // Whatever explodes there, an explosion is told as that of a barrel.
  if (!falls || heroesOf(reading).length || reading.says(/\b(?:city|town|street|house|roof|school)\b/i))
    return undefined;
  // With no hero left by the check above, `by` is empty. The place stays the desert even where
  // snow or a forest is shown.
  return {
    pose: 'crashland',
    by: [],
    events: seenIn(
      reading,
      /^(?:crash|fall|smash|plummet|plunge|explode|slam|hit|burst|burn|smoke|be|fly|come|blow|shake)$/,
    ),
    shows: reading.called(
      /^(?:.*ship|ufo|rocket|saucer|explosion|fire|flame|smoke|desert|sand|dune|dust|crater|sky|spark|planet|ground|bang|boom|fireball|wreck|snow|forest|barrel)s?$/,
    ),
    place: 'desert',
    isFixed: true,
  };
};

/** "A spaceship the size of a city comes out of the clouds, and all the traffic stops." */
export const looming: Reader = reading => {
  // Unlike the crash, this needs a doer that is a ship: an event without one fails, whatever its
  // text says.
  const comes = reading.event(
    /^(?:come|appear|emerge|descend|arrive|rise|float|hover|sink|break|hang|cover|loom|fly|land|move|drift)$/,
    ({ by }) => by.some(id => SHIPS.test(reading.told.named[id]!.name) || SHIPS.test(reading.told.named[id]!.noun)),
  );
  // Both a word for the sky and one for the town are needed. "Over Paris" gives both at once.
  if (
    !comes ||
    !reading.says(/\b(?:clouds?|sky|above|over)\b/i) ||
    !reading.says(
      /\b(?:city|cities|town|london|paris|new york|tokyo|berlin|rome|traffic|skyscrapers?|streets?|skyline|manhattan|chicago|toronto|sydney|madrid|houses)\b/i,
    )
  )
    return undefined;
  const all = heroesOf(reading).filter(({ named }) => named.kind === 'person' && !ALIENS.test(named.noun));
  // Too many people don't refuse the picture: the first three ids are kept and the rest dropped.
  return {
    pose: 'looming',
    by: idsOf(all).slice(0, 3),
    events: seenIn(
      reading,
      /^(?:come|appear|emerge|descend|arrive|float|hover|sink|break|hang|cover|loom|fly|move|drift|stop|look|stare|be|point|see|watch|stand|darken)$/,
    ),
    shows: reading.called(
      /^(?:.*ship|ufo|saucer|cloud|sky|city|town|london|paris|new york|tokyo|berlin|traffic|car|street|people|everyone|everybody|size|light|shadow|skyscraper|building|skyline|house|person)s?$/,
    ),
    place: 'city',
    isFixed: true,
  };
};

/** "An alien lands in my garden and asks for the wifi password." */
export const asking: Reader = reading => {
  // May be found without ids, which is why they are checked again below.
  const guest = reading.alive.find(({ named }) => /^(?:alien|martian|extraterrestrial)$/.test(named.noun));
  // "Looks for" is a request, while "looks at", "looks into" and "looks around" are only glances
  // and don't count.
  const asks = reading.event(
    /^(?:ask|know|want|need|request|beg|look|search|borrow|buy|order|return)$/,
    ({ by, told }) =>
      guest !== undefined && by.includes(guest.named.id) && !/\blooks? (?:at|into|around)\b/i.test(told),
  );
  if (!guest?.ids.length || !asks) return undefined;
  const others = heroesOf(reading).filter(one => one !== guest);
  // Leaves out the ship and the surroundings, so that the first thing remaining can be what is
  // asked for. In the example that is the password.
  const things = reading.all.filter(
    ({ named, name }) =>
      named.kind === 'thing' && !/ufo|spaceship|saucer|door|garden|house/.test(`${named.noun} ${name}`),
  );
  // Entries are counted here, not ids: a couple told as one entry passes, and `to` takes its first
  // id. A single animal refuses.
  if (others.length > 1 || others.some(({ named }) => named.kind !== 'person')) return undefined;
  // The first thing is given twice, in two numberings: `ids[0]` for `what`, and `named.id`, its
  // place among the named, for `shows`.
  return {
    pose: 'asking',
    by: idsOf([guest]).slice(0, 1),
    to: idsOf(others).slice(0, 1),
    what: things[0]?.ids[0],
    events: seenIn(
      reading,
      /^(?:land|arrive|come|knock|ring|step|get|walk|ask|know|want|need|request|beg|borrow|buy|order|return|say|search|look|stand|be|bring|give|smile)$/,
    ),
    shows: [
      ...reading.called(
        /^(?:ufo|space ?ship|saucer|ship|wi-?fi|wi-?fi password|password|internet|garden|door|supermarket|supermarket car park|car park|parking lot|question|light|way)s?$/,
      ),
      ...(things[0] ? [things[0].named.id] : []),
    ],
    place: 'garden',
    isFixed: reading.isAnywhere,
  };
};
