import type { Hour, Weather } from '../set';
import { place } from './kit';
import type { State } from './states';

/**
 * Everything in a room brings its own light: what is drawn has its plain colours, and all of it is multiplied with the light
 * that falls there. So a lamp lights the wall behind it, whatever wall that is, and a window brings the hour.
 */
export interface Piece {
  drawing: string;
  /** What it adds to the light of the room: drawn over the dark. */
  light?: string;
  /** What shines by itself, over everything: flames, screens, the air in a beam of light. */
  glow?: string;
  /** What moves there by itself. */
  alive?: (seconds: number) => string;
  /** It goes on along the whole wall; everything else comes again, so that a room has no end. */
  isWide?: boolean;
}

/** Few colours for each room, and one of them strong. */
export interface Paint {
  wall: string;
  /** Skirting boards, frames, panels. */
  trim: string;
  floor: string;
  wood: string;
  accent: string;
  /** Paper, linen, china. */
  pale: string;
}

export interface Mood extends Paint {
  hour: Hour;
  weather?: Weather;
  state?: State;
  /** Nobody is there who would light a lamp or a fire, and glass is broken. */
  isOut: boolean;
  /** No city is seen from there. */
  isRural: boolean;
  /** Before there were switches. */
  isOld: boolean;
  seed: number;
  /** The light from outside, and that of lamps. */
  sun: string;
  lamp: string;
  /** How strong lamps are at that hour, from 0 to 1. */
  lamps: number;
}

export type Maker = (mood: Mood) => Piece;

interface Light {
  /** What is left in the corners, above and below. */
  dark: readonly [string, string];
  sun: string;
  lamps: number;
}
export const HOURS: Readonly<Record<Hour, Light>> = {
  dawn: { dark: ['#85749E', '#C8A0AE'], sun: '#FFD6B4', lamps: 0.35 },
  day: { dark: ['#837CB4', '#CDBDD2'], sun: '#FFF6DA', lamps: 0.1 },
  dusk: { dark: ['#5A4784', '#A06A90'], sun: '#FFA468', lamps: 0.75 },
  night: { dark: ['#272A60', '#4C4C8C'], sun: '#8AA4F0', lamps: 1 },
};

/** One thing now, and another in old times. */
export const aged =
  (now: Maker, then: Maker): Maker =>
  m =>
    (m.isOld ? then : now)(m);

/** One piece of several, the first behind all others. */
export const together = (...pieces: readonly (Piece | false | undefined)[]): Piece => {
  const all = pieces.filter(one => !!one);
  const moving = all.flatMap(({ alive }) => alive ?? []);
  return {
    drawing: all.map(({ drawing }) => drawing).join(''),
    light: all.map(({ light = '' }) => light).join(''),
    glow: all.map(({ glow = '' }) => glow).join(''),
    ...(moving.length && { alive: (seconds: number) => moving.map(one => one(seconds)).join('') }),
  };
};

export function put({ drawing, light, glow, alive, ...rest }: Piece, x: number, y = 0, scale = 1, flip = false): Piece {
  const moved = (one: string) => one && place(one, { x, y, scale, flip });
  return {
    ...rest,
    drawing: moved(drawing),
    light: light && moved(light),
    glow: glow && moved(glow),
    ...(alive && { alive: (seconds: number) => moved(alive(seconds)) }),
  };
}
