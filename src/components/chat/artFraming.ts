import { PARALLAX_SCALE } from '@/components/kit/motion/parallax';
import type { HorizontalSide } from './characterSide';

/**
 * A picture's size, and the position of a character with a transparent background in it, as shares of the picture's
 * height.
 */
export interface PictureAnalysis {
  width: number;
  height: number;
  figure?: { top: number; bottom: number };
  /** Average brightness, from 0 to 1. */
  light?: number;
  /** The colour of the scene's light, applied to the character in front of it. */
  tint?: string;
  /**
   * The side on which a character hides less of the scene, for art above the story and for art in a panel beside it.
   */
  sides?: { above: HorizontalSide; beside: HorizontalSide };
}

/** The visible part of the window, from `top` to `bottom` in pixels. */
export interface VisibleWindowArea {
  width: number;
  height: number;
  top: number;
  bottom: number;
}

/** Scale and offset for a picture that is centred and fills the window. */
export interface PictureTransform {
  scale: number;
  x: number;
  y: number;
}

export function fitWholePicture({ width, height }: PictureAnalysis, frame: VisibleWindowArea) {
  const { cover, drawn } = drawnIn(frame, width, height);
  return {
    width: width * cover,
    height: drawn,
    left: (frame.width - width * cover) / 2,
    top: (frame.height - drawn) / 2,
  };
}

/** Usual position of a face in a picture with a background, as a share of its height. */
const FACE = 0.33;
const SIGHT = 0.3;
const WAIST = 0.85;
/** Free space above a head, as a share of the frame's height. */
const AIR = 0.07;
const NEAREST = 1;
const AWAY = 0.03;

/** Position and size of a character in front of a scene, as shares of the frame. */
export const CHARACTER_PLACEMENTS = {
  above: { aside: 0.29, width: 0.38, top: 0.17, bottom: 0.455 },
  beside: { aside: 0.17, width: 0.6, top: 0.46, bottom: 1 },
};

export interface CharacterPlacementOptions {
  isBehind?: boolean;
  side?: HorizontalSide;
}

export function fitPictureToSubject(
  { width, height, figure }: PictureAnalysis,
  frame: VisibleWindowArea,
  { isBehind, side = 1 }: CharacterPlacementOptions = {},
): PictureTransform {
  const { cover, drawn } = drawnIn(frame, width, height);
  const room = frame.bottom - frame.top;
  const middle = frame.height / 2;
  const place = (share: number, at: number, scale: number, x: number) => ({
    scale,
    x: x * frame.width,
    y: at - middle - scale * PARALLAX_SCALE * (share - 0.5) * drawn,
  });
  if (!figure) {
    const away = isBehind ? AWAY : 0;
    const least = frame.bottom / (drawn * PARALLAX_SCALE);
    const scale = Math.max(least, ((1 + 2 * away) * frame.width) / (width * cover));
    const shot = place(isBehind ? SIGHT : FACE, frame.top + room / 2, scale, -side * away);
    const half = (scale * PARALLAX_SCALE * drawn) / 2;
    return { ...shot, y: Math.max(frame.bottom - middle - half, Math.min(half - middle, shot.y)) };
  }
  const body = (figure.bottom - figure.top) * drawn * PARALLAX_SCALE * WAIST;
  return place(
    figure.top,
    frame.top + AIR * room,
    Math.min(NEAREST, ((1 - AIR) * room) / body),
    side * CHARACTER_PLACEMENTS.above.aside,
  );
}

const LARGEST = 0.85;
const PANEL = 16 / 9 / 0.94;

/** The results are shares of the panel's width. */
export function placeCharacterInPanel({ width, height, figure }: PictureAnalysis, side: HorizontalSide = 1) {
  const { aside, top } = CHARACTER_PLACEMENTS.beside;
  const { top: head, bottom: feet } = figure ?? { top: 0, bottom: 1 };
  const body = ((feet - head) * PARALLAX_SCALE * height) / width / PANEL;
  return { scale: Math.min(LARGEST, (1 - top) / body), x: side * aside };
}

function drawnIn(frame: VisibleWindowArea, width: number, height: number) {
  const cover = Math.max(frame.width / width, frame.height / height);
  return { cover, drawn: height * cover };
}
