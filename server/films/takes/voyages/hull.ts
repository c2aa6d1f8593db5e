/** Boats from the side, their bow at the right and the water at 0: as long as those need who are in them. */

export interface Hull {
  /** Behind those who are in it, and before them. */
  behind: string;
  before: string;
  /** How high its edge is, and how high the floor on which they stand. */
  rim: number;
  floor: number;
  /** They sit in it unless they do something else. */
  isSeated: boolean;
  hasOars?: boolean;
  /** It lies before the water, and all that is in it. */
  isLand?: boolean;
  /** Without it she is on the water, or in the air. */
  ground?: 'road' | 'land' | 'inside' | 'air';
  /** Where somebody comes out, and where they are on the ground then. */
  door?: readonly [x: number, y: number, foot: number];
  /** Where the first and the last of them are, by parts of its half. */
  room: readonly [stern: number, bow: number];
}
export interface Look {
  half: number;
  tone: (colour: string, far?: number) => string;
  /** In seconds. */
  now: number;
  colour?: string;
  isTaxi?: boolean;
  /** How far its door is open, and how high above the ground it is. */
  open?: number;
  up?: number;
  /** How fast its wheels turn. */
  pace?: number;
}
