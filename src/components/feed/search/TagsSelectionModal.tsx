/*
 * Connects the tag and category picker to the search: the selection comes from the current query,
 * and each toggle goes straight to the search handlers.
 */
import { useSearch } from './SearchProvider';
import { TagsSelectionModalView } from './TagsSelectionModalView';

interface Props {
  visible: boolean;
  onClose: () => void;
  tagsLoading?: boolean;
}

export function TagsSelectionModal(props: Props) {
  const { availableTags, fullSearchQuery, toggleTag, setCategory, clearAllFilters } = useSearch();
  const { type, tags, category } = fullSearchQuery;
  // A category that is still in a character query is not passed on as selected.
  const hasCategories = type !== 'character';
  return (
    <TagsSelectionModalView
      {...props}
      availableTags={availableTags}
      selectedTags={tags}
      showCategoryTab={hasCategories}
      selectedCategories={hasCategories && category ? [category] : []}
      onToggleTag={toggleTag}
      onToggleCategory={setCategory}
      onClearAll={clearAllFilters}
    />
  );
}
