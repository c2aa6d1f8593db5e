/*
 * Finds which material a text gives to which things, and recolours a vector drawing so that it
 * looks made of that material. findMaterialsInText blanks phrases in which a material word means
 * something else, then pairs the described words with a key of ramps. cast takes such a key and
 * maps the brightness of the drawing's colours onto a dark, a middle and a light tone.
 */
import { INK_COLOUR } from '../creatures/kinds/drawingKit';
import { mix } from '../lib/colour';

const ramps = {
  ice: ['#1E5E9E', '#5CB4EA', '#D8F4FF'],
  glass: ['#2E7088', '#7CC6D2', '#E4FAFC'],
  marble: ['#8E8C9A', '#DCDAE0', '#FFFFFF'],
  stone: ['#4A4C56', '#8E909A', '#CACCD2'],
  gold: ['#7A420A', '#E8A41E', '#FFD964'],
  silver: ['#465066', '#AEBACE', '#FFFFFF'],
  bronze: ['#3A2010', '#8E5A2A', '#C89258'],
  wood: ['#6A3E1E', '#B47C48', '#E6C294'],
  lava: ['#4A1008', '#E0481A', '#FFD25A'],
  chocolate: ['#2A1208', '#5E3018', '#8A5230'],
  clay: ['#7A3A22', '#C4704A', '#EBB08E'],
  velvet: ['#4A0A1E', '#A01C3A', '#E0607A'],
  leather: ['#2E1A10', '#80502C', '#BC8850'],
  rust: ['#2C1A18', '#6A4034', '#8E6450'],
  bone: ['#8A7A5E', '#DCD0B0', '#FBF6E6'],
} as const;
export type Material = keyof typeof ramps;
export const isPolishedMaterial = (material: Material) => /^(?:gold|silver|bronze)$/.test(material);

const NAMES: [RegExp, Material][] = [
  [/^(?:ice|icy|frozen)$/, 'ice'],
  [/^(?:glass|crystal|diamond)$/, 'glass'],
  [/^marble$/, 'marble'],
  [/^(?:stone|granite|concrete|rock)$/, 'stone'],
  [/^gold(?:en)?$/, 'gold'],
  [/^(?:silver|steel|iron|chrome|metal(?:lic)?|clockwork|mechanical)$/, 'silver'],
  [/^(?:bronze|copper|brass)$/, 'bronze'],
  [/^wood(?:en)?$/, 'wood'],
  [/^(?:lava|magma|fire|flames)$/, 'lava'],
  [/^chocolate$/, 'chocolate'],
  [/^(?:clay|terracotta)$/, 'clay'],
  [/^velvet$/, 'velvet'],
  [/^leather$/, 'leather'],
  [/^(?:bone|ivory)$/, 'bone'],
];
const materialOf = (word: string) => NAMES.find(([names]) => names.test(word))?.[1];

/**
 * Each word here must match a row of NAMES, because findMaterialsInText asserts that materialOf
 * finds a material.
 */
const WORDS =
  'ice|icy|frozen|glass|crystal|diamond|marble|stone|granite|concrete|gold|golden|silver|steel|iron|chrome|metal|metallic|clockwork|mechanical|bronze|copper|brass|wood|wooden|lava|magma|fire|flames|chocolate|clay|terracotta|velvet|leather|bone|ivory';
/**
 * Without this step, "ice cream" would turn cream into ice.
 */
const OTHERWISE =
  /\b(?:ice(?:[- ]?(?:cream|skat\w*|hockey|rink|cubes?|floes?|age|fish\w*|bear))|fire[- ]?(?:trucks?|engines?|breath\w*|place|hydrants?|fight\w*|works?|wood|fl(?:y|ies)|m[ae]n|pit)|golden (?:retriever|hour|eagle|hamster|gate|age)|stone age|iron (?:tower|gate)|glass(?:es)? of)\b/g;
/**
 * Takes up to three words after the material and stops at joining words, so "gold and silver ring"
 * gives only ring, as silver.
 */
const BEFORE = new RegExp(
  `\\b(${WORDS})[- ]((?:(?!(?:and|or|with|in|on|of|at|an?|the|under|over|near|beside|behind|by|from|to|for|is|are|around|inside|before|while)\\b)[\\w-]+ ?){1,3})`,
  'g',
);
const MADE = new RegExp(
  `\\b([\\w-]+) (?:that is |which is )?(?:made|built|carved|sculpted|cast|formed) (?:entirely |only |completely )?(?:out )?(?:of|from|in) (?:pure |solid |clear |living )?(${WORDS})\\b`,
  'g',
);

export const findMaterialsInText = (said: string): [words: string[], material: Material][] => {
  const text = said.replace(OTHERWISE, ' ');
  return [
    ...[...text.matchAll(MADE)].map(([, word, of]) => [[word!], materialOf(of!)!] as [string[], Material]),
    ...[...text.matchAll(BEFORE)].map(
      ([, of, words]) => [words!.trim().split(' '), materialOf(of!)!] as [string[], Material],
    ),
  ];
};

const DARKEST = 0.06;
const FLAMES = new Set(['#FFC04A', '#FFF6D8']);

export function cast(drawing: string, material: Material) {
  const [low, middle, high] = ramps[material];
  // The lookahead leaves a two-digit alpha in place, so only the six colour digits are replaced.
  return drawing.replace(/#([0-9A-F]{2})([0-9A-F]{2})([0-9A-F]{2})(?=[0-9A-F]{2}"|")/gi, (colour, r, g, b) => {
    const bright = (Number.parseInt(r, 16) * 0.3 + Number.parseInt(g, 16) * 0.59 + Number.parseInt(b, 16) * 0.11) / 255;
    // Ink, near-black and the two flame colours keep their value whatever the material is.
    if (colour === INK_COLOUR || bright < DARKEST || FLAMES.has(colour)) return colour;
    // Each half is stretched to 0..1 and they meet at the middle tone: brightness 0.25 mixes low
    // and middle by 0.5, and 0.75 mixes middle and high by 0.5.
    return bright < 0.5 ? mix(low, middle, bright * 2) : mix(middle, high, (bright - 0.5) * 2);
  });
}
