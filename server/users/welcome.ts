import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import { thankNewcomer } from '../earning/commissions';
import { notify } from '../notifications/notify';
import { credit } from './ledger';
import type { User } from './user';

/** In base units: the application shows a hundred times as much. */
const WELCOME_CREDIT = { free: 9, paid: 5 };

/**
 * Whoever has joined in a rush gets it with so many moves in stories, each at least so long after the one before: people read
 * what they are told. Whoever only makes accounts has nothing of them, today or tomorrow.
 */
const MOVES = 8;
const READING_MS = 20_000;

interface Services {
  store: Store;
  documents: Documents;
}

export function giveWelcome(store: Store, _id: string) {
  credit(store, _id, 'free', WELCOME_CREDIT.free, 'register');
  credit(store, _id, 'paid', WELCOME_CREDIT.paid, 'register');
  thankNewcomer(store, _id);
}

/** Whether they still wait for it. Before it came by playing, it came on the next day. */
export const awaitsWelcome = ({ settlesAt, welcomeIn }: User) =>
  welcomeIn ? welcomeIn.moves > 0 : settlesAt !== undefined;

/** What newcomers are given comes a little later. */
export function promiseWelcome(services: Services, { _id }: User) {
  const user = services.store.users.change(_id, { welcomeIn: { moves: MOVES } });
  notify(services, user, {
    type: 'finance',
    category: 'credit',
    title: 'Play a little, and your welcome credit is yours',
    body: 'Many accounts were made today where you are. Yours gets its credit after a few minutes in any story.',
  });
}

/** Somebody has made a move in a story. */
export function countMove(services: Services, _userId: string) {
  const { store } = services;
  const { moves = 0, movedAt = 0 } = store.users.get(_userId)?.welcomeIn ?? {};
  if (!moves || Date.now() - movedAt < READING_MS) return;
  const user = store.users.change(_userId, { welcomeIn: { moves: moves - 1, movedAt: Date.now() } });
  if (moves > 1) return;
  giveWelcome(store, _userId);
  notify(services, user, {
    type: 'finance',
    category: 'credit',
    title: 'Your welcome credit is here',
    body: 'Thank you for playing.',
  });
}
