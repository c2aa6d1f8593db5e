// Five users buy credits, send gifts, play, generate images, claim rewards and request payouts at the same time, while
// the server is killed repeatedly. Afterwards, all balances must match their transactions, and no transaction may be
// missing or duplicated. `ACTS=10000` runs longer.
import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { getMessagesOfBranch } from '../server/chats/records';
import { openStore, type Store } from '../server/collections';
import { createTokenService } from '../server/identity/tokens';
import { imageModels, loadSampleRecords } from '../server/seed';
import type { LedgerEntry } from '../server/users/types';
import { checkInRewardOfDay } from '../src/helpers/wallet/checkInWeek';
import type { ChatInfo } from '../src/types/chat';
import type { Message } from '../src/types/message';
import { gifts } from '../world/gifts';
import { createSampleId } from '../world/ids';
import { report } from './_browser';
import { type Restarted, startServerWithDataFolder } from './_restarted';

/**
 * The total for all users and all kills together. With 1000 acts and 10 kills, the server is
 * killed about every 100 acts.
 */
const ACTS = Number(process.env.ACTS ?? 1000);
const KILLS = 10;
const NAMES = ['Ada', 'Bo', 'Cleo', 'Dara', 'Eli'];

/**
 * Needs a list with at least one entry; the `!` hides an undefined result.
 */
const pick = <T>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)]!;
let server: Restarted;
/** Creates the tokens for identity checks. Uses the server's data folder, so that the server accepts them. */
let proofs: ReturnType<typeof createTokenService>;
/**
 * Counts acts when they begin, including those that a kill interrupts.
 */
let acts = 0;
const refusals = new Map<string, number>();

/**
 * A user who outlives the kills and performs random acts with money. The acts note in `seen` what
 * was tried and confirmed, which gives `wrongIn` the limits for the number of records it may find.
 */
class Person {
  userId = '';
  /** ID of the user's own story, which accepts gifts. */
  storyId = '';
  /** ID of an image without a file: editing it fails after the job has started and reserved credits. */
  private brokenId = '';
  private token = '';
  private uid = '';
  private chat = '';
  /** A valid payout account, and one that can't receive payouts. */
  private accountIds: string[] = [];
  /** How often each action was tried, and how often the server confirmed it. */
  readonly seen = {
    gifts: { tried: 0, done: 0 },
    transfers: { tried: 0, done: 0 },
    conversions: { tried: 0, done: 0 },
    payouts: { tried: 0, done: 0 },
  };

  constructor(private readonly name: string) {}

  private async ask<T = unknown>(path: string, body?: object, method?: 'PUT'): Promise<T | undefined> {
    const answer = await server.send(path, { token: this.token, body, method });
    const text = await answer.text();
    // A server error is a fault and ends this user's round. Other refusals, such as too little
    // credit, are expected and only counted.
    if (answer.status >= 500) throw new Error(`${path}: ${answer.status} ${text}`);
    if (!answer.ok) {
      // IDs are replaced so that refusals of the same route for different chats or messages add up
      // under one key.
      const reason = `${path.replace(/\w{24}/g, '…')}: ${answer.status}`;
      refusals.set(reason, (refusals.get(reason) ?? 0) + 1);
      return undefined;
    }
    // A JSON answer without `data` still gives an object, so that `count` takes it as confirmed.
    // An answer that isn't a JSON object, such as an event stream, gives undefined although it
    // succeeded.
    return text.startsWith('{') ? (JSON.parse(text).data ?? {}) : undefined;
  }

  /**
   * Runs before the first kill, so each request here is expected to succeed: the `!` after the
   * answers would turn a refusal into an exception that ends the whole run.
   */
  async begin() {
    const { token, uid, password } = await server.member(this.name);
    Object.assign(this, { token, uid });
    for (const address of ['rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh', 'rrrrrrrrrrrrrrrrrrrrrhoLvTp']) {
      const account = { accountName: 'Wallet', crypto: { address }, currentPassword: password };
      this.accountIds.push((await this.ask<{ _id: string }>('payout-account', account))!._id);
    }
    this.userId = (await this.ask<{ _id: string }>('auth/profile'))!._id;
    // Inserts a record through the control route instead of the user's own requests, with this
    // user as the owner, and returns its ID.
    const add = async (collection: string, row: object) =>
      (await server.call('/control/records', { body: { collection, row: { ...row, _userId: this.userId } } })).body._id;
    this.storyId = await add('storylines', {
      title: this.name,
      visibility: 'public',
      status: 'approved',
      monetized: true,
    });
    this.brokenId = await add('media', { type: 'image', url: 'media://gallery/gone.webp', width: 512, height: 512 });
    this.chat = (await this.ask<ChatInfo>('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') }))!._id;
    await this.ask(`chats/${this.chat}/start`, { personaName: this.name });
    await this.ask(`chats/${this.chat}`, { _llmId: createSampleId('llm', 'wayfarer') }, 'PUT');
  }

  private code = async () =>
    (await this.ask<{ referral: { referralCode: string } }>('auth/profile'))!.referral.referralCode;

  /** Enters a friend's referral code; the friend then earns a share of this user's spending. */
  bringBy = async (friend: Person) => this.ask('users/referral', { referralCode: await friend.code() });

  /** Sends some requests twice, because a double click or a second tab must not count twice. */
  private twice = (work: () => Promise<unknown>) => Promise.all(Math.random() < 0.3 ? [work(), work()] : [work()]);

  private buy = async () => {
    const body = { amountUsd: pick([2, 5, 20, 200]), method: 'card', returnUrl: 'http://localhost/store' };
    const order = await this.ask<{ checkoutUrl: string }>('purchases/revenue-monster/checkout', body);
    // Half of the entries pay at once; the others cover slow, failed and cancelled payments. The
    // outcome isn't noted here, because `wrongIn` judges each order by its saved status.
    const way = pick(['pay', 'pay', 'pay', 'slow', 'fail', 'cancel']);
    // The redirect isn't followed, since nothing needs to be loaded from the return address.
    if (order) await this.twice(() => fetch(`${order.checkoutUrl}/${way}`, { method: 'POST', redirect: 'manual' }));
  };

  /**
   * Always goes to the story of another user, so that the giver and the receiver have different
   * ledgers.
   */
  private give = () =>
    this.count('gifts', () =>
      this.ask('tips/batch', {
        tips: [{ _tipId: pick(gifts)._id, quantity: pick([1, 2]) }],
        contextType: 'storyline',
        _storylineId: pick(people.filter(one => one !== this)).storyId,
        anonymous: Math.random() < 0.5,
        message: Math.random() < 0.5 ? 'Well told.' : null,
      }),
    );

  private bring = () => this.count('transfers', () => this.ask('sister-transfer/in', { amount: pick([1, 3, 7]) }));

  private convert = () =>
    this.count('conversions', () => this.ask('earnings/convert-to-paid', { amount: pick([0.01, 1.1, 7]) }));

  /** Each identity check is valid for one payout, even if it is sent twice. */
  private payOut = async () => {
    // The token is created once, before the request is doubled, so both requests carry the same
    // `jti`. A new random value for each act keeps separate payouts apart.
    const body = {
      amount: pick([50, 50.01, 64.1]),
      _payoutAccountId: pick(this.accountIds),
      stepUpToken: await proofs.sign('stepUp', { sub: this.uid, jti: randomUUID() }, 60),
    };
    // The pair counts as one attempt, confirmed if either request succeeds. If both were booked,
    // the number of payouts could exceed the number tried.
    await this.count('payouts', async () => (await this.twice(() => this.ask('payout', body))).some(Boolean));
  };

  private async count(what: keyof Person['seen'], work: () => Promise<unknown>) {
    // Raised before the request, while `done` waits for the answer. A kill in between leaves the
    // outcome open, so the saved number may lie anywhere from `done` to `tried`.
    this.seen[what].tried++;
    if (await work()) this.seen[what].done++;
  }

  private play = async () => {
    const added = await this.ask<Message[]>(`chats/${this.chat}/messages`, { type: 'normal', content: 'I look up.' });
    const reply = added?.find(({ role }) => role === 'assistant');
    // Without a reply message, for example after a refusal, there is nothing to stream.
    if (reply) await this.ask(`chats/${this.chat}/messages/${reply._id}/stream/start`, { mode: 'normal' });
  };

  private draw = () =>
    this.ask('image-generation/generate', {
      _imageGenModelId: imageModels[0]!._id,
      prompt: 'A lamp',
      width: 64,
      height: 64,
    });

  private drawInVain = () =>
    this.ask('image-generation/edit', {
      _imageGenModelId: imageModels[0]!._id,
      prompt: 'A lamp',
      _referenceMediaIds: [this.brokenId],
    });

  private comeBack = async () => {
    // Half of the calls leave the days alone, so check-ins also repeat within a day. The days
    // belong to the server and thus change for all users at once.
    if (Math.random() < 0.5) await server.call('/control/days', { body: { days: pick([1, 1, 1, 2]) } });
    await this.twice(() => this.ask('dailyCheckin', { acceptNoReward: false }, 'PUT'));
  };

  async act() {
    // The acts are arrow functions and keep `this` when called on their own. An act listed twice
    // has a chance of 2 in 15.
    const { buy, give, bring, convert, payOut, play, draw, drawInVain, comeBack } = this;
    await pick([
      buy,
      buy,
      give,
      give,
      bring,
      convert,
      payOut,
      payOut,
      play,
      play,
      draw,
      drawInVain,
      drawInVain,
      comeBack,
      comeBack,
    ])();
  }
}
const people = NAMES.map(name => new Person(name));

/**
 * Treats missing values as 0 and ignores rounding errors below a millionth.
 */
const near = (a: unknown, b: unknown) => Math.abs(Number(a ?? 0) - Number(b ?? 0)) < 1e-6;
const sum = <T>(rows: readonly T[], amountOf: (row: T) => number) => rows.reduce((all, row) => all + amountOf(row), 0);
/**
 * Credits count as positive and other entries as negative, so a sum of entries gives the change of
 * the balance.
 */
const signed = ({ type, amount }: LedgerEntry) => (type === 'credit' ? amount : -amount);

/** Finds balances that don't match their transactions, and duplicate transactions. */
function wrongIn(store: Store) {
  const wrong: string[] = [];
  const check = (isRight: boolean, what: string) => isRight || wrong.push(what);

  for (const { userId, seen } of people) {
    const user = store.users.need(userId);
    // The replay below adds these rows up one by one, so it relies on getting the oldest first.
    const rows = store.transactions.where({ _userId: userId });
    const of = (purpose: string) => rows.filter(({ purposeType }) => purposeType === purpose);
    const held = store.reservations.where({ _userId: userId, status: 'pending' });
    for (const balance of ['free', 'paid', 'earnings'] as const) {
      // Replays the ledger from zero. Each row states all balances, even those it doesn't change:
      // after a credit of 5 to the paid balance, a row for free credit must still say 5 paid, and
      // a paid debit of 2 must then say 3.
      let before = 0;
      for (const row of rows) {
        if (row.balanceType === balance) before += signed(row);
        // A day's commission is one transaction that grows until the end of the day, so the balance stored with it may
        // be outdated.
        const isRight = balance === 'earnings' || near(before, row[`${balance}BalanceAfter`]);
        check(isRight, `${user.username}: ${balance} after ${row.purposeType}`);
      }
      // Applies to earnings too, whose single rows are exempt above.
      check(near(before, user[`${balance}Balance`]), `${user.username}: the ${balance} balance`);
    }
    // The amount held is stored twice, in the pending reservations and as a total with the user. A
    // kill between two separate writes would make them differ.
    check(
      near(
        sum(held, ({ shares }) => shares.free),
        user.reservedFreeBalance,
      ),
      `${user.username}: free credit held`,
    );
    check(
      near(
        sum(held, ({ shares }) => shares.paid),
        user.reservedPaidBalance,
      ),
      `${user.username}: paid credit held`,
    );

    for (const { _id, status, creditedAmount } of store.orders.where({ _userId: userId })) {
      const booked = rows.filter(({ _orderId }) => _orderId === _id);
      // `Number` turns the status into the expected count: one purchase row for a successful
      // order, none for any other.
      check(
        booked.filter(({ purposeType }) => purposeType === 'purchase').length === Number(status === 'success'),
        _id,
      );
      // Includes all rows of the order, whatever their purpose. An unpaid order has no rows, and a
      // missing `creditedAmount` counts as 0.
      check(near(sum(booked, signed), creditedAmount), `${user.username}: the order ${_id}`);
    }

    const given = of('tip-send');
    for (const row of given) {
      // The row lists its gifts as IDs separated by spaces. The price is computed again from the
      // list of gifts: two pieces at 1.5 must have cost 3.
      const price = sum(row._giftIds!.split(' '), id => {
        const { _tipId, quantity } = store.gifts.need(id);
        return quantity * gifts.find(gift => gift._id === _tipId)!.price;
      });
      // The rows of the giver and the receiver carry the same `_giftIds`, which connects the two
      // ledgers.
      const received = store.transactions.filter(one => one._giftIds === row._giftIds && one !== row);
      check(near(price, row.amount), `${user.username}: the price of a gift`);
      const shares = received.filter(({ purposeType }) => purposeType === 'tip-receive');
      // The receiver gets at most 70%: of a gift for 10, one row with no more than 7.
      const max = price * 0.7 + 1e-6;
      check(shares.length === 1 && shares[0]!.amount <= max, `${user.username}: who got a gift`);
    }
    // Each act sends a single kind of gift, so there must be as many gift records as payments.
    check(store.gifts.count({ _userId: userId }) === given.length, `${user.username}: gifts without a price`);

    // A conversion consists of two rows: one takes the amount from the earnings, the other adds
    // credit and names the first in `_earningsRowId`.
    const converted = of('transfer').filter(({ balanceType }) => balanceType === 'earnings');
    const madeOf = of('transfer').filter(({ _earningsRowId }) => _earningsRowId);
    for (const { _id, amount } of converted) {
      const made = madeOf.filter(({ _earningsRowId }) => _earningsRowId === _id);
      check(made.length === 1 && near(made[0]!.amount, amount), `${user.username}: what earnings became`);
    }
    // The loop above finds earnings without credit. Equal counts also rule out credit that refers
    // to no such row.
    check(converted.length === madeOf.length, `${user.username}: credit made of nothing`);

    const commissions = of('referral-commission');
    const friends = store.earningDays.where({ _userId: userId, kind: 'referral' });
    // The booked commissions must equal what the daily records of the friends' spending add up to.
    const isBooked = near(
      sum(commissions, signed),
      sum(friends, ({ amount }) => amount),
    );
    check(isBooked, `${user.username}: what friends have brought`);
    check(new Set(commissions.map(({ _day }) => _day)).size === commissions.length, `${user.username}: a day twice`);

    const payouts = store.payouts.where({ _userId: userId });
    for (const { _id, amount, status } of payouts) {
      // A payout of 50 gives the amounts [-50], or [-50, 50] if it was rejected and the money
      // returned. With one row, `about[1]` is undefined, which `near` takes as 0.
      const about = rows.filter(({ _payoutId }) => _payoutId === _id).map(signed);
      const isRight = about.length === (status === 'rejected' ? 2 : 1) && near(about[0], -amount);
      check(isRight && near(about[1], about.length > 1 ? amount : 0), `${user.username}: a payout that was ${status}`);
    }
    check(new Set(payouts.map(({ proof }) => proof)).size === payouts.length, `${user.username}: one proof paid twice`);

    const paid = Number(user.paidBalance);
    const bought = Number(user.boughtBalance ?? 0);
    // The bought part belongs to the paid balance, so it can be neither negative nor larger than
    // that balance.
    check(bought >= 0 && bought <= paid + 1e-6, `${user.username}: ${bought} bought of ${paid}`);

    // Conversions and transfers share one purpose. Of 10 such rows with 3 conversions, 3 take
    // earnings and 3 add credit, which leaves 4 transfers.
    const booked = {
      gifts: given.length,
      transfers: of('transfer').length - converted.length - madeOf.length,
      conversions: converted.length,
      payouts: payouts.length,
    };
    for (const what of Object.keys(booked) as (keyof typeof booked)[]) {
      const { tried, done } = seen[what];
      // Fewer records than confirmed means a loss; more than tried means that one was booked
      // twice.
      check(booked[what] >= done && booked[what] <= tried, `${user.username}: ${booked[what]} ${what}, not ${done}`);
    }

    const days = store.checkIns.where({ _userId: userId });
    check(new Set(days.map(({ day }) => day)).size === days.length, `${user.username}: two rewards for a day`);
    // The rewards are computed again from the saved streaks. They are given in hundredths of the
    // ledger's unit, so a reward of 5 is booked as 0.05.
    const rewards = sum(days, ({ streak }) => checkInRewardOfDay(streak) / 100);
    check(near(rewards, sum(of('checkin'), signed)), `${user.username}: rewards`);

    for (const media of store.media.where({ _userId: userId })) {
      const { _imageGenUsageId: usageId, imageGenUsageSnapshot: usage } = media;
      // Images that weren't generated, like the one without a file, have no usage and no price.
      if (!usageId) continue;
      // Adds up all rows of the usage, so a price split between balances is also accepted.
      const price = sum(store.transactions.where({ _usageId: usageId }), ({ amount }) => amount);
      check(near(price, usage?.totalCost), `${user.username}: the price of a picture`);
    }
    const pictures = store.media.where({ _userId: userId }).filter(({ _imageGenUsageId: id }) => id);
    // A set, because several rows may pay for one picture. The edits in this run all use the
    // broken image, so not a single row may exist for them.
    const paidFor = new Set(of('image-generation').map(({ _usageId }) => _usageId));
    check(paidFor.size === pictures.length && !of('media-edit').length, `${user.username}: pictures paid for in vain`);

    // Collects the usages of all choices, not just of the latest one, since each generated reply
    // costs credit.
    const replies = store.branches
      .where({ _userId: userId })
      .flatMap(branch => getMessagesOfBranch(store, branch).flatMap(({ choices }) => choices))
      .flatMap(({ llmUsages = [] }) => llmUsages.filter(({ type }) => type === 'message'));
    const cost = sum(replies, ({ totalCost }) => totalCost ?? 0);
    // Costs are debits and therefore negative in the ledger; the minus makes them comparable.
    check(near(cost, -sum(of('chat-llm'), signed)), `${user.username}: what replies cost`);
  }

  const all = store.transactions.all();
  // Converted earnings count as money paid in, because they can be spent on gifts again and earn
  // another share.
  const paidIn = sum(
    all.filter(({ purposeType, _earningsRowId }) => purposeType === 'purchase' || _earningsRowId),
    signed,
  );
  const earned = sum(
    all.filter(({ purposeType }) => /-commission$|^tip-receive$/.test(purposeType)),
    signed,
  );
  // Checks all users together: with 100 bought and 20 converted, gifts and commissions may have
  // earned at most 90.
  check(earned <= paidIn * 0.75 + 1e-6, `${earned} dollars earned of ${paidIn}`);
  return wrong;
}

/** Shows how many transactions were checked, so that an empty ledger isn't mistaken for a correct one. */
function summaryOf(store: Store) {
  const counts: Record<string, number> = {};
  const count = (what: string) => {
    counts[what] = (counts[what] ?? 0) + 1;
  };
  for (const { purposeType } of store.transactions.all()) count(purposeType);
  // Cancelled reservations leave no transaction of their own purpose behind, so they are counted
  // separately.
  for (const { purposeType } of store.reservations.where({ status: 'cancelled' })) count(`${purposeType} given back`);
  return Object.entries(counts)
    .map(([what, times]) => `${times} ${what}`)
    .join(', ');
}

async function main() {
  const folder = mkdtempSync(join(tmpdir(), 'veskara-ledger-'));
  const faults = new Set<string>();
  let booked = '';
  for (let kill = 1; kill <= KILLS; kill++) {
    server = await startServerWithDataFolder(folder);
    proofs = createTokenService(folder);
    if (kill === 1) {
      for (const person of people) await person.begin();
      // Needs everyone to have signed up, as the code comes from the friend's profile. For the
      // first person, `at(-1)` gives the last, so the referrals form a ring: Ada enters Eli's
      // code, Bo enters Ada's.
      for (const [i, person] of people.entries()) await person.bringBy(people.at(i - 1)!);
    }
    // The limit is cumulative, as `acts` isn't reset: 100 for the first kill, 200 for the second.
    const until = (ACTS * kill) / KILLS;
    const lives = people.map(async person => {
      while (true) {
        acts++;
        await person.act();
      }
    });
    // Errors are caught from the start, so a user who fails before the kill doesn't cause an
    // unhandled rejection. A TypeError is what `fetch` throws when the connection breaks, so it
    // isn't a fault.
    const ended = lives.map(life =>
      life.catch(error => {
        if (!(error instanceof TypeError)) faults.add(error.message);
      }),
    );
    // The random pauses let the kill fall at varying moments within the acts.
    while (acts < until) await sleep(Math.random() * 20);
    await server.kill();
    // Waits for the last acts to end, so that `seen` no longer changes during the check.
    await Promise.all(ended);
    // Checks the data directly after the kill, and again after the server has restarted and repaired it.
    for (const isTidied of [false, true]) {
      if (isTidied) await (await startServerWithDataFolder(folder)).kill();
      const store = openStore(folder);
      loadSampleRecords(store);
      for (const fault of wrongIn(store)) faults.add(`Kill ${kill}${isTidied ? ', started again' : ''}: ${fault}`);
      // Directly after a kill, credit may still be held for an interrupted job. After the restart
      // no job is running, so nothing may be pending; the same goes for payouts below.
      const isHeld = isTidied && store.reservations.where({ status: 'pending' }).length > 0;
      if (isHeld) faults.add(`Kill ${kill}: credit is held for nothing`);
      const isWaiting = isTidied && store.payouts.where({ status: 'pending' }).length > 0;
      if (isWaiting) faults.add(`Kill ${kill}: a payout waits for ever`);
      // The summary of the second check overwrites that of the first, so the report describes the
      // repaired data.
      if (kill === KILLS) booked = summaryOf(store);
      // Must happen before a server starts on this folder again, for the second check or the next
      // round.
      store.database.close();
    }
  }
  rmSync(folder, { recursive: true });
  for (const fault of faults) console.log(fault);
  const refused = [...refusals].map(([reason, times]) => `${times} ${reason}`).join(', ');
  report(
    `Wrong in the ledgers after ${KILLS} kills`,
    faults.size,
    0,
    `${acts} acts; booked: ${booked}; refused: ${refused}`,
  );
  // The exit code tells a calling script whether faults were found.
  process.exit(faults.size ? 1 : 0);
}

void main();
