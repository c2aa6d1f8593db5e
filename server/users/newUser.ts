import { randomBytes, randomInt } from 'node:crypto';
import type { Store } from '../collections';
import { sampleCreatorOf } from '../earning/sampleCreator';
import { isGuest, mailboxOf } from '../identity/account';
import { SAMPLE_TESTER } from '../identity/samplePopup';
import type { Account } from '../identity/types';
import { bringMirrored } from '../sister/mirrored';
import { givenTo, type Mark, noteGiven } from './given';
import { credit } from './ledger';
import { isKeptForOthers } from './leftNames';
import { named, nameFrom, namesakeOf } from './names';
import { listAnew } from './published';
import type { User } from './types';
import { awaitMoves, FIRST_CREDIT, giveWelcome, tellOfFreeReplies, tellOfWelcome } from './welcome';

/** So long somebody counts as a guest who has joined in a rush. */
const SETTLING_MS = 24 * 3600_000;

type Services = Parameters<typeof tellOfWelcome>[0];

interface Origin {
  mark: Mark;
  /** Where they call from. */
  place: string;
  /** Notes that an account begins there, and answers whether more do than people make. */
  isInRush: (place: string, mailbox?: string) => boolean;
  /** Notes that one of them is to get what newcomers are given, and answers whether that is at once. */
  isWelcomeLeft: (place: string) => boolean;
  /** Notes that one begins there, and answers whether it does with credit. */
  isFirstCreditLeft: (place: string) => boolean;
  /** The same for guests, who take nothing from those who get a full account there. */
  isGuestCreditLeft: (place: string) => boolean;
}

/** The user of an account. They come into being when the account first calls. */
export function userOfAccount(services: Services, account: Account, from: Origin): User {
  const { store } = services;
  const isAnonymous = isGuest(account);
  const known =
    store.users.get(account._userId) ??
    sampleCreatorOf(store, account, () => from.isWelcomeLeft(from.place)) ??
    (isAnonymous ? addGuest(services, account, from) : addUser(store, account, undefined, undefined, 0));
  const user = isAnonymous || known.welcomedAt ? settled(store, known) : welcome(services, known, account, from);
  if (user.isAnonymous === isAnonymous) return user;
  const wanted = isAnonymous ? undefined : nameOnJoining(user, account);
  const changed = store.users.change(user._id, {
    isAnonymous,
    ...(wanted !== undefined && named(unkeptName(store, wanted))),
  });
  listAnew(store, user._id);
  return changed;
}

/** Those who come on one day from one place may be the same person. */
const circleOf = ({ mark, place }: Origin) => mark(`circle ${new Date().toISOString().slice(0, 10)} ${place}`);

/**
 * Guests cost nothing to make, so what those of a place get in a day has an end. Whoever comes later is told stories by a
 * model that costs nothing.
 */
function addGuest(services: Services, account: Account, from: Origin) {
  const hasCredit = from.isGuestCreditLeft(from.place);
  const user = addUser(services.store, account, undefined, circleOf(from), hasCredit ? FIRST_CREDIT : 0);
  if (!hasCredit) tellOfFreeReplies(services, user);
  return user;
}

export function addUser(
  store: Store,
  account: Account,
  username?: string,
  circle?: string,
  first = FIRST_CREDIT,
): User {
  const user = store.users.add({
    uid: account._id,
    circle,
    // One that they have chosen was theirs to have.
    ...named(username === undefined ? unkeptName(store, suggestedName(account)) : freeName(store, username)),
    isAnonymous: isGuest(account),
    ...(account.providers.some(({ rawId }) => rawId === SAMPLE_TESTER.email) && { tester: true }),
    cover: null,
    freeBalance: 0,
    paidBalance: 0,
    earningsBalance: 0,
    referral: { referralCode: referralCode() },
  });
  store.accounts.change(account._id, { _userId: user._id });
  if (first) credit(store, user._id, 'free', first, 'register');
  return store.users.need(user._id);
}

function welcome(services: Services, user: User, account: Account, from: Origin) {
  const { store } = services;
  const { _id } = user;
  const { mark, place, isInRush, isWelcomeLeft, isFirstCreditLeft } = from;
  const { providers } = account;
  const before = givenTo(store, mark, account);
  noteGiven(store, mark, account);
  for (const task of before?.tasks ?? []) store.tasks.add({ ...task, _userId: _id });
  const now = new Date().toISOString();
  const settlesAt = isInRush(place, account.email && mailboxOf(account.email))
    ? new Date(Date.now() + SETTLING_MS).toISOString()
    : undefined;
  // Whoever was a guest has begun with theirs.
  const isBeginning = !store.transactions.count({ _userId: _id });
  const hasFirst = isBeginning && isFirstCreditLeft(place);
  if (hasFirst) credit(store, _id, 'free', FIRST_CREDIT, 'register');
  // Whoever leaves and comes back waits like everybody else, or nobody would wait.
  const isAtOnce = !settlesAt && isWelcomeLeft(place);
  if (!isAtOnce) awaitMoves(store, _id, !before && isBeginning && !hasFirst);
  if (!before) isAtOnce ? giveWelcome(store, _id) : tellOfWelcome(services, user);
  if (providers.length) bringMirrored(store, _id);
  // The sample people of the providers are greeted as those who come from the sister edition. Whoever has just signed
  // up by e-mail finds the way there in the settings.
  return store.users.change(_id, {
    welcomedAt: now,
    circle: circleOf(from),
    ...(settlesAt && { settlesAt }),
    ...(before && { isBack: true }),
    ...(!providers.length && { sisterWelcomeSeenAt: now }),
  });
}

/** Whoever has joined in a rush, and is there on another day. */
function settled(store: Store, user: User) {
  const { _id, settlesAt, isBack, welcomeIn } = user;
  if (!settlesAt || Date.parse(settlesAt) > Date.now()) return user;
  // It was promised for this day before it came by playing.
  if (!isBack && !welcomeIn) giveWelcome(store, _id);
  return store.users.change(_id, { settlesAt: undefined });
}

const knownName = ({ email, providers }: Account) => nameFrom(providers[0]?.displayName || email?.split('@')[0] || '');

const suggestedName = (account: Account) => knownName(account) ?? `Guest${randomInt(1000, 10_000)}`;

/**
 * What somebody is to be called who was a guest, where that changes. A number is nobody's name: whoever has chosen none
 * goes by that of the provider they join with, as others do who begin there. An address alone stays their own.
 */
function nameOnJoining({ username, usernameChangedAt, nameKey }: User, account: Account) {
  const known = usernameChangedAt || !account.providers.length ? undefined : knownName(account);
  return known ?? (nameKey ? undefined : (username ?? suggestedName(account)));
}

/** The name, or one like it: the more of them are taken, the longer the number behind it. */
function freeName(store: Store, wanted: string, isTaken = (name: string) => Boolean(namesakeOf(store, name))) {
  let name = wanted;
  for (let numbers = 10_000; isTaken(name); numbers *= 10) name = `${wanted}${randomInt(10, numbers)}`;
  return name;
}

/** The same where nobody who has left is taken for them. */
const unkeptName = (store: Store, wanted: string) =>
  freeName(store, wanted, name => Boolean(namesakeOf(store, name)) || isKeptForOthers(store, name));

const referralCode = () => randomBytes(5).toString('hex').slice(0, 8).toUpperCase();
