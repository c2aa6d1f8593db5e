import * as songs from '../../models/composer/lyricist/house';
import * as shown from '../../models/passages/shown';
import * as videos from '../../models/video/desk';
import * as noises from '../../models/video/noises';

/** Whoever takes long texts of people apart, by what they are about. */
const readers = { noises, shown, songs, videos };

export type Readers = typeof readers;

/** Runs in a thread of its own. */
export const make = ({ about, how, args }: { about: keyof Readers; how: string; args: unknown[] }) =>
  (readers[about] as unknown as Record<string, (...args: unknown[]) => unknown>)[how]!(...args);
