/*
 * Checks when notices arise, how similar ones merge, how they are worded for the reader, and when
 * they are hidden or dropped. Most tests act through HTTP calls on one shared server handle: they
 * sign up members under names no other test uses, let one of them act, and read the other's list.
 * The last two tests need no request, so they call notify directly on a store they open
 * themselves.
 */
import { openStore } from '../collections';
import { createLiveDocumentStore } from '../documents/documents';
import { storylines } from '../seed/storylines';
import { openTestServer } from '../testing';
import type { User } from '../users/types';
import { notify } from './notify';

const server = openTestServer();

/**
 * The token lets a test act as this member, while the id, which only the profile call gives here,
 * lets others follow or block them.
 */
const somebody = async (name: string) => {
  const { token } = await server.member(name);
  const { _id } = (await server.call('auth/profile', { token })).body.data;
  return { _id, token } as { _id: string; token: string };
};
/**
 * Sends no page, so it reads the first one, newest first. The default tab lets every visible
 * notice through.
 */
const listOf = async (token: string, type = 'all') =>
  (await server.call(`notifications?type=${type}`, { token })).body.data.notifications as { title: string }[];

test('authors are notified only once of a like, save or follow by another user, and never of their own', async () => {
  const [ada, bo] = [await somebody('ada'), await somebody('bo')];
  const _characterId = 'c'.repeat(24);
  const row = { _id: _characterId, _userId: ada._id, name: 'Mo' };
  // Stores the character directly as ada's, which makes her the one to be told about reactions to
  // it.
  await server.call('/control/records', { body: { collection: 'characters', row } });
  const react = (token: string, type: string) =>
    server.call('userActivities', { method: 'POST', token, body: { type, _characterId } });
  // Three likes in a row must leave a single notice. The calls are awaited one by one, because the
  // expected order of the titles depends on it.
  for (const type of ['likes', 'likes', 'likes', 'collects']) await react(bo.token, type);
  // The owner reacts to her own character. No title about it may turn up in either list below.
  await react(ada.token, 'likes');
  const follow = { token: bo.token, body: { _targetUserId: ada._id } };
  await server.call('userFollowers', follow);
  // Newest first, so this is the reverse of the order in which bo acted: like, save, follow.
  const told = ['@bo follows you', '@bo saved Mo', '@bo likes Mo'];
  expect((await listOf(ada.token, 'social')).map(({ title }) => title)).toEqual(told);
  expect(await listOf(bo.token)).toEqual([]);

  await server.call(`users/${bo._id}/block`, { method: 'POST', token: ada.token });
  // Follows anew during the block, to see whether that stores a notice which would come to light
  // later.
  await server.call('userFollowers/unfollow', follow);
  await server.call('userFollowers', follow);
  expect(await listOf(ada.token)).toEqual([]);
  await server.call(`users/${bo._id}/unblock`, { method: 'PUT', token: ada.token });
  // The three earlier notices are back, so a block hides them without deleting them. A fourth
  // would mean that the follow made during the block had been recorded.
  expect(await listOf(ada.token)).toHaveLength(3);
});

test('similar events share one notification until it is read, and each user is counted once', async () => {
  const { _id, token } = await somebody('eve');
  // Each newcomer follows, leaves and follows again. If events were counted instead of people, the
  // numbers in the titles would come out too high.
  const follow = async (names: string[]) => {
    for (const name of names) {
      const by = { token: (await somebody(name)).token, body: { _targetUserId: _id } };
      await server.call('userFollowers', by);
      await server.call('userFollowers/unfollow', by);
      await server.call('userFollowers', by);
    }
    return (await listOf(token)).map(({ title }) => title);
  };
  // The title names the latest follower and counts the rest: two people, so gil and 1 other.
  expect(await follow(['fay', 'gil'])).toEqual(['@gil and 1 other follow you']);
  // The notice is still unread, so hal joins it: three people make 2 others, and the list keeps
  // one entry.
  expect(await follow(['hal'])).toEqual(['@hal and 2 others follow you']);
  await server.call('notifications/read/all', { method: 'PUT', token });
  // Reading closed the first notice. The next follower therefore starts a new one, and the old one
  // keeps its wording and its count.
  expect(await follow(['ida'])).toEqual(['@ida follows you', '@hal and 2 others follow you']);
  expect((await listOf(token))[1]).toMatchObject({ isRead: true, data: { link: '/account/followersList' } });
});

test('a notification shows the current text of a comment, and hides the names of deleted users', async () => {
  const { token } = await somebody('victor');
  // Taken from server.member and not from somebody, because the password is needed further down to
  // delete the account.
  const mia = await server.member('mia');
  const [story] = storylines;
  const say = async (by: string, path: string, content: string) =>
    (await server.call(path, { token: by, body: { content } })).body.data._id as string;
  // The comment at the root belongs to victor, so he is the one who is told about mia's reply.
  const { _id: root } = (
    await server.call('userComments', { token, body: { content: 'Root', _storylineId: story!._id } })
  ).body.data;
  const said = await say(mia.token, `userComments/${root}/reply`, 'My number is 0171');
  // Fetches the list anew at each call, so every expectation sees the wording as it is at that
  // moment.
  const newest = async () => {
    const [{ title, body }] = (await server.call('notifications', { token })).body.data.notifications;
    return `${title}: ${body}`;
  };
  expect(await newest()).toBe('@mia replied to you: My number is 0171');
  await server.call(`userComments/${said}/edit`, { method: 'PUT', token: mia.token, body: { content: 'Hello' } });
  expect(await newest()).toBe('@mia replied to you: Hello');
  await server.call(`userComments/${said}`, { method: 'DELETE', token: mia.token });
  // With the comment gone, the title of the story takes the place of its text, and the author is
  // still named.
  expect(await newest()).toBe(`@mia replied to you: ${story!.title}`);
  await server.call('auth/profile', { method: 'DELETE', token: mia.token, body: { currentPassword: mia.password } });
  expect(await newest()).toBe(`Somebody replied to you: ${story!.title}`);
});

test('notifications and error messages are in the language of the request', async () => {
  const [kim, lea] = [await somebody('kim'), await somebody('lea')];
  const german = { 'x-language-code': 'de' };
  const read = async (headers = {}) => {
    const { body } = await server.call('notifications', { token: kim.token, headers });
    return body.data.notifications.map(({ title }: { title: string }) => title);
  };
  // Has no translation key, only a finished English title with a gap for the name. It is stored
  // before the follow happens, so it comes second in the list.
  const old = { type: 'social', title: '{by} likes The Mill', by: lea._id };
  await server.call('/control/notices', { body: { username: 'kim', notice: old } });
  await server.call('userFollowers', { token: lea.token, body: { _targetUserId: kim._id } });
  expect(await read()).toEqual(['@lea follows you', '@lea likes The Mill']);
  // Only the follow has a key that can be translated. The old title stays English in a German
  // list, but its name is filled in all the same.
  expect(await read(german)).toEqual(['@lea folgt dir', '@lea likes The Mill']);

  const own = { token: kim.token, headers: german, body: { referralCode: 'nobody' } };
  expect((await server.call('users/referral', own)).body.message).toBe('Diesen Empfehlungscode gibt es nicht.');
});

test('notifications hide the title and the comments of a story that has become private', async () => {
  const [fan, author] = [await somebody('reader'), await somebody('writer')];
  // Unlisted at first, so that the reader can still comment on it and receive the reply.
  const story = { _id: 'd'.repeat(24), _userId: author._id, title: 'The Mill', visibility: 'unlisted' };
  await server.call('/control/records', { body: { collection: 'storylines', row: story } });
  const body = { content: 'Who is Mo?', _storylineId: story._id };
  const { _id } = (await server.call('userComments', { token: fan.token, body })).body.data;
  await server.call(`userComments/${_id}/reply`, { token: author.token, body: { content: 'My father' } });
  expect(await listOf(fan.token)).toMatchObject([{ title: '@writer replied to you', body: 'My father' }]);
  await server.call('storylines', { token: author.token, body: { _id: story._id, visibility: 'private' } });
  // Searches the whole list as JSON, so neither text may remain in any field. The notice itself
  // may stay.
  expect(JSON.stringify(await listOf(fan.token))).not.toMatch(/The Mill|My father/);
});

test('a notification no longer names a story that was deleted', async () => {
  const [fan, author] = [await somebody('fan'), await somebody('author')];
  // Must come before the story is accepted, so that the fan is already a follower when it is
  // published.
  await server.call('userFollowers', { token: fan.token, body: { _targetUserId: author._id } });
  const row = { _id: 'b'.repeat(24), _userId: author._id, title: 'The Mill', status: 'pending', visibility: 'public' };
  await server.call('/control/records', { body: { collection: 'storylines', row } });
  await server.call('/control/reviews', { body: { storylineId: row._id, isAccepted: true } });
  const newest = async () => {
    // The notice may appear after the review call has answered. This asks up to 50 times with
    // pauses of 20 ms, about one second in all, and then gives undefined, which fails the
    // expectation.
    for (let left = 50; left; left--) {
      const [notice] = await listOf(fan.token);
      if (notice) return notice.title;
      await new Promise(resolve => setTimeout(resolve, 20));
    }
    return undefined;
  };
  expect(await newest()).toBe('@author has published “The Mill”');
  await server.call(`storylines/${row._id}`, { method: 'DELETE', token: author.token });
  // The notice outlives the story, but general words replace the title.
  expect(await newest()).toBe('@author has published a story');
});

test('many new followers in a row share one notification, whose time stays the same', async () => {
  const { _id, token } = await somebody('famous');
  const notices = async () => (await server.call('notifications', { token })).body.data.notifications;
  const times = new Set<string>();
  for (let i = 0; i < 20; i++) {
    // This token belongs to the follower and hides the outer one. The notices function was made
    // outside the loop, so it still reads as the famous user.
    const token = await server.withGoogle(`follower${i}@example.com`);
    await server.call('userFollowers', { token, body: { _targetUserId: _id } });
    // Noted after every follow: if merging renewed the time even once, the set would hold a second
    // value.
    times.add((await notices())[0].createdAt);
  }
  expect(times.size).toBe(1);
  // 20 followers without the latest one are 19 others. The names aren't chosen here, so only the
  // end of the title is compared.
  expect((await notices())[0].title).toMatch(/ and 19 others follow you$/);
});

test('notifications are blocked only for the types that the user has switched off', async () => {
  const [cy, di] = [await somebody('cy'), await somebody('di')];
  const put = (body: object) => server.call('notifications/preferences', { method: 'PUT', token: cy.token, body });
  await put({ follow: false, like: false });
  // Sends one kind only. Follow must stay off, although this request doesn't mention it.
  await put({ like: true });
  const { preferences } = (await server.call('notifications/preferences', { token: cy.token })).body.data;
  expect(preferences.social).toEqual({ like: true, collect: true, follow: false });

  const follow = { token: di.token, body: { _targetUserId: cy._id } };
  await server.call('userFollowers', follow);
  expect(await listOf(cy.token)).toEqual([]);
  // Switching the kind on again doesn't bring back the follow that was missed, so di has to follow
  // once more, and exactly one notice results.
  await put({ follow: true });
  await server.call('userFollowers/unfollow', follow);
  await server.call('userFollowers', follow);
  expect(await listOf(cy.token)).toHaveLength(1);
});

test('a notification banner is in the language that the user used last', () => {
  const store = openStore(null);
  const services = { store, documents: createLiveDocumentStore(store) };
  // There is no request to take a language from here, so it has to come from the account, which
  // the user is tied to by uid.
  const { _id: uid } = store.accounts.add({ providers: [], lastSignInAt: '', language: 'de' });
  const user = store.users.add({ uid, username: 'ada' } as User);
  notify(services, user, { says: 'songFailed', body: 'This song could not be created. You were not charged.' });
  // The banner is a live document filed under the uid, not under the user's own id. The body was
  // given in English and is translated as well.
  expect(services.documents.get(`notifications/${uid}`)?.data.notificationData).toMatchObject({
    title: 'Dein Song konnte nicht erstellt werden',
    body: 'Dieser Song konnte nicht erstellt werden. Dir wurde nichts berechnet.',
  });
});

test('a user keeps at most 1000 notifications, and the most frequent category loses its oldest ones', () => {
  const store = openStore(null);
  const user = store.users.add({ uid: 'ada', username: 'ada' } as User);
  const notice = (title: string, category = 'tip') => ({ title, type: 'finance' as const, category });
  store.together(() => {
    store.notifications.add({ ...notice('a letter', 'comment'), _userId: user._id, isRead: false });
    // With the letter and the new notice this makes 1 + 1048 + 1 = 1050, which is 50 too many. The
    // tips 0 to 49 have to go, so 50 is the first tip left. The letter is older than all of them,
    // but stays because its category is small.
    for (let n = 0; n < 1048; n++) store.notifications.add({ ...notice(`${n}`), _userId: user._id, isRead: n < 900 });
  });
  notify({ store, documents: createLiveDocumentStore(store) }, user, notice('new'));
  const left = store.notifications.where({ _userId: user._id }).map(({ title }) => title);
  expect([left.length, left[0], left[1], left.at(-1)]).toEqual([1000, 'a letter', '50', 'new']);
});
