/*
 * Recognises in a parsed story one of a set of scenes that are composed as a whole. Each finder
 * looks through the reader for a telling noun, verb or phrase, gathers the members and events that
 * belong to it, and gives up with undefined once a condition fails; otherwise it returns the
 * scene's name, who takes part, the events it tells and often a place or hour. Finders keep no
 * state between calls, but their order in the closing list matters: more than one can fit the same
 * story, and a broad one moved forward would take it from the others.
 */
import type { Event } from '../../language/grammar/told';
import type { Marvel, Reader } from './marvels';

/** By what one knows each of the pictures that are composed as a whole: a function for each, the first that finds its own is it. */

type Find = (tale: Reader) => Marvel | undefined;

/**
 * By, what and to hold bare ids, while where pairs an id with a preposition, so the places are
 * compared apart. With by [1], what [2] and where holding 'over' with id 3, the ids 1, 2 and 3 are
 * in the event and 4 is not.
 */
const isIn = (event: Event, id: number) =>
  [...event.by, ...event.what, ...event.to].includes(id) || event.where.some(one => one.id === id);

/** "A tornado picks up a cow", "twister heading for our town". */
const whirlwind: Find = tale => {
  const wind = tale.named(/^(?:tornado(?:es)?|twister|whirlwind|cyclone|waterspout)$/);
  if (!wind || tale.says(/\b(?:romance|looks? at a (?:photo|picture))\b/i)) return undefined;
  const own = tale.events.filter(one => isIn(one, wind.id) || FLEES.test(one.verb));
  // Only what the wind itself does counts as taking. In "A tornado picks up a cow" the cow is
  // what, so she is taken; in "A farmer films the tornado" the farmer is by, nothing is taken and
  // he stays among the onlookers.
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
const maw: Find = tale => {
  // The ending alone would also match a keyhole or a pothole, so the text must speak of a black
  // hole or wormhole first.
  const hole = tale.says(/\b(?:black holes?|wormholes?)\b/i) ? tale.named(/hole$/) : undefined;
  if (!hole) return undefined;
  const own = tale.events.filter(one => isIn(one, hole.id));
  return {
    as: 'maw',
    to: tale.all.filter(one => one.named.id !== hole.id && !/hole|galaxy|star$/.test(one.name)).slice(0, 2),
    tells: own,
    draws: /^(?:hole|planet|earth|moon|sun|star|galaxy|mars|saturn|jupiter|world|light|everything)s?$/,
    place: 'space',
  };
};

/** "A comet crashes into the earth." */
const impact: Find = tale => {
  const rock = tale.named(/^(?:comet|asteroid|meteor|meteorite)$/);
  const hit = rock && tale.event(HITS, one => one.by.includes(rock.id));
  const goal = hit && tale.named(/^(?:earth|moon|planet|mars|venus|saturn|jupiter|world|globe)$/);
  if (!hit || !goal) return undefined;
  return { as: 'impact', tells: [hit], draws: /./, place: 'space' };
};
const HITS = /^(?:crash|hit|strike|smash|collide|slam|destroy|fly|race|fall|head|come|approach|plunge|hurtle|impact)$/;

const LIGHT = /^(?:light|glow|brightness|radiance|sunlight|beam|ray|sunshine)$/;
const POURS = /^(?:come|pour|shine|spill|stream|burst|flood|fall|glow|beam|shoot|flow|blast|emerge|radiate|blaze)$/;
/**
 * Unlike the two patterns above, this one is not anchored, so compounds such as toolbox or gateway
 * pass as well.
 */
const VESSELS = /door|gate|chest|coffin|wardrobe|fridge|box|suitcase|casket|hatch|locker|safe|trapdoor|sarcophagus/;
/** "They open it, and light comes out": of a door, a chest or whatever it is. */
const radiance: Find = tale => {
  const vessel = tale.all.find(one => !one.isAlive && VESSELS.test(one.name));
  const shines = vessel && tale.event(POURS, one => one.by.some(id => LIGHT.test(tale.tale.told.named[id]!.noun)));
  if (!vessel || !shines) return undefined;
  const opened = tale.event(/^(?:open|unlock|push|lift|creak|swing|find|discover|pull)$/);
  // Light that merely falls on a door is no marvel. Either somebody opens something, or the words
  // of the shining itself say where it comes from: "light pours from the chest" passes without an
  // opening, "light falls on the gate" does not.
  if (!opened && !/\b(?:out of|from|behind|through|under)\b/.test(shines.told)) return undefined;
  const own = tale.events.filter(one => one === shines || isIn(one, vessel.named.id));
  const by = tale.alive.filter(one => one.named.kind !== 'thing').slice(0, 3);
  return { as: 'radiance', by, to: [vessel], tells: own, draws: /^(?:light|glow|ray|beam|bottom)s?$/ };
};

/** "Turns the teacher into a frog." */
const turned: Find = tale => {
  // The same verbs serve for turning to the window or changing a tyre, so there must be a living
  // victim in what, and a target after into or to that has a member of its own. "Turns the teacher
  // into a frog" has both.
  const event = tale.event(/^(?:turn|transform|change|zap|enchant|curse|morph|bewitch)$/, one => {
    const into = tale.at(one, /^(?:into|to)$/);
    return into !== undefined && tale.members([into.id]).length > 0 && tale.members(one.what).some(each => each.isAlive);
  });
  if (!event) return undefined;
  const victims = tale.members(event.what).filter(one => one.isAlive);
  // The event was accepted only with such a phrase, so asking again with the same pattern finds
  // it; the two patterns must stay alike.
  const others = tale.members([tale.at(event, /^(?:into|to)$/)!.id]);
  const by = tale.members(event.by).filter(one => !victims.includes(one));
  const own = tale.events.filter(one => one === event || SPELLS.test(one.verb));
  return { as: 'turned', by, to: victims.slice(0, 1), what: others[0], tells: own, draws: /^(?:spell|wand|magic)s?$/ };
};
const SPELLS = /^(?:try|cast|say|wave|practise|practice|point|mumble|whisper)$/;

const AFRAID =
  /\b(?:scared|afraid|terrified|frightened|fears?|petrified|panics?|screams?|runs? away|fle(?:es|eing)|jumps? on|climbs? on)\b/i;
/** "An elephant that is afraid of a mouse": whoever is large is beside themselves, and the small one wonders. */
const fright: Find = tale => {
  const [a, b] = tale.alive;
  if (!a || !b || tale.alive.length > 2 || !AFRAID.test(tale.text)) return undefined;
  const small = [a, b].find(one => one.high <= 0.45 && one.named.kind === 'animal');
  // Without a small one this falls to a, which is never used, because the next line gives up on a
  // missing small before it compares heights.
  const large = small === a ? b : a;
  // The other must be at least 2.4 times as high. A cat of 0.4 next to a person of 1.7 passes, as
  // 0.4 times 2.4 is 0.96; next to a dog of 0.7 it does not. Who fears whom is not read from the
  // text: the large one is always taken to be the frightened one.
  if (!small || large.high < small.high * 2.4) return undefined;
  return { as: 'fright', by: [large], to: [small], tells: tale.events, draws: /^(?:chair|table|stool|lol)s?$/ };
};

/** "Lightning hits the old oak." */
const strike: Find = tale => {
  const bolt = tale.named(/^(?:lightning|thunderbolt|bolt)$/);
  const hit = bolt && tale.event(/^(?:hit|strike|split|destroy|burn)$/, one => one.by.includes(bolt.id));
  if (!hit) return undefined;
  const goal = tale.members(hit.what).filter(one => !one.isAlive);
  const burns = tale.events.filter(one => /^(?:catch|burn|start|split|fall|explode)$/.test(one.verb) && one !== hit);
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
const reborn: Find = tale => {
  const bird = tale.named(/^(?:phoenix|firebird)$/);
  if (!bird || !tale.says(/\b(?:ash(?:es)?|embers?|flames?|fire|burning|reborn|rebirth|nest)\b/i)) return undefined;
  const rises = tale.event(/^(?:rise|burst|emerge|fly|climb|soar|come|explode|be|wake|hatch|shoot|spread|appear)$/, one =>
    one.by.includes(bird.id),
  );
  if (!rises && tale.events.length) return undefined;
  return { as: 'reborn', tells: rises ? [rises] : [], draws: /^(?:phoenix|firebird|ash|ashes|ember|flame|fire|nest|wing|feather)s?$/ };
};

/** "The dragon sets the village on fire", "burns down the castle", "breathes fire at a knight". */
const dragonfire: Find = tale => {
  const dragon = tale.all.find(one => /^(?:dragon|hydra|wyvern)$/.test(one.name) && one.ids.length === 1);
  const burns = dragon && tale.event(BURNS, one => one.by.includes(dragon.named.id));
  // Attack, blow and destroy need no fire, so the event's own words must speak of it: "sets the
  // village on fire" passes, "attacks the village" does not.
  if (!burns || !/\b(?:fire|flames?|burn\w*|torch\w*|ablaze|incinerat\w*|roast\w*)\b/i.test(burns.told)) return undefined;
  // What burns can stand in different places: the castle is what in "burns down the castle", while
  // the knight in "breathes fire at a knight" follows a preposition and so comes from where.
  const goals = [...burns.what, ...burns.to, ...burns.where.map(({ id }) => id)];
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

/** "Flying over my school", "a girl on a dragon above the city". */
const aloft: Find = tale => {
  const flies = tale.event(/^(?:fly|soar|glide|ride|float|sail|swoop|travel|hover|race)$/, one =>
    one.where.some(({ how, id }) => /^(?:over|above|across|high above|high over)$/.test(how) && isLand(tale, id)),
  );
  if (!flies) return undefined;
  const by = tale.members(flies.by).filter(one => one.isAlive || AIRCRAFT.test(one.name));
  if (!by.length) return undefined;
  const on = flies.where.find(({ how }) => /^(?:on|in|astride|aboard|by)$/.test(how))?.id;
  // An id is an index, so 0 is a real one, and on has to be compared with undefined, not tested
  // for truth. What comes first: in "rides a dragon" the dragon is what, in "flies on a dragon" it
  // follows on. Riders are taken out, or one might be their own mount.
  const [mount] = tale.members([...flies.what, ...(on === undefined ? [] : [on])]).filter(one => !by.includes(one));
  return { as: 'aloft', by, mount, tells: [flies], draws: /./, hour: 'day' };
};
const AIRCRAFT = /^(?:flyingcarpet|broom|airplane|biplane|airship|airballoon|helicopter|ufo|balloons?|parachute)$/;
const isLand = (tale: Reader, id: number) => {
  const one = tale.tale.told.named[id]!;
  return one.kind === 'place' || LANDS.test(one.noun);
};
const LANDS = /^(?:house|roof|rooftop|tree|cloud|field|river|wave|pyramid|island|people|world|skyscraper)$/;

/** "Jumps over the rainbow", as cows do over the moon. */
const overbow: Find = tale => {
  const leap = tale.event(/^(?:jump|hop|leap|fly|gallop|bound|vault|run)$/, one => {
    const over = tale.at(one, /^(?:over|across|above)$/);
    return over !== undefined && /^(?:rainbow|moon)$/.test(over.noun);
  });
  const by = leap ? tale.members(leap.by).filter(one => one.isAlive) : [];
  if (!leap || !by.length) return undefined;
  // All living leapers are kept out of the onlookers, but by is then cut to the first of them, so
  // a second leaper is in neither list.
  const to = tale.alive.filter(one => !by.includes(one) && one.named.kind === 'person');
  return { as: 'overbow', by: by.slice(0, 1), to, tells: [leap], draws: /^(?:rainbow|moon|cloud|sky|star)s?$/, hour: 'day' };
};

const STAIRS = /^(?:staircase|stairs?|stairway|steps?|ladder)$/;
/** "A staircase into the clouds", and who climbs it. */
const stairway: Find = tale => {
  const stairs = tale.named(STAIRS);
  // A stair in a house is no marvel: the text must lead towards the sky. "A ladder to the moon"
  // passes, "a ladder to the roof" does not.
  if (!stairs || !tale.says(/\b(?:in(?:to)?|to|towards?|through|up to|reach\w*|above) (?:the )?(?:clouds?|sky|heavens?|stars|moon)\b/i))
    return undefined;
  const by = tale.alive.filter(one => one.named.kind !== 'part').slice(0, 1);
  // What the climber carries is inferred, not read from an event: it is the first lifeless thing
  // under 0.6 that is neither the stairs nor sky nor pyjamas. With nobody to hold it, it is
  // dropped below.
  const held = tale.all.find(one => !one.isAlive && one.named.id !== stairs.id && one.high < 0.6 && !/cloud|stair|p[ya]jama|sky|star|moon/.test(one.named.noun));
  return {
    as: 'stairway',
    by,
    what: by.length ? held : undefined,
    tells: tale.events.filter(one => isIn(one, stairs.id) || /^(?:climb|go|walk|run|lead|carry|hold|disappear)$/.test(one.verb)),
    draws: /^(?:staircase|stair|stairway|step|ladder|cloud|sky|heaven|star|moon|light|pyjama|pajama)s?$/,
    hour: 'dawn',
  };
};

/** "The walls begin to move", "start closing in on him". */
const closing: Find = tale => {
  // Up to three words may stand between the walls and a verb stem: "walls begin to move" has two,
  // begin and to. The stems take any ending, so moving, closes and slides match.
  if (!tale.says(/\bwalls? (?:\w+ ){0,3}(?:mov|clos|com|slid|shift|push|press|narrow)\w*|\b(?:mov|clos)ing walls\b/i)) return undefined;
  const by = tale.alive.filter(one => one.named.kind === 'person').slice(0, 1);
  const own = tale.events.filter(one => /^(?:move|close|come|go|walk|enter|start|slide|run|push|explore|step|find)$/.test(one.verb));
  return { as: 'closing', by, tells: own, draws: /^(?:wall|torch|temple|stone|tomb|start|film|dust|trap)s?$/, place: 'tomb', isThere: true };
};

/** "A griffin feeds its babies in the nest." */
const nest: Find = tale => {
  // An animal must have a part in the feeding, for give, bring and look are common verbs that
  // people do as well.
  const feeds = tale.event(/^(?:feed|bring|look|guard|care|protect|nurse|give)$/, one => tale.members(one.by).some(each => each.named.kind === 'animal'));
  if (!feeds || !tale.says(/\bnests?\b/i)) return undefined;
  const by = tale.members(feeds.by).slice(0, 1);
  const to = tale.alive.filter(one => !by.includes(one) && one.named.kind === 'animal').slice(0, 1);
  return { as: 'nest', by, to, tells: [feeds], draws: /^(?:nest|baby|chick|young|hatchling|fish|worm|food|egg|chicks|mouth)s?$/, place: 'cliff' };
};

/** "A giant picks up a tiny farmer", "a giant walks through the town". */
const giant: Find = tale => {
  const large = tale.alive.find(one => /^(?:giant|giantess|titan|colossus|ogre|cyclops)$/.test(one.named.noun));
  if (!large) return undefined;
  // The giant has to be the one who acts. "A farmer finds a giant" leaves own empty and is no such
  // scene, though find is among the verbs.
  const own = tale.events.filter(one => one.by.includes(large.named.id) && GIANT.test(one.verb));
  if (!own.length) return undefined;
  const to = tale.alive.filter(one => one !== large && own.some(event => isIn(event, one.named.id)));
  return { as: 'giant', by: [large], to: to.slice(0, 1), tells: own, draws: /^(?:hand|palm|house|village|town|city|roof|street|mountain)s?$/, place: 'mountains', isThere: true };
};
const GIANT = /^(?:pick|lift|hold|catch|grab|take|look|carry|raise|walk|step|stomp|go|come|march|wander|talk|tower|find|stare)$/;

/** "Two people under the northern lights." */
const polar: Find = tale => {
  if (!tale.says(/\b(?:northern lights?|polar lights?|aurora(?: borealis)?)\b/i)) return undefined;
  const by = tale.alive.filter(one => one.named.kind === 'person' && !/^(?:gf|i|me)$/i.test(one.named.noun));
  // The filter above works as a veto. by is drawn from alive, so the lengths agree only if every
  // living member passed: two people and a dog make 3 against 2, and the scene is refused. Nobody
  // at all is allowed, more than three are not.
  if (tale.alive.length > by.length || by.length > 3) return undefined;
  return { as: 'polar', by, tells: tale.events, draws: /^(?:lights?|aurora|hand|lake|sky|ice|snow|star|iceland|gf|I)s?$/, place: 'snowfield', hour: 'night' };
};

/** "A soldier writes a letter home." */
const letter: Find = tale => {
  const writes = tale.event(/^(?:write|sign|compose)$/, one => tale.tale.told.named.some(({ id, noun }) => isIn(one, id) && SHEETS.test(noun)));
  const by = writes ? tale.members(writes.by).filter(one => one.named.kind === 'person').slice(0, 1) : [];
  if (!writes || !by.length || tale.events.length > 2) return undefined;
  return { as: 'letter', by, tells: [writes], draws: /^(?:letter|diary|note|postcard|journal|poem|book|candle|candlelight|tent|pen|quill|table|desk|paper|page|home)s?$/, hour: 'night' };
};
const SHEETS = /^(?:letter|diary|note|postcard|journal|poem|will|novel|memoir|report|love letter)s?$/;

/** "An astronaut plants a flag on the moon." */
const flag: Find = tale => {
  const plants = tale.event(/^(?:plant|put|place|raise|stick|set|hoist|ram)$/, one => isWhat(tale, one, /flag$/));
  const by = plants ? tale.members(plants.by).filter(one => one.isAlive).slice(0, 1) : [];
  if (!plants || !by.length) return undefined;
  const greets = tale.events.filter(one => one !== plants && /^(?:wave|salute|cheer|smile|greet)$/.test(one.verb));
  const what = tale.members(plants.what)[0];
  return { as: 'flag', by, what, tells: [plants, ...greets], draws: /^(?:flag|earth|moon|pole|star)s?$/, place: 'mountains' };
};
const isWhat = (tale: Reader, event: Event, noun: RegExp) => event.what.some(id => noun.test(tale.tale.told.named[id]!.noun));

/** "Takes off his crown and gives it to her." */
const gift: Find = tale => {
  const gives = tale.event(/^(?:give|hand|offer|pass|present)$/, one => tale.members(one.to).some(({ isAlive }) => isAlive) || one.where.some(({ how }) => how === 'to'));
  if (!gives) return undefined;
  const by = tale.members(gives.by).filter(one => one.named.kind === 'person').slice(0, 1);
  const to = tale.members([...gives.to, ...gives.where.filter(({ how }) => how === 'to').map(({ id }) => id)]).filter(one => one.named.kind === 'person' && !by.includes(one)).slice(0, 1);
  const what = tale.members(gives.what).find(one => !one.isAlive && one.high < 0.7);
  // A member can stand for several people, so ids are counted: one giver and one receiver make 2,
  // a couple giving to a girl makes 3 and is refused.
  if (!by.length || !to.length || !what || by[0]!.ids.length + to[0]!.ids.length > 2) return undefined;
  const own = tale.events.filter(one => one === gives || (/^(?:take|remove|lift|pull)$/.test(one.verb) && one.what.includes(what.named.id)));
  return { as: 'gift', by, to, what, tells: own, place: /dungeon/.test(tale.tale.where.place ?? '') ? 'forest' : undefined };
};

/** "Runs across the field to a wounded man." */
const succour: Find = tale => {
  const hurt = tale.alive.find(one => one.named.kind === 'person' && one.named.qualities.some(word => /^(?:wounded|injured|dying|fallen|hurt|bleeding|unconscious)$/.test(word)));
  const comes = hurt && tale.event(/^(?:run|rush|crawl|hurry|walk|come|go|kneel|help|find|reach|carry|save)$/, one => isIn(one, hurt.named.id) && !one.by.includes(hurt.named.id));
  const by = comes ? tale.members(comes.by).filter(one => one.named.kind === 'person').slice(0, 1) : [];
  if (!hurt || !comes || !by.length) return undefined;
  const own = tale.events.filter(one => one === comes || /\b(?:quiet|silent|silence|still)\b/.test(one.told) || (one.by.some(id => by[0]!.named.id === id) && /^(?:kneel|hold|bandage|help|look)$/.test(one.verb)));
  return { as: 'succour', by, to: [hurt], tells: own, draws: /^(?:gun|cannon|shell|bomb|mud|field|trench|bandage|battlefield|explosion)s?$/ };
};

/** "Two robots playing chess, one of them cheats." */
const chess: Find = tale => {
  const plays = tale.event(/^(?:play|win|lose)$/, one => isWhat(tale, one, /^(?:chess|checkers|draughts|chess game|game of chess)$/) || /\bchess\b/.test(one.told));
  const by = plays ? tale.members(plays.by).filter(one => one.isAlive) : [];
  // Players are counted by ids, not members: "two robots" as one member with two ids, and a robot
  // against a girl as two members with one each, both give 2.
  const all = by.flatMap(one => one.ids);
  if (!plays || all.length !== 2) return undefined;
  return { as: 'chess', by, tells: [plays, ...tale.events.filter(one => /^(?:cheat|steal|trick|move|think)$/.test(one.verb))], draws: /^(?:chess|chessboard|board|piece|table|queen|pawn|checkers|one|robot)s?$/ };
};

/** "Dragon", and nothing else: it does what dragons do. */
const roar: Find = tale => {
  const [one] = tale.alive;
  // every holds for an empty list, which is why the bare word "Dragon" passes. A verb outside the
  // list, or an object other than fire, means that the tale has a plot of its own.
  const isRoaring = tale.events.every(({ verb, what }) => /^(?:roar|breathe|rage|rise|wake|be|appear|spit|attack)$/.test(verb) && !what.some(id => !/^(?:fire|flame)$/.test(tale.tale.told.named[id]!.noun)));
  if (!one || tale.alive.length > 1 || one.ids.length > 1 || !/^(?:dragon|hydra)$/.test(one.name) || one.high < 1 || !isRoaring) return undefined;
  if (tale.says(/\b(?:sleep\w*|baby|tiny|egg|friendly|cute|sad)\b/i)) return undefined;
  return { as: 'roar', by: [one], tells: tale.events, draws: /^(?:fire|flame|smoke|breath|sky)s?$/, place: 'mountains' };
};

// biome-ignore format: a line for each kind
export const MARVELS: readonly Find[] = [
  whirlwind, maw, impact, strike,
  reborn, dragonfire,
  radiance, turned, fright, closing,
  overbow, aloft, stairway, nest, giant,
  polar, letter, flag, gift, succour, chess, roar,
];
