import { join } from 'node:path';
import { FairQueue } from '../../kit/fairQueue';
import { createScriptWorkerPool, createWorkerPool } from '../../kit/workerPool';
import { iterateInSteps, yieldToOthers } from '../../kit/yieldToOthers';
import type { SpeechEngineVoice } from '../../world/voices';
import type { RemoteSpeechModel } from '../remote/voices';
import type { SpeechAnalysis, SpeechInput } from './ear';
import { RATE } from './wav';

/** A section of a sound with its playback speed; positions may lie between two samples. */
interface Played {
  samples: Int16Array;
  from: number;
  length: number;
  factor: number;
  volume: number;
}

/**
 * Reads texts aloud, with the built-in engine in a worker thread or with a remote model. The thread starts with the
 * first text.
 */
export function createSpeech(reader?: RemoteSpeechModel) {
  const engine = createScriptWorkerPool<(SpeechEngineVoice & { stretch: number; text: string }) | Played>(
    join(__dirname, 'engine.cjs'),
    {
      threads: 3,
    },
  );
  /** Faster playback also raises the pitch. */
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
    return joinSoundsInSteps(played);
  }
  const longTexts = new FairQueue(2 * MAX_HALF_READ, MAX_HALF_READ);
  // Decoding runs in its own worker with a timeout, because a malicious file could block it forever.
  const ear = createWorkerPool<SpeechInput>(join(__dirname, 'ear.ts'), {
    timeoutMs: LONGEST_LISTENING_MS,
    inThreads: true,
  });
  return {
    /** The built-in engine speaks English only. */
    speaks: (language = 'en') => Boolean(reader) || language.toLowerCase().split('-')[0] === 'en',
    /** Whether it can read languages in any script. */
    readsAnyScript: Boolean(reader),
    /**
     * Returns samples at `RATE`. A higher voice is the engine's own voice played faster, so it speaks more slowly
     * first. Long texts stop when `isWanted` returns false.
     */
    async speak(text: string, speaker: SpeechEngineVoice, isWanted = () => true): Promise<Int16Array> {
      const { voice, pitch, pace, tone } = speaker;
      if (reader)
        return joinSoundsInSteps(await reader.speak(text, [voice, pitch, tone].filter(Boolean).join(' '), pace));
      const words = removeUnspeakableText(text);
      if (!/[a-z0-9]/i.test(words)) return new Int16Array(0);
      const heard: Int16Array[] = [];
      for (const portion of portionsOf(words)) {
        if (!isWanted()) break;
        const samples = await engine.ask<Uint8Array>({ ...speaker, stretch: pitch / pace, text: portion });
        heard.push(new Int16Array(samples.buffer).subarray(0, LONGEST_SECONDS * RATE));
      }
      return joinSoundsInSteps(heard);
    },

    play,

    /** Limits how many characters are processed at the same time, because each text stays in memory until its end. */
    wholly: <T>(letters: number, work: () => Promise<T>): Promise<T> =>
      reader || letters <= MAX_LENGTH ? work() : longTexts.run(work),

    /** Measures speech in a recording or in generated samples. */
    listen: (heard: SpeechInput) => ear.ask<SpeechAnalysis>(heard),

    close: async () => void (await Promise.all([engine.close(), ear.close()])),
  };
}

export type Speech = ReturnType<typeof createSpeech>;

const LONGEST_LISTENING_MS = 20_000;
/** Maximum characters in one call of the engine. */
const MAX_LENGTH = 400;
/** Per client. While one text is spoken, others are mixed and saved. */
const MAX_HALF_READ = 2;
/** Maximum samples in one playback step. */
const MAX_PLAYED = 60 * RATE;
/** Slow speech needs half of this. Text that is spelled out takes minutes and stays in memory until its end. */
const LONGEST_SECONDS = 60;

/** Splits a long text after a sentence, or at least after a word, so that other requests can run in between. */
function portionsOf(text: string): string[] {
  const portions: string[] = [];
  let from = 0;
  while (text.length - from > MAX_LENGTH) {
    const part = text.slice(from, from + MAX_LENGTH);
    const end = Math.max(...['. ', '? ', '! '].map(stop => part.lastIndexOf(stop))) + 1 || part.lastIndexOf(' ');
    portions.push(part.slice(0, end > 0 ? end : MAX_LENGTH));
    from += portions.at(-1)!.length;
  }
  return [...portions, text.slice(from)].filter(portion => /[a-z0-9]/i.test(portion));
}

/** Removes what the engine can't speak: it knows only plain letters and would read markup aloud. */
export const removeUnspeakableText = (text: string) =>
  text
    .replace(/[‘’ʼ]/g, "'")
    .replace(/[“”„«»*_#`~|<>[\]{}\\]/g, ' ')
    .replace(/[–—]/g, ', ')
    .replace(/…/g, '... ')
    .normalize('NFKD')
    .replace(/[^\x20-\x7e]+/g, char => (/\s/.test(char) ? ' ' : ''))
    .trim();

/** Samples after which other requests can run, because some texts take minutes. */
const PORTION = 20 * RATE;

/** Computes samples in steps, so that other requests can run in between. */
export async function computeSamplesInSteps(length: number, make: (at: number) => number) {
  const sound = new Int16Array(length);
  for (let from = 0; from < length; from += PORTION) {
    if (from) await yieldToOthers();
    const to = Math.min(length, from + PORTION);
    // Writing by index is ten times as fast as `Int16Array.from`, and there are millions of samples.
    for (let at = from; at < to; at++) sound[at] = make(at);
  }
  return sound;
}

/** Joins sounds one at a time, so that other requests can run: there may be an hour of audio. */
export async function joinSoundsInSteps(sounds: readonly Int16Array[]) {
  if (sounds.length === 1) return sounds[0]!;
  const whole = new Int16Array(sounds.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for await (const sound of iterateInSteps(sounds)) {
    whole.set(sound, at);
    at += sound.length;
  }
  return whole;
}

export const silence = (seconds: number) => new Int16Array(Math.round(seconds * RATE));
