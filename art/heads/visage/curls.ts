/*
 * Covers a head with curly hair, either as small stroked arcs or as overlapping filled balls. Both
 * drawRinglets and drawCurls walk a grid of height and angle around the head, drop places below
 * the hair's end given by endOf, and shift the rest by sines, so equal input gives equal curls.
 * Subtracting turn from the angles keeps the covered span centred on the viewer when the head
 * turns.
 */
import type { HeadCrossSection, HeadModel, HeadSurfacePoint } from './headModel';
import { strokedPath } from './lines';

export function drawRinglets(
  head: HeadModel,
  round: HeadCrossSection,
  { dark, turn }: { dark: string; turn: number },
  endOf: (angle: number) => number,
) {
  let drawn = '';
  for (let row = 0; row < 15; row++) {
    const y = -1.14 + row * 0.14;
    for (let angle = -84 - turn + (row % 2) * 6; angle < 84 - turn; angle += 12) {
      if (y > endOf(angle) - 0.05) continue;
      const odd = Math.sin(row * 7.1 + angle * 1.3);
      if (odd > 0.72) continue;
      const [px, py] = head.around(round, angle + odd * 5, y + Math.sin(angle * 0.7 + row) * 0.05, -0.02);
      const r = 17 * (0.8 + 0.4 * Math.abs(Math.sin(row * 2.1 + angle)));
      const way = (row + Math.round(angle)) % 2 ? 1 : -1;
      // Keeps about every second place, like a chessboard. A remainder of -1 also counts as true,
      // so negative angles work.
      if ((row + Math.round(angle / 12)) % 2) continue;
      drawn += `M${(px - r * way).toFixed(1)} ${(py + r * 0.2).toFixed(1)}q${(r * way * 0.8).toFixed(1)} ${(-r * 1.6).toFixed(1)} ${(r * way * 1.7).toFixed(1)} ${(r * 0.1).toFixed(1)}`;
    }
  }
  return strokedPath(drawn, dark, 7);
}

export function drawCurl(
  [x, y]: HeadSurfacePoint,
  r: number,
  i: number,
  { colour, dark }: { colour: string; dark: string },
): string {
  const side = i % 2 ? 1 : -1;
  const ball = `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r.toFixed(1)}" fill="${colour}"/>`;
  // Only every third ball gets a dark arc; its direction follows the parity of i.
  if (i % 3) return ball;
  const [wide, high] = [r * 0.62 * side, r * 0.62];
  return (
    ball +
    strokedPath(
      `M${(x - wide).toFixed(1)} ${(y + high * 0.3).toFixed(1)}Q${(x - wide * 0.7).toFixed(1)} ${(y - high).toFixed(1)} ${(x + wide * 0.4).toFixed(1)} ${(y - high * 0.7).toFixed(1)}`,
      dark,
      r * 0.16,
    )
  );
}

export function drawCurls(
  head: HeadModel,
  round: HeadCrossSection,
  { turn, ...tones }: { colour: string; dark: string; turn: number },
  endOf: (angle: number) => number,
): string {
  let drawn = '';
  const add = (angle: number, y: number, i: number) => {
    const odd = Math.sin(i * 2.7 + y * 9);
    drawn += drawCurl(head.around(round, angle + odd * 5, y + odd * 0.03, -0.03), 44 + odd * 9, i, tones);
  };
  // Runs from the lowest row, y = 0.38, up to the crown at -1.14, so higher curls overlap lower
  // ones.
  for (let row = 8; row >= 0; row--) {
    const y = -1.14 + row * 0.19;
    // Rows near the crown go round a smaller ring, so their curls stand further apart in degrees.
    const apart = [40, 27, 24][row] ?? 22;
    for (let angle = -88 - turn + (row % 2) * apart * 0.5, i = 0; angle < 90 - turn; angle += apart, i++)
      if (y < endOf(angle) - 0.12 && !(angle > 60 && y > -0.2 && endOf(angle) < 0.4)) add(angle, y, row * 3 + i);
    // Two extra rows follow the hair's end itself. Adding them here puts them over rows 8 to 3 but
    // under the three crown rows.
    if (row === 3)
      for (const up of [0.4, 0])
        for (let angle = -62 + up * 20, i = 0; angle < 60; angle += 17, i++)
          add(angle, endOf(angle) - 0.05 + up * (round(endOf(angle)).up ?? 0), i + 1);
  }
  return drawn;
}
