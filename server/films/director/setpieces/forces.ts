/*
 * Stages disasters and fire from above: a tornado, a black hole, a falling rock, lightning, a
 * phoenix and a dragon. Each reader first looks for its force by name, then for an event that the
 * force takes part in or does itself, and returns undefined if either condition fails. What is
 * struck mostly goes into `to`, bystanders into `by`, and the remaining words are covered through
 * `shows`. Some patterns stand below the reader that uses them, which works because they are read
 * when the reader is called, after the module has loaded.
 */
import { idsOf, isIn, type Reader } from './reading';

/** What comes over people: storms, holes in the sky, fire. */

/** "A tornado picks up a cow", "twister heading for our town". */
export const whirlwind: Reader = reading => {
  const wind = reading.named(/^(?:tornado(?:es)?|twister|whirlwind|cyclone|waterspout)$/);
  if (!wind || reading.says(/\b(?:romance|looks? at a (?:photo|picture))\b/i)) return undefined;
  // Besides the wind's own events, people running, hiding or watching belong to the scene, whether
  // or not the wind is mentioned with them.
  const own = reading.events.filter(one => isIn(one, wind.id) || FLEES.test(one.verb));
  // Only what the wind itself acts on is taken. In "A tornado picks up a cow and a farmer runs",
  // the cow goes into `to` and the farmer into `by`.
  const taken = reading.members(own.flatMap(one => (one.by.includes(wind.id) ? one.what : [])));
  return {
    pose: 'whirlwind',
    to: idsOf(taken),
    by: idsOf(reading.alive.filter(one => !taken.includes(one))),
    events: own,
    shows: reading.called(
      /^(?:tornado(?:e)?|twister|whirlwind|cyclone|waterspout|storm|wind|debris|dust|sky|cloud)s?$/,
    ),
    place: 'farm',
    isFixed: reading.isAnywhere,
  };
};
const FLEES = /^(?:run|flee|escape|hide|watch|look|stare|scream|film|chase|drive|stand|take|cover)$/;

/** "A black hole eats the moon." */
export const maw: Reader = reading => {
  // The text has to say "black hole" or "wormhole"; a hole in the ground ends in "hole" as well.
  const hole = reading.says(/\b(?:black holes?|wormholes?)\b/i) ? reading.named(/hole$/) : undefined;
  if (!hole) return undefined;
  const own = reading.events.filter(one => isIn(one, hole.id));
  // At most two things are swallowed, and neither the hole itself nor a galaxy or star is among
  // them.
  return {
    pose: 'maw',
    by: [],
    to: idsOf(reading.all.filter(one => one.named.id !== hole.id && !/hole|galaxy|star$/.test(one.name)).slice(0, 2)),
    events: own,
    shows: reading.called(/^(?:hole|planet|earth|moon|sun|star|galaxy|mars|saturn|jupiter|world|light|everything)s?$/),
    place: 'space',
    isFixed: reading.isAnywhere,
  };
};

/** "A comet crashes into the earth." */
export const impact: Reader = reading => {
  const rock = reading.named(/^(?:comet|asteroid|meteor|meteorite)$/);
  // The rock must be the doer. "She watches a comet" has no such event and ends here.
  const hit = rock && reading.event(HITS, one => one.by.includes(rock.id));
  // The goal may be named anywhere in the story, not just in the event.
  const goal = hit && reading.named(/^(?:earth|moon|planet|mars|venus|saturn|jupiter|world|globe)$/);
  if (!hit || !goal) return undefined;
  return {
    pose: 'impact',
    by: [],
    events: [hit],
    shows: reading.called(IMPACT),
    place: 'space',
    isFixed: reading.isAnywhere,
  };
};
/**
 * Contains every noun that impact accepts as rock or as goal. There is no `to` in its answer, so a
 * noun added above has to be added here to be covered.
 */
const IMPACT =
  /^(?:comet|asteroid|meteor(?:ite)?|rock|earth|moon|planet|mars|venus|saturn|jupiter|world|globe|space|sky|star|tail|fire|flame|explosion|light)s?$/;
/**
 * Mild verbs such as "come" and "fly" are harmless here, because a rock must do them and a
 * heavenly body must be named.
 */
const HITS = /^(?:crash|hit|strike|smash|collide|slam|destroy|fly|race|fall|head|come|approach|plunge|hurtle|impact)$/;

/** "Lightning hits the old oak." */
export const strike: Reader = reading => {
  const bolt = reading.named(/^(?:lightning|thunderbolt|bolt)$/);
  const hit = bolt && reading.event(/^(?:hit|strike|split|destroy|burn)$/, one => one.by.includes(bolt.id));
  if (!hit) return undefined;
  // Lightning strikes things here, not people.
  const goal = reading.members(hit.what).filter(one => !one.isAlive);
  // What follows the bolt, such as a tree catching fire, is part of the scene, whoever does it.
  const burns = reading.events.filter(one => /^(?:catch|burn|start|split|fall|explode)$/.test(one.verb) && one !== hit);
  // If everything struck is alive, the reader gives up: "hits the oak" passes, "hits a man"
  // doesn't. With nothing found at all it goes on, and `to` is empty.
  if (!goal.length && reading.members(hit.what).length) return undefined;
  return {
    pose: 'strike',
    to: idsOf(goal),
    by: idsOf(reading.alive),
    events: [hit, ...burns],
    shows: reading.called(/^(?:fire|flame|tree|tower|castle|house|church|building|branch)s?$/),
    place: 'meadow',
    isFixed: reading.isAnywhere,
  };
};

/** "A phoenix rises from the ashes." */
export const reborn: Reader = reading => {
  const bird = reading.named(/^(?:phoenix|firebird)$/);
  if (!bird || !reading.says(/\b(?:ash(?:es)?|embers?|flames?|fire|burning|burns?|born again|reborn|rebirth|nest)\b/i))
    return undefined;
  const rises = reading.event(
    /^(?:rise|burst|emerge|fly|climb|soar|come|explode|be|wake|hatch|shoot|spread|appear|burn|bear|die|return|live|fall)$/,
    one => one.by.includes(bird.id),
  );
  // A phoenix without any event is fine, as in "A phoenix in flames". Once there are events, the
  // bird has to do one of the listed ones.
  if (!rises && reading.events.length) return undefined;
  // It has a land of its own, and nobody else is in it.
  const others = reading.alive.filter(one => one.named.id !== bird.id);
  // Anybody else alive ends the attempt, as does a named place other than mountains, desert, lava
  // and the like.
  if (
    others.length ||
    (!reading.isAnywhere && !/mountain|volcano|desert|rock|night|lava/.test(reading.where.place ?? ''))
  )
    return undefined;
  return {
    pose: 'reborn',
    by: [],
    events: reading.events,
    drawn: idsOf(reading.all),
    shows: reading.called(/^(?:phoenix|firebird|ash|ashes|ember|flame|fire|nest|wing|feather)s?$/),
  };
};

/** "The dragon sets the village on fire", "burns down the castle", "breathes fire at a knight". */
export const dragonfire: Reader = reading => {
  // One dragon only; a pair or a flock has more than one id and is passed over.
  const dragon = reading.all.find(one => /^(?:dragon|hydra|wyvern)$/.test(one.name) && one.ids.length === 1);
  const burns = dragon && reading.event(BURNS, one => one.by.includes(dragon.named.id));
  if (reading.says(/\b(?:marshmallows?|sausages?|candles?|toast|popcorn)\b/i)) return undefined;
  // Verbs like "attack" or "destroy" need fire or burning in the event's own words.
  if (!burns || !/\b(?:fire|flames?|burn\w*|torch\w*|ablaze|incinerat\w*|roast\w*)\b/i.test(burns.told))
    return undefined;
  // The victim may be the object, the receiver or the place: "burns the castle", "breathes fire at
  // a knight".
  const goals = [...burns.what, ...burns.to, ...burns.where.map(({ id }) => id)];
  // Living targets count at any size, lifeless ones only above 0.8.
  const to = reading.members(goals).filter(one => one !== dragon && (one.isAlive || one.high > 0.8));
  // A candle that a dragon lights is a small thing.
  if (!to.length && reading.members(goals).some(one => one !== dragon)) return undefined;
  return {
    pose: 'dragonfire',
    by: idsOf([dragon]),
    to: idsOf(to),
    events: [burns],
    shows: reading.called(/^(?:fire|flame|village|town|house|castle|city|cottage|roof|everything|breath|down)s?$/),
    place: 'village',
    isFixed: reading.isAnywhere,
  };
};
const BURNS = /^(?:burn|breathe|spit|set|torch|attack|incinerate|destroy|blow|roast|shoot|ignite|spew|unleash|blast)$/;
