import { clamp, smoothstep } from '../../../art/lib/light';
import type { ActName } from './acts';
import type { Posture } from './postures';

/** Position of a person who jumps, dives or falls, in thousandths of their height. */
interface Flight {
  up: number;
  aside?: number;
  turned?: number;
  /** Without a pose, the person has the one of the action. */
  pose?: Posture;
  /** The water hides what is below its surface. */
  isInWater?: boolean;
  /** Progress of the drops that fly up, from 0 to 1. */
  splash?: number;
}

const [ANGLE_OF_FLIP, ANGLE_OF_DIVE] = [140, 50];
const BELOW_WATER = -1200;
const SWIMMING = -560;

const hop = (part: number): Flight => {
  const rise = clamp((((part * 4) % 1) - 0.2) / 0.7);
  return rise % 1 ? { up: 250 * Math.sin(rise * Math.PI) - 150 } : { pose: 'ease', up: 0 };
};

/** By the progress of a video, from 0 to 1. */
const flights: Partial<Record<ActName, (part: number) => Flight>> = {
  leap: hop,
  splash: hop,
  plunge(part) {
    if (part > 0.5) {
      const out = smoothstep(0.55, 0.68, part);
      const bob = 24 * Math.sin(part * 40);
      return { pose: 'up', up: BELOW_WATER + (SWIMMING - BELOW_WATER + bob) * out, aside: 210, isInWater: true };
    }
    const down = clamp(part / 0.42);
    const up = 640 + 340 * down - 2300 * down ** 2.4;
    const splash = clamp((part - 0.3) / 0.2);
    return { up, aside: 270 * down - 120, turned: ANGLE_OF_DIVE * (down - 0.7), isInWater: true, splash };
  },
  somersault(part) {
    const rise = clamp((((part * 2) % 1) - 0.2) / 0.55);
    if (!(rise % 1)) return { pose: 'ease', up: 0 };
    return { up: 420 * Math.sin(rise * Math.PI), turned: ANGLE_OF_FLIP - 360 * rise };
  },
  fallOff(part) {
    const high = 1 - clamp(part / 0.3) ** 2;
    const bounce = 70 * Math.sin(clamp((part - 0.3) / 0.12) * Math.PI);
    return { up: 330 * high + bounce - 50, aside: 260 * high, turned: 40 * high - 14 };
  },
  slip: part => ({ up: -60, turned: 34 * (1 - clamp(part / 0.2)) }),
  fall: part => ({ up: 760 - 420 * part, turned: 14 * Math.sin(part * 12) }),
  drop: part => ({ up: 200 + 50 * Math.sin(part * 9), turned: 12 * Math.sin(part * 12) }),
};

export const flightAt = (name: ActName, part: number | undefined) =>
  part === undefined ? undefined : flights[name]?.(part);

const drawSplash = (part: number) =>
  Array.from({ length: 19 }, (_, i) => {
    const high = (200 + 70 * ((i * 7) % 5)) * Math.sin(part * Math.PI);
    const aside = (i - 9) * (6 + 26 * part);
    return `<ellipse cx="${210 + aside}" cy="${-high}" rx="${24 - (i % 3) * 5}" ry="${44 - (i % 2) * 16}" fill="#F2FBFF"/>`;
  }).join('');

export const placeInFlight = (
  figure: string,
  size: number,
  { up, aside = 0, turned = 0, isInWater, splash }: Flight,
) => {
  const placed = `<g transform="translate(${aside} ${up < 0 ? -up * size : -up}) rotate(${turned} -60 -360)">${figure}</g>`;
  return isInWater
    ? `<clipPath id="water"><path d="M-2000 -3000H2000V10H-2000Z"/></clipPath><g clip-path="url(#water)">${placed}${splash ? drawSplash(splash) : ''}</g>`
    : placed;
};
