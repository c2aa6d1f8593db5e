/*
 * Shows the search controls above the explore grid and turns a chosen tab into either a new search
 * or a move to the music page. Before the search is reloaded, the sort memory saves the current
 * sorting and supplies the one last used for the new type.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SITE } from '@/config/platform';
import type { Glyph } from '@/types/glyph';
import { listContentTypeTabs } from '../search/contentTypeTabs';
import type { CategoryTabItem } from '../search/ExploreCategoryTabs';
import { SearchControls } from '../search/SearchControls';
import { useSearch } from '../search/SearchProvider';
import { createSortMemoryPerContentType } from './sortMemory';

const MUSIC: Glyph = ['ion', 'musical-notes-outline'];

/** Music has a search page of its own, which receives the same search term. */
const openMusic = (term?: string) =>
  router.push(term ? { pathname: '/music', params: { section: 'search', term } } : '/music');

export function ExploreHeader({ side }: { side: number }) {
  const { t } = useTranslation();
  const { fullSearchQuery, reloadSearch } = useSearch();
  // useState runs the factory once, so remembered sortings survive renders but end when the header
  // unmounts.
  const [memory] = useState(createSortMemoryPerContentType);
  // Music is listed only where SITE.music is set, and manga is listed as disabled.
  const kinds: CategoryTabItem[] = [
    ...listContentTypeTabs(t),
    ...(SITE.music ? [{ value: 'music', title: t('common.music'), icon: MUSIC }] : []),
    {
      value: 'manga',
      title: t('explore.manga'),
      icon: ['community', 'book-open-page-variant-outline'],
      disabled: true,
    },
  ];
  const isCharacter = fullSearchQuery.type === 'character';
  return (
    <SearchControls
      placeHolder={t(isCharacter ? 'explore.characterSearchPlaceholder' : 'explore.searchPlaceholder')}
      kinds={kinds}
      onKind={type =>
        type === 'music'
          ? openMusic(fullSearchQuery.searchTerm)
          : void reloadSearch(memory.change(fullSearchQuery, type), null, false)
      }
      side={side}
    />
  );
}
