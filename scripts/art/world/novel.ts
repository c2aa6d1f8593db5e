/*
 * Lists the media jobs for the novels: a background, a voice clip and, where there is a path for
 * one, a figure for each scene. Building the list draws and speaks nothing; that happens when a
 * job's `make` is called. `stand` paints the place again in small, to fit the person to its light.
 */
import { renderPosterFigure } from '../../../art/covers/posters/figure';
import type { Face } from '../../../art/heads/face';
import { type FaceName, faces } from '../../../art/heads/faces';
import type { MoodName } from '../../../art/heads/moods';
import { placesByStory as storyPlaces } from '../../../art/places';
import { printPlaceDrawing } from '../../../art/places/kit/printing';
import { matchPersonToLightOfPlace } from '../../../models/artist/roomLight';
import { novels } from '../../../world/novels';
import { getNovelSceneFilePaths } from '../../../world/novels/script';
import type { WorldMediaJob } from './job';
import { synthesizeSampleSpeech } from './speech';

const webp = { effort: 6, quality: 80, smartSubsample: true };

/**
 * Places whose view goes by another name: `thaw` is painted with the view `noon`. A name not
 * listed here is used as it is.
 */
const lightingOfBackgrounds: Record<string, string> = { hall: '', thaw: 'noon', shoes: 'lamplight', mountain: 'dawn' };

function paint(slug: string, name: string, width = 720) {
  const { manner, views } = storyPlaces[slug]!;
  return printPlaceDrawing(views[lightingOfBackgrounds[name] ?? name]!(), manner, width)
    .webp(webp)
    .toBuffer();
}

const appearanceAfterEvents: Record<string, Partial<Face>> = { free: { wear: [] } };

/** `shows` is a character and an expression, such as "caelan-free laugh". */
async function stand(slug: string, shows: string, place: string) {
  const [who = '', mood] = shows.split(' ');
  const [name, change = ''] = who.split('-');
  const cast = Object.keys(faces).filter(one => one.startsWith(`${slug}/`));
  const person = `${slug}/${name}` as FaceName;
  // "caelan-free laugh" arrives as name `caelan`, change `free` and mood `laugh`. `isLeft` is
  // false for the story's first face in `faces` and true for later ones, so the key order there
  // matters.
  const felt = { mood: mood as MoodName, changed: appearanceAfterEvents[change], isLeft: cast.indexOf(person) > 0 };
  const cutOut = renderPosterFigure(person, 720, 1280, felt);
  return matchPersonToLightOfPlace(await paint(slug, place, 180), await cutOut.webp({ lossless: true }).toBuffer());
}

export function createNovelMediaJobs(): WorldMediaJob[] {
  // Keyed by file, so scenes that share a path yield one job.
  const jobs = new Map<string, WorldMediaJob['make']>();
  for (const { slug, chapters, narrator, speakers } of novels) {
    for (const [i, chapter] of chapters.entries()) {
      for (const [k, { shows, says, tells = '' }] of chapter.scenes.entries()) {
        const files = getNovelSceneFilePaths(slug, chapter, i, k);
        // A scene with `says` must also have `shows`, whose part before the first space or hyphen
        // picks the voice.
        const speaker = says ? speakers[shows!.split(/[ -]/)[0]!]! : narrator;
        jobs.set(files.place, () => paint(slug, chapter.place));
        if (files.figure) jobs.set(files.figure, () => stand(slug, shows!, chapter.place));
        jobs.set(files.voice, async () => synthesizeSampleSpeech(says ?? tells, speaker));
      }
    }
  }
  return [...jobs].map(([file, make]) => ({ file, make }));
}
