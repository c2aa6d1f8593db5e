import { useSegments } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bottomButtonsHeight } from '@/components/layout/bottomButtonsHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import type { FloatingElementArea } from './floatingPosition';

/** Height in pixels of the tab bar on phones. */
const TABS_FOOT = 90;

/** The area of the current screen in which elements can float. */
export function useFloatingElementArea(): FloatingElementArea {
  const { windowWidth, windowHeight: height, isDesktopLayout } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const bodyWidth = useWidthWithoutSidebar();
  const isTab = useSegments()[0] === '(tabs)';
  const taken = useSyncExternalStore(bottomButtonsHeight.subscribe, bottomButtonsHeight.get);
  const width = isTab ? bodyWidth : windowWidth;
  const tabs = isTab && !isDesktopLayout ? TABS_FOOT + bottom : 0;
  return { width, height, left: windowWidth - width, top, bottom, foot: Math.max(taken, tabs) };
}
