/*
 * Tests likes, saves, follows and blocks through the server's routes, and at the end the follower
 * count directly on a store. Most tests let one user act and then read the result as somebody
 * else, because what is shown depends on who asks. The tests of blocks do the same things before
 * and after the block, which proves that the block made the difference. They share one server, so
 * counts on the sample story are compared with an earlier reading and not with fixed numbers.
 */
import type { Storyline } from '@/types/storyline';
import { createSampleId } from '../../world/ids';
import { openStore } from '../collections';
import { follow, unfollow } from '../feeds/likesAndFollows';
import { openTestServer } from '../testing';
import { createUserNameFields } from './names';
import type { User } from './types';

/**
 * A story of the sample world, which several tests read and change.
 */
const id = createSampleId('storyline', 'orrin-deep');
const server = openTestServer();

/**
 * Without a token, the story is read as a visitor sees it.
 */
const read = async (token?: string): Promise<Storyline> => (await server.call(`storylines/${id}`, { token })).body.data;

it('shows a story to visitors with the current versions of its characters', async () => {
  const { title, characters, characterSnapshots, liked, user } = await read();
  expect(title).toBe('The Lamplighters of Orrin Deep');
  // The cast must agree by name and order, but only the current characters have descriptions. The
  // next check therefore shows that the two lists come from different records.
  expect(characters?.map(({ name }) => name)).toEqual(characterSnapshots?.map(({ name }) => name));
  expect([characters, characterSnapshots].map(cast => cast?.some(one => one.description))).toEqual([true, false]);
  expect({ liked, followed: user?.followed }).toEqual({ liked: false, followed: false });
  expect((await server.call(`storylines/${createSampleId('storyline', 'none')}`)).status).toBe(404);
});

it.each([
  ['likes', 'liked', 'likeCount'],
  ['collects', 'saved', 'collectCount'],
] as const)('adds and removes %s, and marks the story only for the user who gave them', async (type, flag, counter) => {
  const token = await server.guest();
  // The same request adds and removes, so calling it twice must lead back to the start.
  const toggle = () =>
    server.call('userActivities', { body: { type, category: 'storyline', _storylineId: id }, token });
  // The story may have likes and saves already, so only the difference is tested.
  const before = (await read(token)).engagement![counter]!;
  await toggle();
  const after = await read(token);
  expect([after[flag], after.engagement![counter]]).toEqual([true, before + 1]);
  // The flag belongs to the reader: a visitor doesn't see the mark, although the count has gone
  // up.
  expect((await read())[flag]).toBe(false);
  await toggle();
  expect((await read(token)).engagement![counter]).toBe(before);
});

it('counts a follower once, and blocking an author hides their stories and removes the follow', async () => {
  const token = await server.guest();
  const { _userId, user: creator } = await read(token);
  const body = { _targetUserId: _userId };
  await server.call('userFollowers', { body, token });
  // The repeated follow is intended: the count may rise by one only.
  await server.call('userFollowers', { body, token });
  expect((await read(token)).user).toMatchObject({ followed: true, followerCount: creator!.followerCount! + 1 });
  await server.call('userFollowers/unfollow', { body, token });
  expect((await read(token)).user).toMatchObject({ followed: false, followerCount: creator!.followerCount });

  // Lists the authors of the stories that this guest finds in the search, to see whether the
  // blocked one is among them.
  const authors = async () => {
    const { body } = await server.call('search?type=storyline&pageSize=100', { token });
    return body.data.data.map(({ creatorUsername }: Storyline) => creatorUsername);
  };
  expect(await authors()).toContain(creator!.username);
  // The guest follows again, so that the block has a follow to remove.
  await server.call('userFollowers', { body, token });
  await server.call(`users/${_userId}/block`, { method: 'POST', token });
  expect(await authors()).not.toContain(creator!.username);
  expect((await read(token)).user).toMatchObject({ blocked: true });
  // Here the one who blocked tries to follow, and the answer is 400. The blocked user gets 403 for
  // likes and votes in the tests below.
  expect((await server.call('userFollowers', { body, token })).status).toBe(400);
  expect((await read(token)).user).toMatchObject({ followed: false, followerCount: creator!.followerCount });
});

describe('when one user has blocked the other', () => {
  // Binds the calls to one user. A call with a body, even an empty object, is sent as POST, which
  // the block route needs.
  const asker =
    ({ token }: { token: string }) =>
    async (path: string, body?: object) => {
      const answer = await server.call(path, { token, body });
      return { ...answer, data: answer.body?.data };
    };
  // Writes a row straight into a collection, without the routes that users would go through. Tests
  // can so choose its owner and visibility.
  const put = async (collection: string, row: object) =>
    (await server.call('/control/records', { body: { collection, row } })).body;
  // Fields that let other users see a story or character. Rows spread them and add an owner and a
  // name or title.
  const open = { visibility: 'public', status: 'approved', firstMessages: ['Hi.'] };

  it('rejects new likes and votes by the blocked user, who can still remove earlier ones', async () => {
    const [ada, bo] = [await server.member('ada'), await server.member('bo')];
    const [hers, his] = [asker(ada), asker(bo)];
    const { _id: _userId } = (await hers('auth/profile')).data;
    const story = await put('storylines', { ...open, _userId, title: 'Hers' });
    // This story gets no like before the block, so a like for it afterwards is a new one. The
    // second comment serves the same purpose for votes.
    const other = await put('storylines', { ...open, _userId, title: 'Her other' });
    const [first, second] = [
      (await hers('userComments', { _storylineId: id, content: 'One' })).data,
      (await hers('userComments', { _storylineId: id, content: 'Two' })).data,
    ];
    const like = (_storylineId: string) => his('userActivities', { type: 'likes', _storylineId });
    const vote = (_id: string, vote: string) => his('userComments/vote', { _id, vote });
    // The like and the vote must come before the block, or there would be nothing to take back
    // later.
    await like(story._id);
    await vote(first._id, 'up-vote');
    await hers(`users/${(await his('auth/profile')).data._id}/block`, {});

    expect([(await like(other._id)).status, (await vote(second._id, 'down-vote')).status]).toEqual([403, 403]);
    // Turning an earlier up-vote into a down-vote counts as a new vote and is refused too.
    expect((await vote(first._id, 'down-vote')).status).toBe(403);
    // Repeating the same vote takes it back, which leaves both counts at 0.
    expect((await vote(first._id, 'up-vote')).data).toMatchObject({ upVoteCount: 0, downVoteCount: 0 });
    // The second like removes the first, so it is answered with 200 despite the block, and the
    // owner sees 0 likes.
    expect((await like(story._id)).status).toBe(200);
    expect((await hers(`storylines/${story._id}`)).data.engagement).toMatchObject({ likeCount: 0 });
  });

  it('hides the blocked user’s comments on the other user’s stories from all other readers', async () => {
    const [olga, yves, reader] = await Promise.all(
      ['olga', 'yves', 'eve'].map(async name => asker(await server.member(name))),
    );
    const story = await put('storylines', {
      ...open,
      _userId: (await olga!('auth/profile')).data._id,
      title: 'Theirs',
    });
    const { data: said } = await yves!('userComments', { _storylineId: story._id, content: 'A thief!' });
    // Counts the comments as one of the three sees them; without an argument, as the uninvolved
    // reader.
    const count = async (who = reader!) => (await who(`userComments/table?_storylineId=${story._id}`)).data.totalCount;
    expect(await count()).toBe(1);
    await olga!(`users/${(await yves!('auth/profile')).data._id}/block`, {});
    // In the order reader, story owner, blocked user: only the writer still sees the comment, and
    // nothing tells him that it is hidden.
    expect([await count(), await count(olga), await count(yves)]).toEqual([0, 0, 1]);
    // A direct request for the thread must not get round the filter of the list.
    expect((await reader!(`userComments/${said._id}/thread`)).status).toBe(404);
  });

  it('keeps the blocked user from using the other user’s characters and playlists in stories', async () => {
    const [gilda, rolf] = [asker(await server.member('gilda')), asker(await server.member('rolf'))];
    const { _id: _userId } = (await gilda('auth/profile')).data;
    const { _id: by } = (await rolf('auth/profile')).data;
    const hers = await put('characters', { ...open, _userId, name: 'Hers' });
    const songs = await put('playlists', { _userId, title: 'Her songs', visibility: 'public', _trackIds: [] });
    // Both requests are functions, because they are sent once before the block, when they succeed,
    // and once after it.
    const cast = () => rolf('storylines', { title: 'A thief', characterSnapshots: [{ _id: hers._id }] });
    const score = () => rolf('storylines', { title: 'A liar', _musicPlaylistIds: [songs._id] });
    expect([(await cast()).status, (await score()).status]).toEqual([200, 200]);
    // Only these two stories have this tag.
    const tags = [{ _id: 'x', name: 'Only theirs' }];
    const tale = await put('storylines', { ...open, _userId, title: 'Her tale', tags });
    const taken = { characterSnapshots: [{ _id: hers._id }], _musicPlaylistIds: [songs._id], tags };
    // A story of the blocked user that already uses her character, playlist and tag. It is saved
    // directly, so it exists whatever the routes would allow.
    await put('storylines', { ...open, ...taken, _userId: by, title: 'She steals' });
    // Counts that story in three places beside her works: the playlist's page, the search by
    // character and the stories related to hers.
    const beside = async () => [
      (await server.call(`music/playlists/${songs._id}`)).body.data.attachedStorylines.length,
      (await server.call(`search?type=storyline&_characterIds=${hers._id}`)).body.data.data.length,
      (await server.call(`search/related/storyline?_id=${tale._id}`)).body.data.data.filter(
        ({ title }: Storyline) => title === 'She steals',
      ).length,
    ];
    expect(await beside()).toEqual([1, 1, 1]);
    await gilda(`users/${by}/block`, {});
    expect([(await cast()).status, (await score()).status]).toEqual([403, 403]);
    // The block also works backwards: the existing story is no longer shown beside her works.
    expect(await beside()).toEqual([0, 0, 0]);
  });

  it('hides the chosen name of a guest from other users', async () => {
    const vera = asker(await server.member('vera'));
    const { _id: _targetUserId, referral } = (await vera('auth/profile')).data;
    const token = await server.guest();
    const username = 'I know you';
    expect((await server.call('auth/profile', { method: 'PUT', token, body: { username } })).status).toBe(200);
    const guest = asker({ token });
    // Following and using her referral code put the guest into the lists that Vera reads below.
    await guest('userFollowers', { _targetUserId });
    await guest('users/referral', { referralCode: referral.referralCode });
    const { _id } = (await guest('auth/profile')).data;
    const roads = ['notifications', `userFollowers/${_targetUserId}`, 'users/referral/list', `users/${_id}`];
    // The whole answers are searched as text, so the name is found in whichever field it might
    // appear.
    const read = JSON.stringify(await Promise.all(roads.map(async path => (await vera(path)).data)));
    expect(read).not.toContain(username);
    // Proves that the guest is in the answers at all. Without this, empty lists would pass the
    // check above.
    expect(read).toContain('A guest follows you');
    expect((await guest(`users/${_id}`)).data.username).toBe(username);
  });

  it('hides the blocked user’s name, and sends no notifications about them', async () => {
    // An unusual name, because a common one could turn up by chance in the texts searched below.
    const [dora, cy] = [await server.member('dora'), await server.member('zzcy')];
    const [hers, his] = [asker(dora), asker(cy)];
    const { _id: _userId } = (await his('auth/profile')).data;
    const story = await put('storylines', { ...open, _userId, title: 'His', creatorUsername: cy.username });
    const comment = (await hers('userComments', { _storylineId: story._id, content: 'Mine' })).data;
    const codeOf = async (who: typeof hers) => (await who('users/referral/status')).data.referralCode;
    // Dora uses Cy's code, so her referral status names him before the block.
    await hers('users/referral', { referralCode: await codeOf(his) });
    const roads = ['users/referral/status', 'userComments/own', `userComments/${comment._id}/thread`, 'notifications'];
    // Returns the paths whose answers to Dora contain Cy's name, so a failure shows which one
    // gives it away.
    const naming = async () => {
      const texts = await Promise.all(roads.map(async path => JSON.stringify((await hers(path)).data)));
      return roads.filter((_, i) => texts[i]!.includes(cy.username));
    };
    // Before the block, all but the notifications name him. The empty list after it is therefore
    // due to the block.
    expect(await naming()).toEqual(roads.slice(0, 3));
    await hers(`users/${_userId}/block`, {});
    // Cy may still use her code after the block, but this must not bring her a notice with his
    // name.
    expect((await his('users/referral', { referralCode: await codeOf(hers) })).status).toBe(200);
    expect(await naming()).toEqual([]);
    // Hiding the name doesn't change the facts: she still has a referrer, and Cy counts as
    // referred by her.
    expect((await hers('users/referral/status')).data).toMatchObject({ hasReferee: true, totalReferred: 1 });
  });
});

it.each([
  ['characters', '_characterId', 'private', 404],
  ['characters', '_characterId', 'unlisted', 200],
  ['playlists', '_musicPlaylistId', 'private', 404],
  ['playlists', '_musicPlaylistId', 'public', 200],
  ['storylines', '_storylineId', 'private', 404],
] as const)(
  'answers a like for another user’s %s (%s) that are %s with status %i',
  async (collection, key, visibility, is) => {
    // The names are built from the values of the case, so no two cases share a user on the common
    // server.
    const [owner, reader] = [await server.member(`${visibility}${collection}`), await server.member(`by${key}${is}`)];
    const { _id: _userId } = (await server.call('auth/profile', { token: owner.token })).body.data;
    // One row serves all three collections, so it has both a name and a title.
    const row = { _userId, name: 'Secret', title: 'Secret', visibility, _trackIds: [] };
    const { body: work } = await server.call('/control/records', { body: { collection, row } });
    const body = { type: 'likes', [key]: work._id };
    expect((await server.call('userActivities', { token: reader.token, body })).status).toBe(is);
    const { notifications } = (await server.call('notifications', { token: owner.token })).body.data;
    // A refused like must not reach the owner as a notification either, since it would show that
    // somebody found the private work.
    expect(notifications).toHaveLength(is === 200 ? 1 : 0);
  },
);

it('lists followers with an account before guests', async () => {
  const [ada, friend] = [await server.member('Followed'), await server.member('Friend')];
  const { _id: _targetUserId } = (await server.call('auth/profile', { token: ada.token })).body.data;
  // The friend follows first and would come last if the list were sorted by time alone.
  const followers = [friend.token, await server.guest(), await server.guest()];
  // One after the other, so that the order of the follows is certain.
  for (const token of followers) await server.call('userFollowers', { token, body: { _targetUserId } });
  const { body } = await server.call(`userFollowers/${_targetUserId}`, { token: ada.token });
  const names = body.data.followers.map(({ follower }: { follower: { username: string } }) => follower.username);
  expect(names).toEqual(['Friend', 'Guest', 'Guest']);
});

it('updates the follower count when users follow and unfollow', () => {
  // A store of its own, without a server: follow and unfollow are called without the checks of the
  // routes.
  const store = openStore(null);
  const add = (n: string, isAnonymous: boolean) =>
    store.users.add({ uid: n, ...createUserNameFields(n), isAnonymous } as User)._id;
  const ada = add('ada', false);
  // One member and 30 guests, 31 followers in all. Guests count like members, and the count must
  // return to exactly 0.
  const people = [add('bo', false), ...Array.from({ length: 30 }, (_, n) => add(`Guest${n}`, true))];
  const count = () => store.users.need(ada).followerCount;
  for (const one of people) follow(store, one, ada);
  expect(count()).toBe(31);
  for (const one of people) unfollow(store, one, ada);
  expect(count()).toBe(0);
});
