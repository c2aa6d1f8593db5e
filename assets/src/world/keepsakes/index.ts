import { atMouth } from '../../../../server/drawing/holding';
import type { FaceName } from '../faces';
import { own as carried } from '../holds';
import { belongings } from './belongings';
import { far, type Keepsake, near, own, thing } from './keeping';

/** Everybody with the one thing that is theirs, in a posture that nobody else of their story has. */
export const keepsakes: Record<FaceName, Keepsake> = {
  'hollin-moor/ottoline': {
    grasps: [thing('fireflyjar', 190, [116, 96], { by: [0.5, 0.96], isOpen: true })],
    look: { turn: 40, nod: 14 },
  },
  'hollin-moor/bram': { grasps: [thing('sandwich', 150, [112, -28], { by: [0.85, 0.6], and: [4, -18] })] },
  'hollin-moor/isaure': {
    grasps: [thing('bookstack', 250, [132, -290], { by: [0.98, 0.6], and: [-112, -290] })],
    shift: [0, 180],
  },
  'kestrel-bridge/dax': { grasps: [own(belongings.steering, [128, 184], { middle: [20, 236], and: [-92, 178] })] },
  'kestrel-bridge/wren': {
    grasps: [thing('walkietalkie', 170, [92, 8], { by: [0.5, 0.7], turn: -14 }), far([-72, -104])],
  },
  'kestrel-bridge/heron': { grasps: [thing('papercrane', 150, [120, 90], { by: [0.5, 0.9], isOpen: true })] },
  'wrong-window/theo': {
    grasps: [thing('paperplane', 190, [176, -30], { by: [0.4, 0.7] })],
    look: { turn: 46, nod: -8 },
    shift: [-90, 0],
  },
  'wrong-window/abara': { grasps: [own(belongings.keys, [126, 10], { isHung: true })] },
  'second-violin/julian': {
    grasps: [
      thing('violin', 400, [186, 14], { by: [0.5, 0.12], turn: 74 }),
      own(belongings.bow, [-30, 160], { isFar: true }),
    ],
    shift: [-40, 0],
  },
  'second-violin/petra': { grasps: [own(belongings.baton, [128, -150]), far([-140, 10])] },
  'borrowed-winters/caelan': {
    grasps: [thing('snowflake', 130, [112, 84], { by: [0.5, 1.2], isOpen: true })],
    look: { turn: 40, nod: 10 },
  },
  'borrowed-winters/sorrel': { grasps: [thing('padlock', 130, [124, -100], { by: [0.5, 0.6] })], look: { turn: -16 } },
  'borrowed-winters/ysolt': { grasps: [thing('handfan', 230, [76, 26], { by: [0.5, 0.95] })] },
  'thorn-ambassador/ashkir': {
    grasps: [thing('rose', 230, [108, 50], { by: [0.5, 0.72], turn: -14 })],
    look: { turn: 40, nod: 14 },
  },
  'thorn-ambassador/nettle': { grasps: [] },
  'orrin-deep/ilse': {
    grasps: [thing('lantern', 220, [136, -70], { by: [0.5, 0.04], isHung: true })],
    look: { turn: 36, nod: -6 },
  },
  'orrin-deep/pym': { grasps: [thing('bottle', 230, [-110, 130], { by: [0.5, 0.7], isFar: true }), near([96, -30])] },
  'orrin-deep/kestin': { grasps: [near([116, -110])], look: { turn: -14 } },
  'used-dragon/grimsby': {
    grasps: [thing('megaphone', 190, [120, 6], { by: [0.3, 0.8] }), far([-150, 20])],
    shift: [-50, 0],
  },
  'used-dragon/brisket': {
    grasps: [thing('goose', 260, [6, -262], { by: [0.5, 0.98], and: [-130, 20] }), near([140, 20])],
    shift: [0, 190],
  },
  'villain-probation/malgrath': { grasps: [thing('rollingpin', 330, [110, 80], { by: [0.5, 0.85], turn: -50 })] },
  'villain-probation/dottie': {
    grasps: [thing('breadtray', 290, [110, -170], { by: [0.7, 0.96], isOpen: true, isBehind: true })],
  },
  'villain-probation/finch': { grasps: [thing('jar', 190, [104, 180], { by: [0.9, 0.6], and: [-10, 190] })] },
  'map-draws-back/zahra': {
    grasps: [own(belongings.spyglass, [150, -106], { middle: [66, -118] })],
    look: { turn: 44 },
    shift: [-90, 0],
  },
  'map-draws-back/tobias': {
    grasps: [thing('chart', 330, [150, 40], { by: [0.95, 0.5], and: [-110, 50] })],
    look: { turn: 16, nod: 4 },
  },
  'last-season/vivian': { grasps: [thing('skull', 130, [150, 0], { by: [0.5, 0.9], isOpen: true })] },
  'last-season/cassius': { grasps: [thing('wallet', 150, [110, 130], { by: [0.5, 0.9], turn: 180 }), far([-40, 170])] },
  'last-season/june': { grasps: [near([150, -110]), far([-70, -100])], pose: 'point', look: { turn: 20 } },
  'tideglass/noor': { grasps: [thing('jellyfish', 140, [158, 20], { by: [0.5, 1.1], isOpen: true })], shift: [-90, 0] },
  'tideglass/ruiz': { grasps: [thing('wrench', 240, [116, 0], { by: [0.5, 0.8], turn: 12 })] },
  'tideglass/ansel': { grasps: [thing('cup', 160, [132, 20], { by: [0.5, 0.98], isOpen: true })] },
  'quiet-between/juno': {
    grasps: [own(belongings.book, [100, 150], { middle: [30, 130], and: [-50, 150] })],
    look: { nod: 16 },
  },
  'quiet-between/imre': { grasps: [far([50, 130]), near([-24, 150])] },
  'house-count/edith': { grasps: [thing('candelabra', 270, [178, 110], { by: [0.5, 0.8] })], shift: [-90, 0] },
  'house-count/corin': { grasps: [near([76, -110]), far([-44, -106])] },
  'house-count/wick': { grasps: [thing('doll', 260, [70, 210], { by: [0.7, 0.5] })] },
  'flat-nine/milo': {
    grasps: [thing('suitcase', 250, [120, -70], { by: [0.2, 0.9], isBehind: true })],
    shift: [-110, 0],
  },
  'flat-nine/agnes': { grasps: [] },
  'ninth-log/maud': { grasps: [own(belongings.lens, [176, 0], { middle: [62, -126] })] },
  'ninth-log/elias': { grasps: [], isBack: true },
  'snow-line/bela': { grasps: [thing('whistle', 130, [104, -36], { by: [0.7, 0.5] }), far([-130, -110])] },
  'snow-line/irena': { grasps: [thing('cocktail', 170, [136, 10], { by: [0.5, 0.7] })] },
  'snow-line/finlay': {
    grasps: [
      thing('potion', 160, [140, -80], { by: [0.5, 0.6] }),
      thing('spoon', 150, [-100, 70], { by: [0.1, 0.9], isFar: true }),
    ],
  },
  'snow-line/odile': { grasps: [thing('newspaper', 330, [150, 130], { by: [0.95, 0.5], and: [-110, 140] })] },
  'interpreter/adaeze': { grasps: [near([64, 20], false), far([24, 20], false)] },
  'interpreter/tomas': { grasps: [own(belongings.pens, [110, 90], { middle: [60, 130] })] },
  'plum-third/hana': { grasps: [thing('teddybear', 190, [120, -20], { by: [0.5, 0.8], and: [60, 20] })] },
  'plum-third/gus': {
    grasps: [thing('radio', 260, [150, -20], { by: [0.5, 0.95], isBehind: true })],
    shift: [-110, 0],
  },
  'ferrywoman/morwenna': { grasps: [own(belongings.oars, [110, 60], { middle: [40, 130], and: [-40, 170] })] },
  'ferrywoman/finn': {
    grasps: [thing('football', 380, [172, -440], { by: [0.96, 0.76], and: [-136, -440] })],
    shift: [0, 230],
  },
  'ferrywoman/auditor': {
    grasps: [thing('balance', 240, [134, -20], { by: [0.5, 0.04], isHung: true })],
    shift: [-50, 0],
  },
  'quiet-fist/shan': { grasps: [thing('broom', 760, [50, 40], { by: [0.9, 0.08], turn: -45, and: [30, 46] })] },
  'quiet-fist/lian': { grasps: [near([50, 90], false), far([10, 90])] },
  'quiet-fist/kuo': {
    grasps: [own(belongings.boulder, [150, -250], { middle: [0, -330], and: [-150, -250] })],
    shift: [0, 260],
  },
  'broken-sky/ruolan': { grasps: [thing('bowl', 170, [90, 90], { by: [0.9, 0.7], and: [-10, 96] })] },
  'broken-sky/qiao': { grasps: [near([104, -60], false)] },
  'broken-sky/toad': { grasps: [] },
  'old-iron/magpie': { grasps: [thing('sunflower', 250, [140, 0], { by: [0.5, 0.84], turn: 8 })] },
  'old-iron/ines': {
    grasps: [thing('flag', 520, [140, 80], { by: [0.06, 0.8], isMirrored: true, isBehind: true })],
    shift: [-30, 40],
  },
  'old-iron/rook': { grasps: [thing('wrench', 460, [150, 90], { by: [0.5, 0.8], turn: 12 })] },
  'fallow-road/bernie': { grasps: [near([120, -34]), far([-30, -26])] },
  'fallow-road/saoirse': { grasps: [thing('football', 170, [110, 190], { by: [0.8, 0.7] }), far([-120, -150], false)] },
  'fallow-road/tilly': {
    grasps: [
      thing('glove', 150, [132, -60], { isOpen: true }),
      thing('glove', 150, [-126, -40], { isOpen: true, isFar: true, isMirrored: true }),
    ],
  },
  'room-zero/anselm': { grasps: [own(belongings.mirror, [136, 90], { middle: [128, -56] })], shift: [-60, 0] },
  'room-zero/helene': {
    grasps: [
      thing('pen', 120, [116, 84], { by: [0.15, 0.85] }),
      own(carried.clipboard, [-60, 180], { isFar: true, middle: [16, 170] }),
    ],
  },
  'saffron-clerk/farrukh': { grasps: [near([90, 220]), far([-60, 220])] },
  'saffron-clerk/nasrin': {
    grasps: [
      thing('quill', 230, [140, -50], { by: [0.2, 0.92] }),
      thing('inkpot', 100, [-90, 130], { by: [0.5, 0.7], isFar: true }),
    ],
  },
  'saffron-clerk/matteo': { grasps: [thing('caterpillar', 160, [130, 10], { by: [0.5, 0.96], isOpen: true })] },
  'velvet-knives/sabine': { grasps: [thing('wine', 190, [134, 0], { by: [0.5, 0.7] })], shift: [-30, 0] },
  'velvet-knives/dominic': { grasps: [own(belongings.stethoscope, [140, 110], { middle: [44, 118], isHung: true })] },
  'velvet-knives/pip': { grasps: [] },
  'second-shadow/orsolya': { grasps: [thing('chessking', 150, [126, 20], { by: [0.5, 0.8] })] },
  'second-shadow/tam': { grasps: [thing('shield', 380, [30, 170], { by: [0.5, 0.5] })] },
  'second-shadow/aldric': { grasps: [near([66, -22])] },
  'luciernaga/amparo': { grasps: [own(belongings.pole, [140, 140], { middle: [10, 150], and: [-120, 160] })] },
  'luciernaga/silvestre': {
    grasps: [
      thing('dove', 170, [110, 20], { by: [0.5, 0.9] }),
      own(belongings.tophat, [110, 110], { middle: [90, 120] }),
    ],
  },
  'amayadori/asagiri': { grasps: [thing('umbrella', 500, [110, 60], { by: [0.5, 0.86], isBehind: true })] },
  'amayadori/koharu': { grasps: [thing('paperboat', 170, [90, 90], { by: [0.8, 0.8], and: [0, 100], isOpen: true })] },
  'lindenau/mathilda': {
    grasps: [thing('pocketwatch', 150, [120, 0], { by: [0.5, 0.06], isHung: true })],
    look: { turn: 42, nod: 18 },
  },
  'lindenau/emil': {
    grasps: [thing('alarmclock', 300, [120, 170], { by: [0.96, 0.7], and: [-70, 170], isOpen: true })],
  },
  'tamarind-house/shirin': {
    grasps: [thing('blueprint', 300, [136, 150], { by: [0.95, 0.6], and: [-110, 150], isOpen: true })],
  },
  'tamarind-house/rafiq': { grasps: [thing('wheel', 330, [130, 150], { by: [0.85, 0.3], and: [-60, 170] })] },
  'tamarind-house/tuli': { grasps: [thing('binoculars', 170, [110, -70], { by: [0.95, 0.6], and: [-20, -70] })] },
  'last-horse/nolwenn': {
    grasps: [thing('rake', 800, [160, 0], { by: [0.5, 0.4], turn: 90, isBehind: true, and: [-150, 0] })],
  },
  'last-horse/corentin': { grasps: [own(belongings.rope, [130, -10], { middle: [60, 70], and: [-30, 140] })] },
  'last-horse/tanguy': { grasps: [thing('cane', 480, [120, 60], { by: [0.4, 0.06] })] },
  'school-of-losing/tavit': { grasps: [thing('shoe', 190, [120, 0], { by: [0.2, 0.2], isHung: true })] },
  'school-of-losing/zabel': {
    grasps: [own(belongings.blade, [-50, 130], { isFar: true, middle: [0, 130] }), near([84, -160])],
  },
  'school-of-losing/voskan': { grasps: [own(belongings.receipt, [110, 30], { middle: [60, 80], and: [4, 40] })] },
  'small-sun/oru': { grasps: [own(belongings.placard, [170, 60])], shift: [-130, 60] },
  'small-sun/joss': { grasps: [thing('star', 210, [100, 150], { by: [0.8, 0.8], and: [-20, 150], isOpen: true })] },
  'small-sun/vint': { grasps: [thing('lightbulb', 150, [130, -60], { by: [0.5, 0.9] })] },
  'milk-round/dilys': { grasps: [thing('flashlight', 250, [36, 150], { turn: 90 })] },
  'milk-round/pellow': { grasps: [own(carried.pint, [130, 0]), own(carried.pint, [-124, 20], { isFar: true })] },
  'milk-round/row': { grasps: [thing('house', 170, [110, 40], { by: [0.5, 0.95], isOpen: true })] },
  'seven-minutes/emeric': { grasps: [thing('candle', 170, [70, 100], { by: [0.5, 0.9], and: [40, 110] })] },
  'seven-minutes/perpetua': {
    grasps: [thing('cup', 190, [110, 96], { by: [0.9, 0.8], and: [-30, 100], isOpen: true })],
  },
  'seven-minutes/bodkin': { grasps: [near([100, -50], false), far([-6, -50], false)] },
  'upper-marl/maris': {
    grasps: [
      own(belongings.plug, [124, 96]),
      own(`<g transform="scale(-1 1)">${belongings.plug}</g>`, [-84, 110], { isFar: true }),
    ],
    look: { nod: 12 },
  },
  'upper-marl/rooster': { grasps: [atMouth({ name: 'lollipop' })] },
  'upper-marl/essie': { grasps: [own(belongings.handset, [104, -90], { turn: -8 })] },
  'no-such-monday/keziah': { grasps: [atMouth({ name: 'apple' })] },
  'no-such-monday/lusk': { grasps: [thing('wanted', 220, [124, 60], { by: [0.94, 0.5], and: [-30, 70] })] },
  'no-such-monday/brask': { grasps: [own(belongings.plank, [120, -20], { middle: [16, 0], isBehind: true })] },
  'four-miles/bea': { grasps: [thing('teapot', 230, [130, 60], { by: [0.9, 0.5] })] },
  'four-miles/ros': {
    grasps: [thing('handcuffs', 190, [124, -10], { by: [0.2, 0.2], isHung: true })],
    shift: [-70, 0],
  },
  'four-miles/gudgeon': { grasps: [thing('balloon', 380, [150, 70], { by: [0.5, 0.98] })], shift: [-110, 0] },
  'storm-called-mildred/mildred': {
    grasps: [own(carried.clipboard, [90, 170], { middle: [20, 160], and: [-40, 130] })],
  },
  'storm-called-mildred/augusta': { grasps: [thing('bell', 170, [126, 0], { by: [0.5, 0.04], isHung: true })] },
  'storm-called-mildred/norris': { grasps: [thing('lighthouse', 260, [110, 30], { by: [0.5, 0.9] })] },
  'creators/marrowby': { grasps: [thing('typewriter', 260, [90, 200], { by: [0.7, 0.5], and: [0, 200] })] },
  'creators/inkwell': { grasps: [thing('pen', 150, [118, 0], { by: [0.15, 0.85] })] },
  'creators/saltlamp': { grasps: [thing('lamp', 220, [130, 100], { by: [0.5, 0.9], isOpen: true })] },
  'creators/threemoons': {
    grasps: [
      thing('moon', 100, [132, 0], { by: [0.5, 1], isOpen: true }),
      thing('moon', 80, [-130, 0], { by: [0.5, 1], isOpen: true, isFar: true }),
    ],
  },
  'creators/pennyblack': { grasps: [own(belongings.stamp, [150, 120], { middle: [150, 50] })], shift: [-60, 0] },
  'creators/barnaby': { grasps: [thing('pie', 190, [118, 60], { by: [0.5, 0.96], isOpen: true })] },
};
