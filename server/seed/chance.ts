import { createHash } from 'node:crypto';

/** A number between 0 and 1 that belongs to a name: the same in every fresh world. */
export const shareOf = (name: string) => createHash('sha1').update(name).digest().readUInt32BE(0) / 2 ** 32;

const HOUR = 3_600_000;

/** A moment so many hours before the server began, so that new stories stay new. */
export const hoursAgo = (hours: number, now = started) => new Date(now - hours * HOUR).toISOString();
const started = Date.now();
