/*
 * Draws a thing open by a given part, from 0 for shut to 1 for wide open. A table tells by name in
 * which way it opens and where its seam or opening lies, and a few things get another drawing
 * first. The whole is scaled to the wanted height and clipped into pieces, which are then moved,
 * squeezed and laid around whatever is inside. Two points go back with the drawing, in the same
 * units, so that others can be placed to match it.
 */
import { shade } from '../../../art/lib/colour';
import { box as rectangle } from '../../../art/lib/path';
import { group, place } from '../../../art/lib/svg';
import type { Thing } from '../../../art/things/drawn';
import { drawnOf } from './drawn';
import { fill, mix, rect, times } from './kit';

/** How things open: a lid rises and a door turns, each cut out of the drawing of the whole, and one sees what is inside. */

type Opens =
  | { by: 'lid'; seam: number; tone: string; isLoose?: true; isSoft?: true; isNarrow?: true }
  | { by: 'door' | 'doors'; at: readonly [left: number, top: number, right: number, low: number]; tone: string }
  | { by: 'drawer'; at: readonly [left: number, top: number, right: number, low: number]; tone: string }
  | { by: 'cloth'; tone: string };

/**
 * Names that open alike share a row, parted by spaces. A seam is measured from the top as a part
 * of the height, and the four numbers of an opening are parts of the width and height. They hold
 * for the box of the drawing that is really used, so a changed drawing needs new numbers here.
 */
const WAYS: readonly (readonly [string, Opens])[] = [
  ['chest lockedchest treasure', { by: 'lid', seam: 0.46, tone: '#7A4A2C' }],
  ['gift', { by: 'lid', seam: 0.42, tone: '#A82A24', isLoose: true }],
  ['box carton', { by: 'lid', seam: 0.4, tone: '#2A3E5C', isLoose: true }],
  ['toolbox', { by: 'lid', seam: 0.5, tone: '#A82A2A' }],
  ['suitcase', { by: 'lid', seam: 0.3, tone: '#C89A6A' }],
  ['handbag backpack', { by: 'lid', seam: 0.36, tone: '#4A2A34' }],
  ['envelope', { by: 'lid', seam: 0.04, tone: '#E8DFC4', isSoft: true, isNarrow: true }],
  ['cake pie bread pumpkin nest', { by: 'lid', seam: 0.3, tone: '#8A5A3A', isSoft: true, isNarrow: true }],
  ['sack basket bucket bowl cauldron urn', { by: 'lid', seam: 0.3, tone: '#4A2A34', isSoft: true }],
  ['jar jarcase trashcan', { by: 'lid', seam: 0.2, tone: '#5A6470', isLoose: true }],
  ['bottle potion testtube', { by: 'lid', seam: 0.13, tone: '#2A1A18', isLoose: true, isNarrow: true }],
  ['coffin sarcophagus', { by: 'door', at: [0.04, 0.02, 0.96, 0.98], tone: '#5A1420' }],
  ['safe', { by: 'door', at: [0.12, 0.12, 0.88, 0.86], tone: '#20242E' }],
  ['fridge', { by: 'door', at: [0.02, 0.02, 0.98, 0.96], tone: '#DCEEF8' }],
  ['drawer', { by: 'drawer', at: [0.15, 0.25, 0.85, 0.52], tone: '#4A2A1A' }],
  ['oven', { by: 'drawer', at: [0.08, 0.3, 0.92, 0.86], tone: '#2A1A16' }],
  ['tophat', { by: 'lid', seam: 0.02, tone: '#1C1826', isSoft: true }],
  ['piano', { by: 'drawer', at: [0.07, 0.12, 0.93, 0.5], tone: '#2A1A18' }],
  ['door locker', { by: 'door', at: [0.14, 0.08, 0.86, 0.99], tone: '#17121E' }],
  ['wardrobe', { by: 'doors', at: [0.06, 0.06, 0.94, 0.9], tone: '#2A1A16' }],
  ['window', { by: 'doors', at: [0.08, 0.06, 0.92, 0.88], tone: '#9CD0F4' }],
  ['gateway', { by: 'doors', at: [0.3, 0.36, 0.7, 0.99], tone: '#17121E' }],
  ['curtain', { by: 'cloth', tone: '#BFE0F6' }],
];
/**
 * One entry for each single name; a name written in two rows would take the later one.
 */
const ways = new Map(WAYS.flatMap(([names, way]) => names.split(' ').map(name => [name, way] as const)));
export const canOpen = (name: string) => ways.has(name);
/**
 * Drawers and cloth count here too. The second test is needed because a name that is not in the
 * table has no way at all, which also differs from a lid.
 */
export const isDoored = (name: string) => ways.get(name)?.by !== 'lid' && ways.has(name);

/**
 * All of it is measured from the middle of the thing's foot at 0, 0, so whatever is above the
 * ground has a negative y.
 */
export interface Opened {
  drawing: string;
  wide: number;
  high: number;
  /** Where it is held while it opens. */
  edge: readonly [x: number, y: number];
  /** The middle of what is seen inside, or where that comes out. */
  mouth: readonly [x: number, y: number];
}

/** An upright one, from in front: behind its upper board are the strings. */
const PIANO = {
  box: { x: 0, y: 0, width: 420, height: 330 },
  drawing:
    rect(0, 12, 420, 306, '#5E3626', 8) +
    rect(-10, 0, 440, 20, '#7A4A34', 6) +
    rect(29, 40, 362, 124, '#70422E', 6) +
    rect(60, 62, 300, 80, '#5E3626', 6) +
    rect(-6, 186, 432, 34, '#4A2A1E', 4) +
    rect(10, 178, 400, 24, '#FBF6EA') +
    times(27, i => rect(10 + i * 14.8, 178, 1.6, 24, '#8A8078')) +
    times(26, i => ([2, 6].includes(i % 7) ? '' : rect(19 + i * 14.8, 178, 8, 14, '#1C1618'))) +
    rect(14, 220, 26, 110, '#4A2A1E') +
    rect(380, 220, 26, 110, '#4A2A1E') +
    rect(190, 300, 14, 12, '#E0B04A') +
    rect(214, 300, 14, 12, '#E0B04A'),
  // It is drawn in the units of the finished picture and not in those of the box above, so widths
  // and gaps follow from the size of the opening.
  inner: (x: number, y: number, w: number, h: number) =>
    times(34, i => rect(x + 6 + (i * (w - 12)) / 34, y, w * 0.006, h, i % 2 ? '#C8963A' : '#E8C878')) +
    times(17, i => rect(x + 8 + (i * (w - 16)) / 17, y + h * 0.16, w * 0.03, h * 0.12, '#F0E6D8', 3)),
};
/** Its door has a window, and comes down. */
const OVEN = {
  box: { x: 0, y: 0, width: 300, height: 300 },
  drawing:
    rect(0, 0, 300, 300, '#DCE2EA', 14) +
    rect(0, 0, 300, 66, '#C4CCD8', 14) +
    times(4, i => rect(36 + i * 60, 20, 28, 28, '#4A5464', 14)) +
    rect(24, 90, 252, 168, '#8A94A4', 12) +
    rect(52, 126, 196, 104, '#3A2A26', 10) +
    rect(60, 102, 180, 12, '#E8ECF2', 6) +
    rect(24, 270, 252, 18, '#B0BAC8', 6),
};
/** What has to be drawn otherwise, so that it can be opened. */
function shut(thing: Thing) {
  if (thing.name === 'piano') return PIANO;
  if (thing.name === 'oven') return OVEN;
  const drawn = drawnOf(thing);
  // A hat stands on its crown where something comes out of it.
  if (thing.name !== 'tophat') return drawn;
  const { y, height } = drawn.box;
  // Mirrored about the middle of its own box, so the box still holds: with y 10 and height 100, 10
  // becomes 110 and 110 becomes 10.
  return { box: drawn.box, drawing: `<g transform="translate(0 ${2 * y + height}) scale(1 -1)">${drawn.drawing}</g>` };
}

/**
 * The line at x stays where it is, as a hinge does. Everything else draws nearer to it by the
 * factor and slants more the further away it is.
 */
const squeezed = (drawing: string, x: number, wide: number, skew: number) =>
  `<g transform="translate(${x} 0) scale(${wide} 1) skewY(${skew}) translate(${-x} 0)">${drawing}</g>`;

/**
 * It stands on 0, 0, so high, and is open by that part. Whatever is inside stands on 0, 0 of its own, and is as large as there is
 * room.
 */
export function opened(thing: Thing, tall: number, part: number, inside = ''): Opened {
  const { drawing, box } = shut(thing);
  const size = tall / box.height;
  const wide = box.width * size;
  // The middle of the lower edge of the box comes to 0, 0. The height of the box divides here, so
  // it must not be zero.
  const whole = place(drawing, { x: -(box.x + box.width / 2) * size, y: -(box.y + box.height) * size, scale: size });
  const way = ways.get(thing.name);
  const [left, top] = [-wide / 2, -tall];
  const cut = (d: string) => group({ clip: d }, whole);
  const result = { wide, high: tall };
  // What has no way to open stays whole whatever the part is, and nothing inside is drawn.
  if (!way) return { ...result, drawing: whole, edge: [0, top], mouth: [0, top] };
  if (way.by === 'lid') {
    // A chest 200 high with its seam at 0.46 has its top at -200 and its seam at -108, so its lid
    // is 92 high.
    const seam = top + tall * way.seam;
    // Both pieces meet exactly at the seam. The margins keep handles and bows that stand out
    // beyond the box.
    const [body, lid] = [
      cut(rectangle(left - 20, seam, wide + 40, tall)),
      cut(rectangle(left - 60, top - 60, wide + 120, seam - top + 60)),
    ];
    const [deep, rise] = [tall * 0.16, seam - top];
    // The dark inside, whose far edge rises as it opens. It reaches 3 below the seam, where the
    // body covers it, so that no gap shows.
    const dark = fill(
      `M${left + wide * 0.03} ${seam + 3}L${left + wide * 0.09} ${seam - deep * part}H${-left - wide * 0.09}L${-left - wide * 0.03} ${seam + 3}Z`,
      shade(way.tone, 0.62),
    );
    // A loose lid flies in an arc about its lower left corner and ends turned by 64 degrees beyond
    // the right edge. A hinged one is flattened to about a quarter of its height by 0.4; from
    // there its inner side is drawn instead, growing from 0.13 to 0.91 of the lid's height.
    const up = way.isSoft
      ? ''
      : way.isLoose
        ? place(place(lid, { x: -left, y: -seam }), {
            x: left + wide * 1.02 * part,
            y: seam - tall * (0.9 * Math.sin(part * Math.PI) - 0.1 * part),
            turn: 64 * part,
          })
        : part < 0.4
          ? `<g transform="translate(0 ${seam - deep * part}) scale(1 ${1 - part * 1.9}) translate(0 ${-seam})">${lid}</g>`
          : rect(
              left + wide * 0.05,
              seam - deep * part - rise * (part - 0.3) * 1.3,
              wide * 0.9,
              rise * (part - 0.3) * 1.3 + 4,
              way.tone,
              16,
            ) +
            rect(
              left + wide * 0.1,
              seam - deep * part - rise * (part - 0.34) * 1.18,
              wide * 0.8,
              rise * (part - 0.34) * 1.18,
              shade(way.tone, 0.3),
              12,
            );
    // Nothing shows before a quarter is open. The clip ends just below the seam, so what stands a
    // little deeper seems to come out from behind the front.
    const within =
      part > 0.25
        ? group(
            { clip: rectangle(-1500, -3000, 3000, 3000 + seam + 2) },
            inside && place(inside, { y: seam + tall * 0.1 }),
          )
        : '';
    // The order makes the depth: a hinged lid is behind everything, the body hides the feet of
    // what is inside, and a loose lid passes before it all. Narrow soft things stay whole behind
    // what comes out, and narrow hard ones such as bottles show nothing inside, so there only the
    // mouth tells where it would come out.
    return {
      ...result,
      drawing:
        (way.isLoose ? '' : up) +
        (way.isNarrow ? (way.isSoft ? whole + within : '') : dark + within) +
        body +
        (way.isLoose ? up : ''),
      edge: [left + wide * 0.2, seam - (way.isLoose ? tall * 0.5 : rise) * part],
      mouth: [0, seam - deep],
    };
  }
  const [l, t, r, b] = way.by === 'cloth' ? [0.04, 0.07, 0.96, 0.99] : way.at;
  const [x, y, w, h] = [left + l * wide, top + t * tall, (r - l) * wide, (b - t) * tall];
  const hole =
    rect(x, y, w, h, way.tone) +
    group({ clip: rectangle(x, y, w, h) }, inside && place(inside, { x: x + w / 2, y: y + h * 0.96 }));
  if (way.by === 'drawer') {
    const isPiano = thing.name === 'piano';
    const isDeep = isPiano || thing.name === 'oven';
    // What is inside is not clipped here and may stand out above the opening.
    const seen =
      rect(x, y, w, h, way.tone) +
      (isPiano ? group({ clip: rectangle(x, y, w, h) }, PIANO.inner(x, y, w, h)) : '') +
      (inside && place(inside, { x: 0, y: y + h * (isDeep ? 1 : 0.5) }));
    // At 1.02 of its own height a deep front has left the opening free; an ordinary drawer still
    // covers a part of it.
    const front = place(cut(rectangle(x, y, w, h)), { y: h * part * (isDeep ? 1.02 : 0.62) });
    return {
      ...result,
      drawing: whole + (part > 0.01 ? seen + front : ''),
      edge: [w * 0.2, y + h * (0.4 + part * 0.62)],
      mouth: [0, y + h * 0.5],
    };
  }
  const panel = (from: number, to: number, hinge: number, turned: number, skew: number) =>
    squeezed(cut(rectangle(x + w * from, y, w * (to - from), h)), hinge, turned, skew);
  // Doors narrow as if they turned: 1 when shut, about 0.79 halfway, and about 0.25 when open.
  const turned = way.by === 'cloth' ? mix(1, 0.24, part) : Math.cos(part * 1.32);
  const isHalved = way.by !== 'door';
  // Halves hang on the outer edges and slant in opposite ways, so they mirror each other; a single
  // door hangs on the left.
  const doors = isHalved
    ? panel(0, 0.5, x, turned, way.by === 'cloth' ? 0 : 5 * part) +
      panel(0.5, 1, x + w, turned, way.by === 'cloth' ? 0 : -5 * part)
    : panel(0, 1, x, turned, 6 * part);
  // The hole has to lie between the whole and the doors, as it hides the shut door in the drawing.
  // Nearly shut, the plain drawing is enough.
  return {
    ...result,
    drawing: whole + (part > 0.01 ? hole + doors : ''),
    edge: [isHalved ? x + (w / 2) * turned : x + w * turned * 0.94, y + h * 0.5],
    mouth: [x + w / 2, y + h * 0.6],
  };
}
