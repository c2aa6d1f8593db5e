/*
 * Looks for pictures of light, darkness, thresholds, space and ice. A finder pairs a noun that
 * must be there, such as an eye, a door or a frozen lake, with an event that noun takes part in,
 * and returns undefined if the pair is incomplete. Checks on who else is alive then keep out tales
 * with more going on than the picture can hold.
 */
import { writtenIn } from '../../takes/deeds/marvels/nights';
import { type Find, isIn } from './find';

/** What shines in the dark, and what opens there. */

/** "Fireflies spell the name Emma." */
export const lightWriting: Find = tale => {
  // Takes the first match in `named`, alive or not, and the event below must be done by that very
  // one: if a star is named before the fireflies that write, nothing is found.
  const lights = tale.tale.told.named.find(({ noun }) =>
    /^(?:firefly|glowworm|star|firework|lantern|cloud|smoke|spark|flame|light|plane|bird|candle|petal|snowflake|drone)$/.test(
      noun,
    ),
  );
  const writes =
    lights && tale.event(/^(?:spell|write|form|make|say|read|arrange)$/, one => one.by.includes(lights.id));
  // Verbs such as `make` and `say` prove little, so `writtenIn` must also find something in the
  // text.
  if (!lights || !writes || !writtenIn(tale.text)) return undefined;
  // Whoever takes part in the writing is left out, so `by` holds onlookers and may be empty.
  const by = tale.alive.filter(
    one => one.named.id !== lights.id && one.named.kind === 'person' && !isIn(writes, one.named.id),
  );
  return {
    as: 'lightWriting',
    by,
    tells: tale.events,
    draws: /./,
    hour: /cloud|smoke|plane|bird|petal/.test(lights.noun) ? 'day' : 'night',
    place: 'meadow',
  };
};

/** "Red eyes open in the dark forest, one after another." */
export const watching: Find = tale => {
  // Eyes with an `of` belong to somebody and do not count.
  const eyes = tale.tale.told.named.find(({ noun, kind, of }) => noun === 'eye' && kind === 'part' && of === undefined);
  if (
    !eyes ||
    tale.alive.some(one => one.named.id !== eyes.id && one.named.kind !== 'part') ||
    !tale.says(/\b(?:dark\w*|night|forest|woods|cave|shadows?|black)\b/i)
  )
    return undefined;
  const opens = tale.events.filter(one => one.by.includes(eyes.id));
  // An event that the eyes do not do rules the picture out; with no events at all it passes, and
  // `tells` is empty.
  if (tale.events.length > opens.length) return undefined;
  return {
    as: 'watching',
    tells: opens,
    draws: /^(?:eye|forest|wood|tree|dark|darkness|shadow|cave)s?$/,
    hour: 'night',
  };
};

/** "An astronaut floats away from his ship." */
export const adrift: Find = tale => {
  const one = tale.alive.find(({ named }) => /^(?:astronaut|cosmonaut|spaceman|spacewoman)$/.test(named.noun));
  const floats =
    one && tale.event(/^(?:float|drift|hover|tumble|spin|fall)$/, event => event.by.includes(one.named.id));
  // Alone means one living member with a single id, so two astronauts are refused however they are
  // told.
  if (!one || !floats || tale.alive.length > 1 || one.ids.length > 1) return undefined;
  const ship = tale.all.find(({ name }) => /ship|station|rocket|shuttle|ufo|satellite/.test(name));
  return {
    as: 'adrift',
    by: [one],
    to: ship ? [ship] : [],
    tells: tale.events,
    draws: /^(?:space|earth|planet|star|ship|goodbye|hand)s?$/,
    place: 'space',
    isThere: true,
  };
};

/** "A cow walks out of the glowing door." */
export const emerging: Find = tale => {
  const comes = tale.event(/^(?:come|step|walk|climb|jump|emerge|appear|crawl|run|stumble|fall)$/, one =>
    /\bout of|\bthrough|\bfrom\b/.test(one.told),
  );
  const vessel =
    comes &&
    tale
      .members(comes.where.filter(({ how }) => /^(?:out of|from|through|out)$/.test(how)).map(({ id }) => id))
      .find(({ name }) => /^(?:door|wardrobe|fridge|gateway|locker|coffin|sarcophagus)$/.test(name));
  // Something lifeless must be higher than 0.4 to count, while the living get in at any height but
  // need 0.3 on the next line: a living one of 0.2 is refused.
  const by = comes ? tale.members(comes.by).filter(one => one.isAlive || one.high > 0.4) : [];
  if (!comes || !vessel || by.flatMap(({ ids }) => ids).length !== 1 || by[0]!.high < 0.3) return undefined;
  const own = tale.events.filter(
    one => one === comes || (/^(?:open|glow|shine|swing|creak)$/.test(one.verb) && isIn(one, vessel.named.id)),
  );
  return { as: 'emerging', by, to: [vessel], tells: own, draws: /^(?:light|glow)s?$/ };
};

/** "The ice breaks under a knight." */
export const icebreak: Find = tale => {
  const ice = tale.named(/^(?:ice|lake|pond|river)$/);
  // A river that breaks its banks is no match, since the text must also say `ice` or `frozen`.
  const cracks =
    ice &&
    tale.says(/\b(?:ice|frozen)\b/i) &&
    tale.event(/^(?:break|crack|give|split|collapse|shatter)$/, one => isIn(one, ice.id));
  const by = tale.alive.filter(one => one.named.kind !== 'part');
  if (!cracks || by.flatMap(({ ids }) => ids).length !== 1) return undefined;
  return {
    as: 'icebreak',
    by,
    tells: tale.events.filter(one => one === cracks || /^(?:fall|walk|skate|stand|sink|cross|dance)$/.test(one.verb)),
    draws: /^(?:ice|lake|pond|river|water|crack)s?$/,
    place: 'frozen lake',
    isThere: true,
  };
};
