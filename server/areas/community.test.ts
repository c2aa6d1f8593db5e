/*
 * Checks through the test server how one storyline looks to visitors and to a guest who likes,
 * collects, follows and blocks. The tests share this storyline and the server, so counters are
 * compared with a value read just before and not with fixed numbers.
 */
import type { Storyline } from '@/types/storyline';
import { openTestServer } from '../testing';
import { idOf } from '../world/ids';

const id = idOf('storyline', 'orrin-deep');
const server = openTestServer();

/**
 * Without a token this reads as a visitor, for whom the personal flags are false whoever has liked
 * it.
 */
const read = async (token?: string): Promise<Storyline> => (await server.call(`storylines/${id}`, { token })).body.data;

it('shows a storyline to visitors, with its cast as they are now', async () => {
  const { title, characters, characterSnapshots, liked, user } = await read();
  expect(title).toBe('The Lamplighters of Orrin Deep');
  expect(characters?.map(({ name }) => name)).toEqual(characterSnapshots?.map(({ name }) => name));
  expect({ liked, followed: user?.followed }).toEqual({ liked: false, followed: false });
  expect((await server.call(`storylines/${idOf('storyline', 'none')}`)).status).toBe(404);
});

it.each([
  ['likes', 'liked', 'likeCount'],
  ['collects', 'saved', 'collectCount'],
] as const)('takes and takes back %s, for whoever gave them', async (type, flag, counter) => {
  const token = await server.guest();
  const toggle = () =>
    server.call('userActivities', { body: { type, category: 'storyline', _storylineId: id }, token });
  const before = (await read(token)).engagement![counter]!;
  await toggle();
  const after = await read(token);
  expect([after[flag], after.engagement![counter]]).toEqual([true, before + 1]);
  // The mark belongs to the one who gave it: a visitor's view of the same storyline stays without
  // it.
  expect((await read())[flag]).toBe(false);
  await toggle();
  expect((await read(token)).engagement![counter]).toBe(before);
});

it('counts a follower once, and keeps away the work and the words of the blocked, and those who followed them', async () => {
  const token = await server.guest();
  const { _userId, user: creator } = await read(token);
  const body = { _targetUserId: _userId };
  await server.call('userFollowers', { body, token });
  // The second follow must change nothing, so the count below is one higher and not two.
  await server.call('userFollowers', { body, token });
  expect((await read(token)).user).toMatchObject({ followed: true, followerCount: creator!.followerCount! + 1 });
  await server.call('userFollowers/unfollow', { body, token });
  expect((await read(token)).user).toMatchObject({ followed: false, followerCount: creator!.followerCount });

  const authors = async () => {
    const { body } = await server.call('search?type=storyline&pageSize=100', { token });
    return body.data.data.map(({ creatorUsername }: Storyline) => creatorUsername);
  };
  expect(await authors()).toContain(creator!.username);
  // Followed again before the block, to show that blocking also ends the following and lowers the
  // count.
  await server.call('userFollowers', { body, token });
  await server.call(`users/${_userId}/block`, { method: 'POST', token });
  expect(await authors()).not.toContain(creator!.username);
  expect((await read(token)).user).toMatchObject({ blocked: true });
  // While the block lasts, following is refused, and the count stays where it began.
  expect((await server.call('userFollowers', { body, token })).status).toBe(400);
  expect((await read(token)).user).toMatchObject({ followed: false, followerCount: creator!.followerCount });
});
