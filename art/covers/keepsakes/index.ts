import type { FaceName } from '../../heads/faces';
import { clipToPath } from '../../heads/visage/lines';
import { holdAtMouth } from '../../things/holding';
import { castBelongings } from './belongings';
import { createGraspForDrawing, holdKeepsake, type Keepsake, near, placeFarHand } from './holdingKeepsakes';

const umbrella = holdKeepsake('umbrella', 420, [88, 90], { by: [0.5, 0.86], isBehind: true });

export const keepsakesByCastMember: Partial<Record<FaceName, Keepsake>> = {
  'hollin-moor/ottoline': { grasps: [holdKeepsake('fireflyjar', 130, [70, 116], { by: [0.5, 0.9] })] },
  'hollin-moor/isaure': { atop: castBelongings.books, topped: 'bookstack', shift: [0, 150] },
  'kestrel-bridge/wren': { grasps: [holdKeepsake('walkietalkie', 150, [80, 70], { by: [0.5, 0.86], turn: -14 })] },
  'wrong-window/theo': { grasps: [holdKeepsake('paperplane', 130, [90, 70], { by: [0.6, 0.7] })], shift: [-40, 0] },
  'wrong-window/abara': {
    grasps: [
      createGraspForDrawing(`<g transform="scale(0.72)">${castBelongings.keys}</g>`, [80, 60], {
        isHung: true,
        called: 'keys',
      }),
    ],
  },
  'second-violin/julian': {
    grasps: [
      holdKeepsake('violin', 400, [186, 14], { by: [0.5, 0.12], turn: 74 }),
      createGraspForDrawing(castBelongings.bow, [-30, 160], { isFar: true }),
    ],
  },
  'borrowed-winters/ysolt': { grasps: [holdKeepsake('handfan', 170, [30, 84], { by: [0.5, 0.95], turn: -24 })] },
  'thorn-ambassador/ashkir': { grasps: [holdKeepsake('rose', 190, [76, 96], { by: [0.5, 0.8], turn: -10 })] },
  'orrin-deep/ilse': {
    grasps: [holdKeepsake('lantern', 170, [86, 14], { by: [0.5, 0.04], isHung: true })],
    shift: [-40, 0],
  },
  'orrin-deep/kestin': { grasps: [holdKeepsake('candle', 150, [60, 110], { by: [0.5, 0.9] })], shift: [0, 90] },
  'used-dragon/brisket': {
    atop: holdKeepsake('goose', 170, [0, 0], { by: [0.5, 0.98] }).drawing,
    topped: 'goose',
    shift: [0, 120],
  },
  'villain-probation/malgrath': {
    grasps: [holdKeepsake('rollingpin', 280, [70, 110], { by: [0.5, 0.7], turn: -50 })],
  },
  'villain-probation/dottie': {
    atop: holdKeepsake('breadtray', 230, [0, 0], { by: [0.5, 0.96] }).drawing,
    topped: 'breadtray',
    shift: [0, 90],
  },
  'villain-probation/finch': { grasps: [holdKeepsake('jar', 150, [64, 128], { by: [0.9, 0.6], and: [-30, 134] })] },
  'map-draws-back/zahra': {
    grasps: [createGraspForDrawing(castBelongings.spyglass, [110, -84], { middle: [52, -96], called: 'spyglass' })],
    shift: [-110, 0],
  },
  'map-draws-back/tobias': {
    grasps: [holdKeepsake('chart', 250, [110, 120], { by: [0.95, 0.5], and: [-100, 124], isOpen: true })],
  },
  'last-season/vivian': { grasps: [holdKeepsake('skull', 110, [84, 90], { by: [0.5, 0.95] })], shift: [-30, 0] },
  'tideglass/ansel': { grasps: [holdKeepsake('cup', 130, [84, 76], { by: [0.96, 0.5] })] },
  'house-count/wick': { grasps: [holdKeepsake('doll', 200, [50, 150], { by: [0.5, 0.5] })] },
  'ninth-log/maud': {
    grasps: [createGraspForDrawing(castBelongings.lens, [140, 14], { middle: [56, -96], called: 'lens' })],
  },
  'snow-line/irena': { grasps: [holdKeepsake('cocktail', 140, [84, 60], { by: [0.5, 0.72] })], shift: [-30, 0] },
  'snow-line/finlay': { grasps: [holdKeepsake('potion', 120, [76, 96], { by: [0.5, 0.95] })] },
  'plum-third/hana': { grasps: [holdKeepsake('teddybear', 170, [64, 96], { by: [0.5, 0.7] })] },
  'quiet-fist/lian': { grasps: [near([40, 96], false), placeFarHand([0, 96])] },
  'broken-sky/ruolan': { grasps: [holdKeepsake('bowl', 140, [70, 100], { by: [0.9, 0.7], and: [-24, 104] })] },
  'old-iron/magpie': { grasps: [holdKeepsake('sunflower', 210, [80, 90], { by: [0.5, 0.84], turn: 8 })] },
  'old-iron/rook': { grasps: [holdKeepsake('wrench', 300, [80, 120], { by: [0.5, 0.8], turn: 12 })] },
  'fallow-road/saoirse': { grasps: [holdKeepsake('football', 130, [84, 130], { by: [0.8, 0.7] })] },
  'saffron-clerk/nasrin': { grasps: [holdKeepsake('quill', 190, [80, 80], { by: [0.2, 0.92] })] },
  'velvet-knives/sabine': { grasps: [holdKeepsake('wine', 150, [84, 60], { by: [0.5, 0.7] })], shift: [-30, 0] },
  'amayadori/asagiri': {
    grasps: [umbrella, { ...umbrella, drawing: clipToPath('M-40 -96H40V90H-40Z', umbrella.drawing), isBehind: false }],
  },
  'amayadori/koharu': {
    atop: holdKeepsake('paperboat', 210, [0, 0], { by: [0.5, 0.8] }).drawing,
    topped: 'paperboat',
    shift: [0, 60],
  },
  'lindenau/mathilda': { grasps: [holdKeepsake('pocketwatch', 120, [76, 40], { by: [0.5, 0.06], isHung: true })] },
  'lindenau/emil': {
    grasps: [holdKeepsake('alarmclock', 220, [84, 150], { by: [0.92, 0.72], and: [-50, 156] })],
  },
  'tamarind-house/shirin': {
    grasps: [holdKeepsake('blueprint', 260, [110, 150], { by: [0.95, 0.5], and: [-110, 150], isOpen: true })],
  },
  'tamarind-house/tuli': {
    grasps: [holdKeepsake('binoculars', 170, [110, -70], { by: [0.95, 0.6], and: [-20, -70] })],
  },
  'school-of-losing/tavit': { grasps: [holdKeepsake('shoe', 170, [58, 100], { by: [0.2, 0.4], isMirrored: true })] },
  'small-sun/joss': {
    grasps: [holdKeepsake('star', 200, [90, 140], { by: [0.8, 0.8], and: [-30, 140], isOpen: true })],
  },
  'small-sun/vint': { grasps: [holdKeepsake('lightbulb', 120, [80, 40], { by: [0.5, 0.9] })] },
  'milk-round/pellow': { grasps: [createGraspForDrawing(castBelongings.pint, [80, 96], { called: 'milk' })] },
  'milk-round/row': { grasps: [holdKeepsake('house', 120, [80, 90], { by: [0.5, 0.95] })] },
  'seven-minutes/emeric': { grasps: [holdKeepsake('candle', 150, [60, 110], { by: [0.5, 0.9], and: [30, 120] })] },
  'seven-minutes/perpetua': {
    grasps: [holdKeepsake('cup', 180, [100, 100], { by: [0.9, 0.8], and: [-40, 104], isOpen: true })],
  },
  'upper-marl/rooster': { grasps: [holdAtMouth({ name: 'lollipop' })] },
  'no-such-monday/keziah': { grasps: [holdKeepsake('apple', 96, [76, 92], { by: [0.5, 0.96] })] },
  'four-miles/bea': { grasps: [holdKeepsake('teapot', 190, [90, 110], { by: [0.9, 0.5] })] },
  'storm-called-mildred/augusta': { grasps: [holdKeepsake('bell', 120, [80, 60], { by: [0.5, 0.04], isHung: true })] },
  'storm-called-mildred/norris': { grasps: [holdKeepsake('lighthouse', 220, [84, 130], { by: [0.5, 0.9] })] },
  'creators/barnaby': { grasps: [holdKeepsake('pie', 150, [74, 112], { by: [0.5, 1] })], shift: [-20, 0] },
};
