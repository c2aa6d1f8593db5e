/*
 * Paints imagined cities in layers from back to front: sky and ridges, then buildings joined into
 * one SVG string and lit together, then ground, plants, lamps or clouds over their feet. SVG
 * coordinates run to 1000 across and H = h * 1000 down, while masks, dots and lamps use those
 * values divided by 1000. Most variation comes from the seed or from fixed arithmetic on the
 * index. The underwater scene alone makes its own random source here, and its results depend on
 * the order of the draws.
 */
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { mixLinearColours as blend, dice, fractalNoise, smoothstep, toLinearColour } from '../../lib/light';
import { drawDot, paintClouds, paintFog, paintGrove, paintRidge, paintSky, paintStars } from '../scenery';
import { drawClayhouse, drawLeaftower, drawMinaret, drawOnionDome, rows } from './cityBuildings';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { paintGrass, paintLeafyTree } from './vegetation';
import { block, drawArch, flatShape, paintDrawingLitFromPoint } from './walls';

/**
 * Each row is painted down to the bottom of the picture, so list the heights from far to near, as
 * shares of h. The parameter rows hides the imported helper of the same name in here.
 */
export function paintSeaOfClouds({ c, h, u, p, seed }: PlacePaintingContext, rows: readonly number[]) {
  for (const [i, y] of rows.entries()) {
    // Folding the noise around 0.5 leaves a sharp crease wherever it crosses that value and
    // rounded heaps in between. Subtracting lifts the heaps, because y grows downwards.
    const heap = (x: number) => h * y - Math.abs(fractalNoise(x * 4.5, i * 7, seed, 4) - 0.5) * 0.24 * u;
    const [top, low] = [
      toLinearColour(mix('#FFFFFF', p.key, 0.4), p.hasStars ? 0.3 : 1),
      toLinearColour(mix(p.sky.at(-1)!, p.shadow, 0.25)),
    ];
    c.paint(
      c.blur(
        c.mask((x, v) => smoothstep(heap(x) - 0.004, heap(x) + 0.004, v)),
        0.006,
      ),
      (x, v) => {
        // Fades from the bright top to the shaded base over the first 0.13 below the edge. Above
        // the edge, where the blurred mask still reaches, the share stays at 0.
        const part = smoothstep(0, 0.13, v - heap(x));
        return blend(top, low, part);
      },
    );
  }
}

/**
 * A hall centred on x 500 with a single dome. The dome sits 186 * u up on a block of 190 * u, and
 * the overlap of 4 * u closes the seam. apart is the distance between the five arches, so the
 * outer ones stand two of it from the middle.
 */
const domed = (
  foot: number,
  u: number,
  [wide, dome, apart]: [number, number, number],
  [wall, roof, pane]: [string, string, string],
) =>
  block(500, foot, wide * u, 190 * u, wall) +
  drawOnionDome(500, foot - 186 * u, dome * u, roof) +
  repeatDrawing(5, i => drawArch(500 + (i - 2) * apart * u, foot - 70 * u, 20 * u, 60 * u, pane));

export const fantasyCityScenes = {
  desertcity(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.56);
    const sand = mix('#EBB56C', p.middle, p.hasStars ? 0.6 : 0.14);
    paintRidge(c, h * 0.56, mix(sand, p.far, 0.6), {
      height: 0.14 * u,
      seed,
      sharp: 0.5,
      scale: 1.6,
      mist: p.sky.at(-1),
    });
    c.paint(
      c.mask((_, y) => smoothstep(h * 0.575, h * 0.58, y)),
      toLinearColour(mix(sand, p.far, 0.25)),
    );
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    const pane = late ? '#FFC860' : '#7A4A34';
    const tones = ['#E8C08A', '#DCA872', '#F0D2A0', '#D89A68'];
    const roofs = ['#3E9AA8', '#D8A23A'];
    const top = H * 0.505;
    const far = mix('#F0D6AC', p.sky.at(-1)!, 0.2);
    // The side towers and domes come first, so that the broad block and then the brighter main
    // hall cover their lower parts. The main dome again sinks 4 * u into its block.
    const palace =
      drawMinaret(322, top + 10, 25 * u, 250 * u, far, roofs[0]!) +
      drawMinaret(678, top + 10, 25 * u, 250 * u, far, roofs[0]!) +
      drawOnionDome(410, top - 66 * u, 48 * u, roofs[1]!) +
      drawOnionDome(590, top - 66 * u, 48 * u, roofs[1]!) +
      block(500, top + 20, 270 * u, 90 * u, far) +
      block(500, top, 168 * u, 130 * u, lightenColour(far, 0.2)) +
      drawOnionDome(500, top - 126 * u, 82 * u, roofs[0]!) +
      repeatDrawing(5, i => drawArch(500 + (i - 2) * 44 * u, top - 14 * u, 22 * u, 46 * u, pane));
    const town = rows(view, drawClayhouse, { tones, pane, top: 0.56, low: 0.675, rise: 0.05, size: 74 });
    const [low, stone] = [H * 0.735, '#D8A06A'];
    // wide and high arrive already multiplied by u. The four battlements start at -0.56 of the
    // width, and the last ends at +0.56, so they stay centred on x.
    const round = (x: number, wide: number, high: number) =>
      block(x, low + 8, wide, high, stone) +
      flatShape(`M${x - wide * 0.58} ${low - high + 22}v-36h${wide * 1.16}v36Z`, lightenColour(stone, 0.2)) +
      repeatDrawing(4, i =>
        flatShape(
          `M${x - wide * 0.56 + i * wide * 0.31} ${low - high - 12}v-15h${wide * 0.19}v15Z`,
          lightenColour(stone, 0.2),
        ),
      );
    const wall =
      flatShape(`M-10 ${low}V${low - 92 * u}H1010V${low}Z`, stone) +
      repeatDrawing(40, i => flatShape(`M${-6 + i * 26} ${low - 90 * u}v-15h15v15Z`, stone)) +
      repeatDrawing(46, i =>
        flatShape(`M${((i * 173) % 1000) - 10} ${low - 12 - ((i * 37) % 66) * u}h26v8h-26Z`, darkenColour(stone, 0.12)),
      ) +
      [70, 270, 730, 930].map(x => round(x, 76 * u, 134 * u)).join('');
    // The tiled panel is drawn before the three nested arches, which cut the doorway out of it.
    // The twelve tiles form two rows of six, spanning 84 * u to each side of the middle.
    const gate =
      block(500, low + 10, 240 * u, 196 * u, lightenColour(stone, 0.12)) +
      repeatDrawing(7, i =>
        flatShape(
          `M${500 - 118 * u + i * 34.5 * u} ${low - 184 * u}v${-24 * u}h${20 * u}v${24 * u}Z`,
          lightenColour(stone, 0.12),
        ),
      ) +
      flatShape(`M${500 - 92 * u} ${low + 10}V${low - 166 * u}h${184 * u}V${low + 10}Z`, roofs[0]!) +
      repeatDrawing(12, i =>
        flatShape(
          `M${500 - 84 * u + (i % 6) * 30 * u} ${low - 150 * u + Math.floor(i / 6) * 24 * u}l${9 * u} ${-9 * u}l${9 * u} ${9 * u}l${-9 * u} ${9 * u}Z`,
          '#F2DCA4',
        ),
      ) +
      drawArch(500, low + 10, 136 * u, 150 * u, '#F2DCA4') +
      drawArch(500, low + 10, 112 * u, 132 * u, late ? '#7A3E24' : '#4A2A20') +
      drawArch(500, low + 10, 62 * u, 84 * u, late ? '#F2A24A' : '#D8A468');
    paintDrawingLitFromPoint(c, palace + town + wall + gate, p, { x: 0.4, y: h * 0.42 }, late ? 0.5 : 0.7);
    // The sand's edge waves by 0.006 around 0.735 * h, the same height as the wall's foot. It is
    // painted after the wall so that the wall looks sunk into the ground.
    const ground = (x: number) => h * 0.735 + Math.sin(x * 5 + seed) * 0.006;
    const [bright, dark] = [toLinearColour(mix(sand, p.key, 0.3)), toLinearColour(mix(sand, p.shadow, 0.42))];
    c.paint(
      c.mask((x, y) => smoothstep(ground(x) - 0.002, ground(x) + 0.002, y)),
      (x, y) => {
        const down = (y - h * 0.735) / (h * 0.265);
        // down goes from 0 at the wall to 1 at the bottom edge. The road is full strength within
        // 0.06 of its centre at the gate and within 0.28 at the bottom, with a softer border
        // outside, and its centre sways by up to 0.05.
        const way = smoothstep(0.09 + down * 0.3, 0.06 + down * 0.22, Math.abs(x - 0.5 - Math.sin(down * 3) * 0.05));
        // Base brightness plus ripples, a lighter road and darkening towards the viewer. On the
        // road at the gate this gives 0.85 to 0.99, and off it at the bottom 0.39 to 0.53, so the
        // share stays between 0 and 1.
        const part = 0.62 + Math.sin(y * 190 + Math.sin(x * 9 + seed) * 4) * 0.07 + way * 0.3 - down * 0.16;
        return blend(dark, bright, part);
      },
    );
    const palm = (x: number, y: number, s: number) =>
      `<path d="M${x} ${y}q${s * 0.1} ${-s * 0.6} ${-s * 0.04} ${-s * 1.1}" fill="none" stroke="#7A5434" stroke-width="${s * 0.09}"/>` +
      repeatDrawing(7, i => {
        // Angles run from -2.9 to -0.26 radians, so every sine is negative and the seven fronds
        // fan out evenly above the crown. They start at the trunk's end, 0.04 * s left and 1.1 * s
        // up from the foot.
        const turn = -2.9 + i * 0.44;
        const [a, b] = [Math.cos(turn) * s * 0.62, Math.sin(turn) * s * 0.4];
        return `<path d="M${x - s * 0.04} ${y - s * 1.1}Q${x + a * 0.6} ${y - s * 1.1 + b * 1.5} ${x + a} ${y - s * 0.92 + b * 0.4}Q${x + a * 0.5} ${y - s * 1.08 + b * 0.7} ${x - s * 0.04} ${y - s * 1.06}Z" fill="${i % 2 ? '#4E8A44' : '#3E7238'}"/>`;
      });
    paintDrawingLitFromPoint(
      c,
      palm(96, H * 0.8, 190 * u) + palm(186, H * 0.775, 130 * u) + palm(914, H * 0.79, 170 * u),
      p,
      { x: 0.5, y: h * 0.5 },
      0.6,
    );
    if (late) for (const x of [0.44, 0.5, 0.56]) paintLamp(c, x, h * 0.69, '#FFB85A', 0.007, 0.6);
  },
  elvencity(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    // The sun's position is kept because the light rays are painted from it at the very end, over
    // everything else.
    const sun = paintSceneSky(view, 0.6);
    paintRidge(c, h * 0.56, p.far, { height: 0.36 * u, seed, mist: p.sky.at(-1) });
    const green = mix(p.middle, isDaylightPalette(p) ? '#6AAE5A' : '#5E8A4E', p.hasStars ? 0.25 : 0.6);
    paintGrove(c, h * 0.6, mix(green, p.far, 0.4), { size: 0.1 * u, count: 26, seed, lit: p.key });
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    const pane = late ? '#FFD88A' : '#8AA8B8';
    const tones = ['#F4F0E4', '#E4E8E4', '#FBF4E4'];
    const spires = [
      [500, 0.6, 138, 9],
      [396, 0.61, 104, 4],
      [612, 0.61, 110, 8],
    ] as const;
    const falls = [330, 690].map(x =>
      flatShape(`M${x} ${H * 0.56}q8 ${H * 0.06} -4 ${H * 0.16}h${34 * u}q-8 ${-H * 0.08} -2 ${-H * 0.16}Z`, '#E4F8FF'),
    );
    const keep = spires
      .map(([x, y, s, i]) => drawLeaftower(x, H * y, s * u, i, mix('#F4F0E4', p.sky.at(-1)!, 0.14), pane))
      .join('');
    const arches = repeatDrawing(5, i => {
      const x = 250 + i * 100;
      return `<path d="M${x} ${H * 0.665}q50 ${-70 * u} 100 0" fill="none" stroke="#E8E4D4" stroke-width="${13 * u}"/>`;
    });
    paintDrawingLitFromPoint(
      c,
      keep +
        falls.join('') +
        rows(view, drawLeaftower, { tones, pane, top: 0.6, low: 0.72, rise: 0.03, size: 86 }) +
        arches,
      p,
      { x: 0.5, y: h * 0.4 },
      late ? 0.56 : 0.74,
    );
    paintGrove(c, h * 0.745, mix(green, p.middle, 0.3), { size: 0.07 * u, count: 30, seed: seed + 4, lit: p.key });
    paintGrass(view, 0.74, green);
    // Both trunks stand just outside the picture, so mostly the crowns reach in and frame the
    // view.
    for (const [x, size] of [
      [-0.04, 0.6],
      [1.03, 0.54],
    ] as const)
      paintLeafyTree(view, x, h * 0.88, size * u, mix(green, '#3E7A34', 0.4));
    // Nine lamps from x 0.16 to 0.84. The remainder by 3 staggers them over three heights, so they
    // don't form a straight line.
    if (late)
      for (let i = 0; i < 9; i++) paintLamp(c, 0.16 + i * 0.085, h * (0.72 + (i % 3) * 0.015), '#FFE08A', 0.005, 0.8);
    c.rays(sun.x, sun.y, toLinearColour(p.sun), 0.35);
  },
  sunkencity(view: PlacePaintingContext) {
    const { c, h, u, seed } = view;
    // A copy of the palette with underwater colours. The drawings must be given this one, and rows
    // gets it through a copied view, or the buildings would take their light from the scene above
    // water.
    const deep = {
      ...view.p,
      sky: ['#0A4A72', '#1E8AA8', '#7AD4D8'],
      key: '#B8F4F0',
      shadow: '#2A7A9A',
      far: '#2A8AA4',
      hasStars: false,
    };
    // The weeds, the bubbles and the shoal draw from this one source in that order. An extra draw
    // in an earlier group shifts everything after it.
    const random = dice(seed + 3);
    paintSky(c, ['#0E6A92', '#1E92AE', '#0E4E72'], h);
    c.rays(0.6, -0.1, toLinearColour('#D8FFFA'), 0.4, 0.1);
    paintRidge(c, h * 0.66, '#1A7490', { height: 0.2 * u, seed, sharp: 0.3, mist: '#2A94AC' });
    const H = h * 1000;
    const tones = ['#9AC8BC', '#7AB0B0', '#B8D8C4', '#8AB8A4'];
    const pane = '#FFE08A';
    // s is half the width and y the foot. The six columns run from -0.84 * s to +0.84 * s, and
    // their ends reach slightly into the step and the beam, which hides the joints.
    const temple = (x: number, y: number, s: number) =>
      flatShape(`M${x - s} ${y - s * 0.8}L${x} ${y - s * 1.3}L${x + s} ${y - s * 0.8}Z`, '#D4E8D8') +
      flatShape(
        `M${x - s} ${y - s * 0.8}h${s * 2}v${s * 0.14}h${-s * 2}ZM${x - s} ${y}v${-s * 0.1}h${s * 2}v${s * 0.1}Z`,
        '#C0DCD0',
      ) +
      repeatDrawing(6, i => block(x - s * 0.84 + i * s * 0.336, y - s * 0.08, s * 0.15, s * 0.6, '#C8E0D4'));
    const city =
      drawMinaret(300, H * 0.6, 40 * u, 300 * u, '#8ABCB8', '#D8B85A') +
      drawMinaret(706, H * 0.6, 40 * u, 340 * u, '#8ABCB8', '#D8B85A') +
      domed(H * 0.6, u, [190, 98, 36], ['#A4D0C4', '#D8B85A', pane]) +
      rows({ ...view, p: deep }, drawClayhouse, { tones, pane, top: 0.6, low: 0.76, rise: 0.03, size: 92 }) +
      temple(500, H * 0.8, 150 * u);
    paintDrawingLitFromPoint(c, city, deep, { x: 0.55, y: 0.1 }, 0.62);
    // The fog goes over the finished city to push it back. The ridge, weeds, bubbles and fish
    // follow and stay clear of it.
    paintFog(c, h * 0.66, h * 0.2, '#2A9AB0', { seed, strength: 0.35 });
    paintRidge(c, h * 0.8, '#1E6A72', { height: 0.04 * u, seed: seed + 4, sharp: 0 });
    const weeds = repeatDrawing(26, i => {
      const [x, y, s] = [(i / 26) * 1000 + random() * 30, H * (0.86 + random() * 0.14), (60 + random() * 120) * u];
      return `<path d="M${x} ${y}q${s * 0.2} ${-s * 0.4} 0 ${-s * 0.7}t${s * 0.06} ${-s * 0.6}" fill="none" stroke="${['#1E8A6A', '#2EA07A', '#C8605A'][i % 3]}" stroke-width="${7 + random() * 9}" stroke-linecap="round"/>`;
    });
    paintDrawingLitFromPoint(c, weeds, deep, { x: 0.5, y: 0.2 }, 0.6);
    for (let i = 0; i < 26; i++)
      drawDot(c, random(), h * random() * 0.9, 0.003 + random() * 0.006, toLinearColour('#D8FFFF'), 0.6);
    // Sixteen fish in two loose rows of eight. The 40 units between neighbours exceed the random
    // shift of up to 26, so they keep their order.
    const shoal = repeatDrawing(16, i => {
      const [x, y, s] = [
        180 + (i % 8) * 40 + random() * 26,
        H * (0.3 + Math.floor(i / 8) * 0.03) + random() * 24,
        13 * u,
      ];
      return flatShape(
        `M${x - s} ${y}q${s} ${-s * 0.8} ${s * 2} 0l${s * 0.7} ${-s * 0.5}v${s}l${-s * 0.7} ${-s * 0.5}q${-s} ${s * 0.8} ${-s * 2} 0Z`,
        '#F2C25A',
      );
    });
    paintDrawingLitFromPoint(c, shoal, deep, { x: 0.5, y: 0.2 }, 0.7);
  },
  cloudcity(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSky(c, p.sky, h);
    if (p.hasStars) paintStars(c, { to: h * 0.6, seed });
    paintClouds(c, p.sky.at(-1)!, { seed, from: 0, to: h * 0.6, cover: 0.3, strength: 0.4, flat: 3 });
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    const pane = late ? '#FFD88A' : '#8AB0D0';
    const tones = ['#FBF4EA', '#F0E8F4', '#F4E4D4'];
    const town =
      drawMinaret(350, H * 0.55, 40 * u, 280 * u, '#F4ECE4', '#E8BC5A') +
      drawMinaret(650, H * 0.55, 40 * u, 300 * u, '#F4ECE4', '#E8BC5A') +
      domed(H * 0.56, u, [200, 100, 38], ['#FBF4EA', '#E8BC5A', pane]) +
      rows(view, drawLeaftower, { tones, pane, top: 0.58, low: 0.68, rise: 0.03, size: 84 });
    paintDrawingLitFromPoint(c, town, p, { x: 0.5, y: h * 0.3 }, late ? 0.6 : 0.8);
    // Painted last so that the clouds hide the foot of the town, whose rows reach down to 0.68,
    // and leave it floating.
    paintSeaOfClouds(view, [0.66, 0.76, 0.88]);
  },
};
