/*
 * Lists every media file of the world as a job with a path and a make function, and draws those
 * that are absent or older than the art sources. drawAllWorldMedia starts one process per
 * available processor, each given a share number and the number of shares;
 * drawFractionOfWorldPictures makes the files of one share. Once all the processes have ended, the
 * parent derives cover colours and focal points. Paths are relative to the working directory,
 * which must be the package folder even when this module is merely imported.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { castOutfits } from '../../../art/clothes/outfits';
import { renderPosterFigure } from '../../../art/covers/posters/figure';
import { player } from '../../../art/covers/posters/players';
import { portrait } from '../../../art/covers/posters/portrait';
import { storyCovers } from '../../../art/covers/prints';
import { wideStoryCovers } from '../../../art/covers/spreads';
import { storySettings } from '../../../art/covers/storySettings';
import { type FaceName, faces } from '../../../art/heads/faces';
import { faceMoods, type MoodName } from '../../../art/heads/moods';
import { playerFaces } from '../../../art/heads/players';
import { render } from '../../../art/lib/render';
import { placesByStory } from '../../../art/places';
import { printPlaceDrawing } from '../../../art/places/kit/printing';
import { samplePlayerFaces } from '../../../models/artist/samplePlayerFaces';
import { getLocationPicturePath } from '../../../world/locations';
import { tracks } from '../../../world/songs/music';
import { stories } from '../../../world/stories';
import { voices } from '../../../world/voices';
import type { ApplicationPicture } from '../picture';
import { drawSampleUserAvatar } from './avatars';
import { writeCoverColours } from './coverColours';
import { writePortraitFocalPoints } from './focalPoints';
import { drawGiftPicture, giftNames, icon, iconNames } from './icons';
import type { WorldMediaJob } from './job';
import { createNovelMediaJobs } from './novel';
import { createOpeningMediaJobs } from './openings';
import { drawReactionAnimation, reactions } from './reactions';
import { songCoverDrawings } from './sleeves';
import { synthesizeSampleSpeech } from './speech';
import { video } from './video';

/** npm runs scripts in the folder of the package. */
const world = join(process.cwd(), 'world');
const media = join(world, 'media');

const storiesWithAnimatedCovers = [
  'borrowed-winters',
  'orrin-deep',
  'ferrywoman',
  'quiet-fist',
  'luciernaga',
  'fallow-road',
  'tideglass',
];
/**
 * Keys are stories and must have an entry in wideStoryCovers; values name the music passed to the
 * video.
 */
const musicOfHomeScreenVideos: Record<string, string> = {
  'borrowed-winters': 'borrowed-winter',
  'orrin-deep': 'lamps-going-out',
  'old-iron': 'up-the-old-iron',
  'snow-line': 'rain-in-the-courtyard',
  'velvet-knives': 'velvet-at-midnight',
  'quiet-between': 'nine-thousand-asleep',
};

const names = Object.keys(storySettings);
const people = Object.keys(faces) as FaceName[];
const webp = { effort: 6, smartSubsample: true };

/**
 * Renders to a PNG buffer and opens that afresh, so callers can add their own resize and encoding.
 * Names come from storySettings, so a story there without an entry in storyCovers fails here, when
 * its job runs.
 */
const coverOf = async (name: string, width: number) =>
  sharp(await (await render(storyCovers[name]!(), width)).png().toBuffer());

/** Characters fill the width of a phone; authors are shown only at a small size. */
const portraitSize = (name: FaceName): [width: number, height: number] =>
  name.startsWith('creators/') ? [420, 700] : [780, 1300];

const sleeveOf = async (name: string, side: number) =>
  sharp(await (await render(songCoverDrawings[name]!(), side)).png().toBuffer());

/**
 * Lowers the quality until the file fits. A picture of 170 kB at 72 and 140 kB at 62 is returned
 * at 62. The last attempt, at 44, is returned whatever its size, so max is a goal and not a
 * guarantee. The pixels are buffered once, so a further attempt encodes again without drawing
 * again.
 */
async function compressPictureToMaxBytes(picture: sharp.Sharp, max = 150_000) {
  const pixels = await picture.png({ compressionLevel: 1 }).toBuffer();
  const pressed = (quality: number) =>
    sharp(pixels)
      .webp({ ...webp, quality })
      .toBuffer();
  for (const quality of [72, 62, 52]) {
    const bytes = await pressed(quality);
    if (bytes.length <= max) return bytes;
  }
  return pressed(44);
}

/**
 * The position of a job in this list decides which process draws it, so the list must come out in
 * the same order in every process. Building it draws nothing: the work waits inside make.
 */
const jobs: WorldMediaJob[] = [
  ...names.flatMap((name): WorldMediaJob[] => [
    {
      file: `covers/${name}.webp`,
      make: async () => (await coverOf(name, 1200)).webp({ ...webp, quality: 78 }).toBuffer(),
    },
    {
      file: `covers/${name}-small.webp`,
      // Drawn at 600 and reduced to 360, so that fine lines are averaged and not drawn at their
      // smallest.
      make: async () =>
        (await coverOf(name, 600))
          .resize(360)
          .webp({ ...webp, quality: 80 })
          .toBuffer(),
    },
  ]),
  ...people.flatMap((name): WorldMediaJob[] => [
    {
      file: `faces/${name}.webp`,
      make: async () => (await portrait(name, ...portraitSize(name))).webp({ ...webp, quality: 62 }).toBuffer(),
    },
    ...(name.startsWith('creators/')
      ? []
      : [
          {
            file: `figures/${name}.webp`,
            make: async () =>
              (await renderPosterFigure(name, 960, 1600)).webp({ ...webp, quality: 58, alphaQuality: 66 }).toBuffer(),
          },
        ]),
  ]),
  ...people
    .filter(name => name.split('/')[0]! in storySettings)
    .flatMap(name =>
      (Object.keys(faceMoods) as MoodName[]).map(mood => ({
        file: `figures/${name}-${mood}.webp`,
        // Moods are made only for people whose name starts with a story from storySettings, such
        // as borrowed-winters/caelan, and once for each mood.
        make: async () =>
          (await renderPosterFigure(name, 768, 1280, { mood }))
            .webp({ ...webp, quality: 40, alphaQuality: 40 })
            .toBuffer(),
      })),
    ),
  ...Object.entries(placesByStory).flatMap(([slug, { manner, views }]) =>
    Object.entries(views).map(([name, view]) => ({
      file: getLocationPicturePath(slug, name),
      make: async () => compressPictureToMaxBytes(printPlaceDrawing(view(), manner, 1152)),
    })),
  ),
  ...Object.entries(castOutfits).flatMap(([name, wardrobe]) =>
    Object.keys(wardrobe).map(outfit => ({
      file: `faces/${name}-${outfit}.webp`,
      // The part after the # tells portrait which outfit to use; the file name has a hyphen in its
      // place.
      make: async () =>
        (await portrait(`${name as FaceName}#${outfit}`, 780, 1300)).webp({ ...webp, quality: 62 }).toBuffer(),
    })),
  ),
  ...Object.keys(playerFaces).map(story => ({
    file: `faces/${story}/player.webp`,
    make: async () => (await player(story, 780, 1300)).webp({ ...webp, quality: 70 }).toBuffer(),
  })),
  ...Object.entries(samplePlayerFaces).map(([name, face], i) => ({
    file: `faces/readers/${name}.webp`,
    // The index i picks the background and pose, so a face inserted early in samplePlayerFaces
    // changes the avatars of those after it. Files already drawn keep their old look until they
    // are redrawn.
    make: async () =>
      sharp(await (await drawSampleUserAvatar(face, i, 480)).png().toBuffer())
        .resize(240)
        .webp({ ...webp, quality: 76 })
        .toBuffer(),
  })),
  ...Object.keys(reactions).flatMap(name => [
    { file: `gifs/${name}.webp`, make: () => drawReactionAnimation(name) },
    { file: `gifs/${name}-still.webp`, make: () => drawReactionAnimation(name, true) },
  ]),
  ...giftNames.map(name => ({ file: `gifts/${name}.webp`, make: () => drawGiftPicture(name) })),
  ...iconNames.map(name => ({ file: `icons/${name}.webp`, make: () => icon(name) })),
  ...[...new Set(tracks.map(({ cover }) => cover)), 'station'].flatMap((name): WorldMediaJob[] => [
    {
      file: `music/${name}.webp`,
      // Every cover named by a track, and station, needs a drawing in songCoverDrawings. The Set
      // keeps a cover shared by several tracks from being listed twice.
      make: async () =>
        (await sleeveOf(name, 480))
          .resize(360)
          .webp({ ...webp, quality: 80 })
          .toBuffer(),
    },
    {
      file: `music/${name}-large.webp`,
      make: async () => (await sleeveOf(name, 720)).webp({ ...webp, quality: 76 }).toBuffer(),
    },
  ]),
  ...voices.map(({ key, says, speaker }) => ({
    file: `voices/${key}.mp3`,
    make: async () => synthesizeSampleSpeech(says, speaker),
  })),
  ...stories.flatMap(({ slug, cast }) =>
    cast.flatMap(({ key, voice, page }) => {
      // Only characters with a spoken line and a voice found in voices get a file; the empty array
      // makes flatMap drop the others.
      const says = page?.says;
      const speaker = voices.find(one => one.key === voice)?.speaker;
      return says && speaker
        ? { file: `voices/${slug}-${key}.mp3`, make: async () => synthesizeSampleSpeech(says, speaker) }
        : [];
    }),
  ),
  ...createNovelMediaJobs(),
  ...createOpeningMediaJobs(),
  ...Object.keys(wideStoryCovers).map(name => ({
    file: `wide/${name}.webp`,
    make: async () => (await render(wideStoryCovers[name]!(), 1280)).webp({ ...webp, quality: 70 }).toBuffer(),
  })),
  ...storiesWithAnimatedCovers.flatMap(name => [
    { file: `films/${name}.mp4`, make: () => video(storyCovers[name]!, { width: 780, height: 1300, seconds: 4 }) },
    { file: `films/${name}-small.mp4`, make: () => video(storyCovers[name]!, { width: 360, height: 600, seconds: 4 }) },
  ]),
  ...Object.entries(musicOfHomeScreenVideos).map(([name, music]) => ({
    file: `films/${name}-intro.mp4`,
    make: () => video(wideStoryCovers[name]!, { width: 854, height: 480, seconds: 7, rate: '220k', music }),
  })),
];

/**
 * Picks out jobs whose files are shown as pictures: covers/old-iron-small.webp passes, while
 * covers/old-iron.webp and everything under figures or films does not.
 */
export const worldPictures: ApplicationPicture[] = jobs
  .filter(({ file }) => /^(covers\/.*-small|wide\/.*|faces\/.*)\.webp$/.test(file))
  .map(({ file }) => ({
    file: `../world/media/${file}`,
    width: 360,
    shown: file.startsWith('wide') ? 420 : file.startsWith('faces') ? 90 : 170,
    draw: () => '',
  }));

/**
 * Read once on load, folders included. The newest time stands for the whole art folder, so one
 * changed source makes every file out of date. Changes outside that folder, such as to a voice
 * line, do not count; name the file in only to draw it again.
 */
const sources = readdirSync('art', { recursive: true, encoding: 'utf8' }).map(
  file => statSync(join('art', file)).mtimeMs,
);
const newest = Math.max(...sources);
const isDrawn = (file: string) => existsSync(join(media, file)) && statSync(join(media, file)).mtimeMs > newest;

/**
 * With words given, files whose path contains one of them are drawn even if they are up to date:
 * old-iron selects its covers, wide picture and intro film alike. Without words, only absent or
 * outdated files remain.
 */
const selectFilesToDraw = (only: string[]) =>
  jobs.filter(({ file }) => (only.length ? only.some(word => file.includes(word)) : !isDrawn(file)));

export async function drawFractionOfWorldPictures(share: number, of: number, only: string[]) {
  // Selected by position in the full list, because parallel processes may have finished some files already.
  for (const { file, make } of selectFilesToDraw(only).filter(job => jobs.indexOf(job) % of === share)) {
    // One file at a time within a process; the parallel work comes from the number of processes.
    // With 4 shares, share 1 takes jobs 1, 5, 9 and so on, as far as they are selected.
    const bytes = await make();
    const path = join(media, file);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, bytes);
    console.log(`world/${file}  ${(bytes.length / 1024).toFixed(1)} kB`);
  }
}

export async function drawAllWorldMedia(only: string[] = []) {
  // With nothing to draw no process is started, but the colours and focal points below are still
  // written.
  const shares = selectFilesToDraw(only).length ? availableParallelism() : 0;
  await Promise.all(
    Array.from({ length: shares }, async (_, share) => {
      const artist = spawn(process.execPath, ['scripts/artWorld.mjs', `${share}`, `${shares}`, ...only], {
        stdio: 'inherit',
      });
      // Waits until the process has ended and its streams are closed. A non-zero code rejects the
      // whole call, so the steps after the drawing are skipped.
      const [code] = await once(artist, 'close');
      if (code) throw new Error(`Drawing the world ended with ${code}.`);
    }),
  );
  // Must follow the drawing, because the tones are measured from the finished covers and faces.
  await writeCoverColours(world);
  writePortraitFocalPoints(world);
}
