/*
 * Draws a spacecraft airlock with a suit, a pair of gloves and a round window, and exports the
 * starry backdrop that the wood view also uses. The suit is built around its own feet at 0, 0 with
 * the body at negative y, then placed on the floor, and the whole figure is moved from there.
 * Amounts such as wave or walk set how far a pose goes, while seconds drives the swinging within
 * it.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawGround, drawSky, drawStars } from './kit/land';
import { arc, shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';

const [INK, MIST, GREEN, WHITE] = ['#0A0820', '#B8A8E8', '#5AC88A', '#F4F0FF'];

/**
 * y is how far down the sky and stars reach; the round window asks for 900, as its clip hides the
 * rest.
 */
export const drawOuterSpace = (y = 1778) => drawSky([INK, '#1A1450', '#4A2A8A'], y) + drawStars(150, y, WHITE, 11);

/**
 * side is 1 or -1 and mirrors the hand: it reverses the order of finger offsets and moves the
 * thumb across. For side 1 the thumb sits at x - 44, for side -1 at x + 44.
 */
const mitten = (x: number, y: number, side: number) =>
  rect(x - 50, y - 8, 100, 96, '#B8A8E8', 34) +
  drawRepeatedly(4, i => rect(x - 50 + i * 26, y + 50 + [0, 10, 8, -4][side > 0 ? 3 - i : i]!, 22, 78, '#D8D0F0', 11)) +
  place(rect(-12, 0, 24, 78, '#D8D0F0', 12), { x: x - side * 44, y: y + 14, turn: side * 34 });

export const drawAirlock: StoryPlaces['views'][string] = ({
  wave = 0,
  float = 0,
  walk = 0,
  nod = 0,
  lift = 0,
  hooks = 0,
  seconds = 0,
} = {}) => {
  // The arm is fully up once wave reaches a third, or as far as lift asks if that is more. A wave
  // of 0.2 gives 0.6.
  const up = Math.max(lift, Math.min(1, wave * 3));
  // The hand starts to swing only above 0.3, when the arm is already nine tenths up, so the
  // greeting does not begin with it hanging.
  const greet = wave > 0.3 ? Math.sin(seconds * 8) : 0;
  // One glove drawing serves for both: the one at x 840 lies beyond 740 and is flipped, the one at
  // 640 is not.
  const glove = (x: number) =>
    place(
      drawRepeatedly(4, i => rect(-54 + i * 28, -130 + [22, 4, 0, 14][i]!, 25, 96, '#D8D0F0', 12)) +
        rect(-54, -62, 109, 96, MIST, 22) +
        place(rect(-13, -70, 27, 84, '#D8D0F0', 13), { x: -56, y: 4, turn: -38 }) +
        rect(-40, 26, 82, 44, '#FF8A6A', 8) +
        rect(-30, 66, 62, 90, '#4A4086'),
      { x, y: 960, flip: x > 740 },
    );
  // The hanger is left out as soon as the suit floats or walks, and the hands appear only when it
  // moves or raises its arm, so at rest it hangs empty. Only the arm on side 1 rises; the other
  // just sways while floating. The torso follows the limbs to cover their joints. nod turns the
  // helmet about 0, -980, at the neck, and needs the closing g tag at the end.
  const suit =
    (float > 0 || walk > 0
      ? ''
      : rect(-210, -1300, 420, 26, INK, 12) + drawLine('M-90 -1290V-1160M90 -1290V-1160', INK, 15)) +
    [-1, 1]
      .map(
        side =>
          fill(
            `M${side * 14} -560C${side * 20} -400 ${side * 26} -260 ${side * 34} -90H${side * 150}C${side * 170} -260 ${side * 176} -420 ${side * 168} -600Z`,
            side < 0 ? WHITE : '#D8D0F0',
          ) +
          rect(side * 92 - 68, -330, 136, 26, '#FF8A6A') +
          rect(side * 96 - 76, -116, 152, 124, '#9A8AD8', 26) +
          rect(side * 96 - 90, -18, 180, 30, INK, 12) +
          shiftAroundPoint(
            side * 176,
            -960,
            { turn: side > 0 ? -146 * up + 17 * greet : 10 * float * Math.sin(seconds * 2) },
            fill(
              `M${side * 150} -1010C${side * 250} -990 ${side * 276} -860 ${side * 262} -560H${side * 164}C${side * 170} -700 ${side * 160} -800 ${side * 130} -860Z`,
              side < 0 ? WHITE : '#D8D0F0',
            ) +
              rect(side * 212 - 56, -600, 112, 40, '#FF8A6A', 8) +
              (up > 0 || float > 0 || walk > 0 ? mitten(side * 212, -560, side) : ''),
          ),
      )
      .join('') +
    fill(
      'M-172 -1010C-120 -1060 120 -1060 172 -1010C192 -860 186 -700 174 -540H-174C-186 -700 -192 -860 -172 -1010Z',
      WHITE,
    ) +
    fill(
      'M60 -1040C120 -1040 150 -1030 172 -1010C192 -860 186 -700 174 -540H90C110 -700 110 -900 60 -1040Z',
      '#D8D0F0',
    ) +
    rect(-96, -850, 192, 150, MIST, 18) +
    ['#FF6A5A', '#FFC85A', GREEN].map((colour, i) => fill(circle(-54 + i * 54, -806, 15), colour)).join('') +
    rect(-66, -762, 132, 34, '#4A4086', 8) +
    drawLine('M96 -780C190 -760 190 -640 110 -620', '#FF8A6A', 17) +
    `<g transform="rotate(${9 * nod * Math.sin(seconds * 4)} 0 -980)">` +
    fill(circle(0, -1130, 170, 164), WHITE) +
    fill(circle(8, -1126, 132, 120), '#4A2A5E') +
    group(
      { clip: circle(8, -1126, 132, 120) },
      fill(circle(70, -1060, 110), '#FFB87A') + fill(circle(100, -1030, 110), '#C8607A'),
    ) +
    drawLine('M-86 -1170Q-66 -1216 -20 -1226', '#FFFFFF', 13) +
    '</g>';
  // The floor shadow follows walk by the same 330 as the suit. It shrinks and fades with height:
  // at float 1 its size goes from 250 to 125 and its strength from 0.5 to 0.15. The floor's cross
  // lines lie at 1390, 1500 and 1690, with gaps that widen towards the viewer to suggest depth.
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#7A70B4'),
      drawRepeatedly(4, i => rect(i * 330 - 4, 0, 9, 1240, '#5E5498')),
      fill(circle(740, 440, 262), '#4A4086') + fill(circle(740, 440, 226), INK),
      group(
        { clip: circle(740, 440, 216) },
        drawOuterSpace(900),
        fill(circle(800, 560, 170), '#E8A87A') + fill(circle(846, 606, 170), '#C8607A'),
        drawLine('M560 640Q800 640 1000 430', '#FFE2B8', 13),
      ),
      drawRepeatedly(10, i => fill(circle(740 + Math.cos(i * 0.628) * 244, 440 + Math.sin(i * 0.628) * 244, 13), MIST)),
      markMovablePart(
        'glove',
        rect(530, 800, 420, 30, INK, 12) +
          [640, 840]
            .map((x, i) => shiftAroundPoint(x, 1110, { turn: 18 * hooks * Math.sin(seconds * 7 + i) }, glove(x)))
            .join(''),
        { does: { hooks: 'wav mov clap danc wiggl greet shak' } },
      ),
      drawGround(1240, ['#6A60A8', '#2A2260']),
      drawRepeatedly(9, i =>
        fillArea(
          `${i * 130 - 60} 1240,${i * 130 + 10} 1240,${i * 130 - 30} 1300,${i * 130 - 100} 1300`,
          i % 2 ? '#FFC85A' : INK,
        ),
      ),
      drawRepeatedly(9, i => drawLine(`M${500 + (i - 4) * 150} 1300L${500 + (i - 4) * 330} 1778`, '#4A4086', 7)),
      drawRepeatedly(3, i => drawLine(`M0 ${1390 + i * i * 40 + i * 70}H1000`, '#4A4086', 7)),
      drawGroundShadow(280 + 330 * walk, 1560, 250 * (1 - 0.5 * float), 0.5 * (1 - 0.7 * float)),
      markMovablePart(
        'astronaut man suit spaceman cosmonaut spacesuit person somebody someone figure hero',
        shiftAroundPoint(
          280,
          900,
          {
            y: -380 * float + 24 * float * Math.sin(seconds * 2),
            x: 330 * walk + 90 * float,
            turn: 15 * float + 5 * float * Math.sin(seconds * 1.3) + 3 * Math.sin(seconds * 6) * arc(walk),
            size: 1 - 0.12 * float,
          },
          place(suit, { x: 280, y: 1560 }),
        ),
        {
          does: {
            float: 'float fly flies ris levitat hover drift up weightless',
            walk: 'walk step go com march leav run',
            wave: 'wav greet salut',
            lift: 'lift rais hand arm reach point',
          },
          keeps: { nod: 'nod shak look turn talk speak' },
        },
      ),
      drawGroundShadow(760, 1500, 80) + drawPlacedThing('cup', 760, 1500, 120, { colour: '#FF8A6A' }),
    ],
    {
      dark: [drawEdgeShadow('foot', 360, 0.4), drawEdgeShadow('top', 160, 0.3)],
      light: [drawShine(760, 470, 380, '#FFD8B8', 0.4), drawShine(250, 440, 260, '#FFFFFF', 0.25)],
    },
  );
};
