/*
 * Draws the bar above the appearance editor with an active appearance tab and a disabled inventory
 * tab marked as coming soon. Which tab is selected is fixed in the markup, so the component holds
 * no state and reports no presses. Its one input, isWide, changes the sizing and the way the
 * notice is laid out.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

export function AppearanceAndInventoryTabs({ isWide }: { isWide: boolean }) {
  const { t } = useTranslation();
  // On narrow screens the two tabs share the width equally; on wide ones each is as wide as its
  // content plus 18 of padding on either side. The inventory notice follows suit: a short text in
  // a pill beside the label when wide, a longer text under it when narrow.
  const width = isWide ? styles.own : styles.equal;
  return (
    <View role="tablist" style={[styles.bar, isWide && styles.wide]}>
      <PressableElement
        accessibilityRole="tab"
        accessibilityState={{ selected: true }}
        style={[styles.tab, styles.chosen, width]}
      >
        <GlyphIcon glyph={['community', 'hanger']} size={20} color={palette.pink[250]} />
        <StyledText size="label">{t('loadout.appearance')}</StyledText>
      </PressableElement>
      <PressableElement
        accessibilityRole="tab"
        accessibilityState={{ selected: false }}
        disabled
        style={[styles.tab, width]}
      >
        <GlyphIcon glyph={['community', 'bag-personal-outline']} size={20} color={palette.blueGray[200]} />
        <View style={isWide && styles.line}>
          <StyledText size="label" style={styles.quiet}>
            {t('loadout.inventory')}
          </StyledText>
          <StyledText size="small" style={[styles.quiet, isWide && styles.pill]}>
            {t(isWide ? 'loadout.soon' : 'loadout.comingSoon')}
          </StyledText>
        </View>
      </PressableElement>
    </View>
  );
}

/**
 * Every tab has a 2 pixel transparent bottom border and chosen merely recolours it, so marking a
 * tab does not change its height. The pill needs the hidden overflow for its background to follow
 * the rounded corners on all platforms.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  wide: { width: '100%', maxWidth: 1080, alignSelf: 'center', paddingHorizontal: 16 },
  tab: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  chosen: { borderBottomColor: palette.pink[250] },
  equal: { flex: 1 },
  own: { paddingHorizontal: 18 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  quiet: { color: palette.blueGray[200] },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[10],
  },
});
