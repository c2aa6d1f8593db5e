/** The visual novel of the sample world. */
export const SAMPLE_VISUAL_NOVEL = '6d4ea0f00c2af8f493b1115f';
