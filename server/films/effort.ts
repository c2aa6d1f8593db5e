/** Seconds before its first frame, and pixels that are filmed in each. */
const [BEGINNING, PIXELS] = [3, 1_200_000];

/** About how many seconds of a processor a film takes: whoever waits for a short one waits for no long one of others. */
export const effortOf = ({ width, height, seconds }: { width: number; height: number; seconds: number }) =>
  BEGINNING + (seconds * width * height) / PIXELS;
