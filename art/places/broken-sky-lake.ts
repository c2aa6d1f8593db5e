/*
 * Paints a moonlit frozen lake as one list of SVG strings, laid down from the far sky to the
 * turnip in front. Each movement arrives as a progress number that defaults to 0, so a call
 * without arguments gives the still picture. Movable pieces are wrapped with the words that set
 * them going, while seconds feeds looping motion such as ripples and wobble. The mountain shape is
 * exported as well, because the broken-sky views draw their peaks with it.
 */
import { shade } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSky, drawStars } from './kit/land';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
  verticalGradient,
} from './kit/placeDrawing';

/**
 * The same five values are declared again in broken-sky.ts, so a new shade has to go into both
 * lists to keep the views matching. PAPER is also the default haze of drawPeak.
 */
const [INK, PAPER, ROOT, LEAF, RED] = ['#23282E', '#F0E8D2', '#A8487E', '#5A8A5A', '#C83A2E'];

/**
 * x is the summit, y the foot line and w the reach to each side. With x 130, y 640, w 330 and h
 * 260 the outline runs from -200 to 460 and peaks at y 380. The haze colour comes last in the
 * gradient, at the foot, so it should match the sky behind it.
 */
export const drawPeak = (x: number, y: number, w: number, h: number, colour: string, haze = PAPER) =>
  fill(
    `M${x - w} ${y}C${x - w * 0.5} ${y - h * 0.3} ${x - w * 0.36} ${y - h} ${x} ${y - h}C${x + w * 0.22} ${y - h} ${x + w * 0.3} ${y - h * 0.5} ${x + w * 0.5} ${y - h * 0.42}C${x + w * 0.7} ${y - h * 0.36} ${x + w * 0.8} ${y - h * 0.1} ${x + w} ${y}Z`,
    verticalGradient([colour, shade(colour, 0.1), haze], y - h, y),
  );
/**
 * Below a grip of 0.5 the hand is open, with fingers and a thumb; from 0.5 on it is a fist, with
 * no blend between them. The drawing hangs from a point 80 below foot, which puts the open
 * fingertips about 458 above foot.
 */
const arm = (x: number, foot: number, grip: number) => {
  const skin = '#5FA0A4';
  return place(
    grip < 0.5
      ? rect(-44, -330, 88, 900, skin, 40) +
          rect(-56, -430, 112, 130, skin, 40) +
          drawRepeatedly(4, i => rect(-58 + i * 30, -520 - [0, 18, 14, -8][i]!, 26, 130, skin, 13)) +
          place(rect(-14, -80, 28, 100, skin, 14), { x: 60, y: -340, turn: 50 })
      : rect(-36, -330, 80, 900, skin, 36) +
          rect(-60, -446, 124, 128, skin, 44) +
          drawRepeatedly(4, i => rect(-66, -444 + i * 31, 112, 27, '#4A858C', 13)),
    { x, y: foot + 80 },
  );
};

export const drawFrozenLake: StoryPlaces['views'][string] = ({
  set = 0,
  take = 0,
  rise = 0,
  hop = 0,
  bloom = 0,
  seconds = 0,
} = {}) => {
  // One take value is cut into three stages that don't overlap: the arm comes out, the hand
  // closes, then hand and sword go down together. Letting the last stage start earlier would sink
  // the sword before it is held.
  const [out, grip, down] = [span(take, 0.04, 0.4), span(take, 0.42, 0.52), span(take, 0.55, 1)];
  // Petals sit 45 degrees apart and alternate white and pale blue, so the count must stay even for
  // the colours to alternate all the way round.
  const flower = (x: number, y: number, r: number, turn: number) =>
    place(
      drawRepeatedly(
        8,
        i =>
          `<g transform="rotate(${i * 45 + turn})">${fill(`M0 ${-r * 0.14}C${-r * 0.34} ${-r * 0.5} ${-r * 0.16} ${-r * 0.9} 0 ${-r}C${r * 0.16} ${-r * 0.9} ${r * 0.34} ${-r * 0.5} 0 ${-r * 0.14}Z`, i % 2 ? '#FFFFFF' : '#CFE2E6')}</g>`,
      ) + fill(circle(0, 0, r * 0.13), RED),
      { x, y },
    );
  // The turn is applied inside the squash, so the petals spin within a flat ellipse on the ice.
  // Turning outside it would tilt the ellipse itself.
  const cut = (x: number, y: number, r: number, turn: number) =>
    `<g transform="translate(${x} ${y}) scale(1 0.42)">${flower(0, 0, r, turn)}</g>`;
  // Order does the hiding here. The moon drops 560 and ends behind the ice painted after it, and
  // the clip cuts arm and sword off near y 770, so they seem to pass through the surface. The arm
  // is painted before and after the sword from the same position, so both layers must keep equal x
  // and foot values. The empty hand part only carries the words for take.
  return createPlaceDrawing(
    [
      drawSky(['#10182E', '#1E3A5A', '#4A7A92'], 640),
      drawStars(60, 420, PAPER),
      markMovablePart(
        'moon',
        shiftAroundPoint(
          560,
          400,
          { y: 560 * set },
          fill(circle(560, 400, 250), '#FFF6DC') + fill(circle(470, 330, 44) + circle(640, 500, 30), '#F0E2C0'),
        ),
        { does: { set: 'set sink go down fall disappear' } },
      ),
      drawPeak(130, 640, 330, 260, '#23425E', '#4A7A92') + drawPeak(930, 640, 300, 200, '#23425E', '#4A7A92'),
      rect(0, 630, 1000, 1150, '#2E6078') + rect(0, 630, 1000, 12, '#9AC8D2'),
      fill(circle(560, 850, 270, 150), '#D8E2D2', { opacity: 0.55 }),
      drawManyRandomly(13, 9, ({ between }) => {
        const [x, y] = [between(0, 1000), between(690, 1700)];
        return drawLine(
          `M${x} ${y}l${between(40, 120)} ${between(-16, 16)}l${between(30, 90)} ${between(-20, 20)}`,
          '#7AAEBC',
          5,
        );
      }),
      markMovablePart(
        'flower lotus lily blossom',
        [
          cut(250, 760, 90 * (1 + 0.3 * bloom), 10 + 60 * bloom),
          cut(830, 800, 110 * (1 + 0.3 * bloom), 20 + 60 * bloom),
          cut(200, 1010, 150 * (1 + 0.3 * bloom), 60 * bloom),
          cut(760, 1110, 200 * (1 + 0.3 * bloom), 14 + 60 * bloom),
        ].join(''),
        { does: { bloom: 'bloom open grow spin turn danc glow' } },
      ),
      take || rise ? '' : drawGroundShadow(560, 738, 90, 0.5),
      drawRepeatedly(take > 0 && take < 1 ? 3 : 0, i => {
        // Three rings run a third of a cycle apart, each lasting two seconds. At seconds 1 the
        // first has far 0.5, radii 165 by 60 and half opacity. A ring has faded out when far wraps
        // to 0, which hides the jump back.
        const far = (i / 3 + seconds * 0.5) % 1;
        return drawLine(circle(430 + 80 * down, 760, 60 + far * 210, 22 + far * 76), '#CFE8EA', 9, {
          opacity: 1 - far,
        });
      }),
      group(
        { clip: 'M-200 -400H1200V770Q760 800 500 772T-200 770Z' },
        take > 0 ? arm(430 + 110 * grip, 760 + 560 * (1 - out) + 900 * down, 0) : '',
        markMovablePart(
          'sword',
          shiftAroundPoint(
            560,
            610,
            {
              y: 900 * down - 330 * rise,
              x: -20 * grip,
              turn: 8 * arc(grip) - 5 * rise + 4 * rise * Math.sin(seconds * 2),
            },
            drawShine(560, 500, 330 * rise, '#FFFBE0', 0.8 * rise),
            place(
              fill('M-26 -330V90L0 150L26 90V-330Z', '#F4FAFA') +
                fill('M0 -330H26V90L0 150Z', '#8AA8B4') +
                rect(-96, -352, 192, 34, '#F2A83A', 14) +
                rect(-18, -480, 36, 134, INK, 14) +
                drawLine('M0 -476C70 -470 90 -420 150 -440S230 -400 290 -430', RED, 17),
              { x: 560, y: 610, turn: 5, scale: 0.88 },
            ),
          ),
          { does: { rise: 'ris fly flies float glow lift com levitat shin' } },
        ),
        take > 0 ? arm(430 + 110 * grip, 760 + 560 * (1 - out) + 900 * down, grip) : '',
      ),
      markMovablePart('hand arm lady somebody someone', '', {
        does: { take: 'com tak grab reach catch rise emerg appear hold pull steal get' },
      }),
      drawGroundShadow(330, 1516, 170, 0.45),
      markMovablePart(
        'turnip vegetable root radish hero',
        shiftAroundPoint(
          330,
          1530,
          { y: -130 * hop, turn: 12 * hop * Math.sin(seconds * 6), tall: 1 + 0.08 * hop },
          [
            place(
              fill('M0 -210C-150 -200 -150 -30 -40 20Q-10 50 0 90Q10 50 40 20C150 -30 150 -200 0 -210Z', '#FFF6F8') +
                fill(
                  'M0 -210C-120 -206 -138 -150 -130 -110C-70 -150 70 -150 130 -110C138 -150 120 -206 0 -210Z',
                  ROOT,
                ) +
                drawLine('M0 -200C-20 -270 -60 -290 -90 -330M0 -200V-350M0 -200C20 -270 60 -290 90 -324', LEAF, 22) +
                fill(circle(-96, -340, 40, 54) + circle(0, -370, 40, 54) + circle(96, -334, 40, 54), LEAF) +
                fill('M-124 -70Q0 -10 124 -72L128 -20Q0 40 -120 -18Z', RED) +
                fill('M50 -10L140 130L84 150L10 10Z', RED),
              { x: 330, y: 1440 },
            ),
          ].join(''),
        ),
        { keeps: { hop: 'jump hop danc wak walk mov run bounc shiver sing wiggl' } },
      ),
    ],
    {
      inks: ['#10182E', '#28587A', '#8ABCC8', PAPER, '#FFFAEC'],
      dark: [drawEdgeShadow('foot', 300, 0.35)],
      light: [drawShine(560, 400, 420, '#FFF6DC', 0.3)],
    },
  );
};
