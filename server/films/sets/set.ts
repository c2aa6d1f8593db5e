/**
 * The place of a film, made for one camera: flat shapes in few colours, with light from one side, and air between near and far.
 * 0, 0 is the middle of the ground on which people stand, who are 520 tall; up is less than 0. The camera sees some 800 to each
 * side and 820 upwards, and may come nearer or go along.
 */

/** What a wish tells of a place. */
export interface Where {
  /** "railway station", "throne room"; nothing where nobody says. */
  place?: string;
  /** The wish says so, and nobody guessed. */
  isNamed?: boolean;
  /** All that is told of it, in the words of the wish: "an abandoned station with a cracked floor". */
  told: string;
  hour?: Hour;
  weather?: Weather;
  /** The wish tells of the moon, which shines whatever falls. */
  isMoonlit?: boolean;
  /** Whoever plays there shows the moon: the sky has none of its own. */
  isMoonless?: boolean;
  /** Who is there and what they have, by their nouns: pirates without a place are on a deck. */
  company: readonly string[];
  /** The same film has the same place. */
  seed: number;
}

export type Hour = 'dawn' | 'day' | 'dusk' | 'night';
export type Weather = 'rain' | 'storm' | 'snow' | 'fog' | 'wind';

export interface FilmSet {
  isIndoors: boolean;
  /** What people stand on, sit in or swim in. */
  ground: 'flat' | 'water' | 'air' | 'deck' | 'roof' | 'bridge' | 'cliff' | 'stairs' | 'slope';
  /** The farthest first. They stand still; all of them are as wide as the camera may ever see. */
  layers: readonly Layer[];
  /** What moves there by itself, between the layers and the people: waves, flames, rain behind a window. */
  alive?: (seconds: number) => string;
  /** How far away that is, as layers are; 0 without it. */
  aliveFar?: number;
  /** Before everybody, dark or out of focus: a door frame, leaves, a railing. */
  near?: string;
  light: Light;
}

export interface Layer {
  drawing: string;
  /** 0 where people stand, 1 where nothing passes any more. */
  far: number;
}

/** What falls on whoever is there. */
export interface Light {
  /** Everything is multiplied with this colour. */
  air: string;
  /** The edge of everybody who stands in it, and from which side it comes. */
  rim?: { colour: string; side: 'left' | 'right' };
  /** How dark the edges of the picture are, from 0 to 1. */
  edges: number;
}
