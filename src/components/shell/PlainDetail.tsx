import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DesktopHeaderBar } from './DesktopHeaderBar';
import { PlainPage } from './PlainPage';

/** A detail page that is still to come. Wide windows have the navigation above it. */
export function PlainDetail() {
  const { isWideLayout } = useLayoutContext();
  return <PlainPage>{isWideLayout && <DesktopHeaderBar />}</PlainPage>;
}
