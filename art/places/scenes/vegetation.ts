/*
 * Paints plant life for outdoor scenes, from ground cover to single trees and blurred foliage
 * close to the viewer. Most of the painters scatter shapes in drawing units, 1000 to the picture's
 * width, turn the markup into a mask or a coloured layer, and tint it from the palette. Placement
 * comes from a generator seeded by the scene, so adding or removing one draw shifts whatever the
 * same function places after it.
 */
import { mix } from '../../lib/colour';
import { dice, fractalNoise, type LightCanvas, type LinearColour, smoothstep, toLinearColour } from '../../lib/light';
import { paintFire } from '../../things/fires';
import { paintSnowOn } from '../../things/states';
import { paintFirs } from '../scenery';
import type { PlacePaintingContext, ScenePalette } from './sceneSky';

/**
 * Returns one path with four blades per tuft, each leaning its own way and 0.6 to 1.2 times the
 * tuft's height. Callers draw from the same random inside at, so its draws interleave with those
 * for the blades.
 */
function drawGrassTufts(count: number, random: () => number, at: () => readonly [x: number, y: number, high: number]) {
  let drawing = '';
  for (let i = 0; i < count; i++) {
    const [x, y, high] = at();
    for (const lean of [-0.5, -0.12, 0.2, 0.55]) {
      const tall = high * (0.6 + random() * 0.6);
      const tip = x + (lean + (random() - 0.5) * 0.3) * high;
      const foot = x + lean * high * 0.24;
      const wide = high * 0.07 + 0.4;
      drawing += `M${(foot - wide).toFixed(1)} ${y.toFixed(1)}Q${foot.toFixed(1)} ${(y - tall * 0.6).toFixed(1)} ${tip.toFixed(1)} ${(y - tall).toFixed(1)}Q${(foot + wide).toFixed(1)} ${(y - tall * 0.5).toFixed(1)} ${(foot + wide).toFixed(1)} ${y.toFixed(1)}Z`;
    }
  }
  return `<path d="${drawing}"/>`;
}

export function paintPines(
  p: ScenePalette,
  c: LightCanvas,
  y: number,
  colour: string,
  shape: Parameters<typeof paintFirs>[3],
) {
  // Snow and fire both reuse the mask of the firs just painted, so they follow the trees' outline.
  // With both flags set, the fire goes on top.
  const mask = paintFirs(c, y, colour, shape);
  if (p.isSnowy) paintSnowOn(c, mask, p);
  if (p.isBurning) paintFire(c, mask);
}

/**
 * Takes half of the shadow tone under stars but only 0.16 of it otherwise, so snow doesn't glare
 * at night.
 */
const snowOf = (p: Pick<ScenePalette, 'shadow' | 'hasStars'>) => mix('#F4F7FF', p.shadow, p.hasStars ? 0.5 : 0.16);

/**
 * Fills everything below the fraction from with textured ground, then lays tufts over it. Without
 * snow they run from about 5 units tall at the far edge to 39 at the near one, before high and u
 * scale them.
 */
export function paintGrass(
  { c, h, u, p, seed }: PlacePaintingContext,
  from: number,
  grass: string,
  { high = 1, sunny = '#D8F07A' } = {},
) {
  const random = dice(seed + 31);
  const colour = p.isSnowy ? snowOf(p) : grass;
  const [far, near] = [toLinearColour(mix(colour, p.far, 0.3)), toLinearColour(mix(colour, p.near, 0.3))];
  const top = h * from;
  const deep = h - top;
  const edge = (x: number) => top + (fractalNoise(x * 2.4, 3, seed + 2, 3) - 0.5) * 0.05 * u;
  c.paint(
    c.mask((x, y) => smoothstep(edge(x) - 0.002, edge(x) + 0.003, y)),
    (x, y): LinearColour => {
      // The wavy edge can rise above top, where y - top is negative. The clamp is needed because a
      // negative number raised to 0.7 below would give NaN.
      const part = Math.max(0, (y - top) / deep);
      // Dividing by 0.2 + part makes the texture fine far away and coarse close up: the scale is 5
      // at the top and about 0.83 at the bottom.
      const rough = 0.78 + fractalNoise((x - 0.5) / (0.2 + part) + 9, 2.4 / (0.2 + part), seed, 4) * 0.5;
      return [0, 1, 2].map(k => (far[k]! + (near[k]! - far[k]!) * part ** 0.7) * rough) as unknown as LinearColour;
    },
  );
  // Under snow a few faint tufts in the grass tone poke through, and the early return skips the
  // dense layers below.
  if (p.isSnowy) {
    const blades = drawGrassTufts(26, random, () => {
      const part = random() ** 0.8;
      return [random() * 1040 - 20, (top + deep * (0.05 + part)) * 1000, (5 + part ** 1.5 * 24) * high * u];
    });
    c.paint(c.shape(blades), toLinearColour(mix(grass, p.near, 0.5)), 0.45);
    return;
  }
  // Dark tufts go down first, sunlit ones over them, then a sparser dark layer that breaks up the
  // highlights. The sunny share drops from 0.4 to 0.12 at night.
  for (const [tone, count, strength] of [
    [mix(colour, p.near, 0.55), 190, 0.5],
    [mix(colour, mix(sunny, p.key, 0.3), p.hasStars ? 0.12 : 0.4), 230, 0.55],
    [mix(colour, p.near, 0.3), 90, 0.7],
  ] as const) {
    const blades = drawGrassTufts(count, random, () => {
      const part = random() ** 0.8;
      // Feet may lie 20 units past either side and slightly below the bottom edge, so the borders
      // don't look bare.
      return [random() * 1040 - 20, (top + deep * (0.05 + part)) * 1000, (5 + part ** 1.5 * 34) * high * u];
    });
    c.paint(c.shape(blades), toLinearColour(tone), strength);
  }
}

/**
 * Scatters flowers in seven drifts instead of evenly. It needs at least one tone, since the list
 * is indexed modulo its length.
 */
export function paintFlowers(
  { c, h, u, p, seed }: PlacePaintingContext,
  from: number,
  tones: readonly string[],
  count = 150,
) {
  if (p.isBare || p.isSnowy || p.isGrim) return;
  const random = dice(seed + 7);
  const stalk = mix('#4A8A3A', p.near, p.hasStars ? 0.6 : 0.25);
  const heads = Array.from({ length: count }, () => {
    const part = random() ** 1.5;
    const patch = Math.floor(random() * 7);
    // The sum of three draws clusters near zero, so flowers thicken towards the middle of a drift
    // and thin out up to 360 units away.
    const spread = (random() + random() + random() - 1.5) * 0.24;
    const x = (((patch * 0.382 + seed * 0.13) % 1) + spread) * 1000;
    // Draws below about 0.71 keep the drift's own tone and the rest take the next one in the list,
    // which mixes neighbouring colours.
    return { x, part, tone: tones[(patch + Math.floor(random() * 1.4)) % tones.length]! };
  }).toSorted((a, b) => a.part - b.part);
  // The list is now sorted far to near, so closer flowers overlap distant ones.
  const drawing = heads.map(({ x, part, tone }, i) => {
    const y = h * (from + part * (1.03 - from)) * 1000;
    const r = (1.5 + part * 8.5) * u;
    // Too small for petals to read. With u at 1 this covers part values below about 0.29.
    if (r < 4) return `<circle cx="${x}" cy="${y}" r="${r}" fill="${tone}"/>`;
    const up = y - r * 3.4;
    const lean = ((i * 7) % 5) - 2;
    const petals = [0, 72, 144, 216, 288].map(
      turn =>
        `<ellipse cx="${x}" cy="${up - r * 0.62}" rx="${r * 0.4}" ry="${r * 0.62}" transform="rotate(${turn + i * 20} ${x} ${up})"/>`,
    );
    return `<path d="M${x} ${up}Q${x + lean * r * 0.3} ${y - r} ${x + lean * r * 0.3} ${y}" stroke="${stalk}" stroke-width="${r * 0.26}" fill="none"/><g fill="${tone}">${petals.join('')}</g><circle cx="${x}" cy="${up}" r="${r * 0.34}" fill="${mix('#F2B82A', p.near, p.hasStars ? 0.5 : 0.05)}"/>`;
  });
  const { colour, mask } = c.drawing(drawing.join(''));
  const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
  // Relights the flat colours pixel by pixel. The colour array holds three numbers per pixel,
  // hence the factor of 3.
  c.paint(mask, (x, y): LinearColour => {
    const i = c.pixelAt(x, y) * 3;
    return [0, 1, 2].map(k => colour[i + k]! * (0.3 + key[k]! * 0.5 + shadow[k]! * 0.3)) as unknown as LinearColour;
  });
}

/**
 * A place may be in both sets: a meadow gets blades and branches, a village only blades, a temple
 * only branches.
 */
const GRASSY = new Set(['meadow', 'alp', 'shore', 'forest', 'forestpath', 'savanna', 'road', 'village', 'jungle']);
const LEAFY = new Set(['forest', 'forestpath', 'jungle', 'meadow', 'shore', 'temple', 'waterfall']);

/**
 * Frames the picture with soft silhouettes near the viewer. Both blocks draw from one random, so
 * whether grass was drawn also changes how the leaves fall.
 */
export function paintNearbyPlants(
  c: LightCanvas,
  place: string,
  p: Pick<ScenePalette, 'near' | 'shadow' | 'hasStars' | 'isSnowy'>,
  seed: number,
) {
  const { hasStars, isSnowy } = p;
  const near = isSnowy ? snowOf(p) : p.near;
  const h = c.depth;
  const u = c.width > c.height ? 0.62 : 1;
  const random = dice(seed + 53);
  const dark = toLinearColour(mix(near, '#0A1A14', isSnowy ? 0.12 : 0.35), 0.8);
  if (GRASSY.has(place)) {
    const blades = drawGrassTufts(64, random, () => {
      const x = random();
      const side = Math.abs(x - 0.5) * 2;
      // Blades are 34 units high in the middle and 126 at the sides before scaling, which keeps
      // the centre open. Their feet sit 12 units below the picture, out of sight.
      return [x * 1060 - 30, h * 1000 + 12, (34 + side ** 2 * 92) * u];
    });
    const mask = c.blur(c.shape(blades), 0.0035);
    c.paint(mask, dark, 0.92);
  }
  if (LEAFY.has(place) && h > 0.8 && !isSnowy) {
    // Odd seeds hang the branches on the right. The layout is worked out for the left corner and
    // mirrored: across flips positions and the -1 scales flip the shapes.
    const side = seed % 2 ? 1 : 0;
    const across = (x: number) => (side ? 1000 - x : x);
    const leaves = [0, 1, 2].flatMap(branch => {
      const [long, drop] = [(320 - branch * 80) * u, (34 + branch * 60) * u];
      const way = `M-20 ${-10 + branch * 12}Q${long * 0.5} ${drop * 0.5} ${long} ${drop}`;
      const twig = `<path transform="translate(${side ? 1000 : 0} 0) scale(${side ? -1 : 1} 1)" d="${way}" fill="none" stroke="#000" stroke-width="${7 * u}"/>`;
      return [
        twig,
        ...Array.from({ length: 34 - branch * 6 }, (_, i) => {
          const part = (i + random()) / (33 - branch * 6);
          const [x, y] = [part * long, -10 + branch * 12 * (1 - part) + drop * part * (1 - part * 0.1)];
          const turn = (i % 2 ? 1 : -1) * (25 + random() * 50) + 12;
          return `<path transform="translate(${across(x)} ${y}) scale(${side ? -1 : 1} 1) rotate(${turn}) scale(${(0.55 + random() * 0.5) * u})" d="M0 0C14 -24 46 -24 72 0C46 20 14 20 0 0Z"/>`;
        }),
      ];
    });
    const mask = c.blur(c.shape(leaves.join('')), 0.0045);
    c.paint(mask, toLinearColour(mix(near, hasStars ? '#0A1A1E' : '#1E5A34', 0.5)), 0.9);
  }
}

/**
 * Blends a drawing into the canvas in its own colours, without lighting it from the palette.
 * Partial coverage mixes with what is already there, which keeps edges smooth.
 */
function painted(c: LightCanvas, drawing: string) {
  const { colour, mask } = c.drawing(drawing);
  for (let i = 0; i < mask.length; i++) {
    const seen = mask[i]!;
    if (seen) for (let k = i * 3; k < i * 3 + 3; k++) c.data[k] = c.data[k]! + (colour[k]! - c.data[k]!) * seen;
  }
}

/**
 * Stacks a dark crown, mid-tone dabs and highlights over a trunk. The position is added to the
 * seed so that trees in different spots differ.
 */
export function paintLeafyTree(
  { c, p, seed }: PlacePaintingContext,
  x: number,
  foot: number,
  size: number,
  leaves: string,
) {
  const colour = p.isSnowy ? mix(snowOf(p), leaves, 0.3) : leaves;
  const random = dice(seed + Math.round(x * 97));
  const [X, Y, S] = [x * 1000, foot * 1000, size * 1000];
  const trunk = mix('#5A4030', p.near, 0.4);
  const stem = `<path d="M${X - S * 0.05} ${Y + 4}C${X - S * 0.02} ${Y - S * 0.2} ${X - S * 0.03} ${Y - S * 0.36} ${X - S * 0.14} ${Y - S * 0.56}L${X - S * 0.02} ${Y - S * 0.44}L${X + S * 0.02} ${Y - S * 0.6}L${X + S * 0.04} ${Y - S * 0.42}L${X + S * 0.16} ${Y - S * 0.54}C${X + S * 0.05} ${Y - S * 0.34} ${X + S * 0.03} ${Y - S * 0.2} ${X + S * 0.07} ${Y + 4}Z" fill="${trunk}"/>`;
  const lobes = Array.from({ length: 15 }, (_, i) => {
    // Turning 2.4 radians each time, close to the golden angle, and taking the square root for
    // distance spread the lobes evenly instead of crowding the middle.
    const turn = i * 2.4;
    const out = Math.sqrt(i / 15);
    return [
      X + Math.cos(turn) * out * S * 0.36,
      Y - S * 0.68 + Math.sin(turn) * out * S * 0.24,
      S * (0.13 + random() * 0.05),
    ] as const;
  });
  // Strews dabs over randomly chosen lobes. Higher up and from values push them up and to the
  // left: the highlights move 0.42 of a lobe's radius up and 0.18 left.
  const dabs = (count: number, up: number, from: number) =>
    Array.from({ length: count }, () => {
      const [lx, ly, r] = lobes[Math.floor(random() * lobes.length)]!;
      const [turn, out] = [random() * 6.283, Math.sqrt(random()) * (1 - from * 0.25)];
      const [a, b] = [lx + Math.cos(turn) * out * r - from * r * 0.2, ly + Math.sin(turn) * out * r * 0.8 - up * r];
      return `<ellipse cx="${a.toFixed(1)}" cy="${b.toFixed(1)}" rx="${(S * 0.011).toFixed(1)}" ry="${(S * 0.007).toFixed(1)}" transform="rotate(${Math.floor(random() * 180)} ${a.toFixed(1)} ${b.toFixed(1)})"/>`;
    }).join('');
  const crown = lobes.map(([a, b, r]) => `<circle cx="${a}" cy="${b}" r="${r}"/>`).join('');
  const layer = (drawing: string, fill: string, opacity = 1) =>
    `<g fill="${fill}" fill-opacity="${opacity}">${drawing}</g>`;
  painted(
    c,
    stem +
      layer(crown + dabs(260, 0, 0), mix(colour, mix(p.near, colour, 0.35), 0.6)) +
      layer(dabs(620, 0.12, 0.4), colour, 0.8) +
      layer(dabs(420, 0.42, 0.9), mix(colour, mix('#C8E070', p.key, 0.4), p.hasStars ? 0.12 : 0.38), 0.5),
  );
}

/**
 * Grows a leafless tree by recursion. Each stroke splits in two for six levels, giving 1 + 2 + 4
 * and so on up to 64, or 127 strokes; one more level would roughly double that.
 */
export function paintBareTree(
  { c, p, seed }: PlacePaintingContext,
  x: number,
  foot: number,
  size: number,
  colour: string,
) {
  const random = dice(seed + 71);
  let drawing = '';
  const grow = (px: number, py: number, turn: number, long: number, wide: number, left: number) => {
    const bend = turn + (random() - 0.5) * 0.5;
    const [mx, my] = [px + Math.cos(turn) * long * 0.5, py + Math.sin(turn) * long * 0.5];
    const [ex, ey] = [mx + Math.cos(bend) * long * 0.5, my + Math.sin(bend) * long * 0.5];
    drawing += `<path d="M${px.toFixed(1)} ${py.toFixed(1)}Q${mx.toFixed(1)} ${my.toFixed(1)} ${ex.toFixed(1)} ${ey.toFixed(1)}" stroke-width="${wide.toFixed(1)}"/>`;
    if (!left) return;
    // Width shrinks to 0.64 at each split, so a trunk 37.5 units wide ends in twigs of about 2.6.
    for (const side of [-1, 1])
      grow(ex, ey, bend + side * (0.28 + random() * 0.42), long * (0.66 + random() * 0.18), wide * 0.64, left - 1);
  };
  const S = size * 1000;
  // Minus a quarter turn points up because y grows downwards. The extra 0.08 tilts the tree
  // towards the middle of the picture.
  grow(x * 1000, foot * 1000 + 6, -Math.PI / 2 + (x > 0.5 ? -0.08 : 0.08), S * 0.3, S * 0.075, 6);
  const mask = c.shape(`<g fill="none" stroke="#000" stroke-linecap="round">${drawing}</g>`);
  c.paint(mask, toLinearColour(colour));
  c.shine(c.rim(mask, x > 0.5 ? -1 : 1, -0.5, 0.004), toLinearColour(p.key), 0.25);
}
