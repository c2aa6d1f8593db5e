/** What a face does. Every number rests at 0 unless said otherwise; pairs are [left, right] as we see them. */
export type Expression = {
  /** How far the eyes are open: 1 at rest, 0 closed, 1.3 wide. */
  open?: number | [number, number];
  /** Lower lids that rise with a smile, 0 to 1. */
  squint?: number;
  /** Closed eyes curve up (laughing) instead of down (resting). */
  laughing?: boolean;
  /** Eyes pressed shut, like > and <. */
  pinched?: boolean;
  /** Water on the lower lid. */
  tears?: boolean;
  /** A colour that rises from the brow: fright, sickness. */
  pall?: string;
  /** Where the eyes look, -1 to 1 across and down. */
  gaze?: [x: number, y: number];
  /** Size of iris and pupil, 1 at rest. */
  pupil?: number;
  /** Brows: up, and turned so that the inner ends rise (worry) or fall (anger). */
  brow?: number | [number, number];
  worry?: number | [number, number];
  /** The mouth: corners up or down, width 1 at rest, how far it opens, how far it sits to one side. */
  smile?: number;
  width?: number;
  mouth?: number;
  aside?: number;
  /** Clenched or laughing teeth, 0 to 1. */
  teeth?: number;
  /** A small wavering line instead of lips. */
  waver?: number;
  blush?: number;
  /** The head: turned to a side, bent down, leaned over (degrees). */
  turn?: number;
  nod?: number;
  tilt?: number;
};

export const expressions = {
  calm: { smile: 0.25 },
  warm: { smile: 0.7, squint: 0.25, brow: 0.15, blush: 0.35 },
  laughing: { smile: 1, mouth: 0.75, open: 0, laughing: true, brow: 0.4, blush: 0.5, teeth: 1 },
  stern: { smile: -0.25, worry: -0.55, brow: -0.2, open: 0.82 },
  fierce: { smile: -0.4, mouth: 0.3, teeth: 1, worry: -1, brow: -0.35, open: 0.9 },
  sad: { smile: -0.55, worry: 0.8, open: 0.75, gaze: [0, 0.4], width: 0.8 },
  afraid: { smile: -0.3, mouth: 0.35, worry: 0.9, brow: 0.5, open: 1.2, pupil: 0.78, width: 0.8 },
  astonished: { mouth: 0.55, width: 0.55, brow: 0.9, open: 1.22, pupil: 0.85 },
  sly: { smile: 0.75, aside: 0.35, open: 0.72, squint: 0.35, brow: [0.5, -0.1], worry: [0, -0.4] },
  dreamy: { smile: 0.35, open: 0.62, gaze: [0.2, -0.25], blush: 0.3, brow: 0.25 },
  weary: { smile: -0.1, open: 0.55, worry: 0.25, gaze: [0, 0.2] },
  proud: { smile: 0.5, open: 0.7, brow: 0.35, nod: -0.3, gaze: [0, 0.3] },
} satisfies { [name: string]: Expression };

export type ExpressionName = keyof typeof expressions;

export const both = (value: number | [number, number] | undefined, rest = 0): [number, number] =>
  Array.isArray(value) ? value : [value ?? rest, value ?? rest];
