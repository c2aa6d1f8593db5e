/*
 * Paints one effect into the pixels of a frame, chosen by its kind. Places in the world become
 * pixels first; then a case either hands them to a painter of its own or builds the effect from
 * many small glows, each varied by its index. `part` tells how far the effect has come, while
 * motion that repeats runs on `time`. Nothing is kept between frames, so a frame follows from its
 * arguments and from what the layer already holds.
 */
import { table } from '../../kit/table';
import { shreds } from '../blasts';
import { glow, scattered } from '../effects';
import { flames } from '../fire';
import type { Layer } from '../lens';
import { explosion } from '../puffs';
import { darkening } from './blackout';
import { breakers, foam } from './breakers';
import { glints, slide } from './landslips';
import { lightning } from './lightning';
import { mirrorball } from './mirrorball';
import { ray } from './rays';
import { ball, jet, magic, ring, streaks } from './sparks';
import { pool, splash } from './spray';
import { tide } from './tide';
import { wave } from './wave';
import type { Effect } from './world';

/** What flies, flashes and splashes around those who do something. */

/** What slides down a slope, by its colour. */
const SLIPS = table<Readonly<Record<string, readonly number[]>>>({
  snow: [240, 245, 254],
  mud: [134, 98, 66],
  rocks: [150, 140, 134],
  lava: [250, 96, 26],
});

interface Scale {
  /** Pixels that a grown person is tall. */
  unit: number;
  /**
   * These two carry the camera: effects give places in the world and never work out the view
   * themselves.
   */
  acrossAt: (x: number) => number;
  downAt: (y: number, z?: number) => number;
  time: number;
}

/**
 * It changes the layer in place, over what is there, so the order of calls decides what covers
 * what.
 */
export function drawEffect(
  layer: Layer,
  { kind, x: wx, y: wy, z, to, size, part, hue, matter = '' }: Effect,
  { unit, acrossAt, downAt, time }: Scale,
) {
  const [x, y] = [acrossAt(wx), downAt(wy, z)];
  // A goal without a depth of its own takes that of the start. Kinds that need a goal draw nothing
  // when there is none.
  const goal = to && { x: acrossAt(to.x), y: downAt(to.y, to.z ?? z) };
  const large = unit * size;
  // This also holds back those that run on `time` alone, such as the notes, until their part has
  // begun.
  if (part <= 0) return;
  switch (kind) {
    case 'splash':
      return splash(layer, { x, y }, large, part);
    case 'blast':
      // The box has the place in its middle. The last argument starts at 0.36 and not at nought:
      // half way it is 0.68.
      return explosion(
        layer,
        { x: x - large / 2, y: y - large / 2, width: large, height: large },
        unit * 1.5 * size,
        0.36 + 0.64 * part,
      );
    case 'shreds': {
      const size = large * 0.5;
      return shreds(layer, { x: x - size / 2, y: y - size / 2, width: size, height: size }, 0.4 + 0.6 * part);
    }
    // The sine lets the dust come and go, strongest half way. The cap at 1 keeps its strength from
    // turning negative if `part` runs over.
    case 'dust':
      for (let i = 0; i < 40; i++) {
        const side = scattered(i) * 2 - 1;
        const grey = 170 + 40 * scattered(i * 6.1);
        glow(
          layer,
          x + side * large * (0.5 + part),
          y - scattered(i * 3.3) * large * 0.4 * part,
          unit * (0.05 + 0.08 * scattered(i * 8.3)),
          [grey, grey - 8, grey - 22],
          0.4 * Math.sin(Math.min(1, part) * Math.PI),
        );
      }
      return;
    // Rows count downwards, so the square of `part` makes the bits sink, slowly at first: a
    // quarter of `large` at half time.
    case 'puff':
      for (let i = 0; i < 30; i++) {
        const turn = scattered(i) * 2 * Math.PI;
        const far = large * (0.15 + part * (0.4 + 0.8 * scattered(i * 3.1)));
        glow(
          layer,
          x + Math.cos(turn) * far,
          y + Math.sin(turn) * far + large * part * part,
          unit * (0.012 + 0.03 * scattered(i * 5.7)),
          [250, 252, 255],
          1 - part,
        );
      }
      return;
    case 'cloud':
      for (let i = 0; i < 46; i++) {
        const turn = scattered(i) * 2 * Math.PI;
        // The root makes it burst out and then slow down: at a quarter of the time it is half as
        // wide as it gets.
        const far = large * Math.sqrt(part) * (0.1 + 0.8 * scattered(i * 3.1));
        const radius = unit * (0.14 + 0.2 * scattered(i * 5.7)) * (0.5 + part);
        glow(
          layer,
          x + Math.cos(turn) * far,
          y + Math.sin(turn) * far * 0.8 - large * 0.5 * part,
          radius,
          hue ?? [200, 200, 200],
          0.5,
        );
      }
      return;
    case 'shade': {
      // From one side, with the back of something huge as its edge.
      const { width, height, data } = layer;
      // The edge starts outside the picture on the left and is at 1.2 widths once `part` is about
      // 0.77; after that the shade stands still.
      const end = width * 1.35 * Math.min(1, part * 1.3) - width * 0.15;
      for (let row = 0, at = 0; row < height; row++) {
        const down = row / height;
        // The top row lags by 0.28 of the width and the bottom row by nothing, which bends the
        // edge; the sine adds the bumps of a back.
        const edge = end - width * 0.28 * (1 - down) ** 2 + width * 0.025 * Math.sin(down * 9);
        for (let column = 0; column < width; column++, at += 3) {
          // The shade grows over a twentieth of the width, so the edge is soft. Blue loses less
          // than red and green, and pixels not yet reached are left alone.
          const share = 0.66 * Math.min(1, Math.max(0, (edge - column) / (width * 0.05)));
          for (let c = 0; share && c < 3; c++) data[at + c] = data[at + c]! * (1 - share * (c === 2 ? 0.8 : 1));
        }
      }
      return;
    }
    case 'mirrorball':
      return mirrorball(layer, time);
    // At the end red and green keep about a third and blue keeps half, so the dark looks blue.
    case 'dark':
      for (let i = 0; i < layer.data.length; i++)
        layer.data[i] = layer.data[i]! * (1 - (i % 3 === 2 ? 0.5 : 0.66) * part);
      return;
    case 'darkening':
      return darkening(layer, part);
    case 'bolt':
      return lightning(layer, x, y, part, size > 0);
    case 'fire':
      // With a goal the jet follows `part`. Without one it points straight up and the sine makes
      // it grow and die down again.
      return goal
        ? jet(layer, { x, y }, goal, large, part, time)
        : jet(layer, { x, y }, { x, y: y - large }, large, Math.sin(part * Math.PI), time);
    case 'magic':
      return magic(layer, { x, y }, goal, large, part, time);
    case 'shot': {
      if (!goal) return;
      // A shot without size has nothing that flies, only a flash that flickers: `part` 0.1 gives
      // step 0 and is lit, 0.2 gives step 1 and is not.
      if (!size) {
        if (Math.floor(part * 6) % 2 === 0) {
          glow(layer, x, y, unit * 0.16, [255, 190, 80], 0.9);
          glow(layer, x, y, unit * 0.06, [255, 255, 230], 1);
        }
        return;
      }
      // A straight line lifted in the middle: half way it is an eighth of a unit higher, and at
      // both ends the lift is nought.
      const flownTo = (at: number) =>
        [x + (goal.x - x) * at, y + (goal.y - y) * at - unit * 0.5 * at * (1 - at)] as const;
      for (let i = 0; i < 20; i++) {
        // Each dot is a little behind the one before: three pale ones make the tip, the rest a
        // brown shaft. Dots at nought or less have not left yet.
        const at = Math.min(1, part - i * 0.008);
        if (at > 0)
          glow(layer, ...flownTo(at), unit * (i < 3 ? 0.034 : 0.018), i < 3 ? [230, 236, 244] : [80, 50, 30], 1);
      }
      // A trail of fire in the given colour. Strength falls from 0.8 to 0.25 over these twelve
      // glows and would reach nought at `i` 16, so a longer trail needs smaller steps.
      if (hue)
        for (let i = 0; i < 12; i++) {
          const [fx, fy] = flownTo(Math.max(0, part - i * 0.012));
          glow(layer, fx, fy - unit * 0.02 * i * scattered(i + part), unit * (0.12 - 0.007 * i), hue, 0.8 - i * 0.05);
        }
      return;
    }
    case 'clash':
      glow(layer, x, y, unit * 0.2, [255, 236, 170], 0.8);
      for (let i = 0; i < 14; i++) {
        // Rounding the time keeps the sparks in place for a twelfth of its unit before they jump;
        // without it they would change in every frame.
        const turn = scattered(i + Math.floor(time * 12)) * 2 * Math.PI;
        glow(layer, x + Math.cos(turn) * unit * 0.2, y + Math.sin(turn) * unit * 0.2, unit * 0.02, [255, 250, 220], 1);
      }
      return;
    case 'hearts':
      for (let i = 0; i < 4; i++) {
        // The four are a quarter of a round apart. With `part` 0.5 the last has 0.7 + 0.75, which
        // wraps to 0.45.
        const age = (part * 1.4 + i * 0.25) % 1;
        const [px, py, r] = [x + (scattered(i * 3) - 0.5) * unit * 0.5, y - unit * 0.5 * age, unit * 0.035];
        // Two glows side by side and a smaller one below them make up a heart.
        for (const side of [-1, 1]) glow(layer, px + side * r * 0.6, py, r, [232, 64, 94], 1 - age);
        glow(layer, px, py + r * 0.9, r * 0.8, [232, 64, 94], 1 - age);
      }
      return;
    case 'notes':
      for (let i = 0; i < 4; i++) {
        const age = (time * 0.5 + i * 0.25) % 1;
        const [px, py, r] = [
          x + unit * (0.2 * age + 0.06 * Math.sin(age * 9 + i)),
          y - unit * 0.55 * age,
          unit * 0.028,
        ];
        const ink = [40, 30, 60];
        glow(layer, px, py, r * 1.3, ink, 1 - age);
        // Six dots upwards from the right side of the head make the stem.
        for (let k = 1; k < 7; k++) glow(layer, px + r * 0.9, py - k * r * 0.55, r * 0.4, ink, 1 - age);
      }
      return;
    case 'snores':
      // Three letters, each larger than the one before it.
      for (let i = 0; i < 3; i++) {
        const age = (time * 0.4 + i / 3) % 1;
        const [px, py, wide] = [x + unit * 0.16 * age, y - unit * 0.34 * age, unit * (0.02 + 0.035 * age)];
        for (let k = 0; k <= 8; k++) {
          const along = (k / 8) * 2 - 1;
          // The strokes of a Z: top, slant from upper right to lower left, and bottom, with nine
          // dots on each.
          const dots = [
            [along, -1],
            [-along, along],
            [along, 1],
          ] as const;
          for (const [dx, dy] of dots)
            glow(layer, px + dx * wide, py + dy * wide, wide * 0.3, [70, 80, 150], part * (1 - age));
        }
      }
      return;
    case 'eyes':
      for (const side of [-1, 1]) {
        glow(layer, x + side * large * 0.13, y, large * 0.22, hue ?? [255, 40, 30], 0.7 * part);
        // Those that only look out of the dark are bright, with a dark middle.
        const middle = hue && Math.min(...hue) > 200 ? [30, 24, 40] : [255, 240, 230];
        // The middle has to come after the glow, which is about three times as wide and would
        // cover it.
        glow(layer, x + side * large * 0.13, y, large * 0.07, middle, part);
      }
      return;
    case 'flames':
      // The box stands on the place, with its lower edge at `y`, so the fire burns upwards from
      // there.
      return flames(layer, { x: x - large / 2, y: y - large * 0.8, width: large, height: large * 0.8 }, part, time);
    case 'wave':
      return wave(layer, x, y, large, part);
    case 'drops':
      for (let i = 0; i < 70; i++) {
        // A fixed quarter keeps the drops from moving in step, and the rest goes round with the
        // time.
        const age = scattered(i * 1.7) * 0.25 + ((i / 70 + time * 1.6) % 1) * 0.75;
        // At the start only young drops show, so the water has to travel: `part` 0.2 lets ages up
        // to 0.5 through, and from 0.4 on all can pass.
        if (!goal || age > part * 2.5) continue;
        const off = (scattered(i * 3.3) - 0.5) * large * (0.15 + 0.8 * age * age);
        // Across they move evenly and get there early, but down they go by the square of their
        // age, which bends the stream as in a fall.
        const [px, py] = [x + (goal.x - x) * Math.min(1, age * 1.3) + off, y + (goal.y - y) * age * age];
        glow(layer, px, py, unit * (0.012 + 0.018 * scattered(i * 5.9)), hue ?? [150, 200, 240], 0.95);
      }
      return;
    case 'papers':
    case 'petals':
      for (let i = 0; i < 14; i++) {
        // They start one after another and take 0.3 each: number 7 leaves at 0.4 and is down at
        // 0.7. The cap at 1 then holds it still, since sway and turn depend on age too.
        const age = Math.min(1, Math.max(0, (part - (i / 14) * 0.8) / 0.3));
        if (!goal || age <= 0) continue;
        const sway = Math.sin(age * 9 + i) * 0.12 * (1 - age);
        const px = x + unit * ((scattered(i * 3.7) - 0.5) * (size + 1.1 * age * size) + sway);
        const py = y + (goal.y - y + 0.03 * unit * scattered(i * 5.1)) * age ** 1.4;
        if (kind === 'papers') sheet(layer, px, py, unit * 0.05, age * 5 + i);
        else petal(layer, px, py, unit * 0.021, 0.5 + 0.5 * Math.abs(Math.cos(age * 7 + i)), hue ?? [226, 60, 96]);
      }
      return;
    case 'whiff':
      for (let i = 0; i < 16; i++) {
        const age = (i / 16 + time * 0.45) % 1;
        const px = x + unit * (0.05 * Math.sin(age * 7 + i) + 0.1 * age);
        glow(layer, px, y - unit * 0.5 * age, unit * (0.02 + 0.07 * age), [220, 222, 230], 0.4 * part * (1 - age));
      }
      return;
    case 'bubbles':
      for (let i = 0; i < 18; i++) {
        const age = (i / 18 + time * 0.22) % 1;
        // A bubble swells to its full size in the first eighth of its age, so it doesn't pop up at
        // once.
        const radius = unit * (0.02 + 0.05 * scattered(i * 3.9)) * Math.min(1, age * 8);
        const px = x + size * unit * (1.7 * age + 0.1 * Math.sin(age * 8 + i));
        ring(layer, px, y - unit * (0.9 * age * age + 0.3 * (scattered(i * 7.7) - 0.4) * age), radius, 1 - age ** 4);
      }
      return;
    case 'ladle':
      for (let i = 0; goal && i <= 60; i++) {
        const at = i / 60;
        // The last five dots are thicker and make the bowl at the goal.
        const r = unit * (at > 0.93 ? 0.034 : 0.02);
        glow(layer, x + (goal.x - x) * at, y + (goal.y - y) * at, r, [96, 58, 30], 1);
      }
      return;
    case 'rope':
      for (let i = 0; goal && i <= 90 * part; i++) {
        const at = i / 90;
        // The sag is worked out over the whole way to the goal, so the piece already drawn doesn't
        // move while the rope grows.
        const sag = unit * 0.1 * size * at * (1 - at);
        const thick = unit * (matter === 'wire' ? 0.007 : 0.014);
        glow(layer, x + (goal.x - x) * at, y + (goal.y - y) * at + sag, thick, hue ?? [112, 84, 52], 1);
      }
      return;
    case 'breakers':
      return breakers(layer, acrossAt(0), y, unit, part, hue);
    case 'tide':
      // The level comes from `size` and not from the place of the effect.
      return tide(layer, downAt(0.62 * size), unit * size, part);
    case 'foam':
      return foam(layer, x, y, large, part);
    case 'embers':
      for (let i = 0; i < 34; i++) {
        const age = (i / 34 + time * (0.3 + 0.2 * scattered(i * 2.9))) % 1;
        const px = x + large * ((scattered(i * 3.7) - 0.5) * (0.6 + 0.7 * age) + 0.12 * Math.sin(age * 9 + i));
        const radius = unit * (0.008 + 0.012 * scattered(i * 5.1)) * (1.2 - 0.7 * age);
        // As they rise they lose green and turn from yellow to red, and they shrink and fade.
        glow(layer, px, y - 1.5 * large * age, radius, [255, 190 - 70 * age, 70], 1 - age ** 2);
      }
      return;
    case 'pool':
      return pool(layer, { x, y }, large);
    case 'ray':
      return goal && ray(layer, { x, y }, goal, part, hue);
    case 'slide':
      // Any matter without a colour in the table, even an empty one, gets that of snow, but `kind`
      // still passes on the word itself.
      return slide(
        layer,
        { unit, acrossAt, downAt },
        { from: wx, time, hue: SLIPS[matter] ?? SLIPS.snow!, kind: matter },
      );
    case 'glints':
      return glints(layer, part, time);
    case 'streaks':
      return streaks(layer, time);
    case 'ball':
      return goal && ball(layer, { x, y }, goal, large, part, hue ?? [255, 130, 40]);
  }
}

/** It turns as it falls. */
function sheet({ data, width, height }: Layer, x: number, y: number, size: number, turn: number) {
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // The width swings between 0.4 and 1 of the size at another pace than the turn, so the paper
  // seems to tip over.
  const [wide, high] = [size * (0.4 + 0.6 * Math.abs(Math.cos(turn * 1.7))), size * 1.3];
  // A corner is at most about 1.64 sizes from the middle, so 1.7 cuts nothing off.
  const reach = Math.ceil(size * 1.7);
  for (let py = Math.max(0, Math.floor(y - reach)); py <= Math.min(height - 1, y + reach); py++)
    for (let px = Math.max(0, Math.floor(x - reach)); px <= Math.min(width - 1, x + reach); px++) {
      // The pixel is turned back into the sheet's own directions, where 1 is the edge both ways.
      const across = Math.abs((px - x) * cos + (py - y) * sin) / wide;
      const along = Math.abs((py - y) * cos - (px - x) * sin) / high;
      if (across > 1 || along > 1) continue;
      const isEdge = across > 0.84 || along > 0.88;
      for (let c = 0, at = (py * width + px) * 3; c < 3; c++, at++) data[at] = isEdge ? 150 + 12 * c : 246 - 3 * c;
    }
}

/** It turns as it falls, so that it is narrow at times. */
function petal(
  { data, width, height }: Layer,
  x: number,
  y: number,
  radius: number,
  flat: number,
  hue: readonly number[],
) {
  // `flat` must stay above nought, as the height is a divisor below; the caller gives 0.5 to 1.
  const high = radius * flat;
  for (let py = Math.max(0, Math.ceil(y - high)); py <= Math.min(height - 1, y + high); py++)
    for (let px = Math.max(0, Math.ceil(x - radius)); px <= Math.min(width - 1, x + radius); px++) {
      const far = Math.hypot((px - x) / radius, (py - y) / high);
      // The rim fades over about one pixel of the narrow side: with radius 10 and `flat` 0.5, a
      // pixel at 0.9 is half covered.
      const cover = Math.min(1, Math.max(0, (1 - far) * radius * flat));
      for (let c = 0, at = (py * width + px) * 3; c < 3; c++, at++)
        data[at] = data[at]! + (hue[c]! * (0.8 + 0.3 * (1 - far)) - data[at]!) * cover;
    }
}
