/*
 * Turns text into samples with a model behind an HTTP speech endpoint. `speak` picks a voice by
 * the name of the speaker, cuts the text with `partsOf`, requests each part in turn and has
 * `monoOf` decode the WAV answers. A reader remembers the list of voices and the fields that its
 * endpoint has refused, so later requests profit from earlier ones. Failed requests and unusable
 * sound are logged and reach the caller as a 502 error.
 */
import { ApiError } from '../kit/errors';
import { RATE } from '../speech/wav';
import {
  authorization,
  bytesOf,
  createComplaints,
  type Log,
  refusedField,
  rootOf,
  type ServiceSettings,
} from './service';

/** What the protocol lets one call read. */
const MOST_LETTERS = 4096;
/**
 * Covers one part of a text including its repeated requests, because they share one signal.
 */
const PATIENCE_MS = 2 * 60_000;
const LARGEST_ANSWER = 100 * 1024 * 1024;
/** Voices of nearly every model, for one that does not list its own. */
const USUAL = ['alloy', 'echo', 'nova', 'onyx'];

const failed = (why: string) => new ApiError(502, `The model that reads aloud ${why}. Nothing was taken for it.`);

/** A model that reads aloud, at any endpoint of the speech protocol. */
export function createReader(settings: ServiceSettings, log: Log) {
  const { url, model = 'tts-1', key } = settings;
  const root = rootOf(url, '/audio/speech');
  const complain = createComplaints('The model that reads aloud', settings, log);
  // Names of request fields that the endpoint has refused. They are left out of every later
  // request of this reader.
  const unknown = new Set<string>();
  // Holds the promise and not the result, so that texts arriving at the same time share one
  // request.
  let known: Promise<string[]> | undefined;

  async function listVoices(): Promise<string[]> {
    try {
      const response = await fetch(`${root}/audio/voices`, {
        headers: authorization(key),
        signal: AbortSignal.timeout(10_000),
      });
      const answer = response.ok ? await response.json() : [];
      // The list may be the answer itself or stand under `voices` or `data`.
      const list: unknown[] = [answer, answer?.voices, answer?.data].find(Array.isArray) ?? [];
      // Takes a string as it is, or else the id before the name: `[{ id: 'a', name: 'B' }, 'c',
      // 5]` becomes `['a', 'c']`. `Object(one)` lets null pass without an error.
      const names = list.flatMap(one =>
        typeof one === 'string'
          ? one
          : ([Object(one).id, Object(one).name].filter(name => typeof name === 'string')[0] ?? []),
      );
      // An error status or an empty list also ends here. Unlike after a failed request, the usual
      // voices are then kept for good.
      return names.length ? names : USUAL;
    } catch {
      // Asked again for the next text: the model may only be starting.
      known = undefined;
      return USUAL;
    }
  }

  async function read(input: string, voice: string, speed: number) {
    const signal = AbortSignal.timeout(PATIENCE_MS);
    for (let tries = 0; ; tries++) {
      const all = { model, input, voice, response_format: 'wav', speed };
      const body = Object.fromEntries(Object.entries(all).filter(([name]) => !unknown.has(name)));
      let response: Response;
      let bytes: Buffer;
      try {
        response = await fetch(`${root}/audio/speech`, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json', ...authorization(key) },
          body: JSON.stringify(body),
          signal,
        });
        bytes = await bytesOf(response, LARGEST_ANSWER);
      } catch (error) {
        // `fetch` reports network problems with a general error, whose `cause` tells more.
        complain('broke off', signal.aborted ? 'silence' : ((error as Error).cause ?? error));
        throw failed(signal.aborted ? 'has taken too long' : 'cannot be reached just now');
      }
      if (response.ok) return samplesIn(bytes);
      const said = bytes.toString('utf8', 0, 2000);
      complain(`answered with status ${response.status}`, said);
      // Only `speed` can be given up, and only if it was sent; the text is then read at the
      // endpoint's own pace. At most two repetitions follow the first request.
      const field =
        tries < 2 &&
        refusedField(
          said,
          response.status,
          ['speed'].filter(name => name in body),
        );
      if (!field) throw failed('has failed');
      unknown.add(field);
    }
  }

  function samplesIn(bytes: Buffer) {
    try {
      return monoOf(bytes);
    } catch (error) {
      complain('has answered with no sound', error);
      throw failed('has answered with no sound');
    }
  }

  return {
    /** Answers what is heard, at `RATE`. Somebody's name always leads to the same voice. */
    async speak(text: string, who: string, pace: number): Promise<Int16Array[]> {
      // Text without a letter or digit, such as "...", needs no request.
      if (!/[\p{L}\p{N}]/u.test(text)) return [];
      known ??= listVoices();
      const voices = await known;
      // A simple hash that stays below 1,000,003. For "Al" it goes from 7 to 7 * 31 + 65 = 282 and
      // then to 282 * 31 + 108 = 8850. With four voices, 8850 % 4 = 2 picks the third. The choice
      // therefore depends on the length and order of the list.
      const sum = [...who].reduce((total, letter) => (total * 31 + letter.codePointAt(0)!) % 1_000_003, 7);
      const voice = voices[sum % voices.length]!;
      const sounds: Int16Array[] = [];
      // One after the other, so the sounds keep the order of the text. The pace is held between
      // 0.25 and 4.
      for (const part of partsOf(text)) sounds.push(await read(part, voice, Math.min(4, Math.max(0.25, pace))));
      return sounds;
    },
  };
}

export type Reader = ReturnType<typeof createReader>;

/** Cut where a sentence ends, or at least a word. */
export function partsOf(text: string, most = MOST_LETTERS): string[] {
  const parts: string[] = [];
  let rest = text.trim();
  while (rest.length > most) {
    const start = rest.slice(0, most);
    // The position just after each mark, without its space. A mark that isn't found gives 0 or -1,
    // which the next step ignores.
    const ends = ['. ', '! ', '? ', '。', '\n', ' '].map(end => start.lastIndexOf(end) + end.trimEnd().length);
    // Earlier kinds in the list win, provided that the part gets more than half full; otherwise
    // the cut is made at `most`. With a limit of 10, "Go home. Then rest" is cut at 8, into "Go
    // home." and "Then rest".
    const at = ends.find(end => end > most / 2) ?? most;
    parts.push(rest.slice(0, at).trim());
    rest = rest.slice(at).trim();
  }
  return rest ? [...parts, rest] : parts;
}

/** The samples of a WAV file, mixed to one channel. What its header says of its length may be wrong: it was written first. */
export function monoOf(file: Buffer): Int16Array {
  if (file.toString('latin1', 0, 4) !== 'RIFF' || file.toString('latin1', 8, 12) !== 'WAVE')
    throw new Error('no WAV file');
  // Used if the samples come before any description of their format.
  let format = { channels: 1, rate: RATE, bits: 16, isFloat: false };
  let at = 12;
  // Goes from chunk to chunk: four letters of name, four bytes of length, then the content.
  while (at + 8 <= file.length) {
    const name = file.toString('latin1', at, at + 4);
    const length = file.readUInt32LE(at + 4);
    const start = at + 8;
    if (name === 'data') {
      // The stated length counts only if another known chunk begins right after it. Otherwise
      // everything up to the end of the file is sound, so a length of 0 loses nothing.
      const isFollowed = /^(LIST|id3 )/.test(file.toString('latin1', start + length, start + length + 4));
      return resampled(file.subarray(start, isFollowed ? start + length : file.length), format);
    }
    if (name === 'fmt ') {
      const kind = file.readUInt16LE(start);
      // Kind 3 means floating point. The extensible format 0xfffe names its actual kind further
      // back, at byte 24.
      const isFloat = kind === 3 || (kind === 0xfffe && file.readUInt16LE(start + 24) === 3);
      format = {
        channels: Math.max(1, file.readUInt16LE(start + 2)),
        rate: Math.max(1, file.readUInt32LE(start + 4)),
        bits: file.readUInt16LE(start + 14),
        isFloat,
      };
    }
    // Chunks start at even positions: after 5 bytes of content, 6 are skipped.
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

function resampled(data: Buffer, { channels, rate, bits, isFloat }: Format) {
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
  // An incomplete frame at the end is dropped.
  const frames = Math.floor(data.length / (bytes * channels));
  const frame = (i: number) => {
    let sum = 0;
    for (let channel = 0; channel < channels; channel++) sum += read((i * channels + channel) * bytes);
    return sum / channels;
  };
  // Source frames per new sample: 2 if the file has twice the wanted rate, 0.5 if it has half.
  const step = rate / RATE;
  // Each new sample is the mean of those that it stands for: what is only left out would whistle.
  return Int16Array.from({ length: Math.floor(frames / step) }, (_, i) => {
    const from = i * step;
    // Takes in at least one frame, so `count` can't be 0. With a step of 2, sample 3 is the mean
    // of frames 6 and 7; with 0.5 it starts at 1.5 and repeats frame 1.
    const to = Math.min(frames, Math.max(from + step, Math.floor(from) + 1));
    let sum = 0;
    let count = 0;
    for (let at = Math.floor(from); at < to; at++, count++) sum += frame(at);
    // Floating point samples can lie outside the range and would wrap around as 16-bit numbers.
    return Math.round(Math.min(1, Math.max(-1, sum / count)) * 32767);
  });
}
