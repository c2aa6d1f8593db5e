/*
 * Builds city buildings as strings of SVG shapes and spreads them over a hill in five rows. The
 * house and tower functions share one signature, so the row layout can hand whichever one it is
 * given a place, a size, a number and two colours. That number settles height, shape and extras
 * through remainders, so the same number gives the same building. Later shapes cover earlier ones,
 * which makes the order of joining matter throughout.
 */
import { clipToOutline } from '../../creatures/hide';
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import type { PlacePaintingContext } from './sceneSky';
import { block, drawArch, flatShape } from './walls';

/** Draws a building with its foot at `x`, `y`; `s` is half its width, and `i` makes it differ from its neighbours. */
type Building = (x: number, y: number, s: number, i: number, tone: string, pane: string) => string;

/**
 * `y` is the foot of the dome. The tip lies 1.9 `r` above it and the gold spike ends at 2.4 `r`,
 * so 19 and 24 for an `r` of 10. The spike comes before the body, which then hides its lower end.
 */
export const drawOnionDome = (x: number, y: number, r: number, tone: string) => {
  // Traces one flank from the edge of the foot up to the tip; a `side` of -1 or 1 mirrors it, so
  // the two halves meet on the centre line.
  const half = (side: number) =>
    `C${x + side * r * 1.3} ${y - r * 0.5} ${x + side * r * 0.95} ${y - r * 1.1} ${x + side * r * 0.3} ${y - r * 1.42}Q${x + side * r * 0.06} ${y - r * 1.56} ${x} ${y - r * 1.9}`;
  return (
    flatShape(`M${x} ${y - r * 1.85}v${-r * 0.5}`, tone) +
    `<path d="M${x} ${y - r * 1.8}v${-r * 0.6}" stroke="#E8BC4A" stroke-width="${Math.max(1.5, r * 0.07)}"/>` +
    flatShape(`M${x - r} ${y}${half(-1)}L${x} ${y}ZM${x + r} ${y}${half(1)}L${x} ${y}Z`, tone) +
    flatShape(
      `M${x + r * 0.3} ${y}Q${x + r * 0.8} ${y - r * 0.9} ${x} ${y - r * 1.9}M${x + r} ${y}${half(1)}L${x + r * 0.3} ${y}Z`,
      darkenColour(tone, 0.22),
    ) +
    flatShape(
      `M${x - r * 0.62} ${y - r * 0.2}q${-r * 0.2} ${-r * 0.6} ${r * 0.3} ${-r * 0.98}q${-r * 0.22} ${r * 0.5} ${-r * 0.06} ${r * 0.98}Z`,
      lightenColour(tone, 0.5),
    )
  );
};

/**
 * `size` and `u` must be above zero, since a zero width would ask for an endless row, and `tones`
 * and the sky each need at least one colour.
 */
export function rows(
  { u, p, random, h }: PlacePaintingContext,
  build: Building,
  {
    tones,
    pane,
    top,
    low,
    rise,
    size,
  }: { tones: string[]; pane: string; top: number; low: number; rise: number; size: number },
) {
  const H = h * 1000;
  const count = 5;
  return repeatDrawing(count, row => {
    const part = row / (count - 1);
    const s = size * (0.5 + part * 0.5) * u;
    // Smaller buildings at the back need more of them: an `s` of 30 gives 17, an `s` of 60 gives
    // 9.
    const across = Math.ceil(760 / (s * 1.5));
    // The outermost buildings are drawn first, so those near the middle overlap their neighbours.
    const order = Array.from({ length: across }, (_, i) => i).toSorted(
      (a, b) => Math.abs(b - across / 2) - Math.abs(a - across / 2),
    );
    return order
      .map(i => {
        const x = 500 + ((i + 0.5 + (random() - 0.5) * 0.5) / across - 0.5) * (700 + part * 420);
        // Lifts the middle of a row into a hill that flattens towards the sides; the front row
        // keeps only a tenth of `rise`.
        const up = Math.cos(Math.min(1, Math.abs(x - 500) / 560) * 1.5) * rise * (1 - part * 0.9);
        const y = H * (top + (low - top) * part - up);
        const k = Math.floor(random() * 60);
        const tone = mix(tones[k % tones.length]!, p.sky.at(-1)!, 0.42 * (1 - part));
        return build(x, y + s * 0.3, s * (0.8 + random() * 0.45), k, tone, pane);
      })
      .join('');
  });
}

/**
 * The dome goes in before the wall and the roof strip, which cover its foot. For an `i` of 13 the
 * house is 1.66 `s` high, with a third window and an awning but no dome.
 */
export const drawClayhouse: Building = (x, y, s, i, tone, pane) => {
  const high = s * (1 + (i % 5) * 0.22);
  const hole = (at: number, up: number) => drawArch(x + at * s, y - high * up, s * 0.16, s * 0.32, pane);
  return (
    (i % 6 === 0 ? drawOnionDome(x, y - high, s * 0.34, ['#3E9AA8', '#D8A23A', '#F0E4CC'][i % 3]!) : '') +
    block(x, y, s * 1.3, high, tone) +
    flatShape(`M${x - s * 0.7} ${y - high}h${s * 1.4}v${-s * 0.09}h${-s * 1.4}Z`, lightenColour(tone, 0.3)) +
    hole(-0.4, 0.5) +
    hole(-0.06, 0.5) +
    (i % 3 ? hole(0.34, 0.56) : '') +
    (i % 4 === 1
      ? flatShape(
          `M${x - s * 0.5} ${y - high * 0.36}h${s * 0.6}l${s * 0.12} ${s * 0.2}h${-s * 0.84}Z`,
          ['#C8503A', '#2E8A94'][i % 2]!,
        )
      : '')
  );
};

/**
 * Here `s` is the full width of the shaft, not half. The dome starts 0.85 `s` above the shaft
 * while the block below it is 0.9 `s` high, and that overlap keeps a gap from showing.
 */
export const drawMinaret = (x: number, y: number, s: number, high: number, tone: string, roof: string) =>
  block(x, y, s, high, tone) +
  flatShape(`M${x - s * 0.8} ${y - high * 0.72}h${s * 1.6}l${-s * 0.3} ${s * 0.4}h${-s}Z`, lightenColour(tone, 0.3)) +
  flatShape(`M${x - s * 0.8} ${y - high}h${s * 1.6}l${-s * 0.3} ${s * 0.5}h${-s}Z`, lightenColour(tone, 0.3)) +
  block(x, y - high, s * 0.66, s * 0.9, tone) +
  drawOnionDome(x, y - high - s * 0.85, s * 0.42, roof);

export const drawGlasstower: Building = (x, y, s, i, tone, pane) => {
  const high = s * (2.2 + (i % 7) * 0.7);
  const wide = s * (0.62 + (i % 3) * 0.16);
  const body = [
    `M${x - wide / 2} ${y}C${x - wide / 2} ${y - high * 0.6} ${x - wide * 0.3} ${y - high * 0.9} ${x} ${y - high * 1.16}C${x + wide * 0.3} ${y - high * 0.9} ${x + wide / 2} ${y - high * 0.6} ${x + wide / 2} ${y}Z`,
    `M${x - wide / 2} ${y}V${y - high * 0.86}Q${x - wide / 2} ${y - high} ${x} ${y - high}T${x + wide / 2} ${y - high * 0.86}V${y}Z`,
    `M${x - wide / 2} ${y}L${x - wide * 0.4} ${y - high}L${x + wide * 0.4} ${y - high * 1.14}L${x + wide / 2} ${y}Z`,
  ][i % 3]!;
  // The count depends on the proportions alone: a height of 2.2 `s` gives 8 - 3 = 5 strips, and
  // the subtraction leaves the top bare. One strip in four stays dark.
  const lines = repeatDrawing(Math.floor(high / (s * 0.26)) - 3, k =>
    (k * 7 + i) % 4
      ? flatShape(
          `M${x - wide * 0.34} ${y - s * 0.2 - k * s * 0.26}h${wide * (0.3 + ((k * 5 + i) % 3) * 0.16)}v${-s * 0.07}h${-wide * (0.3 + ((k * 5 + i) % 3) * 0.16)}Z`,
          pane,
        )
      : '',
  );
  const disc =
    i % 5 === 2
      ? flatShape(
          `M${x - s * 0.9} ${y - high * 0.72}q${s * 0.9} ${-s * 0.42} ${s * 1.8} 0q${-s * 0.9} ${s * 0.42} ${-s * 1.8} 0Z`,
          lightenColour(tone, 0.25),
        ) +
        flatShape(
          `M${x - s * 0.8} ${y - high * 0.72}q${s * 0.8} ${s * 0.16} ${s * 1.6} 0q${-s * 0.8} ${s * 0.3} ${-s * 1.6} 0Z`,
          pane,
        )
      : '';
  // The shade is a plain rectangle 1.3 times `high`, taller than the highest outline at 1.16, so
  // clipping alone gives it the tower's edge. A mast needs an `i` divisible by 12, which also
  // selects the pointed outline, and it starts just inside that point.
  return (
    flatShape(body, tone) +
    clipToOutline(
      body,
      flatShape(`M${x + wide * 0.12} ${y}V${y - high * 1.3}h${wide}V${y}Z`, darkenColour(tone, 0.22)),
    ) +
    lines +
    disc +
    (i % 4 === 0 && i % 3 === 0
      ? `<path d="M${x} ${y - high * 1.1}v${-s * 0.9}" stroke="${lightenColour(tone, 0.3)}" stroke-width="${Math.max(2, s * 0.05)}"/>`
      : '')
  );
};

/**
 * The second window needs a height above 2 `s`. At 1.8 `s` its foot would be only 0.4 `s` off the
 * ground, inside the door, which is 0.5 `s` high.
 */
export const drawLeaftower: Building = (x, y, s, i, tone, pane) => {
  const high = s * (1.3 + (i % 5) * 0.5);
  const wide = s * (0.6 + (i % 3) * 0.14);
  const roof = ['#3E8A6A', '#5AA07A', '#2E7A7A', '#C8963A'][i % 4]!;
  const top = y - high;
  return (
    flatShape(
      `M${x - wide * 0.56} ${y}Q${x - wide * 0.36} ${y - high * 0.6} ${x - wide / 2} ${top}h${wide}Q${x + wide * 0.36} ${y - high * 0.6} ${x + wide * 0.56} ${y}Z`,
      tone,
    ) +
    flatShape(
      `M${x + wide * 0.14} ${y}V${top}h${wide * 0.36}Q${x + wide * 0.36} ${y - high * 0.6} ${x + wide * 0.56} ${y}Z`,
      darkenColour(tone, 0.16),
    ) +
    flatShape(
      `M${x - wide * 0.82} ${top + s * 0.1}Q${x - wide * 0.3} ${top - s * 0.5} ${x} ${top - s * 1.3}Q${x + wide * 0.3} ${top - s * 0.5} ${x + wide * 0.82} ${top + s * 0.1}Q${x} ${top - s * 0.14} ${x - wide * 0.82} ${top + s * 0.1}Z`,
      roof,
    ) +
    flatShape(
      `M${x + wide * 0.1} ${top - s * 0.06}L${x} ${top - s * 1.3}Q${x + wide * 0.3} ${top - s * 0.5} ${x + wide * 0.82} ${top + s * 0.1}Z`,
      darkenColour(roof, 0.24),
    ) +
    drawArch(x - wide * 0.08, top + s * 0.66, wide * 0.26, s * 0.42, pane) +
    (high > s * 2 ? drawArch(x - wide * 0.08, top + s * 1.4, wide * 0.26, s * 0.42, pane) : '') +
    (i % 3 === 0 ? drawArch(x - wide * 0.08, y, wide * 0.36, s * 0.5, darkenColour(tone, 0.5)) : '')
  );
};
