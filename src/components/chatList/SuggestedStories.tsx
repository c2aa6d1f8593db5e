/*
 * Shows the "lucky" shelf, and below it the "trending" one if the layout is wide and the window
 * tall enough.
 */
import { Shelf } from '@/components/feed/shelves/Shelf';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';

export function SuggestedStories() {
  const { isWideLayout, windowHeight } = useLayoutContext();
  const nsfw = useAppSelector(({ setting }) => setting.nsfw);
  const common = { nsfw, refreshTrigger: 0 };
  return (
    <>
      <Shelf name="lucky" {...common} />
      {isWideLayout && windowHeight >= MIN_HEIGHT_FOR_SECOND_ROW_PX && <Shelf name="trending" {...common} />}
    </>
  );
}

/**
 * The bound is inclusive: a wide window 1000 high gets both shelves, one of 999 gets one.
 */
const MIN_HEIGHT_FOR_SECOND_ROW_PX = 1000;
