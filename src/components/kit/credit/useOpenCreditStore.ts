import { router } from 'expo-router';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';

/** Opens the credit store. It needs an account, but a guest account is enough. */
export function useOpenCreditStore() {
  const signedIn = useAppSelector(state => state.auth.user !== null);
  return () => {
    if (signedIn) router.navigate('/store');
    else void openSignInDialog();
  };
}
