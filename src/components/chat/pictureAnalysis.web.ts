/*
 * Analyses a picture's pixels in the browser and remembers the result by url. The picture is
 * loaded, drawn into a tiny canvas and searched for a figure with transparent space above it,
 * while its brightness and a tint are computed from the same pixels. Only a picture without such a
 * figure is drawn again, larger, to find its less detailed sides. If the pixels can't be read,
 * just the width and height are returned.
 */
import { computeCharacterTintFromBackground } from '@/helpers/media/sceneLight';
import { CHARACTER_PLACEMENTS, type PictureAnalysis } from './artFraming';
import { findLeastDetailedSide } from './characterSide';

const ROWS = 128;
const COLUMNS = 16;
/**
 * Alpha, from 0 to 255, that a pixel must exceed to count as part of a figure.
 */
const SOLID = 128;
/** Width and height in pixels of the small copy in which a picture is analysed. It shows objects but no fine detail. */
const [ACROSS, DOWN] = [72, 128];

/**
 * Holds the promises, so that simultaneous requests for a url share one load; the map below holds
 * finished results for callers that can't wait.
 */
const looks = new Map<string, Promise<PictureAnalysis | null>>();
const known = new Map<string, PictureAnalysis | null>();

/** Resolves with null if the picture can't be loaded. */
export function analyzePicture(url: string): Promise<PictureAnalysis | null> {
  // A failure becomes null before it is stored, so it is remembered like a result and not tried
  // again.
  const look = looks.get(url) ?? read(url).catch(() => null);
  looks.set(url, look);
  void look.then(sight => known.set(url, sight));
  return look;
}

/** Returns undefined if the picture has not been analysed. */
export const getCachedPictureAnalysis = (url: string): PictureAnalysis | null | undefined => known.get(url);

async function read(url: string): Promise<PictureAnalysis> {
  const picture = new Image();
  picture.src = url;
  await picture.decode();
  const { naturalWidth: width, naturalHeight: height } = picture;
  return { width, height, ...seenIn(picture) };
}

function smallCopy(picture: HTMLImageElement, width: number, height: number) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, width, height);
  return context.getImageData(0, 0, width, height).data;
}

function seenIn(picture: HTMLImageElement): Omit<PictureAnalysis, 'width' | 'height'> {
  let data: Uint8ClampedArray;
  try {
    data = smallCopy(picture, COLUMNS, ROWS);
  } catch {
    // The browser doesn't let scripts read the pixels of a picture from another server.
    return {};
  }
  // Looks only at the middle half of a row, columns 4 to 11 of 16, so solid pixels near the sides
  // don't count. The added 3 picks the alpha value.
  const isSolid = (row: number) =>
    Array.from({ length: COLUMNS / 2 }, (_, i) => data[4 * (row * COLUMNS + COLUMNS / 4 + i) + 3]!).some(
      alpha => alpha > SOLID,
    );
  const rows = Array.from({ length: ROWS }, (_, row) => row).filter(isSolid);
  const [top = 0] = rows;
  // A solid first row, or no solid row at all, gives top 0 and so no figure. Solid rows from 32 to
  // 127 give top 32 / 128 = 0.25 and bottom 128 / 128 = 1.
  const figure = top > 0 ? { top: top / ROWS, bottom: (rows.at(-1)! + 1) / ROWS } : undefined;
  return { figure, light: lightIn(data), tint: tintIn(data), sides: figure ? undefined : sidesIn(picture) };
}

function sidesIn(picture: HTMLImageElement): PictureAnalysis['sides'] {
  const copy = smallCopy(picture, ACROSS, DOWN);
  return {
    above: findLeastDetailedSide(copy, ACROSS, CHARACTER_PLACEMENTS.above),
    beside: findLeastDetailedSide(copy, ACROSS, CHARACTER_PLACEMENTS.beside),
  };
}

/**
 * Averages the brightest channel of each pixel on a scale from 0 to 1: half white and half black
 * gives 0.5. Alpha is ignored.
 */
function lightIn(data: Uint8ClampedArray) {
  let sum = 0;
  for (let i = 0; i < data.length; i += 4) sum += Math.max(data[i]!, data[i + 1]!, data[i + 2]!);
  return sum / (255 * (data.length / 4));
}

const CLEAR = 0.92;

function tintIn(data: Uint8ClampedArray) {
  const light = computeCharacterTintFromBackground(data, 4);
  // Raises a dark tint until its strongest channel reaches 0.92, but never darkens one. Parts of
  // 0.46, 0.23 and 0.23 are doubled and give rgb(235,117,117).
  const power = Math.max(1, CLEAR / Math.max(...light));
  return `rgb(${light.map(part => Math.round(255 * Math.min(1, power * part)))})`;
}
