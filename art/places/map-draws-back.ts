/*
 * Draws three places made of paper and ink: a chart on a table, a town being sketched with a
 * quill, and a beach with a word written on it. Small helpers return SVG strings for the mottled
 * paper, the sea and the compass rose, and the views join these into lists painted from back to
 * front. The amount draw drives several things at once in the first two views: ink lines lengthen
 * through a growing dash while the pen sways. The sine motions written here are multiplied by
 * their amount, so at 0 those parts rest where they were drawn.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawGround } from './kit/land';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawStandingThing,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';
import { drawTerracedHouses } from './kit/town';

const [INK, SEA, PAPER, EARTH, RED] = ['#3A2C22', '#9CC4B4', '#F0E2C0', '#C8A468', '#C8402E'];

/**
 * Covers the whole 1000 by 1778 sheet, so it has to come first in a list of layers; anything
 * before it would vanish. The blotches have an opacity of 0.35, which lets the paper colour show
 * through.
 */
const grain = () =>
  rect(0, 0, 1000, 1778, PAPER) +
  drawManyRandomly(14, 8, ({ between }) =>
    fill(circle(between(0, 1000), between(0, 1778), between(60, 220), between(40, 160)), '#E2CDA0', { opacity: 0.35 }),
  );
/**
 * Fills from y to the bottom and rules it with waves, rounding the row count up so the last strip
 * is not left bare: y 1400 gives 378 / 46, so 9 rows. One crest and trough take 80 units, and 14
 * of them make 1120. Odd rows start 40 further left, half a wave, which sets crests over troughs;
 * they still end at 1040, beyond the right edge.
 */
const swell = (y: number, step = 46) =>
  rect(0, y, 1000, 1778 - y, SEA) +
  drawRepeatedly(Math.ceil((1778 - y) / step), r =>
    drawLine(`M${-40 - (r % 2) * 40} ${y + 20 + r * step}${'q20 -17 40 0t40 0'.repeat(14)}`, '#5E8A80', 4, {
      opacity: 0.8,
    }),
  );
/**
 * Turns eight points by 45 degrees each, the odd ones 0.6 as long. A point is two halves, one
 * coloured and one in the paper colour, which gives it a folded look. The ring is two half circles
 * because an SVG arc that ends where it starts draws nothing. For r 92 its radius is about 68, so
 * the long points cross it and the short ones, about 55, stay inside.
 */
const rose = (x: number, y: number, r: number) =>
  drawRepeatedly(
    8,
    i =>
      `<g transform="rotate(${i * 45} ${x} ${y})">${fill(`M${x} ${y - r * (i % 2 ? 0.6 : 1)}L${x + r * 0.13} ${y - r * 0.13}L${x} ${y}Z`, i % 2 ? EARTH : RED)}${fill(`M${x} ${y - r * (i % 2 ? 0.6 : 1)}L${x - r * 0.13} ${y - r * 0.13}L${x} ${y}Z`, PAPER)}</g>`,
  ) +
  drawLine(
    `M${x - r * 0.74} ${y}a${r * 0.74} ${r * 0.74} 0 1 0 ${r * 1.48} 0a${r * 0.74} ${r * 0.74} 0 1 0 ${-r * 1.48} 0`,
    INK,
    4,
  );

/**
 * In the first view the new red lines grow through a dash of 900 * draw. Its gap of 1200 is longer
 * than any of the three paths, so no second dash shows up, and they are complete before draw
 * reaches 0.75. The negative offset makes the dashed route march forward at 90 units a second.
 * Turning the wheel by 120 degrees brings its six bars, 60 apart, back onto the same places. The
 * rose spins inside the tilted sheet, so an empty part further down carries its words.
 */
export const mapDrawsBackPlaces: StoryPlaces = {
  manner: {
    screen: 'hatch',
    size: 8,
    angle: 50,
    rough: 0.7,
    shadow: '#4A3826',
    inks: [INK, '#7A6248', '#D2BC8C', PAPER],
    pull: 0.24,
    pen: '#33241C',
    stray: 2,
    paper: 0.07,
  },
  views: {
    '': ({ spin = 0, draw = 0, turn = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawGround(0, ['#C8945A', '#8A5A36']),
          drawRepeatedly(11, i => rect(i * 100 - 30, 0, 7, 1778, '#7A4E30')),
          markMovablePart(
            'capstan wheel table',
            shiftAroundPoint(
              500,
              460,
              { turn: 120 * turn },
              drawRepeatedly(
                6,
                i => `<g transform="rotate(${i * 60 + 14} 500 460)">${rect(462, 460, 76, 900, '#5E3A24', 20)}</g>`,
              ),
            ),
            { does: { turn: 'turn spin rotat mov go' } },
          ),
          fill(circle(500, 460, 400), '#4A2E1E'),
          fill(circle(500, 460, 372), '#8A5A36'),
          `<g transform="rotate(-5 500 430)">${[
            fillArea('130 190,430 176,880 196,890 640,600 656,120 646', '#FFF6DC'),
            fill(
              'M220 330C300 230 420 290 460 240C520 300 470 380 530 430C460 520 380 470 330 540C250 500 190 420 220 330Z',
              EARTH,
            ),
            fill('M640 260C700 220 800 250 820 320C780 380 700 360 650 340Z', EARTH),
            shiftAroundPoint(720, 510, { turn: spin * 900 }, rose(720, 510, 92)),
            drawLine('M330 540C420 620 560 600 620 520', RED, 9, {
              strokeDasharray: '26 20',
              strokeDashoffset: draw > 0 ? -seconds * 90 : undefined,
            }),
            drawRepeatedly(9, i => drawLine(`M${180 + i * 22} 590v-34`, INK, 6)),
            drawLine('M172 596L350 566', RED, 6),
          ].join('')}</g>`,
          markMovablePart('compass needle rose', '', { does: { spin: 'spin turn rotat mov whirl go' } }),
          markMovablePart(
            'map chart line coast paper route hero',
            [
              'M866 300C940 330 930 420 990 440S960 560 1020 600M870 380C900 420 890 470 940 520',
              'M540 650C560 740 480 800 540 880S700 960 680 1060S800 1180 770 1290',
            ]
              .map(d => drawLine(d, INK, 8))
              .join('') +
              (draw > 0
                ? [
                    'M770 1290C820 1360 740 1420 800 1500S900 1600 860 1700',
                    'M540 880C440 900 420 980 330 990S220 1080 140 1060',
                    'M330 990C300 1090 380 1160 320 1260S200 1400 260 1520',
                  ]
                    .map(d => drawLine(d, RED, 9, { strokeDasharray: `${900 * draw} 1200` }))
                    .join('')
                : ''),
            { does: { draw: 'draw grow mov appear chang writ com spread continu wak extend go liv' } },
          ),
          markMovablePart(
            'feather quill pen',
            shiftAroundPoint(
              690,
              1330,
              {
                x: 90 * draw * Math.sin(seconds * 3),
                y: 130 * draw + 40 * draw * Math.sin(seconds * 5),
                turn: 8 * draw * Math.sin(seconds * 7),
              },
              drawStandingThing('feather', 690, 1330, 260, { turn: 24 }),
            ),
            { does: { draw: 'writ draw mov danc scribbl sketch' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 760, 0.55), drawEdgeShadow('top', 160, 0.3), drawEdgeShadow('left', 160, 0.3)],
        },
      ),
    // The unfinished house gains its missing lines through a dash of 1900 * draw. The longest
    // stroke is 240 + 200 = 440 units, so it is done by draw 0.24, and the gap of 2400 keeps a
    // second dash away. The quill's tip is the origin of its own shape and is placed on 842, 580,
    // the same point it turns about, so it rocks on the nib while draw moves it down by 200 units.
    town: ({ draw = 0, hop = 0, seconds = 0 } = {}) => {
      // The origin is the middle of the flat base, so scaling by u leaves the loaf standing on its
      // y. The stall skips index 2, whose place at x 500 belongs to the pale heap drawn
      // afterwards.
      const loaf = (x: number, y: number, u: number) =>
        place(
          fill('M-60 0C-70 -50 70 -50 60 0Z', EARTH) + drawLine('M-34 -30L-20 -12M-4 -38L8 -14M28 -34L38 -12', INK, 5),
          { x, y, scale: u },
        );
      // The paper comes first and the sea near the end, so the waves cover whatever reaches below
      // 1400. Seven awning strips of 126 make 882, enough for the stall's 880.
      return createPlaceDrawing(
        [
          grain(),
          markMovablePart(
            'house town building',
            drawTerracedHouses(800, 330, ['#F4E6C4', '#E8D2A4', '#F0DCB4'], {
              to: 440,
              wide: 200,
              roof: RED,
              glass: SEA,
              part: 0,
              seed: 7,
              trim: PAPER,
              door: INK,
              rows: [2, 3],
              top: 'gable',
            }),
          ),
          drawLine('M640 800V430L740 320L840 430V560M640 430H800M690 500H740V580H690ZM690 660H740V740H690Z', INK, 7) +
            drawLine('M840 600V640M840 680V720M790 500H830', INK, 5) +
            (draw > 0
              ? drawLine('M840 560V800H640M840 430L920 340L1010 430M880 800V680H950V800M880 520H950V600H880Z', INK, 7, {
                  strokeDasharray: `${1900 * draw} 2400`,
                })
              : ''),
          markMovablePart(
            'pen quill feather nib hero',
            shiftAroundPoint(
              842,
              580,
              {
                y: 200 * draw + 40 * draw * Math.sin(seconds * 6),
                x: 80 * draw * Math.sin(seconds * 3.1),
                turn: 5 * draw * Math.sin(seconds * 6),
              },
              place(
                fill('M0 0L-34 -110C-44 -150 -30 -190 0 -210C30 -190 44 -150 34 -110Z', '#8A9AA0') +
                  drawLine('M0 -10V-110', INK, 6) +
                  fill(circle(0, -120, 9), INK) +
                  fill('M-22 -200C-120 -420 -60 -700 110 -820C130 -600 120 -380 22 -200Z', SEA) +
                  drawLine(
                    'M0 -200C10 -420 40 -620 104 -800M6 -330L-50 -420M14 -430L-46 -540M30 -400L90 -490M40 -520L104 -610',
                    '#5E8A80',
                    9,
                  ),
                { x: 842, y: 580, turn: 18 },
              ),
            ),
            { does: { draw: 'draw writ mov sketch finish build paint continu go' } },
          ),
          rect(0, 800, 1000, 14, INK),
          rect(60, 870, 880, 360, '#FFF6DC') + drawLine('M60 870H940V1230H60ZM60 1130H940', INK, 9),
          drawRepeatedly(7, i => fill(`M${60 + i * 126} 850h126v56q-63 44 -126 0Z`, i % 2 ? PAPER : RED)),
          markMovablePart(
            'bread loaf',
            [0, 1, 3, 4]
              .map(i => loaf(170 + i * 165, 1126 - 60 * hop * Math.abs(Math.sin(seconds * 5 + i)), 1.15))
              .join(''),
            { does: { hop: 'danc jump hop mov bounc fly float walk' } },
          ),
          fill('M410 1130C400 1050 590 1040 590 1124Z', '#E2D2AC') +
            drawManyRandomly(13, 5, ({ between }) =>
              drawLine(`M${between(400, 560)} ${between(1060, 1120)}l${between(20, 50)} -13`, '#C8B48A', 6),
            ),
          rect(470, 1270, 110, 56, '#E8A0A0', 10) + rect(470, 1270, 40, 56, '#7AA0B8', 10),
          swell(1400),
          drawPlacedThing('paperboat', 230, 1500, 130),
        ],
        { dark: [drawEdgeShadow('foot', 320, 0.35)] },
      );
    },
    // One amount plays two words in turn. Up to 0.5 the question fades out and sinks by 40 *
    // write, 10 units at 0.25; above that the exclamation fades in at the resting height. Both are
    // at their faintest at the switch, so the exchange does not show as a jump. The sea is painted
    // before the pale land and the sand, which lie over it as it drifts by up to 34 units sideways
    // and 46 up or down. Its two sines run at different rates, so the drift is not a plain back
    // and forth.
    beach: ({ write = 0, roll = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#D8C49A'),
          markMovablePart(
            'wave sea water ocean',
            shiftAroundPoint(
              500,
              800,
              { x: 34 * roll * Math.sin((now.seconds ?? 0) * 2), y: 46 * roll * Math.sin((now.seconds ?? 0) * 1.3) },
              swell(560, 40),
            ),
            { does: { roll: 'roll com mov wav crash rippl go' } },
          ),
          fill('M-20 -20H1020V520C820 560 640 470 430 530C280 570 150 640 -20 600Z', '#FFF8E4'),
          fill(
            'M-20 600C150 640 280 570 430 530C640 470 820 560 1020 520V576C820 616 650 540 450 600C300 650 150 720 -20 670Z',
            '#B8A070',
          ) +
            fill(
              'M-20 560C150 600 280 540 430 500C640 440 820 530 1020 490V524C820 564 650 490 440 560C290 610 150 660 -20 640Z',
              '#F2E2BA',
            ),
          markMovablePart(
            'word letter stay writing text question hero',
            write > 0.5
              ? shiftAroundPoint(500, 310, { opacity: span(write, 0.5, 1) }, writing('STAY!', 500, 310, 190, RED, 5))
              : shiftAroundPoint(
                  500,
                  310,
                  { opacity: 1 - span(write, 0, 0.5), y: 40 * write },
                  writing('STAY?', 500, 310, 190, RED, 5),
                ),
            { does: { write: 'chang writ answer drip melt mov turn appear' } },
          ),
          drawLine('M180 450Q500 500 830 440', RED, 9),
          drawManyRandomly(9, 4, ({ between }) =>
            fill(circle(between(100, 900), between(90, 480), between(4, 12)), INK),
          ),
          fill('M-20 1010C220 920 460 1030 640 980C800 940 900 1000 1020 950V1800H-20Z', EARTH),
          fill('M-20 1040C220 950 460 1060 640 1010C800 970 900 1030 1020 980V1800H-20Z', '#E8D2A0'),
          fill('M590 1300H790C780 1390 740 1400 690 1400C640 1400 600 1390 590 1300Z', SEA) +
            fill(circle(690, 1300, 100, 22), '#BFE0D2') +
            drawLine('M720 1300C740 1260 730 1240 750 1200', '#5E8A4A', 8) +
            fill(circle(752, 1200, 11), RED),
          drawCreature('goat', 850, 200, 130, now, { names: 'drawing', colour: '#FFF8E4' }),
          drawLine(
            'M140 1300C230 1240 330 1300 300 1370C270 1440 160 1420 180 1350M300 1370C380 1450 450 1380 540 1440',
            '#8A6A44',
            13,
          ),
          drawPlacedThing('bell', 560, 1480, 60, { colour: '#D8A84A' }),
          drawManyRandomly(7, 6, ({ between }, i) =>
            fill(circle(140 + i * 90, 1560 + between(-20, 20), 11, 7), '#B8945E'),
          ),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.3)] },
      ),
  },
};
