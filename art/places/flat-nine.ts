/*
 * Draws a lift cabin with a counter in it and a flooded room full of porters, and hands the
 * landing view to its own module. Both views written here work out their moving pieces from
 * progress values and a clock, then join the pieces as strings in paint order, so a later piece
 * hides an earlier one. The cabin view builds its hand before the list, since the hand has two
 * possible places there. Verb stems under does and keeps name the value that each marked part
 * reacts to.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import { drawStaircaseLanding } from './flat-nine-landing';
import type { StoryPlaces } from './kit';
import { drawSea } from './kit/land';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * BLACK, DARK and GREEN also serve as the three darkest inks of the manner below, so changing one
 * of them alters the printing colours as well as the shapes that use it.
 */
const [BLACK, DARK, GREEN, BRASS] = ['#0A120C', '#1E3224', '#4E7A4A', '#C8A24E'];

/**
 * All three views share this one manner. The inks run from dark to light.
 */
export const flatNinePlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 5,
    angle: 0,
    shadow: '#040A06',
    inks: [BLACK, DARK, GREEN, '#A8C878', '#F6FAD8'],
    pull: 0.42,
  },
  views: {
    '': ({ pick = 0, ring = 0, drip = 0, blink = 0, drum = 0, press = 0, seconds = 0 } = {}) => {
      // Picking up has two stages with a short rest between them: the hand reaches the phone by
      // 0.45, and from 0.5 on it rises together with the receiver, which reads the same lift
      // value.
      const [reach, lift] = [span(pick, 0, 0.45), span(pick, 0.5, 1)];
      // How far finger i is pushed down at this moment, up to 60. Each finger trails the one
      // before by 1.1 radians, about 0.12 seconds, which makes a ripple. Cutting off the negative
      // half lets a finger rest between taps instead of stretching upwards. The finger and its
      // nail both add this value and so stay together.
      const tap = (i: number) => 60 * drum * Math.max(0, Math.sin(seconds * 9 - i * 1.1));
      // One quick swing between -ring and ring, shared by the phone and its receiver so that both
      // rattle in time. It is 0 when nothing rings.
      const shake = ring * Math.sin(seconds * 42);
      // The shift adds up two separate gestures. A full pick ends 250 to the left and 56 + 190 =
      // 246 up, at the phone; press instead carries the hand 310 to the right, to the bell, within
      // its first 0.4 and then dips between 0.45 and 0.7. The forearm is added only during a
      // gesture, when the hand is no longer partly hidden by the counter. Fingers, nails, key and
      // tag are all drawn in the resting position and moved as one.
      const hand = markMovablePart(
        'hand finger arm woman key nail',
        shiftAroundPoint(
          500,
          930,
          {
            x: -250 * reach + 310 * span(press, 0, 0.4),
            y: -56 * reach - 190 * lift - 50 * press + 70 * arc(span(press, 0.45, 0.7)),
            turn: -16 * reach + 10 * lift + 20 * press,
          },
          [
            pick + press > 0 ? fill('M430 930L580 930L720 1400H500Z', '#A8D08A') : '',
            fill('M430 930C410 820 420 790 440 760H570C590 790 600 820 580 930Z', '#A8D08A') +
              drawRepeatedly(4, i => rect(438 + i * 34, 610 + [30, 6, 0, 22][i]! + tap(i), 31, 190, '#B8E09A', 15)) +
              drawRepeatedly(4, i => fill(circle(453 + i * 34, 634 + [30, 6, 0, 22][i]! + tap(i), 12, 20), '#E0342E')) +
              place(rect(-16, -90, 32, 130, '#A8D08A', 16), { x: 596, y: 800, turn: 44 }) +
              drawLine('M478 760Q470 830 476 850', BRASS, 9) +
              rect(424, 850, 106, 120, BRASS, 14) +
              writing('9', 477, 912, 70, BLACK, 9),
          ].join(''),
        ),
        {
          does: {
            pick: 'pick tak grab answer lift reach hold get',
            press: 'ring press push hit',
            drum: 'drum tap wav wiggl mov danc knock play',
          },
        },
      );
      // The hand stands in this list twice under opposite conditions, so it is painted exactly
      // once: before the counter when idle, which hides its lower part, and after the phone when
      // it picks up or presses. The falling drops are 210 apart and wrap after 4 * 210 = 840, so
      // the stream keeps an even spacing when a drop returns to the top, and the counter covers
      // those that fall past it. The bell starts to shake when press passes 0.55, while the hand
      // is dipping onto it.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1000, '#16281C') + drawRepeatedly(9, i => rect(i * 124, 0, 62, 1000, '#1A3022')),
          rect(232, 90, 536, 536, BRASS, 30) + rect(254, 112, 492, 492, '#0C1610', 18),
          markMovablePart(
            'button number panel light lamp',
            drawRepeatedly(9, i => {
              // Fills a grid of three by three, row by row. Index 8 lands at 346 + 308 = 654 and
              // 204 + 308 = 512, the centre of the green shine at the end of this view; moving the
              // grid means moving that shine too.
              const [x, y] = [346 + (i % 3) * 154, 204 + Math.floor(i / 3) * 154];
              // Only the last button can be lit, and it is lit at rest. From a blink of 0.5 on it
              // is drawn like the others, with its label still coming out as 8 + 1 = 9, while the
              // shine around it fades gradually instead of switching.
              return i === 8 && blink < 0.5
                ? fill(circle(x, y, 60), '#F6FFC0') +
                    drawLine(circle(x, y, 62), '#D8FF6A', 10) +
                    writing('9', x, y, 58, '#2A4010', 9)
                : fill(circle(x, y, 56), '#1C3024') +
                    drawLine(circle(x, y, 58), '#4A6248', 8) +
                    writing(`${i + 1}`, x, y, 46, '#5E7E56', 7);
            }),
            { keeps: { blink: 'blink flicker flash glow' } },
          ),
          fill('M-20 -20H220C230 60 190 80 170 60C150 120 110 110 100 70C80 170 30 160 20 100L-20 120Z', '#0A1610') +
            markMovablePart(
              'water drip drop leak rain',
              drip > 0
                ? drawRepeatedly(4, i => rect(93, 120 + ((i * 210 + seconds * 620) % 840), 10, 80, '#A8E0B8', 5))
                : drawLine('M98 130V190M98 330V420M98 600V700', '#A8E0B8', 10),
              { does: { drip: 'drip drop leak run fall com pour flow' } },
            ),
          pick + press > 0 ? '' : hand,
          rect(0, 960, 1000, 60, '#B87A4A') + rect(0, 960, 1000, 14, '#E8B07A') + rect(0, 1020, 1000, 760, '#4A2A1C'),
          drawRepeatedly(
            3,
            i => rect(30 + i * 320, 1080, 290, 460, '#3A2016') + rect(50 + i * 320, 1100, 250, 420, '#442618'),
          ),
          fill(circle(190, 966, 170, 16), BLACK, { opacity: 0.5 }),
          markMovablePart(
            'phone telephone receiver',
            shiftAroundPoint(
              190,
              966,
              { turn: 2.4 * shake, y: -8 * ring * Math.abs(Math.sin(seconds * 21)) },
              [
                fill('M40 966C50 860 110 820 190 820C270 820 330 860 340 966Z', '#D8342E') +
                  fill(circle(190, 896, 50), '#F6F0D0') +
                  drawRepeatedly(9, i =>
                    fill(circle(190 + Math.cos(i * 0.698) * 34, 896 + Math.sin(i * 0.698) * 34, 8), '#7A1A18'),
                  ) +
                  rect(120, 786, 26, 60, '#A82A24') +
                  rect(234, 786, 26, 60, '#A82A24') +
                  shiftAroundPoint(
                    190,
                    790,
                    { y: -230 * lift - 26 * ring, x: 40 * lift, turn: 24 * lift + 5 * shake },
                    fill(
                      'M10 822C0 742 90 742 190 742C290 742 380 742 370 822C368 852 290 852 286 818Q190 802 94 818C90 852 12 852 10 822Z',
                      '#F2483E',
                    ),
                  ),
                ring > 0.1
                  ? drawLine('M0 700L-30 660M90 660L76 610M290 660L304 610M380 700L410 660', '#F6FFC0', 9, {
                      opacity: ring,
                    })
                  : '',
              ].join(''),
            ),
            { keeps: { ring: 'ring shak vibrat call buzz' } },
          ),
          pick + press > 0 ? hand : '',
          drawLine('M336 950C420 980 360 1080 430 1130S360 1300 470 1360S420 1500 520 1540', '#D8342E', 14),
          shiftAroundPoint(
            830,
            964,
            { turn: press > 0.55 ? 9 * Math.sin(seconds * 40) : 0 },
            drawPlacedThing('bell', 830, 964, 130, { colour: BRASS }),
          ),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('top', 130, 0.35),
            drawEdgeShadow('left', 130, 0.3),
            drawEdgeShadow('right', 130, 0.3),
          ],
          light: [drawShine(654, 512, 470, '#CFFF5A', 0.75 * (1 - blink))],
        },
      );
    },
    landing: drawStaircaseLanding,
    // The water is painted after the porters and before the armchair, so it hides the porters'
    // lower halves and leaves the chair in front. Eyes and mouth exist only while wake or talk is
    // above 0, and open by growing in height.
    nine: ({ nod = 0, wake = 0, talk = 0, seconds = 0 } = {}) => {
      // Draws a porter around the base of the neck: the coat hangs down to 620 and the head and
      // cap rise above 0. At the scale of 0.92 used below, the coat ends at 520 + 570.4 = 1090.4,
      // well under the water line at 930, so its cut edge does not show.
      const porter = (x: number, u: number) =>
        place(
          fill('M-104 620V120C-104 40 -60 16 0 16C60 16 104 40 104 120V620Z', '#16261C') +
            drawLine('M0 60V600', '#0A120C', 7) +
            rect(-26, -30, 52, 60, '#8A9A7A') +
            fill(circle(0, -66, 56, 62), '#9AAA86') +
            fill('M-58 -50C-66 -120 66 -120 58 -50L50 -18H-50Z', '#2A3A2A') +
            fill('M-66 -84C-80 -170 80 -170 66 -84Z', '#22402E') +
            rect(-66, -92, 132, 22, BLACK, 8),
          { x, y: 520, scale: u },
        );
      // The uneven x positions leave the middle of the room open between 410 and 790. Each porter
      // adds its index to the clock, so they sway out of step, and the tilt runs at half the speed
      // of the rise and fall. The chair's pupils slide by at most 12 and are 13 in radius, which
      // keeps them inside eyes that are 34 wide on each side.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#6A7A54'),
          drawRepeatedly(63, i => fill(circle(40 + (i % 9) * 116, 60 + Math.floor(i / 9) * 140, 15, 28), '#7E8E66')),
          fill('M180 -20C60 300 100 700 260 1000H760C900 700 940 300 830 -20Z', '#7A8A60', { opacity: 0.8 }),
          drawLine('M700 -20L640 120L720 230L620 330L690 470L610 560L660 760', BLACK, 50) +
            drawLine('M700 -20L640 120L720 230L620 330L690 470L610 560L660 760', '#C8FF7A', 14),
          drawLine('M640 120L520 90L450 150M720 230L850 260L900 200M620 330L500 350M690 470L800 500', BLACK, 16),
          rect(70, 200, 150, 190, BRASS) +
            rect(88, 218, 114, 154, '#DCE2B8') +
            fill(
              'M145 250C175 250 175 300 145 300C115 300 115 250 145 250ZM100 372C104 320 186 320 190 372Z',
              '#5E6E4A',
            ),
          markMovablePart(
            'porter man people guard everybody figure person',
            [-10, 130, 270, 410, 790, 930, -160]
              .map((x, i) =>
                shiftAroundPoint(
                  x + 20,
                  1000,
                  { y: 26 * nod * Math.sin(seconds * 4 + i), turn: 5 * nod * Math.sin(seconds * 2 + i) },
                  porter(x + 20, 0.92),
                ),
              )
              .join(''),
            { does: { nod: 'nod turn mov danc walk bow look sing wak sway laugh talk rais lift wav' } },
          ),
          drawLine('M-20 640Q210 700 440 650M790 650Q900 700 1020 650', '#16261C', 54),
          drawLine('M440 650L540 690', '#16261C', 50) +
            fill(circle(556, 696, 28), '#9AAA86') +
            drawLine('M800 650L710 690', '#16261C', 50) +
            fill(circle(696, 696, 28), '#9AAA86'),
          drawSea(930, ['#22382A', '#08100C'], '#8ABA7A', { x: 640, count: 30 }),
          markMovablePart(
            'armchair chair sofa seat hero',
            drawStandingThing('armchair', 270, 1560, 520, { colour: '#A8B45A' }) +
              (wake > 0
                ? [200, 340]
                    .map(
                      x =>
                        fill(circle(x, 1190, 34, 30 * wake), '#F6FAD8') +
                        fill(circle(x + 12 * Math.sin(seconds * 2), 1192, 13, 13 * wake), BLACK),
                    )
                    .join('')
                : '') +
              (talk > 0
                ? fill(circle(270, 1290, 84, 10 + 44 * talk), '#2A3A1E') +
                  drawRepeatedly(5, i => rect(206 + i * 26, 1288 - 40 * talk, 22, 24 * talk, '#F6FAD8', 4))
                : ''),
            {
              does: { wake: 'wak open look star blink' },
              keeps: { talk: 'talk speak say eat bit laugh smil chew sing' },
            },
          ),
          drawPlacedThing('cup', 760, 1440, 210, { colour: '#F2F6D8' }),
          fill('M-20 1440Q80 1400 180 1440T380 1440T580 1440T780 1440T1020 1430V1800H-20Z', '#10241A'),
          drawRepeatedly(5, i =>
            drawLine(`M${90 + i * 190} ${1530 + (i % 2) * 90}h${90 + (i % 3) * 40}`, '#5E8A5A', 9),
          ),
          place(
            fill('M-64 0C-80 -70 80 -70 64 0Z', '#22402E') +
              rect(-64, -12, 128, 22, BLACK, 8) +
              fill('M-60 6H60Q0 50 -60 6Z', BLACK),
            { x: 640, y: 1170, turn: -12 },
          ),
          place(rect(-6, -10, 12, 120, '#C8D2C0', 6) + fill(circle(0, -32, 21, 30), '#C8D2C0'), {
            x: 560,
            y: 1330,
            turn: 68,
          }),
        ],
        {
          dark: [drawEdgeShadow('foot', 240, 0.3), drawEdgeShadow('top', 120, 0.3), drawEdgeShadow('left', 120, 0.3)],
          light: [drawShine(650, 360, 400, '#B8FF6A', 0.5)],
        },
      );
    },
  },
};
