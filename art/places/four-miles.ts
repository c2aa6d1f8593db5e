/*
 * Draws a canal journey in three views: from the deck of a boat, below an aqueduct and inside a
 * tunnel. Each view turns its progress values and the clock into one list of SVG strings, painted
 * from back to front, and keeps no state. The first two gather the values they do not name into
 * one object and pass it on to the animals, so those can react to values that the view itself
 * knows nothing about. On deck the banks and the water move while the boat stays fixed, whereas on
 * the aqueduct the boat itself travels.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawBough, drawClouds, drawHill, drawSea, drawSky, drawSunOrMoonDisc, drawTreeRow } from './kit/land';
import { darkenPicture, drawVapour, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawHouse, drawMasonry, near } from './kit/town';

/**
 * WATER, RED and the others are shared by all the views and partly by the inks below, so a change
 * here shows in several pictures.
 */
const [SUN, RED, DEEP, WATER, WHITE, FIELD] = ['#FFC21A', '#E4281C', '#0E2A3A', '#1B8A94', '#FFF8E6', '#8AB04A'];

/**
 * The part of the boat nearest the viewer, the same for any progress value. The two side strips
 * mirror each other around x 500, and the planks widen around the same line: the last starts at
 * 300 - 222 = 78 and is 400 + 444 = 844 wide, which centres it on 500. It has to be painted after
 * the water, since it covers the middle of it.
 */
const deck = () =>
  fill('M330 1060H670L1010 1778H-10Z', '#7A3A26') +
  fill('M360 1000H640V1100H360Z', RED) +
  rect(340, 980, 320, 30, DEEP) +
  rect(450, 1016, 100, 84, DEEP) +
  fillArea('0 1778,0 1620,320 1070,350 1070,130 1778', DEEP) +
  fillArea('1000 1778,1000 1620,680 1070,650 1070,870 1778', DEEP) +
  drawRepeatedly(4, i => rect(300 - i * 74, 1180 + i * i * 34, 400 + i * 148, 9 + i * 3, '#5E2A1C'));

/**
 * Gliding in the deck view enlarges the bank around 760, 880 up to 1.3 times and pulls it 150 to
 * the left, which reads as the boat's own movement. The teapot is painted after the steam, so the
 * steam rises from behind it.
 */
export const fourMilesPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 20,
    rough: 0.36,
    shadow: '#123A4A',
    inks: [DEEP, '#1B6A78', '#F2A41A', '#FFE08A', WHITE],
    pull: 0.16,
  },
  views: {
    '': ({ glide = 0, steam = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          drawSky([SUN, '#FFD65A', '#FFEBA0'], 860),
          drawSunOrMoonDisc(500, 560, 80, WHITE),
          markMovablePart(
            'canal water river boat we bank landscape',
            shiftAroundPoint(
              760,
              880,
              { size: 1 + 0.3 * glide, x: -150 * glide },
              [
                drawHill(820, 110, FIELD, { seed: 3 }),
                drawTreeRow('round', 850, 150, '#4E8A3E', { from: 420, to: 1040, count: 6, seed: 3 }),
                drawHouse(90, 850, 150, 130, WHITE, { roof: RED, rows: [2, 1], door: DEEP }),
                rect(0, 850, 1000, 42, WHITE),
                rect(0, 880, 1000, 26, '#D8C89A'),
                drawStandingThing('bicycle', 230, 870, 110, { colour: DEEP }),
                rect(782, 700, 16, 180, DEEP),
                place(
                  fill(circle(500, 466, 270), RED) +
                    fill(circle(500, 466, 205), WHITE) +
                    fill('M520 300H584V512H628V572H584V640H512V572H372V512ZM512 404L440 512H512Z', DEEP),
                  { x: 640, y: 560, scale: 0.3 },
                ),
              ].join(''),
            ),
            { does: { glide: 'glid driv sail float go cruis travel mov rid row drift pass' } },
          ),
          shiftAroundPoint(500, 900, { y: 14 * glide }, drawSea(900, [WATER, '#0D4858'], '#BFECDC', { count: 24 })),
          drawRepeatedly(glide > 0 ? 14 : 0, i => {
            // Runs from 0 at the horizon to 1 at the viewer and then starts again, once in about
            // 2.9 seconds. The offset of i / 14 spreads the ripples evenly along the way. The
            // clock may be missing from the gathered values, and without the fallback to 0 the
            // positions would become NaN.
            const far = (i / 14 + (now.seconds ?? 0) * 0.35) % 1;
            // The power of 1.6 makes a ripple gain speed as it nears: halfway through its time it
            // has covered only about a third of the height, at roughly 910 + 284 = 1194. Width,
            // thickness and sideways spread grow with it. The opacity rises with glide and is full
            // from 0.25, so the ripples fade in instead of popping up.
            return rect(
              500 + Math.sin(i * 2.4) * (150 + far * 600) - 60,
              910 + far ** 1.6 * 860,
              60 + far * 160,
              5 + far * 9,
              '#BFECDC',
              5,
              { opacity: 0.6 * Math.min(1, glide * 4) },
            );
          }),
          drawCreature('mallard', 190, 1060, 92, now, { names: 'duck drake bird' }),
          deck(),
          drawPlacedThing('flag', 730, 1130, 150, { colour: RED }),
          markMovablePart('steam smoke', drawVapour(600, 900, steam, now.seconds), {
            does: { steam: 'com ris pour puff steam go blow out' },
          }),
          drawPlacedThing('teapot', 540, 984, 90, { colour: WHITE }),
        ],
        { lift: 330, dark: [drawEdgeShadow('foot', 520, 0.45)], light: [drawShine(500, 560, 300, WHITE, 0.5)] },
      ),
    // The boat has to climb along the sloping channel. That channel rises 234 over a width of
    // 1000, and the boat moves 640 across and 150 up, which is the same slope of 0.234; the fixed
    // turn of -13 degrees matches it. At a go of 1 the boat stands at x 1200, outside the picture.
    // Changing the slope means changing all of these together.
    aqueduct: ({ go = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#2E9AB4', '#9AD8D0', '#FFF0B8'], 1000),
          drawClouds(5, 380, 600, WHITE, { size: 150 }),
          drawHill(1100, 150, FIELD, { seed: 7, to: '#3E7A3A' }),
          fill(
            'M420 1080C520 1180 380 1260 520 1400C620 1500 480 1640 560 1778H760C700 1620 800 1480 680 1380C560 1280 640 1180 500 1080Z',
            WATER,
          ),
          drawRepeatedly(6, i => drawCreature('sheep', 120 + i * 150, 1300 + (i % 3) * 90, 40, now, { names: 'lamb' })),
          fillArea('1000 640,0 880,0 960,1000 760', '#C8583A'),
          drawRepeatedly(6, i => {
            // Arches go from right to left, each one lower and wider, so that the row comes
            // towards the viewer. The step of 40 down for 178 across stays close to the slope of
            // the channel above.
            const [x, y, w] = [930 - i * 178, 790 + i * 40, 130 + i * 8];
            // The outline goes up and over the opening and then back around the outside, so the
            // arch stays see-through without a second shape. The pier is 36 wide on the right and
            // 14 on the left. Neighbours overlap a little: the second arch ends at 857 and the
            // first begins at 851, so no gap shows between them.
            return fill(
              `M${x - w / 2} ${y + 900}V${y + 90}C${x - w / 2} ${y - 10} ${x + w / 2} ${y - 24} ${x + w / 2} ${y + 70}V${y + 900}H${x + w / 2 + 36}V${y - 60}H${x - w / 2 - 14}V${y + 900}Z`,
              i % 2 ? '#D8684A' : '#C8583A',
            );
          }),
          fillArea('1000 616,0 850,0 884,1000 646', WATER),
          fillArea('1000 640,0 878,0 896,1000 660', WHITE),
          fillArea('1000 600,0 828,0 842,1000 612', DEEP),
          markMovablePart(
            'boat barge ship narrowboat hero',
            shiftAroundPoint(
              560,
              726,
              { x: 640 * go, y: -150 * go },
              place(
                fill('M-130 -30C-90 -24 90 -24 134 -44L120 0H-110Z', DEEP) +
                  rect(-70, -72, 150, 46, RED) +
                  drawRepeatedly(4, i => fill(circle(-48 + i * 36, -48, 10), SUN)),
                { x: 560, y: 726, turn: -13 },
              ),
            ),
            { does: { go: 'go cross sail glid driv mov pass travel float com leav row rid' } },
          ),
          drawBough(960, 330, 420, '#3E7A3A', { flip: true, leaf: 1.3 }),
          near.bank(1660, '#2E5A34', 70),
          drawPlacedThing('daisy', 130, 1720, 190),
          drawPlacedThing('daisy', 240, 1740, 140),
        ],
        { lift: 240, dark: [drawEdgeShadow('foot', 400, 0.35)], light: [drawShine(240, 260, 360, WHITE, 0.4)] },
      ),
    // The lower edge of the walkers' coats is at 868, and the yellow edge of the boat is painted
    // over them from 860 on, so they seem to lie on it. The darkening comes last and covers the
    // lantern too, while its shine fades with the same value.
    tunnel: ({ step = 0, out = 0, seconds = 0 } = {}) => {
      // Swings a leg offset from its resting value through 0 to the other side and back. For 54 at
      // full step it goes from 54 down to 54 - 120 = -66; a negative start swings the opposite
      // way. It begins at the resting value when the clock is 0.
      const stride = (own: number) =>
        step > 0 ? own + (own > 0 ? -1 : 1) * 60 * step * (1 - Math.cos(seconds * 4.6)) : own;
      // Draws a person lying on their back with the feet up against the roof: the legs rise from
      // 820 to 420 while the coat and head lie flat to the left. The parameter named step is the
      // swung offset and hides the view's own step. The two legs get it with opposite signs, so
      // one goes forward as the other goes back, and the foot follows the knee by 0.4: for 54 the
      // first knee is at x + 14 and its foot at x - 18.4.
      const walker = (x: number, coat: string, legs: string, shoe: string, skin: string, step: number) =>
        [
          [-40, step],
          [44, -step],
        ]
          .map(
            ([hip, knee]) =>
              drawLine(
                `M${x + hip!} 820C${x + hip! + knee!} 700 ${x + hip! + knee!} 560 ${x + hip! + knee! * 0.4} 420`,
                legs,
                64,
              ) +
              fill(
                `M${x + hip! + knee! * 0.4 - 36} 430V360C${x + hip! + knee! * 0.4 - 40} 336 ${x + hip! + knee! * 0.4 + 96} 330 ${x + hip! + knee! * 0.4 + 92} 362C${x + hip! + knee! * 0.4 + 80} 384 ${x + hip! + knee! * 0.4 + 40} 386 ${x + hip! + knee! * 0.4 + 36} 430Z`,
                shoe,
              ),
          )
          .join('') +
        rect(x - 280, 776, 350, 92, coat, 46) +
        fill(circle(x - 316, 800, 52), skin) +
        fill(`M${x - 326} 750L${x - 296} 730L${x - 300} 752Z`, skin) +
        fill(
          `M${x - 344} 752C${x - 392} 760 ${x - 384} 858 ${x - 300} 850C${x - 340} 830 ${x - 350} 800 ${x - 344} 752Z`,
          '#5A2A1E',
        ) +
        drawLine(`M${x - 328} 776l14 -6`, DEEP, 6);
      // The fifteen roof bricks follow a sine, so the middle one sits 34 higher than the ends and
      // is not tilted, while the outer ones lean by 8.4 degrees each way. The two walkers start
      // from offsets of opposite sign, 54 and -50, so their steps do not match.
      return createPlaceDrawing(
        [
          drawMasonry(0, 0, 1000, 1100, '#7A3E3A', { high: 62, wide: 150, seam: '#4A2230' }),
          fill('M-20 -20H1020V300C700 250 300 250 -20 300Z', '#2A1828'),
          drawRepeatedly(
            15,
            i =>
              `<g transform="translate(${i * 72 - 4} ${292 - Math.sin((i / 14) * Math.PI) * 34}) rotate(${(i - 7) * 1.2})">${rect(-31, -44, 62, 84, i % 2 ? '#A8583E' : '#94493A', 4)}</g>`,
          ),
          markMovablePart(
            'lantern lamp light',
            drawLine('M640 260V470', DEEP, 7) + drawStandingThing('paperlantern', 640, 620, 170, { colour: SUN }),
            {
              does: { out: EXTINGUISH_VERBS },
            },
          ),
          markMovablePart(
            'leg foot people person man woman walker shoe they hero',
            walker(430, '#7A4A8A', '#B070B8', '#2A1E34', '#F2C8A4', stride(54)) +
              walker(850, '#2E6A8A', '#4E9AB0', '#F2C8A4', '#E8B48A', stride(-50)),
            { does: { step: 'walk step kick mov push run danc go wiggl swing' } },
          ),
          rect(-20, 860, 1040, 46, SUN) + rect(-20, 900, 1040, 200, RED),
          drawRepeatedly(
            4,
            i => fill(circle(150 + i * 250, 990, 48), DEEP) + fill(circle(150 + i * 250, 990, 36), '#FFE08A'),
          ),
          rect(-20, 1080, 1040, 70, DEEP),
          drawSea(1140, ['#1B4A5A', '#0A1826'], '#FFB84A', { spread: 480, count: 34, opacity: 0.5 }),
          darkenPicture(out),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.4),
            drawEdgeShadow('left', 220, 0.45),
            drawEdgeShadow('right', 220, 0.45),
            drawEdgeShadow('top', 300, 0.5),
          ],
          light: [drawShine(640, 540, 620, '#FFC85A', 0.6 * (1 - out))],
        },
      );
    },
  },
};
