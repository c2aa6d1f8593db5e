import { join } from 'node:path';
import type { CompositionType } from '@/types/media';
import { newId } from '../kit/collection';
import { ApiError } from '../kit/errors';
import { createStudio } from '../kit/thread';
import type { Files, Source } from '../media/files';
import type { Part, Task, Wish } from './studio';

interface PictureWish {
  /** What is to be seen. */
  prompt: string;
  width?: number;
  height?: number;
  composition?: CompositionType;
  /** Pictures to begin with, as records name them: the words then change what they show. */
  references?: string[];
  /** The same words and the same take are the same picture; without one, it is always another. */
  take?: string;
  /** The prompt is a passage of a story, which only says what it is like there just now. */
  isTold?: boolean;
  quality?: number;
  isPainted?: boolean;
  isDraft?: boolean;
}

/** Draws what a text describes, and frees pictures of their background, in a thread of its own. */
export function createArtist(files: Files) {
  const thread = createStudio<Task>(join(__dirname, 'studio.ts'));

  const sourceOf = async (ref: string): Promise<Source> => {
    const source = await files.sourceOf(ref);
    if (!source) throw new ApiError(404, 'This picture is not there any more.');
    return source;
  };

  return {
    /** The bytes of a WebP file. */
    async draw({
      references = [],
      take = newId(),
      width = 768,
      height = 1024,
      ...wish
    }: PictureWish): Promise<Uint8Array> {
      const sources = await Promise.all(references.map(sourceOf));
      const whole: Wish = { composition: 'illustration', ...wish, width, height, sources, take };
      return thread.ask({ task: 'draw', ...whole });
    },

    /** Where a passage of a story plays, for a stage. */
    async set({ picture, told }: { picture?: string; told: string }): Promise<Uint8Array> {
      return thread.ask({ task: 'set', source: picture ? await sourceOf(picture) : undefined, told });
    },

    /** Somebody for a stage, cut out, in the mood that the words leave them in. */
    async act({ picture, ...part }: Omit<Part, 'source'> & { picture?: string }): Promise<Uint8Array> {
      return thread.ask({ task: 'act', source: picture ? await sourceOf(picture) : undefined, ...part });
    },

    async cutOut(ref: string): Promise<Uint8Array> {
      return thread.ask({ task: 'cutOut', source: await sourceOf(ref) });
    },

    /** Says what a description has left open. */
    enhance: (prompt: string) => thread.ask<string>({ task: 'enhance', prompt }),

    close: thread.close,
  };
}

export type Artist = ReturnType<typeof createArtist>;
