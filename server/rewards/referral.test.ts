/*
 * Tests referral codes from entering them to the rewards, the notification and the list of
 * friends, through requests to one test server. The tests share its state, so they register
 * members under different names and compare balances with earlier values where the start isn't
 * fixed.
 */
import type { Referral } from '@/types/referral';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();
/**
 * Binds a token and returns just the parsed body, so refused requests are recognized by their
 * message and not by their status.
 */
const asker = (token: string) => async (path: string, body?: object) => (await server.call(path, { token, body })).body;

async function buy(token: string) {
  const order = { amountUsd: 10, returnUrl: 'http://localhost/store', method: 'card' };
  const { checkoutUrl } = (await asker(token)('purchases/revenue-monster/checkout', order)).data;
  // The redirect after the payment is not followed, as nothing has to answer at the return URL.
  await fetch(`${checkoutUrl}/pay`, { method: 'POST', redirect: 'manual' });
}

it('pays the referral rewards of both users only once', async () => {
  const host = asker((await server.member('host')).token);
  const friend = await server.member('friend');
  const request = asker(friend.token);
  const { referralCode } = (await host('users/referral/status')).data;
  const before = (await request('auth/profile')).data.freeBalance;

  expect((await host('users/referral', { referralCode })).message).toMatch(/your own/);
  // The spaces and lower case letters check that the code is normalized before the search.
  await request('users/referral', { referralCode: ` ${referralCode.toLowerCase()} ` });
  // The account is still new, but having a referee already closes the same condition, so the
  // message is the one about the first day.
  expect((await request('users/referral', { referralCode })).message).toMatch(/on your first day/);
  expect((await request('auth/profile')).data.freeBalance).toBe(before + 1);
  expect((await request('users/referral/status')).data).toMatchObject({ hasReferee: true, canAddReferral: false });

  const paid = (await host('auth/profile')).data.paidBalance;
  await buy(friend.token);
  await buy(friend.token);
  // Two purchases were made, yet the host gets 0.5 once.
  expect((await host('auth/profile')).data.paidBalance).toBe(paid + 0.5);
});

it('pays the referral reward of a guest when they create a full account', async () => {
  const host = asker((await server.member('inviting')).token);
  const { referralCode } = (await host('users/referral/status')).data;
  const guest = await server.guest();
  const request = asker(guest);
  await request('users/referral', { referralCode });
  // The guest has no referral reward yet, only the balance of 1.
  expect((await request('auth/profile')).data.freeBalance).toBe(1);
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp';
  // Sending the guest's token along turns the guest into the full account, so the referee entered
  // before is kept.
  const linked = { postBody: await server.credential('cy@example.com'), idToken: guest };
  const { idToken } = (await server.call(path, { body: linked })).body;
  // The first 1 is the guest's balance checked above, and the last 1 is the referral reward, the
  // same amount as in the first test.
  expect((await asker(idToken)('auth/profile')).data.freeBalance).toBe(1 + 9 + 1);
});

it('names a new friend in the referral notification even after many guests have used the code', async () => {
  const host = asker((await server.member('famous')).token);
  const { referralCode } = (await host('users/referral/status')).data;
  // The requests run one after the other, so that the member who follows is certain to be the
  // latest friend.
  for (let i = 0; i < 12; i++) await asker(await server.guest())('users/referral', { referralCode });
  await asker((await server.member('lastfriend')).token)('users/referral', { referralCode });
  const told = (await host('notifications')).data.notifications as { category: string; title: string }[];
  const titles = told.flatMap(({ category, title }) => (category === 'referral' ? [title] : []));
  // One notification covers all 13 friends: the member by name and the 12 guests as a number.
  expect(titles).toEqual(['@lastfriend and 12 others joined with your code']);
});

it('sorts referred users by date, and filters them by activity', async () => {
  const host = asker((await server.member('popular')).token);
  const { referralCode } = (await host('users/referral/status')).data;
  const [first, second] = [await server.member('first'), await server.member('second')];
  for (const { token } of [first, second]) await asker(token)('users/referral', { referralCode });
  const _storylineId = createSampleId('storyline', 'kestrel-bridge');
  const { _id } = (await asker(first.token)('chats', { _storylineId })).data;
  await asker(first.token)(`chats/${_id}/start`, { personaName: 'Pip' });
  const said = (await asker(first.token)(`chats/${_id}/messages`, { type: 'normal', content: 'Hello.' })).data;
  const answer = `chats/${_id}/messages/${said.at(-1)._id}/stream/start`;
  // Reading the whole text waits until the answer has been streamed, so the first friend's chat is
  // finished before the list is requested.
  await (await server.send(answer, { token: first.token, body: { mode: 'normal' } })).text();

  const names = async (query = '') =>
    ((await host(`users/referral/list?page=1&limit=20${query}`)).data.referrals as Referral[]).map(one => one.username);
  // Without parameters the newest friend comes first.
  expect(await names()).toEqual(['second', 'first']);
  expect(await names('&sortBy=createdAt&order=asc')).toEqual(['first', 'second']);
  expect([await names('&status=active'), await names('&status=inactive')]).toEqual([['first'], ['second']]);
  const { data } = (await host('earnings/user/chart?period=7&type=referral')).data;
  expect([data.statistics.activeDownline, data.monthlyTop3Downline]).toEqual([1, []]);
});
