/*
 * Draws a football with a crest of green spikes. X, Y and R fix the ball for the spikes, the
 * panels and the clip, so moving it mostly means changing those; the last two strokes have fixed
 * coordinates.
 */
import { circle, polygon } from '../../../../art/lib/path';
import { drawSvgLine, fill, group } from '../../../../art/lib/svg';
import { poster } from './flat';

const [PINK, GREEN, WHITE, INK] = ['#FF3D7F', '#C6FF3A', '#FFFDF4', '#17141F'];
const [X, Y, R] = [500, 610, 290];

/**
 * Angles run clockwise from the top. A turn of 1 is a full fifth, so 0 puts a corner on top and
 * 0.5 a flat side.
 */
const patch = (x: number, y: number, r: number, turn: number) =>
  polygon(
    Array.from({ length: 5 }, (_, i) => {
      const at = ((i + turn) / 5) * Math.PI * 2;
      return [x + Math.sin(at) * r, y - Math.cos(at) * r];
    }),
  );

const hair = Array.from({ length: 7 }, (_, i) => {
  const at = (-62 + i * 20.6) * (Math.PI / 180);
  const [px, py] = [X + Math.sin(at) * (R - 30), Y - Math.cos(at) * (R - 30)];
  // The middle spike, i = 3, is 290 long and the outer two are 200. Bases start 30 inside the rim,
  // so the ball painted later covers them.
  const long = 290 - Math.abs(i - 3) * 30;
  const [dx, dy] = [Math.cos(at) * 66, Math.sin(at) * 66];
  return `M${px - dx} ${py - dy}L${px + Math.sin(at) * long} ${py - Math.cos(at) * long}L${px + dx} ${py + dy}Z`;
}).join('');

export const drawFallowRoadSongCover = () =>
  poster(
    PINK,
    fill(hair, GREEN),
    fill(circle(X, Y, R), WHITE),
    group(
      { clip: circle(X, Y, R) },
      fill(
        patch(X, Y, 104, 0) +
          [0, 1, 2, 3, 4]
            .map(i => {
              const at = (i / 5) * Math.PI * 2;
              // Half a turn points a corner of each outer panel at the centre, 286 - 110 = 176
              // out, so seams ending at 190 overlap it.
              return patch(X + Math.sin(at) * 286, Y - Math.cos(at) * 286, 110, 0.5);
            })
            .join(''),
        INK,
      ),
      drawSvgLine(
        [0, 1, 2, 3, 4]
          .map(i => {
            const at = (i / 5) * Math.PI * 2;
            return `M${X + Math.sin(at) * 100} ${Y - Math.cos(at) * 100}L${X + Math.sin(at) * 190} ${Y - Math.cos(at) * 190}`;
          })
          .join(''),
        15,
        INK,
      ),
    ),
    drawSvgLine('M742 690L842 800C880 850 940 800 900 760L800 660', 17, INK) +
      drawSvgLine('M742 690Q716 640 762 636L800 660', 17, INK),
  );
