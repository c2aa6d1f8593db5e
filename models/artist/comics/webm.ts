import { ArrayBufferTarget, Muxer } from 'webm-muxer';
import { addSound, opusTrack } from '../../../kit/opus';
import { RATE } from '../../voices/wav';

export const FRAMES_A_SECOND = 12;

/** The frame within a lossy WebP file, which is a whole frame of VP8. */
function vp8Of(webp: Buffer) {
  if (webp.toString('latin1', 12, 16) !== 'VP8 ')
    throw new Error('Only lossy pictures without transparency make a film.');
  return webp.subarray(20, 20 + webp.readUInt32LE(16));
}

/** Pictures and sound as one file that browsers and phones play. */
export async function filmOf(
  size: { width: number; height: number },
  frames: AsyncIterable<Buffer>,
  sound?: Int16Array,
) {
  const target = new ArrayBufferTarget();
  const muxer = new Muxer({
    target,
    video: { codec: 'V_VP8', frameRate: FRAMES_A_SECOND, ...size },
    ...(sound && { audio: opusTrack(1) }),
  });
  if (sound) addSound(muxer, { samples: sound, rate: RATE, channels: 1 });
  let i = 0;
  for await (const frame of frames) muxer.addVideoChunkRaw(vp8Of(frame), 'key', (i++ * 1_000_000) / FRAMES_A_SECOND);
  muxer.finalize();
  return Buffer.from(target.buffer);
}
