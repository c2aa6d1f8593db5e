/*
 * Draws a long-necked sea beast as SVG markup from a few progress amounts, and gives the position
 * of a pen that seems to sketch it. The parts nest: the head rides on the neck, neck and humps
 * form the body, and the body sits behind a fixed waterline at y 96 with the waves painted over
 * it. The clock acts in proportion to alive, so at alive 0 it moves nothing.
 */
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, circle, parseBrushPath } from '../../lib/path';
import { group, path } from '../../lib/svg';

const [INK, SKIN, PALE, RED] = ['#2E1B12', '#5FA39A', '#F3DFB0', '#C8241A'];
const line = (d: string, strokeWidth = 7) =>
  path(d, { fill: 'none', stroke: INK, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' });

interface Life {
  drawn: number;
  alive: number;
  up: number;
  bite?: number;
  seconds: number;
}

export function monster({ drawn, alive, up, bite = 0, seconds }: Life): string {
  if (drawn <= 0 || up <= 0) return '';
  // The pale shape is laid down first and the coloured one faded in over it, so alive 0.5 gives a
  // half-tinted beast.
  const skin = (d: string) =>
    path(d, { fill: PALE, stroke: INK, strokeWidth: 8, strokeLinejoin: 'round' }) +
    (alive > 0 ? path(d, { fill: SKIN, stroke: INK, strokeWidth: 8, opacity: alive }) : '');
  const bob = (i: number) => alive * 16 * Math.sin(seconds * 4 - i * 1.1);
  // At alive 1 the jaw swings between 12 and 28, and a full bite adds 26 on top, reaching 54.
  const jaw = 12 + alive * (8 + 8 * Math.sin(seconds * 5)) + 26 * bite;
  const hump = (x: number, size: number, i: number) =>
    transformAroundPoint(
      skin(
        brushStrokePath(
          parseBrushPath(`${x - 62} 96 54, ${x - 40} 10 62, ${x} -34 66, ${x + 40} 10 60, ${x + 62} 96 50`),
        ),
      ) +
        line(
          `M${x - 14} -62L${x} -96L${x + 16} -62M${x - 34} 20Q${x - 20} 32 ${x - 8} 18M${x + 4} 4Q${x + 18} 16 ${x + 30} 2`,
        ),
      [x, 96],
      { y: bob(i), wide: size },
    );
  const head =
    transformAroundPoint(
      skin('M-168 -176C-220 -166 -262 -158 -296 -164C-286 -140 -230 -122 -170 -128Z') +
        line('M-270 -158l4 -18M-240 -160l4 -20M-210 -164l4 -20', 6),
      [-172, -150],
      { turn: -jaw },
    ) +
    skin(
      'M-120 -130C-130 -180 -180 -190 -220 -188C-270 -186 -300 -196 -318 -214C-310 -246 -270 -250 -240 -246C-216 -282 -170 -290 -134 -262C-96 -230 -84 -180 -90 -130Z',
    ) +
    path(circle(-190, -240, 19), { fill: '#FFFDF2', stroke: INK, strokeWidth: 6 }) +
    path(circle(-196, -238, 8), { fill: alive > 0.5 ? RED : INK }) +
    line('M-212 -268L-172 -262M-290 -224l8 4M-280 -192l4 18M-250 -188l4 20M-220 -186l4 18', 6);
  const body =
    hump(70, 1, 2) +
    hump(196, 0.78, 3) +
    transformAroundPoint(
      skin(
        'M250 96C262 40 262 0 256 -30C230 -40 214 -66 216 -96C240 -90 256 -80 268 -66C278 -84 296 -96 322 -100C320 -66 306 -42 284 -30C296 10 298 50 296 96Z',
      ),
      [270, 96],
      { turn: alive * 12 * Math.sin(seconds * 4) },
    ) +
    transformAroundPoint(
      skin(brushStrokePath(parseBrushPath('-60 100 78, -40 20 76, -52 -60 70, -100 -140 62, -136 -190 60'))) +
        line('M-4 20L26 0L0 -16M-14 -50L18 -74L-20 -88M-50 -120L-22 -152L-66 -156') +
        head,
      [-50, 96],
      { turn: alive * 5 * Math.sin(seconds * 2.6) - 20 * bite, y: bob(0) },
    );
  const waves = [-150, -20, 110, 240]
    .map((x, i) => line(`M${x - 60} ${98 + (i % 2) * 14}q16 -18 32 0t32 0t32 0t32 0`, 6))
    .join('');
  const seen = box(-360, -330, 740 * drawn, 460);
  // The waterline clip sits outside the sinking transform, so it stays put while the body drops by
  // up to 390. The resting body reaches up to about -290, so that full drop just takes it below
  // 96.
  return group(
    drawn < 1 ? { clip: seen } : {},
    group({ clip: 'M-400 -400H400V96H-400Z' }, transformAroundPoint(body, [0, 0], { y: 390 * (1 - up) })),
    waves,
  );
}

/**
 * Tracks the edge of the reveal in monster: at drawn 0.5 the pen is at x 0 and the clip ends at x
 * 10.
 */
export const penPositionAt = (drawn: number) =>
  [-340 + 680 * drawn, -60 + 130 * Math.sin(drawn * 40) * arc(progressOfMovementStage(drawn, -0.2, 1.2))] as const;
