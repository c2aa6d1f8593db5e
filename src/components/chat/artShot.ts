import { PARALLAX_SCALE } from '@/components/kit/motion/parallax';
import type { Side } from './quietSide';

/** What is known of a picture: its size, and where in it a figure without a ground stands, in parts of its height. */
export interface Sight {
  width: number;
  height: number;
  figure?: { top: number; bottom: number };
  /** How bright it is as a whole, up to 1. */
  light?: number;
  /** What its light leaves of the colours of whoever stands in it. */
  tint?: string;
  /** Where somebody hides least of it, above the story and in a panel beside it. */
  sides?: { above: Side; beside: Side };
}

/** Where the art can be seen: below `top`, and down to `bottom`. */
export interface Frame {
  width: number;
  height: number;
  top: number;
  bottom: number;
}

/** How a picture is moved that lies in the middle of the window and fills it. */
export interface Shot {
  scale: number;
  x: number;
  y: number;
}

/** A picture's place when it fills the window: none of it is cut off, so that it may be looked at from further away. */
export function wholeOf({ width, height }: Sight, frame: Frame) {
  const { cover, drawn } = drawnIn(frame, width, height);
  return {
    width: width * cover,
    height: drawn,
    left: (frame.width - width * cover) / 2,
    top: (frame.height - drawn) / 2,
  };
}

/** Where in a scene, and in a picture with a ground, somebody's face is usually drawn, in parts of its height. */
const FACE = 0.33;
/** What a scene tells without anybody stands a little higher: a clock, a sign, the heads of a crowd. */
const SIGHT = 0.3;
/** So much is shown of whoever is drawn to the waist: what they wear and what their hands do tells who they are. */
const WAIST = 0.85;
/** Free above a head, in parts of the frame. */
const AIR = 0.07;
/** Nobody's face is drawn larger than for the whole window. */
const NEAREST = 1;
/**
 * What a scene is about is in its middle. Whoever speaks stands beside it, on the side that has less to show, and the scene
 * gives way so far to the other, in parts of the frame's width.
 */
const AWAY = 0.03;

/** Where somebody stands before a scene. */
export const STANDS = {
  /** Above the story, which leaves the upper half of the scene in sight. */
  above: { aside: 0.29, width: 0.38, top: 0.17, bottom: 0.455 },
  /** In a panel of their own, below what the scene is about. */
  beside: { aside: 0.17, width: 0.6, top: 0.46, bottom: 1 },
};

export interface Staging {
  /** A scene before which somebody stands. */
  isBehind?: boolean;
  /** Where they stand. */
  side?: Side;
}

/** Shows what matters of a picture in a part of the window: a figure down to its hands, the middle of a scene. */
export function shotOf({ width, height, figure }: Sight, frame: Frame, { isBehind, side = 1 }: Staging = {}): Shot {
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
    // A picture that lies would end above the story.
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
    side * STANDS.above.aside,
  );
}

/** Children stay smaller than others. */
const LARGEST = 0.85;
/** How high the panel is in which somebody stands, by the width that they have there. */
const PANEL = 16 / 9 / 0.94;

/** How large somebody is drawn who stands on the lower edge of a panel, and how far from its middle, in parts of its width. */
export function standBeside({ width, height, figure }: Sight, side: Side = 1) {
  const { aside, top } = STANDS.beside;
  const { top: head, bottom: feet } = figure ?? { top: 0, bottom: 1 };
  const body = ((feet - head) * PARALLAX_SCALE * height) / width / PANEL;
  return { scale: Math.min(LARGEST, (1 - top) / body), x: side * aside };
}

function drawnIn(frame: Frame, width: number, height: number) {
  const cover = Math.max(frame.width / width, frame.height / height);
  return { cover, drawn: height * cover };
}
