/*
 * Applies conditions such as ruined, rusty or haunted to a sketch, and before that replaces some
 * combinations of things with special scenes. `readThingConditions` drops things that belong to
 * the place, lets `joined` and `staged` rebuild the list of things or the place, and then merges
 * the states of the matching patterns. What remains of the merged state goes to one kind of thing
 * if a suitable one exists, otherwise to the whole sketch. Order matters, since the steps read
 * `sketch.things` as the previous ones left it. The patterns have no `i` flag, so `said` must be
 * lowercase.
 */
import { natureDrawings, trees } from '../../../art/creatures/kinds/plants';
import type { PlaceName } from '../../../art/places/scenes/places';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { ThingState } from '../../../art/things/states';
import { canHangThings, thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import { thingByWord as nouns } from '../nouns';
import { colourByWord } from '../words';
import type { Sketch, SketchPerson, SketchThing } from './sketch';
import { BODY_FEATURE_PATTERN, isClothingWord, lookUpSingularWord } from './wordMeanings';

/**
 * Each pattern is tested separately, so several states can apply at once. The lookahead after
 * "broken" excludes phrases such as "broken heart" and "broken window".
 */
const CONDITIONS: [RegExp, ThingState][] = [
  [
    /\bovergrown\b|\b(?:reclaimed|swallowed|taken back) by (?:the )?(?:nature|jungle|forest|plants)\b|\bcovered (?:in|with|by) (?:[\w-]{2,12} )?(?:ivy|vines|plants|greenery)\b|\b(?:weeds|ivy|creepers)\b|\b(?:abandoned|forsaken|forgotten|derelict|deserted|long[- ]lost)\b/,
    { isOvergrown: true },
  ],
  [
    /\b(?:ruined|in ruins|ruins of|(?:castle|tower|church|temple|house|palace|abbey|monastery) ruins?|crumbling|collapsed|collapsing|destroyed|bombed|war-?torn|half[- ]fallen|decaying|post-?apocalyptic|apocalyptic)\b/,
    { isRuined: true },
  ],
  [/\b(?:cracked|shattered|splintered)\b|\bwith (?:an? |some )?(?:[\w-]{2,12} )?cracks?\b/, { isCracked: true }],
  [/\b(?:torn|tattered|ragged|ripped)\b/, { isTorn: true }],
  [/\bbroken\b(?! (?:heart|hearted|arm|leg|wing|window|glass|door))/, { isBroken: true }],
  [/\bmossy\b|(?:\b(?:with|covered (?:in|with|by)|full of|and)|,) (?:\w{2,12} )?moss\b/, { isMossy: true }],
  [/\b(?:rusty|rusted|rusting|corroded)\b/, { isRusty: true }],
  [
    /\b(?:bloody|bloodied|blood-?(?:stained|soaked|covered|smeared)|covered (?:in|with) blood|dripping (?:with )?blood)\b/,
    { isBloody: true },
  ],
  [/\b(?:messy|untidy|cluttered|chaotic)\b/, { isMessy: true }],
  [/\b(?:burning|on fire|in flames|ablaze)\b/, { isBurning: true }],
  [/\b(?:haunted|spooky|creepy|ghostly|cursed|sinister)\b/, { isHaunted: true }],
  [/\b(?:launch\w*|lift(?:ing|s)?[- ]?off|blast(?:ing|s)? off|taking off|takes off)\b/, { isLaunched: true }],
  [
    /\b(?:sun ?(?:beams?|rays?)|rays of (?:light|sun\w*)|light ?(?:beams?|rays?)|god ?rays|beams of light|shafts of light|(?:light|sun|sunlight|moonlight) (?:is )?(?:falling|shining|streaming|pouring|coming) (?:in )?(?:through|from))\b/,
    { hasBeams: true },
  ],
  [/\b(?:above|over|among|in) the clouds\b/, { isLofty: true }],
  [/\b(?:flooded|half under water|submerged)\b/, { isFlooded: true }],
];

const MARTIAL = /\b(?:soldiers?|army|military|war|medics?|generals?|officers?|wounded|battlefield|field hospital)\b/;
const HIGH = /^(?:temple|castle|village|mountains|alp|ruins|brokenhall|balcony|clifftop|hilltop)$/;

const isGrown = ({ name }: SketchThing) => name in natureDrawings || name in trees;
const isBuilt = (one: SketchThing) =>
  !findAnimalHeadArea(one.name) && !isGrown(one) && usualPositionOfThing(one.name) !== 'heaven';

/**
 * Things that are dropped from the sketch when the scene is that place, unless they lie on
 * something or serve as the seat.
 */
const OWN: Partial<Record<PlaceName, RegExp>> = {
  desertcity: /^(?:dome|castletower|castle|fence|gateway|palm|house|door|tower|temple|parthenon|window|lighthouse)$/,
  futurecity: /^(?:skyscraper|dome|car|bridge|house|window)$/,
  elvencity: /^(?:castletower|castle|oak|fir|house|treehouse|archbridge|viaduct|bridge)$/,
  sunkencity: /^(?:dome|castletower|castle|house|parthenon|statue)$/,
  cloudcity: /^(?:dome|castletower|castle|house|cloud|castlebuilding)$/,
  fallencity: /^(?:sprout|skyscraper|house|car|bush|oak|window|leaf)$/,
  storefront: /^(?:store|logbook|bookshelf|bookstack|streetlamp|window|door|sign|vase|cake|teddybear|house)$/,
  canaltown: /^(?:rowboat|canoe|sailboat|archbridge|bridge|viaduct|house)$/,
  eruption: /^(?:volcano|mountain|campfire)$/,
  riverbridge: /^(?:bridge|archbridge|viaduct|oak|fir)$/,
  lanternstreet: /^(?:lantern|paperlantern|torii|house|blossomtree|temple|streetlamp|sign)$/,
  alienworld: /^(?:sun|moon|planet|star|rock|mushroom|mountain)$/,
  dwarfgate: /^(?:door|gateway|torch|stairs|statue|mountain|lantern|castle|axe|hammer)$/,
  steamcity: /^(?:gear|skyscraper|house|factory|castletower|clocktower|window)$/,
  innfront: /^(?:lantern|streetlamp|window|door|sign|barrel|house|cabin|beer|mugtray)$/,
  street: /^(?:house|store|skyscraper|sign)$/,
  tombhall: /^(?:torch|campfire|pyramid|statue|temple|parthenon)$/,
  clockworks: /^(?:gear|clock|pocketwatch|clocktower|wheel)$/,
  neonstreet: /^(?:sign|skyscraper|car|streetlamp|house|window|fish)$/,
  christmasmarket: /^(?:christmastree|fir|marketstand|house|star|cabin)$/,
  garden: /^(?:fence|gateway|rosebush|rose|bush|flower|archway|door)$/,
  village: /^(?:house|cottage|church|window|door|well)$/,
  farmyard: /^(?:barn|house|fence|window)$/,
  market: /^(?:marketstand)$/,
};

const FITTED: Partial<Record<SketchThing['name'], RegExp>> = {
  treehouse: /^(?:ladder|oak|house|stairs|swing)$/,
  orbitalstation: /^(?:planet|earth|satellite)$/,
  spaceship: /^planet$/,
  lighthouse: /^lantern$/,
};
const PAPER = /^(?:chart|letter|newspaper)$/;
const HANGING = /^(?:lantern|paperlantern|bell|cage|lightbulb|jackolantern)$/;
const MAX_HUNG = 4;

/**
 * Handles two arrangements without people: small things laid on a paper, and things that hang from
 * a larger one. The first ends the function, so both can't apply.
 */
function joined(sketch: Sketch, said: string) {
  if (sketch.people.length) return;
  // A table or desk after the first position is skipped, because the new scene replaces it:
  // [letter, desk, candle] gives the letter as `paper` and leaves the candle as the one other
  // thing.
  const [paper, ...others] = sketch.things.filter(({ name }, i) => !i || !/^(?:table|desk)$/.test(name));
  if (
    paper &&
    PAPER.test(paper.name) &&
    others.length &&
    !sketch.sheet &&
    others.every(({ name, on }) => thingHeight(name) < 0.75 && !findAnimalHeadArea(name) && (!on || on === paper.name))
  ) {
    sketch.place = 'tableabove';
    sketch.things = [
      { ...paper, on: undefined },
      ...others.map((one): SketchThing => ({ ...one, on: paper.name, how: 'laid' })),
    ];
    return;
  }
  const whole = sketch.things.find(({ name, on }) => !on && (FITTED[name] || canHangThings(name)));
  if (!whole) return;
  const fitted = FITTED[whole.name];
  sketch.things = sketch.things.filter(one => one === whole || !fitted?.test(one.name));
  if (!canHangThings(whole.name) || /\b(?:holding|carrying|on the (?:ground|floor|grass))\b/.test(said)) return;
  const hung = sketch.things.filter(
    one => one !== whole && HANGING.test(one.name) && (!one.on || one.on === whole.name),
  );
  if (!hung.length) return;
  // Two or more hanging things are repeated in turn to give exactly four: A and B become A, B, A,
  // B, and of five the last is left out. A single one stays single.
  const many = hung.length > 1 ? Array.from({ length: MAX_HUNG }, (_, i) => hung[i % hung.length]!) : hung;
  sketch.things = [
    ...sketch.things.filter(one => !hung.includes(one)),
    ...many.map((one): SketchThing => ({ ...one, on: whole.name, how: 'hung' })),
  ];
}

const STAGES: Partial<Record<SketchThing['name'], PlaceName>> = { castle: 'castle', skyscraper: 'city' };
const AROUND = /^(?:hilltop|clifftop|mountains|meadow|city|street|alp)$/;

/**
 * Turns a lone castle or skyscraper into the scene itself. `only` is read before the station's own
 * things are filtered out, so a station with nothing but a train passes the `every` check with an
 * empty list and counts as a place.
 */
function staged(sketch: Sketch) {
  const [only] = sketch.things;
  const stage = only && sketch.things.length === 1 && !sketch.people.length ? STAGES[only.name] : undefined;
  if (sketch.place === 'station' || sketch.place === 'trainhall') {
    sketch.place = /^(?:rain|snow)$/.test(sketch.weather ?? '') ? 'halt' : 'trainhall';
    sketch.things = sketch.things.filter(({ name }) => !/^(?:train|tram|clock|bench)$/.test(name));
  }
  if (
    sketch.place &&
    !sketch.people.length &&
    !sketch.sheet &&
    only &&
    sketch.things.every(({ name, on }) => !on && /^(?:moon|sun)$/.test(name))
  )
    sketch.isPlace = true;
  // A castle with its own colour, material, size or fire stays a thing, because `things` is
  // emptied below and these details would be lost.
  if (!stage || only!.colour || only!.material || only!.isBurning || only!.size || sketch.sheet) return;
  if (sketch.place && !AROUND.test(sketch.place)) return;
  sketch.place = stage;
  sketch.isPlace = true;
  sketch.things = [];
}

const isOfSteel = ({ dress, machine }: SketchPerson) => dress === 'armour' || Boolean(machine);
/**
 * Captures up to two words after the adjective, since the noun may come second: "rusty old sword"
 * gives "old sword".
 */
const WORN_OUT =
  /\b(?:cracked|shattered|splintered|bloody|bloodied|torn|tattered|ripped|mossy|rusty|rusted|rusting|corroded) ((?:[\w-]{2,14} ?){1,2})/;

const BURNT =
  /\b(?:burning|blazing|flaming) (?:[\w-]{2,12} )?(?:overlook|castle|palace|fortress|city|town|forest)\b|\b(?:castle|palace|fortress|city|town|forest) (?:is )?(?:burning|ablaze|on fire|in flames)\b/;

export function readThingConditions(sketch: Sketch, said: string) {
  const own = sketch.place && OWN[sketch.place];
  if (own) sketch.things = sketch.things.filter(({ name, on }) => on || name === sketch.seat || !own.test(name));
  joined(sketch, said);
  if (sketch.things.some(({ name }) => name === 'tornado')) sketch.hour ??= 'grey';
  const home = sketch.things.find(({ name }) => thingHeight(name) >= 1.3 && !findAnimalHeadArea(name));
  if (home && !sketch.people.length && /\b(?:candles?|lights?|lamps?|fire|lanterns?) inside\b/.test(said)) {
    sketch.things = sketch.things
      .filter(({ name }) => !/^(?:candle|lantern|campfire|desklamp)$/.test(name))
      .map(one => (one.name === home.name ? { ...one, isLit: true } : one));
  }
  if (/\bpirates? (?:sailing )?(?:ship|galleon|vessel|boat)s?\b/.test(said))
    sketch.things = sketch.things.map(one => (one.name === 'ship' ? { ...one, isPirate: true } : one));
  // In "a sword in a stone, glowing blue", the glow belongs to the sword.
  const [first] = sketch.things;
  const glow = colourByWord.get(/\bglowing (?:in )?(\w{3,9})\b/.exec(said)?.[1] ?? '');
  if (glow && first && !sketch.people.length && !findAnimalHeadArea(first.name) && thingHeight(first.name) < 1.3)
    sketch.things[0] = { ...first, isLit: true, glow };
  const sails = /\b(\w{3,9}) sails\b/.exec(said)?.[1];
  const cloth = sails && colourByWord.get(sails);
  if (cloth)
    sketch.things = sketch.things.map(one =>
      usualPositionOfThing(one.name) === 'water' ? { ...one, tints: { ...one.tints, cloth } } : one,
    );
  // Runs after the glow and sail steps, because it may empty the list, and before the conditions
  // are read, so that the state of "a ruined castle" ends up in `sketch.state`.
  staged(sketch);
  if (sketch.place === 'tentroom' && MARTIAL.test(said)) sketch.state = { ...sketch.state, isMartial: true };
  // People on a bridge get the bridge deck as their scene, so the bridge itself is removed and
  // things on it become loose. A bridge that lies on something else doesn't count.
  if (
    sketch.people.length &&
    /\b(?:on|in|upon|across|guarding|defending|crossing|holding|blocking) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:rope)?bridge\b/.test(
      said,
    ) &&
    sketch.things.some(({ name, on }) => /bridge$|^viaduct$/.test(name) && !on)
  ) {
    sketch.place = 'bridgedeck';
    sketch.things = sketch.things
      .filter(({ name }) => !/bridge$|^viaduct$/.test(name))
      .map(one => (/bridge$|^viaduct$/.test(one.on ?? '') ? { ...one, on: undefined } : one));
  }
  if (sketch.place === 'wall' && /\bgraffiti\b/.test(said)) sketch.state = { ...sketch.state, isSprayed: true };
  if (/\b(?:fairy|string|christmas|festoon) ?lights\b/.test(said)) sketch.state = { ...sketch.state, isFestive: true };
  const [small] = sketch.things;
  if (
    sketch.things.length === 1 &&
    small &&
    !sketch.people.length &&
    thingHeight(small.name) < 0.3 &&
    !findAnimalHeadArea(small.name) &&
    !isGrown(small) &&
    !small.on &&
    /\b(?:in|on|under) (?:the |some |hot |wet |fresh ){0,2}(?:sand|snow)\b/.test(said)
  )
    sketch.place = 'underfoot';
  const found = CONDITIONS.filter(([words]) => words.test(said)).map(([, state]) => state);
  const isStrewn =
    /\b(?:books|papers?|clothes|toys) (?:are )?(?:lying )?(?:everywhere|all over|on the floor|all around)\b/.test(said);
  // Must come before the return below, because strewn books or clothes alone match none of the
  // `CONDITIONS`.
  if (isStrewn && sketch.place && !sketch.people.length) {
    sketch.things = sketch.things.filter(({ name }) => !/^(?:logbook|bookstack|letter)$/.test(name));
    sketch.state = { ...sketch.state, isMessy: true };
  }
  if (!found.length) return;
  // The four states named here need special handling and stay out of `state`. The merge creates a
  // new object, so the deletions below don't change `CONDITIONS`.
  const { hasBeams, isBroken, isBurning, isLofty, ...state }: ThingState = Object.assign({}, ...found);
  if (hasBeams) sketch.state = { ...sketch.state, hasBeams };
  const things = sketch.things.filter(isBuilt);
  const next = (WORN_OUT.exec(said)?.[1] ?? '').trim().split(' ');
  const meant = things.find(({ name }) => next.some(word => lookUpSingularWord(nouns, word) === name));
  // If the adjective names no thing, rust goes to machines and people in armour, and is then
  // deleted so that nothing else gets it as well.
  if (state.isRusty && !meant && sketch.people.some(isOfSteel)) {
    sketch.people = sketch.people.map(one => (isOfSteel(one) ? { ...one, isRusty: true } : one));
    delete state.isRusty;
  }
  // With people and no matching thing, "torn" is taken to describe clothes and is dropped. Rust
  // and cracks go as well if a clothing or body word follows the adjective.
  if (sketch.people.length && !meant) {
    delete state.isTorn;
    if (next.some(word => isClothingWord(word) || BODY_FEATURE_PATTERN.test(word))) {
      delete state.isRusty;
      delete state.isCracked;
    }
  }
  if (state.isLaunched || /\blaunch ?pad\b/.test(said)) sketch.place ??= 'desert';
  if (isLofty && sketch.place && HIGH.test(sketch.place)) sketch.state = { ...sketch.state, isLofty };
  // Must precede the choice of `main`, which depends on the state: if the first built thing has a
  // height of 1.3 or more, the state becomes ruined, otherwise cracked. Without a built thing,
  // "broken" has no effect.
  if (isBroken && things[0])
    Object.assign(state, thingHeight(things[0].name) >= 1.3 ? { isRuined: true } : { isCracked: true });
  // Fire is recorded for the whole scene and isn't passed on to `main`. It needs a place, and
  // either an empty picture or a phrase such as "burning city".
  if (isBurning && sketch.place && ((!sketch.things.length && !sketch.people.length) || BURNT.test(said)))
    sketch.state = { ...sketch.state, isBurning };
  // Surface damage belongs to the described thing or else the first one, whatever its size.
  // Without such damage, states like overgrown or ruined need a thing of height 0.95 or more; if
  // there is none, they go to the sketch.
  const main =
    state.isBloody || state.isCracked || state.isTorn || state.isMossy || state.isRusty
      ? (meant ?? things[0])
      : things.find(({ name }) => thingHeight(name) >= 0.95);
  // A ruined, rusty or overgrown thing that usually flies has come down, unless the scene is in
  // the sky or space, so it is drawn turned.
  const isFallen =
    main &&
    (state.isOvergrown || state.isRuined || state.isRusty) &&
    /^(?:sky|space)$/.test(usualPositionOfThing(main.name)) &&
    !/^(?:space|clouds|night)$/.test(sketch.place ?? '');
  if (isFallen) sketch.things = sketch.things.map(one => (one.name === main.name ? { ...one, turn: 12 } : one));
  if (main && !sketch.people.length)
    sketch.things = sketch.things.filter(one => !(one.name === 'bush' && (one.size ?? 1) < 1));
  if (!Object.keys(state).length) return;
  const [cursed] = sketch.things;
  // A haunted object on its own glows instead of making the whole picture haunted. A glow that was
  // read earlier, such as from "glowing blue", wins over the default.
  if (state.isHaunted && !main && !sketch.place && !sketch.people.length && cursed && isBuilt(cursed)) {
    delete state.isHaunted;
    sketch.things[0] = { ...cursed, isLit: true, glow: cursed.glow ?? '#A050F0' };
  }
  // The picture as a whole can't be bloody, so the state is dropped if no thing can carry it.
  if (!main) delete state.isBloody;
  // Compares names, because the steps above may have replaced `main` with a copy; other things
  // with the same name change too.
  if (main) sketch.things = sketch.things.map(one => (one.name === main.name ? { ...one, ...state } : one));
  else sketch.state = { ...sketch.state, ...state };
}
