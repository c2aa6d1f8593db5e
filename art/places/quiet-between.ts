/*
 * Draws two places aboard a ship, a corridor of sleeping pods under the empty key and a domed
 * garden called wood, and adds the airlock from its own module. The corridor hands flat drawings
 * and depth points to the helpers that drawCorridor returns, so its parts share one perspective;
 * the garden is laid out directly in picture coordinates. In both, amounts of 0 give the resting
 * scene, and the does maps link those amounts to word stems.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCorridor } from './kit/corridor';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawGrassBlades, drawSunOrMoonDisc } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillPolygon,
  rect,
} from './kit/placeDrawing';
import { drawAirlock, drawOuterSpace } from './quiet-between-airlock';

const [INK, GREEN, WHITE] = ['#0A0820', '#5AC88A', '#F4F0FF'];

export const quietBetweenPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#08061C', inks: [INK, '#382A86', '#8A6AD0', '#D8C8F4', '#FFFFFF'], pull: 0.2 },
  views: {
    '': ({ wake = 0, out = 0, come = 0, turn = 0, seconds = 0 } = {}) => {
      // Later steps repeat these measures as plain numbers: 400 is half the width, 3000 the
      // length, and 1180 is low plus high. Changing one here means changing the ceiling lights,
      // the end window and the floor strips too.
      const ward = drawCorridor({
        y: 430,
        half: 400,
        low: 620,
        high: 560,
        long: 3000,
        wall: '#9C8ED6',
        right: '#7E70C2',
        floor: '#4A3E94',
        roof: '#D8D0F4',
      });
      // Builds one wall of 24 pods. empty is the index of the pod without a sleeper; -1 matches no
      // pod, so that wall is full, and it also shifts the order of waking so the two walls do not
      // light up as mirror images.
      const pods = (empty: number) =>
        drawRepeatedly(24, i => {
          // Pods are numbered in pairs, lower then upper. Pod 7 is in column 3, upper row, which
          // puts it at u 510, y -1130.
          const [column, row] = [Math.floor(i / 2), i % 2];
          const [u, y] = [-330 + column * 280, row ? -1130 : -600];
          const isEmpty = i === empty;
          // As 7 and 24 share no factor, each pod of a wall gets its own threshold, in scattered
          // order. They run from 0.05 to about 0.93, so none is open at wake 0 and all are at 1.
          // Pod 1 opens past 0.32 on the left wall and past 0.47 on the right. The empty pod is
          // lit from the start.
          const isOpen = wake > 0.05 + ((i * 7 + (empty < 0 ? 4 : 0)) % 24) / 26;
          return (
            rect(u, y, 236, 480, '#F4F0FF', 100) +
            rect(u + 22, y + 22, 192, 436, isEmpty || isOpen ? '#FFA84A' : '#6AD8EA', 84) +
            (isEmpty
              ? rect(u + 40, y + 44, 156, 390, '#FFE0A0', 70)
              : fill(circle(u + 118, y + 170, 42, 52), '#3A5AA8') +
                fill(
                  `M${u + 40} ${y + 430}C${u + 40} ${y + 230} ${u + 196} ${y + 230} ${u + 196} ${y + 430}Z`,
                  '#3A5AA8',
                ))
          );
        });
      // Projects two opposite corners of the far wall into the picture, so that the round window
      // stays centred on it if the corridor's view changes. Its radius of 74 does not scale along.
      const [left, top] = ward.at(-400, 1180, 3000);
      const [right, foot] = ward.at(400, 0, 3000);
      const [x, y, r] = [(left + right) / 2, (top + foot) / 2, 74];
      // The planet is clipped to the window and drifts left while growing from radius 46 to 59.8.
      // The visitor is left out at come 0, but its part stays marked. The power of 1.4 makes the
      // approach slow at first: at 0.5 the figure is about 491 tall at y 939, on the way to 1100
      // at y 1560. Darkening comes last, over everything in the list, and the far glow fades along
      // with it.
      return createPlaceDrawing(
        [
          ward.shell,
          ward.lying(
            drawRepeatedly(9, i => rect(-400, -480 + i * 400, 800, 16, '#3A2E7E')) +
              rect(-150, -480, 300, 3480, '#5E50AE') +
              rect(-166, -480, 14, 3480, '#B8F2F4') +
              rect(152, -480, 14, 3480, '#B8F2F4'),
          ),
          markMovablePart(
            'pod people person sleeper everyone everybody capsule passenger crew they',
            ward.beside(-1, pods(7)) + ward.beside(1, pods(-1)),
            { does: { wake: 'wak open light glow rise lit activat start turn blink' } },
          ),
          drawRepeatedly(8, i => {
            // Ceiling panels are 220 deep and start every 420, which leaves gaps of 200. The first
            // begins at -300, in front of the zero depth, and the last ends at 2860, short of the
            // end wall.
            const deep = -300 + i * 420;
            return fillPolygon(
              [
                ward.at(-90, 1180, deep),
                ward.at(90, 1180, deep),
                ward.at(90, 1180, deep + 220),
                ward.at(-90, 1180, deep + 220),
              ],
              '#FFFFFF',
            );
          }),
          ward.end('#6A5EB4'),
          fill(circle(x, y, r + 10), WHITE) +
            group(
              { clip: circle(x, y, r) },
              rect(x - r, y - r, r * 2, r * 2, INK),
              markMovablePart(
                'planet window moon',
                fill(circle(x + 26 - 60 * turn, y + 34 - 14 * turn, 46 * (1 + 0.3 * turn)), '#FF8A6A'),
                { does: { turn: 'turn mov pass rotat com spin grow rise float' } },
              ),
              drawManyRandomly(18, 4, ({ between }) =>
                fill(circle(between(x - r, x + r), between(y - r, y + 10), between(1.4, 3.4)), WHITE),
              ),
            ),
          markMovablePart(
            `${PERSON_WORDS} astronaut robot hero`,
            come > 0
              ? drawSilhouette(500, 560 + 1000 * come ** 1.4, 120 + 980 * come ** 1.4, {
                  seconds,
                  colour: '#241A54',
                  isStill: come >= 1,
                })
              : '',
            { does: { come: `${ARRIVAL_VERBS} float run` } },
          ),
          markMovablePart('light lamp corridor', darkenPicture(out), { does: { out: `${EXTINGUISH_VERBS} flicker` } }),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.45)],
          light: [drawShine(500, 430, 360, '#E8E0FF', 0.5 * (1 - out))],
        },
      );
    },
    // Crown and roots both pivot on 500, 1000, so the trunk stays joined while either one moves. A
    // bee's flip follows the sign of the cosine, which tells which way its sine is heading, so it
    // faces where it flies; the second bee moves with the opposite sign and has the test reversed.
    // With drip above 0, three drops 60 apart fall through a loop of 180; otherwise one hangs
    // still.
    wood: ({ deep = 0, fall = 0, sway = 0, buzz = 0, drip = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#4A3E96'),
          fill('M40 960V500C40 60 960 60 960 500V960Z', '#2A1E6A'),
          group(
            { clip: 'M64 960V500C64 90 936 90 936 500V960Z' },
            drawOuterSpace(960),
            drawSunOrMoonDisc(800, 300, 60, '#FFB88A'),
            fill(circle(800, 300, 104, 20), 'none', { stroke: '#FFE2C0', strokeWidth: 7 }),
          ),
          [0.3, 0.62]
            .map(t =>
              drawLine(
                `M${500 - 440 * t} 960V${470}C${500 - 440 * t} ${170} ${500 + 440 * t} ${170} ${500 + 440 * t} 470V960`,
                '#8A7ACC',
                7,
              ),
            )
            .join('') + drawLine('M500 170V960M64 560H936', '#8A7ACC', 7),
          markMovablePart(
            'tree leaf crown hero',
            shiftAroundPoint(
              500,
              1000,
              { turn: 2.6 * sway * Math.sin(seconds * 2), size: 1 + 0.08 * sway },
              [
                drawLine(
                  'M500 1000C490 860 520 740 500 620M500 760C430 700 400 640 390 580M506 720C580 680 610 630 620 570',
                  '#8A5A4A',
                  40,
                ),
                [
                  [500, 460, 170],
                  [350, 530, 130],
                  [650, 520, 136],
                  [430, 380, 110],
                  [590, 390, 116],
                ]
                  .map(([x, y, r], i) => fill(circle(x!, y!, r!), i % 2 ? '#4AB07A' : GREEN))
                  .join(''),
              ].join(''),
            ),
            { does: { sway: 'sway grow mov danc rustl wav bloom shak' } },
          ),
          markMovablePart(
            'apple fruit',
            [
              [420, 430],
              [560, 360],
              [640, 560],
              [350, 590],
              [510, 520],
            ]
              .map(([x, y], i) => {
                // Each apple starts 0.13 later than the one before and takes 0.42 of fall, so they
                // drop one by one and the last is down at 0.94.
                const far = span(fall, i * 0.13, i * 0.13 + 0.42);
                // The distance to the landing height of 940, where an apple of radius 21 just
                // touches the grass at 960. One hanging at 430 has 510 to go.
                const low = 940 - y!;
                // The drop ends at far 0.8, and squaring makes it speed up: at 0.4 the first apple
                // has covered a quarter, 127.5 of 510. The last fifth is a bounce of up to 40,
                // which the check on 0.8 keeps out of the fall itself. Sideways, i - 2 spreads the
                // apples from 28 left to 28 right, with the middle one falling straight.
                return fill(
                  circle(
                    x! + 14 * far * (i - 2),
                    y! + low * Math.min(1, far * 1.25) ** 2 - 40 * arc((far - 0.8) / 0.2) * (far > 0.8 ? 1 : 0),
                    21,
                  ),
                  '#F2503A',
                );
              })
              .join(''),
            { does: { fall: 'fall drop tumbl com' } },
          ),
          markMovablePart(
            'bee insect',
            drawStandingThing(
              'bee',
              250 + 260 * buzz * Math.sin(seconds * 1.7),
              420 + 130 * buzz * Math.sin(seconds * 2.9),
              40,
              { flip: buzz > 0 && Math.cos(seconds * 1.7) < 0 },
            ) +
              drawStandingThing(
                'bee',
                760 - 300 * buzz * Math.sin(seconds * 1.4),
                640 - 150 * buzz * Math.sin(seconds * 2.3),
                34,
                { flip: !(buzz > 0 && Math.cos(seconds * 1.4) < 0) },
              ),
            { does: { buzz: 'fly flies buzz danc circl mov swarm land' } },
          ),
          rect(0, 960, 1000, 50, '#3E8A5E') + drawGrassBlades(966, 60, '#5AC88A', { count: 70 }),
          drawPlacedThing('bench', 200, 980, 150, { colour: '#C8A27A' }),
          rect(0, 1006, 1000, 772, '#3A2E80'),
          drawRepeatedly(
            5,
            i => rect(0, 1050 + i * 150, 1000, 34, '#5A4CAA') + rect(0, 1050 + i * 150, 1000, 8, '#8A7ACC'),
          ),
          drawRepeatedly(8, i => rect(50 + i * 128, 1006, 16, 772, '#2E2470')),
          drawRepeatedly(9, i =>
            fill(circle(100 + i * 105, 1134 + (i % 3) * 150, 13), ['#FF8A6A', GREEN, '#8AE0EA'][i % 3]!),
          ),
          markMovablePart(
            'root',
            shiftAroundPoint(
              500,
              1000,
              { tall: 1 + 0.16 * deep, narrow: 1 + 0.2 * deep },
              drawLine(
                'M500 1000C480 1100 380 1120 330 1230S240 1400 130 1440M500 1000C520 1120 610 1160 640 1270S780 1420 880 1430M500 1000C490 1180 540 1280 500 1420S560 1600 520 1700M430 1110C400 1220 430 1290 400 1390M600 1190C680 1210 740 1190 810 1240',
                '#A8745A',
                22 + 12 * deep,
              ),
            ),
            { does: { deep: 'grow spread mov reach wriggl go' } },
          ),
          markMovablePart(
            'cup mug pot water drop',
            fill('M690 892H780L766 962H704Z', '#C8784E') +
              drawLine('M780 906C816 904 814 944 774 944', '#C8784E', 10) +
              drawRepeatedly(drip > 0 ? 3 : 1, i =>
                fill(
                  `M716 ${976 + (drip > 0 ? (i * 60 + seconds * 260) % 180 : 0)}q10 18 0 26q-10 -8 0 -26Z`,
                  '#8AE0EA',
                ),
              ),
            { does: { drip: 'drip leak drop fall run' } },
          ),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.45)], light: [drawShine(500, 420, 420, '#F4F0FF', 0.25)] },
      ),
    airlock: drawAirlock,
  },
};
