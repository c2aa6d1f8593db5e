/*
 * Shows what a search returned and which filters shape it: buttons for sorting and tags, removable
 * chips for the active filters, and a message when the list is empty or failed. All parts read the
 * same search context, and their actions end in a reload through it. Audience filters are the
 * exception in where they are kept, since they live in the Redux settings and not in the query.
 * Changes of the result count are also announced to screen readers.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { FilterChip } from '@/components/kit/FilterChip';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { type AudienceGender, GENDER_CHIP_CONFIG } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { announceToScreenReader } from '@/helpers/device/announce';
import { formatNumber } from '@/helpers/text/format';
import { capitaliseWord } from '@/helpers/text/words';
import { setTargetAudienceFilter } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { resetSeenStories } from '@/services/feeds/resetSeenStories';
import { getCategoryTheme } from '../categoryTheme';
import { type ActiveFilter, countTagAndCategoryFilters, listActiveSearchFilters } from './listActiveSearchFilters';
import { useSearch } from './SearchProvider';

interface Props {
  handleSortPress: () => void;
  handleTagsPress?: () => void;
  /** Link shown below an empty list. */
  wayOn?: ReactNode;
}

export function ExploreResultsFeedback({ handleSortPress, handleTagsPress, wayOn }: Props) {
  const { t } = useTranslation();
  const { fullSearchQuery: query, searchResult, searchData, searchLoading, errorResult, reloadSearch } = useSearch();
  // Discovery order shows the general sort title instead of a count and adds a button that resets
  // the seen stories.
  const isDiscovery = query.sortType === 'discovery';
  // An earlier result may still be present after a failed load. With an empty list and an error
  // the count is therefore withheld, while items already on screen keep it.
  const isCounted = searchResult && (searchData.length > 0 || !errorResult);
  const total = searchResult?.totalCount ?? 0;
  const results = t('common.counted', {
    number: formatNumber(total),
    noun: t('common.results', { count: total }),
  });
  const count = countTagAndCategoryFilters(query);

  // Blank during loading, so that an outdated count is not taken for the answer to the new query.
  const text = isCounted && !searchLoading ? results : '';
  const before = useRef('');
  useEffect(() => {
    // The first count is not announced, as there is nothing to compare it with. If "40 results"
    // turns into "12 results", the second text is spoken; a reload that ends in the same text
    // stays silent.
    if (before.current && text && text !== before.current) announceToScreenReader(text);
    // Keeps the last real count while the text is blank; storing the blank would make every count
    // after a reload look like the first one.
    before.current = text || before.current;
  }, [text]);

  // The list is reloaded only when the reset reports success, because otherwise the seen stories
  // have not been cleared.
  async function startAnew() {
    if (await resetSeenStories()) void reloadSearch();
  }
  return (
    <View style={styles.feedback}>
      <View style={styles.line}>
        <View style={styles.row}>
          <Entry
            icon="options-outline"
            text={isCounted && !isDiscovery ? results : t('sortModal.title')}
            hint={t('explore.openFilters')}
            onPress={handleSortPress}
          />
          {handleTagsPress && (
            <Entry
              icon="pricetag-outline"
              text={count ? `${t('common.tags')} (${count})` : t('common.tags')}
              hint={t('a11y.openTagsFilter')}
              onPress={handleTagsPress}
            />
          )}
          {isDiscovery && (
            <Entry
              icon="refresh"
              text={t('common.reset')}
              hint={t('contentPreferences.resetSeen')}
              onPress={() => void startAnew()}
            />
          )}
        </View>
        <ActiveFilters />
      </View>
      <Status wayOn={wayOn} />
    </View>
  );
}

interface EntryProps {
  icon: 'options-outline' | 'pricetag-outline' | 'refresh';
  text: string;
  hint: string;
  onPress: () => void;
}

/**
 * The spoken label joins the visible text and the hint, so a button showing just a count also
 * tells what pressing it does.
 */
const Entry = ({ icon, text, hint, onPress }: EntryProps) => (
  <PressableElement label={`${text}. ${hint}`} onPress={onPress} style={styles.entry}>
    <Ionicons name={icon} size={16} color={palette.blue[100]} />
    <Text style={styles.entryText}>{text}</Text>
  </PressableElement>
);

function ActiveFilters() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { fullSearchQuery, isOwnSearch, enableTargetAudience, reloadSearch } = useSearch();
  const stored = useAppSelector(state => state.setting.targetAudienceFilter);
  // Stored audience filters are left out of the chips when this search does not use them or when
  // it is the user's own search, so no chip stands for a filter without effect.
  const filters = listActiveSearchFilters(fullSearchQuery, {
    audience: enableTargetAudience && !isOwnSearch ? stored : null,
  });

  // An audience value has to leave the store before the reload starts, because the provider reads
  // the audience from the store when it builds a request. For the other kinds, the change that
  // removes the filter comes ready-made with the filter itself.
  const remove = ({ kind, value, without }: ActiveFilter) => {
    if (kind === 'audience') dispatch(setTargetAudienceFilter((stored ?? []).filter(key => key !== value)));
    void reloadSearch(without);
  };
  // Chips with visible text may go without a label, whereas those showing just an icon must supply
  // one for screen readers.
  const getFilterChipLook = ({ kind, value }: ActiveFilter) => {
    const white = { size: 14, color: palette.white };
    switch (kind) {
      case 'audience': {
        const { icon, fill } = GENDER_CHIP_CONFIG[value as AudienceGender];
        const label = `${t(`storylineEdit.${value as AudienceGender}`)} audience`;
        return { label, color: fill, icon: <Ionicons name={icon} {...white} /> };
      }
      case 'category': {
        const { icon, color } = getCategoryTheme(value);
        // The capitalised key is the fallback for a category without a translation, so the chip
        // still has readable text.
        const text = t(`storylineEdit.categoryOptions.${value}`, capitaliseWord(value));
        const label = t('a11y.categoryLabel', { title: text });
        return { text, label, color, icon: <MaterialCommunityIcons name={icon} {...white} /> };
      }
      case 'visualNovelReady':
        return {
          label: t('explore.visualNovelReady'),
          icon: <MaterialCommunityIcons name="book-open-page-variant" {...white} />,
        };
      case 'dmReady':
        return { label: t('explore.dmReady'), icon: <MaterialCommunityIcons name="wizard-hat" {...white} /> };
      case 'featured':
        return { text: t('explore.featured') };
      default:
        // Handles the remaining kinds, the period and the sort choices, each with its own
        // translation group. The raw value is shown if no translation exists.
        return { text: t(`sortModal.${kind === 'period' ? 'contentFromOptions' : 'sortOptions'}.${value}`, value) };
    }
  };
  return (
    <View role="toolbar" style={styles.row}>
      {filters.map(filter => {
        // The label is taken out of the look because it gets wrapped in the "remove filter"
        // wording. A missing label stays undefined, since wrapping it would produce a sentence
        // without a name.
        const { label, ...look } = getFilterChipLook(filter);
        return (
          <FilterChip
            key={filter.kind + filter.value}
            {...look}
            label={label && t('common.removeFilter', { name: label })}
            onPress={() => remove(filter)}
          />
        );
      })}
    </View>
  );
}

function Status({ wayOn }: Pick<Props, 'wayOn'>) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { fullSearchQuery, searchData, searchLoading, errorResult, retrySearch } = useSearch();
  const { type = 'storyline', searchTerm, tags } = fullSearchQuery;
  // Once there are items, errors are left to the list's footer, so a failed attempt to load more
  // does not put a large message above the cards.
  if (searchLoading || searchData.length) return null;
  if (errorResult) return <LoadErrorMessage error={errorResult} retry={retrySearch} />;
  // The search term takes precedence over tags, and tags over the content type. A search for "fox"
  // with two tags selected therefore names "fox" and does not suggest removing tags.
  const advice = searchTerm
    ? t('explore.noItemsForQuery', { query: searchTerm })
    : tags?.length
      ? t('explore.tryRemovingTags')
      : t('explore.noItemsInCategory', {
          category: t(type === 'character' ? 'category.character' : 'category.storyline'),
        });
  // The link onward appears when neither a search term nor tags are set; otherwise changing those
  // is the more useful next step.
  return (
    <EmptyListMessage isLarge={isWideLayout} picture={curious} text={`${t('explore.noResultsFound')}\n${advice}`}>
      {!searchTerm && !tags?.length && wayOn}
    </EmptyListMessage>
  );
}

const styles = StyleSheet.create({
  feedback: { gap: 8, marginTop: -4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 4 },
  entry: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 6 },
  entryText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
