/*
 * Turns sample image files into the two forms the server uses: entries embedded in stories and
 * characters, and standalone media records. An id is derived from the file path, so an entry and
 * the record made from it share one id without a lookup. Sizes come from a table by use and are
 * not read from the file.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { CompositionType, MediaEntry, MediaRecord } from '@/types/media';
import { createMediaRef } from '../../kit/mediaRef';
import { createSampleId } from '../../world/ids';
import points from '../../world/points.json';
import tones from '../../world/tones.json';
import { userId } from './people';

const folder = join(__dirname, '..', '..', 'world', 'media');

export function findSampleImageFiles(path: string, name: string): string[] {
  const files = readdirSync(join(folder, path)).filter(file => file === `${name}.webp` || file.startsWith(`${name}-`));
  // Shorter names go first, which puts the plain file before its numbered variants and "x-2.webp"
  // before "x-10.webp"; plain text order would swap those two.
  return files.sort((a, b) => a.length - b.length || a.localeCompare(b)).map(file => `${path}/${file}`);
}

const sizes = {
  appearance: [780, 1300],
  foreground: [960, 1600],
  background: [1152, 2048],
  illustration: [1280, 720],
} as const;

/** An image in the form in which stories and characters refer to it. */
export function entry(
  file: string,
  compositionType: keyof typeof sizes,
  description: string,
  hidden = false,
): MediaEntry {
  const _id = createSampleId('media', file);
  const [width, height] = sizes[compositionType];
  return {
    _id,
    mediaId: _id,
    url: createMediaRef(file),
    type: 'image',
    compositionType,
    description,
    selectByAI: true,
    hidden,
    width,
    height,
    ...getPortraitCentre(file),
  };
}

/**
 * The result is meant to be spread, so an image without a tone adds no key at all.
 */
export const getSampleImageColourTone = (file: string): { tone?: string } => {
  const tone = (tones as Record<string, string>)[file];
  return tone ? { tone } : {};
};

/**
 * Compares with undefined, because a point of 0 is a valid value that a truth test would drop.
 */
const getPortraitCentre = (file: string): { point?: number } => {
  const point = (points as Record<string, number>)[file];
  return point === undefined ? {} : { point };
};

/**
 * Only an image wider than it is high becomes 16:9: 1280 by 720 does, 780 by 1300 does not. An
 * entry without a size counts as upright.
 */
export const createSampleMediaRecords = (entries: MediaEntry[], by: string): (MediaRecord & { _id: string })[] =>
  entries.map(({ _id, url, width, height, description, compositionType }) => ({
    _id,
    url,
    width,
    height,
    description,
    compositionType: compositionType as CompositionType,
    type: 'image',
    aspectRatio: width && height && width > height ? '16:9' : '9:16',
    _userId: userId(by),
    generated: false,
  }));
