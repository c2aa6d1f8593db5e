/*
 * Paints landscape layers, from sky and stars to ridges, water, trees, towns and drifting specks,
 * onto a shared LightCanvas. Positions and sizes are in canvas widths on both axes, with y growing
 * downward, while drawings handed to canvas.shape use thousandths of that width. Layers stack in
 * call order, so callers work from back to front. Layout comes from seeded draws and noise, and
 * several painters return their mask so that a later layer can be confined to it, as paintRidge
 * does with paintFog.
 */
import {
  clamp,
  dice,
  fractalNoise,
  type LightCanvas,
  type LinearColour,
  mixLinearColours,
  noise,
  type PixelMask,
  smoothstep,
  toLinearColour,
} from '../lib/light';

/**
 * Expects at least two colours, because each row blends a neighbouring pair. Rows below the
 * horizon keep the last colour.
 */
export function paintSky(canvas: LightCanvas, colours: string[], horizon = canvas.depth) {
  const lights = colours.map(colour => toLinearColour(colour));
  canvas.paint(null, (_, y) => {
    // With three colours, a row at 0.75 of the horizon gives at = 1.5 and i = 1, halfway from the
    // second to the third. The cap on i keeps i + 1 in range at the horizon itself.
    const at = clamp(y / horizon) * (lights.length - 1);
    const i = Math.min(lights.length - 2, Math.floor(at));
    return mixLinearColours(lights[i]!, lights[i + 1]!, smoothstep(0, 1, at - i));
  });
}

export function paintClouds(
  canvas: LightCanvas,
  colour: string,
  { seed = 1, scale = 3, flat = 2.2, cover = 0.5, from = 0, to = canvas.depth, strength = 1, soft = 0.3 } = {},
) {
  const tone = toLinearColour(colour);
  canvas.shine(
    canvas.mask((x, y) => {
      const within = smoothstep(from - 0.08, from + 0.12, y) * (1 - smoothstep(to - 0.2, to, y));
      if (within <= 0) return 0;
      // Shifting both noise coordinates by a second noise field curls the clouds. The default
      // thresholds below are 0.35 and 0.8, and raising cover lowers both, so more of the sky
      // fills.
      const bend = fractalNoise(x * scale * 0.7 + 9, y * scale * flat * 0.7, seed + 40, 3) * 1.4;
      return (
        smoothstep(
          1 - cover - soft * 0.5,
          1 - cover + soft,
          fractalNoise(x * scale + bend, y * scale * flat + bend, seed),
        ) * within
      );
    }),
    tone,
    strength,
  );
}

export function paintStars(
  canvas: LightCanvas,
  { count = 400, to = canvas.depth, seed = 3, colour = '#CFE0FF', strength = 1 } = {},
) {
  const random = dice(seed);
  const tone = toLinearColour(colour);
  for (let i = 0; i < count; i++) {
    // The sixth power keeps most stars tiny: 0.5 becomes about 0.016. An extra draw here would
    // rearrange the sky for a given seed.
    const [x, y, size] = [random(), random() * to, random() ** 6];
    drawDot(
      canvas,
      x,
      y,
      0.0012 + size * 0.0022,
      tone,
      (0.25 + size * 3) * strength * (1 - smoothstep(to * 0.6, to, y)),
    );
  }
}

/**
 * Adds a round glow straight into the pixel data, so overlapping dots build up brightness. The
 * radius must be above zero, since distances are divided by it.
 */
export function drawDot(
  canvas: LightCanvas,
  x: number,
  y: number,
  radius: number,
  tone: LinearColour,
  strength: number,
) {
  const { width, height, data } = canvas;
  // At 2.5 radii the glow is down to exp(-10), about 0.00005, so stopping there cuts off next to
  // nothing. The loop bounds clip dots that reach past the canvas.
  const reach = Math.ceil(radius * width * 2.5) + 1;
  const [cx, cy] = [x * width, y * width];
  for (let row = Math.max(0, Math.floor(cy - reach)); row < Math.min(height, cy + reach); row++) {
    for (let column = Math.max(0, Math.floor(cx - reach)); column < Math.min(width, cx + reach); column++) {
      const far = Math.hypot(column + 0.5 - cx, row + 0.5 - cy) / (radius * width);
      const seen = Math.exp(-far * far * 1.6) * strength;
      for (let c = 0; c < 3; c++) data[(row * width + column) * 3 + c]! += tone[c]! * seen;
    }
  }
}

export function paintSunOrMoon(
  canvas: LightCanvas,
  x: number,
  y: number,
  radius: number,
  colour: string,
  { glow = 1, strength = 2, phase = 0, craters = 0, halo = 3.2 } = {},
) {
  const tone = toLinearColour(colour);
  canvas.shine(
    canvas.mask((u, v) => Math.exp(-((Math.hypot(u - x, v - y) / (radius * halo)) ** 1.3) * 2.2)),
    tone,
    glow * 0.7,
  );
  const disc = canvas.mask((u, v) => {
    const far = Math.hypot(u - x, v - y);
    // A second circle, shifted by phase radii sideways and slightly upwards, hides what it
    // overlaps. A positive phase leaves a crescent on the left, and a small one hides nearly
    // everything, but exactly 0 means a full disc.
    const shade = phase
      ? smoothstep(radius * 0.85, radius * 1.05, Math.hypot(u - x - phase * radius, v - y + phase * radius * 0.3))
      : 1;
    const marks = craters ? 1 - craters * smoothstep(0.45, 0.7, fractalNoise(u * 14, v * 14, 8, 4)) : 1;
    return (1 - smoothstep(radius - 0.003, radius + 0.003, far)) * shade * marks;
  });
  canvas.paint(disc, [tone[0] * strength, tone[1] * strength, tone[2] * strength]);
}

export function paintRidge(
  canvas: LightCanvas,
  y: number,
  colour: string,
  { height = 0.15, scale = 2, seed = 1, sharp = 1, mist = '', mistHeight = 0.25, lit = '', from = 1 } = {},
): PixelMask {
  // The two weights sum to 1, so noise between 0 and 1 keeps the crest between y - height and y.
  // With sharp = 1 the pointed peaks weigh 0.6 and the rough part 0.4.
  const line = (x: number) => {
    const rough = fractalNoise(x * scale, seed * 3.7, seed, 6);
    const peaks = 1 - Math.abs(fractalNoise(x * scale, seed * 7.1, seed + 5, 5) * 2 - 1) ** 0.8;
    return y - height * (rough * (1 - sharp * 0.6) + peaks * sharp * 0.6);
  };
  const edge = Float32Array.from({ length: canvas.width + 2 }, (_, i) => line(i / canvas.width));
  const mask = canvas.mask((x, v) => {
    const top = edge[Math.floor(x * canvas.width)]!;
    return smoothstep(top - 0.001, top + 0.002, v);
  });
  canvas.paint(mask, toLinearColour(colour));
  if (lit) {
    const tone = toLinearColour(lit);
    canvas.shine(
      canvas.mask((x, v) => {
        const i = Math.floor(x * canvas.width);
        const below = v - edge[i]!;
        if (below < 0 || below > height * 1.3) return 0;
        // Because y grows downward, a crest falling to the right gives a positive slope, which
        // from = 1 brightens and from = -1 darkens. A drop of 0.01 across the six columns gives
        // 0.6 and adds 0.072 to rock.
        const slope = (edge[Math.min(canvas.width, i + 3)]! - edge[Math.max(0, i - 3)]!) * from * 60;
        const rock = fractalNoise(x * scale * 7 + below * 9 * from, v * scale * 5, seed + 3, 4);
        return smoothstep(0.42, 0.7, rock + slope * 0.12) * (1 - below / (height * 1.3)) * 0.8;
      }),
      tone,
    );
  }
  // The ridge's own mask confines the fog, so it doesn't spill over the sky behind.
  if (mist) paintFog(canvas, y - height * 0.2, mistHeight, mist, { seed, within: mask });
  return mask;
}

export function paintFog(
  canvas: LightCanvas,
  y: number,
  height: number,
  colour: string,
  { seed = 1, strength = 0.8, within = null as PixelMask | null } = {},
) {
  const tone = toLinearColour(colour);
  canvas.paint(
    canvas
      .mask((x, v) => {
        // Counts fog heights below y. With y = 0.5 and height = 0.1, fog begins at 0.46, is
        // thickest from 0.55 to 0.57 and ends at 0.66.
        const t = (v - y) / height;
        if (t < -0.5 || t > 1.6) return 0;
        const body = smoothstep(-0.4, 0.5, t) * (1 - smoothstep(0.7, 1.6, t));
        return body * (0.55 + 0.75 * (fractalNoise(x * 3 + seed, v * 7, seed + 11, 4) - 0.3)) * strength;
      })
      .map((value, i) => (within ? value * within[i]! : value)),
    tone,
  );
}

/**
 * Replaces the rows from the shore down with a rippled mirror image of those above, so call it
 * after painting whatever should be reflected and before anything standing in the water.
 */
export function paintWater(
  canvas: LightCanvas,
  y: number,
  colour: string,
  { ripple = 1, mirror = 0.75, seed = 4 } = {},
) {
  const { width, height, data } = canvas;
  const shore = Math.round(y * width);
  const tone = toLinearColour(colour);
  // Copied before flooded and the row loop run, so reflections read the picture as it stood on
  // entry.
  const above = data.slice();
  canvas.flooded(y);
  for (let row = shore; row < height; row++) {
    const deep = (row - shore) / Math.max(1, height - shore);
    for (let column = 0; column < width; column++) {
      const [u, v] = [column / width, row / width];
      const wave = noise(u * 9 + seed, (v * 90) / (0.35 + deep * 2.2), seed) - 0.5;
      const swell = noise(u * 26, (v * 190) / (0.35 + deep * 2.2), seed + 1) - 0.5;
      // With the shore at row 300, row 400 mirrors row 195 before the wave shifts it. The clamp
      // keeps the source above the waterline, and a reach beyond the top repeats the first row.
      const from = clamp(Math.round(shore - (row - shore) * 1.05 + wave * 46 * ripple * (0.25 + deep)), 0, shore - 1);
      const across = clamp(Math.round(column + swell * 16 * ripple * (0.3 + deep)), 0, width - 1);
      const fade = mirror * (1 - deep * 0.55);
      for (let c = 0; c < 3; c++) {
        const seen = above[(from * width + across) * 3 + c]!;
        data[(row * width + column) * 3 + c] = seen * fade + tone[c]! * (1 - fade) + Math.max(0, swell) * seen * 0.5;
      }
    }
  }
}

export function paintFirs(
  canvas: LightCanvas,
  y: number,
  colour: string,
  { size = 0.12, count = 26, seed = 2, slope = 0 } = {},
): PixelMask {
  const random = dice(seed);
  let drawing = '';
  for (let i = 0; i < count; i++) {
    const x = ((i + random()) / count) * 1100 - 50;
    const tall = size * 1000 * (0.55 + random() * 0.75);
    const foot = y * 1000 + slope * (x - 500) + random() * 20;
    const wide = tall * (0.17 + random() * 0.06);
    let left = '';
    let right = '';
    const steps = 7;
    // Tiers go from tip to foot. Appending the left side and prepending the right makes the joined
    // path run down one side and back up the other.
    for (let step = 1; step <= steps; step++) {
      const level = foot - tall + (tall * step) / steps;
      const reach = (wide * step) / steps;
      left += `L${x - reach} ${level + random() * 6}L${x - reach * 0.55} ${level - tall * 0.02}`;
      right = `L${x + reach * 0.55} ${level - tall * 0.02}L${x + reach} ${level + random() * 6}${right}`;
    }
    drawing += `<path d="M${x} ${foot - tall}${left}L${x} ${foot + 10}${right}Z"/>`;
  }
  // Follows the same slope as the trees' feet and runs far past the bottom, so the returned mask
  // also covers the ground below them.
  const ground = `<path d="M-10 ${y * 1000 - slope * 510}L1010 ${y * 1000 + slope * 510}V3000H-10Z"/>`;
  const mask = canvas.shape(drawing + ground);
  canvas.paint(mask, toLinearColour(colour));
  return mask;
}

export function paintGrove(
  canvas: LightCanvas,
  y: number,
  colour: string,
  { size = 0.06, count = 30, seed = 2, lit = '' } = {},
): PixelMask {
  const random = dice(seed);
  let drawing = '';
  for (let i = 0; i < count; i++) {
    // Each four trees share a base position and spread over 0.13 of the width. Clump 2 starts at
    // 1.236, wraps to 0.136 and lands between x = 86 and 216.
    const x = ((Math.floor(i / 4) * 0.618 + random() * 0.13) % 1.1) * 1000 - 50;
    const r = size * 1000 * (0.3 + random() * 0.3);
    const foot = y * 1000 + 6;
    drawing += `<path d="M${x - r * 0.1} ${foot}v${-r * 1.2}h${r * 0.2}v${r * 1.2}Z"/>`;
    for (let k = 0; k < 5; k++)
      drawing += `<circle cx="${x + (random() - 0.5) * r * 1.2}" cy="${foot - r * (0.9 + random() * 0.9)}" r="${r * (0.4 + random() * 0.3)}"/>`;
  }
  const mask = canvas.shape(drawing);
  canvas.paint(mask, toLinearColour(colour));
  if (lit) canvas.shine(canvas.rim(mask, 0.4, -1, size * 0.16), toLinearColour(lit), 0.3);
  return mask;
}

export function paintCity(
  canvas: LightCanvas,
  y: number,
  colour: string,
  { height = 0.4, count = 16, seed = 5, windows = '', lit = 0.35, signs = [] as string[], strength = 1.4 } = {},
): PixelMask {
  const random = dice(seed);
  let towers = '';
  let lamps = '';
  const boards: [string, string][] = [];
  for (let i = 0; i < count; i++) {
    const wide = (1000 / count) * (0.8 + random() * 0.9);
    const x = (i / count) * 1060 - 40;
    const tall = height * 1000 * (0.35 + random() ** 1.5 * 0.9);
    const top = y * 1000 - tall;
    towers += `<path d="M${x} ${top}h${wide}V3000h${-wide}Z"/>`;
    if (random() < 0.45)
      towers += `<path d="M${x + wide * 0.2} ${top - tall * 0.07}h${wide * 0.5}v${tall * 0.08}h${-wide * 0.5}Z"/>`;
    if (random() < 0.35) towers += `<path d="M${x + wide * 0.5} ${top - tall * 0.22}h3v${tall * 0.23}h-3Z"/>`;
    const cell = Math.max(7, wide / 7);
    // Windows are laid out even when no window colour is given, which keeps the skyline the same
    // with or without it. Changing lit does alter later towers, because each lit window uses an
    // extra draw.
    for (let row = top + cell; row < y * 1000; row += cell * 1.5)
      for (let column = x + cell * 0.7; column < x + wide - cell; column += cell * 1.15)
        if (random() < lit)
          lamps += `<path opacity="${0.25 + random() * 0.75}" d="M${column} ${row}h${cell * 0.6}v${cell * 0.75}h${-cell * 0.6}Z"/>`;
    if (signs.length && random() < 0.5) {
      const sign = signs[Math.floor(random() * signs.length)]!;
      const [sx, sy] = [x + wide * (0.15 + random() * 0.3), top + tall * (0.15 + random() * 0.4)];
      boards.push([sign, `<path d="M${sx} ${sy}h${wide * 0.22}v${tall * 0.24}h${-wide * 0.22}Z"/>`]);
    }
  }
  const mask = canvas.shape(towers);
  canvas.paint(mask, toLinearColour(colour));
  if (windows) canvas.shine(canvas.shape(lamps), toLinearColour(windows), strength);
  // Boards are lit one at a time because each carries its own colour, and after the towers so that
  // those don't cover them.
  for (const [sign, board] of boards) canvas.shine(canvas.shape(board), toLinearColour(sign), strength * 1.6);
  return mask;
}

export function paintSilhouette(
  canvas: LightCanvas,
  drawing: string,
  colour: string,
  { rim = '', from = [0, -1] as [number, number], strength = 1.2, width = 0.008 } = {},
): PixelMask {
  const mask = canvas.shape(drawing);
  canvas.paint(mask, toLinearColour(colour));
  if (rim) canvas.shine(canvas.rim(mask, from[0], from[1], width), toLinearColour(rim), strength);
  return mask;
}

type Drift = 'snow' | 'embers' | 'petals' | 'rain' | 'fireflies' | 'dust' | 'leaves';

export function paintAirParticles(
  canvas: LightCanvas,
  what: Drift,
  colour: string,
  { count = 120, seed = 6, strength = 1 } = {},
) {
  const random = dice(seed);
  const tone = toLinearColour(colour);
  const depth = canvas.depth;
  if (what === 'rain') {
    let streaks = '';
    for (let i = 0; i < count; i++) {
      const [x, near] = [random() * 1200 - 100, random()];
      const y = random() * depth * 1100 - 60;
      const long = 20 + near * 70;
      streaks += `<path opacity="${0.15 + near * 0.4}" d="M${x} ${y}l${-long * 0.16} ${long}" stroke="#fff" stroke-width="${0.8 + near * 1.8}" fill="none"/>`;
    }
    canvas.shine(canvas.shape(streaks), tone, strength);
    return;
  }
  if (what === 'petals' || what === 'leaves') {
    let flakes = '';
    for (let i = 0; i < count; i++) {
      const near = random() ** 2.5;
      // A point in the flake's fall: it shifts the position and fades the flake near 0 and 1,
      // leaving it at full strength from about 0.11 to 0.89.
      const life = random();
      const size = 5 + near * 26;
      const x = random() * 1100 - 50 + life * 130 * (0.5 + near);
      const y = random() * depth * 1100 - 90 + life * 190 * (0.5 + near);
      const seen = Math.min(1, Math.sin(life * Math.PI) * 3) * (0.9 - near * 0.45);
      flakes += `<path opacity="${seen}" transform="translate(${x} ${y}) rotate(${random() * 360 + life * 200}) scale(${size / 10})" d="M0 -5C5 -4 6 2 0 6C-5 3 -5 -3 0 -5Z"/>`;
    }
    canvas.paint(canvas.shape(flakes), tone, strength);
    return;
  }
  // Since y grows downward, -1 makes embers and fireflies climb with life while snow and dust
  // sink.
  const rise = what === 'embers' || what === 'fireflies' ? -1 : 1;
  for (let i = 0; i < count; i++) {
    const near = random() ** 4;
    const life = random();
    const x = random() + Math.sin(life * 6.283 + i) * 0.02 * (1 + near);
    const y = random() * depth * 1.1 - 0.05 + rise * (life - 0.5) * (0.12 + near * 0.3);
    const radius = (what === 'dust' ? 0.0014 : 0.002) + near * (what === 'snow' ? 0.013 : 0.009);
    const shine = (what === 'snow' ? 0.55 : 1.3) * (1 - near * 0.6) * strength;
    drawDot(canvas, x, y, radius, tone, shine * Math.min(1, Math.sin(life * Math.PI) * 2.5));
  }
}
