import type { PoseName } from './body';
import { type FaceName, faces } from './faces';
import { type Held, type Holding, holdingOf } from './holds';
import { keepsakes } from './keepsakes';
import type { Build, Face } from './people';

/** How somebody stands before you, with what in their hands, and how they are built beside the others. */
export interface Bearing extends Holding {
  /** Beside somebody of the same build, from some 0.85 to 1.12. */
  tall?: number;
  /** A long face is below 1, a broad one above. */
  broad?: number;
  flip?: boolean;
  /** They look at us, and not at what they hold. */
  isPosing?: boolean;
  /** Where the head turns. */
  look?: Face['look'];
}

/** `own`: as in their portrait. */
type Row = [pose: PoseName | 'own', held?: Held | '', tall?: number, broad?: number, side?: 'left'];

/** Who somebody is shows before they have said a word. */
const rows: Record<Exclude<FaceName, `creators/${string}`>, Row> = {
  'hollin-moor/ottoline': ['own', '', 1, 0.94],
  'hollin-moor/bram': ['wave', '', 0.92, 1.08],
  'hollin-moor/isaure': ['own', '', 0.95, 0.92, 'left'],
  'kestrel-bridge/dax': ['lapel', '', 1.05, 0.96],
  'kestrel-bridge/wren': ['own', '', 0.92, 1.06],
  'kestrel-bridge/heron': ['own', '', 1.1, 0.9, 'left'],
  'wrong-window/theo': ['own', '', 1.04, 0.97, 'left'],
  'wrong-window/abara': ['own', '', 1.06, 1.08],
  'second-violin/julian': ['own', '', 1.05, 0.93],
  'second-violin/petra': ['own', '', 0.96, 0.9, 'left'],
  'borrowed-winters/caelan': ['own', '', 1.07, 0.92],
  'borrowed-winters/sorrel': ['own', '', 0.93, 1.04, 'left'],
  'borrowed-winters/ysolt': ['clasp', '', 1.06, 0.9],
  'thorn-ambassador/ashkir': ['swear', '', 1.1, 0.9],
  'thorn-ambassador/nettle': ['stand', 'suitcase', 0.62, 1.12, 'left'],
  'orrin-deep/ilse': ['own', '', 1, 0.97],
  'orrin-deep/pym': ['own', '', 0.96, 1.08, 'left'],
  'orrin-deep/kestin': ['own', '', 1.08, 0.94],
  'used-dragon/grimsby': ['own', '', 0.96, 1.02, 'left'],
  'used-dragon/brisket': ['carry', 'bookstack', 1.1, 1],
  'villain-probation/malgrath': ['own', '', 1.12, 1.04],
  'villain-probation/dottie': ['own', '', 0.92, 1.1, 'left'],
  'villain-probation/finch': ['own', '', 0.98, 0.94],
  'map-draws-back/zahra': ['own', '', 1.06, 1.02],
  'map-draws-back/tobias': ['own', '', 0.98, 0.9, 'left'],
  'last-season/vivian': ['own', '', 1.06, 0.92],
  'last-season/cassius': ['own', '', 1.03, 1.06, 'left'],
  'last-season/june': ['own', '', 0.94, 1],
  'tideglass/noor': ['own', '', 0.97, 0.93],
  'tideglass/ruiz': ['own', '', 1.02, 1.08, 'left'],
  'tideglass/ansel': ['own', '', 1, 0.96],
  'quiet-between/juno': ['own', '', 0.96, 0.92],
  'quiet-between/imre': ['folded', '', 1.07, 0.92, 'left'],
  'house-count/edith': ['own', '', 0.96, 0.9],
  'house-count/corin': ['scratch', '', 1.02, 0.98, 'left'],
  'house-count/wick': ['own', '', 1, 1.04],
  'flat-nine/milo': ['own', '', 1, 0.95, 'left'],
  'flat-nine/agnes': ['stand', 'bucket', 0.97, 0.92],
  'ninth-log/maud': ['lapel', '', 0.98, 1.06],
  'ninth-log/elias': ['stand', 'lantern', 1.08, 1.05, 'left'],
  'snow-line/bela': ['own', '', 0.97, 1.06],
  'snow-line/irena': ['own', '', 1.05, 0.92, 'left'],
  'snow-line/finlay': ['own', '', 1.03, 0.92],
  'snow-line/odile': ['akimbo', '', 0.95, 0.98, 'left'],
  'interpreter/adaeze': ['clasp', '', 1.08, 0.95],
  'interpreter/tomas': ['own', '', 1, 1.03, 'left'],
  'plum-third/hana': ['own', '', 0.96, 0.98],
  'plum-third/gus': ['own', '', 1, 1.08, 'left'],
  'ferrywoman/morwenna': ['own', '', 1.06, 0.95],
  'ferrywoman/finn': ['hold', 'football', 1, 1.02],
  'ferrywoman/auditor': ['own', '', 1.1, 0.86, 'left'],
  'quiet-fist/shan': ['own', '', 0.92, 1],
  'quiet-fist/lian': ['own', '', 0.97, 0.95],
  'quiet-fist/kuo': ['guard', '', 1.08, 1.12, 'left'],
  'broken-sky/ruolan': ['own', '', 1.04, 0.9],
  'broken-sky/qiao': ['swear', '', 1, 0.96, 'left'],
  'broken-sky/toad': ['shrug', '', 0.66, 1.2],
  'old-iron/magpie': ['own', '', 1.14, 1.06, 'left'],
  'old-iron/ines': ['own', '', 1, 0.97, 'left'],
  'old-iron/rook': ['own', '', 1.06, 1.02],
  'fallow-road/bernie': ['akimbo', '', 0.97, 1.1],
  'fallow-road/saoirse': ['own', '', 1.03, 0.94, 'left'],
  'fallow-road/tilly': ['own', '', 1, 1.04],
  'room-zero/anselm': ['own', '', 1.02, 0.94],
  'room-zero/helene': ['own', '', 0.98, 0.96, 'left'],
  'saffron-clerk/farrukh': ['own', '', 1.1, 1.12],
  'saffron-clerk/nasrin': ['own', '', 0.96, 0.94, 'left'],
  'saffron-clerk/matteo': ['own', '', 1.02, 0.95],
  'velvet-knives/sabine': ['own', '', 1.03, 0.93],
  'velvet-knives/dominic': ['own', '', 1.07, 0.98, 'left'],
  'velvet-knives/pip': ['wave', '', 0.86, 1.06],
  'second-shadow/orsolya': ['own', '', 1.02, 0.92, 'left'],
  'second-shadow/tam': ['own', '', 1.04, 1.1],
  'second-shadow/aldric': ['lean', 'sword', 0.97, 0.96],
  'luciernaga/amparo': ['own', '', 0.96, 1.02],
  'luciernaga/silvestre': ['own', '', 1, 0.94, 'left'],
  'amayadori/asagiri': ['own', '', 1.02, 0.95],
  'amayadori/koharu': ['own', '', 0.92, 1.08],
  'lindenau/mathilda': ['own', '', 1.02, 0.9],
  'lindenau/emil': ['own', '', 1, 1.06, 'left'],
  'tamarind-house/shirin': ['own', '', 0.84, 1.04],
  'tamarind-house/rafiq': ['own', '', 1.05, 1.04, 'left'],
  'tamarind-house/tuli': ['hold', 'key', 1.02, 1],
  'last-horse/nolwenn': ['akimbo', '', 1.04, 0.94, 'left'],
  'last-horse/corentin': ['own', '', 1.04, 0.98],
  'last-horse/tanguy': ['own', '', 1.02, 0.9],
  'school-of-losing/tavit': ['own', '', 1.04, 0.94],
  'school-of-losing/zabel': ['own', '', 1, 0.92, 'left'],
  'school-of-losing/voskan': ['own', '', 1.06, 1.12],
  'small-sun/oru': ['own', '', 0.94, 1.1],
  'small-sun/joss': ['own', '', 1.03, 0.98, 'left'],
  'small-sun/vint': ['own', '', 1.06, 0.86],
  'milk-round/dilys': ['own', '', 1, 1],
  'milk-round/pellow': ['own', '', 1, 0.96, 'left'],
  'milk-round/row': ['own', '', 1, 1],
  'seven-minutes/emeric': ['own', '', 1.05, 0.9],
  'seven-minutes/perpetua': ['own', '', 1.05, 1.02, 'left'],
  'seven-minutes/bodkin': ['own', '', 0.98, 1.06],
  'upper-marl/maris': ['own', '', 1.02, 0.94],
  'upper-marl/rooster': ['own', '', 0.86, 1.02, 'left'],
  'upper-marl/essie': ['own', '', 0.95, 1.04],
  'no-such-monday/keziah': ['own', '', 0.98, 1.04],
  'no-such-monday/lusk': ['own', '', 1.04, 0.88, 'left'],
  'no-such-monday/brask': ['own', '', 1.12, 1.12],
  'four-miles/bea': ['own', '', 0.95, 1.12],
  'four-miles/ros': ['own', '', 1.08, 0.9, 'left'],
  'four-miles/gudgeon': ['own', '', 1.1, 1.14],
  'storm-called-mildred/mildred': ['own', '', 1.12, 0.92],
  'storm-called-mildred/augusta': ['own', '', 1, 0.94, 'left'],
  'storm-called-mildred/norris': ['own', '', 0.96, 1.06],
};

/** Whom the stories suggest to play, by story. */
const players: Record<string, Row> = {
  'borrowed-winters': ['hold', 'key', 0.97, 0.98],
  'four-miles': ['hold', 'teapot', 1, 1, 'left'],
  'hollin-moor': ['carry', 'bookstack', 0.95, 0.98],
  'last-horse': ['hold', 'horseshoe', 0.92, 0.95, 'left'],
  'milk-round': ['hold', 'pint', 1, 1],
  'no-such-monday': ['hold', 'feather', 1, 0.92, 'left'],
  'orrin-deep': ['hold', 'lantern', 0.98, 1],
  'quiet-between': ['hold', 'sprout', 1.03, 1, 'left'],
  'school-of-losing': ['swear', '', 1, 0.95],
  'seven-minutes': ['carry', 'pillow', 0.96, 1, 'left'],
  'small-sun': ['hold', 'cup', 1, 1.03],
  'storm-called-mildred': ['hold', 'letter', 1, 0.95, 'left'],
  'tamarind-house': ['hold', 'hammer', 1.03, 1],
  'upper-marl': ['carry', 'bookstack', 0.98, 0.94, 'left'],
  'villain-probation': ['hold', 'clipboard', 0.96, 1.02],
  'wrong-window': ['hold', 'letter', 1.02, 0.97, 'left'],
};

export function bearingOf(name: FaceName): Bearing {
  const row: Row = rows[name as keyof typeof rows];
  if (row?.[0] !== 'own') return bearing(row, faces[name].build);
  const { pose = 'loose', grasps, look } = keepsakes[name];
  const [, , tall, broad, side] = row;
  return { pose, grasps, look, isPosing: true, tall, broad, flip: side === 'left' };
}
export const playerBearing = (story: string) => bearing(players[story]);

function bearing([pose, thing, tall, broad, side]: Row = ['stand'], build?: Build): Bearing {
  if (pose === 'own') return { pose: 'loose' };
  return { ...(thing ? holdingOf(thing, pose, build) : { pose }), tall, broad, flip: side === 'left' };
}
