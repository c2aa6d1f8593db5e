import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { make as record } from '../../../server/music/studio/recording';
import { render } from '../lib/render';
import { compose, gather } from './compose';
import { type Cover, covers } from './covers';
import { Canvas, clamp, type Mask } from './light';
import { air } from './scenery';

interface Shot {
  width: number;
  height: number;
  seconds: number;
  fps?: number;
  /** A loop breathes and comes back; a run travels into the picture. */
  move: 'loop' | 'run';
  rate: string;
  /** A piece of music that plays under it and fades at the end. */
  music?: string;
}

/** A cover that moves: the people stand nearer than the scene, so they shift against it as the view does. */
export async function film(name: string, shot: Shot): Promise<Buffer> {
  const { width, height, move } = shot;
  const cover = covers[name]!;
  const scale = 1.2;
  const [w, h] = [Math.round(width * scale), Math.round(height * scale)];
  const isWide = width > height;
  const back = compose(cover, w, h, { people: false, drift: false, stage: true });
  const front = new Canvas(w, h);
  front.data.set(back.data);
  const people = gather(front, cover, isWide);
  const near = matte(front, cover, isWide);
  const mask = people.map((value, i) => Math.max(value, near[i]!));

  return roll(shot, async time => {
    const sway = move === 'loop' ? Math.sin(time * Math.PI * 2) : time * 2 - 1;
    const closer = move === 'loop' ? 0.5 - 0.5 * Math.cos(time * Math.PI * 2) : time;
    const view = new Canvas(width, height);
    look(view, back, null, 1 - closer * 0.04, sway * 0.006);
    if (cover.air) {
      const [what, colour, options] = cover.air;
      air(view, what, colour, { ...options, time });
    }
    look(view, front, mask, 1 - closer * 0.1, sway * -0.012);
    return (await view.develop({ grain: 0 })).raw().toBuffer();
  });
}

/** A printed cover that moves, drawn anew for every picture. */
export const printedFilm = (print: (time: number) => string, shot: Shot) =>
  roll(shot, async time =>
    (await render(print(time), shot.width))
      .resize(shot.width, shot.height)
      .flatten()
      .toColourspace('srgb')
      .raw()
      .toBuffer(),
  );

/** Pictures of a time from 0 to 1, with their music, as a film. */
async function roll(
  { width, height, seconds, fps = 24, rate, music }: Shot,
  pictureAt: (time: number) => Promise<Buffer>,
): Promise<Buffer> {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const file = join(folder, 'film.mp4');
  const tune = join(folder, 'music.mp3');
  if (music) writeFileSync(tune, await record({ name: music }));
  const sound = music
    ? `-i ${tune} -map 0:v -map 1:a -c:a aac -b:a 40k -af afade=t=in:d=0.6,afade=t=out:st=${seconds - 1.2}:d=1.2 -t ${seconds}`
    : '-an';
  const picture = `-c:v libx264 -preset veryslow -b:v ${rate} -maxrate ${rate} -bufsize ${rate} -pix_fmt yuv420p -movflags +faststart`;
  const encoder = spawn(
    'ffmpeg',
    `-y -loglevel error -f rawvideo -pix_fmt rgb24 -s ${width}x${height} -r ${fps} -i - ${sound} ${picture} ${file}`.split(
      ' ',
    ),
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const frames = Math.round(seconds * fps);
  for (let frame = 0; frame < frames; frame++) {
    const pixels = await pictureAt(frame / frames);
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await once(encoder, 'close');
  if (code) throw new Error(`ffmpeg ended with ${code}`);
  const bytes = readFileSync(file);
  rmSync(folder, { recursive: true });
  return bytes;
}

/** Draws what stands before everybody, and tells where it is: what covers black and white alike, or shines on black. */
function matte(front: Canvas, { near }: Cover, isWide: boolean): Mask {
  const { width, height, depth } = front;
  const [black, white] = [new Canvas(width, height), new Canvas(width, height)];
  white.data.fill(1);
  for (const canvas of [black, white, front]) near?.(canvas, depth, isWide ? 0.56 : 1);
  return new Float32Array(width * height).map((_, i) =>
    clamp(Math.max(1 - (white.data[i * 3 + 1]! - black.data[i * 3 + 1]!), black.data[i * 3 + 1]! * 4)),
  );
}

/** Draws a part of a larger picture: `part` of its width, shifted sideways. */
function look(view: Canvas, from: Canvas, mask: Float32Array | null, part: number, shift: number) {
  const zoom = 0.93 * part;
  for (let row = 0, i = 0; row < view.height; row++) {
    const y = ((row + 0.5) / view.height - 0.5) * zoom * from.height + from.height / 2 - 0.5;
    const iy = Math.floor(y);
    const fy = y - iy;
    for (let column = 0; column < view.width; column++, i++) {
      const x = (((column + 0.5) / view.width - 0.5) * zoom + shift) * from.width + from.width / 2 - 0.5;
      const ix = Math.floor(x);
      const fx = x - ix;
      const a = iy * from.width + ix;
      const b = a + from.width;
      const [p, q, r, s] = [(1 - fx) * (1 - fy), fx * (1 - fy), (1 - fx) * fy, fx * fy];
      const seen = mask ? mask[a]! * p + mask[a + 1]! * q + mask[b]! * r + mask[b + 1]! * s : 1;
      if (seen < 0.003) continue;
      for (let c = 0; c < 3; c++) {
        const value =
          from.data[a * 3 + c]! * p +
          from.data[a * 3 + 3 + c]! * q +
          from.data[b * 3 + c]! * r +
          from.data[b * 3 + 3 + c]! * s;
        view.data[i * 3 + c] = view.data[i * 3 + c]! * (1 - seen) + value * seen;
      }
    }
  }
}
