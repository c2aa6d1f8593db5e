/*
 * Turns a sentence about a person into a `Role`. The patterns pick out words for hair, clothes and
 * eyes, and the first matching entry of `KINDS` adds a costume. `roleIn` then lays these over the
 * caller's `usual` look and a plain default, so words beat kind and kind beats `usual`. The
 * patterns have no case flag and only match lower-case text.
 */
import { shade } from '../../../assets/src/lib/colour';
import { table } from '../../kit/table';
import type { Role } from './actor';
import { HAIRS, isHer, TONES } from './pair';

/** Who is told of, as they look: hair and clothes that are named, and what such people wear otherwise. */

const COLOUR = 'red|blue|green|yellow|white|black|gr[ea]y|pink|purple|brown|orange|golden|silver|dark';
const HAIR = new RegExp(
  `\\b(${COLOUR}|ginger|blonde?) (?:(?:and )?(?:short|long|curly|messy|spiky|wild|wavy|\\w+) )?(?:hair(?:ed)?|braids?|pigtails|ponytail|plaits?|bun|curls|bob)\\b`,
);
/**
 * The colour is required here, and one word may stand before the garment: "red leather jacket"
 * captures red, while "leather jacket" does not match at all.
 */
const CLOTHES = new RegExp(
  `\\b(${COLOUR}) (?:\\w+ )?(?:dress|gown|coat|jumper|sweater|shirt|suit|jacket|raincoat|hoodie|robes?|uniform|kimono|tunic|armou?r|top|t-shirt)\\b`,
);
/**
 * The colour is optional, so a bare "cloak" still matches with group 1 undefined. `roleIn` relies
 * on that to draw an uncoloured cloak in its default tone.
 */
const CLOAK = new RegExp(`\\b(?:(${COLOUR}) (?:\\w+ )?)?(?:cloak|cape|mantle)\\b`);
const SCARF = new RegExp(`\\b(?:(${COLOUR}) (?:\\w+ )?)?(?:scarf|bandana)\\b`);
const EYES = new RegExp(`\\b(${COLOUR}) (?:\\w+ )?eyes?\\b`);
const BEARD = new RegExp(`\\b(?:(${COLOUR}|ginger) (?:\\w+ )?)?beard\\b`);
const EYE_TONES = table<Readonly<Record<string, string>>>({
  red: '#D8283A',
  blue: '#2A7AD8',
  green: '#2E9A5A',
  yellow: '#E0A81E',
  golden: '#E0A81E',
  purple: '#8A3AD0',
  pink: '#E04A9A',
});

/** Such people are known by what they wear. */
const KINDS: readonly (readonly [RegExp, Partial<Role>])[] = [
  [/\bninjas?\b|\bshinobi|\bkunoichi|\bassassin/, { coat: '#35365E', legs: '#2A2A4C', shoes: '#1E1E38', hat: 'band' }],
  [/\bsamurai\b|\bronin/, { coat: '#A83240', legs: '#3A3048', shoes: '#2A2234', hairdo: 'bun', isLong: true }],
  [
    /\bknight\b|\bpaladin|\barmou?r\b/,
    { coat: '#8A98B0', legs: '#6E7A92', shoes: '#4A5468', isArmoured: true, hairdo: 'short' },
  ],
  [
    /\bwizard\b|\bmage\b|\bsorcerer/,
    { coat: '#4A48A0', isLong: true, hat: 'wizard', beard: '#E4E6EE', hair: '#E4E6EE' },
  ],
  [/\bwitch\b|\bsorceress/, { coat: '#4A2E6A', isLong: true, hat: 'wizard', hairdo: 'long', hair: '#C25A2E' }],
  [/\bdwar(?:f|ves)\b/, { coat: '#7A4A34', hat: 'horns', hatTone: '#8A94A4', beard: '#C25A2E', hair: '#C25A2E' }],
  [/\bel(?:f|ves|ven)\b/, { coat: '#3E8A5A', isPointed: true, hairdo: 'long', hair: '#F0DC9A' }],
  [/\borcs?\b|\bgoblins?\b/, { coat: '#6A4A38', skin: '#7AB05A', hasTusks: true, hairdo: 'bun', hair: '#2A2230' }],
  [/\bpirates?\b|\bcaptain\b/, { coat: '#A83040', hat: 'tricorn', hatTone: '#2A2438' }],
  [/\bviking\b/, { coat: '#7A4A34', hat: 'horns', hatTone: '#8A94A4', beard: '#E0A850', hair: '#E0A850' }],
  [/\bking\b/, { coat: '#A02E44', hat: 'crown', isLong: true, beard: '#8A5A3A' }],
  [/\bqueen\b|\bprincess\b/, { coat: '#C84A7A', hat: 'crown', isLong: true, hairdo: 'long' }],
  [/\bcultivator|\bmonk\b|\bdisciple/, { coat: '#F2F4FA', isLong: true, hairdo: 'ponytail', hair: '#221C2C' }],
];

/**
 * "dark" borrows the tone of black. No word, or one that `TONES` lacks, gives `usual`.
 */
const toneOf = (word: string | undefined, usual: string) =>
  word ? (TONES[word === 'dark' ? 'black' : word] ?? usual) : usual;

/** `usual` is how they look where nothing is said of it. */
export function roleIn(told: string, usual: Partial<Role> = {}): Role {
  // A caller's `isHer` wins even when it is false, because `??` only passes over null and
  // undefined.
  const isShe = usual.isHer ?? isHer(told);
  // Order in `KINDS` decides: "an elf wizard" becomes a wizard, since that entry stands before the
  // elves.
  const kind = KINDS.find(([word]) => word.test(told))?.[1] ?? {};
  const hair = HAIR.exec(told)?.[1];
  const coat = CLOTHES.exec(told)?.[1];
  const cloak = CLOAK.exec(told);
  const scarf = SCARF.exec(told);
  const beard = BEARD.exec(told);
  // Named styles are tried before length, so "long hair in a ponytail" gives a ponytail. Undefined
  // means nothing was said, which lets the kind or `usual` show through.
  const hairdo = /\b(?:braids?|pigtails|plaits?)\b/.test(told)
    ? 'braids'
    : /\bpony ?tail\b/.test(told)
      ? 'ponytail'
      : /\bbun\b/.test(told)
        ? 'bun'
        : /\bshort (?:\w+ ){0,2}hair/.test(told)
          ? isShe
            ? 'bob'
            : 'short'
          : /\blong (?:\w+ ){0,2}hair/.test(told)
            ? 'long'
            : /\bspiky\b|\banime\b|\boc\b|\bsuper saiyan/.test(told) && !isShe
              ? 'spiky'
              : undefined;
  const isOld = /\b(?:old|elderly|grand(?:ma|pa|mother|father)|granny)\b/.test(told);
  // Coloured armour carries its tone down to legs and shoes; "red armour" shades the red by 0.2
  // for the legs, and shades that by 0.3 for the shoes.
  const armour = kind.isArmoured && coat ? shade(toneOf(coat, '#8A98B0'), 0.2) : undefined;
  const legs = armour ?? kind.legs ?? usual.legs ?? '#3A3A5E';
  // Later spreads overwrite earlier ones, so their order is the order of precedence. Spreading
  // null, undefined or false adds no key. An old person's grey beats the kind's hair but yields to
  // a named colour.
  const role: Role = {
    skin: '#EDB892',
    hairdo: isShe ? 'long' : 'short',
    shoes: '#4A3040',
    isLong: /\b(?:dress|gown|robes?|kimono)\b/.test(told),
    isArmoured: false,
    ...usual,
    ...kind,
    ...(hairdo && { hairdo }),
    isHer: isShe,
    legs,
    ...(armour && { shoes: shade(armour, 0.3) }),
    hair: hair
      ? (HAIRS[hair] ?? toneOf(hair, '#4A3040'))
      : isOld
        ? '#DCDEE8'
        : (kind.hair ?? usual.hair ?? (isShe ? '#8A4A32' : '#4A3030')),
    coat: toneOf(coat, kind.coat ?? usual.coat ?? (isShe ? '#D8503E' : '#3A6EB0')),
    ...(cloak && { cloak: toneOf(cloak[1], '#A83040') }),
    ...(scarf && { scarf: toneOf(scarf[1], '#E0463E') }),
    ...(beard && !isShe && { beard: beard[1] ? (HAIRS[beard[1]] ?? toneOf(beard[1], '#6A4230')) : '#6A4230' }),
    ...(/\bstraw hat\b/.test(told) && { hat: 'straw' as const }),
    ...(/\bhood(?:ed)?\b/.test(told) && { cowl: 'hood' as const }),
    ...(/\bscar(?:red)?\b/.test(told) && { hasScar: true }),
    eyes: EYE_TONES[EYES.exec(told)?.[1] ?? ''] ?? '#2A1E2C',
  };
  // The band takes its tone from the finished coat, so it must wait until the role is built.
  if (role.hat === 'band') role.hatTone = shade(role.coat, 0.35);
  // A beard may still come from the kind or `usual`; only the one found in the words was held back
  // above.
  if (role.beard && isShe) delete role.beard;
  if (isShe && !hairdo && role.hairdo === 'spiky') role.hairdo = 'long';
  return role;
}
