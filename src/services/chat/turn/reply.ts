import { randomUUID } from 'expo-crypto';
import { AppState } from 'react-native';
import { i18n } from '@/config/i18n';
import { createThrottle } from '@/helpers/flow/throttle';
import { isChatOutdatedError } from '@/helpers/net/chatBranches';
import {
  applyStreamTick,
  setDmComplete,
  setLatestMessage,
  setLocalStreaming,
  setStreamingChoice,
  setStreamingMessage,
  setStreamingRunning,
  setViewedMessageId,
} from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { Message, MessageChoice, MessageType } from '@/types/message';
import type { ChatSession } from '../chatSession';
import { addReplyToMessage } from '../messages/messages';
import { type ReplyLifecycle, type ReplyOutcome, startReplyLifecycle } from './replyRun';
import { createReplyUpdateReader } from './replyUpdates';
import type { RunningStreamCounter } from './runningStreams';
import { handleTurnError } from './turnErrors';

/** Interval in milliseconds at which a streaming reply is updated; the typewriter animates the text in between. */
const TICK_MS = 500;

interface Options {
  streams: RunningStreamCounter;
  /** Called when a reply is complete, so that its automatic media can be created. */
  onTold: (message: Message) => void;
  /** Called after each reply, even an interrupted one, when the message list is up to date. */
  onOver: () => void;
  /** Deletes a message without a reply, in the list and on the server. */
  dropMessage: (messageId: string) => void;
  reloadNewest: () => Promise<unknown>;
}

interface StartOptions {
  instruction?: string | null;
  /**
   * Called when the server has started the reply, or when there will be none: the player's stored turn is then no
   * longer needed.
   */
  onTaken?: () => void;
  /** Called at the end of the reply. `isBegun` is true if it has any text, complete or not. */
  onOver?: (isBegun: boolean) => void;
}

/** Streams the replies of one chat, one at a time: into the store first, and into the message list when they end. */
export function createReply(session: ChatSession, { streams, onTold, onOver, dropMessage, reloadNewest }: Options) {
  let current: ReplyLifecycle | null = null;

  function start(
    target: Message | undefined,
    mode: MessageType,
    { instruction, onTaken, onOver: settleWords }: StartOptions = {},
  ) {
    if (!target) return refuse('chat.noMessageToRetry');
    if (target.role !== 'assistant') return refuse('chatSettings.invalidStreamTarget');
    current?.leave();

    // All modes except "retry" reply to a turn that the server has already saved.
    const isRetry = mode === 'retry';
    const placeholderReply: MessageChoice = { _id: randomUUID(), streaming: true };
    const withNew = (choice: MessageChoice): Message => ({
      ...target,
      choiceIndex: target.choices.length,
      choices: [...target.choices, choice],
    });
    let shown = withNew(placeholderReply);
    const readNews = createReplyUpdateReader(session.chatId);
    const tick = createThrottle((choice: MessageChoice) => {
      shown = withNew(choice);
      store.dispatch(applyStreamTick({ message: shown, running: Boolean(choice.content), choice }));
    }, TICK_MS);

    const branch = session.branch();
    const run: ReplyLifecycle = startReplyLifecycle({
      open: handlers =>
        session.api.stream(
          session.path(`messages/${target._id}/stream/start`, {
            after: isRetry && !session.leaving() ? target._id : undefined,
          }),
          handlers,
          {
            streamFormat: 'delta',
            body: { mode, ...(instruction && { retryInstruction: instruction }) },
          },
        ),
      requestStop(choiceId, { discard }) {
        const path = session.path(`messages/${target._id}/choices/${choiceId}/stream/stop`, { branch });
        const asked = session.api.put(path, discard ? { delete: true } : undefined);
        (discard ? session.takeOff(() => asked) : asked).catch(() => {});
      },
      onFrame(choice) {
        if (shown.choices.at(-1) === placeholderReply) onTaken?.();
        readNews(choice);
        tick.push(choice);
      },
      onStopping: () => session.change({ stopPending: true }),
      onEnd(end) {
        // Shows the last update of the stream at once, because it may contain new dice rolls.
        if (end.how === 'told') tick.flush();
        else tick.cancel();
        settle(target, end);
        if (end.how !== 'left') onTaken?.();
        settleWords?.(Boolean('choice' in end && end.choice));
        if (current === run) {
          current = null;
          session.change({ stopPending: false, retryInstruction: null });
        }
        // Removes only this reply, because the next one may already be streaming.
        store.dispatch(setStreamingMessage(message => (message === shown ? null : message)));
        store.dispatch(setStreamingChoice(choice => (shown.choices.includes(choice!) ? null : choice)));
        if (!current) store.dispatch(setStreamingRunning(false));
        streams.end(run);
        if (end.how !== 'left') onOver();
      },
    });

    current = run;
    streams.begin(run);
    store.dispatch(setViewedMessageId(target._id));
    store.dispatch(setDmComplete(false));
    store.dispatch(setStreamingMessage(shown));
    run.start();
  }

  function settle(target: Message, end: ReplyOutcome) {
    const { _id, choices } = target;
    const keep = (choice: MessageChoice) => session.messages.update(_id, message => addReplyToMessage(message, choice));
    switch (end.how) {
      case 'told': {
        const choice = { ...end.choice, streaming: false };
        keep(choice);
        // The message is missing from the list when the player looks at an older page.
        const message = session.messages.find(_id) ?? { ...target, ...addReplyToMessage(target, choice) };
        store.dispatch(setLatestMessage(message));
        return onTold(message);
      }
      // The reply is marked as unfinished, so it is polled until the server has its last text and its price.
      case 'stopped':
      case 'left':
        if (end.choice) keep({ ...end.choice, streaming: true });
        return;
      case 'lost':
        if (end.choice) keep({ ...end.choice, streaming: true });
        else void reloadNewest().catch(() => {});
        return report(end.error);
      case 'discarded':
        if (choices.length) return;
        if (!end.choice) return dropMessage(_id);
        return session.messages.set(session.messages.get().filter(message => message._id !== _id));
      case 'failed':
        return report(end.error);
    }
  }

  /**
   * Errors are not shown in the background; the messages are reloaded when the application returns to the foreground.
   */
  function report(error: unknown) {
    if (isChatOutdatedError(error)) {
      showMessage(i18n.t('chat.storyWentOn'), 'info');
      return void reloadNewest().catch(() => {});
    }
    const isAway = ['background', 'inactive'].includes(AppState.currentState);
    if (!isAway) handleTurnError(session, error, { changeModel: true });
  }

  return {
    start,
    isRunning: () => current !== null,
    stop(options?: { discard?: boolean }) {
      store.dispatch(setLocalStreaming(false));
      current?.stop(options);
    },
    leave: () => current?.leave(),
  };
}

const refuse = (key: string) => void showMessage(i18n.t(key), 'error');
