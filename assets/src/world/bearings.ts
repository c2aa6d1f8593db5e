import type { AttitudeName } from './attitudes';
import type { PoseName } from './body';
import type { FaceName } from './faces';
import { type Held, type Holding, holdingOf } from './holds';

/** How somebody stands before you, with what in their hands, and how they are built beside the others. */
export interface Bearing extends Holding {
  attitude?: AttitudeName;
  /** Beside somebody of the same build, from some 0.85 to 1.12. */
  tall?: number;
  /** A long face is below 1, a broad one above. */
  broad?: number;
  flip?: boolean;
}

type Row = [attitude: AttitudeName, tall: number, broad: number, side?: 'left'];
type Playing = [
  pose: PoseName,
  held: Held | '',
  tall: number,
  broad: number,
  side?: 'left' | '',
  attitude?: AttitudeName,
];

/**
 * They stand beside whatever the story tells of them, so they are at rest: a raised hand, or a thing that is in use,
 * would contradict the next sentence.
 */
const rows: Record<Exclude<FaceName, `creators/${string}`>, Row> = {
  'hollin-moor/ottoline': ['laced', 0.94, 0.94],
  'hollin-moor/bram': ['onePocket', 0.88, 1.08],
  'hollin-moor/isaure': ['attention', 0.9, 0.92, 'left'],
  'kestrel-bridge/dax': ['underarm', 1.08, 0.96],
  'kestrel-bridge/wren': ['pouch', 0.88, 1.06],
  'kestrel-bridge/heron': ['wrist', 1.18, 0.9, 'left'],
  'wrong-window/theo': ['elbow', 1.08, 0.97, 'left'],
  'wrong-window/abara': ['hipshot', 0.97, 1.08],
  'second-violin/julian': ['farHip', 1.08, 0.93],
  'second-violin/petra': ['relaxed', 0.95, 0.9, 'left'],
  'borrowed-winters/caelan': ['wrist', 1.1, 0.92],
  'borrowed-winters/sorrel': ['hipshot', 0.92, 1.04, 'left'],
  'borrowed-winters/ysolt': ['laced', 1.09, 0.9],
  'thorn-ambassador/ashkir': ['sleeves', 1.15, 0.9],
  'thorn-ambassador/nettle': ['relaxed', 0.62, 1.12, 'left'],
  'orrin-deep/ilse': ['propped', 1.03, 0.97],
  'orrin-deep/pym': ['farHip', 0.92, 1.08, 'left'],
  'orrin-deep/kestin': ['lanky', 1.12, 0.94],
  'used-dragon/grimsby': ['lapel', 0.94, 1.02, 'left'],
  'used-dragon/brisket': ['pigeon', 1.15, 1],
  'villain-probation/malgrath': ['folded', 1.1, 1.04],
  'villain-probation/dottie': ['hipshot', 0.82, 1.1, 'left'],
  'villain-probation/finch': ['underarm', 1, 0.94],
  'map-draws-back/zahra': ['belt', 1.06, 1.02],
  'map-draws-back/tobias': ['huddled', 1.03, 0.9, 'left'],
  'last-season/vivian': ['farHip', 1, 0.92],
  'last-season/cassius': ['pockets', 0.98, 1.06, 'left'],
  'last-season/june': ['folded', 0.91, 1],
  'tideglass/noor': ['elbow', 0.97, 0.93],
  'tideglass/ruiz': ['fists', 1, 1.08, 'left'],
  'tideglass/ansel': ['parade', 1.03, 0.96],
  'quiet-between/juno': ['wrist', 0.95, 0.92],
  'quiet-between/imre': ['parade', 1.1, 0.92, 'left'],
  'house-count/edith': ['stick', 0.91, 0.9],
  'house-count/corin': ['pockets', 1.03, 0.98, 'left'],
  'house-count/wick': ['pigeon', 0.91, 1.04],
  'flat-nine/milo': ['relaxed', 0.97, 0.95, 'left'],
  'flat-nine/agnes': ['pigeon', 0.97, 0.92],
  'ninth-log/maud': ['onePocket', 0.91, 1.06],
  'ninth-log/elias': ['laced', 1.12, 1.05, 'left'],
  'snow-line/bela': ['laced', 0.88, 1.06],
  'snow-line/irena': ['farHip', 1.04, 0.92, 'left'],
  'snow-line/finlay': ['relaxed', 0.96, 0.92],
  'snow-line/odile': ['elbow', 0.95, 0.98, 'left'],
  'interpreter/adaeze': ['underarm', 1.08, 0.95],
  'interpreter/tomas': ['lapel', 1, 1.03, 'left'],
  'plum-third/hana': ['onePocket', 0.92, 0.98],
  'plum-third/gus': ['laced', 0.94, 1.08, 'left'],
  'ferrywoman/morwenna': ['propped', 0.94, 0.95],
  'ferrywoman/finn': ['lanky', 1, 1.02],
  'ferrywoman/auditor': ['attention', 1.18, 0.86, 'left'],
  'quiet-fist/shan': ['stick', 0.85, 1],
  'quiet-fist/lian': ['farHip', 0.97, 0.95],
  'quiet-fist/kuo': ['folded', 1.04, 1.12, 'left'],
  'broken-sky/ruolan': ['sleeves', 1.04, 0.9],
  'broken-sky/qiao': ['bent', 0.97, 0.96, 'left'],
  'broken-sky/toad': ['fists', 0.66, 1.2],
  'old-iron/magpie': ['attention', 1.12, 1.06, 'left'],
  'old-iron/ines': ['belt', 1, 0.97, 'left'],
  'old-iron/rook': ['farHip', 1.18, 1.02],
  'fallow-road/bernie': ['fists', 0.91, 1.1],
  'fallow-road/saoirse': ['underarm', 1.02, 0.94, 'left'],
  'fallow-road/tilly': ['relaxed', 1, 1.04],
  'room-zero/anselm': ['laced', 1.03, 0.94],
  'room-zero/helene': ['relaxed', 1, 0.96, 'left'],
  'saffron-clerk/farrukh': ['belt', 1.0, 1.12],
  'saffron-clerk/nasrin': ['wrist', 0.94, 0.94, 'left'],
  'saffron-clerk/matteo': ['propped', 1, 0.95],
  'velvet-knives/sabine': ['hipshot', 1.04, 0.93],
  'velvet-knives/dominic': ['onePocket', 1.09, 0.98, 'left'],
  'velvet-knives/pip': ['pockets', 0.85, 1.06],
  'second-shadow/orsolya': ['wrist', 1.02, 0.92, 'left'],
  'second-shadow/tam': ['propped', 0.93, 1.1],
  'second-shadow/aldric': ['sleeves', 1, 0.96],
  'luciernaga/amparo': ['fists', 0.95, 1.02],
  'luciernaga/silvestre': ['propped', 1, 0.94, 'left'],
  'amayadori/asagiri': ['attention', 1.03, 0.95],
  'amayadori/koharu': ['pigeon', 0.97, 1.08],
  'lindenau/mathilda': ['wrist', 1, 0.9],
  'lindenau/emil': ['lanky', 1.06, 1.06, 'left'],
  'tamarind-house/shirin': ['stick', 0.79, 1.04],
  'tamarind-house/rafiq': ['folded', 1.04, 1.04, 'left'],
  'tamarind-house/tuli': ['fists', 1.15, 1],
  'last-horse/nolwenn': ['farHip', 1.06, 0.94, 'left'],
  'last-horse/corentin': ['relaxed', 1.08, 0.98],
  'last-horse/tanguy': ['propped', 0.98, 0.9],
  'school-of-losing/tavit': ['parade', 1.06, 0.94],
  'school-of-losing/zabel': ['propped', 0.97, 0.92, 'left'],
  'school-of-losing/voskan': ['napoleon', 1.06, 1.12],
  'small-sun/oru': ['pigeon', 0.92, 1.1],
  'small-sun/joss': ['pouch', 1.04, 0.98, 'left'],
  'small-sun/vint': ['lapel', 1.12, 0.86],
  'milk-round/dilys': ['relaxed', 1.06, 1],
  'milk-round/pellow': ['farHip', 0.88, 0.96, 'left'],
  'milk-round/row': ['pondering', 1, 1],
  'seven-minutes/emeric': ['sleeves', 1.08, 0.9],
  'seven-minutes/perpetua': ['fists', 0.98, 1.02, 'left'],
  'seven-minutes/bodkin': ['underarm', 0.95, 1.06],
  'upper-marl/maris': ['farHip', 1, 0.94],
  'upper-marl/rooster': ['collar', 0.92, 1.02, 'left'],
  'upper-marl/essie': ['pockets', 0.94, 1.04],
  'no-such-monday/keziah': ['stick', 0.98, 1.04],
  'no-such-monday/lusk': ['napoleon', 1.09, 0.88, 'left'],
  'no-such-monday/brask': ['laced', 1.15, 1.12],
  'four-miles/bea': ['fists', 0.85, 1.12],
  'four-miles/ros': ['relaxed', 1.15, 0.9, 'left'],
  'four-miles/gudgeon': ['parade', 1.09, 1.14],
  'storm-called-mildred/mildred': ['attention', 1.2, 0.92],
  'storm-called-mildred/augusta': ['wrist', 1, 0.94, 'left'],
  'storm-called-mildred/norris': ['fists', 1.03, 1.06],
};

/** Whom the stories suggest to play, by story. */
const players: Record<string, Playing> = {
  'borrowed-winters': ['hold', 'key', 0.97, 0.98, '', 'farHip'],
  'four-miles': ['hold', 'teapot', 1, 1, 'left', 'relaxed'],
  'hollin-moor': ['carry', 'bookstack', 0.95, 0.98, '', 'relaxed'],
  'last-horse': ['hold', 'horseshoe', 0.92, 0.95, 'left', 'propped'],
  'milk-round': ['hold', 'pint', 1, 1, '', 'lapel'],
  'no-such-monday': ['hold', 'feather', 1, 0.92, 'left', 'lapel'],
  'orrin-deep': ['hold', 'lantern', 0.98, 1, '', 'relaxed'],
  'quiet-between': ['hold', 'sprout', 1.03, 1, 'left', 'farHip'],
  'school-of-losing': ['swear', '', 1, 0.95],
  'seven-minutes': ['carry', 'pillow', 0.96, 1, 'left', 'wringing'],
  'small-sun': ['hold', 'cup', 1, 1.03, '', 'lapel'],
  'storm-called-mildred': ['hold', 'letter', 1, 0.95, 'left', 'relaxed'],
  'tamarind-house': ['hold', 'hammer', 1.03, 1, '', 'relaxed'],
  'upper-marl': ['carry', 'bookstack', 0.98, 0.94, 'left', 'relaxed'],
  'villain-probation': ['hold', 'clipboard', 0.96, 1.02, '', 'wringing'],
  'wrong-window': ['hold', 'letter', 1.02, 0.97, 'left', 'elbow'],
};

export function bearingOf(name: FaceName): Bearing {
  const [attitude, tall, broad, side]: Row = rows[name as keyof typeof rows] ?? ['relaxed', 1, 1];
  return { pose: 'stand', attitude, tall, broad, flip: side === 'left' };
}

export function playerBearing(story: string): Bearing {
  const [pose, thing, tall, broad, side, attitude]: Playing = players[story] ?? ['stand', '', 1, 1];
  return { ...(thing ? holdingOf(thing, pose) : { pose }), attitude, tall, broad, flip: side === 'left' };
}
