/*
 * Makes three scenes of home life: a grill with an explosion or a hero about it, food burnt in a
 * pan, and a rest in a hammock. The text must hold certain words, and for burntpan and hammock it
 * must lack others. A leading figure is then chosen, and other figures and things become company
 * or props. The readers leave in two separate lists, placed and dads, so a new one has to be put
 * into the list whose turn suits it.
 */
import { SORTS } from '../sorts';
import { besides, castOf, doersOf, everybody, idOf, isPerson, membersOf, notIn, type Reader, things } from './reading';

/** What fathers do on Sundays: they cook, they sleep, and they lie in a hammock with whoever is smaller. */

const BANG = /\b(?:explo\w*|action (?:movie|film|hero)|super ?hero|flames? behind|fire behind|boss)\b/i;
/** "Grilling sausages like he is in an action movie" */
const actiongrill: Reader = reading => {
  const { told, text } = reading;
  // Sausages alone make no action film: "dad grills sausages" lacks the second sign, "dad grills
  // like a superhero" has both.
  if (!/\b(?:grill\w*|barbe\w*|bbq|sausages?|burgers?)\b/i.test(text) || !BANG.test(text)) return undefined;
  const people = everybody(reading).filter(isPerson(reading));
  const first = reading.event(/^(?:grill|barbecue|cook|walk|turn|stand|flip|roast|fry|look)$/);
  // A person who does the first matching event leads; without one, the first person in the story
  // does.
  const by = [...(first ? doersOf(reading, first).filter(isPerson(reading)) : []), ...people].slice(0, 1);
  if (!by.length) return undefined;
  // The first thing with a figure that counts as food. The scene works without any, and what is
  // then undefined.
  const [food] = membersOf(reading, things(reading)).filter(one => one.ids.length > 0 && SORTS.food(one));
  // "Like a superhero", "like he is in a film": that is how he does it, and nobody else.
  const shows = told.named.map(idOf).filter(id => !castOf(reading, [id]).some(one => by.includes(one)));
  return {
    pose: 'actiongrill',
    by,
    what: food?.ids[0],
    drawn: castOf(reading, shows).filter(id => !by.includes(id) && id !== food?.ids[0]),
    shows,
    events: besides(
      reading,
      [],
      /^(?:grill|barbecue|cook|walk|explode|burst|be|stand|flip|roast|fry|look|wear|burn|turn|go|act|feel)$/,
    ),
    place: 'garden',
    isFixed: true,
    isOwn: true,
  };
};

const PANNED = /^(?:pancake|crepe|omelette|omelet|egg|steak|breakfast|toast|fish|bacon|dinner)s?$/;
const burntpan: Reader = reading => {
  const { told, text } = reading;
  // The noun of what is cooked must match, whatever else the sentence says. A doer is demanded
  // here so that by[0] exists below.
  const event = reading.event(
    /^(?:burn|char|cook|fry|make|ruin)$/,
    one => one.what.some(id => PANNED.test(told.named[id]!.noun)) && doersOf(reading, one).length > 0,
  );
  // Cooking and making are among the verbs, so the text has to prove the burning: "dad makes
  // pancakes" fails, "dad makes pancakes and they are black" passes.
  if (
    !event ||
    !/\b(?:burn\w*|burnt|char\w*|smoke|black)\b/i.test(text) ||
    /\b(?:dragon|oven|toaster|ceiling)\b/i.test(text)
  )
    return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  if (!isPerson(reading)(by[0]!)) return undefined;
  const others = everybody(reading).filter(notIn(by)).filter(isPerson(reading));
  const shows = [...things(reading), ...reading.called(/^(?:smoke|kitchen)$/)];
  // One onlooker goes into to and the others are merely drawn. Three of them make one and two, and
  // isOwn is then false, as it needs fewer than two.
  return {
    pose: 'burntpan',
    by,
    to: others.slice(0, 1),
    drawn: [...castOf(reading, shows), ...others.slice(1)].filter(notIn(by)),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:burn|smoke|be|laugh|smile|cough|fill|look|try|cook|fry|make|serve|eat|cry)$/,
    ),
    place: 'kitchen',
    isFixed: true,
    isOwn: others.length < 2,
  };
};

const hammock: Reader = reading => {
  const { text } = reading;
  if (!/\bhammocks?\b/i.test(text) || /\b(?:falls?|fell|flips?|breaks?|rips?|tears?|ship|monkey steals)\b/i.test(text))
    return undefined;
  // What hums around them is as it should be.
  const around = castOf(reading, reading.called(/^(?:bee|butterfly|bird|fly|dragonfly|firefly)$/));
  const all = everybody(reading).filter(notIn(around));
  const { cast } = reading.company;
  // Babies are kept from leading while a bigger person is there, but they still count in all and
  // can lie beside somebody.
  const people = all.filter(id => isPerson(reading)(id) && !/\bbab(?:y|ies)\b/i.test(cast[id]!.told));
  if (!all.length || all.length > 4) return undefined;
  // The tallest person leads, or the tallest figure when there is no such person: of a father 1.8
  // high and a girl 1.1 high, the father. sort works in place, so it gets a copy; otherwise all
  // could be reordered before it is read again below.
  const by = [...(people.length ? people : all)].sort((a, b) => cast[b]!.high - cast[a]!.high).slice(0, 1);
  const to = all.filter(notIn(by)).slice(0, 2);
  const shows = [...things(reading), ...reading.called(/^(?:garden|bee|summer|tree|palm|palm tree|beach)$/)];
  // A beach, the sea, a palm or an island in the text puts the hammock on the beach; otherwise it
  // hangs in the garden.
  return {
    pose: 'hammock',
    by,
    to,
    drawn: [...castOf(reading, shows), ...all.slice(3), ...around].filter(notIn([...by, ...to])),
    shows,
    events: besides(
      reading,
      [],
      /^(?:sleep|fall|rock|swing|sing|lie|be|nap|doze|snore|rest|hold|cuddle|dream|read|relax|sway|hum|laugh|smile|buzz|fly|hang|breathe)$/,
    ),
    place: /\b(?:beach|sea|palm\w*|island)\b/i.test(text) ? 'beach' : 'garden',
    hour: 'day',
    isOwn: true,
  };
};

/** Before whoever only walks away, and before the bees: of these one knows at once where somebody is. */
export const placed: readonly Reader[] = [actiongrill, hammock];
/**
 * Only burntpan is here; the other two readers are exported through placed, and listing them again
 * would offer them twice.
 */
export const dads: readonly Reader[] = [burntpan];
