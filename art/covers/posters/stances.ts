/*
 * Holds the resting stance of each cast member and puts it together on request. Small builders
 * turn short calls into stance objects, the tables key those by face name, and stanceOf joins what
 * somebody does with how they carry themselves. Two-part values run far side first throughout, the
 * far side being the one away from the light. The drawings are strings built once, when the module
 * loads, and they already read faces and belongings at that point, so both have to be ready before
 * this module runs.
 */
import { type FaceName, faces } from '../../heads/faces';
import { bedAt, duckAt } from '../../heads/people';
import type { Look } from '../../heads/visage/look';
import { belongings } from '../keepsakes/belongings';
import { inHand } from '../keepsakes/keeping';
import type { ActName } from './acts';
import type { ClothName } from './cloths';
import type { PoseName } from './forearms';
import type { ArmName } from './sleeves';

/** How somebody of the cast stands beside the chat: at rest, with nothing that isn't true at any moment of their story. */
export interface Stance {
  /** Beside others of the same build. */
  tall?: number;
  /** What the arms do, the one away from the light first. */
  arms?: readonly [ArmName, ArmName];
  /** What a hand does that is raised: the one away from the light first. */
  acts?: readonly (ActName | undefined)[];
  /** How much farther shoulders reach than those of most people, and how much lower they hang. */
  shoulders?: readonly [wider: number, lower: number];
  /** Degrees by which all of somebody leans back, and the head towards its far side. */
  lean?: number;
  /**
   * In degrees like lean, and set by stanceOf, so a value written into the stances table would be
   * overwritten. The carriages below stay between -6 and 10, which gives a feeling for what still
   * looks natural.
   */
  tilt?: number;
  /** What they do before the chest. */
  pose?: PoseName;
  /** What is in the hand before the chest, around its grip. */
  holds?: string;
  /** It lies between thumb and fingers, or hangs from them. */
  isFlat?: boolean;
  /**
   * Goes with something in holds and says nothing without it. The table sets it for things such as
   * keys, a lantern or a pocket watch, and no entry combines it with isFlat, since a thing is
   * either gripped flat or left dangling.
   */
  isHung?: boolean;
  /** Round the neck on a string, and what colour a strap across the chest has. */
  pendant?: string;
  /**
   * This is a colour, while pendant above is a whole drawing. Both are plain strings, so the
   * compiler does not notice when they are swapped. No entry in the table has both at once.
   */
  strap?: string;
  /** What sits or grows on the shoulder that is away from the light. */
  perched?: string;
  /** What a head has where nothing covers it, around 0, 0 on its crown. */
  atop?: string;
  /** What is printed on their clothes. */
  printed?: string;
  /** Where their portrait shows the back. */
  cloth?: readonly ClothName[];
  /**
   * Partial, so an entry names only the features that differ in the portrait. The two entries that
   * use it set nothing but turn, one to -24 and one to 44, and leave the remaining features of the
   * face to whoever combines the two.
   */
  look?: Partial<Look>;
}

/**
 * The pose is fixed here and the type of more leaves out pose and holds, so a call cannot quietly
 * replace either. Arms may still be given, and they matter: in sleeves.ts carrying bends only the
 * near arm, and the far one keeps the position the stance names, or hangs when it names none.
 */
const carry = (holds: string, more: Omit<Stance, 'pose' | 'holds'> = {}): Stance => ({ pose: 'carry', holds, ...more });
/**
 * For books and clipboards, which are held flat. The drawing is moved 34 to the left inside a
 * group of its own, so the shared string in belongings stays as it is and can be used elsewhere
 * without the shift. Height is a plain second argument because it is the one thing these entries
 * vary; when it is left out, tall is present but undefined, which a default in destructuring
 * treats like a missing value.
 */
const leaf = (holds: string, tall?: number) =>
  carry(`<g transform="translate(-34 0)">${holds}</g>`, { isFlat: true, tall });
/**
 * For arms that rest without a gesture. The far arm comes first, so a call with hip and hang puts
 * the hip on the side away from the light; swapping the two mirrors the stance instead of failing.
 * Details such as a strap or a pendant go into more, which cannot name arms again.
 */
const hands = (far: ArmName, near: ArmName, more: Omit<Stance, 'arms'> = {}): Stance => ({
  arms: [far, near],
  ...more,
});

/** One hand does something, and the other arm rests. */
const one = (act: ActName, far: ArmName = 'hang', more: Omit<Stance, 'arms' | 'acts'> = {}): Stance => ({
  arms: [far, 'hang'],
  acts: [undefined, act],
  ...more,
});
/**
 * Both hands act, the far one first. Unlike the builder above it sets no arms, because a gesture
 * decides the position of its own arm: in createPortraitArms a raised one takes the arm away and
 * another bends it. Arms may still be passed in more, but they would show only where a gesture is
 * missing, and here neither is.
 */
const two = (far: ActName, near: ActName, more: Omit<Stance, 'acts'> = {}): Stance => ({ acts: [far, near], ...more });

/** The horns of a dragon grow out of these. */
const bumps = `<path d="M14 -14C24 -38 42 -42 58 -34C74 -24 82 -6 92 24L40 20ZM-72 6C-66 -20 -46 -38 -24 -34C-8 -30 0 -20 6 -10L-36 30Z" fill="${faces['used-dragon/brisket'].skin}"/>`;

/** What grows where an arm was, on what is left of it. */
const bed = `<path d="M-96 118H-64L64 214L40 240Z" fill="#54687A"/><path d="M-76 118H-64L64 214L56 222Z" fill="#FDF6EC"/><circle cx="48" cy="224" r="26" fill="#54687A"/><circle cx="48" cy="224" r="11" fill="#FDF6EC"/><g transform="translate(-34 0)">${inHand('sunflower', 220, [0.5, 0.9])}${bedAt(-20, 10, 0.6)}<path d="M-92 12H46L34 124H-76Z" fill="#54687A"/><path d="M-98 6H52V34H-98Z" fill="#FDF6EC"/></g>`;

/** There are eleven of them, but one sees no more than these. */
const ducks = [
  duckAt(400, 1290, 1.2),
  duckAt(590, 1290, 1.2),
  duckAt(490, 1400, 1.2),
  duckAt(390, 1510, 1.2),
  duckAt(590, 1500, 1.2),
].join('');

/**
 * Partial, so a face without an entry is allowed and stanceOf still answers for it, while a key
 * that is no face name does not compile. Pick the builder by what the hands do: one for a single
 * gesture, two for both, hands for resting arms, carry or leaf for something held, and a bare
 * object for a pose that takes both arms. Heights run from 0.62 to 1.12 and are left out for
 * somebody of ordinary build. Shoulders, lean and tilt belong in the carriages table instead.
 */
export const stances: Partial<Record<FaceName, Stance>> = {
  'hollin-moor/ottoline': { pose: 'laced' },
  'hollin-moor/bram': hands('hip', 'hang', { strap: '#8A5A34', tall: 0.88 }),
  'hollin-moor/isaure': leaf(belongings.book('#6A3AA8'), 0.92),
  'kestrel-bridge/dax': one('rest', 'hip'),
  'kestrel-bridge/wren': one('ear', 'hip', { tall: 0.9 }),
  'kestrel-bridge/heron': hands('back', 'back', { tall: 1.04 }),
  'wrong-window/theo': one('lapel', 'hang', { strap: '#3A4A6A' }),
  'wrong-window/abara': carry(belongings.keys, { isHung: true, tall: 0.96 }),
  'second-violin/julian': carry(inHand('violin', 330, [0.5, 0.14]), { isHung: true }),
  'second-violin/petra': { pose: 'folded' },
  'borrowed-winters/caelan': two('hold', 'rest', { tall: 0.95 }),
  'borrowed-winters/sorrel': one('chin', 'hang', { tall: 0.92 }),
  'borrowed-winters/ysolt': carry(inHand('handfan', 170, [0.5, 0.95], { turn: -24 })),
  'thorn-ambassador/ashkir': one('palm'),
  'thorn-ambassador/nettle': { pose: 'folded', tall: 0.62 },
  'orrin-deep/ilse': carry(inHand('lantern', 210, [0.5, 0.04]), { isHung: true }),
  'orrin-deep/pym': carry(belongings.ladle),
  'orrin-deep/kestin': one('ear'),
  'used-dragon/grimsby': one('palm', 'hip', { tall: 0.92 }),
  'used-dragon/brisket': { pose: 'laced', tall: 1.02, atop: bumps },
  'villain-probation/malgrath': { pose: 'folded', tall: 0.98, printed: ducks },
  'villain-probation/dottie': hands('hip', 'hip', { tall: 0.86 }),
  'villain-probation/finch': carry(inHand('jar', 150, [0.9, 0.6]), { tall: 0.92 }),
  'map-draws-back/zahra': hands('hip', 'hip'),
  'map-draws-back/tobias': one('belly', 'hang', { strap: '#8A5A34' }),
  'last-season/vivian': one('heart'),
  'last-season/cassius': two('hold', 'bite'),
  'last-season/june': { pose: 'folded', tall: 0.92 },
  'tideglass/noor': one('chin', 'hang', { pendant: belongings.badge }),
  'tideglass/ruiz': { pose: 'folded' },
  'tideglass/ansel': one('palm', 'back', { tall: 0.9 }),
  'quiet-between/juno': { pose: 'laced', tall: 0.94 },
  'quiet-between/imre': hands('back', 'back'),
  'house-count/edith': { pose: 'laced' },
  'house-count/corin': one('hold'),
  'house-count/wick': carry(inHand('doll', 200, [0.5, 0.4])),
  'flat-nine/milo': carry(belongings.keys, { isHung: true }),
  'flat-nine/agnes': one('psst'),
  'ninth-log/maud': one('chin', 'hip', { tall: 0.9 }),
  'ninth-log/elias': { pose: 'folded', tall: 1.04 },
  'snow-line/bela': hands('back', 'back', { tall: 0.98 }),
  'snow-line/irena': one('cheek', 'hip'),
  'snow-line/finlay': { pose: 'laced' },
  'snow-line/odile': { pose: 'folded', cloth: ['scoop'] },
  'interpreter/adaeze': hands('back', 'back', { tall: 1.02 }),
  'interpreter/tomas': one('lapel'),
  'plum-third/hana': one('ear', 'hang', { tall: 0.92 }),
  'plum-third/gus': one('lapel', 'hang', { strap: '#3A4A5A' }),
  'ferrywoman/morwenna': { pose: 'folded', tall: 0.95 },
  'ferrywoman/finn': one('stop'),
  'ferrywoman/auditor': leaf(belongings.book(), 0.97),
  'quiet-fist/shan': { pose: 'joined' },
  'quiet-fist/lian': one('fist', 'hip', { cloth: ['crossed'], look: { turn: -24 } }),
  'quiet-fist/kuo': { pose: 'folded', tall: 1.04 },
  'broken-sky/ruolan': { pose: 'laced' },
  'broken-sky/qiao': { pose: 'joined' },
  'broken-sky/toad': hands('hip', 'hip', { tall: 0.64 }),
  'old-iron/magpie': hands('none', 'hip', { perched: bed }),
  'old-iron/ines': { pose: 'folded' },
  'old-iron/rook': carry(inHand('wrench', 300, [0.5, 0.8], { turn: 12 })),
  'fallow-road/bernie': hands('hip', 'hip', { pendant: inHand('whistle', 76, [0.5, 0.5]), tall: 0.94 }),
  'fallow-road/saoirse': carry(inHand('football', 150, [0.8, 0.7])),
  'fallow-road/tilly': hands('back', 'back', { tall: 1.12 }),
  'room-zero/anselm': two('hold', 'chin'),
  'room-zero/helene': leaf(belongings.clipboard),
  'saffron-clerk/farrukh': one('heart', 'hip'),
  'saffron-clerk/nasrin': one('rest', 'hang', { strap: '#6A3A5A', tall: 0.94 }),
  'saffron-clerk/matteo': { pose: 'joined', cloth: ['crossed'] },
  'velvet-knives/sabine': carry(inHand('wine', 190, [0.5, 0.7])),
  'velvet-knives/dominic': { pose: 'folded', tall: 1.03 },
  'velvet-knives/pip': hands('hip', 'hip', { tall: 0.76 }),
  'second-shadow/orsolya': one('rest', 'hip', { look: { turn: 44 } }),
  'second-shadow/tam': hands('hang', 'hip', { tall: 0.96 }),
  'second-shadow/aldric': { pose: 'joined' },
  'luciernaga/amparo': hands('hip', 'hip'),
  'luciernaga/silvestre': one('palm', 'back', { perched: inHand('dove', 130, [0.5, 0.95]), tall: 0.9 }),
  'amayadori/asagiri': hands('back', 'back'),
  'amayadori/koharu': one('stop', 'hang', { strap: '#B8686A' }),
  'lindenau/mathilda': carry(inHand('pocketwatch', 120, [0.5, 0.06]), { isHung: true }),
  'lindenau/emil': one('hair', 'hip'),
  'tamarind-house/shirin': one('rest', 'hang', { tall: 0.84 }),
  'tamarind-house/rafiq': { pose: 'folded' },
  'tamarind-house/tuli': hands('hip', 'hip', { pendant: belongings.keys }),
  'last-horse/nolwenn': one('hold', 'hang'),
  'last-horse/corentin': { pose: 'folded', perched: inHand('crab', 90, [0.5, 0.9]) },
  'last-horse/tanguy': one('lapel', 'back', { tall: 0.86 }),
  'school-of-losing/tavit': one('heart', 'hip'),
  'school-of-losing/zabel': two('palm', 'palm', { tall: 0.96 }),
  'school-of-losing/voskan': { pose: 'folded' },
  'small-sun/oru': leaf(belongings.clipboard),
  'small-sun/joss': one('chin'),
  'small-sun/vint': two('hold', 'chin', { tall: 1.03 }),
  'milk-round/dilys': hands('hang', 'hip'),
  'milk-round/pellow': carry(belongings.pint, { tall: 0.92 }),
  'milk-round/row': { pose: 'joined' },
  'seven-minutes/emeric': two('hold', 'heart'),
  'seven-minutes/perpetua': hands('hip', 'hip'),
  'seven-minutes/bodkin': one('fist', 'hip', { tall: 0.96 }),
  'upper-marl/maris': carry(belongings.baton),
  'upper-marl/rooster': one('psst', 'hip'),
  'upper-marl/essie': one('ear', 'hip', { tall: 0.94 }),
  'no-such-monday/keziah': one('hold'),
  'no-such-monday/lusk': one('warn', 'back', { tall: 0.96 }),
  'no-such-monday/brask': { pose: 'folded', tall: 1.04 },
  'four-miles/bea': carry(inHand('teapot', 190, [0.9, 0.5]), { tall: 0.92 }),
  'four-miles/ros': hands('hip', 'hip', { tall: 1.04 }),
  'four-miles/gudgeon': one('chin'),
  'storm-called-mildred/mildred': leaf(belongings.book('#2A6A8A')),
  'storm-called-mildred/augusta': one('warn', 'back', { pendant: inHand('key', 76, [0.5, 0.5]) }),
  'storm-called-mildred/norris': hands('hip', 'hip'),
};

/** How somebody carries themselves: what their shoulders do, how far they lean back, and how they hold their head. */
const carriages: Partial<Record<FaceName, readonly [wider: number, lower: number, lean: number, tilt: number]>> = {
  'kestrel-bridge/dax': [0, 0, -3, 5],
  'kestrel-bridge/wren': [-8, -20, 0, -6],
  'kestrel-bridge/heron': [-20, -14, 0, 0],
  'wrong-window/theo': [-14, -34, 0, 6],
  'wrong-window/abara': [16, 0, -2, -3],
  'second-violin/julian': [0, 0, -2, 6],
  'second-violin/petra': [0, -20, 0, 0],
  'borrowed-winters/caelan': [0, 6, 0, 5],
  'borrowed-winters/sorrel': [-10, 0, -3, -5],
  'borrowed-winters/ysolt': [-10, -20, 0, 0],
  'thorn-ambassador/ashkir': [0, 0, -3, 4],
  'thorn-ambassador/nettle': [-6, -20, 0, 4],
  'orrin-deep/ilse': [14, -10, 0, 0],
  'orrin-deep/pym': [-14, 26, 0, 5],
  'orrin-deep/kestin': [-8, -20, 0, -6],
  'used-dragon/grimsby': [0, 0, -5, 5],
  'used-dragon/brisket': [-20, 24, 0, 0],
  'villain-probation/malgrath': [16, -14, 0, 0],
  'villain-probation/finch': [-16, -28, 0, 0],
  'map-draws-back/zahra': [0, 0, -4, -4],
  'map-draws-back/tobias': [-16, 20, 3, 7],
  'last-season/vivian': [0, 0, -3, 7],
  'last-season/cassius': [-20, 20, 0, -4],
  'tideglass/noor': [0, 0, 0, 5],
  'tideglass/ruiz': [16, -14, 0, 0],
  'tideglass/ansel': [0, 0, 0, -5],
  'quiet-between/juno': [-8, 0, 0, -6],
  'house-count/edith': [-20, 24, 0, 4],
  'house-count/corin': [-20, -30, 0, -5],
  'house-count/wick': [-10, 0, 0, 10],
  'flat-nine/milo': [-10, 16, 0, 0],
  'flat-nine/agnes': [-20, 16, 0, 10],
  'ninth-log/maud': [0, 8, 0, 4],
  'snow-line/bela': [0, -20, 0, 0],
  'snow-line/irena': [0, 0, -4, 4],
  'snow-line/finlay': [-20, 20, 0, 5],
  'interpreter/adaeze': [10, -20, 0, 0],
  'interpreter/tomas': [0, 0, -3, -3],
  'plum-third/hana': [-8, 0, 0, 7],
  'plum-third/gus': [-10, 18, 0, -3],
  'ferrywoman/finn': [-8, -10, 0, 6],
  'ferrywoman/auditor': [-20, -20, 0, 0],
  'quiet-fist/shan': [0, 10, 0, 4],
  'quiet-fist/lian': [8, -14, 0, 0],
  'quiet-fist/kuo': [14, -14, 0, 0],
  'broken-sky/qiao': [0, 10, 0, 6],
  'old-iron/ines': [8, -14, 0, 0],
  'old-iron/rook': [-8, -22, 0, -4],
  'fallow-road/bernie': [0, 0, -3, -5],
  'fallow-road/saoirse': [0, 0, -4, 3],
  'fallow-road/tilly': [-16, -36, 0, 0],
  'room-zero/anselm': [-26, 30, 0, 7],
  'room-zero/helene': [0, -16, 0, 0],
  'saffron-clerk/farrukh': [0, 0, -3, 3],
  'saffron-clerk/nasrin': [0, 0, 0, 5],
  'saffron-clerk/matteo': [-10, 0, 0, 7],
  'velvet-knives/sabine': [0, 0, -3, 5],
  'velvet-knives/dominic': [0, 0, -5, -3],
  'velvet-knives/pip': [-8, -18, 0, 5],
  'second-shadow/aldric': [-30, 26, 0, 5],
  'luciernaga/amparo': [0, 0, -3, -4],
  'luciernaga/silvestre': [0, 0, -4, 4],
  'amayadori/koharu': [-6, -10, 0, -6],
  'lindenau/mathilda': [-14, 10, 0, 0],
  'lindenau/emil': [-6, -10, 0, 6],
  'tamarind-house/shirin': [-10, 16, 0, 4],
  'tamarind-house/tuli': [-6, -10, 0, -5],
  'last-horse/tanguy': [-16, 18, 0, 0],
  'school-of-losing/tavit': [0, 0, -4, -4],
  'school-of-losing/zabel': [0, 0, -3, 6],
  'school-of-losing/voskan': [10, -14, 0, 0],
  'small-sun/oru': [-12, -26, 0, 0],
  'small-sun/joss': [0, 0, -3, 7],
  'small-sun/vint': [0, 0, 3, 0],
  'milk-round/dilys': [-6, -16, 0, 4],
  'milk-round/pellow': [-10, 14, 0, 4],
  'milk-round/row': [-26, 34, 0, 8],
  'seven-minutes/emeric': [-20, -26, 0, -4],
  'seven-minutes/perpetua': [0, -10, -2, 0],
  'seven-minutes/bodkin': [0, -16, 0, 0],
  'upper-marl/maris': [-8, -10, 0, 0],
  'upper-marl/rooster': [-12, 10, 0, 5],
  'upper-marl/essie': [0, 0, 0, -6],
  'no-such-monday/lusk': [-14, -22, 0, 0],
  'four-miles/bea': [0, 8, 0, 5],
  'storm-called-mildred/mildred': [-16, -32, 0, -6],
  'storm-called-mildred/augusta': [0, -20, 0, 0],
  'storm-called-mildred/norris': [-6, -16, -4, 0],
};

/**
 * Joins the two tables for one face. Take a stance built by one with rest and hip, and a carriage
 * of 0, 0, -3, 5: the result has arms hip and hang, acts undefined and rest, shoulders 0 and 0, a
 * lean of -3 and a tilt of 5. A face that is in neither table gets an upright stance with no pose,
 * so callers need no check of their own for a missing entry.
 */
export function stanceOf(name: FaceName): Stance {
  // The four numbers are told apart by position alone, so the order in the table must match this
  // line: shoulder width, shoulder height, lean, tilt. A face without a row gets four zeros, which
  // means level shoulders and a straight head, and the result therefore holds numbers in these
  // places, never undefined.
  const [wider, lower, lean, tilt] = carriages[name] ?? [0, 0, 0, 0];
  // Spreading a missing stance adds nothing and does not throw. The carriage comes last and so
  // wins over the same fields in the stance. The outer object is new on each call, but the copy is
  // shallow: look, cloth, arms and acts are still those of the table, so changing one of them in a
  // result would change it for every later call.
  return { ...stances[name], shoulders: [wider, lower], lean, tilt };
}
