import type { MienName } from '../../people/miens';

/** Who is in a boat, on a pier or in the water, and what happens there one after the other. Everybody is told by their place in the cast. */
export interface Voyage {
  craft: Craft;
  /** The boat itself, where somebody names it. */
  vessel?: number;
  /** In it, or on the pier: the first is at its bow. */
  crew: readonly number[];
  /** In the water from the beginning, or still below it. */
  swimmers: readonly number[];
  /** On the shore behind them. */
  ashore: readonly number[];
  /** Up in the lighthouse. */
  far: readonly number[];
  /** A ship farther out, at which they look. */
  offing?: number;
  /** She is half under water already. */
  isWrecked?: boolean;
  /** The moon stands over the water, and is what it is about. */
  hasMoon?: boolean;
  /** There is a lighthouse. */
  hasLight?: boolean;
  turns: readonly Turn[];
  outside?: readonly [first: Outside, then?: Outside, from?: number];
  isStormy?: boolean;
  isTaxi?: boolean;
  /** She burns from the beginning. */
  isAflame?: boolean;
  /** What of the wish is to be seen, event by event in its words. */
  shown: readonly string[];
  /** Who of those who are named belongs to the boat: her oars, her railing. */
  has: readonly number[];
}

/** What one sees through the windows; then something else, from that time on. */
export type Outside = 'land' | 'sea' | 'sky' | 'space';

export type Craft =
  | 'rowboat'
  | 'canoe'
  | 'gondola'
  | 'raft'
  | 'longship'
  | 'barge'
  | 'sailboat'
  | 'trawler'
  | 'ferry'
  | 'galleon'
  | 'pier'
  | 'cliff'
  | 'beach'
  | 'basket'
  | 'floe'
  | 'surfboard'
  | 'float'
  | 'swan'
  | 'jetski'
  | 'lilypad'
  | 'convertible'
  | 'jeep'
  | 'car'
  | 'bus'
  | 'tractor'
  | 'truck'
  | 'fireengine'
  | 'racer'
  | 'saucer'
  | 'cabin'
  | 'plane'
  | 'rocket'
  | 'none';

export interface Turn {
  play: PlayName;
  by: readonly number[];
  to: readonly number[];
  what?: number;
  face?: MienName;
  /** Of those who do no more than that with their arms. */
  pose?: string;
  /** Who is in front in the end. */
  first?: number;
  /** Nothing of it is left when the next begins. */
  isOver?: boolean;
  from: number;
  till: number;
}

export type PlayName =
  | 'go'
  | 'fall'
  | 'jump'
  | 'pulled'
  | 'pushed'
  | 'drop'
  | 'fish'
  | 'catch'
  | 'leap'
  | 'rise'
  | 'swim'
  | 'sink'
  | 'burn'
  | 'tip'
  | 'plunge'
  | 'stand'
  | 'kneel'
  | 'hug'
  | 'kiss'
  | 'argue'
  | 'sleep'
  | 'wake'
  | 'pose'
  | 'feel'
  | 'look'
  | 'hit'
  | 'chase'
  | 'land'
  | 'unlock'
  | 'liftoff'
  | 'exit'
  | 'flee'
  | 'steal'
  | 'swallow'
  | 'wheelie'
  | 'run'
  | 'passby'
  | 'surge'
  | 'race'
  | 'tow'
  | 'ditch'
  | 'breakdown'
  | 'bite'
  | 'fetch'
  | 'darken'
  | 'light';
