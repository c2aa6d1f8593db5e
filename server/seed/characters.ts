/*
 * Builds the character records of the sample world from the casts of its stories. Each role
 * becomes one complete public record, with its images, voices, texts and statistics. Numbers that
 * the story doesn't give are derived from the role's name and the story's fame and age, so they
 * look varied but don't change between starts. The records are built once when the module loads
 * and are offered both by story and as one list.
 */
import type { Character } from '@/types/character';
import { createMediaRef } from '../../kit/mediaRef';
import { createSampleId } from '../../world/ids';
import { stories } from '../../world/stories';
import type { CharacterIntroduction, SampleCharacter, Story } from '../../world/story';
import { commentCount } from '../../world/threads';
import { voices } from '../../world/voices';
import { entry, findSampleImageFiles, getSampleImageColourTone } from './media';
import { getPublicSampleUser, userId } from './people';
import { getPseudoRandomOfName, isoTimeHoursAgo } from './sampleValues';
import { listTagsOfSampleStory } from './tags';
import { createSampleVoiceRecord } from './voices';

const INITIALLY_VISIBLE_IMAGES = 4;

/**
 * The key is only unique within its story, so the slug belongs to the id. Other modules must use
 * this function to refer to a character.
 */
export const characterId = ({ slug }: Story, { key }: SampleCharacter) => createSampleId('character', `${slug}/${key}`);

const CHARACTER_LABELS = {
  en: { wants: 'Wants', but: 'Trouble is,', sounds: 'Sounds like', usual: 'Most days.' },
  de: { wants: 'Wünscht sich', but: 'Nur leider:', sounds: 'Klingt wie', usual: 'An den meisten Tagen.' },
  es: { wants: 'Quiere', but: 'Lo malo:', sounds: 'Suena a', usual: 'Casi siempre.' },
  ja: { wants: 'ねがい:', but: 'こまったところ:', sounds: '声:', usual: 'ふだんのすがた。' },
};

/**
 * Joins the greeting and three labelled lines with blank lines between them, as Markdown
 * paragraphs with bold labels.
 */
const introductionOf = (page: CharacterIntroduction, words: (typeof CHARACTER_LABELS)['en']) =>
  [page.meet, ...(['wants', 'but', 'sounds'] as const).map(line => `**${words[line]}** ${page[line]}`)].join('\n\n');

/**
 * Gives the shared voice of the role, but with the role's own recording as its sample if its page
 * has a spoken line. An unknown voice key gives an empty list.
 */
function voicesOf(slug: string, { key, voice, page }: SampleCharacter) {
  const says = page?.says;
  return voices
    .filter(one => one.key === voice)
    .map(createSampleVoiceRecord)
    .map(record =>
      says
        ? { ...record, samples: [{ voiceUrl: createMediaRef(`voices/${slug}-${key}.mp3`), transcription: says }] }
        : record,
    );
}

function characterRecord(story: Story, role: SampleCharacter): Character {
  const { slug, by, rating, language = 'en', fame, age } = story;
  // Languages without labels of their own use the English ones.
  const words = CHARACTER_LABELS[language as keyof typeof CHARACTER_LABELS] ?? CHARACTER_LABELS.en;
  const share = getPseudoRandomOfName(`${slug}/${role.key}`);
  const face = `faces/${slug}/${role.key}`;
  const portrait = entry(`${face}.webp`, 'appearance', words.usual);
  const outfits = Object.entries(role.outfits ?? {}).map(([name, what]) =>
    entry(`${face}-${name}.webp`, 'appearance', what),
  );
  const path = `figures/${slug}`;
  // The part of the file name after the key describes the image: "mo-smiling.webp" of a role named
  // Mo gives "Mo, smiling". For "mo.webp" the cut is empty and is filtered out, which leaves "Mo".
  // Images from the fifth on get true as the last argument.
  const figures = findSampleImageFiles(path, role.key).map((file, i) =>
    entry(
      file,
      'foreground',
      [role.name, file.slice(`${path}/${role.key}-`.length, -'.webp'.length)].filter(Boolean).join(', '),
      i >= INITIALLY_VISIBLE_IMAGES,
    ),
  );
  const media = [portrait, ...outfits, ...figures];
  // At most six lines, two from each source. They serve as example dialogue and count towards the
  // token estimate.
  const lines = [
    ...role.does.slice(0, 2),
    ...Object.values(role.knows).slice(0, 2),
    ...Object.values(role.says ?? {})
      .flat()
      .slice(0, 2),
  ];
  // A share of 0.5 gives version 2 and, for a story 10 days old, an edit 24 * 10 * 0.55 = 132
  // hours ago, which lies after the publication. With a fame of 10 it gives 10 * 9 * 0.8 = 72
  // likes and 320 chats. The token estimate takes four characters as one token, so 1200 characters
  // count as 300.
  return {
    _id: characterId(story, role),
    _userId: userId(by),
    user: getPublicSampleUser(by),
    creatorUsername: by,
    version: 1 + Math.floor(share * 3),
    createdAt: isoTimeHoursAgo(24 * (age + 12)),
    editedAt: isoTimeHoursAgo(24 * age * (0.3 + share / 2)),
    publishedAt: isoTimeHoursAgo(24 * age),
    status: 'approved',
    name: role.name,
    descriptionSummary: role.summary,
    description: role.page ? introductionOf(role.page, words) : role.about,
    promptDescription: role.about,
    exampleDialogue: lines.join('\n\n'),
    advancedMode: true,
    secretMode: false,
    languageCode: language,
    ...(role.english && {
      searchFields: {
        en: {
          descriptionSummary: role.english.summary,
          description: introductionOf(role.english.page, CHARACTER_LABELS.en),
        },
      },
    }),
    visibility: 'public',
    contentRating: rating ?? 'sfw',
    nsfw: rating === '18+',
    tags: listTagsOfSampleStory(story).slice(0, 3),
    media,
    _mediaIds: media.map(({ _id }) => _id),
    _defaultAppearanceMediaId: portrait._id,
    cover: {
      _id: portrait._id,
      url: portrait.url,
      width: portrait.width,
      height: portrait.height,
      point: portrait.point,
      ...getSampleImageColourTone(`${face}.webp`),
    },
    voices: voicesOf(slug, role),
    ...(role.sheet && { sheets: role.sheet }),
    estimatedPromptTokens: Math.ceil((role.about.length + lines.join('').length) / 4),
    engagement: {
      likeCount: Math.round(fame * 9 * (0.3 + share)),
      collectCount: Math.round(fame * 3 * (0.2 + share)),
      chatCount: Math.round(fame * 40 * (0.3 + share)),
      messageCount: Math.round(fame * 900 * (0.3 + share)),
      commentCount: commentCount(`${story.slug}/${role.key}`),
    },
  };
}

export const sampleCastByStory = new Map(
  stories.map(story => [story.slug, story.cast.map(role => characterRecord(story, role))]),
);

/**
 * Holds the same objects as the map, not copies, so a change to a record shows in both.
 */
export const characters = [...sampleCastByStory.values()].flat();
