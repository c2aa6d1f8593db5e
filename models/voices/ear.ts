import { readFile } from 'node:fs/promises';
import { decoder as readFlac } from '@audio/decode-flac';
import { decoder as readMp3 } from '@audio/decode-mp3';
import { decoder as readOpus } from '@audio/decode-opus';
import { decoder as readVorbis } from '@audio/decode-vorbis';
import { badRequest } from '../../kit/errors';
import { startOf } from '../../kit/mp3';
import { type Manner, mannerOf } from './measure';
import { joined, monoOf, RATE, resampled } from './wav';

/** A recording that somebody has sent, or sound of our own. */
export type Heard = { file: string } | { samples: Int16Array };
export type Listened = (Manner & { seconds: number }) | { problem: 'unknown' | 'broken' };

/** Nobody speaks for longer in what is listened to. A small file can hold hours of silence. */
const MAX_SECONDS = 92;
/** Read at a time, for the same reason. */
const PART = 4096;
const MAX_LOOKS = 16;
/** Behind what is written about a recording its sound begins. What has none by then is something else, and dear to look through. */
const MAX_MUTE = 64 * 1024;
/** And what goes on without any for so long has ended. */
const LONGEST_GAP = 1024 * 1024;
/** Such notes, each of which says how long it is; in one kind of file they say that only to its reader. */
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

/** Where each table of such a file says how many entries it has, and how many bytes each takes at least. */
const TABLES = { stsz: [12, 0], stco: [8, 4], co64: [8, 8], stsc: [8, 12] } as const;
/** More than any recording that is listened to has; whoever reads the file makes room for all of them at once. */
const MAX_ENTRIES = 10_000_000;

/** Whether the tables of a recording can be as long as they say. */
const areTablesTrue = (file: Buffer) =>
  Object.entries(TABLES).every(([mark, [place, bytes]]) => {
    for (let from = file.indexOf(mark); from >= 0; from = file.indexOf(mark, from + 4)) {
      const count = from + place + 4 <= file.length ? file.readUInt32BE(from + place) : 0;
      if (count > Math.min(MAX_ENTRIES, file.length / Math.max(1, bytes))) return false;
    }
    return true;
  });

/** Where the sound can begin: covers and titles come first. */
function soundIn(file: Buffer) {
  if (at(file, 0, 'OggS')) return LONGEST_NOTES;
  if (!at(file, 0, 'fLaC')) return startOf(file);
  let from = 4;
  for (let seen = 0, isLast = false; !isLast && seen < MAX_NOTES && from + 4 <= file.length; seen++) {
    isLast = file[from]! > 127;
    from += 4 + file.readUIntBE(from + 1, 3);
  }
  return from;
}

/** Its licence keeps it out of this project's dependencies. A variable hides the name from the type checker. */
const AAC_DECODER: string = '@audio/decode-aac';

async function readAac(): Promise<Decoder> {
  const found = await import(AAC_DECODER).catch(() => null);
  if (!found)
    throw badRequest('This server cannot read M4A and AAC files. Please send the recording as MP3, WAV, FLAC or OGG.');
  return found.decoder();
}

/** Who reads a file, by how it begins: names say little. */
const DECODERS: readonly [(file: Buffer) => boolean, () => Promise<Decoder>][] = [
  [file => at(file, 0, 'fLaC'), readFlac],
  [file => at(file, 0, 'OggS') && file.includes('OpusHead'), readOpus],
  [file => at(file, 0, 'OggS'), readVorbis],
  [isAac, readAac],
  [isMp3, readMp3],
];

/** Listens to somebody, in a thread of its own. */
export async function make(heard: Heard): Promise<Listened> {
  if ('samples' in heard) return { ...mannerOf(heard.samples), seconds: heard.samples.length / RATE };
  const read = await readerOf(heard.file);
  if (!read) return { problem: 'unknown' };
  try {
    const samples = read(MAX_SECONDS);
    if (samples.length) return { ...mannerOf(samples), seconds: samples.length / RATE };
  } catch {
    // Said below.
  }
  return { problem: 'broken' };
}

/** Reads what is heard in a file, up to so many seconds; null for one that is no sound as far as is known here. */
export async function readerOf(name: string): Promise<((maxSeconds: number) => Int16Array) | null> {
  const file = await readFile(name);
  if (at(file, 4, 'ftyp') && !areTablesTrue(file)) return null;
  const [, open] = DECODERS.find(([isOurs]) => isOurs(file)) ?? [];
  if (!open) return at(file, 0, 'RIFF') ? maxSeconds => monoOf(file, maxSeconds) : null;
  const decoder = await open();
  return maxSeconds => quietly(() => decoded(file, decoder, maxSeconds));
}

/** Decoders complain of each part that is broken: by one file, heard again and again, the server's log grew for as long as there was a disk. */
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
    const sound = resampled(
      frames,
      sampleRate,
      i => channelData.reduce((sum, channel) => sum + channel[i]!, 0) / channelData.length,
    );
    sounds.push(sound);
    length += sound.length;
  };
  try {
    // Some files say only at their end how they are to be read: until then, all that has come is looked at with each part.
    const isWhole = at(file, 4, 'ftyp');
    const part = isWhole ? Math.max(PART, Math.ceil(file.length / MAX_LOOKS)) : PART;
    const loud = isWhole ? file.length : soundIn(file) + MAX_MUTE;
    let heard = 0;
    for (let start = 0; start < file.length && length < maxSeconds * RATE; start += part) {
      if (!length && start > loud) throw new Error('a recording without sound');
      if (length && !isWhole && start - heard > LONGEST_GAP) break;
      const before = length;
      add(decoder.decode(file.subarray(start, start + part)));
      if (length > before) heard = start;
    }
    if (decoder.flush) add(decoder.flush());
    return joined(sounds);
  } finally {
    decoder.free();
  }
}
