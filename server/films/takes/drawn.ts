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

/** What lies on it in spots: blood, rust or moss. */
const spotted = (drawing: string, name: string, rgb: string, much: number) =>
  `<filter id="${name}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="0.014" numOctaves="2" seed="4"/><feColorMatrix values="0 0 0 0 ${rgb.replace(/ /g, ' 0 0 0 0 ')} 26 0 0 0 ${-26 * (1 - much)}"/><feComposite in2="SourceAlpha" operator="in" result="spots"/><feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="spots"/></feMerge></filter><g filter="url(#${name})">${drawing}</g>`;
const worn = ({ isBloody, isRusty, isMossy }: Thing, drawing: string) =>
  isBloody
    ? spotted(drawing, 'bloody', '0.56 0.04 0.08', 0.5)
    : isRusty
      ? spotted(drawing, 'rusty', '0.55 0.29 0.14', 0.54)
      : isMossy
        ? spotted(drawing, 'mossy', '0.34 0.53 0.2', 0.52)
        : drawing;
/** Blood isn't seen on what is red by itself. */
const pale = (thing: Thing) => (thing.isBloody && !thing.colour ? { ...thing, colour: '#E4DCCC' } : thing);

/** A thing without the line around it, and what it takes up. */
export const drawnOf = (thing: Thing): Drawn =>
  isDrawn(thing.name)
    ? { drawing: worn(thing, flat(drawingOf(pale(thing)))), box: boxOf(thing) }
    : pieceNamed((thing as { name: string }).name);

/** How tall it is, in grown people. */
export const highOf = (name: string) =>
  isDrawn(name) ? tallOf(name) : ((writingIn(name) ? writingFor(name)?.high : pieceOf(name, name)?.high) ?? 1);
