import { arrow, beam, blow, dust, muzzle, type Place, shreds } from './blasts';
import type { Ready } from './cutouts';
import type { Act } from './deeds';
import { glow, scattered } from './effects';
import { flames } from './fire';
import { type Body, eased, headOf, within } from './grips';
import { jointsOf } from './joints';
import type { Layer } from './lens';
import type { Moment } from './moment';
import { explosion } from './puffs';

/** What happens to a thing so that it can be seen: it burns, shines, bursts, or splashes into the water. */

/** `part` is how much of this deed has passed. */
export function happen(
  layer: Layer,
  { deed, tool, by }: Act,
  place: Place,
  height: number,
  part: number,
  moment: Moment,
  isAflame = false,
) {
  const { time, isLoop, part: whole } = moment;
  switch (deed) {
    case 'burn':
      return flames(layer, place, eased(within(part, 0.05, 0.6)), time);
    case 'struck':
      bolt(layer, place, part);
      return flames(layer, place, eased(within(part, 0.42, 0.8)), time);
    case 'burst':
      if (/^(?:balloons?|bubbles?|ball)$/.test(by ?? '')) return shreds(layer, place, part);
      return explosion(layer, place, height, part);
    case 'glow':
      // What goes round shines all the time.
      return isLoop
        ? shine(layer, place, 0.85 + 0.1 * Math.sin(whole * 22 * Math.PI) * Math.sin(whole * 14 * Math.PI))
        : shine(layer, place, eased(within(part, 0.1, 0.5)) * (1 + 0.12 * Math.sin(time * 11) * Math.sin(time * 7)));
    case 'fire': {
      // It catches on to whatever stands there.
      const { width, height: high } = layer;
      const far = { x: width * 0.56, y: high * 0.6, width: width * 0.42, height: high * 0.24 };
      return flames(layer, far, eased(within(part, 0.45, 0.9)), time);
    }
    case 'burrow':
      return clods(layer, place, height, within(part, 0.15, 0.3), time);
    case 'shed':
      return shower(layer, place, Math.min(within(part, 0.12, 0.22), 1 - within(part, 0.78, 0.9)), time);
    case 'erupt':
      return fountain(layer, place, eased(within(part, 0.12, 0.35)), time);
    case 'conjure':
      return sparkles(layer, place, within(part, 0.2, 0.35), time);
    case 'breach':
      return spray(
        layer,
        place,
        height,
        Math.max(0, 1 - Math.abs(part - 0.24) / 0.16) + Math.max(0, 1 - Math.abs(part - 0.86) / 0.14),
      );
    case 'crash':
      return blow(layer, place, height, part);
    case 'shoot':
      return tool === 'gun' ? muzzle(layer, place, part) : arrow(layer, place, height, part, isAflame);
    case 'collapse':
      return dust(layer, place, height, part);
    case 'fight':
      return tool === 'magicwand' ? beam(layer, place, within(part, 0.12, 0.25), time) : undefined;
    case 'dive':
      return spray(layer, place, height, Math.max(0, 1 - Math.abs(part - 0.72) / 0.18));
  }
}

/** Lightning from the sky down into it, twice, and the flash that it makes. */
function bolt(layer: Layer, { x, y, width, height }: Place, part: number) {
  const strike = [0.3, 0.4].findIndex(at => part >= at && part < at + 0.075);
  if (strike < 0) return;
  const { data } = layer;
  for (let i = 0; i < data.length; i++) data[i] = data[i]! + (255 - data[i]!) * 0.24;
  const goal = { x: x + width / 2, y: y + height * 0.12 };
  const steps = 90;
  const sideAt = (at: number) => {
    const [knot, rest] = [Math.floor(at * 9), (at * 9) % 1];
    const bend = (one: number) => (one >= 9 ? 0 : scattered(one * 3.7 + strike + 1) - 0.5);
    return bend(knot) * (1 - rest) + bend(knot + 1) * rest;
  };
  for (let i = 0; i <= steps; i++) {
    const at = i / steps;
    const px = goal.x + sideAt(at) * layer.height * 0.26 + (1 - at) * layer.height * 0.08;
    glow(layer, px, goal.y * at, layer.height * 0.05, [150, 170, 255], 0.3);
    glow(layer, px, goal.y * at, layer.height * 0.014, [255, 255, 255], 1);
  }
  glow(layer, goal.x, goal.y, layer.height * 0.2, [255, 250, 220], 0.9);
}

/** Eyes that begin to shine. */
export function glare(layer: Layer, body: Body, height: number, part: number) {
  const power = eased(within(part, 0.3, 0.6));
  const { stature } = body;
  if (!stature) {
    // Of an animal the whole head shines, most of all where its eyes are.
    const head = headOf(body);
    const [px, py] = [layer.left + head.x * height, layer.top + head.y * height];
    for (const side of [-0.16, 0.16]) {
      const x = px + side * head.size * height;
      glow(layer, x, py - 0.04 * head.size * height, head.size * height * 0.2 * power, [255, 196, 60], 0.7 * power);
      glow(layer, x, py - 0.04 * head.size * height, head.size * height * 0.07 * power, [255, 252, 220], power);
    }
    return;
  }
  const { mouth } = jointsOf('stand', 0, stature.build);
  const size = stature.build === 'child' ? 0.4 : 0.35;
  for (const dx of [-0.123, 0.067]) {
    const px = layer.left + (stature.x + (mouth.x + dx * size) * stature.tall) * height;
    const py = layer.top + (stature.y + (mouth.y - 0.174 * size) * stature.tall) * height;
    glow(layer, px, py, stature.tall * height * 0.075 * power, [70, 190, 255], 0.8 * power);
    glow(layer, px, py, stature.tall * height * 0.022 * power, [235, 252, 255], power);
  }
}

/** Earth that flies out behind whoever digs. */
function clods(layer: Layer, { x, y, width, height }: Place, tall: number, power: number, time: number) {
  if (power <= 0) return;
  const [px, py] = [x + width * 0.78, y + height * 0.96];
  glow(layer, px, py, width * 0.2, [70, 46, 28], 0.95 * power);
  for (let i = 0; i < 60; i++) {
    const age = (i / 60 + time * 1.3) % 1;
    const far = width * (0.5 + 0.6 * scattered(i));
    const up = tall * (0.2 + 0.22 * scattered(i * 3.3)) * 4 * age * (1 - age);
    glow(layer, px - far * age, py - up, tall * (0.01 + 0.012 * scattered(i * 5.1)), [112, 74, 42], 0.95 * power);
  }
}

/** Drops in all directions. */
function shower(layer: Layer, { x, y, width, height }: Place, power: number, time: number) {
  if (power <= 0) return;
  for (let i = 0; i < 110; i++) {
    const age = (i / 110 + time * 1.6) % 1;
    const turn = scattered(i) * 2 * Math.PI;
    const far = Math.max(width, height) * (0.35 + 0.55 * age);
    const [px, py] = [
      x + width / 2 + Math.cos(turn) * far,
      y + height * 0.42 + Math.sin(turn) * far * 0.8 + height * 0.25 * age * age,
    ];
    glow(layer, px, py, height * (0.014 + 0.016 * scattered(i * 3.1)), [196, 230, 255], 0.95 * power * (1 - age * 0.6));
  }
}

/** Glowing lava out of the top, and smoke above it. */
function fountain(layer: Layer, { x, y, width, height }: Place, power: number, time: number) {
  if (power <= 0) return;
  const [cx, cy] = [x + width / 2, y + height * 0.12];
  for (let i = 0; i < 16; i++) {
    const age = (i / 16 + time * 0.25) % 1;
    const grey = 60 + 40 * scattered(i);
    const size = height * (0.1 + 0.22 * age);
    glow(
      layer,
      cx + width * 0.3 * age * (scattered(i * 3) - 0.2),
      cy - height * (0.1 + 0.6 * age),
      size,
      [grey, grey, grey + 6],
      0.5 * power * (1 - age),
    );
  }
  glow(layer, cx, cy, height * 0.7 * power, [255, 110, 40], 0.5 * power);
  for (let i = 0; i < 130; i++) {
    const turn = i / 130 + time * 0.8;
    const age = turn % 1;
    const side = scattered(i + Math.floor(turn) * 7.3) * 2 - 1;
    const up = height * (0.6 + 0.5 * scattered(i * 5.7)) * power;
    const [px, py] = [cx + side * width * 0.7 * age, cy - up * 4 * age * (1 - age) * 0.7 + height * 0.7 * age * age];
    glow(layer, px, py, height * 0.028, [255, 210 - 130 * age, 70 - 50 * age], 0.95);
  }
}

function shine(layer: Layer, { x, y, width, height }: Place, power: number) {
  const size = Math.max(width, height);
  glow(layer, x + width / 2, y + height * 0.35, size * 1.3 * power, [255, 196, 110], 0.5 * power);
  glow(layer, x + width / 2, y + height * 0.25, size * 0.5 * power, [255, 244, 200], 0.5 * power);
}

/** Before whoever casts a spell, on their right. */
function sparkles(layer: Layer, { x, y, width, height }: Place, power: number, time: number) {
  if (power <= 0) return;
  const [cx, cy] = [x + width * 1.02, y + height * 0.2];
  glow(layer, cx, cy, height * 0.3 * power, [170, 130, 255], 0.6 * power);
  glow(layer, cx, cy, height * 0.12 * power, [255, 236, 170], 0.9 * power);
  for (let i = 0; i < 50; i++) {
    const age = (i / 50 + time * 0.7) % 1;
    const turn = scattered(i) * 2 * Math.PI + age * 3;
    const far = height * 0.62 * age;
    glow(
      layer,
      cx + Math.cos(turn) * far + far * 0.6,
      cy + Math.sin(turn) * far * 0.7,
      height * 0.022,
      [255, 236, 160],
      0.95 * power * (1 - age),
    );
  }
}

/** Where something breaks through the water. */
function spray(layer: Layer, { x, width }: Place, tall: number, power: number) {
  if (power <= 0) return;
  const line = layer.top + tall * 0.82;
  for (let i = 0; i < 90; i++) {
    const [side, up] = [scattered(i) * 2 - 1, scattered(i * 4.7)];
    glow(
      layer,
      x + width / 2 + side * width * 0.7,
      line - up * (1 - Math.abs(side)) * tall * 0.36 * power,
      tall * (0.012 + 0.02 * scattered(i * 9.1)),
      [240, 250, 255],
      0.85 * Math.min(1, power),
    );
  }
}

const halves = new WeakMap<Ready, [Buffer, Buffer]>();
/** The two parts into which something breaks, along a jagged line. */
export function partsOf(one: Ready): readonly [Buffer, Buffer] {
  const known = halves.get(one);
  if (known) return known;
  const { width, height } = one.pixels;
  const whole = one.pictures[0]!;
  const cut = [Buffer.from(whole), Buffer.from(whole)] as [Buffer, Buffer];
  for (let row = 0; row < height; row++) {
    const line = width * (0.5 + 0.07 * (((row / height) * 7) % 1 > 0.5 ? 1 : -1));
    for (let column = 0; column < width; column++) cut[column < line ? 1 : 0][(row * width + column) * 4 + 3] = 0;
  }
  halves.set(one, cut);
  return cut;
}
