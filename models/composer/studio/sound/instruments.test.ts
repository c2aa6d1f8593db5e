/*
 * Checks that low plucked instruments really sound at the pitch they are asked for, by measuring
 * how much of a note's energy lies at that frequency.
 */
import { createDrawingRandom } from '../../../../art/lib/random';
import type { Instrument } from '../../../../world/songs/instruments';
import { instrumentSynthesizers } from './instruments';
import { MUSIC_SAMPLE_RATE } from './tone';

/**
 * Correlates the sound with a cosine and a sine, so the phase of the note doesn't matter. The
 * result is about 1 for a pure tone at `hertz` and near 0 if the energy lies elsewhere.
 */
function shareOf(sound: Float32Array, hertz: number) {
  let [across, up, all] = [0, 0, 0];
  sound.forEach((value, i) => {
    const turn = (2 * Math.PI * hertz * i) / MUSIC_SAMPLE_RATE;
    across += value * Math.cos(turn);
    up += value * Math.sin(turn);
    all += value * value;
  });
  return ((across ** 2 + up ** 2) * 2) / sound.length / all;
}

test.each<[Instrument, number]>([
  ['uprightBass', 41],
  ['electricBass', 55],
  ['nylonGuitar', 196],
  ['harp', 262],
])('%s plays the fundamental of each note, not only its overtones', (name, hertz) => {
  const { next } = createDrawingRandom(7);
  // Several pitches up to a fifth higher are tried, because a synthesizer could lose the
  // fundamental at some of them only.
  for (const higher of [1, 1.125, 1.26, 1.5]) {
    const sound = instrumentSynthesizers[name](hertz * higher, 0.5, next).subarray(0, MUSIC_SAMPLE_RATE / 2);
    expect(shareOf(sound, hertz * higher)).toBeGreaterThan(0.3);
  }
});
