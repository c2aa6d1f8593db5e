/*
 * Writes and reads WAV sound around one fixed form: mono, 16 bits a sample, 16,000 samples a
 * second. Encoding puts a 44-byte header before the raw samples, in memory or as a stream over
 * many files. Decoding walks through the sections of a file, keeps the format it finds and turns
 * the data section into averaged, resampled mono. A format section therefore has to come before
 * the data; without one, the fixed form is assumed.
 */
import { createReadStream } from 'node:fs';

export const WAV_SAMPLE_RATE_HZ = 16_000;

export const durationMsOfSamples = (samples: Pick<Int16Array, 'length'>) =>
  Math.round((samples.length / WAV_SAMPLE_RATE_HZ) * 1000);

export function joinSampleArrays(sounds: readonly Int16Array[]) {
  // A single sound is returned itself, not a copy, so writing to the result changes the input too.
  if (sounds.length === 1) return sounds[0]!;
  const whole = new Int16Array(sounds.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const sound of sounds) {
    whole.set(sound, at);
    at += sound.length;
  }
  return whole;
}

const HEADER_BYTES = 44;

export const encodeWav = (samples: Int16Array) => Buffer.concat(encodeWavPieces(samples));

/** Returns a WAV file as a list of buffers, because joining an hour of audio would block the server. */
export const encodeWavPieces = (samples: Int16Array) => [
  headerOf(samples.byteLength),
  Buffer.from(samples.buffer, samples.byteOffset, samples.byteLength),
];

const PIECE_BYTES = 256 * 1024;

/**
 * Joins WAV files to a single stream. Each file is opened only when it is needed. `length` is the total number of
 * samples.
 */
export async function* streamJoinedWavFiles(files: readonly string[], length: number): AsyncGenerator<Buffer> {
  // The header leaves before any file is opened, so the total must be known beforehand.
  yield headerOf(length * 2);
  // Skipping a fixed 44 bytes suits files with the header of `headerOf`; any extra section would
  // be played as sound.
  for (const file of files) yield* createReadStream(file, { start: HEADER_BYTES, highWaterMark: PIECE_BYTES });
}

function headerOf(bytes: number) {
  const header = Buffer.alloc(HEADER_BYTES);
  header.write('RIFF', 0);
  // This size leaves out the first 8 bytes of the file, hence 44 - 8 = 36 plus the sound.
  header.writeUInt32LE(36 + bytes, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(WAV_SAMPLE_RATE_HZ, 24);
  header.writeUInt32LE(WAV_SAMPLE_RATE_HZ * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(bytes, 40);
  return header;
}

const MAX_SECTIONS = 1000;

/** The length in the header is ignored if it is wrong, as in streams, which write the header first. */
export function decodeWavToMono(file: Buffer, maxSeconds = Number.POSITIVE_INFINITY): Int16Array {
  if (file.toString('latin1', 0, 4) !== 'RIFF' || file.toString('latin1', 8, 12) !== 'WAVE')
    throw new Error('no WAV file');
  let format = { channels: 1, rate: WAV_SAMPLE_RATE_HZ, bits: 16, isFloat: false };
  let at = 12;
  for (let seen = 0; at + 8 <= file.length && seen < MAX_SECTIONS; seen++) {
    const name = file.toString('latin1', at, at + 4);
    const length = file.readUInt32LE(at + 4);
    const start = at + 8;
    if (name === 'data') {
      // The stated length counts only if one of these sections starts right behind it; otherwise
      // the sound runs to the end of the file.
      const isFollowed = /^(LIST|id3 )/.test(file.toString('latin1', start + length, start + length + 4));
      return samplesOf(file.subarray(start, isFollowed ? start + length : file.length), format, maxSeconds);
    }
    if (name === 'fmt ') {
      const kind = file.readUInt16LE(start);
      // Kind 0xfffe is the extensible form, which keeps the real kind 24 bytes into the section.
      const isFloat = kind === 3 || (kind === 0xfffe && file.readUInt16LE(start + 24) === 3);
      format = {
        channels: Math.max(1, file.readUInt16LE(start + 2)),
        rate: Math.max(1, file.readUInt32LE(start + 4)),
        bits: file.readUInt16LE(start + 14),
        isFloat,
      };
    }
    // Sections are padded to even lengths: after one of 5 bytes, 1 more is skipped.
    at = start + length + (length % 2);
  }
  throw new Error('a WAV file without sound');
}

interface Format {
  channels: number;
  rate: number;
  bits: number;
  isFloat: boolean;
}

function samplesOf(data: Buffer, { channels, rate, bits, isFloat }: Format, maxSeconds: number) {
  const bytes = bits / 8;
  // Each reader scales to the range from -1 to 1. Samples of 8 bits are unsigned with silence at
  // 128, so 192 becomes 0.5.
  const readers: Record<string, (at: number) => number> = {
    '8': at => (data.readUInt8(at) - 128) / 128,
    '16': at => data.readInt16LE(at) / 32768,
    '24': at => data.readIntLE(at, 3) / 8388608,
    '32': at => (isFloat ? data.readFloatLE(at) : data.readInt32LE(at) / 2147483648),
  };
  const read = readers[bits];
  if (!read) throw new Error(`samples of ${bits} bits`);
  // An incomplete frame at the end is dropped: 4,003 bytes of 16-bit stereo give 1,000 frames.
  const frames = Math.min(Math.floor(data.length / (bytes * channels)), rate * maxSeconds);
  return resampleAudio(frames, rate, i => {
    let sum = 0;
    for (let channel = 0; channel < channels; channel++) sum += read((i * channels + channel) * bytes);
    return sum / channels;
  });
}

/** `frame` returns the original samples, from -1 to 1. */
export function resampleAudio(frames: number, rate: number, frame: (i: number) => number) {
  const step = rate / WAV_SAMPLE_RATE_HZ;
  // Each new sample is the average of several original ones, because leaving some out would cause noise.
  return Int16Array.from({ length: Math.floor(frames / step) }, (_, i) => {
    const from = i * step;
    // At 48,000 the step is 3, so new sample 2 averages originals 6 to 8. At 8,000 the step is
    // 0.5, and the inner maximum keeps one original in reach, so each is used twice.
    const to = Math.min(frames, Math.max(from + step, Math.floor(from) + 1));
    let sum = 0;
    let count = 0;
    for (let at = Math.floor(from); at < to; at++, count++) sum += frame(at);
    return Math.round(Math.min(1, Math.max(-1, sum / count)) * 32767);
  });
}
