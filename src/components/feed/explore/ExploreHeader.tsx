import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { FailedScene } from '@/components/kit/FailedScene';
import { Press } from '@/components/kit/Press';
import { SearchField } from '@/components/kit/SearchField';
import { useSearchText } from '@/components/kit/useSearchText';
import { palette } from '@/constants/palette';
import { useSearch } from '../search/SearchProvider';

interface Props {
  isEmpty: boolean;
}

/** Above the results: the search, what narrows it, and a word where there is nothing to show. */
export function ExploreHeader({ isEmpty }: Props) {
  const { t } = useTranslation();
  const { fullSearchQuery, searchLoading, errorResult, retrySearch, toggleTag, setCategory } = useSearch();
  const { type, category, tags = [], searchTerm = '' } = fullSearchQuery;
  const isCharacter = type === 'character';
  const filters = [
    ...(category ? [{ label: t(`storylineEdit.categoryOptions.${category}`), remove: () => setCategory(null) }] : []),
    ...tags.map(name => ({ label: `#${name}`, remove: () => toggleTag({ name }) })),
  ];
  return (
    <View style={styles.header}>
      <SearchBox label={t(isCharacter ? 'explore.characterSearchPlaceholder' : 'explore.searchPlaceholder')} />
      {filters.length > 0 && (
        <View style={styles.filters}>
          {filters.map(({ label, remove }) => (
            <Press key={label} label={`${t('common.remove')} ${label}`} onPress={remove} style={styles.filter}>
              <Text style={styles.filterText}>{label}</Text>
              <Ionicons name="close" size={16} color={palette.blue[100]} />
            </Press>
          ))}
        </View>
      )}
      {isEmpty &&
        !searchLoading &&
        (errorResult ? (
          <FailedScene error={errorResult} retry={retrySearch} />
        ) : (
          <EmptyScene
            picture={curious}
            text={searchTerm ? t('explore.noItemsForQuery', { query: searchTerm }) : t('explore.noResultsFound')}
          />
        ))}
    </View>
  );
}

/** Searches as one types, and shows a term that another screen brought. */
function SearchBox({ label }: { label: string }) {
  const { fullSearchQuery, reloadSearch } = useSearch();
  const { searchTerm = '' } = fullSearchQuery;
  const asked = useRef(searchTerm);
  const [brought, setBrought] = useState({ term: searchTerm, times: 0 });
  useEffect(() => {
    if (asked.current === searchTerm) return;
    asked.current = searchTerm;
    setBrought(({ times }) => ({ term: searchTerm, times: times + 1 }));
  }, [searchTerm]);
  const search = (term: string) => {
    if (asked.current === term) return;
    asked.current = term;
    void reloadSearch({ searchTerm: term || undefined }, 'public', false);
  };
  return <TermField key={brought.times} initial={brought.term} label={label} onSearch={search} />;
}

interface TermFieldProps {
  initial: string;
  label: string;
  onSearch: (term: string) => void;
}

function TermField({ initial, label, onSearch }: TermFieldProps) {
  const { setText, term } = useSearchText({ initial });
  const search = useEffectEvent(onSearch);
  useEffect(() => search(term), [term]);
  return <SearchField label={label} value={initial} onChangeText={setText} style={styles.search} />;
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12 },
  search: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, justifyContent: 'center' },
  filter: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: palette.blueAlpha[30],
    backgroundColor: palette.blueAlpha[10],
  },
  filterText: { color: palette.blue[100], fontFamily: 'Roboto-Medium', fontSize: 14 },
});
