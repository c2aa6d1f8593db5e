import {
  at,
  IDENTITY_MATRIX,
  multiplyMatrices,
  parseShapeCoordinates,
  parseTransform,
  readSvgAttribute,
  SVG_TAG_PATTERN,
  type SvgMatrix,
} from '../bodies/svgTransforms';

/** Clipped drawings are removed if they are farther outside the picture than this, in thousandths of its width. */
const FAR = 100;
/** Finds clipped and transparent groups, which the renderer draws on a separate layer. */
const LAYER = /clip-path|<g\b[^<>]* opacity="0?\./;
const FORMS = /^(?:path|circle|ellipse|rect)$/;

interface Group {
  matrix: SvgMatrix;
  before?: { text: string; done: number; from: number };
  box: [left: number, top: number, right: number, bottom: number];
  isSeen?: boolean;
}

const groupOf = (matrix: SvgMatrix): Group => ({
  matrix,
  box: [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY],
});

function widen({ box }: Group, [left, top, right, bottom]: Group['box']) {
  box[0] = Math.min(box[0], left);
  box[1] = Math.min(box[1], top);
  box[2] = Math.max(box[2], right);
  box[3] = Math.max(box[3], bottom);
}

/** Removes clipped and transparent parts outside the picture, because they crash the renderer and the whole process. */
export function removePartsOutsidePicture(drawing: string, high: number): string {
  if (!LAYER.test(drawing)) return drawing;
  const stack = [groupOf(IDENTITY_MATRIX)];
  let [text, done, clips, measured] = ['', 0, 0, 0];
  const isOn = ({ isSeen, box: [left, top, right, bottom] }: Group) =>
    isSeen || (left < 1000 + FAR && right > -FAR && top < high + FAR && bottom > -FAR);
  for (const { 0: whole, 1: end, 2: name, 3: tag = '', 4: closed, index } of drawing.matchAll(SVG_TAG_PATTERN)) {
    if (name === 'clipPath') clips += end ? -1 : 1;
    if (clips || name === 'clipPath') continue;
    const group = stack.at(-1)!;
    if (name === 'g' && end && stack.length > 1) {
      stack.pop();
      const { before } = group;
      if (before) measured--;
      if (before && !isOn(group)) {
        text = before.text + drawing.slice(before.done, before.from);
        done = index + whole.length;
      } else {
        widen(stack.at(-1)!, group.box);
        stack.at(-1)!.isSeen ||= group.isSeen;
      }
    } else if (name === 'g' && !end && !closed) {
      const next = groupOf(multiplyMatrices(group.matrix, parseTransform(readSvgAttribute(tag, 'transform'))));
      if (readSvgAttribute(tag, 'clip-path') || Number(readSvgAttribute(tag, 'opacity') || 1) < 1) {
        next.before = { text, done, from: index };
        measured++;
      }
      stack.push(next);
    } else if (measured && !end && !group.isSeen) {
      if (FORMS.test(name!)) {
        const matrix = multiplyMatrices(group.matrix, parseTransform(readSvgAttribute(tag, 'transform')));
        for (const one of parseShapeCoordinates(tag)) {
          const [x, y] = at(matrix, one);
          widen(group, [x, y, x, y]);
        }
      }
      // Parts whose size can't be measured are never removed.
      group.isSeen = !FORMS.test(name!) || isOn(group);
    }
  }
  return text + drawing.slice(done);
}
