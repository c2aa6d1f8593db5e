/*
 * Builds a flame from three nested cones between the mouth and the aim, with sparks along it.
 * `part` shortens the whole vector, so the flame grows out of the mouth instead of fading in.
 */
import { disc, fill, many, type Point } from '../../kit';

/** Fire out of a mouth, that far; `size` is 1 for what is as large as a dragon that fills the stage. */
export function breath([x, y]: Point, [tx, ty]: Point, part: number, time: number, size = 1) {
  if (part <= 0) return '';
  const [dx, dy] = [(tx - x) * part, (ty - y) * part];
  // The fallback of 1 keeps the normal below finite when mouth and aim coincide.
  const long = Math.hypot(dx, dy) || 1;
  const [nx, ny] = [-dy / long, dx / long];
  const cone = (wide: number, colour: string, reach: number) =>
    fill(
      `M${x} ${y}Q${x + dx * 0.5 + nx * wide * 0.6} ${y + dy * 0.5 + ny * wide * 0.6} ${x + dx * reach + nx * wide} ${y + dy * reach + ny * wide}Q${x + dx * (reach + 0.12)} ${y + dy * (reach + 0.12) + 24 * size * Math.sin(time * 60)} ${x + dx * reach - nx * wide} ${y + dy * reach - ny * wide}Q${x + dx * 0.5 - nx * wide * 0.6} ${y + dy * 0.5 - ny * wide * 0.6} ${x} ${y}Z`,
      colour,
      { opacity: 0.92 },
    );
  // The widest and reddest cone comes first, so the shorter, brighter ones are painted over it and
  // form the hot core.
  return (
    cone(110 * size, '#D8481E', 1) +
    cone(70 * size, '#FF9A2E', 0.94) +
    cone(34 * size, '#FFE88A', 0.84) +
    many(18, 3, ({ between }, i) => {
      const own = (between(0, 1) + time * 3) % 1;
      return disc(
        x + dx * own * 1.1 + nx * between(-90, 90) * own * size,
        y + dy * own * 1.1 + ny * between(-90, 90) * own * size - 40 * own * size,
        8 * size,
        i % 2 ? '#FFE88A' : '#FF9A2E',
        undefined,
        { opacity: 1 - own },
      );
    })
  );
}
