import type { Stage } from '../drawing/stage';
import type { Aerial } from './aerial';
import type { Act } from './deeds';
import type { Layer } from './lens';
import type { Pane } from './pane';
import type { Built } from './sets';
import type { Spot } from './spot';

/** Pictures taken apart, and what their people do in so many seconds. */
export interface Play extends Stage {
  acts: readonly Act[];
  /** Whether the camera goes along with them, or around them: then the ground passes. */
  going?: 'along' | 'around';
  /** The window through which all of it is seen. */
  pane?: Pane;
  /** Something is hot. */
  isSteaming?: boolean;
  /** All of it goes to the left. */
  isLeftward?: boolean;
  /** What is driven was drawn looking to the left. */
  isBackward?: boolean;
  /** Many more of the same thing are in the sky. */
  hasOthers?: boolean;
  isSlow?: boolean;
  /** The camera stands behind them, or looks down on them. */
  isBehind?: boolean;
  isAbove?: boolean;
  /** A land from straight above, and what drives there. */
  aerial?: Aerial;
  /** All that is seen is a cup from above, and what is poured into it. */
  isOverhead?: boolean;
  /** It leaves the ground. */
  isRising?: boolean;
  /** They are drawn from near by already. */
  isNear?: boolean;
  /** They were drawn with their legs in motion. */
  isGoing?: boolean;
  /** What the film builds by itself. */
  built?: Built;
}

/** What a moment looks like, where the face is that it is about, and where hands are at work. */
export interface Seen {
  layer: Layer;
  spot: Spot;
  work?: Spot;
  /** The same face, and how high it is. */
  face?: Spot & { size: number };
}
