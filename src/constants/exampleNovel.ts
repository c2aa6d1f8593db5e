/**
 * Holds the ID of a sample visual novel, in the format that `OBJECTID_REGEX` accepts.
 */
export const SAMPLE_VISUAL_NOVEL_ID = '6d4ea0f00c2af8f493b1115f';
