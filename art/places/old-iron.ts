/*
 * Draws three scenes as SVG strings: the view out through two round windows, a ridge where a big
 * machine wakes, and a birthday tower with bunting. A view takes amounts that rest at 0, plus a
 * clock in seconds, and builds a list of shapes ordered back to front, so moving an entry changes
 * what covers what. Parts wrapped in markMovablePart pair cut-off verbs such as "danc" with the
 * parameter they drive. Those keys must match the names the view destructures, so rename both
 * together.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawClouds, drawGrassBlades, drawHill, drawSky, drawSunOrMoonDisc } from './kit/land';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';
import { near } from './kit/town';

const [INK, RUST, SUN, CREAM, STEEL] = ['#2A120A', '#A84A1E', '#FFC04A', '#FFF2C8', '#6A5248'];

/**
 * The size is 380 times u, so u 1.76 gives a figure about 669 units tall. Figures placed right of
 * x 700 are mirrored; on the ridge that is just the one at 900, and in the tower row the ones at
 * 750 and 920.
 */
const fallen = (x: number, foot: number, u: number, colour: string) =>
  drawStandingThing('mech', x, foot, 380 * u, { colour, flip: x > 700 });

/**
 * The keys under views name the scenes, and the default {} lets a view be called with no arguments
 * to get its resting picture. The manner holds for the whole set, though ridge passes its own inks
 * along with its shading.
 */
export const oldIronPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#24100A', inks: [INK, '#7A321A', '#E07A2E', '#FFC86A', '#FFFBE4'], pull: 0.32 },
  views: {
    '': ({ walk = 0, pull = 0, turn = 0, shut = 0, ...now } = {}) => {
      // The rest object keeps seconds and whatever else was passed, because drawCreature needs it
      // whole. With no clock the value is 0, which zeroes the sines that have no phase offset.
      const seconds = now.seconds ?? 0;
      // The absolute sine makes the view dip downward twice for each sideways sway, like two
      // footfalls per stride. The last factor fades it in fast: walk 0.1 allows 18.4 units, and
      // from 0.25 on the full 46. The gauge needles add the same value to their turn, so they jolt
      // with the steps.
      const tread = walk > 0 ? 46 * Math.abs(Math.sin(seconds * 2.6)) * Math.min(1, walk * 4) : 0;
      // Window centres, mirrored about x 500 and shared by the frames, clip, lids, rivets and
      // glints. Both circles go into one clip, so a single landscape shows through the two panes.
      // At shut 1 a lid covers y 230 to 630, just past the pane's 236 to 624.
      const eyes = [265, 735];
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#7A3218') + rect(0, 0, 1000, 96, '#5A2412') + rect(488, 96, 24, 740, '#5A2412'),
          drawRepeatedly(4, i => rect(0, 96 + i * 250, 1000, 7, '#5A2412')),
          eyes.map(x => fill(circle(x, 430, 236), '#3A160C') + fill(circle(x, 430, 216), '#D8843A')).join(''),
          group(
            { clip: eyes.map(x => circle(x, 430, 194)).join('') },
            `<g transform="translate(${walk * 60 * Math.sin(seconds * 2.6)} ${tread}) translate(500 560) scale(${1 + 0.5 * walk}) translate(-500 -560)">`,
            drawSky(['#E8603A', '#FFB84A', '#FFF0B8'], 560),
            drawSunOrMoonDisc(700, 440, 112, '#FFFBE6'),
            drawClouds(3, 250, 380, '#FFD08A', { size: 90, seed: 7 }),
            drawHill(560, 60, '#A84A2A', { seed: 3 }),
            markMovablePart('windmill mill', drawStandingThing('windmill', 236, 580, 210, { colour: '#5A1E14' })),
            drawHill(610, 40, '#6A2A1A', { seed: 6 }),
            '</g>',
            shut > 0 ? eyes.map(x => rect(x - 200, 230, 400, 400 * shut, '#7A3218')).join('') : '',
          ),
          markMovablePart('robot machine mech eye window it hero', '', {
            does: { walk: 'walk go step mov run march start driv wak stand get' },
            keeps: { shut: 'blink wink clos' },
          }),
          eyes
            .map(
              x =>
                drawLine(circle(x, 430, 196), '#FFD88A', 8) +
                drawRepeatedly(12, i =>
                  fill(circle(x + Math.cos(i * 0.5236) * 226, 430 + Math.sin(i * 0.5236) * 226, 10), '#FFC86A'),
                ) +
                fill(
                  `M${x - 150} 330Q${x - 110} 270 ${x - 40} 250L${x - 60} 290Q${x - 110} 310 ${x - 150} 330Z`,
                  '#FFFFFF',
                  { opacity: 0.6 },
                ),
            )
            .join(''),
          fill('M-20 800Q500 730 1020 800V1180H-20Z', '#4A1E12') + drawLine('M-20 800Q500 730 1020 800', '#E89A4A', 13),
          markMovablePart(
            'gauge dial needle instrument',
            drawRepeatedly(
              5,
              i =>
                fill(circle(120 + i * 92, 920, 40), '#E8A24A') +
                fill(circle(120 + i * 92, 920, 32), CREAM) +
                shiftAroundPoint(
                  120 + i * 92,
                  920,
                  { turn: turn * (200 + i * 40) * Math.sin(seconds * 3 + i) + tread },
                  drawLine(`M${120 + i * 92} 920l${i * 10 - 20} -24`, RUST, 7),
                ),
            ),
            { does: { turn: 'turn spin mov go danc shak flicker' } },
          ),
          markMovablePart(
            'lever stick knob',
            drawRepeatedly(6, i =>
              shiftAroundPoint(
                610 + i * 66,
                1100,
                { turn: 26 * pull * Math.sin(seconds * 2.6 + i * 1.1) },
                drawLine(`M${610 + i * 66} 1100V${900 + (i % 3) * 34}`, STEEL, 15) +
                  fill(circle(610 + i * 66, 890 + (i % 3) * 34, 27), ['#E8402E', SUN, CREAM][i % 3]!),
              ),
            ),
            { does: { pull: 'pull mov push shift go switch turn' } },
          ),
          drawPlacedThing('cup', 500, 772, 100) + drawCreature('bluebird', 880, 796, 90, now, { names: 'bird' }),
          rect(0, 1150, 1000, 640, '#2E120C'),
          rect(250, 1130, 500, 470, '#B8603A', 70) +
            rect(282, 1160, 436, 400, '#C8743E', 50) +
            rect(200, 1520, 600, 280, '#8A4428', 50),
          fill(circle(500, 1290, 130, 104), CREAM),
          drawRepeatedly(14, i =>
            fill(circle(500 + Math.cos(i * 0.449) * 134, 1290 + Math.sin(i * 0.449) * 108, 24), CREAM),
          ),
          drawRepeatedly(8, i =>
            fill(circle(500 + Math.cos(i * 0.785) * 70, 1290 + Math.sin(i * 0.785) * 56, 12), '#E0B07A'),
          ),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('top', 130, 0.4),
            drawEdgeShadow('left', 100, 0.35),
            drawEdgeShadow('right', 100, 0.35),
          ],
          light: [
            drawLightShaft('90 430,440 430,640 1700,200 1700', '#FFE0A0', 0.3, 0.02),
            drawLightShaft('560 430,910 430,760 1700,330 1700', '#FFE0A0', 0.3, 0.02),
            drawShine(710, 440, 300, '#FFF0B8', 0.5),
          ],
        },
      );
    },
    // The bird gets whichever is largest of its own leave value, the waking progress and come, so
    // it departs when the machine stirs even if nobody asked it to. The nest sits inside the
    // machine's shifted group and therefore rides along on it.
    ridge: ({ wake = 0, come = 0, quake = 0, bloom = 0, ...now } = {}) => {
      const seconds = now.seconds ?? 0;
      // Swings only while come is strictly between 0 and 1, so the machine stands upright both
      // before it sets off and once it has arrived.
      const step = come > 0 && come < 1 ? Math.sin(seconds * 4.2) : 0;
      // A full quake gives 13 units and a footfall at most 7.8. Taking the larger instead of the
      // sum keeps the shake at 13 when both happen together.
      const shock = 13 * Math.max(quake, Math.abs(step) * 0.6);
      // The zoom about the centre (500, 889) hides the edges that shaking would bare. At shock 13
      // the scale is 1.043, which pushes each side out by about 21.7 units, while the scaled shift
      // is at most about 13.6. The rates 41 and 53 differ so the jitter does not run along one
      // diagonal.
      return createPlaceDrawing(
        [
          `<g transform="translate(500 889) scale(${1 + shock / 300}) translate(${shock * Math.sin(seconds * 41) - 500} ${shock * Math.sin(seconds * 53) - 889})">`,
          drawSky(['#3E2A7A', '#E8486A', '#FFB84A'], 760),
          drawSunOrMoonDisc(600, 430, 270, '#FFF0B0'),
          drawClouds(3, 150, 330, '#FF8A6A', { size: 130, opacity: 0.9 }),
          drawHill(760, 70, '#8A2E6A', { seed: 9, to: '#5A2060' }),
          [
            [70, 740, 0.46],
            [190, 736, 0.6],
            [330, 742, 0.5],
            [900, 740, 0.56],
          ]
            .map(([x, y, u]) => fallen(x!, y!, u!, '#4A2468'))
            .join(''),
          drawHill(930, 50, '#4A1E5E', { seed: 4, to: '#24104A' }),
          drawGroundShadow(610, 960, 300, 0.5),
          markMovablePart(
            'robot mech giant machine statue figure hero',
            shiftAroundPoint(
              610,
              960,
              {
                size: 1 + 0.5 * come,
                y: 470 * come - 22 * Math.abs(step),
                x: -90 * come,
                turn: 4 * step,
                tall: 1 - 0.06 * arc(wake * 2.4) * (wake < 0.42 ? 1 : 0) + 0.07 * span(wake, 0.3, 0.7),
              },
              fallen(610, 960, 1.76, '#1E8A8A'),
              drawStandingThing('nest', 610, 318, 76),
              wake > 0
                ? drawShine(610, 561, 130 * wake, '#B8FFFF', 0.95 * wake) +
                    drawShine(610, 368, 90 * wake, '#FFF6A0', wake)
                : '',
            ),
            {
              does: {
                wake: 'wak open light activat start turn glow rise stand',
                come: 'walk com approach step march run attack stomp mov go',
              },
            },
          ),
          drawCreature(
            'bluebird',
            652,
            270,
            66,
            { ...now, bluebird_leave: Math.max(now.bluebird_leave ?? 0, span(wake, 0.2, 1), come) },
            { names: 'bird', colour: '#FFC04A' },
          ),
          drawGrassBlades(990, 90, '#7A2E6A', { count: 60 }),
          near.bank(1240, '#3A1858', 50),
          markMovablePart(
            'poppy flower petal field',
            drawRepeatedly(3, r =>
              drawRepeatedly(9 - r * 2, i => {
                // Rows hold 9, 7 and 5 poppies, centred on 500 with spacing growing by 50 per row.
                // Row 0 runs from 0 to 1000, and row 1 is nudged by 40 so its flowers do not line
                // up with the others.
                const x = 500 + (i - (8 - r * 2) / 2) * (125 + r * 50) + (r % 2) * 40;
                // Remainders scatter the flight without randomness, so a flower keeps its path
                // from frame to frame. fx falls in -2 to 2, and fy in 1 to 4, so the flowers
                // always go upward.
                const [fx, fy] = [((i * 7 + r * 3) % 5) - 2, ((i * 3 + r) % 4) + 1];
                // Each flower waits for up to 0.35: one with remainder 7 lifts off once bloom
                // passes 0.25. Clamping at 0 keeps waiting flowers planted instead of sinking, and
                // the factor 1.4 lets even the latest reach 1.05 at bloom 1.
                const far = Math.max(0, bloom * 1.4 - ((i * 5 + r) % 8) / 20);
                return shiftAroundPoint(
                  x,
                  1250 + r * 190,
                  {
                    x: fx * 190 * far + 30 * far * Math.sin(seconds * 3 + i),
                    y: -fy * 330 * far,
                    turn: fx * 190 * far,
                  },
                  drawStandingThing('poppy', x, 1300 + r * 190 + ((i * 53) % 70), 150 + r * 80, { colour: '#FF4A3A' }),
                );
              }),
            ),
            { does: { bloom: 'fly flies blow whirl swirl explod scatter danc float tear' } },
          ),
          drawGrassBlades(1790, 150, '#6A2A7A', { count: 70, seed: 5 }),
          '</g>',
          markMovablePart('ground earth land everything', '', {
            does: { quake: 'shak trembl quak rumbl vibrat crack' },
          }),
        ],
        {
          inks: ['#160A34', '#5A2070', '#E0486A', '#FFB04A', '#FFFBE4'],
          dark: [drawEdgeShadow('foot', 360, 0.35)],
          light: [drawShine(600, 430, 480, '#FFF0B0', 0.35)],
        },
      );
    },
    tower: ({ look = 0, stand = 0, flap = 0, ...now } = {}) => {
      const seconds = now.seconds ?? 0;
      const flags = 'HAPPY 90TH MRS COBB';
      return createPlaceDrawing(
        [
          drawSky(['#8A3A2A', '#F08A3A', '#FFD07A'], 900),
          drawSunOrMoonDisc(240, 520, 150, '#FFF0B8'),
          markMovablePart(
            'tower machine robot head eye periscope telescope lamp hero',
            shiftAroundPoint(
              750,
              1180,
              { turn: 5 * look * Math.sin(seconds * 1.8), x: 14 * look * Math.sin(seconds * 1.8) },
              [
                drawLine('M690 1180L700 760M810 1180L800 760', CREAM, 30),
                drawLine('M750 690V430C750 170 640 120 400 190', '#E2B890', 176) +
                  drawLine('M736 690V430C736 190 630 130 400 186', CREAM, 148),
                `<g transform="rotate(-16 390 192)">${fill(circle(380, 192, 70, 108), '#E2B890') + fill(circle(366, 192, 58, 92), '#3AA8C8') + fill(circle(352 + 16 * look * Math.sin(seconds * 3), 170 + 20 * look, 20, 32), '#FFFFFF')}</g>`,
              ].join(''),
            ),
            { does: { look: 'look turn mov bend read nod wak danc lean bow sway walk shak' } },
          ),
          [0, 1, 2]
            .map(i =>
              drawLine(
                `M${250 - i * 56} ${150 - i * 26}Q${216 - i * 60} 220 ${262 - i * 56} ${290 + i * 22}`,
                CREAM,
                9,
                {
                  opacity: 0.8 - i * 0.2,
                },
              ),
            )
            .join(''),
          drawLine('M-20 300Q480 520 1020 260', INK, 7),
          markMovablePart(
            'flag bunting banner letter',
            [...flags]
              .map((letter, i) => {
                // A space draws nothing but still uses up its index, which leaves the gap between
                // words on the rope.
                if (letter === ' ') return '';
                const x = 14 + i * 54;
                // The rope runs from x -20 to 1020, so this is the share of its width. It stands
                // in for the curve parameter, which works because the control point at 480 lies
                // close to the middle.
                const t = (x + 20) / 1040;
                // Quadratic curve height with the rope's own values 300, 520 and 260, so the flags
                // hang from the line. The first letter has x 14 and t 0.033, giving y about 314;
                // halfway along it is 400. Change the rope path and these numbers together.
                const y = 300 * (1 - t) ** 2 + 2 * 520 * t * (1 - t) + 260 * t * t;
                // Pivoting on the rope point keeps the top edge attached while the flag swings.
                // The 0.7 lag per letter sends the flutter along the row as a wave.
                return shiftAroundPoint(
                  x,
                  y,
                  {
                    turn: 16 * flap * Math.sin(seconds * 7 - i * 0.7),
                    tall: 1 - 0.2 * flap * Math.abs(Math.sin(seconds * 5 - i * 0.7)),
                  },
                  fill(`M${x - 25} ${y}H${x + 25}L${x} ${y + 96}Z`, ['#D8403A', SUN, '#3A8AA8'][i % 3]!) +
                    writing(letter, x, y + 28, 28, CREAM, 7),
                );
              })
              .join(''),
            { keeps: { flap: 'flap flutter wav mov blow danc swing' } },
          ),
          drawHill(900, 40, '#A8602E', { seed: 3 }),
          markMovablePart(
            'robot mech',
            drawRepeatedly(6, i =>
              shiftAroundPoint(
                70 + i * 170,
                1040,
                { y: -46 * stand * Math.abs(Math.sin(seconds * 4 + i)) - 30 * stand, tall: 1 + 0.3 * stand },
                fallen(70 + i * 170, 1010 + (i % 2) * 60, 0.3 + (i % 2) * 0.05, i % 2 ? RUST : '#8A3A1E'),
              ),
            ),
            { does: { stand: 'stand wak rise get danc jump mov walk march bow' } },
          ),
          drawGrassBlades(1300, 200, '#E8A23A', { count: 90 }) + rect(0, 1290, 1000, 500, '#B8702E'),
          drawGrassBlades(1560, 260, '#C8843A', { count: 90, seed: 5 }) + rect(0, 1550, 1000, 240, '#8A4A22'),
          drawCreature('cow', 170, 1450, 190, now, { names: 'bull', colour: CREAM }),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.4)], light: [drawShine(240, 520, 360, '#FFF0B8', 0.4)] },
      );
    },
  },
};
