/*
 * Deletes a comment with its votes and lowers the subject's count by one, whether the row
 * disappears or stays as a placeholder for its replies.
 */
import type { Store } from '../collections';
import type { StoredComment } from './types';
import { changeCommentCount } from './writeComment';

const GONE = '[deleted]';

/** If the comment has replies, an empty comment stays in its place. */
export function removeComment(store: Store, comment: StoredComment) {
  const { _id } = comment;
  store.commentVotes.removeWhere({ _commentId: _id });
  changeCommentCount(store, comment, -1, comment.createdAt);
  const contentReplaced = store.comments.count({ _parentCommentId: _id }) > 0;
  if (contentReplaced) {
    store.comments.change(_id, {
      _userId: undefined,
      _senderId: undefined,
      user: { _id: null, username: GONE, cover: null },
      content: GONE,
      contentDeleted: true,
      gif: null,
      tip: undefined,
      commentType: undefined,
      mentions: [],
      translations: undefined,
      translated: undefined,
      upVoteCount: 0,
      downVoteCount: 0,
      pinned: false,
    });
  } else removeWithEmptyParents(store, comment);
  return { totalDeletedCount: 1, contentReplaced };
}

/**
 * Climbs the thread: once a placeholder loses its last reply, it goes too, and then its own parent
 * is checked. The subject's count stays untouched here, because each placeholder was subtracted
 * when its content was deleted.
 */
function removeWithEmptyParents(store: Store, { _id, _parentCommentId }: StoredComment) {
  store.comments.remove(_id);
  const parent = store.comments.get(_parentCommentId);
  if (!parent) return;
  // A missing `replyCount` is taken as 1, so it ends at 0 and can't keep an empty placeholder
  // alive.
  const { replyCount, contentDeleted } = store.comments.change(parent._id, ({ replyCount = 1 }) => ({
    replyCount: Math.max(0, replyCount - 1),
  }));
  if (!replyCount && contentDeleted) removeWithEmptyParents(store, parent);
}
