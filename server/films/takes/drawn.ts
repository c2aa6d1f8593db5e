import { boxOf, drawingOf, isDrawn, type Thing } from '../../../art/things/drawn';
import { tallOf } from '../../../art/things/habits';
import { knowing } from '../../../kit/knowing';
import { pieceOf } from '../props';
import { writingFor } from '../props/writings';
import { writingIn } from '../written';
import { flatHigh, flatNamed, isFlat } from './things/flats';
import { isOwn, ownHigh, ownPiece } from './things/own';
import { become, type Drawn } from './things/states';

/** Things as takes have them: those of the artist, those that only films have, and what somebody has written. */

const TAG = /<[^<>]*>/g;
const EDGE = ' stroke="#0A0613" stroke-width="7"';
const BACK = '<g fill="#0A0613" stroke="#0A0613" stroke-width="14"';
const BELOW = ' fill="none" stroke="#0A0613"';

/** Without the line around several shapes that are one. */
function unbacked(drawing: string) {
  let [rest, from] = ['', 0];
  for (let at = drawing.indexOf(BACK); at >= 0; at = drawing.indexOf(BACK, from)) {
    const end = drawing.indexOf('</g>', at);
    if (end < 0) break;
    rest += drawing.slice(from, at);
    from = end + '</g>'.length;
  }
  return rest + drawing.slice(from);
}

/** Without any line around what is drawn: a darker one below another is one, too. */
const flat = (drawing: string) =>
  unbacked(drawing).replace(TAG, (tag, at: number, whole: string) => {
    const own = tag.indexOf(BELOW);
    if (
      own >= 0 &&
      tag.endsWith('/>') &&
      whole.startsWith(`${tag.slice(0, own)} fill="none" stroke="#`, at + tag.length)
    )
      return '';
    return / fill="(?!none)/.test(tag) ? tag.replace(EDGE, '') : tag;
  });

const SHAPE = /<(?:path|circle|ellipse|rect)\b[^<>]*>/g;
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

/** Blood isn't seen on what is red by itself. */
const pale = (thing: Thing) => (thing.isBloody && !thing.colour ? { ...thing, colour: '#E4DCCC' } : thing);

/** Whatever is under way looks to the right. */
const turned = ({ drawing, box }: Drawn): Drawn => ({
  drawing: `<g transform="translate(${2 * box.x + box.width} 0) scale(-1 1)">${drawing}</g>`,
  box,
});
const LEFTWARD = /^car$/;

const ours = (thing: Thing): Drawn => ({ drawing: flat(drawingOf(pale(thing))), box: boxOf(thing) });
const plain = (thing: Thing): Drawn => {
  const { name } = thing;
  // Some of those that the artist has, too, are drawn anew for films.
  if (isOwn(name)) return ownPiece(name);
  if (isDrawn(name)) return LEFTWARD.test(name) ? turned(ours(thing)) : ours(thing);
  return flatNamed(name) ?? pieceNamed(name);
};

/** A thing without the line around it, and what it takes up. */
export const drawnOf = (thing: Thing): Drawn => become(thing, plain(thing));

/** How tall it is, in grown people. */
export function highOf(name: string) {
  if (isOwn(name)) return ownHigh(name);
  if (isDrawn(name)) return tallOf(name);
  if (isFlat(name)) return flatHigh(name);
  return (writingIn(name) ? writingFor(name)?.high : pieceOf(name, name)?.high) ?? 1;
}
