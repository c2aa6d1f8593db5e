/*
 * Paints four outdoor scenes onto the canvas `c`, from the sky forwards, so the order of the calls
 * is the order of depth. Two scales are in use: masks, ridges, fog and dots take fractions of the
 * picture's width, with `y` running from 0 to `h`, while SVG strings use units a thousand times
 * smaller, with `H` as the height. A scene gathers shapes into a string, has it lit and painted,
 * then adds fog, glows or nearer ground on top. Land and plants vary with the seed or the random
 * source.
 */
import { darkenColour, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  fractalNoise,
  type LinearColour,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import { drawDot, paintFog, paintRidge, paintSky, paintStars, paintSunOrMoon } from '../scenery';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { paintLeafyTree } from './vegetation';
import { block, createFacadeGrid, drawArch, flatShape, paintDrawingLitFromPoint } from './walls';

/**
 * Lays paving from `top`, a share of the height that must stay below 1 or the division for `near`
 * breaks down. Snow replaces the given colour.
 */
export function paintPavedGround({ c, h, p, seed }: PlacePaintingContext, top: number, colour: string) {
  const tone = toLinearColour(p.isSnowy ? '#EEF2FC' : colour);
  const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
  c.paint(
    c.mask((_, y) => (y > h * top ? 1 : 0)),
    (x, y): LinearColour => {
      const near = (y - h * top) / (h * (1 - top));
      // Turns height into distance: 6.25 at the horizon and about 0.86 at the bottom edge. Both
      // row height and slab width follow from it, so the slabs shrink together towards the
      // horizon.
      const depth = 1 / (0.16 + near);
      const row = Math.floor(depth * 5);
      // Odd rows shift by half a slab, as in brickwork. The added 40 keeps the left half positive:
      // the sum can fall to about -19, and a negative remainder would always be under 0.08 and
      // turn whole slabs into joint.
      const joint = (depth * 5) % 1 < 0.12 || ((x - 0.5) * depth * 6 + (row % 2) * 0.5 + 40) % 1 < 0.08 ? 0.68 : 1;
      const part = (0.7 + fractalNoise(x * 20, y * 40, seed, 3) * 0.4 + near * 0.15) * joint;
      return [0, 1, 2].map(
        k => tone[k]! * part * (0.28 + key[k]! * 0.55 + shadow[k]! * 0.35),
      ) as unknown as LinearColour;
    },
  );
}

export const fantasyWorldScenes = {
  alienworld({ c, h, u, p, random, seed }: PlacePaintingContext) {
    const tints = [
      ['#1E1450', '#7A3A9A', '#F28AA0', '#FFD8A0', '#3E8A8A', '#5AE0C0'],
      ['#0E2A4A', '#1E7A8A', '#8AE0B0', '#F4F0B0', '#8A4A9A', '#E07AD8'],
      ['#3A0E2E', '#A83A4A', '#F2A05A', '#FFE8A8', '#4A5AA8', '#7AB8FF'],
    ][seed % 3]!;
    // `seed` has to be a whole number from zero up, because a missed palette would make this line
    // throw.
    const [zenith, upper, lower, glow, rock, plant] = tints as [string, string, string, string, string, string];
    paintSky(c, [zenith, upper, lower, glow], h * 0.64);
    paintStars(c, { to: h * 0.3, seed, count: 160 });
    paintSunOrMoon(c, 0.7, h * 0.2, 0.17 * u, mix(upper, glow, 0.4), {
      phase: 0.5,
      craters: 0.3,
      strength: 0.9,
      glow: 0.3,
    });
    // Measures distance from the planet in planet radii, after squashing the height by 3.4 and
    // tilting it. The band fades in at 1.3 to 1.4 and out at 1.8 to 1.95, with a sine cutting
    // grooves into it. The centre and the 0.17 radius repeat those of the planet and must change
    // with them.
    const ring = c.mask((a, b) => {
      const far = Math.hypot((a - 0.7) / 0.17 / u, ((b - h * 0.2) * 3.4 + (a - 0.7) * 0.8) / 0.17 / u);
      // Hides the part of the ring above its long axis where it crosses the disc, so the ring
      // seems to pass behind the planet there and in front of it below.
      const isBehind = Math.hypot(a - 0.7, b - h * 0.2) < 0.17 * u && (b - h * 0.2) * 3.4 + (a - 0.7) * 0.8 < 0;
      return isBehind
        ? 0
        : smoothstep(1.3, 1.4, far) * (1 - smoothstep(1.8, 1.95, far)) * (0.6 + 0.4 * Math.sin(far * 40));
    });
    c.shine(ring, toLinearColour(glow), 0.55);
    paintSunOrMoon(c, 0.2, h * 0.36, 0.06 * u, '#FFF6DC', { glow: 0.8, strength: 1.8 });
    paintSunOrMoon(c, 0.34, h * 0.46, 0.034 * u, '#FFC8A0', { glow: 0.8, strength: 1.7 });
    paintRidge(c, h * 0.62, mix(rock, lower, 0.6), { height: 0.3 * u, seed, sharp: 0.8, scale: 3, mist: lower });
    const tone = mix(rock, zenith, 0.25);
    // The second outline is the opening. Both outlines run the same way round, so without the
    // even-odd rule the arch would be filled solid.
    const bow = (x: number, y: number, s: number) =>
      `<path fill-rule="evenodd" d="M${x - s} ${y}C${x - s * 0.9} ${y - s * 1.1} ${x - s * 0.3} ${y - s * 1.3} ${x + s * 0.2} ${y - s * 1.16}C${x + s * 0.8} ${y - s} ${x + s} ${y - s * 0.5} ${x + s * 1.05} ${y}ZM${x - s * 0.56} ${y}C${x - s * 0.5} ${y - s * 0.7} ${x - s * 0.1} ${y - s * 0.9} ${x + s * 0.2} ${y - s * 0.84}C${x + s * 0.5} ${y - s * 0.76} ${x + s * 0.6} ${y - s * 0.4} ${x + s * 0.6} ${y}Z" fill="${tone}"/>`;
    // Overrides the light of the palette, so that this world keeps its own colours by day, by
    // night and in snow.
    const hues = { ...p, key: '#FFE8D0', shadow: upper, isSnowy: false };
    paintDrawingLitFromPoint(c, bow(690, h * 680, 230 * u), hues, { x: 0.2, y: h * 0.4 }, 0.6);
    paintFog(c, h * 0.62, h * 0.1, lower, { seed, strength: 0.5 });
    // The fog and these two ridges come after the arch, which sets its feet behind them.
    paintRidge(c, h * 0.7, mix(rock, upper, 0.35), { height: 0.06 * u, seed: seed + 3, sharp: 0.2 });
    paintRidge(c, h * 0.82, mix(rock, zenith, 0.45), { height: 0.05 * u, seed: seed + 5, sharp: 0.1 });
    const plants = Array.from({ length: 17 }, (_, i) => {
      const side = i % 2 ? 1 : -1;
      const far = random();
      // A larger `far` moves a plant down and makes it bigger, so it looks nearer. The roots stay
      // at least 200 from the middle, which leaves the view to the arch open.
      const [x, y, s] = [500 + side * (200 + random() * 330), h * (740 + far * 250), (70 + far * 190) * u];
      const stem = `M${x} ${y}C${x + side * s * 0.2} ${y - s * 0.4} ${x - side * s * 0.2} ${y - s * 0.7} ${x + side * s * 0.1} ${y - s}`;
      const head =
        i % 3 === 0
          ? `<circle cx="${x + side * s * 0.1}" cy="${y - s}" r="${s * 0.2}" fill="${plant}"/><circle cx="${x + side * s * 0.05}" cy="${y - s * 1.06}" r="${s * 0.08}" fill="#FFFFFF" opacity="0.6"/>`
          : i % 3 === 1
            ? flatShape(
                `M${x - s * 0.36 + side * s * 0.1} ${y - s * 0.9}Q${x + side * s * 0.1} ${y - s * 1.5} ${x + s * 0.36 + side * s * 0.1} ${y - s * 0.9}Q${x} ${y - s * 0.76} ${x - s * 0.36 + side * s * 0.1} ${y - s * 0.9}Z`,
                mix(plant, '#FF7AC8', 0.5),
              )
            : repeatDrawing(
                5,
                k =>
                  `<path d="M${x + side * s * 0.1} ${y - s}q${(k - 2) * s * 0.16} ${-s * 0.4} ${(k - 2) * s * 0.3} ${-s * 0.1}" fill="none" stroke="${plant}" stroke-width="${s * 0.05}" stroke-linecap="round"/>`,
              );
      return {
        y,
        drawing: `<path d="${stem}" fill="none" stroke="${mix(plant, zenith, 0.5)}" stroke-width="${s * 0.07}"/>${head}`,
      };
    }).toSorted((a, b) => a.y - b.y);
    // The plants were sorted by their feet, so the lowest and nearest are drawn last and cover the
    // others.
    paintDrawingLitFromPoint(c, plants.map(({ drawing }) => drawing).join(''), hues, { x: 0.3, y: h * 0.5 }, 0.7);
    for (let i = 0; i < 22; i++)
      drawDot(c, random(), h * (0.55 + random() * 0.42), 0.003 + random() * 0.003, toLinearColour(plant), 1.2);
  },
  lanternstreet(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const late = !isDaylightPalette(p);
    // The point on the horizon that the street, the house fronts and the lantern strings are all
    // measured from.
    const [mx, my] = [500, H * 0.6];
    paintRidge(c, h * 0.6, p.far, { height: 0.2 * u, seed, mist: p.sky.at(-1) });
    // Storeys are drawn from the ground up, each 15 `u` narrower in `w`. They rise 74 `u` apart
    // while a roof reaches 80 `u`, so the next wall covers the ridge below it.
    const pagoda = repeatDrawing(4, i => {
      const [y, w] = [my - i * 74 * u, (92 - i * 15) * u];
      return (
        block(mx, y, w * 1.1, 60 * u, '#C8503E') +
        flatShape(
          `M${mx - w * 1.2} ${y - 46 * u}Q${mx - w * 0.6} ${y - 58 * u} ${mx - w * 0.5} ${y - 80 * u}H${mx + w * 0.5}Q${mx + w * 0.6} ${y - 58 * u} ${mx + w * 1.2} ${y - 46 * u}Z`,
          '#4A5468',
        )
      );
    });
    paintPavedGround(view, 0.6, '#8E8488');
    const paper = late ? '#FFD890' : '#F4ECD8';
    const row = (side: 1 | -1) =>
      [3, 2, 1, 0].map(i => {
        // Maps the street's depth to a sideways position: 560 from the middle at 0 and 90 at 1.
        // The power narrows the houses with distance, from about 165 for the nearest to 59 for the
        // farthest. Neighbours share an end, so no gap opens between them.
        const at = (part: number) => mx + side * (90 + (1 - part) ** 1.5 * 470);
        const [a, b] = [at(i / 4), at((i + 1) / 4)];
        const reach = (x: number) => (Math.abs(x - mx) - 90) / 470;
        // The eaves climb and the feet drop with distance from the middle, so the lines of a front
        // converge towards the horizon. Every other house is a little taller, and the seed decides
        // which.
        const top = (x: number) => my - H * (0.08 + reach(x) * (0.3 + ((i + seed) % 2) * 0.05));
        const foot = (x: number) => my + H * (0.004 + reach(x) * 0.2);
        const { point, quad } = createFacadeGrid(a, b, top, foot);
        const wood = ['#7A4E36', '#6A4434', '#8A5A3C'][(i + seed) % 3]!;
        // Subtracting `side` times `out` pushes the lower edge towards the middle, so the roof
        // hangs over the street on both sides. The near end reaches out further than the far one.
        const roof = (y: number, out: number) =>
          flatShape(
            `M${point(-0.02, y)}L${point(1.02, y)}L${b - side * out * 0.4} ${(top(b) + (foot(b) - top(b)) * (y + 0.07)).toFixed(1)}L${a - side * out} ${(top(a) + (foot(a) - top(a)) * (y + 0.09)).toFixed(1)}Z`,
            '#3E4658',
          );
        return (
          quad(0, 0, 1, 1, side > 0 ? darkenColour(wood, 0.15) : wood) +
          repeatDrawing(
            4,
            k => quad(0.07 + k * 0.235, 0.12, 0.17, 0.24, paper) + quad(0.15 + k * 0.235, 0.12, 0.012, 0.24, '#4A3024'),
          ) +
          quad(0.06, 0.58, 0.5, 0.42, paper) +
          repeatDrawing(5, k => quad(0.14 + k * 0.085, 0.58, 0.012, 0.42, '#4A3024')) +
          quad(0.62, 0.56, 0.3, 0.24, ['#2E4A7A', '#A8343A', '#3E6A4A'][(i + (side > 0 ? 1 : 0)) % 3]!) +
          roof(-0.05, 60 * (1 - i / 5)) +
          roof(0.44, 44 * (1 - i / 5))
        );
      });
    paintDrawingLitFromPoint(
      c,
      pagoda + row(-1).join('') + row(1).join(''),
      p,
      { x: 0.5, y: h * 0.5 },
      late ? 0.46 : 0.7,
    );
    const pink = mix('#F0A0BC', p.near, p.hasStars ? 0.4 : 0.08);
    paintLeafyTree(view, 0.03, h * 0.86, 0.5 * u, pink);
    // Strings run from far to near, each wider, higher and with larger lanterns than the one
    // before.
    for (const [i, part] of [0.18, 0.34, 0.58, 0.95].entries()) {
      const count = 6 + (i % 2);
      const [wide, y, s] = [part * 470 + 80, my - H * (0.07 + part * 0.4), (9 + part * 25) * u];
      const spots = Array.from({ length: count }, (_, k) => {
        const x = (k + 0.5) / count;
        // The sine follows the cable. A curve with its control point `part` * 150 lower sags half
        // of that, 75, in the middle, close to the 74 used here. Adding `s` then hangs each
        // lantern by its top.
        return [mx - wide + x * wide * 2, y + Math.sin(x * Math.PI) * part * 74 + s] as const;
      });
      const drawing =
        `<path d="M${mx - wide} ${y}Q${mx} ${y + part * 150} ${mx + wide} ${y}" fill="none" stroke="#2A2030" stroke-width="${1 + part * 3}"/>` +
        spots
          .map(
            ([x, b]) =>
              `<ellipse cx="${x}" cy="${b}" rx="${s * 0.8}" ry="${s}" fill="${late ? '#FF6A3A' : '#E0443A'}"/><ellipse cx="${x}" cy="${b}" rx="${s * 0.4}" ry="${s * 0.8}" fill="${late ? '#FFC870' : '#F27A5A'}"/>${flatShape(`M${x - s * 0.36} ${b - s * 1.1}h${s * 0.72}v${s * 0.18}h${-s * 0.72}ZM${x - s * 0.36} ${b + s * 0.92}h${s * 0.72}v${s * 0.18}h${-s * 0.72}Z`, '#2A2030')}`,
          )
          .join('');
      paintDrawingLitFromPoint(c, drawing, { ...p, key: '#FFFFFF', isSnowy: false }, { x: 0.5, y: h * 0.4 }, 0.9);
      // The glow comes after the lanterns it surrounds, and positions are divided by 1000 because
      // dots use the other scale.
      if (late)
        for (const [x, b] of spots) drawDot(c, x / 1000, b / 1000, (s * 3.4) / 1000, toLinearColour('#FF8A3A'), 0.34);
    }
  },
  dwarfgate(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.5);
    const H = h * 1000;
    const rock = mix('#7E7884', p.middle, 0.2);
    const [bright, dark] = [toLinearColour(mix(rock, p.key, 0.22)), toLinearColour(mix(rock, p.shadow, 0.3))];
    // Gives the height of the mountain's outline: highest near 0.52 across and falling away to
    // both sides, with noise moving it by up to about 0.08. The rock mask and the lit windows both
    // depend on it.
    const edge = (x: number) =>
      h * (0.1 + Math.abs(x - 0.52) ** 1.3 * 0.62) + (fractalNoise(x * 7, 2, seed, 4) - 0.5) * 0.16;
    c.paint(
      c.mask((x, y) => smoothstep(edge(x) - 0.002, edge(x) + 0.002, y)),
      (x, y): LinearColour => {
        const facets = fractalNoise(x * 5 + Math.sin(y * 7) * 0.3, y * 2.4, seed + 3, 5);
        const part = smoothstep(0.3, 0.72, facets + (fractalNoise(x * 30, y * 12, seed, 3) - 0.5) * 0.3);
        return blend(dark, bright, part);
      },
    );
    const stone = mix('#A8A0A4', p.shadow, 0.1);
    // The common ground line of the gate, pillars, kings and top step; moving it shifts them
    // together.
    const low = H * 0.76;
    const glow = '#FFB85A';
    const pillar = (x: number, wide: number, high: number) =>
      block(x, low, wide, high, stone) +
      flatShape(
        `M${x - wide * 0.7} ${low - high}h${wide * 1.4}v${-wide * 0.4}h${-wide * 1.4}ZM${x - wide * 0.7} ${low}h${wide * 1.4}v${-wide * 0.4}h${-wide * 1.4}Z`,
        lightenColour(stone, 0.2),
      ) +
      repeatDrawing(4, i =>
        flatShape(
          `M${x} ${low - high * (0.2 + i * 0.2)}l${wide * 0.24} ${-wide * 0.24}l${-wide * 0.24} ${-wide * 0.24}l${-wide * 0.24} ${wide * 0.24}Z`,
          glow,
        ),
      );
    // The figure is drawn around its own foot at 0, 0, with the crown 284 above, then moved and
    // scaled. At 1.35 `u` it stands about 383 `u` high.
    const king = (x: number, s: number) =>
      `<g transform="translate(${x} ${low}) scale(${s})">${flatShape('M-70 0V-26H70V0Z', lightenColour(stone, 0.1))}${flatShape('M-56 -26C-66 -130 -58 -190 -40 -206H40C58 -190 66 -130 56 -26Z', stone)}${flatShape('M8 -26V-206H40C58 -190 66 -130 56 -26Z', darkenColour(stone, 0.2))}${flatShape('M-34 -200C-40 -266 40 -266 34 -200C30 -130 10 -96 0 -90C-10 -96 -30 -130 -34 -200Z', lightenColour(stone, 0.2))}${flatShape('M-38 -236L-30 -276L-14 -252L0 -284L14 -252L30 -276L38 -236Z', '#C8A04A')}${flatShape('M-5 -190h10v170h-10ZM-40 -176C-30 -200 -10 -194 0 -186C10 -194 30 -200 40 -176C30 -150 10 -156 0 -164C-10 -156 -30 -150 -40 -176Z', darkenColour(stone, 0.45))}</g>`;
    // Three nested outlines make the frame and the door leaves. The bright slit between the leaves
    // covers 470 to 530, clear of the gold fittings, which end at 432 and start again at 568.
    const door =
      flatShape(`M330 ${low}V${H * 0.4}L400 ${H * 0.3}H600L670 ${H * 0.4}V${low}Z`, stone) +
      flatShape(`M352 ${low}V${H * 0.41}L412 ${H * 0.32}H588L648 ${H * 0.41}V${low}Z`, darkenColour(stone, 0.3)) +
      flatShape(`M380 ${low}V${H * 0.43}L426 ${H * 0.36}H574L620 ${H * 0.43}V${low}Z`, '#5A4450') +
      flatShape(`M470 ${low}V${H * 0.36}H530V${low}Z`, glow) +
      flatShape(`M482 ${low}V${H * 0.36}H518V${low}Z`, '#FFE8B0') +
      [410, 590]
        .map(x =>
          repeatDrawing(5, i =>
            flatShape(
              `M${x - 22} ${H * (0.46 + i * 0.058)}h44v9h-44ZM${x - 5} ${H * (0.445 + i * 0.058)}h10v${H * 0.03}h-10Z`,
              '#C8A04A',
            ),
          ),
        )
        .join('') +
      flatShape(`M500 ${H * 0.3}l34 -42l-34 -42l-34 42Z`, '#7AE0F0');
    // The remainders scatter windows without using the random source. One is dropped when it falls
    // within 260 of the middle, where the gate stands, or less than 0.06 below the mountain's
    // edge, where it would hang in the sky. Window 1 lands at 243, which is 257 from the middle,
    // so it is left out.
    const lights = repeatDrawing(34, i => {
      const [x, y] = [70 + ((i * 173) % 860), H * (0.26 + ((i * 0.618) % 1) * 0.4)];
      return Math.abs(x - 500) < 260 || y / 1000 < edge(x / 1000) + 0.06 ? '' : drawArch(x, y, 14 * u, 25 * u, glow);
    });
    // Each step is 25 lower and 34 wider on either side. A height of 26 makes neighbours overlap
    // by 1, so no seam shows.
    const steps = repeatDrawing(7, i =>
      flatShape(
        `M${320 - i * 34} ${low + i * 25}h${360 + i * 68}v26h${-360 - i * 68}Z`,
        i % 2 ? stone : darkenColour(stone, 0.14),
      ),
    );
    paintDrawingLitFromPoint(
      c,
      lights +
        door +
        pillar(300, 50, H * 0.36) +
        pillar(700, 50, H * 0.36) +
        king(170, 1.35 * u) +
        king(830, 1.35 * u) +
        steps,
      p,
      { x: 0.5, y: h * 0.5 },
      0.6,
    );
    drawDot(c, 0.5, h * 0.58, 0.2, toLinearColour('#FFA040'), 0.55);
    // These lamps belong on the pillars at 300 and 700, just above their tops, so they have to
    // move with them.
    for (const x of [0.3, 0.7]) paintLamp(c, x, h * 0.37, '#FFA84A', 0.012, 1);
    const floor = mix('#6A7060', p.middle, 0.4);
    paintRidge(c, h * 0.93, p.isSnowy ? '#E8EEFA' : floor, { height: 0.02, seed, sharp: 0.1 });
  },
  greatwall(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.56);
    const green = mix(p.middle, isDaylightPalette(p) ? '#6E9E52' : '#5E7E42', p.hasStars ? 0.3 : 0.6);
    const stone = '#C4B08E';
    // Each entry gives a range's base height, the swing of its crest and the size of its wall.
    // They run from far to near, as nearer hills must cover farther ones.
    for (const [i, [y, high, wide]] of (
      [
        [0.5, 0.1, 7],
        [0.58, 0.11, 14],
        [0.68, 0.12, 27],
        [0.84, 0.14, 58],
      ] as const
    ).entries()) {
      // The hillside, wall, battlements and towers all take their height from this curve. The
      // index and seed shift its phase, so the ranges do not rise and fall together.
      const crest = (x: number) => h * y - Math.sin(x * (4.4 - i * 0.5) + i * 2.1 + seed * 0.3) * high * 0.5 * u;
      const tone = mix(green, p.far, 0.6 - i * 0.2);
      const [lit, dark] = [toLinearColour(mix(tone, p.key, 0.16)), toLinearColour(mix(tone, p.near, 0.5))];
      c.paint(
        c.mask((x, v) => smoothstep(crest(x) - 0.002, crest(x) + 0.002, v)),
        (x, v): LinearColour => {
          const part =
            smoothstep(0.3, 0.7, fractalNoise(x * 30, v * 40, seed + i, 4)) * 0.7 + 0.3 - (v - crest(x)) * 0.9;
          return blend(dark, lit, part);
        },
      );
      const s = wide * u;
      // Distant walls take on more of the sky colour, from half for the farthest to 0.02 for the
      // nearest.
      const wall = mix(stone, p.sky.at(-1)!, 0.5 - i * 0.16);
      const at = (x: number) => crest(x / 1000) * 1000;
      // The 51 points run from -20 to 1020, so the wall leaves the picture on both sides. The body
      // follows them along the top and returns along the bottom in reverse.
      const line = Array.from({ length: 51 }, (_, k) => -20 + k * 20.8);
      const body = `M${line.map(x => `${x} ${at(x) - s * 1.1}`).join('L')}L${line
        .toReversed()
        .map(x => `${x} ${at(x) + s * 0.5}`)
        .join('L')}Z`;
      // The count is the wall's length divided by the spacing: with `u` at 1, an `s` of 7 gives
      // 100 teeth and an `s` of 58 gives 18. They start 0.1 `s` below the wall's top so that they
      // stay joined to it.
      const merlons = repeatDrawing(Math.floor(1040 / (s * 0.9 + 4)), k => {
        const x = -20 + k * (s * 0.9 + 4);
        return flatShape(`M${x} ${at(x) - s}v${-s * 0.46}h${s * 0.5 + 2}v${s * 0.46}Z`, lightenColour(wall, 0.15));
      });
      // Shifting each tower with `i` keeps those of neighbouring ranges out of line. Their feet
      // are sunk 0.7 `s` below the crest, so a slope does not leave them hanging.
      const towers = [0.16 + i * 0.07, 0.52 - i * 0.05, 0.86 - i * 0.03].map(part => {
        const x = part * 1000;
        const foot = at(x) + s * 0.7;
        return (
          block(x, foot, s * 2.5, s * 3.6, wall) +
          flatShape(
            `M${x - s * 1.45} ${foot - s * 3.5}h${s * 2.9}v${-s * 0.4}h${-s * 2.9}Z`,
            lightenColour(wall, 0.25),
          ) +
          repeatDrawing(4, k =>
            flatShape(
              `M${x - s * 1.4 + k * s * 0.78} ${foot - s * 3.85}v${-s * 0.5}h${s * 0.46}v${s * 0.5}Z`,
              lightenColour(wall, 0.2),
            ),
          ) +
          [-0.6, 0.3].map(a => drawArch(x + a * s, foot - s * 1.9, s * 0.42, s * 0.9, '#4A3A30')).join('')
        );
      });
      paintDrawingLitFromPoint(
        c,
        flatShape(body, wall) + merlons + towers.join(''),
        p,
        { x: 0.4, y: h * 0.4 },
        p.hasStars ? 0.46 : 0.7,
      );
      // Fog goes over a finished range before the next is painted, which sets the two apart. The
      // nearest range gets none.
      if (i < 3) paintFog(c, h * (y + 0.07), h * 0.06, p.sky.at(-1)!, { seed: seed + i, strength: 0.4 });
    }
    paintLeafyTree(view, 0.05, h * 0.99, 0.3 * u, mix(green, '#3E7A34', 0.4));
  },
};
