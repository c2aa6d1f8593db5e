/*
 * Decides which comments a reader may see, in which order, and in what form they leave the server.
 * Access has two stages: the work must be readable, and then the visibility test hides comments
 * because of blocks between users. `loadCommentThreads` applies that test to all comments of a
 * work, groups them by parent and sorts a group when it is asked for. `toCommentForReader` turns a
 * stored record into the public one, and the functions after it add the title and cover of the
 * work for lists that mix several works.
 */
import type { CommentSort } from '@/constants/comments';
import type { UserComment } from '@/types/comment';
import { badRequest, notFound } from '../../kit/errors';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { findAuthorName } from '../feeds/authorNames';
import { canReadWork } from '../feeds/visibility';
import { createBlockedUserFilter, createFilterOfUsersBlockedByOwners } from '../users/blocks';
import type { User } from '../users/types';
import { getPublicProfile } from '../users/user';
import { selectTranslationForReader } from './translation';
import type { StoredComment } from './types';

export type CommentSubjectIds = Pick<StoredComment, '_storylineId' | '_characterId'>;

interface Reader {
  store: Store;
  user: User | null;
}
interface Listener extends Reader {
  language: string;
}

/**
 * The storyline wins if both ids are present. The result holds a single id and serves as the
 * condition for finding the comments of a work.
 */
export const getCommentSubjectIds = ({ _storylineId, _characterId }: CommentSubjectIds): CommentSubjectIds =>
  _storylineId ? { _storylineId } : { _characterId };

export const getCommentSubjectKey = ({
  _storylineId,
  _characterId,
}: CommentSubjectIds): [kind: 'storylines' | 'characters', id: string | undefined] =>
  _storylineId ? ['storylines', _storylineId] : ['characters', _characterId];

/**
 * Works the reader may not read are reported as not found, the same as if they didn't exist.
 */
export function findCommentSubject({ store, user }: Reader, { _storylineId, _characterId }: CommentSubjectIds) {
  if (!_storylineId && !_characterId) throw badRequest('Choose a storyline or a character for the comment.');
  const subject = _storylineId ? store.storylines.need(_storylineId) : store.characters.need(_characterId);
  if (!canReadWork(user, subject)) throw notFound(_storylineId ? 'This storyline' : 'This character');
  return subject;
}

/**
 * Checks the work only. A comment hidden because of a block still passes here; use
 * `requireVisibleComment` where that matters.
 */
export function requireReadableComment(reader: Reader, id: string) {
  const comment = reader.store.comments.need(id);
  return { comment, subject: findCommentSubject(reader, comment) };
}

/**
 * Returns a test that tells whether a comment is visible to the reader. Comments by users whom the work's author has
 * blocked are hidden from all readers: the author couldn't see or delete them otherwise. Readers who have blocked other
 * users see no anonymous comments at all, because hiding only those by blocked users would reveal who wrote them. The
 * author of the work still sees anonymous comments.
 */
export function createCommentVisibilityTest(reader: Reader, about: CommentSubjectIds) {
  const { store, user } = reader;
  const isShown = createBlockedUserFilter(reader);
  const author = store.overview.glance(...getCommentSubjectKey(about))?._userId;
  const mayStand = createFilterOfUsersBlockedByOwners(store, [author]);
  // One block of any user is enough to hide the anonymous comments of others from this reader.
  const needsNames = user && user._id !== author && store.blocks.one({ _userId: user._id }) !== undefined;
  // Readers always pass the second and third condition with their own comments: users blocked by
  // the work's author still see what they wrote, and so do writers of anonymous comments.
  return (comment: StoredComment) =>
    isShown(comment) &&
    (mayStand(comment) || comment._userId === user?._id) &&
    !(needsNames && comment._senderId && comment._senderId !== user._id);
}

export function requireVisibleComment(reader: Reader, id: string) {
  const found = requireReadableComment(reader, id);
  if (!createCommentVisibilityTest(reader, found.comment)(found.comment)) throw notFound('This comment');
  return found;
}

/** Top-level comments have the key `undefined`. */
export async function loadCommentThreads(reader: Reader, about: CommentSubjectIds) {
  const isShown = createCommentVisibilityTest(reader, about);
  const replies = new Map<string | undefined, StoredComment[]>();
  let total = 0;
  for await (const comment of reader.store.comments.gently(getCommentSubjectIds(about))) {
    if (!isShown(comment)) continue;
    // A deleted comment keeps its place, so that the replies below it stay reachable, but it isn't
    // counted.
    if (!comment.contentDeleted) total += 1;
    const siblings = replies.get(comment._parentCommentId);
    if (siblings) siblings.push(comment);
    else replies.set(comment._parentCommentId, [comment]);
  }
  return {
    total,
    repliesTo: (id: string | undefined, sort: CommentSort) => sortComments(replies.get(id) ?? [], sort),
  };
}

const HOUR = 3_600_000;

/**
 * A higher number means a place further up, which is why `old` negates the time.
 */
const rank: Record<CommentSort, (votes: Votes) => number> = {
  best: ({ up, down }) => surelyLiked(up, down),
  top: ({ up, down }) => up - down,
  new: ({ at }) => at,
  old: ({ at }) => -at,
  // Many votes that are evenly split rank highest: 10 up and 8 down give 18 × 0.8 = 14.4, while 20
  // up and 0 down give 0. The 1 in `Math.max` prevents a division by zero without votes.
  controversial: ({ up, down }) => (up + down) * (Math.min(up, down) / Math.max(up, down, 1)),
  // Each tenfold of the vote balance weighs as much as being 12 hours newer: a balance of 9 adds
  // log10(10) = 1, one of 99 adds 2. A negative balance pushes the comment back by the same
  // measure.
  hot: ({ up, down, at }) => Math.sign(up - down) * Math.log10(Math.abs(up - down) + 1) + at / (12 * HOUR),
};

interface Votes {
  up: number;
  down: number;
  at: number;
}

/** Lower bound of the likely share of positive votes (Wilson score), so that 3 of 3 votes count less than 90 of 100. */
function surelyLiked(up: number, down: number) {
  // Gives about 0.44 for 3 of 3 votes and 0.83 for 90 of 100. Comments with nothing but down-votes
  // end up at about 0, level with those that have no votes.
  const n = up + down;
  if (!n) return 0;
  const z = 1.96;
  const share = up / n;
  const doubt = z * Math.sqrt((share * (1 - share) + z ** 2 / (4 * n)) / n);
  return (share + z ** 2 / (2 * n) - doubt) / (1 + z ** 2 / n);
}

/**
 * Maximum number of comments without votes that each user can have among the best comments. Further ones are sorted to
 * the end.
 */
const MAX_UNPROVEN = 2;

/**
 * Moves comments without dropping any. If a user has four without up-votes in the list, the two
 * that rank highest stay and the other two go to the end. Comments without a `_userId`, with an
 * up-vote or with a pin are exempt. The limit applies to each list of siblings separately.
 */
function withRoomForAll(comments: StoredComment[]): StoredComment[] {
  const counts = new Map<string, number>();
  const isFirst = ({ _userId, upVoteCount, pinned }: StoredComment) => {
    if (!_userId || upVoteCount || pinned) return true;
    const count = (counts.get(_userId) ?? 0) + 1;
    counts.set(_userId, count);
    return count <= MAX_UNPROVEN;
  };
  // `isFirst` counts while it runs, so it must see each comment exactly once and in sorted order.
  // The set keeps its answers for the second pass.
  const first = new Set(comments.filter(isFirst));
  return [...first, ...comments.filter(comment => !first.has(comment))];
}

/**
 * Pinned comments lead in every order, and equal places are settled by the newer date.
 */
function sortComments(comments: readonly StoredComment[], sort: CommentSort): StoredComment[] {
  const all = comments
    .map(comment => {
      const at = Date.parse(comment.createdAt);
      const place = rank[sort]({ up: comment.upVoteCount ?? 0, down: comment.downVoteCount ?? 0, at });
      return { comment, at, place };
    })
    .sort((a, b) => Number(b.comment.pinned ?? 0) - Number(a.comment.pinned ?? 0) || b.place - a.place || b.at - a.at)
    .map(({ comment }) => comment);
  return sort === 'best' ? withRoomForAll(all) : all;
}

/**
 * The step every outgoing comment has to take: it strips `_senderId`, which would reveal the
 * author of an anonymous comment, and narrows the translations to the reader's language.
 */
export function toCommentForReader(
  { store, user, language }: Listener,
  { translated: _, _senderId: __, ...comment }: StoredComment,
): UserComment {
  // The author of a deleted comment isn't looked up. In that case, and when the account no longer
  // exists, the `user` stored with the comment is used.
  const found = comment.contentDeleted ? undefined : store.users.get(comment._userId);
  const author = found && found._id !== user?._id ? getPublicProfile(found) : found;
  const vote = user && store.commentVotes.one({ _commentId: comment._id, _userId: user._id })?.vote;
  return {
    ...comment,
    translations: selectTranslationForReader(language, comment),
    user: author ? { _id: author._id, username: author.username, cover: author.cover } : comment.user,
    userVote: user && vote ? [{ _userId: user._id, type: vote }] : [],
  };
}

export const addSubjectToComment = (reader: Listener, comment: StoredComment): UserComment => ({
  ...toCommentForReader(reader, comment),
  ...subjectFor(reader, comment),
});

export function addSubjectsToComments(reader: Listener, comments: readonly StoredComment[]): Promise<UserComment[]> {
  // Comments on the same work share one lookup, which helps a user who has written many below one
  // story.
  const subjects = new Map<string, Partial<UserComment>>();
  return mapInSteps(comments, (comment): UserComment => {
    const key = comment._storylineId ?? comment._characterId ?? '';
    const subject = subjects.get(key) ?? subjectFor(reader, comment);
    subjects.set(key, subject);
    return { ...toCommentForReader(reader, comment), ...subject };
  });
}

/**
 * Leaves the work out if it is gone or has become unreadable, so the comment itself can still be
 * listed. The creator's name is missing if the block filter hides them from the reader.
 */
function subjectFor(reader: Reader, { _storylineId, _characterId }: CommentSubjectIds): Partial<UserComment> {
  const story = reader.store.storylines.get(_storylineId);
  const character = _storylineId ? undefined : reader.store.characters.get(_characterId);
  const isShown = createBlockedUserFilter(reader);
  const summary = (work: NonNullable<typeof story | typeof character>, name?: string) => ({
    _id: work._id,
    name,
    cover: work.cover ?? undefined,
    creatorUsername: isShown(work) ? findAuthorName(reader.store, work) : undefined,
  });
  return {
    ...(story && canReadWork(reader.user, story) && { storyline: summary(story, story.title) }),
    ...(character && canReadWork(reader.user, character) && { character: summary(character, character.name) }),
  };
}
