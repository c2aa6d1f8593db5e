/*
 * Paints from back to front: a sky gradient, a round glow, stars, the person, and last the motes,
 * which therefore lie over the figure. Stars and motes take their seed from the person and their
 * colour from the hour's sun.
 */
import { mix, shade } from './colour';
import type { Person } from './face';
import { person } from './face';
import { box } from './path';
import type { Hour } from './scene';
import { hours, motes, stars } from './scene';
import { lamp, linear, path, place, svg } from './svg';

/** A portrait three wide and four high: the person before the light of an hour. */
export function portrait(who: Person, { hour = hours.midnight }: { hour?: Hour } = {}): string {
  const frame = { width: 600, height: 800 };
  // The cast promises three colours; a shorter sky would pass undefined on to `mix`.
  const [top, middle, low] = hour.sky as [string, string, string];
  return svg(
    600,
    800,
    path(box(0, 0, 600, 800), { fill: linear([mix(top, middle, 0.5), middle, mix(middle, hour.land, 0.6)]) }),
    path(box(0, 0, 600, 800), {
      fill: lamp([mix(low, hour.haze, 0.5), mix(middle, low, 0.5), shade(middle, 0.15)], 300, 300, 420),
      opacity: 0.75,
    }),
    stars(frame, { seed: who.seed, count: 40, colour: hour.sun }),
    place(person(who), { x: 300, y: 336, scale: 1.36 }),
    motes(frame, { seed: who.seed, count: 12, colour: hour.sun, from: 0.55 }),
  );
}
