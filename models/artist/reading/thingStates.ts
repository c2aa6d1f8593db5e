/*
 * Adjusts things already in the sketch by searching the whole text for states such as burning,
 * buried, spilled, bitten or chased. It runs after the phrases have been read, since it finds
 * things by name and adds none of its own. The rules run in a fixed order on one shared sketch, so
 * a later rule sees and may overwrite what an earlier one wrote. Most rules replace sketch.things
 * with a new array of copied entries, so a reference to an entry goes stale after the next such
 * rule. Colours given by position come last, when the list of things is settled.
 */
import { findBirdHeadArea } from '../../../art/creatures/kinds/birds';
import type { DrawnThing as Drawn, RecolouredPartName } from '../../../art/things/drawThing';
import { accessoryByWord, findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight, wingedAnimals } from '../../../art/things/thingProperties';
import { thingByWord } from '../nouns';
import * as words from '../words';
import { createCrowd } from './faces';
import { readFacesOnThings } from './facesOnThings';
import { hashPrompt, type Sketch, type SketchThing } from './sketch';
import { readThingConditions } from './thingConditions';
import { lookUpSingularWord } from './wordMeanings';

/**
 * Both "cup" and "coffee" turn into the same drawing when seen from above.
 */
const ABOVE: Partial<Record<string, Drawn['name']>> = { bowl: 'bowlabove', cup: 'cupabove', coffee: 'cupabove' };

/**
 * Positions for Array.at, where -1 counts from the end, so "right" and "last" work for a group of
 * any size.
 */
const RANKS: Record<string, number> = {
  left: 0,
  first: 0,
  middle: 1,
  center: 1,
  centre: 1,
  second: 1,
  right: -1,
  third: 2,
  last: -1,
};

const PARTS: [RegExp, RecolouredPartName][] = [
  [/^antlers?$/, 'antlers'],
  [/^horns?$/, 'horn'],
  [/^manes?$/, 'mane'],
  [/^wings$/, 'wings'],
  [/^tails?$/, 'tail'],
  [/^eyes?$/, 'eyes'],
];
/**
 * Colours parts of the first animal only. With people in the sketch it does nothing, since "blue
 * eyes" may then be theirs.
 */
function readPartColours(sketch: Sketch, said: string) {
  const at = sketch.things.findIndex(one => findAnimalHeadArea(one.name));
  if (at < 0 || sketch.people.length) return;
  const tints: SketchThing['tints'] = {};
  // Up to two words before the part are kept, because the colour may stand in front of another
  // adjective.
  for (const [, first = '', tone = '', word = ''] of said.matchAll(
    /\b(?:(\w{3,10}) )?(\w{3,10}) (antlers?|horns?|manes?|wings|tails?|eyes?)\b/g,
  )) {
    const part = PARTS.find(([words]) => words.test(word))?.[1];
    // Words for fire are no colours themselves, so "green glowing eyes" takes green from the word
    // before, and plain "glowing eyes" falls back to orange. For other words the nearer one wins:
    // in "golden curved horns", "curved" is no colour and "golden" is used.
    const colour = /^(?:burning|flaming|fiery|blazing|glowing)$/.test(tone)
      ? (words.colourByWord.get(first) ?? '#FF8A1E')
      : (words.colourByWord.get(tone) ?? words.colourByWord.get(first));
    if (part && colour) tints[part] = colour;
  }
  if (Object.keys(tints).length) sketch.things[at] = { ...sketch.things[at]!, tints };
}

/**
 * Tipping over any small thing lays it down, but only these also spill.
 */
const POURED = new Set<SketchThing['name']>(
  'wine goblet cup milk beer juice glass inkpot bottle bucket potion cocktail'.split(' ') as SketchThing['name'][],
);
/**
 * These lie down when the text puts something on a floor, table or similar surface.
 */
const LONG = new Set<SketchThing['name']>(
  'knife dagger sword katana cutlass machete axe hammer spear staff flute key baseballbat wrench shovel cane rose tulip scissors oar saw pencil paintbrush spoon'.split(
    ' ',
  ) as SketchThing['name'][],
);

/** `scene` is the translated text. */
export function applyThingStates(sketch: Sketch, text: string, scene = text) {
  const said = text.toLowerCase();
  // The sun and moon are skipped, so in "the moon over a ship" the ship is the main thing. This
  // entry is taken before any change, so its gait and on, tested further down, are the values from
  // the start.
  const [main] = sketch.things.filter(({ name }) => name !== 'sun' && name !== 'moon');
  // Changes every thing that shares the main thing's name, and nothing when there is no main
  // thing.
  const change = (changes: Partial<SketchThing>) => {
    sketch.things = sketch.things.map(one => (one.name === main?.name ? { ...one, ...changes } : one));
  };
  // The lookbehind keeps "waves crashing" from tilting the ship among them. A stuck sword is
  // turned right over, and everything else leans by 16.
  if (main && /\b(?:(?<!\bwaves? )crash\w*|(?:ship)?wreck\w*|toppled|fallen over|tipped over|stuck)\b/.test(said))
    change({ turn: main.name === 'sword' && /\bstuck\b/.test(said) ? 180 : 16 });
  // Up to two words may stand between, as in "buried deep in the sand".
  if (
    main &&
    /\b(?:bur+ied|sunk|sinking|stuck) (?:\w+ ){0,2}(?:in|under) (?:the )?(?:sand|snow|mud|earth|ground|dunes?)\b/.test(
      said,
    )
  )
    change({ isBuried: true });
  // A hand coming out of the ground is drawn as buried too, since its lower end is hidden.
  if (
    main?.name === 'hand' &&
    /\bout of (?:an?|the|his|its) (?:[\w-]{2,12} )?(?:graves?|ground|earth|soil|sand|snow|mud)\b/.test(said)
  )
    change({ isBuried: true });
  readThingConditions(sketch, said);
  // Only fills a gap: a place named in the text is kept.
  if (/\b(?:ship-?wrecked|castaway|marooned|stranded)\b/.test(said)) sketch.place ??= 'beach';
  // Fire anywhere in the text sets everything tall alight, whichever thing was meant. Animals and
  // fire engines are spared here, and smaller things burn only when the next loop finds them
  // named.
  if (/\b(?:burning|on fire|in flames|ablaze|breathing fire (?:down )?(?:on|at|onto|over|towards?|upon))\b/.test(said))
    sketch.things = sketch.things.map(one =>
      thingHeight(one.name) >= 1.3 && !findAnimalHeadArea(one.name) && one.name !== 'firetruck'
        ? { ...one, isBurning: true }
        : one,
    );
  for (const [, before, after] of said.matchAll(
    /\b(?:burning|flaming|blazing) (\w{3,14})\b|\b(\w{3,14}) (?:on fire|in flames|ablaze)\b/g,
  )) {
    const word = before ?? after ?? '';
    const name = lookUpSingularWord(thingByWord, word);
    // These things carry a flame or glow by nature, so "burning candle" must not set the candle
    // itself on fire.
    if (name && !/^(?:candle|torch|campfire|lantern|paperlantern|fireplace|cigarette)$/.test(name))
      sketch.things = sketch.things.map(one => (one.name === name ? { ...one, isBurning: true } : one));
  }
  // The emblem is joined to "crested" in one word, so "shield lioncrested" gives "lion". A shield
  // may be in the sketch as "roundshield", which the lookup of "shield" alone could miss.
  for (const [, on = '', word = ''] of scene.matchAll(/\b(shield|banner|flag) (\w{3,10})crested\b/g)) {
    const emblem = lookUpSingularWord(thingByWord, word);
    sketch.things = sketch.things.map(one =>
      emblem && (one.name === lookUpSingularWord(thingByWord, on) || (on === 'shield' && one.name === 'roundshield'))
        ? { ...one, emblem }
        : one,
    );
  }
  // Limited to animals, as the half-eaten rule below is limited to everything else.
  for (const [, word = ''] of said.matchAll(/\b(?:mechanical|clockwork) (\w{3,14})\b/g))
    sketch.things = sketch.things.map(one =>
      one.name === lookUpSingularWord(thingByWord, word) && findAnimalHeadArea(one.name)
        ? { ...one, isMechanical: true }
        : one,
    );
  for (const [, word = ''] of said.matchAll(
    /\b(?:half[- ]eaten|bitten(?:[- ]into)?|nibbled) (?:slice of |piece of )?(\w{3,14})\b/g,
  ))
    sketch.things = sketch.things.map(one =>
      one.name === lookUpSingularWord(thingByWord, word) && !findAnimalHeadArea(one.name)
        ? { ...one, isEaten: true }
        : one,
    );
  for (const [, word = '', inside = ''] of said.matchAll(
    /\b(?:spilled|spilt|overturned|knocked[- ]over|tipped[- ]over) (\w{3,14})(?: of (?:\w{3,9} )?(\w{3,9}))?\b/g,
  )) {
    // In "an overturned glass of red wine" both the glass and the wine are looked up, because
    // either may be the thing in the sketch. For a small main thing that was "tipped over", the 90
    // here replaces the 16 set at the top.
    const meant = [inside, word].map(one => lookUpSingularWord(thingByWord, one));
    sketch.things = sketch.things.map(one =>
      meant.includes(one.name) && thingHeight(one.name) < 0.3
        ? { ...one, turn: 90, isSpilled: POURED.has(one.name) }
        : one,
    );
  }
  // Only things with no turn yet are laid down, so a stuck or spilled thing keeps its angle. Held
  // things stay in the hand.
  if (
    /\bon (?:an?|the|his|her) (?:[\w-]{2,12} ){0,2}(?:floor|ground|table|desk|carpet|counter|bed|grass|street|sand|snow|bench|nightstand)\b/.test(
      said,
    )
  )
    sketch.things = sketch.things.map(one =>
      LONG.has(one.name) && !one.isHeld && one.turn === undefined ? { ...one, turn: 84 } : one,
    );
  // Takes the one or two words before "candles". In "with three candles", "with" gives NaN and is
  // passed over, and "three" is looked up; digits as in "12 candles" go through Number. Without a
  // number the cake keeps its count.
  const candles = /\b((?:[\w-]{1,9} ){1,2})candles\b/.exec(said)?.[1]?.split(' ') ?? [];
  const count = candles.map(one => words.numbers.get(one) ?? Number(one)).find(Boolean);
  if (count) sketch.things = sketch.things.map(one => (one.name === 'cake' ? { ...one, count } : one));
  if (/\bsmok\w+\b[^.;]{0,80}\bchimney|chimney[^.;]{0,80}\bsmok\w/.test(said)) {
    change({ hasSmoke: true });
    // The smoke now stands for the chimney, so it no longer counts as missing.
    sketch.missing = sketch.missing.filter(one => one !== 'chimney');
  }
  // Things between the teeth are drawn in the mouth, not in the hands: "a pirate with a dagger between his teeth".
  if (sketch.people.length)
    for (const [, word = ''] of said.matchAll(
      /\b(\w{3,12}) (?:held |clenched |gripped |clamped )?(?:in|between) (?:his|her|their) (?:mouth|teeth|lips)\b/g,
    )) {
      const name = lookUpSingularWord(thingByWord, word);
      sketch.things = sketch.things.map(one =>
        one.name === name && !one.on ? { ...one, isBitten: true, isHeld: undefined } : one,
      );
      // In "between his teeth", the word "between" may already have been read as a thing between
      // people, which is undone here.
      if (sketch.things.some(one => one.isBitten) && sketch.between === 'person') sketch.between = undefined;
    }
  // This part is for animals, whose things are marked as held through how. Dogs and cats hold
  // things in the mouth even when the text does not say so.
  const isInMouth = /\bin (?:its|his|her|their) (?:beak|mouth|jaws|teeth|snout)\b/.test(said);
  sketch.things = sketch.things.map(one =>
    one.how === 'held' && (isInMouth || /^(?:dog|cat)$/.test(one.on ?? '')) ? { ...one, isBitten: true } : one,
  );
  if (
    /\b(?:one|a|an? single|only one|a lone) (?:lit|lighted|illuminated|glowing|bright) window\b|\b(?:one|an? single|only one) window (?:is |still )?(?:lit|lighted|illuminated|glowing|bright)/.test(
      said,
    )
  )
    sketch.things = sketch.things.map(one => (thingHeight(one.name) >= 1.3 ? { ...one, lamps: 'one' } : one));
  readPartColours(sketch, said);
  readFacesOnThings(sketch, said);
  // The second animal is the rival and is turned to face the first. It must be fetched right
  // before the map below, which finds it again by identity.
  const [, rival] = sketch.things.filter(one => findAnimalHeadArea(one.name));
  if (!sketch.people.length && rival && /\b(?:fight|battl|duell?)(?:ing|s)\b/.test(said)) {
    // A bird only spreads its wings against another bird.
    const isBird = ({ name }: SketchThing) => findBirdHeadArea(name) !== undefined;
    // True when each animal in the sketch is a bird. In "an eagle fighting a snake" it is false,
    // so the eagle stands while the snake runs.
    const areBirds = sketch.things.every(one => isBird(one) || !findAnimalHeadArea(one.name));
    sketch.things = sketch.things.map(one =>
      findAnimalHeadArea(one.name)
        ? { ...one, gait: isBird(one) && !areBirds ? 'stand' : 'run', ...(one === rival && { isTurned: true }) }
        : one,
    );
  }
  // Needs a place to fly over, and leaves alone an animal that sits on something or has another
  // gait, such as sleep.
  if (
    main &&
    wingedAnimals.has(main.name) &&
    !main.on &&
    (!main.gait || main.gait === 'run') &&
    sketch.place &&
    /\b(?:over|above|across) (?:an?|the|some)\b/.test(said)
  )
    change({ gait: 'run', isAloft: true });
  // The last thing of the main kind becomes the one that jumps. Index 0 is refused, because a lone
  // first thing has no other to jump over.
  if (/\bone (?:is )?(?:jump|leap)\w* (?:on|over|onto|above|upon)\b[^.;]*\bother\b/.test(said)) {
    const other = sketch.things.findLastIndex(({ name }) => name === main?.name);
    if (other > 0) sketch.things[other] = { ...sketch.things[other]!, gait: 'run', isHurdle: true };
  }
  if (/\b(?:big|huge|giant|gigantic|massive|high|monster|enormous|towering) waves?\b/.test(said)) sketch.isRough = true;
  if (/\b(?:abandoned|derelict|forsaken|ruined|destroyed|crumbling|post-?apocalyptic)\b/.test(said))
    sketch.isFaded = true;
  if (/\b(?:paper[- ]?cut\w*|cut[- ]?paper|paper art)\b/.test(said)) sketch.isFlat = true;
  if (
    /\bopen (?:fridge|refrigerator)|\b(?:fridge|refrigerator) light|(?:light|glow) (?:of|from) (?:the |an? )?(?:open )?(?:fridge|refrigerator)/.test(
      said,
    )
  )
    sketch.isFridgeOpen = true;
  const isFromAbove = /\b(?:from above|top[- ]?down|top view|flat ?lay|bird['’]?s[- ]eye|overhead)\b/.test(said);
  // Needs at least one thing with a drawing from above, and gives way to any place other than a
  // tabletop.
  if (
    isFromAbove &&
    !sketch.people.length &&
    sketch.things.some(({ name }) => ABOVE[name]) &&
    (!sketch.place || sketch.place === 'tabletop')
  ) {
    sketch.place = 'tableabove';
    // The link in on is a name, and the swap could leave it naming a thing that is gone, so it is
    // dropped from all things.
    sketch.things = sketch.things.map(({ on: _, ...one }) => ({ ...one, name: ABOVE[one.name] ?? one.name }));
  }
  const [chased] = sketch.people;
  // In "a bear chasing a man" the man flees, but a text that starts with a person, as in "an old
  // man chasing a dog", names the chaser first and is left out.
  if (
    sketch.people.length === 1 &&
    main &&
    findAnimalHeadArea(main.name) &&
    (/\b(?:running|fleeing|escaping|runs|flees)(?: away)? from\b/.test(said) ||
      (/\bchas(?:ing|es|ed)\b/.test(said) && !/^(?:an? |the )?(?:\w+ )?(?:man|woman|boy|girl|person)\b/.test(said)))
  ) {
    sketch.people = [{ ...chased!, mouth: 'fear' }];
    sketch.pose = 'run';
    sketch.isChased = true;
    change({ gait: 'run' });
  }
  const desk = sketch.things.find(({ name }) => name === 'desk' || name === 'table');
  // Once one thing stands on the desk, other loose things join it if they are lower than 0.3 or
  // drawn at less than full size. A sleeping animal may be up to 0.4 tall, so one of 0.35 lies on
  // the desk asleep but stays off it awake.
  if (desk && !sketch.people.length && sketch.things.some(({ on }) => on === desk.name))
    sketch.things = sketch.things.map(one =>
      one.on ||
      one === desk ||
      (thingHeight(one.name) >= 0.3 &&
        (one.size ?? 1) >= 1 &&
        !(one.gait === 'sleep' && thingHeight(one.name) < 0.4)) ||
      one.isBeside
        ? one
        : { ...one, on: desk.name },
    );
  // Several umbrellas in a place with no people suggest a crowd beneath them, so the single
  // umbrellas give way to a crowd that carries them.
  const umbrellas = sketch.things.filter(({ name }) => name === 'umbrella');
  if (umbrellas.length > 1 && !sketch.people.length && sketch.place) {
    sketch.things = sketch.things.filter(({ name }) => name !== 'umbrella');
    sketch.crowd = createCrowd(hashPrompt(text), { name: 'umbrella' });
  }
  // Reads colours by position, as in "the left one is red, the middle one yellow".
  for (const [, where = '', tone = '', worn = ''] of said.matchAll(
    /\b(left|first|middle|cent(?:er|re)|second|right|third|last)(?: (?:one|balloon|house|car|boat|cat|dog|\w+))?(?: is| has| wears| in|:)? (?:an? )?(\w+)\b(?: (\w+))?/g,
  )) {
    const colour = words.colourByWord.get(tone);
    const names = sketch.things.map(({ name }) => name);
    // Holds the indices of things whose name occurs more than once, so in "a house and three
    // balloons" the house is not counted and "left" means the first balloon.
    const group = [...names.keys()].filter(i => names.filter(one => one === names[i]).length > 1);
    // The minimum keeps a rank inside the group: "third" in a group of two gives min(2, 1) = 1,
    // the last one. An empty group gives undefined, and the match is then ignored.
    const at = group.at(Math.min(RANKS[where]!, group.length - 1));
    const finery = accessoryByWord.get(worn);
    // In "the last one wears a yellow scarf", the colour belongs to the scarf.
    if (colour && finery && at !== undefined && !sketch.people.length)
      sketch.things = sketch.things.map((one, i) =>
        i === at
          ? { ...one, wear: [finery], trim: colour }
          : group.includes(i)
            ? { ...one, wear: undefined, trim: undefined }
            : one,
      );
    else if (colour && at !== undefined) {
      // The colour now belongs to one thing, so it must not remain the accent of the whole
      // picture.
      sketch.things[at] = { ...sketch.things[at]!, colour };
      sketch.accent = undefined;
    }
  }
}
