/*
 * Builds plants and rocks as strings of shapes, most of them sized from a single height or width
 * so that they keep their proportions. Colours go through the kit for distance, and several shapes
 * then split them into lit, plain and dark tones and shift the lit part towards the light. Shapes
 * stand on 0, 0 with negative y upwards, and the caller places them. Variety comes from a seed, a
 * passed-in source of chance or sines of the inputs.
 */
import { circle } from '../../../../art/lib/path';
import { blend, type Chance, disc, fill, type Kit, line, place, rect, times } from '../kit';

/** Plants that stand on 0, 0, with light on one side. `far` is how far away they are, from 0 to 1. */

/** A colour in the light, as it is, and away from the light. */
export function sidesOf(kit: Kit, colour: string, far = 0): readonly [string, string, string] {
  // Contrast fades with distance. At far 0 the shares are 0.26 of glow and 0.3 of dark; at far 0.5
  // they are 0.182 and 0.15; at far 1 the dark share is 0 while some glow remains.
  const own = kit.tone(colour, far);
  return [blend(own, kit.glow, 0.26 * (1 - far * 0.6)), own, blend(own, kit.dark, 0.3 * (1 - far))];
}
/** Towards the light: 1 is to the right. */
export const sunward = (kit: Kit) => (kit.side === 'left' ? -1 : 1);

export function fir(kit: Kit, high: number, far = 0, colour = '#2F5D4A') {
  const [light, own, dark] = sidesOf(kit, colour, far);
  const way = sunward(kit);
  const tier = (i: number) => {
    // Tier 0 is the top one. For a height of 100 it runs from 100 down to 62 and is 13 wide to
    // each side; tier 3 runs from 28 down to 8 and is 29.5 wide. Each tier starts above the foot
    // of the one over it, so no gap shows.
    const [top, foot, wide] = [high * (1 - i * 0.24), high * (0.62 - i * 0.18), high * (0.13 + i * 0.055)];
    return [top, foot, wide] as const;
  };
  return (
    rect(-high * 0.02, -high * 0.16, high * 0.04, high * 0.17, dark) +
    times(4, n => {
      // Counting down from 3 paints the lowest tier first, so each higher tier overlaps the one
      // beneath it.
      const [top, foot, wide] = tier(3 - n);
      return (
        fill(
          `M0 ${-top}Q${wide * 0.35} ${-foot - wide * 0.5} ${wide} ${-foot}Q0 ${-foot + wide * 0.3} ${-wide} ${-foot}Q${-wide * 0.35} ${-foot - wide * 0.5} 0 ${-top}Z`,
          own,
        ) +
        fill(
          `M0 ${-top}Q${way * wide * 0.35} ${-foot - wide * 0.5} ${way * wide} ${-foot}Q${way * wide * 0.5} ${-foot + wide * 0.12} ${way * wide * 0.12} ${-foot + wide * 0.14}Z`,
          light,
          { opacity: 0.7 },
        )
      );
    })
  );
}

/** A crown of several rounds, lit from one side. */
export function crown(
  kit: Kit,
  wide: number,
  far = 0,
  colour = '#3F7A4A',
  { between }: Pick<Chance, 'between'> = { between: (a, b) => (a + b) / 2 },
) {
  const [light, own, dark] = sidesOf(kit, colour, far);
  const way = sunward(kit);
  // The radii are drawn once and reused for the three passes below, so shade, body and light keep
  // the same outline. Without a source of chance each radius is the midpoint, 0.24 of the width.
  const rounds = Array.from({ length: 7 }, (_, i) => {
    const a = (i / 7) * Math.PI * 2;
    return [Math.cos(a) * wide * 0.3, Math.sin(a) * wide * 0.2, wide * between(0.2, 0.28)] as const;
  });
  const all = (dx: number, dy: number, part: number) =>
    rounds.map(([x, y, r]) => circle(x + dx, y + dy, r * part)).join('');
  // The shade is slightly larger and pushed down and away from the light, so it shows as a rim.
  // The body adds a round in the middle to fill the ring, and the lit rounds are smaller and moved
  // up towards the light.
  return (
    fill(all(-way * wide * 0.03, wide * 0.05, 1.04), dark) +
    fill(all(0, 0, 1) + circle(0, 0, wide * 0.3), own) +
    fill(all(way * wide * 0.07, -wide * 0.06, 0.62), light, { opacity: 0.75 })
  );
}

/**
 * Leaving out colour or random passes undefined on, so the defaults of crown apply. The trunk ends
 * at 0.6 of the height, inside the crown centred at 0.7.
 */
export function tree(kit: Kit, high: number, far = 0, colour?: string, random?: Chance) {
  const [, bark, dark] = sidesOf(kit, '#5A4038', far);
  const wide = high * 0.72;
  return (
    fill(
      `M${-high * 0.05} 4Q${-high * 0.02} ${-high * 0.2} ${-high * 0.03} ${-high * 0.6}H${high * 0.03}Q${high * 0.02} ${-high * 0.2} ${high * 0.055} 4Z`,
      bark,
    ) +
    line(
      `M0 ${-high * 0.4}L${high * 0.14} ${-high * 0.56}M0 ${-high * 0.34}L${-high * 0.13} ${-high * 0.5}`,
      dark,
      high * 0.022,
    ) +
    place(crown(kit, wide, far, colour, random), { y: -high * 0.7 })
  );
}

/** Branches without leaves, each parted into two. */
export function bareTree(kit: Kit, high: number, far = 0, seed = 0, colour = '#2C2430') {
  const own = kit.tone(colour, far);
  // One path for each depth, because a line has a single thickness. For a height of 100 the
  // strokes are about 5.5, 3.2, 1.9, 1.1 and 0.6.
  const widths: string[] = ['', '', '', '', ''];
  const grow = (x: number, y: number, turn: number, long: number, depth: number, n: number) => {
    // A turn of 0 points straight up, and a positive turn leans right.
    const [ex, ey] = [x + Math.sin(turn) * long, y - Math.cos(turn) * long];
    widths[depth] +=
      `M${x.toFixed(0)} ${y.toFixed(0)}Q${(x + ex) / 2 + long * 0.08} ${((y + ey) / 2).toFixed(0)} ${ex.toFixed(0)} ${ey.toFixed(0)}`;
    // Depth 4 is still drawn but does not part again, giving 1 + 2 + 4 + 8 + 16 = 31 branches.
    // Going deeper needs more entries in widths.
    if (depth > 3) return;
    // Children are numbered n * 2 and n * 2 + 1, so each branch has its own n and its own spread,
    // between 0.30 and 0.54. The same seed gives the same tree.
    const spread = 0.42 + 0.12 * Math.sin(n * 7.3 + seed);
    grow(ex, ey, turn - spread, long * 0.72, depth + 1, n * 2);
    grow(ex, ey, turn + spread * 0.8, long * 0.7, depth + 1, n * 2 + 1);
  };
  grow(0, 6, 0.04 * Math.sin(seed), high * 0.32, 0, 1);
  return widths.map((d, i) => line(d, own, high * 0.055 * 0.58 ** i)).join('');
}

export function palm(kit: Kit, high: number, far = 0, lean = 0.14) {
  const [light, own, dark] = sidesOf(kit, '#2E7A5A', far);
  // The top of the trunk and the root of the leaves share this x; a negative lean bends the palm
  // to the left.
  const x = high * lean;
  const leaf = (turn: number, colour: string) =>
    place(
      fill(
        `M0 0Q${high * 0.16} ${-high * 0.14} ${high * 0.38} ${high * 0.06}Q${high * 0.18} ${-high * 0.03} 0 ${high * 0.03}Z`,
        colour,
      ),
      { x, y: -high, turn },
    );
  return (
    fill(
      `M${-high * 0.028} 4Q${-high * 0.02} ${-high * 0.6} ${x - high * 0.012} ${-high}H${x + high * 0.012}Q${high * 0.03} ${-high * 0.6} ${high * 0.03} 4Z`,
      kit.tone('#7A5A44', far),
    ) + [-150, -110, 150, -60, 60, 185, -20, 20].map((turn, i) => leaf(turn, [dark, own, own, light][i % 4]!)).join('')
  );
}

export const bush = (kit: Kit, wide: number, far = 0, colour = '#3A6E48') => {
  const [light, own, dark] = sidesOf(kit, colour, far);
  const way = sunward(kit);
  // part shrinks each round about its own centre, while dx and dy move the three together. For a
  // width of 100 the middle round tops out at -54.
  const at = (dx: number, dy: number, part: number) =>
    circle(-wide * 0.3 + dx, -wide * 0.16 + dy, wide * 0.22 * part) +
    circle(wide * 0.3 + dx, -wide * 0.14 + dy, wide * 0.2 * part) +
    circle(dx, -wide * 0.26 + dy, wide * 0.28 * part);
  return (
    rect(-wide * 0.5, -wide * 0.16, wide, wide * 0.18, dark, wide * 0.08) +
    fill(at(0, 0, 1), own) +
    fill(at(way * wide * 0.05, -wide * 0.05, 0.62), light, { opacity: 0.7 })
  );
};

/** Blades that bow to one side. */
export const tuft = (colour: string, high: number, blades = 5, bow = 0.3) =>
  fill(
    Array.from({ length: blades }, (_, i) => {
      const [x, lean] = [(i - blades / 2) * high * 0.13, (i - (blades - 1) / 2) * 0.16 + bow * 0.3];
      // Blades are between 0.4 and 1 times the height, from a sine of index and height, so equal
      // arguments give an equal tuft.
      const own = high * (0.7 + 0.3 * Math.sin(i * 2.4 + high));
      return `M${(x - high * 0.045).toFixed(1)} 2Q${(x + lean * own * 0.3).toFixed(1)} ${(-own * 0.6).toFixed(1)} ${(x + lean * own).toFixed(1)} ${(-own).toFixed(1)}Q${(x + lean * own * 0.5 + high * 0.05).toFixed(1)} ${(-own * 0.5).toFixed(1)} ${(x + high * 0.05).toFixed(1)} 2Z`;
    }).join(''),
    colour,
  );

export const flower = (kit: Kit, high: number, colour: string, far = 0) =>
  line(`M0 2Q${high * 0.08} ${-high * 0.5} 0 ${-high}`, kit.tone('#3E7A44', far), high * 0.06) +
  disc(0, -high, high * 0.2, kit.tone(colour, far), high * 0.15) +
  disc(0, -high, high * 0.07, kit.glow);

/** A stalk of corn with its leaves. */
export const stalk = (colour: string, tip: string, high: number) =>
  line(`M0 4Q${high * 0.02} ${-high * 0.5} 0 ${-high}`, colour, high * 0.022) +
  fill(
    `M0 ${-high * 0.2}Q${high * 0.2} ${-high * 0.5} ${high * 0.3} ${-high * 0.3}Q${high * 0.16} ${-high * 0.34} 0 ${-high * 0.2}M0 ${-high * 0.42}Q${-high * 0.2} ${-high * 0.7} ${-high * 0.28} ${-high * 0.5}Q${-high * 0.14} ${-high * 0.56} 0 ${-high * 0.42}M0 ${-high * 0.62}Q${high * 0.16} ${-high * 0.84} ${high * 0.24} ${-high * 0.68}Q${high * 0.12} ${-high * 0.74} 0 ${-high * 0.62}Z`,
    colour,
  ) +
  disc(0, -high * 0.98, high * 0.03, tip, high * 0.09);

export function cactus(kit: Kit, high: number, far = 0) {
  const [light, own] = sidesOf(kit, '#3E7A58', far);
  // One path serves for body and highlight. At a height of 100 the body is 15 thick and the
  // highlight, 3 thick and moved by 4, stays within it.
  const d = `M0 6V${-high}M0 ${-high * 0.4}H${-high * 0.24}V${-high * 0.66}M0 ${-high * 0.3}H${high * 0.24}V${-high * 0.76}`;
  return (
    line(d, own, high * 0.15) + place(line(d, light, high * 0.03, { opacity: 0.8 }), { x: sunward(kit) * high * 0.04 })
  );
}

export function rock(kit: Kit, wide: number, far = 0, colour = '#7A7480') {
  const [light, own, dark] = sidesOf(kit, colour, far);
  const high = wide * 0.5;
  const way = sunward(kit);
  // The outline is uneven: its left shoulder is at -0.4 of the width and 0.6 of the height, its
  // right one at 0.28 and 0.8. The lit face picks the shoulder on its own side so that its edge
  // follows the outline.
  return (
    fill(
      `M${-wide / 2} 6L${-wide * 0.4} ${-high * 0.6}L${-wide * 0.08} ${-high}L${wide * 0.28} ${-high * 0.8}L${wide / 2} 6Z`,
      own,
    ) +
    fill(
      `M${way * wide * 0.5} 6L${way * wide * (way > 0 ? 0.28 : 0.4)} ${-high * (way > 0 ? 0.8 : 0.6)}L${way > 0 ? -wide * 0.08 : -wide * 0.08} ${-high}L${way * wide * 0.12} ${-high * 0.3}Z`,
      light,
    ) +
    fill(`M${-way * wide * 0.5} 6L${-way * wide * 0.2} ${-high * 0.26}L${way * wide * 0.2} 6Z`, dark)
  );
}
