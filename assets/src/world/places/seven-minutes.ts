/*
 * Draws a castle bedroom by day and by night, and an eclipse above the castle itself. The two
 * bedroom views share one function and differ by a flag that picks the wall colours, the sky in
 * the window and the stars, so the furniture cannot drift apart between them. The eclipse is
 * composed directly, with castle placing the building behind a hill and a wood.
 */
import { mix, shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { corner } from './kit/corner';
import { crescent, ground, hill, orb, sky, stars, wood } from './kit/land';
import { pane } from './kit/rooms';
import { area, fill, gloom, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry } from './kit/town';

const [NIGHT, LILAC, SUN, CREAM] = ['#2E3A86', '#8A8AD0', '#FFC84A', '#FFF6DA'];

/**
 * The triples are offset, height and width, and each offset is the sum of the widths before it, so
 * the parts touch and the whole is 760u wide. Change a width and the later offsets must follow.
 * Even entries become towers with pointed roofs, odd ones lower walls with five battlements.
 * Windows number one per full 50 of width: 110 gives 2 and 230 gives 4. Roofs dip 1 below the wall
 * top to close the seam.
 */
const castle = (x: number, foot: number, u: number, wall: string, top: string, lit: string) =>
  [
    [0, 300, 110],
    [110, 190, 230],
    [340, 400, 120],
    [460, 220, 200],
    [660, 330, 100],
  ]
    .map(
      ([dx, h, w], i) =>
        rect(x + dx! * u, foot - h! * u, w! * u, h! * u + 20, i % 2 ? shade(wall, 0.1) : wall) +
        (i % 2
          ? times(5, k => rect(x + (dx! + (k * w!) / 5) * u, foot - (h! + 24) * u, (w! / 9) * u, 26 * u, wall))
          : fill(
              `M${x + (dx! - 14) * u} ${foot - h! * u + 1}L${x + (dx! + w! / 2) * u} ${foot - (h! + 170) * u}L${x + (dx! + w! + 14) * u} ${foot - h! * u + 1}Z`,
              top,
            )) +
        times(Math.floor(w! / 50), k =>
          rect(x + (dx! + 20 + k * 50) * u, foot - (h! - 60) * u, 20 * u, 44 * u, lit, 10 * u),
        ),
    )
    .join('');

/** One castle, one bed, and seven minutes in which both are awake. */
function chamber(isNight: boolean) {
  const [wall, side, floor] = isNight ? ['#3E4A98', '#323C82', '#4A3E7A'] : ['#FAD88E', '#F0BE74', '#D8985E'];
  const room = corner({ x: 690, foot: 690, high: 690, eye: 440, turn: 18, far: 1700, left: wall, right: side, floor });
  // Sun and moon share the point 220, -400, which is the middle of the window's width: it starts
  // at 90 and is 260 wide. Heights here are negative upwards from the floor line.
  const view = isNight
    ? rect(0, -700, 600, 700, '#26307A') + crescent(220, -400, 70, CREAM)
    : rect(0, -700, 600, 700, '#A8DCF2') + orb(220, -400, 66, SUN);
  // Thirteen rays at steps of 15 degrees fan over the upper half of the dial, from -90 to 90. The
  // first seven, up to and including the upright one, are gold and the other six lilac, to match
  // the dial's two halves.
  const rays = times(
    13,
    i =>
      `<g transform="rotate(${i * 15 - 90} -340 -250)">${fill('M-362 -466L-340 -560L-318 -466Z', i < 7 ? SUN : LILAC)}</g>`,
  );
  const fallen = times(6, i => {
    // Pairs of i share a column and the remainder picks the row, giving three columns of two: i =
    // 3 lands at 310, 910. Patches are 170 by 130 on steps of 190 and 150, so strips of 20 stay
    // dark between them.
    const [a, b] = [120 + Math.floor(i / 2) * 190, 760 + (i % 2) * 150];
    return area(
      `${a} ${b},${a + 170} ${b},${a + 210} ${b + 130},${a + 40} ${b + 130}`,
      mix(floor, isNight ? '#C8D2FF' : '#FFFBE0', 0.45),
    );
  });
  // Walls come first, then the light on the floor, then the bed, so that the bed covers the
  // patches it stands on. The two halves meet exactly, since 110 + 230 = 340. The last argument of
  // the pillows, 100, equals the height of the bed blocks and sets them on top. The posts are
  // drawn last to stand in front.
  return (
    room.drawing(
      times(isNight ? 27 : 0, i => fill(circle(-30 - (i % 9) * 84, -620 + Math.floor(i / 9) * 190, 6), LILAC)) +
        rays +
        fill(circle(-340, -250, 200), SUN) +
        fill('M-340 -450C-230 -450 -140 -360 -140 -250C-140 -140 -230 -50 -340 -50Z', '#26307A') +
        fill(
          'M-340 -420C-246 -420 -170 -344 -170 -250C-170 -156 -246 -80 -340 -80C-270 -150 -270 -350 -340 -420Z',
          '#E2E6FA',
        ) +
        rect(-344, -450, 8, 400, '#C88A3E') +
        pane(90, -580, 260, 440, '#A8DCF2', { frame: CREAM, shape: 'arch', bars: [2, 3], view }),
    ) +
    room.lying(fallen) +
    room.block(110, 0, 230, 560, 100, NIGHT) +
    room.block(340, 0, 230, 560, 100, SUN) +
    room.block(130, 20, 180, 110, 34, '#D8DCF4', 100) +
    room.block(370, 20, 180, 110, 34, CREAM, 100) +
    [88, 568].map(a => room.block(a, 555, 22, 22, 210, '#C88A3E')).join('')
  );
}

/**
 * The eclipse is a pale disc of radius 150 under a dark one of 126, which leaves a ring of 24. Its
 * 16 rays at 22.5 degrees close the full circle.
 */
export const sevenMinutes: Places = {
  manner: {
    screen: 'dots',
    size: 6,
    angle: 30,
    rough: 0.3,
    shadow: '#1E1A4E',
    inks: ['#1E1A4E', '#6A5AA8', '#F0A06A', '#FFDC8A', '#FFFDF0'],
    pull: 0.14,
  },
  views: {
    // One castle, one bed, and one toothbrush glass. By day it is hers.
    '': () =>
      plate([chamber(false)], {
        dark: [gloom('foot', 640, 0.4), gloom('left', 260, 0.25)],
        light: [shaft('760 160,960 100,560 1300,80 1250', '#FFFBE0', 0.65, 0.05)],
      }),
    // By night it is his, and he bumps his head on the bedpost.
    night: () =>
      plate([chamber(true)], {
        dark: [gloom('foot', 640, 0.5), gloom('top', 260, 0.4), gloom('left', 330, 0.5)],
        light: [shaft('760 160,960 100,560 1300,80 1250', '#D8E2FF', 0.45, 0.02)],
      }),
    // The sun goes out at noon, and nobody else does.
    dusk: () =>
      plate(
        [
          sky(['#241A56', '#7A4A8A', '#F0907A', '#FFD898'], 900),
          stars(70, 520, CREAM),
          fill(circle(260, 360, 150), '#FFE9A8'),
          times(
            16,
            i => `<g transform="rotate(${i * 22.5} 260 360)">${fill('M250 196L260 130L270 196Z', '#FFE9A8')}</g>`,
          ),
          fill(circle(260, 360, 126), '#1A1440'),
          castle(330, 920, 0.86, '#6A4E96', '#E8788A', SUN),
          hill(940, 60, '#4A3A7A', { seed: 4 }),
          wood('poplar', 1040, 230, '#2E2A62', { count: 9 }),
          ground(1150, ['#8A6AA8', '#3A2E6E']),
          masonry(-10, 1150, 1020, 640, '#7A62A8', { high: 66, wide: 160 }),
          times(7, i => rect(i * 160 - 30, 1060, 96, 100, '#7A62A8') + rect(i * 160 - 30, 1050, 96, 17, '#A890CC')),
          thing('telescope', 820, 1070, 230),
          // Hers and his. Nobody has ever seen both at once.
          fill('M130 1230H450V1660L290 1590L130 1660Z', SUN) +
            fill('M550 1230H870V1660L710 1590L550 1660Z', '#241A56') +
            rect(110, 1210, 360, 30, CREAM, 12) +
            rect(530, 1210, 360, 30, CREAM, 12) +
            times(
              12,
              i => `<g transform="rotate(${i * 30} 290 1400)">${fill('M276 1316L290 1272L304 1316Z', '#F2703A')}</g>`,
            ) +
            fill(circle(290, 1400, 72), '#F2703A') +
            crescent(700, 1400, 90, CREAM),
        ],
        { dark: [gloom('foot', 460, 0.45)], light: [shine(260, 360, 380, '#FFE9B0', 0.7)] },
      ),
  },
};
