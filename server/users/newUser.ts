import { randomBytes, randomInt } from 'node:crypto';
import type { Store } from '../collections';
import { sampleCreatorOf } from '../earning/sampleCreator';
import { isGuest } from '../identity/account';
import { SAMPLE_TESTER } from '../identity/samplePopup';
import type { Account } from '../identity/types';
import { bringMirrored } from '../sister/mirrored';
import { givenTo, type Mark, noteGiven } from './given';
import { credit } from './ledger';
import { isKeptForOthers } from './leftNames';
import { named, nameFrom, namesakeOf } from './names';
import { listAnew } from './published';
import type { User } from './types';
import { FIRST_CREDIT, giveWelcome } from './welcome';

/** The user of an account. They come into being when the account first calls. */
export function userOfAccount(store: Store, account: Account, mark: Mark): User {
  const isAnonymous = isGuest(account);
  const known =
    store.users.get(account._userId) ??
    sampleCreatorOf(store, account) ??
    addUser(store, account, undefined, isAnonymous ? FIRST_CREDIT : 0);
  const user = isAnonymous || known.welcomedAt ? welcomedLate(store, known) : welcome(store, known, account, mark);
  if (user.isAnonymous === isAnonymous) return user;
  const wanted = isAnonymous ? undefined : nameOnJoining(user, account);
  const changed = store.users.change(user._id, {
    isAnonymous,
    ...(wanted !== undefined && named(unkeptName(store, wanted))),
  });
  listAnew(store, user._id);
  return changed;
}

export function addUser(store: Store, account: Account, username?: string, first = FIRST_CREDIT): User {
  const user = store.users.add({
    uid: account._id,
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

/** What newcomers are given comes with the first call of a full account, and once: not again for whoever leaves and comes back. */
function welcome(store: Store, user: User, account: Account, mark: Mark) {
  const { _id } = user;
  const before = givenTo(store, mark, account);
  noteGiven(store, mark, account);
  for (const task of before?.tasks ?? []) store.tasks.add({ ...task, _userId: _id });
  // Whoever was a guest has begun with theirs.
  if (!store.transactions.count({ _userId: _id })) credit(store, _id, 'free', FIRST_CREDIT, 'register');
  if (!before) giveWelcome(store, _id);
  if (account.providers.length) bringMirrored(store, _id);
  // The sample people of the providers are greeted as those who come from the sister edition. Whoever has just signed
  // up by e-mail finds the way there in the settings.
  const now = new Date().toISOString();
  return store.users.change(_id, {
    welcomedAt: now,
    ...(before && { isBack: true }),
    ...(!account.providers.length && { sisterWelcomeSeenAt: now }),
  });
}

/** Some newcomers of earlier versions still wait for what they are given. */
function welcomedLate(store: Store, user: User) {
  const { _id, settlesAt, welcomeIn, isBack } = user;
  if (!settlesAt && !welcomeIn) return user;
  if (welcomeIn?.withFirst && welcomeIn.moves) credit(store, _id, 'free', FIRST_CREDIT, 'register');
  if (!isBack && (!welcomeIn || welcomeIn.moves)) giveWelcome(store, _id);
  return store.users.change(_id, { settlesAt: undefined, welcomeIn: undefined });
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
