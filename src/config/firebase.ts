import type { Auth, User } from 'firebase/auth';
import { openedIdentity, whenIdentityOpens } from './openedIdentity';
import { isSignInRemembered, watchSignIns } from './rememberedSignIn';

const openIdentity = () => import('./identityService');

/** Whoever is signed in, as far as the device knows it now. */
export const auth = {
  get currentUser() {
    return openedIdentity()?.currentUser ?? null;
  },
  async signOut() {
    if (openedIdentity() || isSignInRemembered()) await (await openIdentity()).service.signOut();
  },
};

/** The signed-in user, once the sign-in that the device remembers has been read. */
export async function getSignedInUser() {
  if (!openedIdentity() && !isSignInRemembered()) return null;
  const { service: opened } = await openIdentity();
  await opened.authStateReady();
  return opened.currentUser;
}

export async function signInWithToken(token: string) {
  const identity = await openIdentity();
  return identity.signInWithCustomToken(identity.service, token);
}

export async function signInWithoutName() {
  const identity = await openIdentity();
  return identity.signInAnonymously(identity.service);
}

/** Calls back with whoever is signed in, now and with every change of their token. The function returned ends it. */
export function followIdentity(onChange: (user: User | null) => void) {
  let isTold = false;
  let isOver = false;
  let stop = () => {};
  const listen = (opened: Auth) => {
    stop = opened.onIdTokenChanged(user => {
      // That nobody is there is no news to whoever has heard it without the service.
      if (user || !isTold) onChange(user);
      isTold = false;
    });
  };
  const cancel = whenIdentityOpens(listen);
  if (!openedIdentity()) {
    if (isSignInRemembered()) openWhenPossible();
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

/** On a bad line the code may need some tries: until then nobody knows who is there. */
const openWhenPossible = () =>
  void openIdentity().catch(error => {
    console.warn('The identity service did not come:', error);
    setTimeout(openWhenPossible, AGAIN_MS);
  });

watchSignIns(() => void openWhenPossible());
