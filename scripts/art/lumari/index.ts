import { group, place, wrapInSvg } from '../../../art/lib/svg';
import type { LumariArmPose } from './arms';
import { drawLumariArm, lumariShoulderPositions } from './arms';
import type { LumariFaceFeatures } from './features';
import { features } from './features';
import { drawLumariCape, drawLumariGown, drawLumariNeck, drawLumariRibbonBow } from './gown';
import { drawLumariBackHair, drawLumariHead, drawQuillInHair } from './head';
import type { MoodSymbolName } from './moodSymbols';
import { moodSymbolDrawings } from './moodSymbols';
import { drawLumariInsideTome } from './tome';

export type LumariMood = {
  face: LumariFaceFeatures;
  /** Tilt of her head in degrees. */
  tilt?: number;
  sink?: number;
  /** Tilt of the whole figure in degrees. */
  lean?: number;
  /**
   * The arm on the left as the viewer sees her; `far` is the one on the right. An arm without a hand is behind her
   * back.
   */
  near: LumariArmPose;
  far: LumariArmPose;
  held?: string;
  /** If true, Lumari holds the quill instead of wearing it in her hair. */
  isWriting?: boolean;
  signs?: MoodSymbolName[];
};

/** The centre of Lumari's face is at 0 0. */
export function drawLumari({
  face,
  tilt = 0,
  sink = 0,
  lean = 0,
  near,
  far,
  held,
  isWriting,
  signs: shown = [],
}: LumariMood): string {
  const onNeck = (drawing: string) =>
    `<g transform="translate(-4 ${140 + sink}) rotate(${tilt}) scale(1.14) translate(4 -140)">${drawing}</g>`;
  const arms = [
    { from: lumariShoulderPositions.near, to: near },
    { from: lumariShoulderPositions.far, to: far },
  ];
  const seen = arms.filter(({ to }) => to.hand);
  return group(
    {},
    `<g transform="rotate(${lean} 0 440)">`,
    onNeck(drawLumariBackHair()),
    ...arms.filter(({ to }) => !to.hand).map(({ from, to }) => drawLumariArm(from, to)),
    drawLumariGown(),
    ...seen.map(({ from, to }) => drawLumariArm(from, to)),
    drawLumariNeck(),
    drawLumariCape(),
    drawLumariRibbonBow(),
    onNeck(drawLumariHead(features(face)) + (isWriting ? '' : drawQuillInHair(tilt))),
    held,
    ...seen.map(({ from, to }) => drawLumariArm(from, to, false)),
    '</g>',
    ...shown.map(sign => moodSymbolDrawings[sign]()),
  );
}

export const drawLumariMoodPicture = (mood: LumariMood) =>
  wrapInSvg(560, 750, place(drawLumariInsideTome(drawLumari(mood)), { x: 280, y: 243, scale: 1.08 }));
