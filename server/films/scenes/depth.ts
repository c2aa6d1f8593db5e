import type { Phrase } from './phrases';
import type { Script } from './script';
import type { Body } from './world';

/** Who is farther away than all others, or nearer: as in any picture, both by how large and by where they are in it. */

/** As small is whoever stands at the end of a corridor. */
export const AT_END = 0.3;
/** Where all lines of a place meet, by parts of the picture's height: in rooms, and outside. */
const VANISHING = [0.44, 0.56] as const;

const LONG =
  /(?:^| )(?:corridor|hallway|hall|passage|tunnel|street|road|alley|lane|aisle|room|platform|pier|ward|cave|garden|path|avenue|library|station|church|staircase|train|carriage)s?$/;
export const isFarEnd = ({ spot, lead }: Phrase, land?: string) =>
  spot === 'end' && /^(?:at|on|from|in)$/.test(lead) && LONG.test(land ?? '');

export const isDeep = ({ roles, beats }: Pick<Script, 'roles' | 'beats'>) =>
  roles.some(({ isAtEnd }) => isAtEnd) || beats.some(({ deed }) => deed === 'advance');

export interface Scale {
  /** Pixels that a grown person is tall. */
  unit: number;
  acrossAt: (x: number) => number;
  downAt: (y: number, z?: number) => number;
}

/** The same scale for whoever is that far away. */
export const scaledBy = <S extends Scale>(scale: S, far: number, middle: { x: number; y: number }): S => ({
  ...scale,
  unit: scale.unit * far,
  acrossAt: (x: number) => middle.x + (scale.acrossAt(x) - middle.x) * far,
  downAt: (y: number) => middle.y + (scale.downAt(y) - middle.y) * far,
});

export const vanishingAt = (isIndoors: boolean) => VANISHING[isIndoors ? 0 : 1];

/** Whoever is farther away is behind the others. */
export const byDepth = (a: Body, b: Body) => a.z + 4 * ((a.far ?? 1) - 1) - b.z - 4 * ((b.far ?? 1) - 1);
