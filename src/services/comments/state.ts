import { COMMENTS_PAGE_SIZE, type CommentSort, REPLIES_PAGE_SIZE } from '@/constants/comments';
import type { UserComment, UserCommentThread } from '@/types/comment';

/** How far the replies to a comment were read. */
export interface ReplyPaging {
  /** The page to ask for next, counted from 0. */
  page: number;
  total: number;
  hasMore: boolean;
}

/** A talk as it is shown. Each comment stands here once, wherever it is drawn: whatever changes it, changes it everywhere. */
export interface TalkState {
  byId: Readonly<Record<string, UserComment>>;
  /** The comments that answer nobody, in their order. */
  list: readonly string[];
  replies: Readonly<Record<string, readonly string[]>>;
  paging: Readonly<Record<string, ReplyPaging>>;
  /** Comments and replies together. */
  total: number;
  sort: CommentSort;
  /** The page of the list to ask for next. */
  page: number;
  hasMore: boolean;
  loading: 'first' | 'more' | null;
  /** Why the last load failed; what was there stays. */
  error: unknown;
  /** One comment with everything above and below it is shown in place of the list. */
  isSingle: boolean;
  focus: { id: string; parents: readonly string[] } | null;
  highlighted: string | null;
  /** Where somebody is writing: these stay in their place, and so do the words. */
  held: readonly string[];
  collapsed: Readonly<Record<string, boolean>>;
  /** What is under way, such as "vote ID". */
  busy: Readonly<Record<string, boolean>>;
}

export const emptyTalk: TalkState = {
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
  | { type: 'set'; change: Partial<TalkState> }
  | { type: 'busy'; what: string; isBusy: boolean }
  /** Something about one comment has changed. */
  | { type: 'changed'; id: string; change: Partial<UserComment> }
  | { type: 'listed'; page: number; comments: readonly UserComment[]; total: number }
  | { type: 'answered'; id: string; replies: readonly UserComment[]; paging: ReplyPaging }
  | { type: 'focused'; thread: UserCommentThread }
  /** Somebody here has said something; `id` is what it was shown as before the server had it. */
  | { type: 'said'; comment: UserComment; id?: string }
  | { type: 'unsaid'; id: string }
  | { type: 'deleted'; id: string; count: number; keepsPlace: boolean };

/** What was deleted, where its replies still need it. */
const GONE: Partial<UserComment> = {
  content: '[deleted]',
  gif: null,
  contentDeleted: true,
  user: { _id: null, username: '[deleted]', cover: null },
  upVoteCount: 0,
  downVoteCount: 0,
  userVote: [],
};

/** Shown before the server has it. */
export const isUnsent = (id: string) => id.startsWith('temp-');

export function talkAfter(state: TalkState, event: Event): TalkState {
  switch (event.type) {
    case 'set':
      return { ...state, ...event.change };
    case 'busy':
      return { ...state, busy: { ...state.busy, [event.what]: event.isBusy } };
    case 'changed':
      return changed(state, event.id, event.change);
    case 'listed': {
      const { page, comments, total } = event;
      const unsent = state.list.filter(isUnsent);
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
      // What the page was opened for stays in its place.
      if (event.keepsPlace || event.id === state.focus?.id || state.held.includes(event.id))
        return { ...changed(state, event.id, GONE), total };
      return { ...takenOut(state, event.id), total };
    }
  }
}

function changed(state: TalkState, id: string, { replies: _, ...change }: Partial<UserComment>): TalkState {
  const held = state.byId[id];
  if (!held) return state;
  return { ...state, byId: { ...state.byId, [id]: { ...held, ...change, user: change.user ?? held.user } } };
}

function learned(byId: TalkState['byId'], comments: readonly UserComment[]): TalkState['byId'] {
  return { ...byId, ...Object.fromEntries(comments.map(({ replies: _, ...comment }) => [comment._id, comment])) };
}

/** A page may repeat what is there: something new has moved it on. */
function joined(before: readonly string[], comments: readonly UserComment[]) {
  const known = new Set(before);
  return [...before, ...comments.flatMap(({ _id }) => (known.has(_id) ? [] : _id))];
}

/** Puts back what is held, and what leads to it, where a list that was read anew has come without it. */
const withHeld = (state: TalkState) => state.held.reduce(placed, state);

function placed(state: TalkState, id: string): TalkState {
  const parent = state.byId[id]?._parentCommentId;
  if (!parent) return state.list.includes(id) ? state : { ...state, list: [id, ...state.list] };
  const siblings = state.replies[parent] ?? [];
  const replies = siblings.includes(id) ? state.replies : { ...state.replies, [parent]: [...siblings, id] };
  return placed({ ...state, replies }, parent);
}

type Held = Pick<TalkState, 'byId' | 'replies' | 'paging'>;

/** Comments come with their first replies: those are the first page of them. */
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

/** A whole thread. Where its replies were left out, their comment still tells how many there are. */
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

function said(state: TalkState, comment: UserComment, id?: string): TalkState {
  const { _id, _parentCommentId: parent } = comment;
  const byId = learned(state.byId, [comment]);
  if (id) {
    // It may have come with the list already.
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

/** The pages after it move up, so the last one that was read is asked for again. */
function takenOut(state: TalkState, id: string): TalkState {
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
