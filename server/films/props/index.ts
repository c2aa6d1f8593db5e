/*
 * Gathers the props of all the sibling tables and its own into one, and answers three questions
 * about them. Words from a film go to propFor, which finds the first entry whose pattern fits and
 * gives back its name and size; that name, together with the words, later goes to pieceOf, which
 * gives the drawing. Writings are the exception on both ways: they have no entry in the table,
 * bear the name 'writing' and are worked out from the words each time. The helpers before the
 * table only build path strings while it is being filled, so a prop costs nothing more to draw
 * later.
 */
import { times } from '../../../art/creatures/kinds/strokes';
import { dice } from '../../../art/lib/light';
import { table } from '../../../kit/table';
import { equipment } from './equipment';
import { facades } from './facades';
import { fittings } from './fittings';
import { fixtures } from './fixtures';
import { pastimes } from './pastimes';
import { premises } from './premises';
import { relics } from './relics';
import { within } from './within';
import { writingFor, writingPiece } from './writings';

/** Things that only films have: what somebody climbs over, or what rises between two of them. */

export interface Prop {
  /**
   * Tested against the whole of the words, from start to end. Most patterns here let any number of
   * words go before, each followed by one space, so that 'old stone wall' still fits the wall
   * while 'wall clock' does not: the last word decides. They heed capitals, and 'Wall' does not
   * fit. Keep them free of the g flag, because test would then remember where it stopped and could
   * fail on the next call.
   */
  told: RegExp;
  /**
   * In grown people, while the drawing is in hundredths of one: a width of 1 means that the paths
   * run from 0 to 100. Nothing here derives one from the other, so both must be changed together.
   * Where a drawing is scaled within itself, the scaled measure counts: the drawer reaches 70 in
   * its own units, times 0.75 is 52.5, hence 0.53.
   */
  wide: number;
  /**
   * In the drawing y grows downwards, so the foot of a prop lies near 100 times this number. A
   * standing height is counted the other way, from the foot up: the palace balcony is 2.5 high
   * with a part of 0.5, which makes 125 up from 250, and that is where its floor is drawn.
   */
  high: number;
  /** How high somebody stands in it, by parts of its height. */
  top?: number;
  /** In hundredths of a grown person. */
  drawing: string;
  /** What shines there by night. */
  lights?: string;
  /** It is part of the room behind them. */
  isBackdrop?: true;
}

/**
 * Only the lines between the courses, 22 apart; the short upright joints are drawn by whoever
 * calls. The wall asks for five from 44, which gives 44, 66, 88, 110 and 132, and its joints are
 * written as strokes of 22 that start at the first four of these. Change the distance and they no
 * longer meet.
 */
const bricks = (rows: number, wide: number, from: number, colour: string) =>
  Array.from(
    { length: rows },
    (_, i) => `<path d="M4 ${from + i * 22}H${wide - 4}" stroke="${colour}" fill="none"/>`,
  ).join('');

/** Small things in a heap. */
const pile = (tones: readonly string[], ground: string) =>
  `<path d="M2 49Q16 22 46 16T104 14T148 49Z" fill="${ground}"/>${Array.from({ length: 46 }, (_, i) => {
    const x = 10 + ((i * 47) % 130);
    const y = 47 - ((i * 31) % 100) * 0.32 * Math.sin((Math.PI * x) / 150);
    return `<path d="M${x} ${y}q5 -7 11 -2q-3 7 -11 2Z" fill="${tones[i % tones.length]}" stroke-width="0.7"/>`;
  }).join('')}`;

/** A chest that is shut, with a lock of that colour. */
const chest = (lock: string) =>
  `<path d="M4 28H76V60H4Z" fill="#9A6236"/><path d="M4 29Q5 7 19 5H61Q75 7 76 29Z" fill="#B0743F"/><path d="M15 6V60M65 6V60M4 29H76" stroke="#5E3A20" stroke-width="5" fill="none"/><path d="M34 23H46V38H34Z" fill="${lock}"/><path d="M40 28v5" stroke-width="2.4"/>`;

/** Hundreds of birds, far away: many close together where the flock bends. */
const flock = () => {
  // The number is fixed, so the flock does not hang on chance from outside. Each bird takes three
  // throws in a set order, one for its place along the flock and two for its distance from the
  // middle; a further throw in between would move the birds after it.
  const random = dice(11);
  return times(440, () => {
    // Stretches a throw from 0..1 to -1..1, from the left end of the flock to the right, with 0 in
    // the middle.
    const along = random() * 2 - 1;
    // Two throws added and less 1 lie around 0 far more often than near -1 or 1, which makes the
    // flock dense at its core and thin at its rim. The factor is how far it may spread: 16 + 48 =
    // 64 in the middle, where the cosine is 1, and only about 16.2 at the ends, where the cosine
    // of 1.5 is near 0.07. The square applies to the cosine alone, and keeps the spread from
    // falling below 16.
    const across = (random() + random() - 1) * (16 + 48 * Math.cos(along * 1.5) ** 2);
    // The sine bends the core line into an S: halfway to the right it lies about 40 lower than the
    // middle, at 122. With 186 to each side x stays between 14 and 386, and a bird 6.8 wide still
    // fits into the 400 of the drawing.
    const [x, y] = [200 + along * 186, 82 + Math.sin(along * 3) * 40 + across];
    // Each bird begins with its own absolute M and goes on in relative curves, so all 440 can
    // follow one another in the d of a single path. One decimal is enough at this size and keeps
    // the string short.
    return `M${x.toFixed(1)} ${y.toFixed(1)}q2.2 -2.6 3.4 0q1.4 -2.6 3.4 -0.6`;
  });
};

/**
 * The order counts, since propFor stops at the first pattern that fits. The spread tables are
 * tried before the entries written here, and among these a special thing has to stand before the
 * general one: 'empty safe' would also fit the safe, and 'treasure chest' the chest, so emptysafe
 * and treasure come first. A key that is used twice keeps its earlier place but takes the later
 * entry, so the earlier prop is lost without a word. Drawings must bring everything they need, as
 * callers get the string as it stands here.
 */
const PROPS = table<Readonly<Record<string, Prop>>>({
  ...fittings,
  ...facades,
  ...fixtures,
  ...equipment,
  ...pastimes,
  ...premises,
  ...within,
  ...relics,
  wall: {
    told: /^(?:[\w-]+ )*(?:wall|barricade|rampart)s?$/,
    wide: 1,
    high: 1.5,
    drawing: `<path d="M2 148V24H14V4H34V24H42V4H60V24H68V4H88V24H98V148Z" fill="#A09AA6"/>${bricks(5, 100, 44, '#7C7684')}<path d="M30 44v22M70 44v22M50 66v22M20 88v22M60 88v22M40 110v22M80 110v22" stroke="#7C7684"/>`,
  },
  murmuration: {
    told: /^(?:[\w-]+ )*murmuration$/,
    wide: 4,
    high: 1.7,
    drawing: `<path d="${flock()}" fill="none" stroke="#2A2632" stroke-width="1.7"/>`,
  },
  palacebalcony: {
    told: /^(?:[\w-]+ )*palacebalcony$/,
    wide: 2.6,
    high: 2.5,
    top: 0.5,
    drawing: `<path d="M2 248V14H258V248Z" fill="#D8CBB8"/><path d="M-2 16V4H262V16Z" fill="#F0E6D6"/><path d="M86 125V66A44 44 0 0 1 174 66V125Z" fill="#F6E2A8"/><path d="M86 125V66A44 44 0 0 1 98 36V125ZM174 125V66A44 44 0 0 0 162 36V125Z" fill="#A83E4A"/>${[24, 206].map(x => `<path d="M${x} 112V58A15 15 0 0 1 ${x + 30} 58V112Z" fill="#8FA4C0"/>`).join('')}<path d="M50 125H210L196 148H64Z" fill="#B8A890"/><path d="M40 117H220V129H40Z" fill="#F0E6D6"/><path d="M40 88H220V96H40Z" fill="#F0E6D6"/>${[46, 66, 86, 106, 126, 146, 166, 186, 206].map(x => `<path d="M${x} 96q7 10 0 21h8q-7 -11 0 -21Z" fill="#F8F0E2"/>`).join('')}<path d="M104 248V190A26 26 0 0 1 156 190V248Z" fill="#7A4A2E"/>${[30, 196].map(x => `<path d="M${x} 220V172h34v48Z" fill="#6E7E9A"/>`).join('')}`,
  },
  soccergoal: {
    told: /^(?:[\w-]+ )*soccergoal$/,
    wide: 2.2,
    high: 1.35,
    drawing: `<path d="M8 132V8H212V132" fill="#FFFFFF" fill-opacity="0.16" stroke="none"/>${Array.from({ length: 13 }, (_, i) => `<path d="M${14 + i * 16} 10V130" stroke="#E4ECF4" stroke-width="0.9" fill="none"/>`).join('')}${Array.from({ length: 8 }, (_, i) => `<path d="M10 ${18 + i * 15}H210" stroke="#E4ECF4" stroke-width="0.9" fill="none"/>`).join('')}<path d="M8 133V7H212V133" stroke="#1A1020" stroke-width="8" fill="none"/><path d="M8 133V7H212V133" stroke="#FFFFFF" stroke-width="5" fill="none"/>`,
  },
  toytown: {
    told: /^(?:[\w-]+ )*toytown$/,
    wide: 0.62,
    high: 0.74,
    drawing: `<path d="M1 66H61V73H1Z" fill="#5A6070" stroke-width="1"/>${[
      [3, 26, 12, '#6E86B8'],
      [16, 10, 11, '#8C7AB0'],
      [28, 20, 13, '#C08A6A'],
      [42, 4, 9, '#5E9AA8'],
      [51, 30, 9, '#A8705A'],
    ]
      .map(
        ([x, y, w, tone]) =>
          `<path d="M${x} ${y}h${w}V66h-${w}Z" fill="${tone}" stroke-width="1"/>${Array.from({ length: 14 }, (_, i) => {
            const [wx, wy] = [Number(x) + 1.6 + (i % 2) * (Number(w) / 2), Number(y) + 4 + Math.floor(i / 2) * 7.5];
            return wy < 60 ? `<rect x="${wx}" y="${wy}" width="2.6" height="3.6" fill="#FFE48A" stroke="none"/>` : '';
          }).join('')}`,
      )
      .join(
        '',
      )}<path d="M7 67q1 -4 5 -4t5 4ZM40 71q1 -4 5 -4t5 4Z" fill="#E0484E" stroke-width="0.7"/><path d="M24 71q1 -4 5 -4t5 4Z" fill="#4AA0E0" stroke-width="0.7"/>`,
  },
  waveboard: {
    told: /^(?:[\w-]+ )*wave board$/,
    wide: 1.15,
    high: 0.16,
    top: 0.62,
    drawing:
      '<path d="M2 2Q14 9 40 8T104 7Q114 9 112 11Q84 15 46 15T2 2Z" fill="#3AB8C8" stroke-width="1.4"/><path d="M16 8Q40 11 108 9.500" stroke="#FFF4D8" stroke-width="1.8" fill="none"/><path d="M94 13L103 12L99 15.500Z" fill="#F2704A" stroke-width="0.8"/>',
  },
  slopeboard: {
    told: /^(?:[\w-]+ )*slope board$/,
    wide: 1.05,
    high: 0.14,
    top: 0.62,
    drawing:
      '<path d="M2 2Q8 9 20 9H86Q97 9 103 2" fill="none" stroke="#39324A" stroke-width="5"/><path d="M2 2Q8 9 20 9H86Q97 9 103 2" fill="none" stroke="#E2566C" stroke-width="3"/>',
  },
  narrowboat: {
    told: /^(?:[\w-]+ )*(?:narrow ?boat|canal ?boat)$/,
    wide: 3.3,
    high: 0.86,
    top: 0.16,
    drawing: `<path d="M78 40V14Q79 8 86 8H262Q270 8 276 16L292 40Z" fill="#2E6A54"/><path d="M72 8H272" stroke="#E8C45A" stroke-width="5" fill="none"/><path d="M88 15H168V34H88Z" fill="#B8383E" stroke="#E8C45A" stroke-width="1.6"/>${[188, 214, 240].map(x => `<circle cx="${x}" cy="25" r="8" fill="#BFE4F2" stroke="#E8C45A" stroke-width="2"/>`).join('')}<path d="M96 8V1H104V8Z" fill="#39324A"/><path d="M4 40H300Q318 38 327 28Q322 70 300 82H24Q8 74 4 40Z" fill="#2A3E5C"/><path d="M5 46H318" stroke="#B8383E" stroke-width="6" fill="none"/><path d="M10 40L24 22L42 20" fill="none" stroke="#E8C45A" stroke-width="4"/>`,
  },
  pebble: {
    told: /^(?:[\w-]+ )*pebbles?$/,
    wide: 0.12,
    high: 0.08,
    drawing: '<path d="M1.500 5Q2 1 6 1T10.500 4Q10 7 6 7T1.500 5Z" fill="#8A8E98" stroke-width="0.8"/>',
  },
  ringbox: {
    told: /^(?:[\w-]+ )*ring ?box$/,
    wide: 0.2,
    high: 0.18,
    drawing:
      '<path d="M2 9H18V16H2Z" fill="#A02A3E" stroke-width="1.2"/><path d="M2 8L4 1H20L18 8Z" fill="#C84A5C" stroke-width="1.2"/><path d="M5 9Q10 5 15 9Z" fill="#FFF4E4" stroke="none"/>',
  },
  peel: {
    told: /^(?:[\w-]+ )*(?:bananapeel|peel)s?$/,
    wide: 0.3,
    high: 0.12,
    drawing:
      '<path d="M15 2Q8 1 2 10Q10 9 13 7Q12 10 14 11.500Q17 10 17 7Q21 9 28 10Q22 1 15 2Z" fill="#F6D84A" stroke-width="0.9"/>',
  },
  fly: {
    told: /^(?:[\w-]+ )*(?:fly|housefly|mosquito|gnat)$/,
    wide: 0.17,
    high: 0.13,
    drawing:
      '<ellipse cx="5" cy="4" rx="4.400" ry="2.600" fill="#E4F2FA" stroke-width="0.7"/><ellipse cx="12" cy="4" rx="4.400" ry="2.600" fill="#E4F2FA" stroke-width="0.7"/><ellipse cx="8.500" cy="8" rx="5" ry="3.400" fill="#2C2A38" stroke-width="0.7"/><circle cx="13" cy="7.200" r="1.600" fill="#D8483A" stroke="none"/>',
  },
  housewall: {
    told: /^(?:[\w-]+ )*housewall$/,
    wide: 2.4,
    high: 2.05,
    drawing: `<path d="M14 44H226V203H14Z" fill="#E8C9A0"/><path d="M2 46L30 4H210L238 46Z" fill="#B4523E"/>${[0, 1, 2, 3, 4, 5].map(i => `<path d="M${24 + ((i * 67) % 170)} ${64 + i * 22}h18" stroke="#C8A278"/>`).join('')}<path d="M182 203V128H214V203Z" fill="#7A4A2E"/><circle cx="207" cy="168" r="2.500" fill="#F2D06A" stroke="none"/><path d="M98 104H142V146H98Z" fill="#2C2434"/><path d="M14 196H226V204H14Z" fill="#A8866A"/>`,
  },
  moonball: {
    told: /^(?:[\w-]+ )*moonball$/,
    wide: 2.4,
    high: 2.4,
    drawing:
      '<circle cx="120" cy="120" r="116" fill="#EEF0F6" stroke="#9AA2B8" stroke-width="4"/><circle cx="78" cy="84" r="26" fill="#D2D7E4" stroke="none"/><circle cx="156" cy="62" r="15" fill="#D8DCE8" stroke="none"/><circle cx="168" cy="142" r="32" fill="#CED4E2" stroke="none"/><circle cx="92" cy="172" r="18" fill="#D8DCE8" stroke="none"/>',
  },
  pearl: {
    told: /^(?:[\w-]+ )*pearls?$/,
    wide: 0.16,
    high: 0.16,
    drawing:
      '<circle cx="8" cy="8" r="6.500" fill="#F6EEF4" stroke="#A89AB4" stroke-width="0.9"/><circle cx="6" cy="6" r="2" fill="#FFFFFF" stroke="none"/>',
  },
  button: {
    told: /^(?:[\w-]+ )*buttons?$/,
    wide: 0.4,
    high: 0.62,
    top: 0.95,
    drawing:
      '<path d="M13 24H27L31 60H9Z" fill="#6A7688"/><path d="M5 15H35V25H5Z" fill="#C8CED8"/><path d="M10 15Q11 4 20 4T30 15Z" fill="#D83A3A"/>',
  },
  beanstalk: {
    told: /^(?:[\w-]+ )*beanstalks?$/,
    wide: 1.2,
    high: 3.2,
    top: 0.9,
    drawing: `<path d="M52 318C20 260 96 220 60 160S88 70 60 4" stroke="#4A8A3C" stroke-width="15" fill="none"/><path d="M52 318C20 260 96 220 60 160S88 70 60 4" stroke="#7CC05E" stroke-width="9" fill="none"/>${[30, 70, 112, 150, 196, 240, 280].map((y, i) => `<path d="M${i % 2 ? 62 : 56} ${y}q${i % 2 ? 34 : -34} -26 ${i % 2 ? 50 : -50} 4q${i % 2 ? -26 : 26} 14 ${i % 2 ? -50 : 50} -4Z" fill="#6CB450"/>`).join('')}`,
  },
  shirtbutton: {
    told: /^(?:[\w-]+ )*shirtbuttons?$/,
    wide: 0.12,
    high: 0.12,
    drawing:
      '<circle cx="6" cy="6" r="5" fill="#D83A3A" stroke-width="0.7"/><path d="M4.200 4.200h.1M7.800 4.200h.1M4.200 7.800h.1M7.800 7.800h.1" stroke="#5A1420" stroke-width="1.3" stroke-linecap="round"/>',
  },
  litmatch: {
    told: /^(?:[\w-]+ )*litmatch$/,
    wide: 0.1,
    high: 0.22,
    drawing:
      '<g transform="scale(.6)"><path d="M6.800 14H9.200V35H6.800Z" fill="#E8C48A" stroke-width="0.7"/><path d="M8 1C12 7 13.500 10 13 13Q12 18 8 18T3 13C2.500 10 5 7 8 1Z" fill="#F8A43A" stroke="#D8682A" stroke-width="0.7"/><path d="M8 8Q11 12 10 15Q8 17 6 15Q5 12 8 8Z" fill="#FFF2B0" stroke="none"/></g>',
  },
  ribbon: {
    told: /^(?:[\w-]+ )*ribbons?$/,
    wide: 0.17,
    high: 0.19,
    drawing:
      '<g transform="scale(.56)"><path d="M14 12L7 32L12 29L15 33L16 13L20 32L23 28L28 30L17 11Z" fill="#C83A52" stroke-width="0.8"/><path d="M15 10Q4 0 2 7T15 11Q26 17 28 8T15 10Z" fill="#E2566C" stroke-width="0.9"/><circle cx="15" cy="10.500" r="2.600" fill="#A82A42" stroke-width="0.7"/></g>',
  },
  sheetline: {
    told: /^(?:[\w-]+ )*sheetline$/,
    wide: 1.7,
    high: 1.15,
    drawing:
      '<g transform="scale(.65)"><path d="M10 8V174M250 8V174" stroke="#8A6242" stroke-width="7" fill="none"/><path d="M10 14Q130 34 250 14" stroke="#6A6470" stroke-width="2" fill="none"/><path d="M28 17Q70 25 112 25Q108 70 115 122Q70 130 30 118Q34 70 28 17Z" fill="#FBF8F2"/><path d="M136 25Q180 24 228 17Q224 66 232 116Q184 130 138 122Q144 70 136 25Z" fill="#F2EEF6"/><path d="M56 24Q62 70 56 118M86 26Q80 74 88 122M166 26Q172 74 165 120M198 23Q192 70 200 118" stroke="#D2CCD8" stroke-width="2" fill="none"/></g>',
  },
  photo: {
    told: /^(?:[\w-]+ )*(?:photograph|photo)s?$/,
    wide: 0.17,
    high: 0.15,
    drawing:
      '<path d="M1.5 1.5H15.5V13.5H1.5Z" fill="#FFFFFF" stroke-width="1"/><path d="M3 3H14V11H3Z" fill="#9CB8C8" stroke="none"/><circle cx="8.5" cy="6" r="1.8" fill="#E8C0A0" stroke="none"/><path d="M5 11Q8.5 6.500 12 11Z" fill="#5A4A6A" stroke="none"/>',
  },
  painting: {
    told: /^(?:[\w-]+ )*(?:painting|picture)s?$/,
    wide: 0.5,
    high: 0.42,
    drawing:
      '<path d="M3 3H47V39H3Z" fill="#C8963C"/><path d="M8 8H42V34H8Z" fill="#9CC8E8"/><path d="M8 28Q18 18 27 25T42 22V34H8Z" fill="#5E9A5A" stroke="none"/><circle cx="33" cy="15" r="4" fill="#FFE28A" stroke="none"/>',
  },
  treasure: {
    told: /^(?:[\w-]+ )*treasure ?chest$/,
    wide: 0.8,
    high: 0.62,
    top: 0.9,
    drawing: chest('#F2C84A'),
  },
  chest: {
    told: /^(?:[\w-]+ )*(?:chest|trunk|footlocker)$/,
    wide: 0.8,
    high: 0.62,
    top: 0.9,
    drawing: chest('#8A94A4'),
  },
  hoop: {
    told: /^(?:[\w-]+ )*hoops?$/,
    wide: 1.1,
    high: 1.6,
    drawing:
      '<path d="M55 110V152M32 156H78" stroke="#6A7688" stroke-width="6"/><circle cx="55" cy="56" r="48" fill="none" stroke="#C83A3A" stroke-width="9"/><circle cx="55" cy="56" r="48" fill="none" stroke="#F2D06A" stroke-width="4"/>',
  },
  post: {
    told: /^(?:[\w-]+ )*(?:post|pole|stake)s?$/,
    wide: 0.22,
    high: 1.2,
    drawing: '<path d="M5 4H17V118H5Z" fill="#8A5632"/><path d="M9 10V110M13 20V90" stroke="#6E4226" fill="none"/>',
  },
  closedbook: {
    told: /^(?:[\w-]+ )*closed book$/,
    wide: 0.42,
    high: 0.16,
    drawing:
      '<path d="M2 2H38V14H2Z" fill="#7A3A2E"/><path d="M6 5H40V11H6Z" fill="#F4ECD8" stroke-width="1.2"/><path d="M2 2V14" stroke="#F2C84A" stroke-width="3"/>',
  },
  beehive: {
    told: /^(?:[\w-]+ )*(?:beehive|hive)$/,
    wide: 0.6,
    high: 0.72,
    drawing:
      '<path d="M30 3Q10 8 9 22Q3 30 6 40Q2 52 9 62H51Q58 52 54 40Q57 30 51 22Q50 8 30 3Z" fill="#E8B04A"/><path d="M9 22H51M6 40H54M9 62V70M51 62V70" stroke="#9A6A24" fill="none"/><circle cx="30" cy="51" r="6" fill="#3A2414"/>',
  },
  cavemouth: {
    told: /^(?:[\w-]+ )*cavemouth$/,
    wide: 3.2,
    high: 2.1,
    drawing:
      '<path d="M4 208Q10 120 52 84T128 22Q176 2 214 34T286 110Q314 150 316 208Z" fill="#8E8078"/><path d="M84 208Q78 96 160 84T238 208Z" fill="#17121E"/><path d="M40 130l26 -20M230 60l26 28M276 150l20 26M120 44l34 -12M52 176l18 8" stroke="#655A56" fill="none"/><path d="M2 208Q20 194 38 206T72 204M250 206Q270 192 290 206T318 206" fill="#6FA552" stroke="#4A7A3C"/>',
  },
  hole: {
    told: /^(?:[\w-]+ )*(?:hole|pit|manhole|trapdoor|trench|foxhole|ditch|crater)$/,
    wide: 1.1,
    high: 0.2,
    drawing:
      '<ellipse cx="55" cy="11" rx="52" ry="8" fill="#7A6250"/><ellipse cx="55" cy="11" rx="43" ry="5.5" fill="#120E16"/>',
  },
  drawer: {
    told: /^(?:[\w-]+ )*(?:drawers?|dresser|nightstand|cupboard|cabinet)$/,
    wide: 0.53,
    high: 0.54,
    top: 0.97,
    drawing:
      '<g transform="scale(.75)"><path d="M2 4H68V12H2Z" fill="#C08A54"/><path d="M5 12H65V66H5Z" fill="#A86C3C"/><path d="M10 17H60V36H10ZM10 42H60V61H10Z" fill="#C08A54"/><circle cx="35" cy="26" r="3" fill="#F2D06A"/><circle cx="35" cy="51" r="3" fill="#F2D06A"/><path d="M8 66V71M62 66V71" stroke-width="4"/></g>',
  },
  net: {
    told: /^(?:[\w-]+ )*nets?$/,
    wide: 0.62,
    high: 0.6,
    drawing: `<path d="M31 2Q12 14 6 34T14 57Q31 61 48 57T56 34T31 2Z" fill="#C8B078" fill-opacity="0.35" stroke="#7A5E34"/>${[0, 1, 2, 3, 4].map(i => `<path d="M${10 + i * 10} ${i % 4 ? 12 : 22}L${i * 8 + 14} 57M${7 + i} ${18 + i * 9}H${55 - i}" stroke="#7A5E34" fill="none" stroke-width="1.6"/>`).join('')}<path d="M18 50q8 -9 17 0l6 -4v8l-6 -4q-9 8 -17 0Z" fill="#8CB4D8" stroke-width="1"/>`,
  },
  leafpile: {
    told: /^(?:[\w-]+ )*leafpile$/,
    wide: 1.5,
    high: 0.5,
    top: 0.1,
    drawing: pile(['#D8742E', '#E8A03A', '#B84A2A', '#F2C25A'], '#C8642A'),
  },
  haypile: {
    told: /^(?:[\w-]+ )*(?:haypile|haystack)$/,
    wide: 1.5,
    high: 0.62,
    top: 0.3,
    drawing: pile(['#E8C05A', '#F2D888', '#D8A83E'], '#DDB24C'),
  },
  snowpile: {
    told: /^(?:[\w-]+ )*(?:snowpile|snowdrift)$/,
    wide: 1.5,
    high: 0.45,
    top: 0.1,
    drawing: '<path d="M2 44Q20 8 58 12T118 10T148 44Z" fill="#F2F7FF" stroke="#8A9AB8"/>',
  },
  lever: {
    told: /^(?:[\w-]+ )*(?:lever|switch|handle)$/,
    wide: 0.4,
    high: 0.75,
    drawing:
      '<path d="M6 50H34V74H6Z" fill="#6A7688"/><path d="M18 54L26 8" stroke="#39414F" stroke-width="5"/><circle cx="27" cy="7" r="5" fill="#C83A3A"/>',
  },
  footprint: {
    told: /^(?:[\w-]+ )*(?:footprint|track|trace|clue)s?$/,
    wide: 0.34,
    high: 0.12,
    drawing:
      '<path d="M3 8Q4 3 11 4T20 8Q14 11 9 10T3 8ZM23 7Q25 4 30 6T30 10Q24 11 23 7Z" fill="#5A4636" stroke-width="0.8"/>',
  },
  bamboo: {
    told: /^(?:[\w-]+ )*bamboo(?: shoots?| sticks?)?$/,
    wide: 0.16,
    high: 0.5,
    drawing:
      '<path d="M6 2H11V48H6Z" fill="#7CB85E" stroke-width="1.2"/><path d="M5 17H12M5 33H12" stroke="#4A7A3C" stroke-width="1.6"/><path d="M11 14Q15 8 16 4Q10 6 11 14Z" fill="#8CCB6A" stroke-width="0.8"/>',
  },
  pan: {
    told: /^(?:[\w-]+ )*pan$/,
    wide: 0.42,
    high: 0.16,
    drawing:
      '<path d="M2 3H28L25 14H5Z" fill="#3A4250" stroke-width="1.4"/><path d="M27 5L41 2V5L28 8Z" fill="#8A5632" stroke-width="1.2"/>',
  },
  snowball: {
    told: /^(?:[\w-]+ )*snow ?balls?$/,
    wide: 0.13,
    high: 0.13,
    drawing:
      '<circle cx="6.5" cy="6.5" r="5.3" fill="#F6FAFF" stroke="#8A9AB8" stroke-width="0.8"/><path d="M3 8a5 5 0 0 0 6 2" stroke="#B8C8E0" fill="none" stroke-width="1.4"/>',
  },
  emptysafe: {
    told: /^(?:[\w-]+ )*(?:empty|open) (?:[\w-]+ )?safe$/,
    wide: 1.15,
    high: 0.85,
    drawing: `<path d="M4 4H74V80H4Z" fill="#6A7688"/><path d="M13 13H65V71H13Z" fill="#161A24"/><path d="M13 42H65" stroke="#8A94A4" stroke-width="3"/><path d="M13 71L22 62H56L65 71M22 62V13M56 62V13" fill="none" stroke="#39414F"/><path d="M74 6L108 12V82L74 78Z" fill="#8793A6"/><circle cx="92" cy="44" r="8" fill="#C8CED8"/><path d="M92 34V54M83 44H101" stroke="#4A5464"/>`,
  },
  safe: {
    told: /^(?:[\w-]+ )*(?:safe|strongbox|vault door)$/,
    wide: 0.78,
    high: 0.85,
    drawing: `<path d="M4 4H74V80H4Z" fill="#6A7688"/><path d="M13 13H65V71H13Z" fill="#8793A6"/><circle cx="39" cy="42" r="13" fill="#C8CED8"/><path d="M39 26V58M23 42H55" stroke="#4A5464" stroke-width="4"/>`,
  },
  iceberg: {
    told: /^(?:[\w-]+ )*icebergs?$/,
    wide: 2.4,
    high: 1.9,
    drawing:
      '<path d="M4 188L30 120L62 96L84 40L110 58L138 8L168 70L196 88L216 140L236 188Z" fill="#E6F4FF" stroke="#6A9CC0"/><path d="M84 40L96 110L70 188M138 8L132 90L160 188M196 88L186 140L200 188" fill="none" stroke="#A8D0EC"/>',
  },
  icewall: {
    told: /^(?:[\w-]+ )?ice$/,
    wide: 0.9,
    high: 1.6,
    drawing:
      '<path d="M4 158L10 60L22 74L30 18L44 50L54 2L64 44L74 24L80 70L88 52L88 158Z" fill="#BFEAFF"/><path d="M30 18L36 158M54 2L52 158M74 24L70 158M10 60L18 158" stroke="#FFFFFF" fill="none"/>',
  },
});

/**
 * Asks for a name as propFor gives it, not for words: 'leafpile' is one, 'old leafpile' is not.
 * 'writing' has to be named apart because no entry of the table stands for it.
 */
export const isProp = (name: string) => name in PROPS || name === 'writing';

/**
 * What is needed to make room for a prop before it is drawn. The name is the way back to its
 * drawing, so it has to be handed on to pieceOf unchanged, together with the words.
 */
type PropSize = { name: string } & Pick<Prop, 'wide' | 'high' | 'top' | 'isBackdrop'>;

/** The prop that these words mean, and how large it is. */
export function propFor(words: string): PropSize | undefined {
  // Writings come before the table: words that are taken here are never tested against any
  // pattern, even if one of them would fit as well.
  const writing = writingFor(words);
  if (writing) return writing;
  // Goes through the entries one after another and takes the first that fits, not the best. 'old
  // empty safe' fits both safes; the open one stands earlier and wins, with a width of 1.15, where
  // 'old safe' gets the shut one with 0.78. A new pattern with a common last word can therefore
  // take words away from every entry below it.
  const found = Object.entries(PROPS).find(([, { told }]) => told.test(words));
  // Not a failure but an answer: no prop is meant by these words, and the caller has to be ready
  // for it.
  if (!found) return undefined;
  const [name, { wide, high, top, isBackdrop }] = found;
  // A new object, so that changing it leaves the table as it was. The backdrop mark is there only
  // when it is set, because spreading undefined adds no key; the standing height, by contrast, is
  // always a key and is undefined for props without one. For the hoop this gives its name, 1.1,
  // 1.6 and an undefined top.
  return { name, wide, high, top, ...(isBackdrop && { isBackdrop }) };
}

/** A prop as it is drawn, in hundredths of a grown person; of something written, with its letters. */
export function pieceOf(name: string, told: string): Pick<Prop, 'wide' | 'high' | 'drawing'> | undefined {
  // Here told is the words themselves, not a pattern, and it matters only for writings, whose
  // drawing depends on them; for other props the name is enough. An unknown name finds no entry
  // and gives undefined. What comes back from the table is the entry itself and not a copy, so it
  // must not be changed: every later drawing of that prop would change with it. The type promises
  // only size and drawing, and for the panes of the facades that drawing is empty, since their
  // paths are kept under lights.
  return name === 'writing' ? writingPiece(told) : PROPS[name];
}
