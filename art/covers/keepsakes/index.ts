/*
 * Lists what members of the cast have with them in their portraits: things in the hands, things on
 * the head, and how far the person is moved to make room. All of it is worked out once, when the
 * module loads, and is shared by everyone who reads it, so a grasp must not be changed in place.
 * Points are measured from the neck, with negative numbers to the left and upwards, while `by` is
 * a fraction of the thing's own size. The table is partial: a name without an entry gives
 * undefined, and the reader has to allow for that.
 */
import type { FaceName } from '../../heads/faces';
import { clipToPath } from '../../heads/visage/lines';
import { holdAtMouth } from '../../things/holding';
import { castBelongingDrawings } from './belongings';
import {
  createGraspForDrawing,
  createGraspOfEmptyFarHand,
  createKeepsakeGrasp,
  type Keepsake,
  near,
} from './holdingKeepsakes';

/**
 * Kept apart because one person holds it twice. The whole umbrella goes behind the body, and then
 * a copy, clipped to a box 80 wide, from 96 above to 90 below the origin of the drawing, goes in
 * front. The copy takes its place and span from this grasp, so both parts stay in line when the
 * point here is moved. It has to set `isBehind` to false itself, since the spread would otherwise
 * carry over the true from here. The hand is 0.86 of the way down the thing.
 */
const umbrella = createKeepsakeGrasp('umbrella', 420, [88, 90], { by: [0.5, 0.86], isBehind: true });

/**
 * Things on the head use only the `drawing` of a grasp made at 0, 0; the name is lost with the
 * rest, so `topped` gives it again. Drawings from `castBelongingDrawings` have no name either
 * unless `called` is set. `and` is given from the neck but stored from the first hand: 64, 128
 * with -30, 134 becomes -94, 6. `middle` moves a drawing away from the hand: the spyglass, held at
 * 110, -84 with its middle at 52, -96, is drawn 58 further left and 12 higher. Empty hands are
 * open unless false is passed.
 */
export const keepsakesByCastMember: Partial<Record<FaceName, Keepsake>> = {
  'hollin-moor/ottoline': { grasps: [createKeepsakeGrasp('fireflyjar', 130, [70, 116], { by: [0.5, 0.9] })] },
  'hollin-moor/isaure': { atop: castBelongingDrawings.books, topped: 'bookstack', shift: [0, 150] },
  'kestrel-bridge/wren': {
    grasps: [createKeepsakeGrasp('walkietalkie', 150, [80, 70], { by: [0.5, 0.86], turn: -14 })],
  },
  'wrong-window/theo': {
    grasps: [createKeepsakeGrasp('paperplane', 130, [90, 70], { by: [0.6, 0.7] })],
    shift: [-40, 0],
  },
  'wrong-window/abara': {
    grasps: [
      createGraspForDrawing(`<g transform="scale(0.72)">${castBelongingDrawings.keys}</g>`, [80, 60], {
        isHung: true,
        called: 'keys',
      }),
    ],
  },
  'second-violin/julian': {
    grasps: [
      createKeepsakeGrasp('violin', 400, [186, 14], { by: [0.5, 0.12], turn: 74 }),
      createGraspForDrawing(castBelongingDrawings.bow, [-30, 160], { isFar: true }),
    ],
  },
  'borrowed-winters/ysolt': { grasps: [createKeepsakeGrasp('handfan', 170, [30, 84], { by: [0.5, 0.95], turn: -24 })] },
  'thorn-ambassador/ashkir': { grasps: [createKeepsakeGrasp('rose', 190, [76, 96], { by: [0.5, 0.8], turn: -10 })] },
  'orrin-deep/ilse': {
    grasps: [createKeepsakeGrasp('lantern', 170, [86, 14], { by: [0.5, 0.04], isHung: true })],
    shift: [-40, 0],
  },
  'orrin-deep/kestin': { grasps: [createKeepsakeGrasp('candle', 150, [60, 110], { by: [0.5, 0.9] })], shift: [0, 90] },
  'used-dragon/brisket': {
    atop: createKeepsakeGrasp('goose', 170, [0, 0], { by: [0.5, 0.98] }).drawing,
    topped: 'goose',
    shift: [0, 120],
  },
  'villain-probation/malgrath': {
    grasps: [createKeepsakeGrasp('rollingpin', 280, [70, 110], { by: [0.5, 0.7], turn: -50 })],
  },
  'villain-probation/dottie': {
    atop: createKeepsakeGrasp('breadtray', 230, [0, 0], { by: [0.5, 0.96] }).drawing,
    topped: 'breadtray',
    shift: [0, 90],
  },
  'villain-probation/finch': {
    grasps: [createKeepsakeGrasp('jar', 150, [64, 128], { by: [0.9, 0.6], and: [-30, 134] })],
  },
  'map-draws-back/zahra': {
    grasps: [
      createGraspForDrawing(castBelongingDrawings.spyglass, [110, -84], { middle: [52, -96], called: 'spyglass' }),
    ],
    shift: [-110, 0],
  },
  'map-draws-back/tobias': {
    grasps: [createKeepsakeGrasp('chart', 250, [110, 120], { by: [0.95, 0.5], and: [-100, 124], isOpen: true })],
  },
  'last-season/vivian': { grasps: [createKeepsakeGrasp('skull', 110, [84, 90], { by: [0.5, 0.95] })], shift: [-30, 0] },
  'tideglass/ansel': { grasps: [createKeepsakeGrasp('cup', 130, [84, 76], { by: [0.96, 0.5] })] },
  'house-count/wick': { grasps: [createKeepsakeGrasp('doll', 200, [50, 150], { by: [0.5, 0.5] })] },
  'ninth-log/maud': {
    grasps: [createGraspForDrawing(castBelongingDrawings.lens, [140, 14], { middle: [56, -96], called: 'lens' })],
  },
  'snow-line/irena': { grasps: [createKeepsakeGrasp('cocktail', 140, [84, 60], { by: [0.5, 0.72] })], shift: [-30, 0] },
  'snow-line/finlay': { grasps: [createKeepsakeGrasp('potion', 120, [76, 96], { by: [0.5, 0.95] })] },
  'plum-third/hana': { grasps: [createKeepsakeGrasp('teddybear', 170, [64, 96], { by: [0.5, 0.7] })] },
  'quiet-fist/lian': { grasps: [near([40, 96], false), createGraspOfEmptyFarHand([0, 96])] },
  'broken-sky/ruolan': { grasps: [createKeepsakeGrasp('bowl', 140, [70, 100], { by: [0.9, 0.7], and: [-24, 104] })] },
  'old-iron/magpie': { grasps: [createKeepsakeGrasp('sunflower', 210, [80, 90], { by: [0.5, 0.84], turn: 8 })] },
  'old-iron/rook': { grasps: [createKeepsakeGrasp('wrench', 300, [80, 120], { by: [0.5, 0.8], turn: 12 })] },
  'fallow-road/saoirse': { grasps: [createKeepsakeGrasp('football', 130, [84, 130], { by: [0.8, 0.7] })] },
  'saffron-clerk/nasrin': { grasps: [createKeepsakeGrasp('quill', 190, [80, 80], { by: [0.2, 0.92] })] },
  'velvet-knives/sabine': { grasps: [createKeepsakeGrasp('wine', 150, [84, 60], { by: [0.5, 0.7] })], shift: [-30, 0] },
  'amayadori/asagiri': {
    grasps: [umbrella, { ...umbrella, drawing: clipToPath('M-40 -96H40V90H-40Z', umbrella.drawing), isBehind: false }],
  },
  'amayadori/koharu': {
    atop: createKeepsakeGrasp('paperboat', 210, [0, 0], { by: [0.5, 0.8] }).drawing,
    topped: 'paperboat',
    shift: [0, 60],
  },
  'lindenau/mathilda': {
    grasps: [createKeepsakeGrasp('pocketwatch', 120, [76, 40], { by: [0.5, 0.06], isHung: true })],
  },
  'lindenau/emil': {
    grasps: [createKeepsakeGrasp('alarmclock', 220, [84, 150], { by: [0.92, 0.72], and: [-50, 156] })],
  },
  'tamarind-house/shirin': {
    grasps: [createKeepsakeGrasp('blueprint', 260, [110, 150], { by: [0.95, 0.5], and: [-110, 150], isOpen: true })],
  },
  'tamarind-house/tuli': {
    grasps: [createKeepsakeGrasp('binoculars', 170, [110, -70], { by: [0.95, 0.6], and: [-20, -70] })],
  },
  'school-of-losing/tavit': {
    grasps: [createKeepsakeGrasp('shoe', 170, [58, 100], { by: [0.2, 0.4], isMirrored: true })],
  },
  'small-sun/joss': {
    grasps: [createKeepsakeGrasp('star', 200, [90, 140], { by: [0.8, 0.8], and: [-30, 140], isOpen: true })],
  },
  'small-sun/vint': { grasps: [createKeepsakeGrasp('lightbulb', 120, [80, 40], { by: [0.5, 0.9] })] },
  'milk-round/pellow': { grasps: [createGraspForDrawing(castBelongingDrawings.pint, [80, 96], { called: 'milk' })] },
  'milk-round/row': { grasps: [createKeepsakeGrasp('house', 120, [80, 90], { by: [0.5, 0.95] })] },
  'seven-minutes/emeric': {
    grasps: [createKeepsakeGrasp('candle', 150, [60, 110], { by: [0.5, 0.9], and: [30, 120] })],
  },
  'seven-minutes/perpetua': {
    grasps: [createKeepsakeGrasp('cup', 180, [100, 100], { by: [0.9, 0.8], and: [-40, 104], isOpen: true })],
  },
  'upper-marl/rooster': { grasps: [holdAtMouth({ name: 'lollipop' })] },
  'no-such-monday/keziah': { grasps: [createKeepsakeGrasp('apple', 96, [76, 92], { by: [0.5, 0.96] })] },
  'four-miles/bea': { grasps: [createKeepsakeGrasp('teapot', 190, [90, 110], { by: [0.9, 0.5] })] },
  'storm-called-mildred/augusta': {
    grasps: [createKeepsakeGrasp('bell', 120, [80, 60], { by: [0.5, 0.04], isHung: true })],
  },
  'storm-called-mildred/norris': { grasps: [createKeepsakeGrasp('lighthouse', 220, [84, 130], { by: [0.5, 0.9] })] },
  'creators/barnaby': { grasps: [createKeepsakeGrasp('pie', 150, [74, 112], { by: [0.5, 1] })], shift: [-20, 0] },
};
