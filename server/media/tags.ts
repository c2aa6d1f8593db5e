import type { FileHandle } from 'node:fs/promises';
import { findMp3AudioStart } from '../../kit/mp3';
import { EBML_HEADER_ID, eraseWebmMetadata } from '../../kit/video/webmElements';
import { overwriteWithZeros } from '../../kit/video/zeroFill';

const MAX_PARTS = 1000;
const WAV_METADATA_CHUNK = /^(?:LIST|INFO|bext|iXML|aXML|_PMX|cart|DISP|id3 |ID3 )$/;
/** FLAC block types with metadata (comments and pictures), and the type for padding. */
const [TALES, EMPTY] = [[2, 4, 6], 1];

async function read(file: FileHandle, at: number, length: number) {
  const { buffer, bytesRead } = await file.read(Buffer.alloc(length), 0, length, Math.max(0, at));
  return bytesRead === length ? buffer : Buffer.alloc(length);
}

async function ofWav(file: FileHandle, size: number) {
  for (let at = 12, seen = 0; at + 8 <= size && seen < MAX_PARTS; seen++) {
    const head = await read(file, at, 8);
    const [kind, length] = [head.toString('latin1', 0, 4), head.readUInt32LE(4)];
    // The length is 0 if the recording was never finished.
    if (kind === 'data' && !length) return;
    const end = at + 8 + length;
    if (WAV_METADATA_CHUNK.test(kind)) {
      await file.write(Buffer.from('JUNK'), 0, 4, at);
      await overwriteWithZeros(file, at + 8, Math.min(end, size));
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
      await overwriteWithZeros(file, at + 4, Math.min(end, size));
    }
    if (isLast) return;
    at = end;
  }
}

/** MP3 metadata can be before or after the sound. */
async function ofMp3(file: FileHandle, size: number) {
  let at = 0;
  for (let seen = 0; seen < 10; seen++) {
    const length = findMp3AudioStart(await read(file, at, 10));
    if (!length) break;
    const end = at + length;
    await file.write(Buffer.from([0]), 0, 1, at + 5);
    await overwriteWithZeros(file, at + 10, Math.min(end, size));
    at = end;
  }
  let end = size;
  if ((await read(file, end - 128, 3)).toString('latin1') === 'TAG') {
    end -= 128;
    await overwriteWithZeros(file, end, size);
  }
  const foot = await read(file, end - 32, 32);
  if (foot.toString('latin1', 0, 8) !== 'APETAGEX') return;
  // The length of the tag with its header, which is optional in this format.
  const length = foot.readUInt32LE(12) + 32 * (foot.readUInt32LE(20) >>> 31);
  await overwriteWithZeros(file, Math.max(at, end - length), end);
}

/**
 * Overwrites the author, date and location in audio files before other users can open them. All other data stays at its
 * position.
 */
export async function eraseAudioTags(file: FileHandle) {
  const { size } = await file.stat();
  if (size < 200) return;
  const head = await read(file, 0, 12);
  const begins = (mark: string, at = 0) => head.toString('latin1', at, at + mark.length) === mark;
  if (begins('RIFF') && begins('WAVE', 8)) await ofWav(file, size);
  else if (begins('fLaC')) await ofFlac(file, size);
  else if (head.readUInt32BE(0) === EBML_HEADER_ID) await eraseWebmMetadata(file, size);
  else if (begins('ID3') || (head[0] === 0xff && head[1]! >= 0xe0)) await ofMp3(file, size);
}
