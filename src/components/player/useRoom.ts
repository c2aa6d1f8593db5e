import { useSegments } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { foot } from '@/components/layout/foot';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import type { Room } from './place';

/** What phones have in their tabs, and wide windows at the end of their sidebar. */
const TABS_FOOT = { phone: 90, wide: 44 };

/** Where the open screen lets something float. */
export function useRoom(): Room {
  const { windowWidth: width, windowHeight: height, isDesktopLayout } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const isTab = useSegments()[0] === '(tabs)';
  const taken = useSyncExternalStore(foot.subscribe, foot.get);
  const tabs = isTab ? (isDesktopLayout ? TABS_FOOT.wide : TABS_FOOT.phone + bottom) : 0;
  return { width, height, top, bottom, foot: Math.max(taken, tabs) };
}
