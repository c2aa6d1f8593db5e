import { inLightOf } from '../../../server/novels/light';
import { novels } from '../../../server/world/novels';
import { filesOf } from '../../../server/world/novels/script';
import type { Job } from './draw';
import { type FaceName, faces } from './faces';
import { sprite } from './figures';
import { Canvas } from './light';
import { type Mood, moods } from './moods';
import type { Face } from './people';
import { speak } from './speech';
import { type PlaceName, places } from './stage';

const webp = { effort: 6, quality: 80, smartSubsample: true };

async function paint(name: PlaceName, width = 720) {
  const canvas = new Canvas(width, Math.round((width * 16) / 9));
  places[name](canvas, canvas.depth);
  canvas.bloom(0.4);
  return (await canvas.develop({ grain: 0.006 })).webp(webp).toBuffer();
}

/** How people look when something has happened to them. */
const changes: Record<string, Partial<Face>> = { free: { wear: [] } };

/** "caelan-free laugh", in the light of a place. Those who speak with him look at him. */
async function stand(slug: string, shows: string, place: PlaceName) {
  const [who = '', mood] = shows.split(' ');
  const [name, change = ''] = who.split('-');
  const cast = Object.keys(faces).filter(one => one.startsWith(`${slug}/`));
  const figure = `${slug}/${name}` as FaceName;
  const face = { ...faces[figure], ...moods[mood as Mood], ...changes[change] };
  const cutOut = await sprite(face, { story: slug, flip: cast.indexOf(figure) > 0 });
  // Its light is there in a sketch, too.
  return inLightOf(await paint(place, 180), await cutOut.webp({ lossless: true }).toBuffer());
}

/** The pictures and voices of the visual novels that come with the world, each drawn and spoken once. */
export function novelJobs(): Job[] {
  const jobs = new Map<string, Job['make']>();
  for (const { slug, chapters, narrator, speakers } of novels) {
    for (const [i, chapter] of chapters.entries()) {
      for (const [k, { shows, says, tells = '' }] of chapter.scenes.entries()) {
        const files = filesOf(slug, chapter, i, k);
        const place = chapter.place as PlaceName;
        const speaker = says ? speakers[shows!.split(/[ -]/)[0]!]! : narrator;
        jobs.set(files.place, () => paint(place));
        if (files.figure) jobs.set(files.figure, () => stand(slug, shows!, place));
        jobs.set(files.voice, async () => speak(says ?? tells, speaker));
      }
    }
  }
  return [...jobs].map(([file, make]) => ({ file, make }));
}
