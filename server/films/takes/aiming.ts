import sharp from 'sharp';
import { place, svg } from '../../../art/lib/svg';
import type { View } from './stage';

/**
 * Where the camera stands if nobody says: so near that whoever acts fills the picture, from their knees to their heads, unless
 * something stands or lies on the ground that has to be seen. What is drawn is looked at once, small, at a few of its moments.
 */

/** What is looked at of the stage, and how many units of that are one pixel. */
const AREA = { left: -900, top: -1000, wide: 1800, high: 1080 } as const;
const STEP = 12;
const [WIDE, HIGH] = [AREA.wide / STEP, AREA.high / STEP];

/** How high the drawings are in each column, above the ground. */
async function heightsOf(drawings: readonly string[]) {
  const heights = new Array<number>(WIDE).fill(0);
  const all = await Promise.all(
    drawings.map(drawing =>
      sharp(Buffer.from(svg(AREA.wide, AREA.high, place(drawing, { x: -AREA.left, y: -AREA.top }))), {
        density: 72 / STEP,
      })
        .resize(WIDE, HIGH, { fit: 'fill' })
        .raw()
        .toBuffer(),
    ),
  );
  for (const pixels of all)
    for (let x = 0; x < WIDE; x++)
      for (let y = 0; y < HIGH; y++)
        if (pixels[(y * WIDE + x) * 4 + 3]! > 150) {
          heights[x] = Math.max(heights[x]!, -(AREA.top + y * STEP));
          break;
        }
  return heights;
}

interface Frame {
  /** Half of what is seen of the stage, across; and how far up and down, at zoom 1. */
  side: number;
  top: number;
  foot: number;
}

/** Below this is a leg. */
const KNEE = 130;
/** A tall picture has more room above and below, and comes nearer. */
const MOST = { wide: 1.95, tall: 3.1 } as const;

/** `isStanding`: people are there, whose feet nobody has to see. */
export async function aimedAt(
  drawings: readonly string[],
  { side, top, foot }: Frame,
  isStanding: boolean,
): Promise<View> {
  const heights = await heightsOf(drawings);
  const at = (column: number) => AREA.left + column * STEP;
  const high = heights.flatMap((up, x) => (up > KNEE * 1.6 ? [x] : []));
  const low = heights.flatMap((up, x) => (up > 24 ? [x] : []));
  // Roads, tables and waves go from one side to the other, and nobody has to see all of them.
  const isEndless = (low[0] ?? 1) === 0 || low.at(-1) === WIDE - 1;
  const seen =
    high.length && (isEndless || low[0]! > high[0]! - 7) && (isEndless || low.at(-1)! < high.at(-1)! + 7) ? high : low;
  if (!seen.length) return { x: 0, y: -(top - foot) / 2, zoom: 1 };
  const isCut = isStanding && (seen === high || isEndless);
  const [left, right] = [at(seen[0]!), at(seen.at(-1)! + 1)];
  const up = Math.max(...seen.map(x => heights[x]!));
  const below = isCut ? -KNEE : foot * 0.55;
  const all = top + foot;
  const isTall = all > 2 * side;
  const zoom = Math.min(
    isTall ? MOST.tall : MOST.wide,
    (all * 0.87) / (up + below),
    (2 * side * 0.84) / (right - left),
  );
  if (zoom <= 1) return { x: 0, y: -(top - foot) / 2, zoom: 1 };
  // Their heads are near the upper edge; where there is room left, the ground is seen.
  const y = -up - (all / zoom) * (isTall ? 0.17 : 0.09) + all / zoom / 2;
  return { x: (left + right) / 2, y: Math.min(y, -(all / zoom) / 2 + foot), zoom };
}
