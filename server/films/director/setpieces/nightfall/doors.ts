/*
 * Recognises a door with another world behind it, or one that stands where no house is, and
 * describes the scene around it. It goes from the door to the event that opens it, and from that
 * event to whoever does the opening; the words of the telling then decide whether something lies
 * inside or the door stands alone. Whoever comes out is looked for last, since the opener and the
 * opening must be known to be left out.
 */
import { besides, idsOf, type Reader } from '../reading';

const DOORS = /^(?:wardrobe|closet|cupboard|cabinet|armoire|fridge|freezer|refrigerator|door|trapdoor|gate|portal)$/;
const LANDS =
  /^(?:forest|jungle|woods?|tree|beach|sea|ocean|island|lake|desert|galaxy|space|universe|star|planet|snow|mountain|meadow|garden|volcano|lava|world|land|kingdom|narnia|pool|city|light|dark|darkness)$/;
const BETWEEN =
  /^(?:open|be|find|see|discover|stand|look|step|enter|glow|shine|lead|appear|hide|creak|swing|reveal|contain|peek|peer|lie|stare|gasp|wait|blow|exist|show|have|come|pour|stream|flood|spill|fall)$/;

/** "A boy opens the wardrobe, and there is a forest in it", "a door alone in the desert opens". */
export const beyond: Reader = reading => {
  const door = reading.named(DOORS);
  const opens = door && reading.event(/^(?:open|find|discover|look|peek|peer|unlock|creak)$/);
  if (!door || !opens || reading.says(/\b(?:lift|elevator)\b/i)) return undefined;
  // Whoever lives in there is told of, too.
  const people = reading.alive.filter(({ named }) => opens.by.includes(named.id));
  const lands = reading.called(LANDS);
  const isInside = reading.says(
    /\b(?:in(?:side)?(?: of)? (?:it|there)|inside|behind it|in the (?:back|wardrobe|closet|fridge|cupboard)|finds?|there(?:'s|s| is| are)|full of|leads? (?:in)?to|glowing door|back of)\b/i,
  );
  // One that belongs to no house.
  const isLonely =
    !people.length && reading.says(/\b(?:alone|lonely|middle of|by itself|from (?:the )?inside|nowhere|stands?)\b/i);
  // Needs a land or a glowing door, and with it either an inside or a lonely door. At most one
  // opener may be there, with at most one id; with nobody, `?? 0` makes the count 0, which passes.
  if (
    !(lands.length || reading.says(/\b(?:glow\w*|shining) (?:door|portal|gate|wardrobe|crack)\b/i)) ||
    !(isInside || isLonely) ||
    people.length > 1 ||
    (people[0]?.ids.length ?? 0) > 1
  )
    return undefined;
  // "And a cat walks out."
  const comes = reading.event(
    /^(?:come|walk|step|jump|run|crawl|climb|emerge|appear|leave)$/,
    one => one !== opens && one.by.length > 0,
  );
  // A guest is only found when `comes` is, which is what allows `comes!` below.
  const guest = reading.alive.find(one => !people.includes(one) && comes?.by.includes(one.named.id));
  return {
    pose: 'beyond',
    by: idsOf(people),
    to: idsOf(guest ? [guest] : []).slice(0, 1),
    drawn: idsOf(reading.all.filter(one => !people.includes(one) && one !== guest)),
    shows: [...reading.called(DOORS), ...lands, ...reading.called(/^(?:back|inside|middle|bit|handle|room|bedroom)$/)],
    events: besides(reading, [opens, ...(guest ? [comes!] : [])], BETWEEN),
    place: 'bedroom',
    isFixed: true,
    isAlone: true,
    isOwn: true,
  };
};
