import { auth } from '@/config/firebase';
import { keepsDeviceSession } from '@/helpers/device/device';
import { clearSession } from '@/helpers/identity/secureStorage';

/** Signs out on this device, for good: its session goes too. Fails when the identity service does not let go. */
export async function logOut() {
  if (keepsDeviceSession) await clearSession();
  if (auth.currentUser) await auth.signOut();
}
