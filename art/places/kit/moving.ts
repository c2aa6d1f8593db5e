import { shifted } from '../../covers/posters/moved';
import type { Shift } from '../../heads/moving';

/** How pieces of a place move. */

/** Farther outside of the picture whoever draws with clips or opacity there fails. */
const near = (way: number | undefined, most: number) => way && Math.max(-most, Math.min(most, way));

/** A piece that is moved around a spot: an arm around its shoulder. */
export const about = (x: number, y: number, shift: Shift, ...drawing: string[]) =>
  shifted(drawing.join(''), { ...shift, x: near(shift.x, 1150), y: near(shift.y, 2000) }, [x, y]) ?? '';

export { arc, stage as span } from '../../lib/acting';

/** What hangs on hinges at `x`: a door, a gate, a lid. Open, one sees hardly more than its edge. */
export const swung = (x: number, y: number, far: number, drawing: string, most = 0.8) =>
  far > 0
    ? `<g transform="translate(${x} ${y}) skewY(${far * 9}) scale(${1 - most * far} ${1 + 0.04 * far}) translate(${-x} ${-y})">${drawing}</g>`
    : drawing;

/** What people say of a clock whose hands turn. */
export const CLOCK = 'spin turn run rac whirl go tick mov pass fly flies advanc jump';
