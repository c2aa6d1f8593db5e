import { useEffect } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { goBack } from '@/services/goBack';

/**
 * Closes a page when the window becomes wide, because wide windows show its content beside the form. Returns true while
 * the page is closing.
 */
export function useLeavePageOnWideWindow() {
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  useEffect(() => {
    if (isWide) goBack('/redemption-centre');
  }, [isWide]);
  return isWide;
}
