/*
 * Converts the scripts of the sample novels into finished visual novel books, keyed by playthrough
 * id. Each chapter is turned into scenes by matching the figure named in the script to the cast of
 * the story, while file paths for voice, place and figure come from the script helper. Title,
 * summary and language are taken from the storyline record, so stories and cast must be built
 * first.
 */
import type { VisualNovelChapter, VisualNovelScene } from '@/types/message';
import type { VisualNovelBook } from '@/types/visualNovel';
import { createMediaRef } from '../../kit/mediaRef';
import { createSampleId } from '../../world/ids';
import { novels } from '../../world/novels';
import { getNovelSceneFilePaths, type NovelChapter } from '../../world/novels/script';
import { sampleCastByStory } from './characters';
import { getPublicSampleUser } from './people';
import { storylines } from './storylines';

const VIEWS = 2183;
/** Price of a chapter in units of 100 credits. */
const PRICE = 0.024;

function chapterRecord(slug: string, chapter: NovelChapter, index: number): VisualNovelChapter {
  const cast = sampleCastByStory.get(slug)!;
  const scenes = chapter.scenes.map(({ shows = '', says, tells = '' }, i): VisualNovelScene => {
    const { place, figure, voice } = getNovelSceneFilePaths(slug, chapter, index, i);
    // Splits a direction into a figure and a mood: "mara smile" and "mara/coat smile" both give
    // "mara" and "smile". Text of another form leaves both undefined, and then no person is found.
    const [, key, mood] = /^(\w+)(?:[^\w\s]\S*)? (\w+)$/.exec(shows) ?? [];
    // The script names a figure by the file name of the cover, not by the name readers see.
    const person = cast.find(({ cover }) => key && cover?.url?.endsWith(`/${key}.webp`));
    // A spoken line needs a direction that matches a cast member, otherwise reading the id throws.
    // Narration may still show a person, who is then described but does not speak.
    return {
      speaker: says ? person!._id : 'narrator',
      characterName: says && person?.name,
      content: says ?? tells,
      ttsChunkUrl: createMediaRef(voice),
      backgroundMediaUrl: createMediaRef(place),
      foregroundMediaUrl: figure ? createMediaRef(figure) : false,
      foregroundMediaDescription: person && `${person.name}, ${mood}`,
    };
  });
  // Ids count chapters from 1, while the file path helper above gets the index from 0. The usage
  // entry records 0.024, which is 2.4 credits.
  return {
    _id: createSampleId('visual-novel', `${slug}/${index + 1}`),
    streaming: false,
    scenes,
    imageGenUsages: [
      { _id: createSampleId('usage', `${slug}/${index + 1}`), totalCost: PRICE, balanceTypes: ['free'] },
    ],
  };
}

/** Sample visual novels, by the id of their playthrough. */
export const sampleVisualNovels = new Map(
  novels.map(({ slug, by, chapters }): [string, VisualNovelBook] => {
    const { _id, title, plotSummary, searchFields, languageCode } = storylines.find(
      one => one._id === createSampleId('storyline', slug),
    )!;
    // Null is turned into undefined further down for the id and the cover.
    const { _id: owner, username, cover } = getPublicSampleUser(by);
    const faces = sampleCastByStory.get(slug)!.map(({ name, cover: face }) => ({ name, firstMedia: face }));
    return [
      createSampleId('visual-novel', slug),
      {
        visibility: 'public',
        visualNovels: chapters.map((chapter, i) => chapterRecord(slug, chapter, i)),
        storylineSnapshot: { _id, title, plotSummary, searchFields },
        owner: { _id: owner ?? undefined, username, cover: cover ?? undefined },
        characters: faces,
        languageCode: languageCode ?? undefined,
        viewCount: VIEWS,
      },
    ];
  }),
);
