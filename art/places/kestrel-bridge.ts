/*
 * Draws three scenes of a ride: the view from inside a car, a narrow market lane from above and a
 * bridge over water. Each scene turns progress values and `seconds` into one painted stack of
 * shapes, in which the order of the list decides what hides what. Small local helpers hold the
 * geometry that several shapes must share, such as the line of the bridge, so a change there moves
 * everything that rests on it. Nothing is remembered between calls.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawSky } from './kit/land';
import { arc, shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  fillPolygon,
  rect,
} from './kit/placeDrawing';
import { drawSkyline } from './kit/town';

const [INK, PLUM, GOLD, TEAL] = ['#1A0A20', '#4A1A40', '#FFC060', '#5AF0E8'];

/**
 * The 820 given here is also the foot of the skyline and the far edge of the road in the first
 * view, so these have to change together.
 */
const dusk = () => drawSky(['#2A1038', '#8A2E4A', '#F0703A', '#FFC070'], 820);

/**
 * The progress values picked out by name default to 0, which makes a call without arguments a
 * still picture. The bridge view also gathers the values it doesn't name itself and hands them on
 * to the bird.
 */
export const kestrelBridgePlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#16061E', inks: [INK, '#5A1A3E', '#D84A34', '#FFB45A', '#FFF0C8'], pull: 0.34 },
  views: {
    '': ({ drive = 0, go = 0, stop = 0, seconds = 0 } = {}) => {
      // Distance travelled, shared by the skyline, the lane marks and the street lamps so that
      // they move as one. It is 0 when either factor is 0, and the lamps are then left out: two
      // seconds at full `drive` give 3.
      const road = seconds * drive * 1.5;
      // Everything outside comes first, then the car's interior. The interior's large shape is
      // filled by the even-odd rule, so its inner outline stays open as the windscreen, and
      // whatever lies beyond that outline is covered. Traffic light and tram belong to the
      // standing scene and vanish once `drive` passes 0.04. The tram's x uses `go ** 1.5` for a
      // slow start and ends at 1190, past the right edge.
      return createPlaceDrawing(
        [
          dusk(),
          drive > 0 ? rect(0, 0, 1000, 900, '#140828', 0, { opacity: 0.6 * drive }) : '',
          markMovablePart(
            'driving drive city ride road street we car taxi',
            shiftAroundPoint(
              500,
              820,
              { size: 1 + 0.16 * drive + 0.05 * road },
              drawSkyline(820, 520, PLUM, { lit: GOLD, seed: 5, count: 12 }),
            ),
            { does: { drive: 'driv go rid mov rac speed cruis pass travel through start' } },
          ),
          fillArea('440 820,560 820,1000 1240,0 1240', '#3A1634'),
          drawRepeatedly(5, at => {
            // The index becomes fractional while driving, so each mark slides towards the viewer
            // and wraps from 5 back to 0 at the horizon. The jump isn't seen, because a mark that
            // near is already behind the dashboard.
            const i = road > 0 ? (at + road * 5) % 5 : at;
            // Squaring `i` imitates perspective: marks grow longer and lie further apart as they
            // come closer. Mark 0 reaches from y 830 to 850, mark 2 from 902 to 938.
            return fillArea(
              `${494 - i * 2} ${830 + i * i * 18},${506 + i * 2} ${830 + i * i * 18},${512 + i * 5} ${850 + i * i * 22},${488 - i * 5} ${850 + i * i * 22}`,
              GOLD,
            );
          }),
          drawRepeatedly(road > 0 ? 10 : 0, i => {
            // `i >> 1` gives two neighbouring indexes the same distance, so the ten lamps form
            // five pairs, spaced 0.2 apart. The remainder by 1 sends a pair that has passed the
            // viewer back to the horizon.
            const far = ((i >> 1) / 5 + road * 0.5) % 1;
            // Even and odd indexes go to the left and the right of the road. The squared distance
            // makes lamps speed up as they approach: at `far` 0.5 they stand 315 units from the
            // middle, with the foot at 925 and a height of 230.
            const [x, foot, high] = [
              500 + (i % 2 ? 1 : -1) * (90 + far ** 2 * 900),
              820 + far ** 2 * 420,
              40 + far ** 2 * 760,
            ];
            return (
              rect(x - high * 0.015, foot - high, high * 0.03, high, INK) +
              fill(circle(x, foot - high, high * 0.06), '#FFF0C8') +
              drawShine(x, foot - high, high * 0.3, GOLD, 0.6)
            );
          }),
          drive > 0.04
            ? ''
            : markMovablePart(
                'trafficlight traffic light',
                drawStandingThing('trafficlight', 800, 760, 260) +
                  (stop > 0 ? drawShine(800, 556, 130 * stop, '#5AF07A', 0.9) : ''),
                {
                  does: { stop: 'turn chang go blink flash light' },
                },
              ),
          markMovablePart(
            'tram bus train hero',
            drive > 0.04 ? '' : drawStandingThing('tram', 190 + 1000 * go ** 1.5, 850, 190, { colour: '#F2A83A' }),
            {
              does: { go: 'driv go com pass mov leav roll cross start' },
            },
          ),
          fill('M0 0H1000V1778H0ZM96 190C220 140 780 140 904 190L968 900C700 940 300 940 32 900Z', INK, {
            fillRule: 'evenodd',
          }),
          rect(400, 176, 200, 74, '#3A1A36', 20),
          rect(412, 186, 176, 54, GOLD, 14),
          fill('M0 930C300 980 700 980 1000 930V1240H0Z', '#34142E'),
          fill(circle(250, 1110, 190), '#1A0818'),
          fill(circle(250, 1110, 150), '#34142E'),
          drawLine('M100 1110H400M250 1110V1260', '#1A0818', 34),
          rect(560, 1000, 280, 110, '#160814', 14),
          drawRepeatedly(4, i => fill(circle(610 + i * 60, 1050, 19), i % 2 ? GOLD : TEAL)),
          [
            [-90, 400],
            [620, 470],
          ]
            .map(
              ([x, w]) =>
                rect(x!, 1250, w!, 640, '#5A2236', 60) +
                rect(x! + 90, 1130, w! - 180, 150, '#5A2236', 50) +
                drawRepeatedly(3, i => rect(x! + 60 + i * 100, 1310, 8, 480, '#3E1628')),
            )
            .join(''),
          rect(370, 1440, 230, 190, '#2A6A74', 12),
          rect(370, 1440, 230, 50, '#4AA8AC', 12),
          rect(440, 1500, 90, 70, TEAL, 8),
        ],
        {
          dark: [drawEdgeShadow('foot', 460, 0.45), drawEdgeShadow('top', 180, 0.4)],
          light: [drawShine(500, 800, 460, GOLD, 0.4), drawShine(485, 1530, 330, TEAL, 0.8)],
        },
      );
    },
    market: ({ go = 0, swing = 0, seconds = 0 } = {}) => {
      // An awning of six stripes, 360 units wide, with a scalloped edge towards the lane: its
      // right edge for stalls on the left, its left edge for the others. The scallops have a
      // vertical radius of `high / 12`, so six of them fill the height exactly; at a height of 300
      // they are 50 tall each.
      const stall = (x: number, y: number, high: number, cloth: string, i: number) =>
        rect(x - 14, y + 20, 388, high, INK, 0, { opacity: 0.5 }) +
        drawRepeatedly(6, k => rect(x + k * 60, y, 60, high, k % 2 ? '#FFF0C8' : cloth)) +
        drawRepeatedly(6, k =>
          fill(circle(x < 300 ? x + 360 : x, y + (high * (k + 0.5)) / 6, 22, high / 12), k % 2 ? '#FFF0C8' : cloth),
        ) +
        (i % 2 ? '' : rect(x, y + high * 0.47, 360, 12, INK, 0, { opacity: 0.25 }));
      // The awnings leave the lane open from about x 332 to 668, and the car spans 352 to 648, so
      // widening either makes them overlap. Full `go` moves the car up by 1150, which takes its
      // tail from y 1050 to above the top edge. The `40 * arc(go * 4)` push is limited to `go`
      // below 0.25, where its argument stays between 0 and 1. The stall rows mix numbers with a
      // colour, so their values need the casts.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#4A1A38'),
          drawManyRandomly(60, 4, ({ between }) =>
            rect(between(310, 640), between(0, 1760), between(40, 90), between(26, 46), '#5A2444', 8),
          ),
          fillArea('380 470,620 470,700 -40,300 -40', '#F2A84A'),
          markMovablePart(
            'car taxi hero',
            shiftAroundPoint(
              500,
              740,
              {
                y: -1150 * go ** 1.6 + 40 * arc(go * 4) * (go < 0.25 ? 1 : 0),
                turn: 1.4 * Math.sin(seconds * 16) * arc(go),
              },
              [
                rect(352, 430, 296, 620, INK, 90) +
                  rect(362, 436, 276, 604, '#D8402E', 84) +
                  fill('M392 640C420 590 580 590 608 640L590 710H410Z', '#1E2A4A') +
                  rect(404, 716, 192, 170, '#E8583A', 20) +
                  fill('M410 892H590L606 956C560 980 440 980 394 956Z', '#1E2A4A') +
                  rect(470, 900, 60, 50, TEAL, 8) +
                  [386, 558].map(x => rect(x, 444, 56, 30, '#FFF6D0', 14)).join('') +
                  [386, 558].map(x => rect(x, 1012, 56, 22, '#FF8A6A', 10)).join('') +
                  drawLine('M470 480V570M530 480V570', '#B82E22', 8),
              ].join(''),
            ),
            { does: { go: 'driv go mov rac speed leav start pass rush squeez' } },
          ),
          [
            [-50, 40, 300, '#C83A4A'],
            [-50, 380, 330, '#3A8A8A'],
            [-50, 750, 300, '#E8A23A'],
            [-50, 1090, 340, '#7A4AA0'],
            [-50, 1470, 340, '#C83A4A'],
            [690, -90, 320, '#3A7AA8'],
            [690, 270, 340, '#E8A23A'],
            [690, 650, 300, '#C83A4A'],
            [690, 990, 330, '#3A8A8A'],
            [690, 1360, 400, '#E8583A'],
          ]
            .map(([x, y, high, cloth], i) => stall(x as number, y as number, high as number, cloth as string, i))
            .join(''),
          place(rect(-44, -22, 88, 44, '#D8402E', 16) + rect(-34, -14, 68, 28, '#BEE4F0', 10), {
            x: 420,
            y: 1240,
            turn: 24,
          }),
          place(rect(-44, -22, 88, 44, '#D8402E', 16) + rect(-34, -14, 68, 28, '#BEE4F0', 10), {
            x: 590,
            y: 1340,
            turn: -40,
          }),
          markMovablePart(
            'orange fruit',
            drawManyRandomly(13, 7, ({ between }) =>
              fill(circle(between(370, 640), between(1120, 1700), 24), '#FF9A3A'),
            ),
          ),
          markMovablePart(
            'lantern light lamp',
            [250, 1160, 1560]
              .map(
                (y, k) =>
                  drawLine(`M-20 ${y - 60}Q500 ${y + 70} 1020 ${y - 30}`, INK, 6) +
                  drawRepeatedly(5, i => {
                    const x = 100 + i * 200;
                    // Follows the sag of the cord closely enough for the lanterns to look threaded
                    // on it. On the row at 250, the lantern at x 100 is centred near y 222 and the
                    // middle one at 258.
                    const at = y - 44 + Math.sin((x / 1000) * Math.PI) * 52;
                    // The pivot lies 50 units above the centre, just over the lantern's rim, so it
                    // swings as if hung up. Adding `i + k` to the phase keeps neighbours and rows
                    // from swinging in unison.
                    return shiftAroundPoint(
                      x,
                      at - 50,
                      { turn: 16 * swing * Math.sin(seconds * 4 + i + k) },
                      fill(circle(x, at, 46), (i + k) % 2 ? GOLD : '#FF7A4A') + fill(circle(x, at, 15), '#FFF6D0'),
                    );
                  }),
              )
              .join(''),
            { keeps: { swing: 'swing sway mov danc flicker shak wav blink glow' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 300, 0.35)],
          light: [drawShine(500, 250, 330, GOLD, 0.5), drawShine(500, 925, 90, TEAL, 0.7)],
        },
      );
    },
    // `seconds` is deliberately not picked out here: it stays in `now` with the bird's own values,
    // because `drawCreature` needs it for its movements.
    bridge: ({ taxi = 0, sail = 0, set = 0, ...now } = {}) => {
      // Both ends lie outside the picture to the left and right, so the ends of the deck are never
      // seen.
      const [from, to] = [
        [-140, 1560],
        [1140, 700],
      ] as const;
      // Turns a position along the bridge, 0 to 1, and a sideways offset into a point. The pair
      // 0.6, 0.8 has length 1, so `side` counts in drawing units; positive values lead to the
      // lower right. `along(0.42, 60)`, where the taxi waits, is about 434, 1247.
      const along = (t: number, side: number): [number, number] => [
        from[0] + (to[0] - from[0]) * t + side * 0.6,
        from[1] + (to[1] - from[1]) * t + side * 0.8,
      ];
      // A strip reaching `wide` to both sides of the line `side`. The corners go round the
      // outline; in another order the shape would cross itself.
      const deck = (side: number, wide: number, colour: string) =>
        fillPolygon(
          [along(0, side - wide), along(1, side - wide), along(1, side + wide), along(0, side + wide)],
          colour,
        );
      // The faint copy of the deck, moved down by 190, is the bridge's shadow and comes after the
      // ferry so that it falls on it. The lamps at 158 sit on the dark rim between the strips of
      // 146 and 170. The taxi ends at 1.02 along the bridge, beyond the right edge. The sunset
      // sheet is last because it has to darken everything before it.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#D84A34'),
          drawManyRandomly(60, 5, ({ between }) => {
            const [x, y, long] = [between(-60, 980), between(0, 1760), between(50, 190)];
            // Two relative curves, out and back, form a thin lens that closes at its starting
            // point.
            return fill(`M${x} ${y}q${long / 2} -11 ${long} 0q${-long / 2} 11 ${-long} 0Z`, '#F2783A');
          }),
          drawManyRandomly(40, 8, ({ between }, i) => {
            // Rows 22 units apart of random width, each centred on x 300 beneath the glow there,
            // build up the reflection on the water.
            const [y, long] = [60 + i * 22, between(40, 170)];
            return fill(`M${300 - long} ${y}q${long} -13 ${long * 2} 0q${-long} 13 ${-long * 2} 0Z`, GOLD);
          }),
          markMovablePart(
            'ferry boat ship',
            shiftAroundPoint(
              740,
              1600,
              { x: -860 * sail, y: -160 * sail },
              place(
                fill('M-120 0C-60 -44 60 -44 130 0C60 44 -60 44 -120 0Z', '#FFF0C8') + rect(-50, -18, 90, 36, PLUM, 6),
                { x: 740, y: 1600, turn: 12 },
              ) + drawLine('M580 1560Q450 1510 260 1520M580 1580Q450 1600 270 1650', '#FFD09A', 7),
            ),
            { does: { sail: 'sail go mov pass leav cross travel float driv com' } },
          ),
          `<g transform="translate(40 190)" opacity=".4">${deck(0, 150, '#5A1A3E')}</g>`,
          deck(0, 170, INK) + deck(0, 146, '#5A2444') + deck(0, 110, '#3E1634'),
          drawRepeatedly(13, i =>
            fillPolygon([along(i / 13, -4), along(i / 13 + 0.04, -4), along(i / 13 + 0.04, 4), along(i / 13, 4)], GOLD),
          ),
          [-158, 158]
            .map(side =>
              drawRepeatedly(15, i => fill(circle(...along((i + 0.5) / 15, side), 13), i % 2 ? '#FF5A4A' : '#FFE8B0')),
            )
            .join(''),
          markMovablePart(
            'taxi car cab',
            place(rect(-50, -26, 100, 52, '#F2A83A', 18) + rect(-20, -20, 44, 40, '#2A1A3E', 8), {
              x: along(0.42 + 0.6 * taxi, 60)[0],
              y: along(0.42 + 0.6 * taxi, 60)[1],
              turn: -37,
            }),
            { does: { taxi: 'driv go cross mov pass rac speed leav rid com' } },
          ),
          drawRepeatedly(12, i => {
            const [x, y] = along(0.1 + i * 0.075, -160);
            // Hangers rise straight from the far edge of the deck. Their upper ends sit 8 units
            // lower for every 100 further left, roughly following the slope of the broad cable
            // painted over them.
            return drawLine(`M${x} ${y}L${x} ${460 + (1000 - x) * 0.08}`, INK, 5);
          }),
          fill('M-20 510C300 630 700 490 1020 340V450C700 600 300 740 -20 620Z', INK),
          drawLine('M-20 530C300 650 700 510 1020 364', '#7A2E4A', 12),
          drawCreature('seagull', 300, 606, 290, now, { names: 'bird gull dove pigeon hero' }),
          markMovablePart(
            'sunset sun dusk evening',
            set > 0 ? rect(0, 0, 1000, 1778, '#2A0A34', 0, { opacity: 0.5 * set }) : '',
            {
              does: { set: 'set sunset go down' },
            },
          ),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.35)], light: [drawShine(300, 320, 400, GOLD, 0.45)] },
      );
    },
  },
};
