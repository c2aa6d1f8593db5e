/*
 * Describes how a face looks: the FaceLook record that the head drawing reads, and the tables of
 * eye, brow and lip proportions its names point to. The name types are derived from the tables'
 * keys, so a new row is at once a valid name, and `satisfies` checks each row without losing those
 * keys.
 */
import type { BrowStyleName } from '../../covers/posters/heads/brows';
import type { EyeStyleName } from '../../covers/posters/heads/eyes';
import type { MouthStyleName } from '../../covers/posters/heads/mouths';
import type { NoseStyleName } from '../../covers/posters/heads/noses';
import type { BeardName } from './beard';
import type { FaceProportions, FaceShapeName, NoseShapeName } from './faceProportions';
import type { BrowProportions, EyeProportions, LipProportions } from './features';
import type { HairstyleName } from './hairstyles';

export interface FaceDrawingStyle {
  eyes: EyeStyleName;
  mouth: MouthStyleName;
  brows: BrowStyleName;
  nose: NoseStyleName;
  light: 'rim' | 'soft' | 'below' | 'half' | 'cheek' | 'brim';
}

/**
 * Shape, nose, hair, eyes, brows, lips, age, turn and nod must be given. The optional fields
 * refine or replace what those choices imply.
 */
export interface FaceLook {
  shape: FaceShapeName;
  /**
   * Overrides single proportions of `shape`; those left out keep the shape's values.
   */
  build?: Partial<FaceProportions>;
  nose: NoseShapeName;
  hair: HairstyleName;
  eyes: EyeKindName;
  brows: BrowKindName;
  lips: LipKindName;
  /** 0 is young, 1 is very old. */
  age: number;
  /** Degrees by which the head looks to the right. */
  turn: number;
  /**
   * Also shifts the default gaze the other way, by a fiftieth of its value: 10 gives -0.2.
   */
  nod: number;
  beard?: BeardName;
  glasses?: 'round' | 'square' | 'half' | 'cat' | 'large' | 'small' | 'monocle';
  rim?: string;
  isShaded?: boolean;
  /**
   * Scales the neck's half-widths around a fixed middle; 1 when left out.
   */
  neck?: number;
  /**
   * Passed to the head model as `brow`, with 0.05 as the default.
   */
  ledge?: number;
  /**
   * When left out, a child's build gets 1 and others get 0. An explicit 0 is kept.
   */
  blush?: number;
  /**
   * Takes precedence over the face's lipstick. With `iris` it is the reverse: the face's own value
   * wins.
   */
  paint?: string;
  shade?: number;
  tilt?: number;
  shadow?: string;
  iris?: string;
  /**
   * An offset added to the usual height of 0.765; positive values lower the mouth.
   */
  mouth?: number;
  isLashed?: boolean;
  /**
   * Replaces the locks listed for the hairstyle, but is dropped under a hat, as is `flying`.
   */
  strands?: readonly string[];
  flying?: readonly string[];
  /**
   * Across, then down. A downward gaze also pulls the brows down.
   */
  gaze?: readonly [number, number];
  blown?: readonly [far: number, ripple: number];
  slid?: number;
  drawn?: Partial<FaceDrawingStyle>;
}

/**
 * `size`, `tall` and `apart` are relative to 1, the plain eye. `lid` is a minimum that age can
 * exceed.
 */
export const eyeKinds = {
  plain: { size: 1, tall: 1, apart: 1, tilt: 0, lid: 0 },
  round: { size: 1.08, tall: 1.28, apart: 1.06, tilt: 0, lid: 0 },
  large: { size: 1.3, tall: 1.16, apart: 1.04, tilt: 0.2, lid: 0 },
  vast: { size: 1.56, tall: 1.5, apart: 1.1, tilt: 0.1, lid: 0 },
  almond: { size: 1.12, tall: 0.86, apart: 1, tilt: 1, lid: 0 },
  narrow: { size: 1.06, tall: 0.62, apart: 1.02, tilt: 0.4, lid: 0 },
  sharp: { size: 1.08, tall: 0.74, apart: 0.92, tilt: 1.5, lid: 0.12 },
  hooded: { size: 1.02, tall: 0.94, apart: 1, tilt: -0.3, lid: 0.6 },
  droopy: { size: 1.1, tall: 1.04, apart: 1.04, tilt: -1.5, lid: 0.45 },
  small: { size: 0.72, tall: 1, apart: 0.9, tilt: 0, lid: 0 },
  beady: { size: 0.6, tall: 1.25, apart: 1.12, tilt: 0, lid: 0 },
  deep: { size: 0.9, tall: 0.84, apart: 0.86, tilt: -0.2, lid: 0.35 },
  siren: { size: 1.2, tall: 0.9, apart: 1.02, tilt: 1.25, lid: 0.2 },
  tender: { size: 1.22, tall: 1.02, apart: 1.02, tilt: -0.3, lid: 0.14 },
  cold: { size: 1.06, tall: 0.8, apart: 0.96, tilt: 0.7, lid: 0.3 },
} satisfies Record<string, EyeProportions>;

export type EyeKindName = keyof typeof eyeKinds;

export const browKinds = {
  plain: { thick: 1, arch: 1, long: 1, high: 0 },
  thin: { thick: 0.55, arch: 1.5, long: 1, high: 0.6 },
  thick: { thick: 1.6, arch: 0.8, long: 1.06, high: 0 },
  bushy: { thick: 2.2, arch: 0.6, long: 1.12, high: 0 },
  flat: { thick: 1.3, arch: 0, long: 1.1, high: -0.3 },
  short: { thick: 1.5, arch: 0.6, long: 0.62, high: 0.4 },
  high: { thick: 0.9, arch: 2.3, long: 1.04, high: 1 },
  soft: { thick: 0.8, arch: 0.8, long: 0.86, high: 0.5 },
} satisfies Record<string, BrowProportions>;

export type BrowKindName = keyof typeof browKinds;

/**
 * `full` shrinks with age, and unpainted closed lips are filled only while the result stays above
 * 0.3, so thin and pinched lips show as a bare line.
 */
export const lipKinds = {
  plain: { full: 0.5, wide: 1 },
  thin: { full: 0.12, wide: 1.04 },
  full: { full: 1.15, wide: 1 },
  wide: { full: 0.7, wide: 1.32 },
  small: { full: 0.85, wide: 0.7 },
  pinched: { full: 0.1, wide: 0.66 },
  slack: { full: 0.9, wide: 1.2 },
  rich: { full: 1.05, wide: 0.92 },
} satisfies Record<string, LipProportions>;

export type LipKindName = keyof typeof lipKinds;
