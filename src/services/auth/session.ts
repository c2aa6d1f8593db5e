import { auth, signInWithToken } from '@/config/firebase';
import { saveUTMToUser } from '@/helpers/device/campaign/utm';
import { crashReporter } from '@/helpers/device/crashes/crashes';
import { accountHere } from '@/helpers/identity/accountHere';
import { clearSession, getDeviceId, getSession } from '@/helpers/identity/secureStorage';
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import { push } from '../push';
import { createSignInFollower } from '../signIn';
import { typedAccount } from '../wallet/typedAccount';

export const session = createSignInFollower({
  api,
  store,
  identity: {
    currentUser: () => auth.currentUser,
    signInWithToken,
  },
  device: { getSession, getDeviceId, clearSession },
  accountHere,
  crashReporter,
  afterSignOut: typedAccount.forget,
  afterProfile: [saveUTMToUser, async profile => profile.isAnonymous || push.register(profile)],
});
