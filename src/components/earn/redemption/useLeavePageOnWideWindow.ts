/*
 * Closes a page that wide windows don't need, and tells the page so that it can render nothing
 * meanwhile.
 */
import { useEffect } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { goBack } from '@/services/goBack';

/** Returns true while the page is closing. */
export function useLeavePageOnWideWindow() {
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  // Navigation is a side effect, so it waits until the render is done.
  useEffect(() => {
    if (isWide) goBack('/redemption-centre');
  }, [isWide]);
  return isWide;
}
