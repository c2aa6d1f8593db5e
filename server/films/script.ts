import type { Feeling } from '../../art/heads/feelings';
import { table } from '../../kit/table';

/** Colours of smoke that aren't grey. */
export const SMOKES = table<Partial<Record<string, readonly [number, number, number]>>>({
  green: [96, 214, 96],
  purple: [170, 96, 220],
  violet: [170, 96, 220],
  red: [220, 80, 70],
  blue: [90, 140, 230],
  pink: [244, 140, 190],
  yellow: [240, 214, 90],
  black: [46, 42, 48],
  white: [240, 240, 244],
});

/** A film as it is told: who and what there is, where, and what is done one after the other. */

export interface Role {
  /** How they are drawn: "a girl in a red coat". */
  told: string;
  /** The word that names them. */
  noun: string;
  /** "person", or what the drawing is called. */
  name: string;
  she?: boolean;
  /** In grown people. */
  wide: number;
  high: number;
  /** How high something stands or lies on it, by parts of its height. */
  top?: number;
  /** Of several of a kind, which it is. */
  nth?: number;
  /** What they ride, or sit in. */
  mount?: string;
  /** Whoever has it in their hand or on their head from the beginning, and what it stands or lies on. */
  heldBy?: number;
  wornBy?: number;
  on?: number;
  /** Where on somebody that is: "lap", "shoulder". */
  spot?: string;
  /** Each of those who are with that person has one, too. */
  isEach?: boolean;
  /** It sits in that, and looks out. */
  isIn?: boolean;
  /** What it is in until somebody takes it out. */
  inside?: number;
  /** It lies in the water or in the ground until somebody gets it out. */
  isBuried?: boolean;
  /** Where they are said to be. */
  beside?: number;
  behind?: number;
  /** Whoever comes past it on their way. */
  passedBy?: number;
  /** Nobody acts with it: it belongs to the place. */
  isScenery?: boolean;
  /** Before which mirror they stand, or in which they are seen. */
  mirror?: number;
  /** Whom it shows there, or that nobody else sees them but in it. */
  reflects?: number;
  inGlass?: number;
  /** No mirror shows them. */
  isUnreflected?: boolean;
  /** They are where the corridor or the street ends. */
  isAtEnd?: boolean;
  /** They stand in that door, which is open. */
  doorway?: number;
  /** Somebody acts before it: a building. */
  isBackdrop?: boolean;
  /** So many times as large as others of its kind. */
  scale?: number;
  /** Nothing stands there by itself: somebody sits on it, or fights with it. */
  isHidden?: boolean;
  /** Somebody only does something with it. */
  isTool?: boolean;
  isAsleep?: boolean;
  isAflame?: boolean;
  /** Whoever has the string on which it flies. */
  tether?: number;
  /** It hangs from what it is on. */
  isHung?: boolean;
  /** It hangs in the air by magic, or by nothing. */
  isFloating?: boolean;
  /** They are said to fly, though nobody of their kind does. */
  isFlying?: boolean;
  /** It floats on the water that is behind or below them. */
  isAdrift?: boolean;
  /** They are on the bank behind the boats. */
  isAshore?: boolean;
  /** It is seen behind them, across the water. */
  isFar?: boolean;
  /** Whoever they sit behind, on the same horse or motorcycle. */
  pillion?: number;
  /** The train at whose window they are. */
  aboard?: number;
  isSitting?: boolean;
  /** We see their back. */
  isTurned?: boolean;
  /** Their back is against what they are beside. */
  isLeaning?: boolean;
  /** They are the same person, and look otherwise by then. */
  before?: number;
  /** It is the wall around that window. */
  frames?: number;
  /** It lies over whoever is under it. */
  covers?: number;
  /** Which window of the house across the courtyard they are at, or belong to. */
  pane?: number;
  /** They look on, and are many. */
  isCrowd?: boolean;
  /** Time stands still for them, whatever they were doing. */
  isStill?: boolean;
  /** They look like somebody in a given picture. */
  like?: { picture: string; nth: number };
}

export type Deed =
  | 'go'
  | 'leave'
  | 'lag'
  | 'arrive'
  | 'advance'
  | 'eclipse'
  | 'approach'
  | 'chase'
  | 'enter'
  | 'hide'
  | 'exit'
  | 'emerge'
  | 'sink'
  | 'dive'
  | 'fall'
  | 'hop'
  | 'climb'
  | 'land'
  | 'soar'
  | 'hover'
  | 'throw'
  | 'kick'
  | 'swoop'
  | 'catch'
  | 'pelt'
  | 'take'
  | 'drop'
  | 'give'
  | 'place'
  | 'wield'
  | 'doff'
  | 'don'
  | 'open'
  | 'leaf'
  | 'close'
  | 'kindle'
  | 'snuff'
  | 'burn'
  | 'burst'
  | 'struck'
  | 'break'
  | 'tip'
  | 'fight'
  | 'tug'
  | 'shoot'
  | 'blaze'
  | 'cast'
  | 'hug'
  | 'dance'
  | 'perform'
  | 'speak'
  | 'feel'
  | 'look'
  | 'turn'
  | 'pose'
  | 'wake'
  | 'stand'
  | 'work'
  | 'handle'
  | 'eat'
  | 'appear'
  | 'vanish'
  | 'become'
  | 'grow'
  | 'shake'
  | 'glow'
  | 'board'
  | 'push'
  | 'crash'
  | 'howl'
  | 'fume'
  | 'leap'
  | 'follow'
  | 'dig'
  | 'tick'
  | 'plant'
  | 'within'
  | 'reveal'
  | 'reflect'
  | 'freeze'
  | 'surge'
  | 'pour'
  | 'strike'
  | 'blow'
  | 'toast'
  | 'cradle'
  | 'spray'
  | 'lurk'
  | 'beam'
  | 'loom'
  | 'flicker'
  | 'tear'
  | 'slide'
  | 'haul'
  | 'hoist'
  | 'shed'
  | 'untie'
  | 'dangle'
  | 'rescue'
  | 'mount'
  | 'alight'
  | 'juggle'
  | 'greet'
  | 'shower'
  | 'crumble'
  | 'jam'
  | 'write'
  | 'shelter'
  | 'battle'
  | 'pass'
  | 'engulf'
  | 'quake'
  | 'split'
  | 'alter'
  | 'skid'
  | 'pair'
  | 'stay'
  | 'setpiece'
  | 'opposite';

/** A part of a drawing: its left, upper, right and lower edge, by parts of the whole. */
export type Region = readonly [left: number, top: number, right: number, low: number, isRound?: boolean];

/** Something that is done, by whom, to what, and when. */
export interface Beat {
  deed: Deed;
  /** In the words of the wish. */
  told?: string;
  by: readonly number[];
  /** Whom or what it is done to, or where it leads. */
  to?: readonly number[];
  /** What it is done with. */
  what?: number;
  /** A tool that nobody has named. */
  tool?: string;
  way?: Way;
  pose?: string;
  feel?: Feeling;
  /** Only that part of it. */
  at?: Region;
  /** Of smoke. */
  colour?: string;
  /** It is to hit them, and not to be caught. */
  isAimed?: boolean;
  /** Fast, as whoever runs or rides. */
  isFast?: boolean;
  /** While others do what was told before. */
  isMeanwhile?: boolean;
  /** Parts of the film's time. */
  from: number;
  till: number;
}

export type Way =
  'into' | 'onto' | 'over' | 'off' | 'up' | 'down' | 'water' | 'ground' | 'air' | 'through' | 'back' | 'past';

/** What stands on the stage besides the place: all of it is played on, or beside, that. */
export type Ground =
  | 'flat'
  | 'bridge'
  | 'cliff'
  | 'roof'
  | 'roofs'
  | 'water'
  | 'bank'
  | 'air'
  | 'below'
  | 'gaps'
  | 'deck'
  | 'balcony'
  | 'stairs'
  | 'gorge'
  | 'slope';
