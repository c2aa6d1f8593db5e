import { createHash } from 'node:crypto';

/** The same record has the same id in every fresh world, so links to it go on working. */
export const idOf = (kind: string, name: string) =>
  createHash('sha1').update(`${kind}/${name}`).digest('hex').slice(0, 24);
