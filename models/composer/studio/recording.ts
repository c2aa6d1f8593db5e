import { createMp3Encoder } from 'wasm-media-encoders';
import { scores } from '../../../world/songs/scores';
import { perform } from './perform';
import type { Stereo } from './sound/loudness';
import { RATE } from './sound/tone';

/** Plays a piece of the sample world. Runs in a thread of its own. */
export const make = ({ name }: { name: string }) => packed(perform(scores[name]!));

/** Samples that are packed at once: given a whole song, the encoder takes five times its memory for it. */
const STEP = 10 * RATE;

/** Packs a piece as every browser and phone can play it. */
export async function packed({ left, right }: Stereo): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 2, bitrate: 128 });
  const sound: Buffer[] = [];
  // Each answer lies in the encoder's own memory, and the next one over it.
  for (let from = 0; from < left.length; from += STEP)
    sound.push(Buffer.from(encoder.encode([left, right].map(side => side.subarray(from, from + STEP)) as Sides)));
  return Buffer.concat([...sound, encoder.finalize()]);
}

type Sides = [Float32Array, Float32Array];
