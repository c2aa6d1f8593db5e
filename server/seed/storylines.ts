/*
 * Assembles the full storyline records from the short story definitions, the cast, music, gifts,
 * comments and the files on disk. The work happens once when the module loads, and the file checks
 * are synchronous. Optional parts such as a video, a soundtrack or functions add their fields only
 * where they exist. Engagement numbers are invented from fame and hashes of the slug, so they stay
 * the same between starts. Token counts are rough, and the seed index later replaces them.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Character } from '@/types/character';
import type { ToolSetting } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { createMediaRef } from '../../kit/mediaRef';
import { table } from '../../kit/table';
import { createSampleId } from '../../world/ids';
import { getLocationPicturePath, locationsByStory } from '../../world/locations';
import { stories } from '../../world/stories';
import type { Story, StoryFunctions } from '../../world/story';
import { commentCount } from '../../world/threads';
import { sampleCastByStory } from './characters';
import { countSampleGifts } from './gifts';
import { entry, getSampleImageColourTone } from './media';
import { createSamplePlaylistId, samplePlaylistRecords } from './music';
import { getPublicSampleUser, userId } from './people';
import { getPseudoRandomOfName, isoTimeHoursAgo } from './sampleValues';
import { listTagsOfSampleStory } from './tags';

export const storylineId = (slug: string) => createSampleId('storyline', slug);

/**
 * Maps a story slug to a playlist key. Several stories may share a playlist, and a story without
 * an entry simply has no soundtrack.
 */
const soundtracks: Record<string, string> = table({
  amayadori: 'umbrella-single',
  'borrowed-winters': 'under-and-over',
  'broken-sky': 'weather-elsewhere',
  'fallow-road': 'mum-has-heard-it',
  ferrywoman: 'under-and-over',
  'four-miles': 'the-plan',
  'house-count': 'one-lamp-on',
  interpreter: 'loud-rooms',
  'kestrel-bridge': 'getaway',
  'last-horse': 'no-map',
  'last-season': 'stage-single',
  luciernaga: 'luciernaga',
  'milk-round': 'one-lamp-on',
  'no-such-monday': 'almost-saying-it',
  'old-iron': 'last-boss',
  'orrin-deep': 'under-and-over',
  'quiet-between': 'small-hours',
  'room-zero': 'one-lamp-on',
  'saffron-clerk': 'saffron-single',
  'school-of-losing': 'mum-has-heard-it',
  'seven-minutes': 'weather-elsewhere',
  'small-sun': 'weather-elsewhere',
  'storm-called-mildred': 'weather-elsewhere',
  'tamarind-house': 'the-plan',
  tideglass: 'one-lamp-on',
  'snow-line': 'locked-from-the-inside',
  'upper-marl': 'one-lamp-on',
  'used-dragon': 'mum-has-heard-it',
  'velvet-knives': 'second-coffee',
  'villain-probation': 'mum-has-heard-it',
  'wrong-window': 'rainy-windows',
});

/**
 * Gives undefined when the film is not on disk, so the caller can leave the field out and not
 * point to a file that does not exist.
 */
const video = (name: string) =>
  existsSync(join(__dirname, '..', '..', 'world', 'media', 'films', `${name}.mp4`))
    ? createMediaRef(`films/${name}.mp4`)
    : undefined;
/**
 * Assumes four characters per token and rounds up, so 10 characters count as 3 and an empty text
 * as 0.
 */
const tokens = (text: string) => Math.ceil(text.length / 4);

/**
 * Endings are on unless a story says otherwise, so even an empty object yields that one setting.
 * Stats and codex need both their data and a mode: a story with a codex but no mode gets no codex
 * tool.
 */
function toolSettings({ dice, endings = 'default-on', stats, codex, mode }: Partial<StoryFunctions>): ToolSetting[] {
  // Returns a list of one or none, so that an unset tool disappears when the results are spread
  // together.
  const setting = (toolId: string, use: ToolSetting['mode'], enabledFunctions?: string[]): ToolSetting[] =>
    use ? [{ toolId, mode: use, instruction: null, ...(enabledFunctions && { enabledFunctions }) }] : [];
  return [
    ...setting('dice-roll', dice),
    ...setting('stats-manager', stats && mode, ['read_character_stats', 'update_character_stats']),
    ...setting('codex', codex && mode, ['read_codex', 'update_codex']),
    ...setting('story-ending', endings),
  ];
}

/**
 * Returns a list because the storyline holds persona snapshots as one; it has at most one item.
 * The id depends on the slug alone, which would clash if a story had two personas.
 */
function personaOf({ slug, by, persona, age }: Story): Character[] {
  if (!persona) return [];
  const { name, about } = persona;
  return [
    {
      _id: createSampleId('persona', slug),
      _userId: userId(by),
      creatorUsername: by,
      createdAt: isoTimeHoursAgo(24 * (age + 9)),
      editedAt: isoTimeHoursAgo(24 * age),
      name,
      description: about,
      promptDescription: about,
      descriptionSummary: about,
      cover: {
        url: createMediaRef(`faces/${slug}/player.webp`),
        width: 780,
        height: 1300,
        ...getSampleImageColourTone(`faces/${slug}/player.webp`),
      },
      visibility: 'hidden',
      version: 1,
      media: [],
    },
  ];
}

function createSampleCounts({ slug, fame }: Story) {
  // Gives a factor between 0.7 and 1.3. A separate label for each count keeps them from rising and
  // falling together.
  const chance = (what: string) => 0.7 + 0.6 * getPseudoRandomOfName(`${slug}/${what}`);
  // Grows faster than fame: 100 gives about 15,849 chats before the factor, and half that fame
  // gives less than a quarter of it.
  const chatCount = Math.round(fame ** 2.1 * chance('chats'));
  // Messages per chat, from 14 to 54. The message count below is an exact multiple of it, so the
  // reported depth always fits the other two numbers.
  const depth = Math.round(14 + 40 * getPseudoRandomOfName(`${slug}/depth`));
  // Readers and replayability use the same hash on purpose, so that more chats per reader go with
  // a higher score. A hash of 0.5 divides the chats by 1.35 and gives a score of 1.7. Gifts and
  // comments are counted from the sample records and not invented here.
  return {
    chatCount,
    uniqueUserCount: Math.round(chatCount / (1.1 + 0.5 * getPseudoRandomOfName(`${slug}/again`))),
    messageCount: chatCount * depth,
    likeCount: Math.round(chatCount * 0.21 * chance('likes')),
    collectCount: Math.round(chatCount * 0.12 * chance('saves')),
    commentCount: commentCount(slug),
    totalTipsCount: countSampleGifts(slug).reduce((sum, { count }) => sum + count, 0),
    impressionCount: Math.round(chatCount * 31 * chance('seen')),
    feedViewCount: Math.round(chatCount * 6 * chance('views')),
    engagementDepth: depth,
    replayabilityScore: Math.round((1 + getPseudoRandomOfName(`${slug}/again`) * 1.4) * 100) / 100,
  };
}

/**
 * The entry is spread into the record, so a story that is not listed gets neither field.
 */
const RECOMMENDED_MODELS: Readonly<Record<string, Pick<Storyline, 'defaultLlmGroup' | 'defaultLlmNote'>>> = table({
  'borrowed-winters': {
    defaultLlmGroup: 'nine-moons',
    defaultLlmNote: 'The dancing is best with Nine Moons. With a smaller model he still dances, but he counts.',
  },
  'map-draws-back': {
    defaultLlmGroup: 'cartographer-pro',
    defaultLlmNote: 'Cartographer Pro keeps count of the crew. So does the map.',
  },
});

function storylineRecord(story: Story): Storyline {
  const { slug, by, rating, language = 'en', functions, fame, age, also = {} } = story;
  // Each story must have a cast and an entry in the table of locations, otherwise the module fails
  // to load.
  const cast = sampleCastByStory.get(slug)!;
  // One check decides both the extra illustration and the thumbnail of the intro video, so the two
  // cannot disagree.
  const isWide = existsSync(join(__dirname, '..', '..', 'world', 'media', 'wide', `${slug}.webp`));
  // Location pictures are entered as backgrounds, and their number later decides whether the story
  // is ready for a visual novel.
  const media = [
    ...Object.entries(locationsByStory[slug]!).map(([place, [shows]]) =>
      entry(getLocationPicturePath(slug, place), 'background', shows),
    ),
    entry(`covers/${slug}.webp`, 'foreground', story.title),
    ...(isWide ? [entry(`wide/${slug}.webp`, 'illustration', story.title)] : []),
  ];
  const [videoCover, intro] = [video(slug), video(`${slug}-intro`)];
  // Stays undefined both without a soundtrack and for a key that matches no playlist; in either
  // case the music fields are left out.
  const album =
    soundtracks[slug] && samplePlaylistRecords.find(({ _id }) => _id === createSamplePlaylistId(soundtracks[slug]!));
  // Each cast member needs at least ten foreground pictures of their own, so a single one with
  // nine makes this false. The cover of the story is also a foreground but does not count here.
  const foregrounds = cast.every(
    ({ media: own = [] }) => own.filter(({ compositionType }) => compositionType === 'foreground').length >= 10,
  );
  // The dates keep a fixed order: a story of age 10 was created 19 days ago, published 10 days ago
  // and edited 6 days ago. Further languages are spread after the story's own search fields and
  // would replace them under the same language code. Both fame limits are exclusive, so 60 is not
  // yet monetized and 90 not yet featured. Only the rating "18+" sets the nsfw flag, and a missing
  // rating counts as "sfw".
  return {
    _id: storylineId(slug),
    _userId: userId(by),
    user: getPublicSampleUser(by),
    creatorUsername: by,
    version: 1 + Math.floor(getPseudoRandomOfName(slug) * 5),
    createdAt: isoTimeHoursAgo(24 * (age + 9)),
    editedAt: isoTimeHoursAgo(24 * age * 0.6),
    publishedAt: isoTimeHoursAgo(24 * age),
    title: story.title,
    plotSummary: story.summary,
    plot: story.plot,
    promptPlot: story.plot,
    firstMessages: story.opening,
    languageCode: language,
    searchFields: { [language]: { title: story.title, plotSummary: story.summary }, ...also },
    category: story.category,
    tags: listTagsOfSampleStory(story),
    tagSnapshots: story.tags.map(name => ({ name })),
    targetAudience: { gender: story.audience ?? null },
    contentRating: rating ?? 'sfw',
    nsfw: rating === '18+',
    sfwOnly: false,
    characterSnapshots: cast,
    personaSnapshots: personaOf(story),
    defaultCharacterVisibility: 'public',
    media,
    ...RECOMMENDED_MODELS[slug],
    cover: {
      _id: createSampleId('media', `covers/${slug}.webp`),
      url: createMediaRef(`covers/${slug}.webp`),
      thumbnailUrl: createMediaRef(`covers/${slug}-small.webp`),
      type: 'image',
      width: 1200,
      height: 2000,
      ...(story.point !== undefined && { point: story.point }),
      ...getSampleImageColourTone(`covers/${slug}.webp`),
    },
    ...(videoCover && {
      videoCover: { url: videoCover, thumbnailUrl: createMediaRef(`covers/${slug}-small.webp`) },
      videoCoverThumbnail: { url: video(`${slug}-small`) },
    }),
    ...(intro && { introVideoUrl: intro }),
    ...(isWide && { introVideoThumbnail: createMediaRef(`wide/${slug}.webp`) }),
    visualNovelReady:
      foregrounds && media.filter(({ compositionType }) => compositionType === 'background').length >= 10,
    advancedMode: false,
    secretMode: false,
    defaultChatSettings: story.settings ?? {},
    honorMode: story.honorMode ?? null,
    toolSettings: toolSettings(functions ?? {}),
    functionsMode: functions?.mode ?? 'default-on',
    ...(functions && {
      functionsPrompt: functions.prompt ?? null,
      statSchema: functions.stats ?? null,
      codex: functions.codex ?? null,
      dmV2Ready: true,
    }),
    ...(album && { _musicPlaylistIds: [album._id], musicPlaylists: [album], soundtrackChatEnabled: true }),
    visibility: 'public',
    status: 'approved',
    ...(fame > 60 && { monetized: true }),
    featured: fame > 90,
    giftsReceived: countSampleGifts(slug),
    engagement: createSampleCounts(story),
    estimatedPromptTokens: tokens(story.plot),
    estimatedCharactersPromptTokens: cast.reduce(
      (sum, { estimatedPromptTokens = 0 }) => sum + estimatedPromptTokens,
      0,
    ),
    estimatedStorytellerTokens: 640,
    estimatedFunctionsTokens: functions ? 900 : 0,
    estimatedCodexTokens:
      functions?.codex?.reduce((sum, { title, description = '' }) => sum + tokens(title + description), 0) ?? 0,
    estimatedFirstMessagesTokens: story.opening.map(tokens),
    estimatedTotalTokens:
      1540 + tokens(story.plot) + cast.reduce((sum, { estimatedPromptTokens = 0 }) => sum + estimatedPromptTokens, 0),
  };
}

/**
 * Keeps the order of the stories, on which the sample statistics rely when they pair both lists by
 * index.
 */
export const storylines = stories.map(storylineRecord);
