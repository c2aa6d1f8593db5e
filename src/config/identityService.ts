import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { authPersistence } from './authPersistence';
import envConfig from './env';
import { firebaseApp } from './firebaseApp';
import { forgivingFetch } from './identityFetch';
import { setOpenedIdentity } from './openedIdentity';

export { signInAnonymously, signInWithCustomToken } from 'firebase/auth';

// The SDK takes no transport of its own.
globalThis.fetch = forgivingFetch(globalThis.fetch);

/**
 * The identity service. It has no resolver for pop-ups: a social sign-in in the browser passes
 * `browserPopupRedirectResolver` to the call that opens its window.
 */
export const service = initializeAuth(firebaseApp, { persistence: authPersistence });

const { emulatorUrl } = envConfig.firebase;
if (emulatorUrl) connectAuthEmulator(service, emulatorUrl, { disableWarnings: true });
setOpenedIdentity(service);
