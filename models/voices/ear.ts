import { readFile } from 'node:fs/promises';
import { decoder as readFlac } from '@audio/decode-flac';
import { decoder as readMp3 } from '@audio/decode-mp3';
import { decoder as readOpus } from '@audio/decode-opus';
import { decoder as readVorbis } from '@audio/decode-vorbis';
import { badRequest } from '../../kit/errors';
import { findMp3AudioStart } from '../../kit/mp3';
import { measureSpeaker, type SpeakerMeasurements } from './measure';
import { decodeWavToMono, joinSampleArrays, resampleAudio, WAV_SAMPLE_RATE_HZ } from './wav';

export type SpeechInput = { file: string } | { samples: Int16Array };
export type SpeechAnalysis = (SpeakerMeasurements & { seconds: number }) | { problem: 'unknown' | 'broken' };

/** Maximum length of analysed speech, in seconds. Without it, a small file could contain hours of silence. */
const MAX_SECONDS = 92;
/** Number of bytes that are decoded at a time, because a small part of a file can contain much silence. */
const PART = 4096;
const MAX_LOOKS = 16;
/**
 * Maximum distance in bytes between the metadata and the first sound. Other files are rejected, because decoding them
 * is slow.
 */
const MAX_MUTE = 64 * 1024;
const MAX_BYTES_WITHOUT_SOUND = 1024 * 1024;
/** Maximum number of metadata blocks, and maximum size of a block in bytes. */
const [MAX_NOTES, LONGEST_NOTES] = [128, 1024 * 1024];

interface Decoded {
  channelData: readonly Float32Array[];
  sampleRate: number;
}
interface Decoder {
  decode(part: Uint8Array): Decoded;
  flush?(): Decoded;
  free(): void;
}

const at = (file: Buffer, place: number, mark: string) => file.toString('latin1', place, place + mark.length) === mark;
const isMp3 = (file: Buffer) => at(file, 0, 'ID3') || (file[0] === 0xff && (file[1]! & 0xe6) === 0xe2);
const isAac = (file: Buffer) => at(file, 4, 'ftyp') || (file[0] === 0xff && (file[1]! & 0xf6) === 0xf0);

/** For each table in an MP4 file: the position of its number of entries, and the minimum size of an entry, in bytes. */
const TABLES = { stsz: [12, 0], stco: [8, 4], co64: [8, 8], stsc: [8, 12] } as const;
/**
 * Maximum number of entries in a table of an audio file. Decoders reserve memory for all entries at once, so a false number could fill
 * the memory.
 */
const MAX_ENTRIES = 10_000_000;

const areTableSizesPossible = (file: Buffer) =>
  Object.entries(TABLES).every(([mark, [place, bytes]]) => {
    for (let from = file.indexOf(mark); from >= 0; from = file.indexOf(mark, from + 4)) {
      const count = from + place + 4 <= file.length ? file.readUInt32BE(from + place) : 0;
      if (count > Math.min(MAX_ENTRIES, file.length / Math.max(1, bytes))) return false;
    }
    return true;
  });

function findStartOfSound(file: Buffer) {
  if (at(file, 0, 'OggS')) return LONGEST_NOTES;
  if (!at(file, 0, 'fLaC')) return findMp3AudioStart(file);
  let from = 4;
  for (let seen = 0, isLast = false; !isLast && seen < MAX_NOTES && from + 4 <= file.length; seen++) {
    isLast = file[from]! > 127;
    from += 4 + file.readUIntBE(from + 1, 3);
  }
  return from;
}

/**
 * Optional decoder, which administrators can install. Its licence doesn't allow it as a dependency of this project. The
 * type `string` prevents the type checker from searching the package.
 */
const AAC_DECODER: string = '@audio/decode-aac';

async function readAac(): Promise<Decoder> {
  const found = await import(AAC_DECODER).catch(() => null);
  if (!found)
    throw badRequest('This server cannot read M4A and AAC files. Please send the recording as MP3, WAV, FLAC or OGG.');
  return found.decoder();
}

/** The first bytes of a file show its format, because file names are unreliable. */
const DECODERS: readonly [(file: Buffer) => boolean, () => Promise<Decoder>][] = [
  [file => at(file, 0, 'fLaC'), readFlac],
  [file => at(file, 0, 'OggS') && file.includes('OpusHead'), readOpus],
  [file => at(file, 0, 'OggS'), readVorbis],
  [isAac, readAac],
  [isMp3, readMp3],
];

/** This function runs in a worker thread. */
export async function make(heard: SpeechInput): Promise<SpeechAnalysis> {
  if ('samples' in heard)
    return { ...measureSpeaker(heard.samples), seconds: heard.samples.length / WAV_SAMPLE_RATE_HZ };
  const read = await openAudioDecoder(heard.file);
  if (!read) return { problem: 'unknown' };
  try {
    const samples = read(MAX_SECONDS);
    if (samples.length) return { ...measureSpeaker(samples), seconds: samples.length / WAV_SAMPLE_RATE_HZ };
  } catch {
    // If decoding fails, the file is reported as broken.
  }
  return { problem: 'broken' };
}

/** Opens an audio file, and returns a function that decodes up to `maxSeconds` of it; null if the format is unknown. */
export async function openAudioDecoder(name: string): Promise<((maxSeconds: number) => Int16Array) | null> {
  const file = await readFile(name);
  if (at(file, 4, 'ftyp') && !areTableSizesPossible(file)) return null;
  const [, open] = DECODERS.find(([isOurs]) => isOurs(file)) ?? [];
  if (!open) return at(file, 0, 'RIFF') ? maxSeconds => decodeWavToMono(file, maxSeconds) : null;
  const decoder = await open();
  return maxSeconds => quietly(() => decoded(file, decoder, maxSeconds));
}

/** Decoders log each broken part, so a single file could fill the disk. */
function quietly<T>(work: () => T): T {
  const { error } = console;
  console.error = () => {};
  try {
    return work();
  } finally {
    console.error = error;
  }
}

function decoded(file: Buffer, decoder: Decoder, maxSeconds: number) {
  const sounds: Int16Array[] = [];
  let length = 0;
  const add = ({ channelData, sampleRate }: Decoded) => {
    const [first] = channelData;
    if (!first?.length || !sampleRate) return;
    const frames = Math.min(first.length, sampleRate * maxSeconds);
    const sound = resampleAudio(
      frames,
      sampleRate,
      i => channelData.reduce((sum, channel) => sum + channel[i]!, 0) / channelData.length,
    );
    sounds.push(sound);
    length += sound.length;
  };
  try {
    // Some MP4 files have their index at the end, so the decoder needs the whole file at once.
    const isWhole = at(file, 4, 'ftyp');
    const part = isWhole ? Math.max(PART, Math.ceil(file.length / MAX_LOOKS)) : PART;
    const loud = isWhole ? file.length : findStartOfSound(file) + MAX_MUTE;
    let heard = 0;
    for (let start = 0; start < file.length && length < maxSeconds * WAV_SAMPLE_RATE_HZ; start += part) {
      if (!length && start > loud) throw new Error('a recording without sound');
      if (length && !isWhole && start - heard > MAX_BYTES_WITHOUT_SOUND) break;
      const before = length;
      add(decoder.decode(file.subarray(start, start + part)));
      if (length > before) heard = start;
    }
    if (decoder.flush) add(decoder.flush());
    return joinSampleArrays(sounds);
  } finally {
    decoder.free();
  }
}
