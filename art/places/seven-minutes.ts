/*
 * Draws a bedchamber split between moon and sun, by day and by night, and a terrace at dusk where
 * a dark disc slides off the sun. The two room views share `chamber` and differ in its flag and in
 * their shadows and lights. Only the dusk view reads movement progress; it also places the
 * `castle`. Shapes are listed from back to front, since later ones cover earlier ones.
 */
import { shade } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle, sparkPath } from '../lib/path';
import type { StoryPlaces } from './kit';
import { drawClouds, drawCrescentMoon, drawGround, drawHill, drawSky, drawStars, drawTreeRow } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';
import { drawMasonry } from './kit/town';

const [LILAC, SUN, CREAM] = ['#8A8AD0', '#FFC84A', '#FFF6DA'];

/**
 * Each row of the table is an offset, a height and a width. A part must start where the one before
 * ends (110 + 230 = 340), or a gap opens in the castle. Even rows become towers with pointed
 * roofs, odd rows become walls with five battlements. Walls run 20 below `foot` and roofs overlap
 * them by 1, which hides the joins. The window count comes from the width: 230 gives four, 110
 * gives two.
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
          ? drawRepeatedly(5, k => rect(x + (dx! + (k * w!) / 5) * u, foot - (h! + 24) * u, (w! / 9) * u, 26 * u, wall))
          : fill(
              `M${x + (dx! - 14) * u} ${foot - h! * u + 1}L${x + (dx! + w! / 2) * u} ${foot - (h! + 170) * u}L${x + (dx! + w! + 14) * u} ${foot - h! * u + 1}Z`,
              top,
            )) +
        drawRepeatedly(Math.floor(w! / 50), k =>
          rect(x + (dx! + 20 + k * 50) * u, foot - (h! - 60) * u, 20 * u, 44 * u, lit, 10 * u),
        ),
    )
    .join('');

/**
 * The bed and the big disc stay the same in both states, with the moon on the left and the sun on
 * the right. The flag changes the room's colours, the view from the windows, and the side where
 * the crown and the shoe lie. The crown's places, 366 and 634, mirror each other about the middle
 * line at x 500.
 */
function chamber(isNight: boolean) {
  const [wall, stripe, floor] = isNight ? ['#232C72', '#283380', '#1C1F56'] : ['#F8CE82', '#FAD796', '#D89258'];

  const outside = isNight
    ? rect(0, 0, 1000, 800, '#0E1648') + drawStars(60, 640, CREAM, 7)
    : rect(0, 0, 1000, 800, '#A8E0F4') + drawClouds(6, 200, 560, '#FFFFFF', { size: 70, seed: 4 });
  // The extra 15 degrees keeps every ray off the vertical line where the two halves meet. The rays
  // start 250 from the centre, just clear of the disc's radius of 236.
  const rays = drawRepeatedly(
    12,
    i =>
      `<g transform="rotate(${i * 30 + 15} 500 400)">${fill('M470 150L500 66L530 150Z', i < 6 ? LILAC : '#FFB02A')}</g>`,
  );
  // The two half discs have the same end points and differ only in the arc's sweep flag, which
  // decides left or right. The headboard follows the disc and covers its lower part. Nine fringe
  // pieces of 95.6 fill the 860 between x 70 and 930, so their number and width go together.
  return (
    rect(0, 0, 1000, 1100, wall) +
    drawRepeatedly(9, i => rect(i * 124, 0, 62, 1100, stripe)) +
    rect(0, 900, 1000, 880, floor) +
    [30, 790]
      .map(x => drawWindow(x, 170, 180, 480, '#0E1648', { frame: CREAM, shape: 'arch', bars: [2, 3], view: outside }))
      .join('') +
    rays +
    fill(circle(500, 400, 236), '#C8843A') +
    fill('M500 182A218 218 0 0 0 500 618Z', '#E4E8FF') +
    fill(circle(400, 330, 30) + circle(370, 460, 40) + circle(450, 520, 20), '#BCC4EE') +
    fill('M500 182A218 218 0 0 1 500 618Z', SUN) +
    fill('M190 800V560Q500 640 810 560V800Z', '#A8642E') +
    fill('M190 590V560Q500 640 810 560V590Q500 670 190 590Z', '#E8A85A') +
    [190, 810].map(x => rect(x - 18, 470, 36, 400, '#C8843A', 8) + fill(circle(x, 460, 32), SUN)).join('') +
    fill('M250 760C220 650 260 630 370 640C470 630 500 660 480 760Z', '#D8DEFA') +
    fill('M520 760C500 660 530 630 630 640C740 630 780 650 750 760Z', CREAM) +
    fill('M230 730H500V1330H70Z', '#3446A8') +
    fill('M500 730H770L930 1330H500Z', SUN) +
    fill('M230 730H770L790 806H210Z', '#FFFFFF') +
    drawManyRandomly(11, 5, ({ between }) =>
      fill(sparkPath(between(180, 440), between(860, 1290), between(16, 34), 0.16), '#C8D2FF'),
    ) +
    drawManyRandomly(11, 8, ({ between }) =>
      fill(circle(between(560, 820), between(860, 1290), between(8, 17)), '#FFF0A8'),
    ) +
    drawPlacedThing('crown', isNight ? 366 : 634, 700, 120, {
      colour: isNight ? '#8A9CF2' : SUN,
      turn: isNight ? -8 : 8,
    }) +
    rect(70, 1326, 430, 260, '#26348A') +
    rect(500, 1326, 430, 260, '#E29A32') +
    drawRepeatedly(9, i => rect(70 + i * 95.6, 1566, 95.6, 34, i % 2 ? CREAM : '#E8B45A', 10)) +
    [100, 840].map(x => rect(x, 1600, 60, 70, '#8A4A2A', 8)).join('') +
    drawPlacedThing('shoe', isNight ? 240 : 760, 1730, 90, { colour: isNight ? '#5A70DC' : '#E8603A', flip: isNight })
  );
}

export const sevenMinutesPlaces: StoryPlaces = {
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
    '': () =>
      createPlaceDrawing([chamber(false)], {
        dark: [drawEdgeShadow('foot', 420, 0.35)],
        light: [
          drawLightShaft('800 200,960 200,620 1780,160 1780', '#FFFBE0', 0.5, 0.03),
          drawShine(500, 400, 380, '#FFF2C0', 0.3),
        ],
      }),
    // The light falls from the left window here and from the right one by day, so the shaft's top
    // corners need to follow the windows if those move.
    night: () =>
      createPlaceDrawing([chamber(true)], {
        dark: [drawEdgeShadow('foot', 420, 0.5), drawEdgeShadow('top', 200, 0.4), drawEdgeShadow('right', 420, 0.5)],
        light: [
          drawLightShaft('40 200,200 200,760 1780,260 1780', '#C8D6FF', 0.5, 0.03),
          drawShine(400, 400, 380, '#DCE4FF', 0.35),
        ],
      }),
    // At `pass` 0 the dark disc, radius 126, covers the sun of 150 except for a rim of 24. It then
    // moves right and up, by 210 and 95 at `pass` 0.5, and fades over the stretch from 0.6 to 1. A
    // pale sheet strengthens with `pass`, to 0.22 at the end; being painted before the castle, it
    // brightens the sky but not the buildings. Sun, rays, disc and shine repeat the centre (260,
    // 360) and must move together.
    dusk: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#241A56', '#7A4A8A', '#F0907A', '#FFD898'], 900),
          drawStars(70, 520, CREAM),
          fill(circle(260, 360, 150), '#FFE9A8'),
          drawRepeatedly(
            16,
            i => `<g transform="rotate(${i * 22.5} 260 360)">${fill('M250 196L260 130L270 196Z', '#FFE9A8')}</g>`,
          ),
          markMovablePart('sun eclipse moon shadow hero', '', {
            does: { pass: 'end pass mov leav com back away over shin appear open go', spin: 'spin turn rotat' },
          }),
          transformAroundPoint(fill(circle(260, 360, 126), '#1A1440'), [260, 360], {
            x: 420 * (now.pass ?? 0),
            y: -190 * (now.pass ?? 0),
            opacity: 1 - progressOfMovementStage(now.pass ?? 0, 0.6, 1),
          }),
          now.pass ? rect(0, 0, 1000, 1778, '#FFE9A8', 0, { opacity: 0.22 * now.pass }) : '',
          castle(330, 920, 0.86, '#6A4E96', '#E8788A', SUN),
          drawHill(940, 60, '#4A3A7A', { seed: 4 }),
          drawTreeRow('poplar', 1040, 230, '#2E2A62', { count: 9 }),
          drawGround(1150, ['#8A6AA8', '#3A2E6E']),
          drawMasonry(-10, 1150, 1020, 640, '#7A62A8', { high: 66, wide: 160 }),
          drawRepeatedly(
            7,
            i => rect(i * 160 - 30, 1060, 96, 100, '#7A62A8') + rect(i * 160 - 30, 1050, 96, 17, '#A890CC'),
          ),
          drawPlacedThing('telescope', 820, 1070, 230),
          fill('M130 1230H450V1660L290 1590L130 1660Z', SUN) +
            fill('M550 1230H870V1660L710 1590L550 1660Z', '#241A56') +
            rect(110, 1210, 360, 30, CREAM, 12) +
            rect(530, 1210, 360, 30, CREAM, 12) +
            drawRepeatedly(
              12,
              i => `<g transform="rotate(${i * 30} 290 1400)">${fill('M276 1316L290 1272L304 1316Z', '#F2703A')}</g>`,
            ) +
            fill(circle(290, 1400, 72), '#F2703A') +
            drawCrescentMoon(700, 1400, 90, CREAM),
        ],
        { dark: [drawEdgeShadow('foot', 460, 0.45)], light: [drawShine(260, 360, 380, '#FFE9B0', 0.7)] },
      ),
  },
};
