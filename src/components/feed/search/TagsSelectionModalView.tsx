/*
 * Shows a modal in which the user finds and toggles tags and categories. It keeps only the search
 * text and the chosen tab itself; the selection belongs to the parent, which passes it in and
 * receives each press through a callback. The tab decides whether categories or the tags of one
 * group are listed, and both are mapped to the same chip shape. Selected filters are repeated in a
 * footer whichever tab is open, so they can be removed without finding them again.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FilterChip } from '@/components/kit/FilterChip';
import { SearchField } from '@/components/kit/form/SearchField';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { darkenForWhiteText } from '@/components/kit/look/readableColours';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Skeleton } from '@/components/kit/Skeleton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { CATEGORY_TAB, getTagLabel, listTagTabs, searchCategories, searchTags } from '@/helpers/text/tagGroups';
import { capitaliseWord } from '@/helpers/text/words';
import type { Tag } from '@/types/common';
import { getCategoryTheme } from '../categoryTheme';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * Puts placeholders into the tag tabs; the category tab doesn't wait for it.
   */
  tagsLoading?: boolean;
  title?: string;
  availableTags?: readonly Tag[];
  /**
   * Tag names, not ids, so tags are matched by `name` below.
   */
  selectedTags?: readonly string[];
  selectedCategories?: readonly string[];
  /**
   * Only the name is required, so that a selected tag that is absent from `availableTags` can
   * still be switched off.
   */
  onToggleTag: (tag: Pick<Tag, 'name'>) => void;
  onToggleCategory: (category: string) => void;
  onClearAll: () => void;
  /**
   * If false, `selectedCategories` is ignored in the footer too.
   */
  showCategoryTab?: boolean;
}

export function TagsSelectionModalView({ visible, onClose, title, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible}
      onClose={onClose}
      title={title ?? t('filtersModal.title')}
      initialHeightPercent={0.85}
      maxHeightPercent={0.85}
    >
      <Filters {...props} />
    </ReusableModal>
  );
}

function Filters({
  tagsLoading = false,
  availableTags = [],
  selectedTags = [],
  selectedCategories = [],
  onToggleTag,
  onToggleCategory,
  onClearAll,
  showCategoryTab = true,
}: Omit<Props, 'visible' | 'onClose' | 'title'>) {
  const { t } = useTranslation();
  const { setText, term } = useSearchText({ pauseWhenEmpty: 0 });
  const tabs = listTagTabs(availableTags, showCategoryTab);
  const [chosenTab, setChosenTab] = useState<string>(CATEGORY_TAB);
  // The tabs depend on the props, so the chosen one can be absent, for instance the category tab
  // when `showCategoryTab` is false. The first tab is then used, while `chosenTab` keeps its value
  // and takes effect again if its tab returns.
  const tab = tabs.includes(chosenTab) ? chosenTab : tabs[0];
  const isCategories = tab === CATEGORY_TAB;

  // The capitalised key is the default text for a category without a translation.
  const categoryLabel = (key: string) => t(`storylineEdit.categoryOptions.${key}`, capitaliseWord(key));
  const tabLabel = (key: string) =>
    key === CATEGORY_TAB ? t('filtersModal.tabCategory') : `#${t(`tagsModal.types.${key}`, capitaliseWord(key))}`;
  // Categories and tags get one shape so that a single chip component can draw both. `category` is
  // undefined for tags, and that is how the chip tells them apart.
  const items = isCategories
    ? searchCategories(term, categoryLabel).map(({ key, label }) => ({
        key,
        label,
        category: key,
        isSelected: selectedCategories.includes(key),
        press: () => onToggleCategory(key),
      }))
    : searchTags(availableTags, tab, term).map(tag => ({
        key: tag._id,
        label: `#${getTagLabel(tag)}`,
        category: undefined,
        isSelected: selectedTags.includes(tag.name),
        press: () => onToggleTag(tag),
      }));
  // Without the category tab, categories neither get a chip in the footer nor make it appear.
  const categories = showCategoryTab ? selectedCategories : [];

  return (
    <View style={styles.body}>
      <SearchField label={t('filtersModal.searchPlaceholder')} onChangeText={setText} />
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} style={styles.tabs}>
        {tabs.map(key => (
          <PressableElement
            key={key}
            label={tabLabel(key)}
            accessibilityRole="tab"
            accessibilityState={{ selected: key === tab }}
            onPress={() => setChosenTab(key)}
            style={[styles.tab, key === tab && (isCategories ? styles.categoryTab : styles.groupTab)]}
          >
            <Text style={[styles.tabText, key === tab && styles.tabTextOn]}>{tabLabel(key)}</Text>
          </PressableElement>
        ))}
      </ScrollView>
      <ScrollView style={styles.area} contentContainerStyle={styles.items} keyboardShouldPersistTaps="handled">
        {tagsLoading && !isCategories ? (
          SKELETONS.map((width, i) => <Skeleton key={i} width={width} height={36} borderRadius={99} />)
        ) : items.length ? (
          items.map(({ key, ...item }) => <Chip key={key} {...item} />)
        ) : (
          <Text role="status" style={styles.none}>
            {t(term ? 'tagsModal.noResults' : 'explore.noTagsAvailable')}
          </Text>
        )}
      </ScrollView>
      {categories.length + selectedTags.length > 0 && (
        <View style={styles.foot}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chosen}>
            {categories.map(key => {
              const { icon, color } = getCategoryTheme(key);
              return (
                <FilterChip
                  key={key}
                  text={categoryLabel(key)}
                  color={color}
                  icon={<MaterialCommunityIcons name={icon} size={14} color={palette.white} />}
                  onPress={() => onToggleCategory(key)}
                />
              );
            })}
            {selectedTags.map(name => {
              // The selection holds names only, so the full tag is looked up for its label. It may
              // not be found, for instance while `availableTags` is still empty; an object with
              // just the name is then enough for both the label and the toggle.
              const tag = availableTags.find(one => one.name === name) ?? { name };
              const text = `#${getTagLabel(tag)}`;
              return <FilterChip key={name} text={text} onPress={() => onToggleTag(tag)} />;
            })}
          </ScrollView>
          <PillButton quiet label={t('filtersModal.clearAll')} height={44} onPress={onClearAll} />
        </View>
      )}
    </View>
  );
}

/**
 * Placeholder widths from 80 to 120 that look irregular but stay the same on each render, so
 * nothing jumps. The first four are 80, 97, 114 and 90, the last because 51 % 41 is 10.
 */
const SKELETONS = Array.from({ length: 15 }, (_, i) => 80 + ((i * 17) % 41));

interface ChipProps {
  label: string;
  /**
   * Set for categories only; it decides whether the chip has an icon and a colour of its own.
   */
  category?: string;
  isSelected: boolean;
  press: () => void;
}

/**
 * Later entries in the style array win, so a selected category replaces the general blue with its
 * own colour. Its background goes through `darkenForWhiteText` because the label turns white when
 * selected. The theme is looked up for tags as well, but its icon and colour are then not used.
 */
function Chip({ label, category, isSelected, press }: ChipProps) {
  const { icon, color } = getCategoryTheme(category);
  return (
    <PressableElement
      label={label}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={press}
      style={[
        styles.chip,
        isSelected && styles.selected,
        isSelected && category !== undefined && { borderColor: color, backgroundColor: darkenForWhiteText(color) },
      ]}
    >
      {category !== undefined && (
        <MaterialCommunityIcons name={icon} size={16} color={isSelected ? palette.white : color} />
      )}
      <Text numberOfLines={1} style={[styles.chipText, isSelected && styles.tabTextOn]}>
        {label}
      </Text>
    </PressableElement>
  );
}

/**
 * `tabs` must neither grow nor shrink, since a scroll view would otherwise share the height with
 * the list in `area`. Each tab has a transparent bottom border as thick as the coloured one, so
 * selecting a tab doesn't move its text.
 */
const styles = StyleSheet.create({
  body: { flex: 1, gap: 10, paddingHorizontal: 16, paddingTop: 12 },
  tabs: { flexGrow: 0, flexShrink: 0 },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  categoryTab: { borderColor: palette.purple[500] },
  groupTab: { borderColor: palette.blue[100] },
  tabText: { ...TEXT_SIZES[15], color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
  tabTextOn: { color: palette.white },
  area: { flex: 1 },
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 6 },
  none: { ...TEXT_SIZES[14], width: '100%', marginTop: 32, color: palette.blueGray[200], textAlign: 'center' },
  chip: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  selected: { borderColor: palette.blue[100], backgroundColor: palette.blue[375] },
  chipText: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
  foot: { gap: 10, paddingBottom: 16 },
  chosen: { gap: 8, paddingVertical: 6 },
});
