import type { Sharp, SharpOptions } from 'sharp';
import { createQueue } from '../kit/lines';

/** The machine has few threads for this, and every answer is packed by the same. Nobody has more than one of them. */
const inTurn = createQueue(2, 'line');
/** What a picture says of itself stands at its beginning: nobody waits for that behind somebody's large ones. */
const atOnce = createQueue(4, 'line');
/** A moving picture has all its frames drawn anew, which takes a hundred times as long as somebody's photograph. */
export const moving = createQueue(2, 'line');

/**
 * Looks at a file that somebody has sent as a picture. Drawings that are written as text are no pictures here, whatever
 * their file is called: a short one can take hours.
 */
export const lookAt = <T>(
  file: string,
  look: (picture: Sharp) => Promise<T>,
  options?: SharpOptions,
  queue = inTurn,
): Promise<T> =>
  queue(async () => {
    const { default: sharp } = await import('sharp');
    sharp.block({ operation: ['VipsForeignLoadSvgFile'] });
    return look(sharp(file, options));
  });

/** What the beginning of a file says of the picture in it. */
export const headOf = (file: string, options?: SharpOptions) =>
  lookAt(file, picture => picture.metadata(), options, atOnce);
