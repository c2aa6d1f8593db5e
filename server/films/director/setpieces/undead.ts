/*
 * Stages scenes of magic and the dead, nearly all set at night. Unlike a search through raw
 * events, the readers work from the living and the things already gathered in the reading, and ask
 * its text and events whether the scene fits. Words anywhere in the text can admit or forbid a
 * scene, and the number of figures is kept small, so that a crowd falls through to undefined. Each
 * reader is exported by itself and works without the others.
 */
import { castOf, idsOf, isIn, type Reader } from './reading';

/** Who rides a broom by night, and who gets out of a grave. */

const SWEEPS = /\b(?:broom(?:stick)?|vacuum(?: cleaner)?|hoover|mop)s?\b/i;
const NIGHT =
  /^(?:broom|broomstick|vacuum|vacuum cleaner|hoover|mop|snow|winter|moon|night|sky|roof|rooftop|village|town|city|house|star|life|wind|cloud|tower|church|forest|castle|halloween|one|front)s?$/;
/** "Three witches on brooms fly past the moon", "with a cat that holds on for dear life". */
export const broomflight: Reader = reading => {
  // Anybody told as a person counts as a witch once the text puts them on a broom and some event
  // says "fly". A vacuum cleaner doesn't do that; its rider must be a witch by noun.
  const isOn =
    reading.says(/\bon (?:an?|the|her|his|their|my) (?:\w+ )?broom(?:stick)?s?\b/i) && reading.event(/^fly$/);
  const witches = reading.alive.filter(
    ({ named }) => /^(?:witch|wizard|sorceress|granny|hag)$/.test(named.noun) || (isOn && named.kind === 'person'),
  );
  // "A witch on a vacuum cleaner" flies, whatever else is told of her.
  const flies =
    reading.says(
      /\bon (?:an?|the|her|his|their|my) (?:\w+ )?(?:broom(?:stick)?|vacuum(?: cleaner)?|hoover|mop)s?\b/i,
    ) ||
    reading.event(/^(?:fly|soar|race|ride|pass|glide|sail|hover|zoom|travel|go)$/, one =>
      witches.some(each => one.by.includes(each.named.id)),
    );
  // The verb alone can make flies true, so the broom is asked for separately: "a witch flies home"
  // stops here.
  if (!witches.length || !flies || !reading.says(SWEEPS)) return undefined;
  // One of these words anywhere in the text is enough to end it, since a crash, a sale or plain
  // sweeping is another story.
  if (reading.says(/\b(?:crash\w*|falls?|traffic|cars?|police|sells?|sweep\w*|cleans?|airport|school|bus)\b/i))
    return undefined;
  const others = reading.alive.filter(one => !witches.includes(one));
  // One small passenger at most: a cat 0.4 high passes, but a second companion, a group with
  // several ids or somebody higher than 1 doesn't.
  if (others.some(one => one.high > 1 || one.ids.length > 1) || others.length > 1) return undefined;
  return {
    pose: 'broomflight',
    by: idsOf(witches).slice(0, 3),
    to: idsOf(others),
    drawn: idsOf(reading.all.filter(one => !one.isAlive)),
    events: reading.events.filter(({ verb }) => !/^(?:land|stop|meet|eat|drink|give|throw|drop)$/.test(verb)),
    shows: reading.called(NIGHT),
    place: 'village',
    isFixed: true,
    hour: 'night',
  };
};

const DEAD = /^(?:skeleton|zombie|undead|corpse|mummy|dead|ghoul|bone)s?$/;
/** "Skeletons climb out of the ground", "a necromancer raises the dead". */
export const unearthed: Reader = reading => {
  const dead = reading.alive.find(({ named }) => DEAD.test(named.noun));
  if (!dead) return undefined;
  // The event must involve the dead themselves, so somebody else climbing a wall nearby raises
  // nobody.
  const rises = reading.event(/^(?:climb|rise|crawl|come|emerge|dig|burst|get|claw|raise|summon|wake|call)$/, one =>
    isIn(one, dead.named.id),
  );
  // The verb isn't enough without a grave, some earth or a summoning in the text: a skeleton that
  // climbs a ladder stays out.
  if (
    !rises ||
    !reading.says(/\b(?:ground|graves?|earth|soil|dirt|cemetery|graveyard|tombs?|raises?|summons?|from the dead)\b/i)
  )
    return undefined;
  // A caller is one single person, and a told group is passed over. When the dead rise unbidden
  // this is empty, and so is to.
  const callers = reading.alive.filter(one => one !== dead && one.named.kind === 'person' && one.ids.length === 1);
  const ids = castOf(reading, [dead.named.id]);
  return {
    pose: 'unearthed',
    by: ids,
    to: idsOf(callers).slice(0, 1),
    events: reading.events,
    shows: reading.called(
      /^(?:ground|grave|earth|soil|dirt|cemetery|graveyard|tomb|hand|arm|staff|moon|night|army)s?$/,
    ),
    place: 'graveyard',
    isFixed: true,
    hour: 'night',
  };
};

const OPENS = /^(?:open|create|conjure|summon|make|cast|draw|tear|step|come|appear|emerge)$/;
/** "A mage opens a portal, and a huge claw comes through." */
export const portal: Reader = reading => {
  const gate = reading.named(/^(?:portal|rift|wormhole|gateway)$/);
  // OPENS also holds verbs of arrival, so a portal that somebody merely steps out of passes,
  // though nobody is told to have opened it.
  if (!gate || !reading.event(OPENS) || reading.says(/\b(?:space|spaceship|black hole)\b/i)) return undefined;
  const opens = reading.event(/^(?:open|create|conjure|summon|make|cast|draw|tear)$/, one => isIn(one, gate.id));
  // A person is the caster only as a doer of the opening. Without such an event there is no
  // caster, and the person stays among the others.
  const caster = reading.alive.find(
    ({ named }) => named.kind === 'person' && (opens ? opens.by.includes(named.id) : false),
  );
  const others = reading.alive.filter(one => one !== caster && one.named.id !== gate.id && one.named.kind !== 'part');
  // A mage with two separate creatures is refused, and so is a gate with nobody near. One creature
  // without a caster passes, with by left empty.
  if (others.length > 1 || (!caster && !others.length)) return undefined;
  return {
    pose: 'portal',
    by: idsOf(caster ? [caster] : []),
    to: idsOf(others).slice(0, 1),
    drawn: castOf(reading, [gate.id, ...reading.called(/^(?:claw|paw|talon|hand|tentacle|arm)s?$/)]),
    events: reading.events,
    shows: reading.called(
      /^(?:portal|rift|wormhole|gateway|claw|paw|talon|hand|tentacle|arm|light|eye|wall|air|side|world)s?$/,
    ),
    place: 'wizard tower',
  };
};

/** "She opens a jar, and fireflies fill the room." */
export const fireflies: Reader = reading => {
  // The lights and the vessel must both be in the text; a jar without fireflies is just a jar.
  if (
    !reading.says(/\b(?:fireflies|glow ?worms|little lights|stars)\b/i) ||
    !reading.says(/\b(?:jar|bottle|glass|lantern|box)\b/i)
  )
    return undefined;
  const opens = reading.event(/^(?:open|release|free|let|unscrew|shake)$/);
  const people = reading.alive.filter(({ named }) => named.kind === 'person');
  // Two people end it, and so does one told group with several ids. Past this line people[0] is
  // certain to exist.
  if (!opens || people.length !== 1 || people[0]!.ids.length > 1) return undefined;
  return {
    pose: 'fireflies',
    by: idsOf(people),
    drawn: idsOf(reading.all.filter(one => one !== people[0])),
    events: reading.events,
    shows: reading.told.named.filter(({ id }) => id !== people[0]!.named.id).map(({ id }) => id),
    place: 'bedroom',
    hour: 'night',
  };
};
