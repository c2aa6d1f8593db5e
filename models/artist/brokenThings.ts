/*
 * Turns a finished drawing, passed in as SVG markup, into one moment of its breaking or opening.
 * Both functions only build strings, and `part` is the progress: at 0 everything is still in
 * place, and a larger value moves it further.
 */
import { dice } from '../../art/lib/light';
import type { Rectangle } from '../../art/lib/path';

const PIECES_PER_SIDE = 4;

/** The pieces fall to the ground, or an explosion throws them around. */
export function breakApart(
  drawing: string,
  { x, y, width, height }: Rectangle,
  { part, isBlast, floor }: { part: number; isBlast: boolean; floor: number },
) {
  // The same seed in each call keeps the cracks and paths equal from one moment to the next.
  // Adding or moving a `random()` call changes the pieces.
  const random = dice(7);
  const corners = Array.from({ length: (PIECES_PER_SIDE + 1) ** 2 }, (_, i) => {
    const [column, row] = [i % (PIECES_PER_SIDE + 1), Math.floor(i / (PIECES_PER_SIDE + 1))];
    // Outer corners lie a tenth outside the box (k = 0 gives -0.1, k = 4 gives 1.1), so lines that
    // overhang it aren't cut off. Inner ones shift by at most 0.35 of a cell, so neighbours can't
    // swap places.
    const at = (k: number) => (k % PIECES_PER_SIDE ? k + random() * 0.7 - 0.35 : k * 1.2 - 0.4) / PIECES_PER_SIDE;
    return [x + at(column) * width, y + at(row) * height] as const;
  });
  const pieces = Array.from({ length: PIECES_PER_SIDE ** 2 }, (_, i) => {
    // A row has five corners but four pieces, so one corner is skipped per finished row: piece 4
    // starts at corner 5.
    const first = i + Math.floor(i / PIECES_PER_SIDE);
    // This order walks round the piece; 0, 1, 5, 6 would make its outline cross itself.
    const edge = [0, 1, PIECES_PER_SIDE + 2, PIECES_PER_SIDE + 1].map(k => corners[first + k]!);
    const [cx, cy] = [0, 1].map(c => edge.reduce((sum, corner) => sum + corner[c]! / 4, 0)) as [number, number];
    const aside = (cx - x) / width - 0.5;
    const reach = (isBlast ? 2.2 : 0.7) * (0.6 + random() * 0.8);
    const dx = aside * width * reach * part;
    // The sine is zero at both ends, so a blast lifts the pieces and lets them come down again.
    const thrown = isBlast ? height * (0.4 + 0.7 * random()) * Math.sin(part * Math.PI) : 0;
    // Squaring `part` makes the fall speed up, and the outer maximum stops a piece below its
    // landing height from being pulled upwards.
    const dy = Math.max(0, Math.min(floor, y + height) - height * 0.1 * random() - cy) * part ** 2 - thrown;
    const turn = (aside * 160 + random() * 80 - 40) * part * (isBlast ? 2 : 1);
    return `<clipPath id="piece${i}"><path d="M${edge.map(corner => corner.join(' ')).join('L')}Z"/></clipPath><g transform="translate(${dx} ${dy}) rotate(${turn} ${cx} ${cy}) translate(${cx} ${cy}) scale(${1 - 0.3 * part}) translate(${-cx} ${-cy})"><g clip-path="url(#piece${i})"><use href="#whole"/></g></g>`;
  });
  return `<defs><g id="whole">${drawing}</g></defs>${pieces.join('')}`;
}

/** The door turns on its left edge. Its frame stays, and it is dark within. */
export function openDoor(drawing: string, { x, y, width, height }: Rectangle, part: number) {
  // Moving the bottom left corner to the origin first keeps the hinge still while the leaf narrows
  // to 40% of its width.
  const leaf = `translate(${x} ${y + height}) skewY(${7 * part}) scale(${1 - 0.6 * part} 1) translate(${-x} ${-y - height})`;
  const dark = `<path d="M${x + width * 0.04} ${y + height * 0.03}h${width * 0.92}v${height * 0.92}h${-width * 0.92}Z" fill="#140E1C"/>`;
  return `${drawing}${dark}<g transform="${leaf}">${drawing}</g>`;
}
