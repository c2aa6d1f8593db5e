/*
 * Shows the characters and tags that narrow the current search as a row of removable chips, and
 * nothing when there are none. Each press changes the query through the search context, which
 * reloads the list.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { FilterChip } from '@/components/kit/FilterChip';
import { palette } from '@/constants/palette';
import { getTagLabel } from '@/helpers/text/tagGroups';
import { useSearch } from './SearchProvider';

export function ExploreTagsFilter() {
  const { fullSearchQuery, availableTags, reloadSearch, toggleTag } = useSearch();
  const { tags = [], characterNames = [], _characterIds = [] } = fullSearchQuery;
  if (!tags.length && !_characterIds.length) return null;
  // Names belong to ids by position, so both lists are cleared together. Pressing one character
  // chip therefore removes all characters.
  const forgetCharacters = () => void reloadSearch({ _characterIds: undefined, characterNames: undefined });
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {_characterIds.map((id, i) => {
        const name = characterNames[i] ?? '';
        return <FilterChip key={id} text={name} color={palette.pink[800]} onPress={forgetCharacters} />;
      })}
      {tags.map(name => {
        // Until the tag list has loaded, or for a tag it does not contain, the label is made from
        // the name alone.
        const text = `#${getTagLabel(availableTags.find(tag => tag.name === name) ?? { name })}`;
        return <FilterChip key={name} text={text} onPress={() => toggleTag({ name })} />;
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 6 },
});
