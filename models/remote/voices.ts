/*
 * Reads text aloud through a remote server and returns decoded samples. `speak` picks a voice from
 * a hash of the speaker, splits the text into parts and requests them one after another, so the
 * samples come back in reading order. The list of voices is shared by all calls, and a field that
 * the server rejected is left out from then on.
 */
import { ApiError } from '../../kit/errors';
import { decodeWavToMono } from '../voices/wav';
import {
  createAuthorizationHeader,
  createServiceErrorLogger,
  findRejectedRequestField,
  type LogLineWriter,
  normalizeServiceUrl,
  type RemoteModelServiceSettings,
  readLimitedResponse,
} from './service';

/** Maximum number of characters in one request, which the protocol limits. */
const MAX_LETTERS = 4096;
const TIMEOUT_MS = 2 * 60_000;
const LARGEST_ANSWER = 100 * 1024 * 1024;
/** Voices that nearly every model has, for servers that don't list their own. */
const USUAL = ['alloy', 'echo', 'nova', 'onyx'];

const failed = (why: string) => new ApiError(502, `The voice model ${why}. You were not charged.`);

export function createRemoteSpeechModel(settings: RemoteModelServiceSettings, log: LogLineWriter) {
  const { url, model = 'tts-1', key } = settings;
  const root = normalizeServiceUrl(url, '/audio/speech');
  const complain = createServiceErrorLogger('The model that reads aloud', settings, log);
  const unknown = new Set<string>();
  // Holds the promise rather than the list, so that texts requested at the same time share one
  // call.
  let known: Promise<string[]> | undefined;

  async function listVoices(): Promise<string[]> {
    try {
      const response = await fetch(`${root}/audio/voices`, {
        headers: createAuthorizationHeader(key),
        signal: AbortSignal.timeout(10_000),
      });
      // A refusal such as 404 counts as an empty list, and the usual voices are kept from then on.
      // Only a thrown error clears `known`.
      const answer = response.ok ? await response.json() : [];
      // Accepts a bare array, `{ voices: [...] }` or `{ data: [...] }`. An entry may be a text or
      // an object, whose `id` is preferred to its `name`; entries with neither are dropped.
      const list: unknown[] = [answer, answer?.voices, answer?.data].find(Array.isArray) ?? [];
      const names = list.flatMap(one =>
        typeof one === 'string'
          ? one
          : ([Object(one).id, Object(one).name].filter(name => typeof name === 'string')[0] ?? []),
      );
      return names.length ? names : USUAL;
    } catch {
      // The list of voices is requested again for the next text, because the server may still be starting.
      known = undefined;
      return USUAL;
    }
  }

  async function read(input: string, voice: string, speed: number) {
    // One signal covers all tries for a part, so a repeat doesn't extend the two minutes.
    const signal = AbortSignal.timeout(TIMEOUT_MS);
    for (let tries = 0; ; tries++) {
      const all = { model, input, voice, response_format: 'wav', speed };
      const body = Object.fromEntries(Object.entries(all).filter(([name]) => !unknown.has(name)));
      let response: Response;
      let bytes: Buffer;
      try {
        response = await fetch(`${root}/audio/speech`, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json', ...createAuthorizationHeader(key) },
          body: JSON.stringify(body),
          signal,
        });
        bytes = await readLimitedResponse(response, LARGEST_ANSWER);
      } catch (error) {
        complain('broke off', signal.aborted ? 'silence' : ((error as Error).cause ?? error));
        throw failed(signal.aborted ? 'has taken too long' : 'cannot be reached just now');
      }
      if (response.ok) return samplesIn(bytes);
      // Only the first 2000 bytes are logged and searched, since an error page may be very long.
      const said = bytes.toString('utf8', 0, 2000);
      complain(`answered with status ${response.status}`, said);
      // `speed` is the only field that may be dropped, and only while it is in the body.
      // `response_format` has to stay, because `samplesIn` decodes nothing but WAV.
      const field =
        tries < 2 &&
        findRejectedRequestField(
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
      return decodeWavToMono(bytes);
    } catch (error) {
      complain('has returned no audio', error);
      throw failed('has returned no audio');
    }
  }

  return {
    /** The same `who` always gets the same voice. The samples have the rate `WAV_SAMPLE_RATE_HZ`. */
    async speak(text: string, who: string, pace: number): Promise<Int16Array[]> {
      // Text such as "…" or "?!" has nothing to pronounce, so no request is made.
      if (!/[\p{L}\p{N}]/u.test(text)) return [];
      known ??= listVoices();
      const voices = await known;
      // For "A" (65) the sum is 7 * 31 + 65 = 282, and with four voices 282 % 4 = 2 picks the
      // third. The choice therefore also depends on the length and order of the list.
      const sum = [...who].reduce((total, letter) => (total * 31 + letter.codePointAt(0)!) % 1_000_003, 7);
      const voice = voices[sum % voices.length]!;
      const sounds: Int16Array[] = [];
      // A pace of 5 is sent as 4, and 0.1 as 0.25.
      for (const part of splitTextForSpeech(text))
        sounds.push(await read(part, voice, Math.min(4, Math.max(0.25, pace))));
      return sounds;
    },
  };
}

export type RemoteSpeechModel = ReturnType<typeof createRemoteSpeechModel>;

/**
 * With `max` 10, "Go on. Run away now" becomes "Go on.", "Run away" and "now". Blank text gives an
 * empty list.
 */
export function splitTextForSpeech(text: string, max = MAX_LETTERS): string[] {
  const parts: string[] = [];
  let rest = text.trim();
  while (rest.length > max) {
    const start = rest.slice(0, max);
    const ends = ['. ', '! ', '? ', '。', '\n', ' '].map(end => start.lastIndexOf(end) + end.trimEnd().length);
    // The order of the marks decides, not their position: a full stop wins over a later space.
    // Cuts in the first half are ignored to avoid tiny parts; marks that don't occur give 0 or -1
    // and drop out as well.
    const at = ends.find(end => end > max / 2) ?? max;
    parts.push(rest.slice(0, at).trim());
    rest = rest.slice(at).trim();
  }
  return rest ? [...parts, rest] : parts;
}
