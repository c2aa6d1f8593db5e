/*
 * Paints the portrait of a story's player from a table of layouts, each with a background and,
 * mostly, something held. The background goes onto a fresh canvas first, and the shared portrait
 * painter then lays the person and their item over it. Grasps and backgrounds are made once, when
 * the module loads, and are reused for every picture, so nothing may alter them. A story has to be
 * in this table and in the table of faces to be painted.
 */
import type { Grasp } from '../../bodies/grasp';
import type { Point } from '../../bodies/pose';
import type { PersonMovement } from '../../heads/personMovementTypes';
import { playerFaces } from '../../heads/players';
import { FLAT_PRINT_SETTINGS, paintOntoCanvas } from '../../lib/flatPrint';
import { LightCanvas } from '../../lib/light';
import { chooseBackgroundColours } from '../../places/portraitBackgroundColours';
import {
  drawDiscBackground,
  drawNightBackground,
  drawRaysBackground,
  drawRingsBackground,
  drawStripesBackground,
  drawWavesBackground,
  type PortraitBackground,
} from '../../places/portraitBackgrounds';
import type { ThingName } from '../../things/drawings';
import { castBelongingDrawings } from '../keepsakes/belongings';
import { createGraspForDrawing, createKeepsakeGrasp, type HoldingOptions } from '../keepsakes/holdingKeepsakes';
import { storyPalette } from '../palettes';
import { createPortraitItem } from './items';
import { convertCanvasToSharpImage, paintPreparedPortrait } from './portrait';
import type { PortraitLayout } from './portraitLayout';

/**
 * A layout with two additions that `player` takes off again, so that the painter receives the
 * plain layout and the held thing separately.
 */
interface Playing extends PortraitLayout {
  ground: PortraitBackground;
  has?: Grasp;
}

/**
 * The grasp is made around the origin, as its place in the picture is worked out later from the
 * layout. Options are spread last, so a `by` among them would replace the one given here.
 */
const held = (name: ThingName, long: number, by: Point, how: HoldingOptions = {}) =>
  createKeepsakeGrasp(name, long, [0, 0], { by, ...how });
/**
 * Shared by two stories, as is the letter below, so a change of size or grip shows in both.
 */
const books = held('bookstack', 250, [0.98, 0.8]);
const letter = held('letter', 170, [0.96, 0.72]);

/**
 * Some backgrounds are used as they are and others are made by a call with a measure, but either
 * way `ground` is a function still waiting for its colours. Drawings that come from belongings
 * rather than from named things are told what they are called: the pint goes by 'milk'.
 */
const players: Record<string, Playing> = {
  'borrowed-winters': {
    at: [470, 640, 1.5],
    lean: 6,
    ground: drawDiscBackground(430),
    has: held('key', 116, [0.5, 0.86], { turn: 8 }),
    thing: [760, 1440, 5, 16],
  },
  'four-miles': {
    at: [520, 640, 1.5],
    isLeft: true,
    ground: drawStripesBackground(24),
    has: held('teapot', 150, [0.5, 0.96]),
    thing: [300, 1480, 4],
  },
  'hollin-moor': { at: [500, 640, 1.45], ground: drawRaysBackground, has: books, thing: [760, 1640, 4] },
  'last-horse': {
    at: [500, 760, 1.5],
    isLeft: true,
    ground: drawDiscBackground(440),
    has: held('horseshoe', 130, [0.14, 0.6]),
    thing: [230, 1420, 5],
  },
  'milk-round': {
    at: [500, 800, 1.45],
    ground: drawNightBackground([760, 330, 170]),
    has: createGraspForDrawing(castBelongingDrawings.pint, [0, 0], { called: 'milk' }),
    thing: [800, 1400, 4.4],
  },
  'no-such-monday': {
    at: [500, 640, 1.55],
    isLeft: true,
    ground: drawRaysBackground,
    has: held('feather', 190, [0.1, 0.92]),
    thing: [220, 1600, 4.4],
  },
  'orrin-deep': {
    at: [450, 640, 1.5],
    ground: drawDiscBackground(470),
    has: held('lantern', 240, [0.5, 0.04]),
    thing: [800, 960, 4.6],
  },
  'quiet-between': {
    at: [540, 620, 1.6],
    isLeft: true,
    ground: drawRingsBackground,
    has: held('sprout', 190, [0.5, 0.96]),
    thing: [250, 1760, 4.4],
  },
  'school-of-losing': { at: [500, 660, 1.5], look: { nod: -8 }, ground: drawRaysBackground },
  'seven-minutes': {
    at: [500, 620, 1.5],
    isLeft: true,
    lean: 8,
    ground: drawWavesBackground(620),
    has: held('pillow', 300, [0.97, 0.7]),
    thing: [900, 1560, 4],
  },
  'small-sun': {
    at: [480, 800, 1.45],
    ground: drawRingsBackground,
    has: held('cup', 112, [0.94, 0.6], { isMirrored: true }),
    thing: [790, 1460, 4.4],
  },
  'storm-called-mildred': {
    at: [500, 640, 1.6],
    isLeft: true,
    ground: drawRaysBackground,
    has: letter,
    thing: [260, 1460, 4, -8],
  },
  'tamarind-house': {
    at: [460, 640, 1.55],
    ground: drawDiscBackground(430),
    has: held('hammer', 230, [0.06, 0.94], { turn: -14 }),
    thing: [800, 1740, 4, 14],
  },
  'upper-marl': {
    at: [500, 620, 1.6],
    isLeft: true,
    ground: drawStripesBackground(),
    has: books,
    thing: [760, 1680, 4],
  },
  'villain-probation': {
    at: [480, 620, 1.5],
    lean: -6,
    ground: drawRaysBackground,
    has: createGraspForDrawing(`<g transform="translate(-68 -34)">${castBelongingDrawings.clipboard}</g>`, [0, 0], {
      called: 'clipboard',
    }),
    thing: [760, 1760, 4, 6],
  },
  'wrong-window': {
    at: [520, 640, 1.55],
    isLeft: true,
    ground: drawWavesBackground(560),
    has: letter,
    thing: [300, 1480, 4, -6],
  },
};

/**
 * Gives undefined for an unknown story and also for a player with empty hands, as in
 * 'school-of-losing'.
 */
export const findThingsHeldByPlayer = (story: string) => players[story]?.has?.called;

/**
 * What comes back depends on whether a movement is given at all: even an empty one yields a sharp
 * image still to be encoded, while leaving it out yields the developed print.
 */
export async function player(story: string, width: number, height: number, moved?: PersonMovement) {
  const canvas = new LightCanvas(width, height);
  const face = playerFaces[story]!;
  // An unknown story throws here, which the caller sees as a rejected promise.
  const { ground, has, ...poster } = players[story]!;
  paintOntoCanvas(canvas, ground(chooseBackgroundColours(storyPalette(story), face)));
  paintPreparedPortrait(canvas, { face, poster, item: createPortraitItem(poster, has) }, moved ?? {});
  return moved ? convertCanvasToSharpImage(canvas) : canvas.develop(FLAT_PRINT_SETTINGS);
}
