import type { TtsVoice } from '@/types/voice';

const RATE = 11_025;
const SYLLABLE = 0.15;

/** How much the mouth lets through of a sound, around two pitches that tell the vowels apart. */
const VOWELS: Readonly<Record<string, readonly [number, number]>> = {
  a: [730, 1090],
  e: [530, 1840],
  i: [300, 2200],
  o: [570, 840],
  u: [320, 870],
  y: [300, 1900],
};

/** How the voice moves within a sentence, and where it ends. */
const LILT = [1, 1.07, 0.97, 1.1, 1.02] as const;
const FALL = 0.84;

const PITCH = { female: 205, male: 115 } as const;

/**
 * There is nobody in this server who could read aloud. It hums a text instead: a tone for each syllable in the colour of
 * its vowel, a breath at each comma, and a voice that falls at the end of a sentence. Answers samples from 0 to 255.
 */
export function murmur(text: string, voice?: Pick<TtsVoice, 'gender'>): Uint8Array {
  const base = PITCH[voice?.gender as keyof typeof PITCH] ?? 150;
  const sounds = text.toLowerCase().match(/[aeiouy]+|[.!?…]+|[,;:—]|\s+/g) ?? [];
  return Buffer.concat(
    sounds.map((sound, i) => {
      const formants = VOWELS[sound[0]!];
      if (!formants) return silence(/[.!?…]/.test(sound) ? 0.32 : /\s/.test(sound) ? 0.03 : 0.16);
      const isLast = sounds.slice(i + 1, i + 3).some(next => /[.!?…]/.test(next));
      return syllable(sound[0]!, base * (isLast ? FALL : LILT[i % LILT.length]!), formants);
    }),
  );
}

const silence = (seconds: number) => Buffer.alloc(Math.round(seconds * RATE), 128);

/** A text says the same few sounds again and again. */
const known = new Map<string, Uint8Array>();

function syllable(vowel: string, pitch: number, formants: readonly [number, number]) {
  const key = vowel + pitch;
  const samples = known.get(key) ?? tone(pitch, formants);
  known.set(key, samples);
  return samples;
}

function tone(pitch: number, formants: readonly [number, number]) {
  const harmonics = Array.from({ length: 14 }, (_, k) => {
    const frequency = pitch * (k + 1);
    const heard = formants.reduce((sum, formant) => sum + 1 / (1 + ((frequency - formant) / 130) ** 2), 0.04);
    return { frequency, heard: heard / (1 + k * 0.2) };
  });
  const total = harmonics.reduce((sum, { heard }) => sum + heard, 0);
  const samples = Buffer.alloc(Math.round(SYLLABLE * RATE));
  for (let i = 0; i < samples.length; i++) {
    const swell = Math.sin((Math.PI * i) / samples.length) ** 0.6;
    const wave = harmonics.reduce(
      (sum, { frequency, heard }) => sum + heard * Math.sin((2 * Math.PI * frequency * i) / RATE),
      0,
    );
    samples[i] = 128 + Math.round((90 * swell * wave) / total);
  }
  return samples;
}

export const durationOf = (samples: Uint8Array) => Math.round((samples.length / RATE) * 1000);

/** The samples as a file that players know. */
export function wavOf(samples: Uint8Array) {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + samples.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length, 40);
  return Buffer.concat([header, samples]);
}
