/*
 * Adjusts a finished sketch to the tone of the text it came from: faces, clothes, materials, time
 * of day and style. `applyMood` lower-cases the text, turns keyword matches into flags, passes the
 * things through material, age and fierceness, and then builds a new sketch from layered spreads
 * in which a later one wins. Nearly all rules fill gaps or replace default values, so details
 * already set on a person or scene mostly survive. The shared patterns have no `g` flag, so
 * testing them repeatedly keeps no position, and no `i` flag, so they need lower-case text.
 */
import type { FabricName, GarmentName } from '../../art/clothes/wear';
import { findAnimalHeadArea } from '../../art/things/dressing';
import { findMaterialsInText, type Material } from '../../art/things/materials';
import { thingHeight, usualPositionOfThing } from '../../art/things/thingProperties';
import { applyAge, applyFierceness } from './fiercenessAndAge';
import { thingByWord as nouns } from './nouns';
import type { Sketch, SketchPerson } from './reading/sketch';
import { lookUpSingularWord } from './reading/wordMeanings';
import { garmentByWord } from './words';

/**
 * The first matching row wins, so strong feelings stand above mere settings: "a sad knight" gets
 * `sorrow` from the second row, although "knight" alone would give `calm`. Moving the long `calm`
 * row up would swallow most battle scenes with a knight or soldier in them.
 */
const MOUTHS_BY_MOOD: [RegExp, NonNullable<SketchPerson['mouth']>][] = [
  [/\b(?:argu(?:e|es|ing)|quarrel\w*|squabbl\w+|shouting at|yelling at|bicker\w*)\b/, 'shout'],
  [
    /\b(?:farewell|good-?bye|funeral|mourn\w*|grie(?:f|ving)|heart-?broken|melanchol\w+|sad|sorrow\w*|lonely)\b/,
    'sorrow',
  ],
  [/\b(?:haunted|lost in|trapped|hiding|hides|escap\w+|fleeing|shipwreck\w*)\b/, 'worry'],
  [/\b(?:battle\w*|war|duel\w*|fight\w*|revenge|storming|army|attack\w*)\b/, 'anger'],
  [
    /\b(?:noir|crime|storm\w*|thunder\w*|fog\w*|mist\w*|rain\w*|night|midnight|dark|grim|gr[ae]vey?ards?|detective|spy|assassin|vampire|samurai|knight|warrior|guard|soldier|judge|ritual|winter|desert|moonlight|cyberpunk)\b/,
    'calm',
  ],
  [
    /\b(?:read\w*|writ(?:es|ing)|study\w*|search\w*|examin\w+|inspect\w*|repair\w*|carv\w+|hammer\w*|forg(?:es|ing)|chess|experiment\w*|listen\w*)\b/,
    'thinking',
  ],
];
/**
 * One of these words anywhere cancels both the mood mouth and the dire weather, so "a happy knight
 * at midnight" keeps its usual face.
 */
const GLAD =
  /\b(?:smil\w+|kiss\w*|hugg?\w*|embrac\w+|in love|happy|happily|friendly|laugh\w*|cheer\w*|joy\w*|birthday|party|play(?:s|ing|ful)?|danc\w+|funny|fun|cute|grin\w*|celebrat\w*|wedding|warm|kind|sunny|cosy|cozy|holiday)\b/;
/**
 * Affects the scene and not the faces: it greys the hour and roughens the water. Several words
 * also stand in `MOUTHS_BY_MOOD`, so a funeral changes both.
 */
const DIRE =
  /\b(?:attack(?:s|ing|ed)?|destroy(?:s|ing)|crush(?:es|ing)|drag(?:s|ging)|devour(?:s|ing)|sinking|invad(?:es|ing)|invasion|rampag\w+|terroriz\w+|kraken|doomed|mourn(?:s|ing|ers)|funeral|crying|weeping)\b/;
/**
 * Mouths that count as defaults and may be replaced. Any other mouth is taken as chosen on purpose
 * and kept. `undefined` is not in the set, so a person without a mouth value gets no mood mouth
 * either.
 */
const USUAL = new Set<SketchPerson['mouth']>(['happy01', 'happy02', 'happy04']);

/**
 * Swaps modern clothes for those of a period. Only the first matching row is used, so "a victorian
 * king" is dressed by the king's row. Garments that are not listed stay as they are, and a swap is
 * made once, without looking up its result again.
 */
const PERIODS: [RegExp, Partial<Record<GarmentName, GarmentName>>][] = [
  [
    /\b(?:med[ie]{1,3}val|middle ages|renaissance|tavern|castle|knights?|viking|ancient|roman|fantasy|king|queen|prince(?:ss)?|emperor|empress|pharaoh|cleopatra|blacksmith|wizards?|elves|elf|dnd|d&d)\b/,
    { hoodie: 'tunic', jumper: 'tunic', uniform: 'armour', dress: 'gown', suit: 'tunic', dungarees: 'tunic' },
  ],
  [
    /\b(?:victorian|1[89]\d0s|(?:18|19)th century|old west|wild west|steampunk|noir|(?:roaring )?twenties)\b/,
    { hoodie: 'coat', jumper: 'suit', dress: 'gown' },
  ],
];

/**
 * "From behind" by itself counts only at the end of a phrase. "A knight from behind" turns the
 * person round, while "a cat peeking from behind a tree" does not.
 */
const AWAY =
  /\b(?:(?:seen|viewed|shown|shot|photographed) from (?:behind|the back)|from behind(?= *(?:$|[,.]))|(?:his|her|their) backs? (?:turned )?(?:to|towards) (?:us|the (?:camera|viewer))|back view|rear view|facing away|walk(?:ing|s) away)\b/;

/**
 * Used only when the sketch has exactly one person, because the words don't tell whose arms are
 * meant.
 */
const FOLDED = /\barms (?:crossed|folded)\b|\b(?:crossed|folded) arms\b/;

/**
 * Takes off hoods when hair is mentioned, since a hood would hide it. `\bhood` has no end
 * boundary, so "hooded" and "hoodie" also keep the hood on. People without a hood are passed on as
 * the same objects.
 */
const unhooded = (people: Sketch['people'], text: string) =>
  /\bhair(?:ed)?\b/.test(text) && !/\bhood|\bhijab|\bscarf/.test(text)
    ? people.map(one => (one.wear?.includes('hood') ? { ...one, wear: one.wear.filter(worn => worn !== 'hood') } : one))
    : people;

/** Such as "a marble statue of an angel" or "a knight turned to stone". */
const STATUE =
  /\b(?:statue|sculpture|monument) of (?!liberty)(?:an? |the |two |his |her )?(?:[\w-]+ ){0,2}\w+|\b(?:turned|turning) (?:in)?to (?:stone|gold|ice)\b|\b(?:stone|marble|bronze|golden) (?:angel|knight|king|queen|soldier|woman|man|goddess|god|saint|warrior)\b/;
/**
 * The first match wins, and the whole text is searched: "a stone angel in a marble hall" comes out
 * in the marble colour. Plain stone has no row because it is the fallback in `hewnOf`.
 */
const STONES: [RegExp, string][] = [
  [/\bmarble\b/, '#E4E0E6'],
  [/\bbronze\b/, '#9A6A3A'],
  [/\bgold(?:en)?\b/, '#E2B03A'],
  [/\bice\b/, '#A8DCF4'],
];
/**
 * Gives a colour only when the text describes a statue, so the result also serves as the yes-or-no
 * flag for one.
 */
const hewnOf = (text: string) =>
  STATUE.test(text) ? (STONES.find(([words]) => words.test(text))?.[1] ?? '#A4A2AC') : undefined;

/**
 * Has an effect only without the gentle words of `isMild`; "a scary but cute witch" stays
 * friendly.
 */
const EERIE =
  /\b(?:creepy|scary|eerie|horror|haunt\w*|scream\w*|wail\w*|moan\w*|terrifying|sinister|vengeful|weeping|drowned|murdered|at the end of (?:an?|the))\b/;
/**
 * Returns only the changes, to be spread over the person. A ghost becomes spectral, and `isGhost`
 * is set to `undefined` explicitly because leaving it out would let the old value through. A
 * default mouth turns `calm`; an expressive one is kept. Other people become dead with a smirk,
 * except spectral ones, machines, beasts and those whose mouth is not a default.
 */
const eerie = (one: SketchPerson): Partial<SketchPerson> =>
  one.isGhost
    ? { isGhost: undefined, isSpectral: true, mouth: one.mouth && !USUAL.has(one.mouth) ? one.mouth : 'calm' }
    : one.isSpectral || one.machine || one.beast || !USUAL.has(one.mouth)
      ? {}
      : { isDead: true, mouth: 'smirk' };

/**
 * For these a stated colour matters more than the material, as `shaped` shows: a thing with its
 * own colour loses the material again.
 */
const SOFT = new Set<Material>(['velvet', 'leather']);
const FABRICS: [RegExp, FabricName][] = [
  [/\bleather(?:s|n)?\b/, 'leather'],
  [/\bvelvet\b/, 'velvet'],
  [/\b(?:silk|silken|satin|silky (?:dress|gown|robe))\b/, 'silk'],
];
/**
 * Gives a fabric to those who wear the garment it was said of, instead of to everyone. In "a man
 * in a leather coat and a woman in a dress", only someone whose `dress` is the coat's garment gets
 * leather.
 */
function clad(people: Sketch['people'], text: string): Sketch['people'] {
  const found = FABRICS.flatMap(([words, fabric]) => {
    const at = words.exec(text);
    if (!at) return [];
    // Finds the garment in wordings like "a dress of silk": the words before "silk" are "a",
    // "dress", "of", so the second from the end is "dress". The 24 characters leave 20 for that
    // word once " of " is taken off.
    const before = text
      .slice(Math.max(0, at.index - 24), at.index)
      .match(/\w+/g)
      ?.at(-2);
    const isOf = text.slice(0, at.index).endsWith(' of ');
    const after = text.slice(at.index + at[0].length).match(/\w+/g) ?? [];
    // The noun before "of" is tried first, then up to three words after the fabric, which lets an
    // adjective stand between, as in "silk red gown". The first known garment wins; if there is
    // none, `dress` is `undefined` and the entry matches nobody.
    const [dress] = [...(isOf && before ? [before] : []), ...after.slice(0, 3)].flatMap(
      one => lookUpSingularWord(garmentByWord, one) ?? [],
    );
    return [{ fabric, dress }];
  });
  if (!found.length) return people;
  return people.map(one => {
    // A worn `gown` also answers to "dress", as the two names can describe the same clothing. With
    // several fabrics for one garment, the order of `FABRICS` decides, not the order in the text.
    const own = found.find(
      ({ dress }) => dress && (dress === one.dress || (dress === 'dress' && one.dress === 'gown')),
    );
    if (!own) return one;
    // Leather armour is drawn as a brown tunic, replacing the armour. `PERIODS` has no entry for
    // `tunic`, so the later period swap leaves it alone. In other cases this is `false`, and
    // spreading that adds nothing.
    const armour = own.fabric === 'leather' && one.dress === 'armour' && { dress: 'tunic' as const, colour: '#6E4628' };
    return { ...one, ...armour, fabric: own.fabric };
  });
}

/**
 * Materials that tall things are commonly built of. `shaped` ignores them there, so a large
 * building keeps its normal look.
 */
const BUILT = new Set<Material>(['stone', 'wood', 'marble', 'silver', 'gold', 'clay']);
/**
 * Gives things the material that the text names for them and turns an animal into a statue of
 * itself. Things without a change are returned as the same objects.
 */
function shaped(given: Sketch['things'], text: string): Sketch['things'] {
  const made = findMaterialsInText(text);
  // Only the first thing with a known animal head can become the statue; further animals stay
  // alive.
  const carved = given.find(one => findAnimalHeadArea(one.name));
  const isCarved =
    carved && /\b(?:statue|sculpture|monument|bust) of (?:an? |the |two |my )?(?:[\w-]+ ){0,2}\w+/.test(text);
  // The animal itself becomes the statue, so the separate `statue` thing has to go or both would
  // be drawn.
  const things = isCarved ? given.filter(({ name }) => name !== 'statue') : given;
  return things.map(one => {
    // The words of a material are reduced to thing names before comparing, so a plural or a
    // synonym in the text still finds its thing.
    const own = made.find(([words]) => words.some(word => lookUpSingularWord(nouns, word) === one.name))?.[1];
    const isStatue = isCarved && one === carved;
    // A statue without a material of its own takes the first one found in the text, and stone if
    // there is none. Other things get no such fallback, or one "golden" would gild the whole
    // scene.
    const of = isStatue ? (own ?? made[0]?.[1] ?? 'stone') : own;
    // Tall things of a building material are skipped, but animals are exempt at any height, so a
    // large stone elephant still turns to stone.
    if (!of || (!findAnimalHeadArea(one.name) && thingHeight(one.name) >= 0.95 && BUILT.has(of))) return one;
    if (SOFT.has(of) && one.colour) return { ...one, material: undefined };
    // "A wooden table" gives the same thing as "a table". The list applies to wood alone; a glass
    // table goes on and gets its material.
    if (of === 'wood' && /^(?:treasure|barrel|bucket|table|desk|chair|bench|box|cart|basket|bookshelf)$/.test(one.name))
      return one;
    return {
      ...one,
      material: of,
      ...(isStatue && { isStatue }),
      ...((of === 'ice' || of === 'glass') && { isIcy: true }),
      ...(of === 'lava' && { isBurning: true }),
    };
  });
}

const ANIMATED = /\b(?:anime|manga|chibi|kawaii|ghibli)\b/;
/**
 * Spread over a person's existing look, so these six features are replaced and other ones, if set,
 * remain. It applies to everyone in the sketch's `people`.
 */
const DOLL = { eyes: 'vast', nose: 'button', lips: 'small', brows: 'thin', shape: 'heart', blush: 0.6 } as const;

/**
 * Adds an hour, an accent and weather only where the sketch has none, but always marks the state
 * as grim.
 */
const GRIM = /\b(?:dark fantasy|grim ?dark|dark souls|eldritch|lovecraft\w*|hellish|apocaly\w+)\b/;

export function applyMood(sketch: Sketch, said: string): Sketch {
  const text = said.toLowerCase();
  const mood = GLAD.test(text) ? undefined : MOUTHS_BY_MOOD.find(([words]) => words.test(text))?.[1];
  const clothes = PERIODS.find(([words]) => words.test(text))?.[1] ?? {};
  // A garment named in the text switches off the clothing swaps for everybody, not only for its
  // wearer, so "a wizard in a hoodie" keeps the hoodie.
  const isSaid = /\b(?:hoodie|jumper|sweater|shirt|pullover|cardigan|uniform|overalls|py?jamas)\b/.test(text);
  // Both swaps look at the original `dress`, and the period comes last. An old person in a
  // `hoodie` becomes a `jumper` wearer, but with "wizard" in the text the second line overrides
  // that with `tunic`. The type parameter keeps the fuller type of the crowd's members.
  const inTheirTime = <T extends SketchPerson>(one: T): T => {
    const { dress } = one;
    return {
      ...one,
      ...(!isSaid && one.build === 'old' && dress === 'hoodie' && { dress: 'jumper' as const }),
      ...(!isSaid && dress && clothes[dress] && { dress: clothes[dress] }),
    };
  };
  const isNoir = /\bnoir\b/.test(text);
  const isDire = DIRE.test(text) && !GLAD.test(text);
  // "Gothic" needs a fitting noun after it, with at most one word between, as in "gothic old
  // castle". Words for daytime cancel the whole rule, as its effect is to make it night.
  const isHaunted =
    /\b(?:haunted|spooky|creepy|halloween|gothic (?:[\w-]{2,12} )?(?:castle|cathedral|church|hall|mansion|manor|tower|city|horror|style|novel|setting|atmosphere|fantasy|interior))\b/.test(
      text,
    ) && !/\b(?:day|noon|morning|sunny)\b/.test(text);
  // Covers the 1800s to 1850s and the 1900s to 1950s, and needs the final "s": "1920s" counts,
  // while "1920" and "1880s" do not.
  const isOld = /\b1[89][0-5]0s\b|\bvictorian (?:photo\w*|portrait)\b/.test(text);
  const stone = hewnOf(text);
  // "Halloween" is in this list and in `isHaunted` too, so such a scene gets its night but no dead
  // faces.
  const isMild =
    /\b(?:friendly|cute|funny|happy|party|kind|little|small|halloween|sheet|costume|shy|baby|cartoon|logo|sticker|smil\w+)\b/.test(
      text,
    );
  const isEerie = EERIE.test(text) && !isMild;
  // Needs `sketch.together`, so a wooden sword carried by somebody in a sketch without it does not
  // set `toolOf`.
  const toolOf =
    sketch.together && /\bwooden (?:\w+ )?(?:swords?|sticks?|blades?|spears?)\b/.test(text) && ('wood' as const);
  // Materials are settled first, then age, and fierceness last, each step working on the things
  // returned by the one before.
  const made = applyFierceness(applyAge(shaped(sketch.things, text), text), text);
  // With people present, the first person is the statue, so a separate `statue` thing would double
  // it. Without people it is kept, as nothing else would show it.
  const things = stone && sketch.people.length ? made.filter(({ name }) => name !== 'statue') : made;
  // The conditions read the incoming `sketch`, not the object being built, so several rules may
  // set `hour` and the last one wins. "A pastel drawing of a funeral" without an hour is first set
  // to `grey` and then to `dawn`. Among the people only the first is hewn, and the eerie changes
  // come after the mood so that their mouth prevails. The crowd gets the period clothes but none
  // of the face changes.
  return {
    ...sketch,
    people: clad(unhooded(sketch.people, text), text).map((one, i) => ({
      ...(stone && !i && { hewn: stone }),
      ...inTheirTime(one),
      ...(mood && USUAL.has(one.mouth) && { mouth: mood }),
      ...((isEerie || (one.isGhost && !isMild)) && eerie(one)),
      ...(ANIMATED.test(text) && { look: { ...one.look, ...DOLL } }),
      ...(AWAY.test(text) && { isAway: true }),
      ...(FOLDED.test(text) && sketch.people.length === 1 && !sketch.pose && !one.pose && { pose: 'folded' as const }),
    })),
    ...(FOLDED.test(text) && sketch.people.length === 1 && { isActing: true }),
    ...(sketch.people.some(({ isPegged, build }) => isPegged || /^(?:dwarf|small|imp)$/.test(build ?? '')) && {
      isWholly: true,
    }),
    ...(stone && sketch.people.length && { isWholly: true }),
    ...(toolOf && { toolOf }),
    ...(AWAY.test(text) && sketch.act?.name === 'behold' && { act: undefined, isActing: true }),
    things,
    ...(things.some(({ material, on }) => material === 'ice' && !on) &&
      !sketch.place && { place: 'snowfield' as const }),
    ...(things.some(({ isStatue }) => isStatue) && !sketch.place && { place: 'meadow' as const }),
    ...(/\bminimalis\w+|\bonly (?:two|three|four|[2-4]) colou?rs\b|\bflat design\b/.test(text) && { isFlat: true }),
    ...(sketch.crowd && { crowd: sketch.crowd.map(inTheirTime) }),
    ...(isNoir && {
      look: 'grey' as const,
      hour: 'night' as const,
      place: sketch.place ?? (sketch.people.length ? 'street' : undefined),
    }),
    ...((isHaunted || sketch.isStormy) && !sketch.hour && { hour: isHaunted ? ('night' as const) : ('grey' as const) }),
    ...(isDire && !sketch.hour && !isHaunted && { hour: 'grey' as const }),
    ...(isDire && sketch.things.some(({ name }) => usualPositionOfThing(name) === 'water') && { isRough: true }),
    ...(GRIM.test(text) && {
      hour: sketch.hour ?? ('night' as const),
      accent: sketch.accent ?? '#8E2A34',
      weather: sketch.weather ?? ('embers' as const),
      state: { ...sketch.state, isGrim: true },
    }),
    ...(/\bco[sz]y\b/.test(text) && !sketch.hour && !isHaunted && { hour: 'dusk' as const }),
    ...(/\bpastels?\b/.test(text) && !sketch.hour && { hour: 'dawn' as const }),
    ...(isOld && !sketch.look && { look: 'sepia' as const }),
  };
}
