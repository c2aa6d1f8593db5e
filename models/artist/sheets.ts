/*
 * Paints pictures that have no scene: a seamless pattern, a map, a glass window, a sticker or
 * plain paper, along with lettering and speech balloons. Shapes are built as SVG text in a space
 * 1000 units wide and 1000 times the canvas depth high, while painting callbacks get x from 0 to 1
 * and y from 0 to the depth. Later layers cover earlier ones, so the ground comes first and frames
 * and text come last. The seed drives the random placing in the map and the glass.
 */
import { INK_COLOUR } from '../../art/creatures/kinds/drawingKit';
import { mix } from '../../art/lib/colour';
import { drawLettering, hasLetterShape } from '../../art/lib/letters';
import { dice, fractalNoise, type LightCanvas, toLinearColour } from '../../art/lib/light';
import { type Lighting, paintLitDrawing } from '../../art/lib/lighting';
import type { PlaceName } from '../../art/places/scenes/places';
import { scenePalettes } from '../../art/places/scenes/sceneSky';
import { type DrawnThing, drawThing, measureThing } from '../../art/things/drawThing';
import { arrangeVisibleUnits, paintArrangement } from './arranging';
import type { SceneContext } from './arranging/unit';
import type { Sketch } from './reading/sketch';

const FLAT: Lighting = { key: '#FFFFFF', shadow: '#D8D4E0', from: 'above', open: 1, rim: 0 };
const PAPER: [number, number, number] = [3, 3, 3];

export function paintScenelessPicture(canvas: LightCanvas, sketch: Sketch, seed: number) {
  const { sheet, lines, accent } = sketch;
  const shown: Sketch = { ...sketch, isPlace: false, isNear: false };
  const scene: SceneContext = { canvas, lit: FLAT, palette: scenePalettes.day, place: 'space', seed, isClose: false };
  // Kept as a function because the arrangement is painted at a different moment for each sheet,
  // and twice for a sticker: once to learn its mask, then again on top of the border.
  const draw = () => paintArrangement(shown, scene, arrangeVisibleUnits(shown, scene));
  if (sheet === 'pattern') return drawSeamlessPattern(canvas, sketch, accent);
  if (sheet === 'map') return map(canvas, sketch, seed);
  if (sheet === 'glass') {
    glass(canvas, accent ?? '#3A5AD8', seed);
    draw();
    // The frame follows the figures so that it covers whatever reaches past the arch. Returning
    // here means that a glass picture gets neither the ring nor the text lines.
    return frame(canvas);
  }
  const mask = sheet === 'sticker' ? draw() : undefined;
  canvas.paint(null, accent ? toLinearColour(accent) : sheet === 'sticker' ? toLinearColour('#9AC8D8') : PAPER);
  if (mask) {
    const wide = canvas.blur(mask, 0.02);
    canvas.paint(canvas.blur(wide, 0.02), toLinearColour('#3A5A6A'), 0.5);
    // Multiplying by 14 and capping at 1 turns the soft blur into a nearly solid border: 0.02
    // becomes 0.28, but anything above about 0.072 is full.
    canvas.paint(
      wide.map(value => Math.min(1, value * 14)),
      PAPER,
    );
  }
  draw();
  if (sketch.isRound)
    canvas.paint(
      canvas.shape(
        `<circle cx="500" cy="${canvas.depth * (lines ? 430 : 500)}" r="${Math.min(1, canvas.depth) * (lines ? 370 : 450)}" fill="none" stroke="#000" stroke-width="18"/>`,
      ),
      toLinearColour(INK_COLOUR),
    );
  if (lines) paintTextLines(canvas, lines, { isLow: true, isPlain: true });
}

/**
 * The transforms act from right to left: centre the thing on the origin, scale it, turn it, then
 * move it to x and y. A box of 200 by 50 at size 100 gets scale 0.5 and becomes 100 by 25.
 */
const at = (thing: DrawnThing, x: number, y: number, size: number, turn = 0) => {
  const { x: left, y: top, width, height } = measureThing(thing);
  const scale = size / Math.max(width, height);
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(${-left - width / 2} ${-top - height / 2})">${drawThing(thing)}</g>`;
};

function drawSeamlessPattern(canvas: LightCanvas, { things }: Sketch, accent = '#FBF2DC') {
  const kinds = things.filter((one, i) => things.findIndex(other => other.name === one.name) === i);
  const across = kinds.length === 3 ? 6 : 4;
  const cell = 1000 / across;
  const high = canvas.depth * 1000;
  // The row count must be a multiple of the kinds for the sequence to meet itself at the bottom
  // edge. On a square canvas three kinds give six columns, then two rounds of three, so six rows.
  // With no things the result is NaN, the row loop never runs and only the ground shows.
  const down = Math.max(kinds.length, Math.round(high / cell / kinds.length) * kinds.length);
  let drawing = '';
  for (let column = 0; column < across; column++)
    for (let row = -1; row <= down; row++) {
      // Adding the number of kinds keeps the index from going negative. With three kinds, column 0
      // and row -1 give 2, the same thing as in row 5 of six.
      const thing = kinds[(column + row + kinds.length) % kinds.length]!;
      // Odd columns sit half a row lower, so their row -1 lies on the top edge and their last
      // regular row on the bottom edge. Drawing both supplies the two halves that join when the
      // picture is tiled.
      const y = ((row + 0.5 + (column % 2) / 2) * high) / down;
      // Wrapping the row gives a thing cut by the top edge the same turn as its other half at the
      // bottom.
      const turn = [-16, 12, 20, -8][(column * 3 + (((row % down) + down) % down)) % 4]!;
      drawing += at(thing, (column + 0.5) * cell, y, cell * 0.7, turn);
    }
  canvas.paint(null, toLinearColour(accent, 1.4));
  paintLitDrawing(canvas, drawing, { x: 0.5, y: canvas.depth / 2, size: 9 }, FLAT);
}

const MARKS: Partial<Record<PlaceName, [DrawnThing['name'], number]>> = {
  mountains: ['mountain', 4],
  forest: ['fir', 6],
  jungle: ['palm', 5],
  desert: ['pyramid', 2],
  ruins: ['baretree', 4],
  village: ['cottage', 3],
  fishingvillage: ['cottage', 4],
  city: ['castletower', 3],
  castle: ['castle', 1],
  temple: ['torii', 1],
  cave: ['rock', 2],
};
const AT_SEA = new Set<string>([
  'monster',
  'octopuskraken',
  'octopus',
  'whale',
  'ship',
  'sailboat',
  'shark',
  'dolphin',
  'mermaid',
]);

function map(canvas: LightCanvas, { sights = [], things }: Sketch, seed: number) {
  const random = dice(seed);
  const h = canvas.depth;
  canvas.paint(null, (x, y) => {
    const edge = Math.min(x, 1 - x, y, h - y);
    const worn =
      0.75 +
      fractalNoise(x * 6, y * 6, seed, 4) * 0.5 -
      Math.max(0, 0.09 - edge - fractalNoise(x * 9, y * 9, 3, 3) * 0.05) * 7;
    return toLinearColour('#F0D6A0').map(one => one * Math.max(0.12, worn) * 1.25) as [number, number, number];
  });
  const coast = (size: number) =>
    Array.from({ length: 72 }, (_, i) => {
      const turn = (i / 72) * Math.PI * 2;
      // Sampling the noise around a circle lets the end of the outline meet its start without a
      // jump. Both coast lines read the same noise, so the dashed one is the land's own shape,
      // 1.13 times as large.
      const far = size * (0.72 + fractalNoise(Math.cos(turn) * 1.6 + 5, Math.sin(turn) * 1.6 + 5, seed, 4) * 0.75);
      return `${i ? 'L' : 'M'}${500 + Math.cos(turn) * far * 360} ${h * 520 + Math.sin(turn) * far * 330 * h}`;
    }).join('');
  const marks = sights.flatMap(place => {
    const [name, count] = MARKS[place] ?? [];
    return name ? [Array.from({ length: count! }, () => name)] : [];
  });
  const inland = things.filter(({ name }) => !AT_SEA.has(name) && name !== 'island' && name !== 'chart');
  const groups: DrawnThing[][] = [...marks.map(names => names.map(name => ({ name }))), ...inland.map(one => [one])];
  const drawn = groups.map((group, i) => {
    const turn = (i / Math.max(1, groups.length)) * Math.PI * 2 - 2.2;
    const out = groups.length > 1 ? 1 : 0;
    const [x, y] = [500 + Math.cos(turn) * 165 * out, h * 520 + Math.sin(turn) * 150 * h * out];
    // Up to three marks stand side by side, centred on the group: two of them get offsets of -46
    // and 46. Sorting by y draws the lower ones last, in front of those behind.
    return group
      .map((one, k) => ({
        one,
        x: x + ((k % 3) - (Math.min(3, group.length) - 1) / 2) * 92,
        y: y + Math.floor(k / 3) * 56 + random() * 14,
      }))
      .sort((a, b) => a.y - b.y)
      .map(({ one, x, y }) => at(one, x, y, group.length > 1 ? 110 : 170));
  });
  const swimming = things.filter(({ name }) => AT_SEA.has(name));
  const spots = [
    [850, h * 850],
    [150, h * 160],
    [150, h * 850],
  ] as const;
  const waves = Array.from({ length: 22 }, (_, i) => {
    const [x, y] = [60 + ((i * 377) % 880), h * (60 + ((i * 619) % 880))];
    return Math.hypot((x - 500) / 410, (y - h * 520) / (380 * h)) > 1 ? `M${x} ${y}q12 -14 24 0q12 -14 24 0` : '';
  });
  const rose = `<g transform="translate(850 ${h * 150})" fill="#7A4A2A" stroke="#5A3420" stroke-width="3"><path d="M0 -84L14 -14L84 0L14 14L0 84L-14 14L-84 0L-14 -14Z"/><circle r="46" fill="none"/><path d="M-11 -92V-118L11 -92V-118" fill="none" stroke-width="6"/></g>`;
  paintLitDrawing(
    canvas,
    `<path d="${coast(1.13)}Z" fill="none" stroke="#8A6A42" stroke-width="3" stroke-dasharray="14 10"/><path d="${coast(1)}Z" fill="#C8C07A" stroke="#5A3420" stroke-width="8" stroke-linejoin="round"/><path d="${waves.join('')}" fill="none" stroke="#6A7A7A" stroke-width="5"/>${rose}${drawn.join('')}${swimming.map((one, i) => at(one, spots[i % 3]![0], spots[i % 3]![1], 200)).join('')}`,
    { x: 0.5, y: h / 2, size: 9 },
    { ...FLAT, key: '#FFEFD0', shadow: '#E8C898' },
  );
}

function glass(canvas: LightCanvas, colour: string, seed: number) {
  const random = dice(seed);
  const high = canvas.depth * 1000;
  const [across, down] = [8, Math.max(4, Math.round(high / 125))];
  // Neighbouring panes share these corners, so each corner is shifted once and the panes still
  // meet. Eight columns need nine corners per row.
  const corners = Array.from({ length: (across + 1) * (down + 1) }, (_, i) => {
    const [column, row] = [i % (across + 1), Math.floor(i / (across + 1))];
    return [((column + (random() - 0.5) * 0.75) * 1000) / across, ((row + (random() - 0.5) * 0.75) * high) / down];
  });
  const tones = [
    colour,
    mix(colour, '#FFFFFF', 0.35),
    mix(colour, '#2FA8A0', 0.5),
    mix(colour, '#7A4AD0', 0.6),
    mix(colour, '#F2C23A', 0.55),
  ];
  let panes = '';
  for (let row = 0; row < down; row++)
    for (let column = 0; column < across; column++) {
      const i = row * (across + 1) + column;
      const [a, b, c, d] = [i, i + 1, i + across + 2, i + across + 1].map(k => corners[k]!.join(' '));
      panes += `<path d="M${a}L${b}L${c}L${d}Z" fill="${tones[Math.floor(random() * tones.length)]}" stroke="${INK_COLOUR}" stroke-width="9"/>`;
    }
  canvas.paint(null, toLinearColour(INK_COLOUR));
  paintLitDrawing(canvas, panes, { x: 0.5, y: canvas.depth / 2, size: 9 }, FLAT);
  canvas.shine(
    canvas.mask((x, y) => Math.exp(-((Math.hypot(x - 0.5, y - canvas.depth * 0.4) / 0.36) ** 2))),
    toLinearColour('#FFF2C8'),
    0.35,
  );
}

function frame(canvas: LightCanvas) {
  const high = canvas.depth * 1000;
  const arch = `M70 ${high - 60}V${high * 0.36}C70 ${high * 0.12} 330 60 500 40C670 60 930 ${high * 0.12} 930 ${high * 0.36}V${high - 60}Z`;
  // The evenodd rule cuts the arch out of the larger rectangle, so the stone covers everything but
  // the window.
  canvas.paint(
    canvas.shape(`<path fill-rule="evenodd" d="M-10 -10H1010V${high + 10}H-10Z${arch}"/>`),
    (x, y) =>
      toLinearColour('#6A6470').map(one => one * (0.7 + fractalNoise(x * 18, y * 18, 3, 4) * 0.7)) as [
        number,
        number,
        number,
      ],
  );
  canvas.paint(
    canvas.shape(`<path d="${arch}" fill="none" stroke="#000" stroke-width="16"/>`),
    toLinearColour(INK_COLOUR),
  );
}

const MAX_LINES = 3;

export function paintTextLines(canvas: LightCanvas, lines: readonly string[], { isLow = false, isPlain = false } = {}) {
  const high = canvas.depth * 1000;
  // The limit applies before empty rows are dropped, so a line without drawable letters still uses
  // up one of the three places.
  const rows = lines.slice(0, MAX_LINES).flatMap(line => {
    // NFD splits an accented letter into letter and mark, and the marks are then removed: Café
    // becomes CAFE.
    const text = [...line.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase()].filter(hasLetterShape).join('').trim();
    return text ? [text] : [];
  });
  const sizes = rows.map((text, i) => Math.min(i ? 1.5 : 2.7, 860 / drawLettering(text, INK_COLOUR).width));
  // Starting at -26 takes back the gap after the last row. Sizes 2.7 and 1.5 give 91.8 + 51 + 26 =
  // 168.8.
  const whole = sizes.reduce((sum, size) => sum + size * 34 + 26, -26);
  let y = isLow ? high * 0.925 - whole : high * 0.075;
  const drawing = rows.map((text, i) => {
    const size = sizes[i]!;
    const { width } = drawLettering(text, INK_COLOUR);
    const spot = `<g transform="translate(${500 - (width * size) / 2} ${y}) scale(${size})">`;
    y += size * 34 + 26;
    return isPlain
      ? `${spot}${drawLettering(text, INK_COLOUR, { weight: 6.4 }).drawing}</g>`
      : `${spot}${drawLettering(text, INK_COLOUR, { weight: 13 }).drawing}${drawLettering(text, '#FFF6DC', { weight: 6.4 }).drawing}</g>`;
  });
  const { colour, mask } = canvas.drawing(drawing.join(''));
  const { width } = canvas;
  canvas.paint(mask, (u, v) => {
    // There are three colour values per pixel, and both axes are measured in canvas widths. At
    // width 800, u 0.5 and v 0.25 mean row 200 and column 400, so index 481200. The minimums keep
    // the far edges inside the picture.
    const i =
      (Math.min(canvas.height - 1, Math.floor(v * width)) * width + Math.min(width - 1, Math.floor(u * width))) * 3;
    return [colour[i]! * 1.8, colour[i + 1]! * 1.8, colour[i + 2]! * 1.8];
  });
}

export function paintSpeechBalloon(canvas: LightCanvas, speech: string, to: { x: number; y: number }) {
  const words = [...speech.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase()]
    .filter(hasLetterShape)
    .join('')
    .trim()
    .split(/\s+/);
  const rows = words.reduce<string[]>((list, word) => {
    const last = list.at(-1);
    // Words join the last row while it stays within the limit: 60 characters of speech allow 25
    // per row, 20 characters allow 12. A word longer than that gets a row of its own.
    if (last !== undefined && `${last} ${word}`.length <= Math.max(12, speech.length / 2.4))
      list[list.length - 1] = `${last} ${word}`;
    else list.push(word);
    return list;
  }, []);
  const widest = Math.max(...rows.map(row => drawLettering(row, INK_COLOUR).width));
  const size = Math.min(1.7, 640 / widest, 160 / (rows.length * 44));
  const [wide, high] = [widest * size + 90, rows.length * 44 * size + 54];
  // Keeps 20 units free on either side. The width can't exceed 640 + 90 = 730, so both limits can
  // be met together.
  const x = Math.min(980 - wide / 2, Math.max(20 + wide / 2, to.x * 1000));
  const top = 58;
  const low = top + high;
  // The tail ends at least 26 units below the balloon, even when the target lies higher than that.
  const [tx, ty] = [to.x * 1000, Math.max(low + 26, to.y * 1000 - 14)];
  const outline = `M${x - wide / 2 + 40} ${top}H${x + wide / 2 - 40}Q${x + wide / 2} ${top} ${x + wide / 2} ${top + high / 2}Q${x + wide / 2} ${low} ${x + wide / 2 - 40} ${low}H${Math.min(x + wide / 2 - 40, tx + 46)}L${tx} ${ty}L${Math.max(x - wide / 2 + 40, tx - 4)} ${low}H${x - wide / 2 + 40}Q${x - wide / 2} ${low} ${x - wide / 2} ${top + high / 2}Q${x - wide / 2} ${top} ${x - wide / 2 + 40} ${top}Z`;
  const text = rows.map((row, i) => {
    const { drawing, width } = drawLettering(row, INK_COLOUR, { weight: 6.4 });
    return `<g transform="translate(${x - (width * size) / 2} ${top + 32 + i * 44 * size}) scale(${size})">${drawing}</g>`;
  });
  const balloon = `<path d="${outline}" fill="#FFFFFF" stroke="${INK_COLOUR}" stroke-width="8" stroke-linejoin="round"/>${text.join('')}`;
  const { colour, mask } = canvas.drawing(balloon);
  const { width } = canvas;
  canvas.paint(mask, (u, v) => {
    const i =
      (Math.min(canvas.height - 1, Math.floor(v * width)) * width + Math.min(width - 1, Math.floor(u * width))) * 3;
    return [colour[i]! * 2.4, colour[i + 1]! * 2.4, colour[i + 2]! * 2.4];
  });
}
