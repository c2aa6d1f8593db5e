import { Shelf } from '@/components/feed/shelves/Shelf';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';

/** Suggests stories to users with few chats, as many as fit into the window. */
export function SuggestedStories() {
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

/** In windows taller than this (in pixels), a second row of stories is shown. */
const TALL = 1000;
