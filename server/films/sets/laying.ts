import { smooth } from '../easing';
import { lerp, type Pixels } from './pixels';
import type { Sheet } from './sheets';

/** From where a picture is taken: what of the stage is in its middle, and how near. */
export interface Camera {
  x: number;
  y: number;
  zoom: number;
  /** How far they have got. */
  passed: number;
  /** Pixels of a unit of the stage at zoom 1. */
  unit: number;
  /** What is in the middle if nobody asks for anything else. */
  middle: number;
  /** How large a place is behind everybody, beside how it was drawn: a tall picture has little room for what tells where one is. */
  back?: number;
}

/** Where the land ends, and the sky begins. */
const HORIZON = -190;

/** How near the camera is to somebody: from 0, where the ground below them is seen, to 1. */
export function nearness({ y, zoom, unit }: Camera, height: number) {
  const foot = y + height / 2 / unit / zoom;
  return zoom > 1 ? smooth((-foot - 30) / 190) : 0;
}

/**
 * What of a layer is seen. Whatever is farther away passes more slowly and grows less. Where nobody's feet are seen, all of it is
 * the place behind them, and stays in the picture.
 */
export function seenOf(far: number, camera: Camera, near: number) {
  const { x, y, zoom, passed, middle, back = 1 } = camera;
  const open = zoom ** (1 - (zoom > 1 ? 0.5 : 0.3) * far);
  const scale = open * (1 - near) + (1 + (zoom - 1) * 0.3) * near;
  const level = HORIZON - ((HORIZON - y) * zoom) / open;
  const up = level * (1 - near) + (middle - 40) * near;
  return {
    x: ((x * (1 - 0.6 * near) + passed) * (1 - far)) / back,
    y: HORIZON - (HORIZON - up) / back,
    zoom: scale * back,
  };
}

/** Lays all sheets into a picture, the nearest first: whatever is covered is never looked at. `isOpen` if something is behind. */
export function lay(
  sheets: readonly Sheet[],
  camera: Camera,
  width: number,
  height: number,
  near: number,
  isOpen = false,
) {
  const picture = new Int32Array(width * height);
  const all = sheets.filter(sheet => sheet.height).map(sheet => waysInto(sheet, camera, width, height, near));
  for (let y = 0; y < height; y++) {
    const row = picture.subarray(y * width, (y + 1) * width);
    for (let i = all.length - 1; i >= 0; i--) if (layRow(row, all[i]!, y, i === 0 && !isOpen)) break;
  }
  return picture;
}

/**
 * What is before everybody was drawn for the edges of a wide picture, which shows the stage that far up and down. In a narrow one
 * there is less room for it: so much to each side is seen, and no mere strip of a pillar.
 */
const [ACROSS, UP, DOWN] = [575, -810, 90];
/** Half of a wide picture. */
const WIDELY = 740;

/** What is before everybody, at the edges of a picture of any shape; it stays there, whatever the camera does. */
export function frontOf(sheet: Sheet, unit: number, width: number, height: number): Pixels {
  const picture = new Int32Array(width * height);
  if (!sheet.height) return picture;
  const across = width / 2 / unit;
  const zoom = across < WIDELY ? across / ACROSS : 1;
  const half = height / 2 / unit / zoom;
  const from = (y: number) => waysInto(sheet, { x: 0, y, zoom, passed: 0, unit, middle: y }, width, height, 0);
  // What hangs into a tall picture does so from its upper edge, and pillars go on between what is above and below.
  const [upper, lower] = [from(UP + half), from(DOWN - half)];
  const part = Math.floor(((DOWN - UP) / 2) * unit * zoom);
  const row = new Int32Array(width);
  for (let line = 0; line < height; line++) {
    row.fill(0);
    if (line < height / 2) layRow(row, upper, Math.min(line, part), false);
    else layRow(row, lower, Math.max(line, height - part), false);
    picture.set(row, line * width);
  }
  return picture;
}

/** Which column of a sheet is seen in each column of the picture. */
function waysInto(sheet: Sheet, camera: Camera, width: number, height: number, near: number) {
  const seen = seenOf(sheet.far, camera, near);
  const step = sheet.scale / (camera.unit * seen.zoom);
  const columns = new Int32Array(width);
  const parts = new Uint8Array(width);
  const first = (seen.x * sheet.scale + sheet.width / 2 - (width / 2) * step) % sheet.width;
  for (let x = 0; x < width; x++) {
    const at = first + x * step;
    const column = Math.floor(at);
    columns[x] = ((column % sheet.width) + sheet.width) % sheet.width;
    parts[x] = (at - column) * 256;
  }
  return { sheet, columns, parts, step, from: (seen.y - sheet.top) * sheet.scale - (height / 2) * step };
}

/** Says whether nothing behind it is seen in that row. */
function layRow(
  row: Pixels,
  { sheet, columns, parts, step, from }: ReturnType<typeof waysInto>,
  y: number,
  isLast: boolean,
) {
  const { width, height, pixels } = sheet;
  const at = from + y * step;
  if (!isLast && ((at <= -1 && !sheet.isEndless) || (at >= height && !sheet.isDeep))) return false;
  const own = Math.min(height - 1, Math.max(0, at));
  const upper = Math.floor(own);
  const part = Math.floor((own - upper) * 256);
  const one = upper * width;
  const other = Math.min(height - 1, upper + 1) * width;
  let isFull = true;
  // What belongs to another module is looked up whenever it is called, and here that is for each pixel.
  const mix = lerp;
  for (let x = 0; x < row.length; x++) {
    const there = row[x]!;
    const alpha = there >>> 24;
    if (alpha > 250) continue;
    const left = columns[x]!;
    const right = left + 1 === width ? 0 : left + 1;
    const a = pixels[one + left]!;
    const b = pixels[one + right]!;
    const c = pixels[other + left]!;
    const d = pixels[other + right]!;
    const above = a === b ? a : mix(a, b, parts[x]!);
    const below = c === d ? c : mix(c, d, parts[x]!);
    const colour = above === below ? above : mix(above, below, part);
    const sum = alpha ? there + mix(0, colour, 256 - alpha) : colour;
    row[x] = sum;
    if (sum >>> 24 <= 250) isFull = false;
  }
  return isFull;
}
