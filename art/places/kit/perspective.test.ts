/*
 * Checks the perspective code in two ways: by comparing rendered pixels of a drawing before and
 * after a mapping that changes nothing, and by comparing points of a room corner.
 */
import { Resvg } from '@resvg/resvg-js';
import { wrapInSvg } from '../../lib/svg';
import { createRoomCorner } from './corner';
import { drawCurtain, drawShelves } from './furnishing';
import { drawInPerspective } from './perspective';
import { drawLine, fill, rect } from './placeDrawing';
import { drawWindow } from './rooms';

const pixels = (drawing: string) =>
  new Resvg(wrapInSvg(400, 400, rect(0, 0, 400, 400, '#888888'), drawing)).render().pixels;

test('a perspective that moves no point leaves a drawing unchanged', () => {
  // Brings together what the path conversion has to handle: an arch, tied folds, rounded corners,
  // nested and mirrored transforms, and relative curves with t.
  const drawing =
    drawShelves(20, 20, 120, 160, '#8A5A34', ['books', 'jars']) +
    drawWindow(190, 40, 90, 150, '#C8E2F0', { shape: 'arch', view: rect(190, 120, 90, 90, '#3A6A4A') }) +
    drawCurtain(300, 20, 80, 170, '#A8303A', -1) +
    `<g transform="translate(120 300) rotate(30) scale(1.5 -1)">${rect(-30, -20, 60, 40, '#E8C25A', 12)}</g>` +
    `<g transform="rotate(-20 280 300)">${drawLine('M220 300q20 -30 40 0t40 0t40 0', '#1A1828', 8)}${fill('M250 330h40v20l-20 10Z', '#FFFFFF')}</g>`;
  const [before, after] = [pixels(drawing), pixels(drawInPerspective(drawing, (x, y) => [x, y]))];
  // Exact equality would fail, because coordinates are rounded to one decimal and arcs become
  // plain curves. Of 640,000 channel values, fewer than 1,280 may differ by more than 60.
  const strayed = before.filter((value, i) => Math.abs(value - after[i]!) > 60).length;
  expect(strayed / before.length).toBeLessThan(0.002);
});

test('both walls of a room corner meet at its edge, and get taller towards the viewer', () => {
  const room = createRoomCorner({
    x: 500,
    foot: 700,
    high: 600,
    eye: 400,
    turn: 45,
    left: '#AAAAAA',
    floor: '#555555',
  });
  expect(room.at(0, 0)).toEqual([500, 700]);
  const [tall, near] = [room.at(0, 0, 600)[1], room.at(400, 0, 600)[1]];
  // Compares the wall's height 400 along with its height at the edge; y grows downwards, so height
  // is foot minus top.
  expect(room.at(400, 0)[1] - near).toBeGreaterThan(700 - tall);
  expect(room.at(400, 0)[0]).toBeLessThan(500);
  expect(room.at(0, 400)[0]).toBeGreaterThan(500);
});
