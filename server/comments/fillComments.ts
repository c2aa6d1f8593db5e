/*
 * Fills the comment section of one subject with generated rows, written to the store in one go:
 * top-level comments first, then replies that all hang below the first of them.
 */
import type { Store } from '../collections';
import type { StoredComment } from './types';
import { type CommentSubjectIds, getCommentSubjectIds } from './visibleComments';
import { changeCommentCount } from './writeComment';

const WORDS =
  'I keep coming back to the lamps and what they cost, because nobody in this story ever gets a thing for nothing and says so.'.split(
    ' ',
  );

export function addTestComments(store: Store, about: CommentSubjectIds, comments: number, replies: number) {
  const people = store.users.filter(({ uid }) => uid.startsWith('world-'));
  // Each higher index is a minute older and has one up-vote less, so index 0 is both newest and
  // best voted. The length varies too: i = 4 gives 28 % 25 = 3, thus 6 words.
  const add = (i: number, parent?: StoredComment) =>
    store.comments.add({
      ...getCommentSubjectIds(about),
      _userId: people[i % people.length]!._id,
      createdAt: new Date(Date.now() - (i + 1) * 60_000).toISOString(),
      content: `${parent ? 'Reply' : 'Comment'} ${i + 1}. ${WORDS.slice(0, 3 + ((i * 7) % WORDS.length)).join(' ')}`,
      depth: parent ? 1 : 0,
      ...(parent && { _parentCommentId: parent._id }),
      upVoteCount: parent ? replies - i : 1000 + comments - i,
      downVoteCount: 0,
      replyCount: !parent && i === 0 ? replies : 0,
      detectedLang: 'en',
    } as StoredComment);
  return store.together(() => {
    const added = Array.from({ length: comments }, (_, i) => add(i));
    // `add(0)` has already stored `replies` as its `replyCount`, so this loop must add exactly
    // that many.
    for (let i = 0; i < replies; i++) add(i, added[0]);
    changeCommentCount(store, about, comments + replies);
    return added[0];
  });
}
