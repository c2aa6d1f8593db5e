import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { compose } from './compose';
import { covers } from './covers';
import { type FaceName, faces } from './faces';
import { figure, type Mood, moods, portrait } from './figures';
import { film } from './film';

/** npm runs its commands in the folder of the package. */
const media = join(process.cwd(), 'server', 'world', 'media');

/** Stories whose covers move, and those that the home screen opens with. */
const moving = ['borrowed-winters', 'orrin-deep', 'ferrywoman', 'quiet-fist', 'luciernaga', 'fallow-road', 'tideglass'];
const heroes = ['borrowed-winters', 'orrin-deep', 'old-iron', 'snow-line', 'velvet-knives', 'quiet-between'];
/** Stories whose people can show every mood, for the visual novel. */
const novels = ['borrowed-winters', 'villain-probation', 'wrong-window', 'hollin-moor'];

interface Job {
  file: string;
  make: () => Promise<Buffer>;
}

const names = Object.keys(covers);
const people = Object.keys(faces) as FaceName[];
const webp = { effort: 6, smartSubsample: true };

const jobs: Job[] = [
  ...names.flatMap((name): Job[] => [
    {
      file: `covers/${name}.webp`,
      make: async () => (await compose(covers[name]!, 600, 1000).develop()).webp({ ...webp, quality: 82 }).toBuffer(),
    },
    {
      file: `covers/${name}-small.webp`,
      make: async () =>
        (await compose(covers[name]!, 600, 1000).develop({ grain: 0.008 }))
          .resize(360)
          .webp({ ...webp, quality: 80 })
          .toBuffer(),
    },
    {
      file: `scenes/${name}.webp`,
      make: async () =>
        (await compose(covers[name]!, 576, 1024, { people: false }).develop({ grain: 0.008 }))
          .webp({ ...webp, quality: 76 })
          .toBuffer(),
    },
  ]),
  ...people.flatMap((name): Job[] => [
    {
      file: `faces/${name}.webp`,
      make: async () => (await portrait(name, 420, 700)).webp({ ...webp, quality: 80 }).toBuffer(),
    },
    ...(name.startsWith('creators/')
      ? []
      : [
          {
            file: `figures/${name}.webp`,
            make: async () =>
              (await figure(name, 480, 800)).webp({ ...webp, quality: 78, alphaQuality: 80 }).toBuffer(),
          },
        ]),
  ]),
  ...people
    .filter(name => novels.includes(name.split('/')[0]!))
    .flatMap(name =>
      (Object.keys(moods) as Mood[]).map(mood => ({
        file: `figures/${name}-${mood}.webp`,
        make: async () =>
          (await figure(name, 384, 640, mood)).webp({ ...webp, quality: 74, alphaQuality: 70 }).toBuffer(),
      })),
    ),
  ...heroes.map(name => ({
    file: `wide/${name}.webp`,
    make: async () => (await compose(covers[name]!, 1280, 720).develop()).webp({ ...webp, quality: 82 }).toBuffer(),
  })),
  ...moving.map(name => ({
    file: `films/${name}.mp4`,
    make: () => film(name, { width: 360, height: 600, seconds: 4, move: 'loop', rate: '520k' }),
  })),
  ...heroes.map(name => ({
    file: `films/${name}-intro.mp4`,
    make: () => film(name, { width: 960, height: 540, seconds: 8, move: 'run', rate: '700k' }),
  })),
];

/** Draws the pictures and films of the sample world, or those whose file name holds one of the given words. */
export async function drawWorld(only: string[] = []) {
  let total = 0;
  for (const { file, make } of jobs.filter(job => !only.length || only.some(word => job.file.includes(word)))) {
    const bytes = await make();
    const path = join(media, file);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, bytes);
    total += bytes.length;
    console.log(`world/${file}  ${(bytes.length / 1024).toFixed(1)} kB`);
  }
  return total;
}
