import { seen } from '../../kit';
import type { Scene, Shown } from '../stage';

/** Pictures that are drawn whole, sky and land included: 0, 0 is the middle, and the shorter side is at least 900 long. */
export interface Canvas {
  wide: number;
  high: number;
  isTall: boolean;
}

/** From the middle to the edges, as a take of that shape is filmed. */
export function canvasOf({ side, top }: Pick<Scene, 'side' | 'top'>): Canvas {
  const high = top / 1.8;
  return high > side ? { wide: side, high, isTall: true } : { wide: side, high: top / 1.62, isTall: false };
}

/** The camera comes nearer by so much. */
export const whole = (
  drawing: string,
  time: number,
  push = 0.06,
  glow?: string,
  at: readonly [number, number] = [0, 0],
): Shown => {
  const zoom = 1 + push * time;
  return {
    drawing: seen(drawing, zoom, at[0] * (1 - 1 / zoom), at[1] * (1 - 1 / zoom)),
    glow: glow && seen(glow, zoom, at[0] * (1 - 1 / zoom), at[1] * (1 - 1 / zoom)),
    view: { x: 0, y: 0, zoom: 1, isExact: true },
    isWhole: true,
    isAlone: true,
  };
};

/** Where the middle of the picture is, for whoever stands on the ground. */
export const middleFor = (top: number, zoom = 1) => (top > 1000 ? -600 : -262) / zoom;
