import { mergeCharacterStates } from '@/helpers/story/mergeSheets';
import type { Message, MessageChoice, MessageType, UsageRecord } from '@/types/message';
import { newId } from '../../kit/collection';
import { ApiError } from '../../kit/errors';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import type { StreamWriter } from '../../kit/stream';
import { applyReplyEvent, type ReplyEvent, type StorytellerService } from '../../models/storyteller';
import { createUsageRecord, minimumTurnPrice } from '../../models/storyteller/usage';
import type { CharacterStates } from '../../src/types/snapshots';
import type { Store } from '../collections';
import { addToEarningsOfDay } from '../earning/days';
import { countReplyTokens } from '../statistics/counting';
import { type CreditReservation, reserveCredit } from '../users/balance';
import { addToMessageCountOfModel } from '../users/modelUse';
import { saveAddedCharacters } from './addedCharacters';
import { estimateTextCost } from './paying';
import {
  changeMessage,
  changeReplyChoice,
  requireMessage,
  requireSpaceInMessage,
  saveStorytellerDataOfReply,
} from './records';
import { createStorytellerInput } from './storytellerInput';
import type { Branch } from './types';

const SAVE_MS = 1000;

interface Ask {
  mode: MessageType;
  retryInstruction?: string;
}

interface LiveReply {
  userId: string;
  choice: MessageChoice;
  listeners: Set<(choice: MessageChoice) => void>;
  stopper: AbortController;
  isDiscarded: boolean;
  done: Promise<void>;
}

interface Services {
  store: Store;
  pace: SimulatedDelays;
  teller: StorytellerService;
}

/** Each reply is finished even if the client disconnects. */
export function createReplyGenerator({ store, pace, teller }: Services) {
  const live = new Map<string, LiveReply>();

  function begin(branch: Branch, message: Message, input: Ask): LiveReply {
    const choice: MessageChoice = {
      _id: newId(),
      content: '',
      streaming: true,
      createdAt: new Date().toISOString(),
    };
    const reply: LiveReply = {
      userId: branch._userId,
      choice,
      listeners: new Set(),
      stopper: new AbortController(),
      isDiscarded: false,
      done: Promise.resolve(),
    };
    const held = store.together(() => {
      changeMessage(store, branch, message._id, ({ choices, ...rest }) => ({
        ...rest,
        choices: [...choices, choice],
        choiceIndex: choices.length,
      }));
      return reserveCredit(store, branch._userId, estimateTextCost(store, branch, 'chat-llm'));
    });
    live.set(choice._id, reply);
    reply.done = write(branch, message, input, reply, held).finally(() => {
      live.delete(choice._id);
      held.release();
    });
    // Clients that follow the reply get the error; without any, it must not crash the process.
    reply.done.catch(() => {});
    return reply;
  }

  async function write(branch: Branch, message: Message, input: Ask, reply: LiveReply, held: CreditReservation) {
    const started = Date.now();
    let saved = started;
    let sheets: CharacterStates = {};
    /**
     * The storyteller calculates with the character sheets that it read at the start. This keeps the changes that the
     * player has made since then.
     */
    const withPlayers = (event: ReplyEvent): ReplyEvent => {
      const told = event.type === 'fields' && event.fields.characterState;
      if (!told) return event;
      const characterState = mergeCharacterStates(sheets, reply.choice.characterState ?? {}, told);
      sheets = told;
      return { ...event, fields: { ...event.fields, characterState } };
    };
    const take = (event: ReplyEvent) => {
      reply.choice = applyReplyEvent(reply.choice, withPlayers(event), Date.now() - started);
      for (const tell of reply.listeners) tell(reply.choice);
      if (Date.now() - saved < SAVE_MS) return;
      saved = Date.now();
      save();
    };
    const save = () => changeReplyChoice(store, branch, message._id, reply.choice._id, () => reply.choice);
    /** The text and its payment are saved together. */
    const book = (used: Omit<UsageRecord, '_id'>) => {
      const usage = { ...used, timing: timingOf(used, Date.now() - started) };
      held.book(balanceTypes => {
        take({ type: 'usage', usage: { ...usage, balanceTypes, paid: balanceTypes.includes('paid') } });
        save();
        countReplyTokens(store, branch, (usage.promptTokens ?? 0) + (usage.completionTokens ?? 0));
        countAnswered(store, branch, message);
      }, usage.totalCost);
    };
    try {
      const turn = await createStorytellerInput(store, branch, { message, ...input });
      // The reserved amount is raised if the input has become longer: otherwise many calls at once could use the lower
      // price of the last reply.
      held.raise(minimumTurnPrice(turn));
      // Saves the character sheets with the newest reply, because some clients load only the newest messages.
      if (turn.characterState) {
        sheets = turn.characterState;
        reply.choice = { characterState: sheets, ...reply.choice };
        save();
      }
      for await (const event of teller.reply(turn, { wait: pace.wait, signal: reply.stopper.signal })) {
        if (event.type === 'usage') book(event.usage);
        else if (event.type === 'storyChanges')
          saveStorytellerDataOfReply(store, branch, message._id, reply.choice._id, event.storyChanges);
        else {
          take(event);
          if (event.type === 'fields') saveAddedCharacters(store, branch, message, reply.choice);
        }
      }
      // A stopped reply is charged for the text written so far.
      const { content, reasoning, llmUsages } = reply.choice;
      if (!llmUsages && (content || reasoning)) book(createUsageRecord(turn, content ?? '', reasoning));
      if (reply.choice.streaming) take({ type: 'finish', reason: 'stop' });
    } catch (error) {
      removeReplyChoice(store, branch, message._id, reply.choice._id, { keepMessage: true });
      throw error;
    }
    if (reply.isDiscarded) removeReplyChoice(store, branch, message._id, reply.choice._id);
    else save();
  }

  return {
    /** The current state of the reply, also while it is being written. */
    newest: (choice: MessageChoice) => (choice.streaming && live.get(choice._id)?.choice) || choice,

    /** Does nothing if the reply isn't being written any more. */
    amend(choiceId: string, change: (choice: MessageChoice) => Partial<MessageChoice>) {
      const reply = live.get(choiceId);
      if (!reply) return;
      reply.choice = { ...reply.choice, ...change(reply.choice) };
      for (const tell of reply.listeners) tell(reply.choice);
    },

    running: (choiceId: string, userId: string) => {
      const reply = live.get(choiceId);
      return reply?.userId === userId ? reply.choice : undefined;
    },

    /**
     * Starts a reply to the message, or returns the one that is already being written. A retry always starts its own
     * reply, so that discarding it can't discard another client's reply.
     */
    start(branchId: string, messageId: string, input: Ask) {
      const branch = store.branches.need(branchId);
      const message = requireMessage(store, branch, messageId);
      if (input.mode === 'retry') requireSpaceInMessage(message);
      const running = message.choices.map(({ _id }) => live.get(_id)).find(Boolean);
      return (input.mode !== 'retry' && running) || begin(branch, message, input);
    },

    stop(branch: Branch, messageId: string, choiceId: string, { discard = false } = {}) {
      const reply = live.get(choiceId);
      if (reply?.userId !== branch._userId)
        return discard ? removeReplyChoice(store, branch, messageId, choiceId) : undefined;
      reply.isDiscarded ||= discard;
      reply.stopper.abort();
    },
  };
}

/**
 * Counts a player's message when it gets its first reply. Messages without a reply don't count for leaderboards and
 * model ratings.
 */
function countAnswered(store: Store, { _userId, play }: Branch, { type, choices }: Message) {
  if (choices.length || type === 'continue') return;
  addToMessageCountOfModel(store, _userId, play._llmId);
  addToEarningsOfDay(store, { kind: 'messages', _userId }, { amount: 1 });
}

const timingOf = ({ completionTokens = 0 }: Pick<UsageRecord, 'completionTokens'>, totalElapsed: number) => ({
  totalElapsed,
  tokenPerSecond: (completionTokens * 1000) / Math.max(1, totalElapsed),
});

export type ReplyGenerator = ReturnType<typeof createReplyGenerator>;

/** Maximum number of windows that can follow a reply, because each of them gets every small update. */
const MAX_WINDOWS = 20;

export async function follow(reply: LiveReply, out: StreamWriter) {
  if (reply.listeners.size >= MAX_WINDOWS)
    throw new ApiError(429, 'This reply is open in too many windows. Close one of them first.');
  out.update(reply.choice);
  reply.listeners.add(out.update);
  try {
    await reply.done;
  } finally {
    reply.listeners.delete(out.update);
  }
}

export function removeReplyChoice(
  store: Store,
  branch: Branch,
  messageId: string,
  choiceId: string,
  { keepMessage = false } = {},
) {
  changeMessage(store, branch, messageId, message => {
    const at = message.choices.findIndex(({ _id }) => _id === choiceId);
    if (at < 0) return message;
    const choices = message.choices.filter(({ _id }) => _id !== choiceId);
    if (!choices.length && !keepMessage) return null;
    const { choiceIndex = 0 } = message;
    return { ...message, choices, choiceIndex: Math.max(0, choiceIndex >= at ? choiceIndex - 1 : choiceIndex) };
  });
}
