/*
 * Draws a ferry crossing as strings of SVG, one function per view, with the bridge view handed to
 * another module. The two views built here take progress values that start at 0 and a clock in
 * seconds; they keep nothing between calls, so movement comes from calling them again with new
 * values. In the first view, small local functions make the figures, the dog and the stairs, and
 * one long list puts them together in paint order. A figure changes its place in that list as it
 * goes from the stairs to the boat. Marked parts tie words to a drawing and verb stems to the
 * value that drives it.
 */
import { mix } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import { drawUnderTheBridge } from './ferrywoman-bridge';
import type { StoryPlaces } from './kit';
import { drawHorizontalBands, drawSea } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { drawSkyline } from './kit/town';

/**
 * The names take their colours by position, so the two lists must keep the same order and length.
 */
const [INK, TEAL, MIST, LAMP] = ['#061A1E', '#2A7A78', '#A8D8CC', '#FFD27A'];

/**
 * The inks are listed from dark to light. In both views written out below, the zero defaults
 * together with the trailing empty object let a caller leave out one value or the whole argument
 * and still get the picture at rest.
 */
export const ferrywomanPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#04141C', inks: [INK, '#0E4248', TEAL, MIST, '#FFF2CC'], pull: 0.35 },
  views: {
    '': ({ board = 0, lead = 0, out = 0, go = 0, seconds = 0 } = {}) => {
      // Builds a figure around its own origin, with the feet at height 0 and the head centred at
      // -228, then places and scales it so that the feet land on the given foot line. Extra shapes
      // are joined on last, in the same local units, so they scale with the body and paint over
      // it.
      const shade = (x: number, foot: number, u: number, colour: string, also = '') =>
        place(
          fill('M-34 0L-46 -150Q-46 -196 0 -196T46 -150L34 0H6L0 -70L-6 0Z', colour) +
            fill(circle(0, -228, 28, 31), colour) +
            also,
          { x, y: foot, scale: u },
        );
      // Works out the shift that carries one passenger from its own spot into the boat, for a
      // progress of 0 to 1. The result is relative to the spot given, so x, foot and u must be the
      // values the drawing was placed with, otherwise the passenger misses the boat.
      const coming = (far: number, x: number, foot: number, u: number, seat: number) => {
        // The first three quarters of the progress bring the passenger down to the bow at 500,
        // 1330. The last quarter carries it on to its seat.
        const [down, in_] = [span(far, 0, 0.75), span(far, 0.75, 1)];
        // The bob is held at zero at both ends of the way, so a passenger who is waiting or
        // already seated does not bounce while the clock runs.
        const bob = Math.abs(Math.sin(seconds * 6 + seat)) * 12 * (far > 0 && far < 1 ? 1 : 0);
        // Odd seats go 60 to the right and even ones 60 to the left, each 66 lower than the one
        // before. Size divides by the figure's own scale so that all arrive equally large: the
        // first soul moves 130 right and 480 down to the bow and grows by 1.3 / 1.25 = 1.04, which
        // gives 1.25 * 1.04 = 1.3.
        return {
          x: (500 - x) * down + (seat % 2 ? 60 : -60) * in_,
          y: (1330 - foot) * down + (190 + seat * 66) * in_ - 120 * arc(in_) - bob,
          size: 1 + (1.3 / u - 1) * down,
          turn: bob * 0.3,
        };
      };
      // Each entry holds x, foot line, scale and finished drawing. The three numbers are repeated
      // in the call to shade and must agree with it, because the boarding shift turns and grows
      // the drawing around that point. The index also matters: it sets the seat and the delay
      // before setting off.
      const souls = [
        [
          370,
          850,
          1.25,
          shade(
            370,
            850,
            1.25,
            '#0C2C32',
            drawLine('M-46 -140L-90 -40', '#0C2C32', 20) +
              fill(circle(-96, -4, 34), '#D8402E') +
              drawLine('M-96 -38V-60', '#0C2C32', 5),
          ),
        ],
        [
          470,
          690,
          1.02,
          shade(470, 690, 1.02, '#123E44', fill('M-44 -240H44L30 -262H26V-310H-26V-262H-30Z', '#123E44')),
        ],
        [
          566,
          566,
          0.84,
          shade(
            566,
            566,
            0.84,
            '#1E5A5E',
            drawLine('M40 -150L80 -270', '#1E5A5E', 9) + fill('M0 -270C20 -350 150 -350 170 -270Z', '#1E5A5E'),
          ),
        ],
        [420, 560, 0.8, shade(420, 560, 0.8, '#1E5A5E')],
      ] as const;
      // Draws the listed souls that are on the asked side of the move, in the order of the list,
      // so the far ones must come first to stay behind the near ones. Called once for the shore
      // and once for the boat, it gives each soul to just one of the two.
      const people = (isAboard: boolean, only: readonly number[]) =>
        only
          .map(i => {
            const [x, foot, u, drawing] = souls[i]!;
            // Souls set off one after another, 0.3 apart. The factor 1.9 lets the last one finish
            // exactly at the end: for index 3 and board 1 this is 1.9 - 0.9 = 1, while index 0 is
            // already seated at a board of about 0.53.
            const far = Math.min(1, Math.max(0, board * 1.9 - i * 0.3));
            // The comparison with 0.3 runs first and its true or false is then matched with
            // isAboard. Both sides use the same shift, so at the handover only the layer changes
            // and the figure does not jump, as long as go is still 0 and the shore is unscaled.
            return far > 0.3 === isAboard ? shiftAroundPoint(x, foot, coming(far, x, foot, u, i), drawing) : '';
          })
          .join('');
      // Follows the same rule as the people, with seat 4 as the place behind the four souls, but
      // its progress is lead itself. The walking pose is given only on the way, so the dog stands
      // still before and after.
      const dog = (isAboard: boolean) =>
        lead > 0.3 === isAboard
          ? shiftAroundPoint(
              600,
              760,
              coming(lead, 600, 760, 0.74, 4),
              drawStandingThing('hound', 600, 760, 130, {
                colour: '#0E3238',
                as: lead > 0 && lead < 1 ? { gait: 'walk', phase: (seconds * 1.4) % 1 } : undefined,
              }),
            )
          : '';
      // Shared by the three groups of people, so the same verbs move them on whichever layer they
      // are drawn.
      const doing = { does: { board: 'walk com go get step climb descend board mov enter leav' } };
      const WHO = 'people passenger soul ghost figure man woman person everyone hero';
      // Eleven steps widen and drop faster towards the viewer. The largest drop between two steps
      // is 147.6, less than the slab height of 160, so no background shows between them. The last
      // two, at 1312 and 1460, lie behind the water that starts at 1190.
      const flight = drawRepeatedly(11, k => {
        const [y, half] = [560 + k * k * 6.4 + k * 26, 150 + k * 44];
        return (
          rect(500 - half, y, half * 2, 160, mix('#6AB8A0', '#0E3C42', k / 10)) +
          rect(500 - half, y, half * 2, 9 + k, mix('#F2F4C8', '#2A7A72', k / 10))
        );
      });
      // The list paints from back to front. One string opens an SVG group and a later one closes
      // it, so what stands between them grows around 500, 1190 up to 1.5 times with go; both
      // strings must stay, in this order. The boat part has an empty drawing because going moves
      // the shore, not the hull. Seated passengers come after the hull to sit in front of it, and
      // the darkening comes last to cover everything while the two shines fade with the same
      // value.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, verticalGradient(['#0E3C44', '#3E9088', '#7AC8AE', '#1E5A60'], 0, 1300)),
          `<g transform="translate(500 1190) scale(${1 + 0.5 * go}) translate(-500 -1190)">`,
          drawSkyline(620, 300, '#2E7A78', { seed: 8, spires: true, count: 13 }),
          drawHorizontalBands(330, 640, 12, '#A8E0C8', { opacity: 0.5, seed: 5 }),
          fill(circle(500, 350, 150), '#FFF2C0') +
            rect(493, 330, 14, 240, INK) +
            fill('M462 300H538L524 384H476Z', '#FFFBE6') +
            fill('M454 300L500 256L546 300Z', INK),
          flight,
          markMovablePart(WHO, people(false, [3, 2, 1]), doing),
          markMovablePart('dog hound puppy', dog(false), {
            does: { lead: 'walk com run jump get follow go board enter' },
          }),
          markMovablePart(WHO, people(false, [0]), doing),
          '</g>',
          rect(0, 1190, 1000, 600, '#0A2E36') +
            drawSea(1190, ['#12505A', '#061A20'], '#FFE2A0', { spread: 330, count: 30, opacity: 0.5 }),
          markMovablePart('boat bow ship ferry we', '', {
            does: { go: 'go mov sail float glid row com approach driv leav arriv' },
          }),
          fill('M500 1330C600 1420 760 1640 800 1800H200C240 1640 400 1420 500 1330Z', '#04141A') +
            fill('M500 1420C570 1500 680 1680 700 1800H300C320 1680 430 1500 500 1420Z', '#5E3E28') +
            drawLine('M500 1330C600 1420 760 1640 800 1800M500 1330C400 1420 240 1640 200 1800', '#F2B45A', 9),
          board > 0 ? markMovablePart(WHO, people(true, [3, 2, 1, 0]), doing) : '',
          dog(true),
          drawLine('M500 1350V1190', '#04141A', 15) +
            markMovablePart('lantern lamp light', drawStandingThing('lantern', 500, 1230, 190, { colour: '#1E3A3E' }), {
              does: { out: EXTINGUISH_VERBS },
            }),
          darkenPicture(out),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 280, 0.45),
            drawEdgeShadow('top', 200, 0.35),
            drawEdgeShadow('left', 240, 0.4),
            drawEdgeShadow('right', 240, 0.4),
          ],
          light: [
            drawShine(500, 340, 480, '#FFF2C0', 0.75 * (1 - out)),
            drawShine(500, 1150, 280, LAMP, 0.75 * (1 - out)),
          ],
        },
      );
    },
    // Oars, hull and cargo sit inside one shift, so they shrink, tilt and fade together as the
    // boat sinks; fading waits until sink passes 0.35 and ends at an opacity of 0.03. The oars
    // turn around 280 and 720 with opposite signs, which keeps the strokes mirrored, and they are
    // painted before the hull so that it covers their inner ends. With row at 0 they rest,
    // whatever the clock says.
    boat: ({ row = 0, sink = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, verticalGradient([TEAL, '#0E3F46', INK])),
          drawRepeatedly(
            9,
            i =>
              fill(circle(60 + i * 112, 70 + (i % 3) * 26, 13), LAMP) +
              rect(56 + i * 112, 100 + (i % 3) * 26, 8, 90, LAMP, 4, { opacity: 0.4 }),
          ),
          drawHorizontalBands(100, 330, 6, MIST, { opacity: 0.35 }),
          drawManyRandomly(44, 6, ({ between }) => {
            // Each streak is a thin lens: one curve runs out and a second runs back to the start.
            // A control point 9 away lifts a curve by half of that, so a streak is 9 high at its
            // middle, whatever its length.
            const [x, y, long] = [between(-60, 960), between(200, 1750), between(50, 200)];
            return fill(`M${x} ${y}q${long / 2} -9 ${long} 0q${-long / 2} 9 ${-long} 0Z`, MIST, { opacity: 0.25 });
          }),
          [1, 2, 3]
            .map(k =>
              drawLine(
                `M${500 - k * 150} ${360 + k * 250}Q${360 - k * 90} ${760 + k * 250} ${330 - k * 100} ${1200 + k * 200}M${500 + k * 150} ${360 + k * 250}Q${640 + k * 90} ${760 + k * 250} ${670 + k * 100} ${1200 + k * 200}`,
                MIST,
                6,
                { opacity: 0.35 },
              ),
            )
            .join(''),
          markMovablePart(
            'boat rowboat oar paddle hero',
            shiftAroundPoint(
              500,
              800,
              { size: 1 - 0.34 * sink, turn: 13 * sink, opacity: 1 - 0.97 * span(sink, 0.35, 1) },
              ...[
                [-1, 1]
                  .map(side =>
                    shiftAroundPoint(
                      500 + side * 220,
                      860,
                      {
                        turn: -side * 24 * row * Math.sin(seconds * 3.4),
                        narrow: 1 - 0.16 * row * Math.cos(seconds * 3.4) ** 2,
                      },
                      side < 0
                        ? drawLine('M60 930L430 800', '#A8824E', 20) +
                            fill('M-10 900L110 890L120 950L0 990Z', '#A8824E')
                        : drawLine('M940 930L570 800', '#A8824E', 20) +
                            fill('M1010 900L890 890L880 950L1000 990Z', '#A8824E'),
                    ),
                  )
                  .join(''),
                fill(
                  'M500 220C660 400 730 640 720 900C712 1130 660 1260 620 1320H380C340 1260 288 1130 280 900C270 640 340 400 500 220Z',
                  '#0A2226',
                ),
                fill(
                  'M500 280C630 440 684 650 676 900C668 1100 630 1210 596 1270H404C370 1210 332 1100 324 900C316 650 370 440 500 280Z',
                  '#6E5238',
                ),
                drawRepeatedly(7, i => drawLine(`M${380 + i * 40} ${560 - Math.abs(i - 3) * -40}V1262`, '#5A4230', 5)),
                [
                  [560, 356],
                  [770, 352],
                  [1000, 340],
                ]
                  .map(
                    ([y, w]) =>
                      rect(500 - w! / 2, y!, w!, 76, '#A8824E', 6) + rect(500 - w! / 2, y! + 62, w!, 14, '#7A5C3A'),
                  )
                  .join(''),
                fill(circle(500, 400, 62), '#12282C') +
                  fill(circle(500, 400, 44), '#FFF2C0') +
                  drawLine('M500 338V300', '#12282C', 16),
                [420, 472]
                  .map(
                    x =>
                      fill(
                        `M${x - 20} 690C${x - 24} 640 ${x + 24} 640 ${x + 20} 690V730Q${x} 746 ${x - 20} 730Z`,
                        '#B8484A',
                      ) + fill(circle(x, 716, 12, 14), '#F2D8C0'),
                  )
                  .join(''),
                fill('M560 640L620 520L660 650Q610 676 560 640Z', '#E8A23A') +
                  drawLine('M584 596L642 606', '#C8405E', 12) +
                  fill(circle(620, 520, 15), '#FFFFFF'),
                [400, 500]
                  .map(
                    x =>
                      fill(`M${x - 36} 836L${x - 46} 776Q${x} 752 ${x + 46} 776L${x + 36} 836Z`, '#FFFFFF') +
                      rect(x - 5, 778, 10, 36, '#D8404A') +
                      rect(x - 18, 791, 36, 10, '#D8404A'),
                  )
                  .join(''),
                fill(circle(590, 1130, 56, 50), '#F2EEDC') +
                  fill('M590 1106L614 1124L604 1152H576L566 1124Z', INK) +
                  drawLine(
                    'M590 1106V1082M614 1124L642 1114M604 1152L620 1174M576 1152L560 1174M566 1124L538 1114',
                    INK,
                    6,
                  ),
                rect(384, 1090, 90, 70, '#C8A24E', 8) + rect(384, 1090, 90, 18, '#E8C87A', 6),
              ],
            ),
            { does: { sink: 'sink drown disappear vanish', row: 'row paddl' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 360, 0.5), drawEdgeShadow('left', 160, 0.3), drawEdgeShadow('right', 160, 0.3)],
          light: [drawShine(500, 400, 460, LAMP, 0.65)],
        },
      ),
    bridge: drawUnderTheBridge,
  },
};
