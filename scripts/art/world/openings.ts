/*
 * Lists the jobs that draw the manga pages and video openings. Each text is parsed into cuts with
 * the cast of its story. A page goes from `inker` through sharp to WebP, while a beat is given
 * speech, then filmed, and yields a clip and a poster from one shared run. The drawing waits until
 * a job's `make` is called.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { createMediaRef } from '../../../kit/mediaRef';
import { createSimulatedDelays } from '../../../kit/simulatedDelays';
import { createComicArtist } from '../../../models/artist/comics/comicArtist';
import { parseManuscript } from '../../../models/artist/comics/manuscript';
import { createSpeechSynthesizer } from '../../../models/voices/speech';
import { openStore } from '../../../server/collections';
import { addSpeechToShots } from '../../../server/comics/videos';
import { createMediaFileStorage } from '../../../server/media/files';
import { sampleCastByStory } from '../../../server/seed/characters';
import { getOpeningMediaFilePaths, mangaAndVideoOpenings } from '../../../world/openings';
import type { WorldMediaJob } from './job';

const PORTRAIT_VIDEO_SIZE = { width: 480, height: 854 };
const PAGE_WIDTH = 800;

const inker = createComicArtist(createMediaFileStorage(null, openStore(null)), createSimulatedDelays());
const speech = createSpeechSynthesizer();

const cutsOf = (slug: string, text: string) =>
  parseManuscript(text, sampleCastByStory.get(slug)!, { _id: slug, url: createMediaRef(`scenes/${slug}.webp`) })!.cuts;

/** Compresses a video again: the server's videos are large files, because it has no time to compress them well. */
function compressed(clip: Uint8Array): Buffer {
  // ffmpeg works on files here, so the bytes take a detour through a folder whose random suffix
  // keeps separate runs apart.
  const folder = mkdtempSync(join(tmpdir(), 'clip-'));
  const [from, to] = [join(folder, 'clip.webm'), join(folder, 'clip.mp4')];
  writeFileSync(from, clip);
  // `yuv420p` is the pixel format that players support most widely, and `faststart` moves the
  // index to the front, so playback can begin before the whole file has loaded.
  const picture = '-c:v libx264 -preset veryslow -crf 27 -pix_fmt yuv420p -movflags +faststart';
  const sound = '-c:a aac -b:a 40k -ar 24000 -ac 1';
  const { status, stderr } = spawnSync('ffmpeg', `-loglevel error -i ${from} ${picture} ${sound} ${to}`.split(' '));
  if (status) throw new Error(String(stderr));
  const bytes = readFileSync(to);
  rmSync(folder, { recursive: true });
  return bytes;
}

/** The first picture of a story has to show its location, even if the story begins with action. */
const inPlace = (takes: Awaited<ReturnType<typeof addSpeechToShots>>) =>
  takes.map((take, i) => ({ ...take, isLoud: take.isLoud && i > 0 }));

/** Keeps this process running until the work is done, because the server's worker threads don't. */
function awake<Result>(work: Promise<Result>) {
  // The callback does nothing; a pending timer is enough to keep the event loop alive. It is
  // cleared after a failure too, or the process would not exit.
  const timer = setInterval(() => {}, 60_000);
  return work.finally(() => clearInterval(timer));
}

export const createOpeningMediaJobs = (): WorldMediaJob[] =>
  mangaAndVideoOpenings.flatMap(({ slug, pages, beats }) => [
    ...pages.map((text, i) => ({
      file: getOpeningMediaFilePaths(slug, i).page,
      make: async () =>
        sharp(await awake(inker.page(cutsOf(slug, text), i)))
          .resize(PAGE_WIDTH)
          .webp({ effort: 6, quality: 78, smartSubsample: true })
          .toBuffer(),
    })),
    ...beats.flatMap((text, i) => {
      // Holds the promise rather than the result, so the clip and the poster share one filming
      // even if both are asked for before it ends. A failure is shared as well.
      let made: ReturnType<typeof inker.film> | undefined;
      const video = () => {
        made ??= awake(
          addSpeechToShots(cutsOf(slug, text), { speech, settings: {} }).then(takes =>
            inker.film(inPlace(takes), PORTRAIT_VIDEO_SIZE),
          ),
        );
        return made;
      };
      const { clip, poster } = getOpeningMediaFilePaths(slug, i);
      return [
        { file: clip, make: async () => compressed((await video()).clip) },
        { file: poster, make: async () => Buffer.from((await video()).poster) },
      ];
    }),
  ]);
