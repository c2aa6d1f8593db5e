/** Each frame of the video is complete, and all have the same header. */
export function extractVideoFrames(video: Buffer) {
  const first = video.indexOf(Buffer.from([0x9d, 0x01, 0x2a]));
  const mark = video.subarray(first, first + 7);
  const starts: number[] = [];
  for (let at = first; at >= 0; at = video.indexOf(mark, at + 1)) starts.push(at - 3);
  return starts.map((start, i) => {
    const data = video.subarray(start, starts[i + 1] ?? video.length);
    const length = data.length - (data.length % 2);
    const head = Buffer.from('RIFF\0\0\0\0WEBPVP8 \0\0\0\0');
    head.writeUInt32LE(length + 12, 4);
    head.writeUInt32LE(length, 16);
    return Buffer.concat([head, data.subarray(0, length)]);
  });
}
