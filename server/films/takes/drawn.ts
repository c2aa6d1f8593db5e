import { tallOf } from '../../drawing/habits';
import { type Box, boxOf, drawingOf, isDrawn, type Thing } from '../../drawing/things';
import { knowing } from '../../kit/knowing';
import { pieceOf } from '../scenes/props';
import { writingFor } from '../scenes/writings';
import { writingIn } from '../written';

/** Things as takes have them: those of the artist, those that only films have, and what somebody has written. */

interface Drawn {
  drawing: string;
  box: Box;
}

const INKED = / stroke="#[0-9A-Fa-f]{6}" stroke-width="7"/g;
const SHAPE = /<(?:path|circle|ellipse|rect)\b[^>]*>/g;
/** No line is around what has a colour. */
const unlined = (shape: string) =>
  / stroke="/.test(shape) || !/ fill="(?!none)/.test(shape) ? shape : shape.replace(/^<\w+/, '$& stroke="none"');

/** Of those that only films have; something written is named by its words. */
const pieceNamed = knowing(200, (name: string): Drawn => {
  const { wide, high, drawing } = pieceOf(writingIn(name) ? 'writing' : name, name) ?? MISSING;
  return {
    drawing: `<g stroke="#1A1020" stroke-width="2.4" stroke-linejoin="round">${drawing.replace(SHAPE, unlined)}</g>`,
    box: { x: 0, y: 0, width: wide * 100, height: high * 100 - 2 },
  };
});
const MISSING = { wide: 1, high: 1, drawing: '' };

/** A thing without the line around it, and what it takes up. */
export const drawnOf = (thing: Thing): Drawn =>
  isDrawn(thing.name)
    ? { drawing: drawingOf(thing).replace(INKED, ''), box: boxOf(thing) }
    : pieceNamed((thing as { name: string }).name);

/** How tall it is, in grown people. */
export const highOf = (name: string) =>
  isDrawn(name) ? tallOf(name) : ((writingIn(name) ? writingFor(name)?.high : pieceOf(name, name)?.high) ?? 1);
