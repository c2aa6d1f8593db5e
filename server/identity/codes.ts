import { createAllowance } from '../../kit/allowance';
import { asker, placeOfAsker } from '../../kit/asker';
import { badRequest } from '../../kit/errors';
import { Expiring } from '../../kit/expiring';
import type { Mail } from '../../kit/mail';
import { createNarrows } from '../../kit/narrows';
import type { Safe } from '../../kit/safe';
import type { Store } from '../collections';
import { accountByEmail, emailKey, isMailbox, mailboxOf, readAs } from './account';
import { createAttempts, tooMany } from './attempts';
import { createPostage, type Letter, type Postage, tooManyCodes } from './joining';
import { digest, letterCode, markOfPlace } from './secrets';
import type { Account } from './types';

const GOOD_FOR_MS = 15 * 60_000;
/** So many letters go to one mailbox at once, then one in ten minutes, whoever asks for them. */
const MOST_LETTERS = 10;
const LETTERS_GROW_BACK_MS = MOST_LETTERS * 10 * 60_000;
/** And so many to whoever asks for the first time where they are, then one in a moment, and where that goes on one in five minutes. */
const MOST_ANSWERS = 20;
const ANSWERS_GROW_BACK_MS = MOST_ANSWERS * 10 * 60_000;
const NEXT_ANSWER_MS = 20_000;
const LATE_ANSWER_MS = 5 * 60_000;
const MOST_HURRIED = 60;
const DAY_MS = 24 * 3600_000;
/**
 * Devices can be invented, and six digits are soon guessed. Strangers are wrong so often: with a letter of their own, before
 * they share with others; at one mailbox from one place, in an hour; and from one place, at all mailboxes.
 */
const OWN_TRIES = 3;
const TRIES_AT_MAILBOX = 5;
const TRIES_FROM_PLACE = 60;
const HOUR_MS = 3600_000;
/** After that one goes on at a time, and whoever reads the letter meanwhile is let in. */
const AT_MAILBOX = { every: 40_000, longest: 50_000, isNewestFirst: true };
const FROM_PLACE = { ...AT_MAILBOX, every: 20_000 };

const letters = {
  address: 'Your VESKARA code',
  newAddress: 'Confirm your new address',
};
type CodePurpose = keyof typeof letters;

interface Services {
  store: Store;
  mail: Mail;
  safe: Safe;
  /** Sends letters: now, or a little later where many have had no answer. */
  post?: Postage;
}

/** Whoever reads an address, or says so. */
interface Reader {
  email: string;
  code: string;
  /** The device that asked for the code. */
  deviceId: string | null;
}

function checked(email: string) {
  const to = emailKey(email);
  if (!isMailbox(to)) throw badRequest('Please enter a valid e-mail address.');
  return to;
}

/**
 * What letters are counted by. Notes behind a plus sign share their own count: they take nothing from the plain address,
 * which may be somebody else's.
 */
const countedAs = (to: string) => (readAs(to) === mailboxOf(to) ? mailboxOf(to) : `${mailboxOf(to)} with notes`);

const wrongCode = () => badRequest('This code is wrong or has run out. Please ask for a new one.');

/**
 * Codes that prove who reads an address. Each is good once, for what it was asked for. The short ones are good only on
 * the device that asked: nobody else's request or guesses come between. Where somebody asks for letters without end, all
 * that are still sent hold the same code, for every device that asked.
 *
 * A code follows from whom it is for and when, so that it outlives a restart of the server.
 */
export function createCodes({ store, mail, safe, post = createPostage() }: Services) {
  const attempts = createAttempts();
  const began = Date.now();
  /** The code that each device waits for, and whether it is in a letter of its own. */
  const asked = new Expiring<{ code: string; isOwn: boolean }>(2 * GOOD_FOR_MS);
  const used = new Expiring<string>(2 * GOOD_FOR_MS);
  /** The code that all have in common, by whoever reads it. */
  const common = new Expiring<string>(GOOD_FOR_MS);
  const long = new Expiring<Pick<Account, '_id' | 'era'> & { letter: Letter }>(GOOD_FOR_MS);
  const mayWrite = createAllowance(MOST_LETTERS, LETTERS_GROW_BACK_MS);
  const mayRepeat = createAllowance(1, 5 * 60_000);
  const mayTryOwn = createAllowance(OWN_TRIES, 2 * GOOD_FOR_MS);
  const mayTryHere = createAllowance(TRIES_AT_MAILBOX, HOUR_MS);
  const mayTryFrom = createAllowance(TRIES_FROM_PLACE, HOUR_MS);
  const atMailbox = createNarrows(AT_MAILBOX);
  const fromPlace = createNarrows(FROM_PLACE);
  const hasAskedHere = createAllowance(1, GOOD_FOR_MS);
  const mayAnswer = createAllowance(MOST_ANSWERS, ANSWERS_GROW_BACK_MS);
  const mayHurry = createAllowance(MOST_HURRIED, DAY_MS);
  /** When the last letter left, or will leave, that somebody had to wait for. */
  const next = new Expiring<number>(2 * LATE_ANSWER_MS);
  /**
   * Whoever asks at a place for the first time gets a letter, though strangers elsewhere have used up all others: at once, or
   * the next that leaves, which is `late` and for all who have asked meanwhile.
   */
  const isFirstHere = (mailbox: string, late: () => void) => {
    if (!hasAskedHere(`${asker()} ${mailbox}`)) return false;
    if (mayAnswer(mailbox)) return true;
    const before = next.get(mailbox) ?? 0;
    if (before > Date.now()) return false;
    const pause = mayHurry(mailbox) ? NEXT_ANSWER_MS : LATE_ANSWER_MS;
    const at = Math.max(Date.now(), before + pause);
    next.put(mailbox, at);
    if (at === Date.now()) return true;
    setTimeout(late, at - Date.now()).unref();
    return false;
  };

  const codeOf = (reader: string, ago = 0) => safe.digits(`${reader} ${Math.floor(Date.now() / GOOD_FOR_MS) - ago}`);
  const readerOf = (purpose: CodePurpose, to: string, deviceId: string | null) =>
    `${purpose} ${to} ${digest(deviceId ?? '')}`;
  /** Whoever comes back to their own account waits for nothing that strangers do. */
  const isOwners = (to: string, deviceId: string | null) =>
    deviceId !== null && accountByEmail(store, to)?.devices?.includes(digest(deviceId)) === true;

  /** A stranger's try, once it is their turn. A right one counts for nothing. */
  const inTurn = async (mailbox: string, isFree: boolean, isRight: () => boolean) => {
    const place = asker();
    const here = `${place} ${mailbox}`;
    const isLeftHere = isFree || mayTryHere(here);
    if (!isLeftHere && !(await atMailbox(mailbox))) throw tooMany(AT_MAILBOX.longest);
    const isLeft = mayTryFrom(place);
    if (!isLeft && !(await fromPlace(place))) throw tooMany(FROM_PLACE.longest);
    if (!isRight()) return false;
    if (isLeftHere && !isFree) mayTryHere(here, -1);
    if (isLeft) mayTryFrom(place, -1);
    return true;
  };

  return {
    /** Is done once the letter has left; whoever is gone by then gets none. */
    send: (
      purpose: CodePurpose,
      email: string,
      deviceId: string | null,
      isGone = () => false,
    ): Promise<void> | void => {
      const to = checked(email);
      const isOwner = isOwners(to, deviceId);
      const letter = { mailbox: mailboxOf(to), deviceId };
      const refusal = isOwner ? undefined : post.refusalOf(letter);
      if (refusal) throw refusal;
      const [mailbox, shared] = [countedAs(to), readAs(to)];
      const reader = readerOf(purpose, to, deviceId);
      let code = common.get(shared);
      const write = () => {
        const content = common.get(shared) ?? asked.get(reader)?.code;
        if (content) mail.send({ to, subject: letters[purpose], content });
      };
      const isFirst = isFirstHere(mailbox, write);
      const isOwn = !code && mayWrite(mailbox);
      const isMissing = !code && mailbox === shared;
      const isNew = isOwn || isMissing || isFirst || mayRepeat(mailbox);
      if (isNew) code = codeOf(isOwn ? reader : shared);
      // Notes can be invented without end: they wait for the next letter.
      if (!code) throw tooManyCodes();
      const content = code;
      if (isNew && !isOwn) common.put(shared, content);
      // A letter of their own that they have already stays good.
      if (isOwn || !asked.get(reader)?.isOwn) asked.put(reader, { code: content, isOwn });
      used.take(reader);
      if (isNew) return isOwner ? write() : post.send(letter, write, isGone);
    },

    /** Refuses a wrong code. A right one is used up by the function that this answers, together with what it is for. */
    prove: async (purpose: CodePurpose, { email, code, deviceId }: Reader) => {
      const to = emailKey(email);
      const mailbox = readAs(to);
      const reader = readerOf(purpose, to, deviceId);
      const typed = code.trim();
      const own = asked.get(reader);
      // Whoever asked before the server began is forgotten, and their letter is still good.
      if (!own && Date.now() - began > 2 * GOOD_FOR_MS) throw wrongCode();
      const couldBe = () => [reader, mailbox].some(of => [0, 1].some(ago => codeOf(of, ago) === typed));
      const isRight = () => (own ? [own.code, common.get(mailbox)].includes(typed) : couldBe());
      const isUsed = () => used.get(reader) === typed;
      const isGood = await attempts.guard(reader, () =>
        isOwners(to, deviceId) ? isRight() : inTurn(mailbox, own?.isOwn === true && mayTryOwn(reader), isRight),
      );
      if (!isGood || isUsed()) throw wrongCode();
      post.answered({ mailbox: mailboxOf(to), deviceId });
      return () => {
        if (isUsed()) throw wrongCode();
        used.put(reader, typed);
      };
    },

    /**
     * The code for a new password is too long to guess, and works on any device: its link may be opened on another.
     * Without such an account nothing is sent, and nobody who asks can tell.
     */
    sendReset: (email: string, link: string, deviceId: string | null) => {
      const to = checked(email);
      const account = accountByEmail(store, to);
      if (!account) return;
      const about = `reset ${countedAs(to)}`;
      const letter = { mailbox: mailboxOf(to), deviceId, kind: 'reset' };
      const device = deviceId ? digest(deviceId) : '';
      const isKnown = account.devices?.includes(device) === true;
      const isOwner = isKnown || account.places?.includes(markOfPlace(safe, placeOfAsker()));
      if (!isOwner && post.refusalOf(letter)) return;
      const write = () => {
        const code = letterCode();
        long.put(code, { _id: account._id, era: account.era, letter });
        mail.send({ to, subject: 'Reset your password', content: `${code} at ${link}` });
      };
      const isFirst = isFirstHere(about, write);
      // Strangers who ask for letters without end leave the owner's own devices theirs.
      const isOwn = isKnown && mayAnswer(`${about} ${device}`);
      if (!(mayWrite(about) || isFirst || isOwn)) return;
      if (isOwner) return write();
      // Nobody waits for it, or hears of it: that would tell who has an account.
      post.send(letter, write)?.catch(() => {});
    },

    /** Refuses a wrong code; the function answers the account that gets the new password, once. */
    proveReset: (email: string, typed: string) => {
      const code = typed.trim().toUpperCase();
      const find = (): Account => {
        const asked = long.get(code);
        const account = store.accounts.get(asked?._id);
        if (!account || account.email !== emailKey(email) || account.era !== asked?.era) throw wrongCode();
        return account;
      };
      find();
      return () => {
        const account = find();
        const asked = long.take(code);
        if (asked) post.answered(asked.letter);
        return account;
      };
    },
  };
}
