/*
 * Paints four large sights: a volcano, a canal between houses, a stone bridge and a station hall.
 * They all begin with the shared sky and then work towards the viewer, mixing canvas masks in
 * picture widths with SVG drawings in thousandths of a width. Perspective is calculated by hand in
 * small local functions that the later shapes share, so changing one of them moves everything
 * built on it. The order of the paint calls matters, since water, ridges and platforms hide the
 * lower edges of what was painted before.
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
import { paintFire } from '../../things/fires';
import { drawDot, paintFog, paintGrove, paintRidge, paintWater } from '../scenery';
import { paintOvergrowth } from './nature';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from './sceneSky';
import { paintLeafyTree } from './vegetation';
import { block, createFacadeGrid, drawArch, flatShape, paintDrawingLitFromPoint } from './walls';

export const naturalSpectacleScenes = {
  eruption(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    // Passes a changed copy to the sky painter, so a single sun or moon does not compete with the
    // fire; the rest of the scene still uses the original palette.
    paintSceneSky({ ...view, p: { ...p, isMoonless: true } }, 0.7);
    const [x, top, low] = [0.5, h * 0.32, h * 0.76];
    const cloud = c.mask((a, b) => {
      // Zero at the crater and 1 at a point slightly above the top of the picture, so the column
      // of ash runs out of view.
      const up = (top - b) / (h * 0.34);
      if (up < -0.12) return 0;
      // The column widens as it rises: with a scale of 1 the value is 0.05 at the crater and about
      // 0.245 halfway up. Just below the rim the height is negative, and Math.max prevents a
      // fractional power of it, which would be NaN.
      const wide = 0.05 + Math.max(0, up) ** 0.8 * 0.34 * u;
      const puffs = fractalNoise(a * 7, b * 7, seed, 5);
      // Drifts slightly to the right with height, while the noise pushes the edge in and out to
      // form billows.
      return smoothstep(1.15, 0.7, Math.abs(a - x - up * 0.06) / wide - (puffs - 0.5) * 0.9);
    });
    c.paint(cloud, (a, b): LinearColour => {
      const up = Math.max(0, (top - b) / (h * 0.34));
      // The difference between two nearby noise samples acts as a slope, so one side of each
      // billow turns lighter and the other darker.
      const lit = fractalNoise(a * 9 + 0.2, b * 9 + 0.3, seed, 5) - fractalNoise(a * 9, b * 9, seed, 5);
      const [r, g, blue] = toLinearColour('#5A4A52', 0.6 + lit * 5);
      // Firelight from below: 0.8 at the crater, about 0.15 halfway up. It is added mostly to red.
      const fire = Math.exp(-up * 3.4) * 0.8;
      return [r + fire * 1.2, g + fire * 0.32, blue + fire * 0.06];
    });
    // Height of the mountainside at a given x. It is flat across the crater, 0.055 to either side,
    // and then falls steeply at first and more gently further out. Dividing by the scale and
    // multiplying again afterwards enlarges the mountain without changing its shape.
    const side = (a: number) => {
      const out = Math.abs(a - x) / u;
      return out < 0.055 ? top + 0.01 : top + (out - 0.055) ** 0.82 * 1.02 * u;
    };
    // Roughens the outline only; the streams and the crater keep to fixed positions.
    const edge = (a: number) => side(a) + (fractalNoise(a * 16, 2, seed, 4) - 0.5) * 0.03;
    const [rock, dark] = [toLinearColour(mix('#6A5054', p.middle, 0.25)), toLinearColour('#2A1E28')];
    c.paint(
      c.mask((a, b) => smoothstep(edge(a) - 0.002, edge(a) + 0.002, b)),
      (a, b): LinearColour => {
        const ribs = fractalNoise((a - x) * 11 + Math.sin(b * 9) * 0.1, b * 4, seed + 3, 5);
        // The left flank gets more of the light rock colour than the right, as if lit from that
        // side.
        const part = smoothstep(0.35, 0.7, ribs) * (a < x ? 0.95 : 0.55);
        return blend(dark, rock, part);
      },
    );
    // Four streams leave the crater in the direction given by way and spread as they descend.
    // Those nearer the middle are thicker: 0.08 gives 13.88 units and -0.34 gives 10.24. The
    // stroke colour is irrelevant, as the shape serves as a mask and is coloured below.
    const streams = [-0.34, -0.12, 0.08, 0.3].map((way, i) => {
      const [a, b] = [500 + way * 130 * u, top * 1000 + 12];
      const long = [0.34, 0.46, 0.4, 0.3][i]! * h * 1000;
      return `<path d="M${a} ${b}C${a + way * 200} ${b + long * 0.3} ${a + way * 60} ${b + long * 0.5} ${a + way * 420} ${b + long * 0.74}S${a + way * 460} ${b + long} ${a + way * 620} ${b + long}" stroke="#000" stroke-width="${(15 - Math.abs(way) * 14) * u}" fill="none" stroke-linecap="round"/>`;
    });
    const lava = c.shape(
      `${streams.join('')}<ellipse cx="500" cy="${top * 1000 + 12}" rx="${56 * u}" ry="${11 * u}"/>`,
    );
    // A wide red glow goes under the bright lava, and a narrow one over it softens the edge.
    c.shine(c.blur(lava, 0.05), toLinearColour('#FF5A1E'), 1.1);
    c.paint(lava, toLinearColour('#FFB040', 1.7));
    c.shine(c.blur(lava, 0.008), toLinearColour('#FF7A2A'), 0.9);
    paintFire(c, c.shape(`<ellipse cx="500" cy="${top * 1000 + 10}" rx="${54 * u}" ry="6"/>`), seed);
    for (let i = 0; i < 34; i++) {
      // Spreads the sparks evenly without random numbers. Angles run from -2.6 to -0.5 radians,
      // which points upwards because y grows downwards. Spark 1, at a scale of 1, lands about 0.05
      // to the right of the crater and 0.17 above it.
      const [turn, far] = [-2.6 + ((i * 0.618) % 1) * 2.1, 0.08 + ((i * 0.37) % 1) * 0.26];
      drawDot(
        c,
        x + Math.cos(turn) * far * u,
        top + Math.sin(turn) * far * u,
        0.003 + (i % 4) * 0.0014,
        toLinearColour('#FFA040'),
        2,
      );
    }
    // Two dark ridges cover the foot of the mountain and the ends of the streams; different seeds
    // keep their outlines apart.
    paintRidge(c, low, mix(p.near, '#1E3A2A', 0.4), { height: 0.06 * u, seed: seed + 5, sharp: 0.2 });
    paintRidge(c, h * 0.86, mix(p.near, '#142A20', 0.5), { height: 0.05 * u, seed: seed + 8, sharp: 0.1 });
    if (p.isLush) paintOvergrowth(view);
  },
  canaltown(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    // Unlike the shop and the inn, rain by day does not switch on the lights here.
    const late = !isDaylightPalette(p);
    const pane = late ? '#FFD27A' : '#4E6A74';
    const tones = ['#D88A5A', '#E8C08A', '#C8685A', '#E0A878', '#D8B4A0', '#C89A6A'];
    const low = H * 0.66;
    const far =
      block(500, low, 120 * u, 170 * u, mix('#F0E4D4', p.sky.at(-1)!, 0.3)) +
      `<ellipse cx="500" cy="${low - 170 * u}" rx="${62 * u}" ry="${66 * u}" fill="${mix('#8AA8B0', p.sky.at(-1)!, 0.3)}"/>` +
      block(500, low - 226 * u, 20 * u, 34 * u, '#F0E4D4') +
      block(596, low, 34 * u, 300 * u, mix('#C87A5A', p.sky.at(-1)!, 0.3)) +
      flatShape(`M576 ${low - 298 * u}h${40 * u}l${-20 * u} ${-64 * u}Z`, mix('#6A9A8A', p.sky.at(-1)!, 0.3));
    // One side of the canal, four houses from far to near, so the nearer ones overlap those
    // behind.
    const row = (side: 1 | -1) =>
      [3, 2, 1, 0]
        .map(i => {
          // Maps 0 to 1 along the row to a distance from the centre of 560 down to 120. The power
          // of 1.5 narrows the houses with distance: the nearest is about 154 units wide, the
          // farthest 55.
          const at = (part: number) => 500 + side * (120 + (1 - part) ** 1.5 * 440);
          const [a, b] = [at(i / 4), at((i + 1) / 4)];
          // Turns an x back into nearness, 0 at the far end and 1 at the near end. Roof and foot
          // lines both depend on it, so neighbouring walls slope towards the same distance.
          const reach = (x: number) => (Math.abs(x - 500) - 120) / 440;
          const top = (x: number) => low - H * (0.13 + reach(x) * (0.42 + ((i * 3 + seed) % 3) * 0.05));
          const foot = (x: number) => low + H * reach(x) * 0.16;
          const tone = tones[(i * 2 + (side > 0 ? 1 : 0) + seed) % 6]!;
          // Places shapes by fractions of the facade, so windows and door follow its slant. The
          // floor numbered k is dark when i + k is divisible by 3, which gives one dark floor per
          // house.
          const { quad } = createFacadeGrid(a, b, top, foot);
          return (
            flatShape(
              `M${a} ${top(a)}L${b} ${top(b)}L${b} ${foot(b)}L${a} ${foot(a)}Z`,
              side > 0 ? darkenColour(tone, 0.14) : tone,
            ) +
            quad(0, -0.03, 1, 0.05, '#B0604A') +
            [0.12, 0.36, 0.6]
              .map((down, k) =>
                [0.14, 0.44, 0.74]
                  .map(
                    across =>
                      quad(across - 0.025, down - 0.012, 0.19, 0.17, lightenColour(tone, 0.45)) +
                      quad(across, down, 0.14, 0.14, (i + k) % 3 ? pane : darkenColour(pane, late ? 0.5 : 0.1)),
                  )
                  .join(''),
              )
              .join('') +
            quad(0.38, 0.8, 0.24, 0.2, '#4A3028') +
            quad(0, 0.95, 1, 0.05, '#6A7A64')
          );
        })
        .join('');
    // The rows are painted here before the water and again after it. Their feet reach below the
    // water's upper edge, where the water covers them, and the second pass restores them. The
    // distant buildings are not repeated.
    paintDrawingLitFromPoint(c, far + row(-1) + row(1), p, { x: 0.35, y: h * 0.4 }, late ? 0.5 : 0.7);
    paintWater(c, (low + 6) / 1000, mix(mix(p.middle, '#1E6A74', 0.6), '#2A4A54', 0.2), {
      ripple: 0.8,
      mirror: 0.8,
      seed,
    });
    paintDrawingLitFromPoint(c, row(-1) + row(1), p, { x: 0.35, y: h * 0.4 }, late ? 0.5 : 0.7);
    const bridge =
      flatShape(
        `M330 ${low + 30}V${low - 16}Q500 ${low - 96 * u} 670 ${low - 16}V${low + 30}H610Q500 ${low - 70 * u} 390 ${low + 30}Z`,
        '#E8D8C0',
      ) +
      flatShape(
        `M330 ${low - 16}Q500 ${low - 96 * u} 670 ${low - 16}v-16Q500 ${low - 114 * u} 330 ${low - 32}Z`,
        '#FBF0DC',
      );
    paintDrawingLitFromPoint(c, bridge, p, { x: 0.4, y: h * 0.4 }, late ? 0.5 : 0.74);
    // A way of -1 flips the boat through a negative x scale. The one further up the picture is
    // about half the size, which sets it further back.
    const gondola = (x: number, y: number, s: number, way: 1 | -1) =>
      `<g transform="translate(${x} ${y}) scale(${s * way} ${s})">${flatShape('M-200 -54C-190 -10 -150 20 -90 26H90C150 20 196 -20 206 -92L190 -96C186 -40 150 -12 100 -8H-100C-150 -12 -180 -30 -184 -58Z', '#1E1A26')}${flatShape('M-60 -10h90v-22h-90Z', '#B8303E')}<path d="M140 -20L60 60" stroke="#8A5A34" stroke-width="7"/>${drawArch(140, -14, 34, 110, '#F4F0E8')}<circle cx="140" cy="-134" r="17" fill="#E0AE88"/>${flatShape('M112 -142h56v7h-56ZM124 -142v-14h32v14Z', '#E8C878')}</g>`;
    paintDrawingLitFromPoint(
      c,
      gondola(360, H * 0.84, 0.9 * u, 1) + gondola(620, H * 0.745, 0.46 * u, -1),
      p,
      { x: 0.5, y: h * 0.5 },
      0.66,
    );
    // A thin bright line on the water beneath the nearer boat; 0.36 matches its x of 360, so the
    // two must move together.
    c.shine(
      c.mask((a, b) => Math.exp(-(((b - h * 0.862) / 0.004) ** 2)) * (Math.abs(a - 0.36) < 0.17 * u ? 1 : 0)),
      toLinearColour(p.key),
      0.4,
    );
    if (late) for (const a of [0.16, 0.3, 0.7, 0.84]) paintLamp(c, a, h * 0.62, '#FFC070', 0.005, 0.8);
  },
  riverbridge(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.56);
    paintRidge(c, h * 0.55, p.far, { height: 0.24 * u, seed, mist: p.sky.at(-1) });
    const green = mix(p.middle, isDaylightPalette(p) ? '#6AA84E' : '#5E8242', p.hasStars ? 0.25 : 0.6);
    const leaves = p.isAutumn ? mix('#E0832A', p.middle, 0.25) : green;
    paintGrove(c, h * 0.585, mix(leaves, p.far, 0.3), { size: 0.13 * u, count: 26, seed, lit: p.key });
    paintGrove(c, h * 0.605, mix(leaves, p.middle, 0.2), { size: 0.1 * u, count: 24, seed: seed + 3, lit: p.key });
    const H = h * 1000;
    const [low, stone] = [H * 0.665, '#B4A694'];
    // Top of the roadway, highest in the middle and about 56 units lower at x = 1000. Parapet,
    // wall and stones all take their height from it.
    const way = (x: number) => H * 0.53 + ((x - 500) / 560) ** 2 * 70;
    // Traces that curve with 21 points from -20 to 1020, shifted down by the given amount. It
    // starts at the left, which lets the wall's outline close with a straight run back along the
    // bottom.
    const edge = (down: number) =>
      Array.from({ length: 21 }, (_, i) => `${i ? 'L' : 'M'}${-20 + i * 52} ${way(-20 + i * 52) + down}`).join('');
    // Centre and half width of the three arches; openings, stones and arch rings all derive from
    // these pairs.
    const holes = [
      [170, 96],
      [500, 150],
      [830, 96],
    ] as const;
    // These outlines join the wall's own path, and its even-odd fill rule turns them into real
    // openings through which the landscape shows.
    const gaps = holes
      .map(([x, r]) => `M${x - r} ${low + 20}V${low - 8}A${r} ${r * 0.82} 0 0 1 ${x + r} ${low - 8}V${low + 20}Z`)
      .join('');
    const stones = repeatDrawing(120, i => {
      const x = (i * 173) % 1000;
      const y = way(x) + 12 + ((i * 61) % 130);
      // Leaves out stones whose middle lies in or close to an arch. The test ellipse is larger
      // than the opening, which leaves room for the ring of arch stones.
      return holes.some(([a, r]) => Math.hypot((x + 17 - a) / (r + 44), (y - low) / (r * 0.82 + 34)) < 1)
        ? ''
        : flatShape(
            `M${x} ${y}h${26 + (i % 3) * 9}v13h${-26 - (i % 3) * 9}Z`,
            i % 2 ? darkenColour(stone, 0.14) : lightenColour(stone, 0.14),
          );
    });
    const rings = holes.map(([x, r]) =>
      repeatDrawing(13, i => {
        // Thirteen stones sit at the middle of equal steps over the upper half circle. As the
        // number is odd, stone 6 lands exactly at the top, at one and a half pi.
        const turn = Math.PI + ((i + 0.5) / 13) * Math.PI;
        const [a, b] = [x + Math.cos(turn) * (r + 13), low - 8 + Math.sin(turn) * (r * 0.82 + 13)];
        return `<path transform="translate(${a} ${b}) rotate(${(turn * 180) / Math.PI})" d="M-13 -11h26v22h-26Z" fill="${i % 2 ? lightenColour(stone, 0.3) : lightenColour(stone, 0.1)}"/>`;
      }),
    );
    const bridge =
      `<path fill-rule="evenodd" d="${edge(0)}V${low + 20}H-20Z${gaps}" fill="${stone}"/>` +
      stones +
      rings.join('') +
      `<path d="${edge(-4)}" fill="none" stroke="${lightenColour(stone, 0.25)}" stroke-width="22"/><path d="${edge(9)}" fill="none" stroke="${darkenColour(stone, 0.3)}" stroke-width="5"/>`;
    paintDrawingLitFromPoint(c, bridge, p, { x: 0.4, y: h * 0.4 }, p.hasStars ? 0.44 : 0.68);
    // Starts 6 units below the base line while the bridge reaches down 20, so the piers seem to
    // stand in the water.
    paintWater(c, (low + 6) / 1000, mix(mix(p.middle, '#2E6A72', 0.5), green, 0.2), {
      ripple: 0.7,
      mirror: 0.85,
      seed,
    });
    const bank = (side: 1 | -1) => {
      // Mirrors x for the opposite bank, so both banks come from one outline.
      const at = (x: number) => (side > 0 ? x : 1000 - x);
      return `M${at(-20)} ${H * 0.7}Q${at(150)} ${H * 0.72} ${at(180)} ${H * 0.8}T${at(330)} ${H + 10}H${at(-20)}Z`;
    };
    const shore = c.shape(`<path d="${bank(1)}${bank(-1)}"/>`);
    const [tone, dark] = [
      toLinearColour(p.isSnowy ? '#EEF2FC' : mix(leaves, p.key, 0.1)),
      toLinearColour(mix(leaves, p.near, 0.5)),
    ];
    c.paint(shore, (x, y): LinearColour => {
      // Grows darker towards the viewer: the factor is 0.7 at 70 percent of the height and 0.4 at
      // the bottom.
      const part = smoothstep(0.3, 0.7, fractalNoise(x * 70, y * 100, seed, 3)) * (1.4 - y / h);
      return blend(dark, tone, part);
    });
    // The two trees stand close to the side edges and are painted last, so they frame the view and
    // cover the banks.
    paintLeafyTree(view, 0.02, h * 0.8, 0.62 * u, mix(leaves, '#3E7A34', p.isAutumn ? 0.1 : 0.4));
    paintLeafyTree(view, 0.99, h * 0.77, 0.5 * u, mix(leaves, '#3E7A34', p.isAutumn ? 0.1 : 0.4));
  },
  trainhall(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.5);
    const H = h * 1000;
    const iron = '#4A5868';
    const [mx, my] = [500, H * 0.5];
    // Pulls a point towards the vanishing point in the middle of the picture: 0 lands on it, 1
    // leaves the point alone, and more than 1 moves it outwards. With 0.2, an x of 1260 becomes
    // 652. The rounding keeps the path strings short.
    const near = (part: number, x: number, y: number) =>
      `${(mx + (x - mx) * part).toFixed(1)} ${(my + (y - my) * part).toFixed(1)}`;
    // One roof arch at the given depth. SVG's V takes only a y, so those two heights repeat the
    // formula of near by hand. T mirrors the control point and makes the right half match the
    // left.
    const bow = (part: number) =>
      `M${near(part, -260, H * 0.62)}V${(my + (H * 0.3 - my) * part).toFixed(1)}Q${near(part, -200, -H * 0.24)} ${near(part, 500, -H * 0.24)}T${near(part, 1260, H * 0.3)}V${(my + (H * 0.62 - my) * part).toFixed(1)}`;
    const glass = flatShape(`M-10 -10H1010V${H * 0.72}H-10Z`, mix('#A8C0CC', p.sky.at(-1)!, 0.5));
    // Ordered from far to near. Stroke width grows from 11.2 to 37.2, while the share of sky
    // colour drops from 0.42 to 0.02, so distant arches look thin and hazy.
    const bows = [0.2, 0.28, 0.4, 0.58, 0.84, 1.2].map(
      part =>
        `<path d="${bow(part)}" fill="none" stroke="${mix(iron, p.sky.at(-1)!, 0.5 - part * 0.4)}" stroke-width="${(6 + part * 26).toFixed(1)}"/>`,
    );
    const ribs = repeatDrawing(13, i => {
      const turn = Math.PI + (i / 12) * Math.PI;
      const [a, b] = [500 + Math.cos(turn) * 760, H * 0.3 + Math.sin(turn) * H * 0.46];
      return `<path d="M${near(0.2, a, b)}L${near(1.4, a, b)}" stroke="${mix(iron, p.sky.at(-1)!, 0.4)}" stroke-width="4"/>`;
    });
    const end = flatShape(`${bow(0.2)}Z`, lightenColour(p.sky.at(-1)!, 0.5));
    const train = (side: 1 | -1, tone: string) => {
      const wall = (x: number, y: number) => near(1, 500 + side * x, y);
      const [inner, far] = [430, 62];
      // Distance from the centre line along the train, 62 at the far end and 560 at the near end.
      // Together with y, which scales heights from 0.14 to 1.12 around the vanishing point, it
      // makes all the strips taper alike.
      const at = (part: number) => far + (inner + 130 - far) * part;
      const y = (part: number, from: number) => my + (from - my) * (0.14 + part * 0.98);
      const strip = (from: number, to: number, fill: string) =>
        flatShape(
          `M${wall(at(0), y(0, from))}L${wall(at(1), y(1, from))}L${wall(at(1), y(1, to))}L${wall(at(0), y(0, to))}Z`,
          fill,
        );
      return (
        strip(H * 0.2, H * 0.84, tone) +
        strip(H * 0.17, H * 0.21, darkenColour(tone, 0.4)) +
        strip(H * 0.6, H * 0.64, '#F4E8CC') +
        strip(H * 0.8, H * 0.9, '#2A2A34') +
        repeatDrawing(7, i => {
          // The power of 1.5 crowds the windows together at the far end and widens them towards
          // the viewer.
          const [a, b] = [((i + 0.14) / 7) ** 1.5, ((i + 0.8) / 7) ** 1.5];
          return flatShape(
            `M${wall(at(a), y(a, H * 0.3))}L${wall(at(b), y(b, H * 0.3))}L${wall(at(b), y(b, H * 0.52))}L${wall(at(a), y(a, H * 0.52))}Z`,
            (i * 3 + seed) % 4 ? '#FFE2A0' : '#8AA8B4',
          );
        })
      );
    };
    const platform =
      flatShape(`M${near(0.16, 330, H * 0.86)}H${mx + 27}L820 ${H + 10}H190Z`, '#B8ACA4') +
      repeatDrawing(9, i => {
        // Joints between the slabs bunch up in the distance in the same way, and their lines
        // thicken as they come nearer.
        const part = ((i + 1) / 9) ** 1.9;
        return `<path d="M${mx - 20 - part * 290} ${H * 0.56 + part * H * 0.46}H${mx + 20 + part * 290}" stroke="#8E8480" stroke-width="${1 + part * 5}"/>`;
      }) +
      flatShape(
        `M${mx - 25} ${H * 0.558}L190 ${H + 10}h26L${mx - 21} ${H * 0.558}ZM${mx + 25} ${H * 0.558}L820 ${H + 10}h-26L${mx + 21} ${H * 0.558}Z`,
        '#F2D04A',
      );
    const clock = `<path d="M500 ${H * 0.02}V${H * 0.2}" stroke="${iron}" stroke-width="10"/><circle cx="500" cy="${H * 0.24}" r="58" fill="${iron}"/><circle cx="500" cy="${H * 0.24}" r="47" fill="#FFF8E4"/><path d="M500 ${H * 0.24}v-34M500 ${H * 0.24}l22 14" stroke="#2A2230" stroke-width="7" stroke-linecap="round"/>`;
    const bench = (x: number, y: number, s: number) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${flatShape('M-110 -60H110v-14H-110ZM-110 -90H110v-14H-110ZM-120 -34H120v16H-120Z', '#8A5A38')}${flatShape('M-96 -18h12v40h-12ZM84 -18h12v40h-12Z', '#3A3440')}</g>`;
    const ground = flatShape(`M-10 ${H * 0.56}H1010V${H + 10}H-10Z`, '#5E5A60');
    // The ground hides the feet of the arches, and the platform lies over the lower edges of the
    // trains. When the hall is cleared only the trains are left out, so platform, bench and clock
    // remain.
    paintDrawingLitFromPoint(
      c,
      glass +
        ribs +
        end +
        bows.join('') +
        ground +
        (p.isCleared ? '' : train(-1, '#8A3038') + train(1, '#2E4E7A')) +
        platform +
        bench(500, H * 0.74, 0.5) +
        clock,
      p,
      { x: 0.5, y: h * 0.45 },
      isDaylightPalette(p) ? 0.72 : 0.5,
    );
    // Haze at the far end and light rays from above come after the drawing, because they have to
    // lie over the ironwork and the trains.
    paintFog(c, h * 0.52, h * 0.08, p.sky.at(-1)!, { seed, strength: 0.3 });
    c.rays(0.5, h * 0.3, toLinearColour(p.key), 0.5, 0.5);
  },
};
