import { type Clock, systemClock } from '@/helpers/flow/clock';
import { isStoryAhead } from '@/helpers/net/chatBranches';
import { isNoResponse } from '@/helpers/net/networkError';
import type { Message, MessageType } from '@/types/message';
import { type MessageList, selectedChoice } from '../messages/messages';

/** A turn from the moment it is sent until the server has it or has refused it. */
export interface PendingTurn {
  type: MessageType;
  content: string | null;
  /** What stood in the player's field for it. */
  words: string;
  /** The newest messages that the chat had before, by their ids. */
  known: string[];
  /** Where it belongs, whatever is opened meanwhile. */
  branch?: string;
  sentAt: number;
  /** Sent once without an answer: from this moment on, a server without it will not have it any more. */
  settledAt?: number;
}

/** `saved` holds the kept messages, newest first; none when the story has gone on after them. */
type Delivery =
  | { how: 'saved'; saved: Message[] }
  | { how: 'refused'; error: unknown }
  /** The player wants it back, or it is too late for it. */
  | { how: 'returned'; isLate: boolean };

interface Options {
  post: (pendingTurn: PendingTurn) => Promise<Message[]>;
  readNewest: () => Promise<MessageList>;
  /** The server has been silent for a while, or speaks again. */
  onSilence: (isSilent: boolean) => void;
  clock?: Clock;
}

/** An answer that takes longer is asked after. */
const TIMEOUT_MS = 10_000;
const ASK_EVERY_MS = 2000;
/** What reached the server before the connection broke has been saved by then. */
const SETTLE_MS = 3000;
/** The same for a request that nobody listens to any more: a slow server may still be at it. */
const RELOAD_MS = 30_000;
/** Nobody expects words to be sent that they wrote so long ago. */
const LATE_MS = 10 * 60_000;
const MAX_TRIES = 5;

/**
 * Brings one turn to the server, once. When no answer comes, the chat's newest messages tell whether the server has it;
 * only when they do not is it sent again.
 */
export function createDelivery({ post, readNewest, onSilence, clock = systemClock }: Options) {
  let takeBack = () => {};
  let isOver = false;
  const wait = (ms: number) => new Promise<void>(resolve => clock.set(resolve, ms));

  const find = async (pendingTurn: PendingTurn) => findTurn(await readNewest(), pendingTurn);

  const findSaved = async (pendingTurn: PendingTurn) => {
    const found = await find(pendingTurn).catch(() => null);
    return found?.how === 'saved' ? found : null;
  };

  /** Asks until the server says that it has the turn, or can be trusted to be without it. */
  async function ask(pendingTurn: PendingTurn, trustedAt: number): Promise<Delivery | null> {
    while (!isOver) {
      const began = clock.now();
      try {
        const found = await find(pendingTurn);
        if (found || began >= trustedAt) return found;
      } catch (error) {
        if (!isNoResponse(error)) return { how: 'refused', error };
      }
      onSilence(true);
      await wait(ASK_EVERY_MS);
    }
    return null;
  }

  /** While the request is open, only its success can be seen elsewhere. */
  async function watch(pendingTurn: PendingTurn, isOpen: () => boolean): Promise<Delivery | null> {
    await wait(TIMEOUT_MS);
    while (isOpen() && !isOver) {
      onSilence(true);
      const found = await findSaved(pendingTurn);
      if (found) return found;
      await wait(ASK_EVERY_MS);
    }
    return null;
  }

  async function send(pendingTurn: PendingTurn): Promise<Delivery> {
    let isOpen = true;
    pendingTurn.settledAt = clock.now() + RELOAD_MS;
    const request = post(pendingTurn)
      .then<Delivery, Delivery>(
        saved => ({ how: 'saved', saved }),
        error => ({ how: 'refused', error }),
      )
      .finally(() => {
        isOpen = false;
      });
    const seen = watch(pendingTurn, () => isOpen).then(found => found ?? request);
    return Promise.race([request, seen]);
  }

  async function bring(pendingTurn: PendingTurn): Promise<Delivery> {
    if (pendingTurn.settledAt) {
      const found = await ask(pendingTurn, pendingTurn.settledAt);
      if (found) return found;
    }
    for (let tries = 1; ; tries++) {
      const isLate = clock.now() - pendingTurn.sentAt > LATE_MS;
      if (isLate || isOver) return { how: 'returned', isLate };
      const answer = await send(pendingTurn);
      if (answer.how !== 'refused') return answer;
      if (tries === MAX_TRIES || !isNoResponse(answer.error)) {
        const found = await findSaved(pendingTurn);
        // Written for a moment that has passed.
        return found ?? (isStoryAhead(answer.error) ? { how: 'returned', isLate: true } : answer);
      }
      pendingTurn.settledAt = clock.now() + SETTLE_MS;
      const found = await ask(pendingTurn, pendingTurn.settledAt);
      if (found) return found;
    }
  }

  return {
    async deliver(pendingTurn: PendingTurn): Promise<Delivery> {
      const taken = new Promise<Delivery>(resolve => {
        takeBack = () => resolve({ how: 'returned', isLate: false });
      });
      try {
        return await Promise.race([taken, bring(pendingTurn)]);
      } finally {
        isOver = true;
        onSilence(false);
      }
    },
    takeBack: () => takeBack(),
  };
}

/** Whether a message is what the player has sent; to go on takes no words. */
const isSaid = ({ role, type, choices }: Message, pendingTurn: PendingTurn) =>
  pendingTurn.type === 'continue'
    ? role === 'assistant' && type === 'continue'
    : role === 'user' && selectedChoice({ role, choices } as Message)?.content === (pendingTurn.content ?? '');

/** What a chat has more than before tells whether the turn is among it; null when there is nothing more. */
export function findTurn(newest: MessageList, pendingTurn: PendingTurn): Delivery | null {
  const held = newest.findIndex(({ _id }) => pendingTurn.known.includes(_id));
  const arrived = held < 0 ? newest : newest.slice(0, held);
  if (isThisTurn(arrived, pendingTurn)) return { how: 'saved', saved: [...arrived] };
  if (arrived.some(message => isSaid(message, pendingTurn))) return { how: 'saved', saved: [] };
  // Written for a moment that has passed.
  return arrived.length ? { how: 'returned', isLate: true } : null;
}

/** Whether these are the messages of the turn and no others, newest first, still without a reply. */
function isThisTurn(arrived: readonly Message[], pendingTurn: PendingTurn) {
  const { type } = pendingTurn;
  const said = arrived.find(({ role }) => role === 'user');
  const answer = arrived.find(({ role }) => role === 'assistant');
  if (arrived.length !== (type === 'roll' || type === 'continue' ? 1 : 2)) return false;
  const isMine = type === 'continue' ? !said : Boolean(said && isSaid(said, pendingTurn));
  return isMine && (type === 'roll' || (arrived[0] === answer && answer?.choices.length === 0));
}
