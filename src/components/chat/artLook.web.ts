const ROWS = 128;
const COLUMNS = 16;
const SOLID = 128;

const known = new Map<string, Promise<number | null>>();

/**
 * Resolves once a picture can be drawn at once, with where a figure without a ground begins, in parts of its height: that is
 * the top of a head. Null for pictures that fill their frame, and for those that only another server may read.
 */
export function lookAtArt(url: string): Promise<number | null> {
  const look = known.get(url) ?? read(url).catch(() => null);
  known.set(url, look);
  return look;
}

async function read(url: string) {
  const picture = new Image();
  picture.src = url;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = COLUMNS;
  canvas.height = ROWS;
  const context = canvas.getContext('2d')!;
  context.drawImage(picture, 0, 0, COLUMNS, ROWS);
  const { data } = context.getImageData(0, 0, COLUMNS, ROWS);
  // A raised hand stands at the sides.
  const isSolid = (row: number) =>
    Array.from({ length: COLUMNS / 2 }, (_, i) => data[4 * (row * COLUMNS + COLUMNS / 4 + i) + 3]!).some(
      alpha => alpha > SOLID,
    );
  const top = Array.from({ length: ROWS }, (_, row) => row).findIndex(isSolid);
  return top > 0 ? top / ROWS : null;
}
