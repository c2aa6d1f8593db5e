import { literally } from '@/helpers/text/literally';
import { faceOf, posterOf, type SitterName } from '../../../art/covers/posters';
import type { Wear } from '../../../art/heads/people';
import { mix, rgb } from '../../../art/lib/colour';
import { statures } from '../../../art/things/habits';
import { table } from '../../../kit/table';
import { blank, hashOf, read, type Somebody } from '../../../models/artist/reading';
import type { Role as Part } from '../script';
import type { Role } from './actor';
import { type Attire, attireFor, usualAttire } from './attires';
import { cloth } from './cloth';
import { eraOf } from './eras';
import { garmentOf, legsOf, shoesOf, sleevesOf } from './garments';
import { isRiveted, paintOf } from './robots';

/** Who somebody of a film is, by what was told of them. */

const SHE =
  /\b(?:she|her|woman|girl|lady|queen|princess|witch|mother|mum|mom|sister|daughter|wife|aunt|grand(?:ma|mother)|granny|waitress|actress)\b/i;
/** A girl may be grown, or nearly; boys are small. */
const YOUNG = /\bgirl\b/i;
const SMALL = /\b(?:little|small|young|tiny|baby|toddler|child|kid|\w+ years? old|schoolgirl|schoolboy)\b/i;

/** One knows these by a beard and a helmet. */
const MEN = /\b(?:vikings?|pharaohs?|werewol(?:f|ves))\b/i;

/** Somebody of a sample story, as they are drawn there. */
export function sitting(sitter: SitterName): Somebody {
  const face = faceOf(sitter);
  return { ...face, look: { ...face.look, ...posterOf(sitter).look }, isLively: true, sitter };
}

const grown = (one: Somebody, told: string): Somebody =>
  one.build === 'child' && YOUNG.test(told) && !SMALL.test(told)
    ? { ...one, build: undefined, size: (one.size ?? 1) * 0.9 }
    : one;

/** Only the old are grey without anybody saying so. */
function isGreying({ build, hairColour, look, beast, machine, isSpectral }: Somebody, told: string) {
  if (
    build === 'old' ||
    beast ||
    machine ||
    isSpectral ||
    (look?.age ?? 0) > 0.5 ||
    /\bhair|\b(?:old|elder|grand|silver|gr[ae]y|white|ghost)/.test(told)
  )
    return false;
  const tones = rgb(hairColour);
  return Math.max(...tones) - Math.min(...tones) < 30 && Math.max(...tones) > 84;
}

/** Whoever is told of no more than that may look like many people; of two that are alike, the second looks otherwise. */
function describedIn(told: string, isShe: boolean | undefined, seed: number): Somebody | undefined {
  const first = hashOf(told) + seed;
  let found: Somebody | undefined;
  for (let own = first; own < first + 9; own++) {
    const [one] = read(told, blank(), own).people;
    if (!one) return undefined;
    if (isShe !== undefined && one.isGuessed && Boolean(one.she) !== isShe) continue;
    if (!isGreying(one, told)) return one;
    found ??= one;
  }
  return found;
}

const CLOTHES =
  /\b(?:\w*coat|dress|gown|suit|jacket|\w*shirt|hoodie|jumper|sweater|cardigan|cloak|cape|robes?|uniform|armou?r|costume|overalls?|dungarees|kimono|tuxedo|pyjamas|pajamas|nightgown|nightshirt|apron|tunic|rags|lace|silk|velvet|leather|jeans|blouse|skirt|toga|furs?|waistcoat|vest|spacesuit|swimsuit|bikini|naked|bare[- ]chested|shirtless|(?:dressed|clad) (?:in|as))\b/i;
const HEADWEAR =
  /\b(?:\w*hats?|\w*cap|crown|tiara|helmet|hood(?:ed)?|turban|bonnet|veil\w*|beret|beanie|fedora|headscarf|bare[- ]?headed|headphones|goggles|mask(?:ed)?)\b/i;
/** These belong to whoever has them, whatever else they wear. */
const MARKS = new Set<string>(
  'scar eyepatch ears wings horns braids bandage mask tattoo flower halo snakes cloud scarf shawl headphones'.split(
    ' ',
  ),
);

/** Clothes by what they are and when it is, unless they are told of. */
function dressedFor(one: Somebody, role: Part, era: ReturnType<typeof eraOf>, seed: number): Somebody {
  const { told, noun } = role;
  const { wear = [], beast, machine, isBones, isGhost, fin, wisp, hewn } = one;
  if (one.sitter || isBones || isGhost || fin || wisp) return one;
  const faded = {
    colour: settled(one.colour),
    trim: one.trim && settled(one.trim),
    cape: one.cape && settled(one.cape),
  };
  const isHer = Boolean(one.lashes);
  const words = (told.toLowerCase().split(/,| (?:in|with|who|on|at|from|of|and|wearing|holding) /)[0] ?? '')
    .split(/[^a-z]+/)
    .filter(Boolean);
  // "In a chef costume": dressed like one, as far as nobody knows better what that is.
  const [, as = ''] = /\bin an? (\p{L}{3,14}) costume\b/u.exec(told) ?? [];
  const disguise = as && !wear.length ? attireFor([as], isHer, era) : undefined;
  const isClothed = !disguise && CLOTHES.test(told);
  const own = disguise ?? attireFor(words.includes(noun) ? words : [...words, noun.toLowerCase()], isHer, era);
  const isPlain = /^(?:hoodie|jumper|dress|jacket|coat|suit)$/.test(one.dress) && !wear.some(name => !MARKS.has(name));
  const attire =
    own ?? (isPlain && !beast && !machine && !hewn ? usualAttire(era, isHer, one.build === 'child', seed) : undefined);
  if (machine && isRiveted(one)) return { ...one, ...faded, colour: paintOf(told, seed) };
  if (!attire || machine) return { ...one, ...faded };
  // All of them wear the same uniform.
  const isAlike = /^(?:uniform|armour|space)$/.test(attire.dress);
  const clothes = isClothed ? faded : wornAs(attire, isAlike ? Math.max(0, seed - (role.nth ?? 0)) : seed);
  const isHatted = HEADWEAR.test(told) || (Boolean(beast) && !disguise);
  const kept = isHatted || isClothed ? wear : wear.filter(name => MARKS.has(name));
  return {
    ...one,
    ...clothes,
    ...allIn(told),
    ...(attire.build && !one.build && { build: attire.build }),
    ...(attire.beard &&
    !one.beard &&
    !isHer &&
    one.build !== 'child' &&
    !/\b(?:young|shaven|teen\w*|beardless)\b/.test(told)
      ? { look: { beard: attire.beard, ...one.look } }
      : {}),
    wear: [...new Set<Wear>([...kept, ...(isHatted || isClothed ? [] : (attire.wear ?? []))])],
  };
}

/** "A woman in black": whatever she wears, it is that. */
function allIn(told: string): Partial<Somebody> {
  const [, word = ''] =
    /\bin (?:all |dark |bright )?(black|white|red|blue|green|yellow|pink|purple|gr[ae]y)(?=$|[,.;]| (?:who|with|and|on|at|by|near|from|is|stands?|standing)\b)/i.exec(
      told,
    ) ?? [];
  const tone = WORN_AS[word.toLowerCase()];
  return tone ? { colour: cloth[tone], trim: mix(cloth[tone], '#8A84A0', 0.3) } : {};
}
const WORN_AS: Readonly<Record<string, keyof typeof cloth | undefined>> = table({
  black: 'coal',
  white: 'linen',
  red: 'brick',
  blue: 'navy',
  green: 'pine',
  yellow: 'gold',
  pink: 'rose',
  purple: 'plum',
  grey: 'slate',
  gray: 'slate',
});

/** Pure colours hurt beside those of a film. */
const settled = (colour: string) => mix(colour, '#5A5048', 0.15);

const wornAs = ({ dress, colours, trim, apron, cape, boots }: Attire, seed: number): Partial<Somebody> => ({
  dress,
  colour: cloth[colours[seed % colours.length]!],
  trim: cloth[trim],
  cape: cape && cloth[cape],
  ...(apron && { apron: cloth[apron] }),
  ...(boots && { footwear: { kind: 'boot', colour: cloth[boots] } }),
});

const BUILDS = ['slim', 'stout', 'thin', 'strong'] as const;
/** Of several of a kind, each has a tone and a body of their own. */
function varied({ colour, trim, build, dress }: Somebody, nth: number): Partial<Somebody> {
  const isAlike = /^(?:uniform|armour|space)$/.test(dress);
  const tone = nth % 2 ? '#EADFCB' : '#1E1C2A';
  return {
    ...(!build && { build: BUILDS[nth % BUILDS.length] }),
    ...(!isAlike && {
      colour: mix(colour, tone, 0.14 + 0.1 * (nth % 3)),
      trim: trim && mix(trim, colour, 0.16 * (nth % 4)),
    }),
  };
}

const YOUTH = /\b(?:teen\w*|adolescent|youth|(?:high school|college) (?:girl|boy|student)|young (?:girl|boy))\b/i;

/** Whoever sails with pirates is one, whatever they do there. */
const aboard = (role: Part, text: string): Part =>
  /\bpirate (?:ship|boat|crew|captain)s?\b/i.test(text) && CREW.test(role.noun)
    ? { ...role, told: role.told.replace(new RegExp(`\\b${literally(role.noun)}\\b`, 'i'), 'pirate'), noun: 'pirate' }
    : role;
const CREW = /^(?:captain|sailor|mate|crew|crewman|skipper|helmsman|lookout|deckhand|seaman)$/i;

/** Each film has people of its own; in all of it they look the same. What the film tells says when it is. */
export function whoIs(role: Part, film = 0, text = role.told): Somebody & { high: number; isYouth?: boolean } {
  const { told, she, nth } = role;
  const isShe = she ?? (SHE.test(told) ? true : MEN.test(told) ? false : undefined);
  const named = /^(?:an?|the|my|his|her|their|our|one) /i.test(told) ? told : `a ${told}`;
  const one =
    describedIn(named, isShe, film + (nth ?? 0) * 7) ??
    describedIn(isShe ? 'a woman' : 'a man', undefined, film + (hashOf(told) % 90))!;
  const isYouth = YOUTH.test(told) && !SMALL.test(told.replace(YOUTH, ''));
  const isBaby = /\b(?:bab(?:y|ies)|infants?|newborns?|toddlers?)\b/i.test(told) && !one.beast;
  const grownUp = isBaby
    ? { ...one, build: 'small' as const, size: /toddler/i.test(told) ? 0.74 : 0.6, beard: undefined }
    : isYouth
      ? { ...one, build: undefined, size: 0.93 }
      : grown(one, told);
  const seen = dressedFor(grownUp, aboard(role, text), eraOf(text), (hashOf(told) + film + (nth ?? 0)) % 997);
  return {
    ...seen,
    ...(nth && varied(seen, nth)),
    ...(isYouth && { isYouth }),
    ...(/\b(?:broken|hurt|injured|torn|bandaged) wing\b/i.test(told) && { hasBrokenWing: true }),
    high: (seen.build ? statures[seen.build] : seen.lashes ? 0.96 : 1) * (seen.size ?? 1),
  };
}

/** Their colours, for whoever draws only a part of them. */
export function lookOf(described: Somebody): Role {
  const { skin, gloves = skin, hairColour, lashes, dress, cape, she = lashes } = described;
  return {
    described,
    skin: gloves,
    hair: hairColour,
    hairdo: she ? 'long' : 'short',
    coat: sleevesOf(described),
    legs: legsOf(described),
    shoes: shoesOf(described),
    isLong: (garmentOf(described).hem?.long ?? 0) > 0.6,
    isHer: Boolean(she),
    isArmoured: dress === 'armour',
    ...(cape && { cloak: cape }),
  };
}
