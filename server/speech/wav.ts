/** Samples a second, of 16 bits each. */
export const RATE = 16_000;

/**
 * In milliseconds, rounded: 8,000 samples give 500.
 */
export const durationOf = (samples: Int16Array) => Math.round((samples.length / RATE) * 1000);

export function joined(sounds: readonly Int16Array[]) {
  // A typed array can't grow, so the full length is summed first. An empty list gives an empty
  // array.
  const whole = new Int16Array(sounds.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const sound of sounds) {
    whole.set(sound, at);
    at += sound.length;
  }
  return whole;
}

/** The samples as a file that players know. */
export function wavOf(samples: Int16Array) {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  // The size leaves out the first 8 bytes of the 44-byte header, hence 36.
  header.writeUInt32LE(36 + samples.byteLength, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.byteLength, 40);
  // Offset and length are passed because the samples may be a view of a larger buffer.
  return Buffer.concat([header, Buffer.from(samples.buffer, samples.byteOffset, samples.byteLength)]);
}
