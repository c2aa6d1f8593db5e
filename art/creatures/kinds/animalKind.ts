/*
 * Describes an animal twice: as fixed proportions and colours, and as the posed result that its
 * drawing hooks receive.
 */
import type { Joint } from '../../bodies/limbs';
import type { AnimalBodyProportions, AnimalPose } from './anatomy';
import type { AnimalHeadShape, EarName } from './heads';

export interface AnimalKind extends AnimalBodyProportions {
  coat: string;
  ears: EarName;
  tailColour?: string | ((coat: string) => string);
  tip?: string;
  socks?: string;
  rings?: string;
  ruff?: string;
  muzzle?: string;
  belly?: string;
  iris?: string;
  noseColour?: string;
  others?: number;
  isYoung?: boolean;
  isScaly?: boolean;
  fur?: number;
  stripes?: string;
  isCat?: boolean;
  /**
   * These hooks return SVG text. Marks are painted with the skin, hair above it, behind before
   * everything else and front last.
   */
  marks?: (at: PosedAnimal) => string;
  hair?: (at: PosedAnimal) => string;
  behind?: (at: PosedAnimal) => string;
  front?: (at: PosedAnimal) => string;
}

export interface PosedAnimal extends AnimalHeadShape, Pick<AnimalPose, 'shoulder' | 'hip' | 'feet'> {
  deep: number;
  coat: string;
  phase?: number;
  isRunning?: boolean;
  /**
   * Also true for a cowering animal, which is posed standing.
   */
  isDown?: boolean;
  isYoung?: boolean;
  isAsleep?: boolean;
  tail?: readonly Joint[];
  isCurled?: boolean;
}
