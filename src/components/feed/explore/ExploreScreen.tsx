/*
 * Runs the explore page: a search provider around a card grid with a header and a dialog for the
 * target audience. Two effects decide when to search. One follows the route parameters and makes
 * the first request; the other starts over after a refresh press, a change of the nsfw setting or
 * the language, or a change of user. Both read the newest values through effect events, so a
 * different column count alone doesn't trigger a request.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import { MainHeader } from '@/components/shell/MainHeader';
import { useAppSelector } from '@/redux/store';
import type { CardGridHandle } from '../CardGrid.types';
import { SearchGrid } from '../search/SearchGrid';
import { SearchProvider, useSearch } from '../search/SearchProvider';
import { ExploreHeader } from './ExploreHeader';
import { TargetAudienceDialog } from './TargetAudienceDialog';

const FIRST_QUERY = { type: 'storyline', sortType: 'discovery', sortOrder: 'desc', period: 'today' };
const LARGEST_PAGE = 50;

export const ExploreScreen = () => (
  <ScrollProvider>
    <SearchProvider initialSearchQuery={FIRST_QUERY} respectsHidden>
      <Explore />
    </SearchProvider>
  </ScrollProvider>
);

function Explore() {
  const params = useRouteParams();
  const { language } = useTranslation().i18n;
  const insets = useSafeAreaInsets();
  const { isDesktopLayout } = useLayoutContext();
  const end = usePageBottomPadding();
  const { numColumns } = useCardGrid(useWidthWithoutSidebar());
  const nsfw = useAppSelector(state => state.setting.nsfw);
  // Undefined until the session is restored; requests already use the stored session.
  const reader = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  const search = useSearch();
  const list = useRef<CardGridHandle>(null);

  // Three rows of cards, capped at 50: 5 columns ask for 15, while 17 would need 51 and get 50.
  // Featured pages ask for 50 whatever the width.
  const pageSize = params.featured ? LARGEST_PAGE : Math.min(LARGEST_PAGE, numColumns * 3);
  const restart = (isReset = false) => search.reloadSearch({ nsfw, pageSize }, 'public', true, isReset);

  // The first run loads. Later runs reload unless hasWritten holds, and they reset only if some
  // route parameter has a value.
  const hasAsked = useRef(false);
  const followRoute = useEffectEvent(() => {
    if (!hasAsked.current) void search.loadSearch({ nsfw, pageSize }, 'public');
    else if (!search.hasWritten(search.searchParams)) {
      list.current?.scrollToTop();
      void restart(Object.values(params).some(Boolean));
    }
    hasAsked.current = true;
  });
  // Compared as text, so a new object with equal values doesn't run the effect again.
  const route = JSON.stringify(params);
  useEffect(() => {
    if (route) followRoute();
  }, [route]);

  const presses = useRefresh().refreshState.explore ?? 0;
  const choices = JSON.stringify([presses, nsfw, language]);
  // Starts with the values of the first render, so the effect's first run finds no difference and
  // leaves the first request to followRoute.
  const known = useRef({ choices, reader });
  const beginAgain = useEffectEvent(() => {
    const before = known.current;
    known.current = { choices, reader };
    // Going from undefined to 'a' is the session being restored and reloads nothing; going from
    // null to 'a' is a sign-in and does.
    const isAnotherReader = before.reader !== undefined && before.reader !== reader;
    if (before.choices === choices && !isAnotherReader) return;
    list.current?.scrollToTop();
    void restart();
  });
  useEffect(() => {
    if (choices || reader) beginAgain();
  }, [choices, reader]);

  return (
    <BodyContainer avoidKeyboard={false}>
      <MainHeader />
      <SearchGrid
        ref={list}
        source={search.fullSearchQuery.sortType === 'discovery' ? 'discovery' : 'explore'}
        header={side => <ExploreHeader side={side} />}
        top={isDesktopLayout ? 15 : 50 + insets.top}
        bottom={end}
        refresh={restart}
      />
      {!params._characterIds && <TargetAudienceDialog onChosen={() => void restart()} />}
    </BodyContainer>
  );
}
