/*
 * Turns the name of a cast member into the body and clothing data for drawing that person. A row
 * in the table names a base shape and may add measurements and clothing of its own; the lookup
 * lays these over each other, then adjusts skull, nape, shoulders and waist so that they fit
 * together. The adjustments build on one another: the skull feeds the shoulders and the shoulders
 * feed the waist. The table therefore holds raw input, and the numbers in the result can differ
 * from those written in a row.
 */
import type { ClothesCut, ClothingPieceColours } from '../clothes/wear';
import type { BodyMeasurements, Face } from '../heads/face';
import { type BodyShapeName, bodyShapes } from './forms';

/**
 * Membership here decides two results at once: the isShe flag, and the default hand size of 1.12
 * instead of 1.24. It depends on the base shape of a row, not on the person's name or clothes, so
 * changing a row from stem to wedge flips the flag and may change the hands too. A new shape
 * counts as not isShe until it is added here.
 */
const SHE: BodyShapeName[] = ['she', 'stem', 'hourglass', 'bell', 'pigeon', 'ball', 'sturdy'];

/**
 * Clothing for one row. Since the cut fields are all optional, a row states just what it wants to
 * differ, and whatever it leaves out stays absent from the resulting cut.
 */
interface Tailored extends Partial<ClothesCut> {
  /**
   * Kept beside the cut fields so that a row can be written as one object; the lookup separates it
   * again, because figure carries cut and pieces as two properties.
   */
  pieces?: ClothingPieceColours;
}

/**
 * Keys are matched exactly, including the part before the slash. Since the key type is plain
 * string, a misspelt key still compiles and merely makes the lookup come back empty, whereas a
 * misspelt shape name is a type error. Positions in the tuple matter: a row with clothing but no
 * measurements needs an empty object in the middle, as kestrel-bridge/dax has. In the player rows
 * the part after the slash is a prefix that other rows use, but not every prefix has such a row:
 * there is one for four-miles and none for kestrel-bridge.
 */
const cast: Record<string, readonly [form: BodyShapeName, own?: Partial<BodyMeasurements>, worn?: Tailored]> = {
  'hollin-moor/ottoline': ['stem', { back: 8 }, { sleeve: [27, 46, 72], spread: 130, pieces: { standing: '' } }],
  'hollin-moor/bram': [
    'egg',
    { shoulders: 70, ribs: 76, waist: 88, belly: 26, hips: 72, arm: 0.84, leg: 1.1, skull: 1.4 },
    { neckline: 'tie' },
  ],
  'hollin-moor/isaure': [
    'stem',
    { shoulders: 82, fall: 14, ribs: 54, waist: 36, hips: 56, skull: 1.2 },
    { neckline: 'tie', hem: 0.42, spread: 150, legs: 'tights' },
  ],
  'kestrel-bridge/dax': ['wedge', {}, { pieces: { furcollar: '#E8CFA0' } }],
  'kestrel-bridge/wren': [
    'pear',
    { shoulders: 84, fall: 62, ribs: 92, waist: 108, hips: 104, belly: 8, rump: 4, skull: 1.36, sunk: 26, lean: 14 },
    { sleeve: [46, 48, 40] },
  ],
  'kestrel-bridge/heron': [
    'stick',
    { shoulders: 74, fall: 26, nape: 14, lean: 14, skull: 1.06, legs: 60 },
    { pieces: { draped: '#34222E' } },
  ],
  'wrong-window/theo': [
    'hook',
    { skull: 1.16, lean: 34, sunk: 24, back: 20 },
    { sleeve: [40, 40, 28], neckline: 'roll', hem: 0.16, spread: 40, pieces: { wound: '' } },
  ],
  'wrong-window/abara': [
    'pigeon',
    { shoulders: 112, waist: 108, hips: 132 },
    { isLoose: true, pieces: { furcollar: '' } },
  ],
  'second-violin/julian': ['stick', { shoulders: 92, fall: 26, ribs: 64, waist: 40 }, { pieces: { tails: '' } }],
  'second-violin/petra': [
    'bell',
    { shoulders: 60, ribs: 48, bust: 4, waist: 54, hips: 84 },
    { isLoose: true, spread: 150, hem: 0.62, sleeve: [27, 34, 46] },
  ],
  'borrowed-winters/caelan': [
    'wedge',
    { shoulders: 128, ribs: 98, waist: 54, arm: 1.1, skull: 1.04 },
    { hem: 0.8, spread: 120, pieces: { furcollar: '#F4F8FF', leaves: '#A8C8F0' } },
  ],
  'borrowed-winters/sorrel': ['bell', { skull: 1.2 }, { pieces: { poncho: '' } }],
  'borrowed-winters/ysolt': [
    'hourglass',
    { shoulders: 78, bust: 18, hips: 84, nape: 4, skull: 1 },
    { spread: 150, pieces: { standing: '', puffs: '' } },
  ],
  'thorn-ambassador/ashkir': [
    'stick',
    { shoulders: 92, fall: 22, skull: 1 },
    { sleeve: [30, 44, 64], pieces: { leaves: '' } },
  ],
  'thorn-ambassador/nettle': ['pear', { shoulders: 56, ribs: 58, waist: 72, hips: 82, skull: 1.6, hand: 1.5 }],
  'orrin-deep/ilse': ['sturdy', { shoulders: 118, fall: 28 }, { spread: 120, pieces: { cape: '' } }],
  'orrin-deep/pym': [
    'egg',
    { lean: 34, sunk: 26, back: 26, waist: 112, arm: 0.78, hunch: 30, skull: 1.2 },
    { isLoose: true, pieces: { wound: '' } },
  ],
  'orrin-deep/kestin': [
    'boy',
    { waist: 34, ribs: 36, hips: 35, arm: 0.5, leg: 0.5, skull: 1.4 },
    { sleeve: [34, 38, 44], spread: 80 },
  ],
  'used-dragon/grimsby': [
    'wedge',
    { shoulders: 148, fall: 14, ribs: 100, waist: 56, arm: 1, leg: 0.74, skull: 1.34, legs: 0 },
  ],
  'used-dragon/brisket': [
    'egg',
    { shoulders: 116, ribs: 122, waist: 128, hips: 104, belly: 34, arm: 1.16, leg: 1.5, skull: 1 },
  ],
  'villain-probation/malgrath': ['wedge', { shoulders: 172, ribs: 140, waist: 78, hips: 62, arm: 1.56, skull: 1 }],
  'villain-probation/dottie': ['ball', { skull: 1.24 }, { neckline: 'round', pieces: { puffs: '' } }],
  'villain-probation/finch': [
    'he',
    { shoulders: 104, fall: 34, ribs: 92, waist: 94, hips: 92, arm: 0.9, leg: 0.66, skull: 1.1, nape: 6 },
    { neckline: 'tie', hem: 0.3, spread: 60, sleeve: [38, 40, 36] },
  ],
  'map-draws-back/zahra': [
    'hourglass',
    { shoulders: 106, fall: 26 },
    { hem: 0.6, spread: 150, turned: 1, pieces: { epaulettes: '' } },
  ],
  'map-draws-back/tobias': ['hook', { lean: 50, waist: 36, hips: 40, leg: 0.6, skull: 1.36 }, { sleeve: [40, 46, 18] }],
  'last-season/vivian': [
    'hourglass',
    { nape: 2, waist: 40, hips: 84, lean: -16 },
    { spread: 150, sleeve: [28, 40, 62], pieces: { furcollar: '#F2D9A0' } },
  ],
  'last-season/cassius': ['pear', { shoulders: 86, waist: 122, belly: 40, skull: 1.2 }],
  'last-season/june': [
    'he',
    { shoulders: 98, fall: 24, ribs: 94, waist: 94, hips: 88, leg: 0.8, skull: 1.16 },
    { sleeve: [44, 44, 38] },
  ],
  'tideglass/noor': [
    'hourglass',
    { shoulders: 98, fall: 22, bust: 12, waist: 40, hips: 72 },
    { neckline: 'vee', hem: 0.3, spread: 90 },
  ],
  'tideglass/ruiz': ['block', { shoulders: 144 }, { isLoose: true, pieces: { furcollar: '' } }],
  'tideglass/ansel': [
    'he',
    { shoulders: 80, fall: 40, ribs: 56, waist: 44, hips: 50, leg: 0.7, skull: 1.5, nape: 8 },
    { neckline: 'stand', hem: 0.94, spread: 4 },
  ],
  'quiet-between/juno': [
    'stem',
    { waist: 26, hips: 60, skull: 1.34 },
    { neckline: 'stand', hem: 0.3, spread: 150, sleeve: [27, 24, 40] },
  ],
  'quiet-between/imre': ['wedge', { waist: 76, skull: 1.04 }, { pieces: { epaulettes: '' } }],
  'house-count/edith': [
    'hook',
    { shoulders: 62, waist: 46, hips: 56, arm: 0.7, lean: 62, hand: 1.2 },
    { spread: 90, pieces: { capelet: '' } },
  ],
  'house-count/corin': [
    'stick',
    { shoulders: 80, fall: 50, nape: 6 },
    { sleeve: [40, 44, 48], neckline: 'boat', hem: 0.2, spread: 50 },
  ],
  'house-count/wick': ['girl', { waist: 32, ribs: 33, skull: 1.5 }, { spread: 110 }],
  'flat-nine/milo': ['pear', { lean: 24, sunk: 20, back: 18, waist: 86, hips: 92, hunch: 26 }],
  'flat-nine/agnes': ['stem', { fall: 56, arm: 0.56, nape: 18, lean: 40, sunk: 14, hunch: 20 }, { spread: 60 }],
  'ninth-log/maud': ['bell', { shoulders: 80, waist: 84 }, { spread: 120, isLoose: true, pieces: { cape: '' } }],
  'ninth-log/elias': ['block', { fall: 40, back: 16 }, { neckline: 'roll' }],
  'snow-line/bela': ['egg', { waist: 156, skull: 1.24 }, { pieces: { epaulettes: '' } }],
  'snow-line/irena': [
    'hourglass',
    { nape: 4, waist: 36 },
    { hem: 0.56, spread: 130, turned: 0.8, sleeve: [30, 32, 34], pieces: { furcollar: '' } },
  ],
  'snow-line/finlay': ['hook', { skull: 1.22, lean: 78, sunk: 40, hunch: 16 }, { hem: 0.44, spread: 56 }],
  'snow-line/odile': ['stem', { shoulders: 70, hips: 60 }, { spread: 120, pieces: { puffs: '' } }],
  'interpreter/adaeze': [
    'block',
    { shoulders: 122, ribs: 100, waist: 84, hips: 84, arm: 1.1, leg: 1.1, nape: -12 },
    { pieces: { epaulettes: '' } },
  ],
  'interpreter/tomas': [
    'pear',
    { shoulders: 76, waist: 76, belly: 8, hips: 88, skull: 1.14 },
    { isLoose: true, hem: 0.66, pieces: { wound: '' } },
  ],
  'plum-third/hana': [
    'bell',
    { shoulders: 64, waist: 84, hips: 90, skull: 1.26 },
    { sleeve: [42, 50, 24], neckline: 'roll', leg: [62, 64, 68] },
  ],
  'plum-third/gus': ['egg', { shoulders: 92, waist: 122, lean: 20, sunk: 14, back: 20, hunch: 24 }],
  'ferrywoman/morwenna': ['bell', { shoulders: 96, back: 16, lean: 20 }, { spread: 120, pieces: { cape: '' } }],
  'ferrywoman/finn': ['boy', { skull: 1.42 }, { sleeve: [38, 40, 34], neckline: 'vee' }],
  'ferrywoman/auditor': ['stick', { shoulders: 56, fall: 56, nape: 20, legs: 60, skull: 1.06 }],
  'quiet-fist/shan': ['hook', { skull: 1.34, lean: 34, sunk: 40 }, { sleeve: [34, 50, 74], spread: 120 }],
  'quiet-fist/lian': [
    'hourglass',
    { shoulders: 96, fall: 22, bust: 12, hips: 64 },
    { hem: 0.5, spread: 120, sleeve: [34, 42, 24], pieces: { muffler: '#F2C85A' } },
  ],
  'quiet-fist/kuo': ['wedge', { shoulders: 180, ribs: 150, waist: 108, hips: 90, arm: 1.7, skull: 0.84 }],
  'broken-sky/ruolan': ['stem', { skull: 1.12 }, { sleeve: [28, 62, 104], spread: 140 }],
  'broken-sky/qiao': [
    'pear',
    { lean: 8, sunk: 20, back: 20, skull: 1.24, hunch: 18 },
    { sleeve: [32, 48, 64], spread: 130 },
  ],
  'broken-sky/toad': ['egg', { shoulders: 74, waist: 124, arm: 0.74, skull: 1.3 }],
  'old-iron/magpie': [
    'wedge',
    { shoulders: 184, ribs: 164, waist: 84, hips: 92, arm: 1.5, leg: 1.4, skull: 0.92, hand: 2.3 },
    { sleeve: [34, 32, 20] },
  ],
  'old-iron/ines': ['sturdy', { hips: 62, waist: 56 }, { sleeve: [40, 34, 26], pieces: { wound: '' } }],
  'old-iron/rook': ['girl', { shoulders: 56, arm: 0.64, hand: 1.3, skull: 1.4 }, { leg: [60, 54, 46] }],
  'fallow-road/bernie': ['ball', { shoulders: 104, arm: 1.2, skull: 1.14 }],
  'fallow-road/saoirse': [
    'hourglass',
    { shoulders: 110, fall: 18, ribs: 72, bust: 9, waist: 40, hips: 56, legs: 60 },
    { neckline: 'vee' },
  ],
  'fallow-road/tilly': ['stick', { hand: 1.62, arm: 0.7, skull: 1.2 }, { neckline: 'round' }],
  'room-zero/anselm': [
    'stick',
    { shoulders: 76, fall: 60, ribs: 62, waist: 64, hips: 66 },
    { sleeve: [34, 38, 36], neckline: 'round', hem: 0.6, spread: 46, legs: 'skin' },
  ],
  'room-zero/helene': [
    'he',
    { shoulders: 92, fall: 16, ribs: 68, waist: 62, hips: 74, skull: 1.16 },
    { isLoose: true, hem: 0.66, spread: 100 },
  ],
  'saffron-clerk/farrukh': [
    'egg',
    { shoulders: 120, ribs: 132, waist: 164, hips: 126, arm: 1.3, belly: 48, skull: 1.1 },
    { sleeve: [33, 42, 46] },
  ],
  'saffron-clerk/nasrin': ['stem', { shoulders: 66 }, { sleeve: [28, 46, 66], spread: 110 }],
  'saffron-clerk/matteo': ['pear', { skull: 1.26 }, { sleeve: [34, 46, 58], spread: 110 }],
  'velvet-knives/sabine': ['hourglass', { bust: 30, nape: 0 }, { spread: 110, pieces: { standing: '' } }],
  'velvet-knives/dominic': [
    'wedge',
    { shoulders: 124, fall: 30, ribs: 90, waist: 50, arm: 1.04, skull: 1.06, legs: 40 },
  ],
  'velvet-knives/pip': [
    'stick',
    { shoulders: 72, ribs: 60, waist: 58, hips: 56, skull: 1.5, legs: 0 },
    { sleeve: [44, 52, 50] },
  ],
  'second-shadow/orsolya': ['bell', { waist: 52, hips: 96, nape: 4 }, { spread: 160, pieces: { ruff: '', puffs: '' } }],
  'second-shadow/tam': ['block', { shoulders: 150 }],
  'second-shadow/aldric': [
    'stick',
    { shoulders: 66, skull: 1.26 },
    { spread: 110, pieces: { poncho: '', furcollar: '#F4EEE4' } },
  ],
  'luciernaga/amparo': [
    'hourglass',
    { waist: 40, hips: 82, bust: 20 },
    { hem: 0.42, spread: 190, pieces: { puffs: '' } },
  ],
  'luciernaga/silvestre': [
    'stick',
    { shoulders: 84, back: 10 },
    { spread: 110, turned: 0.8, pieces: { epaulettes: '', tails: '' } },
  ],
  'amayadori/asagiri': [
    'he',
    { shoulders: 86, fall: 16, ribs: 72, waist: 70, hips: 70, skull: 1.16 },
    { hem: 0.66, spread: 50, pieces: { capelet: '' } },
  ],
  'amayadori/koharu': [
    'girl',
    { belly: 10, waist: 58, hips: 66, skull: 1.4 },
    { isLoose: true, spread: 130, sleeve: [44, 50, 52] },
  ],
  'lindenau/mathilda': [
    'hook',
    { shoulders: 62, waist: 42, hips: 56, arm: 0.72, hand: 1.2, skull: 1.18, lean: 90, sunk: 46, back: 36 },
    { spread: 120, turned: 0.6 },
  ],
  'lindenau/emil': ['boy', { skull: 1.36 }, { sleeve: [38, 42, 24], pieces: { muffler: '' } }],
  'tamarind-house/shirin': [
    'bell',
    { lean: 36, sunk: 30, back: 24, waist: 82, skull: 1.3, hunch: 26 },
    { sleeve: [32, 46, 60], spread: 130 },
  ],
  'tamarind-house/rafiq': [
    'pear',
    { shoulders: 110, ribs: 96, waist: 124, arm: 1.2, hand: 1.6 },
    { sleeve: [34, 30, 18] },
  ],
  'tamarind-house/tuli': ['girl', { arm: 0.5, skull: 1.4 }, { sleeve: [40, 40, 34], neckline: 'round' }],
  'last-horse/nolwenn': [
    'sturdy',
    { shoulders: 100, ribs: 96, waist: 94, hips: 92, legs: 30 },
    { sleeve: [44, 48, 26], neckline: 'roll', leg: [60, 58, 60] },
  ],
  'last-horse/corentin': ['wedge', { shoulders: 136, skull: 1.02 }, { pieces: { muffler: '' } }],
  'last-horse/tanguy': ['stick', { nape: 2 }, { spread: 120, pieces: { cape: '' } }],
  'school-of-losing/tavit': [
    'wedge',
    { shoulders: 108, ribs: 78, waist: 46, arm: 0.9, skull: 1.08 },
    { hem: 0.56, spread: 130, pieces: { puffs: '' } },
  ],
  'school-of-losing/zabel': ['stem', { shoulders: 78, fall: 24, waist: 46 }, { spread: 110, pieces: { ruff: '' } }],
  'school-of-losing/voskan': [
    'pigeon',
    { shoulders: 126, ribs: 136, bust: 60, waist: 116, hips: 92, arm: 1.2, hand: 1.36 },
    { pieces: { epaulettes: '' } },
  ],
  'small-sun/oru': [
    'girl',
    { waist: 56, hips: 64, skull: 1.4 },
    { isLoose: true, spread: 110, sleeve: [44, 46, 46], pieces: { wound: '' } },
  ],
  'small-sun/joss': ['pear', { skull: 1.22 }, { sleeve: [38, 40, 30] }],
  'small-sun/vint': ['stick', { fall: 58, lean: -26, nape: 12, belly: 16 }],
  'milk-round/dilys': [
    'girl',
    { skull: 1.44, waist: 60, ribs: 52, hips: 58 },
    { sleeve: [46, 50, 46], neckline: 'roll', hem: 0.3, spread: 50 },
  ],
  'milk-round/pellow': ['bell', { shoulders: 84, waist: 94, back: 12, skull: 1.2 }, { isLoose: true, spread: 120 }],
  'milk-round/row': ['stem', { nape: 8, legs: 60 }, { spread: 110 }],
  'seven-minutes/emeric': [
    'stick',
    { nape: 8, legs: 60 },
    { sleeve: [30, 48, 76], spread: 120, pieces: { crescent: '' } },
  ],
  'seven-minutes/perpetua': [
    'pigeon',
    { shoulders: 116, fall: 30, waist: 78, hips: 116, arm: 1.1 },
    { spread: 190, pieces: { puffs: '', ruff: '' } },
  ],
  'seven-minutes/bodkin': ['egg', { shoulders: 112, fall: 36, waist: 108, hips: 88, belly: 36, leg: 1.1, arm: 1 }],
  'upper-marl/maris': ['hourglass', { shoulders: 96, fall: 20, bust: 14, hips: 66 }, { pieces: { tails: '' } }],
  'upper-marl/rooster': [
    'pigeon',
    { bust: 62, waist: 66, hips: 76, leg: 0.6, lean: -10, skull: 1.14 },
    { pieces: { tails: '' } },
  ],
  'upper-marl/essie': [
    'pear',
    { waist: 70, belly: 4, hips: 92, skull: 1.26 },
    { sleeve: [40, 40, 30], leg: [54, 54, 52] },
  ],
  'no-such-monday/keziah': [
    'bell',
    { shoulders: 104, fall: 28, ribs: 82 },
    { hem: 0.62, spread: 150, turned: 1.2, sleeve: [36, 36, 32] },
  ],
  'no-such-monday/lusk': ['stick', { lean: 26, sunk: 12 }, { spread: 90, turned: 0.8, pieces: { ruff: '' } }],
  'no-such-monday/brask': [
    'block',
    { shoulders: 172, fall: 14, ribs: 150, waist: 122, hips: 110, hand: 1.6, skull: 0.94 },
  ],
  'four-miles/bea': ['ball', { back: 20, lean: 16, sunk: 16, skull: 1.28, hunch: 14 }, { isLoose: true, spread: 90 }],
  'four-miles/ros': [
    'stem',
    { shoulders: 88, fall: 16, ribs: 60, legs: 80, skull: 1.1 },
    { neckline: 'tie', hem: 0.22, spread: 120, leg: [70, 34, 24] },
  ],
  'four-miles/gudgeon': [
    'egg',
    { shoulders: 116, fall: 52, ribs: 126, waist: 150, belly: 40, hips: 112, arm: 1.2, leg: 1.3, skull: 1.06 },
  ],
  'storm-called-mildred/mildred': ['stem', { shoulders: 100, fall: 14, ribs: 62, waist: 36, legs: 60 }],
  'storm-called-mildred/augusta': [
    'stem',
    { shoulders: 84, fall: 14, bust: 11, waist: 40, skull: 1.2 },
    { hem: 0.3, spread: 90, pieces: { epaulettes: '', tails: '' } },
  ],
  'storm-called-mildred/norris': ['boy', { belly: 16, waist: 56, hips: 50, skull: 1.3 }, { neckline: 'round' }],
  'creators/marrowby': ['bell', { waist: 80 }, { sleeve: [38, 40, 30], neckline: 'roll' }],
  'creators/inkwell': ['wedge'],
  'creators/saltlamp': ['hourglass', { bust: 14 }, { isLoose: true }],
  'creators/threemoons': ['stem', {}, { sleeve: [28, 46, 66] }],
  'creators/pennyblack': ['hourglass', { shoulders: 96, fall: 20, bust: 12, hips: 60 }],
  'creators/barnaby': ['egg', {}, { neckline: 'shirt' }],
  'player/borrowed-winters': ['she', { hips: 62 }, { spread: 110, pieces: { capelet: '' } }],
  'player/four-miles': ['pear', { shoulders: 78 }, { sleeve: [38, 40, 30], neckline: 'roll' }],
  'player/hollin-moor': ['stick', { shoulders: 78 }],
  'player/last-horse': ['he', { shoulders: 92, waist: 50 }, { neckline: 'roll' }],
  'player/milk-round': ['hook', { lean: 20, sunk: 10 }],
  'player/no-such-monday': ['stick', { shoulders: 76, fall: 50 }, { turned: 0.9, spread: 110 }],
  'player/orrin-deep': ['sturdy'],
  'player/quiet-between': ['wedge', { shoulders: 120, ribs: 94, waist: 70, arm: 1.1 }],
  'player/school-of-losing': ['stem', { shoulders: 72 }],
  'player/seven-minutes': ['stick', { shoulders: 72 }],
  'player/small-sun': ['pear', { waist: 76, hips: 82, belly: 8 }, { sleeve: [40, 42, 36] }],
  'player/storm-called-mildred': ['egg', { waist: 96, belly: 26, hips: 86 }],
  'player/tamarind-house': ['he', { waist: 50 }, { sleeve: [36, 34, 22] }],
  'player/upper-marl': ['he', { back: 10 }, { isLoose: true, spread: 100 }],
  'player/villain-probation': ['pear', { shoulders: 78, waist: 80, hips: 86 }],
  'player/wrong-window': ['she', { hips: 64 }, { neckline: 'roll' }],
};

/**
 * Share of a skull's difference from 1 that survives into the result. Raising it makes big heads
 * bigger and small ones smaller, and through the shoulder minimum it also broadens narrow people
 * with big heads. The 0.4 used for the nape is a separate number and does not follow this one.
 */
const LARGE = 0.4;

/**
 * The name selects the row, while the face supplies just build and dress. A missing build becomes
 * slim, and that default is also what figure reports. A missing dress stays undefined. The table
 * itself is never changed: each call assembles new objects, although pieces is handed on as the
 * very object in the row, so writing to it would alter later results for the same person.
 */
export function findBodyOfCastMember(name: string, { build = 'slim', dress }: Face): Pick<Face, 'isShe' | 'figure'> {
  const row = cast[name];
  // A name without a row is no error. The empty object has neither isShe nor figure, so spreading
  // it over a face leaves that face as it was.
  if (!row) return {};
  // The default object is needed because rows may stop early: creators/inkwell consists of a shape
  // alone, and destructuring undefined would throw. In that case cut is an empty object and pieces
  // is undefined.
  const [form, own, { pieces, ...cut } = {}] = row;
  const isShe = SHE.includes(form);
  // Later spreads win, so the order runs from general to particular: fallback values, then the
  // base shape, then the row's own measurements. A row can thus set legs to 0, as
  // used-dragon/grimsby does, and the 20 does not come back. Nape, arm, shoulders and waist have
  // no fallback here, so the shape has to supply them whenever the row does not.
  const body: BodyMeasurements = { hand: isShe ? 1.12 : 1.24, legs: 20, ...bodyShapes[form], ...own };
  // Pulls the skull towards 1. A row value of 1.5 becomes 1.2, and 0.84 becomes 0.936; with no
  // value at all, 1.12 gives 1.048. To reach a certain size in the drawing, a row therefore has to
  // state two and a half times the wanted difference from 1.
  const skull = 1 + ((body.skull ?? 1.12) - 1) * LARGE;
  // Scales and shifts the nape, so 0 in a row does not mean 0 in the result: 0 becomes -17, 20
  // becomes -9 and -12 becomes -21.8. Ten units more in a row raise the result by 4.
  const nape = body.nape * 0.4 - 17;
  // Sets a minimum shoulder width that grows with the adjusted skull and shrinks as the arms get
  // thicker. For lindenau/mathilda in any build but child, skull 1.18 becomes 1.072, and 92 *
  // 1.072 - 24 * 0.72 gives 81.344, which replaces the 62 in the row. Any row value below that
  // minimum has the same effect, so lowering it further changes nothing. A child starts from 62
  // instead: old-iron/rook gets 71.92 - 15.36 = 56.56, just above the 56 written there.
  const shoulders = Math.max(body.shoulders, (build === 'child' ? 62 : 92) * skull - 24 * body.arm);
  // Uses the adjusted shoulders, so it has to come after them. The waist never falls below 48
  // percent of that width: villain-probation/malgrath has shoulders 172 and waist 78, and 172 *
  // 0.48 = 82.56 wins. For lindenau/mathilda the minimum is about 39, so the waist of 42 stays.
  const waist = Math.max(body.waist, shoulders * 0.48);
  // The four adjusted values follow the spread of body and so replace the raw ones; placed before
  // it, they would be overwritten. Other measurements, such as hips and lean, pass through exactly
  // as merged.
  return { isShe, figure: { build, body: { ...body, skull, shoulders, nape, waist }, dress, cut, pieces } };
}
