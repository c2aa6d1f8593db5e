/*
 * Builds all the hair of a head as two drawings, one to go behind the body and one to go over the
 * face. Curly hair is handed to `curls` at once; other textures go through `comb`, which waves
 * each spine and draws it as a lock. Locks are laid out for the right side with `fan` and flipped
 * with `mirror`. Everything draws from one `chance`, so moving a call changes the picture a seed
 * gives.
 */
import { shade } from '../colour';
import { circle, points, smooth, way } from '../path';
import type { Chance } from '../random';
import { beam, group, lamp, path } from '../svg';
import { curls } from './curls';
import type { Comb, Fringe } from './fringes';
import { over, partings, sideGuides, stubble } from './fringes';
import type { HairColour } from './hair';
import { dome, fan, lock, mirror, wave } from './hair';

export type Length = 'cropped' | 'neck' | 'shoulder' | 'long';
export type Texture = 'straight' | 'wavy' | 'curly';
export type Hair = { fringe: Fringe; length: Length; texture?: Texture; colour: HairColour; extra?: 'bun' | 'tail' };

/** What lies behind the body, and what lies over the face. */
type HairLayers = { back: string; front: string };

/**
 * The y at which the longest locks end, with the eyes at 0 and the chin at 112.
 */
const ends: { [length in Length]: number } = { cropped: 14, neck: 92, shoulder: 176, long: 300 };

export function hairOf({ fringe, length, texture = 'straight', colour, extra }: Hair, chance: Chance): HairLayers {
  // Returns before fringe and extra are looked at, so neither affects curly hair.
  if (texture === 'curly') return curls({ cropped: 0, neck: 0.6, shoulder: 1, long: 1.3 }[length], colour, chance);
  const { between } = chance;
  const end = ends[length];
  // `wave` leaves a spine alone when the swing is below 5, so 2 means straight; 13 moves the tip
  // by at most 13 * 1.4 * 0.8, about 14.6.
  const swing = texture === 'wavy' ? 13 : 2;
  // A phase is drawn for straight locks too, so changing between straight and wavy does not shift
  // the later draws.
  const comb: Comb = (spines, options) =>
    spines.map(spine => lock(wave(spine, swing, between(0, 6)), colour, options)).join('');

  // Where the hair parts, the forehead shows higher up.
  const part = Math.sin(((partings[fringe] ?? 0) * Math.PI) / 180) * 96;
  // With `parted` the hairline peaks at x -29.7, y -121, instead of y -95 without a parting.
  const peak = fringe in partings ? 26 : 0;
  // Runs left to right over the crown; whatever is appended must come back right to left, or the
  // outline crosses itself.
  const skull = points('-84 4, -96 -44, -72 -108, 0 -141, 72 -108, 96 -44, 84 4');
  const hairline = points(
    `82 -14 .4, 73 -58, ${part + 42} ${-90 - peak * 0.3}, ${part} ${-95 - peak}, ${part - 42} ${-90 - peak * 0.3}, -73 -58, -82 -14 .4`,
  );
  const cap = path(smooth([...skull, ...hairline]), {
    fill: beam([colour.root, colour.body, colour.root], -90, -130, 90, 0),
  });

  // A function, so that cropped hair neither draws this layer nor uses up random numbers for it.
  const behind = () =>
    path(smooth([...skull, [94, end * 0.5], [60, end * 0.8], [-60, end * 0.8], [-94, end * 0.5]]), {
      fill: shade(colour.root, 0.5),
    }) +
    [-1, 1]
      .map(side =>
        comb(
          fan(
            [dome(70, 30), [92, -10, 44], [100, end * 0.4, 52], [92, end * 0.78, 34], [80, end, 1]],
            [dome(30, 30), [50, -10, 50], [52, end * 0.4, 52], [46, end * 0.78, 36], [30, end + 8, 1]],
            5,
            chance,
            12,
          ).map(spine => mirror(spine, side)),
          { near: 0.66, shine: 0.25 },
        ),
      )
      .join('');

  const sides = (fringe === 'none' ? [] : [-1, 1]).map(side => {
    // Multiplying by `side` cancels the later mirroring: for -18 the left guide starts at 18 and
    // is flipped to -18, so both sides spring from the same parting.
    const [outer, inner] = sideGuides(fringe, (partings[fringe] ?? 0) * side, end);
    return comb(fan(outer, inner, 6, chance).map(spine => mirror(spine, side)));
  });

  // Long hair also falls over the shoulders.
  const falling =
    length === 'long' || length === 'shoulder'
      ? [-1, 1]
          .map(side =>
            comb(
              fan(
                [dome(88, 34), [93, 10, 36], [101, 90, 40], [96, end * 0.72, 30], [82, end * 0.95, 1]],
                [dome(80, 30), [84, 10, 30], [88, 90, 34], [82, end * 0.66, 24], [66, end * 0.84, 1]],
                3,
                chance,
                10,
              ).map(spine => mirror(spine, side)),
              { near: 0.9 },
            ),
          )
          .join('')
      : '';

  // `back` is evaluated before the fringe in `front`, which fixes the order of their random draws.
  // In front, the cap lies lowest and the fringe covers the roots of the side locks.
  return {
    back: (extra ? extras[extra](comb, colour, chance) : '') + (length === 'cropped' ? '' : behind()),
    front: group(
      {},
      fringe === 'none' ? stubble(colour) : cap,
      falling,
      ...sides,
      over[fringe]?.(comb, chance, colour),
    ),
  };
}

const extras = {
  // Its lower edge, -160 + 38 = -122, reaches below the top of the skull at -141, so no gap shows
  // between bun and head.
  bun: (comb: Comb, colour: HairColour) =>
    path(circle(0, -160, 44, 38), { fill: lamp([colour.glow, colour.body, colour.root], -14, -178, 64) }) +
    comb([way('-38 -160 6, -10 -186 20, 28 -178 18, 40 -152 4'), way('-36 -146 4, 0 -160 18, 38 -158 3')]),
  tail: (comb: Comb, _: HairColour, chance: Chance) =>
    comb(
      fan(
        way('30 -120 26, 110 -134 42, 146 -30 50, 132 70 34, 112 150 2'),
        way('20 -126 20, 92 -150 38, 126 -56 44, 150 40 30, 150 110 2'),
        4,
        chance,
        8,
      ),
      { near: 0.85 },
    ),
};
