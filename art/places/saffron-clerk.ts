/*
 * Draws a market square with numbered camels and a balance, a road past a jar of worms, a desert
 * camp seen through a tent, and a mountain pass under a great dial. The views take no amounts and
 * mark no movable parts, so here everything rests on fixed coordinates and paint order. Each one
 * hands a back-to-front list of shapes to createPlaceDrawing, along with dark and light overlays.
 * Small helpers, some shared and some local to one view, build the shapes that repeat.
 */
import { shade } from '../lib/colour';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCrescentMoon, drawSky, drawSnowflakes, drawStars, drawSunOrMoonDisc } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * Used by both the helpers and the views. INK also starts the ink list below and the separate list
 * that the road view supplies.
 */
const [INK, WINE, SAFFRON, SAND, BLUE, CREAM] = ['#2A1428', '#A83A34', '#F2A52A', '#F6D29A', '#2E7A96', '#FFF2D0'];

/**
 * x is the left edge, not the centre, and foot is the ground line. The opening takes the middle 68
 * percent of the width and comes to a point at 88 percent of the height. The tile count follows
 * the width, one per 26 units, so a width of 146 gives 5; narrower than 26 gives none. Tiles are
 * painted last and may overlap the tip.
 */
const arch = (x: number, foot: number, w: number, h: number, wall: string, dark: string) =>
  rect(x, foot - h, w, h, wall) +
  fill(
    `M${x + w * 0.16} ${foot}V${foot - h * 0.52}C${x + w * 0.16} ${foot - h * 0.74} ${x + w * 0.4} ${foot - h * 0.76} ${x + w * 0.5} ${foot - h * 0.88}C${x + w * 0.6} ${foot - h * 0.76} ${x + w * 0.84} ${foot - h * 0.74} ${x + w * 0.84} ${foot - h * 0.52}V${foot}Z`,
    dark,
  ) +
  drawRepeatedly(Math.floor(w / 26), i => rect(x + 6 + i * 26, foot - h + 8, 14, 14, i % 2 ? BLUE : CREAM));
/**
 * Here x is the centre and everything scales with r, with the tip 2.4r above foot: for foot 330
 * and r 84 that is about y 128. The second fill is the shaded right side and reuses the right-hand
 * curve of the first, so a change to that outline has to be made in both paths or the shading will
 * stick out.
 */
const dome = (x: number, foot: number, r: number, colour: string) =>
  rect(x - r * 0.86, foot - r * 0.7, r * 1.72, r * 0.72, SAND) +
  drawRepeatedly(7, i => rect(x - r * 0.8 + i * r * 0.24, foot - r * 0.6, r * 0.12, r * 0.3, BLUE)) +
  fill(
    `M${x - r} ${foot - r * 0.7}C${x - r * 1.1} ${foot - r * 1.6} ${x - r * 0.3} ${foot - r * 1.9} ${x} ${foot - r * 2.4}C${x + r * 0.3} ${foot - r * 1.9} ${x + r * 1.1} ${foot - r * 1.6} ${x + r} ${foot - r * 0.7}Z`,
    colour,
  ) +
  fill(
    `M${x + r * 0.1} ${foot - r * 0.7}C${x + r * 0.5} ${foot - r * 1.5} ${x + r * 0.2} ${foot - r * 2} ${x} ${foot - r * 2.4}C${x + r * 0.3} ${foot - r * 1.9} ${x + r * 1.1} ${foot - r * 1.6} ${x + r} ${foot - r * 0.7}Z`,
    shade(colour, 0.25),
  );

/**
 * The manner applies to the views together, though a view may pass its own inks, as the road does.
 */
export const saffronClerkPlaces: StoryPlaces = {
  manner: {
    screen: 'weave',
    size: 7,
    angle: 0,
    rough: 0.5,
    shadow: '#3A1430',
    inks: [INK, '#A83A3A', '#F09A34', '#F8D49A', '#FFFBEA'],
    pull: 0.2,
    stray: 0.3,
  },
  views: {
    '': () => {
      // Drawn with its feet at y 0 and the body upwards, so placing it at a ground line and
      // scaling by u keeps it standing there. The index picks the blanket from a list of four, and
      // the 4 in the remainder must equal that list's length. Index 9, the tenth camel, also gets
      // a dark band with a pair of eyes over its blanket.
      const camel = (x: number, foot: number, u: number, i: number) =>
        place(
          [-112, -70, 74, 116].map(dx => rect(dx, -130, 21, 130, '#A8683E')).join('') +
            fill(
              'M-150 -120C-170 -190 -140 -210 -100 -220C-80 -300 -30 -300 -12 -226C20 -310 80 -300 96 -220C130 -214 150 -190 146 -120Z',
              '#D8985A',
            ) +
            drawLine('M126 -170C190 -130 190 -230 200 -290', '#D8985A', 36) +
            fill('M176 -320C190 -350 270 -340 284 -306C288 -280 240 -276 190 -280Z', '#D8985A') +
            fill(circle(226, -318, 6), INK) +
            drawLine('M-146 -170Q-176 -150 -170 -100', '#A8683E', 9) +
            rect(-76, -236, 130, 116, [WINE, BLUE, SAFFRON, '#5E8A5A'][i % 4]!, 16) +
            [0, 1, 2].map(k => fill(`M${-66 + k * 38} -150l19 -34l19 34Z`, CREAM)).join('') +
            (i === 9
              ? rect(-62, -214, 102, 36, INK, 12) +
                [-34, 10].map(dx => fill(circle(dx, -196, 10), '#FFFFFF') + fill(circle(dx + 3, -196, 5), INK)).join('')
              : ''),
          { x, y: foot, scale: u },
        );
      // The arches abut because their step equals their width of 146, and they hide the feet of
      // the domes. The balance is posed by hand: the beam drops 60 from right to left, and the
      // pans hang 190 below their ends, at 1270 and 1210. Tilting it differently means moving
      // beam, cords and pans by matching amounts.
      return createPlaceDrawing(
        [
          drawSky(['#E8785A', '#F8B87A', CREAM], 700),
          dome(190, 330, 84, BLUE) + dome(820, 330, 84, BLUE),
          drawSunOrMoonDisc(500, 250, 90, '#FFF6D8'),
          drawRepeatedly(7, i => arch(i * 146 - 12, 400, 146, 110, WINE, '#5A1E2A')),
          rect(0, 396, 1000, 1390, '#F2C88A'),
          drawRepeatedly(
            3,
            r =>
              rect(0, 404 + r * 250, 1000, 12, WINE) +
              drawRepeatedly(25, i => fill(`M${i * 42} ${430 + r * 250}l21 -15l21 15l-21 15Z`, i % 2 ? BLUE : SAFFRON)),
          ),
          drawRepeatedly(10, i => {
            // The first five go in the upper row and the rest in the lower one.
            const r = i < 5 ? 0 : 1;
            // The row step of 250 is the same as for the patterned bands above, so camels and
            // bands stay aligned. Index 7 lands at x 482, foot 880.
            const [x, foot] = [90 + (i % 5) * 196, 630 + r * 250];
            // The number disc comes after its camel and sits 190 above the feet. At scale 0.52 the
            // humps stay below 156, and the disc's lower edge is at 165, so the two never touch.
            // Index 9 shows a question mark in a different colour instead of a number.
            return (
              camel(x, foot, 0.52, i) +
              fill(circle(x + 2, foot - 190, 25), CREAM) +
              writing(i < 9 ? `${i + 1}` : '?', x + 2, foot - 190, 28, i < 9 ? INK : WINE, 6.5)
            );
          }),
          rect(488, 1010, 24, 440, '#8A5A2E') +
            rect(400, 1440, 200, 34, '#8A5A2E', 10) +
            fill(circle(500, 1010, 26), SAFFRON),
          drawLine('M270 1080L730 1020', '#8A5A2E', 17),
          drawLine('M270 1080L190 1270M270 1080L350 1270M730 1020L650 1210M730 1020L810 1210', '#8A5A2E', 6),
          fill('M170 1270H370Q350 1340 270 1340Q190 1340 170 1270Z', SAFFRON) +
            fill('M200 1270Q270 1180 340 1270Z', WINE),
          fill('M630 1210H830Q810 1280 730 1280Q650 1280 630 1210Z', SAFFRON) + rect(700, 1166, 60, 46, '#8A949A', 6),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.35)] },
      );
    },
    // Passes its own inks, so this picture does not use the list in the manner.
    road: () => {
      // The body is one thick line from y 700, inside the jar's mouth, up to top, bending sideways
      // by lean. The stripes sit at 0.8 of the lean to stay near the bent part, at 70, 116 and 162
      // below the top. Both eyes lie to the right of the body's centre line, whichever way it
      // leans.
      const worm = (x: number, top: number, lean: number) =>
        drawLine(`M${x} 700C${x} 640 ${x + lean} 620 ${x + lean} ${top}`, CREAM, 64) +
        [0, 1, 2].map(i => drawLine(`M${x + lean * 0.8 - 30} ${top + 70 + i * 46}h60`, '#E8C89A', 7)).join('') +
        fill(circle(x + lean + 2, top - 4, 10) + circle(x + lean + 24, top - 4, 10), INK);
      // The order of the jar is what puts the worms inside it: wall, dark mouth, worms, then a
      // strip of front wall along the near half of the rim. That strip hides where the worms
      // start; painted earlier, it would leave them standing in front of the jar. The arc must
      // keep its final flag at 0, since 1 would follow the far rim instead. The glow shares the
      // sun's centre at 670, 400.
      return createPlaceDrawing(
        [
          drawSky(['#F2842A', '#F8B43A', '#FFE29A'], 640),
          drawSunOrMoonDisc(670, 400, 230, '#D8342E'),
          drawManyRandomly(10, 3, ({ between }, i) =>
            fill(circle(420 + i * 60, 590 - between(0, 34), between(34, 60)), '#FFD88A'),
          ),
          drawRepeatedly(6, i => drawPlacedThing('horse', 470 + i * 84, 596 - (i % 2) * 10, 84, { colour: INK })),
          fill('M-20 640C160 560 330 570 480 600C640 570 840 560 1020 590V1800H-20Z', WINE),
          fill('M480 600C600 660 560 760 420 860L1020 1000V590C840 560 640 570 480 600Z', '#7A2440'),
          fill(
            'M1020 820C760 840 700 940 820 1030S980 1240 560 1400S300 1640 380 1800H760C700 1640 1020 1480 1020 1300Z',
            BLUE,
          ),
          drawLine(
            'M930 900q-60 16 -70 60M900 1090q40 40 30 110M820 1320q-90 60 -170 90M600 1500q-60 60 -60 130',
            '#8AD0D8',
            9,
          ),
          fill('M136 700H404V1800H136Z', '#E8A83A') + fill('M136 700H210V1800H136Z', '#B86A24'),
          [960, 1260, 1560].map(y => rect(122, y, 296, 40, '#8A4A1E', 20)).join(''),
          fill(circle(270, 700, 134, 44), '#5A2A14'),
          worm(196, 480, -30) + worm(330, 530, 40) + worm(262, 400, 14),
          fill('M136 700A134 44 0 0 0 404 700V760H136Z', '#E8A83A') +
            drawLine('M136 700A134 44 0 0 0 404 700', '#FFD88A', 13),
        ],
        {
          inks: [INK, '#A82A3E', '#F08A2E', '#FFD07A', '#FFFBEA'],
          dark: [drawEdgeShadow('foot', 360, 0.35)],
          light: [drawShine(670, 400, 420, '#FFE2A0', 0.35)],
        },
      );
    },
    // The tent sides are painted over the sky, dunes and fire, leaving an opening that widens
    // downwards, so anything meant to be outside has to come before them. The stripes mirror each
    // other around x 500: their matching x values add up to 1000, as 380 and 620 do. The open book
    // follows, and its text lines grow 9 units longer on the outer side per row to keep up with
    // the slanting page edge. The side and foot shadows come last in the list and so fall on the
    // tent and book too.
    camp: () =>
      createPlaceDrawing(
        [
          drawSky(['#1E1440', '#4A2A6A', '#C86A6A'], 620),
          drawStars(90, 480, CREAM),
          drawCrescentMoon(660, 200, 74, CREAM),
          fill('M-20 590C200 470 380 520 560 570C720 480 900 500 1020 560V1800H-20Z', '#7A4058'),
          drawRepeatedly(5, i =>
            drawPlacedThing('camel', 380 + i * 76, 550 - (i % 2) * 6, 62 - i * 3, { colour: '#2A1230' }),
          ),
          fill('M-20 700C300 630 700 700 1020 650V1800H-20Z', '#A8604E'),
          drawPlacedThing('campfire', 500, 760, 300),
          fill('M-20 -20H470C420 330 330 640 40 1250L-20 1300Z', WINE),
          fill('M1020 -20H520C570 330 680 640 960 1250L1020 1300Z', '#7A2436'),
          [0, 1, 2]
            .map(i =>
              drawLine(
                `M${380 - i * 130} -20C${340 - i * 130} 330 ${250 - i * 110} 560 ${60 - i * 90} 960`,
                SAFFRON,
                16,
              ),
            )
            .join(''),
          [0, 1, 2]
            .map(i =>
              drawLine(
                `M${620 + i * 130} -20C${660 + i * 130} 330 ${750 + i * 110} 560 ${940 + i * 90} 960`,
                '#C87A2A',
                16,
              ),
            )
            .join(''),
          fill('M-20 1240C300 1160 700 1160 1020 1240V1800H-20Z', '#3A1C3E'),
          fillArea('260 1250,500 1270,740 1250,800 1460,500 1490,200 1460', CREAM) +
            drawLine('M500 1270V1490', SAND, 8),
          drawRepeatedly(6, i =>
            drawLine(
              `M${290 - i * 9} ${1290 + i * 26}L480 ${1304 + i * 27}M520 ${1304 + i * 27}L${710 + i * 9} ${1290 + i * 26}`,
              '#A8785E',
              5,
            ),
          ),
          drawEdgeShadow('left', 240, 0.4),
          drawEdgeShadow('right', 240, 0.4),
          drawEdgeShadow('foot', 620, 0.5),
        ],
        {
          dark: [drawEdgeShadow('top', 160, 0.3)],
          light: [drawShine(500, 640, 330, '#FFB04A', 0.8)],
        },
      ),
    pass: () => {
      // Every x is 500 plus or minus a multiple of way, so 1 and -1 give exact mirror images. For
      // way 1 the path runs from 440 to 650 at the bottom, swings through x 500 near y 1090 and
      // ends between 736 and 762 at y 712. Drawn together in one colour, the two merge below and
      // fork near the middle. A new point must keep the same form, or the sides will no longer
      // match.
      const track = (way: number) =>
        fill(
          `M${500 - way * 60} 1790C${500 - way * 40} 1500 ${500 + way * 30} 1260 500 1090C${500 + way * 20} 960 ${500 + way * 190} 880 ${500 + way * 236} 712H${500 + way * 262}C${500 + way * 240} 900 ${500 + way * 120} 1010 ${500 + way * 96} 1110C${500 + way * 60} 1290 ${500 + way * 130} 1500 ${500 + way * 150} 1790Z`,
          '#B08AB8',
        );
      // The dial parts share the centre 500, 420, which also appears in each rotate, so moving the
      // dial means changing all of them. The 36 ticks at 10 degrees close the circle, and every
      // third is longer, which makes 12 long ones. The valley floor at y 700 lies just under the
      // dial's lowest point, 420 + 272 = 692, so the mountains frame it without cutting into it.
      // The camels stand at 292 and 708, equally far from the middle, and the snow is painted
      // last, over everything in the list.
      return createPlaceDrawing(
        [
          drawSky(['#3A2460', '#A84E78', '#F2905A', '#FFD07A'], 760),
          drawStars(60, 300, CREAM),
          fill(circle(500, 420, 272), '#FFE6A0') + fill(circle(500, 420, 246), SAFFRON),
          drawRepeatedly(
            36,
            i => `<g transform="rotate(${i * 10} 500 420)">${rect(497, 152, 6, i % 3 ? 16 : 26, '#A8541E')}</g>`,
          ),
          drawLine(circle(500, 420, 190) + circle(500, 368, 118) + circle(500, 470, 74), '#D87A22', 7),
          `<g transform="rotate(-38 500 420)">${fill('M240 420L500 404L760 420L500 436Z', '#8A3A24')}</g>`,
          fill(circle(500, 420, 17), CREAM),
          fill('M-20 420L150 560L250 640L420 700H580L760 630L860 530L1020 380V1800H-20Z', '#5A3A78'),
          fill('M-20 420L150 560L250 640L420 700L300 730L160 660L60 640L-20 560Z', '#FFD8BC') +
            fill('M1020 380L860 530L760 630L580 700L720 724L850 640L930 620L1020 520Z', '#E8A8B0'),
          fill('M-20 760C200 690 380 700 500 690C640 700 820 690 1020 750V1800H-20Z', '#E8D2E2'),
          track(-1) + track(1),
          drawPlacedThing('camel', 292, 716, 300, { colour: INK, flip: true }) +
            drawPlacedThing('camel', 708, 716, 300, { colour: INK }),
          fill('M-20 1130C120 1160 180 1300 150 1420C240 1520 230 1660 300 1790H-20Z', '#3A2458') +
            fill('M-20 1130C120 1160 180 1300 150 1420C90 1330 40 1230 -20 1220Z', '#FFE6DC'),
          fill('M1020 1060C900 1130 850 1250 880 1380C790 1500 800 1640 740 1790H1020Z', '#2E1C4A') +
            fill('M1020 1060C900 1130 850 1250 880 1380C930 1280 970 1180 1020 1150Z', '#D8B8D8'),
          drawSnowflakes(110, '#FFFFFF', { size: 13 }),
        ],
        { dark: [drawEdgeShadow('foot', 420, 0.35)], light: [drawShine(500, 420, 300, '#FFE2A0', 0.3)] },
      );
    },
  },
};
