/*
 * Draws the filter bar of the gallery: a scrolling row of chips that act as radio buttons, and
 * below it the name of the chosen filter beside the generated-only switch. Both choices belong to
 * the parent. A press only reports the new value through a callback, and the bar changes when the
 * parent passes that value back.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { OptionButton } from '@/components/kit/form/OptionButton';
import { SwitchIcon } from '@/components/kit/form/Switch';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { CHAT_GALLERY_FILTERS, type GalleryFilter, sumCounts } from './galleryRules';

interface Props {
  filter: GalleryFilter;
  onChangeFilter: (filter: GalleryFilter) => void;
  /**
   * Numbers keyed by filter value. Without it, as before the collection has loaded, the chips
   * appear without numbers.
   */
  counts?: Record<string, number>;
  isGeneratedOnly: boolean;
  onGeneratedOnly: (isOn: boolean) => void;
}

export function GalleryFilters({ filter, onChangeFilter, counts, isGeneratedOnly, onGeneratedOnly }: Props) {
  const { t } = useTranslation();
  // The filter must be one of CHAT_GALLERY_FILTERS. For another value find returns undefined, and
  // the 'glyph' in active check below would throw.
  const active = CHAT_GALLERY_FILTERS.find(({ value }) => value === filter)!;
  return (
    <View style={styles.filters}>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={t('common.filters')}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {CHAT_GALLERY_FILTERS.map(one => {
          // The 'all' chip has no key of its own to look up, so its number comes from sumCounts
          // over the values of counts. A key that is absent gives undefined and hides the number,
          // whereas a count of 0 is still displayed.
          const count = one.value === 'all' ? counts && sumCounts(Object.values(counts)) : counts?.[one.value];
          // Drives both the look of the chip and its checked state for screen readers, so the two
          // agree.
          const isActive = one.value === filter;
          // A filter with a glyph shows only the icon, which is why label is always passed to the
          // button and the chosen filter's name is written out in the line below.
          return (
            <OptionButton
              key={one.value}
              label={t(one.label)}
              isChosen={isActive}
              accessibilityRole="radio"
              accessibilityState={{ checked: isActive }}
              onPress={() => onChangeFilter(one.value)}
            >
              {'glyph' in one ? (
                <GlyphIcon glyph={one.glyph} size={18} color={palette.white} />
              ) : (
                <StyledText size="label">{t(one.label)}</StyledText>
              )}
              {count !== undefined && <Text style={styles.count}>{count}</Text>}
            </OptionButton>
          );
        })}
      </ScrollView>
      <View style={styles.line}>
        <View style={styles.now}>
          {'glyph' in active && <GlyphIcon glyph={active.glyph} size={18} color={palette.blue[100]} />}
          <Text numberOfLines={1} style={styles.title}>
            {t(active.label)}
          </Text>
        </View>
        <PressableElement
          label={t('chatSettings.gallery.generatedOnly')}
          accessibilityRole="switch"
          accessibilityState={{ checked: isGeneratedOnly }}
          onPress={() => onGeneratedOnly(!isGeneratedOnly)}
          style={styles.only}
        >
          <Ionicons aria-hidden name="sparkles" size={14} color={palette.pink[250]} />
          <StyledText>{t('chatSettings.gallery.generatedOnly')}</StyledText>
          <SwitchIcon value={isGeneratedOnly} />
        </PressableElement>
      </View>
    </View>
  );
}

/**
 * The title and its row may both shrink, so a long filter name is cut to one line instead of
 * pushing the switch out of view.
 */
const styles = StyleSheet.create({
  filters: { gap: 6 },
  chips: { gap: 8 },
  count: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  now: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[16], flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  only: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
