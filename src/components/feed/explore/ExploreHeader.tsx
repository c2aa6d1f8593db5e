import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { gradients } from '@/constants/palette';
import { type CategoryTabItem, ExploreCategoryTabs } from '../search/ExploreCategoryTabs';
import { ExploreResultsFeedback } from '../search/ExploreResultsFeedback';
import { ExploreSearchHeader } from '../search/ExploreSearchHeader';
import { ExploreTagsFilter } from '../search/ExploreTagsFilter';
import { useSearch } from '../search/SearchProvider';
import { SortModal } from '../search/SortModal';
import { TagsSelectionModal } from '../search/TagsSelectionModal';
import { createTypeMemory } from './typeMemory';

/** Above the results: the search, what there is to find, and what narrows it. */
export function ExploreHeader({ side }: { side: number }) {
  const { t } = useTranslation();
  const { fullSearchQuery, reloadSearch } = useSearch();
  const [memory] = useState(createTypeMemory);
  const [open, setOpen] = useState<'sort' | 'tags' | null>(null);
  const close = () => setOpen(null);
  const kinds: CategoryTabItem[] = [
    {
      value: 'storyline',
      title: t('creation.types.storyline'),
      icon: ['ion', 'book-outline'],
      gradient: gradients.blueToLavender,
    },
    {
      value: 'character',
      title: t('creation.types.character'),
      icon: ['ion', 'person-outline'],
      gradient: gradients.peachToRose,
    },
    { value: 'music', title: t('common.music'), icon: ['ion', 'musical-notes-outline'], disabled: true },
    {
      value: 'manga',
      title: t('explore.manga'),
      icon: ['community', 'book-open-page-variant-outline'],
      disabled: true,
    },
  ];
  const isCharacter = fullSearchQuery.type === 'character';
  return (
    <View style={styles.header}>
      <View style={styles.search}>
        <ExploreSearchHeader
          placeHolder={t(isCharacter ? 'explore.characterSearchPlaceholder' : 'explore.searchPlaceholder')}
        />
      </View>
      <ExploreCategoryTabs
        categories={kinds}
        edgeInset={side + 6}
        onPress={type => void reloadSearch(memory.change(fullSearchQuery, type), null, false)}
      />
      <ExploreTagsFilter />
      <ExploreResultsFeedback handleSortPress={() => setOpen('sort')} handleTagsPress={() => setOpen('tags')} />
      <SortModal visible={open === 'sort'} onClose={close} />
      <TagsSelectionModal visible={open === 'tags'} onClose={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10, paddingTop: 8, paddingBottom: 12 },
  search: { paddingHorizontal: 16 },
});
