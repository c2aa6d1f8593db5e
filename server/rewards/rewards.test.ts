/*
 * Tests that offers, surveys, ads, the weekly gift and gift codes pay the right amount and pay it
 * once, despite repeated clicks, simultaneous requests or a recreated account. Most tests go
 * through HTTP on a shared server, where somebody registers a new user, asking sends requests as
 * that user and press clicks a button on a partner page. The tests of pending tasks and ads call
 * the functions directly on a store of their own, which lets them control the balance and the
 * time.
 */
import type { Offer, OfferProgress, Survey } from '@/types/earn';
import type { GiftAllocation } from '@/types/redemption';
import { giftCodes } from '../../world/giftEvent';
import { openStore } from '../collections';
import { createLiveDocumentStore } from '../documents/documents';
import { openTestServer, type TestServer, type TestUser } from '../testing';
import type { User } from '../users/types';
import { getAdWatchStatus, rewardWatchedAd, startRewardedAd } from './ads';
import { completeTaskStep, findOrCreateRewardTask, payPendingTasks } from './tasks';

const server = openTestServer();
/**
 * Gives each member a different name, as the server and its users are shared by the tests in this
 * file.
 */
let people = 0;
const somebody = async () => {
  const member = await server.member(`earner${people++}`);
  return { ...member, ...asking(member) };
};

/**
 * The balance is requested anew on each call to free, so a test can take it before and after an
 * action and compare the difference.
 */
function asking({ token }: Pick<TestUser, 'token'>) {
  const request = async (path: string, body?: object) => (await server.call(path, { token, body })).body;
  const profile = async () => (await request('auth/profile')).data;
  return { request, profile, free: async () => Number((await profile()).freeBalance) };
}

/**
 * No token is sent, since the secret within the page's URL identifies the user. fetch follows the
 * redirect after a successful click, so the status is then that of the page itself.
 */
async function press(page: string, button: string) {
  const answer = await fetch(`${page}/${button}`, { method: 'POST' });
  return [answer.status, await answer.text()] as const;
}
/**
 * Gives a pending step 20 ms to be paid. Without this wait, a test could read the balance before
 * the delayed payment.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 20));

describe('offers', () => {
  it('pays each step of an offer once, even if its button is pressed several times', async () => {
    const { request, free } = await somebody();
    const before = await free();
    const { offers }: { offers: Offer[] } = (await request('torox/offers')).data;
    const { offerID, link = '', goals = [] } = offers.find(({ name }) => name === 'Dragon Nursery')!;
    // All five presses mean step 0, because "00" and "000" are also read as 0. Only the first to
    // arrive finds the step without a state. If that is the slow one, the step is paid after the
    // delay and the total stays the same.
    await Promise.all(['0/done', '0/done', '0/slow', '00/done', '000/done'].map(button => press(link, button)));
    await press(link, '1/slow');
    await settled();
    // By now the step has been paid after its delay, so this press must change nothing.
    await press(link, '1/done');
    // A hundred credits are 1 in the balance, so steps of 40 and 600 credits add 6.4.
    expect((await free()) - before).toBeCloseTo((40 + 600) / 100, 6);

    const [progress]: OfferProgress[] = (await request('torox/progress')).data.progress;
    expect(progress).toMatchObject({
      offerID,
      link,
      earnedMana: 640,
      earnedCount: 2,
      pendingMana: 0,
      percentComplete: 100,
    });
    expect(progress!.completedGoalDescriptions).toEqual(goals.map(({ description }) => description));
    // The finished offer has left the list, so the count is one lower than before.
    expect((await request('torox/offers?countOnly=true')).data).toEqual({ count: offers.length - 1 });
    const rows = (await request('userTransactions?purposeTypes=offerwall')).data.transactions;
    // One transaction for each of the two steps shows that the ignored presses left no entries
    // either.
    expect(rows).toHaveLength(2);
    const [notice] = (await request('notifications')).data.notifications ?? (await request('notifications')).data.data;
    expect(notice).toMatchObject({ title: 'You have earned 600 credits', body: 'Dragon Nursery' });
  });

  it('pays for a rejected offer only after the user has applied for the missing reward', async () => {
    const { request, free } = await somebody();
    const before = await free();
    // An offer without goals still has steps, and this test uses the one at index 2.
    const { link = '' }: Offer = (await request('torox/offers')).data.offers.find(({ goals }: Offer) => !goals);
    const last = '2';
    await press(link, `${last}/refused`);
    // This button works only on a step without a state, so it has no effect after the rejection.
    // The claim button below is the one way on from there.
    await press(link, `${last}/done`);
    expect(await free()).toBe(before);
    await press(link, `${last}/claim`);
    await settled();
    expect((await free()) - before).toBeCloseTo(3, 6);
  });

  // The cases are an index past the last step, a name that plain objects inherit, a negative index
  // and a path with an extra slash at the end.
  it.each(['9/done', '0/constructor', '-1/done', '0/claim/'])(
    'answers the invalid partner page action %s with 404, and pays nothing',
    async button => {
      const { request, free } = await somebody();
      const before = await free();
      const { link = '' }: Offer = (await request('torox/offers')).data.offers[0];
      expect((await press(link, button))[0]).toBe(404);
      expect(await free()).toBe(before);
    },
  );
});

it('shows each survey once, whether the user qualified or not', async () => {
  const { request, free } = await somebody();
  const before = await free();
  const { surveys, available }: { surveys: Survey[]; available: number } = (await request('cpx/surveys')).data;
  expect(available).toBe(surveys.length);
  const [first, second] = surveys;
  await press(first!.href!, '0/done');
  // A refused survey pays nothing but has a recorded step, so it disappears from the list just
  // like the paid one. That is why two surveys are missing at the end.
  await press(second!.href!, '0/refused');
  expect((await free()) - before).toBeCloseTo(first!.mana / 100, 6);
  const left: Survey[] = (await request('cpx/surveys')).data.surveys;
  expect(left).toHaveLength(surveys.length - 2);
});

it('shows guests the number of offers and surveys, but not the offers and surveys themselves', async () => {
  const { request } = asking({ token: await server.guest() });
  expect((await request('torox/offers?countOnly=1')).data.count).toBeGreaterThan(0);
  expect((await request('torox/offers')).data).toEqual({ signUpRequired: true });
  expect((await request('cpx/surveys')).data).toMatchObject({ surveys: [], available: expect.any(Number) });
});

it('rejects guests on the offer and assistant pages, and pays them nothing', async () => {
  const { offers }: { offers: Offer[] } = (await (await somebody()).request('torox/offers')).data;
  // Keeps the part after the secret: "/partner/abc/offers/x" becomes "offers/x". Guests are not
  // shown any offers, so the path comes from a member and is then combined with the guest's own
  // secret.
  const path = new URL(offers[0]!.link!).pathname.split('/').slice(3).join('/');
  const { request, free } = asking({ token: await server.guest() });
  const before = await free();
  const { redirectUrl } = (await request('ai-framework-handoff', {})).data;
  const partner = redirectUrl.replace(/assistant$/, '');
  // press adds a slash itself, so the one at the end of partner is removed for the second call.
  const answers = [await press(`${partner}${path}`, '0/done'), await press(partner.slice(0, -1), 'assistant')];
  expect(answers.map(([status]) => status)).toEqual([403, 403]);
  expect(await free()).toBe(before);
});

it('doesn’t pay for an offer or survey again after the user has recreated their account', async () => {
  // Deletes the account and registers again under the same username, which returns a new token for
  // the next round.
  const again = async (on: TestServer, { username, token, password }: TestUser) => {
    await on.call('auth/profile', { method: 'DELETE', token, body: { currentPassword: password } });
    return on.member(username);
  };
  const eve = await somebody();
  const { offers }: { offers: Offer[] } = (await eve.request('torox/offers')).data;
  const { href } = (await eve.request('cpx/surveys')).data.surveys[0] as Survey;
  const nursery = offers.find(({ name }) => name === 'Dragon Nursery')!;
  for (const page of [`${nursery.link}/0`, `${href}/0`]) await press(page, 'done');
  // The offer has two steps, so with a paid and a rejected one it is over for this account.
  await press(nursery.link!, '1/refused');
  let back = await again(server, eve);
  // The second round checks that what was paid is still known after the account has been deleted
  // twice.
  for (let n = 0; n < 2; n++) {
    const { request, free } = asking(back);
    const before = await free();
    expect((await request('cpx/surveys')).data.surveys.map(({ id }: Survey) => id)).not.toContain(
      href!.split('/').at(-1),
    );
    // The offer would be missing here if both steps had been kept, so this also shows that the
    // rejected step is open again. The paid one is not, and pressing it below adds nothing.
    const { link }: Offer = (await request('torox/offers')).data.offers.find(
      ({ name }: Offer) => name === nursery.name,
    );
    await press(link!, '0/done');
    expect(await free()).toBe(before);
    back = await again(server, back);
  }
});

it('pays a pending reward only once, even if pending rewards are processed twice', () => {
  const store = openStore(null);
  // The task functions need just the store and the documents, so no server has to run.
  const services = { store, documents: createLiveDocumentStore(store) };
  const { _id: _userId } = store.users.add({ uid: 'u', username: 'Ada', freeBalance: 0 } as User);
  const { _id } = findOrCreateRewardTask(store, { _userId, kind: 'survey', about: 'trains', name: 'Survey' });
  // A pending step records the reward of 45 credits without paying it, so the balance is still 0
  // on the next line.
  completeTaskStep(services, _id, 0, { state: 'pending', reward: 45 });
  expect(store.users.need(_userId).freeBalance).toBe(0);
  payPendingTasks(services);
  // The second run must find nothing left to pay, otherwise the balance would be 0.9 instead of
  // 0.45.
  payPendingTasks(services);
  expect(store.users.need(_userId).freeBalance).toBe(0.45);
});

describe('ads', () => {
  // Starts one ad for a user with the given balance and reports it as watched twice. The result
  // holds what the user earned, along with the objects for further calls.
  const watch = (freeBalance: number) => {
    const store = openStore(null);
    const services = { store, documents: createLiveDocumentStore(store) };
    const user = store.users.add({ uid: 'u', username: 'Ada', freeBalance } as User);
    const { adId } = startRewardedAd(store, user);
    for (let i = 0; i < 2; i++) rewardWatchedAd(services, user, adId);
    return { store, user, services, adId, earned: Number(store.users.need(user._id).freeBalance) - freeBalance };
  };

  it('pays once for each watched ad, and nothing to users with enough credit', () => {
    // This is the reward for a single ad, although it was reported twice.
    expect(watch(0).earned).toBeCloseTo(0.002, 6);
    expect(watch(5).earned).toBe(0);
  });

  it('has a daily limit, and rewards only the user who has watched the ad', () => {
    const { store, user, services, adId } = watch(0);
    const { limit = 0 } = getAdWatchStatus(store, user);
    expect(() => rewardWatchedAd(services, { ...user, _id: 'other' }, adId)).toThrow('permission');
    // Begins at 1 because watch has already used one ad of the daily limit.
    for (let i = 1; i < limit; i++) {
      // This ad is started but never watched. If such ads counted, the limit would be reached
      // before the loop ends.
      startRewardedAd(store, user);
      rewardWatchedAd(services, user, startRewardedAd(store, user).adId);
    }
    expect(() => startRewardedAd(store, user)).toThrow('all ads');
    const after = getAdWatchStatus(store, user);
    expect(after).toMatchObject({ canWatchAd: false, remainingAds: 0 });
    expect(after.secondsUntilNextAd).toBeGreaterThan(23 * 3600);
    // Passes a time 25 hours ahead as the current one, when the ads watched now no longer count
    // and the full limit is back.
    expect(getAdWatchStatus(store, user, Date.now() + 25 * 3600_000).remainingAds).toBe(limit);
  });
});

it('pays the weekly reward of the assistant only once', async () => {
  const { request, free } = await somebody();
  const before = await free();
  const { redirectUrl } = (await request('ai-framework-handoff', {})).data;
  for (let i = 0; i < 2; i++) await fetch(redirectUrl, { method: 'POST' });
  // The 5 credits of the weekly reward are 0.05 in the balance, and the second request adds
  // nothing.
  expect((await free()) - before).toBeCloseTo(0.05, 6);
  expect((await request('renvi/claim-status')).data).toEqual({ claimed: true, rewardMana: 5 });
});

describe('gift codes', () => {
  const codes = Object.keys(giftCodes);
  const preview = async (code: string, token?: string) =>
    (await server.call(`gifts/preview?code=${encodeURIComponent(code)}`, { token })).body;

  it('redeems a gift code only once, and only for one user', async () => {
    const [winner, other] = [await somebody(), await somebody()];
    // Picks a code that adds to the paid balance, so that its effect can be read from the profile.
    const code = codes.find(one => giftCodes[one]!.gift.virtualGift?.balanceType === 'paid')!;
    const before = Number((await winner.profile()).paidBalance);
    expect((await preview(code, winner.token)).data.status).toBe('valid');
    // Both requests are sent together and differ in case and spaces, so they must be recognized as
    // the same code. The balance below grows by a single gift.
    const [answer] = await Promise.all([
      winner.request('gifts/pick', { redeemCode: ` ${code.toLowerCase()} ` }),
      winner.request('gifts/pick', { redeemCode: code }),
    ]);
    expect(answer).toMatchObject({ status: 'success', data: { allocation: { redeemed: true } } });
    expect(Number((await winner.profile()).paidBalance) - before).toBe(giftCodes[code]!.gift.virtualGift!.amount);
    expect((await other.request('gifts/pick', { redeemCode: code })).message).toContain('already');
    const { data, totalPages }: { data: GiftAllocation[]; totalPages: number } = (await winner.request('auth/gifts'))
      .data;
    expect([data.map(({ giftTicket }) => giftTicket?.redeemCode), totalPages]).toEqual([[code], 1]);

    await server.call('auth/profile', {
      method: 'DELETE',
      token: winner.token,
      body: { currentPassword: winner.password },
    });
    // Deleting the account of the user who redeemed the code doesn't make it available again.
    expect((await preview(code, other.token)).data.status).toBe('used');
  });

  it('reports whether an invalid gift code is expired, not valid yet or unknown', async () => {
    const { token, request } = await somebody();
    const found = (when: string) => codes.find(code => giftCodes[code]!.when === when)!;
    // "constructor" is a name that plain objects inherit, so it checks that only codes really in
    // the list are found.
    const states = [found('over'), found('coming'), 'constructor'].map(
      async code => (await preview(code, token)).data.status,
    );
    expect(await Promise.all(states)).toEqual(['expired', 'not_started', 'not_found']);
    expect((await request('gifts/pick', { redeemCode: found('coming') })).status).not.toBe('success');
  });

  it('blocks further gift codes for some minutes after too many wrong ones', async () => {
    const { request } = await somebody();
    const answers: string[] = [];
    // 25 tries are more than the 20 allowed, so the first answers say that the code is unknown and
    // the last ones that the limit is reached.
    for (let i = 0; i < 25; i++) answers.push((await request('gifts/pick', { redeemCode: `TIDE-${i}` })).message);
    expect(answers.at(0)).toContain('could not be found');
    expect(answers.at(-1)).toContain('try again in a few minutes');
    // Even an existing code is refused now, so the answer doesn't reveal whether a guess was
    // right.
    expect((await request('gifts/pick', { redeemCode: codes[0] })).message).toBe(answers.at(-1));
    // The limit applies to one user, so a guest can still have a code checked.
    expect((await preview('TIDE-1', await server.guest())).data.status).toBe('not_found');
  });
});
