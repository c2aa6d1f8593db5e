/*
 * Serves the HTTP routes for comments on storylines and characters, along with a search for users
 * and one for GIFs. A handler for a single comment usually loads it through a check that also
 * makes sure the caller may read the work, then changes the store and answers with
 * `toCommentForReader`, which leaves internal fields out of the response. Lists and threads come
 * from `loadCommentThreads`, which has already filtered them for the reader. Handlers that depend
 * on being the comment's author or the work's creator ask `getCommentAndRights` and then decide
 * for themselves what to refuse.
 */
import { COMMENT_EDIT_WINDOW_MS, COMMENT_SORT_OPTIONS } from '@/constants/comments';
import type { UserComment } from '@/types/comment';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, forbidden } from '../../kit/errors';
import { getPageBounds, getPageOfList } from '../../kit/lists';
import { cleanPublicText } from '../../kit/plainText';
import { flag, number, oneOf, optional, shortText } from '../../kit/shape';
import { detectMessageLanguage } from '../../models/language/detectMessageLanguage';
import { gifs } from '../../world/gifs';
import { removeCommentFromBanners } from '../notifications/notify';
import { blockAnonymousMessages, createBlockedUserFilter } from '../users/blocks';
import { nameKey } from '../users/confusableNames';
import { requireAccount, requireUnsharedAccountToModerate } from '../users/requireAccount';
import { removeComment } from './removing';
import { translateUserText, translationLanguageShape } from './translation';
import type { StoredComment } from './types';
import {
  addSubjectsToComments,
  addSubjectToComment,
  createCommentVisibilityTest,
  findCommentSubject,
  loadCommentThreads,
  requireReadableComment,
  requireVisibleComment,
  toCommentForReader,
} from './visibleComments';
import { castVote } from './voting';
import { addComment, commentTextShape, findMentionedUsers, requireCommentableSubject } from './writeComment';

const sort = oneOf(...COMMENT_SORT_OPTIONS.map(({ value }) => value));
/**
 * The table and the replies count pages from 0 and add 1 before paging, while the user's own list
 * passes the number on unchanged.
 */
const page = { page: optional(number), pageSize: optional(number) };
const about = { _storylineId: optional(shortText), _characterId: optional(shortText) };

/**
 * Number of direct replies sent along with each top-level comment in the table; the replies route
 * pages through the rest.
 */
const PREVIEW = 5;
/**
 * Levels of replies sent below an opened comment. Replies on the sixth level come without a
 * `replies` field, which differs from an empty list: there may be more below them.
 */
const MAX_THREAD_DEPTH = 6;

export const comments = defineApiArea(({ get, post, put, delete: remove }) => {
  get(
    'userComments/table',
    { access: 'anyone', query: { ...about, ...page, sort: optional(sort) } },
    async ({ query: { page = 0, pageSize = 10, sort = 'best', ...about }, ...call }) => {
      // Called only for its errors: a request without an id is refused, and a work the reader may
      // not read counts as not found. `loadCommentThreads` doesn't check this itself.
      findCommentSubject(call, about);
      const talk = await loadCommentThreads(call, about);
      // Only top-level comments are paged, so page 0 with size 10 gives the first ten of them.
      // `totalCount` below includes replies too and can't be used to work out the number of pages.
      const { data } = getPageOfList(talk.repliesTo(undefined, sort), { page: page + 1, limit: pageSize });
      return {
        data: data.map(comment => ({
          ...toCommentForReader(call, comment),
          replies: talk
            .repliesTo(comment._id, sort)
            .slice(0, PREVIEW)
            .map(reply => toCommentForReader(call, reply)),
        })),
        totalCount: talk.total,
      };
    },
  );

  get('userComments/own', { query: page }, async ({ query: { page, pageSize }, ...call }) => {
    const mine = { _userId: call.user._id };
    const { skip, limit } = getPageBounds({ page, limit: pageSize });
    // The total of pages is worked out with the same `limit` that cut this list, not with the
    // requested size: 23 comments at a limit of 10 make 3 pages.
    const data = call.store.comments.where(mine, { newest: true, skip, limit });
    return {
      data: await addSubjectsToComments(call, data),
      totalPages: Math.ceil(call.store.comments.count(mine) / limit),
    };
  });

  get(
    'userComments/:commentId/replies',
    { access: 'anyone', query: { ...page, sort: optional(sort) } },
    async ({ params, query: { page = 0, pageSize = 5, sort = 'best' }, ...call }) => {
      const { comment } = requireVisibleComment(call, params.commentId);
      // The comment carries the ids of its work, so it can stand in for them here. All comments of
      // the work are read to find the replies to this one.
      const replies = (await loadCommentThreads(call, comment)).repliesTo(comment._id, sort);
      const { data, total } = getPageOfList(replies, { page: page + 1, limit: pageSize });
      return { data: data.map(reply => toCommentForReader(call, reply)), page, pageSize, totalCount: total };
    },
  );

  get('userComments/:commentId/thread', { access: 'anyone' }, async ({ params, ...call }) => {
    const { comment } = requireVisibleComment(call, params.commentId);
    const isShown = createCommentVisibilityTest(call, comment);
    const parentContext: UserComment[] = [];
    // Climbs from the direct parent to the top of the thread; `unshift` puts the topmost comment
    // first. A hidden ancestor is left out, but the climb goes on above it, so the context can
    // have gaps.
    for (let at = call.store.comments.get(comment._parentCommentId); at; ) {
      if (isShown(at)) parentContext.unshift(toCommentForReader(call, at));
      at = call.store.comments.get(at._parentCommentId);
    }
    const talk = await loadCommentThreads(call, comment);
    // Calls itself for each visible reply with `deep` raised by one. Replies below a hidden
    // comment drop out with it, because the walk never reaches them.
    const below = ({ _id }: StoredComment, deep = 1): UserComment[] =>
      talk.repliesTo(_id, 'best').map(reply => ({
        ...toCommentForReader(call, reply),
        ...(deep < MAX_THREAD_DEPTH && { replies: below(reply, deep + 1) }),
      }));
    return { comment: addSubjectToComment(call, comment), parentContext, replies: below(comment) };
  });

  post(
    'userComments',
    { body: { ...about, ...commentTextShape } },
    ({ body: { _storylineId, _characterId, ...said }, ...call }) => {
      requireAccount(call.user);
      return addComment(call, { _storylineId, _characterId }, said);
    },
  );

  post('userComments/:commentId/reply', { body: commentTextShape }, ({ params, body, ...call }) => {
    // The parent also supplies the ids of the work, so a reply can't end up under a different one.
    const { comment } = requireReadableComment(call, params.commentId);
    return addComment(call, comment, body, comment);
  });

  post('userComments/vote', { body: { _id: shortText, vote: oneOf('up-vote', 'down-vote') } }, ({ body, ...call }) => {
    const { comment, subject } = requireReadableComment(call, body._id);
    if (comment.contentDeleted) throw badRequest('This comment was deleted.');
    const { upVoteCount, downVoteCount, _userId } = comment;
    const said = { upVoteCount, downVoteCount, people: [subject._userId, _userId] };
    // `counted` is undefined for a vote that must not change the public totals. The stored comment
    // is then returned as it is, but its `userVote` still shows the new vote, because that is
    // looked up afterwards.
    const { counted } = castVote(call, call.store.commentVotes, { _commentId: comment._id }, body.vote, said);
    return toCommentForReader(call, counted ? call.store.comments.change(comment._id, counted) : comment);
  });

  for (const path of ['userComments/:commentId/edit', 'userComments/:commentId'] as const) {
    put(path, { body: { content: commentTextShape.content } }, ({ params, body, ...call }) => {
      const content = cleanPublicText(body.content);
      const { comment, isOwn, isCreator } = getCommentAndRights(call, params.commentId);
      if (!isOwn) throw forbidden();
      // Editing needs the same permission as writing: comments must be turned on, and neither the
      // creator nor anyone further up the thread may have blocked the author.
      requireCommentableSubject(call, comment, call.store.comments.get(comment._parentCommentId));
      // Measured from the creation, so an earlier edit doesn't extend the time. The message spells
      // out the duration and has to change together with the constant.
      if (Date.now() - Date.parse(comment.createdAt) > COMMENT_EDIT_WINDOW_MS)
        throw forbidden('You can only edit a comment in the first five minutes.');
      // An edit leaves the GIF alone, so the text may be empty if there is one.
      if (!content && !comment.gif) throw badRequest('A comment cannot be empty.');
      // Everything derived from the text is renewed with it. Translations requested for the old
      // text are dropped, or readers would see them beside the new one.
      const change = {
        content,
        isEdited: true,
        mentions: findMentionedUsers(call.store, content),
        detectedLang: detectMessageLanguage(content) ?? call.language,
        translations: undefined,
        // The creator pinned the old text, so an edited comment stays pinned only if the creator edits it.
        pinned: comment.pinned && isCreator,
      };
      const changed = call.store.comments.change(comment._id, change);
      removeCommentFromBanners(call, comment._id);
      return toCommentForReader(call, changed);
    });
  }

  remove('userComments/:commentId', ({ params, ...call }) => {
    const comment = call.store.comments.need(params.commentId);
    // Authors can delete their own comments even if the story has become private.
    const isOwn = comment._userId === call.user._id;
    // The order matters: `getCommentAndRights` throws if the work is unreadable, so it may run
    // only for comments by others.
    if (!isOwn && !getCommentAndRights(call, params.commentId).isCreator) throw forbidden();
    if (!isOwn) requireUnsharedAccountToModerate(call);
    // Must come before the removal steps and applies only when the creator removes an anonymous
    // comment by someone else.
    if (!isOwn && comment._senderId) blockAnonymousMessages(call.store, call.user, comment._senderId);
    const removed = removeComment(call.store, comment);
    removeCommentFromBanners(call, comment._id);
    return { data: removed };
  });

  /** A spoiler warning set by the creator can be removed only by the creator. */
  put('userComments/:commentId/spoiler', { body: { spoiler: flag } }, ({ params, body: { spoiler }, ...call }) => {
    const { comment, isOwn, isCreator } = getCommentAndRights(call, params.commentId);
    // The creator may always change the warning. The author may too, unless an active warning was
    // set by the creator; then even sending `spoiler: true` is refused.
    if (!isCreator && (!isOwn || (comment.spoiler && comment.spoilerMarkedBy === 'creator'))) throw forbidden();
    if (!isOwn) requireUnsharedAccountToModerate(call);
    // A creator who marks their own comment is recorded as its author. Removing the warning clears
    // the mark, so the author can set a new one later.
    const spoilerMarkedBy = spoiler ? (isOwn ? 'author' : 'creator') : null;
    return toCommentForReader(call, call.store.comments.change(comment._id, { spoiler, spoilerMarkedBy }));
  });

  put('userComments/:commentId/pin', { body: { pinned: flag } }, ({ params, body: { pinned }, ...call }) => {
    const { comment, isCreator } = getCommentAndRights(call, params.commentId);
    if (!isCreator) throw forbidden();
    requireUnsharedAccountToModerate(call);
    if (comment._parentCommentId || comment.contentDeleted)
      throw badRequest('Replies and deleted comments can’t be pinned.');
    const { _storylineId, _characterId } = comment;
    // Each work has at most one pinned comment, so existing pins are cleared first. If this
    // comment was pinned already, it is among `others`, which is why the requested value is
    // written last.
    const others = call.store.comments.where({ _storylineId, _characterId, pinned: true });
    for (const { _id } of others) call.store.comments.change(_id, { pinned: false });
    call.store.comments.change(comment._id, { pinned });
  });

  post(
    'userComments/:commentId/translate',
    { body: { lang: translationLanguageShape } },
    ({ params, body: { lang }, ...call }) => {
      const { comment } = requireVisibleComment(call, params.commentId);
      return translateUserText(call, call.store.comments, comment._id, ({ content }) => content, lang);
    },
  );

  get('search/users', { query: { searchTerm: shortText, pageSize: optional(number) } }, ({ query, store, user }) => {
    const term = nameKey(query.searchTerm);
    // Every name includes the empty string, so an empty key would match all users.
    if (!term) return { data: [] };
    const isShown = createBlockedUserFilter({ store, user });
    // Names that contain the term earlier come first, then alphabetical order decides: for `an`,
    // the key `anna` (position 0) precedes `dana` (position 1). Full records are loaded only for
    // the page that is returned, and reduced to four public fields.
    const found = store.overview
      .users()
      .filter(one => !one.isAnonymous && one.nameKey.includes(term) && isShown({ _userId: one._id }))
      .sort((a, b) => a.nameKey.indexOf(term) - b.nameKey.indexOf(term) || a.nameKey.localeCompare(b.nameKey));
    const { data } = getPageOfList(found, { limit: query.pageSize });
    return {
      data: data
        .map(({ _id }) => store.users.need(_id))
        .map(({ _id, username, cover, verifiedCreator }) => ({ _id, username, cover, verifiedCreator })),
    };
  });

  get(
    'klipy/gifs',
    { query: { q: optional(shortText), page: optional(number), perPage: optional(number) } },
    ({ query: { q = '', page, perPage } }) => {
      // An empty search leaves no words, and `every` is true for an empty list, so all GIFs are
      // found. Otherwise each word has to match.
      const wanted = q.toLowerCase().split(/\s+/).filter(Boolean);
      const found = gifs.filter(({ words }) => wanted.every(word => words.includes(word)));
      const { data, hasNext } = getPageOfList(found, { page, limit: perPage });
      return { data: data.map(({ words: _, ...gif }) => gif), hasNextPage: hasNext };
    },
  );
});

/**
 * Tells what the caller is to the comment but refuses nothing on that ground; it throws only if
 * the comment is missing or its work unreadable. Both flags can be true at once, when creators
 * comment on their own work.
 */
function getCommentAndRights(call: Pick<Call, 'store' | 'user'>, id: string) {
  const { comment, subject } = requireReadableComment(call, id);
  const { _id } = call.user;
  return { comment, isOwn: comment._userId === _id, isCreator: subject._userId === _id };
}
