import type { Medium } from '../medium';
import type { Mood } from '../mood';
import type { Take } from '../takes/take';

/** What a director makes of a wish. */
export interface Film {
  takes: readonly Take[];
  look: Look;
}

export interface Reviewed extends Film {
  /** What was named and isn't to be seen, in the words of the wish. */
  lacks: readonly string[];
  /** Only where nothing of it can be shown: why. */
  refusal?: string;
}

/** What a wish says of its film as such. */
export interface Look {
  /** Words to be read in the end. */
  title?: string;
  mood?: Mood;
  medium?: Medium;
  isSlow?: boolean;
}
