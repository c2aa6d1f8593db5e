/*
 * Boils a stereo sound down to one loudness value. `energies` filters both channels and adds up
 * their energy in short blocks; `measureLoudness` averages these over overlapping windows and
 * drops the quiet ones in two passes.
 */
import { MUSIC_SAMPLE_RATE } from './tone';

export interface StereoSound {
  left: Float32Array;
  right: Float32Array;
}

const BLOCK = MUSIC_SAMPLE_RATE / 10;

/** Energy of each tenth of a second. Frequencies are weighted by how loud people hear them. */
function energies({ left, right }: StereoSound) {
  // An incomplete block at the end is not measured.
  const blocks = new Float64Array(Math.floor(left.length / BLOCK));
  for (const channel of [left, right]) {
    // The filter memory starts at zero for each channel and must carry over from block to block.
    let [a1, a2, b1, b2, c1, c2] = [0, 0, 0, 0, 0, 0];
    for (let block = 0, i = 0; block < blocks.length; block++) {
      let sum = 0;
      for (const end = i + BLOCK; i < end; i++) {
        const x = channel[i]!;
        const y =
          1.53512485958697 * x -
          2.69169618940638 * a1 +
          1.19839281085285 * a2 +
          1.69065929318241 * b1 -
          0.73248077421585 * b2;
        const z = y - 2 * b1 + b2 + 1.99004745483398 * c1 - 0.99007225036621 * c2;
        a2 = a1;
        a1 = x;
        b2 = b1;
        b1 = y;
        c2 = c1;
        c1 = z;
        sum += z * z;
      }
      blocks[block] = blocks[block]! + sum / BLOCK;
    }
  }
  return blocks;
}

/**
 * The tiny addend keeps silence finite, at about -121.
 */
const inDecibels = (energy: number) => 10 * Math.log10(energy + 1e-12) - 0.691;
const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length);

/** Loudness of a whole piece in LUFS; pauses are ignored. */
export function measureLoudness(sound: StereoSound) {
  const blocks = energies(sound);
  // Windows of 0.4 seconds, one starting every 0.1; the last three are shorter.
  const heard = Array.from(blocks, (_, i) => mean([...blocks.slice(i, i + 4)])).filter(one => inDecibels(one) > -70);
  // The second threshold is relative: 10 decibels below the average of the windows that passed the
  // first.
  const gate = inDecibels(mean(heard)) - 10;
  return inDecibels(mean(heard.filter(one => inDecibels(one) > gate)));
}
