/*
 * Stages a sword at rest, a sword being pulled out and a duel of casters. The first two split the
 * sword stories between them: stuck steps back when an event such as pull or take is told, and
 * unsheathing demands one with a doer. Both use AROUND, the nouns that may surround a sword
 * without making it another story. All three return undefined when the cast or the words don't
 * fit.
 */
import { castOf, idsOf, isIn, type Reader, seenIn } from './reading';

/** Swords that nobody has yet, and those who do magic against each other. */

const AROUND =
  /^(?:stone|rock|ice|anvil|ground|light|blade|sword|glow|hand|arm|lake|water|pond|mist|fog|magic|beam|ray|hilt|lady|person|somebody|someone|cover|book|crystal|snow|moss|forest|surface|sea)s?$/;
/** "A magic sword in a stone", "a hand comes out of the lake, holding a sword". */
export const stuck: Reader = reading => {
  const sword = reading.named(/^(?:sword|excalibur|blade)$/);
  if (!sword) return undefined;
  // A single noun outside AROUND is enough to refuse: with "a dragon and a sword in a stone" the
  // dragon remains in others.
  const others = reading.all.filter(({ named }) => !AROUND.test(named.noun) && named.id !== sword.id);
  if (others.length) return undefined;
  const isHeld = reading.says(/\b(?:hand|arm)s?\b/i) && reading.says(/\b(?:lake|water|pond|sea|river)\b/i);
  // The noun sword stands among the verbs so that a bare "sword in the stone" matches too. One
  // extra word fits before "in" and one before the material, as in "stuck fast in the old stone".
  const isStuck = reading.says(
    /\b(?:stuck|stands?|sticks?|sticking|embedded|plunged|buried|frozen|waits?|waiting|sword) (?:\w+ )?in (?:the |an? )?(?:\w+ )?(?:stone|rock|ice|anvil|ground|crystal|lake)\b/i,
  );
  if (!isHeld && !isStuck) return undefined;
  if (reading.event(/^(?:pull|take|draw|find|lift|try|grab)$/)) return undefined;
  // A hand at the water wins over the stone when both are told. Nobody acts, so by stays empty and
  // the whole reading is drawn. Only the stuck sword asks for night.
  return {
    pose: isHeld ? 'offered' : 'stuck',
    by: [],
    drawn: idsOf(reading.all),
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: isHeld ? 'lake' : reading.says(/\b(?:ice|frozen|glacier)\b/i) ? 'snowfield' : 'forest',
    isFixed: isHeld || reading.isAnywhere || /^ice|stone/.test(reading.where.place ?? ''),
    ...(!isHeld && { hour: 'night' as const }),
  };
};

/** "Arthur pulls the sword out of the stone", "nobody can get it out". */
export const unsheathing: Reader = reading => {
  const sword = reading.named(/^(?:sword|excalibur|blade)$/);
  // A pull without a doer doesn't count, because the scene needs somebody to stand at the stone.
  const pulls =
    sword &&
    reading.event(
      /^(?:pull|take|draw|lift|free|remove|get|tug|yank|wrench|try|grab)$/,
      one => isIn(one, sword.id) && one.by.length > 0,
    );
  if (!pulls || !reading.says(/\b(?:stone|rock|boulder|anvil)\b/i)) return undefined;
  const [one] = reading.members(pulls.by).filter(({ isAlive }) => isAlive);
  if (!one || one.ids.length > 1) return undefined;
  const others = reading.alive.filter(each => each !== one && each.named.kind === 'person');
  // Up to two single people besides the puller go into to; groups are left out of it. What is
  // drawn is limited to lifeless things from AROUND.
  return {
    pose: 'unsheathing',
    by: idsOf([one]),
    to: idsOf(others.filter(({ ids }) => ids.length === 1)).slice(0, 2),
    drawn: idsOf(reading.all.filter(each => !each.isAlive && AROUND.test(each.named.noun))),
    events: seenIn(
      reading,
      /^(?:pull|take|draw|lift|free|remove|get|tug|yank|wrench|try|grab|raise|hold|cheer|watch|shine|glow|fail|give|become|move|come|see|look|clap|kneel|bow)$/,
    ),
    shows: reading.called(AROUND),
    place: 'forest',
  };
};

const CASTERS = /^(?:wizard|witch|sorcerer|sorceress|mage|warlock|magician|enchanter|enchantress|druid|necromancer)$/;
/** "Two wizards fight", "a wizard's duel: blue lightning against green fire". */
export const spellduel: Reader = reading => {
  const isDuel =
    reading.says(/\b(?:duel\w*|fights?|fighting|battles?|battling|versus|vs)\b/i) &&
    reading.says(/\b(?:wizards?|witch(?:es)?|sorcerers?|sorceress(?:es)?|mages?|warlocks?|magicians?)\b/i);
  // "Over the last spoon", "with the printer": that is no magic.
  if (!isDuel || reading.says(/\bfight\w* (?:over|about|for|with (?:the|an?|his|her))\b/i)) return undefined;
  // The called nouns are turned into cast ids here, so that they can be compared with the members'
  // ids below.
  const ids = castOf(reading, reading.called(CASTERS));
  // Filler nouns such as "one" or "other" may be alive beside the casters, but a knight in the
  // duel refuses it.
  const others = reading.alive.filter(
    one => !ids.includes(one.ids[0]!) && !/^(?:one|other|person|man|woman|somebody|butterfly)$/.test(one.named.noun),
  );
  if (others.length || !ids.length) return undefined;
  // The first two casters duel and any further ones are merely drawn. A single caster is enough,
  // as in "a wizard's duel", and then by has one id.
  return {
    pose: 'spellduel',
    by: ids.slice(0, 2),
    drawn: idsOf(reading.all).filter(id => !ids.slice(0, 2).includes(id)),
    events: reading.events,
    shows: reading.told.named.filter(({ noun }) => !CASTERS.test(noun)).map(({ id }) => id),
    place: 'castle courtyard',
  };
};
