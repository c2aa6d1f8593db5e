import { COMMENTS_PAGE_SIZE, type CommentSort, REPLIES_PAGE_SIZE } from '@/constants/comments';
import type { UserComment, UserCommentThread } from '@/types/comment';

export interface ReplyPaging {
  /** The next page of replies to load, starting at 0. */
  page: number;
  total: number;
  hasMore: boolean;
}

/** State of the visible comments. Each comment is stored once by id, so a change shows wherever it is drawn. */
export interface CommentsState {
  byId: Readonly<Record<string, UserComment>>;
  /** Ids of the top-level comments, in display order. */
  list: readonly string[];
  replies: Readonly<Record<string, readonly string[]>>;
  paging: Readonly<Record<string, ReplyPaging>>;
  /** Number of comments, including replies. */
  total: number;
  sort: CommentSort;
  /** The next page of the list to load. */
  page: number;
  hasMore: boolean;
  loading: 'first' | 'more' | null;
  error: unknown;
  /** Only one comment is shown, with its parents and replies. */
  isSingle: boolean;
  focus: { id: string; parents: readonly string[] } | null;
  highlighted: string | null;
  /** Ids of comments to which the user is writing a reply; they must not disappear. */
  held: readonly string[];
  collapsed: Readonly<Record<string, boolean>>;
  /** Actions that are running now, with keys such as "vote ID". */
  busy: Readonly<Record<string, boolean>>;
}

export const EMPTY_COMMENTS_STATE: CommentsState = {
  byId: {},
  list: [],
  replies: {},
  paging: {},
  total: 0,
  sort: 'best',
  page: 0,
  hasMore: true,
  loading: 'first',
  error: null,
  isSingle: false,
  focus: null,
  highlighted: null,
  held: [],
  collapsed: {},
  busy: {},
};

type Event =
  | { type: 'set'; change: Partial<CommentsState> }
  | { type: 'busy'; what: string; isBusy: boolean }
  | { type: 'changed'; id: string; change: Partial<UserComment> }
  | { type: 'listed'; page: number; comments: readonly UserComment[]; total: number }
  | { type: 'answered'; id: string; replies: readonly UserComment[]; paging: ReplyPaging }
  | { type: 'focused'; thread: UserCommentThread }
  /** The user has written a comment; `id` is the temporary id it had before the server saved it. */
  | { type: 'said'; comment: UserComment; id?: string }
  | { type: 'unsaid'; id: string }
  | { type: 'deleted'; id: string; count: number; keepsPlace: boolean };

const DELETED_COMMENT_CONTENT: Partial<UserComment> = {
  content: '[deleted]',
  gif: null,
  contentDeleted: true,
  user: { _id: null, username: '[deleted]', cover: null },
  upVoteCount: 0,
  downVoteCount: 0,
  userVote: [],
};

export const isUnsentComment = (id: string) => id.startsWith('temp-');

export function commentsReducer(state: CommentsState, event: Event): CommentsState {
  switch (event.type) {
    case 'set':
      return { ...state, ...event.change };
    case 'busy':
      return { ...state, busy: { ...state.busy, [event.what]: event.isBusy } };
    case 'changed':
      return changed(state, event.id, event.change);
    case 'listed': {
      const { page, comments, total } = event;
      const unsent = state.list.filter(isUnsentComment);
      const before = page ? state : { ...state, replies: {}, paging: {} };
      return withHeld({
        ...before,
        ...withPreviews(before, comments),
        list: joined(page ? state.list : unsent, comments),
        total: total + unsent.length,
        page: page + 1,
        hasMore: comments.length === COMMENTS_PAGE_SIZE,
      });
    }
    case 'answered': {
      const { id, replies, paging } = event;
      return {
        ...state,
        byId: learned(state.byId, replies),
        replies: { ...state.replies, [id]: joined(state.replies[id] ?? [], replies) },
        paging: { ...state.paging, [id]: paging },
      };
    }
    case 'focused': {
      const { comment, parentContext = [], replies = [] } = event.thread;
      const tree = { ...comment, replies };
      return {
        ...state,
        ...unfolded({ byId: learned(state.byId, parentContext), replies: {}, paging: {} }, tree),
        focus: { id: comment._id, parents: parentContext.map(({ _id }) => _id) },
      };
    }
    case 'said':
      return said(state, event.comment, event.id);
    case 'unsaid':
      return { ...state, list: state.list.filter(id => id !== event.id), total: Math.max(0, state.total - 1) };
    case 'deleted': {
      const total = Math.max(0, state.total - event.count);
      // A deleted comment stays as a placeholder if it has replies, if the page was opened for it, or if the user is
      // writing a reply to it.
      if (event.keepsPlace || event.id === state.focus?.id || state.held.includes(event.id))
        return { ...changed(state, event.id, DELETED_COMMENT_CONTENT), total };
      return { ...takenOut(state, event.id), total };
    }
  }
}

function changed(state: CommentsState, id: string, { replies: _, ...change }: Partial<UserComment>): CommentsState {
  const held = state.byId[id];
  if (!held) return state;
  return { ...state, byId: { ...state.byId, [id]: { ...held, ...change, user: change.user ?? held.user } } };
}

function learned(byId: CommentsState['byId'], comments: readonly UserComment[]): CommentsState['byId'] {
  return { ...byId, ...Object.fromEntries(comments.map(({ replies: _, ...comment }) => [comment._id, comment])) };
}

/** Adds a page of comments to the list without duplicates, because new comments move older ones to the next page. */
function joined(before: readonly string[], comments: readonly UserComment[]) {
  const known = new Set(before);
  return [...before, ...comments.flatMap(({ _id }) => (known.has(_id) ? [] : _id))];
}

/** After a reload, adds the comments that must not disappear, and their parents, if they are missing. */
const withHeld = (state: CommentsState) => state.held.reduce(placed, state);

function placed(state: CommentsState, id: string): CommentsState {
  const parent = state.byId[id]?._parentCommentId;
  if (!parent) return state.list.includes(id) ? state : { ...state, list: [id, ...state.list] };
  const siblings = state.replies[parent] ?? [];
  const replies = siblings.includes(id) ? state.replies : { ...state.replies, [parent]: [...siblings, id] };
  return placed({ ...state, replies }, parent);
}

type Held = Pick<CommentsState, 'byId' | 'replies' | 'paging'>;

/** Comments include their first replies, which count as the first page of replies. */
function withPreviews(held: Held, comments: readonly UserComment[]): Held {
  return comments.reduce(
    ({ byId, replies: known, paging }, { replies = [], ...comment }) => {
      const { _id, replyCount } = comment;
      const total = replyCount || replies.length;
      return {
        byId: learned(byId, [comment, ...replies]),
        replies: replies.length ? { ...known, [_id]: replies.map(reply => reply._id) } : known,
        paging: replies.length ? { ...paging, [_id]: { page: 1, total, hasMore: replies.length < total } } : paging,
      };
    },
    { byId: held.byId, replies: held.replies, paging: held.paging },
  );
}

/** Adds a comment with all its replies. If the server has left out the replies, the comment still has their number. */
function unfolded(held: Held, { replies = [], ...comment }: UserComment): Held {
  const all = replies.reduce(unfolded, { ...held, byId: learned(held.byId, [comment]) });
  if (!replies.length) return all;
  const total = Math.max(replies.length, comment.replyCount ?? 0);
  const page = Math.floor(replies.length / REPLIES_PAGE_SIZE);
  return {
    ...all,
    replies: { ...all.replies, [comment._id]: replies.map(({ _id }) => _id) },
    paging: { ...all.paging, [comment._id]: { page, total, hasMore: replies.length < total } },
  };
}

function said(state: CommentsState, comment: UserComment, id?: string): CommentsState {
  const { _id, _parentCommentId: parent } = comment;
  const byId = learned(state.byId, [comment]);
  if (id) {
    // The saved comment may already be in the list after a reload.
    const list = state.list.filter(other => other !== _id).map(other => (other === id ? _id : other));
    return { ...state, byId, list };
  }
  if (!parent) return { ...state, byId, list: [_id, ...state.list], total: state.total + 1 };

  const siblings = state.replies[parent] ?? [];
  if (siblings.includes(_id)) return { ...state, byId };
  const paging = state.paging[parent];
  return {
    ...changed({ ...state, byId }, parent, { replyCount: (state.byId[parent]?.replyCount ?? 0) + 1 }),
    replies: { ...state.replies, [parent]: [_id, ...siblings] },
    paging: paging ? { ...state.paging, [parent]: { ...paging, total: paging.total + 1 } } : state.paging,
    collapsed: { ...state.collapsed, [parent]: false },
    total: state.total + 1,
  };
}

/** Removes a comment from the list. The following comments move up a page, so the last page is loaded again. */
function takenOut(state: CommentsState, id: string): CommentsState {
  const parent = state.byId[id]?._parentCommentId;
  if (!parent) {
    return { ...state, list: state.list.filter(other => other !== id), page: Math.max(0, state.page - 1) };
  }
  const paging = state.paging[parent];
  return {
    ...changed(state, parent, { replyCount: Math.max(0, (state.byId[parent]?.replyCount ?? 0) - 1) }),
    replies: { ...state.replies, [parent]: (state.replies[parent] ?? []).filter(other => other !== id) },
    paging: paging
      ? { ...state.paging, [parent]: { ...paging, page: Math.max(0, paging.page - 1), total: paging.total - 1 } }
      : state.paging,
  };
}
