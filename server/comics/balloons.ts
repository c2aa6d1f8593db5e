/*
 * Turns the words of one shot into SVG markup that lies over its panel. Caption, speech and noise
 * go through the same two steps: a size is chosen for the letters, then a grid search finds the
 * cheapest spot for their box. The steps share one list of occupied boxes, faces first and then
 * each placed text, so the order of placing is also the order of reading. Speech gets a balloon as
 * well, whose tail is aimed at the head of its speaker when there is one.
 */
import { type Block, blockOf, escaped, NOISE, written } from './lettering';
import type { Head, Shot } from './panel';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Tried from first to last, so they must stay in falling order; the last is taken even when the
 * words are too tall for it.
 */
const SIZES = [34, 31, 28, 25];
const INK = '#0A0613';

/**
 * The shared area of two boxes. Both sides are held at zero or more, as two negative gaps would
 * otherwise multiply into a positive area for boxes that lie apart.
 */
const overlap = (a: Box, b: Box) =>
  Math.max(0, Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x)) *
  Math.max(0, Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y));

/**
 * A head is given by its centre, and its box reaches lower than it rises: size 100 gives 124
 * across, from 70 above the centre to 80 below.
 */
const faceBox = ({ x, y, size }: Head): Box => ({
  x: x - size * 0.62,
  y: y - size * 0.7,
  width: size * 1.24,
  height: size * 1.5,
});

/** Puts the words of a shot into its panel, in the order in which they are read, and off the faces. */
export function letter(shot: Shot, heads: readonly Head[], panel: Box, room: Box, seed: number): string {
  const taken: Box[] = heads.map(faceBox).map(box => ({ ...box, x: box.x + panel.x, y: box.y + panel.y }));
  // Must be counted before anything is placed: entries below this index are faces, those from it
  // on are lettering.
  const faces = taken.length;
  const edge = Math.max(12, room.width * 0.022);
  const inner = { x: room.x + edge, y: room.y + edge, width: room.width - 2 * edge, height: room.height - 2 * edge };

  /** The best place for something of this size; what comes later is further down. */
  function placeFor(width: number, height: number, near?: Head): Box {
    let best: Box = { x: inner.x, y: inner.y, width, height };
    let least = Number.POSITIVE_INFINITY;
    for (let row = 0; row <= 10; row++) {
      for (let column = 0; column <= 10; column++) {
        const x = inner.x + ((inner.width - width) * column) / 10;
        const y = inner.y + ((inner.height - height) * row) / 10;
        const box = { x, y, width, height };
        // Covering earlier lettering weighs four times as much as covering a face.
        const hidden = taken.reduce((sum, one, i) => sum + overlap(box, one) * (i < faces ? 1 : 4), 0);
        // Read before what should come first: above it, or beside it on the left.
        const before = taken.slice(faces).filter(one => {
          // Two boxes count as beside each other when they share enough height. With both 100 high
          // and the earlier one at y 100, that holds for y between 30 and 170; there left comes
          // first, elsewhere the higher one does.
          const isBeside = y < one.y + one.height * 0.7 && one.y < y + height * 0.7;
          return isBeside ? x < one.x + one.width * 0.6 : y < one.y;
        }).length;
        const far = near ? Math.abs(x + width / 2 - (panel.x + near.x)) / panel.width : column / 10;
        // A box wholly on one face costs 1 and each break of the reading order 1.5, so a text
        // would rather cover a face than be read too early. Height (at most 0.35) and sideways
        // distance mostly decide between spots that are otherwise free.
        const cost = hidden / (width * height) + before * 1.5 + (row / 10) * 0.35 + far * 0.22;
        // Strictly less, so that of equal spots the higher one wins, and then the one further
        // left.
        if (cost < least) [best, least] = [box, cost];
      }
    }
    taken.push(best);
    return best;
  }

  let drawn = '';
  const { caption, speech, noise, isLoud } = shot;
  if (caption) {
    const { block, size } = fitted(caption, inner.width * 0.92, inner.height * 0.42, 4.2);
    const box = placeFor(block.width + size * 1.1, block.height + size * 0.7);
    drawn += `<rect x="${box.x}" y="${box.y}" width="${box.width}" height="${box.height}" fill="#FFF4D6" stroke="${INK}" stroke-width="4"/>${written(block, box.x + box.width / 2, box.y + box.height / 2, size, `fill="${INK}" font-style="italic"`)}`;
  }
  for (const { text, by } of speech) {
    const head = heads[by];
    const widest = inner.width * (inner.width > inner.height * 1.3 ? 0.5 : 0.8);
    const { block, size } = fitted(text, widest, inner.height * (speech.length > 1 ? 0.36 : 0.5), 1.9);
    const box = placeFor(block.width + size * 2.1, block.height + size * 1.7, head);
    // Heads are measured from the panel, balloons from the page, hence the shift. Without a head
    // at this index the balloon has no tail.
    drawn += balloon(block, box, size, head && { x: panel.x + head.x, y: panel.y + head.y, head }, Boolean(isLoud));
  }
  if (noise) {
    // Four letters in a panel of 400 by 500 allow 217 by width and 150 by height, so they get 150.
    const size = Math.min(panel.width / (noise.length * 0.46), panel.height * 0.3, 150);
    const box = placeFor(size * noise.length * 0.44, size * 1.05);
    const [x, y] = [box.x + box.width / 2, box.y + box.height * 0.82];
    const tilt = seed % 2 ? -7 : 6;
    const look = `font-family="${NOISE}" font-size="${size.toFixed(0)}" text-anchor="middle" stroke-linejoin="round"`;
    const word = escaped(noise);
    // The word is drawn twice: a thick ink copy beneath, then the coloured one with a thin white
    // rim.
    drawn += `<g transform="rotate(${tilt} ${x} ${y})" ${look}><text x="${x}" y="${y}" fill="${INK}" stroke="${INK}" stroke-width="${size * 0.17}">${word}</text><text x="${x}" y="${y}" fill="${shot.lit.tone ?? shot.lit.key}" stroke="#fff" stroke-width="${size * 0.05}" paint-order="stroke">${word}</text></g>`;
  }
  return drawn;
}

/** The words in the largest letters that leave room for the picture. */
function fitted(text: string, widest: number, highest: number, shape: number): { block: Block; size: number } {
  for (const size of SIZES) {
    const block = blockOf(text, size, widest - size * 2, shape);
    if (block.height + size * 1.4 <= highest || size === SIZES.at(-1)) return { block, size };
  }
  // Not reached while SIZES has entries, since the loop returns at its last size; it settles the
  // return type.
  throw new Error('There are always letters of some size.');
}

interface Speaker {
  x: number;
  y: number;
  head: Head;
}

/** How far it is to the hair of somebody, who keeps their face free. */
function reachTo({ size }: Head, from: { x: number; y: number }, [dx, dy]: [number, number]) {
  const radius = size * 0.6;
  // Finds where a line from the balloon first meets a circle around the head. Here `from` is the
  // balloon's centre seen from the head, and the direction must have length 1. From 200 straight
  // above a head of size 100 the answer is 200 - 60 = 140; a line that misses the circle gives its
  // nearest point.
  const along = -(from.x * dx + from.y * dy);
  const aside = from.x ** 2 + from.y ** 2 - along ** 2;
  return along - Math.sqrt(Math.max(0, radius ** 2 - aside));
}

function balloon(block: Block, box: Box, size: number, speaker: Speaker | undefined, isLoud: boolean) {
  const [cx, cy] = [box.x + box.width / 2, box.y + box.height / 2];
  const [rx, ry] = [box.width / 2, box.height / 2];
  // The loud outline swaps long and short points, so its count must be even for the spikes to meet
  // properly where it closes.
  const steps = isLoud ? 34 : 72;
  const outline = Array.from({ length: steps }, (_, i) => {
    const angle = (i / steps) * Math.PI * 2;
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    // A power below 1 pushes the ellipse towards its corners: 0.71 becomes about 0.76. The sign is
    // taken off first because a fractional power of a negative number is NaN.
    const round = (value: number) => Math.sign(value) * Math.abs(value) ** 0.78;
    const reach = isLoud && i % 2 ? 0.9 : isLoud ? 1.07 : 1;
    return `${(cx + round(c) * rx * reach).toFixed(1)} ${(cy + round(s) * ry * reach).toFixed(1)}`;
  }).join('L');
  const body = `<path d="M${outline}Z"`;
  let tail = '';
  if (speaker) {
    const { head } = speaker;
    const mouth = { x: speaker.x + head.size * (head.looksLeft ? -0.2 : 0.2), y: speaker.y + head.size * 0.3 };
    const [dx, dy] = [mouth.x - cx, mouth.y - cy];
    const far = Math.hypot(dx, dy) || 1;
    // From the edge of the balloon most of the way to the mouth, bent a little.
    const edge = 1 / Math.hypot(dx / far / rx, dy / far / ry);
    const end = Math.min(reachTo(head, { x: cx - speaker.x, y: cy - speaker.y }, [dx / far, dy / far]), far * 0.9);
    // No tail when it would stick out by 8 or less, as when the balloon lies close to the head.
    if (end > edge + 8) {
      const [nx, ny] = [-dy / far, dx / far];
      const wide = Math.min(20, size * 0.6);
      const at = (reach: number, side: number) =>
        `${(cx + (dx / far) * reach + nx * side).toFixed(1)} ${(cy + (dy / far) * reach + ny * side).toFixed(1)}`;
      // The tail starts at 0.7 of the way to the edge, inside the balloon, so that its open end is
      // hidden by the white drawn later.
      tail = `M${at(edge * 0.7, -wide)}Q${at((edge + end) / 2, -wide * 0.2)} ${at(end, wide * 0.4)}Q${at((edge + end) / 2, wide * 0.9)} ${at(edge * 0.7, wide)}Z`;
    }
  }
  const line = `stroke="${INK}" stroke-width="9" stroke-linejoin="round"`;
  // The ink of both first, then the white of both: so that they are one shape.
  return `${tail && `<path d="${tail}" fill="#fff" ${line}/>`}${body} fill="#fff" ${line}/>${tail && `<path d="${tail}" fill="#fff"/>`}${body} fill="#fff"/>${written(block, cx, cy, size, `fill="${INK}"`)}`;
}
