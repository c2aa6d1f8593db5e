/*
 * Stacks the controls above a search list: text field, type tabs, chosen tags, and result feedback
 * with its sort and tag buttons. The parts share the query through the search context, so this
 * component passes on just layout and callbacks. Its own state is which of the two modals is open.
 */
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
  /** Called instead of the default action when another type is selected. */
  onKind?: (kind: string) => void;
  /** Key of the selected type, if the choices are not content types. */
  kind?: string;
  side: number;
  /** Link shown below an empty list. */
  wayOn?: ReactNode;
}

export function SearchControls({ placeHolder, kinds, onKind, kind, side, wayOn }: Props) {
  // One value for both modals means that they cannot be open together; opening one replaces the
  // other, and null closes both.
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
