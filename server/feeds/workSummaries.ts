/*
 * Turns stored stories, characters, users, tracks, playlists and voices into small records for
 * lists and search. Stories and characters go through one shared builder, which joins their names
 * and their longer texts into two separate search strings. A story then takes a second step: the
 * full summary is passed on to a function that removes its people and decides whether it is listed
 * whole, listed without search texts, or left out. The exported types are derived from these
 * functions, so a changed field reaches whoever uses the types.
 */
import english from '@/locales/en.first.json';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { TtsVoice } from '@/types/voice';
import type { Row } from '../../kit/row';
import { joinTextsForSearch } from '../../kit/searchWords';
import { table } from '../../kit/table';
import { findJoiningCharacterIds } from '../../models/storyteller/codex';
import { findSampleStory } from '../../world/sampleStories';
import type { StoredTrack } from '../music/types';
import type { User } from '../users/types';
import { getWordsRelatedToTag } from '../writing/tagging';
import { applyUnpublishedChanges, isPublicWork } from './visibility';

export type WorkSummary = ReturnType<typeof brief>;
/**
 * The function returns undefined for stories that are left out, so NonNullable describes only
 * those that stay.
 */
export type StorylineSummary = NonNullable<ReturnType<typeof summarizeListedStoryline>>;

type Words = (string | undefined)[];

/** Increase this when the content of a summary changes: all summaries are then rebuilt at the next start. */
export const SUMMARY_VERSION = 7;
/** In characters. Reviews allow no longer summaries, and the search ignores the rest. */
const LONGEST_SUMMARY = 2000;

/**
 * Builds what stories and characters have in common. The first of the texts is the summary and is
 * the only one cut, so callers must put it first: of 2,500 characters the search gets 2,000, while
 * labels and tags behind it are still added in full. Absent names or texts may be passed as
 * undefined.
 */
function brief(
  one: (Storyline | Character) & Row,
  tags: { name: string }[] = [],
  names: Words,
  [text, ...texts]: Words,
) {
  const {
    _id,
    _userId,
    createdAt,
    publishedAt,
    engagement,
    nsfw = false,
    secretMode,
    creatorUsername,
    summarizedAt,
  } = one;
  // A record that has no summarizedAt yet counts as summarized when it was created. Tag names go
  // in twice: as a list of their own, and among the texts so that a search for a tag finds the
  // work.
  return {
    _id,
    _userId,
    createdAt,
    summarizedAt: summarizedAt ?? createdAt,
    publishedAt,
    engagement,
    nsfw,
    secretMode,
    isOpen: isPublicWork(one),
    tags: tags.map(({ name }) => name),
    names: joinTextsForSearch(...names),
    texts: joinTextsForSearch(
      text?.slice(0, LONGEST_SUMMARY),
      ...texts,
      creatorUsername,
      ...tags.map(({ name }) => name),
    ),
  };
}

/**
 * These are the English labels of the categories. They are added to the search texts next to the
 * stored category names, so both can be searched for.
 */
const CATEGORY_NAMES: Readonly<Record<string, string>> = table(english.storylineEdit.categoryOptions);

/**
 * Collects one field, such as the title, from each entry of searchFields. Without searchFields the
 * list is empty, and an entry that lacks the field gives undefined, which the Words type allows.
 */
const copies = ({ searchFields = {} }: Storyline | Character, field: string) =>
  Object.values(searchFields).map(copy => copy[field] as string | undefined);

/**
 * Both a story's own status and that of its revision are compared with these.
 */
const IN_REVIEW = ['pending', 'reviewing', 'appealing'];

/**
 * Gathers ids from characters, personas and the codex, in this order. An id that occurs in several
 * of them is repeated here; summarizeStoryline removes the repeats. The codex may be null or
 * absent, but the snapshot lists only absent, since a default value doesn't replace null.
 */
export const listCharacterIdsInStory = ({ characterSnapshots = [], personaSnapshots = [], codex }: Storyline) => [
  ...[...characterSnapshots, ...personaSnapshots].map(({ _id }) => _id),
  ...(codex ?? []).flatMap(findJoiningCharacterIds),
];

/**
 * Makes the full summary, whatever the state of the story. It still holds the people and all
 * search texts, so pass it through summarizeListedStoryline before it serves as a list entry.
 */
export function summarizeStoryline(one: Storyline & Row) {
  const { title, plotSummary, category, characterSnapshots: cast = [] } = one;
  // The snapshots win as soon as they exist: an empty list of them also hides the plain tags,
  // because ?? only passes over null and undefined.
  const tags = one.tagSnapshots ?? one.tags ?? [];
  // The story's own category stays first, and those under which a sample story is listed as well
  // follow. A story without a category keeps undefined in first place.
  const categories = [category, ...(findSampleStory(one._id)?.alsoIn ?? [])];
  // Labels are looked up for the additional categories too, so that a sample story is also found
  // by those.
  const labels = categories.map(name => CATEGORY_NAMES[name ?? '']);
  // The names of the cast count as names of the story, beside its title and the titles of its
  // copies: whoever searches for a character finds the story as well.
  const names = [title, ...copies(one, 'title'), ...cast.map(({ name }) => name)];
  // Flags compare with true or false outright, so an absent value has a fixed meaning: not
  // featured, not ready, and not demonetized. People are the union of the story as it stands and
  // as it would be with its unpublished changes: with a and b now, and b and c after the changes,
  // the list is a, b, c. A review of either the story or its revision sets isInReview, and askedAt
  // takes the submission first, then the last edit, then an empty text.
  return {
    ...brief(one, tags, names, [plotSummary, category, ...labels, ...tags.map(getWordsRelatedToTag)]),
    title,
    cover: one.cover,
    category,
    categories,
    audience: one.targetAudience?.gender ?? 'all',
    featured: one.featured === true,
    visualNovelReady: one.visualNovelReady === true,
    dmV2: one.dmV2Ready === true,
    dmReady: Boolean(one._dmConfigId || one.dmV2Ready),
    isDemonetized: one.monetized === false,
    hasFilm: Boolean(one.introVideoUrl),
    cast: cast.map(({ _id }) => _id),
    people: [...new Set([one, applyUnpublishedChanges(one)].flatMap(listCharacterIdsInStory))],
    playlists: one._musicPlaylistIds ?? [],
    isInReview: [one.status, one.revision?.status].some(status => status && IN_REVIEW.includes(status)),
    askedAt: one.revision?.submittedAt ?? one.editedAt ?? '',
  };
}

/** Only public stories keep their texts, for the search. */
export function summarizeListedStoryline({ people: _, ...brief }: ReturnType<typeof summarizeStoryline>) {
  // An open story keeps everything but its people, which the parameter pattern has already taken
  // out.
  if (brief.isOpen) return brief;
  // A story that isn't open stays listed while it is in review or if it has a publishing date. Its
  // names and texts are emptied, but the title and cover remain. One with neither, such as a draft
  // nobody has submitted, gives undefined, and callers must be ready for that.
  return brief.isInReview || brief.publishedAt ? { ...brief, names: '', texts: '' } : undefined;
}

/**
 * The description summary is the first text and therefore the one that is cut. Unlike for stories,
 * no words related to the tags are added, just the tags themselves.
 */
export const summarizeCharacter = (one: Character & Row) => ({
  ...brief(one, one.tags, [one.name, ...copies(one, 'name')], [one.descriptionSummary]),
  name: one.name,
  cover: one.cover,
  version: one.version,
});

/** Guests without stories can't be found, because their number isn't limited. */
export const summarizeUser = ({
  _id,
  nameKey,
  username,
  isAnonymous,
  storylineCount,
  followerCount = 0,
  ...one
}: User) =>
  isAnonymous && !storylineCount
    ? undefined
    : {
        _id,
        nameKey,
        name: username.toLowerCase(),
        isAnonymous,
        isWriter: Boolean(storylineCount),
        followerCount,
        welcomedAt: one.welcomedAt,
      };

export type TrackSummary = ReturnType<typeof summarizeTrack>;

/**
 * Absent genres become an empty list and a null image becomes undefined, so readers of the summary
 * have one form of "nothing" to check for in each field. Song and album title are searched
 * together.
 */
export const summarizeTrack = ({ _id, _userId, songTitle, _albumTitle, engagement, ...one }: StoredTrack) => ({
  _id,
  _userId,
  visibility: one.visibility,
  genres: one.genres ?? [],
  imageUrl: one.imageUrl ?? undefined,
  nsfw: one.nsfw,
  createdAt: one.createdAt,
  engagement,
  names: joinTextsForSearch(songTitle, _albumTitle),
});

/**
 * Just the id and the owner are kept, and the owner may be absent.
 */
export const summarizePlaylist = ({ _id, _userId }: Row & { _userId?: string }) => ({ _id, _userId });

/**
 * Name and description become one text in small letters, so what is searched for must be in small
 * letters as well. A missing part leaves its place empty: the name "Anna" without a description
 * gives "anna" with a space behind it.
 */
export const summarizeVoice = ({ name, description, ...one }: TtsVoice & Row) => ({
  _id: one._id,
  _userId: one._userId,
  createdAt: one.createdAt,
  gender: one.gender,
  ageGroup: one.ageGroup,
  languages: one.supportedLanguageCodes ?? [],
  says: `${name ?? ''} ${description ?? ''}`.toLowerCase(),
});
