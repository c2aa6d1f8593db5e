const KBITS = {
  new: [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
  old: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
};
/** Sample rates by MPEG version (two bits); the second value is reserved. */
const RATES = [[11_025, 12_000, 8000], null, [22_050, 24_000, 16_000], [44_100, 48_000, 32_000]];
const LAYER_3 = 0b01;

function readMp3Frame(data: Buffer, at: number) {
  if (at + 4 > data.length || data[at] !== 0xff || data[at + 1]! >> 5 !== 0b111) return null;
  const second = data[at + 1]!;
  const third = data[at + 2]!;
  const version = (second >> 3) & 0b11;
  const isNew = version === 3;
  const rate = RATES[version]?.[(third >> 2) & 0b11];
  const kbits = KBITS[isNew ? 'new' : 'old'][third >> 4];
  if (((second >> 1) & 0b11) !== LAYER_3 || !rate || !kbits) return null;
  const samples = isNew ? 1152 : 576;
  return { length: Math.floor((samples * 125 * kbits) / rate) + ((third >> 1) & 1), seconds: samples / rate };
}

export function findMp3AudioStart(data: Buffer) {
  if (data.toString('latin1', 0, 3) !== 'ID3' || data.length < 10) return 0;
  const size = [6, 7, 8, 9].reduce((sum, at) => sum * 128 + (data[at]! & 0x7f), 0);
  return 10 + size;
}

/** Scanning a file blocks the server. */
const MAX_FALSE_FRAME_HEADERS = 100_000;

/** Returns a value above `max` for longer files, and null if the file is no MP3. */
export function getMp3DurationSeconds(data: Buffer, max = Number.POSITIVE_INFINITY): number | null {
  const start = findMp3AudioStart(data);
  let at = start;
  let sound = 0;
  let seconds = 0;
  let misses = 0;
  while (at >= 0 && at < data.length && misses < MAX_FALSE_FRAME_HEADERS) {
    const frame = readMp3Frame(data, at);
    if (frame) {
      sound += Math.min(frame.length, data.length - at);
      seconds += frame.seconds;
      at += frame.length;
      // Stops early, because a file with millions of tiny frames would block the server.
      if (seconds > max) return seconds;
    } else {
      misses += 1;
      at = data.indexOf(0xff, at + 1);
    }
  }
  // Files in other formats can also contain bytes that look like a few MP3 frames.
  return sound > (data.length - start) / 2 ? seconds : null;
}
