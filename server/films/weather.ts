import { dice } from '../../assets/src/world/light';
import type { Air } from './moves';

interface Look {
  count: number;
  colour: readonly [number, number, number];
  /** Of the frame's height. */
  size: number;
  /** Seconds from the upper edge to the lower one; below zero it rises. */
  fall: number;
  sway: number;
  shine: number;
  /** How much longer than wide. */
  streak?: number;
  twinkles?: boolean;
}

const LOOKS: Record<Air, Look> = {
  snow: { count: 260, colour: [255, 255, 255], size: 0.0085, fall: 5, sway: 0.03, shine: 0.9 },
  rain: { count: 240, colour: [205, 222, 245], size: 0.0016, fall: 0.7, sway: 0, shine: 0.5, streak: 24 },
  embers: { count: 80, colour: [255, 150, 60], size: 0.004, fall: -4, sway: 0.05, shine: 0.95, twinkles: true },
  petals: { count: 60, colour: [255, 190, 212], size: 0.009, fall: 6, sway: 0.09, shine: 0.9, streak: 0.6 },
  leaves: { count: 45, colour: [224, 116, 46], size: 0.011, fall: 5, sway: 0.11, shine: 0.92, streak: 0.6 },
  bubbles: { count: 60, colour: [210, 240, 255], size: 0.007, fall: -5, sway: 0.03, shine: 0.45 },
  fireflies: { count: 50, colour: [240, 255, 160], size: 0.0065, fall: -14, sway: 0.08, shine: 1, twinkles: true },
  mist: { count: 16, colour: [214, 220, 232], size: 0.22, fall: 40, sway: 0.3, shine: 0.13, streak: 0.4 },
  dust: { count: 80, colour: [255, 236, 196], size: 0.003, fall: 16, sway: 0.06, shine: 0.6, twinkles: true },
};

const wrapped = (value: number) => value - Math.floor(value);

/**
 * What falls, rises or hangs in the air. `part` is how much of the film has passed: at its end everything is where it was
 * at the beginning. `seen` lets it come and go.
 */
export function inTheAir(kind: Air | undefined, seed: number) {
  if (!kind) return undefined;
  const look = LOOKS[kind];
  const random = dice(seed + 77);
  const specks = Array.from({ length: look.count }, () => ({
    x: random(),
    y: random(),
    near: 0.5 + random(),
    phase: random() * 2 * Math.PI,
  }));
  const { colour, size, fall, sway, shine, streak = 1, twinkles } = look;
  return (frame: Buffer, width: number, height: number, part: number, total: number, seen: number) => {
    if (seen <= 0) return;
    for (const { x, y, near, phase } of specks) {
      // Whole rounds only, and the near ones are faster.
      const rounds = Math.sign(fall) * Math.max(kind === 'mist' ? 0 : 1, Math.round((total / Math.abs(fall)) * near));
      const turn = phase + part * 2 * Math.PI * Math.max(1, Math.round(total / 4));
      const radius = size * near * height;
      const long = radius * streak;
      const px = wrapped(x + sway * Math.sin(turn)) * (width + 2 * radius) - radius;
      const py = wrapped(y + rounds * part) * (height + 2 * long) - long;
      const strength = shine * seen * (twinkles ? 0.55 + 0.45 * Math.sin(turn * 2 + phase) : 1);
      const reach = kind === 'mist' ? 1.6 : 1.4;
      const [top, bottom] = [Math.max(0, Math.ceil(py - long * reach)), Math.min(height - 1, py + long * reach)];
      const [left, right] = [Math.max(0, Math.ceil(px - radius * reach)), Math.min(width - 1, px + radius * reach)];
      for (let row = top; row <= bottom; row++) {
        const dy = (row - py) / long;
        for (let column = left; column <= right; column++) {
          const dx = (column - px) / Math.max(0.7, radius);
          const share = strength * Math.exp(-2.2 * (dx * dx + dy * dy));
          const i = (row * width + column) * 3;
          for (let c = 0; c < 3; c++) frame[i + c] = frame[i + c]! + (colour[c]! - frame[i + c]!) * share;
        }
      }
    }
  };
}
