/*
 * Builds SVG path strings for cloth that hangs from a body: over a bent knee, across a seated lap,
 * from two outstretched arms, or as folds on a hanging skirt. Each exported function works alone,
 * taking joint positions and sizes and returning markup. The pieces are joined from back to front,
 * so the outline comes first and the folds paint over it. Y grows downwards, so a larger y is
 * nearer the ground.
 */
import { fillAndOutlinePath, fillPath } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import { clipToPath } from '../heads/visage/lines';
import { mix, shade } from '../lib/colour';

interface Bent {
  colour: string;
  hip: Point;
  seat: number;
  knee: Point;
  behind: Point;
  long: number;
  /**
   * A y position, unlike long, which is a length measured down from the hip.
   */
  ground: number;
  girth: number;
  isOpen: boolean;
}

export function drapeClothOverKnee({
  colour,
  hip: [x, y],
  seat,
  knee: [kx, ky],
  behind,
  long,
  ground,
  girth: g,
  isOpen,
}: Bent) {
  // With hip and knee on the same spot the length would be 0 and the next line would divide by it;
  // 1 leaves a zero direction instead.
  const thigh = Math.hypot(kx - x, ky - y) || 1;
  const [ux, uy] = [(kx - x) / thigh, (ky - y) / thigh];
  // Open cloth stops at 66% of the thigh, so the knee stays bare and the two knee folds further
  // down are left out.
  const part = isOpen ? 0.66 : 1;
  const thick = (isOpen ? 46 : 44) * g;
  // Turns thigh coordinates into drawing coordinates, where out is at right angles to the thigh.
  // For a thigh pointing right, on(10, 5) gives x + 10, y - 5, so positive out lies on the upper
  // side.
  const on = (along: number, out: number): Point => [x + ux * along + uy * out, y + uy * along - ux * out];
  const end = thigh * part;
  const [ex, ey] = on(end, 0);
  const low = (down: number) => Math.min(ground, down);
  // Takes whichever is further left, the seat or the trailing leg, so the cloth covers both. With
  // x 200, seat 40, g 1 and behind at 160, the choices are 150 and 134, and 134 wins.
  const back: Point = [Math.min(x - seat * 1.25, behind[0] - 26 * g), low(y + long * 0.96)];
  // The cloth used up along the thigh is taken off the drop: long 200 with end 100 leaves 94 below
  // the end point. The other term keeps a minimum drop of 1.1 thick when the thigh uses nearly all
  // the length.
  const front: Point = [ex + thick * (isOpen ? 0.5 : 1.1), low(Math.max(ey + thick * 1.1, ey + (long - end) * 0.94))];
  const under: Point = [x + (ex - x) * 0.42, low(y + long * 0.9)];
  const deep = back[1] - y;
  const [top, tip, nose] = [
    on(end * 0.5, thick * 0.94),
    on(end - thick * 0.1, thick),
    on(end + thick * 0.9, thick * 0.3),
  ];
  // Runs down the back, along the hem, up the front and back over the thigh. The hem piece starts
  // with a relative command, so it has to follow directly on the segment that ends at back.
  const outline =
    `M${x - seat * 0.98} ${y - 18}C${x - seat * 1.24} ${y + deep * 0.4} ${back[0] + 30 * g} ${back[1] - deep * 0.3} ${back.join(' ')}` +
    hemmed(back, under, front, g) +
    `C${front[0]} ${front[1] - (front[1] - ey) * 0.5} ${nose[0] + thick * 0.2} ${nose[1] + thick * 0.5} ${nose.join(' ')}` +
    `Q${on(end + thick * 0.7, thick * 0.9).join(' ')} ${tip.join(' ')}Q${top.join(' ')} ${x + seat * 0.96} ${y - 20}Z`;
  // A sliver that starts as a point and widens to twice wide at its foot, bending 30% of the way
  // across at half height.
  const fold = (from: Point, [tx, ty]: Point, wide: number, tone: string) => {
    const [mx, my] = [from[0] + (tx - from[0]) * 0.3, (from[1] + ty) / 2];
    return fillPath(
      `M${from.join(' ')}Q${mx} ${my} ${tx - wide} ${ty}L${tx + wide} ${ty}Q${mx + wide * 0.8} ${my} ${from.join(' ')}Z`,
      tone,
      0.9,
    );
  };
  const [dark, lit] = [shade(colour, 0.22), mix(colour, '#FFF4E6', 0.13)];
  // Lies 14 * g below the lowest hem point, so the flat feet of the folds overrun the cloth and
  // the clip trims them to the wavy edge.
  const hem = Math.max(back[1], under[1], front[1]) + 14 * g;
  const at = (share: number): Point => [back[0] + (front[0] - back[0]) * share, hem];
  return (
    fillAndOutlinePath(outline, colour) +
    clipToPath(
      outline,
      fold([x - seat * 0.4, y + 10], at(0.2), 13 * g, dark) +
        fold([x + seat * 0.2, y + 14], at(0.4), 12 * g, lit) +
        fold([x + seat * 0.7, y + 10], at(0.56), 14 * g, dark) +
        (isOpen
          ? ''
          : fold([kx - 10 * g, ky - 8 * g], at(0.78), 12 * g, dark) + fold([kx + 14 * g, ky], at(0.92), 8 * g, lit)),
    )
  );
}

/**
 * The path must already stand at back, and it ends at front. T mirrors the previous control point:
 * with wide 40 and g 1 the first half bends through (10, 11) to (20, 3), and the second through
 * (30, -5), so one sag and one lift come from a single pair of numbers.
 */
function hemmed(back: Point, under: Point, front: Point, g: number): string {
  const wide = under[0] - back[0];
  return `q${wide * 0.25} ${11 * g} ${wide * 0.5} ${3 * g}T${under.join(' ')}C${under[0] + (front[0] - under[0]) * 0.4} ${under[1] + 6 * g} ${front[0] - (front[0] - under[0]) * 0.3} ${front[1] + 8 * g} ${front.join(' ')}`;
}

interface Seated {
  colour: string;
  hip: Point;
  seat: number;
  knees: readonly Point[];
  foot: number;
  girth: number;
}

export function drapeSeatedSkirt({ colour, hip: [x, y], seat, knees, foot, girth: g }: Seated): string {
  // The rightmost knee shapes the lap and the front edge, the leftmost the back. One knee serves
  // as both, but an empty list makes reduce throw.
  const [kx, ky] = knees.reduce((a, b) => (b[0] > a[0] ? b : a));
  const near = Math.min(...knees.map(([at]) => at));
  const top = Math.min(ky, y) - 44 * g;
  const [back, front] = [near - 62 * g, kx + 62 * g];
  // The hem is drawn from front to back in three relative waves, so a third of the width each
  // brings the path to back, where the rear edge takes over.
  const wave = (front - back) / 3;
  const lap = `M${x - seat * 0.96} ${y - 22 * g}C${x} ${y - 40 * g} ${x + seat * 0.8} ${top} ${kx - 10 * g} ${top + 2 * g}C${kx + 34 * g} ${top + 4 * g} ${kx + 48 * g} ${ky - 10 * g} ${kx + 50 * g} ${ky + 24 * g}`;
  return (
    fillAndOutlinePath(
      `${lap}C${kx + 50 * g} ${ky + (foot - ky) * 0.5} ${front - 8 * g} ${foot - 40 * g} ${front} ${foot}q${-wave * 0.5} ${10 * g} ${-wave} ${3 * g}q${-wave * 0.5} ${10 * g} ${-wave} 0q${-wave * 0.5} ${8 * g} ${-wave} ${-4 * g}C${back + 16 * g} ${foot - 60 * g} ${near - 40 * g} ${ky + 90 * g} ${near - 60 * g} ${y + 52 * g}C${x} ${y + 58 * g} ${x - seat * 1.1} ${y + 50 * g} ${x - seat * 0.96} ${y - 22 * g}Z`,
      colour,
    ) +
    fillPath(
      `M${kx - 12 * g} ${ky - 10 * g}C${kx + 6 * g} ${ky + 40 * g} ${kx - 4 * g} ${foot - 70 * g} ${kx + 10 * g} ${foot + 6 * g}H${kx - 22 * g}C${kx - 28 * g} ${foot - 80 * g} ${kx - 22 * g} ${ky + 50 * g} ${kx - 12 * g} ${ky - 10 * g}ZM${near - 30 * g} ${ky + 20 * g}C${near - 14 * g} ${ky + 70 * g} ${near - 26 * g} ${foot - 60 * g} ${near - 14 * g} ${foot + 6 * g}H${near - 40 * g}C${near - 44 * g} ${foot - 60 * g} ${near - 38 * g} ${ky + 80 * g} ${near - 30 * g} ${ky + 20 * g}Z`,
      shade(colour, 0.2),
      0.9,
    ) +
    fillPath(
      `M${x + seat * 0.2} ${y - 16 * g}C${x + seat} ${y - 10 * g} ${kx - 60 * g} ${top + 28 * g} ${kx - 24 * g} ${top + 22 * g}C${kx - 60 * g} ${top + 44 * g} ${x + seat} ${y + 10 * g} ${x + seat * 0.2} ${y - 16 * g}Z`,
      mix(colour, '#FFF4E6', 0.14),
      0.9,
    )
  );
}

interface Hung {
  colour: string;
  from: Point;
  to: Point;
  hip: Point;
  foot: number;
  girth: number;
}

export function drapeCloakFromArms({ colour, from: [ax, ay], to: [bx, by], hip, foot, girth: g }: Hung): string {
  // The hem spreads past the hands or the hips, whichever reach further: a hand at 100, hip at 200
  // and g 1 give min(100, 140) - 92 = 8. This expects from to be the left hand and to the right
  // one.
  const [left, right] = [Math.min(ax, hip[0] - 60 * g) - 92 * g, Math.max(bx, hip[0] + 60 * g) + 84 * g];
  const far = (foot - ay) * 0.42;
  const at = (part: number) => left + (right - left) * part;
  const wave = (right - left) / 6;
  // Six relative waves, bending down and up in turn, with no net change in height. They end
  // exactly at right and foot, where the right edge of the outline begins.
  const hem = Array.from({ length: 6 }, (_, i) => `q${wave / 2} ${(i % 2 ? -12 : 20) * g} ${wave} 0`).join('');
  // The same share places the fold's root between the hands and its foot along the wider hem, so
  // folds fan out. The height of the root follows the from hand alone.
  const fold = (part: number, wide: number, tone: string) => {
    const root = ax + (bx - ax) * part;
    return fillPath(
      `M${at(part - wide)} ${foot + 4}C${at(part - wide * 0.6)} ${foot - far} ${root} ${ay + far} ${root} ${ay + 60 * g}C${root + 6} ${ay + far} ${at(part + wide * 0.7)} ${foot - far} ${at(part + wide)} ${foot + 4}Z`,
      tone,
      0.9,
    );
  };
  return (
    fillAndOutlinePath(
      `M${ax} ${ay}C${ax - 40 * g} ${ay + 50 * g} ${left + 30 * g} ${foot - far} ${left} ${foot}${hem}C${right - 24 * g} ${foot - far} ${bx + 40 * g} ${by + 50 * g} ${bx} ${by}Z`,
      colour,
    ) +
    fold(0.1, 0.045, shade(colour, 0.22)) +
    fold(0.24, 0.04, mix(colour, '#FFF4E6', 0.12)) +
    fold(0.8, 0.05, shade(colour, 0.22)) +
    fold(0.92, 0.035, mix(colour, '#FFF4E6', 0.12))
  );
}

interface Hanging {
  colour: string;
  hip: Point;
  seat: number;
  top: number;
  from: number;
  to: number;
  foot: number;
}

export function drawSkirtFolds({ colour, hip: [x], seat, top, from, to, foot }: Hanging): string {
  const far = (foot - top) * 0.45;
  const at = (part: number) => from + (to - from) * part;
  const fold = (part: number, wide: number, high: number) => {
    // Share 0.5 falls on the hip's middle. With seat 100, share 0.24 starts 44.2 to its left,
    // while the foot is spread over from and to, which lets the folds splay with the skirt.
    const root = x + (part - 0.5) * seat * 1.7;
    const peak = top + (foot - top) * high;
    return fillPath(
      `M${at(part - wide)} ${foot}C${at(part - wide * 0.7)} ${foot - far} ${root} ${peak + far * 0.8} ${root} ${peak}C${root + 7} ${peak + far * 0.8} ${at(part + wide * 0.8)} ${foot - far} ${at(part + wide)} ${foot}Z`,
      shade(colour, 0.2),
    );
  };
  return [fold(0.24, 0.04, 0.2), fold(0.5, 0.045, 0.1), fold(0.76, 0.04, 0.24)].join('');
}
