/*
 * Draws a pea pod adrift among stars above a planet, as one SVG string. Every pea is the same body
 * with a different face laid on it, and the pod is assembled lying flat about its own origin:
 * stalk, shell, hollow, peas, then the front lip that covers their lower parts. quietBetween tilts
 * the finished pod and paints it last.
 */
import { named } from '../../lib/named';
import { circle, points, smooth, spark, stroke, way } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

export const [SPACE, POD, DEEP, EDGE, PEA, LIGHT, INK, WHITE] = [
  '#4A2F9A',
  '#3FA34A',
  '#14532E',
  '#8ADB5A',
  '#B4E04A',
  '#DDF58A',
  '#14331E',
  '#FFFDF4',
];

export const line = { fill: 'none', stroke: INK, strokeWidth: 7, strokeLinecap: 'round' };
/**
 * Centred on 0 0 with radius 88; a face must be drawn to those measures, and goes on last so that
 * the shine cannot cover it.
 */
export const pea = (face: string) =>
  path(circle(0, 0, 88), { fill: PEA }) +
  path('M-62 -20C-56 -50 -34 -66 -10 -68C-30 -54 -46 -38 -62 -20Z', { fill: LIGHT }) +
  face;
/**
 * One string placed four times. The pod is later turned by -62, so a pea's own turn of 62 leaves
 * it upright and 78 leaves it leaning by 16.
 */
export const asleep = pea(
  path('M-44 -4Q-28 12 -12 -4M12 -4Q28 12 44 -4M-10 32Q0 40 10 32', line) +
    path(`${circle(-50, 22, 12, 8)}${circle(50, 22, 12, 8)}`, { fill: '#F2A05A', opacity: 0.7 }),
);
/** Ninety years too soon. */
const awake = pea(
  path(`${circle(-28, -8, 25)}${circle(28, -8, 25)}`, { fill: WHITE }) +
    path(`${circle(-20, -16, 12)}${circle(36, -16, 12)}`, { fill: INK }) +
    path('M-12 40Q2 48 16 38', line) +
    path('M-46 -48Q-30 -56 -16 -50M16 -52Q32 -60 48 -50', line),
);

/** A pod with everybody in it, along a line of 900. */
const pod = group(
  {},
  path(stroke(way('-440 0 26, -520 -10 20, -580 -50 18, -600 -110 14')), { fill: POD }),
  path(
    'M-450 -10C-500 -70 -480 -110 -420 -120C-430 -80 -410 -50 -380 -40ZM-450 10C-510 50 -500 100 -440 120C-440 80 -410 50 -380 40Z',
    { fill: EDGE },
  ),
  path(
    smooth(
      points('-460 0 .3, -320 -130, -100 -172, 120 -168, 330 -120, 490 0 .3, 330 120, 120 168, -100 172, -320 130'),
    ),
    { fill: POD },
  ),
  path(
    smooth(points('-420 0 .3, -300 -92, -100 -124, 120 -122, 310 -86, 450 0 .3, 310 86, 120 122, -100 124, -300 92')),
    { fill: DEEP },
  ),
  [-300, -154, 154, 296]
    .map((x, i) => place(asleep, { x, scale: [0.76, 0.92, 0.92, 0.72][i], turn: [78, 62, 70, 54][i] }))
    .join(''),
  place(awake, { x: 0, y: -12, turn: 66, scale: 1.1 }),
  path(
    smooth(points('-460 0 .3, -320 130, -100 172, 120 168, 330 120, 490 0 .3, 320 96, 120 122, -100 126, -310 98')),
    { fill: EDGE },
  ),
);

/** Nine thousand asleep, and one who isn't. */
export const quietBetween = () => {
  const stars = Array.from({ length: 46 }, (_, i) => {
    // Wrapped multiples, the same on each call: i = 2 gives 509.8 181.4. Stars that fall low are
    // covered by the planet, whose top is at 1080.
    const [x, y] = [(i * 754.9) % 1000, (i * 740.7) % 1300];
    // Each sixth star, from i = 0, is a spark, which makes 8 of 46; the others are dots of radius
    // 3, 5 or 7.
    return i % 6 ? circle(x, y, 3 + (i % 3) * 2) : spark(x, y, 22);
  });
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: SPACE }),
    path(stars.join(''), { fill: WHITE }),
    // Where they are going.
    path(circle(760, 1800, 720), { fill: '#F08A7A' }),
    path(
      'M110 1500C360 1400 800 1440 1100 1360V1440C800 1520 400 1480 90 1580ZM60 1640C400 1560 800 1600 1100 1520V1560C800 1640 400 1620 50 1690Z',
      { fill: '#D9606A' },
    ),
    named('pod pea ship', place(pod, { x: 500, y: 570, turn: -62, scale: 0.98 })),
  );
};
