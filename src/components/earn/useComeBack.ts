import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useOnReturn } from '@/components/kit/useOnReturn';
import { numberOf } from '@/helpers/text/decimal';
import { useAppSelector } from '@/redux/store';

/**
 * Called whenever there may be something new to earn: somebody comes back to this screen from another one, or to the
 * application from a page elsewhere, or credit has arrived meanwhile.
 */
export function useComeBack(onBack: () => void) {
  useOnReturn(onBack);
  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    if (isFocused) onBack();
  });
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => state === 'active' && comeBack());
    return () => watch.remove();
  }, []);

  const balance = useAppSelector(({ auth: { user } }) => user && `${user._id} ${numberOf(user.freeBalance)}`);
  const known = useRef(balance);
  useEffect(() => {
    // The balance of another account is no news.
    const isNews = balance !== known.current && balance?.split(' ')[0] === known.current?.split(' ')[0];
    known.current = balance;
    if (isNews) comeBack();
  }, [balance]);
}
