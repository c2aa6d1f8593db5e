/*
 * Draws a horizontally scrolling row of chips of which one can be selected. By default the chips
 * are content types: the selection is read from the search query, and a press reloads the search
 * with the new type. A parent can supply its own selected key and press handler to use the same
 * row for other choices.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { Glyph } from '@/types/glyph';
import { useSearch } from './SearchProvider';

export interface CategoryTabItem {
  title: string;
  value: string;
  icon: Glyph;
  /** Background of the selected chip. */
  gradient?: readonly string[];
  disabled?: boolean;
}

interface Props {
  categories: readonly CategoryTabItem[];
  onPress?: (value: string) => void;
  /** Key of the selected chip, if the chips are not content types. */
  chosen?: string;
  edgeInset?: number;
}

export function ExploreCategoryTabs({ categories, onPress, chosen: given, edgeInset = 10 }: Props) {
  const { t } = useTranslation();
  const { fullSearchQuery, reloadSearch } = useSearch();
  // A key from the parent wins over the query's type, and "storyline" is used when neither is set.
  // A key that matches no category leaves every chip unselected.
  const chosen = given ?? fullSearchQuery.type ?? 'storyline';
  // Narrow windows get smaller gaps and padding so that more chips fit: a width of 429 is tight,
  // 430 is not.
  const isTight = useLayoutContext().windowWidth < MIN_WIDTH_FOR_WIDE_CHIPS_PX;
  // A parent's handler replaces the reload completely, so such a parent must change the list and
  // the selected key itself.
  const choose = onPress ?? (type => void reloadSearch({ type }, null, false));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: edgeInset }}
    >
      <View role="tablist" style={[styles.row, isTight && styles.tightRow]}>
        {categories.map(({ title, value, icon, gradient = [palette.blue[100], palette.blue[100]], disabled }) => {
          const isChosen = value === chosen;
          // The selected chip has a bright background and needs dark text and icon. A category
          // without a gradient gets the same blue at both ends, which looks like a plain fill.
          const color = isChosen ? palette.navy[900] : palette.blue[50];
          return (
            <PressableElement
              key={value}
              label={t('a11y.categoryLabel', { title })}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen, disabled }}
              disabled={disabled}
              onPress={() => choose(value)}
              hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
              style={[
                styles.chip,
                isTight && styles.tight,
                isChosen && gradientStyle('to right', ...gradient),
                disabled && styles.off,
              ]}
            >
              <GlyphIcon glyph={icon} size={14} color={color} />
              <Text style={[styles.text, { color }]}>{title}</Text>
            </PressableElement>
          );
        })}
      </View>
    </ScrollView>
  );
}

/**
 * Declared below the component that uses it, which works because it is read during rendering,
 * after the whole module has been evaluated.
 */
const MIN_WIDTH_FOR_WIDE_CHIPS_PX = 430;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  chip: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 13,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  tightRow: { gap: 5 },
  tight: { gap: 4, paddingHorizontal: 8 },
  off: { opacity: 0.45 },
  text: { ...TEXT_SIZES[13], fontFamily: 'Roboto-Medium' },
});
