import type { PoseName } from '../../../art/bodies/body';
import type { SitterName } from '../../../art/covers/posters';
import type { Face } from '../../../art/heads/face';
import type { Land } from '../../../art/places/land/parts';
import type { HourName, Outlook, WeatherName } from '../../../art/places/scenes/heaven';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { TownName } from '../../../art/places/scenes/townSights';
import type { Thing as Drawn } from '../../../art/things/drawn';
import type { Material } from '../../../art/things/materials';
import type { State } from '../../../art/things/states';
import type { ActName } from '../acts/acts';
import type { Posture } from '../acts/postures';
import type { TogetherName } from '../together';
import type { Sheet } from '../wishes';

export interface Thing extends Drawn {
  /** The thing lies or sits on the one that is named before or after it. */
  on?: Drawn['name'];
  /** It looks out of that. */
  isIn?: boolean;
  /** That animal or thing has it in its mouth or before it, or above its head; or it hangs from there. */
  how?: 'held' | 'lifted' | 'around' | 'hung' | 'laid';
  /** It drinks where it stands. */
  isThirsty?: boolean;
  /** It lies round whoever is there. */
  isAround?: boolean;
  /** It has somebody in its claws. */
  hasPrey?: boolean;
  /** In the claws of whoever flies. */
  isClawed?: boolean;
  /** In its mouth or beak. */
  isBitten?: boolean;
  /** What stands before it. */
  behind?: Drawn['name'];
  side?: 'left' | 'right';
  /** An umbrella above them all. */
  isOver?: boolean;
  /** Somebody jumps over it. */
  isHurdle?: boolean;
  /** Somebody has it in their hands, however large it is. */
  isHeld?: boolean;
  /** It stands beside them, and is in nobody's hand. */
  isBeside?: boolean;
  /** People stand on it. */
  isStage?: boolean;
  /** It sits on somebody's shoulder, or hangs on their back. */
  isPerched?: boolean;
  /** On somebody's head. */
  isAtop?: boolean;
  isSlung?: boolean;
  /** In a hand behind the back. */
  isHidden?: boolean;
  /** On the back, where it needs no hand. */
  isOnBack?: boolean;
  /** In the lap of whoever sits there. */
  isOnLap?: boolean;
  /** Whose it is, by their place among the people. */
  of?: number;
  /** As small as what it is a toy of is large. */
  isToy?: boolean;
  /** Larger than anything of its kind: as tall as somebody at least. */
  isGiant?: boolean;
  /** It looks to the left, at whoever is there. */
  isTurned?: boolean;
  /** Half of it is under the sand. */
  isBuried?: boolean;
  /** In the air or in the water, whatever it is. */
  isAloft?: boolean;
  isSwimming?: boolean;
  /** At the horizon. */
  isDistant?: boolean;
  /** It can fly, and stands on the ground. */
  isLanded?: boolean;
}

export interface Somebody extends Face {
  she?: boolean;
  /** What they do, where others do something else. */
  pose?: PoseName;
  /** Nobody has said whether it is a man or a woman. */
  isGuessed?: boolean;
  /** A giant is so many times as tall as others. */
  size?: number;
  /** Seen from behind. */
  isAway?: boolean;
  /** From the waist down a horse. */
  isCentaur?: boolean;
  /** Only one eye has been spoken of. */
  isOdd?: boolean;
  /** Of the cast of a story: they look as in their portrait. */
  sitter?: SitterName;
}

/** What a picture shows, as far as anybody has said. */
export interface Sketch {
  people: Somebody[];
  things: Thing[];
  place?: PlaceName;
  /** What is seen through the window. */
  outlook?: Outlook;
  /** The parts of a land, where several were named together. */
  land?: Land;
  /** A town that everybody knows by what stands there. */
  town?: TownName;
  /** Which of its sights was named. */
  sight?: Drawn['name'];
  /** Where they are at home, when nobody has said where they are. */
  haunt?: Haunt;
  hour?: HourName;
  weather?: WeatherName;
  /** The colour that everything is seen in. */
  accent?: string;
  /** The colour that a room is said to have. */
  walls?: string;
  look?: 'grey' | 'sepia';
  /** A portrait, however much stands around whoever it is of. */
  isNear?: boolean;
  /** The clothes are spoken of from the beginning, and so are seen. */
  isDressed?: boolean;
  /** What people do, if that takes their whole body. */
  pose?: PoseName;
  /** What the first of them sits on. */
  seat?: Drawn['name'];
  /** How many of them are on it, where others do something else. */
  seated?: number;
  /** What they do with their hands while they sit. */
  gesture?: Posture;
  /** They do something, and are seen whole. */
  isActing?: boolean;
  /** What they stand or sit at. */
  station?: Drawn['name'];
  /** Whoever else is there. */
  crowd?: (Somebody & { with?: Drawn })[];
  /** What two of them do with each other. */
  together?: TogetherName;
  /** What the swords and the like are made of that they have for it. */
  toolOf?: Material;
  /** What all of them do, and to what: it is drawn as a whole. */
  act?: Doing;
  /** What the others do meanwhile. */
  meanwhile?: Doing;
  /** Whoever rides is pushed, or held so as not to fall. */
  isPushed?: boolean;
  hasAurora?: boolean;
  hasPond?: boolean;
  /** What is sold in the shop. */
  wares?: string;
  /** What has become of the place. */
  state?: State;
  /** It is in a jungle. */
  isLush?: boolean;
  /** Nobody has looked after it for years. */
  isFaded?: boolean;
  /** Of a few flat tones. */
  isFlat?: boolean;
  /** The fridge stands open. */
  isFridgeOpen?: boolean;
  /** Something runs after whoever is there. */
  isChased?: boolean;
  /** The waves stand high. */
  isRough?: boolean;
  /** The colour of the cupboards. */
  furniture?: string;
  /** Whoever is there is far away, where the place ends. */
  isDistant?: boolean;
  /** From head to foot. */
  isWholly?: boolean;
  /** The place is what it is about: what is there is small in it. */
  isPlace?: boolean;
  /** Who has others on both sides: "person", or what the drawing is called. */
  between?: string;
  /** What grows everywhere. */
  field?: Drawn;
  /** So many of them that they fill the air. */
  swarm?: Drawn;
  isStormy?: boolean;
  /** With only one flash, far away. */
  isFarStorm?: boolean;
  /** People in the air, by themselves. */
  isFlying?: boolean;
  /** Animals look at whoever is there. */
  isFacing?: boolean;
  /** One beside the other, and none behind. */
  isInRow?: boolean;
  /** It stands large behind them. */
  before?: 'moon' | 'sun';
  /** Around what a logo shows. */
  isRound?: boolean;
  /** What shines is seen again on the ground. */
  isWet?: boolean;
  isDim?: boolean;
  /** No flowers in the grass. */
  isBare?: boolean;
  /** Nothing in it was asked for by its name. */
  isFelt?: boolean;
  sheet?: Sheet;
  /** All the places that a map has. */
  sights?: PlaceName[];
  /** What is written on it. */
  lines?: string[];
  isTitledBelow?: boolean;
  /** What the first of them says, in a balloon. */
  speech?: string;
  /** What was asked for and cannot be drawn, in the words of whoever asked. */
  missing: string[];
  /** Two things in one, or the like, if the picture was to be of that. */
  impossible?: string;
  /** What cannot be drawn is what the picture was to be of. */
  isMainMissing?: boolean;
}

/** What the text speaks of just now, and what it is about, whatever that has with it. */
export interface Told {
  last?: { of: 'people' | 'things'; at: number };
  main?: { of: 'people' | 'things'; at: number };
  /** What the things of a list stand on. */
  base?: Drawn['name'];
  /** Who of them sits on something. */
  rider?: number;
  /** How many things there were before anything was said. */
  known: number;
}

export const blank = (): Sketch => ({ people: [], things: [], missing: [] });
export const MAX_THINGS = 10;

export const hashOf = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

/** What somebody does, and to what. */
export interface Doing {
  name: ActName;
  things: Thing[];
  /** How many of those who are there, if not all. */
  by?: number;
  /** What they sit in meanwhile. */
  vessel?: Thing;
  /** What hangs over their back. */
  slung?: Thing;
  /** What the far hand has, which this leaves free. */
  spare?: Thing;
  /** The last of them sits on what is pushed. */
  hasRider?: boolean;
  /** What they sit on together, instead of chairs. */
  settle?: Thing;
  /** They look at those who do something else, to the left. */
  isTurned?: boolean;
  /** Their chair rocks. */
  isRocking?: boolean;
  /** The verb it was asked for by. */
  verb?: string;
}

export interface Haunt {
  place: PlaceName;
  hour?: HourName;
}
