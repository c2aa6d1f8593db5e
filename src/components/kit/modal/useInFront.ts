import { NavigationContext } from 'expo-router/react-navigation';
import { useContext } from 'react';

/** Tells, when asked, whether the page that this stands on is the one in front: pages below it keep what is open on them. */
export function useInFront() {
  const navigation = useContext(NavigationContext);
  return () => navigation?.isFocused() ?? true;
}
