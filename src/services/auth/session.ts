/*
 * Builds the application's one sign-in handler by passing the real API client, store, identity
 * service and device storage to createSignInHandler. The follow-up steps are supplied here too;
 * the one for push registration skips guests.
 */
import { auth, signInWithToken } from '@/config/firebase';
import { saveUTMToUser } from '@/helpers/device/campaign/utm';
import { crashReporter } from '@/helpers/device/crashes/crashes';
import { signedInOnDeviceFlag } from '@/helpers/identity/deviceHasAccount';
import { clearSession, getDeviceId, getSession } from '@/helpers/identity/secureStorage';
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import { push } from '../pushRegistration';
import { createSignInHandler } from '../signInHandler';
import { payoutAccountDraft } from '../wallet/payoutAccountDraft';

export const session = createSignInHandler({
  api,
  store,
  identity: {
    // A function, because the current user changes after this module has loaded.
    currentUser: () => auth.currentUser,
    signInWithToken,
  },
  device: { getSession, getDeviceId, clearSession },
  accountHere: signedInOnDeviceFlag,
  crashReporter,
  afterSignOut: payoutAccountDraft.forget,
  afterProfile: [saveUTMToUser, async profile => profile.isAnonymous || push.register(profile)],
});
