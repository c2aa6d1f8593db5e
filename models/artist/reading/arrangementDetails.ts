/*
 * Works out how the people and things of an already filled sketch stand to one another, by
 * matching the prompt text against a set of phrase patterns. One exported function runs the rules
 * in a fixed order and writes the results back to the sketch it was given, so later rules see what
 * earlier ones changed. A changed thing is a copy in a new list, not an edit of the old object.
 * Nouns caught by a pattern are turned into drawing names and looked up among the things, so a
 * noun with no match there moves nothing.
 */
import type { PoseName } from '../../../art/bodies/body';
import { trees } from '../../../art/creatures/kinds/plants';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import {
  thingHeight,
  thingsThatCanMove,
  topSurfaceHeightOfThing,
  usualPositionOfThing,
  wingedAnimals,
} from '../../../art/things/thingProperties';
import { colourByWord } from '../words';
import type { Sketch, SketchThing } from './sketch';
import { WORKSTATION_THINGS } from './thingPositions';
import { findDrawingForNoun } from './wordMeanings';

const BEFORE =
  /\b(?:across|past|before|in front of|against|silhouetted (?:against|by|before)) (?:an?|the) (?:[\w-]{2,12} ){0,2}(moon|sun)\b/;
const IN_ROW = /\bin (?:an? )?(?:[\w-]{2,12} )?(?:row|line|queue)\b|\blin(?:ed|ing) up\b|\bside by side\b/;
const AFLOAT =
  /\b(?:through|in|across|over|on) (?:the |an? )?(?:[\w-]{2,12} )?(?:oceans?|seas?|waves|water|rivers?|lakes?)\b/;
const BUILT = /^(?:house|cottage|cabin|barn|church|store|castle|temple|mansion|castletower|skyscraper|modernhouse)$/;
/**
 * A match fills one of two groups: the first when the noun follows the preposition, as in "beside
 * the old well", the second when it comes first, as in "lantern on the floor". The g flag is
 * required, because matchAll throws without it.
 */
const NEXT =
  /\b(?:next to|beside|in front of|between|among|through|at the feet of|near) (?:an?|the|his|her|two|three|some) (?:[\w-]{2,12} ){0,2}?(\w{3,12})(?= *(?:$|[,.;]|with|and|in|on|at)\b| *(?:$|[,.;]))|\b(\w{3,12}) (?:standing |lying |burning |sitting )?(?:on the (?:floor|ground)|at (?:his|her|their) feet|(?:beside|next to|in front of|behind) (?:him|her|them))\b/g;
const AT = /\bat (?:an?|the|his|her) (?:[\w-]{2,12} )?(\w{3,12})\b/g;
const IN_SKY =
  /\b\w{3,10} (?:high )?(?:(?:in|up in|across) the (?:[\w-]{2,12} )?sky|(?:above|over) (?:them|him|her|it|their heads?|his head|her head))\b/;
const AROUND =
  /\b[\w-]{3,12} (?:are |is )?(?:all |standing |sitting |running |circling |dancing |flying |lying ){0,2}around (?:him|her|them|it)\b|\bsurrounded by\b|\bbetween (?:two|her|his|the|some)\b/;
const FLOATING =
  /\b(?:floating|flying|levitating|swirling|hovering) (?:[\w-]{2,12} )?(books|candles|cards|letters|feathers|lanterns|crystals|gems|keys|stars|notes|skulls)\b/;
const EYES =
  /\b(?:(?:glowing|shining|red|yellow|green|many|strange|evil) ){1,2}eyes (?:[\w-]{2,12} )?(?:behind|in the (?:dark|darkness|shadows?|bushes|forest|trees|background|distance)|between the trees|watching (?:him|her|them|from)|staring (?:at (?:him|her|them)|from))/;
const OVER_EARTH = /\b(?:above|over|orbiting|around) (?:the |planet )?earth\b|\bearth (?:below|beneath|behind)\b/;
const ASHORE =
  /\b(?:next to|beside|before|in front of|near|behind|by|at|pushing|pulling|repairing|building|painting|shore|beach|pier)\b/;
const ON_FLOOR =
  /\b(?:sit|kneel|rest)\w* (?:[\w-]{2,12} ){0,2}(?:on|in) (?:the |some )?(?:[\w-]{2,12} )?(?:floor|ground|grass|sand|snow|carpet)\b/;
const OVER_TOWN =
  /\b(?:over|above|breathing fire (?:at|on)) (?:an?|the|his|her|their)? ?(?:[\w-]{2,12} ){0,3}?(?:villages?|towns?|cit(?:y|ies)|castle|kingdom|houses|roof ?tops?|roofs|burningvillage|lane|overlook)\b/;
const IN_CLOUDS =
  /\b(?:in|into|through|among|between|across|above|over) (?:the |some )?(?:[\w-]{2,12} )?(?:clouds|sky)\b/;
const WITH_TABLES = /^(?:kitchen|livingroom|bedroom|hut|workshop|laboratory|den|room)$/;
const FURNITURE = /^(?:bed|table|desk|sofa|armchair|wardrobe|bookshelf|fridge)$/;
const OFF = /\boff (?:an?|the|his|her|my|its) ([\w-]+)(?: (\w+))?/;
const BETWEEN = /\b(\w{3,12}) between them\b/;
const ON_ROOF =
  /\b(\w{3,10}) (?:sitting |sleeping |standing |perched |lying )?on (?:the |its |her |his )?roof(?:top)?\b/;
const SWIMMERS = /^(?:turtle|dolphin|whale|shark|seahorse|crocodile|swan|duck|octopus|otter|seal)$/;
const FLYING =
  /\b(?:fl(?:y|ies|ew|ying|ight)|above|over|overhead|soar\w*|hover\w*|in the (?:sky|air|clouds)|passing|tak(?:es|ing) off|jump\w*|falling|attack\w*|fight\w*|(?:wav|point|shout)\w* at an?)\b/;

/**
 * Tells buildings by exclusion: at least 1.7 high, usually on the ground, and neither an animal
 * with a head area nor a tree. A new tall ground thing therefore counts as built without being
 * listed anywhere, and rules below may remove it.
 */
const isBuilt = ({ name }: SketchThing) =>
  thingHeight(name) >= 1.7 && usualPositionOfThing(name) === 'ground' && !findAnimalHeadArea(name) && !(name in trees);

/**
 * A phrase from EYES is enough by itself. The looser form, some word before "eyes", counts only
 * when the sketch has a place but no people or things, since otherwise the eyes could belong to
 * somebody in it. In "a dark forest, red eyes" the tone is 'red'; a word that colourByWord lacks
 * leaves `eyes` undefined.
 */
function watch(sketch: Sketch, said: string) {
  const [, tone = ''] = /\b(\w{2,12}) eyes\b/.exec(said) ?? [];
  const isEmpty = sketch.place && !sketch.people.length && !sketch.things.length;
  if (EYES.test(said) || (tone && isEmpty))
    sketch.state = { ...sketch.state, isWatched: true, eyes: colourByWord.get(tone) };
}

/**
 * The constants taken here keep the lists as they were on entry, while `sketch.things` is replaced
 * again and again. Tests on `things` ask about that first state, but an update must start from
 * `sketch.things`, or it would undo the rules before it.
 */
export function readArrangementDetails(sketch: Sketch, said: string) {
  const { people, things, seat } = sketch;
  // Runs ahead of the early return because a place without people or things, which that return
  // skips, can still be watched.
  watch(sketch, said);
  if (sketch.sheet || !(people.length + things.length)) return;
  if (things.length > 2 && IN_ROW.test(said)) sketch.isInRow = true;
  // Keeps the whole phrase, so the next test can see the word before "in the sky": "a crow in the
  // sky" lifts loose winged animals, "the moon in the sky" does not.
  const aloft = IN_SKY.exec(said)?.[0];
  if (aloft && !/\bmoon|stars?\b/.test(aloft))
    sketch.things = things.map(one =>
      wingedAnimals.has(one.name) && !one.on && !one.isPerched && one.name !== seat
        ? { ...one, gait: 'run', isAloft: true }
        : one,
    );
  // In "a whale swimming through the clouds above a city", the whale flies.
  if (IN_CLOUDS.test(said))
    sketch.things = sketch.things.map(one =>
      thingsThatCanMove.has(one.name) && !wingedAnimals.has(one.name) && !one.on && !one.isHeld && one.name !== seat
        ? { ...one, isAloft: true, isSwimming: undefined }
        : one,
    );
  // In "a cat knocking a vase off the shelf", both are on the shelf.
  const edges =
    (!people.length &&
      OFF.exec(said)
        ?.slice(1)
        .map(word => findDrawingForNoun(word ?? ''))) ||
    [];
  // OFF gives up to two words, so "off the kitchen table" tries both 'kitchen' and 'table'. Only a
  // match with a known top surface can be the edge. Loose things lower than 0.5 are then put on
  // it, and taller ones stay put.
  const edge = things.find(({ name }) => edges.includes(name) && topSurfaceHeightOfThing(name) !== undefined)?.name;
  if (edge)
    sketch.things = sketch.things.map(one =>
      one.name !== edge && !one.on && thingHeight(one.name) < 0.5 ? { ...one, on: edge } : one,
    );
  // In "a cup of tea in a kitchen", the cup stands on a table.
  const isLeftLying = !people.length && WITH_TABLES.test(sketch.place ?? '') && !/\b(?:floor|ground)\b/.test(said);
  // Applies to one to three things, provided that each is loose and belongs on a table. The table
  // is added in the same step, so the `on` links have something to point to.
  if (isLeftLying && things.length < 4 && things.every(one => !one.on && usualPositionOfThing(one.name) === 'table'))
    sketch.things = [...sketch.things.map(one => ({ ...one, on: 'table' as const })), { name: 'table' }];
  // If no thing glows, the glow lights the whole picture, as in "a wizard in his tower, green glow".
  const glow = colourByWord.get(GLOW.exec(said)?.[1] ?? '');
  if (glow && !things.some(one => one.glow)) sketch.accent ??= glow;
  // In "a girl with wolves around her", the wolves stand on both sides of the girl.
  if (people.length === 1 && !sketch.between && AROUND.test(said)) {
    sketch.between = 'person';
    const beasts = sketch.things.filter(one => findAnimalHeadArea(one.name)?.isSide && !one.on);
    // The first half stays as it is and the second half is turned. For three animals
    // Math.ceil(1.5) is 2, so only the third turns, and a single animal does not turn at all. The
    // Set holds the objects themselves, so `beasts` has to come from the current `sketch.things`.
    const right = new Set(beasts.slice(Math.ceil(beasts.length / 2)));
    sketch.things = sketch.things.map(one => (right.has(one) ? { ...one, isTurned: true } : one));
  }
  if (sketch.pose === 'sit' && !seat && people.length && ON_FLOOR.test(said)) sketch.pose = 'rest' as PoseName;
  if (sketch.place === 'balcony' && /\b(?:kingdom|city|town|village|realm|empire|capital)\b/.test(said))
    Object.assign(sketch, { land: { ground: 'grass', built: 'village', hasKeep: true }, sights: ['village', 'city'] });
  if (sketch.isFlying && sketch.things.some(({ name }) => name === 'skyscraper')) {
    sketch.things = sketch.things.filter(({ name }) => name !== 'skyscraper');
    Object.assign(sketch, { place: 'city', between: undefined });
  }
  // If the prompt names people and a single boat, they sit in it, as in "a small boat under the stars, two lovers".
  const boat = sketch.things.find(({ name, on }) => /^(?:rowboat|canoe|sailboat)$/.test(name) && !on);
  // Seating people in the boat is a fallback: a place, seat, act, pose or `together` already found
  // rules it out, as do three or more people. ASHORE then excludes texts such as "two lovers
  // beside a boat".
  const isIdle = !sketch.place && !seat && !sketch.act && !sketch.together && !sketch.pose && people.length < 3;
  if (boat && people.length && isIdle && !ASHORE.test(said))
    Object.assign(sketch, { seat: boat.name, place: 'lake', haunt: undefined });
  if (sketch.place === 'rooftop' && /\b(?:medieval|ancient|village|fantasy|old (?:town|city))\b/.test(said))
    sketch.land = { ground: 'grass', built: 'village' };
  if (sketch.place === 'rooftop' && people.length && /\broof(?:top)?s? of\b/.test(said))
    sketch.things = sketch.things.filter(one => one.on || !isBuilt(one));
  const floating = findDrawingForNoun(FLOATING.exec(said)?.[1] ?? '');
  if (floating && people.length && sketch.things.some(({ name }) => name === floating)) {
    sketch.swarm = { name: floating as SketchThing['name'] };
    sketch.things = sketch.things.filter(({ name }) => name !== floating);
  }
  // String() turns a missing place into the word 'undefined', which lets one pattern accept both
  // 'space' and no place at all. Any other place blocks the rule.
  if (/^(?:space|undefined)$/.test(String(sketch.place)) && OVER_EARTH.test(said)) {
    sketch.place = 'space';
    sketch.state = { ...sketch.state, isOverEarth: true };
    sketch.things = sketch.things.filter(({ name }) => name !== 'earth');
  }
  // Only a mix of sizes counts. With sizes 1 and 1.5 the second becomes 2.6, while a giant with
  // nobody smaller to compare with keeps the size given. A missing size means 1.
  if (people.some(({ size = 1 }) => size >= 1.5) && people.some(({ size = 1 }) => size < 1.5) && !sketch.together)
    sketch.people = people.map(one => ((one.size ?? 1) >= 1.5 ? { ...one, size: 2.6 } : one));
  // At a door, only the wall of the house can be seen.
  if (/^(?:knock|unlatch)$/.test(sketch.act?.name ?? '')) {
    sketch.things = sketch.things.filter(one => one.on || !isBuilt(one));
    if (sketch.place === 'wall' && sketch.things.some(({ name }) => FURNITURE.test(name))) sketch.place = undefined;
  }
  if (sketch.things.some(isBuilt))
    sketch.things = sketch.things.filter(one => one.name !== 'door' || one.on || one.colour);
  const flyer = sketch.things.find(
    one => wingedAnimals.has(one.name) && !one.on && !one.isPerched && thingHeight(one.name) > 0.9,
  );
  if (flyer && OVER_TOWN.test(said)) {
    sketch.things = sketch.things.map(one =>
      one.name === flyer.name && !one.on ? { ...one, gait: 'run', isAloft: true } : one,
    );
    // Has to read the place before the next line replaces 'burningvillage' with 'overlook', or the
    // fire would be lost.
    if (sketch.place === 'burningvillage') sketch.state = { ...sketch.state, isBurning: true };
    if (/^(?:lane|village|burningvillage|castle)$/.test(sketch.place ?? '')) sketch.place = 'overlook';
  }
  const shared = people.length === 2 && !seat && !sketch.together ? BETWEEN.exec(said)?.[1] : undefined;
  const middle = shared && sketch.things.find(({ name, on }) => name === findDrawingForNoun(shared) && !on);
  if (middle) {
    sketch.between = middle.name;
    sketch.things = sketch.things.map(one => (one === middle ? { ...one, isBeside: true } : one));
  }
  // In "a witch before her house, a cat on the roof", the roof belongs to the house.
  const home = sketch.things.find(({ name }) => /^(?:house|cottage|cabin|barn|church|store)$/.test(name));
  const climber = home && ON_ROOF.exec(said)?.[1];
  const above =
    climber && sketch.things.find(one => findAnimalHeadArea(one.name) && findDrawingForNoun(climber) === one.name);
  if (above && !above.on) {
    sketch.things = sketch.things.map(one => (one === above ? { ...one, on: home.name } : one));
    if (sketch.place === 'rooftop') sketch.place = undefined;
  }
  if (people.length)
    for (const [, where, there] of said.matchAll(NEXT)) {
      const name = findDrawingForNoun((where ?? there)!);
      sketch.things = sketch.things.map(one =>
        one.name === name && !one.on && !one.isHeld && !one.isPerched && name !== seat
          ? { ...one, isBeside: true }
          : one,
      );
    }
  // In "a pirate with a parrot, standing at the helm", the pirate stands at the helm.
  if (people.length && !seat && !sketch.station && !sketch.act && !sketch.together)
    for (const [, thing] of said.matchAll(AT)) {
      const name = /^(?:helm|rudder)$/.test(thing!) ? 'wheel' : findDrawingForNoun(thing!);
      if (name && WORKSTATION_THINGS.has(name) && sketch.things.some(one => one.name === name && !one.on)) {
        sketch.station = name as Sketch['station'];
        break;
      }
    }
  // A building used as a seat becomes the place, and the seat and pose that referred to it go. The
  // castle test also catches 'castletower', so both give a balcony, while a house gives a rooftop.
  if (people.length && seat && BUILT.test(seat)) {
    Object.assign(sketch, { place: /castle/.test(seat) ? 'balcony' : 'rooftop', seat: undefined, pose: undefined });
    sketch.people = people.map(one => (one.pose === 'sit' ? { ...one, pose: undefined } : one));
    sketch.things = sketch.things.filter(({ name }) => name !== seat);
  }
  // The whole tree would look like a bush behind the person.
  if (people.length && seat && seat in trees) {
    // An existing branch is removed first so that exactly one remains. It must be in the list,
    // since completeSketch clears a seat that has no thing of that name.
    sketch.things = [...sketch.things.filter(({ name }) => name !== seat && name !== 'branch'), { name: 'branch' }];
    sketch.seat = 'branch';
    sketch.place ??= 'forest';
  }
  const mount = things.find(({ name }) => name === seat);
  if (mount && AFLOAT.test(said) && SWIMMERS.test(mount.name)) {
    sketch.place = 'sea';
    sketch.things = sketch.things.map(one => (one === mount ? { ...one, isSwimming: true } : one));
  }
  const host = /\bshar(?:e|es|ing)\b/.test(said) && things.find(one => !one.on && findAnimalHeadArea(one.name)?.isSide);
  if (host && !people.length)
    sketch.things = sketch.things.map(one => (one.how === 'held' ? { ...one, on: host.name, size: 1.6 } : one));
  const [wader] = things;
  if (wader && !people.length && !wader.on && findAnimalHeadArea(wader.name)?.isSide && WADING.test(said)) {
    sketch.place = 'lake';
    sketch.things = sketch.things.map(one => (one.name === wader.name && !one.on ? { ...one, isSwimming: true } : one));
  }
  // The `|| []` is needed because a failing part (no people, a seat, no match) gives 0, false or
  // null, and taking any of these apart as an array throws.
  const [, water] = (people.length && !seat && IN_WATER.exec(said)) || [];
  if (water && !sketch.weather) {
    sketch.isInWater = true;
    if (/^(?:undefined|beach|coast|shore|land)$/.test(String(sketch.place)))
      sketch.place = /^(?:lake|river|pond|stream)$/.test(water) ? 'lake' : 'sea';
  }
  // The outdoor pool is drawn from the outside, so swimmers are shown in the indoor pool.
  if (people.length && AT_POOL.test(said)) {
    sketch.place = 'poolhall';
    sketch.things = sketch.things.filter(({ name }) => name !== 'pool');
    if (seat === 'pool') Object.assign(sketch, { seat: undefined, pose: undefined });
  }
  const orb = BEFORE.exec(said)?.[1] as Sketch['before'];
  // The moon or sun counts too when it is one of the things, so a total above one means that
  // something is there to stand before it.
  if (orb && things.length + people.length > 1) {
    sketch.before = orb;
    sketch.things = sketch.things.map(one => (one.name === orb ? { ...one, behind: undefined, size: undefined } : one));
    // A moon forces night over an hour already found; a sun keeps that hour and falls back to
    // dusk.
    sketch.hour = orb === 'moon' ? 'night' : (sketch.hour ?? 'dusk');
  }
  // With people present and no word of flight in the text, a flying machine is put on the ground,
  // as in "a man repairing a helicopter". A machine that serves as the seat is left alone.
  if (people.length && !FLYING.test(said))
    sketch.things = sketch.things.map(one =>
      /^(?:sky|space)$/.test(usualPositionOfThing(one.name)) &&
      MACHINES.test(one.name) &&
      one.name !== seat &&
      !one.on &&
      !findAnimalHeadArea(one.name)
        ? { ...one, isLanded: true }
        : one,
    );
}

/**
 * The lookahead leaves out "a golden glow of candles", where the light has a named source. This
 * pattern and those after it may stand below the function that uses them, because they are read
 * only when it is called, after the module has loaded.
 */
const GLOW =
  /\b(?:(?:an?|the|with|in|eerie|strange|soft) )?(\w{3,9}) (?:glow|aura|lighting)\b(?! (?:of|from|around)\b)/;
const WADING =
  /\b(?:fish|wad|bath|stand|walk|play|splash|hunt|catch)(?:ing|es|s)\b[^,.;]{0,24} in (?:an?|the) (?:[\w-]{2,12} )?(?:river|stream|lake|creek|pond|water)\b/;
const IN_WATER =
  /\b(?:stand|swim|r[au]n|walk|wad|jump|play|danc|splash|f[ae]ll|fight|kiss|wav|div|drown|talk)\w* (?:[\w-]{2,12} ){0,3}?(?:in|into|through|from) the (?:(?!frozen)[\w-]{2,12} )?(sea|ocean|water|waves|surf|lake|river|pond|stream)\b/;
const AT_POOL =
  /\b(?:in|into|at|by|near|beside|around|next to) (?:the|an?|our|my|his|her|their) (?:[\w-]{2,12} )?pool\b(?! (?:table|of|cue))/;
const MACHINES = /^(?:airplane|biplane|helicopter|airballoon|airship|ufo|spaceship|rocket)$/;
