import { createHash } from 'node:crypto';

/** The result is between 0 and 1 and always the same for a name. */
export const getPseudoRandomOfName = (name: string) =>
  createHash('sha1').update(name).digest().readUInt32BE(0) / 2 ** 32;

const HOUR = 3_600_000;

/** A time before the start of the server, so that the sample stories always look recent. */
export const isoTimeHoursAgo = (hours: number, now = started) => new Date(now - hours * HOUR).toISOString();
const started = Date.now();
