/*
 * Paints weather and other moving effects straight into the bytes of a video frame, with three
 * bytes for each pixel. createParticleDrawer chooses the effect; random positions are drawn once,
 * when a drawer is created, and stay the same for its frames. The function it returns keeps no
 * state between frames: it works out each position from the progress of the video. Movements run
 * through a whole number of rounds, so the last frame leads back to the first. Pixels are blended
 * towards the effect's colour by a share that grows with `seen`.
 */
import { dice } from '../../art/lib/light';
import { addGlow } from './effects';
import type { AirborneEffect } from './videoEffects';

/**
 * Settings for the kinds of particle that share one drawing loop.
 */
interface Look {
  count: number;
  colour: readonly [number, number, number];
  /** Size of a particle, as a share of the frame's height. */
  size: number;
  /** Seconds in which a particle falls from the top to the bottom; negative for particles that rise. */
  fall: number;
  /**
   * How far a particle swings to each side, roughly as a share of the frame's width.
   */
  sway: number;
  /**
   * Share of the picture's colour that is replaced at the centre of a particle, before `seen` and
   * twinkling reduce it.
   */
  shine: number;
  /** Length of a particle relative to its width, for rain. */
  streak?: number;
  /**
   * Lets the strength swing between 0.1 and 1 times `shine`.
   */
  twinkles?: boolean;
}

/**
 * The excluded kinds have their own drawers. A new kind of AirborneEffect doesn't compile until it
 * has an entry here, or is excluded and handled before the lookup in createParticleDrawer.
 */
const LOOKS: Record<Exclude<AirborneEffect, 'clouds' | 'surf' | 'stars' | 'gust' | 'fireworks'>, Look> = {
  snow: { count: 260, colour: [255, 255, 255], size: 0.0085, fall: 5, sway: 0.03, shine: 0.9 },
  rain: { count: 320, colour: [215, 230, 250], size: 0.0021, fall: 0.7, sway: 0, shine: 0.62, streak: 22 },
  embers: { count: 80, colour: [255, 150, 60], size: 0.004, fall: -4, sway: 0.05, shine: 0.95, twinkles: true },
  petals: { count: 80, colour: [255, 176, 204], size: 0.015, fall: 6, sway: 0.09, shine: 0.9, streak: 0.6 },
  leaves: { count: 70, colour: [224, 116, 46], size: 0.019, fall: 5, sway: 0.11, shine: 0.92, streak: 0.6 },
  bubbles: { count: 60, colour: [210, 240, 255], size: 0.007, fall: -5, sway: 0.03, shine: 0.45 },
  fireflies: { count: 60, colour: [240, 255, 160], size: 0.011, fall: -14, sway: 0.08, shine: 1, twinkles: true },
  mist: { count: 26, colour: [214, 220, 232], size: 0.24, fall: 40, sway: 0.3, shine: 0.2, streak: 0.4 },
  dust: { count: 80, colour: [255, 236, 196], size: 0.003, fall: 16, sway: 0.06, shine: 0.6, twinkles: true },
};

/**
 * Keeps the fraction, also below zero: -0.25 becomes 0.75, whereas % would leave it negative.
 * Rising particles have negative rounds and depend on this.
 */
const wrapped = (value: number) => value - Math.floor(value);

/** In the returned function, `part` is the progress of the video and `seen` is the visibility, both from 0 to 1. */
export function createParticleDrawer(kind: AirborneEffect | undefined, seed: number) {
  if (!kind) return undefined;
  if (kind === 'clouds') return createCloudDrawer(seed);
  if (kind === 'surf') return drawWavesOnBeach;
  if (kind === 'stars') return createStarDrawer(seed);
  if (kind === 'gust') return createWindDrawer(seed);
  if (kind === 'fireworks') return createFireworksDrawer(seed);
  // The returns above have removed the kinds that LOOKS lacks, so this lookup must stay below
  // them.
  const look = LOOKS[kind];
  // Each drawer adds a different number to the seed, so that two effects with the same seed don't
  // start from the same value.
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
    // In 10 seconds, snow with `near` 1 falls round(10 / 5) = 2 times. Mist would make a quarter
    // of a round, which becomes 0, so it only sways; other kinds make at least one round.
    for (const { x, y, near, phase } of specks) {
      // Each particle falls a whole number of times, so that a loop has no visible cut. Near particles fall faster.
      const rounds = Math.sign(fall) * Math.max(kind === 'mist' ? 0 : 1, Math.round((total / Math.abs(fall)) * near));
      // Whole turns, about one in four seconds, so that swaying and twinkling also end where they
      // began.
      const turn = phase + part * 2 * Math.PI * Math.max(1, Math.round(total / 4));
      const radius = size * near * height;
      const long = radius * streak;
      // The path is longer than the frame by the size of the particle. Its centre is therefore
      // outside the picture when it jumps from one edge to the other.
      const px = wrapped(x + sway * Math.sin(turn)) * (width + 2 * radius) - radius;
      const py = wrapped(y + rounds * part) * (height + 2 * long) - long;
      const strength = shine * seen * (twinkles ? 0.55 + 0.45 * Math.sin(turn * 2 + phase) : 1);
      // At 1.4 radii the share has dropped to about 1% of its peak, so the cut can hardly be seen.
      // Mist is large and gets a wider, softer border.
      const reach = kind === 'mist' ? 1.6 : 1.4;
      const [top, bottom] = [Math.max(0, Math.ceil(py - long * reach)), Math.min(height - 1, py + long * reach)];
      // Without these limits, a column beyond the edge would be painted at the other side of a
      // neighbouring row.
      const [left, right] = [Math.max(0, Math.ceil(px - radius * reach)), Math.min(width - 1, px + radius * reach)];
      for (let row = top; row <= bottom; row++) {
        const dy = (row - py) / long;
        for (let column = left; column <= right; column++) {
          // Raindrops can be narrower than a pixel. Without the minimum of 0.7, a drop between two
          // columns would almost vanish and flicker as it moves.
          const dx = (column - px) / Math.max(0.7, radius);
          const share = strength * Math.exp(-2.2 * (dx * dx + dy * dy));
          const i = (row * width + column) * 3;
          // As long as `seen` is at most 1, the result lies between the old value and the colour,
          // so the byte can't overflow.
          for (let c = 0; c < 3; c++) frame[i + c] = frame[i + c]! + (colour[c]! - frame[i + c]!) * share;
        }
      }
    }
  };
}

const CLOUDS = 7;
const PUFFS = 9;

/**
 * Each cloud is a row of overlapping discs that are cut off at a common flat base.
 */
function createCloudDrawer(seed: number) {
  const random = dice(seed + 5);
  // Every cloud starts in its own seventh of the path and is shifted by a part of it, so they
  // don't gather in one place.
  const clouds = Array.from({ length: CLOUDS }, (_, i) => ({
    x: (i + random() * 0.6) / CLOUDS,
    y: 0.04 + 0.22 * random(),
    size: 0.6 + 0.7 * random(),
    puffs: Array.from({ length: PUFFS }, (_, k) => ({
      x: (k / (PUFFS - 1)) * 2 - 1,
      y: random(),
      r: 0.5 + 0.5 * random(),
    })),
  }));
  return (frame: Buffer, width: number, height: number, part: number, _total: number, seen: number) => {
    // Clouds have the light of the sky behind them.
    const sky = [0, 1, 2].map(c => {
      // Averages one row of the sky for each channel. This must happen before the clouds are
      // drawn, or they would be tinted by themselves.
      let sum = 0;
      for (let column = 0; column < width; column++)
        sum += frame[(Math.round(height * 0.12) * width + column) * 3 + c]!;
      return sum / width;
    });
    // A sky of 100, 150, 200 gives a light of 224 and a tint of about 183, 199, 216: paler than
    // the sky, but of its hue. Under a black sky, the light is still 110.
    const light = 110 + 0.57 * Math.max(...sky);
    const tint = sky.map(value => (value + 2 * light) / 3);
    for (const { x, y, size, puffs } of clouds) {
      // Half the width of the cloud. The path adds two halves at each side, more than the discs
      // reach, so a cloud is out of sight when it jumps back.
      const half = height * 0.2 * size;
      // At the end of the video, all clouds are back at their start.
      const middle = wrapped(x + part) * (width + 4 * half) - 2 * half;
      const floor = y * height + half * 0.5;
      for (const puff of puffs) {
        // Discs in the middle are the largest: the factor falls from 1.2 to 0.5 at both ends.
        const radius = half * 0.42 * puff.r * (1.2 - Math.abs(puff.x) * 0.7);
        const [px, py] = [middle + puff.x * half, floor - radius * (0.5 + 0.5 * puff.y)];
        for (let row = Math.max(0, Math.ceil(py - radius)); row <= Math.min(height - 1, py + radius, floor); row++)
          for (let column = Math.max(0, Math.ceil(px - radius)); column <= Math.min(width - 1, px + radius); column++) {
            const far = Math.hypot(column - px, row - py) / radius;
            if (far >= 1) continue;
            // A disc is solid up to about 55% of its radius and then fades out. The last factor
            // also fades the base over a sixth of `half`.
            const share = 0.8 * seen * Math.min(1, (1 - far) * 2.2) * Math.min(1, ((floor - row) / half) * 6);
            // Darkens the lower half of each disc by up to 14%, which gives it volume.
            const shade = 1 - 0.14 * Math.max(0, (row - py) / radius);
            for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
              frame[i] = frame[i]! + (tint[c]! * shade - frame[i]!) * share;
          }
      }
    }
  };
}

/** Seconds between two waves, and the share of the frame's height above which the beach stays dry. */
const [SWELL, DRY] = [2.6, 0.8];

/**
 * Needs no seed, as the waterline follows from the column and the progress alone. It moves between
 * about 0.695 and 0.905 of the height, so it stays below the row where the water begins.
 */
function drawWavesOnBeach(frame: Buffer, width: number, height: number, part: number, total: number, seen: number) {
  // A video of 10 seconds has round(10 / 2.6) = 4 waves.
  const turns = part * Math.max(1, Math.round(total / SWELL)) * 2 * Math.PI;
  for (let column = 0; column < width; column++) {
    const u = column / width;
    const edge = DRY + 0.085 * Math.sin(turns) + 0.012 * Math.sin(u * 14 + turns) + 0.008 * Math.sin(u * 31 - turns);
    const from = Math.round(height * 0.68);
    for (let row = from; row < Math.min(height, edge * height); row++) {
      const near = edge - row / height;
      // A bright strip lies at the waterline, and a thinner, fainter one follows a little behind
      // it.
      const foam = near < 0.022 ? 0.95 : near > 0.05 && near < 0.06 ? 0.5 : 0;
      // The water fades in over 5% of the height, so that its upper end shows no hard line. Foam
      // isn't subject to this fade.
      const share = seen * Math.max(foam, 0.62 * Math.min(1, (row - from) / (height * 0.05)));
      const colour = foam ? [255, 255, 255] : [112, 196, 214];
      // The colour is scaled by the brightness of the picture, down to 40% on black, so that foam
      // doesn't glow in a night scene.
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
        frame[i] = frame[i]! + (colour[c]! * (0.4 + 0.6 * (frame[i]! / 255)) - frame[i]!) * share;
    }
  }
}

const STARS = 46;

function createStarDrawer(seed: number) {
  const random = dice(seed + 11);
  // The exponent moves stars towards the top; 0.46 keeps their centres in the upper part of the
  // frame.
  const stars = Array.from({ length: STARS }, () => ({ x: random(), y: 0.46 * random() ** 1.3, own: random() }));
  return (frame: Buffer, width: number, height: number, part: number, total: number, seen: number) => {
    for (const { x, y, own } of stars) {
      const turns = part * Math.max(1, Math.round(total * (0.4 + 0.5 * own)));
      // A star is dark for half of each turn, and the cube shortens the rest to a flash. `own`
      // shifts the moment, so that stars don't flash together.
      const power = seen * Math.max(0, Math.sin((turns + own) * 2 * Math.PI)) ** 3;
      const reach = height * (0.012 + 0.02 * own);
      for (let dy = -Math.ceil(reach); dy <= reach; dy++)
        for (let dx = -Math.ceil(reach); dx <= reach; dx++) {
          const [column, row] = [Math.round(x * width) + dx, Math.round(y * height) + dy];
          if (column < 0 || row < 0 || column >= width || row >= height) continue;
          // dx * dy is 0 on both axes and grows quickly between them, which leaves a cross with
          // four rays.
          const ray = Math.max(0, 1 - Math.hypot(dx, dy) / reach) / (1 + Math.abs(dx * dy) * 0.7);
          const i = (row * width + column) * 3;
          for (let c = 0; c < 3; c++) frame[i + c] = frame[i + c]! + (255 - frame[i + c]!) * ray * power;
        }
    }
  };
}

const GUSTS = 11;

function createWindDrawer(seed: number) {
  const random = dice(seed + 17);
  const gusts = Array.from({ length: GUSTS }, () => ({ x: random(), y: 0.2 + 0.66 * random(), own: random() }));
  return (frame: Buffer, width: number, height: number, part: number, total: number, seen: number) => {
    for (const { x, y, own } of gusts) {
      const long = width * (0.2 + 0.16 * own);
      // The path is longer than the frame by the length of the line, so the line has left
      // completely before it starts again.
      const head = wrapped(x + part * Math.max(1, Math.round(total * (0.45 + 0.3 * own)))) * (width + long);
      for (let k = 0; k < long; k++) {
        const column = Math.round(head - k);
        if (column < 0 || column >= width) continue;
        // The sine is 0 at both ends of the line, so that head and tail fade out.
        const fade = Math.sin((k / long) * Math.PI) * 0.75 * seen;
        // The curve depends on the column, not on the head: the line glides along a fixed path
        // instead of carrying its shape with it.
        const middle = y * height + height * 0.025 * Math.sin((column / width) * 9 + own * 6);
        const thick = height * 0.005;
        for (let row = Math.max(0, Math.round(middle - thick)); row <= Math.min(height - 1, middle + thick); row++)
          for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
            frame[i] = frame[i]! + (255 - frame[i]!) * fade;
      }
    }
  };
}

const [ROCKETS, SPARKS] = [8, 46];
const BRIGHT: readonly (readonly [number, number, number])[] = [
  [255, 214, 110],
  [255, 110, 120],
  [120, 220, 255],
  [170, 255, 150],
  [230, 150, 255],
];

function createFireworksDrawer(seed: number) {
  const random = dice(seed + 23);
  // The starts are spread evenly over one round, so the rockets don't burst at once.
  const rockets = Array.from({ length: ROCKETS }, (_, i) => ({
    x: 0.12 + 0.76 * random(),
    y: 0.1 + 0.2 * random(),
    at: i / ROCKETS,
    large: 0.75 + 0.5 * random(),
    colour: BRIGHT[i % BRIGHT.length]!,
  }));
  return (data: Buffer, width: number, height: number, part: number, total: number, seen: number) => {
    const frame = { data, width, height, left: 0, top: 0 };
    for (const { x, y, at, large, colour } of rockets) {
      // One round takes about three seconds. Up to 0.35 the rocket climbs, up to 1.35 its sparks
      // fly, and until 1.7 it is dark.
      const age = wrapped(part * Math.max(1, Math.round(total / 3)) + at) * 1.7;
      if (age >= 1.35) continue;
      const [px, py] = [x * width, y * height];
      if (age < 0.35) {
        for (let tail = 0; tail < 9; tail++) {
          // Each piece of the tail is where the rocket was a little earlier; at the start, the
          // pieces wait at the ground.
          const up = Math.max(0, age / 0.35 - tail * 0.035);
          addGlow(
            frame,
            px,
            py + (0.95 * height - py) * (1 - up) ** 1.6,
            height * 0.007,
            [255, 226, 170],
            seen * (1 - tail / 9),
          );
        }
        continue;
      }
      const open = age - 0.35;
      // Reaches 0 when `open` is 1, which is the age of 1.35 at which the rocket is skipped above.
      const power = seen * (1 - open ** 2);
      addGlow(frame, px, py, height * 0.5 * large, colour, 0.3 * power * Math.max(0, 1 - open * 2.2));
      for (let i = 0; i < SPARKS; i++) {
        // The sparks go round the centre three times while their distance alternates between three
        // values, which fills the burst instead of drawing a single ring.
        const [turn, far] = [(i / SPARKS) * 6 * Math.PI, [1, 0.72, 0.4][i % 3]!];
        for (let tail = 0; tail < 6; tail++) {
          const then = Math.max(0, open - tail * 0.028);
          // Sparks are fast at first and then slow down: halfway, they have covered 87.5% of the
          // distance. `down` grows with the square of the time, like a fall.
          const reach = height * 0.26 * large * far * (1 - (1 - Math.min(1, then)) ** 3);
          const size = height * 0.013 * (1 - tail * 0.12);
          const down = height * 0.12 * then * then;
          addGlow(
            frame,
            px + Math.cos(turn) * reach,
            py + Math.sin(turn) * reach + down,
            size,
            tail ? colour : [255, 250, 236],
            power * (1 - tail / 6),
          );
        }
      }
    }
  };
}
