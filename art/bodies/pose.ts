export type Point = readonly [x: number, y: number];

/** Where the joints of somebody are who is 1000 high and stands at 0, 0, looking to the right. */
export interface Pose {
  neck: Point;
  hip: Point;
  /** Elbow and hand, the far arm first. */
  arms: readonly [readonly [Point, Point], readonly [Point, Point]];
  /** Knee and foot, the far leg first. */
  legs: readonly [readonly [Point, Point], readonly [Point, Point]];
  /** Degrees by which the head is bent forward. */
  nod?: number;
  /** Degrees by which the whole body has left the upright. */
  tilt?: number;
  /** How far down it then lies. */
  low?: number;
  /** The hands are behind the back. */
  isBack?: boolean;
  /** How much higher the near hip is than the far one. */
  sway?: number;
}

export type Build =
  | 'slim'
  | 'strong'
  | 'stout'
  | 'old'
  | 'child'
  | 'thin'
  /** Short in the legs, and broad. */
  | 'dwarf'
  /** Small in everything but the head. */
  | 'small'
  /** The same, and bent. */
  | 'imp'
  /** Broad, bent, with a small head and long arms. */
  | 'hulk';

export type Grip = 'open' | 'rest' | 'fist' | 'point' | 'chin' | 'hold';
