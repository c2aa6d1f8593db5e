/*
 * Holds the rules for writing a comment and everything that follows from it. `addComment` cleans
 * the text, checks the work, the thread and the limits, stores the comment, raises the counts of
 * parent and work, and finally notifies the people concerned. All checks come before the first
 * change to a comment, so a refused one leaves no trace in the thread or the counts. Editing
 * reuses the permission check and the search for mentions, and `changeCommentCount` also takes
 * negative amounts for removals.
 */
import { COMMENT_MAX_CHARS } from '@/constants/comments';
import type { CommentGif } from '@/types/comment';
import type { Call } from '../../kit/area';
import type { Collection } from '../../kit/collection';
import { badRequest, forbidden } from '../../kit/errors';
import { cleanPublicText } from '../../kit/plainText';
import type { Row } from '../../kit/row';
import { flag, optional, textUpTo, uncheckedObject } from '../../kit/shape';
import { isWithinLastMs } from '../../kit/within';
import { detectMessageLanguage } from '../../models/language/detectMessageLanguage';
import { gifs } from '../../world/gifs';
import type { Store } from '../collections';
import { canReadWork } from '../feeds/visibility';
import { notify } from '../notifications/notify';
import { countReaderAction } from '../statistics/counting';
import { blockedByUserError, hasBlocked, requireNoBlocks } from '../users/blocks';
import { findUserByName } from '../users/names';
import type { User } from '../users/types';
import { requireRateLimit } from '../users/userRateLimits';
import type { StoredComment } from './types';
import {
  type CommentSubjectIds,
  findCommentSubject,
  getCommentSubjectIds,
  getCommentSubjectKey,
  toCommentForReader,
} from './visibleComments';

/**
 * The `gif` object isn't checked here; `gifOf` reads nothing but its id and takes the rest from
 * the server's own list.
 */
export const commentTextShape = {
  content: textUpTo(COMMENT_MAX_CHARS),
  spoiler: optional(flag),
  gif: optional(uncheckedObject<Partial<CommentGif>>()),
};

interface Words {
  content: string;
  spoiler?: boolean;
  gif?: Partial<CommentGif>;
}

type Caller = Pick<Call, 'store' | 'documents' | 'user' | 'language' | 'request'>;

/**
 * Returns the work so that callers needn't load it again. Pass the parent for replies: without it,
 * only the creator's blocks are considered.
 */
export function requireCommentableSubject(
  call: Pick<Call, 'store' | 'user'>,
  about: CommentSubjectIds,
  parent?: StoredComment,
) {
  const subject = findCommentSubject(call, about);
  if (subject.commentsDisabled) throw forbidden('The creator has turned off comments.');
  requireNoBlocks(call.store, call.user._id, [subject._userId, parent?._userId]);
  // Users can't reply anywhere below a comment by a user who has blocked them.
  for (let above = parent; above; above = call.store.comments.get(above._parentCommentId))
    if (above._userId && hasBlocked(call.store, { _id: above._userId }, call.user._id)) throw blockedByUserError();
  return subject;
}

/**
 * Top-level comments have depth 0, so a reply at depth 10 is still accepted and one below it is
 * refused.
 */
const MAX_DEPTH = 10;
/** The same comment sent again within this time is a repetition, because the first response was lost. */
const AGAIN_MS = 60_000;
/** Number of recent comments that are compared; the rate limit allows no more within that time. */
const LATELY = 30;

export function addComment(
  call: Caller,
  about: CommentSubjectIds,
  { spoiler = false, gif, ...words }: Words,
  parent?: StoredComment,
) {
  // Cleaned before anything else, because the test for an empty comment and the comparison with
  // earlier ones must see the text as it is stored.
  const content = cleanPublicText(words.content);
  const { store, user } = call;
  const subject = requireCommentableSubject(call, about, parent);
  if (parent?.contentDeleted) throw badRequest('This comment was deleted.');
  const depth = parent ? (parent.depth ?? 0) + 1 : 0;
  if (depth > MAX_DEPTH) throw badRequest('You can’t reply any further in this thread. Please start a new one.');
  if (!content && !gif) throw badRequest('A comment cannot be empty.');
  const place = { ...getCommentSubjectIds(about), ...(parent && { _parentCommentId: parent._id }) };
  const picture = gif ? gifOf(gif) : null;

  // The same user, work, parent, text and GIF make a repetition. The spoiler flag isn't compared,
  // so a second attempt that differs only in this returns the first comment unchanged.
  const sent = store.comments
    .where({ _userId: user._id }, { newest: true, limit: LATELY })
    .find(
      known =>
        known._storylineId === place._storylineId &&
        known._parentCommentId === parent?._id &&
        known._characterId === place._characterId &&
        known.content === content &&
        known.gif?.id === picture?.id &&
        isWithinLastMs(AGAIN_MS, known.createdAt),
    );
  // Returning before the limits, the counts and the notices makes a repeated request harmless: it
  // gets the same answer and has no further effect.
  if (sent) return toCommentForReader(call, sent);

  rejectTooManyConsecutiveComments(store, { ...getCommentSubjectIds(about), _parentCommentId: parent?._id }, user);
  // The last of the checks, so that repeated or refused comments don't reach the rate limit.
  requireRateLimit(user, 'comment');
  const mentions = findMentionedUsers(store, content);
  const comment = store.comments.add({
    ...place,
    _userId: user._id,
    content,
    gif: picture,
    depth,
    spoiler,
    spoilerMarkedBy: spoiler ? 'author' : null,
    upVoteCount: 0,
    downVoteCount: 0,
    replyCount: 0,
    mentions,
    detectedLang: detectMessageLanguage(content) ?? call.language,
  } as unknown as StoredComment);
  // The count is read from the stored record at the time of the change, because `parent` was
  // loaded earlier.
  if (parent) store.comments.change(parent._id, ({ replyCount = 0 }) => ({ replyCount: replyCount + 1 }));
  changeCommentCount(store, about, 1);
  tellOthers(call, comment, { subject, answered: parent?._userId });
  return toCommentForReader(call, comment);
}

/** Maximum number of comments in a row by the same user, so that one user can't push down the comments of others. */
const MAX_IN_A_ROW = 10;
const DAY_MS = 24 * 3600_000;

/**
 * Looks at the newest comments in one place, meaning those with the same parent. Nine by the same
 * user never block a tenth, and a single one by somebody else or older than a day among the last
 * ten lifts the refusal.
 */
export function rejectTooManyConsecutiveComments(
  store: Store,
  place: Pick<StoredComment, '_storylineId' | '_characterId' | '_parentCommentId'>,
  { _id }: Pick<User, '_id'>,
) {
  const last = store.comments.where(place, { newest: true, limit: MAX_IN_A_ROW });
  const areTheirs = last.every(
    ({ _userId, _senderId, createdAt }) => (_userId ?? _senderId) === _id && isWithinLastMs(DAY_MS, createdAt),
  );
  // The length has to be tested too, because `every` is also true for an empty or short list.
  if (last.length === MAX_IN_A_ROW && areTheirs)
    throw badRequest('You wrote the last ten comments here. Wait for others to comment, or reply to someone.');
}

const titleOf = (subject: { title?: string; name?: string }) => subject.title ?? subject.name ?? '';

/**
 * Only images from this server are allowed: readers' browsers would load an external URL and reveal their network
 * address.
 */
function gifOf({ id }: Partial<CommentGif>) {
  const known = gifs.find(gif => gif.id === id);
  if (!known) throw badRequest('This GIF is no longer available.');
  const { words: _, ...gif } = known;
  return gif;
}

export function findMentionedUsers(store: Store, content: string) {
  const names = new Set(Array.from(content.matchAll(/@([a-z\d][\w-]{2,29})/gi), ([, name]) => name!.toLowerCase()));
  return [...names].flatMap(name => {
    const user = findUserByName(store, name);
    return user && !user.isAnonymous ? { username: user.username ?? name, _userId: user._id } : [];
  });
}

/** `when` is the date of a deleted comment, for the statistics of that day. */
export function changeCommentCount(store: Store, about: CommentSubjectIds, by: number, when?: string) {
  const [kind, id] = getCommentSubjectKey(about);
  const records = store[kind];
  // The work may be gone by now; then neither the statistics nor the count are changed.
  if (!records.get(id)) return;
  countReaderAction(store, about, { comments: by }, when);
  (records as Collection<Row & { engagement?: { commentCount?: number } }>).change(id!, ({ engagement = {} }) => ({
    engagement: { ...engagement, commentCount: Math.max(0, (engagement.commentCount ?? 0) + by) },
  }));
}

interface Concerned {
  subject: ReturnType<typeof findCommentSubject>;
  /** Id of the user whose comment is answered. */
  answered?: string;
}

const MAX_NOTIFIED_MENTIONS = 10;

/** Each user gets only one notice for a comment, with the most important reason. */
function tellOthers(call: Caller, comment: StoredComment, { subject, answered }: Concerned) {
  const title = titleOf(subject);
  const { _id: by } = call.user;
  // Starts with the author of the comment, so nobody is notified of their own.
  const told = new Set<string | undefined>([by]);
  const page = comment._storylineId ? `storylines/${comment._storylineId}` : `characters/${comment._characterId}`;
  const tell = (id: string | undefined, category: 'comment' | 'mention', says: 'mention' | 'reply' | 'comment') => {
    const reader = call.store.users.get(id);
    // Someone who can't read the work gets no notice, since its title and link would be in it.
    if (!reader || told.has(id) || !canReadWork(reader, subject)) return;
    told.add(id);
    const data = { link: `/${page}?focusComments=true&focusCommentId=${comment._id}` };
    // While a mention is unread, a newer mention by the same user only updates its link.
    const about = category === 'mention' ? `mention ${page} ${by}` : undefined;
    // Replies and plain comments have no `about` and therefore always create a new notice.
    const waiting = about && call.store.notifications.one({ _userId: reader._id, about, isRead: false });
    if (waiting) return void call.store.notifications.change(waiting._id, { _commentId: comment._id, data });
    notify(call, reader as User, {
      category,
      type: 'comment',
      says,
      values: { name: title },
      body: title,
      _commentId: comment._id,
      data,
      about,
      by,
    });
  };
  // The order of these calls sets the priority: a parent's author who is also mentioned is told of
  // the mention only. Mentions after the tenth send no notice, but those users can still get one
  // for a reply or as the creator.
  for (const { _userId } of comment.mentions?.slice(0, MAX_NOTIFIED_MENTIONS) ?? [])
    tell(_userId, 'mention', 'mention');
  tell(answered, 'comment', 'reply');
  tell(subject._userId, 'comment', 'comment');
}
