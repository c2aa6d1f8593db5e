import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';

/**
 * Whoever is signed in, as soon as that is known: right after the start their profile is still on its way, and they are
 * no visitor.
 */
export async function knownUser(): Promise<UserProfile | null> {
  const read = () => store.getState().auth;
  if (!read().signInSettled) {
    await new Promise<void>(resolve => {
      const unsubscribe = store.subscribe(() => {
        if (!read().signInSettled) return;
        unsubscribe();
        resolve();
      });
    });
  }
  return read().user;
}
