/*
 * Checks which profile responses may reach the store when a request overlaps with a sign-out or a
 * change, and how a rejected change ends.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { reloadProfile, updateProfileOnServer } from './profile';

const ada = { _id: 'ada', bio: 'old' } as UserProfile;
const shown = () => store.getState().auth.user?.bio;

/**
 * get and put add to one list, so index 0 is the first request of either kind, and the tests
 * choose the order of arrival.
 */
function slowServer() {
  const answers: ((profile: UserProfile) => void)[] = [];
  const ask = () => new Promise<{ data: UserProfile }>(resolve => answers.push(data => resolve({ data })));
  return { server: { get: ask, put: ask } as never, answer: (i: number, bio: string) => answers[i]!({ ...ada, bio }) };
}

beforeEach(() => store.dispatch(setCurrentUser(ada)));

it('keeps the user signed out if their profile arrives after the sign-out', async () => {
  const { server, answer } = slowServer();
  const reading = reloadProfile(server);
  store.dispatch(setCurrentUser(null));
  answer(0, 'late');
  await reading;
  expect(store.getState().auth.user).toBeNull();
});

it('shows a profile change, even if an older response arrives later', async () => {
  const { server, answer } = slowServer();
  const reading = reloadProfile(server);
  const changing = updateProfileOnServer(server, { bio: 'new' });
  // The change is answered first; the older read then finds that the change counter has moved and
  // drops its profile.
  answer(1, 'new');
  await changing;
  answer(0, 'old');
  await reading;
  expect(shown()).toBe('new');
});

it.each([
  ['was saved anyway', 'ada.new', 'taken'],
  ['was not saved', 'ada', 'refused'],
])('checks after a rejected username change whether the new name %s', async (_what, username, how) => {
  const server = {
    put: () => Promise.reject({ status: 400, message: 'Once in 30 days.' }),
    get: async () => ({ data: { ...ada, username } }),
  } as never;
  const end = await updateProfileOnServer(server, { username: 'ada.new' }).then(
    () => 'taken',
    () => 'refused',
  );
  // The starting user has no username, so undefined shows that a refused change left the store
  // untouched.
  expect([end, store.getState().auth.user?.username]).toEqual([how, end === 'taken' ? 'ada.new' : undefined]);
});
