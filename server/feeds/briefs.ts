/*
 * Condenses storylines, characters and users into small records with the values that lists filter,
 * search and sort by. `brief` builds the part that storylines and characters share, and
 * `storylineBrief` and `characterBrief` spread it and add their own fields. Each caller decides
 * which words go into `names` and which into `texts`, and both sets pass through `foldAll`. Flags
 * are derived here once, so list code can compare plain booleans and strings.
 */
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { Row } from '../kit/collection';
import { foldAll } from '../kit/words';
import { joining } from '../storyteller/codex';
import type { User } from '../users/user';
import { taleOf } from '../world/tales';
import { isOpen, withRevision } from './reading';

/** What lists look at to find storylines and characters and to put them in order; cards are made of the whole record. */
export type Brief = ReturnType<typeof brief>;
export type StorylineBrief = ReturnType<typeof storylineBrief>;

type Words = (string | undefined)[];

/**
 * Tag names and the author's name join `texts`, not `names`, so a match on them stays
 * distinguishable from a match on a title. `tags` may be passed as undefined and then counts as
 * empty.
 */
function brief(one: (Storyline | Character) & Row, tags: { name: string }[] = [], names: Words, texts: Words) {
  const { _id, _userId, createdAt, publishedAt, engagement, nsfw = false, creatorUsername } = one;
  return {
    _id,
    _userId,
    createdAt,
    publishedAt,
    engagement,
    nsfw,
    isOpen: isOpen(one),
    tags: tags.map(({ name }) => name),
    names: foldAll(...names),
    texts: foldAll(...texts, creatorUsername, ...tags.map(({ name }) => name)),
  };
}

/**
 * One field from each language's copy, so that a title is found in whatever language it is typed.
 * Entries are undefined where a copy lacks the field.
 */
const copies = ({ searchFields = {} }: Storyline | Character, field: string) =>
  Object.values(searchFields).map(copy => copy[field] as string | undefined);

/**
 * Compared with the status of the work and with that of its revision, so a work also counts as in
 * review when only its revision waits.
 */
const IN_REVIEW = ['pending', 'reviewing', 'appealing'];

/** Everybody who has a part in a story, or waits in its codex for one. */
const peopleOf = ({ characterSnapshots = [], personaSnapshots = [], codex }: Storyline) => [
  ...[...characterSnapshots, ...personaSnapshots].map(({ _id }) => _id),
  ...(codex ?? []).flatMap(joining),
];

/**
 * Tag snapshots win over `tags` when both exist. `people` joins the cast of the record with that
 * of `withRevision(one)` and drops repeats: a and b in one, b and c in the other give a, b, c.
 */
export function storylineBrief(one: Storyline & Row) {
  const { title, plotSummary, category, characterSnapshots: cast = [] } = one;
  const names = [title, ...copies(one, 'title'), ...cast.map(({ name }) => name)];
  return {
    ...brief(one, one.tagSnapshots ?? one.tags, names, [plotSummary, category]),
    title,
    cover: one.cover,
    category,
    categories: [category, ...(taleOf(one._id)?.alsoIn ?? [])],
    audience: one.targetAudience?.gender ?? 'all',
    featured: one.featured === true,
    visualNovelReady: one.visualNovelReady === true,
    dmV2: one.dmV2Ready === true,
    dmReady: Boolean(one._dmConfigId || one.dmV2Ready),
    isDemonetized: one.monetized === false,
    hasFilm: Boolean(one.introVideoUrl),
    cast: cast.map(({ _id }) => _id),
    people: [...new Set([one, withRevision(one)].flatMap(peopleOf))],
    playlists: one._musicPlaylistIds ?? [],
    isInReview: [one.status, one.revision?.status].some(status => status && IN_REVIEW.includes(status)),
    askedAt: one.revision?.submittedAt ?? one.editedAt ?? '',
  };
}

export const characterBrief = (one: Character & Row) => ({
  ...brief(one, one.tags, [one.name, ...copies(one, 'name')], [one.descriptionSummary]),
  name: one.name,
  cover: one.cover,
});

/** What people are found by. */
export const userBrief = ({ _id, nameKey, username, isAnonymous, storylineCount, followerCount = 0 }: User) => ({
  _id,
  nameKey,
  name: username.toLowerCase(),
  isAnonymous,
  isWriter: Boolean(storylineCount),
  followerCount,
});
