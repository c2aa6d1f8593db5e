/*
 * Checks that text kept for one place is separate for each signed-in user, while a guest's text
 * passes to a user who has none.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { createUnsentTextStorage } from './unsentText';

it('keeps unsent text for the user who typed it', async () => {
  const words = createUnsentTextStorage('gift');
  const be = (_id: string, isAnonymous = false) => store.dispatch(setCurrentUser({ _id, isAnonymous } as UserProfile));
  be('ann');
  words.keep('For Ann’s friend');
  be('ben');
  expect(await words.get()).toBeNull();
  be('ann');
  expect(await words.get()).toBe('For Ann’s friend');

  be('guest', true);
  expect(await words.get()).toBeNull();
  words.keep('Hello');
  be('cleo');
  expect(await words.get()).toBe('Hello');
  // Clears the guest's entry too, so the guest finds nothing afterwards.
  words.forget();
  be('guest', true);
  expect(await words.get()).toBeNull();
});
