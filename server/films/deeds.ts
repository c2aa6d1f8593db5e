import type { PoseName } from '../../assets/src/world/body';
import type { Feeling } from '../../assets/src/world/feelings';

/** What people and animals do in a film, from how it is described. */

export type Deed =
  | 'go'
  | 'walk'
  | 'dance'
  | 'jump'
  | 'fall'
  | 'slide'
  | 'land'
  | 'rise'
  | 'knock'
  | 'fire'
  | 'fight'
  | 'shake'
  | 'vanish'
  | 'appear'
  | 'grow'
  | 'come'
  | 'away'
  | 'hug'
  | 'splash'
  | 'build'
  | 'turn'
  | 'spin'
  | 'stop'
  | 'look'
  | 'howl'
  | 'cheer'
  | 'surge'
  | 'swim'
  | 'climb'
  | 'approach'
  | 'chase'
  | 'dive'
  | 'breach'
  | 'scan'
  | 'graze'
  | 'burrow'
  | 'emerge'
  | 'glare'
  | 'shed'
  | 'hover'
  | 'sink'
  | 'sway'
  | 'become'
  | 'glow'
  | 'rouse'
  | 'wake'
  | 'sleep'
  | 'bare'
  | 'dress'
  | 'conjure'
  | 'perform'
  | 'shoot'
  | 'gesture'
  | 'feel'
  | 'stretch'
  | 'flap'
  | 'wag'
  | 'wield'
  | 'burn'
  | 'burst'
  | 'erupt'
  | 'break'
  | 'melt'
  | 'steam'
  | 'enter'
  | 'exit'
  | 'alight'
  | 'stomp'
  | 'struck'
  | 'hatch'
  | 'crash'
  | 'descend'
  | 'ascend'
  | 'charge'
  | 'drop'
  | 'plunge'
  | 'board'
  | 'fade'
  | 'collapse'
  | Handling;

/** What is done with a thing, which moves with it. */
export type Handling =
  | 'open'
  | 'push'
  | 'drag'
  | 'carry'
  | 'pull'
  | 'catch'
  | 'blow'
  | 'over'
  | 'pour'
  | 'light'
  | 'throw'
  | 'eat'
  | 'take'
  | 'onto'
  | 'scale'
  | 'off'
  | 'tip'
  | 'release'
  | 'snuff'
  | 'form'
  | 'raise'
  | 'kick'
  | 'hurl'
  | Tending;

/** What is done to something that stays where it is, or is only moved a little. */
export type Tending = 'work' | 'stroke' | 'rap' | 'feed' | 'close' | 'place' | 'give' | 'flip' | 'talk';

/** Something that is done, and whoever does it, by the name of their drawing. */
export interface Act {
  deed: Deed;
  by?: string;
  /** The thing that it is done with, and the one that this comes from or goes to. */
  thing?: string;
  other?: string;
  /** "A child walks to her mother": of several people only the first does it. */
  isOne?: boolean;
  /** Which of several people does it, and to which: the artist draws them in the order in which they are told of. */
  nth?: number;
  toNth?: number;
  /** It happens while somebody else does what was told before, and not after it. */
  isMeanwhile?: boolean;
  /** They run after somebody, who is before them. */
  isAfter?: boolean;
  /** "Soldiers march": more of them than anybody would count. */
  isMany?: boolean;
  /** How they look and stand then, and what they have in their hand for it. */
  feel?: Feeling;
  pose?: PoseName;
  tool?: string;
}

const HANDLINGS = new Set<Deed>(
  'open push drag carry pull catch blow over pour light throw eat take onto off scale tip release snuff form raise kick hurl work stroke rap feed close place give flip talk'.split(
    ' ',
  ) as Handling[],
);
export const isHandling = (deed: Deed): deed is Handling => HANDLINGS.has(deed);

/** Whoever does this moves their legs or wings. */
export const isGoing = ({ deed }: Act) => GOING.has(deed);
const GOING = new Set<Deed>(
  'go walk land rise come away take push drag carry catch over onto off kick swim approach breach dive scale enter exit alight stomp crash charge descend ascend plunge board'.split(
    ' ',
  ) as Deed[],
);

/** Whoever comes down on something out of the air. */
export const BIRDS =
  /^(?:eagle|raven|parrot|sparrow|robin|bluebird|dove|seagull|duck|mallard|goose|swan|stork|heron|owl|bat|hummingbird|toucan|phoenix|dragon|flamingo)$/;

/** These need a way to run before they fly. */
export const WINGED = /^(?:airplane|biplane)$/;
