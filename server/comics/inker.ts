import { join } from 'node:path';
import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { createStudio } from '../kit/thread';
import type { Files } from '../media/files';
import type { Line } from './film';
import type { Cut } from './script';
import type { Wish } from './shots';
import type { Task } from './studio';

const isCutOut = ({ url, type, compositionType }: MediaEntry) =>
  Boolean(url) && type !== 'video' && compositionType === 'foreground';

/** Draws and films replies, in a thread of its own. */
export function createInker(files: Files) {
  const thread = createStudio<Task>(join(__dirname, 'studio.ts'));

  const pictureOf = async ({ media = [], cover }: Character) =>
    (await files.sourceOf(media.find(isCutOut)?.url)) ?? (await files.sourceOf(cover?.url));

  async function wishOf({ place, people, ...cut }: Cut): Promise<Wish> {
    const seen = people.map(async ({ person, mood }) => {
      const picture = await pictureOf(person);
      return picture ? [{ picture, mood }] : [];
    });
    return {
      ...cut,
      place: (await files.sourceOf(place?.url)) ?? undefined,
      people: (await Promise.all(seen)).flat(),
    };
  }

  return {
    /** One page of a comic, as a WebP file; another `turn` cuts it otherwise. */
    async page(cuts: readonly Cut[], turn: number): Promise<Uint8Array> {
      return thread.ask({ task: 'page', wishes: await Promise.all(cuts.map(wishOf)), turn });
    },

    /** A clip with voices, as a WebM file, and a picture of it. */
    async film(
      cuts: readonly (Cut & { lines: Line[] })[],
      size: { width: number; height: number },
    ): Promise<{ clip: Uint8Array; poster: Uint8Array }> {
      const wishes = await Promise.all(cuts.map(async cut => ({ ...(await wishOf(cut)), lines: cut.lines })));
      return thread.ask({ task: 'film', wishes, ...size });
    },

    close: thread.close,
  };
}

export type Inker = ReturnType<typeof createInker>;
