/*
 * Builds music sample by sample. Each instrument hands `Tape.play` a function of time, and the
 * tape adds what it returns to a left and a right track and, as one channel, to a send for the
 * room. `finish` belongs after the last note: it makes the echo from the send, mixes and levels
 * everything and returns interleaved samples, and `wavHeader` describes just that layout. Noise is
 * drawn from one shared `random`, so the order of the calls decides which values a sound gets.
 */
import { dice } from './light';

/**
 * Samples per second, for tape and header alike. The smoothing factors of the filters below work
 * per sample, so another rate would change their tone too.
 */
const RATE = 32000;

/** Two channels of sound that instruments play into. */
export class Tape {
  readonly left: Float32Array;
  readonly right: Float32Array;
  /** What the room gives back. */
  private readonly send: Float32Array;

  constructor(readonly seconds: number) {
    const length = Math.ceil(seconds * RATE);
    this.left = new Float32Array(length);
    this.right = new Float32Array(length);
    this.send = new Float32Array(length);
  }

  /** Plays a sound of so many seconds at a time; what runs over the end comes in again at the beginning, for loops. */
  play(at: number, length: number, { volume = 0.3, pan = 0, room = 0.3 }, sound: (t: number, i: number) => number) {
    // `at` must not be negative: the remainder below would be negative too, and a typed array
    // drops what is written outside it.
    const start = Math.round(at * RATE);
    // `pan` from -1 to 1 becomes an angle from 0 to a quarter turn, so l² + r² stays 1 and a sound
    // is equally strong wherever it stands. In the middle both are 0.707.
    const [l, r] = [Math.cos(((pan + 1) * Math.PI) / 4), Math.sin(((pan + 1) * Math.PI) / 4)];
    const count = Math.round(length * RATE);
    for (let i = 0; i < count; i++) {
      const value = sound(i / RATE, i) * volume;
      // On a tape of 10 seconds, a sound at 9.5 starts at sample 304000, and its sample 16000
      // lands on 0 again.
      const place = (start + i) % this.left.length;
      this.left[place] = this.left[place]! + value * l;
      this.right[place] = this.right[place]! + value * r;
      this.send[place] = this.send[place]! + value * room;
    }
  }

  /** Lets the room ring, evens out the loudness and gives the sound as 16-bit samples. */
  finish(size = 1): Buffer {
    const echo = (delays: number[]) => {
      const out = new Float32Array(this.send.length);
      for (const delay of delays) {
        // A ring as long as one delay: 0.0371 seconds are 1187 samples. What is read at `at` was
        // written one delay earlier, so reading has to come before writing.
        const line = new Float32Array(Math.round(delay * size * RATE));
        let damp = 0;
        // Twice round, so that the end of the loop rings into its beginning.
        for (let i = 0; i < out.length * 2; i++) {
          const place = i % out.length;
          // This follows `i` and not `place`, so the ring runs on unbroken into the second round.
          const at = i % line.length;
          damp += (line[at]! - damp) * 0.35;
          if (i >= out.length) out[place] = out[place]! + damp * 0.3;
          // The feedback must stay below 1, or the echo would grow instead of dying away. `damp`
          // has smoothed it, so high tones fade first.
          line[at] = this.send[place]! + damp * 0.8;
        }
      }
      return out;
    };
    // Both sides hear the same send; only their different delays make the room wide.
    const [l, r] = [echo([0.0371, 0.0411, 0.0531, 0.0613]), echo([0.0397, 0.0437, 0.0509, 0.0641])];
    let [sum, peak] = [0, 0];
    for (let i = 0; i < l.length; i++) {
      // The echo's own arrays are overwritten here, not the tape's, so `finish` can be called
      // again with another `size`.
      l[i] = l[i]! * 0.6 + this.left[i]!;
      r[i] = r[i]! * 0.6 + this.right[i]!;
      sum += l[i]! ** 2 + r[i]! ** 2;
    }
    // Loud moments are rounded off, not cut.
    const level = 0.16 / Math.sqrt(sum / (2 * l.length));
    for (let i = 0; i < l.length; i++) {
      l[i] = Math.tanh(l[i]! * level);
      r[i] = Math.tanh(r[i]! * level);
      peak = Math.max(peak, Math.abs(l[i]!), Math.abs(r[i]!));
    }
    const bytes = Buffer.alloc(l.length * 4);
    for (let i = 0; i < l.length; i++) {
      // The loudest sample becomes 26000, well inside the 32767 that 16 bits can hold. Left and
      // right alternate, four bytes for each pair.
      bytes.writeInt16LE(Math.round((l[i]! / peak) * 26000), i * 4);
      bytes.writeInt16LE(Math.round((r[i]! / peak) * 26000), i * 4 + 2);
    }
    return bytes;
  }
}

/**
 * `bytes` counts the samples alone, without these 44 bytes. One second is 128000, and the size at
 * 4 is then 128036, as it leaves out the first eight bytes of the file.
 */
export const wavHeader = (bytes: number) => {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + bytes, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(2, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 4, 28);
  header.writeUInt16LE(4, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(bytes, 40);
  return header;
};

/** The pitch of a note: 69 is the A that orchestras tune to. */
const pitch = (note: number) => 440 * 2 ** ((note - 69) / 12);
const tau = Math.PI * 2;
const random = dice(99);

/**
 * `length` is how long the note is held; most instruments ask the tape for more, to fade out in.
 */
export type Instrument = (tape: Tape, at: number, note: number, length: number, volume?: number, pan?: number) => void;

export const piano: Instrument = (tape, at, note, length, volume = 0.3, pan = (note - 64) / 60) => {
  const f = pitch(note);
  tape.play(at, length + 1.6, { volume, pan, room: 0.35 }, t => {
    // High notes die sooner: at 440 Hz the rate is about 1.6 a second. The release starts from 1
    // at `length`, so nothing jumps there.
    const fall = Math.exp(-t * (1.1 + f / 900)) * (t < length ? 1 : Math.exp(-(t - length) * 5));
    const strike = Math.exp(-t * 40) * 0.25;
    return (
      (Math.sin(tau * f * t) +
        0.45 * Math.sin(tau * f * 2.001 * t) * Math.exp(-t * 2) +
        0.2 * Math.sin(tau * f * 3.003 * t) * Math.exp(-t * 4) +
        strike * Math.sin(tau * f * 7.1 * t)) *
      fall *
      Math.min(1, t * 300)
    );
  });
};

export const pad: Instrument = (tape, at, note, length, volume = 0.1, pan = 0) => {
  const f = pitch(note);
  for (const [detune, side] of [
    [0.997, -0.6],
    [1.003, 0.6],
  ] as const) {
    // Each of the two voices needs a filter memory of its own. Note 69 sounds at 438.7 and 441.3
    // Hz, which makes a slow beating.
    let low = 0;
    tape.play(at, length + 1.5, { volume, pan: pan * 0.5 + side, room: 0.5 }, t => {
      const rise = Math.min(1, t / 1.2) * (t < length ? 1 : Math.max(0, 1 - (t - length) / 1.5));
      const saw = ((t * f * detune) % 1) * 2 - 1;
      low += (saw - low) * (0.05 + 0.03 * Math.sin(t * 0.9));
      return low * 2.2 * rise;
    });
  }
};

export const strings: Instrument = (tape, at, note, length, volume = 0.13, pan = (note - 62) / 50) => {
  const f = pitch(note);
  let low = 0;
  tape.play(at, length + 0.5, { volume, pan, room: 0.5 }, t => {
    const bow = Math.min(1, t / 0.22) * (t < length ? 1 : Math.max(0, 1 - (t - length) / 0.5));
    const sway = 1 + 0.0035 * Math.sin(tau * 5.2 * t) * Math.min(1, t);
    const saw = ((t * f * sway) % 1) * 2 - 1;
    low += (saw - low) * 0.16;
    return low * bow * 1.4;
  });
};

export const pluck: Instrument = (tape, at, note, length, volume = 0.35, pan = (note - 62) / 40) => {
  // One period of noise, whose length is the pitch: note 69 gives 73 samples, about 438 Hz.
  // Rounding to whole samples shifts high notes more.
  const line = Float32Array.from({ length: Math.max(2, Math.round(RATE / pitch(note))) }, () => random() * 2 - 1);
  let last = 0;
  tape.play(at, length + 1.2, { volume, pan, room: 0.3 }, (t, i) => {
    const at = i % line.length;
    const value = line[at]!;
    // Averaging neighbours on each round takes the high tones out first; twice 0.4985 is 0.997, so
    // the string slowly falls silent.
    line[at] = (value + last) * 0.4985;
    last = value;
    return value * (t < length ? 1 : Math.exp(-(t - length) * 8));
  });
};

export const bell: Instrument = (tape, at, note, _length, volume = 0.16, pan = 0.3) => {
  const f = pitch(note);
  tape.play(
    at,
    3.2,
    { volume, pan, room: 0.6 },
    t => Math.sin(tau * f * t + 1.6 * Math.exp(-t * 3) * Math.sin(tau * f * 3.5 * t)) * Math.exp(-t * 1.7),
  );
};

export const flute: Instrument = (tape, at, note, length, volume = 0.2, pan = 0.15) => {
  const f = pitch(note);
  tape.play(at, length + 0.25, { volume, pan, room: 0.5 }, t => {
    const breath = Math.min(1, t / 0.09) * (t < length ? 1 : Math.max(0, 1 - (t - length) / 0.25));
    // The sway is added to the phase, not multiplied with the time, so it stays within 0.108
    // radians however long the note is.
    const sway = 0.012 * Math.sin(tau * 5 * t) * Math.min(1, t * 1.5);
    return (Math.sin(tau * f * t + sway * 9) + 0.18 * Math.sin(tau * 2 * f * t) + (random() - 0.5) * 0.05) * breath;
  });
};

export const bass: Instrument = (tape, at, note, length, volume = 0.34) => {
  const f = pitch(note);
  tape.play(at, length + 0.15, { volume, pan: 0, room: 0.06 }, t => {
    const body = Math.min(1, t * 120) * (t < length ? 1 : Math.max(0, 1 - (t - length) / 0.15)) * Math.exp(-t * 0.8);
    return (Math.sin(tau * f * t) + 0.35 * Math.sin(tau * 2 * f * t) * Math.exp(-t * 5)) * body;
  });
};

/** Reeds and brass of a small machine. */
export const lead: Instrument = (tape, at, note, length, volume = 0.12, pan = -0.1) => {
  const f = pitch(note);
  let low = 0;
  tape.play(at, length + 0.12, { volume, pan, room: 0.35 }, t => {
    const body = Math.min(1, t * 60) * (t < length ? 1 : Math.max(0, 1 - (t - length) / 0.12));
    const wave = (t * f) % 1 < 0.5 ? 1 : -1;
    low += (wave - low) * (0.12 + 0.25 * Math.exp(-t * 6));
    return low * body;
  });
};

export const kick = (tape: Tape, at: number, volume = 0.7) =>
  tape.play(
    at,
    0.35,
    { volume, pan: 0, room: 0.05 },
    t => Math.sin(tau * (48 * t + 6 * (1 - Math.exp(-t * 26)))) * Math.exp(-t * 11),
  );

export const snare = (tape: Tape, at: number, volume = 0.25) =>
  tape.play(
    at,
    0.25,
    { volume, pan: 0.1, room: 0.3 },
    t => ((random() * 2 - 1) * 0.8 + Math.sin(tau * 190 * t) * 0.5) * Math.exp(-t * 20),
  );

export const hat = (tape: Tape, at: number, volume = 0.08) => {
  let last = 0;
  tape.play(at, 0.07, { volume, pan: -0.3, room: 0.1 }, t => {
    const hiss = random() * 2 - 1;
    // The difference between neighbouring noise values keeps the high tones and loses the low
    // ones.
    const high = hiss - last;
    last = hiss;
    return high * Math.exp(-t * 70);
  });
};

export const drum = (tape: Tape, at: number, volume = 0.6, f = 70) =>
  tape.play(
    at,
    0.9,
    { volume, pan: 0, room: 0.5 },
    t =>
      (Math.sin(tau * f * t * (1 + 0.5 * Math.exp(-t * 18))) + (random() - 0.5) * 0.3 * Math.exp(-t * 40)) *
      Math.exp(-t * 5),
  );
