/*
 * Recognises scenes in which a force comes over the world, such as a storm, a hole in space or
 * fire. A finder starts from the force, looks for its deed and for what it strikes, and returns
 * undefined when something it needs is missing; otherwise it returns the scene with the events
 * that tell of it.
 */
import { type Find, isIn } from './find';

/** What comes over people: storms, holes in the sky, fire. */

/** "A tornado picks up a cow", "twister heading for our town". */
export const whirlwind: Find = tale => {
  const wind = tale.named(/^(?:tornado(?:es)?|twister|whirlwind|cyclone|waterspout)$/);
  // A whirlwind romance is a figure of speech, and somebody looking at a photo is not in the
  // storm.
  if (!wind || tale.says(/\b(?:romance|looks? at a (?:photo|picture))\b/i)) return undefined;
  const own = tale.events.filter(one => isIn(one, wind.id) || FLEES.test(one.verb));
  const taken = tale.members(own.flatMap(one => (one.by.includes(wind.id) ? one.what : [])));
  return {
    as: 'whirlwind',
    to: taken,
    by: tale.alive.filter(one => !taken.includes(one)),
    tells: own,
    draws: /^(?:tornado|house|barn|roof|tree|car|debris|dust|sky|cloud|fence)s?$/,
    place: 'farm',
  };
};
const FLEES = /^(?:run|flee|escape|hide|watch|look|stare|scream|film|chase|drive|stand|take|cover)$/;

/** "A black hole eats the moon." */
export const maw: Find = tale => {
  const hole = tale.says(/\b(?:black holes?|wormholes?)\b/i) ? tale.named(/hole$/) : undefined;
  if (!hole) return undefined;
  const own = tale.events.filter(one => isIn(one, hole.id));
  // At most two things are swallowed, in the order the tale lists them, living or not. In the
  // pattern the $ belongs to star alone, so hole and galaxy are refused anywhere in a name, star
  // only at its end.
  return {
    as: 'maw',
    to: tale.all.filter(one => one.named.id !== hole.id && !/hole|galaxy|star$/.test(one.name)).slice(0, 2),
    tells: own,
    draws: /^(?:hole|planet|earth|moon|sun|star|galaxy|mars|saturn|jupiter|world|light|everything)s?$/,
    place: 'space',
  };
};

/** "A comet crashes into the earth." */
export const impact: Find = tale => {
  const rock = tale.named(/^(?:comet|asteroid|meteor|meteorite)$/);
  const hit = rock && tale.event(HITS, one => one.by.includes(rock.id));
  // The world need only be named somewhere in the tale, not in the event of the comet.
  const goal = hit && tale.named(/^(?:earth|moon|planet|mars|venus|saturn|jupiter|world|globe)$/);
  if (!hit || !goal) return undefined;
  return { as: 'impact', tells: [hit], draws: /./, place: 'space' };
};
const HITS = /^(?:crash|hit|strike|smash|collide|slam|destroy|fly|race|fall|head|come|approach|plunge|hurtle|impact)$/;

/** "Lightning hits the old oak." */
export const strike: Find = tale => {
  const bolt = tale.named(/^(?:lightning|thunderbolt|bolt)$/);
  const hit = bolt && tale.event(/^(?:hit|strike|split|destroy|burn)$/, one => one.by.includes(bolt.id));
  if (!hit) return undefined;
  const goal = tale.members(hit.what).filter(one => !one.isAlive);
  const burns = tale.events.filter(one => /^(?:catch|burn|start|split|fall|explode)$/.test(one.verb) && one !== hit);
  // Two empty goals differ. "Lightning strikes" names nothing and goes on without a goal;
  // "Lightning hits a man" has a member in what, but only a living one, and is not this scene.
  if (!goal.length && tale.members(hit.what).length) return undefined;
  return {
    as: 'strike',
    to: goal,
    by: tale.alive,
    tells: [hit, ...burns],
    draws: /^(?:fire|flame|tree|tower|castle|house|church|building|branch)s?$/,
    place: 'meadow',
  };
};

/** "A phoenix rises from the ashes." */
export const reborn: Find = tale => {
  const bird = tale.named(/^(?:phoenix|firebird)$/);
  if (!bird || !tale.says(/\b(?:ash(?:es)?|embers?|flames?|fire|burning|reborn|rebirth|nest)\b/i)) return undefined;
  const rises = tale.event(
    /^(?:rise|burst|emerge|fly|climb|soar|come|explode|be|wake|hatch|shoot|spread|appear)$/,
    one => one.by.includes(bird.id),
  );
  // A mere phrase without events, such as "a phoenix in flames", is enough and tells nothing. Once
  // there are events, one of them must be the bird rising.
  if (!rises && tale.events.length) return undefined;
  return {
    as: 'reborn',
    tells: rises ? [rises] : [],
    draws: /^(?:phoenix|firebird|ash|ashes|ember|flame|fire|nest|wing|feather)s?$/,
  };
};

/** "The dragon sets the village on fire", "burns down the castle", "breathes fire at a knight". */
export const dragonfire: Find = tale => {
  const dragon = tale.all.find(one => /^(?:dragon|hydra|wyvern)$/.test(one.name) && one.ids.length === 1);
  const burns = dragon && tale.event(BURNS, one => one.by.includes(dragon.named.id));
  if (!burns || !/\b(?:fire|flames?|burn\w*|torch\w*|ablaze|incinerat\w*|roast\w*)\b/i.test(burns.told))
    return undefined;
  const goals = [...burns.what, ...burns.to, ...burns.where.map(({ id }) => id)];
  // Living things count at any size, others only above 0.8. If the goals hold no member but the
  // dragon, to stays empty and the scene still stands.
  const to = tale.members(goals).filter(one => one !== dragon && (one.isAlive || one.high > 0.8));
  // A candle that a dragon lights is a small thing.
  if (!to.length && tale.members(goals).some(one => one !== dragon)) return undefined;
  return {
    as: 'dragonfire',
    by: [dragon],
    to,
    tells: [burns],
    draws: /^(?:fire|flame|village|town|house|castle|city|cottage|roof|everything|breath|down)s?$/,
    place: 'village',
  };
};
const BURNS = /^(?:burn|breathe|spit|set|torch|attack|incinerate|destroy|blow|roast|shoot|ignite|spew|unleash|blast)$/;
