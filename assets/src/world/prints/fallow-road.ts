/*
 * Draws the sole of a boot over a football pitch, with a toe looking through a hole and mud flying
 * outwards. Sole, studs and toe share one set of coordinates around 0, 0, and the whole boot is
 * then moved, turned and scaled in one step. Time moves the toe and nothing else; the mud comes
 * from a fixed seed inside the call and so stays put between frames.
 */
import { named } from '../../lib/named';
import { circle, points, smooth } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

const INK = '#08140E';
/**
 * Spread this first and put changes after it, as the studs do with strokeWidth 11: the later key
 * wins, so in the other order the width would go back to 15.
 */
const line = { stroke: INK, strokeWidth: 15, strokeLinejoin: 'round', strokeLinecap: 'round' };

/**
 * Used for the shadow, the body and the pale inner line. Since the outline lies around 0, 0,
 * scaling by 0.88 draws it in towards the middle: the top at -470 comes to about -414. Off centre,
 * the inner line would slip to one side.
 */
const sole = smooth(
  points(
    '-40 -470, 90 -462, 196 -392, 250 -270, 252 -130, 204 0, 150 110, 142 210, 160 310, 140 410, 64 464, -40 464, -122 410, -140 300, -136 190, -168 70, -216 -60, -240 -210, -216 -350, -140 -440',
  ),
);
/**
 * Centres in the coordinates of the sole, so they must follow any change of its outline. The upper
 * pair leaves the middle free for the hole with the toe. As constant pairs they give x and y as
 * plain numbers, with no need to assert that they exist.
 */
const studs = [
  [-168, -130],
  [186, -160],
  [-110, 0],
  [116, -20],
  [-76, 276],
  [82, 276],
  [2, 386],
] as const;

/**
 * Painted from below upwards: a shadow pushed right and down, the disc, its core, and a gleam at
 * the upper left. The shadow is a little larger than the disc and appears on the lower right.
 */
const stud = (x: number, y: number) =>
  path(circle(x + 7, y + 12, 40), { fill: INK, opacity: 0.5 }) +
  path(circle(x, y, 38), { fill: '#F2D23C', ...line, strokeWidth: 11 }) +
  path(circle(x, y, 17), { fill: '#C8902A' }) +
  path(circle(x - 12, y - 14, 7), { fill: '#FFFBD8' });

/** What has come through after thirty matches. */
const toe = (wiggle: number) =>
  group(
    {},
    path(smooth(points('-74 -330, -20 -372, 50 -366, 92 -318, 84 -250, 40 -206, -30 -204, -76 -250')), {
      fill: '#120A10',
      ...line,
    }),
    place(
      path('M-52 74C-66 10 -56 -60 0 -64C56 -60 66 10 52 74Z', {
        fill: beam(['#FFD0B0', '#E8986E'], 0, -60, 0, 80),
        ...line,
        strokeWidth: 11,
      }) +
        path('M-30 -16C-34 -60 34 -60 30 -16Q0 4 -30 -16Z', { fill: '#E8203E', stroke: INK, strokeWidth: 8 }) +
        path('M-16 -36Q-10 -46 2 -46', { fill: 'none', stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round' }),
      { x: 10, y: -286, turn: wiggle },
    ),
    // The leather that hangs on.
    path('M-78 -262C-50 -216 60 -206 88 -262C96 -196 50 -166 6 -168C-40 -168 -84 -200 -78 -262Z', {
      fill: '#2E4A3E',
      ...line,
      strokeWidth: 10,
    }),
  );

/** A boot from below, as the ball sees it; a toe looks out. */
export const fallowRoad = (time = 0.1) => {
  // Made anew in each call, so that drawing the next frame does not go on in the sequence and
  // scatter the mud elsewhere.
  const random = chance(9);
  // The toe swings up to 13 each way, twice per unit of time. The default time of 0.1 gives about
  // 12.4, so a still picture shows it well turned; time 0 would show it straight.
  const wiggle = Math.sin(time * Math.PI * 4) * 13;
  // The sock comes before the sole, the toe before the studs, and the mud last, in front of
  // everything. The mowed stripes are 145 high and 290 apart, so light and dark are equally wide.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp(['#8AF25A', '#2EB84A', '#0E7A3A', '#064A26'], 500, 620, 1300) }),
    path(Array.from({ length: 6 }, (_, i) => `M0 ${i * 290 - 40}h1000v145H0Z`).join(''), {
      fill: '#C8FF8A',
      opacity: 0.2,
    }),
    path(`${circle(500, 620, 450)}M0 620H1000`, { fill: 'none', stroke: '#F2FFE8', strokeWidth: 17 }),
    place(
      // The sock, and the leg that all of this hangs on.
      path('M-86 380C-110 520 -130 900 -150 1300H190C160 900 130 560 96 380Z', { fill: '#F2F6EA', ...line }) +
        [560, 700, 840]
          .map(y =>
            path(
              `M${-104 - (y - 500) * 0.09} ${y}Q10 ${y + 40} ${122 + (y - 500) * 0.1} ${y}v64Q10 ${y + 104} ${-110 - (y - 500) * 0.09} ${y + 64}Z`,
              { fill: '#E8302E' },
            ),
          )
          .join('') +
        path(sole, { fill: INK, transform: 'translate(22 30)', opacity: 0.4 }) +
        path(sole, { fill: beam(['#3E6454', '#16302A'], -180, -440, 160, 440), ...line, strokeWidth: 22 }) +
        path(sole, { fill: 'none', stroke: '#8AC0A0', strokeWidth: 5, transform: 'scale(0.88)' }) +
        path('M-70 116Q10 146 88 116M-66 160Q10 188 86 160M-68 204Q10 230 88 204', {
          fill: 'none',
          stroke: '#8AC0A0',
          strokeWidth: 8,
          strokeLinecap: 'round',
        }) +
        named('toe nail', place(toe(wiggle), { x: -8, y: 96, scale: 1.42 })) +
        studs.map(([x, y]) => stud(x, y)).join(''),
      { x: 500, y: 640, turn: 15, scale: 0.98 },
    ),
    // Mud, on its way.
    ...Array.from({ length: 30 }, (_, i) => {
      // Steps of 2.4 radians, about 137.5 degrees, keep splashes that follow one another from
      // lining up in spokes.
      const turn = i * 2.4;
      // At least 330 from the middle, which leaves the centre of the boot clear of mud.
      const far = random.between(330, 620);
      const size = random.between(7, 26);
      // Splash 1 at distance 400 lands near 205, 917. The factor 1.1 stretches the ring downwards
      // and upwards, as the sheet is higher than it is wide.
      const [x, y] = [500 + Math.cos(turn) * far, 620 + Math.sin(turn) * far * 1.1];
      // The blob is about 1 in radius, so the scale is its size on the sheet. Multiplying by 57
      // turns radians roughly into degrees, which is exact enough for a lump of mud.
      return place(
        path('M0 -1C0.7 -0.8 1 -0.2 0.8 0.4C0.5 1.1 -0.6 1 -0.9 0.3C-1 -0.4 -0.5 -1 0 -1Z', { fill: '#5A3A1E' }),
        { x, y, scale: size, turn: turn * 57 },
      );
    }),
  );
};
