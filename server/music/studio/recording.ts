import { createMp3Encoder } from 'wasm-media-encoders';
import { perform } from './perform';
import { scores } from './scores';
import { RATE } from './sound/tone';

/** Plays a piece and packs it as every browser and phone can play it. Runs in a thread of its own. */
export async function make({ name }: { name: string }): Promise<Uint8Array> {
  const { left, right } = perform(scores[name]!);
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 2, bitrate: 128 });
  // Each answer lies in the encoder's own memory, and the next one over it.
  const sound = Buffer.from(encoder.encode([left, right]));
  return Buffer.concat([sound, encoder.finalize()]);
}
