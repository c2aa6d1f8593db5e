import { useEffect } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { goBack } from '@/services/goBack';

/** Leaves a page whose content wide windows show beside the form. Returns true while leaving. */
export function useLeavePageOnWideWindow() {
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  useEffect(() => {
    if (isWide) goBack('/redemption-centre');
  }, [isWide]);
  return isWide;
}
