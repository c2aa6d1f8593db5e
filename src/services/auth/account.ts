/*
 * Builds the sign-in methods the app uses by handing createSignInMethods the API client, the
 * Firebase identity, the device's session storage and the campaign logging.
 */
import { auth, signInWithToken } from '@/config/firebase';
import { logLoginWithUTM, logSignUpWithUTM } from '@/helpers/device/campaign/utm';
import { canRestoreDeviceSession } from '@/helpers/device/device';
import { openSignInProvider } from '@/helpers/identity/openProvider';
import { getDeviceId, saveSession } from '@/helpers/identity/secureStorage';
import { api } from '@/helpers/net/api';
import { createSignInMethods } from './signInMethods';

export const account = createSignInMethods({
  api,
  identity: {
    // Read on each call, because auth.currentUser changes as people sign in and out.
    currentUser: () => auth.currentUser,
    signInWithToken,
    openProvider: openSignInProvider,
  },
  device: { keepsSession: canRestoreDeviceSession, getId: getDeviceId, saveSession },
  report: { login: logLoginWithUTM, signUp: logSignUpWithUTM },
});
