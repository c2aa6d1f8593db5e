import type { FileHandle } from 'node:fs/promises';
import { startOf } from '../../kit/mp3';
import { blank } from '../../kit/video/blank';
import { EBML, forgetElements } from '../../kit/video/elements';

/**
 * Recorders write into their files who has made them, when and where. That is blank before anybody else can open it, and
 * all else stays in its place.
 */

const MAX_PARTS = 1000;
/** Parts of a WAV file that only tell of it. */
const TALE = /^(?:LIST|INFO|bext|iXML|aXML|_PMX|cart|DISP|id3 |ID3 )$/;
/** The same in a FLAC file, by their numbers: words, and pictures. What is empty there has the number 1. */
const [TALES, EMPTY] = [[2, 4, 6], 1];

async function read(file: FileHandle, at: number, length: number) {
  const { buffer, bytesRead } = await file.read(Buffer.alloc(length), 0, length, Math.max(0, at));
  return bytesRead === length ? buffer : Buffer.alloc(length);
}

async function ofWav(file: FileHandle, size: number) {
  for (let at = 12, seen = 0; at + 8 <= size && seen < MAX_PARTS; seen++) {
    const head = await read(file, at, 8);
    const [kind, length] = [head.toString('latin1', 0, 4), head.readUInt32LE(4)];
    // Whoever was still recording did not know how much it would be.
    if (kind === 'data' && !length) return;
    const end = at + 8 + length;
    if (TALE.test(kind)) {
      await file.write(Buffer.from('JUNK'), 0, 4, at);
      await blank(file, at + 8, Math.min(end, size));
    }
    at = end + (length % 2);
  }
}

async function ofFlac(file: FileHandle, size: number) {
  for (let at = 4, seen = 0; at + 4 <= size && seen < MAX_PARTS; seen++) {
    const head = await read(file, at, 4);
    const [kind, isLast] = [head[0]! & 0x7f, head[0]! > 0x7f];
    const end = at + 4 + head.readUIntBE(1, 3);
    if (TALES.includes(kind)) {
      await file.write(Buffer.from([EMPTY + (isLast ? 0x80 : 0)]), 0, 1, at);
      await blank(file, at + 4, Math.min(end, size));
    }
    if (isLast) return;
    at = end;
  }
}

/** Titles and covers stand before the sound of an MP3 file, or behind it. */
async function ofMp3(file: FileHandle, size: number) {
  let at = 0;
  for (let seen = 0; seen < 10; seen++) {
    const length = startOf(await read(file, at, 10));
    if (!length) break;
    const end = at + length;
    await file.write(Buffer.from([0]), 0, 1, at + 5);
    await blank(file, at + 10, Math.min(end, size));
    at = end;
  }
  let end = size;
  if ((await read(file, end - 128, 3)).toString('latin1') === 'TAG') {
    end -= 128;
    await blank(file, end, size);
  }
  const foot = await read(file, end - 32, 32);
  if (foot.toString('latin1', 0, 8) !== 'APETAGEX') return;
  // The same mark may stand before it, too.
  const length = foot.readUInt32LE(12) + 32 * (foot.readUInt32LE(20) >>> 31);
  await blank(file, Math.max(at, end - length), end);
}

export async function forgetTags(file: FileHandle) {
  const { size } = await file.stat();
  if (size < 200) return;
  const head = await read(file, 0, 12);
  const begins = (mark: string, at = 0) => head.toString('latin1', at, at + mark.length) === mark;
  if (begins('RIFF') && begins('WAVE', 8)) await ofWav(file, size);
  else if (begins('fLaC')) await ofFlac(file, size);
  else if (head.readUInt32BE(0) === EBML) await forgetElements(file, size);
  else if (begins('ID3') || (head[0] === 0xff && head[1]! >= 0xe0)) await ofMp3(file, size);
}
