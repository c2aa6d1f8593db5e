/*
 * Paints seven outdoor scenes in place and returns nothing: sky first, then distant land, ground
 * and near plants, each layer going over the last. Two coordinate scales meet here. Masks, fog and
 * light points use x from 0 to 1 and heights in h, while SVG strings use 1000 times that, hence
 * terms like h * 860. Noise patterns depend on seed and scattered objects on random, so adding,
 * removing or reordering random calls shifts whatever is placed after them. Colours are mostly
 * mixed from the palette, with hasStars choosing darker blends.
 */
import { INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  dice,
  fractalNoise,
  type LinearColour,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import { drawDot, paintFog, paintRidge, paintSilhouette, paintSky, paintStars } from '../scenery';
import { drawStronghold } from './castles';
import { isDaylightPalette, type PlacePaintingContext, paintSceneSky, type ScenePalette } from './sceneSky';
import { paintBareTree, paintGrass, paintPines } from './vegetation';
import { paintDrawingLitFromPoint } from './walls';

/**
 * The trunk runs past the top edge to -20 and is straight down to 260 units above the foot, where
 * it flares into roots. With wide 120 it is about 98 across at the top and spreads from x - 120 to
 * x + 132 at the ground. Without detail, the shade and the five grain lines are left out, which
 * suits thin or distant trees.
 */
function trunk(x: number, wide: number, foot: number, tone: string, isDetailed = true) {
  const [w, f] = [wide / 2, foot];
  const body = `M${x - w * 2} ${f + 8}C${x - w * 1.2} ${f - 14} ${x - w * 1.05} ${f - 90} ${x - w} ${f - 260}L${x - w * 0.82} -20H${x + w * 0.82}L${x + w} ${f - 260}C${x + w * 1.05} ${f - 90} ${x + w * 1.3} ${f - 18} ${x + w * 2.2} ${f + 6}Q${x + w} ${f - 8} ${x + w * 0.5} ${f + 16}Q${x} ${f - 4} ${x - w * 0.5} ${f + 14}Q${x - w} ${f - 6} ${x - w * 2} ${f + 8}Z`;
  const bark = [-0.6, -0.25, 0.1, 0.42, 0.7].map((at, i) => {
    const way = x + w * at;
    return `<path d="M${way} ${f - 20 - i * 9}C${way - w * 0.14} ${f * 0.7} ${way + w * 0.16} ${f * 0.45} ${way - w * 0.05} -20" stroke="${mix(tone, i % 2 ? '#F2D8B0' : '#120A14', i % 2 ? 0.2 : 0.42)}" stroke-width="${w * 0.09}" fill="none"/>`;
  });
  return `<path d="${body}" fill="${tone}"/>${isDetailed ? `<path d="M${x + w * 0.3} ${f - 30}C${x + w * 0.5} ${f * 0.6} ${x + w * 0.3} ${f * 0.3} ${x + w * 0.3} -20H${x + w * 0.82}L${x + w} ${f - 260}C${x + w} ${f - 90} ${x + w} ${f - 40} ${x + w * 1.4} ${f - 4}Z" fill="#120A20" opacity="0.28"/>${bark.join('')}` : ''}`;
}

/**
 * Seven blades fan from one point, from -75 to 75 degrees. Outer ones are shorter: the first is
 * 0.76 of the size, the middle one full length.
 */
const fern = (x: number, y: number, size: number, tone: string) =>
  repeatDrawing(7, i => {
    const turn = (i - 3) * 25 + (i % 2) * 6;
    const long = size * (1 - Math.abs(i - 3) * 0.08);
    return `<path transform="translate(${x} ${y}) rotate(${turn})" d="M0 6C${-long * 0.2} ${-long * 0.3} ${-long * 0.12} ${-long * 0.8} ${long * 0.06} ${-long}C${long * 0.16} ${-long * 0.7} ${long * 0.16} ${-long * 0.3} 0 6Z" fill="${i % 2 ? tone : mix(tone, '#0A2018', 0.28)}"/>`;
  });

/**
 * Patches of light on the ground below the horizon fraction. Dividing by near stretches the noise
 * towards the viewer, so spots are small in the distance and large up close; the 0.1 keeps the
 * divisor above zero at the horizon. The last factor fades the spots in over 0.06, which avoids a
 * hard line there.
 */
function sunspots({ c, h, p, seed }: PlacePaintingContext, from: number) {
  c.shine(
    c.mask((x, y) => {
      const down = y / h - from;
      if (down < 0) return 0;
      const near = 0.1 + down;
      return (
        smoothstep(0.56, 0.74, fractalNoise((x - 0.5) / near + 7, 1.4 / near, seed, 3)) * smoothstep(0, 0.06, down)
      );
    }),
    toLinearColour(p.key),
    p.hasStars ? 0.08 : 0.2,
  );
}

/**
 * Paints a canopy hanging from the top. It has its own dice, seeded per layer, so its many draws
 * do not disturb the shared random.
 */
function crowns(
  { c, h, u, p, seed }: PlacePaintingContext,
  { x: mx, y: my }: { x: number; y: number },
  { low, leaf, layer }: { low: number; leaf: string; layer: number },
) {
  const random = dice(seed + layer * 17);
  const tone = p.isSnowy ? mix(leaf, '#F4F7FF', 0.66) : leaf;
  // At night this is the distance from the sky light in units of 0.13 * u, and leaves closer than
  // 1 are dropped to keep it visible. By day the constant 9 lies beyond each threshold used below,
  // so nothing is cut out.
  const away = (x: number, y: number) => (p.hasStars ? Math.hypot(x - mx, y - my) / (0.13 * u) : 9);
  // The lower edge of the canopy as a height. The square term adds about 0.155 at both sides and
  // nothing in the middle, which leaves a ragged arch open at the centre.
  const edge = (x: number) =>
    h *
    (low + (x - 0.5) ** 2 * 0.62 + (fractalNoise(x * (5 + layer * 2), layer * 7, seed + layer * 9, 3) - 0.5) * 0.26);
  const leaves = (count: number, size: number, from: number) =>
    repeatDrawing(count, () => {
      const x = random() * 1.04 - 0.02;
      // The exponent 0.7 pushes leaves towards the lower edge: a draw of 0.5 becomes about 0.62.
      // They may hang to 1.06 of the edge, which hides the smooth outline of the body mask.
      const y = edge(x) * (from + (1.06 - from) * random() ** 0.7);
      if (away(x, y) < 1) return '';
      const [long, turn] = [(size + random() * size) * u, Math.floor(random() * 180)];
      return `<ellipse cx="${(x * 1000).toFixed(1)}" cy="${(y * 1000).toFixed(1)}" rx="${long.toFixed(1)}" ry="${(long * 0.56).toFixed(1)}" transform="rotate(${turn} ${(x * 1000).toFixed(1)} ${(y * 1000).toFixed(1)})"/>`;
    });
  const body = c.mask((x, y) => smoothstep(edge(x) * 0.96, edge(x) * 0.8, y) * 0.9 * smoothstep(0.7, 1.2, away(x, y)));
  c.paint(body, toLinearColour(mix(tone, p.near, 0.36)));
  // From dark to light, with fewer and smaller leaves each time, so the lighter ones read as lit
  // foliage on top. The dark pass starts at 0.62 and thickens the fringe.
  for (const [one, count, size, from, part] of [
    [mix(tone, p.near, 0.3), 620, 9, 0.62, 1],
    [tone, 520, 8, 0.1, 0.85],
    [mix(tone, mix('#D8EE8A', p.key, 0.5), p.hasStars ? 0.1 : 0.4), 420, 6, 0.2, 0.7],
  ] as const)
    c.paint(c.shape(leaves(count, size, from)), toLinearColour(one), part);
}

function pond({ c, h, p, seed }: PlacePaintingContext) {
  const [water, shine] = [
    toLinearColour(mix(mix('#4A9AB0', p.middle, 0.4), p.near, p.hasStars ? 0.4 : 0.1)),
    toLinearColour(mix(p.sky.at(-1)!, '#FFFFFF', 0.25)),
  ];
  // A distance measured in pond radii: 0 at the centre, 1 on the shore, with noise roughening it.
  // The bank is painted out to 1.06 and the water to 1, so the water must come second to leave a
  // thin rim of bank.
  const far = (x: number, y: number) =>
    Math.hypot((x - 0.74) / 0.5, (y - h * 0.82) / 0.12) + (fractalNoise(x * 6, y * 9, seed, 2) - 0.5) * 0.22;
  c.paint(
    c.mask((x, y) => smoothstep(1.06, 1, far(x, y))),
    toLinearColour(mix('#8A7A58', p.near, p.hasStars ? 0.6 : 0.25)),
  );
  c.paint(
    c.mask((x, y) => smoothstep(1, 0.95, far(x, y))),
    (x, y): LinearColour => {
      // Noise stretched 4 across by 70 down gives flat ripples. Ripples add up to 0.7 and the
      // middle of the pond up to 0.2, so the water colour is never fully replaced.
      const part =
        smoothstep(0.45, 0.75, fractalNoise(x * 4, y * 70, seed + 2, 3)) * 0.7 + smoothstep(0.9, 0.2, far(x, y)) * 0.2;
      return blend(water, shine, part);
    },
  );
}

/**
 * Shared by the cracks in the ground and the glow of the stream and crater, so the two keep the
 * same hue.
 */
const LAVA = '#FF7A1E';
function lava({ c, h, seed }: PlacePaintingContext, from: number) {
  const [stone, edge, hot, white] = [
    toLinearColour('#2A1A22'),
    toLinearColour('#5E3434'),
    toLinearColour(LAVA, 1.5),
    toLinearColour('#FFE08A', 1.9),
  ];
  c.paint(
    c.mask((_, y) => smoothstep(h * from, h * from + 0.006, y)),
    (x, y): LinearColour => {
      const near = 0.12 + (y / h - from);
      const way = [(x - 0.5) / near, 1.1 / near] as const;
      // Folds the noise so that it peaks at 1 where the noise is exactly 0.5, which turns its
      // contour into thin lines. A noise of 0.4 or 0.6 gives 0.8, dark rock that is already
      // warming; full glow needs 0.97, a noise between 0.485 and 0.515.
      const crack = 1 - Math.abs(2 * fractalNoise(way[0] * 1.1 + 5, way[1] * 1.3, seed, 3) - 1);
      const glow = smoothstep(0.9, 0.97, crack);
      const rough = 0.5 + fractalNoise(way[0] * 7, way[1] * 7, seed + 4, 3);
      const warm = smoothstep(0.72, 0.93, crack);
      // Per channel, rock is blended into glowing colour by glow, and the glowing colour moves
      // from orange to pale yellow in the innermost part of the crack.
      return [0, 1, 2].map(k => {
        const rock = (stone[k]! + (edge[k]! - stone[k]!) * warm) * rough;
        return rock + (hot[k]! + (white[k]! - hot[k]!) * smoothstep(0.96, 1, crack) - rock) * glow;
      }) as unknown as LinearColour;
    },
  );
}

/**
 * The last two numbers are the shares of the near colour mixed in with and without stars, so one
 * call serves both times of day.
 */
const night = (p: ScenePalette, tone: string, dark = 0.55, bright = 0.12) =>
  mix(tone, p.near, p.hasStars ? dark : bright);

const frond = (x: number, y: number, long: number, turn: number, tone: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M0 0C${-long * 0.22} ${-long * 0.3} ${-long * 0.2} ${-long * 0.75} 0 ${-long}C${long * 0.2} ${-long * 0.75} ${long * 0.22} ${-long * 0.3} 0 0Z" fill="${tone}"/><path d="M0 0V${-long * 0.92}M0 ${-long * 0.3}L${-long * 0.13} ${-long * 0.45}M0 ${-long * 0.3}L${long * 0.13} ${-long * 0.45}M0 ${-long * 0.52}L${-long * 0.12} ${-long * 0.66}M0 ${-long * 0.52}L${long * 0.12} ${-long * 0.66}" stroke="${mix(tone, '#08241A', 0.4)}" stroke-width="${long * 0.02}" fill="none"/></g>`;
/**
 * Takes random once and returns a drawing function, so bushes in a scene share one stream. A bush
 * uses 18 draws, two per frond. The nine fronds fan from about -84 to 92 degrees, with alternating
 * lighter and darker tones to keep them apart.
 */
const shrub = (random: () => number) => (x: number, y: number, long: number, tone: string) =>
  repeatDrawing(9, i =>
    frond(
      x,
      y,
      long * (0.8 + random() * 0.35),
      (i - 4) * 21 + random() * 8,
      mix(tone, i % 2 ? '#BCE070' : '#0A2A1E', 0.14),
    ),
  );

export function paintOvergrowth({ c, h, u, p, random }: PlacePaintingContext) {
  const bush = shrub(random);
  const tones = ['#86BE78', '#4E9A58', '#2E7A46'].map(one => night(p, one));
  const bark = night(p, '#6A5238');
  const vine = (x: number, low: number) =>
    `<path d="M${x} -10C${x + 40} ${low * 0.4} ${x - 30} ${low * 0.7} ${x + 14} ${low}" fill="none" stroke="${night(p, '#3E6A32')}" stroke-width="${9 * u}"/>` +
    repeatDrawing(6, i => frond(x + Math.sin(i) * 12, (low * (i + 1)) / 6.5, 44 * u, i % 2 ? 70 : -80, tones[1]!));
  // The list is painted in this order, trunks first. A shrub grows upwards from its base, so the
  // six at the top edge are turned by 180 degrees around their own base point to hang down into
  // view.
  const near = [
    trunk(44, 130 * u, h * 860, bark),
    trunk(955, 110 * u, h * 840, bark),
    ...[90, 250, 420, 640, 800, 930].map(
      x => `<g transform="rotate(180 ${x} 0)">${bush(x, 0, (150 + random() * 130) * u, tones[2]!)}</g>`,
    ),
    vine(230, h * 380),
    vine(800, h * 300),
    vine(700, h * 190),
    bush(120, h * 905, 170 * u, tones[2]!),
    bush(900, h * 900, 190 * u, tones[2]!),
  ];
  paintDrawingLitFromPoint(c, near.join(''), p, { x: 0.5, y: h * 0.45 }, 0.6);
}

export const natureScenes = {
  // The sky has to come first because it returns the light's position, which later steers the
  // trunk lighting, the gap in the canopy and the rays. Flat palettes skip the fog, sun spots,
  // canopies and rays.
  forest(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    const sun = paintSceneSky(view, 0.8);
    const turned = (tone: string) => (p.isAutumn ? mix(tone, '#E08A2E', p.hasStars ? 0.3 : 0.6) : tone);
    // Each pine row is followed by its own fog, so the haze lies between it and the next row. Row
    // 0 has 22 small trees at 0.6h, row 1 has 16 larger ones at 0.68h.
    for (const [i, tone] of [p.far, mix(p.far, p.middle, 0.7)].map(turned).entries()) {
      paintPines(p, c, h * (0.6 + i * 0.08), tone, { size: (0.26 + i * 0.1) * u, seed: seed + i, count: 22 - i * 6 });
      if (!p.isFlat) paintFog(c, h * (0.56 + i * 0.08), h * 0.1, p.sky.at(-1)!, { seed: seed + i, strength: 0.45 });
    }
    const floor = turned(
      mix(
        p.middle,
        isDaylightPalette(p) ? '#6E9A48' : '#547A42',
        isDaylightPalette(p) ? 0.55 : p.hasStars ? 0.3 : 0.58,
      ),
    );
    paintGrass(view, 0.69, floor);
    if (p.hasPond) pond(view);
    else if (!p.isFlat) sunspots(view, 0.72);
    const bark = night(p, mix('#7A5A44', p.middle, 0.3));
    const leaves = turned(
      mix(
        p.middle,
        isDaylightPalette(p) ? '#5E9A3E' : '#4A7A3E',
        isDaylightPalette(p) ? 0.7 : p.hasStars ? 0.35 : 0.64,
      ),
    );
    if (!p.isFlat) {
      const pale = p.sky.at(-1)!;
      // One thin trunk per 111 unit slot, jittered between 0.2 and 0.8 of it so that neighbours
      // cannot swap places. This takes 27 draws from random that a flat scene does not take, so
      // later trunks and ferns land differently there.
      const slim = repeatDrawing(9, i =>
        trunk(
          (i + 0.2 + random() * 0.6) * 111,
          (8 + random() * 9) * u,
          h * (672 + random() * 20),
          mix(bark, pale, 0.62),
          false,
        ),
      );
      paintDrawingLitFromPoint(c, slim, p, { x: sun.x, y: h * 0.3 }, 0.7);
      crowns(view, sun, { low: 0.34, leaf: mix(leaves, pale, 0.5), layer: 1 });
    }
    // These stand between the two canopies: the paler first one is already behind them and the
    // second goes over their tops. The second hangs less low, 0.23 against 0.34, so the first
    // still shows beneath it.
    const stems = [0.27, 0.39, 0.66, 0.78].map((x, i) =>
      trunk(
        x * 1000 + (random() - 0.5) * 50,
        (24 + (i % 2) * 12) * u,
        h * (705 + (i % 2) * 22),
        mix(bark, p.far, 0.5),
        false,
      ),
    );
    paintDrawingLitFromPoint(c, stems.join(''), p, { x: sun.x, y: h * 0.3 }, 0.6);
    if (!p.isFlat) {
      crowns(view, sun, { low: 0.23, leaf: mix(leaves, p.far, 0.16), layer: 2 });
      paintFog(c, h * 0.66, h * 0.08, p.sky.at(-1)!, { seed: seed + 5, strength: 0.3 });
      c.rays(sun.x, sun.y, toLinearColour(p.key), p.hasStars ? 0.5 : 0.8);
    }
    const green = turned(night(p, '#4E8A44', 0.6, 0.2));
    // Heavy trunks and ferns stay near the sides, which keeps the middle open. They are painted
    // after the rays and so stay in front of them.
    const near = [
      trunk(20 + random() * 40, 120 * u, h * 850, bark),
      trunk(930 + random() * 50, 150 * u, h * 900, bark),
      trunk(150 + random() * 30, 58 * u, h * 765, mix(bark, p.far, 0.2)),
      trunk(858 - random() * 30, 50 * u, h * 755, mix(bark, p.far, 0.25)),
      ...[40, 170, 250, 800, 880, 965].map((x, i) =>
        fern(x + random() * 20, h * (800 + ((i * 37) % 90)), (62 + random() * 40) * u, green),
      ),
    ];
    paintDrawingLitFromPoint(c, near.join(''), p, { x: 0.5, y: h * 0.5 }, 0.62);
  },
  jungle(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSky(
      c,
      [mix(p.sky[0]!, '#1E5A3A', 0.75), mix(p.sky.at(-1)!, '#7EB86A', 0.7), mix(p.middle, '#2E7A4A', 0.6)],
      h * 0.8,
    );
    const bush = shrub(random);
    const tones = ['#86BE78', '#4E9A58', '#2E7A46'].map(one => night(p, one));
    // Rows come nearer as they go: 8, 7 and 6 bushes at heights 540, 614 and 688 times h. The sky
    // share falls from 0.34 to 0.17 to 0, so distant rows look hazier, and fog after each row sets
    // it back from the next.
    for (const [row, tone] of tones.entries()) {
      const bushes = repeatDrawing(8 - row, i =>
        bush(
          ((i + random()) / (8 - row)) * 1000,
          h * (540 + row * 74),
          (210 + random() * 110) * u,
          mix(tone, p.sky.at(-1)!, 0.34 - row * 0.17),
        ),
      );
      paintDrawingLitFromPoint(c, bushes, p, { x: 0.5, y: h * 0.2 }, 0.66);
      paintFog(c, h * (0.46 + row * 0.09), h * 0.1, mix(p.sky.at(-1)!, '#D0ECA8', 0.4), {
        seed: seed + row,
        strength: 0.4,
      });
    }
    paintGrass(view, 0.7, night(p, '#5A8A42'));
    c.rays(0.3 + random() * 0.4, h * 0.16, toLinearColour(p.key), 0.5);
    paintOvergrowth(view);
  },
  snowfield(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.6);
    const snow = mix('#F2F6FF', p.shadow, p.hasStars ? 0.55 : 0.1);
    paintRidge(c, h * 0.6, p.far, { height: 0.26 * u, seed, lit: '#FFFFFF', mist: p.sky.at(-1) });
    paintPines(p, c, h * 0.66, mix(p.middle, '#2A4A5A', 0.4), { size: 0.12 * u, seed, count: 22 });
    const [bright, blue] = [toLinearColour(snow), toLinearColour(mix(snow, p.shadow, 0.42))];
    // The crest of drift i. Nearer drifts sit 0.085h lower, with longer waves and swings of 0.014,
    // 0.028 and 0.042. Each is filled from its crest down to the bottom, so they have to be
    // painted in rising order.
    const drift = (x: number, i: number) =>
      h * (0.67 + i * 0.085) + Math.sin(x * (5 - i) + seed + i * 2) * 0.014 * (i + 1);
    for (const i of [0, 1, 2])
      c.paint(
        c.mask((x, y) => smoothstep(drift(x, i) - 0.003, drift(x, i) + 0.003, y)),
        (x, y): LinearColour => {
          const down = (y - drift(x, i)) / (h * 0.1);
          const part = smoothstep(0, 1, down) * 0.75 + (fractalNoise(x * 18, y * 50, seed, 3) - 0.5) * 0.22;
          return blend(bright, blue, part);
        },
      );
    const fir = (x: number, y: number, s: number) =>
      `<path d="M${x - s * 0.05} ${y}h${s * 0.1}v${-s * 0.2}h${-s * 0.1}Z" fill="#4A3428"/>` +
      repeatDrawing(4, i => {
        // Tiers go from the bottom up and overlap: tier 0 spans 0.1 to about 0.47 of s above the
        // foot and tier 1 starts at 0.3. The snow cap stops at 0.8 of the half width, so green
        // tips stay visible.
        const [top, low, half] = [y - s * (0.1 + (i + 1.7) * 0.22), y - s * (0.1 + i * 0.2), s * (0.4 - i * 0.08)];
        const ends = `M${x} ${top}L${x + half} ${low}Q${x + half * 0.5} ${low - s * 0.05} ${x} ${low + s * 0.02}Q${x - half * 0.5} ${low - s * 0.05} ${x - half} ${low}Z`;
        const cap = `M${x} ${top}L${x + half * 0.8} ${low - s * 0.06}Q${x + half * 0.42} ${low - s * 0.12} ${x + half * 0.2} ${low - s * 0.07}Q${x} ${low - s * 0.15} ${x - half * 0.3} ${low - s * 0.08}Q${x - half * 0.5} ${low - s * 0.12} ${x - half * 0.8} ${low - s * 0.06}Z`;
        return `<path d="${ends}" fill="${night(p, '#2E5A52')}"/><path d="${cap}" fill="${snow}"/>`;
      });
    // Odd and even seeds swap the sides, so the largest tree stands at either the right or the
    // left edge.
    const side = seed % 2;
    const trees = [
      fir(side ? 890 : 110, h * 745, 300 * u),
      fir(side ? 770 : 245, h * 705, 190 * u),
      fir(side ? 60 : 950, h * 715, 230 * u),
      fir(side ? 1000 : 10, h * 850, 470 * u),
    ];
    paintDrawingLitFromPoint(c, trees.join(''), p, { x: 0.5, y: h * 0.4 }, 0.72);
    for (let i = 0; i < 26; i++)
      drawDot(c, random(), h * (0.72 + random() * 0.28), 0.0022, toLinearColour('#FFFFFF'), 0.8);
  },
  garden(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.58);
    paintRidge(c, h * 0.57, p.far, { height: 0.1 * u, seed, sharp: 0.1, mist: p.sky.at(-1) });
    const green = mix(
      p.middle,
      isDaylightPalette(p) ? '#6EB44A' : '#74A446',
      isDaylightPalette(p) ? 0.62 : p.hasStars ? 0.3 : 0.7,
    );
    const leaf = p.isAutumn ? '#C8843A' : '#3E7E3A';
    paintGrass(view, 0.62, green);
    const H = h * 1000;
    // The gravel path widens from 60 units at the hedge to 640 just below the canvas, which gives
    // it depth. The slight blur softens its border with the grass.
    const way = c.shape(`<path d="M470 ${H * 0.64}h60L820 ${H + 10}H180Z"/>`);
    const gravel = toLinearColour(mix(mix('#E4D2AC', p.shadow, 0.12), p.near, p.hasStars ? 0.6 : 0.1));
    c.paint(
      c.blur(way, 0.002),
      (x, y) =>
        gravel.map(one => one * (0.72 + fractalNoise(x * 60, y * 90, seed, 3) * 0.5)) as [number, number, number],
    );
    const roses = ['#D8344E', '#F07AA0', '#F8D8E0', '#E8503E'];
    const bush = (x: number, y: number, s: number, tone: string) => {
      const lobes = repeatDrawing(9, i => {
        // A fixed turn of 2.4 radians with a square-root radius spreads the lobes evenly instead
        // of crowding them in the middle. For i = 4 the radius is about 0.41 * s. The flowers use
        // the same scheme over a wider disc.
        const [a, out] = [i * 2.4, Math.sqrt(i / 9) * s * 0.62];
        return `<circle cx="${x + Math.cos(a) * out}" cy="${y - s * 0.62 + Math.sin(a) * out * 0.72}" r="${s * 0.36}" fill="${mix(leaf, i % 2 ? '#8AC45A' : '#0E2A1A', 0.16)}"/>`;
      });
      return (
        `<path d="M${x - s * 0.9} ${y}Q${x} ${y - s * 0.5} ${x + s * 0.9} ${y}Z" fill="${mix(leaf, '#0E2A1A', 0.4)}"/>` +
        lobes +
        repeatDrawing(16, i => {
          const [a, out] = [i * 2.4 + 0.6, Math.sqrt((i + 0.5) / 16) * s * 0.86];
          const [rx, ry, r] = [x + Math.cos(a) * out, y - s * 0.64 + Math.sin(a) * out * 0.74, s * 0.095];
          return `<circle cx="${rx}" cy="${ry}" r="${r}" fill="${tone}"/><path d="M${rx - r * 0.5} ${ry}a${r * 0.5} ${r * 0.5} 0 1 1 ${r * 0.8} ${r * 0.3}" fill="none" stroke="${mix(tone, '#5A0A1E', 0.5)}" stroke-width="${r * 0.24}"/>`;
        })
      );
    };
    // The keep goes in before the hedge, whose band from 0.58 to 0.645 of H then covers its foot
    // at 0.6.
    if (p.land?.hasKeep)
      paintDrawingLitFromPoint(
        c,
        drawStronghold({ p, seed }, 500, H * 0.6, 0.5 * u, { hasRock: false, tone: p.land.tone }),
        p,
        { x: 0.4, y: h * 0.3 },
        0.66,
      );
    const hedge = `<path d="M-10 ${H * 0.645}V${H * 0.585}H1010V${H * 0.645}Z" fill="${mix(leaf, '#0E2A1A', 0.3)}"/><path d="M-10 ${H * 0.595}V${H * 0.58}H1010V${H * 0.595}Z" fill="${mix(leaf, '#A8D06A', 0.3)}"/>`;
    const arch =
      `<path d="M412 ${H * 0.66}V${H * 0.52}Q500 ${H * 0.42} 588 ${H * 0.52}V${H * 0.66}" fill="none" stroke="${leaf}" stroke-width="${34 * u}"/>` +
      repeatDrawing(15, i => {
        const part = i / 14;
        // Follows the arch drawn above: i = 7 gives x 500 and 0.47 * H, which is where that curve
        // peaks. Reshaping one means adjusting the other.
        const [x, y] = [412 + part * 176, H * (0.52 - Math.sin(part * Math.PI) * 0.05)];
        return `<circle cx="${x}" cy="${y + (random() - 0.5) * 14}" r="${8 * u}" fill="${roses[i % 4]}"/>`;
      }) +
      repeatDrawing(
        8,
        i => `<circle cx="${i % 2 ? 412 : 588}" cy="${H * (0.54 + i * 0.015)}" r="${7 * u}" fill="${roses[i % 4]}"/>`,
      );
    const rows = repeatDrawing(5, i => {
      // Eases the spacing so pairs of bushes spread as they approach. The first pair is 130 from
      // the centre at 0.67 * H, the third about 247 at 0.76 and the last 460 at 0.92, so they line
      // the widening path.
      const near = (i / 4) ** 1.5;
      const [y, s, out] = [H * (0.67 + near * 0.25), (48 + near * 130) * u, 130 + near * 330];
      return bush(500 - out, y, s, roses[(i + seed) % 4]!) + bush(500 + out, y, s, roses[(i + seed + 2) % 4]!);
    });
    paintDrawingLitFromPoint(c, hedge + arch + rows, p, { x: 0.5, y: h * 0.4 }, 0.7);
  },
  surf(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.5);
    const blue = mix(p.middle, '#1E8AAA', 0.6);
    const [deep, shallow, foam] = [
      toLinearColour(blue),
      toLinearColour(mix(blue, '#BCE8E4', 0.62)),
      toLinearColour(mix('#FFFFFF', p.key, 0.15), 1.1),
    ];
    // The crest height of wave i: 0.5h for the first, about 0.66h for the fourth and 0.94h for the
    // last, plus a ripple that gets longer and taller nearer the viewer.
    const swell = (x: number, i: number) =>
      h * (0.5 + (i / 6) ** 1.5 * 0.44) + Math.sin(x * (9 - i) + seed + i * 2.1) * 0.008 * (1 + i * 0.5);
    // Pixels more than 0.002 below the next crest are skipped, because the next wave covers them
    // fully from there. That small overlap matches the soft edge of the mask; without it a seam
    // could show between waves.
    for (let i = 0; i < 7; i++)
      c.paint(
        c.mask((x, y) =>
          i < 6 && y > swell(x, i + 1) + 0.002 ? 0 : smoothstep(swell(x, i) - 0.001, swell(x, i) + 0.002, y),
        ),
        (x, y): LinearColour => {
          const down = (y - swell(x, i)) / (0.02 + i * 0.014);
          // Foam is thickest at the crest and breaks up below it through the noise. The first wave
          // gets none, so the horizon stays clear.
          const crest = i ? smoothstep(1.1, 0.15, down + fractalNoise(x * 30, y * 50, seed + i, 3) * 1.1) : 0;
          const part = Math.min(1, i / 6 + 0.12 * smoothstep(0.4, 0.6, fractalNoise(x * 9, y * 60, seed, 2)));
          return blend(blend(deep, shallow, part), foam, crest);
        },
      );
    c.shine(
      c.mask((x, y) => (y > h * 0.5 ? smoothstep(0.66, 0.8, fractalNoise(x * 26, y * 90, seed + 8, 3)) : 0)),
      toLinearColour(p.key),
      0.35,
    );
  },
  moor(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.64);
    paintRidge(c, h * 0.62, p.far, { height: 0.12 * u, seed, sharp: 0.2, mist: p.sky.at(-1) });
    paintFog(c, h * 0.58, h * 0.12, p.sky.at(-1)!, { seed, strength: 0.6 });
    paintBareTree(view, seed % 2 ? 0.2 : 0.84, h * 0.7, 0.26 * u, mix(p.middle, p.far, 0.3));
    paintGrass(view, 0.66, mix(p.middle, '#7A6A48', p.hasStars ? 0.25 : 0.5), { sunny: '#D8B878' });
    const [water, shine] = [
      toLinearColour(mix(p.sky.at(-1)!, p.middle, 0.35)),
      toLinearColour(mix(p.sky.at(-1)!, '#FFFFFF', 0.3)),
    ];
    // Each entry is a pool's centre, with y as a fraction of h, and its half width. Pools are only
    // 0.13 as tall as wide, so they lie flat, and noise in the distance makes their shores uneven.
    for (const [x, y, wide] of [
      [0.24, 0.74, 0.2],
      [0.8, 0.79, 0.26],
      [0.06, 0.9, 0.24],
    ] as const)
      c.paint(
        c.mask((a, b) =>
          smoothstep(
            1,
            0.9,
            Math.hypot((a - x) / wide, (b - h * y) / (wide * 0.13)) + fractalNoise(a * 9, b * 20, seed, 2) * 0.3,
          ),
        ),
        (a, b): LinearColour => {
          const part = smoothstep(0.5, 0.7, fractalNoise(a * 5, b * 60, seed + 2, 2));
          // Still water is the base colour at 0.8 strength; a full streak becomes 0.4 of the water
          // plus 0.4 of the shine, so pools stay subdued.
          return [0, 1, 2].map(k => water[k]! * 0.8 + (shine[k]! - water[k]!) * part * 0.4) as unknown as LinearColour;
        },
      );
    paintFog(c, h * 0.7, h * 0.08, p.sky.at(-1)!, { seed: seed + 3, strength: 0.4 });
    const reeds = repeatDrawing(70, i => {
      // Odd reeds fall between 0 and 300 and even ones between 700 and 1000, which leaves the
      // pools in the middle in view.
      const x = (i % 2 ? 0 : 700) + random() * 300;
      const [y, long] = [h * (860 + random() * 150), (70 + random() * 90) * u];
      const lean = (random() - 0.5) * 40;
      return `<path d="M${x} ${y}Q${x} ${y - long * 0.6} ${x + lean} ${y - long}" stroke="${night(p, i % 3 ? '#8A7A4E' : '#4E5A3A', 0.62, 0.3)}" stroke-width="${4 * u}" fill="none"/>`;
    });
    paintDrawingLitFromPoint(c, reeds, p, { x: 0.5, y: h * 0.4 }, 0.6);
  },
  inferno(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSky(c, ['#12060E', '#5A1420', '#C83A1E', '#FFB04A'], h * 0.66);
    if (p.hasStars) paintStars(c, { to: h * 0.24, seed, count: 60 });
    const mountain = (x: number, wide: number, high: number) =>
      `<path d="M${x - wide} ${h * 660}L${x - wide * 0.18} ${h * 660 - high}Q${x} ${h * 660 - high * 0.9} ${x + wide * 0.18} ${h * 660 - high}L${x + wide} ${h * 660}Z"/>`;
    // Chooses the side of the tall volcano; the low one goes at 1000 - at. The lava stream and
    // crater glow are placed from this value too and so stay with the tall peak.
    const at = seed % 2 ? 300 : 690;
    paintSilhouette(c, mountain(at, 330 * u, 360 * u) + mountain(1000 - at, 300 * u, 170 * u), '#3A141E', {
      rim: '#FF8A3A',
      strength: 0.5,
    });
    const stream = `M${at - 30 * u} ${h * 660 - 345 * u}q${36 * u} ${90 * u} ${8 * u} ${170 * u}t${30 * u} ${180 * u}h${34 * u}q${-60 * u} ${-100 * u} ${-14 * u} ${-180 * u}t${4 * u} ${-168 * u}Z`;
    const fire = c.shape(`<path d="${stream}"/>`);
    // The blurred glow goes under the sharp stream. In reverse order it would wash over the
    // stream's edges.
    c.shine(c.blur(fire, 0.04), toLinearColour(LAVA), 1.2);
    c.paint(fire, toLinearColour('#FFC04A', 1.5));
    drawDot(c, at / 1000, h * 0.66 - 0.36 * u, 0.16 * u, toLinearColour(LAVA), 0.9);
    paintFog(c, h * 0.2, h * 0.16, '#3A1A24', { seed, strength: 0.6 });
    paintRidge(c, h * 0.67, '#2A101A', { height: 0.06 * u, seed: seed + 3, sharp: 0.7 });
    lava(view, 0.66);
    const spikes = repeatDrawing(7, i => {
      // The first four spikes start at the left edge and the other three at the right, so the lava
      // between them stays visible.
      const x = i < 4 ? i * 62 - 20 : 1010 - (i - 4) * 66;
      const [y, s] = [h * (1010 - (i % 3) * 30), (190 + random() * 210 - (i % 4) * 40) * u];
      return `<path d="M${x - s * 0.3} ${y}L${x - s * 0.06} ${y - s}L${x + s * 0.08} ${y - s * 0.8}L${x + s * 0.32} ${y}Z" fill="#2A1820" stroke="${INK_COLOUR}" stroke-width="3"/><path d="M${x - s * 0.06} ${y - s}L${x + s * 0.08} ${y - s * 0.8}L${x + s * 0.32} ${y}H${x}Z" fill="#5E2A2A"/>`;
    });
    // Overrides two palette colours for this call alone, so the rocks get warm light whatever the
    // palette says, and the original object is not changed.
    paintDrawingLitFromPoint(c, spikes, { ...p, key: '#FFB07A', shadow: '#6A2A3A' }, { x: 0.5, y: h * 0.5 }, 0.7);
    for (let i = 0; i < 46; i++)
      drawDot(c, random(), h * random() * 0.95, 0.0018 + random() * 0.002, toLinearColour('#FFB04A'), 1.4);
  },
};
