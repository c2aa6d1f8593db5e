import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CategoryTabItem, ExploreCategoryTabs } from './ExploreCategoryTabs';
import { ExploreResultsFeedback } from './ExploreResultsFeedback';
import { ExploreSearchHeader } from './ExploreSearchHeader';
import { ExploreTagsFilter } from './ExploreTagsFilter';
import { SortModal } from './SortModal';
import { TagsSelectionModal } from './TagsSelectionModal';

interface Props {
  placeHolder: string;
  kinds: readonly CategoryTabItem[];
  /** What choosing another kind does, where it does more than to ask for it. */
  onKind?: (kind: string) => void;
  /** The chosen one, where they are not kinds of content. */
  kind?: string;
  /** Beside the cards below. */
  side: number;
  /** Leads on from a list that has nothing in it. */
  wayOn?: ReactNode;
}

/** Above a list that is searched: the field, what there is to find, and what narrows it. */
export function SearchControls({ placeHolder, kinds, onKind, kind, side, wayOn }: Props) {
  const [open, setOpen] = useState<'sort' | 'tags' | null>(null);
  const close = () => setOpen(null);
  return (
    <View style={styles.controls}>
      <View style={styles.search}>
        <ExploreSearchHeader placeHolder={placeHolder} />
      </View>
      <ExploreCategoryTabs categories={kinds} edgeInset={side + 6} onPress={onKind} chosen={kind} />
      <ExploreTagsFilter />
      <ExploreResultsFeedback
        handleSortPress={() => setOpen('sort')}
        handleTagsPress={() => setOpen('tags')}
        wayOn={wayOn}
      />
      <SortModal visible={open === 'sort'} onClose={close} />
      <TagsSelectionModal visible={open === 'tags'} onClose={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { gap: 8, paddingTop: 8, paddingBottom: 6 },
  search: { paddingHorizontal: 16 },
});
