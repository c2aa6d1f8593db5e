import { group, place, wrapInSvg } from '../../../art/lib/svg';
import type { Arm } from './arms';
import { arm, shoulders } from './arms';
import type { Features } from './features';
import { features } from './features';
import { bow, cape, gown, neck } from './gown';
import { behindHead, head, quillInHair } from './head';
import type { MoodSymbolName } from './moodSymbols';
import { moodSymbols } from './moodSymbols';
import { drawInsideTome } from './tome';

export type Mood = {
  face: Features;
  /** Tilt of her head in degrees, and how far it is lowered. */
  tilt?: number;
  sink?: number;
  /** Tilt of the whole figure in degrees. */
  lean?: number;
  /** The left and the right arm as the viewer sees them; an arm without a hand is behind her back. */
  near: Arm;
  far: Arm;
  /** Drawing of the thing in front of her, below her hands. */
  held?: string;
  /** She holds the quill, so it isn't in her hair. */
  isWriting?: boolean;
  signs?: MoodSymbolName[];
};

/** Lumari, the storyteller, down to the hem of her gown. The centre of her face is at 0 0. */
export function lumari({
  face,
  tilt = 0,
  sink = 0,
  lean = 0,
  near,
  far,
  held,
  isWriting,
  signs: shown = [],
}: Mood): string {
  const onNeck = (drawing: string) =>
    `<g transform="translate(-4 ${140 + sink}) rotate(${tilt}) scale(1.14) translate(4 -140)">${drawing}</g>`;
  const arms = [
    { from: shoulders.near, to: near },
    { from: shoulders.far, to: far },
  ];
  const seen = arms.filter(({ to }) => to.hand);
  return group(
    {},
    `<g transform="rotate(${lean} 0 440)">`,
    onNeck(behindHead()),
    ...arms.filter(({ to }) => !to.hand).map(({ from, to }) => arm(from, to)),
    gown(),
    ...seen.map(({ from, to }) => arm(from, to)),
    neck(),
    cape(),
    bow(),
    onNeck(head(features(face)) + (isWriting ? '' : quillInHair(tilt))),
    held,
    ...seen.map(({ from, to }) => arm(from, to, false)),
    '</g>',
    ...shown.map(sign => moodSymbols[sign]()),
  );
}

export const moodPicture = (mood: Mood) =>
  wrapInSvg(560, 750, place(drawInsideTome(lumari(mood)), { x: 280, y: 243, scale: 1.08 }));
