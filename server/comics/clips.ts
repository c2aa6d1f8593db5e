/*
 * Makes a short clip from a single description: one still is drawn and saved, then filmed as
 * several cuts that all show it, without people or speech. The clip and its poster are stored, and
 * their addresses are returned with the size.
 */
import { dimsForResolution } from '@/helpers/story/videoPrices';
import type { Server } from '../kit/area';
import type { Cut } from './script';

interface ClipWish {
  prompt: string;
  /** "16:9" */
  ratio?: string;
  resolution: string;
  seconds: number;
  firstFrame?: string;
  /** The same words and the same take are the same shot, in any resolution. */
  take: string;
}

const SECONDS_A_CUT = 2.5;

/** Films what a description says, without a story around it. */
export async function shootClip({ artist, inker, files }: Pick<Server, 'artist' | 'inker' | 'files'>, wish: ClipWish) {
  const { prompt, ratio, resolution, seconds, firstFrame, take } = wish;
  const size = dimsForResolution(resolution, ratio)!;
  const picture = await artist.draw({
    prompt,
    take,
    ...size,
    references: firstFrame ? [firstFrame] : [],
    isFrame: true,
  });
  const place = { _id: take, url: await files.save('films', 'webp', picture) };
  const cut: Cut = { place, people: [], speech: [], isLoud: false, told: prompt };
  // The length only decides the number of cuts: 7 seconds give 2.8, so 3, and anything very short
  // still gives one.
  const cuts = Array.from({ length: Math.max(1, Math.round(seconds / SECONDS_A_CUT)) }, () => ({ ...cut, lines: [] }));
  const { clip, poster } = await inker.film(cuts, size);
  const [url, thumbnailUrl] = await Promise.all([
    files.save('films', 'webm', clip),
    files.save('films', 'webp', poster),
  ]);
  return { url, thumbnailUrl, ...size };
}
