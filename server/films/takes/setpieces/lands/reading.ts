/*
 * Sorts a wish into one named ground by trying patterns in a fixed order, then says whether its
 * nouns and verbs are covered by the picture of that ground. The patterns hold lower-case words
 * only and carry no flag to ignore case, so the text has to be lower-cased first, as landIn does.
 * groundIn gives the name that isDrawn uses to look up its list of nouns, while isStirring judges
 * a noun with its verb whatever the ground is. Nothing is remembered between calls.
 */
import { table } from '../../../../../kit/table';

/** By which words one knows a land, and what else of a wish is drawn in it. */

const GROUNDS: readonly (readonly [string, RegExp])[] = [
  [
    'sea',
    /\b(?:boats?|ships?|sailboats?|dinghy)\b.*\bstorm|\bstorm.*\b(?:boats?|ships?|sailboats?)\b|\bvolcano.*\b(?:sea|ocean|island|water)\b/,
  ],
  [
    'space',
    /\b(?:earth|planets?|saturn|moon|jupiter) (?:seen )?(?:from|in) (?:outer |deep )?space\b|\b(?:deep|outer) space\b|\bplanets? with (?:an? )?rings?\b|^(?:the )?(?:planet )?(?:earth|saturn|jupiter|a planet|planets?|moon|full moon)[.!]*$/,
  ],
  ['harbour', /\b(?:village|town|houses?|harbou?r) (?:by|at|on|near) the (?:sea|ocean|coast|sea ?side)\b/],
  ['sea', /\blighthouses?\b/],
  ['island', /\b(?:floating|flying|sky) islands?\b|\bislands? (?:floating )?in the (?:sky|air|clouds)\b/],
  [
    'underwater',
    /\bunder ?water\b|\bunder the (?:sea|ocean|water)\b|\bcoral\w*|\breefs?\b|\bseabed\b|\bocean floor\b|\batlantis\b|\bjelly ?fish\b/,
  ],
  ['cave', /\b(?:caves?|caverns?|grotto|grottos)\b/],
  ['garden', /\b(?:cherry (?:blossoms?|trees?)|sakura|japanese garden|zen garden)\b|\bred bridge\b/],
  ['jungle', /\b(?:jungles?|rainforests?|(?<!frozen )waterfalls?|tropical forest)\b/],
  ['harbour', /\b(?:harbou?rs?|marinas?|docks|fishing village)\b/],
  ['clouds', /\b(?:above|in|over|through|on) the clouds\b|\bsea of clouds\b|\bcloud (?:city|castle|kingdom)\b/],
  ['beach', /\b(?:beach\w*|seashore|shore|coast|seaside)\b/],
  ['lake', /\bbridges?\b|\b(?:lakes?|ponds?|loch|fjords?|lagoon)\b/],
  ['river', /\b(?:rivers?|streams?|creek|brook)\b/],
  ['sea', /\bislands?\b|\b(?:seas?|oceans?|waves?|lighthouses?|atlantic|pacific)\b/],
  ['village', /\b(?:villages?|hamlet|(?:small|little|sleepy|quiet|tiny|old) town)\b/],
  [
    'city',
    /\b(?:city|cities|skylines?|metropolis|skyscrapers?|downtown|new york|tokyo|manhattan|paris|london|eiffel tower|fireworks?)\b/,
  ],
  ['desert', /\b(?:pyramids?|deserts?|dunes?|sahara|canyons?|caravans?|cact(?:us|i))\b/],
  ['forest', /\b(?:forests?|woods|woodlands?|trees in the fog)\b/],
  [
    'field',
    /\bmoors?\b|\bparks?\b|\b(?:graveyards?|cemetery|cemeteries|fireflies|ferris ?wheels?|big wheel|fairground)\b|\b(?:fields?|meadows?|prairie|grassland|countryside|lavender|sunflowers|vineyards?|farmland|hills?|wheat)\b/,
  ],
  [
    'mountains',
    /\b(?:mountains?|alps|peaks?|himalayas?|valleys?|highlands|airballoons?|balloons over|summits?|castles?|palaces?|fortress|trains?|snow\w*)\b/,
  ],
  [
    'field',
    /\b(?:haunted|windmills?|campfires?|bonfires?|mansion|manor|stars|milky way|meteors?|rainbow|sunset|sunrise)\b/,
  ],
  ['forest', /\b(?:cabins?|cottages?|huts?)\b/],
];
/**
 * The first row that matches wins, so the order of GROUNDS is part of the rule, and a ground may
 * have several rows. "A village by the sea" stops at the early harbour row; further down, the
 * plain sea row would have claimed it. In the same way "a castle in the clouds" becomes clouds
 * before the mountains row sees the castle. The result is undefined when nothing matches, and
 * landIn then takes mountains.
 */
export const groundIn = (told: string) => GROUNDS.find(([, words]) => words.test(told))?.[0];

/**
 * Builds one pattern that must fit the whole noun. The list is split at white space first and
 * underscores become blanks afterwards, so full_moon stays one entry and fits "full moon" and
 * "full moons". Without the trim, a list that starts on a new line would gain an empty entry and
 * accept an empty noun. Only a final s is optional, which is why leaves and geese are listed
 * beside their singulars.
 */
const words = (all: string) => new RegExp(`^(?:${all.trim().replace(/\s+/g, '|').replaceAll('_', ' ')})s?$`);

/** What is drawn wherever it is told of: the light and the weather, and whoever is in the air. */
const EVERYWHERE = words(`
  sun sunset sunrise sunlight sunshine dawn dusk moon full_moon moonlight moonrise star sky skies cloud milky_way way galaxy meteor firework
  new_year meteor_shower shooting_star falling_star comet rainbow light fog mist haze rain raindrop snow snowflake storm thunderstorm
  snowstorm thunder lightning wind breeze weather air horizon morning evening night day afternoon midnight noon winter summer spring
  autumn season silence peace calm quiet film cover video world place distance background nature landscape scenery view reflection shadow
  airballoon hot_air_balloon universe northern_light aurora firefly fireflies glowworm bird crow raven goose geese swallow gull seagull color colour
`);
/**
 * Shared by field, forest, lake, mountains, river and village: a word added here counts as drawn
 * in all six, so their pictures must really show it. Entries are parted by blanks, because the
 * string is pasted into longer lists.
 */
const WOODED = 'tree fir pine forest wood hill mountain peak summit valley alps countryside grass';
/**
 * Shared by beach, harbour, lake and sea, the same four that isWet names. Other grounds with water
 * in them, such as river or cave, list it themselves and so do not take on boats and surf.
 */
const WET = 'water wave foam surf sea ocean boat fishing_boat ship pirate_ship sailboat yacht';
/** … and what only belongs to some of these. */
const OWN: Readonly<Record<string, RegExp>> = table({
  beach: words(`${WET} beach sand shore coast coastline seaside palm palm_tree`),
  cave: words('cave cavern grotto crystal gem diamond jewel rock stone lake pool water wall'),
  city: words(
    'city skyline skyscraper building house roof rooftop window tower metropolis downtown new_york york tokyo manhattan paris london eiffel_tower tower big_ben street_light flying_car car future flood water town',
  ),
  clouds: words('cloud castle palace kingdom city'),
  desert: words('pyramid egypt road highway desert dune sand canyon sahara cactus rock line row'),
  field: words(
    `${WOODED} field meadow moor prairie flower wildflower lavender sunflower poppy tulip wheat daisy farmland vineyard vine grape row park leaf leaves graveyard cemetery fairground grave gravestone tombstone path road trail`,
  ),
  forest: words(`${WOODED} woodland trunk leaf leaves path trail road`),
  garden: words(
    'bridge red_bridge blossom cherry_blossom petal cherry_tree cherry tree japan garden japanese_garden pond water mountain fuji pagoda temple river lake',
  ),
  harbour: words(`${WET} harbour harbor port marina dock quay fishing_village village town house coast seaside`),
  island: words('island waterfall house village rock tree grass water'),
  jungle: words(
    'jungle rainforest waterfall temple ruin pyramid vine palm tree plant leaf leaves water rock cliff river lake pool forest',
  ),
  lake: words(`${WOODED} ${WET} lake pond fjord loch lagoon pier jetty reed shore bridge stone`),
  mountains: words(`${WOODED} highland rock cliff`),
  river: words(`${WOODED} river stream creek brook water bend curve`),
  sea: words(
    `${WET} volcano lava ash smoke eruption house cottage window lighthouse beam rock cliff coast shore island palm palm_tree atlantic pacific`,
  ),
  space: words('space planet earth ring saturn jupiter moon mars orbit galaxy'),
  underwater: words(
    'coral coral_reef reef fish jellyfish jelly seabed ocean_floor atlantis bubble city town palace castle temple ruin sea ocean water depth lantern likeness',
  ),
  village: words(`${WOODED} village town house roof chimney smoke window church street_light hamlet`),
});

/** What stands or passes there, once; more than that is another film. */
const STANDS =
  /^(?:castle|palace|fortress|kingdom|cabin|cottage|hut|lodge|mansion|manor|windmill|ferriswheel|ferris wheel|big wheel|wildfire|forest fire|flame|caravan|camel|bell|bridge|train|locomotive|campfire|bonfire|fire|haunted house)s?$/;
/** "The black house on the hill", with one lit window. */
const DARK = /\b(?:haunted|black|dark|creepy|spooky|abandoned|old) (?:\w+ )?house\b|\b(?:mansion|manor)\b/;
/**
 * Tested against the whole wish and not against the noun, hence no anchors: a building told of
 * anywhere in it lets its roof, windows, chimney, smoke and lamps count as drawn.
 */
const BUILT = /\b(?:trains?|house|mansion|manor|cabins?|cottages?|huts?|lodge|castles?)\b/;
/**
 * These grounds take no extra building or vehicle from STANDS. There a noun passes only through
 * EVERYWHERE or the ground's own list: a castle is accepted underwater because that list has it,
 * but not in the jungle.
 */
const COMPOSED = /^(?:cave|garden|harbour|island|jungle|underwater|city|space)$/;
/**
 * A missing ground counts as dry. River, island and underwater are not among the wet ones either,
 * although water is drawn in them.
 */
export const isWet = (ground?: string) => /^(?:sea|lake|beach|harbour)$/.test(ground ?? '');

/** A house is at the sea only where it stands on a cliff. */
const CLIFF = /\bcliffs?\b/;

/**
 * The sea's veto has to come first, since the sea's own list contains house, cottage and window
 * and would let them through without a cliff. After that the tests go from general to particular.
 * A window in the mountains is in neither list, but passes with "a cabin in the snow" because
 * BUILT finds the cabin; with "a snowy peak" it fails. The ground must have an entry in OWN, or
 * the lookup throws for a noun that EVERYWHERE does not know.
 */
export const isDrawn = (ground: string, noun: string, told: string) =>
  !(ground === 'sea' && /^(?:house|cottage|window)s?$/.test(noun) && !CLIFF.test(told)) &&
  (EVERYWHERE.test(noun) ||
    OWN[ground]!.test(noun) ||
    (!COMPOSED.test(ground) &&
      (STANDS.test(noun) ||
        (DARK.test(told) && noun === 'house') ||
        (BUILT.test(told) && /^(?:roof|window|chimney|smoke|lamp)s?$/.test(noun)))));

/**
 * Unlike words, this allows no ending and turns no underscore into a blank: verbs must arrive in
 * their base form, so "shine" fits and "shines" does not.
 */
const verbs = (all: string) => new RegExp(`^(?:${all.trim().replace(/\s+/g, '|')})$`);
/** Whatever is there is there, and the light is on it. */
const LIES = verbs(
  'stand lie be sit hang shine glow sparkle glitter shimmer glisten gleam twinkle reflect appear stretch wind meander surround sleep wait sway rustle wave bloom smoke flicker see watch show look light',
);
/**
 * Pairs of who and what they may do, for verbs that LIES does not already allow to everything. A
 * noun may stand in several rows, and one fitting row is enough: light may rise by the first and
 * die by the last. A sun may rise, but a tree may not, as the only row that knows trees lacks that
 * verb.
 */
const MOVES: readonly (readonly [RegExp, RegExp])[] = [
  [
    /^(?:sun|moon|star|light|shadow|sunrise|sunset|sunlight|moonlight|day|night|morning|dawn)s?$/,
    verbs(
      'rise set come go climb sink fall move cross touch spread peek break shoot pass disappear hit begin end start fill flood cast sweep turn wake flash',
    ),
  ],
  [
    /^(?:fog|mist|haze|cloud|wind|breeze|storm|thunderstorm|snow|rain|snowflake|raindrop|smoke|sand|dust|weather|lightning|thunder|snowstorm)s?$/,
    verbs(
      'lift clear part hang fall come go roll drift blow move pass cover swirl creep spread gather pour rage float rise strike flash hit fill dance howl',
    ),
  ],
  [
    /^(?:wave|water|sea|ocean|river|stream|waterfall|foam|surf|lake|bubble|flood|creek|brook)s?$/,
    verbs(
      'crash break hit beat smash roll flow run rush pour fall rage rise come go move wash lap foam churn snake cascade',
    ),
  ],
  [
    /^(?:leaf|leaves|petal|blossom|cherry blossom|grass|tree|flower|lavender|wheat|wheat field|field|cornfield|meadow|sunflower|reed|palm|plant)s?$/,
    verbs('turn move fall drift blow move dance float fly swirl bend bow tremble'),
  ],
  [
    /^(?:bird|crow|raven|goose|geese|swallow|gull|seagull|balloon|airballoon|hot air balloon|flying car|car)s?$/,
    verbs('fly circle pass cross float drift rise soar glide hover go move come sail'),
  ],
  [
    /^(?:boat|fishing boat|ship|sailboat|yacht|pirate ship|train|locomotive|caravan|camel|fish|jellyfish)s?$/,
    verbs(
      'go come pass cross sail float drift travel ride move rock toss swim dance drive chug walk march steam hover rise',
    ),
  ],
  [
    /^(?:beam|lighthouse|windmill|ferriswheel|ferris wheel|big wheel)s?$/,
    verbs('turn go sweep rotate spin flash circle move'),
  ],
  [
    /^(?:campfire|bonfire|fire|firework|volcano|lava)s?$/,
    verbs('erupt flow run pour stream reach burn crackle explode burst go rise shoot fly'),
  ],
  [/^(?:light|window|city|town)s?$/, verbs('go turn switch die flicker come')],
];
/** Whether a land shows that of itself. */
export const isStirring = (noun: string, verb: string) =>
  LIES.test(verb) || MOVES.some(([who, does]) => who.test(noun) && does.test(verb));
