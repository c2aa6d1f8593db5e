import { useEffect } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { goBack } from '@/services/goBack';

/** For what a wide window shows beside the form: true while the page is on its way back there. */
export function useLeaveWhenWide() {
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  useEffect(() => {
    if (isWide) goBack('/redemption-centre');
  }, [isWide]);
  return isWide;
}
