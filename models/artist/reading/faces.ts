/*
 * Turns the words of one phrase into changes of a person's look, and makes up random people for
 * whatever the words leave open. The main reader goes through the tokens in order and hands
 * partial changes to a callback, so a later change to the same field wins. The `person` that it
 * receives is a snapshot and doesn't show those changes; what must add up within a call is kept in
 * the locals `look` and `worn`. Random choices go through a `pick` function, so their order
 * matters for a given seed. The tables further down are read when the functions run, after the
 * module has loaded.
 */
import type { AccessoryName } from '../../../art/clothes/wear';
import type { Face } from '../../../art/heads/face';
import { faceMoods, type MoodName } from '../../../art/heads/moods';
import { mix } from '../../../art/lib/colour';
import { dice } from '../../../art/lib/light';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { accessoryByWord } from '../../../art/things/dressing';
import * as words from '../words';
import type { Sketch, SketchPerson } from './sketch';
import {
  BODY_FEATURE_PATTERN,
  findColourOfWord,
  isClothingWord,
  isKnownNoun,
  isKnownWord,
  isWholeBodyAction,
  lookUpSingularWord,
} from './wordMeanings';

const NATURAL_HAIR = ['#1C1418', '#3A2018', '#6A4028', '#B8602E', '#E2C27A', '#5A3422'];
const WHITE_HAIR = new Set(['#D8D6E2', '#F4F2F6']);
/**
 * The order matters: other code takes entries 0, 1 and 3 by position, and `DARK` is made of the
 * entries from index 4 on, which are the last two.
 */
const NATURAL_SKIN = ['#F4D2B8', '#EBBC98', '#DDAA80', '#C98F64', '#8A5A3C', '#5E3A28'];
const DARK = new Set(NATURAL_SKIN.slice(4));
export const CLOTHES_COLOURS = ['#3A5A7A', '#7A3A4A', '#4A6A4A', '#5A3A7A', '#B8703A', '#2F4A5A'];

const UMBRELLAS = ['#D8342E', '#3A7AE0', '#F2C23A', '#4AA852', '#F07AB0', '#2A2A3A'];

/**
 * Makes six people, she at even indexes and he at odd ones, who all hold the given thing if there
 * is one. `UMBRELLAS` has six colours to match; a longer crowd would run past its end. Starting
 * from seed + 1 keeps this generator apart from one started with the seed itself.
 */
export function createCrowd(seed: number, thing?: Drawn): NonNullable<Sketch['crowd']> {
  const random = dice(seed + 1);
  // The index stays inside the list as long as random() is below 1: with six items, 0.99 gives
  // floor(5.94) = 5.
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  return Array.from({ length: 6 }, (_, i) => ({
    ...createRandomPerson(pick, i % 2 === 0),
    ...(thing && { with: thing.name === 'umbrella' ? { ...thing, colour: UMBRELLAS[i]! } : thing }),
  }));
}

/**
 * Adjectives describe a person only if they belong to the person's noun: "an old library" doesn't mean an old person.
 */
export const isDescriptionOfPerson = (tokens: string[], isSomebody: boolean, opens: readonly string[] = []) =>
  isSomebody ||
  tokens.some(token => BODY_FEATURE_PATTERN.test(token)) ||
  // "A girl looks at a crown" doesn't mean that she wears it.
  (!opens.includes('at') &&
    tokens.some(token => isClothingWord(token) || accessoryByWord.has(token) || isFootwear(token))) ||
  (!tokens.some(isKnownNoun) &&
    !(opens.some(word => /^(?:at|to|of|from|through|over)$/.test(word)) && !isKnownWord(tokens.at(-1)!)));

type Pick = <T>(list: readonly T[]) => T;

const WOMEN = [13, 15, 16, 19, 21, 23, 31, 32, 35, 38, 42];
const MEN = [1, 3, 4, 7, 8, 9, 12, 20, 39, 43];
/**
 * These numbers occur in `MEN` but not in `WOMEN`, so a random woman gets no beard.
 */
const BEARDED = new Set([7, 9, 20]);

const LIGHT_HAIR = new Set(['#B8602E', '#E2C27A', '#C8602E', '#F0D898']);
/**
 * For example, skin '#5E3A28' with hair '#E2C27A' is a mismatch, while the same hair on '#F4D2B8'
 * is not.
 */
const isMismatched = (skin: string, hairColour: string) => DARK.has(skin) && LIGHT_HAIR.has(hairColour);
/**
 * Here the hair stays and the skin gives way, because the hair colour may come from the prompt.
 * `createRandomPerson` resolves the same conflict the other way round, by changing the hair.
 */
export const matchSkinToHair = (skin: string, hairColour = '') =>
  isMismatched(skin, hairColour) ? NATURAL_SKIN[1]! : skin;

/**
 * Every `pick` takes the next random number, so adding, removing or moving one changes the choices
 * after it for the same seed.
 */
export function createRandomPerson(pick: Pick, isShe: boolean): Face {
  const hair = pick(isShe ? WOMEN : MEN);
  const [hairColour, skin] = [pick(NATURAL_HAIR), pick(NATURAL_SKIN)];
  // The repeated entries in the `dress` lists are weights: a woman gets a jumper in two of four
  // cases, and a dress or a hoodie in one each. Both lists have four entries.
  return {
    hair,
    ...(BEARDED.has(hair) && { beard: 2 as const }),
    hairColour: isMismatched(skin, hairColour) ? NATURAL_HAIR[0]! : hairColour,
    skin,
    eyes: pick([4, 6, 8, 10, 12, 14, 20]),
    brows: pick([2, 3, 5, 7, 9]),
    mouth: pick(['happy01', 'happy02', 'happy04']),
    isLively: true,
    iris: pick(['#5A3A24', '#3A6A9A', '#4A7A4A', '#3A2A20', '#6A5A30']),
    ...(isShe && { lashes: true }),
    dress: pick(
      isShe ? (['jumper', 'dress', 'hoodie', 'jumper'] as const) : (['jumper', 'hoodie', 'jumper', 'hoodie'] as const),
    ),
    colour: pick(CLOTHES_COLOURS),
    trim: pick(['#E8D2A8', '#D9A45A', '#C8CCE0', '#B8503E']),
  };
}

const isDemon = (word: string) => /^(?:demon|demoness|devil|succubus|incubus)s?$/.test(word);

/**
 * Reads one phrase for one person. With `isLess`, the phrase takes something away, as in "without
 * a beard", so many branches then write `undefined` to clear a field. Without a person, nothing is
 * read.
 */
export function readPersonAppearance(
  tokens: string[],
  isLess: boolean,
  person: Face | undefined,
  change: (changes: Partial<SketchPerson>) => void,
  pick: Pick,
) {
  if (!person) return;
  const has = (...wanted: string[]) => tokens.some(token => wanted.includes(token));
  const isHairy = has('hair', 'haired', 'locks', 'hairstyle') || tokens.some(token => words.hairstyleByNoun.has(token));
  const isSkin = has('skin', 'skinned', 'complexion');
  // Several words below count only beside a noun for a person, since "little" or "giant" in
  // another phrase may describe a thing.
  const isPerson = tokens.some(token => lookUpSingularWord(words.personKindByWord, token));
  // A copy, because the loop edits this list in place and the person's own array must stay as it
  // is. The changes sent below carry copies, too.
  const worn: AccessoryName[] = [...(person.wear ?? [])];
  // The first word with a known build wins. "Round", "broad", "thin" and "little" are left out
  // unless the phrase names a person.
  const build = tokens
    .filter(token => isPerson || !/^(?:round|broad|thin|little)$/.test(token))
    .map(token => words.bodyBuildByWord.get(token))
    .find(Boolean);
  if (isPerson && has('giant', 'gigantic', 'colossal', 'enormous', 'huge', 'towering', 'massive'))
    change({ size: 1.55 });
  if (isPerson && has('tiny', 'miniature')) change({ size: 0.5 });
  if (person.machine && isPerson && has('small', 'little')) change({ size: 0.62 });
  // "Tall" and "short" apply beside a person noun or when the phrase has no known noun at all.
  // Words about hair rule them out, so "short hair" doesn't shrink the person.
  const isBare = isPerson || !tokens.some(isKnownNoun);
  if (isBare && !isHairy && has('tall')) change({ size: 1.14 });
  if (isBare && !isHairy && has('short')) change({ size: 0.82 });
  // Unlike `build`, this keeps the builds of all tokens, so "stout" or a child is noticed even if
  // another build word comes first.
  const built = tokens.map(token => words.bodyBuildByWord.get(token));
  if (isPerson && built.includes('stout')) change({ isPlump: true });
  // The builds in `OF_KIND` belong to what the person is, so adjectives don't replace them.
  // Smallness is then shown by size.
  const isOfKind = person.build && OF_KIND.has(person.build);
  if (tokens.some(token => /^teen/.test(token))) change({ build: build === 'thin' ? 'thin' : 'slim' });
  else if (build && !isOfKind) change({ build: built.includes('child') ? 'child' : build });
  // This replaces a size set above for "tiny", since it starts from the snapshot: a person of size
  // 1 becomes 0.6, not 0.5 * 0.6.
  if (isOfKind && isPerson && has('little', 'young', 'small', 'tiny'))
    change({ size: ((person as SketchPerson).size ?? 1) * 0.6 });
  // `change` replaces `look` as a whole, so the parts are collected here. Otherwise a beard read
  // later would drop the nose set before it.
  let { look } = person;
  const looks = (changes: Face['look']) => {
    look = { ...look, ...changes };
    change({ look });
  };
  if (isPerson && !isLess) addWrinklesAndScars(tokens, person, change, looks);
  for (const [i, token] of tokens.entries()) {
    const colour = words.colourByWord.get(token);
    const after = tokens.slice(i + 1, i + 4);
    // A colour belongs to clothes if a clothing word is among the next three tokens, or if one
    // came earlier and no body feature follows. Such a colour must not reach the hair or the fur.
    const isOfCloth =
      after.some(isClothingWord) ||
      (i > 0 && tokens.slice(0, i).some(isClothingWord) && !after.some(next => BODY_FEATURE_PATTERN.test(next)));
    // The colour goes to the hair if a hair word is among the next three tokens, or if the phrase
    // is about hair and not about skin or clothes. Dark skin becomes light with a colour from
    // `FAIR`, unless the phrase has a word that names a skin colour and nothing else.
    if (
      colour &&
      (after.some(next => /^hair|^locks|^curls|^braid|^beard|^ponytail|^pigtail/.test(next)) ||
        (isHairy && !isSkin && !isOfCloth))
    )
      change({
        hairColour: words.hairColourByGeneralColour[colour] ?? colour,
        ...(FAIR.has(colour) &&
          DARK.has(person.skin) &&
          !tokens.some(one => words.skinColourByWord.has(one) && !words.colourByWord.has(one)) && {
            skin: NATURAL_SKIN[0]!,
          }),
      });
    const isHued = colour !== undefined && person.wingKind === 'leather' && after.slice(0, 2).some(isDemon);
    // The first matching branch wins: a winged demon, then a beast, then a painted face, then
    // ordinary skin. A demon's wings get the skin colour mixed with a near-black, so they stand
    // out from the body.
    if (isHued) change({ skin: colour, wingColour: mix(colour, '#1A1014', 0.55) });
    else if (colour && person.beast && isPerson && !isOfCloth) change({ skin: colour, hairColour: colour });
    else if (PAINTED.test(token) && tokens[i + 1] === 'face')
      change({ skin: words.skinColourByWord.get(token) ?? colour! });
    else if (isSkin || (isPerson && ['black', 'asian', 'african', 'pale', 'tanned', 'dark'].includes(token))) {
      // The skin table comes first, so a word that is in both tables gives a skin tone and not a
      // plain colour.
      const skin = words.skinColourByWord.get(token) ?? words.colourByWord.get(token);
      if (skin)
        change({ skin, ...(isPerson && /^(?:black|african)$/.test(token) && { hairColour: NATURAL_HAIR[0]! }) });
    }
    // This must follow the skin branch. In "a black knight", that branch has just taken "black"
    // for the skin; here the colour goes to the clothes and the skin from the snapshot is put
    // back.
    if (colour && isPerson && after.some(next => ARMED.test(next)))
      change({ colour, ...(token === 'black' && { skin: person.skin }) });
    // The hair colour is left alone if the phrase has an age word, because the grey from an
    // earlier "old" would be overwritten. A hairstyle from `CURLED` is swapped for one from a
    // short list, and only then is a random number used.
    if (isPerson && /^(?:asian|japanese|chinese|korean)$/.test(token))
      change({
        skin: NATURAL_SKIN[1]!,
        ...(!tokens.some(one => words.oldAgeWords.has(one)) && { hairColour: NATURAL_HAIR[0]! }),
        ...(CURLED.has(person.hair) && { hair: pick((person as SketchPerson).she ? [16, 21, 38, 23] : [3, 7, 1]) }),
      });
    if (isPerson && /^(?:arab|arabian|indian|persian|turkish|egyptian|mexican|moorish|berber)$/.test(token))
      change({
        skin: NATURAL_SKIN[3]!,
        ...(!tokens.some(one => words.oldAgeWords.has(one)) && { hairColour: NATURAL_HAIR[0]! }),
      });
    if (colour && /folk$/.test(after[0] ?? '')) change({ skin: colour, hairColour: colour });
    const hairColour = words.hairColourByWord.get(token);
    if (hairColour)
      change({
        hairColour,
        ...(DARK.has(person.skin) &&
          !tokens.some(one => words.skinColourByWord.has(one)) && { skin: NATURAL_SKIN[0]! }),
      });
    // Nouns for hairstyles count anywhere, but adjectives count only if the phrase is about hair.
    const style = words.hairstyleByNoun.get(token) ?? (isHairy ? words.hairstyleByAdjective.get(token) : undefined);
    if (token === 'dark' && after.some(next => /^hair|^curls/.test(next))) change({ hairColour: NATURAL_HAIR[1]! });
    if (style)
      change({
        hair: pick(words.hairNumbersByStyle[style === 'short' && (person as SketchPerson).she ? 'bob' : style]),
      });
    const mood = words.moodByWord.get(token);
    const feeling = person.isLively ? words.feelingByWord.get(token) : undefined;
    // A smile on a tired mouth gets a drawing of its own. This is tested first, since the branches
    // below would replace the tiredness.
    const isBrave = person.mouth === 'tired' && /^smil/.test(token);
    if (isBrave) change({ mouth: 'tiredsmile' });
    else if (isLess && (feeling ?? mood))
      change(/^(?:smil|laugh|grin)/.test(token) && /^happy/.test(person.mouth ?? 'happy') ? { mouth: 'calm' } : {});
    else if (feeling) change({ mouth: feeling });
    else if (mood && !(person.isLively && tokens.some(one => words.feelingByWord.has(one))))
      change(faceMoods[mood as MoodName]);
    // Youth takes away the beard and, unless the phrase speaks of hair, white hair. The beard is
    // written as `undefined` because the changes are merged, and a key left out would keep the old
    // value.
    if (isPerson && /^(?:young|teenage|little|boy|girl)$/.test(token))
      change({
        beard: undefined,
        ...(WHITE_HAIR.has(person.hairColour) && !isHairy && { hairColour: pick(NATURAL_HAIR) }),
      });
    if (words.oldAgeWords.has(token)) change({ hairColour: '#D4D2DC' });
    // With the build 'old', nothing more is needed. People in `OF_KIND` keep their build, so their
    // age has to be shown through `look`.
    if (words.oldAgeWords.has(token) && (isOfKind || build !== 'old')) looks({ age: 0.9 });
    if (/^(?:gloves?|mittens)$/.test(token) && !isLess) change({ gloves: findColourOfWord(tokens, i) ?? '#5A3E2E' });
    const grown = words.beardByWord.get(token);
    if (grown) {
      // A beard corrects a guessed woman into a man. A person whose sex came from the words is
      // left as she is.
      if (!isLess && (person as SketchPerson).isGuessed && (person as SketchPerson).she)
        change({ hair: createRandomPerson(pick, false).hair, lashes: undefined, she: false });
      // The order decides when several words fit: "a long braided beard" is braided, because that
      // is tested before "long".
      const beard =
        grown === 'full' && has('braided', 'plaited', 'braids', 'plaits')
          ? 'braided'
          : grown === 'full' && has('long')
            ? 'long'
            : grown === 'moustache' && has('big', 'bushy', 'thick', 'huge', 'walrus')
              ? 'walrus'
              : grown === 'moustache' && has('curled', 'curly', 'twirled', 'waxed', 'handlebar')
                ? 'handlebar'
                : grown;
      // A full beard sets this number as well as the style in `look`: 1 for long or braided, 2 for
      // others. A moustache clears it, so that only the style remains.
      change({ beard: !isLess && grown === 'full' ? (beard === 'long' || beard === 'braided' ? 1 : 2) : undefined });
      looks({ beard: isLess ? undefined : beard });
    }
    const kind = FOOTWEAR.find(([names]) => names.test(token))?.[1];
    if (kind && !isLess) {
      // In "wellington boots", the token "boots" alone would give 'boot', so a word starting with
      // "well" anywhere in the phrase overrides the kind.
      const own = tokens.some(one => /^well/.test(one)) ? 'wellington' : kind;
      change({ footwear: { kind: own, colour: findColourOfWord(tokens, i) ?? LEATHER[own] } });
    }
    if (/^(glasses|spectacles|bespectacled)$/.test(token))
      change({ glasses: isLess ? undefined : has('round') ? 1 : has('square') ? 4 : pick([1, 3, 4] as const) });
    if (token === 'monocle') looks({ glasses: isLess ? undefined : 'monocle' });
    if (token === 'sunglasses') change({ glasses: isLess ? undefined : 2 });
    // "Without eyebrows" stores true; a plain mention stores `undefined`, which clears an earlier
    // true.
    if (/^(?:eye)?brows?$/.test(token)) change({ hasNoBrows: isLess || undefined });
    const nose = /^nosed?$/.test(token) && !isLess ? noseIn(tokens) : undefined;
    if (nose) looks({ nose });
    if (/^wart(?:s|y)?$/.test(token)) change({ warts: !isLess });
    if (/^(?:legs?|pegleg)$/.test(token) && has('wooden', 'peg', 'pegleg')) change({ isPegged: !isLess });
    if (/^hook(?:hand)?$/.test(token) && has('hand', 'iron', 'metal', 'hookhand')) change({ hasHook: !isLess });
    const side = SIDED.test(token) ? tokens.find(one => one === 'left' || one === 'right') : undefined;
    if (side) change({ markSide: side as Face['markSide'] });
    // The scar must already be in `worn`, from an earlier token or phrase. A colour word means
    // that the phrase is about the iris instead.
    if (/^eye(?:brow)?$/.test(token) && worn.includes('scar') && !tokens.some(one => words.colourByWord.has(one)))
      change({ isScarHigh: true });
    if (/^freckle/.test(token)) change({ freckles: !isLess });
    if (/^eye[sd]?$/.test(token)) {
      const colours = tokens.map(one => words.colourByWord.get(one));
      // The colour may follow the noun, as in the Spanish "ojos verdes".
      const iris = colours.slice(0, i).findLast(Boolean) ?? colours[i + 1];
      // For machines, the eye colour is the trim. For others, "one blue eye and one green eye"
      // takes two phrases: the first sets `iris` and `isOdd`, and the second finds `isOdd` in its
      // snapshot and fills `otherIris`.
      if (iris && person.machine) change({ trim: iris });
      else if (iris) change(token === 'eye' && isOdd(person) ? { otherIris: iris } : { iris, isOdd: token === 'eye' });
    }
    if (token === 'wig' && !isLess) change({ hair: 20, hairColour: '#F0ECF2' });
    if (/^(?:tooth|teeth|braces)$/.test(token) && !isLess) {
      const teeth = has('gold', 'golden')
        ? 'gold'
        : has('braces')
          ? 'braces'
          : has('gap', 'missing', 'gappy')
            ? 'gap'
            : undefined;
      if (teeth) change({ teeth });
    }
    // "Lipstick" has a default red, but "lips" without a colour before it gives no colour.
    if (/^(?:lipstick|lips)$/.test(token) && !isLess)
      change({ lipstick: tone0(tokens, i) ?? (token === 'lipstick' ? '#D8243E' : undefined) });
    if (/^gap/.test(token)) change({ teeth: 'gap' });
    if (/^fangs?$/.test(token)) change({ teeth: 'fangs' });
    if (/^tusks?$/.test(token)) change({ teeth: 'tusks' });
    if (/^barefoot/.test(token)) change({ isBarefoot: true });
    if (/^earring/.test(token)) change({ earrings: isLess ? undefined : has('hoop', 'hoops', 'large', 'big') ? 2 : 1 });
    const tone = findColourOfWord(tokens, i);
    const dress = lookUpSingularWord(words.garmentByWord, token);
    // Like the beard above, a dress corrects a guessed man into a woman, with new hair and lashes.
    if (dress === 'dress' && (person as SketchPerson).isGuessed && !(person as SketchPerson).she && !isLess) {
      const { hair, lashes } = createRandomPerson(pick, true);
      change({ hair, lashes, beard: undefined, she: true });
    }
    // Muscles can't be seen under a jumper or a hoodie, the clothes that random men get; other
    // clothes stay.
    if (/^(?:muscular|muscly|brawny)$/.test(token) && (person.dress === 'jumper' || person.dress === 'hoodie'))
      change({ dress: 'bare' });
    if ((dress === 'bare' || /^(?:muscular|muscly|brawny)$/.test(token)) && (person as SketchPerson).isGuessed) {
      const { hair, beard } = createRandomPerson(pick, false);
      const isStyled = tokens.some(one => words.hairstyleByNoun.has(one));
      change({ ...(!isStyled && { hair }), beard, lashes: undefined, she: false });
    }
    // "Dress" is the more general word, so someone who already wears a gown keeps it.
    const cut = dress === 'dress' && person.dress === 'gown' ? 'gown' : dress;
    // Over the clothes in `CAPED`, a cloak is a cape and doesn't replace them. The rest of the
    // loop is skipped, since it would set `dress` to 'cloak'.
    if (dress === 'cloak' && !isLess && CAPED.has(person.dress)) {
      change({ cape: tone ?? '#A8242E' });
      continue;
    }
    if (cut && !isLess && person.isBones) change({ isClad: true });
    if (cut && !isLess && has(...WORN_OUT)) change({ isTorn: true });
    const pattern = cut && !isLess ? PATTERNS.find(([names]) => tokens.some(one => names.test(one)))?.[1] : undefined;
    if (pattern) change({ pattern });
    // The metal colours come before the general change of `dress`, so a colour named for the
    // armour still wins.
    if (cut === 'armour' && !isLess && person.dress !== 'armour') change({ colour: '#5A6478', trim: '#B8C2D4' });
    if (cut && !isLess) change({ dress: cut, ...(tone && { colour: tone }) });
    if (tone && /^(?:clothes|clothing|outfit|garments?|attire|costume)$/.test(token)) change({ colour: tone });
    if (/^(?:fish)?tail$/.test(token) && person.fin && tone && !isLess) change({ fin: tone });
    if (token === 'plume' && !isLess) {
      // A plume needs something to sit on, so armour without a hat gets a visor.
      if (person.dress === 'armour' && !worn.some(one => words.hatNames.has(one))) worn.push('visor');
      change({ plume: tone ?? '#C8242E', wear: [...worn] });
    }
    const wear = lookUpSingularWord(words.accessoryNameByWord, token);
    if (wear === 'wings') {
      const wingKind = WINGS.find(([kinds]) => tokens.some(one => kinds.test(one)))?.[1];
      // Feathered wings are the default and are stored as no `wingKind`, which also undoes an
      // earlier kind.
      if (wingKind) change({ wingKind: wingKind === 'feathers' ? undefined : wingKind });
    }
    if (wear === 'apron' && !isLess && (tone || has('leather'))) change({ apron: tone ?? '#7A5230' });
    // A plain "hat" without a colour refers to the hat already worn and must not replace it.
    if (token === 'hat' && !isLess && !tone && worn.some(one => words.hatNames.has(one))) continue;
    // Braids in a phrase with "beard" but not "hair" belong to the beard, which was handled above.
    if (wear === 'braids' && has('beard') && !has('hair')) continue;
    if (wear && !(wear === 'flower' && tokens.slice(0, i).some(isWholeBodyAction))) {
      // `worn` holds each accessory once and one hat at most. With 'cap' and 'crown' as hat names,
      // ['scar', 'cap'] and a new 'crown' become ['scar'] and then ['scar', 'crown'].
      const at = worn.indexOf(wear);
      if (at >= 0) worn.splice(at, 1);
      if (at < 0 && !isLess && words.hatNames.has(wear))
        worn.splice(0, worn.length, ...worn.filter(one => !words.hatNames.has(one)));
      if (!isLess) worn.push(wear);
      // The person field that takes the colour of the accessory; those not listed share `trim`.
      const own =
        { hood: 'colour', braids: 'hairColour', wings: 'wingColour', shawl: 'shawl' }[wear as string] ?? 'trim';
      change({
        wear: [...worn],
        ...(tone &&
          !isLess && { [own]: own === 'hairColour' ? (words.hairColourByGeneralColour[tone] ?? tone) : tone }),
      });
    }
  }
}

const FOOTWEAR: [RegExp, NonNullable<Face['footwear']>['kind']][] = [
  [/^(?:wellingtons?|wellies|gumboots|rainboots)$/, 'wellington'],
  [/^boots?$/, 'boot'],
  [/^(?:heels|highheels|stilettos|pumps)$/, 'heel'],
  [/^(?:sneakers|trainers)$/, 'trainer'],
  [/^(?:slippers|sandals)$/, 'slipper'],
  [/^shoes?$/, 'shoe'],
];
export const isFootwear = (word: string) => FOOTWEAR.some(([names]) => names.test(word));
const LEATHER = {
  wellington: '#2E6A4A',
  boot: '#5A3A26',
  heel: '#B8242E',
  trainer: '#E8E2DA',
  slipper: '#A8524A',
  shoe: '#3A2A26',
};
const CAPED = new Set<Face['dress']>(['armour', 'suit', 'uniform', 'gown', 'tunic', 'tights', 'bare']);
const OF_KIND = new Set<Face['build']>(['dwarf', 'small', 'imp', 'hulk']);
const PATTERNS: [RegExp, NonNullable<Face['pattern']>][] = [
  [/^(?:striped|stripes|stripy|stripey|pinstriped?)$/, 'stripes'],
  [/^(?:checked|checkered|chequered|plaid|flannel|tartan|gingham)$/, 'checks'],
  [/^(?:dotted|dots|spotted|polka|polka-dot)$/, 'dots'],
];
const WORN_OUT = ['torn', 'ragged', 'tattered', 'ripped', 'patched', 'threadbare', 'shabby'];
const FAIR = new Set(['#D8342E', '#F2842E', '#F2C23A']);
const PAINTED = /^(?:green|blue|purple|white|grey|gray|silver|golden|orange|yellow)$/;
const CURLED = new Set([5, 9, 15, 18, 19, 20, 22, 24, 29, 35, 39, 44]);
const WINGS: [RegExp, NonNullable<Face['wingKind']> | 'feathers'][] = [
  [/^butterfly$/, 'butterfly'],
  [/^(?:dragonfly|fairy|insect|gossamer|bee|moth|transparent|translucent)$/, 'gauze'],
  [/^(?:bat|demon|dragon|devil|leather|leathery|bat-like)$/, 'leather'],
  [/^(?:angel|feather|feathered|feathery|bird|eagle|swan|raven)$/, 'feathers'],
];
const ARMED = /^(?:knights?|paladins?|crusaders?|ninjas?|riders?|templars?)$/;
const SIDED = /^(?:cheeks?|eye|eyebrow|brow|eyepatch|scar)$/;

/**
 * The order of the rows decides, not the order of the words: "a crooked big nose" matches the
 * first row and is a 'bulb'.
 */
const NOSES: [RegExp, NonNullable<Face['look']>['nose']][] = [
  [/^(?:big|huge|bulbous|large|fat|enormous)$/, 'bulb'],
  [/^(?:crooked|hooked|long|eagle)$/, 'beak'],
  [/^aquiline$/, 'hooked'],
  [/^(?:pointed|pointy|sharp)$/, 'pointed'],
  [/^(?:small|little|tiny|button|upturned|snub)$/, 'button'],
  [/^(?:flat|broken|broad)$/, 'broad'],
];
const noseIn = (tokens: readonly string[]) => NOSES.find(([words]) => tokens.some(one => words.test(one)))?.[1];

/**
 * "Hag" and "crone" are in both patterns, so either one is enough, while "witch" also needs a word
 * such as "old" or "wicked". "Ugly" without such a noun gives warts, heavy brows and a different
 * nose, but leaves the skin and the build of the face alone.
 */
function addWrinklesAndScars(
  tokens: readonly string[],
  { skin }: Face,
  change: (changes: Partial<SketchPerson>) => void,
  looks: (changes: Face['look']) => void,
) {
  // The parameter `words` hides the imported module of that name here.
  const is = (words: RegExp) => tokens.some(token => words.test(token));
  const isHag = is(/^(?:witch|hag|crone)$/) && is(/^(?:old|ugly|evil|wicked|hideous|bad|scary|creepy|hag|crone)$/);
  if (!isHag && !is(/^(?:ugly|hideous)$/)) return;
  change({ warts: true, ...(isHag && { skin: mix(skin, '#9AB07A', 0.3) }) });
  looks({
    nose: isHag ? 'beak' : 'bulb',
    brows: 'bushy',
    ...(isHag && { build: { jut: 0.16, long: 1.12, chin: 0.7 } }),
  });
}

/**
 * Finds the nearest colour before the position: ["red", "white", "lips"] with `at` 2 gives white.
 * Colours after the noun are ignored.
 */
const tone0 = (tokens: string[], at: number) =>
  tokens
    .slice(0, at)
    .map(one => words.colourByWord.get(one))
    .findLast(Boolean);
const isOdd = (person: SketchPerson) => Boolean(person.isOdd);
