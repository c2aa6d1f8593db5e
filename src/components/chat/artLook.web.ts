import { roomLight } from '@/helpers/media/roomLight';
import { type Sight, STANDS } from './artShot';
import { quietSide } from './quietSide';

const ROWS = 128;
const COLUMNS = 16;
const SOLID = 128;
/** So small, a scene has its things left, and none of its grain. */
const [ACROSS, DOWN] = [72, 128];

const looks = new Map<string, Promise<Sight | null>>();
const known = new Map<string, Sight | null>();

/**
 * Resolves once a picture can be drawn at once, with its size and where a figure without a ground stands in it. Null for
 * pictures that can't be loaded.
 */
export function lookAtArt(url: string): Promise<Sight | null> {
  const look = looks.get(url) ?? read(url).catch(() => null);
  looks.set(url, look);
  void look.then(sight => known.set(url, sight));
  return look;
}

/** What `lookAtArt` has seen so far. */
export const knownSight = (url: string): Sight | null | undefined => known.get(url);

async function read(url: string): Promise<Sight> {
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

function seenIn(picture: HTMLImageElement): Omit<Sight, 'width' | 'height'> {
  let data: Uint8ClampedArray;
  try {
    data = smallCopy(picture, COLUMNS, ROWS);
  } catch {
    // Another server's picture, which only people may read.
    return {};
  }
  // A raised hand stands at the sides.
  const isSolid = (row: number) =>
    Array.from({ length: COLUMNS / 2 }, (_, i) => data[4 * (row * COLUMNS + COLUMNS / 4 + i) + 3]!).some(
      alpha => alpha > SOLID,
    );
  const rows = Array.from({ length: ROWS }, (_, row) => row).filter(isSolid);
  const [top = 0] = rows;
  const figure = top > 0 ? { top: top / ROWS, bottom: (rows.at(-1)! + 1) / ROWS } : undefined;
  return { figure, light: lightIn(data), tint: tintIn(data), sides: figure ? undefined : sidesIn(picture) };
}

function sidesIn(picture: HTMLImageElement): Sight['sides'] {
  const copy = smallCopy(picture, ACROSS, DOWN);
  return { above: quietSide(copy, ACROSS, STANDS.above), beside: quietSide(copy, ACROSS, STANDS.beside) };
}

function lightIn(data: Uint8ClampedArray) {
  let sum = 0;
  for (let i = 0; i < data.length; i += 4) sum += Math.max(data[i]!, data[i + 1]!, data[i + 2]!);
  return sum / (255 * (data.length / 4));
}

/** A face is what people look at: the light colours it, and hardly darkens it. */
const CLEAR = 0.92;

function tintIn(data: Uint8ClampedArray) {
  const light = roomLight(data, 4);
  const power = Math.max(1, CLEAR / Math.max(...light));
  return `rgb(${light.map(part => Math.round(255 * Math.min(1, power * part)))})`;
}
