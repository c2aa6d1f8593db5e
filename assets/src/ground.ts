import { hills, mist, mountains, stars } from './lib/scene';
import { svg } from './lib/svg';

/** Far hills at the foot of every page of the sister edition, on the page's own night. */
export function appBackground(): string {
  const frame = { width: 900, height: 600 };
  return svg(
    900,
    600,
    stars(frame, { seed: 8, count: 40, below: 0.7 }),
    mountains(frame, { seed: 14, y: 430, rise: 190, colour: '#2E1B6B', haze: '#4A2F96' }),
    mist(frame, { y: 430, colour: '#8C5FE0', opacity: 0.25 }),
    hills(frame, { seed: 5, y: 540, rise: 80, colour: '#1D1148' }),
  );
}
