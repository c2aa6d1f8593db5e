import { randomUUID } from 'expo-crypto';
import { Keyboard } from 'react-native';
import { i18n } from '@/config/i18n';
import { overlayRollsFromToolCalls, playerRollToToolCalls } from '@/helpers/story/rolls';
import { getEndingFromMessage } from '@/helpers/story/storyEnding';
import { setDmComplete, setDmReplay, setPendingRollChoiceId } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { whenSelectedChoicesSaved } from '@/services/message/choiceSaver';
import type { Message, MessageType } from '@/types/message';
import type { ChatSession } from '../chatSession';
import { type MessageList, selectedChoice } from '../messages/messages';
import { turnDraftStorage } from '../writing/turnDrafts';
import { pendingTurnStorage } from './pendingTurns';
import type { createReply } from './reply';
import type { RunningStreamCounter } from './runningStreams';
import { createTurnDelivery, findDeliveredTurn, type PendingTurn } from './turnDelivery';
import { handleTurnError } from './turnErrors';

interface Options {
  reply: ReturnType<typeof createReply>;
  streams: RunningStreamCounter;
  loadNewestPage: () => Promise<MessageList | undefined>;
  readNewest: (branch?: string) => Promise<MessageList>;
  flushSettings: () => Promise<void>;
  /** Deletes a message in the list and on the server. */
  dropMessage: (messageId: string) => void;
  eraseNewest: () => Promise<void>;
  onSaved: (count: number) => void;
  closePopover: () => void;
}

interface Sending {
  isStopped: boolean;
  delivery: ReturnType<typeof createTurnDelivery>;
}

/**
 * The pending turn of each chat. It is still sent after the chat's screen was closed, until the chat is opened again.
 */
const underWay = new Map<string, Sending>();

/** Number of message ids that are stored with a turn, to recognise the messages that are new after it. */
const KNOWN = 30;

export function createTurnSender(session: ChatSession, options: Options) {
  const { reply, streams, loadNewestPage, readNewest, flushSettings, dropMessage, eraseNewest, onSaved, closePopover } =
    options;
  const { chatId, messages, screen, change, state } = session;
  const unsaved = new Set<string>();
  let sending: Sending | null = null;
  /** A turn that the player cancelled while the server did not respond; the server may have saved it. */
  let doubtful: PendingTurn | null = null;

  async function sendMessage(content: string | null, type: MessageType, words = ''): Promise<boolean> {
    if (type === 'erase') {
      await eraseNewest();
      return true;
    }
    if (sending) {
      showMessage(i18n.t('chat.stillSending'), 'info');
      return false;
    }
    const list = messages.get();
    if (reply.isRunning() || !state.get().messages) return false;
    if (type !== 'retry' && getEndingFromMessage(list[0])) return false;

    Keyboard.dismiss();
    closePopover();
    setTimeout(screen.scrollToEnd, 100);
    const settleWords = turnDraftStorage(chatId).take(words);
    if (type === 'retry' && list[0]?.role === 'assistant') {
      change({ retryInstruction: content || null });
      reply.start(list[0], 'retry', { instruction: content, onOver: settleWords });
      return true;
    }
    const pendingTurn: PendingTurn = {
      type: type === 'retry' || (!list.length && !content) ? 'continue' : type,
      content,
      words,
      known: doubtful?.known ?? list.slice(0, KNOWN).map(({ _id }) => _id),
      branch: session.branch(),
      sentAt: Date.now(),
      settledAt: doubtful?.settledAt,
    };
    return send(pendingTurn, settleWords);
  }

  async function send(pendingTurn: PendingTurn, settleWords: (isDone: boolean) => void): Promise<boolean> {
    const { type, content } = pendingTurn;
    const delivery = createTurnDelivery({
      post: save,
      readNewest: () => readNewest(pendingTurn.branch),
      onSilence(isSilent) {
        if (sending !== mine || mine.isStopped) return;
        if (isSilent) streams.begin(mine);
        change({ isUnanswered: isSilent });
      },
    });
    const mine: Sending = { isStopped: false, delivery };
    sending = mine;
    underWay.get(chatId)?.delivery.takeBack();
    underWay.set(chatId, mine);
    change({ isSending: true });
    if (type !== 'roll') streams.begin(mine);
    const isThere = findDeliveredTurn(messages.get(), pendingTurn)?.how === 'saved';
    const shown = isThere ? [] : optimisticTurn(content, type);
    for (const { _id } of shown) unsaved.add(_id);
    messages.set([...shown, ...messages.get()]);
    screen.scrollToEnd();

    const end = await delivery.deliver(pendingTurn);
    // The chat was closed and opened again, and its new screen handles the turn now.
    if (underWay.get(chatId) !== mine) {
      settleWords(true);
      return true;
    }
    underWay.delete(chatId);
    if (session.isOpen()) replaceShown(shown, end.how === 'saved' ? end.saved : []);
    settleWords(end.how === 'saved');
    doubtful = end.how === 'returned' && !end.isLate ? pendingTurn : null;
    const isAnswered = end.how === 'saved' && requestReplyIfWanted(pendingTurn, end.saved, mine);
    if (!isAnswered) pendingTurnStorage.forget(chatId);
    if (end.how === 'refused') handleTurnError(session, end.error, { changeModel: true });
    else if (end.how === 'returned' && end.isLate) {
      showMessage(i18n.t(pendingTurn.words ? 'chat.wordsReturned' : 'chat.storyWentOn'), 'info');
      void loadNewestPage().catch(() => {});
    }
    if (sending === mine) sending = null;
    change({ isSending: false });
    // The turn's stream ends only after the reply's stream has started, so that the chat counts as streaming without a
    // gap.
    streams.end(mine);
    return end.how === 'saved';
  }

  function requestReplyIfWanted({ type }: PendingTurn, saved: readonly Message[], { isStopped }: Sending): boolean {
    onSaved(saved.length);
    const [newest] = saved;
    const isWanted = Boolean(newest) && type !== 'roll' && !isStopped;
    if (isWanted) reply.start(newest, type, { onTaken: () => pendingTurnStorage.forget(chatId) });
    else if (!newest) void loadNewestPage().catch(() => {});
    else if (type === 'roll') replayRoll(newest);
    else dropUnanswered(newest);
    screen.scrollToEnd();
    return isWanted;
  }

  /** Resolves to the saved messages, newest first. */
  async function save(pendingTurn: PendingTurn): Promise<Message[]> {
    pendingTurn.sentAt = Date.now();
    pendingTurnStorage.keep(chatId, pendingTurn);
    const { type, content, branch, known } = pendingTurn;
    const changes = [session.leaving(), whenSelectedChoicesSaved(chatId)].filter(Boolean);
    if (changes.length) await Promise.all(changes);
    const [{ data }] = await Promise.all([
      // No timeout: the delivery checks for lost responses itself, and must know whether the request is still running.
      session.api.post<Message[]>(
        session.path('messages', { branch, after: known[0] }),
        { type, content },
        { timeoutMs: null },
      ),
      // The reply depends on the settings, so they must be saved first.
      flushSettings(),
    ]);
    const saved = data.filter(({ _id }) => _id).reverse();
    if (saved.length) return saved;
    throw new Error(`Failed to send messages, empty messages: ${data.length}. Please try again.`);
  }

  function replaceShown(shown: readonly Message[], saved: readonly Message[]) {
    for (const { _id } of shown) unsaved.delete(_id);
    const gone = new Set([...shown, ...saved].map(({ _id }) => _id));
    messages.set([...saved, ...messages.get().filter(({ _id }) => !gone.has(_id))]);
  }

  function replayRoll(message: Message) {
    const choice = selectedChoice(message);
    const rolls = overlayRollsFromToolCalls(playerRollToToolCalls(choice?.playerRoll));
    if (!rolls.length || !choice?._id) return;
    // The dice of this turn have not been shown yet, so their results stay hidden.
    store.dispatch(setDmComplete(false));
    store.dispatch(setPendingRollChoiceId(choice._id));
    store.dispatch(setDmReplay({ rolls }));
  }

  const dropUnanswered = ({ _id, role, choices }: Message) => {
    if (role === 'assistant' && !choices.length) dropMessage(_id);
  };

  return {
    sendMessage,
    isUnsaved: ({ _id }: Message) => unsaved.has(_id),
    /** Continues a turn that was being sent when the page was reloaded. */
    async resume() {
      const pendingTurn = await pendingTurnStorage.find(chatId);
      if (!pendingTurn || !session.isOpen() || sending) return;
      const settleWords = turnDraftStorage(chatId).take(pendingTurn.words);
      if (pendingTurn.branch === session.branch()) return void (await send(pendingTurn, settleWords));
      pendingTurnStorage.forget(chatId);
      settleWords(false);
      showMessage(i18n.t('chat.wordsReturned'), 'info');
    },
    /**
     * If the server has not saved the turn yet, it is saved without a reply. If the server doesn't respond, the text
     * returns to the input field.
     */
    stop() {
      if (!sending) return;
      if (state.get().isUnanswered) return sending.delivery.takeBack();
      sending.isStopped = true;
      streams.end(sending);
    },
    /** Called when the screen is closed; the pending turn is still sent. */
    leave() {
      sending = null;
    },
  };
}

/** The messages shown until the server has saved the turn, newest first. */
function optimisticTurn(content: string | null, type: MessageType): Message[] {
  const shared = { type, choiceIndex: 0, createdAt: new Date().toISOString() };
  const said: Message = {
    ...shared,
    _id: randomUUID(),
    role: 'user',
    choices: [{ _id: randomUUID(), content: content ?? '' }],
  };
  const answer: Message = { ...shared, _id: randomUUID(), role: 'assistant', choices: [] };
  return [...(type === 'roll' ? [] : [answer]), ...(type === 'continue' ? [] : [said])];
}
