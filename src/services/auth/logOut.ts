import { auth } from '@/config/firebase';
import { keepsDeviceSession } from '@/helpers/device/device';
import { accountHere } from '@/helpers/identity/accountHere';
import { clearSession } from '@/helpers/identity/secureStorage';
import { store } from '@/redux/store';
import { push } from '../push';

/** Signs out on this device, for good: its session goes too. Fails when the identity service does not let go. */
export async function logOut() {
  if (auth.currentUser) await push.unregister(store.getState().auth.user);
  // Nobody else has ended this sign-in.
  await accountHere.forget();
  if (keepsDeviceSession) await clearSession();
  if (auth.currentUser) await auth.signOut();
}
