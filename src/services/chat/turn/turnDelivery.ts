import { type Clock, systemClock } from '@/helpers/flow/clock';
import { isChatOutdatedError } from '@/helpers/net/chatBranches';
import { isNoResponseError } from '@/helpers/net/networkError';
import type { Message, MessageType } from '@/types/message';
import { type MessageList, selectedChoice } from '../messages/messages';

export interface PendingTurn {
  type: MessageType;
  content: string | null;
  /** The text of the player's input field, to restore it if the turn fails. */
  words: string;
  /** Ids of the newest messages before the turn was sent. */
  known: string[];
  /** The branch for which the turn was written; the player may open another one meanwhile. */
  branch?: string;
  sentAt: number;
  /**
   * Set when the request got no response: if the server doesn't have the turn at this time, it will not save it any
   * more.
   */
  settledAt?: number;
}

/**
 * Result of sending a turn. `saved` has its messages, newest first; it is empty when the story has already continued
 * after them.
 */
type Delivery =
  | { how: 'saved'; saved: Message[] }
  | { how: 'refused'; error: unknown }
  /** The text returns to the input field: the player has cancelled the turn, or it is too old to be sent. */
  | { how: 'returned'; isLate: boolean };

interface Options {
  post: (pendingTurn: PendingTurn) => Promise<Message[]>;
  readNewest: () => Promise<MessageList>;
  /** Called with true when the server has not responded for a while, and with false when it responds again. */
  onSilence: (isSilent: boolean) => void;
  clock?: Clock;
}

/** After this time without a response, the chat's messages are checked for the turn. */
const TIMEOUT_MS = 10_000;
const ASK_EVERY_MS = 2000;
/** When the connection breaks, a request that has reached the server is saved within this time. */
const SETTLE_MS = 3000;
/** Same as `SETTLE_MS`, but after a reload: a slow server may still be processing the old request. */
const RELOAD_MS = 30_000;
const MAX_TURN_AGE_MS = 10 * 60_000;
const MAX_TRIES = 5;

/**
 * If there is no response, the turn is searched in the chat's newest messages, and sent again only if it is missing.
 */
export function createTurnDelivery({ post, readNewest, onSilence, clock = systemClock }: Options) {
  let takeBack = () => {};
  let isOver = false;
  const wait = (ms: number) => new Promise<void>(resolve => clock.set(resolve, ms));

  const find = async (pendingTurn: PendingTurn) => findDeliveredTurn(await readNewest(), pendingTurn);

  const findSaved = async (pendingTurn: PendingTurn) => {
    const found = await find(pendingTurn).catch(() => null);
    return found?.how === 'saved' ? found : null;
  };

  async function pollForTurn(pendingTurn: PendingTurn, trustedAt: number): Promise<Delivery | null> {
    while (!isOver) {
      const began = clock.now();
      try {
        const found = await find(pendingTurn);
        if (found || began >= trustedAt) return found;
      } catch (error) {
        if (!isNoResponseError(error)) return { how: 'refused', error };
      }
      onSilence(true);
      await wait(ASK_EVERY_MS);
    }
    return null;
  }

  /**
   * Looks for the turn while its request is still running. If it is missing, the server may still save it, so the
   * search continues.
   */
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
      const found = await pollForTurn(pendingTurn, pendingTurn.settledAt);
      if (found) return found;
    }
    for (let tries = 1; ; tries++) {
      const isLate = clock.now() - pendingTurn.sentAt > MAX_TURN_AGE_MS;
      if (isLate || isOver) return { how: 'returned', isLate };
      const answer = await send(pendingTurn);
      if (answer.how !== 'refused') return answer;
      if (tries === MAX_TRIES || !isNoResponseError(answer.error)) {
        const found = await findSaved(pendingTurn);
        // The server refuses the turn if the story has continued since it was written.
        return found ?? (isChatOutdatedError(answer.error) ? { how: 'returned', isLate: true } : answer);
      }
      pendingTurn.settledAt = clock.now() + SETTLE_MS;
      const found = await pollForTurn(pendingTurn, pendingTurn.settledAt);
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

/** A "continue" turn has no text to compare. */
const isSaid = ({ role, type, choices }: Message, pendingTurn: PendingTurn) =>
  pendingTurn.type === 'continue'
    ? role === 'assistant' && type === 'continue'
    : role === 'user' && selectedChoice({ role, choices } as Message)?.content === (pendingTurn.content ?? '');

export function findDeliveredTurn(newest: MessageList, pendingTurn: PendingTurn): Delivery | null {
  const held = newest.findIndex(({ _id }) => pendingTurn.known.includes(_id));
  const arrived = held < 0 ? newest : newest.slice(0, held);
  if (isThisTurn(arrived, pendingTurn)) return { how: 'saved', saved: [...arrived] };
  if (arrived.some(message => isSaid(message, pendingTurn))) return { how: 'saved', saved: [] };
  // The story has continued without this turn, so its text returns to the input field.
  return arrived.length ? { how: 'returned', isLate: true } : null;
}

function isThisTurn(arrived: readonly Message[], pendingTurn: PendingTurn) {
  const { type } = pendingTurn;
  const said = arrived.find(({ role }) => role === 'user');
  const answer = arrived.find(({ role }) => role === 'assistant');
  if (arrived.length !== (type === 'roll' || type === 'continue' ? 1 : 2)) return false;
  const isMine = type === 'continue' ? !said : Boolean(said && isSaid(said, pendingTurn));
  return isMine && (type === 'roll' || (arrived[0] === answer && answer?.choices.length === 0));
}
