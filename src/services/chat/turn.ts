/*
 * Carries a player's turn from the input to the start of the reply. `sendMessage` decides whether
 * a turn may begin, and `send` puts a temporary version into the list, saves the turn, swaps in
 * the server's messages and starts the reply. Message lists run from newest to oldest throughout.
 * `sending` is set for the length of the request, so that a second turn can't begin and `stop`
 * knows what to stop.
 */
import { randomUUID } from 'expo-crypto';
import { Keyboard } from 'react-native';
import { asApiError } from '@/helpers/net/apiTypes';
import { isConnectionLost } from '@/helpers/net/streamError';
import { overlayRollsFromToolCalls, playerRollToToolCalls } from '@/helpers/story/rolls';
import { getEndingFromMessage } from '@/helpers/story/storyEnding';
import { setDmComplete, setDmReplay, setPendingRollChoiceId } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Message, MessageType } from '@/types/message';
import type { ChatDesk } from './desk';
import { type MessageList, selectedChoice } from './messages';
import type { createReply } from './reply';
import type { Streams } from './streams';
import { handleTurnError } from './turnErrors';

interface Options {
  reply: ReturnType<typeof createReply>;
  streams: Streams;
  loadNewestPage: () => Promise<MessageList | undefined>;
  /** Takes a message away, here and on the server. */
  dropMessage: (messageId: string) => void;
  eraseNewest: () => Promise<void>;
  onSaved: (count: number) => void;
  closePopover: () => void;
}

/** The player's side of a turn: what they send is shown at once, kept by the server, and then answered. */
export function createTurn(desk: ChatDesk, options: Options) {
  const { reply, streams, loadNewestPage, dropMessage, eraseNewest, onSaved, closePopover } = options;
  const { messages, screen, change, state } = desk;
  // IDs of the temporary messages, which the server doesn't know.
  const unsaved = new Set<string>();
  /** The turn whose request is on its way; stopped, it gets no answer. */
  let sending: { isStopped: boolean } | null = null;

  async function sendMessage(content: string | null, type: MessageType): Promise<boolean> {
    // Comes before the checks below, so erasing is possible even while a reply is running.
    if (type === 'erase') {
      await eraseNewest();
      return true;
    }
    const list = messages.get();
    // One turn at a time, and none before the messages are loaded. False tells the caller that
    // nothing was sent.
    if (sending || reply.isRunning() || !state.get().messages) return false;
    // After an ending the story takes no new turn, but its last reply can still be tried again.
    if (type !== 'retry' && getEndingFromMessage(list[0])) return false;

    Keyboard.dismiss();
    closePopover();
    setTimeout(screen.scrollToEnd, 100);
    // An existing reply is written again without saving a new turn.
    if (type === 'retry' && list[0]?.role === 'assistant') {
      change({ retryInstruction: content || null });
      reply.start(list[0], 'retry', content);
      return true;
    }
    // A retry without a reply to repeat becomes a continuation, as does an empty input in an empty
    // chat.
    return send(content, type === 'retry' || (!list.length && !content) ? 'continue' : type);
  }

  async function send(content: string | null, type: MessageType): Promise<boolean> {
    const mine = { isStopped: false };
    sending = mine;
    change({ isSending: true });
    // A roll is not followed by a reply, so it needs no stream.
    if (type !== 'roll') streams.begin(mine);
    // Taken before the temporary messages go in, so that `save` can tell what has arrived since.
    const before = messages.get();
    const shown = optimisticTurn(content, type);
    for (const { _id } of shown) unsaved.add(_id);
    messages.set([...shown, ...before]);
    screen.scrollToEnd();
    try {
      const saved = await save(content, type, before);
      replaceShown(shown, saved);
      onSaved(saved.length);
      // The newest saved message comes first: for a roll the player's own, otherwise the answer
      // that the reply is to fill.
      if (type === 'roll') replayRoll(saved[0]!);
      else if (mine.isStopped) dropUnanswered(saved[0]!);
      else reply.start(saved[0], type);
      screen.scrollToEnd();
      return true;
    } catch (error) {
      // Takes the temporary messages out again, but keeps whatever was loaded in the meantime.
      replaceShown(shown, []);
      handleTurnError(desk, error, { changeModel: true });
      return false;
    } finally {
      sending = null;
      change({ isSending: false });
      // The reply has begun its own stream by now.
      streams.end(mine);
    }
  }

  /** Answers the kept messages, newest first. */
  async function save(content: string | null, type: MessageType, before: MessageList): Promise<Message[]> {
    try {
      const { data } = await desk.api.post<Message[]>(desk.path('messages'), { type, content });
      // The server lists the oldest first, so the order is turned round. If no entry has an ID,
      // the error thrown below goes through the same catch as a failed request.
      const saved = data.filter(({ _id }) => _id).reverse();
      if (saved.length) return saved;
      throw new Error(`Failed to send messages, empty messages: ${data.length}. Please try again.`);
    } catch (error) {
      // A failure here must not hide the first error, so it counts as nothing having arrived.
      const now = await loadNewestPage().catch(() => undefined);
      const arrived = (now ?? []).filter(({ _id }) => !before.some(message => message._id === _id));
      // The answer was lost on the way, the turn was not: sending it again would say everything twice.
      if (isConnectionLost(asApiError(error)) && isThisTurn(arrived, content, type)) return arrived;
      throw error;
    }
  }

  function replaceShown(shown: readonly Message[], saved: readonly Message[]) {
    for (const { _id } of shown) unsaved.delete(_id);
    // Saved IDs are removed as well, because loading the newest page may already have put those
    // messages into the list. Temporary a and b before m1, saved as c and d, give c, d, m1; with
    // nothing saved, m1 is left.
    const gone = new Set([...shown, ...saved].map(({ _id }) => _id));
    messages.set([...saved, ...messages.get().filter(({ _id }) => !gone.has(_id))]);
  }

  // The roll is saved by now; this only hands it to the store to be played back. Without rolls or
  // a choice ID, the store is left alone.
  function replayRoll(message: Message) {
    const choice = selectedChoice(message);
    const rolls = overlayRollsFromToolCalls(playerRollToToolCalls(choice?.playerRoll));
    if (!rolls.length || !choice?._id) return;
    store.dispatch(setPendingRollChoiceId(choice._id));
    store.dispatch(setDmComplete(false));
    store.dispatch(setDmReplay({ rolls }));
  }

  // Only an assistant message that is still empty goes; what the player said stays.
  const dropUnanswered = ({ _id, role, choices }: Message) => {
    if (role === 'assistant' && !choices.length) dropMessage(_id);
  };

  return {
    sendMessage,
    isUnsaved: ({ _id }: Message) => unsaved.has(_id),
    /** Stopped before the server has it, a turn is kept without an answer. */
    stop() {
      // Does nothing once the request is over. The request itself is not aborted: `send` sees the
      // mark when the turn is saved and starts no reply.
      if (!sending) return;
      sending.isStopped = true;
      streams.end(sending);
    },
  };
}

/** The turn as it shows until the server has it, newest first. */
function optimisticTurn(content: string | null, type: MessageType): Message[] {
  const shared = { type, choiceIndex: 0, createdAt: new Date().toISOString() };
  const said: Message = {
    ...shared,
    _id: randomUUID(),
    role: 'user',
    choices: [{ _id: randomUUID(), content: content ?? '' }],
  };
  const answer: Message = { ...shared, _id: randomUUID(), role: 'assistant', choices: [] };
  // A roll shows only the player's message, a continuation only the empty answer, and other turns
  // show the answer followed by the message.
  return [...(type === 'roll' ? [] : [answer]), ...(type === 'continue' ? [] : [said])];
}

/**
 * Tells whether the messages that arrived are the turn just sent. For "Hi" they must hold a user
 * message "Hi" and, as the newest, an assistant message without choices. A continuation must have
 * no user message, and a roll needs no answer.
 */
function isThisTurn(arrived: readonly Message[], content: string | null, type: MessageType) {
  const said = arrived.find(({ role }) => role === 'user');
  const answer = arrived.find(({ role }) => role === 'assistant');
  const isSaid = type === 'continue' ? !said : selectedChoice(said)?.content === (content ?? '');
  return isSaid && (type === 'roll' || (arrived[0] === answer && answer?.choices.length === 0));
}
