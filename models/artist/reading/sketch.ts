import type { PoseName } from '../../../art/bodies/body';
import type { CastOutfitName } from '../../../art/covers/posters';
import type { Face } from '../../../art/heads/face';
import type { Land } from '../../../art/places/land/landscapeParts';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { HourName, Outlook, WeatherName } from '../../../art/places/scenes/sceneSky';
import type { TownName } from '../../../art/places/scenes/townSights';
import type { Thing as Drawn } from '../../../art/things/drawThing';
import type { Material } from '../../../art/things/materials';
import type { ThingState } from '../../../art/things/states';
import type { ActName } from '../acts/acts';
import type { Posture } from '../acts/postures';
import type { PairActionName } from '../pairActions';
import type { Sheet } from '../promptFormat';

export interface Thing extends Drawn {
  /** The thing lies or sits on the one with this name. */
  on?: Drawn['name'];
  isIn?: boolean;
  /** Position relative to the other thing: in its mouth, above its head, or hanging from it. */
  how?: 'held' | 'lifted' | 'around' | 'hung' | 'laid';
  isThirsty?: boolean;
  isAround?: boolean;
  hasPrey?: boolean;
  isClawed?: boolean;
  isBitten?: boolean;
  behind?: Drawn['name'];
  side?: 'left' | 'right';
  isOver?: boolean;
  isHurdle?: boolean;
  isHeld?: boolean;
  isBeside?: boolean;
  isStage?: boolean;
  isPerched?: boolean;
  isAtop?: boolean;
  isSlung?: boolean;
  isHidden?: boolean;
  isOnBack?: boolean;
  isOnLap?: boolean;
  /** Index of the owner among the people. */
  of?: number;
  /** Toy: drawn as small as the original is large. */
  isToy?: boolean;
  isGiant?: boolean;
  isTurned?: boolean;
  isBuried?: boolean;
  isAloft?: boolean;
  isSwimming?: boolean;
  isDistant?: boolean;
  isLanded?: boolean;
}

export interface SketchPerson extends Face {
  she?: boolean;
  pose?: PoseName;
  /** The prompt doesn't say whether it is a man or a woman. */
  isGuessed?: boolean;
  /** Height relative to others; giants have more than 1. */
  size?: number;
  isAway?: boolean;
  isCentaur?: boolean;
  isOdd?: boolean;
  /** Cast member, who looks as in their portrait. */
  sitter?: CastOutfitName;
}

/** Everything that a prompt says about a picture. */
export interface Sketch {
  people: SketchPerson[];
  things: Thing[];
  place?: PlaceName;
  /** Landscape behind the window. */
  outlook?: Outlook;
  /** Parts of a landscape, if several were named. */
  land?: Land;
  /** Famous town, drawn with its landmarks. */
  town?: TownName;
  /** Landmark that the prompt names. */
  sight?: Drawn['name'];
  /** Typical place of the characters, for prompts that name none. */
  haunt?: ActivityPlace;
  hour?: HourName;
  weather?: WeatherName;
  /** Colour tint of the whole picture. */
  accent?: string;
  /** Colour of a room's walls. */
  walls?: string;
  look?: 'grey' | 'sepia';
  isNear?: boolean;
  /** The prompt describes clothes, so they must be visible. */
  isDressed?: boolean;
  /** Pose of the people, if it needs the whole body. */
  pose?: PoseName;
  /** Seat of the first person. */
  seat?: Drawn['name'];
  /** Number of people on the seat, if others do something else. */
  seated?: number;
  /** What sitting people do with their hands. */
  gesture?: Posture;
  isActing?: boolean;
  /** Furniture or equipment that people use. */
  station?: Drawn['name'];
  crowd?: (SketchPerson & { with?: Drawn })[];
  /** What two of the people do with each other. */
  together?: PairActionName;
  toolOf?: Material;
  /** What all of them do, and its objects; drawn as a whole. */
  act?: SketchAct;
  /** What the other people do at the same time. */
  meanwhile?: SketchAct;
  isPushed?: boolean;
  hasAurora?: boolean;
  hasPond?: boolean;
  /** Goods in the shop window. */
  wares?: string;
  /** Condition of the place. */
  state?: ThingState;
  isLush?: boolean;
  isFaded?: boolean;
  isFlat?: boolean;
  isFridgeOpen?: boolean;
  isChased?: boolean;
  isRough?: boolean;
  /** Colour of the cupboards. */
  furniture?: string;
  isDistant?: boolean;
  isWholly?: boolean;
  /** The place is the subject, so people and things are small. */
  isPlace?: boolean;
  /** Figure that has others on both sides: "person", or the name of a drawing. */
  between?: string;
  /** Plant that covers the whole ground. */
  field?: Drawn;
  /** Things that fill the air. */
  swarm?: Drawn;
  isStormy?: boolean;
  isFarStorm?: boolean;
  isFlying?: boolean;
  isFacing?: boolean;
  isInRow?: boolean;
  before?: 'moon' | 'sun';
  isRound?: boolean;
  isWet?: boolean;
  isDim?: boolean;
  isBare?: boolean;
  /** The prompt names only a feeling, so all things were chosen by the artist. */
  isFelt?: boolean;
  sheet?: Sheet;
  /** Places that are marked on a map. */
  sights?: PlaceName[];
  /** Text that is written on the picture. */
  lines?: string[];
  isTitledBelow?: boolean;
  /** Words of the first person, in a speech balloon. */
  speech?: string;
  /** Things that can't be drawn, in the user's words. */
  missing: string[];
  /** Combination of two things in one that can't be drawn, if it is the subject. */
  impossible?: string;
  /** The subject of the picture can't be drawn. */
  isMainMissing?: boolean;
}

/** Subject of the current phrase, and the main subject of the prompt. */
export interface PhraseSubjects {
  last?: { of: 'people' | 'things'; at: number };
  main?: { of: 'people' | 'things'; at: number };
  /** Surface for the things of a list. */
  base?: Drawn['name'];
  /** Index of the person who sits. */
  rider?: number;
  /** Number of things before this prompt was read. */
  known: number;
}

export const createEmptySketch = (): Sketch => ({ people: [], things: [], missing: [] });
export const MAX_SKETCH_THINGS = 10;

export const hashPrompt = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

export interface SketchAct {
  name: ActName;
  things: Thing[];
  /** Number of people who do it, if not all. */
  by?: number;
  vessel?: Thing;
  slung?: Thing;
  spare?: Thing;
  hasRider?: boolean;
  settle?: Thing;
  isTurned?: boolean;
  isRocking?: boolean;
  /** The verb in the prompt. */
  verb?: string;
}

export interface ActivityPlace {
  place: PlaceName;
  hour?: HourName;
}
