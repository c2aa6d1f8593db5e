import OpusScript from 'opusscript';
import { ArrayBufferTarget, Muxer } from 'webm-muxer';
import { RATE } from '../speech/wav';

export const FRAMES_A_SECOND = 12;

/** The frame within a lossy WebP file, which is a whole frame of VP8. */
function vp8Of(webp: Buffer) {
  if (webp.toString('latin1', 12, 16) !== 'VP8 ')
    throw new Error('Only lossy pictures without transparency make a film.');
  return webp.subarray(20, 20 + webp.readUInt32LE(16));
}

/** Samples that one packet of sound holds: 20 ms. */
const PACKET = RATE / 50;
const PRE_SKIP = 312;

/** What players have to know before the first packet. */
function opusHead() {
  const head = Buffer.alloc(19);
  head.write('OpusHead', 0);
  head.writeUInt8(1, 8);
  head.writeUInt8(1, 9);
  head.writeUInt16LE(PRE_SKIP, 10);
  head.writeUInt32LE(RATE, 12);
  return head;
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
    ...(sound && { audio: { codec: 'A_OPUS', numberOfChannels: 1, sampleRate: 48_000 } }),
  });
  if (sound) {
    const encoder = new OpusScript(RATE, 1, OpusScript.Application.AUDIO);
    const meta = { decoderConfig: { codec: 'opus', numberOfChannels: 1, sampleRate: 48_000, description: opusHead() } };
    for (let at = 0, i = 0; at < sound.length; at += PACKET, i++) {
      const part = new Int16Array(PACKET);
      part.set(sound.subarray(at, at + PACKET));
      const packet = encoder.encode(Buffer.from(part.buffer), PACKET);
      muxer.addAudioChunkRaw(Uint8Array.from(packet), 'key', i * 20_000, i ? undefined : meta);
    }
    encoder.delete();
  }
  let i = 0;
  for await (const frame of frames) muxer.addVideoChunkRaw(vp8Of(frame), 'key', (i++ * 1_000_000) / FRAMES_A_SECOND);
  muxer.finalize();
  return Buffer.from(target.buffer);
}
