/*
 * Reads four quiet scenes: a ship in the fog, a look through a telescope, a dance on a table and a
 * burning map. The characters come from heroesOf, and each reader ties them to an event or to
 * words before it describes anything. Where the event isn't told plainly, the first and third fall
 * back on the wording of the whole wish. Pirates aren't required: the telescope needs only
 * something of the sea, and the dance and the fire change place or isFixed without them.
 */
import { idsOf, isAlive as lives, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** What pirates do when they aren't fighting. */

const SHIPS = /^(?:(?:pirate |sailing |old |tall |ghost )?ship|galleon|frigate|schooner|boat|brig|vessel)$/;

/** "A pirate ship comes out of the fog, and its captain is a goose." */
export const foggy: Reader = reading => {
  const ship = reading.named(SHIPS);
  // "Into" turns the direction round: a ship that sails into the fog is going away, so that event
  // doesn't count as coming.
  const comes =
    ship &&
    reading.event(
      /^(?:come|appear|emerge|sail|glide|drift|loom|arrive|float)$/,
      ({ by, told }) => by.includes(ship.id) && !/\binto\b/i.test(told),
    );
  // "Pirate ship in fog, captain is a penguin": nobody says that it comes.
  const isThere =
    comes !== undefined ||
    (ship !== undefined &&
      !reading.event(/^(?:sail|go|disappear|vanish|sink|sound|ring)$/) &&
      reading.says(/\bcaptain\b/i));
  if (
    !isThere ||
    !reading.says(/\b(?:fog\w*|mists?|misty|haze)\b/i) ||
    reading.says(/\b(?:nobody|no crew|no one|empty|torn|space ?ship|ghost)\b/i)
  )
    return undefined;
  const crew = heroesOf(reading);
  // "The captain is a goose": a goose is seen.
  const captain = crew.find(({ named }) => named.kind === 'animal') ?? crew[0];
  // A ship without a crew is still a picture: captain is then undefined and by is empty. With
  // several aboard, only the captain's first id is used.
  return {
    pose: 'foggy',
    by: captain ? idsOf([captain]).slice(0, 1) : [],
    events: seenIn(
      reading,
      /^(?:come|appear|emerge|sail|glide|drift|loom|arrive|float|be|stand|salute|look|wave|steer|command|honk)$/,
    ),
    shows: reading.called(
      /^(?:.*ship|galleon|frigate|schooner|boat|fog|mist|sea|captain|sail|flag|lantern|light|wave|water|deck|hat|horizon)s?$/,
    ),
    place: 'sea',
    isFixed: true,
    hour: 'dawn',
  };
};

/** "A pirate cat looks through a telescope and sees an island." */
export const lookout: Reader = reading => {
  const [one] = heroesOf(reading);
  if (
    one?.ids.length !== 1 ||
    !reading.says(/\b(?:telescopes?|spy ?glass\w*|binoculars)\b/i) ||
    !reading.says(/\b(?:pirates?|ships?|deck|captain|sailors?|sea|island|crow['’]?s nest)\b/i)
  )
    return undefined;
  // What is seen has to be the object of a seeing verb and have an id of its own. The one who
  // looks is left out, so that he doesn't find himself.
  const found = reading.all.find(
    other =>
      other !== one &&
      other.ids.length > 0 &&
      reading.events.some(
        ({ verb, what }) => /^(?:see|spot|find|discover|notice)$/.test(verb) && what.includes(other.named.id),
      ),
  );
  // An island or the telescope isn't handed over as what, yet its id still goes into shows. "Sees
  // an island" gives no what; "sees a whale" gives the whale's first id, if it has one.
  return {
    pose: 'lookout',
    by: idsOf([one]),
    what: found && !/^(?:island|telescope|spyglass)$/.test(found.named.noun) ? found.ids[0] : undefined,
    events: seenIn(reading, /^(?:look|see|spot|find|discover|notice|search|peer|watch|stand|be|scan|gaze|hold)$/),
    shows: [
      ...reading.called(
        /^(?:telescope|spyglass|binocular|ship|deck|sea|island|cheese|horizon|costume|pirate costume|land|sky|wave)s?$/,
      ),
      ...(found ? [found.named.id] : []),
    ],
    place: 'ship deck',
    isFixed: true,
    hour: 'day',
  };
};

const TOPS = /^(?:table|tables|bar|counter|piano|grand piano|desk|barrel)$/;
/** "A pirate dances on the table, and everybody sings." */
export const tabletop: Reader = reading => {
  // The strict way: the dance itself is told as being on something, and that thing is a table, a
  // bar, a piano or the like.
  const dances = reading.event(/^(?:dance|tap|jig|twirl|pirouette)$/, ({ where }) =>
    where.some(({ how, id }) => /^(?:on|upon|on top of|atop)$/.test(how) && TOPS.test(reading.told.named[id]!.noun)),
  );
  const isThere = reading.says(
    /\bon (?:top of )?(?:an?|the|his|her|our|my|their) (?:\w+ )?(?:tables?|bar|counter|piano|desk)\b/i,
  );
  // If the place isn't tied to the dance, "on the table" anywhere in the wish will do. "Tap" is
  // missing from this looser list, so tapping counts only where the table belongs to the event
  // itself.
  const moves = dances ?? (isThere ? reading.event(/^(?:dance|jig|twirl|pirouette)$/) : undefined);
  const all = heroesOf(reading).filter(({ named }) => lives(named));
  // The dancer is whoever does the event; if no living hero is named in it, the first one is
  // taken. Everybody else alive can become a guest, up to four ids.
  const one = all.find(({ named }) => moves?.by.includes(named.id)) ?? all[0];
  if (!moves || one?.ids.length !== 1) return undefined;
  return {
    pose: 'tabletop',
    by: idsOf([one]),
    to: idsOf(reading.alive.filter(other => other !== one)).slice(0, 4),
    events: seenIn(
      reading,
      /^(?:dance|tap|jig|twirl|pirouette|spin|jump|sing|clap|cheer|laugh|watch|drink|play|be|smile|stomp)$/,
    ),
    shows: reading.called(
      /^(?:table|bar|counter|piano|desk|tavern|pub|inn|mug|beer|music|song|everybody|everyone|crowd|people|guest|candle)s?$/,
    ),
    place: 'tavern',
    isFixed: reading.isAnywhere && reading.says(/\b(?:pirates?|tavern|sailors?|barmaid)\b/i),
  };
};

/** "A pirate captain burns her own treasure map and laughs." */
export const kindled: Reader = reading => {
  // "Set", "destroy" and "light" say too little alone, so the words have to speak of burning, fire
  // or lighting as well: "sets the map on fire" passes, "sets the map on the table" doesn't. The
  // thing burnt must be a map, money or some such paper.
  const burns = reading.event(
    /^(?:burn|light|ignite|set|destroy)$/,
    ({ what, told }) =>
      /\bburn\w*|\bfire\b|\blights?\b|\bignit\w+/i.test(told) &&
      what.some(id => /^(?:map|treasure map|chart|money|contract|ticket|bill)s?$/.test(reading.told.named[id]!.noun)),
  );
  const [one, ...others] = heroesOf(reading);
  // A hearth has a picture of its own, and so has a train that leaves.
  if (
    !burns ||
    one?.ids.length !== 1 ||
    others.length ||
    reading.says(/\b(?:fire ?place|stove|candle|hearth|sink|camp ?fire|dragon|train|tram)s?\b/i)
  )
    return undefined;
  // Only the word pirate moves the scene to a ship; anybody else burns a contract or a ticket in
  // the street.
  return {
    pose: 'kindled',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:burn|light|ignite|set|destroy|find|take|get|hold|laugh|smile|cry|watch|look|weep|be|grin|stand|fall|fly|hold)$/,
    ),
    shows: reading.called(
      /^(?:map|treasure map|chart|letter|note|photo|photograph|contract|paper|ticket|bill|fire|flame|ash|ashes|smoke|match|spark|hand)s?$/,
    ),
    place: reading.says(/\bpirates?\b/i) ? 'ship deck' : 'street',
    isFixed: reading.isAnywhere,
  };
};
