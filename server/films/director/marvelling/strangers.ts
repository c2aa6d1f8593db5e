/*
 * Recognises a chase, a floating body, a landing and a fight in the air. Each finder begins with
 * the event and then asks who takes part, because the verbs alone are too common: the hunter must
 * be terrible, the floater single, the crew alien, the fighters winged. Heads are counted by
 * `ids`, as one member can stand for several.
 */
import { type Find, isIn } from './find';

/** Who isn't from here. */

const HUNTERS =
  /^(?:mummy|zombie|monster|ghost|skeleton|troll|ogre|witch|vampire|werewolf|yeti|robot|alien|demon|clown|scarecrow|snowman|gargoyle|golem|minotaur|cyclops|giant)$/;
/** "A mummy chases two explorers out of the pyramid." */
export const pursuit: Find = tale => {
  // `run` counts only with somebody to run after; the other verbs already imply one.
  const chase = tale.event(
    /^(?:chase|hunt|pursue|follow|run|attack)$/,
    one => one.verb !== 'run' || one.where.some(({ how }) => /^(?:after|behind)$/.test(how)),
  );
  if (!chase) return undefined;
  const by = tale.members(chase.by).slice(0, 1);
  const to = tale
    .members([...chase.what, ...chase.where.filter(({ how }) => /^(?:after|behind)$/.test(how)).map(({ id }) => id)])
    .filter(one => one.isAlive && !by.includes(one));
  const [hunter] = by;
  // An animal is terrible only above 0.7: one of 0.9 passes, one of 0.3 does not. Others qualify
  // by their noun, whatever their height.
  const isTerrible =
    hunter && (HUNTERS.test(hunter.named.noun) || (hunter.named.kind === 'animal' && hunter.high > 0.7));
  if (
    !isTerrible ||
    !to.length ||
    !to.some(one => one.named.kind === 'person') ||
    hunter.ids.length > 1 ||
    chase.verb === 'follow'
  )
    return undefined;
  return { as: 'pursuit', by, to, tells: [chase], draws: /^(?:pyramid|temple|tomb|arm|dust)s?$/ };
};

/** "He starts to float", "the wizard makes the frog levitate". */
export const levitating: Find = tale => {
  // `rise` is also said of the sun or of prices, so it needs words such as `into the air` or `off
  // the ground`.
  const floats = tale.event(
    /^(?:float|levitate|hover|rise)$/,
    one =>
      one.verb !== 'rise' || /\b(?:into the air|off the (?:ground|floor|bed)|above (?:his|her) bed)\b/i.test(one.told),
  );
  // These words give an ordinary reason to float, and one of them anywhere in the text is enough
  // to refuse.
  if (
    !floats ||
    tale.says(/\b(?:water|sea|lake|river|pool|boat|raft|space|balloons?|rocket|spaceship|cloud|ghosts?)\b/i)
  )
    return undefined;
  // If the event has no doer, whoever it happens to is taken as the one that floats.
  const [one] = tale.members(floats.by.length ? floats.by : floats.what).filter(each => each.isAlive);
  if (!one || one.ids.length > 1) return undefined;
  const helper = tale.alive.find(
    other => other !== one && tale.events.some(event => event.by.includes(other.named.id) && isIn(event, one.named.id)),
  );
  // A helper is another living one who does something that involves the floater. Wizard and frog
  // pass, as 2 > 2 is false; an onlooker makes 3 > 2 and refuses. Without a helper the floater
  // must be alone.
  if (tale.alive.length > (helper ? 2 : 1)) return undefined;
  return {
    as: 'levitating',
    by: helper ? [helper] : [one],
    to: helper ? [one] : [],
    tells: tale.events,
    draws: /^(?:dust|magic|spell|wand|bed|air|sparkle|star|powder|glitter)s?$/,
  };
};

/** "Aliens land in our garden." */
export const visitors: Find = tale => {
  const crew = tale.alive.find(one => /^(?:alien|martian|extraterrestrial)s?$/.test(one.named.noun));
  // Either the crew or its ship may do the landing, but the crew has to be named: a ship by itself
  // is not enough.
  const lands =
    crew &&
    tale.event(
      /^(?:land|arrive|visit|come|step|get)$/,
      one => one.by.includes(crew.named.id) || tale.members(one.by).some(each => /ufo|spaceship/.test(each.name)),
    );
  if (!crew || !lands) return undefined;
  const own = tale.events.filter(
    one => one === lands || /^(?:wave|greet|say|ask|step|get|come|open|smile)$/.test(one.verb),
  );
  return {
    as: 'visitors',
    by: [crew],
    to: tale.alive.filter(one => one !== crew && one.named.kind === 'person'),
    tells: own,
    draws: /^(?:ufo|spaceship|saucer|ship|ramp|door|spacecraft|light)s?$/,
  };
};

const WINGED = /^(?:dragon|griffin|pegasus|phoenix|eagle|raven|owl|hydra|bat)$/;
/** "Two dragons fight above a burning castle." */
export const skyfight: Find = tale => {
  const fights = tale.event(/^(?:fight|battle|attack|duel|clash|wrestle)$/);
  if (!fights) return undefined;
  const all = tale.members([
    ...fights.by,
    ...fights.what,
    ...fights.where.filter(({ how }) => /^(?:with|against)$/.test(how)).map(({ id }) => id),
  ]);
  // Every fighter must be winged, so a knight against a dragon is refused. Two dragons told as one
  // member with two ids pass, and `to` is then empty.
  if (!all.length || !all.every(one => WINGED.test(one.name)) || all.flatMap(({ ids }) => ids).length !== 2)
    return undefined;
  return {
    as: 'skyfight',
    by: all.slice(0, 1),
    to: all.slice(1),
    tells: [fights],
    draws: /^(?:air|sky|fire|flame|cloud)s?$/,
  };
};
