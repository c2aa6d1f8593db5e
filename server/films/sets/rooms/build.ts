import { WIDE } from '../kit';
import type { FilmSet, Hour, Where } from '../set';
import { isOldIn, isRuralIn, shellThen } from './ages';
import { beam, group, mixed, place, rect } from './kit';
import { haze } from './light';
import { HOURS, type Maker, type Mood, type Paint, type Piece, put, together } from './lit';
import { PAINTS } from './paints';
import { BASE, FAR, type Floor, shell, TURN, type Wall } from './shell';
import { added, paintOf, stateOf } from './states';
import { pane } from './windows';

/** A piece with its place: x, y (0 where people stand, less farther up), its size, and whether it is seen in a mirror. */
export type Put = readonly [piece: Maker, x?: number, y?: number, size?: number, flip?: boolean];

/** The same there, and there. */
export const each = (places: readonly number[], piece: Maker, y: number, size = 1): Put[] =>
  places.map(x => [piece, x, y, size]);
/** So many along a wall, with as much between each two, for ever. */
export const row = (count: number, piece: Maker, y: number, size = 1) =>
  each(
    Array.from({ length: count }, (_, i) => ((i - (count - 1) / 2) * TURN) / count),
    piece,
    y,
    size,
  );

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
  /** There were such rooms at all times, and in all colours. */
  isHome?: boolean;
  /** It may have any colour. */
  isPainted?: boolean;
}

export function build(room: Room, where: Where): FilmSet {
  const mood = moodOf(room, where);
  const stood = together(
    shell(...(mood.isOld ? shellThen(room.shell) : room.shell))(mood),
    ...piecesOf(room, where).flatMap(one => placed(one, mood)),
    added(mood),
  );
  const dark = room.dark ?? HOURS[mood.hour].dark;
  const key = room.dark || mood.lamps > 0.6 ? mood.lamp : mood.sun;
  // The same room is seen from either side.
  const isFlipped = where.seed % 2 === 1;
  const seen = (drawing: string) => (isFlipped ? place(drawing, { flip: true }) : drawing);
  const { alive } = stood;
  return {
    isIndoors: true,
    ground: 'flat',
    layers: [{ drawing: seen(litUp(stood, dark, key, mood.hour === 'day' && !room.dark)), far: 0 }],
    alive: alive && (seconds => seen(alive(seconds))),
    near:
      room.near &&
      seen(room.near.map(([piece, x, y, size, flip]) => put(piece(mood), x ?? 0, y, size, flip).drawing).join('')),
    light: {
      // A face has to be read in any light.
      air: mixed(mixed(dark[1], key, 0.7), '#FFEEDC', 0.6),
      rim: { colour: key, side: isFlipped === (room.from === 'left') ? 'right' : 'left' },
      edges: room.edges ?? (mood.hour === 'day' ? 0.4 : 0.6),
    },
  };
}

/** Whoever is at a window, or looks out of one, has it behind them, and nothing else hangs there. */
function piecesOf({ pieces, isHome }: Room, { told }: Where): readonly Put[] {
  if (!isHome || !/\bwindow(?:s|sill|pane|panes)?\b/i.test(told)) return pieces;
  const isThere = ([, x = 0, y = 0]: Put) => Math.abs(x + 110) < 520 && y < BASE;
  return [
    [pane(560, 440, { curtains: true, view: 'roofs', bars: [2, 1], sill: 190 }), -110, BASE - 180],
    ...pieces.filter(one => !isThere(one)),
  ];
}

/** What stands farther away is smaller. Each piece comes again and again, as far as the camera may go along. */
function placed([make, x = 0, y = 0, size = 1, flip]: Put, mood: Mood): Piece[] {
  const piece = make(mood);
  const far = y <= BASE ? FAR : 1 - ((1 - FAR) * Math.min(0, y)) / BASE;
  const [at, level] = [x * far, y <= BASE ? BASE + (y - BASE) * FAR : y];
  const turns = piece.isWide ? [0] : [-2, -1, 0, 1, 2];
  return turns
    .map(turn => at + turn * TURN * FAR)
    .filter(where => piece.isWide || Math.abs(where) < WIDE + 500)
    .map(where => {
      // What moves comes again by itself with the wall.
      const seen = Math.abs(where) < WIDE + 60 ? piece : { ...piece, alive: undefined };
      return put(seen, Math.round(where), level, size * far, flip);
    });
}

/** Every third film has the room as it was thought of. */
const paintFor = ({ paint, isHome, isPainted }: Pick<Room, 'paint' | 'isHome' | 'isPainted'>, seed: number) =>
  (isHome || isPainted) && seed % 3 ? PAINTS[Math.floor(seed / 3) % PAINTS.length]! : paint;

/** The colours of a room at that hour, in whatever state it is. */
export function moodOf(
  room: Pick<Room, 'paint' | 'hour' | 'lamp' | 'dark' | 'isHome' | 'isPainted'>,
  where: Where,
): Mood {
  const { hour = room.hour, weather, seed } = where;
  const state = stateOf(where);
  const isOut = state === 'abandoned' || state === 'overgrown' || state === 'haunted';
  return {
    ...paintOf(paintFor(room, seed), state),
    hour,
    weather,
    seed,
    state,
    isOut,
    isOld: room.isHome === true && isOldIn(where),
    isRural: isRuralIn(where) || isOldIn(where),
    sun: HOURS[hour].sun,
    lamp: room.lamp ?? '#FFCB86',
    lamps: isOut ? 0 : room.dark ? 1 : HOURS[hour].lamps,
  };
}

/** A whole room in its light. It is lightest behind whoever stands in the middle. */
function litUp(
  { drawing, light = '', glow = '' }: Piece,
  dark: readonly [string, string],
  air: string,
  isDay: boolean,
) {
  return (
    drawing +
    group(
      { blend: 'multiply' },
      rect(-3000, -2400, 6000, 3400, beam([mixed(dark[0], '#000000', 0.25), dark[0], dark[1]], 0, -1500, 0, 0)),
      haze(0, -380, 1250, air, isDay ? 1 : 0.3),
      light,
    ) +
    group({ blend: 'screen' }, haze(0, -400, 900, air, isDay ? 0.07 : 0.16), glow)
  );
}
