import { router } from 'expo-router';
import { logOut } from '@/services/auth/logOut';

/** Signs out and goes to the home page, so that no open screen still shows the account's data. */
export async function signOutAndOpenHome() {
  await logOut().catch(error => console.error('Signing out failed:', error));
  router.dismissTo('/');
}
