import { i18n } from '@/config/i18n';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { takePreloadedOrRequest } from '@/helpers/net/preload';
import { setCharacterState, setCharacterStateChoiceId, setViewedMessageId } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { Message } from '@/types/message';
import type { MessageJumpTarget } from '@/types/requests';
import type { ChatSession } from '../chatSession';
import { NEWEST_MESSAGES_QUERY } from '../preloadChat';
import {
  createStoryContentKey,
  findNewestCharacterSheets,
  isSameId,
  type MessageList,
  newestSelectedChoiceId,
} from './messages';

export const MESSAGES_PER_PAGE = NEWEST_MESSAGES_QUERY.pageSize;
/** After messages were loaded, scrolling doesn't load more for this time, because the layout still changes. */
const REST_MS = 200;
const JUMP_MS = 1000;

interface Page {
  records: Message[];
  hasNext: boolean;
  page: number;
}

interface PageAnswer {
  data?: Message[];
  hasNext?: boolean;
  page?: number;
}

/**
 * Messages can be added or deleted at both ends, so the next page is computed from the number of loaded messages, and
 * duplicates are dropped.
 */
export function createMessagePaging(session: ChatSession, { isUnsaved }: { isUnsaved: (message: Message) => boolean }) {
  const { api, path, messages, change, state } = session;
  const newest = createLatestLoadTracker();
  /** Number of newer messages that are not in the loaded list. */
  let skipped = 0;
  let hasOlder = true;
  let loads = 0;
  let resting: ReturnType<typeof setTimeout> | 'until called' | null = null;
  /**
   * The list reports only once that the user has reached its end. If nothing can be loaded at that moment, the call
   * waits here.
   */
  let reached: (() => void) | null = null;

  function rest(ms = REST_MS) {
    if (typeof resting !== 'string') clearTimeout(resting ?? undefined);
    resting = Number.isFinite(ms) ? setTimeout(wake, ms) : 'until called';
  }
  function wake() {
    resting = null;
    const next = reached;
    reached = null;
    next?.();
  }

  const ask = (page: number, signal?: AbortSignal, branch?: string) =>
    api.get<PageAnswer>(path('messages', { branch }), { params: { page, pageSize: MESSAGES_PER_PAGE }, signal });
  const read = async (page: number, signal?: AbortSignal, branch?: string) =>
    pageOf(await ask(page, signal, branch), page);

  function pageOf({ data: answer }: { data: PageAnswer }, page: number): Page {
    const { data, hasNext, page: served } = answer;
    const records = Array.isArray(data) ? data.filter(({ _id }) => _id) : [];
    return { records, hasNext: Boolean(hasNext), page: served ?? page };
  }

  const unknown = (records: readonly Message[], held: MessageList) =>
    records.filter(({ _id }) => !held.some(message => isSameId(message._id, _id)));

  function show(list: MessageList, place: { skipped: number; hasOlder: boolean; jumpTo?: string | null }) {
    skipped = place.skipped;
    hasOlder = place.hasOlder;
    change({ hasNewest: skipped === 0, jumpTo: place.jumpTo ?? null });
    messages.set(list);
  }

  /** The newest messages, requested at the same time as the chat to save time. */
  let ahead: Promise<Page> | null = null;
  function askAhead() {
    ahead = takePreloadedOrRequest(`chats/${session.chatId}/messages`, () => ask(1)).then(answer => pageOf(answer, 1));
    // Avoids an unhandled rejection; the messages are requested again when they are needed.
    ahead.catch(() => {});
  }
  async function readNewest(signal: AbortSignal) {
    const asked = ahead;
    ahead = null;
    return (await asked?.catch(() => null)) ?? read(1, signal);
  }

  /** Replaces the list with the newest messages. Resolves to undefined when a newer load has started. */
  async function loadNewestPage({ keepOlder = false } = {}): Promise<MessageList | undefined> {
    const turn = newest.begin();
    loads++;
    try {
      const { records, hasNext } = await readNewest(turn.signal);
      if (!turn.isNewest()) return undefined;
      const [first] = records;
      // After a reload the newest reply is shown, not the one that was selected before.
      if (first && isSameId(first._id, messages.get()[0]?._id))
        first.choiceIndex = Math.max(0, first.choices.length - 1);
      // Messages that are still being sent stay in the list.
      const onTheirWay = messages.get().filter(isUnsaved);
      const held = messages.get();
      const last = keepOlder ? held.findIndex(({ _id }) => isSameId(_id, records.at(-1)?._id)) : -1;
      const older = last < 0 ? [] : held.slice(last + 1);
      show([...onTheirWay, ...records, ...older], { skipped: 0, hasOlder: older.length ? hasOlder : hasNext });
      if (first) store.dispatch(setViewedMessageId(first._id));
      storeNewestCharacterSheets(records);
      return records;
    } catch (error) {
      if (!turn.isNewest()) return undefined;
      console.error('Failed to load messages:', error);
      throw error;
    } finally {
      loads--;
      rest();
    }
  }

  async function catchUp() {
    const isTelling = () => store.getState().chat.streaming || store.getState().chat.localStreaming;
    const isBusy = () => loads > 0 || skipped > 0 || isTelling() || messages.get().some(isUnsaved);
    if (isBusy()) return;
    try {
      const { records } = await read(1);
      const held = messages.get().slice(0, records.length);
      if (isBusy() || createStoryContentKey(held) === createStoryContentKey(records)) return;
      await loadNewestPage({ keepOlder: true });
    } catch (error) {
      console.error('Failed to catch up:', error);
    }
  }

  async function readEdge(side: 'loadingOlder' | 'loadingNewer', work: (signal: AbortSignal) => Promise<void>) {
    const { visibility, temporaryHide } = state.get();
    const isHidden = visibility !== 'show' || temporaryHide;
    if (!messages.get().length) return;
    if (loads || isHidden || resting) {
      reached = () => void readEdge(side, work);
      return;
    }
    const turn = newest.begin();
    loads++;
    change({ [side]: true });
    try {
      await work(turn.signal);
    } catch (error) {
      if (!turn.isNewest()) return;
      if (side === 'loadingOlder') {
        console.error('Failed to load more messages:', error);
        showMessage(i18n.t('chat.failedToLoadMoreMessages'), 'error');
      } else console.error('Failed to load newer messages:', error);
    } finally {
      loads--;
      change({ [side]: false });
      rest();
    }
  }

  return {
    askAhead,
    loadNewestPage,
    catchUp,
    readNewest: async (branch?: string): Promise<MessageList> => (await read(1, undefined, branch)).records,

    loadOlderMessages: async () => {
      if (!hasOlder) return;
      await readEdge('loadingOlder', async signal => {
        const isHeld = ({ _id }: Message) => messages.get().some(message => isSameId(message._id, _id));
        const count = skipped + messages.get().filter(message => !isUnsaved(message)).length;
        // The page with the last loaded message is loaded again, because messages may have been added or deleted on
        // other devices.
        let first = Math.ceil(count / MESSAGES_PER_PAGE);
        let last = Math.floor(count / MESSAGES_PER_PAGE) + 1;
        const pages = await Promise.all([...new Set([first, last])].map(page => read(page, signal)));
        let records = pages.flatMap(page => page.records);
        hasOlder = pages.at(-1)!.hasNext;
        while (first > 1 && !records.some(isHeld)) records = [...(await read(--first, signal)).records, ...records];
        let older = records.slice(records.findLastIndex(isHeld) + 1);
        while (!older.length && hasOlder) {
          const next = await read(++last, signal);
          older = unknown(next.records, messages.get());
          hasOlder = next.hasNext;
        }
        if (signal.aborted) return;
        messages.set([...messages.get(), ...older]);
      });
    },

    loadNewerMessages: async () => {
      if (!skipped) return;
      await readEdge('loadingNewer', async signal => {
        const page = Math.ceil(skipped / MESSAGES_PER_PAGE);
        const { records } = await read(page, signal);
        if (signal.aborted) return;
        skipped = (page - 1) * MESSAGES_PER_PAGE;
        change({ hasNewest: skipped === 0 });
        messages.set([...unknown(records, messages.get()), ...messages.get()]);
      });
    },

    /**
     * Shows the page with one message; if the message is the first or last of its page, the neighbouring page is loaded
     * too.
     */
    async jumpToMessage({ jumpToPage, scrollToMessageId, indexInPage, scrollToFirst }: MessageJumpTarget) {
      const turn = newest.begin();
      const before = { list: state.get().messages, skipped, hasOlder };
      loads++;
      messages.set(null);
      try {
        const { records, hasNext, page } = await read(Number.parseInt(String(jumpToPage), 10), turn.signal);
        const at = scrollToFirst
          ? records.length - 1
          : indexInPage != null
            ? Number.parseInt(String(indexInPage), 10)
            : records.findIndex(({ _id }) => isSameId(_id, scrollToMessageId));
        const neighbour = at === 0 && page > 1 ? page - 1 : at === records.length - 1 && hasNext ? page + 1 : null;
        const beside =
          neighbour && records.length ? await read(neighbour, turn.signal).catch(warnOf(neighbour < page)) : null;
        if (!turn.isNewest()) return;
        const isNewer = neighbour !== null && neighbour < page;
        const added = unknown(beside?.records ?? [], records);
        show(isNewer ? [...added, ...records] : [...records, ...added], {
          skipped: ((beside && isNewer ? neighbour : page) - 1) * MESSAGES_PER_PAGE,
          hasOlder: beside && !isNewer ? beside.hasNext : hasNext,
          jumpTo: records[at]?._id,
        });
        setTimeout(() => turn.isNewest() && change({ jumpTo: null }), JUMP_MS);
      } catch (error) {
        if (!turn.isNewest()) return;
        console.error('Failed to jump to message:', error);
        showMessage(i18n.t('chat.failedToLoadMoreMessages'), 'error');
        show(before.list ?? [], before);
      } finally {
        loads--;
        rest();
      }
    },

    /** Prevents scrolling from loading more messages for a moment. Call this when code scrolls the list. */
    rest,
    leave() {
      newest.leave();
      reached = null;
    },
  };
}

const warnOf = (isNewer: boolean) => (error: unknown) => {
  console.error(`Failed to pre-load ${isNewer ? 'newer' : 'older'}:`, error);
  return null;
};

export function storeNewestCharacterSheets(list: MessageList) {
  store.dispatch(setCharacterState(findNewestCharacterSheets(list)));
  store.dispatch(setCharacterStateChoiceId(newestSelectedChoiceId(list)));
}
