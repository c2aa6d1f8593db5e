import { join } from 'node:path';
import type { CompositionType } from '@/types/media';
import { newId } from '../../kit/collection';
import { ApiError, unsupportedByModelsError } from '../../kit/errors';
import type { MediaFiles, MediaSourceFile } from '../../kit/mediaFiles';
import { createWorkerPool } from '../../kit/workerPool';
import type { RemoteImageModel } from '../remote/pictures';
import type { PromptVerdict } from './judging';
import type { PicturePartsState } from './movedPicture';
import type { ArtistTask, DrawingRequest, PictureContents, StagePersonRequest, VideoFrameRequest } from './studio';

interface PictureWish {
  prompt: string;
  width?: number;
  height?: number;
  composition?: CompositionType;
  /** Existing pictures that the prompt changes. */
  references?: string[];
  /**
   * Random seed: the same prompt with the same `take` gives the same picture. Without it, every picture is different.
   */
  take?: string;
  /** The prompt is a passage of a story. Such a passage describes only what happens, not the whole picture. */
  isTold?: boolean;
  /** Prompt for the built-in artist, which is used if no image model draws the picture. */
  shows?: string;
  /** If no other person is in the picture, the user's character is shown from behind. */
  hasPlayer?: boolean;
  /** The prompt describes a person, even if it doesn't mention one, as in "tall, black hair". */
  isSomebody?: boolean;
  quality?: number;
  isPainted?: boolean;
  isDraft?: boolean;
  /** Frame of a video: always drawn by the built-in artist, so that all frames match. */
  isFrame?: boolean;
  /** Leaves out rain, snow and other particles, because a video adds them as movement. */
  isAirClear?: boolean;
}

interface Setting {
  picture?: string;
  told: string;
  setting: string;
  isFrame?: boolean;
}

/** The image model `painter` is tried first. `secret` encrypts the prompt that is stored in each picture. */
export function createArtist(files: MediaFiles, secret: Uint8Array, painter?: RemoteImageModel) {
  const thread = createWorkerPool<ArtistTask>(join(__dirname, 'studio.ts'), { secret });
  /** Prompts are checked in a worker of their own, so that they don't wait for pictures. */
  const desk = createWorkerPool<ArtistTask>(join(__dirname, 'studio.ts'), {
    secret,
    timeoutMs: JUDGING_TIMEOUT_MS,
  });

  const sourceOf = async (ref: string): Promise<MediaSourceFile> => {
    const source = await files.sourceOf(ref);
    if (!source) throw new ApiError(404, 'This image no longer exists.');
    return source;
  };

  /** Returns null if the built-in artist has to draw the picture. */
  async function askImageModel(
    { prompt, isTold }: PictureWish,
    size: { width: number; height: number },
    sources: MediaSourceFile[],
  ) {
    if (!painter) return null;
    const edited = sources.length
      ? await painter.edit(
          { prompt, ...size },
          sources.map(({ file }) => file),
        )
      : null;
    if (edited || (sources.length && !isTold)) return edited;
    return painter.draw({ prompt, ...size });
  }

  async function freed(source: MediaSourceFile): Promise<Uint8Array> {
    const result = await thread.ask<Uint8Array | PromptVerdict>({ task: 'cutOut', source });
    if ('refusal' in result) throw new ApiError(422, result.refusal!);
    return result as Uint8Array;
  }

  return {
    /** Drafts are free only with the built-in artist; a model would charge for them. */
    hasDrafts: !painter,

    /** Rejects if the prompt can't be drawn, and returns what would be missing in the picture. */
    async judge({
      prompt,
      references = [],
      composition = 'illustration',
      isFrame,
    }: Pick<PictureWish, 'prompt' | 'references' | 'composition' | 'isFrame'>): Promise<string[]> {
      if (painter && !isFrame) return [];
      const sources = await Promise.all(references.map(sourceOf));
      const { refusal, leftOut, hasSubject } = await desk.ask<PromptVerdict>({
        task: 'judge',
        prompt: prompt.slice(0, MAX_JUDGED_LENGTH),
        sources,
        composition,
      });
      if (refusal && !(isFrame && hasSubject)) throw createUndrawableError(refusal);
      return leftOut;
    },

    async draw({
      references = [],
      take = newId(),
      width = 768,
      height = 1024,
      isFrame,
      shows,
      ...wish
    }: PictureWish): Promise<Uint8Array> {
      const sources = await Promise.all(references.map(sourceOf));
      const picture = isFrame ? null : await askImageModel(wish, { width, height }, sources);
      if (picture) return picture;
      const order = shows === undefined ? wish : { ...wish, prompt: shows, isTold: false, isShown: true };
      const whole: DrawingRequest = { composition: 'illustration', ...order, width, height, sources, take };
      return thread.ask({ task: 'draw', ...whole });
    },

    /** Returns null if the built-in artist didn't draw the picture. */
    async who(picture: string): Promise<PictureContents | null> {
      return thread.ask({ task: 'who', source: await sourceOf(picture) });
    },

    /** Returns null if the built-in artist can't draw this picture again. */
    async moved({
      picture,
      ...how
    }: Omit<VideoFrameRequest, 'source'> & { picture: string }): Promise<Uint8Array | null> {
      return thread.ask({ task: 'moved', source: await sourceOf(picture), ...how });
    },

    /** Returns null if the picture can't be animated. */
    async parts({
      picture,
      ...how
    }: {
      picture: string;
      moment: PicturePartsState;
      width: number;
    }): Promise<Uint8Array | null> {
      return thread.ask({ task: 'parts', source: await sourceOf(picture), ...how });
    },

    /** Draws the background of a scene; `setting` is a short description for the built-in artist. */
    async set({ picture, told: text, setting, isFrame }: Setting): Promise<Uint8Array> {
      if (painter && !picture && !isFrame)
        return painter.draw({ prompt: `${text}\n\nThe place only, without people.`, ...STAGE });
      return thread.ask({ task: 'set', source: picture ? await sourceOf(picture) : undefined, told: setting });
    },

    /** Draws a person without background, in the mood that the text describes. */
    async act({ picture, ...part }: Omit<StagePersonRequest, 'source'> & { picture?: string }): Promise<Uint8Array> {
      if (painter && !picture) {
        const look = [part.about, part.told].filter(Boolean).join('. ');
        const person = await painter.draw({
          prompt: `${look}. One person to the knees, before a plain wall.`,
          ...STAGE,
        });
        return freed(await sourceOf(await files.save('drafts', 'webp', person))).catch(() => person);
      }
      return thread.ask({ task: 'act', source: picture ? await sourceOf(picture) : undefined, ...part });
    },

    async cutOut(ref: string): Promise<Uint8Array> {
      return freed(await sourceOf(ref));
    },

    enhance: (prompt: string) => desk.ask<string>({ task: 'enhance', prompt }),

    close: async () => void (await Promise.all([thread.close(), desk.close()])),
  };
}

/** The check takes four times as long for twice the text, and the subject usually comes first. */
const MAX_JUDGED_LENGTH = 1000;
/** No normal prompt takes as long; this stops prompts that are made to block the server. */
const JUDGING_TIMEOUT_MS = 20_000;

const STAGE = { width: 720, height: 1280 };

export type Artist = ReturnType<typeof createArtist>;

const OFFER = ' I could draw ';
const END = ' instead.';

function createUndrawableError(refusal: string) {
  const at = refusal.lastIndexOf(OFFER);
  const hasOffer = at >= 0 && refusal.endsWith(END);
  return unsupportedByModelsError(refusal, hasOffer ? refusal.slice(at + OFFER.length, -END.length) : undefined);
}
