import OpusScript from 'opusscript';
import type { ArrayBufferTarget, Muxer } from 'webm-muxer';

interface Sound {
  /** Channels take turns. */
  samples: Int16Array;
  rate: 16_000 | 48_000;
  channels: 1 | 2;
  /** Bits a second; the encoder's own choice without it. */
  bits?: number;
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

/** Puts sound into a film or a song, in packets of 20 ms. */
export function addSound(muxer: Muxer<ArrayBufferTarget>, sound: Sound) {
  const { samples, rate, channels, bits } = sound;
  const encoder = new OpusScript(rate, channels, OpusScript.Application.AUDIO);
  if (bits) {
    encoder.setBitrate(bits);
    encoder.encoderCTL(COMPLEXITY, 3);
  }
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

/** The encoder's switch for how hard it tries, from 0 to 10: songs are long, and 3 is as good at their bitrate. */
const COMPLEXITY = 4010;
