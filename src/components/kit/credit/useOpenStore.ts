import { router } from 'expo-router';
import { useAppSelector } from '@/redux/store';
import { askToSignIn } from '@/services/auth/fullAccount';

/** Leads to the currency store, which needs an account; a guest's will do. */
export function useOpenStore() {
  const signedIn = useAppSelector(state => state.auth.user !== null);
  return () => {
    if (signedIn) router.navigate('/store');
    else void askToSignIn();
  };
}
