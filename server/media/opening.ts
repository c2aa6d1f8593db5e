import sharp, { type Sharp, type SharpOptions } from 'sharp';

// Drawings that are written as text are no pictures here, whatever their file is called: a short one can take hours.
sharp.block({ operation: ['VipsForeignLoadSvgFile'] });
// Only whoever works for others keeps what they have opened.
sharp.cache(false);

/** Milliseconds of work that the largest picture here may be to open, and each further million of its points. */
const MAX_WORK = 2000;
const WORK_OF_A_MILLION = 50;

/** All that this server does with pictures whose makers it doesn't know. It runs in a process of its own. */
const looks = {
  /** What its beginning says of it. */
  head: (picture: Sharp) => picture.metadata(),

  /** Whether it opens to its end. */
  isWhole: (picture: Sharp) =>
    picture
      .resize(16, 16)
      .raw()
      .toBuffer()
      .then(
        () => true,
        () => false,
      ),

  /** Whether everybody who sees it could open it as quickly as others of its size. A broken one costs nothing more. */
  async isQuick(picture: Sharp, points: number) {
    const before = process.cpuUsage();
    await picture
      .resize(16, 16, { fastShrinkOnLoad: false })
      .raw()
      .toBuffer()
      .catch(() => {});
    const { user, system } = process.cpuUsage(before);
    return (user + system) / 1000 < MAX_WORK + WORK_OF_A_MILLION * (points / 1e6);
  },

  /** How bright it is, from 0 to 255, by colours. */
  async light(picture: Sharp) {
    const { channels } = await picture.removeAlpha().toColourspace('srgb').stats();
    return channels.map(({ mean }) => mean);
  },

  /** The same picture, as its camera was held, with sides of so many points at most. */
  smaller(picture: Sharp, side: number, format: string, isMoving: boolean) {
    const small = (isMoving ? picture : picture.autoOrient()).resize(side, side, { fit: 'inside' });
    // Others wait for it, and these kinds take as long as they may.
    if (format === 'heif') return small.avif({ effort: 2 }).toBuffer();
    if (format === 'gif') return small.gif({ effort: 1 }).toBuffer();
    if (format === 'webp') return small.webp({ effort: 2 }).toBuffer();
    return small.toFormat(format as 'png').toBuffer();
  },
};
export type Looks = typeof looks;

export interface Look {
  name: keyof Looks;
  file: string;
  options?: SharpOptions;
  rest: unknown[];
}

export const make = ({ name, file, options, rest }: Look) =>
  (looks[name] as (picture: Sharp, ...rest: unknown[]) => Promise<unknown>)(sharp(file, options), ...rest);
