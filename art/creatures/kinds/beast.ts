import type { Joint } from '../../bodies/limbs';
import type { Frame, Pose } from './anatomy';
import type { EarName, Head } from './heads';

export interface Beast extends Frame {
  coat: string;
  ears: EarName;
  /** Instead of the coat's. */
  tailColour?: string | ((coat: string) => string);
  /** The end of the tail, and the lower legs. */
  tip?: string;
  socks?: string;
  /** Around the tail. */
  rings?: string;
  /** A mane all around the head. */
  ruff?: string;
  muzzle?: string;
  /** From the throat to the belly. */
  belly?: string;
  iris?: string;
  noseColour?: string;
  /** How many heads it has besides its own. */
  others?: number;
  isYoung?: boolean;
  /** A reptile. */
  isScaly?: boolean;
  /** How far a long coat stands out at the cheeks, the neck and the chest. */
  fur?: number;
  /** Of a face that is seen from before. */
  stripes?: string;
  /** Long hairs beside a short nose. */
  isCat?: boolean;
  /** Drawn on the skin; over the neck; behind and before everything, and on the head. */
  marks?: (at: At) => string;
  hair?: (at: At) => string;
  behind?: (at: At) => string;
  front?: (at: At) => string;
}

/** Where things are on an animal: its head, its shoulders and its hips. */
export interface At extends Head, Pick<Pose, 'shoulder' | 'hip' | 'feet'> {
  deep: number;
  coat: string;
  /** How far it is with a step, or with a beat of its wings. */
  phase?: number;
  isRunning?: boolean;
  isDown?: boolean;
  isYoung?: boolean;
  isAsleep?: boolean;
  tail?: readonly Joint[];
  /** Asleep with the head at the hips. */
  isCurled?: boolean;
}
