/*
 * Draws a flower whose petals have a road winding between them, with a camel walking on it under a
 * pale sun. The two back petals come before the road and the three front ones after it, which
 * makes the road emerge from inside the flower.
 */
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SKY, PETAL, DEEP, LIGHT, ROAD, STEM] = ['#FFB31F', '#7A3FC4', '#55249A', '#A56FE8', '#E8321E', '#1F7A4A'];

/**
 * Stroked twice, wide for the road and thin for its centre line, so both follow the same curve.
 */
const ROUTE =
  'M500 740C500 620 650 590 640 500C630 410 480 430 390 380C310 330 330 280 460 280C600 280 800 310 1020 230';

/**
 * The root is at 0, 0, so turned copies fan out from one point.
 */
const petal = 'M0 0C-190 -90 -210 -420 0 -600C210 -420 190 -90 0 0Z';

const camel = fill(
  'M-60 0V-46C-62 -70 -44 -74 -36 -92C-28 -112 -12 -112 -4 -92C4 -76 14 -76 22 -92C32 -112 46 -104 50 -84C58 -70 66 -76 68 -100C70 -122 84 -128 102 -118L100 -106L84 -102C86 -70 76 -52 56 -46V0H44V-36H-44V0Z',
  '#2A1040',
);

export const drawSaffronClerkSongCover = () =>
  poster(
    SKY,
    drawSvgLine('M500 1010V860', 44, STEM),
    [-40, 40].map(turn => place(fill(petal, DEEP), { x: 500, y: 930, turn, scale: 0.84 })).join(''),
    drawSvgLine(ROUTE, 70, ROAD),
    drawSvgLine(ROUTE, 9, '#FFD98A'),
    [-17, 17].map(turn => place(fill(petal, PETAL), { x: 500, y: 940, turn, scale: 0.82 })).join(''),
    place(fill(petal, LIGHT), { x: 500, y: 950, scale: 0.64 }),
    place(camel, { x: 620, y: 252, scale: 1.75, turn: 2 }),
    fill(circle(200, 170, 84), '#FFF2C4'),
  );
