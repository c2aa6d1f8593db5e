import { createAllowance } from '../../kit/allowance';
import { placeOfAsker } from '../../kit/asker';
import { ApiError } from '../../kit/errors';
import { isWithin } from '../../kit/within';
import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import { thankNewcomer } from '../earning/commissions';
import { notify } from '../notifications/notify';
import { credit } from './ledger';
import type { User } from './types';
import { awaitsWelcome } from './user';

/** In base units: the application shows a hundred times as much. */
const WELCOME_CREDIT = { free: 9, paid: 5 };
/** What everybody begins with. */
export const FIRST_CREDIT = 1;

/**
 * Whoever has joined in a rush gets it with so many moves in stories, each at least so long after the one before: people read
 * what they are told. Whoever only makes accounts has nothing of them, today or tomorrow.
 */
const MOVES = 8;
const READING_MS = 20_000;
/** Machines play, too, but only people come back: the last move is one of another day, when so many at one place get theirs. */
const MOST_OF_PLACE = 10;
const DAY_MS = 24 * 3600_000;
const isLeft = createAllowance(MOST_OF_PLACE, DAY_MS);
const mayTellOfDelay = createAllowance(1, DAY_MS);

interface Services {
  store: Store;
  documents: Documents;
}

export function giveWelcome(store: Store, _id: string) {
  credit(store, _id, 'free', WELCOME_CREDIT.free, 'register');
  credit(store, _id, 'paid', WELCOME_CREDIT.paid, 'register');
  thankNewcomer(store, _id);
}

/**
 * Why somebody can't have yet what everybody with an account has once: anybody can be a thousand guests, or a thousand
 * newcomers.
 */
export const whyNotYet = (user: User) =>
  user.isAnonymous
    ? 'This is for people with an account of their own.'
    : awaitsWelcome(user)
      ? user.isBack
        ? 'This opens for you once you have played a little, and come back on another day.'
        : 'This opens for you together with your welcome credit.'
      : undefined;

/** For coming and watching, so many credits, as they are shown, go to those of one place in a day who may all be one person. */
const DAILY_OF_PLACE = 50;
const isDailyLeft = createAllowance(DAILY_OF_PLACE, DAY_MS);

/** Takes from that, or only `asks`. What is somebody's own has no such end. */
export const mayEarnDaily = (user: User, credits: number, asks = false) =>
  !(user.isAnonymous || awaitsWelcome(user)) || isDailyLeft(placeOfAsker(), credits, asks);

export const dailyIsGone = (user: User) =>
  new ApiError(
    403,
    user.isAnonymous
      ? 'Today’s rewards for guests are given out where you are. Sign up to have your own.'
      : 'Today’s rewards for newcomers are given out where you are. Yours begin with your welcome credit.',
  );

/** What opens for newcomers opens a little later. */
export const awaitMoves = (store: Store, _id: string, withFirst: boolean) =>
  store.users.change(_id, { welcomeIn: { moves: MOVES, ...(withFirst && { withFirst }) } });

/** So does what they are given. */
export const tellOfWelcome = (services: Services, user: User) =>
  notify(services, user, {
    type: 'finance',
    category: 'credit',
    title: 'Your welcome credit comes tomorrow',
    body: 'Many accounts were made today where you are. Play a little, come back tomorrow, and it is yours.',
  });

/** A guest has come to a place that has had its credit for guests today. */
export const tellOfFreeReplies = (services: Services, user: User) =>
  notify(services, user, {
    type: 'finance',
    category: 'credit',
    title: 'Play on for free',
    body: 'Today’s credit for guests is given out where you are. Free models tell you every story, and an account of your own comes with credit.',
  });

const tellOfDelay = (services: Services, user: User) =>
  notify(services, user, {
    type: 'finance',
    category: 'credit',
    title: 'Your welcome credit comes a little later',
    body: 'Today’s is given out where you are. Play on for free, and yours comes on one of the next days.',
  });

/** Somebody has made a move in a story. */
export function countMove(services: Services, _userId: string) {
  const { store } = services;
  const { welcomeIn, welcomedAt, isBack } = store.users.get(_userId) ?? {};
  const { moves = 0, movedAt = 0, withFirst } = welcomeIn ?? {};
  if (!moves || Date.now() - movedAt < READING_MS) return;
  const isFirstDay = isWithin(DAY_MS, welcomedAt);
  if (moves === 1 && (isFirstDay || !isLeft(placeOfAsker()))) {
    const user = store.users.change(_userId, { welcomeIn: { ...welcomeIn, moves, movedAt: Date.now(), isLate: true } });
    if (!isFirstDay && !isBack && mayTellOfDelay(_userId)) tellOfDelay(services, user);
    return;
  }
  const user = store.users.change(_userId, { welcomeIn: { ...welcomeIn, moves: moves - 1, movedAt: Date.now() } });
  // Whoever was here before has had it.
  if (moves > 1 || isBack) return;
  if (withFirst) credit(store, _userId, 'free', FIRST_CREDIT, 'register');
  giveWelcome(store, _userId);
  notify(services, user, {
    type: 'finance',
    category: 'credit',
    title: 'Your welcome credit is here',
    body: 'Thank you for playing.',
  });
}
