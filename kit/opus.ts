import OpusScript from 'opusscript';
import type { ArrayBufferTarget, Muxer } from 'webm-muxer';

interface Sound {
  samples: Int16Array;
  rate: 16_000;
  channels: 1;
}

const PRE_SKIP = 312;
/** Players count in this rate, whatever was recorded. */
const CLOCK = 48_000;

export const opusTrack = (channels: number) =>
  ({ codec: 'A_OPUS', numberOfChannels: channels, sampleRate: CLOCK }) as const;

/** What players have to know before the first packet. */
function headOf({ channels, rate }: Sound) {
  const head = Buffer.alloc(19);
  head.write('OpusHead', 0);
  head.writeUInt8(1, 8);
  head.writeUInt8(channels, 9);
  head.writeUInt16LE(PRE_SKIP, 10);
  head.writeUInt32LE(rate, 12);
  return head;
}

/** Puts sound into a film, in packets of 20 ms. */
export function addSound(muxer: Muxer<ArrayBufferTarget>, sound: Sound) {
  const { samples, rate, channels } = sound;
  const encoder = new OpusScript(rate, channels, OpusScript.Application.AUDIO);
  const decoderConfig = { codec: 'opus', numberOfChannels: channels, sampleRate: CLOCK, description: headOf(sound) };
  const frames = rate / 50;
  for (let at = 0, i = 0; at < samples.length; at += frames * channels, i++) {
    const part = new Int16Array(frames * channels);
    part.set(samples.subarray(at, at + part.length));
    const packet = encoder.encode(Buffer.from(part.buffer), frames);
    muxer.addAudioChunkRaw(Uint8Array.from(packet), 'key', i * 20_000, i ? undefined : { decoderConfig });
  }
  encoder.delete();
}
