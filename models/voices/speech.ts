import { join } from 'node:path';
import { FairQueue } from '../../kit/fairQueue';
import { createScriptWorkerPool, createWorkerPool } from '../../kit/workerPool';
import { iterateInSteps, yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import type { SpeechEngineVoice } from '../../world/voices';
import type { RemoteSpeechModel } from '../remote/voices';
import type { SpeechAnalysis, SpeechInput } from './ear';
import { WAV_SAMPLE_RATE_HZ } from './wav';

/** `from` can lie between two samples. */
interface Played {
  samples: Int16Array;
  from: number;
  length: number;
  factor: number;
  volume: number;
}

/** The built-in engine runs in a worker thread, which starts with the first text. */
export function createSpeechSynthesizer(reader?: RemoteSpeechModel) {
  const engine = createScriptWorkerPool<(SpeechEngineVoice & { stretch: number; text: string }) | Played>(
    join(__dirname, 'engine.cjs'),
    {
      threads: 3,
    },
  );
  /** A higher speed also makes the sound higher. */
  async function play(sound: Int16Array, factor: number, volume: number) {
    if (factor === 1 && volume === 1) return sound;
    const all = Math.floor(sound.length / factor);
    const played: Int16Array[] = [];
    for (let done = 0; done < all; done += MAX_SAMPLES_PER_CALL) {
      const length = Math.min(MAX_SAMPLES_PER_CALL, all - done);
      const first = Math.floor(done * factor);
      const samples = sound.slice(first, Math.ceil((done + length) * factor) + 1);
      const wish = { samples, from: done * factor - first, length, factor, volume };
      played.push(new Int16Array((await engine.ask<Uint8Array>(wish)).buffer));
    }
    return joinSoundsInSteps(played);
  }
  const longTexts = new FairQueue(2 * MAX_HALF_READ, MAX_HALF_READ);
  // Worker that decodes recordings. It has a timeout, because a malicious file could block it forever.
  const ear = createWorkerPool<SpeechInput>(join(__dirname, 'ear.ts'), {
    timeoutMs: LONGEST_LISTENING_MS,
    inThreads: true,
  });
  return {
    /** The built-in engine speaks English only. */
    speaks: (language = 'en') => Boolean(reader) || language.toLowerCase().split('-')[0] === 'en',
    /** Whether texts in all scripts can be read, such as Japanese ones; only remote models can. */
    readsAnyScript: Boolean(reader),
    /**
     * Speaks a text and returns samples at the sample rate `WAV_SAMPLE_RATE_HZ`. To make a voice higher, its sound is
     * played faster, so the engine speaks more slowly. Reading stops if `isWanted` returns false.
     */
    async speak(text: string, speaker: SpeechEngineVoice, isWanted = () => true): Promise<Int16Array> {
      const { voice, pitch, pace, tone } = speaker;
      if (reader)
        return joinSoundsInSteps(await reader.speak(text, [voice, pitch, tone].filter(Boolean).join(' '), pace));
      const words = removeUnspeakableText(text);
      if (!/[a-z0-9]/i.test(words)) return new Int16Array(0);
      const heard: Int16Array[] = [];
      for (const portion of splitLongText(words)) {
        if (!isWanted()) break;
        const samples = await engine.ask<Uint8Array>({ ...speaker, stretch: pitch / pace, text: portion });
        heard.push(new Int16Array(samples.buffer).subarray(0, LONGEST_SECONDS * WAV_SAMPLE_RATE_HZ));
      }
      return joinSoundsInSteps(heard);
    },

    play,

    /**
     * Limits how many long texts are read at the same time, because the sound of each stays in memory until it is
     * finished.
     */
    wholly: <T>(letters: number, work: () => Promise<T>): Promise<T> =>
      reader || letters <= MAX_CHARACTERS_PER_CALL ? work() : longTexts.run(work),

    /** Measures the speech in a recording or in samples. */
    listen: (heard: SpeechInput) => ear.ask<SpeechAnalysis>(heard),

    close: async () => void (await Promise.all([engine.close(), ear.close()])),
  };
}

export type SpeechSynthesizer = ReturnType<typeof createSpeechSynthesizer>;

const LONGEST_LISTENING_MS = 20_000;
const MAX_CHARACTERS_PER_CALL = 400;
/**
 * Maximum number of long texts that are read for a client at the same time. While one is spoken, another can be mixed
 * and saved.
 */
const MAX_HALF_READ = 2;
const MAX_SAMPLES_PER_CALL = 60 * WAV_SAMPLE_RATE_HZ;
/**
 * Maximum length of speech from one call of the engine. Slow speech needs only half of it, but text that is spelled
 * letter by letter could take minutes.
 */
const LONGEST_SECONDS = 60;

function splitLongText(text: string): string[] {
  const portions: string[] = [];
  let from = 0;
  while (text.length - from > MAX_CHARACTERS_PER_CALL) {
    const part = text.slice(from, from + MAX_CHARACTERS_PER_CALL);
    const end = Math.max(...['. ', '? ', '! '].map(stop => part.lastIndexOf(stop))) + 1 || part.lastIndexOf(' ');
    portions.push(part.slice(0, end > 0 ? end : MAX_CHARACTERS_PER_CALL));
    from += portions.at(-1)!.length;
  }
  return [...portions, text.slice(from)].filter(portion => /[a-z0-9]/i.test(portion));
}

/** The engine knows only letters without accents, and would read formatting characters aloud. */
export const removeUnspeakableText = (text: string) =>
  text
    .replace(/[‘’ʼ]/g, "'")
    .replace(/[“”„«»*_#`~|<>[\]{}\\]/g, ' ')
    .replace(/[–—]/g, ', ')
    .replace(/…/g, '... ')
    .normalize('NFKD')
    .replace(/[^\x20-\x7e]+/g, char => (/\s/.test(char) ? ' ' : ''))
    .trim();

const SAMPLES_PER_STEP = 20 * WAV_SAMPLE_RATE_HZ;

/** Other requests can run between the steps. */
export async function computeSamplesInSteps(length: number, make: (at: number) => number) {
  const sound = new Int16Array(length);
  for (let from = 0; from < length; from += SAMPLES_PER_STEP) {
    if (from) await yieldToOtherTasks();
    const to = Math.min(length, from + SAMPLES_PER_STEP);
    // Assigning each sample is ten times as fast as `Int16Array.from`, which matters for millions of samples.
    for (let at = from; at < to; at++) sound[at] = make(at);
  }
  return sound;
}

/** Other requests can run between the steps, because there may be an hour of audio. */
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

export const createSilence = (seconds: number) => new Int16Array(Math.round(seconds * WAV_SAMPLE_RATE_HZ));
