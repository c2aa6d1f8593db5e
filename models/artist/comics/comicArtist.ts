/*
 * Gathers what the drawing of comics needs and has the work done in worker pools. Each moment
 * becomes a request in which the place and the people's pictures are loaded sources instead of
 * links, while its other fields pass through unchanged. Pages and films share this step and then
 * go to their own pool.
 */
import { join } from 'node:path';
import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import type { MediaFiles } from '../../../kit/mediaFiles';
import type { SimulatedDelays } from '../../../kit/simulatedDelays';
import { createWorkerPool } from '../../../kit/workerPool';
import { appearanceOfCharacter } from '../../passages/cast';
import type { ComicMoment } from './script';
import type { ComicShotRequest } from './shots';
import type { ComicTask } from './studio';
import type { SpokenLine } from './video';

const isCutOut = ({ url, type, compositionType, hidden }: MediaEntry) =>
  Boolean(url) && type !== 'video' && compositionType === 'foreground' && !hidden;

/**
 * Applies to each side, so a film at this scale has about 9% of the pixels.
 */
const DRAFT_SCALE = 0.3;

/** Pages and videos are drawn in separate workers, so that a page never waits for a video. */
export function createComicArtist(files: MediaFiles, pace: SimulatedDelays) {
  const drawing = createWorkerPool<ComicTask>(join(__dirname, 'studio.ts'));
  const videoFramePool = createWorkerPool<ComicTask>(join(__dirname, 'studio.ts'), { threads: 3 });
  // Asked anew for each page or film, so a change of pace counts from the next one on.
  const detail = () => (pace.isFullSpeed() ? DRAFT_SCALE : 1);

  // Only the first cut-out is tried; if there is none, or it has no source, the cover is used.
  const pictureOf = async ({ media = [], cover }: Character) =>
    (await files.sourceOf(media.find(isCutOut)?.url)) ?? (await files.sourceOf(cover?.url));

  async function wishOf({ place, people, ...cut }: ComicMoment): Promise<ComicShotRequest> {
    // These loads start before the place is awaited, so they run side by side. Promise.all below
    // keeps the order of `people`.
    const seen = people.map(async ({ person, mood }) => {
      const picture = (await pictureOf(person)) ?? undefined;
      return { id: person._id, picture, about: appearanceOfCharacter(person), mood };
    });
    return {
      ...cut,
      place: (await files.sourceOf(place?.url)) ?? undefined,
      people: await Promise.all(seen),
    };
  }

  return {
    /** Returns a WebP file; another `turn` changes the layout. */
    async page(cuts: readonly ComicMoment[], turn: number): Promise<Uint8Array> {
      return drawing.ask({ task: 'page', wishes: await Promise.all(cuts.map(wishOf)), turn, detail: detail() });
    },

    async film(
      cuts: readonly (ComicMoment & { lines: SpokenLine[] })[],
      size: { width: number; height: number },
    ): Promise<{ clip: Uint8Array; poster: Uint8Array }> {
      const wishes = await Promise.all(cuts.map(async cut => ({ ...(await wishOf(cut)), lines: cut.lines })));
      // Halving, rounding and doubling makes both sides even, as common video formats need: 1285
      // at 0.3 is 385.5 and becomes 386. The scale is already in the size, so `detail` is 1 below.
      const [width, height] = [size.width, size.height].map(side => Math.round((side * detail()) / 2) * 2) as [
        number,
        number,
      ];
      return videoFramePool.ask({ task: 'film', wishes, width, height, detail: 1 });
    },

    close: () => Promise.all([drawing.close(), videoFramePool.close()]),
  };
}

export type ComicArtist = ReturnType<typeof createComicArtist>;
