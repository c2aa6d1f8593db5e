/*
 * Draws one planet before a dark sky with stars and a violet haze. Words in told choose its
 * colours, its surface and whether it has rings. The surface patches slide sideways and are cut to
 * the globe's outline, which makes the planet seem to turn. Painting order carries the depth: far
 * half of the rings, globe, surface, shade, then the near half of the rings.
 */
import { beam, lamp, stop } from '../../../../../art/lib/svg';
import { cut, disc, fill, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Land } from './kit';

const n = (value: number) => value.toFixed(1);

/** A planet in the dark, turning slowly; or ours, with its clouds. */
export function space(land: Land): string {
  const { told, wide, high, now, time } = land;
  const r = Math.min(wide, high) * 0.74;
  const isEarth = /\b(?:earth|our planet|blue planet)\b/.test(told);
  // Earth goes before the moon, so a wish that names both shows Earth.
  const isMoon = /\bmoon\b/.test(told) && !isEarth;
  // Rings come when asked for, and also by default for a planet that is not Earth, the moon or
  // Mars.
  const hasRings = /\b(?:rings?|saturn)\b/.test(told) || (!isEarth && !isMoon && !/\bmars\b/.test(told));
  const [light, middle, deep] = isEarth
    ? ['#7ACCF8', '#2A80D0', '#0E3A86']
    : isMoon
      ? ['#F4F2EA', '#BCBCC8', '#6A6A82']
      : /\bmars|\bred\b/.test(told)
        ? ['#FFB07A', '#D8643E', '#7A2A2E']
        : ['#FFE0A8', '#E89A6A', '#8A4A6E'];
  // Two half circles, because an SVG arc that ends where it starts draws nothing.
  const outline = `M${-r} 0a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
  const drift = now * 16;
  const surface = isEarth
    ? many(9, 5, ({ between }, i) => {
        // Patches run round a track 3 r long, from -1.5 r to 1.5 r, so the jump back happens
        // outside the globe. With r 300, patch 2 starts at 666 - 450 = 216; after 15 seconds it is
        // at 906 % 900 - 450 = -444, out of sight. The clouds use the same track at 1.7 times the
        // speed.
        const x = ((i * 0.37 * 3 * r + drift) % (3 * r)) - 1.5 * r;
        const y = between(-0.7, 0.7) * r;
        return fill(
          `M${n(x)} ${n(y)}q${n(r * 0.16)} ${n(-r * 0.2)} ${n(r * 0.34)} ${n(-r * 0.06)}q${n(r * 0.2)} ${n(r * 0.02)} ${n(r * 0.1)} ${n(r * 0.2)}q${n(-r * 0.06)} ${n(r * 0.22)} ${n(-r * 0.22)} ${n(r * 0.2)}q${n(-r * 0.26)} ${n(-r * 0.06)} ${n(-r * 0.22)} ${n(-r * 0.34)}Z`,
          i % 3 ? '#5AB46A' : '#C8B878',
        );
      }) +
      many(16, 8, ({ between }, i) =>
        disc(
          ((i * 0.29 * 3 * r + drift * 1.7) % (3 * r)) - 1.5 * r,
          between(-0.85, 0.85) * r,
          between(0.12, 0.3) * r,
          '#FFFFFF',
          between(0.02, 0.05) * r,
          { opacity: 0.85 },
        ),
      )
    : isMoon
      ? many(20, 6, ({ between }, i) => {
          const [x, y, s] = [
            ((i * 0.33 * 3 * r + drift * 0.4) % (3 * r)) - 1.5 * r,
            between(-0.85, 0.85) * r,
            between(0.05, 0.17) * r,
          ];
          // The lighter disc is smaller and moved down and right, which leaves a dark rim on the
          // side of the light, as in a hollow.
          return disc(x, y, s, '#9A9AAC') + disc(x + s * 0.14, y + s * 0.14, s * 0.82, '#C8C8D2');
        })
      : times(9, i =>
          rect(
            -r,
            mix(-1, 1, i / 9) * r + 8 * Math.sin(now * 0.5 + i),
            2 * r,
            r * (0.06 + 0.07 * (i % 3)),
            i % 2 ? light! : deep!,
            20,
            { opacity: 0.34 },
          ),
        );
  // Half an ellipse from left to right. The sweep flag 0 takes it through the bottom, in front of
  // the globe, and 1 over the top, behind it. Both halves need the same radii and tilt to meet at
  // the ends.
  const ring = (isNear: boolean) =>
    hasRings
      ? place(
          [1.75, 1.56, 1.4]
            .map(
              (s, i) =>
                `<path d="M${n(-r * s)} 0A${n(r * s)} ${n(r * s * 0.26)} 0 0 ${isNear ? 0 : 1} ${n(r * s)} 0" fill="none" stroke="${['#F8E0C0', '#C89A9A', '#FFE9C8'][i]}" stroke-width="${n(r * 0.1)}" opacity="0.85"/>`,
            )
            .join(''),
          { turn: -16 },
        )
      : '';
  // The outer ring with its stroke reaches 1.8 r, so the whole shrinks: 1.8 * 0.62 * 0.74 is about
  // 0.83 of the shorter half side, and the rings stay in the picture.
  const size = hasRings ? 0.62 : 1;
  // The last shade on the globe is clear up to 0.62 of its radius and centred up and left, so the
  // darkness gathers at the lower right.
  return (
    rect(-1700, -1700, 3400, 3400, beam(['#04061C', '#120E3A', '#04061C'], 0, -high, 0, high)) +
    starlight(260, high, { time, top: -high * 1.05, wide: wide * 1.1 }) +
    disc(
      wide * 0.5,
      -high * 0.4,
      wide * 0.9,
      lamp([stop(0, '#7A4AC8', 0.34), stop(1, '#7A4AC8', 0)], wide * 0.5, -high * 0.4, wide * 0.9),
    ) +
    place(
      shine(0, 0, r * 1.5, middle!, 0.55) +
        ring(false) +
        disc(0, 0, r, beam([light!, middle!, deep!], -r, -r, r, r)) +
        cut(outline, surface) +
        disc(
          0,
          0,
          r,
          lamp(
            [stop(0, '#02030E', 0), stop(0.62, '#02030E', 0), stop(1, '#02030E', 0.86)],
            -r * 0.34,
            -r * 0.3,
            r * 1.5,
          ),
        ) +
        ring(true),
      { y: high * 0.06, scale: size },
    )
  );
}
