export type Point = readonly [x: number, y: number];

/** Joints of a person who is 1000 high, stands at 0, 0 and looks to the right. */
export interface PersonPose {
  neck: Point;
  hip: Point;
  /** Elbow and hand; the far arm comes first. */
  arms: readonly [readonly [Point, Point], readonly [Point, Point]];
  /** Knee and foot; the far leg comes first. */
  legs: readonly [readonly [Point, Point], readonly [Point, Point]];
  /** Degrees by which the head is bent forward. */
  nod?: number;
  tilt?: number;
  low?: number;
  isBack?: boolean;
  /** The body is seen from the side. */
  isAside?: boolean;
  /** How much higher the near hip is than the far one. */
  sway?: number;
}

export type BodyBuild = 'slim' | 'strong' | 'stout' | 'old' | 'child' | 'thin' | 'dwarf' | 'small' | 'imp' | 'hulk';

export type HandGrip = 'open' | 'rest' | 'fist' | 'point' | 'chin' | 'hold';
