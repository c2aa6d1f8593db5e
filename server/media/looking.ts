import type { Sharp, SharpOptions } from 'sharp';
import { createQueue } from '../kit/lines';

/** The machine has few threads for this, and every answer is packed by the same. */
const inTurn = createQueue(2);

/**
 * Looks at a file that somebody has sent as a picture. Drawings that are written as text are no pictures here, whatever
 * their file is called: a short one can take hours.
 */
export const lookAt = <T>(file: string, look: (picture: Sharp) => Promise<T>, options?: SharpOptions): Promise<T> =>
  inTurn(async () => {
    const { default: sharp } = await import('sharp');
    sharp.block({ operation: ['VipsForeignLoadSvgFile'] });
    return look(sharp(file, options));
  });
