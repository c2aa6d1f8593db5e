import { ArrayBufferTarget, Muxer } from 'webm-muxer';
import { addSound, opusTrack } from '../../media/opus';
import { perform } from './perform';
import { scores } from './scores';
import { RATE } from './sound/tone';

/** What a piece sounds like: two channels that take turns. */
function samplesOf(name: string) {
  const { left, right } = perform(scores[name]!);
  const samples = new Int16Array(left.length * 2);
  for (let i = 0; i < left.length; i++) {
    samples[i * 2] = left[i]! * 32767;
    samples[i * 2 + 1] = right[i]! * 32767;
  }
  return samples;
}

/** Plays a piece and packs it as browsers and phones can play it. Runs in a thread of its own. */
export function make({ name }: { name: string }): Uint8Array {
  const target = new ArrayBufferTarget();
  const muxer = new Muxer({ target, audio: opusTrack(2) });
  addSound(muxer, { samples: samplesOf(name), rate: RATE, channels: 2, bits: 96_000 });
  muxer.finalize();
  return new Uint8Array(target.buffer);
}
