import { dice, fractalNoise, type LightCanvas, smoothstep, toLinearColour } from '../../art/lib/light';
import { type Lighting, paintLitDrawing } from '../../art/lib/lighting';
import { drawDot } from '../../art/places/scenery';
import { type DrawnThing, drawThing, measureThing } from '../../art/things/drawThing';

export function paintLightning(canvas: LightCanvas, seed: number, isOne = false) {
  const random = dice(seed + 5);
  const low = canvas.depth * 0.56;
  for (const [from, strength] of [
    [0.22 + random() * 0.2, 1],
    [0.66 + random() * 0.2, 0.6],
  ].slice(isOne ? 1 : 0) as [number, number][]) {
    let [x, y] = [from, -0.01];
    let bolt = `M${x * 1000} ${y * 1000}`;
    let twigs = '';
    while (y < low) {
      x += (random() - 0.5) * 0.07;
      y += 0.02 + random() * 0.035;
      bolt += `L${x * 1000} ${Math.min(y, low) * 1000}`;
      if (random() < 0.3)
        twigs += `M${x * 1000} ${y * 1000}l${(random() - 0.5) * 140} ${40 + random() * 40}l${(random() - 0.5) * 60} ${30 + random() * 30}`;
    }
    const mask = canvas.shape(
      `<g fill="none" stroke="#FFFFFF" stroke-linejoin="round"><path d="${bolt}" stroke-width="${8 * strength}"/><path d="${twigs || 'M0 0'}" stroke-width="3"/></g>`,
    );
    canvas.shine(canvas.blur(mask, 0.05), toLinearColour('#A8B8FF'), 3.2 * strength);
    canvas.shine(canvas.blur(mask, 0.012), toLinearColour('#D8E0FF'), 2 * strength);
    canvas.paint(mask, [3, 3, 3.4]);
  }
}

export function animateWaterSurface({ data, width, height }: LightCanvas, part: number) {
  const still = data.slice();
  const turn = part * 4 * Math.PI;
  for (let row = Math.floor(height * 0.56); row < height - 1; row++) {
    const v = row / height;
    const deep = smoothstep(0.56, 0.85, v);
    const across = deep * width * 0.006 * Math.sin(v * 46 + turn);
    for (let column = 0; column < width; column++) {
      const down = deep * width * 0.005 * Math.sin((column / width) * 17 + v * 20 - turn);
      const x = Math.min(width - 2, Math.max(0, column + across));
      const y = Math.min(height - 2, Math.max(0, row + down));
      const from = (Math.floor(y) * width + Math.floor(x)) * 3;
      const [dx, dy] = [x % 1, y % 1];
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++) {
        const upper = still[from + c]! * (1 - dx) + still[from + c + 3]! * dx;
        const lower = still[from + c + width * 3]! * (1 - dx) + still[from + c + width * 3 + 3]! * dx;
        data[i] = upper + (lower - upper) * dy;
      }
    }
  }
}

export function paintReflection(canvas: LightCanvas, line: number) {
  const { width, height, data } = canvas;
  const from = Math.floor(line * width);
  const above = data.slice(0, from * width * 3);
  for (let row = from; row < height; row++) {
    const deep = (row - from) / (height - from);
    for (let column = 0; column < width; column++) {
      const wave = Math.sin((row / width) * 150 + Math.sin((column / width) * 18)) * width * (0.002 + deep * 0.006);
      const x = Math.min(width - 1, Math.max(0, Math.round(column + wave)));
      const y = Math.max(0, Math.round(from - 1 - (row - from) * 1.25));
      const puddle = 0.3 + 0.65 * smoothstep(0.42, 0.6, fractalNoise((column / width) * 5, (row / width) * 16, 7, 3));
      for (let c = 0; c < 3; c++) {
        const i = (row * width + column) * 3 + c;
        data[i] = data[i]! * (1 - puddle * 0.6) + above[(y * width + x) * 3 + c]! * puddle * 1.25;
      }
    }
  }
}

const HUNG = new Set(['clock', 'mask', 'mirror', 'pocketwatch', 'shield', 'roundshield']);
const GLOWING = new Set(['lantern', 'candle', 'jellyfish', 'star']);

const TALL = new Set(['sunflower', 'pumpkin']);

/** `low` makes the plants smaller if people stand among them. */
export function paintPlantField(canvas: LightCanvas, thing: DrawnThing, lit: Lighting, seed: number, low = 1) {
  const part = TALL.has(thing.name) ? 1 : low;
  const random = dice(seed + 17);
  const box = measureThing(thing);
  const h = canvas.depth;
  const flat = Math.max(1, box.width / box.height / 1.5);
  const apart = flat > 1 ? 2 : 0.8;
  const last = Math.round(9 / part);
  const rows = Array.from({ length: last + 1 }, (_, row) => {
    const near = (row / last) ** 1.5;
    const size = part * (0.028 + near * 0.15);
    const count = Math.ceil(1.1 / (size * apart));
    return Array.from({ length: count }, (_, i) => {
      const x = ((i + (row % 2 ? 0.5 : 0) + (random() - 0.5) * 0.3) * 1.1) / count - 0.03;
      const y = h * (0.665 + near * 0.36) + (random() - 0.5) * size * 0.2;
      const scale = (size * 1000) / box.height / flat;
      return `<use href="#crop" transform="translate(${x * 1000} ${y * 1000}) scale(${scale}) translate(${-box.x - box.width / 2} ${-box.y - box.height})"/>`;
    }).join('');
  });
  const drawing = `<defs><g id="crop">${drawThing(thing)}</g></defs>${rows.join('')}`;
  paintLitDrawing(canvas, drawing, { x: 0.5, y: h * 0.8, size: 1, edge: 0.05 }, { ...lit, open: 1, rim: 0.1 });
}

export function paintSwarm(canvas: LightCanvas, thing: DrawnThing, lit: Lighting, seed: number) {
  const random = dice(seed + 11);
  const box = measureThing(thing);
  if (HUNG.has(thing.name)) {
    const hung = Array.from({ length: 18 }, (_, i) => {
      const [x, y] = [
        215 + (i % 6) * 114 + random() * 16,
        canvas.depth * (200 + Math.floor(i / 6) * 125 + random() * 20),
      ];
      const scale = (66 + random() * 30) / Math.max(box.width, box.height);
      return `<g transform="translate(${x} ${y}) rotate(${i * 30}) scale(${scale})">${drawThing(thing)}</g>`;
    });
    paintLitDrawing(canvas, hung.join(''), { x: 0.5, y: canvas.depth * 0.3, size: 1, edge: 0.05 }, { ...lit, open: 1 });
    return;
  }
  const spots = Array.from({ length: 64 }, () => ({
    x: random(),
    y: random() ** 0.8 * canvas.depth * 0.66,
    far: random(),
  }))
    .map(one => ({ ...one, size: 0.014 + (1 - one.far) ** 3 * 0.075 }))
    .sort((a, b) => a.size - b.size);
  const drawing = spots
    .map(({ x, y, size }) => {
      const scale = (size * 1000) / Math.max(box.width, box.height);
      return `<g transform="translate(${x * 1000} ${y * 1000}) scale(${scale})">${drawThing(thing)}</g>`;
    })
    .join('');
  const isGlowing = GLOWING.has(thing.name);
  if (isGlowing) for (const { x, y, size } of spots) drawDot(canvas, x, y, size * 0.9, toLinearColour('#FFB050'), 0.9);
  paintLitDrawing(
    canvas,
    drawing,
    { x: 0.5, y: canvas.depth * 0.3, size: 1, edge: 0.05 },
    { ...lit, key: isGlowing ? '#FFE0A0' : lit.key, open: 1 },
  );
}
