import sharp, { type Sharp, type SharpOptions } from 'sharp';

// SVG files are not allowed as images, because a short one can take hours to draw.
sharp.block({ operation: ['VipsForeignLoadSvgFile'] });
// The cache is useless, because each file is opened only once.
sharp.cache(false);

/** Milliseconds that decoding an image may take. `WORK_OF_A_MILLION` is added for each million pixels. */
const MAX_WORK = 2000;
const WORK_OF_A_MILLION = 50;

/** Everything that the server does with untrusted images. It runs in a separate process. */
const looks = {
  head: (picture: Sharp) => picture.metadata(),

  /** Checks whether the whole file can be decoded. */
  isWhole: (picture: Sharp) =>
    picture
      .resize(16, 16)
      .raw()
      .toBuffer()
      .then(
        () => true,
        () => false,
      ),

  /** Whether decoding takes a normal time for this size. Broken images count as quick. */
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

  /** Average brightness of each colour, from 0 to 255. */
  async light(picture: Sharp) {
    const { channels } = await picture.removeAlpha().toColourspace('srgb').stats();
    return channels.map(({ mean }) => mean);
  },

  smaller(picture: Sharp, side: number, format: string, isMoving: boolean) {
    const small = (isMoving ? picture : picture.autoOrient()).resize(side, side, { fit: 'inside' });
    // Low effort, because compressing these formats is slow.
    if (format === 'heif') return small.avif({ effort: 2 }).toBuffer();
    if (format === 'gif') return small.gif({ effort: 1 }).toBuffer();
    if (format === 'webp') return small.webp({ effort: 2 }).toBuffer();
    return small.toFormat(format as 'png').toBuffer();
  },
};
export type ImageOperations = typeof looks;

export interface ImageOperationJob {
  name: keyof ImageOperations;
  file: string;
  options?: SharpOptions;
  rest: unknown[];
}

export const make = ({ name, file, options, rest }: ImageOperationJob) =>
  (looks[name] as (picture: Sharp, ...rest: unknown[]) => Promise<unknown>)(sharp(file, options), ...rest);
