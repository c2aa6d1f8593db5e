import { auth } from '@/config/firebase';
import { keepsDeviceSession } from '@/helpers/device/device';
import { accountHere } from '@/helpers/identity/accountHere';
import { clearSession } from '@/helpers/identity/secureStorage';
import { store } from '@/redux/store';
import { push } from '../push';

/** Signs out on this device and deletes its session. Rejects when the identity service fails. */
export async function logOut() {
  if (auth.currentUser) await push.unregister(store.getState().auth.user);
  // Otherwise the application would report that the session was ended remotely.
  await accountHere.forget();
  if (keepsDeviceSession) await clearSession();
  if (auth.currentUser) await auth.signOut();
}
