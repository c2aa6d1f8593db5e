import { type FileHandle, open, readFile, rename, writeFile } from 'node:fs/promises';
import { crc32 } from 'node:zlib';
import { table } from '../../kit/table';
import { isFirstMp4BoxKind, MAX_MP4_BOXES, type Mp4Box, readMp4Boxes } from '../../kit/video/boxes';
import { findPromptNote, PROMPT_NOTE_PREFIX } from '../../models/artist/promptNotes';
import { findHeifMetadata } from './heifMetadata';
import { eraseMetadataTrack } from './videoMetadataTracks';

/**
 * Removes location, date and other personal data from photos before other users can open them. Only the orientation and
 * the prompt of generated images are kept.
 */

/** Metadata that is kept: the orientation, and the prompt that this server writes into generated images. */
export interface ImageMetadataToKeep {
  orientation?: number;
  exif?: Buffer;
}

const [DESCRIPTION, ORIENTATION] = [0x10e, 0x112];
/** Maximum length of the stored prompt, because every viewer loads it with the image. */
const MAX_WORDS = 60_000;

function buildMinimalExif({ orientation = 1, exif }: ImageMetadataToKeep): Buffer | undefined {
  const note = findPromptNote(exif);
  const words = note && note.length <= MAX_WORDS ? PROMPT_NOTE_PREFIX + note : undefined;
  const entries: Buffer[] = [];
  const entry = (tag: number, type: number, count: number, value: number, isShort = false) => {
    const one = Buffer.alloc(12);
    one.writeUInt16BE(tag, 0);
    one.writeUInt16BE(type, 2);
    one.writeUInt32BE(count, 4);
    if (isShort) one.writeUInt16BE(value, 8);
    else one.writeUInt32BE(value, 8);
    entries.push(one);
  };
  const count = Number(words !== undefined) + Number(orientation > 1);
  if (!count) return undefined;
  if (words) entry(DESCRIPTION, 2, words.length + 1, 14 + 12 * count);
  if (orientation > 1) entry(ORIENTATION, 3, 1, orientation, true);
  const head = Buffer.from([0x4d, 0x4d, 0, 42, 0, 0, 0, 8, 0, count]);
  return Buffer.concat([head, ...entries, Buffer.alloc(4), Buffer.from(words ? `${words}\0` : '')]);
}

/** Maximum number of segments; scanning a file blocks the server. */
const MAX_PARTS = 20_000;

/**
 * Position of the next JPEG segment: image data ends at a marker that is neither an escaped byte nor a restart marker.
 */
function endOfScan(data: Buffer, from: number) {
  for (let at = from; at < data.length; at++) {
    if (data[at] !== 0xff) continue;
    const next = data[at + 1]!;
    if (next !== 0xff && next !== 0 && !(next >= 0xd0 && next <= 0xd7)) return at;
  }
  return data.length;
}

/** PNG chunks for pixels, colours and animation. All others can contain personal data. */
const OF_PNG = /^(?:IHDR|PLTE|IDAT|IEND|tRNS|gAMA|cHRM|sRGB|iCCP|cICP|mDCV|cLLI|sBIT|bKGD|pHYs|acTL|fcTL|fdAT)$/;

/** Each function returns undefined if the file is invalid. */
const cleaners: Partial<Record<string, (data: Buffer, note?: Buffer) => Buffer | undefined>> = table({
  jpeg(data, note) {
    const about = note && Buffer.concat([Buffer.from('Exif\0\0'), note]);
    if (about && about.length > 65_000) return undefined;
    const size = Buffer.alloc(2);
    if (about) size.writeUInt16BE(about.length + 2);
    const parts = [data.subarray(0, 2), ...(about ? [Buffer.from([0xff, 0xe1]), size, about] : [])];
    for (let at = 2, seen = 0; at + 2 <= data.length; seen++) {
      if (data[at] !== 0xff || seen > MAX_PARTS) return undefined;
      const kind = data[at + 1]!;
      // Phones store further images and videos after the end marker.
      if (kind === 0xd9) return Buffer.concat([...parts, data.subarray(at, at + 2)]);
      if (at + 4 > data.length) break;
      let end = at + 2 + data.readUInt16BE(at + 2);
      const name = data.toString('latin1', at + 4, at + 15);
      const isAbout = (kind >= 0xe0 && kind <= 0xef) || kind === 0xfe;
      const isNeeded = /^(?:JFIF|Adobe|ICC_PROFILE)/.test(name);
      if (kind === 0xda) end = endOfScan(data, end);
      if (!isAbout || isNeeded) parts.push(data.subarray(at, end));
      at = end;
    }
    return Buffer.concat(parts);
  },

  png(data, note) {
    const parts = [data.subarray(0, 8)];
    for (let at = 8, seen = 0; at + 12 <= data.length && seen < MAX_PARTS; seen++) {
      const end = at + 12 + data.readUInt32BE(at);
      const kind = data.toString('latin1', at + 4, at + 8);
      if (OF_PNG.test(kind)) parts.push(data.subarray(at, end));
      if (kind === 'IHDR' && note) parts.push(chunkOfPng('eXIf', note));
      if (kind === 'IEND') return Buffer.concat(parts);
      at = end;
    }
    return undefined;
  },

  webp(data, note) {
    const parts: Buffer[] = [];
    for (let at = 12, seen = 0; at + 8 <= data.length; seen++) {
      if (seen > MAX_PARTS) return undefined;
      const length = data.readUInt32LE(at + 4);
      const end = at + 8 + length + (length % 2);
      const kind = data.toString('latin1', at, at + 4);
      const part = Buffer.from(data.subarray(at, end));
      if (kind === 'VP8X') part[8] = (part[8]! & ~0x0c) | (note ? 0x08 : 0);
      if (/^(?:VP8[ XL]|ICCP|ANIM|ANMF|ALPH)$/.test(kind)) parts.push(part);
      at = end;
    }
    if (note && parts[0]?.toString('latin1', 0, 4) === 'VP8X') {
      const head = Buffer.from('EXIF\0\0\0\0');
      head.writeUInt32LE(note.length, 4);
      parts.push(head, note, Buffer.alloc(note.length % 2));
    }
    const all = Buffer.concat([Buffer.from(data.subarray(0, 12)), ...parts]);
    all.writeUInt32LE(all.length - 8, 4);
    return all;
  },

  gif(data) {
    const colours = (packed = 0) => (packed & 0x80 ? 3 * 2 ** ((packed & 7) + 1) : 0);
    const findEndOfSubBlocks = (from: number) => {
      let at = from;
      while (data[at]) at += data[at]! + 1;
      return at + 1;
    };
    let at = 13 + colours(data[10]);
    const parts = [data.subarray(0, at)];
    for (let seen = 0; at < data.length && seen < MAX_PARTS; seen++) {
      if (data[at] === 0x3b) return Buffer.concat([...parts, data.subarray(at, at + 1)]);
      const isPicture = data[at] === 0x2c;
      if (!isPicture && data[at] !== 0x21) return undefined;
      const end = isPicture ? findEndOfSubBlocks(at + 11 + colours(data[at + 9])) : findEndOfSubBlocks(at + 2);
      // GIF extensions that are kept: timing, repetition and colours.
      const isNeeded =
        data[at + 1] === 0xf9 || /^(?:NETSCAPE|ANIMEXTS|ICCRGBG1)/.test(data.toString('latin1', at + 3, at + 14));
      if (isPicture || isNeeded) parts.push(data.subarray(at, end));
      at = end;
    }
    return undefined;
  },
});

function chunkOfPng(kind: string, inside: Buffer) {
  const named = Buffer.concat([Buffer.from(kind), inside]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(inside.length);
  sum.writeUInt32BE(crc32(named));
  return Buffer.concat([length, named, sum]);
}

/** The result is false if the image must be encoded again instead. */
export async function removeImageMetadata(file: string, format: string, kept: ImageMetadataToKeep): Promise<boolean> {
  if (format === 'heif') {
    const handle = await open(file, 'r+');
    await eraseVideoMetadata(handle).finally(() => handle.close());
    return true;
  }
  const clean = cleaners[format];
  if (!clean) return false;
  const data = await readFile(file);
  const cleaned = clean(data, buildMinimalExif(kept));
  if (cleaned && !cleaned.equals(data)) {
    // Replaced in one step, so that a crash never leaves a partial image.
    await writeFile(`${file}.clean`, cleaned, { mode: 0o600 });
    await rename(`${file}.clean`, file);
  }
  return cleaned !== undefined;
}

/** Returns an empty list for files with an invalid structure, because they contain no readable metadata. */
function readable<T>(read: () => T[]): T[] {
  try {
    return read();
  } catch (error) {
    if (error instanceof RangeError) return [];
    throw error;
  }
}

/** Maximum size of a metadata item in bytes; larger items contain something else. */
const LONGEST_NOTE = 4 * 1024 * 1024;

/**
 * Removes the location and other metadata from videos and HEIF photos by overwriting them, so that all other data stays
 * at its position.
 */
export async function eraseVideoMetadata(file: FileHandle) {
  const { size } = await file.stat();
  const budget = { left: MAX_MP4_BOXES };
  const all = await readMp4Boxes(file, 0, size, budget);
  if (!isFirstMp4BoxKind(all[0]?.kind)) return;
  const blank = async ({ at, from, to }: Mp4Box) => {
    await file.write(Buffer.from('free'), 0, 4, at + 4);
    if (to - from <= LONGEST_NOTE) await file.write(Buffer.alloc(to - from), 0, to - from, from);
  };
  for (const one of all) {
    if (one.kind === 'uuid') await blank(one);
    if (one.kind === 'meta' && one.to - one.from <= LONGEST_NOTE) {
      const { buffer } = await file.read(Buffer.alloc(one.to - one.from), 0, one.to - one.from, one.from);
      for (const { from, length } of readable(() => findHeifMetadata(buffer, one.from)))
        if (length <= LONGEST_NOTE && from + length <= size) await file.write(Buffer.alloc(length), 0, length, from);
    }
    if (one.kind !== 'moov') continue;
    const within = await readMp4Boxes(file, one.from, one.to, budget);
    const tracks: Mp4Box[] = [];
    for (const { kind, from, to } of within)
      if (kind === 'trak') tracks.push(...(await readMp4Boxes(file, from, to, budget)));
    for (const track of within) if (track.kind === 'trak') await eraseMetadataTrack(file, track, budget, size);
    for (const part of [...within, ...tracks]) if (/^(?:udta|meta|uuid)$/.test(part.kind)) await blank(part);
  }
}
