import type { BodyBuild } from '../bodies/pose';
import type {
  AccessoryName,
  ClothesCut,
  ClothesPatternName,
  ClothingPieceColours,
  FabricName,
  Footwear,
  GarmentName,
} from '../clothes/wear';
import type { AnimalHeadName } from '../creatures/animalHeads';
import type { FacialExpression } from './expressions';
import type { CurrentPersonMovement } from './personMovementTypes';
import type { FaceLook } from './visage/look';

/** The numbers select the drawing of each feature, such as the hair or the eyes. */
export interface Face {
  build?: BodyBuild;
  hair: number;
  hairColour: string;
  skin: string;
  eyes: number;
  brows?: number;
  /** Temporary expression, such as a speaking mouth or a blink. */
  miming?: Partial<FacialExpression>;
  stir?: CurrentPersonMovement;
  /** "happy01" to "happy18", "sad01" to "sad09"; lively faces also accept the names of feelings. */
  mouth?: string;
  /** True for faces that are generated from a description; the shipped pictures draw some clothes and features differently. */
  isLively?: boolean;
  /** Index of the person within the picture, so that no two people stand alike. */
  among?: number;
  iris?: string;
  /** Colour of the far eye, if it differs. */
  otherIris?: string;
  lashes?: boolean;
  isShe?: boolean;
  /** Individual body shape; it is ignored if the person's current build differs from its `build`. */
  figure?: {
    build: BodyBuild;
    body: Partial<BodyMeasurements>;
    dress?: GarmentName;
    cut?: Partial<ClothesCut>;
    pieces?: ClothingPieceColours;
  };
  isBarefoot?: boolean;
  teeth?: 'gap' | 'gold' | 'fangs' | 'tusks' | 'braces';
  head?: number;
  nose?: number;
  beard?: 1 | 2;
  glasses?: 1 | 2 | 3 | 4 | 5;
  freckles?: boolean;
  earrings?: 1 | 2 | 3;
  machine?: boolean;
  /** Head of an animal that wears clothes; `skin` is the colour of its coat. */
  beast?: AnimalHeadName;
  isGhost?: boolean;
  isSpectral?: boolean;
  fin?: string;
  wisp?: string;
  lipstick?: string;
  isClown?: boolean;
  hasNoBrows?: boolean;
  wingColour?: string;
  wingKind?: WingKind;
  warts?: boolean;
  isDead?: boolean;
  isCyclops?: boolean;
  isBones?: boolean;
  isClad?: boolean;
  /** The person has a dragon's head with snout and scales; `hairColour` colours its crest. */
  dragon?: boolean;
  dress: GarmentName;
  colour: string;
  trim?: string;
  fabric?: FabricName;
  pattern?: ClothesPatternName;
  isPegged?: boolean;
  isRusty?: boolean;
  isTorn?: boolean;
  gloves?: string;
  isPlump?: boolean;
  apron?: string;
  hewn?: string;
  cape?: string;
  plume?: string;
  footwear?: Footwear;
  shawl?: string;
  /** Side of the scar or the eye patch, from the person's own view. */
  markSide?: 'left' | 'right';
  isScarHigh?: boolean;
  hasHook?: boolean;
  wear?: AccessoryName[];
  /** These features replace those that the numbers of the face select. */
  look?: Partial<FaceLook>;
}

/**
 * In thousandths of a grown person's height; widths are measured from the middle. For `arm`, `hand` and `skull`, 1 is
 * average.
 */
export interface BodyMeasurements {
  shoulders: number;
  fall: number;
  ribs: number;
  bust: number;
  belly: number;
  back: number;
  rump: number;
  waist: number;
  hips: number;
  /** Thickness of arms and legs. */
  arm: number;
  leg: number;
  hand: number;
  nape: number;
  legs: number;
  skull?: number;
  lean?: number;
  sunk?: number;
  hunch?: number;
}

export type WingKind = 'leather' | 'gauze' | 'butterfly';
