/*
 * Pairs a creature's fixed build and colours with the posed state that its drawing hooks are
 * given.
 */
import type { Joint } from '../../bodies/limbs';
import type { Frame, Pose } from './anatomy';
import type { EarName, Head } from './heads';

export interface Beast extends Frame {
  coat: string;
  ears: EarName;
  /**
   * A function derives the tail colour from the coat, so it follows a recoloured animal.
   */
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
   * The hooks return drawing text and get the finished pose, so they can place details on actual
   * joints.
   */
  marks?: (at: At) => string;
  hair?: (at: At) => string;
  behind?: (at: At) => string;
  front?: (at: At) => string;
}

export interface At extends Head, Pick<Pose, 'shoulder' | 'hip' | 'feet'> {
  deep: number;
  coat: string;
  /** Progress within a step or a wing beat, from 0 to 1. */
  phase?: number;
  isRunning?: boolean;
  isDown?: boolean;
  isYoung?: boolean;
  isAsleep?: boolean;
  tail?: readonly Joint[];
  isCurled?: boolean;
}
