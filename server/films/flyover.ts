/*
 * Shows a craft travelling over a strip of land, both drawn as SVG and turned into raw pixels
 * once. The strip is 2400 units long and 1000 high, and its ends fit together, so it can pass
 * again and again. fromAbove prepares the pixels and returns a function that makes the frame for
 * one moment. That frame copies the strip, shifted by the way travelled, then adds a wake if the
 * craft is afloat, then the craft, so later layers cover earlier ones. Positions in a frame count
 * in picture heights, those on the land in thousandths of that height.
 */
import sharp from 'sharp';
import { dice } from '../../assets/src/world/light';
import { table } from '../kit/table';
import { type Aerial, AFLOAT, type Land } from './aerial';
import { lay, type Ready } from './cutouts';
import { REST } from './grips';
import type { Layer } from './lens';
import type { Moment } from './moment';
import type { Seen } from './play';

/** Draws what is seen from straight above. */

const INK = '#1A1020';
const solid = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const hull = (fill: string, deck: string) =>
  solid('M-150 -44H60C120 -40 160 -16 176 0C160 16 120 40 60 44H-150C-160 20 -160 -20 -150 -44Z', fill) +
  solid('M-132 -28H56C100 -24 124 -10 136 0C124 10 100 24 56 28H-132Z', deck);
const lorry = (fill: string) =>
  `<rect x="-150" y="-46" width="210" height="92" rx="8" fill="${fill}"/><rect x="68" y="-42" width="70" height="84" rx="14" fill="#D8DCE4"/><rect x="104" y="-32" width="16" height="64" rx="4" fill="#3A4A60"/>`;

/** From above, on their way to the right, around their middle. */
const CRAFT: Record<string, (colour?: string) => string> = table({
  // The roof is painted over the large window shape, which leaves glass showing in front of it and
  // behind it. The wheels come first and stick out from under the body.
  car: (c = '#D8342E') =>
    `<path d="M-70 -52h30v12h-30zM50 -52h30v12h-30zM-70 40h30v12h-30zM50 40h30v12h-30z" fill="${INK}"/><rect x="-110" y="-46" width="220" height="92" rx="30" fill="${c}"/><path d="M30 -34C50 -20 50 20 30 34L4 28V-28ZM-74 -30L-52 -26V26L-74 30C-82 10 -82 -10 -74 -30Z" fill="#BFE0F2"/><path d="M-48 -34H2V34H-48Z" fill="${c}"/><path d="M100 -34v14M100 20v14" stroke="#FFF4B0" stroke-width="12"/>`,
  truck: (c = '#E8A23A') => lorry(c),
  bus: (c = '#E8B82E') =>
    `<rect x="-160" y="-46" width="320" height="92" rx="14" fill="${c}"/><rect x="132" y="-36" width="16" height="72" rx="4" fill="#3A4A60"/><path d="M-120 -20h60v40h-60zM10 -20h60v40h-60z" fill="#FFF4D8"/>`,
  boat: (c = '#F4EEE4') => hull(c, '#B97F45') + solid('M-90 -28h18v56h-18zM-10 -28h18v56h-18z', '#8A5A2E'),
  ship: (c = '#F4F6FA') =>
    hull(c, '#D2A468') +
    solid('M-100 -20H0V20H-100Z', '#FFFFFF') +
    solid('M-14 -64C30 -40 30 40 -14 64C6 20 6 -20 -14 -64Z', '#FFFFFF'),
  // Wagons are 160 long and start 172 apart, which leaves gaps of 12. The first is the front one
  // and has rounder corners.
  train: (c = '#3A5AA8') =>
    [0, 1, 2]
      .map(
        i =>
          `<rect x="${40 - i * 172}" y="-34" width="160" height="68" rx="${i ? 8 : 22}" fill="${c}"/><path d="M${60 - i * 172} 0h120" stroke="#FFFFFF66" stroke-width="12"/>`,
      )
      .join(''),
  whale: (c = '#4A6A8A') =>
    solid(
      'M170 0C160 -50 60 -70 -20 -44C-70 -28 -110 -14 -140 -8L-190 -60L-170 0L-190 60L-140 8C-110 14 -70 28 -20 44C60 70 160 50 170 0Z',
      c,
    ) + solid('M50 -54L0 -110L10 -48ZM50 54L0 110L10 48Z', c),
});
const GROUNDS: Record<Land, string> = {
  coast: '#7CB05A',
  sea: '#2F93B8',
  forest: '#3E7A42',
  desert: '#E2B672',
  snow: '#E8F0F8',
  city: '#8E939C',
  fields: '#8CBB58',
};

/** So many thousandths of its height is the piece of land long that comes again and again. */
const ROUND = 2400;
/**
 * One whole sine runs over the strip, so height and slope at 2400 equal those at 0 and no kink
 * shows at the seam. SVG counts downwards: at 600 the line lies `high` below its middle.
 */
const wave = (at: number, high: number) => high * Math.sin((at / ROUND) * 2 * Math.PI);
const ROAD = 590;
const lineAt = (y: number, high: number) =>
  Array.from({ length: 61 }, (_, i) => `${i ? 'L' : 'M'}${(i * ROUND) / 60} ${y + wave((i * ROUND) / 60, high)}`).join(
    '',
  );

/**
 * The seed comes from the length of the land's name, so forest, desert and fields all hand 193 to
 * the dice.
 */
function landOf(land: Land, craft: string) {
  const random = dice(land.length * 31 + 7);
  /** What would be cut off at the end begins again there. */
  const many = (count: number, from: number, to: number, draw: (x: number, y: number, own: number) => string) =>
    Array.from({ length: count }, () => {
      const [x, y, own] = [random() * ROUND, from + random() * (to - from), random()];
      // A tree at 2390 is drawn at -10 as well, so the part cut off at the right end appears at
      // the left one. All three copies share `own`, or the halves would not match.
      return [x - ROUND, x, x + ROUND].map(at => draw(at, y, own)).join('');
    }).join('');
  const tree = (colour: string) => (x: number, y: number, own: number) =>
    `<circle cx="${x + 10}" cy="${y + 12}" r="${26 + own * 26}" fill="#0003"/><circle cx="${x}" cy="${y}" r="${26 + own * 26}" fill="${colour}"/><circle cx="${x - 8}" cy="${y - 9}" r="${12 + own * 14}" fill="#FFFFFF22"/>`;
  const house = (x: number, y: number, own: number) =>
    `<path d="M${x} ${y}h${90 + own * 60}v90h-${90 + own * 60}z" fill="${own > 0.5 ? '#C8694A' : '#A8505A'}" stroke="${INK}" stroke-width="4"/><path d="M${x} ${y + 45}h${90 + own * 60}" stroke="#FFFFFF66" stroke-width="5"/>`;
  const ripple = (x: number, y: number, own: number) =>
    `<path d="M${x} ${y}q${30 + own * 30} -16 ${60 + own * 60} 0" fill="none" stroke="#FFFFFF55" stroke-width="7" stroke-linecap="round"/>`;
  const back = `<rect width="${ROUND}" height="1000" fill="${GROUNDS[land]}"/>`;
  if (land === 'sea') return back + many(110, 20, 980, ripple);
  // The line is closed along the top edge, so the fill covers what lies above it. The coast paints
  // sand, foam and water in that order, each reaching less far down.
  const shore = (y: number) => `${lineAt(y, 40)}V0H0Z`;
  // The sea has returned by now and needs no entry. These are functions so that the dice are
  // thrown for the chosen land alone.
  const around: Record<Exclude<Land, 'sea'>, () => string> = {
    coast: () =>
      `<path d="${shore(400)}" fill="#F0D9A0"/><path d="${shore(326)}" fill="#FFFFFF"/><path d="${shore(306)}" fill="#2F93B8"/>${many(34, 20, 240, ripple)}${many(16, 760, 980, tree('#4A8A44'))}${many(3, 800, 900, house)}`,
    forest: () => many(70, 0, 430, tree('#2F6A3A')) + many(60, 760, 1000, tree('#347240')),
    desert: () =>
      many(
        40,
        0,
        1000,
        (x, y, own) =>
          `<path d="M${x} ${y}q${80 + own * 60} -50 ${180 + own * 90} 0" fill="none" stroke="#C8965266" stroke-width="12"/>`,
      ),
    snow: () => many(26, 0, 420, tree('#5A8A7A')) + many(16, 770, 1000, tree('#5A8A7A')),
    city: () => many(26, 0, 380, house) + many(14, 740, 900, house),
    fields: () =>
      many(
        14,
        0,
        330,
        (x, y, own) =>
          `<path d="M${x} ${y}h${240 + own * 160}v150h-${240 + own * 160}z" fill="${own > 0.5 ? '#D8C25A' : '#A4C86A'}"/>`,
      ) +
      many(18, 30, 420, tree('#4A8A44')) +
      many(14, 770, 980, tree('#4A8A44')),
  };
  const way = lineAt(ROAD, 40);
  const road =
    craft === 'train'
      ? `<path d="${way}" fill="none" stroke="#7A6450" stroke-width="110"/><path d="${way}" fill="none" stroke="#4A3A30" stroke-width="84" stroke-dasharray="14 26"/>`
      : `<path d="${way}" fill="none" stroke="#F4F0E4" stroke-width="212"/><path d="${way}" fill="none" stroke="#545A66" stroke-width="196"/><path d="${way}" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-dasharray="70 50"/>`;
  // The road goes on last and covers crowns or houses that reach into it.
  return back + around[land]() + road;
}

/** How much of the land passes in a second, by parts of the picture's height. */
const SPEED = 0.62;

export async function fromAbove({ craft, colour, land }: Aerial, width: number, height: number) {
  const long = Math.round((ROUND / 1000) * height);
  const ground = await sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${ROUND} 1000">${landOf(land, craft)}</svg>`),
  )
    .resize(long, height, { fit: 'fill' })
    .removeAlpha()
    .raw()
    .toBuffer();
  // 0.7 by 0.42 has the same five to three as the 500 by 300 viewBox below, so filling it
  // stretches nothing.
  const pixels = { width: Math.round(height * 0.7), height: Math.round(height * 0.42) };
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-320 -150 500 300"><g stroke="${INK}" stroke-width="7" stroke-linejoin="round">${CRAFT[craft]!(colour)}</g></svg>`;
  const picture = await sharp(Buffer.from(drawing), { density: 150 })
    .resize({ ...pixels, fit: 'fill' })
    .ensureAlpha()
    .raw()
    .toBuffer();
  const isAfloat = AFLOAT.has(craft);
  const one: Ready = {
    left: 0,
    top: 0,
    width: pixels.width / width,
    height: 0.42,
    foot: 0.42,
    pictures: [picture],
    sides: {},
    pixels,
    name: craft,
    isFree: true,
    isAfloat: false,
    isLoose: true,
  };
  const edge = width / height;

  return ({ part, time, total, isLoop }: Moment, given: Layer): Seen => {
    // Works on a copy, so the pixels of the layer handed in stay as they were.
    const layer = { ...given, data: Buffer.from(given.data) };
    // A loop must pass whole strips, at least one, so that the ground ends where it began. At
    // height 720 the strip is 1728 pixels long; six seconds give 0.62 * 6 * 720 / 1728 = 1.55,
    // which becomes 2.
    const rounds = Math.max(1, Math.round((SPEED * total * height) / long));
    const way = isLoop ? part * rounds * long : time * SPEED * height;
    for (let row = 0; row < height; row++)
      for (let x = 0; x < width; x++) {
        const from = (row * long + (Math.floor(x + way) % long)) * 3;
        // Row and x count from the corner of the picture; the layer's left and top move them to
        // their place in the layer.
        const to = ((row + layer.top) * layer.width + x + layer.left) * 3;
        ground.copy(layer.data, to, from, from + 3);
      }
    // It gains on the camera, from one side of the picture to the other.
    const x = (isLoop ? 0.5 : 0.24 + 0.5 * part) * edge;
    // Where on the strip the craft is, in its 2400 units. In a loop of 1280 by 720 at the start, x
    // * height is 640, and 640 / 1728 * 2400 is about 889. The wave there is about 29, so the
    // craft sits 0.029 lower and stays on the bending road.
    const at = (((x * height + way) / long) % 1) * ROUND;
    const sway = isAfloat ? 0.02 * Math.sin(time * 1.1) : wave(at, 40) / 1000;
    // On land this is the slope of the same wave in degrees, at most about 6, so the craft points
    // along the road. Afloat it rocks by up to 3.
    const steep = isAfloat
      ? 3 * Math.cos(time * 1.1)
      : (Math.atan((40 * 2 * Math.PI * Math.cos((at / ROUND) * 2 * Math.PI)) / ROUND) * 180) / Math.PI;
    // The road is 0.196 high, so 0.05 is about the middle of its lower half. A train stays in the
    // middle of its track.
    const lane = isAfloat || craft === 'train' ? 0 : 0.05;
    const middle = { x, y: (isAfloat ? 0.5 : ROAD / 1000) + lane + sway };
    if (isAfloat) wake(layer, middle, height, time);
    // `lay` gets the corner: half of 0.7 and half of 0.42 are taken off the middle.
    lay(layer, picture, one, { ...REST, x: middle.x - 0.35, y: middle.y - 0.21, turn: steep }, width, height);
    return { layer, spot: { x: middle.x / edge, y: middle.y } };
  };
}

/** The water behind a boat, which spreads. */
function wake(layer: Layer, { x, y }: { x: number; y: number }, height: number, time: number) {
  const { data, width } = layer;
  for (let i = 0; i < 260; i++) {
    const far = i / 260;
    for (const side of [-1, 1]) {
      // The craft heads right, so the trail runs left for 0.9 of the height, while its two arms
      // part from 0.03 to almost 0.19 off the middle.
      const [px, py] = [x - 0.02 - far * 0.9, y + side * (0.03 + far * 0.16) + 0.004 * Math.sin(i + time * 9)];
      const size = Math.max(1, Math.round(height * 0.008));
      for (let row = -size; row <= size; row++)
        for (let column = -size; column <= size; column++) {
          const [cx, cy] = [Math.round(px * height) + column + layer.left, Math.round(py * height) + row + layer.top];
          // Without this, a patch beyond the right edge would colour the start of the next row.
          if (cx < 0 || cy < 0 || cx >= width || cy >= layer.height) continue;
          const to = (cy * width + cx) * 3;
          // Moves the byte towards white, by half at the craft and by almost nothing at the far
          // end: 100 becomes 177 at first, 138 halfway. Neighbouring patches overlap and whiten
          // further.
          for (let c = 0; c < 3; c++) data[to + c] = data[to + c]! + (255 - data[to + c]!) * 0.5 * (1 - far);
        }
    }
  }
}
