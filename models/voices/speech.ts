import { join } from 'node:path';
import { FairQueue } from '../../kit/fairQueue';
import { createScriptPool, createWorkerPool } from '../../kit/workerPool';
import { inSteps, yieldToOthers } from '../../kit/yieldToOthers';
import type { Speaker } from '../../world/voices';
import type { Reader } from '../remote/voices';
import type { Heard, Listened } from './ear';
import { RATE } from './wav';

/** So much of some sound, from a place between its samples, and how it is played. */
interface Played {
  samples: Int16Array;
  from: number;
  length: number;
  factor: number;
  volume: number;
}

/** Reads texts aloud, in a thread of its own that begins with the first of them; or has a model read them. */
export function createSpeech(reader?: Reader) {
  const engine = createScriptPool<(Speaker & { stretch: number; text: string }) | Played>(
    join(__dirname, 'engine.cjs'),
    {
      threads: 3,
    },
  );
  /** Played faster, a voice is higher. */
  async function play(sound: Int16Array, factor: number, volume: number) {
    if (factor === 1 && volume === 1) return sound;
    const all = Math.floor(sound.length / factor);
    const played: Int16Array[] = [];
    for (let done = 0; done < all; done += MAX_PLAYED) {
      const length = Math.min(MAX_PLAYED, all - done);
      const first = Math.floor(done * factor);
      const samples = sound.slice(first, Math.ceil((done + length) * factor) + 1);
      const wish = { samples, from: done * factor - first, length, factor, volume };
      played.push(new Int16Array((await engine.ask<Uint8Array>(wish)).buffer));
    }
    return joinedInTurn(played);
  }
  const longTexts = new FairQueue(2 * MAX_HALF_READ, MAX_HALF_READ);
  // Some sounds are made so that nobody hears them to their end.
  const ear = createWorkerPool<Heard>(join(__dirname, 'ear.ts'), {
    timeoutMs: LONGEST_LISTENING_MS,
    inThreads: true,
  });
  return {
    /** The engine here knows English only. */
    speaks: (language = 'en') => Boolean(reader) || language.toLowerCase().split('-')[0] === 'en',
    /** Whether a text is read as it is written, in any script. */
    readsAnyScript: Boolean(reader),
    /**
     * Answers what is heard, at `RATE`. A higher voice is the engine's own, played faster: it speaks slower for that. A long
     * text ends where nobody wants it any more.
     */
    async speak(text: string, speaker: Speaker, isWanted = () => true): Promise<Int16Array> {
      const { voice, pitch, pace, tone } = speaker;
      if (reader) return joinedInTurn(await reader.speak(text, [voice, pitch, tone].filter(Boolean).join(' '), pace));
      const words = speakable(text);
      if (!/[a-z0-9]/i.test(words)) return new Int16Array(0);
      const heard: Int16Array[] = [];
      for (const portion of portionsOf(words)) {
        if (!isWanted()) break;
        const samples = await engine.ask<Uint8Array>({ ...speaker, stretch: pitch / pace, text: portion });
        heard.push(new Int16Array(samples.buffer).subarray(0, LONGEST_SECONDS * RATE));
      }
      return joinedInTurn(heard);
    },

    play,

    /** Does what reads so many letters aloud and has all of it in memory until its end: a few long texts at once. */
    wholly: <T>(letters: number, work: () => Promise<T>): Promise<T> =>
      reader || letters <= LONGEST ? work() : longTexts.run(work),

    /** How somebody speaks, in a recording or in sound of our own. */
    listen: (heard: Heard) => ear.ask<Listened>(heard),

    close: async () => void (await Promise.all([engine.close(), ear.close()])),
  };
}

export type Speech = ReturnType<typeof createSpeech>;

const LONGEST_LISTENING_MS = 20_000;
/** Letters that are spoken in one go. */
const LONGEST = 400;
/** Of one client. While one is spoken, others are mixed and kept. */
const MAX_HALF_READ = 2;
/** Samples that are played in one go. */
const MAX_PLAYED = 60 * RATE;
/** Slow words take half of that. Single letters are spelled for minutes, and all that is said stays in memory to its end. */
const LONGEST_SECONDS = 60;

/** A long text in portions that end with a sentence, or at least with a word: between two of them others have their turn. */
function portionsOf(text: string): string[] {
  const portions: string[] = [];
  let from = 0;
  while (text.length - from > LONGEST) {
    const part = text.slice(from, from + LONGEST);
    const end = Math.max(...['. ', '? ', '! '].map(stop => part.lastIndexOf(stop))) + 1 || part.lastIndexOf(' ');
    portions.push(part.slice(0, end > 0 ? end : LONGEST));
    from += portions.at(-1)!.length;
  }
  return [...portions, text.slice(from)].filter(portion => /[a-z0-9]/i.test(portion));
}

/** What the engine can say of a text: it knows plain letters, and reads signs of markup aloud. */
export const speakable = (text: string) =>
  text
    .replace(/[‘’ʼ]/g, "'")
    .replace(/[“”„«»*_#`~|<>[\]{}\\]/g, ' ')
    .replace(/[–—]/g, ', ')
    .replace(/…/g, '... ')
    .normalize('NFKD')
    .replace(/[^\x20-\x7e]+/g, char => (/\s/.test(char) ? ' ' : ''))
    .trim();

/** Some texts are spoken for minutes: others have their turn after so many samples. */
const PORTION = 20 * RATE;

/** Makes so many samples, each by its place. */
export async function sampled(length: number, make: (at: number) => number) {
  const sound = new Int16Array(length);
  for (let from = 0; from < length; from += PORTION) {
    if (from) await yieldToOthers();
    const to = Math.min(length, from + PORTION);
    // There are millions of them: this is ten times as fast as to fill a list.
    for (let at = from; at < to; at++) sound[at] = make(at);
  }
  return sound;
}

/** One after the other, and others have their turn in between: there may be an hour of it. */
export async function joinedInTurn(sounds: readonly Int16Array[]) {
  if (sounds.length === 1) return sounds[0]!;
  const whole = new Int16Array(sounds.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for await (const sound of inSteps(sounds)) {
    whole.set(sound, at);
    at += sound.length;
  }
  return whole;
}

export const silence = (seconds: number) => new Int16Array(Math.round(seconds * RATE));
