/*
 * Draws a row of chips for filtering codex entries by category, led by one that stands for all of
 * them. The parent holds the selection: a press only reports the category through `onChange`, and
 * the highlight follows `value`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { codexCategoryLabel, getCodexCategoryIcon } from '@/services/storyline/codexView';
import type { CodexCategory } from '@/types/functions';

/**
 * The background of a chosen chip, rgba(246,176,232,0.2), is this same colour at 20% opacity, so
 * the two must be changed together.
 */
const PINK = '#F6B0E8';

interface Props {
  categories: readonly CodexCategory[];
  /** Null selects all categories. */
  value: CodexCategory | null;
  /** Label of the tab for all categories. */
  all?: string;
  /**
   * Gets null for the first chip. Pressing the chip that is already chosen reports it again
   * instead of clearing it.
   */
  onChange: (category: CodexCategory | null) => void;
}

/**
 * Null is put before the categories so that the chip for all runs through the same code; it has no
 * icon and takes the key `all`, as null can't identify it.
 */
export function CategoryTabs({ categories, value, all, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.chips}>
      {[null, ...categories].map(category => {
        // Also true for null against null, which highlights the first chip when there is no
        // filter.
        const isChosen = category === value;
        return (
          <PressableElement
            key={category ?? 'all'}
            accessibilityState={{ selected: isChosen }}
            hitSlop={5}
            onPress={() => onChange(category)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            {category && (
              <GlyphIcon
                glyph={getCodexCategoryIcon(category)}
                size={13}
                color={isChosen ? PINK : palette.whiteAlpha[80]}
              />
            )}
            <Text style={[styles.chipText, isChosen && { color: PINK }]}>
              {category ? codexCategoryLabel(t, category) : (all ?? t('codex.catAll'))}
            </Text>
          </PressableElement>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 11,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  chosen: { backgroundColor: 'rgba(246,176,232,0.2)' },
  chipText: { ...TEXT_SIZES[12], color: palette.whiteAlpha[90], fontFamily: 'Roboto-Medium' },
});
