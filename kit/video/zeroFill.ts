/*
 * Overwrites a range of a file with zeros in place, at most 1 MiB per write; `to` is exclusive,
 * and an empty range writes nothing.
 */
import type { FileHandle } from 'node:fs/promises';

const PIECE = 1024 * 1024;

export async function overwriteWithZeros(file: FileHandle, from: number, to: number) {
  for (let at = from; at < to; at += PIECE) await file.write(Buffer.alloc(Math.min(PIECE, to - at)), 0, undefined, at);
}
