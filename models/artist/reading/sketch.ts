import type { PoseName } from '../../../art/bodies/body';
import type { CastOutfitName } from '../../../art/covers/posters';
import type { Face } from '../../../art/heads/face';
import type { LandscapeParts } from '../../../art/places/land/landscapeParts';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { TimeOfDayName, WeatherName, WindowOutlook } from '../../../art/places/scenes/sceneSky';
import type { TownName } from '../../../art/places/scenes/townSights';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import type { Material } from '../../../art/things/materials';
import type { ThingState } from '../../../art/things/states';
import type { ActName } from '../acts/acts';
import type { Posture } from '../acts/postures';
import type { PairActionName } from '../pairActions';
import type { ScenelessPictureFormat } from '../promptFormat';

export interface SketchThing extends Drawn {
  /** Name of the thing on which this one lies or sits. */
  on?: Drawn['name'];
  isIn?: boolean;
  /**
   * Position relative to the thing in `on`: held by it, lifted above its head, around it, hanging from it, or lying on
   * it.
   */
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
  /** Index of the person who owns the thing. */
  of?: number;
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
  /** `she` is only a guess, because the prompt doesn't say whether the person is a man or a woman. */
  isGuessed?: boolean;
  /** Height relative to other people: giants have more than 1. */
  size?: number;
  isAway?: boolean;
  isCentaur?: boolean;
  isOdd?: boolean;
  /** Cast member who is drawn as in their portrait. */
  sitter?: CastOutfitName;
}

/** Plan of a picture: everything that the prompt says about it. */
export interface Sketch {
  people: SketchPerson[];
  things: SketchThing[];
  place?: PlaceName;
  outlook?: WindowOutlook;
  land?: LandscapeParts;
  town?: TownName;
  sight?: Drawn['name'];
  /** Typical place for the characters, which is used if the prompt names none. */
  haunt?: PlaceAndHour;
  hour?: TimeOfDayName;
  weather?: WeatherName;
  /** Colour tint of the whole picture. */
  accent?: string;
  /** Colour of a room's walls. */
  walls?: string;
  look?: 'grey' | 'sepia';
  isNear?: boolean;
  /** The prompt describes clothes, so they must be visible. */
  isDressed?: boolean;
  pose?: PoseName;
  seat?: Drawn['name'];
  /** Number of people on the seat, if not all of them sit. */
  seated?: number;
  /** What sitting people do with their hands. */
  gesture?: Posture;
  isActing?: boolean;
  /** Furniture or equipment that people use. */
  station?: Drawn['name'];
  crowd?: (SketchPerson & { with?: Drawn })[];
  together?: PairActionName;
  toolOf?: Material;
  act?: SketchAction;
  meanwhile?: SketchAction;
  isPushed?: boolean;
  hasAurora?: boolean;
  hasPond?: boolean;
  /** Goods in the shop window. */
  wares?: string;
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
  /** Person or thing in the middle, with others on both sides: "person", or the name of a drawing. */
  between?: string;
  /** Plant that covers the whole ground. */
  field?: Drawn;
  /** Things that fill the air. */
  swarm?: Drawn;
  isStormy?: boolean;
  isFarStorm?: boolean;
  isFlying?: boolean;
  isInWater?: boolean;
  isFacing?: boolean;
  /** Two people walk towards each other. */
  isMeeting?: boolean;
  isInRow?: boolean;
  before?: 'moon' | 'sun';
  isRound?: boolean;
  isWet?: boolean;
  isDim?: boolean;
  isBare?: boolean;
  /** The prompt names only a feeling, so the artist chose everything in the picture. */
  isFelt?: boolean;
  sheet?: ScenelessPictureFormat;
  sights?: PlaceName[];
  /** Text that is written on the picture. */
  lines?: string[];
  isTitledBelow?: boolean;
  speech?: string;
  missing: string[];
  /** Combination that can't be drawn, such as "house made of books", if it is the subject. */
  impossible?: string;
  isMainMissing?: boolean;
}

/** `last` is the subject of the current phrase, `main` that of the whole prompt. */
export interface SubjectsBeforePhrase {
  last?: { of: 'people' | 'things'; at: number };
  main?: { of: 'people' | 'things'; at: number };
  /** Thing on which the following things of a list stand. */
  base?: Drawn['name'];
  /** Index of the person who sits. */
  rider?: number;
  /** Number of things that the picture already contained before this prompt changed it. */
  known: number;
}

export const createEmptySketch = (): Sketch => ({ people: [], things: [], missing: [] });
export const MAX_SKETCH_THINGS = 10;

export const hashPrompt = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);

export interface SketchAction {
  name: ActName;
  things: SketchThing[];
  /** Number of people who do the action; undefined if all do. */
  by?: number;
  vessel?: SketchThing;
  slung?: SketchThing;
  spare?: SketchThing;
  hasRider?: boolean;
  settle?: SketchThing;
  isTurned?: boolean;
  isRocking?: boolean;
  verb?: string;
}

export interface PlaceAndHour {
  place: PlaceName;
  hour?: TimeOfDayName;
}
