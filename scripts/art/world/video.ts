/*
 * Renders a film frame by frame and pipes the raw pixels to ffmpeg, which encodes them as H.264
 * with optional music. The temporary folder holds the music and the finished file until its bytes
 * are read.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { render } from '../../../art/lib/render';
import { make as record } from '../../../models/composer/studio/recording';

const FPS = 24;

interface Shot {
  width: number;
  height: number;
  seconds: number;
  /** Maximum bitrate; without it, the quality setting decides. */
  rate?: string;
  music?: string;
}

/**
 * Without this metadata, players guess the colour space from the height, and large videos looked different from their
 * still images.
 */
const COLOURS =
  '-vf scale=out_color_matrix=bt709:out_range=tv -colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv';

export async function video(
  print: (time: number) => string,
  { width, height, seconds, rate, music }: Shot,
): Promise<Buffer> {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const file = join(folder, 'film.mp4');
  const tune = join(folder, 'music.mp3');
  // Written before ffmpeg starts, because ffmpeg opens it as an input.
  if (music) writeFileSync(tune, await record({ name: music }));
  // The fade-out begins 1.2 seconds before the end, at 8.8 for a film of 10 seconds.
  const sound = music
    ? `-i ${tune} -map 0:v -map 1:a -c:a aac -b:a 40k -af afade=t=in:d=0.6,afade=t=out:st=${seconds - 1.2}:d=1.2 -t ${seconds}`
    : '-an';
  const size = rate ? `-b:v ${rate} -maxrate ${rate} -bufsize ${rate}` : '-crf 19 -tune animation';
  const coding = `${COLOURS} -c:v libx264 -preset veryslow ${size} -pix_fmt yuv420p -movflags +faststart`;
  const encoder = spawn(
    'ffmpeg',
    `-y -loglevel error -f rawvideo -pix_fmt rgb24 -s ${width}x${height} -r ${FPS} -i - ${sound} ${coding} ${file}`.split(
      ' ',
    ),
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const frames = Math.round(seconds * FPS);
  for (let frame = 0; frame < frames; frame++) {
    // Time starts at 0 and stays below 1: two seconds make 48 frames, the last at 47/48.
    const picture = await render(print(frame / frames), width);
    // Dropping the alpha channel leaves the three bytes per pixel that rgb24 expects.
    const pixels = await picture.resize(width, height).flatten().toColourspace('srgb').raw().toBuffer();
    // Waiting for the drain keeps frames from piling up in memory when encoding is slower than
    // drawing.
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  // Ending the input tells ffmpeg that no more frames follow. Without it, the wait for close would
  // not finish.
  encoder.stdin.end();
  const [code] = await once(encoder, 'close');
  if (code) throw new Error(`ffmpeg ended with ${code}`);
  const bytes = readFileSync(file);
  rmSync(folder, { recursive: true });
  return bytes;
}
