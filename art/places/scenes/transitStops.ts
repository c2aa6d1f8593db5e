/*
 * Paints a small country railway stop, with a station building beside a track that runs into the
 * distance left of centre. The backdrop goes straight onto the canvas from back to front. Track,
 * platform, poles, building and furniture are built as strings of SVG markup, joined in painting
 * order and lit together in one pass. Drawing coordinates count 1000 units across the picture
 * while canvas calls take fractions of its width, so heights use H in the first and h in the
 * second.
 */
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { toLinearColour } from '../../lib/light';
import { drawDot, paintRidge } from '../scenery';
import type { PlacePaintingContext } from './sceneSky';
import { isStreetLampLit, paintGround, paintStreetSky, rect, STREET_HORIZON, streetOutlinedShape } from './streets';
import { paintPines } from './vegetation';
import { paintDrawingLitFromPoint } from './walls';

export const transitStopScenes = {
  halt(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    const H = h * 1000;
    // The late flag drives the stone tone, the window panes, the ambient light and the closing
    // glows, so they all switch to evening together.
    const [low, late] = [H * STREET_HORIZON, isStreetLampLit(p)];
    paintStreetSky(view, 0.6);
    paintRidge(c, h * 0.58, p.far, { height: 0.16, seed, sharp: 0.3, mist: p.sky.at(-1) });
    paintPines(p, c, h * 0.64, p.near, { size: 0.12, seed, count: 22 });
    paintGround(view, p.isSnowy ? '#E8EEF8' : '#8A8478', false);
    const [stone, wood, tiles] = [
      mix(p.isSnowy ? '#E4EAF4' : '#C4BCB0', '#3E4660', late ? 0.42 : 0),
      '#9A6A44',
      p.isSnowy ? '#F2F6FD' : '#4E6478',
    ];
    const pane = late ? '#FFD982' : '#A8D0DC';
    const [vx, vy] = [392, H * 0.6];
    // Perspective helper: part 0 gives the vanishing point and part 1 gives x on a line just below
    // the bottom edge. With x 80 and part 0.5 the point is 236 across, halfway between 392 and 80.
    const to = (x: number, part: number) => `${vx + (x - vx) * part} ${vy + (H * 1.02 - vy) * part}`;
    const track =
      repeatDrawing(15, i => {
        // The power crowds the sleepers into the distance: the eighth of fifteen is only about a
        // quarter of the way down. Thickness follows the same part, from about 2 to 19 units.
        const part = ((i + 1) / 15) ** 2.2;
        return `<path d="M${to(-330, part)}L${to(150, part)}" stroke="${p.isSnowy ? '#A8A4A8' : '#6A4E3A'}" stroke-width="${2 + part * 17}"/>`;
      }) +
      [-260, 80]
        .map(x =>
          streetOutlinedShape(
            `M${to(x - 9, 0.02)}L${to(x - 11, 1)}L${to(x + 11, 1)}L${to(x + 9, 0.02)}Z`,
            '#8E98A8',
            2,
          ),
        )
        .join('');
    // The top surface and the darker front face share the edge that ends at x 214, and everything
    // here starts near the vanishing point, so the platform recedes in step with the rails.
    const platform =
      streetOutlinedShape(`M${vx + 26} ${vy + 8}L1020 ${low - 6}V${H + 20}H214Z`, stone, 4) +
      streetOutlinedShape(
        `M${vx + 26} ${vy + 8}L214 ${H + 20}H176L${vx + 20} ${vy + 8}Z`,
        darkenColour(stone, 0.3),
        3,
      ) +
      streetOutlinedShape(`M${vx + 36} ${vy + 10}L270 ${H + 20}h30L${vx + 40} ${vy + 10}Z`, '#F2CE4A', 2);
    const pole = (x: number, foot: number, tall: number, wide: number) =>
      `<path d="M${x} ${foot}v${-tall}M${x - tall * 0.12} ${foot - tall * 0.9}h${tall * 0.34}" stroke="#4A4650" stroke-width="${wide}" fill="none"/>`;
    const wires =
      pole(60, H * 0.84, H * 0.72, 11) + pole(258, H * 0.68, H * 0.34, 6) + pole(330, H * 0.63, H * 0.16, 3);
    const [left, right, eaves] = [566, 946, H * 0.3];
    // Later pieces cover earlier ones, so the roof comes after the walls and posts and hides their
    // upper ends. The small coloured rectangles fill three columns by two rows: i = 4 gives column
    // 1, row 1, at x 881.
    const shelter =
      rect(left + 16, eaves, right - left - 32, low - eaves + 4, '#E8DAC0') +
      rect(left + 16, low - H * 0.14, right - left - 32, H * 0.146, wood) +
      rect(left + 50, H * 0.37, 96, H * 0.13, pane) +
      `<path d="M${left + 98} ${H * 0.37}v${H * 0.13}M${left + 50} ${H * 0.435}h96" stroke="${INK_COLOUR}" stroke-width="4"/>` +
      rect(left + 190, H * 0.37, 78, low - H * 0.366, darkenColour(wood, 0.2)) +
      rect(left + 202, H * 0.39, 54, H * 0.1, pane, 3) +
      rect(right - 92, H * 0.41, 64, low - H * 0.4, '#D8402E') +
      rect(right - 84, H * 0.43, 48, H * 0.09, late ? '#F4FCFF' : '#DCECF2', 3) +
      repeatDrawing(6, i =>
        rect(
          right - 79 + (i % 3) * 14,
          H * (0.44 + Math.floor(i / 3) * 0.04),
          9,
          H * 0.026,
          ['#4A8AD8', '#E8B43A', '#5AA852'][i % 3]!,
          1,
        ),
      ) +
      [left - 12, right + 4].map(x => rect(x, eaves, 11, low - eaves + 26, lightenColour(wood, 0.12))).join('') +
      streetOutlinedShape(
        `M${left - 56} ${eaves + 8}Q${left + 10} ${eaves - 12} ${left + 46} ${H * 0.19}H${right - 46}Q${right - 10} ${eaves - 12} ${right + 56} ${eaves + 8}Z`,
        tiles,
        5,
      ) +
      repeatDrawing(
        11,
        i =>
          `<path d="M${left + 56 + i * ((right - left - 112) / 10)} ${H * 0.196}L${left - 26 + i * ((right - left + 52) / 10)} ${eaves + 2}" stroke="${darkenColour(tiles, 0.2)}" stroke-width="3"/>`,
      ) +
      `<circle cx="${(left + right) / 2}" cy="${eaves + H * 0.035}" r="${H * 0.028}" fill="#FFF8E4" stroke="${INK_COLOUR}" stroke-width="4"/><path d="M${(left + right) / 2} ${eaves + H * 0.035}v${-H * 0.018}M${(left + right) / 2} ${eaves + H * 0.035}h${H * 0.012}" stroke="${INK_COLOUR}" stroke-width="3"/>`;
    const bench =
      rect(left + 36, low - H * 0.02, 130, H * 0.02, lightenColour(wood, 0.1), 3) +
      rect(left + 36, low - H * 0.065, 130, H * 0.018, lightenColour(wood, 0.1), 3) +
      `<path d="M${left + 48} ${low}v${H * 0.035}M${left + 154} ${low}v${H * 0.035}" stroke="${INK_COLOUR}" stroke-width="7"/>`;
    const nameboard =
      `<path d="M452 ${low + H * 0.03}V${H * 0.47}M534 ${low + H * 0.03}V${H * 0.47}" stroke="#5A5E6C" stroke-width="7"/>` +
      rect(434, H * 0.46, 118, H * 0.1, '#FBFBF6') +
      rect(434, H * 0.527, 118, H * 0.014, '#3A8A5A', 1) +
      `<path d="M458 ${H * 0.492}h70" stroke="${INK_COLOUR}" stroke-width="7" stroke-linecap="round"/>`;
    const lamp =
      `<path d="M410 ${low + H * 0.06}V${H * 0.28}q0 ${-H * 0.03} 34 ${-H * 0.03}" stroke="#3A4450" stroke-width="8" fill="none"/>` +
      streetOutlinedShape(`M430 ${H * 0.25}h34l10 ${H * 0.026}h-54Z`, late ? '#FFF2C0' : '#DCE4E8', 3);
    // The light's height uses h because this point is in canvas fractions. After dark the ambient
    // share is halved, which makes the pool of light stand out.
    paintDrawingLitFromPoint(
      c,
      track + platform + wires + shelter + bench + nameboard + lamp,
      p,
      { x: 0.6, y: h * 0.45 },
      late ? 0.36 : 0.72,
    );
    // Each glow is placed by hand over a shape drawn above: the lamp head is centred on 447, the
    // window on 664 and the lit panel on 886. Moving one of those shapes means moving its dot too.
    if (!late) return;
    drawDot(c, 0.447, h * 0.29, 0.13, toLinearColour('#FFE6A0'), 0.5);
    drawDot(c, 0.665, h * 0.44, 0.1, toLinearColour('#FFC860'), 0.42);
    drawDot(c, 0.886, h * 0.48, 0.06, toLinearColour(mix('#FFFFFF', '#A8E4FF', 0.5)), 0.4);
  },
};
