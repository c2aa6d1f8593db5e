/** MP3 frame header: 32 kbit/s, 44.1 kHz, mono. */
const HEAD = [0xff, 0xfb, 0x10, 0xc0];
/**
 * 144 × 32,000 / 44,100 bytes, rounded down.
 */
const LENGTH = 104;
const SECONDS = 1152 / 44_100;

export function createSilentMp3(seconds: number) {
  const frame = Buffer.alloc(LENGTH);
  frame.set(HEAD);
  // Rounds up: 1 second is 38.28 frames, so 39 are joined.
  return Buffer.concat(Array.from({ length: Math.ceil(seconds / SECONDS) }, () => frame));
}
