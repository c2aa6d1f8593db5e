import { box, circle } from '../../art/lib/path';
import { type Chance, chance } from '../../art/lib/random';
import { beam, type Look as Ink, lamp, path, place, stop } from '../../art/lib/svg';
import type { Look } from '../../models/artist/puppets';
import { eased, within } from './easing';

/** What tableaux are drawn with: 0, 0 is the middle of the picture, and its shorter side is 900 long. */

/** Somebody who is drawn as everywhere else, in each way in which they are seen. */
export interface Player {
  told: string;
  /** As tall as they are in the picture, by parts of its height; whoever moves is drawn many times. */
  size?: number;
  looks: Readonly<Record<string, Look>>;
}

/** A picture of them: where its feet are in it, and how many of its pixels a grown person is tall. */
export interface Figure {
  uri: string;
  width: number;
  height: number;
  x: number;
  y: number;
  unit: number;
}

interface Put {
  x: number;
  /** Where their feet are. */
  y: number;
  /** As tall as a grown person is there. */
  high: number;
  look?: string;
  /** Of those who move: how far they are in their step, from 0 to 1 and on. */
  step?: number;
  flip?: boolean;
  turn?: number;
  opacity?: number;
}

export interface Stage {
  /** The wish, in small letters. */
  told: string;
  /** From the middle to the edges. */
  wide: number;
  high: number;
  isLoop: boolean;
  player: (name: string, put: Put) => string;
}

/** A film whose picture is composed as a whole. */
interface Tableau {
  /** A wish has to say all of these. */
  tells: readonly RegExp[];
  /** What is told here besides makes it another film. */
  unless?: RegExp;
  /** Whatever else is seen there, and done: a wish that knows more is filmed elsewhere. */
  shows: string;
  players?: (told: string) => Readonly<Record<string, Player>>;
  /** At a time from 0 to 1. */
  draw: (time: number, stage: Stage) => string;
}

/** A composed picture, and whom the artist has to draw for it. */
export interface Composed {
  name: string;
  told: string;
  players: Readonly<Record<string, Player>>;
}

export const fill = (d: string, colour: string, ink: Ink = {}) => path(d, { fill: colour, ...ink });
export const rect = (x: number, y: number, w: number, h: number, colour: string, round = 0, ink?: Ink) =>
  fill(box(x, y, w, h, round), colour, ink);
export const disc = (x: number, y: number, r: number, colour: string, ry = r, ink?: Ink) =>
  fill(circle(x, y, r, ry), colour, ink);
export const line = (d: string, colour: string, width = 6, ink: Ink = {}) =>
  path(d, {
    fill: 'none',
    stroke: colour,
    strokeWidth: width,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    ...ink,
  });
export const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
/** Many that differ, and are the same in each picture. */
export function many(count: number, seed: number, draw: (random: Chance, i: number) => string) {
  const random = chance(seed);
  return times(count, i => draw(random, i));
}

/** All of the picture in these colours, from its top to its foot. */
export const sky = (colours: string[], from = -450, to = 300) =>
  rect(-1200, -1200, 2400, 2400, beam(colours, 0, from, 0, to));
/** Stars above `low`, the same in each picture; they twinkle where the time is given. */
export const starlight = (
  count: number,
  low: number,
  { seed = 3, time, top = -450, wide = 900 }: { seed?: number; time?: number; top?: number; wide?: number } = {},
) =>
  many(count, seed, ({ between }, i) =>
    disc(between(-wide, wide), between(top, low), between(1, 3.8), '#FFFFFF', undefined, {
      opacity: time === undefined ? 0.7 : 0.6 + 0.35 * sway(time, 2, i / 9),
    }),
  );

/** A light and how far it reaches. Each colour has one gradient, whatever becomes of the light. */
export const shine = (x: number, y: number, r: number, colour: string, strength = 0.7) =>
  strength <= 0.005 || r <= 0
    ? ''
    : place(
        disc(0, 0, 100, lamp([stop(0, colour, 1), stop(0.3, colour, 0.5), stop(1, colour, 0)], 0, 0, 100), 100, {
          opacity: Math.min(1, strength),
        }),
        { x, y, scale: r / 100 },
      );
/** The edges of a picture are darker than its middle. */
export const edges = (strength = 0.55) =>
  rect(
    -1200,
    -1200,
    2400,
    2400,
    lamp([stop(0, '#05030C', 0), stop(0.5, '#05030C', 0), stop(1, '#05030C', 1)], 0, 0, 1100),
    0,
    { opacity: strength },
  );
export const dark = (strength: number, colour = '#05030C') =>
  strength <= 0.005 ? '' : rect(-1200, -1200, 2400, 2400, colour, 0, { opacity: strength });

/** A camera that comes near, or turns to somebody: `x`, `y` is in the middle of what it shows. */
export const seen = (drawing: string, zoom: number, x = 0, y = 0) =>
  place(place(drawing, { x: -x, y: -y }), { scale: zoom });

/** How much smaller a picture has to be where the frame is too narrow for it: it needs so much to each side. */
export const fits = ({ wide }: Stage, needed: number) => Math.min(1, wide / needed);

export const mix = (from: number, to: number, part: number) => from + (to - from) * part;
/** How much of it is done by then, softly. */
export const done = (time: number, from: number, till: number) => eased(within(time, from, till));
/** There and back so many times in a film, so that a loop has no cut. */
export const sway = (time: number, count = 1, ahead = 0) => Math.sin((time * count + ahead) * Math.PI * 2);
/** In a loop, what happens is undone in the end. */
export const turned = (time: number, { isLoop }: Stage) =>
  isLoop ? Math.min(1, 2.6 * Math.min(time, 1 - time)) : time;

/** Birds on the wing, each a stroke, that have gone so far from where they sat. */
export const flock = (
  count: number,
  seed: number,
  part: number,
  { x = 0, y = 0, size = 1, colour = '#1C1826', far = 900 } = {},
) =>
  part <= 0
    ? ''
    : many(count, seed, ({ between }, i) => {
        const late = between(0, 0.25);
        const own = Math.max(0, (part - late) / (1 - late));
        if (own <= 0) return '';
        const [way, up, wide] = [between(-1, 1), between(0.5, 1.1), between(0.7, 1.3) * size];
        const beat = Math.sin(own * 46 + i * 2) * 13;
        return place(line(`M-24 ${-beat}Q-10 ${-beat * 0.2 - 5} 0 0Q10 ${-beat * 0.2 - 5} 24 ${-beat}`, colour, 6), {
          x: x + way * far * own,
          y: y + between(-60, 60) * own - up * far * 0.75 * own,
          scale: wide,
        });
      });

/** A place as what is drawn has it: x, y. */
export type Point = readonly [number, number];
/** Where a knee is between a hip and a foot, or an elbow, if both parts are as long. */
export function kneeOf([ax, ay]: Point, [cx, cy]: Point, half: number, side: number): Point {
  const far = Math.min(Math.hypot(cx - ax, cy - ay), half * 1.995);
  const out = Math.sqrt(Math.max(0, half ** 2 - (far / 2) ** 2));
  const long = Math.hypot(cx - ax, cy - ay) || 1;
  return [
    (ax + cx) / 2 + ((side * out * -(cy - ay)) / long) * -1,
    (ay + cy) / 2 + ((side * out * (cx - ax)) / long) * -1,
  ];
}

/** Something that can't be undone begins and ends in the dark, where it is a loop. */
export const fading =
  (draw: Tableau['draw']): Tableau['draw'] =>
  (time, stage) =>
    draw(time, stage) + (stage.isLoop ? dark(Math.max(0, 1 - time * 16, time * 16 - 15)) : '');
