import { createHash } from 'node:crypto';

/** Ids are derived from the name, so that links still work after the sample data has been created again. */
export const createSampleId = (kind: string, name: string) =>
  createHash('sha1').update(`${kind}/${name}`).digest('hex').slice(0, 24);
