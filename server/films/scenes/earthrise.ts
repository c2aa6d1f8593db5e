/*
 * Hides the Earth already painted in the picture of the room under a disc of night, then stamps
 * another that climbs from behind the sill. Places are shares of the picture, turned into pixels
 * through the view, so both follow the camera's shift and zoom. The shape is handed in, so the
 * caller makes it beforehand.
 */
import type { Shape } from '../../drawing/puppets';
import type { Layer } from '../lens';
import type { Look } from './angle';
import { shaped } from './pieces';
import { stamp } from './stamp';

/** Earth, as it comes up behind the window of a spaceship. */

export const isEarthrise = (setting: string) => /\bearthrise\b/.test(setting);

const earth =
  '<circle cx="50" cy="50" r="46" fill="#3A7AD0" stroke="#A8D4FF" stroke-width="3"/><g stroke="none"><path d="M22 26C34 12 54 14 50 28C46 40 34 36 30 48C26 60 12 52 8 42C8 34 16 30 22 26ZM58 42C72 32 92 38 95 50C94 66 80 80 68 88C58 80 62 66 54 60C48 54 50 46 58 42ZM30 66C40 66 44 80 38 90C26 86 22 74 30 66Z" fill="#58B060"/><path d="M14 62Q34 52 52 64T88 62M26 20Q46 30 70 20" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" fill="none" opacity="0.8"/><path d="M50 4A46 46 0 0 1 50 96A60 60 0 0 0 50 4Z" fill="#0C1030" opacity="0.35"/></g>';
export const earthShape = () => shaped(1, 1, earth, [0.5, 0.5], false);

/** Where the window is in the picture of the room, and where Earth is drawn there already, by parts of the picture. */
const [SILL, ACROSS, FIRST, LAST] = [0.478, 0.64, 0.5, 0.36];
const [LARGE, DRAWN] = [0.27, { y: 0.447, radius: 0.113 }];
const NIGHT = [12, 16, 48];

export function earthIn(frame: Layer, shape: Shape, view: Look & { unit: number; from: number; part: number }): void {
  const { data, width, height } = frame;
  // The shift since `view.from` is a share of the height, so it is turned into a share of the
  // width.
  const across = ((view.x - view.from) * view.unit * height) / width;
  const downAt = (row: number) => height * (0.5 + (row - view.row + view.y * view.unit) * view.zoom);
  const x = width * (0.5 + (ACROSS - 0.5 - across) * view.zoom);
  const lowest = Math.round(downAt(SILL));
  const [y, radius] = [downAt(DRAWN.y), DRAWN.radius * height * view.zoom];
  // Night goes first, or the old Earth would show beside the new one. It ends at the sill, so the
  // room below keeps its pixels.
  for (let row = Math.max(0, Math.floor(y - radius)); row < Math.min(height, lowest); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column < Math.min(width, x + radius); column++)
      if (Math.hypot(column - x, row - y) < radius)
        for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++) data[at] = NIGHT[c]!;
  const size = (LARGE * height * view.zoom) / shape.height;
  // The middle starts at 0.5, below the sill at 0.478, is at 0.43 half way and ends at 0.36.
  stamp(frame, shape, {
    x,
    y: downAt(FIRST + (LAST - FIRST) * view.part),
    wide: size,
    high: size,
    turn: 0,
    isMirrored: false,
    seen: 1,
    lowest,
  });
}
