/*
 * Signs a guest in, then waits until the Redux store holds the outcome. The promise resolves to
 * true when a user appears and to false after 20 seconds, and rejects with an auth error that
 * appears without a user. If `signIn` itself fails, its error is passed on and no waiting begins.
 */
import { clearAuthError } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { watchReduxStore } from '../watchReduxStore';

interface Options {
  signIn: () => Promise<unknown>;
  report: () => Promise<unknown>;
}

const TIMEOUT_MS = 20_000;

export const createGuestSignIn =
  ({ signIn, report }: Options) =>
  async (): Promise<boolean> => {
    // An error left from an earlier attempt would otherwise reject the wait below.
    store.dispatch(clearAuthError());
    await signIn();
    // Not awaited, and its failure is ignored, so logging can't delay or break the sign-in.
    report().catch(() => {});
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => end(() => resolve(false)), TIMEOUT_MS);
      let isOver = false;
      let unwatch = () => {};
      const end = (settle: () => void) => {
        isOver = true;
        clearTimeout(timer);
        unwatch();
        settle();
      };
      unwatch = watchReduxStore(
        ({ auth }) => [auth.user, auth.authError],
        (user, error) => {
          if (isOver || (!user && !error)) return;
          end(() => (user ? resolve(true) : reject(error)));
        },
      );
      // If the callback ran while watchReduxStore was still being called, `end` could only call
      // the empty placeholder, so the watch is stopped here.
      if (isOver) unwatch();
    });
  };
