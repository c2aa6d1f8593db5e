/*
 * Provides pieces for portraits: which way a person faces, where the head goes, the background,
 * and a flat sprite of a person to the waist.
 */
import { gesturePoseByFeeling } from '../bodies/gestures';
import type { Face } from '../heads/face';
import { findFeeling } from '../heads/feelings';
import { drawPersonToWaistAt } from '../heads/portrait';
import { paintOntoCanvas, renderFlatPrintAsSharpImage } from '../lib/flatPrint';
import type { LightCanvas } from '../lib/light';
import { chooseBackgroundColours } from '../places/portraitBackgroundColours';
import { drawDiscBackground } from '../places/portraitBackgrounds';
import { storyPalette } from './palettes';

/**
 * A name of 6 letters faces left, one of 7 does not; an empty name counts as left.
 */
export const isPersonFacingLeft = (name: string) => name.length % 3 === 0;

export const portraitHeadPosition = (depth: number) => ({ x: 0.5, y: 0.46 * depth, size: 0.62 });

export const paintPortraitBackground = (canvas: LightCanvas, story: string, face?: Face) =>
  paintOntoCanvas(canvas, drawDiscBackground(430)(chooseBackgroundColours(storyPalette(story), face)));

export function renderFaceSprite(face: Face) {
  // A feeling without a pose of its own falls back to 'stroll'.
  const drawing = drawPersonToWaistAt(face, {
    y: 0.57,
    size: 0.34,
    hand: gesturePoseByFeeling[findFeeling(face)] ?? 'stroll',
  });
  return renderFlatPrintAsSharpImage(drawing, 720, 1280, {});
}
