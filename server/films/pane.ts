/*
 * Finds out from a text whether a scene is seen through a window, and draws that window over each
 * frame. From a vehicle, the picture outside is replaced by hills and trees that go by, in colours
 * taken from the picture itself. The order of drawing matters: first the land, then what falls
 * through the air, then the drops on the glass, and last the frame and wall, which cover whatever
 * sticks out past the opening. Movement runs in whole rounds, so the end of a film meets its
 * beginning.
 */
import sharp from 'sharp';
import { dice } from '../../assets/src/world/light';
import type { Layer } from './lens';
import type { Moment } from './moment';
import { type Air, movesIn } from './moves';
import { inTheAir } from './weather';

/** A window through which everything is seen that happens outside. */
export interface Pane {
  /** Of a train, a car or a plane: the land goes by. */
  isMoving: boolean;
  isRainy: boolean;
  /** What else falls out there. */
  air?: Air;
}

const VEHICLE =
  /\b(?:train|tram|subway|bus|coach|car|taxi|truck|plane|airplane|aeroplane|jet|ferry|boat|carriage|vehicle)(?:['’]s)? windows?\b/i;
const ON_GLASS =
  /\b(?:rain|raindrops?|drops|droplets|water)\b[^.;]{0,30}\b(?:down|on|against|over) (?:an?|the|my|his|her) (?:[\w-]+ ){0,2}(?:window(?: ?pane)?|glass|windshield|windscreen)s?\b/i;

/** "On a train, looking out of the window" */
const ABOARD =
  /,? ?\b(?:on|in|inside|aboard) (?:an?|the) (?:[\w-]+ )?(?:train|tram|subway|bus|car|taxi|plane|ferry)\b/gi;
/**
 * ABOARD has the g flag, so test() would remember where it stopped and could miss a match in the
 * next text. search() begins at the start each time.
 */
const isAboard = (text: string) =>
  text.search(ABOARD) >= 0 && /\bout (?:of )?(?:the |an? )?windows?\b|\bby the window\b/i.test(text);

export function paneIn(text: string): Pane | undefined {
  const isMoving = VEHICLE.test(text) || isAboard(text);
  if (!isMoving && !ON_GLASS.test(text)) return undefined;
  const { air } = movesIn(text);
  // Rain is shown as drops on the glass and is therefore not handed on as something that falls
  // outside. Snow, for example, would not be held back here.
  return {
    isMoving,
    air: air === 'rain' ? undefined : air,
    isRainy: /\b(?:rain\w*|drops|droplets|storm\w*|drizzle)\b/i.test(text),
  };
}

/** What is seen through it: neither the window nor the drops on it. */
export const outsideOf = (text: string) =>
  (isAboard(text) ? text.replace(ABOARD, '') : text)
    .replace(
      /\b(?:(?:looking|seen|view|watching|gazing|staring) )?(?:\w+ing )?(?:down|on|against|over|through|out of|out|from|outside) (?:of )?(?:an?|the|my|his|her) (?:[\w-]+ ){0,3}?(?:window(?: ?pane)?|glass|windshield|windscreen)s?\b/gi,
      ',',
    )
    // It has a sill of its own.
    .replace(/\bon (?:an?|the|my) (?:window ?)?sill\b/gi, '')
    .replace(/\b(?:heavy |soft |light )?(?:rain ?drops?|rain(?:y|ing)?|drops|droplets|drizzle)\b/gi, 'overcast')
    .replace(/\b(?:going|passing|rushing|rolling|flying|gliding|sliding) (?:by|past)\b|\boutside\b/gi, '')
    // Something has to be seen behind the drops.
    .replace(/^[\s,]*overcast(?=[\s,]*(?:at |in the |$))/i, 'city, overcast');

/** Hills, the far ones first: where they begin and how high they are, and how often they pass in five seconds. */
const HILLS = [
  { top: 0.47, high: 0.05, rounds: 1, wide: 2.4, at: 0.72, haze: 0.4 },
  { top: 0.56, high: 0.05, rounds: 1, wide: 1.2, at: 0.72, haze: 0.16 },
  { top: 0.66, high: 0.035, rounds: 2, wide: 1.1, at: 0.74, haze: 0 },
];
const TREES = 7;

/** The land as it goes by, in the colours that it has. */
function landOf({ data, width, left, top }: Layer, w: number, h: number) {
  const rowOf = (at: number) => {
    const sum = [0, 0, 0];
    for (let x = 0; x < w; x += 4)
      for (let c = 0; c < 3; c++) sum[c]! += data[((Math.round(top + at * h) * width + left + x) * 3 + c) | 0]!;
    // One pixel in four was summed up, hence the 4.
    return sum.map(value => (value * 4) / w);
  };
  // What stands there would stand still: of the sky only its colours are left.
  const sky = Array.from({ length: Math.ceil(h * 0.62) }, (_, y) => rowOf((Math.min(y, h * 0.44) + 0.5) / h));
  // The further off the hills are, the more they take on the lowest sky colour: 0.4 of the way for
  // the first, none for the last.
  const colours = HILLS.map(({ at, haze }) => rowOf(at).map((value, c) => value + (sky.at(-1)![c]! - value) * haze));
  return (layer: Layer, { part, total }: Moment) => {
    const to = layer.data;
    // The sky is painted down to 0.62 of the height. The far crest sinks to 0.53 at the lowest
    // (0.47 + 0.05 * 1.2), so nothing of the old picture shows between them.
    for (const [y, colour] of sky.entries())
      for (let x = 0, i = ((y + layer.top) * layer.width + layer.left) * 3; x < w; x++, i += 3)
        for (let c = 0; c < 3; c++) to[i + c] = colour[c]!;
    for (const [k, { top: from, high, rounds, wide }] of HILLS.entries()) {
      // A whole number, because crest and trees repeat after 1: with 2 rounds and a total of 8,
      // 3.2 becomes 3, and part 1 looks like part 0.
      const passed = part * Math.max(1, Math.round((rounds * total) / 5));
      const colour = colours[k]!;
      const trees = Array.from({ length: k ? TREES : 0 }, (_, i) => ({
        x: ((((i + 0.4 * Math.sin(i * 5.1 + k)) / TREES - passed) % 1) + 1) % 1,
        size: (k === 2 ? 0.075 : 0.035) * (0.7 + 0.5 * Math.abs(Math.sin(i * 3.3 + k))),
      }));
      const crest = (u: number) =>
        from -
        high *
          (0.6 * Math.sin(2 * Math.PI * u) + 0.4 * Math.sin(4 * Math.PI * u + k * 2) + 0.2 * Math.sin(6 * Math.PI * u));
      // Each range is filled from its crest to the bottom, so the nearer ones have to come later
      // to cover the further ones.
      for (let x = 0; x < w; x++) {
        const u = x / w / wide + passed;
        const line = crest(u);
        let upper = line;
        for (const tree of trees) {
          // Measured in heights, like the tree's size, so that crowns stay round. The 0.05 lets a
          // tree in the front row wrap round from -0.05 to 1.05, outside the picture.
          const off = (x / w - (tree.x * wide - 0.05)) * (w / h);
          const near = Math.abs(off) / tree.size;
          if (near < 1) upper = Math.min(upper, line - tree.size * (0.5 + 1.3 * Math.sqrt(1 - near * near)));
        }
        for (let y = Math.max(0, Math.round(upper * h)); y < h; y++) {
          // The first rows of a bare crest count as tree too and become its dark outline: with the
          // line at 300.4, rows 300 and 301 are dark, and 302 and 303 get the bright rim.
          const isTree = y < line * h + 1;
          const deep = Math.min(1, Math.max(0, y / h - line) * 5);
          const shade = isTree ? 0.62 : 1.14 - 0.3 * deep + (y < line * h + 3 ? 0.12 : 0);
          const i = ((y + layer.top) * layer.width + x + layer.left) * 3;
          // A byte buffer wraps round instead of stopping at 255: 230 * 1.26 is about 290 and
          // would turn up as 33.
          for (let c = 0; c < 3; c++) to[i + c] = Math.min(255, colour[c]! * shade);
        }
      }
    }
  };
}

const DROPS = 90;

/** The glass, its frame and the wall around it, drawn over whatever is outside. */
export async function paneOf({ isMoving, isRainy, air }: Pane, width: number, height: number) {
  const [w, h] = [width, height];
  const [x, y, wide, high] = [0.09 * w, 0.09 * h, 0.82 * w, 0.68 * h];
  const round = (isMoving ? 0.09 : 0.02) * h;
  // The opening as a path, widened on all sides by so much. The corner radius grows along with it,
  // so the frame runs parallel to the edge.
  const hole = (grown: number) => {
    const r = round + grown;
    const [l, t, r2, b] = [x - grown, y - grown, x + wide + grown, y + high + grown];
    return `M${l + r} ${t}H${r2 - r}A${r} ${r} 0 0 1 ${r2} ${t + r}V${b - r}A${r} ${r} 0 0 1 ${r2 - r} ${b}H${l + r}A${r} ${r} 0 0 1 ${l} ${b - r}V${t + r}A${r} ${r} 0 0 1 ${l + r} ${t}Z`;
  };
  const wall = isMoving ? ['#5A6478', '#39415A'] : ['#8A6A54', '#5A4238'];
  // The even-odd rule leaves the opening in the wall transparent. Of the two strokes on the same
  // path the dark one is wider, so 0.008 of the height shows on either side as an outline.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><defs><linearGradient id="a" x2="0" y2="1"><stop stop-color="${wall[0]}"/><stop offset="1" stop-color="${wall[1]}"/></linearGradient></defs>
<path fill="url(#a)" fill-rule="evenodd" d="M0 0H${w}V${h}H0Z${hole(0)}"/>
<path fill="none" stroke="#0A0613" stroke-width="${0.05 * h}" d="${hole(0.016 * h)}"/>
<path fill="none" stroke="#D8DCE6" stroke-width="${0.034 * h}" d="${hole(0.016 * h)}"/>
${isMoving ? `<path fill="none" stroke="#0A061366" stroke-width="${0.008 * h}" d="M${x} ${y + high * 0.24}H${x + wide}"/>` : `<path fill="none" stroke="#0A0613" stroke-width="${0.036 * h}" d="M${w / 2} ${y}V${y + high}"/><path fill="none" stroke="#D8DCE6" stroke-width="${0.022 * h}" d="M${w / 2} ${y}V${y + high}"/>`}
<path fill="#B08A62" stroke="#0A0613" stroke-width="${0.009 * h}" d="M${0.05 * w} ${0.84 * h}H${0.95 * w}L${0.99 * w} ${0.93 * h}H${0.01 * w}Z"/>
<path fill="#FFFFFF22" d="M${x + wide * 0.12} ${y}H${x + wide * 0.26}L${x + wide * 0.08} ${y + high}H${x}V${y + high * 0.7}Z"/></svg>`;
  const frame = await sharp(Buffer.from(svg)).ensureAlpha().raw().toBuffer();

  const falling = inTheAir(air, 5);
  let pass: ReturnType<typeof landOf> | undefined;
  const random = dice(5);
  const drops = Array.from({ length: DROPS }, () => [random(), random(), random()] as const);

  return (layer: Layer, moment: Moment) => {
    const { part, total } = moment;
    const { data, left, top } = layer;
    if (isMoving) {
      // Colours are read once, from the first frame and before anything is painted over it. Later
      // frames would otherwise be measured on other pictures, and the land could flicker.
      pass ??= landOf(layer, w, h);
      pass(layer, moment);
    }
    // It is told neither an offset nor a row length of its own, so it runs only where the layer is
    // exactly as large as the frame.
    if (falling && layer.width === w && layer.height === h) falling(data, w, h, part, total, 1);
    if (isRainy)
      for (const [from, across, chance] of drops) {
        // Whole rounds, so that a loop closes.
        const rounds = Math.max(1, Math.round((total / 5) * (1 + 2 * chance)));
        // Back at its starting value when part reaches 1, because rounds is whole.
        const down = (from + part * rounds) % 1;
        const px = left + x + wide * (across + 0.006 * Math.sin(down * 26 + across * 40));
        const size = h * (0.008 + 0.009 * chance);
        // The trail reaches its full length after a fifth of the way down, and the window's upper
        // edge cuts it off.
        drop(layer, px, top + y + high * down, size, h * 0.2 * chance * Math.min(1, down * 5), top + y);
      }
    for (let row = 0, i = 0; row < h; row++)
      for (let column = 0; column < w; column++, i += 4) {
        // 0 is the open window, 1 the wall. The glint on the pane lies between and is mixed with
        // what is behind it.
        const cover = frame[i + 3]! / 255;
        if (!cover) continue;
        const to = ((row + top) * layer.width + column + left) * 3;
        for (let c = 0; c < 3; c++) data[to + c] = data[to + c]! * (1 - cover) + frame[i + c]! * cover;
      }
  };
}

/** A drop on the glass, with the way that it has come. */
function drop({ data, width, height }: Layer, x: number, y: number, radius: number, trail: number, upper: number) {
  const blend = (i: number, colour: number, share: number) => {
    for (let c = 0; c < 3; c++) data[i + c] = data[i + c]! + (colour - data[i + c]!) * share;
  };
  for (let row = Math.max(0, Math.floor(Math.max(upper, y - trail))); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      // Heights count only 0.8, which makes the drop taller than it is wide.
      const far = Math.hypot(column - x, (row - y) * 0.8) / radius;
      const i = (row * width + column) * 3;
      // Dark above and bright below. The lower part fades from a share of 0.75 in the middle to
      // 0.375 at the rim.
      if (far < 1) blend(i, row < y - radius * 0.1 ? 70 : 255, row < y ? 0.3 : 0.75 * (1 - far * 0.5));
      else if (row < y && Math.abs(column - x) < radius * 0.45) blend(i, 235, 0.24 * (1 - (y - row) / trail));
    }
}
