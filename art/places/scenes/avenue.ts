/*
 * Paints a street running to a vanishing point, with five houses a side, lamps and a distant
 * skyline. Layers go from back to front: sky, far buildings, road, house pairs, lamp posts, then
 * glows. Facades and lamps measure from end, while the road repeats the same 0.6 of h, so the two
 * must change together. Night or rain lights the windows and street lamps.
 */
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { fractalNoise, type LinearColour, smoothstep, toLinearColour } from '../../lib/light';
import { drawDot } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintSceneSky } from './sceneSky';
import { drawTownSight } from './towns';
import { block, createFacadeGrid, drawConeRoof, flatShape, paintDrawingLitFromPoint } from './walls';

const WALLS = ['#D8A070', '#E4C898', '#B87A68', '#C8B8A8', '#A8B4A4', '#D88A6A', '#E8D8B8', '#9AA8B8'];
const AWNINGS = ['#B8403A', '#2E6A5A', '#3A5A8E', '#C88A2E'];

export const streetScenes = {
  street(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const end = H * 0.6;
    const late = !isDaylightPalette(p) || Boolean(p.isRainy);
    const pane = late ? '#FFD07A' : '#8AB0C0';
    const far =
      repeatDrawing(7, i => {
        // Blocks 40 wide stand at steps of 39, so the skyline has no gaps. Mixing in the last sky
        // colour makes them recede.
        const x = 384 + i * 39;
        const high = (100 + ((i * 37 + seed * 13) % 70)) * u;
        return (
          block(x, end + 4, 40, high, mix(WALLS[(i + seed) % 8]!, p.sky.at(-1)!, 0.45)) +
          repeatDrawing(6, k =>
            flatShape(`M${x - 13 + (k % 2) * 16} ${end - 20 * u - Math.floor(k / 2) * 30 * u}h8v${-14 * u}h-8Z`, pane),
          )
        );
      }) +
      (p.town
        ? drawTownSight(p.town, 500, end, 0.94 * u)
        : block(500, end, 34, 250 * u, mix('#D8CCC0', p.sky.at(-1)!, 0.35)) +
          drawConeRoof(500, end - 246 * u, 48, 90 * u, mix('#5E6E86', p.sky.at(-1)!, 0.35)));
    paintDrawingLitFromPoint(c, far, p, { x: 0.5, y: h * 0.4 }, late ? 0.5 : 0.72);
    const [road, stone] = [
      toLinearColour(p.isSnowy ? '#D8DEEC' : mix('#6A6870', p.near, p.hasStars ? 0.4 : 0.1)),
      toLinearColour(p.isSnowy ? '#F2F5FF' : mix('#A89E9C', p.near, p.hasStars ? 0.45 : 0.1)),
    ];
    const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
    c.paint(
      c.mask((_, y) => smoothstep(h * 0.6, h * 0.603, y)),
      (x, y): LinearColour => {
        // Runs from the horizon to 1 at the bottom edge. The floor of 0.004 keeps the division in
        // line from blowing up.
        const near = Math.max(0.004, (y - h * 0.6) / (h * 0.4));
        // Distance from the middle, in half-widths that grow from about 0.05 to 0.57. At the
        // bottom edge the pavement therefore starts 0.456 from the centre.
        const out = Math.abs(x - 0.5) / (0.05 + near * 0.52);
        const isWalk = out > 0.8;
        const kerb = out > 0.76 && out < 0.82 ? 1.25 : 1;
        const joint = isWalk && !p.isSnowy && ((1 / (0.12 + near)) * 3) % 1 < 0.07 ? 0.8 : 1;
        // The square root shortens dashes with distance: near = 0.2 gives 4.02, a dash, and 0.25
        // gives 4.5, a gap.
        const line = !p.isSnowy && out < 0.018 + 0.004 / near && (near ** 0.5 * 9) % 1 < 0.5 ? 1.7 : 1;
        const part = (0.82 + fractalNoise(x * 22, y * 44, seed, 3) * 0.32) * kerb * joint * line;
        return [0, 1, 2].map(
          k => (isWalk ? stone : road)[k]! * part * (0.34 + key[k]! * 0.55 + shadow[k]! * 0.3),
        ) as unknown as LinearColour;
      },
    );
    const row = (side: 1 | -1) =>
      [4, 3, 2, 1, 0].map(i => {
        // Part 0 is the end closest to the viewer. House 0 spans offsets 574 to about 424 and
        // house 4 only 112 to 74, so fronts narrow with distance.
        const at = (part: number) => 500 + side * (74 + (1 - part) ** 1.6 * 500);
        const [a, b] = [at(i / 5), at((i + 1) / 5)];
        // Reaches zero 20 units from the centre. Roof and foot lines are both linear in it, so
        // they run straight and meet at end.
        const reach = (x: number) => (Math.abs(x - 500) - 20) / 540;
        const tall = 0.62 + ((i * 5 + seed + (side > 0 ? 2 : 0)) % 4) * 0.075;
        const top = (x: number) => end - H * reach(x) * tall;
        const foot = (x: number) => end + H * reach(x) * 0.3;
        const own = WALLS[(i * 3 + (side > 0 ? 1 : 0) + seed) % 8]!;
        const wall = side > 0 ? darkenColour(own, 0.13) : own;
        const { quad } = createFacadeGrid(a, b, top, foot);
        // By day all panes share one colour. When late, house 0 with seed 0 has its first two
        // columns lit and the third dark.
        const floors = [0.07, 0.25, 0.43].map((down, k) =>
          [0.09, 0.39, 0.69]
            .map(
              (across, n) =>
                quad(across - 0.02, down - 0.012, 0.24, 0.146, lightenColour(wall, 0.5)) +
                quad(
                  across,
                  down,
                  0.2,
                  0.12,
                  !late || (i * 3 + k * 5 + n + seed) % 5 < 2 ? pane : darkenColour(pane, 0.62),
                ) +
                quad(across + 0.09, down, 0.02, 0.12, lightenColour(wall, 0.5)) +
                (k === 1 ? quad(across - 0.03, down + 0.125, 0.26, 0.014, '#3E3A48') : ''),
            )
            .join(''),
        );
        const cloth = AWNINGS[(i + (side > 0 ? 2 : 0) + seed) % 4]!;
        return (
          quad(0, 0, 1, 1, wall) +
          quad(-0.01, -0.025, 1.02, 0.04, darkenColour(wall, 0.35)) +
          floors.join('') +
          quad(0, 0.62, 1, 0.025, lightenColour(wall, 0.35)) +
          quad(0.04, 0.66, 0.92, 0.34, darkenColour(cloth, 0.35)) +
          quad(0.08, 0.74, 0.5, 0.2, pane) +
          quad(0.66, 0.74, 0.22, 0.26, darkenColour(pane, late ? 0.1 : 0.3)) +
          repeatDrawing(5, k => quad(0.04 + k * 0.184, 0.66, 0.184, 0.07, k % 2 ? '#FBF4E6' : cloth))
        );
      });
    const [left, right] = [row(-1), row(1)];
    // Index 0 holds house 4, the farthest pair, so painting in this order lets nearer houses cover
    // those behind.
    for (const i of [0, 1, 2, 3, 4])
      paintDrawingLitFromPoint(c, left[i]! + right[i]!, p, { x: 0.4, y: h * 0.5 }, late ? 0.46 : 0.72);
    const lamps = [0.2, 0.42, 0.78].flatMap(near =>
      [-1, 1].map(side => ({ x: 500 + side * (50 + near * 430), y: end + near * H * 0.3, s: near * u })),
    );
    const posts = lamps.map(
      ({ x, y, s }) =>
        flatShape(
          `M${x - 6 * s} ${y}v${-420 * s}h${12 * s}v${420 * s}ZM${x - 16 * s} ${y}v${-26 * s}h${32 * s}v${26 * s}Z`,
          '#2E3040',
        ) +
        flatShape(
          `M${x - 24 * s} ${y - 484 * s}h${48 * s}l${-10 * s} ${66 * s}h${-28 * s}Z`,
          late ? '#FFECB0' : '#DCE8EC',
        ) +
        flatShape(`M${x - 32 * s} ${y - 482 * s}L${x} ${y - 516 * s}L${x + 32 * s} ${y - 482 * s}Z`, '#2E3040'),
    );
    // The spread makes a copy, so the two flags are off for the posts alone and p stays unchanged.
    paintDrawingLitFromPoint(
      c,
      posts.join(''),
      { ...p, isOvergrown: false, isRuined: false },
      { x: 0.5, y: h * 0.5 },
      0.7,
    );
    // Each glow is centred 450 * s above the foot, in the middle of a lantern that spans 418 to
    // 484.
    if (late)
      for (const { x, y, s } of lamps)
        drawDot(c, x / 1000, (y - 450 * s) / 1000, 0.16 * s, toLinearColour('#FFC870'), 0.62);
    // Starless or snowy streets stop here, so a step that all streets need must go above this
    // line.
    if (!p.hasStars || p.isSnowy) return;
    for (const x of [0.12, 0.88]) drawDot(c, x, h * 0.72, 0.14, toLinearColour('#FFB050'), 0.22);
  },
};
