/*
 * Builds the store behind a comment thread: it loads the list, a single thread or replies, runs
 * the user's actions and offers the result as observable state. Each change of state is an event
 * for `commentsReducer`, sent through `dispatch`. Loads of the list or a thread share one tracker,
 * so that only the newest may show its result, while actions are guarded by keys in `busy`.
 * Replies, edits, votes, deletions and marks that the server has accepted go through `happened` to
 * other screens; changes made there arrive in `hear` once `open` was called.
 */
import { i18n } from '@/config/i18n';
import type { CommentSort } from '@/constants/comments';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createLatestLoadTracker, type TrackedLoad } from '@/helpers/flow/latestLoad';
import { createObservable } from '@/helpers/flow/observable';
import { applyVote } from '@/helpers/flow/votes';
import { store } from '@/redux/store';
import type { UserComment, VoteType } from '@/types/comment';
import { openSignInDialog, requireFullAccount } from '../auth/fullAccount';
import { canLoadUserProfile } from '../auth/signedInUser';
import { showMessage } from '../dialogs';
import { showRequestError } from '../requestErrors';
import { type CommentApiClients, type CommentContent, type CommentSubject, createCommentApi } from './commentApi';
import { type CommentsState, commentsReducer, EMPTY_COMMENTS_STATE, isUnsentComment } from './commentsState';
import { type CommentUpdate, publishCommentUpdate, subscribeToCommentUpdates } from './commentUpdates';
import { confirmCommentDeletion } from './deleteOwnComment';

interface Options extends CommentApiClients {
  /** The storyline or character of the comments; missing on a page with a single thread. */
  about?: CommentSubject;
  /**
   * Only sets the initial state: single-comment mode with this id highlighted. The thread itself
   * is loaded by `focus`.
   */
  focusId?: string;
  clock?: Clock;
}

const HIGHLIGHT_MS = 4000;

export function createCommentThreadStore({ about, focusId, clock = systemClock, ...clients }: Options) {
  const calls = createCommentApi(clients, about);
  const state = createObservable({
    ...EMPTY_COMMENTS_STATE,
    isSingle: focusId !== undefined,
    highlighted: focusId ?? null,
  });
  const { get } = state;
  // Takes the state at the moment of the event, so that requests ending in any order build on each
  // other's changes.
  const dispatch = (event: Parameters<typeof commentsReducer>[1]) => state.set(commentsReducer(get(), event));
  const set = (change: Partial<CommentsState>) => dispatch({ type: 'set', change });
  const newest = createLatestLoadTracker();
  // The last load with its arguments, kept for `retry`.
  let repeat = async () => true;
  let highlight: unknown;

  // A reply matters here if its parent is loaded, any other update if the comment itself is. A new
  // top-level comment has no parent id and is therefore ignored.
  const hear = (update: CommentUpdate) => {
    const known = update.type === 'said' ? update.comment._parentCommentId : update.id;
    if (known && get().byId[known]) dispatch(update);
  };
  // Applies the change here without the check in `hear`, so it works even before `open` was
  // called.
  const happened = (update: CommentUpdate) => {
    dispatch(update);
    publishCommentUpdate(update, hear);
  };

  // `read` fetches the data and returns a function that puts it into the state. That function runs
  // only if no newer load has replaced this one, so a slow old answer can't overwrite a newer one.
  // A replaced load resolves to true even if it failed; false means that `error` was set.
  async function load(
    loading: CommentsState['loading'],
    read: (turn: TrackedLoad) => Promise<() => void>,
  ): Promise<boolean> {
    const turn = newest.begin();
    repeat = () => load(loading, read);
    set({ loading, error: null });
    try {
      const show = await read(turn);
      if (!turn.isNewest()) return true;
      // The result is shown before `loading` is cleared, so subscribers don't see an idle state
      // with the old content.
      show();
      set({ loading: null });
      return true;
    } catch (error) {
      if (!turn.isNewest()) return true;
      set({ loading: null, error });
      return false;
    }
  }

  // Page 0 replaces the list: the reducer forgets the loaded replies and their paging, but keeps
  // unsent and held comments.
  const loadList = (isFresh?: boolean) =>
    load('first', async ({ signal }) => {
      const found = await calls.list(0, get().sort, signal, isFresh);
      return () => dispatch({ type: 'listed', page: 0, ...found });
    });
  const loadThread = (id: string) =>
    load('first', async ({ signal }) => {
      const thread = await calls.thread(id, signal);
      // `load` catches this and stores it as `error`, so a missing comment is handled like a
      // failed request.
      if (!thread?.comment) throw { message: i18n.t('comments.errors.notFound') };
      return () => dispatch({ type: 'focused', thread });
    });

  const showList = () => {
    clock.clear(highlight);
    set({ isSingle: false, focus: null, highlighted: null, collapsed: {} });
    return loadList();
  };
  const refresh = () => {
    // In single mode without a focus no thread has been loaded yet, so there is nothing to repeat.
    const { isSingle, focus } = get();
    if (!isSingle) return loadList();
    return focus ? loadThread(focus.id) : Promise.resolve(true);
  };

  // Refuses an action while the same one is running for the same comment, with a key such as "edit
  // 7"; different actions may overlap. No await separates the check from setting the key, so a
  // double click can't start two. Errors are shown and not passed on: false means either refused
  // or failed.
  async function runOneAtATime(what: string, id: string, failed: string, work: () => Promise<unknown>) {
    const key = `${what} ${id}`;
    if (get().busy[key]) return false;
    dispatch({ type: 'busy', what: key, isBusy: true });
    try {
      await work();
      return true;
    } catch (error) {
      showRequestError(error, { otherwise: i18n.t(failed) });
      return false;
    } finally {
      dispatch({ type: 'busy', what: key, isBusy: false });
    }
  }

  // A new store starts with `loading: 'first'`, so this does nothing until a first load has ended.
  // The repetition below ends at the latest with a page that isn't full, which clears `hasMore`.
  async function loadMore(): Promise<void> {
    const { loading, error, hasMore, isSingle, list } = get();
    // After an error only `retry` loads more, because scrolling would repeat the request again and again.
    if (loading || error || !hasMore || isSingle) return;
    const worked = await load('more', async ({ signal }) => {
      // Read again for each attempt, because a deletion may have moved `page` back before a retry.
      const { page, sort } = get();
      const found = await calls.list(page, sort, signal);
      return () => dispatch({ type: 'listed', page, ...found });
    });
    // The page contained only comments that were already loaded, so the next one is needed.
    if (worked && get().list.length === list.length) await loadMore();
  }

  async function loadReplies(id: string): Promise<void> {
    const { paging, replies, sort } = get();
    // Without paging, none of the replies were loaded yet, so page 0 comes first. If a preview
    // came with the comment, paging already points to page 1.
    const { page = 0, hasMore = true } = paging[id] ?? {};
    if (!hasMore) return;
    const worked = await runOneAtATime('replies', id, 'comments.loadRepliesFailed', async () =>
      dispatch({ type: 'answered', id, ...(await calls.replies(id, page, sort)) }),
    );
    // After a thread was loaded, the page number is rounded down to full pages, so the next page
    // may hold only known replies. Then the one after it is needed.
    if (worked && get().replies[id]?.length === replies[id]?.length) await loadReplies(id);
  }

  /** The server may have counted the vote although the request failed. */
  async function lookAgain(id: string) {
    const thread = await calls.thread(id).catch(() => undefined);
    // By the time of the answer the failed vote is no longer busy. A key that is set belongs to a
    // newer vote, whose counts must stay.
    if (!thread?.comment || get().busy[`vote ${id}`]) return;
    const { upVoteCount, downVoteCount, userVote } = thread.comment;
    dispatch({ type: 'changed', id, change: { upVoteCount, downVoteCount, userVote } });
  }

  return {
    get,
    subscribe: state.subscribe,
    /**
     * Call when the comments are shown: they then follow changes from other screens and tabs. Returns the function to
     * stop this.
     */
    open() {
      const stop = subscribeToCommentUpdates(hear);
      // The timer has to end too, or it would still change the state after the comments were
      // closed.
      return () => {
        stop();
        newest.leave();
        clock.clear(highlight);
      };
    },

    refresh,
    showList,
    loadMore,
    // The repeated load clears `error` at once, so a second call while it runs does nothing.
    retry: async () => {
      if (get().error) await repeat();
    },
    sortBy(sort: CommentSort) {
      // Must come before `loadList`, which reads the sort order from the state.
      set({ sort, list: get().list.filter(isUnsentComment), page: 0, hasMore: true });
      return loadList();
    },
    async focus(id: string) {
      set({ isSingle: true });
      if (!(await loadThread(id))) return false;
      // Without this, an earlier timer would end the new highlight too soon: with a second focus
      // after 3 seconds, only 1 of its 4 seconds would be left.
      clock.clear(highlight);
      set({ highlighted: id });
      highlight = clock.set(() => set({ highlighted: null }), HIGHLIGHT_MS);
      return true;
    },
    loadReplies,
    /** Keeps a comment in the list while the user is writing a reply to it. Returns a function that ends this. */
    hold(id: string) {
      set({ held: [...get().held, id] });
      return () => set({ held: get().held.filter(other => other !== id) });
    },
    // A missing entry counts as open, so the first call collapses the comment. A new reply to it
    // opens it again.
    fold(id: string) {
      const { collapsed } = get();
      set({ collapsed: { ...collapsed, [id]: !collapsed[id] } });
    },

    /** Resolves to whether the comment was saved; until then the caller must keep the text. */
    async submit(words: CommentContent): Promise<boolean> {
      if (isEmpty(words, 'comments.emptyError')) return false;
      const user = await member();
      if (!user) return false;
      // The key is the same for each new comment, so a second one is refused while the first is
      // being sent.
      return runOneAtATime('submit', '', 'comments.postFailed', async () => {
        // `isUnsentComment` recognizes this prefix: such comments survive a reload of the list and
        // can't be voted on.
        const id = `temp-${clock.now()}`;
        dispatch({ type: 'said', comment: optimistic(id, words, user, clock.now()) });
        try {
          const comment = await calls.say(words, user._id);
          // With `id`, the saved comment takes the place of the temporary one, and the total isn't
          // raised a second time.
          if (comment) dispatch({ type: 'said', comment, id });
        } catch (error) {
          dispatch({ type: 'unsaid', id });
          // Passed on so that `runOneAtATime` shows the error and `submit` resolves to false.
          throw error;
        }
        set({ sort: 'new' });
        // The comment is saved, even if reloading the list fails.
        void loadList(true);
      });
    },
    async reply(id: string, words: CommentContent): Promise<boolean> {
      if (isEmpty(words, 'comments.replyEmpty') || !(await requireSignedInUser())) return false;
      return runOneAtATime('reply', id, 'comments.replyFailed', async () => {
        const comment = await calls.reply(id, words).catch(error => {
          // The parent comment was deleted; it stays as a placeholder, so that the user doesn't lose their reply.
          if (error?.status === 404) dispatch({ type: 'deleted', id, count: 1, keepsPlace: true });
          throw error;
        });
        // The reducer and `hear` find the thread by the parent id. Without it the reply would be
        // added to the top-level list.
        if (comment) happened({ type: 'said', comment: { ...comment, _parentCommentId: id } });
        showMessage(i18n.t('comments.replySuccess'));
      });
    },
    async edit(id: string, content: string): Promise<boolean> {
      // Editing changes only the text, so a comment with a GIF may be left without any.
      const gif = get().byId[id]?.gif ?? null;
      if (isEmpty({ content, gif }, 'comments.emptyError') || !(await requireSignedInUser())) return false;
      return runOneAtATime('edit', id, 'comments.editFailed', async () => {
        const change = (await calls.edit(id, content)) ?? { content, isEdited: true };
        happened({ type: 'changed', id, change });
        showMessage(i18n.t('comments.editSuccess'));
      });
    },
    async vote(id: string, vote: VoteType) {
      const user = await member();
      // Read after the account check, which may take a while, so that the counts are current.
      const comment = get().byId[id];
      if (!user || !comment || isUnsentComment(id)) return;
      await runOneAtATime('vote', id, 'comments.voteFailed', async () => {
        const { upVoteCount, downVoteCount, userVote = [] } = comment;
        const given = userVote.find(({ _userId }) => _userId === user._id)?.type;
        const { userVote: next, ...counts } = applyVote({ upVoteCount, downVoteCount, userVote: given }, vote);
        const change = { ...counts, userVote: next ? [{ _userId: user._id, type: next }] : [] };
        // Shown at once, but only here; other screens hear of the vote when the server has
        // accepted it.
        dispatch({ type: 'changed', id, change });
        try {
          happened({ type: 'changed', id, change: (await calls.vote(id, vote)) ?? change });
        } catch (error) {
          // Puts back the values from before the vote until `lookAgain` has the server's counts.
          dispatch({ type: 'changed', id, change: { upVoteCount, downVoteCount, userVote } });
          void lookAgain(id);
          throw error;
        }
      });
    },
    async remove(id: string) {
      // On the page with a single thread, comments are deleted without a confirmation.
      if (!(await requireSignedInUser()) || (about && !(await confirmCommentDeletion()))) return;
      await runOneAtATime('delete', id, 'comments.deleteFailed', async () => {
        // The answer says how many comments leave the total and whether a placeholder stays, so
        // nothing is removed before it arrives.
        happened({ type: 'deleted', id, ...(await calls.remove(id)) });
        showMessage(i18n.t('comments.deleteSuccess'));
      });
    },
    async markSpoiler(id: string, spoiler: boolean) {
      if (!(await requireSignedInUser())) return;
      await runOneAtATime('spoiler', id, 'comments.spoilerUpdateFailed', async () => {
        const kept = await calls.markSpoiler(id, spoiler);
        // If the server returns no comment, the requested value counts: true gives 'author', false
        // gives null.
        const spoilerMarkedBy = kept?.spoilerMarkedBy ?? (spoiler ? 'author' : null);
        happened({ type: 'changed', id, change: { spoiler: kept?.spoiler ?? spoiler, spoilerMarkedBy } });
      });
    },
    async pin(id: string, pinned: boolean) {
      if (!(await requireSignedInUser())) return;
      await runOneAtATime('pin', id, 'comments.pinUpdateFailed', async () => {
        await calls.pin(id, pinned);
        happened({ type: 'changed', id, change: { pinned } });
        // When a comment is pinned, the server unpins the previous one and changes the order, so the list is reloaded.
        await refresh();
      });
    },
  };
}

export type CommentThreadStore = ReturnType<typeof createCommentThreadStore>;

/**
 * `user` is read before the dialog opens, so a call that had to open it returns no user, and the
 * action must be started again.
 */
async function requireSignedInUser() {
  if (!(await canLoadUserProfile())) return null;
  const { user } = store.getState().auth;
  if (!user) await openSignInDialog();
  return user;
}
/**
 * New comments and votes need this stricter check; the other actions use `requireSignedInUser`.
 */
const member = async () => ((await canLoadUserProfile()) ? requireFullAccount() : null);

/**
 * Also shows the error, so call it only in answer to a user's action. Text of nothing but spaces
 * is empty unless there is a GIF.
 */
function isEmpty({ content, gif }: Pick<CommentContent, 'content' | 'gif'>, text: string) {
  if (content.trim() || gif) return false;
  showMessage(i18n.t(text), 'error');
  return true;
}

/**
 * Sets no parent id, so the reducer puts the comment at the top of the list.
 */
const optimistic = (
  _id: string,
  words: CommentContent,
  { _id: _userId, username, cover }: NonNullable<UserComment['user']> & { _id: string },
  now: number,
): UserComment => ({
  ...words,
  _id,
  _userId,
  user: { _id: _userId, username, cover },
  createdAt: new Date(now).toISOString(),
  spoilerMarkedBy: words.spoiler ? 'author' : null,
});
