/*
 * Builds the SVG markup for a leaning palm whose foot stands at the origin and whose height runs
 * towards negative y. The trunk outline is sampled at 13 heights; fronds and nuts are then placed
 * in a group moved to the trunk's top, so frond can work from its own origin.
 */
import { darkenColour, INK_COLOUR, inkLine, repeatDrawing } from './drawingKit';

export function drawPalmTree(tall: number, lean = 0.16, { leaf = '#3E9A52', bark = '#A07850', edge = 0 } = {}): string {
  const [tx, ty] = [lean * tall, -tall * 0.82];
  const at = (part: number): [number, number] => [tx * part * part, ty * part];
  // Half the trunk's width. The extra term flares only the lowest 12%, so the value falls from
  // 0.0528 of the height at the foot to 0.022 at the top.
  const half = (part: number) => tall * (0.036 - part * 0.014 + Math.max(0, 0.12 - part) * 0.14);
  const steps = Array.from({ length: 13 }, (_, i) => i / 12);
  const side = (way: number) =>
    steps.map(part => `${(at(part)[0] + way * half(part)).toFixed(1)} ${at(part)[1].toFixed(1)}`);
  const stem = `M${side(-1).join('L')}L${side(1).toReversed().join('L')}Z`;
  const stroke = edge ? `stroke="${INK_COLOUR}" stroke-width="${edge}" stroke-linejoin="round"` : '';
  const rings = steps
    .slice(1, -1)
    .map(part => {
      const [[x, y], r] = [at(part), half(part)];
      return `M${x - r} ${y}Q${x} ${y + r * 0.7} ${x + r} ${y - r * 0.2}`;
    })
    .join('');
  // The sideways fronds come first and the nearly upright one last, so the middle of the crown
  // lies on top.
  const crown = [-178, -4, -158, -22, -136, -44, -112, -68, -96].map((turn, i) => {
    const tone = i % 2 ? leaf : darkenColour(leaf, 0.16);
    return `<path d="${frond(turn, tall * (0.58 - Math.abs(turn + 90) * 0.0008))}" fill="${tone}" ${stroke}/>`;
  });
  const nuts = repeatDrawing(3, i => {
    const r = tall * 0.026;
    return `<circle cx="${(i - 1) * r * 1.5}" cy="${r * (i === 1 ? 1.5 : 0.7)}" r="${r}" fill="#6A4428" ${stroke}/>`;
  });
  return `<path d="${stem}" fill="${bark}" ${stroke}/>${inkLine(rings, darkenColour(bark, 0.4), tall * 0.007)}<g transform="translate(${tx} ${ty})">${crown.join('')}${nuts}</g>`;
}

function frond(turn: number, long: number) {
  const way = (turn * Math.PI) / 180;
  const at = (part: number): [number, number] => [
    Math.cos(way) * long * part * (1 - part * 0.12),
    Math.sin(way) * long * part * 0.95 + long * 0.5 * part * part,
  ];
  const blades = 11;
  const spine = Array.from({ length: blades + 1 }, (_, i) => at(i / blades));
  // The clamp matters at the tip: part 1 gives 1.02, whose sine would be negative, and a negative
  // number to the power 0.6 is NaN.
  const wide = (part: number) => long * 0.17 * Math.sin(Math.min(1, part * 0.9 + 0.12) * Math.PI) ** 0.6;
  const below = spine.slice(0, -1).flatMap(([x, y], i) => {
    const [part, [nx, ny]] = [i / blades, spine[i + 1]!];
    const drop = wide(part);
    const out = Math.sign(Math.cos(way) || 1) * drop * 0.34;
    return [
      `${(x * 0.3 + nx * 0.7 + out).toFixed(1)} ${(y * 0.3 + ny * 0.7 + drop).toFixed(1)}`,
      `${nx.toFixed(1)} ${(ny + drop * 0.24).toFixed(1)}`,
    ];
  });
  const above = spine.map(([x, y], i) => `${x.toFixed(1)} ${(y - wide(i / blades) * 0.22).toFixed(1)}`).toReversed();
  return `M0 0L${below.join('L')}L${above.join('L')}Z`;
}
