import { randomBytes, randomInt } from 'node:crypto';
import type { Store } from '../collections';
import { findSampleCreatorOfAccount } from '../earning/sampleCreator';
import { isGuestAccount } from '../identity/account';
import { SAMPLE_TESTER } from '../identity/samplePopup';
import type { Account } from '../identity/types';
import { addSisterSampleWorks } from '../sister/sisterSampleWorks';
import { credit } from './ledger';
import { createUserNameFields, findUserWithSimilarName, suggestUserName } from './names';
import { findReceivedRewards, type KeyedHashFunction, saveReceivedRewards } from './oneTimeRewards';
import { relistPublishedWorks } from './published';
import { isReservedForOthers } from './reservedNames';
import type { User } from './types';
import { giveWelcomeCredit, NEW_USER_FREE_CREDIT } from './welcome';

export function findOrCreateUser(store: Store, account: Account, mark: KeyedHashFunction): User {
  const isAnonymous = isGuestAccount(account);
  const known =
    store.users.get(account._userId) ??
    findSampleCreatorOfAccount(store, account) ??
    addUser(store, account, undefined, isAnonymous ? NEW_USER_FREE_CREDIT : 0);
  const user =
    isAnonymous || known.welcomedAt ? welcomedLate(store, known) : welcomeRegisteredUser(store, known, account, mark);
  if (user.isAnonymous === isAnonymous) return user;
  const wanted = isAnonymous ? undefined : nameOnJoining(user, account);
  const changed = store.users.change(user._id, {
    isAnonymous,
    ...(wanted !== undefined && createUserNameFields(findUnreservedName(store, wanted))),
  });
  relistPublishedWorks(store, user._id);
  return changed;
}

export function addUser(store: Store, account: Account, username?: string, first = NEW_USER_FREE_CREDIT): User {
  const user = store.users.add({
    uid: account._id,
    // A chosen name was checked before, so it isn't compared with reserved names of deleted accounts.
    ...createUserNameFields(
      username === undefined ? findUnreservedName(store, suggestedName(account)) : findFreeName(store, username),
    ),
    isAnonymous: isGuestAccount(account),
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

/** Users who have deleted an account before get no second welcome credit. */
function welcomeRegisteredUser(store: Store, user: User, account: Account, mark: KeyedHashFunction) {
  const { _id } = user;
  const before = findReceivedRewards(store, mark, account);
  saveReceivedRewards(store, mark, account);
  for (const task of before?.tasks ?? []) store.tasks.add({ ...task, _userId: _id });
  // Former guests already have their first credit.
  if (!store.transactions.count({ _userId: _id })) credit(store, _id, 'free', NEW_USER_FREE_CREDIT, 'register');
  if (!before) giveWelcomeCredit(store, _id);
  if (account.providers.length) addSisterSampleWorks(store, _id);
  // Users who register by e-mail don't see the sister edition's welcome message; they find the import in the settings.
  const now = new Date().toISOString();
  return store.users.change(_id, {
    welcomedAt: now,
    ...(before && { isBack: true }),
    ...(!account.providers.length && { sisterWelcomeSeenAt: now }),
  });
}

/** In older versions, new accounts got their credit later; some are still waiting for it. */
function welcomedLate(store: Store, user: User) {
  const { _id, settlesAt, welcomeIn, isBack } = user;
  if (!settlesAt && !welcomeIn) return user;
  if (welcomeIn?.withFirst && welcomeIn.moves) credit(store, _id, 'free', NEW_USER_FREE_CREDIT, 'register');
  if (!isBack && (!welcomeIn || welcomeIn.moves)) giveWelcomeCredit(store, _id);
  return store.users.change(_id, { settlesAt: undefined, welcomeIn: undefined });
}

const knownName = ({ email, providers }: Account) =>
  suggestUserName(providers[0]?.displayName || email?.split('@')[0] || '');

const suggestedName = (account: Account) => knownName(account) ?? `Guest${randomInt(1000, 10_000)}`;

/**
 * The new name of a guest who registers; undefined if it stays the same. Guests without a chosen name get the
 * provider's name, like other new users. An e-mail address isn't used as a name, to keep it private.
 */
function nameOnJoining({ username, usernameChangedAt, nameKey }: User, account: Account) {
  const known = usernameChangedAt || !account.providers.length ? undefined : knownName(account);
  return known ?? (nameKey ? undefined : (username ?? suggestedName(account)));
}

function findFreeName(
  store: Store,
  wanted: string,
  isTaken = (name: string) => Boolean(findUserWithSimilarName(store, name)),
) {
  let name = wanted;
  for (let numbers = 10_000; isTaken(name); numbers *= 10) name = `${wanted}${randomInt(10, numbers)}`;
  return name;
}

const findUnreservedName = (store: Store, wanted: string) =>
  findFreeName(
    store,
    wanted,
    name => Boolean(findUserWithSimilarName(store, name)) || isReservedForOthers(store, name),
  );

const referralCode = () => randomBytes(5).toString('hex').slice(0, 8).toUpperCase();
