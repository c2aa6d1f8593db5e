/** Where the joints of somebody are, and how what lies between them is drawn. */

export interface Spot {
  x: number;
  y: number;
}

/**
 * From the joint next to the body and from the next one, in degrees from straight down, to the right; and how long both are
 * seen where they come towards us.
 */
export type Bend = readonly [number, number, number?, number?];

export const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const from = ({ x, y }: Spot, turn: number, long: number): Spot => ({
  x: x + long * Math.sin(radians(turn)),
  y: y + long * Math.cos(radians(turn)),
});

export const around = ({ x, y }: Spot, turn: number): Spot => {
  const a = radians(turn);
  return { x: x * Math.cos(a) - y * Math.sin(a), y: x * Math.sin(a) + y * Math.cos(a) };
};

export const between = (a: Spot, b: Spot, part: number): Spot => ({
  x: a.x + (b.x - a.x) * part,
  y: a.y + (b.y - a.y) * part,
});

/** A limb that is thinner at its end. */
export function taper(a: Spot, b: Spot, ra: number, rb: number) {
  const far = Math.hypot(b.x - a.x, b.y - a.y) || 1;
  const [nx, ny] = [(a.y - b.y) / far, (b.x - a.x) / far];
  const at = (one: Spot, r: number) => `${(one.x + nx * r).toFixed(1)} ${(one.y + ny * r).toFixed(1)}`;
  return `M${at(a, ra)}L${at(b, rb)}A${rb} ${rb} 0 0 0 ${at(b, -rb)}L${at(a, -ra)}A${ra} ${ra} 0 0 0 ${at(a, ra)}Z`;
}
