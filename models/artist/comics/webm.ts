/*
 * Packs finished WebP pictures and optional sound into a WebM film. The pictures are not
 * compressed again: the VP8 data is lifted out of each file and stored as one video packet. Video
 * comes first, then the sound is encoded as Opus, and the result is complete only after
 * finalizing.
 */
import {
  BufferTarget,
  EncodedAudioPacketSource,
  EncodedPacket,
  EncodedVideoPacketSource,
  Output,
  WebMOutputFormat,
} from 'mediabunny';
import { encodeOpusPackets } from '../../../kit/opus';
import { WAV_SAMPLE_RATE_HZ } from '../../voices/wav';

/**
 * The film's timing and the length of the sound track are computed from this too, so they follow
 * if it changes.
 */
export const FRAMES_PER_SECOND = 12;

/** A lossy WebP file contains one complete VP8 frame, which can be used in a video. */
function extractVp8Frame(webp: Buffer) {
  // Bytes 12 to 15 name the first chunk. Lossless files and those with extended features have
  // another name there and are refused.
  if (webp.toString('latin1', 12, 16) !== 'VP8 ')
    throw new Error('Only lossy pictures without transparency make a film.');
  // The chunk's length stands at byte 16 and its data starts at byte 20. Using the length leaves
  // out a possible padding byte.
  return webp.subarray(20, 20 + webp.readUInt32LE(16));
}

export async function encodeWebm(
  size: { width: number; height: number },
  frames: AsyncIterable<Buffer>,
  sound?: Int16Array,
) {
  const output = new Output({ format: new WebMOutputFormat(), target: new BufferTarget() });
  const video = new EncodedVideoPacketSource('vp8');
  output.addVideoTrack(video, { frameRate: FRAMES_PER_SECOND });
  const audio = sound && new EncodedAudioPacketSource('opus');
  if (audio) output.addAudioTrack(audio);
  // Tracks must be added before this call.
  await output.start();
  const decoderConfig = { codec: 'vp8', codedWidth: size.width, codedHeight: size.height };
  const duration = 1 / FRAMES_PER_SECOND;
  let i = 0;
  for await (const frame of frames) {
    // Each picture is complete in itself, so each packet is a key frame. Times are in seconds:
    // frame 30 starts at 2.5.
    await video.add(new EncodedPacket(extractVp8Frame(frame), 'key', i * duration, duration), { decoderConfig });
    i++;
  }
  if (audio && sound)
    for (const { packet, meta } of encodeOpusPackets({ samples: sound, rate: WAV_SAMPLE_RATE_HZ, channels: 1 }))
      await audio.add(packet, meta);
  await output.finalize();
  return Buffer.from(output.target.buffer!);
}
