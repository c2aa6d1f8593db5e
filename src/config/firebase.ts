import type { Auth, User } from 'firebase/auth';
import { getIdentityService, onIdentityServiceReady } from './currentIdentityService';
import { isSignInRemembered, watchSignIns } from './rememberedSignIn';

const openIdentity = () => import('./identityService');

/** `currentUser` is null until the identity SDK has loaded. */
export const auth = {
  get currentUser() {
    return getIdentityService()?.currentUser ?? null;
  },
  async signOut() {
    if (getIdentityService() || isSignInRemembered()) await (await openIdentity()).service.signOut();
  },
};

/** Waits until the stored session has been read. Resolves to null if no user is signed in. */
export async function getSignedInUser() {
  if (!getIdentityService() && !isSignInRemembered()) return null;
  const { service: opened } = await openIdentity();
  await opened.authStateReady();
  return opened.currentUser;
}

export async function signInWithToken(token: string) {
  const identity = await openIdentity();
  return identity.signInWithCustomToken(identity.service, token);
}

export async function signInAnonymously() {
  const identity = await openIdentity();
  return identity.signInAnonymously(identity.service);
}

/** Calls back with the signed-in user now and after each token change; returns the function to unsubscribe. */
export function watchSignedInUser(onChange: (user: User | null) => void) {
  let isTold = false;
  let isOver = false;
  let stop = () => {};
  const listen = (opened: Auth) => {
    stop = opened.onIdTokenChanged(user => {
      // Skips a repeated null, so that `onChange` is called only once while no user is signed in.
      if (user || !isTold) onChange(user);
      isTold = false;
    });
  };
  const cancel = onIdentityServiceReady(listen);
  if (!getIdentityService()) {
    if (isSignInRemembered()) loadIdentitySdkWithRetries();
    else {
      isTold = true;
      queueMicrotask(() => isOver || onChange(null));
    }
  }
  return () => {
    isOver = true;
    cancel();
    stop();
  };
}

const AGAIN_MS = 3000;

const loadIdentitySdkWithRetries = () =>
  void openIdentity().catch(error => {
    console.warn('The identity service did not come:', error);
    setTimeout(loadIdentitySdkWithRetries, AGAIN_MS);
  });

watchSignIns(() => void loadIdentitySdkWithRetries());
