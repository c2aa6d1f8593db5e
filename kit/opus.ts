/*
 * Cuts 16 kHz mono sound into Opus packets for mediabunny. The `OpusHead` header is not a packet:
 * it travels as `description` in the `meta` of packet 0.
 */
import { EncodedPacket } from 'mediabunny';
import OpusScript from 'opusscript';

interface Sound {
  samples: Int16Array;
  rate: 16_000;
  channels: 1;
}

const PRE_SKIP = 312;
/** Opus players always count time at this rate, independent of the recording. */
const CLOCK = 48_000;

function createOpusHeader({ channels, rate }: Sound) {
  // The last three bytes stay zero: no output gain, and the plain mono or stereo channel mapping.
  const head = Buffer.alloc(19);
  head.write('OpusHead', 0);
  head.writeUInt8(1, 8);
  head.writeUInt8(channels, 9);
  head.writeUInt16LE(PRE_SKIP, 10);
  head.writeUInt32LE(rate, 12);
  return head;
}

/** Each packet is 20 ms long; the first one is the header. */
export function encodeOpusPackets({ samples, rate, channels }: Sound) {
  const encoder = new OpusScript(rate, channels, OpusScript.Application.AUDIO);
  const description = createOpusHeader({ samples, rate, channels });
  const decoderConfig = { codec: 'opus', numberOfChannels: channels, sampleRate: CLOCK, description };
  const frames = rate / 50;
  const packets = Array.from({ length: Math.ceil(samples.length / (frames * channels)) }, (_, i) => {
    // A new array is filled with zeros, so a short last part ends in silence: 700 samples give
    // three packets of 320, the last with 260 zeros.
    const part = new Int16Array(frames * channels);
    part.set(samples.subarray(i * part.length, (i + 1) * part.length));
    const data = Uint8Array.from(encoder.encode(Buffer.from(part.buffer), frames));
    return { packet: new EncodedPacket(data, 'key', i / 50, 1 / 50), meta: i ? undefined : { decoderConfig } };
  });
  // Frees the encoder's memory, which the garbage collector does not manage.
  encoder.delete();
  return packets;
}
