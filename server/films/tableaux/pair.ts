/*
 * Reads from a told text what one or two people look like, and draws them close up as SVG text.
 * The patterns cut the text into what is said of him and of her, and pairIn turns those parts into
 * two descriptions, filling gaps with defaults. The drawing functions take such a description,
 * some of them with a Mien for the face, and return shapes around an origin of their own that the
 * caller has to place. Nothing is kept between calls, so the same text gives the same people in
 * each frame.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { disc, fill, line, times } from './kit';

/** Two of whom one is near enough to see a breath: the artist's people can't hold each other. */

export interface One {
  skin: string;
  hair: string;
  /**
   * A colour, or "none", for which facing leaves out the lines of the sleeves.
   */
  coat: string;
  /**
   * Of the hair. It also chooses the outline, the curls and whether an ear shows from the side.
   */
  isLong: boolean;
  hasBun?: boolean;
  /**
   * In profile it brings a white collar and trim as well, not just the crown.
   */
  crown?: boolean;
  isMan: boolean;
  isCurly?: boolean;
  hasGlasses?: boolean;
  /** They aren't in a dress. */
  hasTrousers?: boolean;
}

/**
 * Holds each colour that the coat and dress patterns below can capture. A word added there but not
 * here gives no error: the coat just falls back to its default.
 */
export const TONES = table<Readonly<Record<string, string>>>({
  red: '#C8323E',
  blue: '#3A68A8',
  green: '#3E7E5A',
  yellow: '#F0BE3A',
  white: '#EEF0F8',
  black: '#2A2636',
  grey: '#80889A',
  gray: '#80889A',
  pink: '#E88AA4',
  purple: '#7A4E96',
  brown: '#7E5238',
  orange: '#E0803A',
  golden: '#E0B04A',
  silver: '#C0CADC',
  denim: '#5A86B8',
  'light blue': '#9CCBF2',
  'pale blue': '#9CCBF2',
  'baby blue': '#9CCBF2',
  'ice blue': '#B4DCF6',
});
/**
 * Looked up without a fallback, so each word the hair pattern can capture has to be here, both
 * spellings included; a missing one would put "undefined" into the drawing.
 */
export const HAIRS = table<Readonly<Record<string, string>>>({
  white: '#D6E4FA',
  silver: '#DCE4F0',
  grey: '#B0B4C2',
  gray: '#B0B4C2',
  red: '#C25A2E',
  ginger: '#C25A2E',
  blond: '#E8C06A',
  blonde: '#E8C06A',
  brown: '#6A4230',
  dark: '#2A2030',
  black: '#221C2C',
  pink: '#F08AB0',
  blue: '#4A7AC8',
});

/**
 * Tied to the start, because it is tried on parts of the text that begin with the word for a
 * person.
 */
const HIM =
  /^(?:he|his|him|man|men|boy|boys|guy|king|prince|knight|husband|groom|grandfather|father|dad|son|player|soldier|vampire)\b/;
const HER = /^(?:she|her|woman|women|girl|girls|lady|queen|princess|wife|bride|grandmother|mother|mum|mom|daughter)\b/;
/**
 * Matches the empty place before a word for a person, so splitting there keeps the word at the
 * head of its part. It has to hold all the words of HIM and HER, or a part could never begin with
 * the one left out. The word boundary keeps "woman" from being cut before "man".
 */
const ANYBODY =
  /\b(?=(?:he|his|him|man|men|boys?|guy|king|prince|knight|husband|groom|grandfather|father|dad|player|soldier|vampire|she|her|woman|women|girls?|lady|queen|princess|wife|bride|grandmother|mother|mum|mom|daughter|son)\b)/;
/**
 * One more word may stand between colour and garment, as in "red woollen coat". "Light blue" is
 * captured whole, since the search meets "light" first.
 */
const COAT =
  /\b((?:(?:light|pale|baby|ice) )?blue|red|denim|green|yellow|white|black|gr[ea]y|pink|purple|brown|orange|golden|silver) (?:\w+ )?(?:dress|gown|coat|jumper|sweater|pullover|shirt|suit|jersey|jacket|raincoat|cardigan|hoodie|sari|saree|kurt[ai]|salwar|uniform|scarf|kimono|hanbok)\b/;
const HAIR = /\b(white|silver|gr[ea]y|red|ginger|blonde?|brown|dark|black|pink|blue) (?:\w+ )?hair/;

/** What is told of him, or of her. */
export const toldOf = (told: string, isMan: boolean) => saidOf(told, isMan ? HIM : HER);
/**
 * "A man in a red coat and a woman in blue" falls into "A", "man in a red coat and a" and "woman
 * in blue"; for him only the second is kept. Several parts about the same person are joined, so
 * "his" later in the text still adds to him. If nobody fits, the result is empty and the defaults
 * apply.
 */
const saidOf = (told: string, who: RegExp) =>
  told
    .split(ANYBODY)
    .filter(part => who.test(part))
    .join(' ');
/** Two women or two men who are told apart by what they are to each other. */
const KIN: readonly (readonly [RegExp, readonly [RegExp, RegExp]])[] = [
  [/\bmother and (?:her )?daughter|\bdaughter and (?:her )?mother/, [/^mother/, /^daughter/]],
  [/\bfather and (?:his )?son|\bson and (?:his )?father/, [/^father/, /^son/]],
];

/** Whoever is named first of two men or two women is the one on the left. */
export function pairIn(told: string): readonly [One, One] {
  // With neither two women nor two men, the last line of this function puts a man on the left and
  // a woman on the right.
  const women = /\b(?:two|both) (?:\w+ )?(?:girls|women|sisters|brides|ladies)\b|\bmother and (?:her )?daughter/.test(
    told,
  );
  const men = /\b(?:two|both) (?:\w+ )?(?:boys|men|guys|brothers|soldiers|grooms)\b|\bfather and (?:his )?son/.test(
    told,
  );
  // Holds for both of them; a single "young" anywhere in the text cancels it.
  const isOld =
    !/\byoung\b/.test(told) &&
    /\b(?:old|elderly) (?:\w+ )?(?:man|men|woman|women|couple|lady|friends|people)|\bgrand(?:mother|father|parents|ma|pa)\b/.test(
      told,
    );
  const isKing = /\b(?:king|prince)\b/.test(told);
  // Here i is the place, 0 on the left and 1 on the right. It also picks from the pairs of
  // defaults, so that two people of whom nothing is told still differ.
  const one = (isMan: boolean, i: number): One => {
    // For a mother and daughter, or a father and son, place 0 is the parent, whichever is named
    // first.
    const kin = KIN.find(([both]) => both.test(told))?.[1][i];
    // Without such a kinship two women share one text, and so any colour told in it.
    const own = kin ? saidOf(told, kin) : toldOf(told, isMan);
    const hair = HAIR.exec(own)?.[1];
    const coat = COAT.exec(own)?.[1];
    // Searched in the whole text and not just in her part, and it wins over a coat. In "a woman
    // dances, he admires the red dress" the dress is still hers.
    const dress = isMan
      ? undefined
      : /\b((?:(?:light|pale|baby|ice) )?blue|red|green|yellow|white|black|pink|purple|golden|silver) (?:\w+ )?(?:dress|(?:ball)?gown|sari|saree)/.exec(
          told,
        )?.[1];
    // Kings are cold ones here, unless nobody says so of a prince.
    const isIcy =
      isMan &&
      isKing &&
      (/\bking\b/.test(told) || /\b(?:ice|icy|winter|frost\w*|frozen|snow\w*|white|cold)\b/.test(told));
    // The order of the fallbacks matters. Told hair comes first, then age, then the cold look,
    // then the default for the place: an old king has an old man's grey, not the icy tone. The
    // crown hangs on the cold look, which is for men, so a queen gets none here.
    return {
      isMan,
      skin: isIcy || /\bvampire/.test(own) ? '#F0D6D0' : i ? '#E8B490' : '#D89E78',
      hair: hair ? HAIRS[hair]! : isOld ? ['#D4D6E0', '#BCC0CC'][i]! : isIcy ? '#D6E4FA' : ['#3A2A34', '#6E3A2A'][i]!,
      coat: TONES[dress ?? coat ?? ''] ?? (isIcy ? '#7C9CCC' : ['#3A5A84', '#B83A4A'][i]!),
      isLong: !isMan && !/\bshort (?:\w+ )?hair/.test(own) && !isOld,
      hasBun: !isMan && isOld,
      crown: isIcy && /\bcrown|\bking\b/.test(told),
      isCurly: /\bcurl(?:y|s)\b/.test(own),
      hasGlasses: /\b(?:glasses|spectacles|nerd\w*)\b/.test(own),
      hasTrousers: /\b(?:jacket|jeans|hoodie|jumper|sweater|trousers|pants|shirt|overalls|jersey|denim)\b/.test(own),
    };
  };
  // Two women give false and false, two men true and true. A text that matches both patterns has a
  // woman on the left and a man on the right.
  return [one(!women, 0), one(men, 1)];
}

/** Whether a film of one person is about a woman or a girl. */
export const isHer = (told: string) =>
  /\b(?:she|her|woman|girl|schoolgirl|lady|witch|heroine|princess|queen|wife|mum|mom|mother|grandma|granny|grandmother)\b/.test(
    told,
  );
/**
 * None of these shared patterns has the global flag, so testing them again and again leaves no
 * position behind that would spoil the next test.
 */
const SOMEBODY =
  /\b(?:somebody|someone|man|woman|girl|boy|guy|lady|child|kid|staff|master|detective|inspector|friend|boyfriend|girlfriend|lady|prince|princess|boss|stranger|officer|lover|conductor|grand\w+)\b/;

/** Who does it: the last "he" or "she" before it, or whomever its sentence begins with. */
export function doerOf(told: string, deed: RegExp) {
  // The first sentence with the deed in it, or an empty one. An empty one passes through the steps
  // below and comes out as an empty string. The deed must not be a global pattern, because testing
  // one remembers where it stopped.
  const sentence = told.split(/[.;!]/).find(one => deed.test(one)) ?? '';
  const before = sentence.slice(0, sentence.search(deed));
  // The word right before the deed. In "he waits and a girl runs" that is "girl", and she is the
  // answer. In "a man stops and then he quickly runs" it is "quickly", so the last "he" is taken;
  // in "a boy quickly runs" there is no pronoun, and the first person named is.
  const [last = ''] = before.trimEnd().split(' ').slice(-1);
  // "And a girl runs": that is she, and not who was told of first.
  return SOMEBODY.test(last) ? last : (before.match(/\b(?:he|she)\b/g)?.at(-1) ?? SOMEBODY.exec(before)?.[0] ?? '');
}
/** Without a crown, whoever they are. */
export const plain = (one: One): One => ({ ...one, crown: false });
/** Whoever is alone there, as they are described. */
export const oneIn = (told: string): One => ({ ...pairIn(told)[isHer(told) ? 1 : 0], crown: false });

/**
 * Stands on y 0, with its points upwards, so whoever wears it is given just the place and tilt.
 * The darker right half is laid over the light shape.
 */
export const iceCrown =
  fill('M-78 0L-92 -74L-52 -34L-34 -104L-4 -42L26 -104L44 -36L84 -74L70 0Z', '#CDEBFF') +
  fill('M-4 -42L26 -104L44 -36L84 -74L70 0H0Z', '#9CC8F0') +
  line('M-78 0H70', '#FFFFFF', 9);

/**
 * All of it may be left out; the functions that draw a face fill in an open-eyed, calm one.
 */
export interface Mien {
  /** From 0, open, to 1. */
  shut?: number;
  /**
   * Chooses the curve of a closed mouth. An open mouth is shaped by it only from the front, where
   * it shows teeth.
   */
  isGlad?: boolean;
  /** Of the head, in degrees. */
  nod?: number;
  /**
   * Takes off the crown in the view from the side, while the collar in profile stays.
   */
  isBare?: boolean;
  /** Of the brows: those of somebody who is sad or afraid at -1, and angry at 1. */
  brow?: number;
  /** How far the mouth is open: whoever is glad laughs. */
  gape?: number;
  /** Where the eyes look: ahead or back, and down. */
  gaze?: readonly [number, number];
}

/**
 * Discs of radius 27, 31 and 35 in turn, with a faint light on each second one. The lights come
 * after all the discs, or the neighbouring curls would cover them. The order of the places
 * therefore decides size and light.
 */
const curls = (tone: string, places: readonly (readonly [number, number])[]) =>
  places.map(([x, y], i) => disc(x, y, 27 + (i % 3) * 4, tone)).join('') +
  places
    .map(([x, y], i) =>
      i % 2 ? line(`M${x - 12} ${y}Q${x} ${y - 17} ${x + 12} ${y - 2}`, '#FFFFFF', 4, { opacity: 0.16 }) : '',
    )
    .join('');
const SPECTACLES = { stroke: '#2A2038', strokeWidth: 6 };

/** The head of somebody who looks to the right; 0, 0 is between the ears. */
export function headAside(
  { skin, hair, isLong, crown, isMan, hasBun, isCurly, hasGlasses }: One,
  { shut = 0, isGlad, nod = 0, isBare, brow = 0, gape = 0, gaze: [ahead, down] = [0, 0] }: Mien = {},
) {
  // The height of the open eye: 17 when wide open, about 7 at 0.75. Beyond that a curved line
  // takes its place, because so flat a disc no longer reads as an eye.
  const lid = 4 + 13 * (1 - shut);
  // Hair is painted over face and ear, glasses over hair, and the crown last; a bun goes behind
  // everything. The brow's end by the nose is at x 80: at brow 1 it sinks to y -35 while the other
  // end rises to -53, which looks angry, and -1 swaps the two. All of it turns together by nod.
  return place(
    (hasBun ? disc(-96, -66, 42, hair) : '') +
      fill(
        'M28 -100Q76 -92 82 -42Q82 -26 87 -14L110 13Q112 25 94 26Q102 35 91 42Q98 51 86 59Q94 82 70 91Q40 98 6 72L-40 60Q-70 -20 -30 -80Z',
        skin,
      ) +
      disc(58, 34, 17, '#E8707A', 11, { opacity: 0.35 }) +
      (shut > 0.75
        ? line('M50 -10Q62 0 76 -8', '#2A1E2C', 6)
        : disc(66, -12, 7.5, '#FFFFFF', lid * 0.9) +
          disc(69 + 2.5 * ahead, -11 + 4 * down, 5.5, '#2A1E2C', lid * 0.75) +
          line('M52 -24Q66 -32 78 -22', '#2A1E2C', 5)) +
      line(
        `M48 ${-44 - 9 * brow}Q64 ${-54 + 2 * Math.abs(brow)} 80 ${-44 + 9 * brow}`,
        isLong || isMan ? '#2A1E2C' : hair,
        isMan ? 8 : 5,
        { opacity: 0.8 },
      ) +
      (gape > 0.05
        ? fill(`M95 38Q70 ${36 - 4 * gape} 64 ${44 + 4 * gape}Q74 ${52 + 22 * gape} 91 ${48 + 14 * gape}Z`, '#6A1E2E')
        : line(isGlad ? 'M92 42Q78 48 66 36' : brow < -0.4 ? 'M92 42Q80 38 68 48' : 'M92 42L74 42', '#9A3E48', 5)) +
      (isLong ? '' : disc(-8, 6, 15, skin, 21) + line('M-12 -2q12 6 2 16', '#A86A54', 4)) +
      fill(
        isLong
          ? 'M84 -48Q74 -118 -4 -116Q-112 -108 -106 20Q-116 130 -128 250Q-60 270 -26 214Q-6 150 -14 60Q6 20 8 -14Q24 -50 84 -48Z'
          : 'M96 -58Q92 -96 62 -108Q40 -132 -8 -124Q-108 -116 -102 6Q-98 58 -52 74Q-36 52 -26 30Q-34 -6 -12 -14L2 14Q8 -22 26 -44L38 -30Q48 -52 62 -56L72 -44Q78 -56 96 -58Z',
        hair,
      ) +
      line(
        isLong ? 'M-70 -50Q-92 60 -84 200M-34 -60Q-66 60 -52 214' : 'M-70 -56Q-54 -96 -6 -100M-78 -20Q-74 -40 -60 -56',
        '#FFFFFF',
        6,
        { opacity: 0.2 },
      ) +
      (isCurly ? curls(hair, isLong ? LONG_CURLS : SHORT_CURLS) : '') +
      (hasGlasses
        ? disc(64, -10, 20, '#FFFFFF', 22, { ...SPECTACLES, fillOpacity: 0.18 }) + line('M44 -12L-6 -6', '#2A2038', 6)
        : '') +
      (crown && !isBare ? place(iceCrown, { x: -8, y: -92, turn: -6 }) : ''),
    { turn: nod },
  );
}
/**
 * Follows the rim of the short hair, with a few inside. Marked const so that each entry is a pair
 * and not a list of any length, which curls asks for.
 */
const SHORT_CURLS = [
  [84, -72],
  [50, -104],
  [8, -122],
  [-36, -114],
  [-74, -86],
  [-94, -44],
  [-92, 4],
  [-66, 46],
  [30, -74],
  [-20, -70],
  [-52, -26],
] as const;
const LONG_CURLS = [
  [62, -84],
  [20, -112],
  [-32, -110],
  [-78, -78],
  [-102, -26],
  [-104, 34],
  [-108, 94],
  [-112, 154],
  [-104, 214],
  [-56, 228],
  [-34, 176],
  [-28, 112],
] as const;

/** Head and chest of somebody who looks to the right; 0, 0 is between the ears. */
export function profile(one: One, mien: Mien = {}) {
  const { skin, coat, crown, isMan } = one;
  // Both outlines run down to y 900, so that no lower edge shows when somebody is placed high in
  // the picture.
  const chest = isMan
    ? 'M-44 126Q-150 146 -166 270Q-178 420 -160 900H112Q122 480 112 330Q106 190 40 132Z'
    : 'M-40 128Q-122 156 -132 270Q-132 400 -104 470Q-150 620 -170 900H130Q116 620 72 470Q120 370 104 296Q90 210 36 132Z';
  // The head comes last, over neck and collar. The dark, thin layer follows the back of the
  // chest's outline; if one of the two is redrawn, the other has to be as well.
  return (
    fill('M-56 40L30 70Q26 110 48 148Q0 190 -62 142Z', skin) +
    fill('M-20 66L30 70Q26 96 34 116Q4 104 -20 66Z', '#5A2E4A', { opacity: 0.25 }) +
    fill(chest, coat) +
    fill(
      isMan
        ? 'M-166 270Q-178 420 -160 900H-80Q-112 420 -120 176Q-154 206 -166 270Z'
        : 'M-132 270Q-132 400 -104 470Q-150 620 -170 900H-96Q-70 620 -54 470Q-96 330 -92 170Q-124 200 -132 270Z',
      '#150E28',
      { opacity: 0.2 },
    ) +
    (crown
      ? line('M-84 158Q-10 214 44 156', '#F4F8FF', 50) +
        line('M36 200Q70 330 66 800', '#DCEBFC', 16) +
        disc(-22, 186, 13, '#8FC8F4')
      : '') +
    headAside(one, mien)
  );
}

/** A sleeve and the hand that comes out of it. */
export const arm = (d: string, x: number, y: number, { coat, skin }: One, wide = 58) =>
  line(d, '#150E28', wide + 7, { opacity: 0.16 }) + disc(x, y, wide * 0.46, skin, wide * 0.4) + line(d, coat, wide);

/** The head of somebody with their back to us; 0, 0 is the nape of their neck. */
export const headBehind = ({ skin, hair, isLong, crown, hasBun, isCurly }: One, nod = 0) =>
  place(
    fill('M-24 -10H24V34Q0 50 -24 34Z', skin) +
      disc(-64, -66, 12, skin, 18) +
      disc(64, -66, 12, skin, 18) +
      fill(
        isLong
          ? 'M-66 -60Q-74 -156 0 -158Q74 -156 66 -60Q84 40 66 120Q0 146 -66 120Q-84 40 -66 -60Z'
          : 'M-66 -64Q-74 -156 0 -158Q74 -156 66 -64Q62 -6 30 -2H-30Q-62 -6 -66 -64Z',
        hair,
      ) +
      times(3, i =>
        line(`M${-30 + i * 30} -140Q${-46 + i * 46} -70 ${-34 + i * 34} ${isLong ? 110 : -14}`, '#FFFFFF', 5, {
          opacity: 0.13,
        }),
      ) +
      (isCurly ? curls(hair, isLong ? [...NAPE, ...DOWN] : NAPE) : '') +
      (hasBun ? disc(0, -128, 42, hair) + disc(0, -128, 42, '#150E28', 42, { opacity: 0.12 }) : '') +
      (crown ? place(iceCrown, { y: -130, scale: 0.8 }) : ''),
    { turn: nod },
  );

/**
 * Covers the back of the head for short and long hair alike.
 */
const NAPE = [
  [-62, -50],
  [-68, -94],
  [-42, -134],
  [0, -148],
  [42, -134],
  [68, -94],
  [62, -50],
  [-30, -92],
  [30, -92],
  [0, -50],
  [-32, -22],
  [32, -22],
] as const;
/**
 * Added to the ones above when the hair is long, to carry the curls down over the shoulders.
 */
const DOWN = [
  [-64, 0],
  [0, 4],
  [64, 0],
  [-68, 50],
  [-30, 40],
  [30, 40],
  [68, 50],
  [-56, 100],
  [0, 92],
  [56, 100],
] as const;

/** Somebody with their back to us, who sits on 0, 0 and is 420 tall; or stands, and is seen from the knees up. */
export function backOf(one: One, nod = 0, stands = false) {
  const { coat } = one;
  // The trunk reaches from 10 to -264 and the head hangs on at -262. Its hair ends 158 above that,
  // which makes the 420. Standing adds a skirt of coat below 0 and moves nothing else, so 0, 0
  // stays at the hips.
  return (
    (stands ? fill('M-96 4H96L124 420H-124Z', coat) + fill('M50 4H96L124 420H60Z', '#120C26', { opacity: 0.22 }) : '') +
    fill('M-96 10Q-118 -120 -106 -190Q-92 -256 -30 -264H30Q92 -256 106 -190Q118 -120 96 10Z', coat) +
    fill('M40 -262Q92 -256 106 -190Q118 -120 96 10H50Q70 -120 40 -262Z', '#120C26', { opacity: 0.22 }) +
    line('M-70 -190Q-78 -100 -66 0M70 -190Q78 -100 66 0', '#120C26', 5, { opacity: 0.35 }) +
    place(headBehind(one, nod), { y: -262 })
  );
}

/** What hangs down behind a face that looks at us. */
export const locks = ({ hair, isLong, isCurly }: One, nod: number) =>
  isLong
    ? place(
        fill('M-98 -20Q-104 -124 0 -126Q104 -124 98 -20Q128 130 104 250H-104Q-128 130 -98 -20Z', hair) +
          (isCurly
            ? curls(
                hair,
                [-1, 1].flatMap(side =>
                  [0, 1, 2, 3, 4, 5].map(i => [side * (100 + (i % 2) * 14), -30 + i * 52] as const),
                ),
              )
            : ''),
        { turn: nod },
      )
    : '';

/** The face of somebody who looks at us, and their hair; 0, 0 is between the eyes. */
export function headOn(one: One, mien: Mien = {}) {
  const { skin, hair, isMan, isCurly, hasGlasses } = one;
  // The same pair as from the side, but here its first number moves the eyes across the face.
  const { shut = 0, isGlad, nod = 0, brow = 0, gape = 0, gaze: [aside, down] = [0, 0] } = mien;
  // White and pupil get flatter together: at 0.5 their heights are 7 and 6. From just above 0.7
  // the eye is a curved lid.
  const eye = (x: number) =>
    shut > 0.7
      ? line(`M${x - 14} 4Q${x} 14 ${x + 14} 4`, '#2A1E2C', 6)
      : disc(x, 2, 13, '#FFFFFF', 14 * (1 - shut)) +
        disc(x + 5 * aside, 2 + 4 * down, 9, '#2A1E2C', 12 * (1 - shut)) +
        disc(x + 3 + 5 * aside, -3 + 4 * down, 3, '#FFFFFF');
  // Heights of a brow's ends; the second eye uses the same two, mirrored. At 1 the inner end is at
  // -19 and the outer at -33, which frowns; at -1 they are at -37 and -19, which pleads.
  const [outer, inner] = [-26 - 7 * brow, -28 + 9 * brow];
  // Long hair that hangs behind the face isn't part of this: a caller that uses the head alone has
  // to paint locks before it, with the same nod. The crown isn't drawn from the front either.
  return place(
    (one.hasBun ? disc(0, -142, 44, hair) + disc(0, -142, 44, '#150E28', 44, { opacity: 0.12 }) : '') +
      disc(-86, 8, 15, skin, 22) +
      disc(86, 8, 15, skin, 22) +
      fill('M-86 -30Q-86 -110 0 -110Q86 -110 86 -30Q88 50 44 88Q0 116 -44 88Q-88 50 -86 -30Z', skin) +
      disc(-50, 38, 18, '#E8707A', 12, { opacity: 0.35 }) +
      disc(50, 38, 18, '#E8707A', 12, { opacity: 0.35 }) +
      eye(-34) +
      eye(34) +
      line(`M-50 ${outer}Q-34 -36 -18 ${inner}M50 ${outer}Q34 -36 18 ${inner}`, '#2A1E2C', isMan ? 8 : 5, {
        opacity: 0.8,
      }) +
      line('M0 12Q8 30 -4 32', '#A8604E', 5) +
      (gape > 0.05
        ? isGlad
          ? fill(
              `M-30 52Q0 62 30 52Q24 ${60 + 30 * gape} 0 ${62 + 30 * gape}Q-24 ${60 + 30 * gape} -30 52Z`,
              '#6A1E2E',
            ) + fill('M-25 55Q0 64 25 55L21 63Q0 71 -21 63Z', '#FFFFFF')
          : disc(0, 66, 9 + 6 * gape, '#6A1E2E', 4 + 15 * gape)
        : line(
            isGlad ? 'M-24 56Q0 78 24 56' : brow < -0.4 ? 'M-17 68Q0 56 17 68' : 'M-15 62Q0 58 15 62',
            '#9A3E48',
            6,
          )) +
      fill(
        isMan
          ? 'M-94 -8Q-108 -128 -10 -132Q106 -140 94 -8L82 -40Q60 -46 52 -74Q10 -48 -40 -62L-50 -46Q-78 -50 -82 -36Z'
          : 'M-96 10Q-112 -130 0 -132Q112 -130 96 10Q84 -30 66 -62Q0 -34 -66 -62Q-84 -30 -96 10Z',
        hair,
      ) +
      (isCurly ? curls(hair, FRINGE) : '') +
      (hasGlasses
        ? disc(-34, 2, 25, '#FFFFFF', 24, { ...SPECTACLES, fillOpacity: 0.16 }) +
          disc(34, 2, 25, '#FFFFFF', 24, { ...SPECTACLES, fillOpacity: 0.16 }) +
          line('M-9 -2Q0 -8 9 -2M-59 -2L-82 -8M59 -2L82 -8', '#2A2038', 6)
        : ''),
    { turn: nod },
  );
}
/**
 * Curls along the hairline and over the brow, for short and long hair; those that hang down belong
 * to locks.
 */
const FRINGE = [
  [-90, -22],
  [-86, -66],
  [-60, -104],
  [-20, -122],
  [24, -122],
  [62, -102],
  [86, -64],
  [92, -20],
  [-44, -76],
  [-2, -88],
  [42, -76],
] as const;

/** Somebody who looks at us, from the head down; 0, 0 is between the eyes. */
export function facing(one: One, mien: Mien = {}) {
  const { skin, coat, isMan } = one;
  // Half the width of the shoulders; the outline and the sleeve lines, 48 further in, both follow
  // from it.
  const wide = isMan ? 186 : 150;
  // Locks come first, so that they fall behind neck and coat, and get the head's nod to turn with
  // it. With "none" as the coat, SVG paints no fill for the body, and the sleeve lines are dropped
  // so that they don't hang in the air.
  return (
    locks(one, mien.nod ?? 0) +
    fill('M-34 50H34V160H-34Z', skin) +
    fill('M-34 84Q0 108 34 84V116Q0 136 -34 110Z', '#5A2E4A', { opacity: 0.25 }) +
    fill(
      `M-40 132Q0 176 40 132Q${wide} 146 ${wide} 250L${wide + 6} 900H${-wide - 6}L${-wide} 250Q${-wide} 146 -40 132Z`,
      coat,
    ) +
    (coat === 'none' ? '' : line(`M${-wide + 48} 290V800M${wide - 48} 290V800`, '#150E28', 6, { opacity: 0.22 })) +
    headOn(one, mien)
  );
}
