/*
 * Draws a poster of 1000 by 1667, back to front: dusk, hills and far rain, then a glowing drop
 * with the station clipped inside it, then near rain, ripples and a shade at the top. The station
 * has its floor at 0 and is built once when the module loads, then placed into the drop at y 836.
 * The picture takes no input, and both layers of rain draw from generators with fixed seeds. Order
 * in the call is order on the sheet, so the near rain, painted after the drop, falls in front of
 * it.
 */
import { named } from '../../lib/named';
import { box, circle, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

/**
 * The names are matched to the colours by position, so an insertion must be made on both sides at
 * once. DEEP serves both ends of the sky and the shade at the top, which lets the two blend.
 */
const [DEEP, INDIGO, PALE, LAMP] = ['#0E1F3D', '#1E3F6E', '#BFD8E0', '#FFD98A'];
/**
 * One outline serves for the blurred glow, the lit body, the clip around the station and the rim,
 * so these stay in step when it changes. It is symmetrical about x 500 and ends at y 970. The
 * white gleams and the bands of the platform have numbers of their own and must be moved by hand.
 */
const DROP =
  'M500 150C520 260 600 370 680 470C770 580 800 660 790 740C776 880 650 970 500 970C350 970 224 880 210 740C200 660 230 580 320 470C400 370 480 260 500 150Z';

/**
 * The fill may be a plain colour or the result of beam or lamp, as the sky and the drop show.
 */
const flat = (d: string, fill: string) => path(d, { fill });

/** A platform with a roof, a clock and a bench, 560 wide; its floor is at 0. */
const station = group(
  {},
  flat('M-300 0H300V26H-300ZM-300 44H300V56H-300Z', '#5A3A2E'),
  flat('M-320 26H320V46H-320Z', '#F2B84A'),
  flat('M-190 -210H-172V0H-190ZM172 -210H190V0H172ZM-10 -210H6V-176H-10Z', '#3A2A2E'),
  flat('M-286 -196C-200 -206 -120 -262 0 -270C120 -262 200 -206 286 -196L276 -176H-276Z', '#23345A'),
  [-200, -140, -80, -20, 40, 100, 160]
    .map(x =>
      path(`M${x + 20} -${196 + 62 * (1 - Math.abs(x + 20) / 300)}L${x * 1.15 + 22} -178`, {
        stroke: '#5A78A8',
        strokeWidth: 5,
      }),
    )
    .join(''),
  path(circle(-2, -146, 32), { fill: '#FFFDF2', stroke: '#3A2A2E', strokeWidth: 7 }),
  path('M-2 -146V-168M-2 -146L14 -138', { stroke: '#3A2A2E', strokeWidth: 5, strokeLinecap: 'round' }),
  flat('M-150 -44H-60V-32H-150ZM-140 -32h9V0h-9ZM-78 -32h9V0h-9Z', '#7A4A2E'),
  // What was left behind: an umbrella, a hat, a box.
  flat('M-136 -44V-74H-98V-44Z', '#D8402E'),
  path('M-117 -74V-44M-136 -60H-98', { stroke: '#FFE9B0', strokeWidth: 5 }),
  flat('M-86 -44C-86 -62 -62 -62 -62 -44L-54 -42H-92Z', '#23345A'),
  // The one who waits, cap in hand, and the child.
  flat('M64 0V-70C60 -104 74 -116 92 -116C110 -116 124 -104 120 -70V0H96L92 -50L88 0Z', '#1B2A4A'),
  flat(circle(92, -134, 17), '#F2D2B0'),
  flat('M74 -136C74 -158 110 -158 110 -136L118 -132H74Z', '#1B2A4A'),
  flat('M146 0V-46C146 -70 184 -70 184 -46V0Z', '#F2C21A'),
  flat(circle(165, -74, 13), '#F2D2B0'),
  flat('M148 -72C146 -96 184 -96 182 -72L188 -66H142Z', '#F2C21A'),
  path('M116 -70L148 -44', { stroke: '#1B2A4A', strokeWidth: 11, strokeLinecap: 'round' }),
);

/**
 * The range from..to holds for the upper ends of the streaks, not for the lower ones: with a limit
 * of 1400 a streak 420 long may end near 1820, below the sheet. Starting x from -20 to 1020 keeps
 * the side edges from looking bare.
 */
const rain = (from: number, to: number, count: number, seed: number, look: { fill: string; opacity: number }) => {
  // Each call makes its own generator, so a change in the count of one layer leaves the other
  // layer as it was.
  const random = chance(seed);
  let lines = '';
  for (let i = 0; i < count; i++) {
    // The order of the draws is part of the picture: x, y and length here, then the thickness
    // below. One more draw, or two exchanged, would move the streaks that follow.
    const [x, y, long] = [random.between(-20, 1020), random.between(from, to), random.between(120, 420)];
    // The third number of each point is the thickness, 0 at both ends, so a streak tapers. For x
    // 500, y 100 and length 200 the points are 500,100, then 494,220 and 490,300: one straight
    // line leaning left, thickest at 60 percent of its length.
    lines += stroke([
      [x, y, 0],
      [x - long * 0.03, y + long * 0.6, random.between(2, 5)],
      [x - long * 0.05, y + long, 0],
    ]);
  }
  // All streaks go into one path, so the opacity applies to them as a whole and two that cross do
  // not add up to a brighter spot.
  return path(lines, look);
};

/** A print after the manner of old ones: the whole station hangs in one drop of rain. */
export const amayadori = () =>
  svg(
    1000,
    1667,
    flat('M0 0H1000V1667H0Z', beam([DEEP, INDIGO, '#3E6E96', '#24507A', DEEP], 0, 0, 0, 1667)),
    flat(
      'M0 1250C120 1200 200 1190 300 1220C420 1160 560 1150 660 1210C780 1170 900 1180 1000 1230V1667H0Z',
      '#16325A',
    ),
    flat('M0 1340C160 1290 280 1300 420 1330C600 1280 800 1290 1000 1350V1667H0Z', '#0F2648'),
    named('rain', rain(-300, 1500, 190, 3, { fill: PALE, opacity: 0.55 })),
    path(DROP, { fill: LAMP, blur: 46, opacity: 0.5 }),
    flat(DROP, lamp(['#FFF6D0', '#FFDE92', '#F2AE62', '#B8686A', '#4A4A86'], 500, 690, 440)),
    group(
      { clip: DROP },
      named('station house building', place(station, { x: 500, y: 836, scale: 0.93 })),
      flat('M180 890H820V990H180Z', '#2A3A66'),
      flat(box(180, 906, 640, 9) + box(180, 938, 640, 9), '#FFE2A0'),
      path('M490 140C470 300 330 420 262 560C210 680 220 800 300 890', {
        fill: 'none',
        stroke: '#FFFFFF',
        strokeWidth: 30,
        opacity: 0.35,
      }),
    ),
    path(DROP, { fill: 'none', stroke: '#FFF6DA', strokeWidth: 9 }),
    path('M300 560C262 620 246 690 254 752', {
      fill: 'none',
      stroke: '#FFFFFF',
      strokeWidth: 17,
      strokeLinecap: 'round',
    }),
    path(circle(264, 800, 9), { fill: '#FFFFFF' }),
    named('rain', rain(0, 1400, 34, 8, { fill: '#FFFFFF', opacity: 0.8 })),
    // Where the last ones have fallen.
    [
      [500, 1440, 250],
      [180, 1530, 120],
      [850, 1560, 140],
    ]
      .map(([x, y, r]) =>
        [1, 0.66, 0.34]
          .map(part =>
            path(circle(x!, y!, r! * part, r! * part * 0.2), {
              fill: 'none',
              stroke: PALE,
              strokeWidth: 5,
              opacity: 0.7,
            }),
          )
          .join(''),
      )
      .join(''),
    path('M0 0H1000V1667H0Z', { fill: beam([stop(0, DEEP, 0.3), stop(0.2, DEEP, 0)], 0, 0, 0, 1667) }),
  );
