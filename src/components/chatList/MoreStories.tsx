import { Shelf } from '@/components/feed/shelves/Shelf';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';

/** Stories to begin, for whoever has few under way: as many as a window of this height has room for. */
export function MoreStories() {
  const { isWideLayout, windowHeight } = useLayoutContext();
  const nsfw = useAppSelector(({ setting }) => setting.nsfw);
  const common = { nsfw, refreshTrigger: 0 };
  return (
    <>
      <Shelf name="lucky" {...common} />
      {isWideLayout && windowHeight >= TALL && <Shelf name="trending" {...common} />}
    </>
  );
}

/** From here on one shelf would leave half of the page empty. */
const TALL = 1000;
