import { heldIn, type ThingName } from '../../../server/drawing/things';
import type { PoseName } from './body';
import type { FaceName } from './faces';

/** How somebody stands before you, with what in their hands, and how they are built beside the others. */
export interface Bearing {
  pose: PoseName;
  held?: string;
  /** Beside somebody of the same build, from some 0.85 to 1.12. */
  tall?: number;
  /** A long face is below 1, a broad one above. */
  broad?: number;
  flip?: boolean;
}

const ink = 'stroke="#0A0613" stroke-linejoin="round" stroke-linecap="round"';
const stick = (long: number, colour: string, wide: number, more = '') =>
  `<path d="M0 ${-long * 0.12}V${long * 0.88}" fill="none" ${ink} stroke-width="${wide + 12}"/><path d="M0 ${-long * 0.12}V${long * 0.88}" fill="none" stroke="${colour}" stroke-width="${wide}" stroke-linecap="round"/>${more}`;
const own = {
  cane: stick(520, '#3A2A22', 13, `<circle cx="0" cy="-66" r="22" fill="#E8C25A" ${ink} stroke-width="6"/>`),
  brolly: stick(
    520,
    '#7A3A1E',
    13,
    `<path d="M-14 40C-44 130 -40 260 -10 400H10C40 260 44 130 14 40Z" fill="#E0402E" ${ink} stroke-width="7"/><path d="M-34 190C-12 204 12 204 34 190" fill="none" ${ink} stroke-width="5"/>`,
  ),
  oar: `<g transform="translate(0 -420)">${stick(1000, '#9A6A3A', 20, `<path d="M-34 -330C-40 -250 -30 -160 -12 -120H12C30 -160 40 -250 34 -330Z" fill="#B98A52" ${ink} stroke-width="7"/>`)}</g>`,
  baton: `<path d="M-10 8L70 -120" fill="none" ${ink} stroke-width="15"/><path d="M-10 8L70 -120" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round"/>`,
  pint: `<path d="M-40 96V-30C-40 -62 -18 -72 -18 -104V-120H18V-104C18 -72 40 -62 40 -30V96Q0 108 -40 96Z" fill="#FFFDF4" ${ink} stroke-width="7"/><path d="M-40 -4H40V50H-40Z" fill="#3A7AD0" ${ink} stroke-width="5"/><path d="M-25 -138H25V-112H-25Z" fill="#E0402E" ${ink} stroke-width="6"/>`,
  spanner: `<g transform="rotate(24)"><path d="M-13 -92L-13 84Q0 100 13 84L13 -92C40 -104 48 -138 34 -166L14 -140H-14L-34 -166C-48 -138 -40 -104 -13 -92Z" fill="#B8C0CC" ${ink} stroke-width="7"/><path d="M0 -70V60" stroke="#7A8496" stroke-width="6"/></g>`,
  clipboard: `<g transform="rotate(-8)"><path d="M-74 -96H74V92H-74Z" fill="#8A5A34" ${ink} stroke-width="7"/><path d="M-60 -78H60V78H-60Z" fill="#FFFDF4" ${ink} stroke-width="4"/><path d="M-30 -112H30V-82H-30Z" fill="#B8C0CC" ${ink} stroke-width="6"/><path d="M-42 -46H40M-42 -18H30M-42 10H40M-42 38H8" stroke="#5A6A8A" stroke-width="6"/></g>`,
  notebook: `<g transform="rotate(-10)"><path d="M-56 -70H56V66H-56Z" fill="#2A4A7A" ${ink} stroke-width="7"/><path d="M-44 -58H56V54H-44Z" fill="#FFFDF4" ${ink} stroke-width="4"/><path d="M-28 -34H38M-28 -10H38M-28 14H16" stroke="#5A6A8A" stroke-width="6"/></g>`,
};
type Own = keyof typeof own;

export type Held = ThingName | Own;

type Row = [pose: PoseName, held?: Held | '', tall?: number, broad?: number, side?: 'left'];

/** Who somebody is shows before they have said a word. */
const rows: Record<Exclude<FaceName, `creators/${string}`>, Row> = {
  'hollin-moor/ottoline': ['reach', 'lantern', 1, 0.94],
  'hollin-moor/bram': ['wave', '', 0.92, 1.08],
  'hollin-moor/isaure': ['hold', 'notebook', 0.95, 0.92, 'left'],
  'kestrel-bridge/dax': ['shrug', '', 1.05, 0.96],
  'kestrel-bridge/wren': ['hold', 'phone', 0.92, 1.06],
  'kestrel-bridge/heron': ['steeple', '', 1.1, 0.9, 'left'],
  'wrong-window/theo': ['scratch', '', 1.04, 0.97, 'left'],
  'wrong-window/abara': ['akimbo', '', 1.06, 1.08],
  'second-violin/julian': ['stand', 'violin', 1.05, 0.93],
  'second-violin/petra': ['reach', 'baton', 0.96, 0.9, 'left'],
  'borrowed-winters/caelan': ['offer', '', 1.07, 0.92],
  'borrowed-winters/sorrel': ['akimbo', '', 0.93, 1.04, 'left'],
  'borrowed-winters/ysolt': ['clasp', '', 1.06, 0.9],
  'thorn-ambassador/ashkir': ['swear', '', 1.1, 0.9],
  'thorn-ambassador/nettle': ['stand', 'suitcase', 0.62, 1.12, 'left'],
  'orrin-deep/ilse': ['reach', 'lantern', 1, 0.97],
  'orrin-deep/pym': ['hold', 'candle', 0.96, 1.08, 'left'],
  'orrin-deep/kestin': ['shrug', '', 1.08, 0.94],
  'used-dragon/grimsby': ['shrug', '', 0.96, 1.02, 'left'],
  'used-dragon/brisket': ['carry', 'bookstack', 1.1, 1],
  'villain-probation/malgrath': ['carry', 'breadtray', 1.12, 1.04],
  'villain-probation/dottie': ['akimbo', '', 0.92, 1.1, 'left'],
  'villain-probation/finch': ['hold', 'clipboard', 0.98, 0.94],
  'map-draws-back/zahra': ['reach', 'telescope', 1.06, 1.02],
  'map-draws-back/tobias': ['hold', 'notebook', 0.98, 0.9, 'left'],
  'last-season/vivian': ['swear', '', 1.06, 0.92],
  'last-season/cassius': ['shrug', '', 1.03, 1.06, 'left'],
  'last-season/june': ['hold', 'flashlight', 0.94, 1],
  'tideglass/noor': ['hold', 'cup', 0.97, 0.93],
  'tideglass/ruiz': ['akimbo', '', 1.02, 1.08, 'left'],
  'tideglass/ansel': ['offer', '', 1, 0.96],
  'quiet-between/juno': ['offer', 'toast', 0.96, 0.92],
  'quiet-between/imre': ['hold', 'letter', 1.07, 0.92, 'left'],
  'house-count/edith': ['hold', 'candle', 0.96, 0.9],
  'house-count/corin': ['scratch', '', 1.02, 0.98, 'left'],
  'house-count/wick': ['loose', '', 1, 1.04],
  'flat-nine/milo': ['stoop', 'flashlight', 1, 0.95, 'left'],
  'flat-nine/agnes': ['stand', 'bucket', 0.97, 0.92],
  'ninth-log/maud': ['lapel', '', 0.98, 1.06],
  'ninth-log/elias': ['stand', 'lantern', 1.08, 1.05, 'left'],
  'snow-line/bela': ['shrug', '', 0.97, 1.06],
  'snow-line/irena': ['offer', '', 1.05, 0.92, 'left'],
  'snow-line/finlay': ['stand', 'suitcase', 1.03, 0.92],
  'snow-line/odile': ['akimbo', '', 0.95, 0.98, 'left'],
  'interpreter/adaeze': ['clasp', '', 1.08, 0.95],
  'interpreter/tomas': ['offer', 'letter', 1, 1.03, 'left'],
  'plum-third/hana': ['carry', 'teddybear', 0.96, 0.98],
  'plum-third/gus': ['carry', 'radio', 1, 1.08, 'left'],
  'ferrywoman/morwenna': ['lean', 'oar', 1.06, 0.95],
  'ferrywoman/finn': ['hold', 'football', 1, 1.02],
  'ferrywoman/auditor': ['hold', 'notebook', 1.1, 0.86, 'left'],
  'quiet-fist/shan': ['lean', 'broom', 0.92, 1],
  'quiet-fist/lian': ['akimbo', '', 0.97, 0.95],
  'quiet-fist/kuo': ['guard', '', 1.08, 1.12, 'left'],
  'broken-sky/ruolan': ['lean', 'sword', 1.04, 0.9],
  'broken-sky/qiao': ['swear', '', 1, 0.96, 'left'],
  'broken-sky/toad': ['shrug', '', 0.66, 1.2],
  'old-iron/magpie': ['wave', '', 1.14, 1.06, 'left'],
  'old-iron/ines': ['ease', '', 1, 0.97, 'left'],
  'old-iron/rook': ['reach', 'spanner', 1.06, 1.02],
  'fallow-road/bernie': ['akimbo', '', 0.97, 1.1],
  'fallow-road/saoirse': ['vow', '', 1.03, 0.94, 'left'],
  'fallow-road/tilly': ['carry', 'football', 1, 1.04],
  'room-zero/anselm': ['present', '', 1.02, 0.94],
  'room-zero/helene': ['hold', 'clipboard', 0.98, 0.96, 'left'],
  'saffron-clerk/farrukh': ['akimbo', '', 1.1, 1.12],
  'saffron-clerk/nasrin': ['steeple', '', 0.96, 0.94, 'left'],
  'saffron-clerk/matteo': ['swear', '', 1.02, 0.95],
  'velvet-knives/sabine': ['ease', '', 1.03, 0.93],
  'velvet-knives/dominic': ['shrug', '', 1.07, 0.98, 'left'],
  'velvet-knives/pip': ['wave', '', 0.86, 1.06],
  'second-shadow/orsolya': ['hold', 'letter', 1.02, 0.92, 'left'],
  'second-shadow/tam': ['swear', '', 1.04, 1.1],
  'second-shadow/aldric': ['hold', 'notebook', 0.97, 0.96],
  'luciernaga/amparo': ['reach', 'orange', 0.96, 1.02],
  'luciernaga/silvestre': ['reach', 'dove', 1, 0.94, 'left'],
  'amayadori/asagiri': ['lean', 'brolly', 1.02, 0.95],
  'amayadori/koharu': ['wave', '', 0.92, 1.08],
  'lindenau/mathilda': ['hold', 'pocketwatch', 1.02, 0.9],
  'lindenau/emil': ['wave', '', 1, 1.06, 'left'],
  'tamarind-house/shirin': ['explain', '', 0.84, 1.04],
  'tamarind-house/rafiq': ['hold', 'compass', 1.05, 1.04, 'left'],
  'tamarind-house/tuli': ['hold', 'key', 1.02, 1],
  'last-horse/nolwenn': ['akimbo', '', 1.04, 0.94, 'left'],
  'last-horse/corentin': ['reach', 'bell', 1.04, 0.98],
  'last-horse/tanguy': ['lean', 'cane', 1.02, 0.9],
  'school-of-losing/tavit': ['reach', 'apple', 1.04, 0.94],
  'school-of-losing/zabel': ['lean', 'sword', 1, 0.92, 'left'],
  'school-of-losing/voskan': ['swear', '', 1.06, 1.12],
  'small-sun/oru': ['hold', 'clipboard', 0.94, 1.1],
  'small-sun/joss': ['hold', 'cup', 1.03, 0.98, 'left'],
  'small-sun/vint': ['steeple', '', 1.06, 0.86],
  'milk-round/dilys': ['hold', 'flashlight', 1, 1],
  'milk-round/pellow': ['offer', 'pint', 1, 0.96, 'left'],
  'milk-round/row': ['carry', '', 1, 1],
  'seven-minutes/emeric': ['hold', 'letter', 1.05, 0.9],
  'seven-minutes/perpetua': ['akimbo', '', 1.05, 1.02, 'left'],
  'seven-minutes/bodkin': ['swear', '', 0.98, 1.06],
  'upper-marl/maris': ['reach', 'baton', 1.02, 0.94],
  'upper-marl/rooster': ['reach', 'hammer', 0.86, 1.02, 'left'],
  'upper-marl/essie': ['ease', 'phone', 0.95, 1.04],
  'no-such-monday/keziah': ['eat', 'apple', 0.98, 1.04],
  'no-such-monday/lusk': ['hold', 'letter', 1.04, 0.88, 'left'],
  'no-such-monday/brask': ['swear', '', 1.12, 1.12],
  'four-miles/bea': ['offer', 'sandwich', 0.95, 1.12],
  'four-miles/ros': ['hold', 'notebook', 1.08, 0.9, 'left'],
  'four-miles/gudgeon': ['lapel', '', 1.1, 1.14],
  'storm-called-mildred/mildred': ['hold', 'notebook', 1.12, 0.92],
  'storm-called-mildred/augusta': ['reach', 'bell', 1, 0.94, 'left'],
  'storm-called-mildred/norris': ['akimbo', '', 0.96, 1.06],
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

const BOTH: PoseName[] = ['carry', 'lift'];

export const bearingOf = (name: FaceName) => bearing(rows[name as keyof typeof rows]);
export const playerBearing = (story: string) => bearing(players[story]);

function bearing([pose, thing, tall, broad, side]: Row = ['stand']): Bearing {
  return { pose, held: thing ? inHand(thing, BOTH.includes(pose)) : '', tall, broad, flip: side === 'left' };
}

/** A thing as somebody holds it who is 1000 high. */
export const inHand = (thing: Held, isInBoth = false) =>
  Object.hasOwn(own, thing) ? own[thing as Own] : heldIn({ name: thing as ThingName }, false, isInBoth);
