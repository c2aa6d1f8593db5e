import type { FileHandle } from 'node:fs/promises';
import { type Mp4Box, readMp4Boxes } from '../../kit/video/boxes';
import { overwriteWithZeros } from '../../kit/video/zeroFill';

/** Track types with pictures or sound. Drones and cameras add tracks with their position for every second. */
const SHOWN = ['vide', 'soun', 'auxv', 'pict'];
const MAX_SAMPLE_TABLE_BYTES = 4 * 1024 * 1024;

/** Overwrites the content of a video track that contains neither pictures nor sound. The track itself stays. */
export async function eraseMetadataTrack(file: FileHandle, track: Mp4Box, budget: { left: number }, size: number) {
  const inside = async (box: Mp4Box | undefined, kind: string) =>
    box && (await readMp4Boxes(file, box.from, box.to, budget)).find(one => one.kind === kind);
  const media = await inside(track, 'mdia');
  const kind = (await read(file, await inside(media, 'hdlr'))).toString('latin1', 8, 12);
  if (!kind || SHOWN.includes(kind)) return;
  const table = await inside(await inside(media, 'minf'), 'stbl');
  if (!table) return;
  const lists = await readMp4Boxes(file, table.from, table.to, budget);
  const listed = (...kinds: string[]) =>
    read(
      file,
      lists.find(one => kinds.includes(one.kind)),
    );
  const isLong = lists.some(one => one.kind === 'co64');
  const [places, runs, sizes] = [await listed('stco', 'co64'), await listed('stsc'), await listed('stsz')];
  let left = size;
  for (const { at, length } of chunksOf({ places, isLong, runs, sizes })) {
    // Stops when more bytes were overwritten than the file has: a damaged table may list the same position many times.
    left -= length;
    if (left < 0) return;
    await overwriteWithZeros(file, Math.min(at, size), Math.min(at + length, size));
  }
}

async function read(file: FileHandle, box: Mp4Box | undefined) {
  if (!box || box.to - box.from > MAX_SAMPLE_TABLE_BYTES) return Buffer.alloc(0);
  return (await file.read(Buffer.alloc(box.to - box.from), 0, box.to - box.from, box.from)).buffer;
}

interface Lists {
  /** Offset of each chunk in the file, in eight or four bytes. */
  places: Buffer;
  isLong: boolean;
  /** Runs of chunks with the same number of samples. */
  runs: Buffer;
  /** Size of each sample, or one size for all. */
  sizes: Buffer;
}

function* chunksOf({ places, isLong, runs, sizes }: Lists) {
  if (sizes.length < 12) return;
  const [wide, common] = [isLong ? 8 : 4, sizes.readUInt32BE(4)];
  const all = common ? sizes.readUInt32BE(8) : Math.floor((sizes.length - 12) / 4);
  for (let chunk = 0, run = 0, sample = 0; 8 + wide * (chunk + 1) <= places.length && sample < all; chunk++) {
    // Moves on to the run that contains this chunk.
    while (8 + 12 * (run + 2) <= runs.length && runs.readUInt32BE(8 + 12 * (run + 1)) <= chunk + 1) run++;
    if (8 + 12 * (run + 1) > runs.length) return;
    const end = Math.min(all, sample + Math.max(1, runs.readUInt32BE(12 + 12 * run)));
    let length = common * (end - sample);
    if (!common) for (let i = sample; i < end; i++) length += sizes.readUInt32BE(12 + 4 * i);
    sample = end;
    const from = 8 + wide * chunk;
    yield { at: isLong ? Number(places.readBigUInt64BE(from)) : places.readUInt32BE(from), length };
  }
}
