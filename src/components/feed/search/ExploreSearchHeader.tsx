/*
 * Combines the search field with a panel of creator suggestions below it. The hook behind the
 * field supplies the text and the creator query, and choosing a creator calls its restore function
 * before opening the creator's page.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { palette } from '@/constants/palette';
import { type CreatorSearchResult, CreatorSuggestions } from './CreatorSuggestions';
import { useSearchField } from './useSearchField';

/** Text after an "@" searches for creators. */
export function ExploreSearchHeader({ placeHolder }: { placeHolder: string }) {
  // A null creator keeps the panel closed, while an empty string opens it with the typing hint, so
  // the two must not be treated alike. A new field key makes React mount a fresh field.
  const { text, setText, fieldKey, creator, restore } = useSearchField();
  const choose = ({ _id }: CreatorSearchResult) => {
    restore();
    router.push(`/creator/${_id}`);
  };
  return (
    <View style={styles.box}>
      <SearchField key={fieldKey} label={placeHolder} value={text} onChangeText={setText} />
      {creator !== null && (
        <View style={styles.creators}>
          <CreatorSuggestions query={creator} onChoose={choose} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 6 },
  creators: {
    maxHeight: 360,
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[550],
  },
});
