/*
 * Lists the category and tags of a detail page as chips that link to their pages. Collapsed, they
 * form one scrolling line; expanded, they wrap over as many lines as needed. The parent owns the
 * expanded state and decides where a tag leads, so the same toggle button is placed in either
 * layout and merely calls back. The chip itself is exported for use on its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { getCategoryTheme } from '@/components/feed/categoryTheme';
import { createFadedRowEndsStyle } from '@/components/kit/look/createFadedRowEndsStyle';
import { darkenForWhiteText } from '@/components/kit/look/readableColours';
import { PressableElement } from '@/components/kit/PressableElement';
import { TAG_LIST_HEIGHT } from '@/constants/measures';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { DetailTag } from '@/types/detailPage';

interface Props {
  /**
   * Ids must be unique, as both layouts use them as keys.
   */
  tags: readonly DetailTag[];
  isExpanded: boolean;
  onToggle: () => void;
  /**
   * Called while rendering, once for each chip drawn, so it should be cheap and free of side
   * effects.
   */
  pageOf: (tag: DetailTag) => string;
}

export function TagRow({ tags, isExpanded, onToggle, pageOf }: Props) {
  const { t } = useTranslation();
  // Without tags there would be nothing to expand, so the toggle disappears as well. The hook
  // above must stay before this return, since hooks have to run in the same order on each render.
  if (!tags.length) return null;
  // The chip is 28 high; a hitSlop of 8 on each side makes the touch target 44.
  const toggle = (
    <PressableElement
      label={t(isExpanded ? 'common.collapseTags' : 'common.expandTags')}
      accessibilityState={{ expanded: isExpanded }}
      hitSlop={8}
      onPress={onToggle}
      style={[styles.chip, styles.toggle]}
    >
      <Ionicons name={isExpanded ? 'chevron-up' : 'chevron-down'} size={14} color={palette.white} />
    </PressableElement>
  );
  // Plain mapping renders all chips at once, which wrapping needs; a horizontal FlatList keeps its
  // items on one line.
  if (isExpanded) {
    return (
      <View role="toolbar" style={styles.all}>
        {toggle}
        {tags.map(tag => (
          <TagItem key={tag.id} item={tag} href={pageOf(tag)} />
        ))}
      </View>
    );
  }
  // The toggle is the list header, so it scrolls away together with the chips.
  return (
    <FlatList
      role="toolbar"
      horizontal
      showsHorizontalScrollIndicator={false}
      data={tags}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={toggle}
      renderItem={({ item }) => <TagItem item={item} href={pageOf(item)} />}
      style={styles.line}
      contentContainerStyle={styles.lineContent}
    />
  );
}

export function TagItem({ item, href }: { item: DetailTag; href: string }) {
  const { t } = useTranslation();
  // Decides three things below: the label, the background and whether an icon or a "#" precedes
  // the name. A category named Space reads "Space", a tag of that name "#Space".
  const theme = item.isCategory ? getCategoryTheme(item.categoryKey) : null;
  return (
    <PressableElement
      label={t(theme ? 'common.exploreCategory' : 'common.exploreTag', { name: item.name })}
      hitSlop={{ top: 8, bottom: 8 }}
      href={href}
      style={[
        styles.chip,
        theme
          ? { backgroundColor: darkenForWhiteText(theme.color) }
          : gradientStyle('to right', ...gradients.grayToSlate),
      ]}
    >
      {theme && <MaterialCommunityIcons name={theme.icon} size={12} color={palette.white} />}
      <Text numberOfLines={1} style={styles.name}>
        {theme ? item.name : `#${item.name}`}
      </Text>
    </PressableElement>
  );
}

/**
 * A scroll view grows by default, so flexGrow 0 is needed to hold the line at its fixed height.
 * The content's side padding matches the 12 given to the fade, which leaves the first chip clear
 * of it at rest. The chip's maxWidth and the name's flexShrink cut long names to one line.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 0, height: TAG_LIST_HEIGHT, marginBottom: 8, ...createFadedRowEndsStyle(12) },
  lineContent: { alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  all: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingHorizontal: 12, paddingVertical: 6, marginBottom: 8 },
  chip: {
    maxWidth: 260,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 11,
    borderRadius: 99,
  },
  toggle: { borderWidth: 1, borderColor: palette.whiteAlpha[20] },
  name: { ...TEXT_SIZES[12], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
});
