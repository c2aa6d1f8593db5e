import { join } from 'node:path';
import type { CompositionType } from '@/types/media';
import { newId } from '../../kit/collection';
import { ApiError, cannotMake } from '../../kit/errors';
import type { MediaFiles, Source } from '../../kit/mediaFiles';
import { createWorkerPool } from '../../kit/workerPool';
import type { Painter } from '../remote/pictures';
import type { Verdict } from './judging';
import type { Moment } from './parts';
import type { Moving, Part, Shown, Task, Wish } from './studio';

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
  /** What is there to be seen in it beside the references, for whoever draws by hand. */
  shows?: string;
  /** Where nobody else is there, the player is seen from behind. */
  hasPlayer?: boolean;
  /** The prompt describes a person, however little it says. */
  isSomebody?: boolean;
  quality?: number;
  isPainted?: boolean;
  isDraft?: boolean;
  /** Part of a video, which is all drawn by one hand. */
  isFrame?: boolean;
  /** Nothing falls from the sky or floats in the air: a video adds that, moving. */
  isAirClear?: boolean;
}

interface Setting {
  picture?: string;
  told: string;
  setting: string;
  isFrame?: boolean;
}

/**
 * Draws what a text describes, and frees pictures of their background, in a thread of its own. Where there is a model for
 * pictures, `painter`, it draws and changes them instead, as far as it can. By `secret` its pictures know what they were
 * drawn from.
 */
export function createArtist(files: MediaFiles, secret: Uint8Array, painter?: Painter) {
  const thread = createWorkerPool<Task>(join(__dirname, 'studio.ts'), { secret });
  /** Wishes are read elsewhere: whoever waits for a picture does not wait for what is refused. */
  const desk = createWorkerPool<Task>(join(__dirname, 'studio.ts'), {
    secret,
    timeoutMs: LONGEST_JUDGED_MS,
  });

  const sourceOf = async (ref: string): Promise<Source> => {
    const source = await files.sourceOf(ref);
    if (!source) throw new ApiError(404, 'This picture is not there any more.');
    return source;
  };

  /** Pictures are changed by the model, or by hand where it cannot; an illustration can also be asked for in words. */
  async function painted({ prompt, isTold }: PictureWish, size: { width: number; height: number }, sources: Source[]) {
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

  async function freed(source: Source): Promise<Uint8Array> {
    const result = await thread.ask<Uint8Array | Verdict>({ task: 'cutOut', source });
    if ('refusal' in result) throw new ApiError(422, result.refusal!);
    return result as Uint8Array;
  }

  return {
    /** Whether a rough version can be had first: a model would want to be paid for it. */
    hasDrafts: !painter,

    /**
     * Refuses, before anything is paid, what cannot be drawn; answers what a picture of the rest will lack. A model is
     * asked for everything.
     */
    async judge({
      prompt,
      references = [],
      composition = 'illustration',
    }: Pick<PictureWish, 'prompt' | 'references' | 'composition'>): Promise<string[]> {
      if (painter) return [];
      const sources = await Promise.all(references.map(sourceOf));
      const { refusal, leftOut } = await desk.ask<Verdict>({
        task: 'judge',
        prompt: prompt.slice(0, MAX_JUDGED),
        sources,
        composition,
      });
      if (refusal) throw undrawn(refusal);
      return leftOut;
    },

    /** The bytes of a WebP file. */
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
      const picture = isFrame ? null : await painted(wish, { width, height }, sources);
      if (picture) return picture;
      const order = shows === undefined ? wish : { ...wish, prompt: shows, isTold: false, isShown: true };
      const whole: Wish = { composition: 'illustration', ...order, width, height, sources, take };
      return thread.ask({ task: 'draw', ...whole });
    },

    /** Who is in a picture, if it was drawn here. */
    async who(picture: string): Promise<Shown | null> {
      return thread.ask({ task: 'who', source: await sourceOf(picture) });
    },

    /** A portrait of the cast, or a picture of others, at a moment of a film that is so wide. */
    async moved({ picture, ...how }: Omit<Moving, 'source'> & { picture: string }): Promise<Uint8Array | null> {
      return thread.ask({ task: 'moved', source: await sourceOf(picture), ...how });
    },

    /** A cover or a place of the sample world at a moment of a film. */
    async parts({ picture, ...how }: { picture: string; moment: Moment; width: number }): Promise<Uint8Array | null> {
      return thread.ask({ task: 'parts', source: await sourceOf(picture), ...how });
    },

    /** Where a passage of a story plays, for a stage; `setting` says it in few words, for whoever draws by hand. */
    async set({ picture, told, setting, isFrame }: Setting): Promise<Uint8Array> {
      if (painter && !picture && !isFrame)
        return painter.draw({ prompt: `${told}\n\nThe place only, without people.`, ...STAGE });
      return thread.ask({ task: 'set', source: picture ? await sourceOf(picture) : undefined, told: setting });
    },

    /** Somebody for a stage, cut out, in the mood that the words leave them in. */
    async act({ picture, ...part }: Omit<Part, 'source'> & { picture?: string }): Promise<Uint8Array> {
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

    /** Says what a description has left open. */
    enhance: (prompt: string) => desk.ask<string>({ task: 'enhance', prompt }),

    close: async () => void (await Promise.all([thread.close(), desk.close()])),
  };
}

/** Letters. Each word is weighed against all others, and what a picture is of stands before that. */
const MAX_JUDGED = 1000;
/** Longer than any wish takes that is no trick, such as a hundred sentences without a blank. */
const LONGEST_JUDGED_MS = 20_000;

const STAGE = { width: 720, height: 1280 };

export type Artist = ReturnType<typeof createArtist>;

const OFFER = ' I could draw ';
const END = ' instead.';

/** Why nothing is drawn, with what could be drawn instead. */
function undrawn(refusal: string) {
  const at = refusal.lastIndexOf(OFFER);
  const hasOffer = at >= 0 && refusal.endsWith(END);
  return cannotMake(refusal, hasOffer ? refusal.slice(at + OFFER.length, -END.length) : undefined);
}
