// Twenty users write data while the server is killed repeatedly at random moments. Everything that the server has
// confirmed must exist afterwards, complete and only once. `KILLS=200` runs longer.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { getMessagesOfBranch } from '../server/chats/records';
import { openStore, type Store } from '../server/collections';
import { loadSampleRecords } from '../server/seed';
import { storylines } from '../server/seed/storylines';
import type { Message } from '../src/types/message';
import { report } from './_browser';
import { startServerWithDataFolder } from './_restarted';

/**
 * Each kill is followed by a full check of the data, so a higher number lengthens the run
 * accordingly.
 */
const KILLS = Number(process.env.KILLS ?? 10);
const PEOPLE = 20;
const LONGEST_MS = 3000;

/**
 * All rounds share this folder. What was confirmed before the first kill is therefore checked
 * again after each later one.
 */
const folder = mkdtempSync(join(tmpdir(), 'veskara-kills-'));
/**
 * The list must not be empty: the `!` hides that the result would then be undefined.
 */
const pick = <T>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)]!;
/**
 * Set anew after each start of the server. Requests read it at the moment they are sent, so the
 * same people can go on with the next server.
 */
let url = '';
let answered = 0;

/**
 * For each record that the server has confirmed, a function that checks it. There is none while the record is being
 * changed.
 */
type Known = Map<string, (store: Store) => boolean>;

/**
 * A user who outlives the kills: the token, the chat and the checks in `known` stay in memory
 * while the server is restarted. Actions send requests and store a check for what was confirmed;
 * `main` runs these checks on the data of the dead server.
 */
class Person {
  readonly known: Known = new Map();
  private token = '';
  private userId = '';
  private chatId = '';
  private branchId = '';
  /** Messages that the server has confirmed, oldest first. */
  private messages: Message[] = [];

  constructor(private readonly name: string) {}

  /**
   * Sends a request and returns the text of the answer. Status 402, payment required, is a normal
   * outcome for a user who has run out of credit, so it doesn't throw. An answer counts only once
   * its body has been read completely; if the kill cuts it off, reading throws first.
   */
  private async send(path: string, method: string, body?: object) {
    const answer = await fetch(`${url}/api/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', Authorization: this.token },
      body: body && JSON.stringify(body),
    });
    const text = await answer.text();
    if (!answer.ok && answer.status !== 402) throw new Error(`${method} ${path}: ${answer.status} ${text}`);
    answered++;
    return text;
  }
  private ask = async (path: string, method = 'GET', body?: object) =>
    JSON.parse(await this.send(path, method, body)).data;

  /** Changes a record and stores the check for its new state. */
  private async change(thing: string, work: () => Promise<(store: Store) => boolean>) {
    // The old check goes before the request is sent. If the kill interrupts `work`, it throws and
    // no check is stored, since nobody can tell whether the old or the new state was saved.
    this.known.delete(thing);
    this.known.set(thing, await work());
  }

  /**
   * `userId` is set before the first chat is created. A kill before that point makes `live` sign
   * up again; a kill after it makes `live` continue with a new chat.
   */
  async begin() {
    const answer = await fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signUp`, { method: 'POST' });
    this.token = (await answer.json()).idToken;
    this.userId = (await this.ask('auth/profile'))._id;
    await this.newChat();
  }

  private newChat = () =>
    this.change('chat', async () => {
      // Cleared first, so that after a kill halfway through, `live` creates another chat instead
      // of using the previous one.
      this.chatId = '';
      const { _id, _chatHistoryId } = await this.ask('chats', 'POST', { _storylineId: pick(storylines)._id });
      // `send` puts the text of the answer into its error, so an answer saying that the chat has
      // already started can be recognised here and accepted.
      await this.ask(`chats/${_id}/start`, 'POST', { personaName: this.name }).catch(error => {
        if (!/"alreadyStart":true/.test(error.message)) throw error;
      });
      [this.chatId, this.branchId, this.messages] = [_id, _chatHistoryId, []];
      // Uses the local IDs, because `this.chatId` and `this.branchId` may belong to another chat
      // by the time the check runs.
      return store => store.chats.get(_id)?._userId === this.userId && Boolean(store.branches.get(_chatHistoryId));
    });

  /** The response to a change of branch may have been lost, so the server's current branch is used. */
  private async findPlace() {
    // If the branch is still the same, the confirmed messages remain valid. Otherwise the list
    // starts empty, because it belongs to the other branch.
    const { _chatHistoryId } = await this.ask(`chats/${this.chatId}`);
    if (_chatHistoryId === this.branchId) return;
    [this.branchId, this.messages] = [_chatHistoryId, []];
  }

  private say = () =>
    this.change('messages', async () => {
      const added: Message[] = await this.ask(`chats/${this.chatId}/messages`, 'POST', {
        type: 'normal',
        content: `I say ${Math.random()}.`,
      });
      // Without a list of messages, as when credit has run out, nothing was confirmed that could
      // be checked.
      if (!Array.isArray(added)) return () => true;
      this.messages = [...this.messages, ...added];
      // Copies the branch and the IDs as they are now. The check reduces the saved messages to
      // these IDs and compares the order too: for a and b, the saved list a, x, b passes, while a,
      // a, b or b, a or a alone fails.
      const [branch, ids] = [{ _id: this.branchId }, this.messages.map(({ _id }) => _id)];
      // The server may also have saved later messages whose response was lost.
      return store =>
        String(getMessagesOfBranch(store, branch).flatMap(({ _id }) => (ids.includes(_id) ? _id : []))) === String(ids);
    });

  private hear = async () => {
    const message = this.messages.findLast(({ role }) => role === 'assistant');
    if (!message) return;
    // Each message has its own key, so checks for different replies exist side by side. Another
    // retry of the same message replaces its check.
    await this.change(`reply ${message._id}`, async () => {
      const branch = { _id: this.branchId };
      const text = await this.send(`chats/${this.chatId}/messages/${message._id}/stream/start`, 'POST', {
        mode: 'retry',
      });
      // A stream without this end mark wasn't confirmed as complete, so nothing is claimed about
      // it.
      if (!text.includes('[DONE]')) return () => true;
      // The first event with a JSON object names the choice that the check looks for later.
      const { _id } = JSON.parse(/data: (\{.*\})/.exec(text)![1]!);
      return store => {
        const reply = getMessagesOfBranch(store, branch)
          .find(one => one._id === message._id)
          ?.choices.find(choice => choice._id === _id);
        // Exactly one usage of this type means that the reply was recorded neither twice nor not
        // at all.
        const usages = reply?.llmUsages?.filter(({ type }) => type === 'message');
        return Boolean(reply?.content && !reply.streaming && usages?.length === 1);
      };
    });
  };

  private draw = async () => {
    const [message] = (await this.ask(`chats/${this.chatId}/messages`)).data as Message[];
    const [choice] = message?.choices ?? [];
    if (!choice?.content) return;
    const reply = `chats/${this.chatId}/messages/${message!._id}/choices/${choice._id}`;
    // Uses `send` because the answer isn't parsed. No check is stored for the result; `halfDone`
    // still compares the balances and reservations that such a call may touch.
    await this.send(`${reply}/${pick(['generate-light-novel', 'generate-video-scene', 'stream/music'])}`, 'POST', {});
  };

  private branch = () =>
    this.change('chat', async () => {
      // `ask` already unwraps one `data`; this answer holds its list in a second one.
      const [message] = (await this.ask(`chats/${this.chatId}/messages`)).data as Message[];
      const { _id } = await this.ask(`chats/${this.chatId}/branch`, 'POST', { _messageId: message!._id });
      const before = this.messages;
      [this.branchId, this.messages] = [_id, []];
      this.known.delete('messages');
      // The new branch must hold at least as many messages as were known before: with four known
      // messages, three would be a loss. This check replaces the one for the chat, as both use the
      // same key.
      return store => getMessagesOfBranch(store, { _id }).length >= before.length && Boolean(store.branches.get(_id));
    });

  private introduce = () =>
    this.change('bio', async () => {
      // The random number makes each text different, so an older one can't pass for the latest.
      const bio = `${this.name} ${Math.random()}`;
      await this.ask('auth/profile', 'PUT', { bio });
      return store => store.users.need(this.userId).bio === bio;
    });

  private set = () =>
    this.change('settings', async () => {
      const luck = Math.random();
      // Remembered now, because the user may have moved to another branch when the check runs.
      const { chatId, branchId } = this;
      await this.ask(`chats/${chatId}`, 'PUT', { settings: { luck } });
      return store => store.branches.need(branchId).play.settings.luck === luck;
    });

  private like = () =>
    this.ask('userActivities', 'POST', { type: pick(['likes', 'collects']), _storylineId: pick(storylines)._id });

  private follow = async () => {
    const { username, _id } = pick(people.map(({ name, userId }) => ({ username: name, _id: userId })));
    // People who haven't signed up yet have an empty ID, and nobody follows themselves.
    if (!_id || username === this.name) return;
    await this.ask(`userFollowers${pick(['', '/unfollow'])}`, 'POST', { _targetUserId: _id });
  };

  private rate = async () => {
    const { _id } = await this.ask('app-rating', 'POST', { rating: 'like' });
    // Doesn't go through `change`: each rating is a new record with its own key, so no earlier
    // check becomes outdated.
    this.known.set(`rating ${_id}`, store => store.ratings.get(_id)?._userId === this.userId);
  };

  /** Performs actions until the server is killed. */
  async live() {
    // The loop below has no exit of its own. It ends when an action throws, normally because the
    // connection to the killed server breaks.
    if (!this.userId) await this.begin();
    if (this.chatId) await this.findPlace();
    while (true) {
      if (!this.chatId || Math.random() < 0.03) await this.newChat();
      const { say, hear, draw, branch, introduce, set, like, follow, rate } = this;
      // The actions are arrow functions and keep `this` although they are called without the
      // object. Repeated entries raise the odds: `say` has 3 of 12, `hear` 2 of 12.
      await pick([say, say, say, hear, hear, draw, branch, introduce, set, like, follow, rate])();
    }
  }
}

/**
 * Created once for all rounds, as their checks must survive the kills.
 */
const people = Array.from({ length: PEOPLE }, (_, i) => new Person(`Player ${i}`));

/** Finds records that contradict each other; returns a description of each. */
function halfDone(store: Store): string[] {
  const wrong: string[] = [];
  const check = (isRight: boolean, what: string) => isRight || wrong.push(what);
  // Missing values count as 0, and tiny rounding errors of decimal sums are tolerated.
  const near = (a: unknown, b: unknown) => Math.abs(Number(a ?? 0) - Number(b ?? 0)) < 1e-6;
  for (const { _id, _chatHistoryId } of store.chats.all()) {
    // The link must hold in both directions: the chat names a branch, and this branch names the
    // chat.
    check(store.branches.get(_chatHistoryId)?._chatId === _id, `chat ${_id} has no branch`);
  }
  for (const { _userId, _id } of store.accounts.all()) {
    // An account without a user is allowed, because the user may not have been created yet when
    // the kill came.
    check(!_userId || store.users.get(_userId)?.uid === _id, `account ${_id} has lost its user`);
  }
  for (const user of store.users.filter(({ uid }) => !uid.startsWith('world-'))) {
    const held = store.reservations.where({ _userId: user._id, status: 'pending' });
    for (const balance of ['free', 'paid'] as const) {
      // The newest transaction states the balance after it, which must equal the balance stored
      // with the user. Someone without transactions passes.
      const last = store.transactions.where({ _userId: user._id }, { newest: true, limit: 1 })[0];
      check(!last || near(last[`${balance}BalanceAfter`], user[`${balance}Balance`]), `the ledger of ${user._id}`);
      // Two pending reservations with free shares of 0.2 and 0.3 require a reserved free balance
      // of 0.5.
      const reserved = held.reduce((sum, { shares }) => sum + shares[balance], 0);
      const field = balance === 'free' ? 'reservedFreeBalance' : 'reservedPaidBalance';
      check(near(reserved, user[field]), `what is reserved of ${user._id}`);
    }
    const followers = store.follows.count({ _targetUserId: user._id });
    check((user.followerCount ?? 0) === followers, `the followers of ${user._id}`);
  }
  for (const { _id, engagement } of storylines) {
    const now = store.storylines.need(_id).engagement;
    const likes = store.activities.filter(one => one._storylineId === _id && one.type === 'likes').length;
    // Sample stories start with likes that have no activity record. A story that starts with 120
    // and has 3 saved likes must show 123.
    check((now?.likeCount ?? 0) === (engagement?.likeCount ?? 0) + likes, `the likes of ${_id}`);
  }
  return wrong;
}

async function main() {
  const faults = new Set<string>();
  for (let i = 1; i <= KILLS; i++) {
    const server = await startServerWithDataFolder(folder);
    url = server.url;
    const lives = people.map(person =>
      person.live().catch(error => {
        // A broken connection makes `fetch` throw a TypeError, and an incomplete answer can't be
        // parsed as JSON. Both are expected around a kill; other errors count as faults.
        if (!(error instanceof TypeError) && !/JSON/.test(error.message)) faults.add(error.message);
      }),
    );
    // The random delay can end while people are still signing up or in the middle of any later
    // action.
    await sleep(Math.random() * LONGEST_MS);
    await server.kill();
    // Waits until everyone has stopped, so that `known` no longer changes while it is checked.
    await Promise.all(lives);

    const store = openStore(folder);
    loadSampleRecords(store);
    // The number of the kill is part of the text, so a fault that persists counts once for each
    // kill.
    for (const fault of halfDone(store)) faults.add(`Kill ${i}: ${fault}`);
    for (const [n, { known }] of people.entries()) {
      for (const [thing, holds] of known) if (!holds(store)) faults.add(`Kill ${i}: player ${n} has lost: ${thing}`);
    }
    // Closed before the next round starts a server on the same folder.
    store.database.close();
  }
  for (const fault of faults) console.log(fault);
  rmSync(folder, { recursive: true });
  report(`Things lost or half done after ${KILLS} kills`, faults.size, 0, `${answered} calls were answered`);
  process.exit(faults.size ? 1 : 0);
}

void main();
