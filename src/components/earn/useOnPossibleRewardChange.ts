import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { parseAmount } from '@/helpers/text/decimal';
import { useAppSelector } from '@/redux/store';

/**
 * Calls `onBack` when rewards may have changed: after returning to this screen or to the application, or when the
 * balance has changed.
 */
export function useOnPossibleRewardChange(onBack: () => void) {
  useOnReturnToScreen(onBack);
  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    if (isFocused) onBack();
  });
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => state === 'active' && comeBack());
    return () => watch.remove();
  }, []);

  const balance = useAppSelector(({ auth: { user } }) => user && `${user._id} ${parseAmount(user.freeBalance)}`);
  const known = useRef(balance);
  useEffect(() => {
    // A different balance after switching accounts doesn't count.
    const isNews = balance !== known.current && balance?.split(' ')[0] === known.current?.split(' ')[0];
    known.current = balance;
    if (isNews) comeBack();
  }, [balance]);
}
