/*
 * Paints fire, a bubble, shooting stars, a flying ball, a spell and smoke on a layer, out of many
 * soft dots from glow and puff. No dot is kept between calls: its place is worked out from its
 * index and from time or part. Where a stream runs on, the fraction of a growing number is the age
 * of a dot, which sets out anew whenever that number passes a whole one. Later dots go over
 * earlier ones, so the loops that care about depth run from back to front.
 */
import { glow, scattered } from '../effects';
import type { Layer } from '../lens';
import { puff } from '../puffs';

/** How flames and magic are drawn, dot by dot. */

/** A stream of fire from one place to another. */
export function jet(
  layer: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number },
  large: number,
  power: number,
  time: number,
) {
  glow(
    layer,
    (from.x + to.x) / 2,
    (from.y + to.y) / 2,
    Math.hypot(to.x - from.x, to.y - from.y) * 0.7,
    [255, 120, 40],
    0.3 * power,
  );
  for (let i = 0; i < 100; i++) {
    // The whole part of turn counts the rounds and changes the sideways seed, the fraction is the
    // way gone. With i = 50 and time = 1, turn is 2.2: the third round, a fifth of the way at full
    // power. Since power scales age, a weak jet also ends short of its goal.
    const turn = i / 100 + time * 1.7;
    const age = (turn % 1) * power;
    const off = (scattered(i + Math.floor(turn) * 7) - 0.5) * large * 0.75 * age;
    const heat = 1 - age;
    glow(
      layer,
      from.x + (to.x - from.x) * age + off * 0.3,
      from.y + (to.y - from.y) * age + off,
      large * (0.07 + 0.2 * age),
      [255, 100 + 140 * heat, 60 * heat],
      0.75 * (1 - age * 0.5),
    );
  }
}

/** A bubble of soap. */
export function ring(layer: Layer, x: number, y: number, radius: number, strength: number) {
  glow(layer, x, y, radius * 1.1, [190, 225, 255], 0.25 * strength);
  for (let i = 0; i < 26; i++) {
    const turn = (i / 26) * 2 * Math.PI;
    const colour = [210 + 45 * Math.sin(turn), 220 + 35 * Math.cos(turn * 2), 255];
    glow(layer, x + Math.cos(turn) * radius, y + Math.sin(turn) * radius, radius * 0.2 + 0.6, colour, 0.6 * strength);
  }
  glow(layer, x - radius * 0.35, y - radius * 0.4, radius * 0.3, [255, 255, 255], 0.9 * strength);
}

/** Shooting stars, one after the other. */
export function streaks(layer: Layer, time: number) {
  const { width, height } = layer;
  for (let i = 0; i < 3; i++) {
    const turn = time * 0.8 + i / 3;
    // Divided by 0.5, age passes 1 halfway through a round, and the star rests for the other half.
    // At turn 2.2 age is 0.4, at 2.7 it is 1.4 and nothing is drawn.
    const age = (turn % 1) / 0.5;
    if (age > 1) continue;
    // Changes with the round, so that a star gets a new starting place while it is unseen and
    // keeps it throughout its flight.
    const own = i * 13 + Math.floor(turn) * 7.3;
    const [fromX, fromY] = [width * (0.15 + 0.75 * scattered(own)), height * (0.04 + 0.16 * scattered(own * 1.9))];
    for (let k = 0; k < 26; k++) {
      // The tail is the same path a little earlier. Without the floor at 0 it would reach back
      // behind the starting place.
      const at = Math.max(0, age - k * 0.014);
      const [x, y] = [fromX - width * 0.24 * at, fromY + height * 0.2 * at];
      glow(layer, x, y, height * 0.012 * (1 - k / 30), [235, 242, 255], (1 - k / 26) * Math.sin(Math.PI * age));
    }
  }
}

/** It flies there with a tail, and bursts. */
export function ball(
  layer: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number },
  large: number,
  part: number,
  hue: readonly number[],
) {
  // Flight takes the first 0.7 of part and the burst the rest: at part 0.35 the ball is halfway,
  // at 0.85 the burst is half spent.
  const flight = Math.min(1, part / 0.7);
  if (part > 0.7) {
    const burst = (part - 0.7) / 0.3;
    glow(layer, to.x, to.y, large * (1 + 2.4 * burst), hue, 0.9 * (1 - burst));
    glow(layer, to.x, to.y, large * (0.6 + burst), [255, 246, 210], 1 - burst);
    return;
  }
  // From the end of the tail to the head, so the head lies on top. Dots that have not set out yet
  // are left out.
  for (let i = 24; i >= 0; i--) {
    const at = flight - i * 0.012;
    if (at < 0) continue;
    // Grows with i, so the head flies straight and the tail flutters. The seed changes 40 times
    // over the whole part, not with every small step.
    const wobble = (scattered(i + Math.floor(part * 40)) - 0.5) * large * 0.02 * i;
    const [x, y] = [from.x + (to.x - from.x) * at, from.y + (to.y - from.y) * at + wobble];
    glow(layer, x, y, large * (1 - i / 32), hue, 0.5 * (1 - i / 26));
  }
  const [x, y] = [from.x + (to.x - from.x) * flight, from.y + (to.y - from.y) * flight];
  glow(layer, x, y, large * 0.62, [255, 244, 200], 1);
}

/**
 * Draws a wavy line that grows towards the goal with part, and around its end a glow with dots
 * circling outwards. Without a goal there is no line, and the glow and dots surround from instead.
 */
export function magic(
  layer: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number } | undefined,
  large: number,
  part: number,
  time: number,
) {
  const end = to ?? from;
  if (to)
    for (let i = 0; i <= 50; i++) {
      const at = (i / 50) * part;
      glow(
        layer,
        from.x + (end.x - from.x) * at,
        from.y + (end.y - from.y) * at + Math.sin(at * 12 - time * 14) * large * 0.05,
        large * 0.1,
        [190, 150, 255],
        0.5,
      );
    }
  glow(layer, end.x, end.y, large * 0.9 * part, [170, 130, 255], 0.45 * part);
  for (let i = 0; i < 46; i++) {
    const age = (i / 46 + time * 0.7) % 1;
    // The 3 * age bends the way out: a dot turns by almost half a circle until it fades at the
    // rim.
    const turn = scattered(i) * 2 * Math.PI + age * 3;
    glow(
      layer,
      end.x + Math.cos(turn) * large * age,
      end.y + Math.sin(turn) * large * age,
      large * 0.045,
      [255, 236, 160],
      0.95 * part * (1 - age),
    );
  }
}

/** Behind engines, out of chimneys and what has been hit; the wind takes it aside by `drift` of its height. */
export function smoke(
  layer: Layer,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  name: string,
  power: number,
  time: number,
  { hue, drift = 0 }: { hue?: readonly number[]; drift?: number } = {},
) {
  // The whole name must match. Rockets blow downwards from their foot and get a flame; for others
  // the smoke rises from 0.3 of the height below the top.
  const isRocket = /^(?:rocket|spaceship)$/.test(name);
  const [px, py] = [x + width / 2, isRocket ? y + height : y + height * 0.3];
  // Whoever goes fast has it lie behind them, white and long.
  const isPlume = Boolean(drift) && !isRocket;
  const count = isRocket ? 34 : isPlume ? 60 : 26;
  // The oldest lies behind the others.
  const ages = Array.from({ length: count }, (_, i) => ({
    i,
    age: (i / count + time * (isRocket ? 1.1 : isPlume ? 0.42 : 0.5)) % 1,
  }));
  // Age, not i, decides the order, because the oldest puff has another index at every moment. The
  // i goes along since the seeds depend on it, so a puff keeps its shade and side.
  for (const { i, age } of ages.toSorted((a, b) => b.age - a.age)) {
    const grey = (isPlume ? 212 : isRocket ? 196 : 126) + 40 * scattered(i * 2.3);
    const side = (scattered(i * 5.3) - 0.5) * width * (0.3 + 1.2 * age) + drift * height * age;
    // A plume rises by the root of its age, quickly at first and then flatter: 0.18 of the height
    // at age 0.25, 0.36 at 1. Its strength grows until age 1/6 and falls to 0 at 1, so puffs
    // neither pop up nor vanish suddenly.
    puff(
      layer,
      px + side,
      isRocket ? py + height * (0.12 + 0.9 * age) : py - height * (isPlume ? 0.36 * age ** 0.5 : 0.7 * age),
      width * (isPlume ? 0.24 + 0.62 * age : 0.1 + 0.3 * age),
      hue ? hue.map(one => one * (0.75 + 0.25 * scattered(i * 2.3))) : [grey, grey, grey],
      (hue ? 0.8 : 0.7) * power * Math.min(1, age * 6) * (1 - age),
    );
  }
  if (!isRocket) return;
  const flicker = 1 + 0.12 * Math.sin(time * 37);
  glow(layer, px, py + height * 0.08, width * 0.62, [255, 150, 50], 0.6 * power);
  // Divided by 11 so that the twelfth dot reaches the tip, where the flame is down to a fifth of
  // its width.
  for (let i = 0; i < 12; i++) {
    const at = i / 11;
    const colour = [255, 244 - 130 * at, 190 - 150 * at];
    glow(layer, px, py + height * 0.34 * at * flicker, width * 0.17 * (1 - 0.8 * at) * flicker, colour, 0.9 * power);
  }
}
