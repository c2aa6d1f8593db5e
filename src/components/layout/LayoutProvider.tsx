/*
 * Works out the layout from the window's size and flags and shares it through a context. `watch`
 * reports a possible change, `observe` describes the layout as text, and `useLayoutMode` turns a
 * changed text back into an object. `useDeviceSize` and `useCardLayout` also follow the window's
 * size directly, so they render again when it changes, even if the layout doesn't.
 */
import { createContext, type ReactNode, useContext, useMemo, useSyncExternalStore } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import {
  createCardLayout,
  createLayoutInfo,
  createMobileLayoutInfo,
  getWindowSizeBucket,
  type LayoutInfo,
} from '@/helpers/look/layout';
import { getWindowLayoutFlags, getWindowSize, watchWindowLayoutFlags } from './windowLayoutFlags';

const LayoutContext = createContext<LayoutInfo>(createMobileLayoutInfo(0, 0));

/** The value changes only when the layout does, because most screens use it. */
export function LayoutProvider({ children }: { children: ReactNode }) {
  return <LayoutContext.Provider value={useLayoutMode()}>{children}</LayoutContext.Provider>;
}

export const useLayoutContext = () => useContext(LayoutContext);

/**
 * Gives its children the mobile layout at the window's real size, whatever the outer layout is.
 */
export function MobileLayoutOverride({ children }: { children: ReactNode }) {
  const { windowWidth, windowHeight } = useLayoutContext();
  const layout = useMemo(() => createMobileLayoutInfo(windowWidth, windowHeight), [windowWidth, windowHeight]);
  return <LayoutContext.Provider value={layout}>{children}</LayoutContext.Provider>;
}

export function useLayoutMode(): LayoutInfo {
  const observed = useSyncExternalStore(watch, observe);
  // Equal text keeps the same parsed object, which is what keeps the context value stable. The
  // layout may hold only values that survive JSON.
  return useMemo(() => JSON.parse(observed), [observed]);
}

export function useDeviceSize() {
  const { width, height } = useWindowDimensions();
  const size = getWindowSizeBucket(width);
  return {
    width,
    height,
    size,
    isSmall: size === 'sm',
    isMedium: size === 'md',
    isLarge: size === 'lg',
    isXLarge: size === 'xl',
  };
}

/** A padding of 0 means the default. */
export function useCardLayout(horizontalPadding?: number, availableWidth?: number) {
  const { width } = useWindowDimensions();
  // The desktop flag comes from the nearest provider, so an override can change the cards while
  // the width stays that of the window.
  return createCardLayout(width, useLayoutContext().isDesktopLayout, horizontalPadding, availableWidth);
}

// Stored as text, so that an unchanged layout causes no render.
function observe() {
  const { width, height } = getWindowSize();
  return JSON.stringify(createLayoutInfo(width, height, getWindowLayoutFlags(width, height)));
}

/**
 * Either source can change the layout, so both are watched and both are released together.
 */
function watch(changed: () => void) {
  const size = Dimensions.addEventListener('change', changed);
  const unwatchFlags = watchWindowLayoutFlags(changed);
  return () => {
    size.remove();
    unwatchFlags();
  };
}
