/*
 * Builds a stereo piece from mono sounds, then adds reverb and brings it to a target loudness.
 * Instruments are mixed one after another: `add` collects notes in `track`, and `place` spreads
 * them over `left`, `right` and the reverb input `send`, then empties `track`. `duck` and `ride`
 * affect only what has been placed by then. `finish` comes last and once, because it writes reverb
 * and gain into the same arrays.
 */
import { measureLoudness, type StereoSound } from './loudness';
import { MUSIC_SAMPLE_RATE } from './tone';

interface Place {
  /** Position between left (-1) and right (1). */
  pan: number;
  /** Amount of reverb; 0 is none. */
  room: number;
  /** The sound is played on both sides with a short delay, so that it seems to come from everywhere. */
  isWide?: boolean;
}

const TARGET_LOUDNESS_LUFS = -16;
const CEILING = 0.76;
const MAX_DIFFERENCE_DECIBELS = 6;
/**
 * 50 ms: `ride` starts changing the volume this long before a part begins.
 */
const EARLY = 2400;
const STEREO_DELAY_SAMPLES = 560;

export class StereoMix implements StereoSound {
  readonly left: Float32Array;
  readonly right: Float32Array;
  private readonly send: Float32Array;
  private readonly track: Float32Array;

  constructor(seconds: number) {
    const length = Math.ceil(seconds * MUSIC_SAMPLE_RATE);
    this.left = new Float32Array(length);
    this.right = new Float32Array(length);
    this.send = new Float32Array(length);
    this.track = new Float32Array(length);
  }

  /**
   * A negative `at` moves the whole sound to the start instead of cutting it. Whatever passes the
   * end of the piece is dropped.
   */
  add(sound: Float32Array, at: number, volume: number) {
    const { track } = this;
    const start = Math.max(0, Math.round(at * MUSIC_SAMPLE_RATE));
    const end = Math.min(sound.length, track.length - start);
    for (let i = 0; i < end; i++) track[start + i] = track[start + i]! + sound[i]! * volume;
  }

  /** Adds the current instrument to the mix, and begins with the next one. */
  place({ pan, room, isWide }: Place) {
    const { left, right, send, track } = this;
    // Keeps the total energy equal at every position: in the middle both sides get 0.71, at the
    // far right 0 and 1.
    const l = isWide ? 0.75 : Math.cos(((pan + 1) * Math.PI) / 4);
    const r = isWide ? 0.75 : Math.sin(((pan + 1) * Math.PI) / 4);
    const late = isWide ? STEREO_DELAY_SAMPLES : 0;
    for (let i = 0; i < track.length; i++) {
      const value = track[i]!;
      if (value === 0) continue;
      left[i] = left[i]! + value * l;
      send[i] = send[i]! + value * room;
      if (i + late < right.length) right[i + late] = right[i + late]! + value * r;
    }
    // Without this, the next instrument would repeat the notes of this one.
    track.fill(0);
  }

  /**
   * Lowers the volume of everything that was mixed so far at each drum stroke. After `seconds`, the volume is normal
   * again.
   */
  duck(moments: readonly number[], depth: number, seconds: number) {
    const length = Math.round(seconds * MUSIC_SAMPLE_RATE);
    // The dip sets in over 200 samples to avoid a click, then recovers along a curve. With a
    // `depth` of 0.5, the volume is back at 0.875 halfway. Dips that overlap multiply.
    const dip = Float32Array.from({ length }, (_, i) => 1 - depth * (1 - i / length) ** 2 * Math.min(1, i / 200));
    for (const moment of moments) {
      const start = Math.round(moment * MUSIC_SAMPLE_RATE);
      for (const channel of [this.left, this.right, this.send])
        for (let i = 0; i < length && start + i < channel.length; i++)
          channel[start + i] = channel[start + i]! * dip[i]!;
    }
  }

  /**
   * Makes parts louder that are much softer than the loudest one, such as solos. `moments` are the starts of the parts,
   * in seconds.
   */
  ride(moments: readonly number[], softer = MAX_DIFFERENCE_DECIBELS) {
    // Needs at least one moment, in ascending order.
    const starts = moments.map(moment => Math.round(moment * MUSIC_SAMPLE_RATE));
    const levels = starts.map((start, i) => {
      const end = Math.min(this.left.length, starts[i + 1] ?? this.left.length);
      let sum = 0;
      // Every other sample is enough, as it lowers all levels alike and only their differences
      // count.
      for (let k = start; k < end; k += 2) sum += this.left[k]! ** 2 + this.right[k]! ** 2;
      return 10 * Math.log10(sum / Math.max(1, end - start) + 1e-9);
    });
    const loudest = Math.max(...levels);
    // Only 70% of the excess is made up: a part 16 decibels below the loudest, with 6 allowed,
    // gains 7.
    const gains = levels.map(level => 10 ** ((Math.max(0, loudest - level - softer) * 0.7) / 20));
    let [part, gain] = [0, gains[0]!];
    for (let i = 0; i < this.left.length; i++) {
      // After the last part, the comparison with NaN is false, so `part` stays put.
      while (i > starts[part + 1]! - EARLY) part++;
      const target = gains[part]!;
      // Sinks within some 14 ms but rises over about a second, so that a loud part does not start
      // with the gain of a soft one.
      gain += (target - gain) * (target < gain ? 0.0015 : 0.00002);
      for (const channel of [this.left, this.right, this.send]) channel[i] = channel[i]! * gain;
    }
  }

  finish(size: number, softer = 0): StereoSound {
    // Each delay differs by 23 samples between left and right, which makes the reverb sound wide.
    reverberate(this.send, this.left, size, [1557, 1617, 1491, 1422]);
    reverberate(this.send, this.right, size, [1580, 1640, 1514, 1445]);
    // Limiting the peaks also lowers the loudness, so a second round makes up for it.
    for (let round = 0; round < 2; round++) {
      const gain = 10 ** ((TARGET_LOUDNESS_LUFS - softer - measureLoudness(this)) / 20);
      for (const channel of [this.left, this.right])
        for (let i = 0; i < channel.length; i++) channel[i] = channel[i]! * gain;
      preventClipping(this);
    }
    return this;
  }
}

/** The reverb is computed at half the sample rate to save time. */
function reverberate(from: Float32Array, into: Float32Array, size: number, walls: [number, number, number, number]) {
  const [a, b, c, d] = walls.map(wall => new Float32Array(Math.round((wall / 2) * (0.7 + 0.5 * size)))) as [
    Float32Array,
    Float32Array,
    Float32Array,
    Float32Array,
  ];
  const corner = new Float32Array(walls[0] >> 2);
  // Stays below 0.95 even for a huge `size`, so the echoes die away.
  const keep = 0.72 + 0.14 * Math.min(1.6, size);
  let [i1, i2, i3, i4, i5] = [0, 0, 0, 0, 0];
  let [d1, d2, d3, d4, last] = [0, 0, 0, 0, 0];
  for (let i = 0; i + 1 < from.length; i += 2) {
    const heard = (from[i]! + from[i + 1]!) * 0.5;
    const [w, x, y, z] = [a[i1]!, b[i2]!, c[i3]!, d[i4]!];
    // Each trip around a delay line loses some high frequencies, so later echoes are duller.
    d1 += (w - d1) * 0.55;
    d2 += (x - d2) * 0.55;
    d3 += (y - d3) * 0.55;
    d4 += (z - d4) * 0.55;
    a[i1] = heard + d1 * keep;
    b[i2] = heard + d2 * keep;
    c[i3] = heard + d3 * keep;
    d[i4] = heard + d4 * keep;
    if (++i1 === a.length) i1 = 0;
    if (++i2 === b.length) i2 = 0;
    if (++i3 === c.length) i3 = 0;
    if (++i4 === d.length) i4 = 0;
    const back = corner[i5]!;
    const sum = w + x + y + z;
    corner[i5] = sum + back * 0.5;
    if (++i5 === corner.length) i5 = 0;
    const echo = (back - sum * 0.5) * 0.2;
    // Returns to the full sample rate: the first sample of the pair lies halfway between the
    // previous echo and this one.
    into[i] = into[i]! + (last + echo) * 0.5;
    into[i + 1] = into[i + 1]! + echo;
    last = echo;
  }
}

const STEP = 64;
const AHEAD = 6;

/**
 * Both channels get the same gain, so that sounds keep their position.
 */
function preventClipping({ left, right }: StereoSound) {
  const steps = Math.ceil(left.length / STEP) + 1;
  const needed = new Float32Array(steps).fill(1);
  for (let i = 0; i < left.length; i++) {
    const peak = Math.max(Math.abs(left[i]!), Math.abs(right[i]!));
    const step = (i / STEP) | 0;
    if (peak > CEILING) needed[step] = Math.min(needed[step]!, CEILING / peak);
  }
  const least = needed.map((_, i) => {
    let low = 1;
    for (let k = Math.max(0, i - AHEAD); k <= Math.min(steps - 1, i + AHEAD); k++) low = Math.min(low, needed[k]!);
    return low;
  });
  // Smooths the gain to avoid audible jumps. The average reaches one step less far than the
  // minimum above, so even the following step, used for interpolation below, includes no value
  // above what this step's peak allows.
  const gains = least.map((_, i) => {
    let [sum, count] = [0, 0];
    for (let k = Math.max(0, i - AHEAD + 1); k <= Math.min(steps - 1, i + AHEAD - 1); k++, count++) sum += least[k]!;
    return sum / count;
  });
  for (let i = 0; i < left.length; i++) {
    const step = (i / STEP) | 0;
    const gain = gains[step]! + (gains[Math.min(steps - 1, step + 1)]! - gains[step]!) * ((i % STEP) / STEP);
    left[i] = left[i]! * gain;
    right[i] = right[i]! * gain;
  }
}
