import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { authPersistence } from './authPersistence';
import envConfig from './env';
import { forgivingFetch } from './identityFetch';

const { emulatorUrl, ...project } = envConfig.firebase;

// The SDK takes no transport of its own.
globalThis.fetch = forgivingFetch(globalThis.fetch);

export const firebaseApp = initializeApp(project);

/**
 * The identity service. It has no resolver for pop-ups: a social sign-in in the browser passes
 * `browserPopupRedirectResolver` to the call that opens its window.
 */
export const auth = initializeAuth(firebaseApp, { persistence: authPersistence });

if (emulatorUrl) connectAuthEmulator(auth, emulatorUrl, { disableWarnings: true });

/** The signed-in user, once the sign-in that the device remembers has been read. */
export async function getSignedInUser() {
  await auth.authStateReady();
  return auth.currentUser;
}
