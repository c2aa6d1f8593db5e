/** Seconds before its first frame, and pixels that are rendered in each. */
const [BEGINNING, PIXELS] = [3, 1_200_000];

interface Length {
  width: number;
  height: number;
  seconds: number;
}

/** About how many seconds of a processor a video takes: whoever waits for a short one waits for no long one of others. */
export const effortOf = ({ width, height, seconds }: Length) => BEGINNING + (seconds * width * height) / PIXELS;
