import { router } from 'expo-router';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';

/** Leads to the currency store, which needs an account; a guest's will do. */
export function useOpenStore() {
  const dispatch = useAppDispatch();
  const signedIn = useAppSelector(state => state.auth.user !== null);
  return () => {
    if (signedIn) router.navigate('/store');
    else dispatch(showAuthModal());
  };
}
