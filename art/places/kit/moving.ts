import { shifted } from '../../covers/posters/moved';
import type { Shift } from '../../heads/moving';

/** Limits a movement, because the renderer fails on clips and opacity far outside the picture. */
const near = (way: number | undefined, most: number) => way && Math.max(-most, Math.min(most, way));

export const about = (x: number, y: number, shift: Shift, ...drawing: string[]) =>
  shifted(drawing.join(''), { ...shift, x: near(shift.x, 1150), y: near(shift.y, 2000) }, [x, y]) ?? '';

export { arc, stage as span } from '../../lib/acting';

export const swung = (x: number, y: number, far: number, drawing: string, most = 0.8) =>
  far > 0
    ? `<g transform="translate(${x} ${y}) skewY(${far * 9}) scale(${1 - most * far} ${1 + 0.04 * far}) translate(${-x} ${-y})">${drawing}</g>`
    : drawing;

export const CLOCK = 'spin turn run rac whirl go tick mov pass fly flies advanc jump';
