/*
 * Works out the part of the window in which a floating element may sit. On a tab route the area
 * starts to the right of the sidebar; on other routes it spans the whole window.
 */
import { useSegments } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bottomButtonsHeight } from '@/components/layout/bottomButtonsHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import type { FloatingElementArea } from './floatingPosition';

const TAB_BAR_HEIGHT_PX = 90;

export function useFloatingElementArea(): FloatingElementArea {
  const { windowWidth, windowHeight: height, isDesktopLayout } = useLayoutContext();
  const { top, bottom } = useSafeAreaInsets();
  const bodyWidth = useWidthWithoutSidebar();
  const isTab = useSegments()[0] === '(tabs)';
  const taken = useSyncExternalStore(bottomButtonsHeight.subscribe, bottomButtonsHeight.get);
  const width = isTab ? bodyWidth : windowWidth;
  const tabs = isTab && !isDesktopLayout ? TAB_BAR_HEIGHT_PX + bottom : 0;
  // The larger height counts, not the sum: with a bottom inset of 34 the tabs take 124, so a
  // reported height of 60 leaves `foot` at 124.
  return { width, height, left: windowWidth - width, top, bottom, foot: Math.max(taken, tabs) };
}
