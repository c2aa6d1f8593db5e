import { mix, rgb } from '../lib/colour';
import { deep, INK } from './limbs';

/** A drawing in two: its colours without their edges, and where each part lies in the dark. */
export interface Planes {
  flat: string;
  /** White where light falls, black where none does. */
  dark: string;
}

type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];
type Way = readonly [x: number, y: number];

const WHOLE: Matrix = [1, 0, 0, 1, 0, 0];
const LIT = '#FFFFFF';
const DARK = '#000000';
const NUMBERS = /-?(?:\d*\.)?\d+(?:e-?\d+)?/gi;

const at = ([a, b, c, d, x, y]: Matrix, [px, py]: Way): Way => [a * px + c * py + x, b * px + d * py + y];
const times = (one: Matrix, [e, f, g, h, x, y]: Matrix): Matrix => {
  const [a, b, c, d] = one;
  return [a * e + c * f, b * e + d * f, a * g + c * h, b * g + d * h, ...at(one, [x, y])];
};

/** Where a group puts what it holds. */
function placed(transform = ''): Matrix {
  let all = WHOLE;
  for (const [, name, text] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [x = 0, y, z] = (text!.match(NUMBERS) ?? []).map(Number);
    if (name === 'translate') all = times(all, [1, 0, 0, 1, x, y ?? 0]);
    if (name === 'scale') all = times(all, [x, 0, 0, y ?? x, 0, 0]);
    if (name === 'skewX') all = times(all, [1, 0, Math.tan((x * Math.PI) / 180), 1, 0, 0]);
    if (name === 'rotate') {
      const [cos, sin] = [Math.cos((x * Math.PI) / 180), Math.sin((x * Math.PI) / 180)];
      const [cx, cy] = [y ?? 0, z ?? 0];
      all = times(all, [cos, sin, -sin, cos, cx - cos * cx + sin * cy, cy - sin * cx - cos * cy]);
    }
  }
  return all;
}

/** How much larger a group makes what it holds. */
const sizeOf = ([a, b, c, d]: Matrix) => Math.sqrt(Math.abs(a * d - b * c)) || 1;

/** What has to be done within a group so that it is this on the sheet. */
function within([a, b, c, d]: Matrix, [x, y]: Way): Way {
  const size = a * d - b * c || 1;
  return [(d * x - c * y) / size, (a * y - b * x) / size];
}

const COUNT: Record<string, number> = { M: 2, L: 2, T: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, A: 7 };

/** The places that a path goes to, one after the other. */
function corners(d: string): Way[] {
  const found: Way[] = [];
  let [x, y] = [0, 0];
  for (const [, letter, text] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const kind = letter!.toUpperCase();
    const isNear = letter !== kind;
    const count = COUNT[kind];
    if (!count) continue;
    const all = (text!.match(NUMBERS) ?? []).map(Number);
    for (let i = 0; i + count <= all.length; i += count) {
      const [fx, fy] = [x, y];
      if (kind === 'H') x = all[i]! + (isNear ? fx : 0);
      else if (kind === 'V') y = all[i]! + (isNear ? fy : 0);
      else {
        // The handles of a curve say how far it bulges.
        if (count === 6 || count === 4)
          for (let k = 0; k + 2 < count; k += 2)
            found.push([(fx + all[i + k]! + (isNear ? fx : 0)) / 2, (fy + all[i + k + 1]! + (isNear ? fy : 0)) / 2]);
        x = all[i + count - 2]! + (isNear ? fx : 0);
        y = all[i + count - 1]! + (isNear ? fy : 0);
      }
      found.push([x, y]);
    }
  }
  return found;
}

/** How thick something is: a sleeve measures the same, however long it is. */
function thickness(all: readonly Way[]) {
  let [area, round] = [0, 0];
  for (const [i, [x, y]] of all.entries()) {
    const [a, b] = all[(i + 1) % all.length]!;
    area += x * b - a * y;
    round += Math.hypot(a - x, b - y);
  }
  return round ? (Math.abs(area) * 1.15) / round : 0;
}

/** The corners of a path, a circle, an ellipse or a box. */
function around(tag: string): Way[] {
  const d = attribute(tag, 'd');
  if (d) return corners(d);
  const number = (name: string, other = 0) => Number(attribute(tag, name) ?? other);
  if (attribute(tag, 'width')) {
    const [x, y, wide, high] = [number('x'), number('y'), number('width'), number('height')];
    return corners(`M${x} ${y}h${wide}v${high}h${-wide}`);
  }
  const [x, y, r] = [number('cx'), number('cy'), number('r')];
  const [rx, ry] = [number('rx', r), number('ry', r)];
  return Array.from({ length: 8 }, (_, i) => [
    x + rx * Math.cos((i * Math.PI) / 4),
    y + ry * Math.sin((i * Math.PI) / 4),
  ]);
}

/** Where a sleeve begins, and how thick it is there: its outline starts and ends on both sides of that. */
function rootOf(outline: readonly Way[], part: number, tone: string) {
  const [[ax, ay], [bx, by]] = [outline[0]!, outline.at(-2)!];
  const r = Math.hypot(ax - bx, ay - by) / 2;
  return `<circle cx="${((ax + bx) / 2).toFixed(1)}" cy="${((ay + by) / 2).toFixed(1)}" r="${(r * part).toFixed(1)}" fill="${tone}"/>`;
}

const attribute = (tag: string, name: string) => new RegExp(`(?:^|\\s)${name}="([^"]*)"`).exec(tag)?.[1];

const isPale = (colour: string) => Math.min(...rgb(colour)) > 214;

/** White things keep a soft edge, or they would be lost before a bright sky. */
const edgeless = (tag: string, fill: string) =>
  fill.startsWith('#') && isPale(fill)
    ? tag.replace(/ stroke="#\w{6}"/, ` stroke="${mix(fill, '#3A2A4A', 0.34)}"`)
    : tag.replace(/ stroke(?:-\w+)?="[^"]*"/g, '');

/** Parts that have grown together, with the edge around them. */
const GROWN =
  /<g (?:clip-path="url\(#(\w+)\)" )?fill="#\w{6}" stroke="#\w{6}" stroke-width="[\d.]+" stroke-linejoin="round">((?:<path d="[^"]*"\/>)+)<\/g><g fill="(#\w{6})">\2<\/g>/g;
/** A cloth, and a line of some colour, each with its edge below it. */
const CLOTH = /<path d="([^"]*)" fill="#0A0613" stroke="#\w{6}"[^>]*\/>(?=<path d="\1")/g;
const PIPE = /<path d="([^"]*)" fill="none" stroke="#0A0613"[^>]*\/>(?=<path d="\1" fill="none" stroke=")/g;
const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g;

/** People are lit from where they look. */
export const lampFor = (looksLeft = false): Way => [looksLeft ? -1 : 1, -0.4];

/** How far a part throws its shadow, at most. */
const CAST = 9;

/** Takes a drawing apart for a light that comes from there; the sheet is 1000 wide, and so high. */
export function planes(drawing: string, light: Way, high: number): Planes {
  const text = drawing
    .replaceAll(
      GROWN,
      (_, sleeve: string | undefined, paths: string, fill: string) =>
        `<part fill="${fill}"${sleeve?.startsWith('sleeve') ? ` data-sleeve="${sleeve.slice(6)}"` : ''}>${paths}</part>`,
    )
    .replaceAll(CLOTH, '')
    .replaceAll(PIPE, '');
  const long = Math.hypot(...light) || 1;
  const [lx, ly] = [light[0] / long, light[1] / long];
  let [flat, dark] = ['', ''];
  const stack: Matrix[] = [WHOLE];
  let [clip, names] = [0, 0];
  let part: { fill: string; paths: string; sleeve?: string } | undefined;

  /** Something with an edge of its own: it is round, and throws a shadow. `parts` are its corners, path by path. */
  const solid = (
    shapes: string,
    parts: Way[][],
    { edge = '', sleeve, matrix = stack.at(-1)! }: { edge?: string; sleeve?: string; matrix?: Matrix } = {},
  ) => {
    const thick = Math.max(...parts.map(thickness));
    const far = thick * sizeOf(matrix);
    const on = (way: number) => {
      const [x, y] = within(stack.at(-1)!, [lx * way, ly * way]);
      return `translate(${x.toFixed(1)} ${y.toFixed(1)})`;
    };
    const paint = (tone: string) => `fill="${tone}"${edge && ` stroke="${tone}" ${edge}`}`;
    // A sleeve goes on into the shoulder: nothing parts them, on the side of the light nor on the dark one.
    const isLit = sleeve === '1';
    dark += `<g transform="${on(-Math.min(CAST, far * 0.3))}" ${paint(DARK)}>${shapes}</g>${isLit ? rootOf(parts[0]!, 1.42, LIT) : ''}<g ${paint(DARK)}>${shapes}</g>`;
    // Nothing can be cut out where the sheet has ended.
    const spots = parts.flat().map(one => at(matrix, one));
    const [xs, ys] = [spots.map(([x]) => x), spots.map(([, y]) => y)];
    if (Math.max(...xs) < 4 || Math.min(...xs) > 996 || Math.max(...ys) < 4 || Math.min(...ys) > high - 4) return;
    const name = `p${names++}`;
    const root = sleeve ? rootOf(parts[0]!, isLit ? 1.7 : 1.2, isLit ? LIT : DARK) : '';
    dark += `<clipPath id="${name}">${shapes}</clipPath><g clip-path="url(#${name})"><g transform="${on(far * 0.5)}" ${paint(LIT)}>${shapes}</g>${root}</g>${sleeve ? rootOf(parts[0]!, 1.08, isLit ? LIT : DARK) : ''}`;
  };

  for (const [whole, end, name, inner, closed] of text.matchAll(TAG)) {
    const tag = inner ?? '';
    if (name === 'clipPath') clip += end ? -1 : 1;
    if (clip || name === 'clipPath') {
      flat += whole;
      dark += whole;
      continue;
    }
    if (name === 'part') {
      if (!end) part = { fill: attribute(tag, 'fill')!, paths: '', sleeve: attribute(tag, 'data-sleeve') };
      else if (part) {
        flat += `<g fill="${part.fill}">${part.paths}</g>`;
        const paths = [...part.paths.matchAll(/ d="([^"]*)"/g)].map(([, d]) => corners(d!));
        solid(part.paths, paths, { sleeve: part.sleeve });
        part = undefined;
      }
      continue;
    }
    if (part) {
      part.paths += whole;
      continue;
    }
    if (name === 'g') {
      if (end) stack.pop();
      else if (!closed) stack.push(times(stack.at(-1)!, placed(attribute(tag, 'transform'))));
      flat += whole;
      dark += whole.replace(/ (?:fill|stroke)="#\w{6}"/g, '');
      continue;
    }
    const [fill, stroke, lit] = [attribute(tag, 'fill'), attribute(tag, 'stroke'), attribute(tag, 'data-lit')];
    const shape = `<${name}${tag.replace(/ (?:fill|stroke|stroke-\w+|fill-opacity|data-\w+)="[^"]*"/g, '')}/>`;
    const form = attribute(tag, 'data-form');
    if (form) {
      // Whatever knows its own forms says itself where they are dark.
      if (form === 'lit') flat += edgeless(whole, fill ?? INK);
      dark += shape.replace('/>', ` fill="${form === 'lit' ? LIT : DARK}"/>`);
      continue;
    }
    if (!fill || fill === 'none' || !fill.startsWith('#')) {
      // A seam takes the colour of what it runs over.
      if (stroke === INK) {
        if (Number(attribute(tag, 'stroke-opacity') ?? 1) > 0.45)
          flat += whole.replace(/ stroke-opacity="[^"]*"/, '').replace(`"${INK}"`, `"${INK}" stroke-opacity="0.42"`);
      } else flat += whole;
      continue;
    }
    if (lit) {
      flat += whole.replace(/ data-lit="[^"]*"/, '');
      dark += shape.replace('/>', ` fill="${DARK}" fill-opacity="0.4"/>`);
      continue;
    }
    const isEdged = stroke && stroke !== fill && (stroke === INK || stroke === deep(fill));
    const isCloth = stroke === fill;
    if (!isEdged && !isCloth) {
      flat += whole;
      // What is drawn on something else lies in its shadow; a head has none of that.
      if (!attribute(tag, 'fill-opacity') && thickness(around(tag)) * sizeOf(stack.at(-1)!) > 40)
        dark += shape.replace('/>', ` fill="${LIT}"/>`);
      continue;
    }
    flat += isCloth ? whole : edgeless(whole, fill);
    solid(shape, [around(tag)], {
      edge: isCloth ? `stroke-width="${attribute(tag, 'stroke-width')}" stroke-linejoin="round"` : '',
      matrix: times(stack.at(-1)!, placed(attribute(tag, 'transform'))),
    });
  }
  return { flat, dark };
}
