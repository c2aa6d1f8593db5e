import { createMp3Encoder } from 'wasm-media-encoders';
import { songScores } from '../../../world/songs/scores';
import { renderScore } from './perform';
import type { StereoSound } from './sound/loudness';
import { MUSIC_SAMPLE_RATE } from './sound/tone';

/** This function runs in a worker thread. */
export const make = ({ name }: { name: string }) => encodeAudio(renderScore(songScores[name]!));

/**
 * Number of samples per call of the encoder. Encoding a whole song at once would take five times its size in memory.
 */
const STEP = 10 * MUSIC_SAMPLE_RATE;

export async function encodeAudio({ left, right }: StereoSound): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: MUSIC_SAMPLE_RATE, channels: 2, bitrate: 128 });
  const sound: Buffer[] = [];
  // Each result is copied at once, because the encoder overwrites it in the next call.
  for (let from = 0; from < left.length; from += STEP)
    sound.push(Buffer.from(encoder.encode([left, right].map(side => side.subarray(from, from + STEP)) as Sides)));
  return Buffer.concat([...sound, encoder.finalize()]);
}

type Sides = [Float32Array, Float32Array];
