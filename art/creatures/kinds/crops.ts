/*
 * Turns a drawing of a crop into a picture of it growing. Root crops sit behind a mound of soil
 * under a fan of leaves; any other name gets four shrunken copies on a leafy stem.
 */
import { darkenColour, inkedShape, inkedTube, inkLine, repeatDrawing, transformDrawing } from './drawingKit';
import { fruit } from './food';

const ROOTS = /^(?:carrot|onion|potato)$/;
const CROPS = new Set([...Object.keys(fruit), 'apple', 'mushroom']);
export const isCrop = (name: string) => CROPS.has(name) && name !== 'mushroom' && name !== 'jackolantern';

const GREEN = '#4A9C46';
const leaf = (x: number, y: number, turn: number, size: number) =>
  transformDrawing(
    inkedShape('M0 0C14 -44 66 -62 104 -40C92 0 44 22 0 0Z', GREEN) +
      inkLine('M8 -4C36 -22 62 -32 86 -36', darkenColour(GREEN), 5),
    x,
    y,
    size,
    turn,
  );
const soil = inkedShape('M-150 150C-120 104 -40 92 0 92C40 92 120 104 150 150Z', '#6A4630');

/**
 * The soil comes last in both branches because it has to cover the lower part of the root or the
 * foot of the stem at 120. The five root leaves turn from -150 to -30, a fan centred on straight
 * up.
 */
export const drawGrowingCrop = (name: string, drawing: string): string =>
  ROOTS.test(name)
    ? repeatDrawing(5, i => leaf(0, 40, -150 + i * 30, 1.1)) + transformDrawing(drawing, 0, 96, 0.44) + soil
    : inkedTube('M0 120C-10 40 12 -60 0 -180', '#5E8A3C', 13) +
      repeatDrawing(6, i => leaf(i % 2 ? 4 : -4, 70 - i * 44, i % 2 ? -6 : -168, 1 - i * 0.06)) +
      transformDrawing(drawing, -64, 46, 0.24) +
      transformDrawing(drawing, 70, 6, 0.24) +
      transformDrawing(drawing, -48, -66, 0.22) +
      transformDrawing(drawing, 46, -112, 0.19) +
      soil;
