/*
 * Gathers the text analysis modules under short names and calls one of their functions, chosen by
 * the strings in a message.
 */
import * as songs from '../../models/composer/lyricist/builtInLyricist';
import * as shown from '../../models/passages/visibleDetails';
import * as videos from '../../models/video/desk';
import * as noises from '../../models/video/noises';

const readers = { noises, shown, songs, videos };

/**
 * Derived from the object, so a module added there is known to callers too.
 */
export type TextAnalysisModules = typeof readers;

/** Runs in a worker thread. */
export const make = ({ about, how, args }: { about: keyof TextAnalysisModules; how: string; args: unknown[] }) =>
  (readers[about] as unknown as Record<string, (...args: unknown[]) => unknown>)[how]!(...args);
