import type { FilmSet, Hour, Where } from '../set';
import { beam, group, mixed, rect } from './kit';
import { haze } from './light';
import { HOURS, type Maker, type Mood, type Paint, type Piece, put, together } from './lit';
import { type Floor, shell, type Wall } from './shell';

/** A piece with its place: x, y (0 where people stand, less farther up), its size, and whether it is seen in a mirror. */
export type Put = readonly [piece: Maker, x?: number, y?: number, size?: number, flip?: boolean];

export interface Room {
  /** All words for it. */
  names: string;
  paint: Paint;
  /** What it is in when nobody says. */
  hour: Hour;
  shell: readonly [Wall, Floor];
  pieces: readonly Put[];
  /** Before everybody. */
  near?: readonly Put[];
  /** Where its strongest light comes from. */
  from: 'left' | 'right';
  /** The light of its lamps, and what is left beside them at any hour where no sun comes in. */
  lamp?: string;
  dark?: readonly [string, string];
  edges?: number;
}

export const build = (room: Room, where: Where): FilmSet => {
  const mood = moodOf(room, where);
  const all = (pieces: readonly Put[]): Piece =>
    together(...pieces.map(([piece, x = 0, y = 0, size, flip]) => put(piece(mood), x, y, size, flip)));
  const stood = together(shell(...room.shell)(mood), all(room.pieces));
  const dark = room.dark ?? HOURS[mood.hour].dark;
  const key = room.dark || mood.lamps > 0.6 ? mood.lamp : mood.sun;
  return {
    isIndoors: true,
    ground: 'flat',
    layers: [{ drawing: litUp(stood, dark, key), far: 0 }],
    alive: stood.alive,
    near: room.near && all(room.near).drawing,
    light: {
      air: mixed(mixed(dark[1], key, 0.75), '#FFFFFF', 0.4),
      rim: { colour: key, side: room.from },
      edges: room.edges ?? (mood.hour === 'day' ? 0.4 : 0.6),
    },
  };
};

const moodOf = (room: Room, { hour = room.hour, weather, told, seed }: Where): Mood => {
  const isAbandoned = /\b(?:abandon\w+|deserted|ruin\w*|derelict|haunted|forgotten|decay\w*)\b/i.test(told);
  return {
    ...room.paint,
    hour,
    weather,
    seed,
    isAbandoned,
    isBurning: /\b(?:burning|on fire|in flames|ablaze)\b/i.test(told),
    isFestive: /\b(?:christmas|xmas)\b/i.test(told),
    sun: HOURS[hour].sun,
    lamp: room.lamp ?? '#FFCB86',
    lamps: isAbandoned ? 0 : room.dark ? 1 : HOURS[hour].lamps,
  };
};

/** A whole room in its light. */
const litUp = ({ drawing, light = '', glow = '' }: Piece, dark: readonly [string, string], air: string) =>
  drawing +
  group(
    { blend: 'multiply' },
    rect(-3000, -2400, 6000, 3400, beam([mixed(dark[0], '#000000', 0.25), dark[0], dark[1]], 0, -1500, 0, 0)),
    light,
  ) +
  // Between the wall and people is air: they stand out before it.
  group({ blend: 'screen' }, haze(0, -400, 900, air, 0.16), glow);
