import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { authPersistence } from './authPersistence';
import { setIdentityService } from './currentIdentityService';
import envConfig from './env';
import { firebaseApp } from './firebaseApp';
import { createFetchWithoutSignOutOnServerError } from './identityFetch';

export { signInAnonymously, signInWithCustomToken } from 'firebase/auth';

// The identity SDK has no option for its own `fetch` function, so the global one is replaced.
globalThis.fetch = createFetchWithoutSignOutOnServerError(globalThis.fetch);

/**
 * The default resolver for sign-in windows is left out, to keep the code small. Sign-in with a social account passes
 * `browserPopupRedirectResolver` itself.
 */
export const service = initializeAuth(firebaseApp, { persistence: authPersistence });

const { emulatorUrl } = envConfig.firebase;
if (emulatorUrl) connectAuthEmulator(service, emulatorUrl, { disableWarnings: true });
setIdentityService(service);
