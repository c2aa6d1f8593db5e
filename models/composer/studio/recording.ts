import { createMp3Encoder } from 'wasm-media-encoders';
import { songScores } from '../../../world/songs/scores';
import { renderScore } from './perform';
import type { Stereo } from './sound/loudness';
import { MUSIC_SAMPLE_RATE } from './sound/tone';

/** Plays a piece of the sample world. Runs in a worker thread. */
export const make = ({ name }: { name: string }) => encodeAudio(renderScore(songScores[name]!));

/** Samples per encoder call: for a whole song, the encoder needs five times its memory. */
const STEP = 10 * MUSIC_SAMPLE_RATE;

/** Encodes a piece in a format that all browsers and phones can play. */
export async function encodeAudio({ left, right }: Stereo): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: MUSIC_SAMPLE_RATE, channels: 2, bitrate: 128 });
  const sound: Buffer[] = [];
  // The encoder reuses its output memory, so each result is copied at once.
  for (let from = 0; from < left.length; from += STEP)
    sound.push(Buffer.from(encoder.encode([left, right].map(side => side.subarray(from, from + STEP)) as Sides)));
  return Buffer.concat([...sound, encoder.finalize()]);
}

type Sides = [Float32Array, Float32Array];
