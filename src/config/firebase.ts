import type { Auth, User } from 'firebase/auth';
import { isSignInRemembered, watchSignIns } from './rememberedSignIn';

/** The identity service, once its code has come: a visitor does without. */
let service: Auth | undefined;
const waiting = new Set<(service: Auth) => void>();

/** For the module that opens the service, whoever has asked for it. */
export function identityCame(opened: Auth) {
  service = opened;
  for (const listen of waiting) listen(opened);
}

const openIdentity = () => import('./identityService');

/** Whoever is signed in, as far as the device knows it now. */
export const auth = {
  get currentUser() {
    return service?.currentUser ?? null;
  },
  async signOut() {
    if (service || isSignInRemembered()) await (await openIdentity()).service.signOut();
  },
};

/** The signed-in user, once the sign-in that the device remembers has been read. */
export async function getSignedInUser() {
  if (!service && !isSignInRemembered()) return null;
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
  if (service) listen(service);
  else {
    waiting.add(listen);
    if (isSignInRemembered()) openWhenPossible();
    else {
      isTold = true;
      queueMicrotask(() => isOver || onChange(null));
    }
  }
  return () => {
    isOver = true;
    waiting.delete(listen);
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
