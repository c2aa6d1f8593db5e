import { auth } from '@/config/firebase';
import { canRestoreDeviceSession } from '@/helpers/device/device';
import { signedInOnDeviceFlag } from '@/helpers/identity/deviceHasAccount';
import { clearSession } from '@/helpers/identity/secureStorage';
import { store } from '@/redux/store';
import { push } from '../pushRegistration';

export async function logOut() {
  if (auth.currentUser) await push.unregister(store.getState().auth.user);
  // Without this, the application would later report that the session was ended remotely.
  await signedInOnDeviceFlag.forget();
  if (canRestoreDeviceSession) await clearSession();
  if (auth.currentUser) await auth.signOut();
}
