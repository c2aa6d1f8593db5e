import { router } from 'expo-router';
import { logOut } from '@/services/auth/logOut';

/** Signs out and goes home: nothing below may still show what belonged to the account. */
export async function leaveAccount() {
  await logOut().catch(error => console.error('Signing out failed:', error));
  router.dismissTo('/');
}
