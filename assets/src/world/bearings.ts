import type { PoseName } from './body';
import { type FaceName, faces } from './faces';
import { type Held, type Holding, holdingOf } from './holds';
import type { Build } from './people';

/** How somebody stands before you, with what in their hands, and how they are built beside the others. */
export interface Bearing extends Holding {
  /** Beside somebody of the same build, from some 0.85 to 1.12. */
  tall?: number;
  /** A long face is below 1, a broad one above. */
  broad?: number;
  flip?: boolean;
}

type Row = [pose: PoseName, held?: Held | '', tall?: number, broad?: number, side?: 'left'];

/**
 * They stand beside whatever the story tells of them, so they are at rest: a raised hand, or a thing that is in use,
 * would contradict the next sentence.
 */
const rows: Record<Exclude<FaceName, `creators/${string}`>, Row> = {
  'hollin-moor/ottoline': ['clasp', '', 1, 0.94],
  'hollin-moor/bram': ['ease', '', 0.92, 1.08],
  'hollin-moor/isaure': ['folded', '', 0.95, 0.92, 'left'],
  'kestrel-bridge/dax': ['lapel', '', 1.05, 0.96],
  'kestrel-bridge/wren': ['ease', '', 0.92, 1.06],
  'kestrel-bridge/heron': ['stand', '', 1.1, 0.9, 'left'],
  'wrong-window/theo': ['loose', '', 1.04, 0.97, 'left'],
  'wrong-window/abara': ['clasp', '', 1.06, 1.08],
  'second-violin/julian': ['ease', '', 1.05, 0.93],
  'second-violin/petra': ['folded', '', 0.96, 0.9, 'left'],
  'borrowed-winters/caelan': ['stand', '', 1.07, 0.92],
  'borrowed-winters/sorrel': ['ease', '', 0.93, 1.04, 'left'],
  'borrowed-winters/ysolt': ['clasp', '', 1.06, 0.9],
  'thorn-ambassador/ashkir': ['folded', '', 1.1, 0.9],
  'thorn-ambassador/nettle': ['stand', 'suitcase', 0.62, 1.12, 'left'],
  'orrin-deep/ilse': ['stand', 'lantern', 1, 0.97],
  'orrin-deep/pym': ['cradle', '', 0.96, 1.08, 'left'],
  'orrin-deep/kestin': ['loose', '', 1.08, 0.94],
  'used-dragon/grimsby': ['lapel', '', 0.96, 1.02, 'left'],
  'used-dragon/brisket': ['stand', '', 1.1, 1],
  'villain-probation/malgrath': ['folded', '', 1.12, 1.04],
  'villain-probation/dottie': ['clasp', '', 0.92, 1.1, 'left'],
  'villain-probation/finch': ['loose', '', 0.98, 0.94],
  'map-draws-back/zahra': ['akimbo', '', 1.06, 1.02],
  'map-draws-back/tobias': ['cradle', '', 0.98, 0.9, 'left'],
  'last-season/vivian': ['stand', '', 1.06, 0.92],
  'last-season/cassius': ['lapel', '', 1.03, 1.06, 'left'],
  'last-season/june': ['folded', '', 0.94, 1],
  'tideglass/noor': ['clasp', '', 0.97, 0.93],
  'tideglass/ruiz': ['akimbo', '', 1.02, 1.08, 'left'],
  'tideglass/ansel': ['loose', '', 1, 0.96],
  'quiet-between/juno': ['clasp', '', 0.96, 0.92],
  'quiet-between/imre': ['folded', '', 1.07, 0.92, 'left'],
  'house-count/edith': ['clasp', '', 0.96, 0.9],
  'house-count/corin': ['ease', '', 1.02, 0.98, 'left'],
  'house-count/wick': ['stand', '', 1, 1.04],
  'flat-nine/milo': ['lapel', '', 1, 0.95, 'left'],
  'flat-nine/agnes': ['loose', '', 0.97, 0.92],
  'ninth-log/maud': ['folded', '', 0.98, 1.06],
  'ninth-log/elias': ['stand', 'lantern', 1.08, 1.05, 'left'],
  'snow-line/bela': ['stand', '', 0.97, 1.06],
  'snow-line/irena': ['ease', '', 1.05, 0.92, 'left'],
  'snow-line/finlay': ['clasp', '', 1.03, 0.92],
  'snow-line/odile': ['akimbo', '', 0.95, 0.98, 'left'],
  'interpreter/adaeze': ['clasp', '', 1.08, 0.95],
  'interpreter/tomas': ['lapel', '', 1, 1.03, 'left'],
  'plum-third/hana': ['cradle', '', 0.96, 0.98],
  'plum-third/gus': ['ease', '', 1, 1.08, 'left'],
  'ferrywoman/morwenna': ['clasp', '', 1.06, 0.95],
  'ferrywoman/finn': ['shy', '', 1, 1.02],
  'ferrywoman/auditor': ['stand', '', 1.1, 0.86, 'left'],
  'quiet-fist/shan': ['cradle', '', 0.92, 1],
  'quiet-fist/lian': ['stand', '', 0.97, 0.95],
  'quiet-fist/kuo': ['folded', '', 1.08, 1.12, 'left'],
  'broken-sky/ruolan': ['clasp', '', 1.04, 0.9],
  'broken-sky/qiao': ['lapel', '', 1, 0.96, 'left'],
  'broken-sky/toad': ['cradle', '', 0.66, 1.2],
  'old-iron/magpie': ['stand', '', 1.14, 1.06, 'left'],
  'old-iron/ines': ['clasp', '', 1, 0.97, 'left'],
  'old-iron/rook': ['akimbo', '', 1.06, 1.02],
  'fallow-road/bernie': ['akimbo', '', 0.97, 1.1],
  'fallow-road/saoirse': ['ease', '', 1.03, 0.94, 'left'],
  'fallow-road/tilly': ['loose', '', 1, 1.04],
  'room-zero/anselm': ['stand', '', 1.02, 0.94],
  'room-zero/helene': ['clasp', '', 0.98, 0.96, 'left'],
  'saffron-clerk/farrukh': ['cradle', '', 1.1, 1.12],
  'saffron-clerk/nasrin': ['clasp', '', 0.96, 0.94, 'left'],
  'saffron-clerk/matteo': ['loose', '', 1.02, 0.95],
  'velvet-knives/sabine': ['ease', '', 1.03, 0.93],
  'velvet-knives/dominic': ['lapel', '', 1.07, 0.98, 'left'],
  'velvet-knives/pip': ['loose', '', 0.86, 1.06],
  'second-shadow/orsolya': ['clasp', '', 1.02, 0.92, 'left'],
  'second-shadow/tam': ['stand', '', 1.04, 1.1],
  'second-shadow/aldric': ['lean', 'sword', 0.97, 0.96],
  'luciernaga/amparo': ['akimbo', '', 0.96, 1.02],
  'luciernaga/silvestre': ['lapel', '', 1, 0.94, 'left'],
  'amayadori/asagiri': ['stand', '', 1.02, 0.95],
  'amayadori/koharu': ['shy', '', 0.92, 1.08],
  'lindenau/mathilda': ['clasp', '', 1.02, 0.9],
  'lindenau/emil': ['loose', '', 1, 1.06, 'left'],
  'tamarind-house/shirin': ['cradle', '', 0.84, 1.04],
  'tamarind-house/rafiq': ['folded', '', 1.05, 1.04, 'left'],
  'tamarind-house/tuli': ['akimbo', '', 1.02, 1],
  'last-horse/nolwenn': ['akimbo', '', 1.04, 0.94, 'left'],
  'last-horse/corentin': ['loose', '', 1.04, 0.98],
  'last-horse/tanguy': ['lean', 'cane', 1.02, 0.9],
  'school-of-losing/tavit': ['ease', '', 1.04, 0.94],
  'school-of-losing/zabel': ['clasp', '', 1, 0.92, 'left'],
  'school-of-losing/voskan': ['folded', '', 1.06, 1.12],
  'small-sun/oru': ['shy', '', 0.94, 1.1],
  'small-sun/joss': ['loose', '', 1.03, 0.98, 'left'],
  'small-sun/vint': ['cradle', '', 1.06, 0.86],
  'milk-round/dilys': ['loose', '', 1, 1],
  'milk-round/pellow': ['clasp', '', 1, 0.96, 'left'],
  'milk-round/row': ['stand', '', 1, 1],
  'seven-minutes/emeric': ['folded', '', 1.05, 0.9],
  'seven-minutes/perpetua': ['ease', '', 1.05, 1.02, 'left'],
  'seven-minutes/bodkin': ['clasp', '', 0.98, 1.06],
  'upper-marl/maris': ['lapel', '', 1.02, 0.94],
  'upper-marl/rooster': ['stand', '', 0.86, 1.02, 'left'],
  'upper-marl/essie': ['akimbo', '', 0.95, 1.04],
  'no-such-monday/keziah': ['ease', '', 0.98, 1.04],
  'no-such-monday/lusk': ['clasp', '', 1.04, 0.88, 'left'],
  'no-such-monday/brask': ['folded', '', 1.12, 1.12],
  'four-miles/bea': ['clasp', '', 0.95, 1.12],
  'four-miles/ros': ['stand', '', 1.08, 0.9, 'left'],
  'four-miles/gudgeon': ['lapel', '', 1.1, 1.14],
  'storm-called-mildred/mildred': ['folded', '', 1.12, 0.92],
  'storm-called-mildred/augusta': ['clasp', '', 1, 0.94, 'left'],
  'storm-called-mildred/norris': ['ease', '', 0.96, 1.06],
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

export const bearingOf = (name: FaceName) => bearing(rows[name as keyof typeof rows], faces[name].build);
export const playerBearing = (story: string) => bearing(players[story]);

function bearing([pose, thing, tall, broad, side]: Row = ['stand'], build?: Build): Bearing {
  return { ...(thing ? holdingOf(thing, pose, build) : { pose }), tall, broad, flip: side === 'left' };
}
