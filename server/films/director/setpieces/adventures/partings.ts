/*
 * Reads three scenes built around one person: somebody left behind at a train, somebody on a cliff
 * with a ship behind, and somebody alone before a crowd. For the first two, persons decides who
 * counts, and an event of the train or ship has to be found before anything else matters. All
 * three then check the remaining verbs with isAll, so one act that the picture can't show makes
 * the reader give up instead of leaving it out.
 */
import { idsOf, isAll, type Reader, type Reading } from '../reading';

/** Who stays behind, and who is looked at by everybody. */

const TRAINS = /^(?:(?:last |night |steam )?train|tram|subway|metro|carriage)$/;
const LEAVES = /^(?:leave|pull|go|depart|start|drive|roll|move|disappear|set)$/;
/**
 * Besides people, anybody counts whose entry in the cast has a look, so an animal or a robot with
 * one can be left behind too. "Nobody" and "everybody" are no persons here, and neither are
 * "trailer" and "teaser", which speak of the film.
 */
const persons = (reading: Reading) =>
  reading.alive.filter(
    ({ named, ids }) =>
      (named.kind === 'person' || ids.some(id => reading.company.cast[id]!.look)) &&
      !/^(?:trailer|teaser|nobody|everybody)$/.test(named.noun),
  );

/** "The train leaves, and he runs next to it, shouting her name." */
export const platform: Reader = reading => {
  const train = reading.named(TRAINS);
  // The train itself has to do the leaving. "Goes into the mountains" or "rolls over the bridge"
  // is travel and not a farewell, so an event told with such words is passed over.
  const leaves =
    train &&
    reading.event(
      LEAVES,
      one => one.by.includes(train.id) && !/\b(?:into|arriv\w+|through|over|across)\b/i.test(one.told),
    );
  const all = persons(reading);
  // Whoever boards, sits, leans or presses something is taken to be inside. In "she presses her
  // hand to the window, he runs" she is passed over and he becomes the one who stays; she goes
  // into to. If everybody is inside, nobody stays and the reader gives up.
  const stays = all.find(
    ({ named }) =>
      !reading.events.some(({ verb, by }) => by.includes(named.id) && /^(?:press|board|sit|lean)$/.test(verb)),
  );
  // "Runs along the platform, next to the train": it leaves.
  const runs = train && reading.says(/\bplatform\b/i) ? reading.event(/^(?:run|race|rush|sprint|chase)$/) : undefined;
  const goes = leaves ?? runs;
  // Two persons at most, as by and to take one each. An animal without a look is not among
  // persons, so it has to be looked for separately; otherwise it would vanish from the picture
  // unnoticed.
  if (
    !goes ||
    !stays ||
    stays.ids.length !== 1 ||
    all.length > 2 ||
    reading.alive.some(({ named, ids }) => named.kind === 'animal' && ids.some(id => !reading.company.cast[id]!.look))
  )
    return undefined;
  if (
    !isAll(
      reading,
      [goes],
      /^(?:run|shout|scream|call|press|wave|stand|laugh|wait|cry|hold|smile|come|look|watch|chase|follow|put|sit|lean|weep|be|miss|race|grin|drop|carry|stay|reach|burn|read|tear)$/,
    )
  )
    return undefined;
  const flowers = reading.all.find(({ name }) => /flower|rose|bouquet|tulip|daisy/.test(name));
  return {
    pose: 'platform',
    by: idsOf([stays]),
    to: idsOf(all.filter(one => one !== stays)).slice(0, 1),
    what: flowers?.ids[0],
    events: reading.events,
    shows: reading.called(
      /^(?:.*train|tram|subway|metro|platform|station|window|hand|flower|rose|bouquet|suitcase|bag|luggage|name|goodbye|rail|track|clock|tear|letter|note|fire|flame|hat|soldier)s?$/,
    ),
    place: 'railway station',
    isFixed: true,
  };
};

/** "A woman in black stands on a cliff, and behind her a ship is burning." */
export const seacliff: Reader = reading => {
  const ship = reading.named(/^(?:(?:burning |sailing )?ship|galleon|boat|sail|fleet)$/);
  const acts =
    ship &&
    reading.event(/^(?:burn|sail|leave|go|drift|disappear|depart|vanish|sink|catch)$/, one => one.by.includes(ship.id));
  const all = persons(reading);
  if (
    !acts ||
    !reading.says(/\b(?:cliffs?|headland|clifftop|shore)\b/i) ||
    all.length !== 1 ||
    all[0]!.ids.length !== 1 ||
    reading.says(/\b(?:space|air) ?ship/i)
  )
    return undefined;
  if (
    !isAll(
      reading,
      [acts],
      /^(?:stand|watch|look|cry|wear|weep|blow|appear|see|wait|be|wave|say|read|stare|flutter|hold)$/,
    )
  )
    return undefined;
  // "Appear" is allowed by the check above but taken out here, so a title or a ship that appears
  // doesn't stop the reader and isn't played as an act either.
  return {
    pose: 'seacliff',
    by: idsOf(all),
    events: reading.events.filter(({ verb }) => !/^(?:appear)$/.test(verb)),
    shows: reading.called(
      /^(?:.*ship|galleon|boat|sail|fleet|fire|flame|smoke|sea|cliff|wind|tear|wave|water|cloak|title|horizon)s?$/,
    ),
    place: 'cliff',
    isFixed: true,
  };
};

/** "A gladiator walks out into the arena, and everybody boos." */
export const arena: Reader = reading => {
  if (!reading.says(/\b(?:arena|colosseum|coliseum|amphitheat(?:re|er))\b/i)) return undefined;
  const all = reading.alive.filter(({ named }) => named.kind !== 'part');
  const [one] = all.filter(({ named }) => named.kind === 'person' && !CROWD.test(named.noun));
  // Exactly one fighter with one id: an empty list fails here too, since one is then undefined. A
  // crowd may be there in any number, but a second fighter or a lion makes it another scene.
  if (one?.ids.length !== 1 || all.some(other => other !== one && !CROWD.test(other.named.noun))) return undefined;
  if (
    !isAll(
      reading,
      [],
      /^(?:walk|come|enter|step|stand|boo|cheer|blind|shine|jeer|throw|raise|look|scream|shout|roar|clap|go|dazzle|squint|be|hate|wait|rise|march|stride|face)$/,
    )
  )
    return undefined;
  return {
    pose: 'arena',
    by: idsOf([one]),
    events: reading.events,
    shows: reading.called(
      /^(?:everybody|everyone|crowd|people|audience|spectator|public|sun|arena|sand|gate|sword|light|tomato|fan|thing|colosseum|person)s?$/,
    ),
    place: 'arena',
    isFixed: true,
    hour: 'day',
  };
};
/**
 * It stands below arena, which works because arena reads it only when called, after the whole
 * module has been loaded. Calling arena while the module is still loading would throw.
 */
const CROWD = /^(?:everybody|everyone|crowd|people|audience|spectator|public|fan|person)s?$/;
