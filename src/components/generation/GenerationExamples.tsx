/*
 * Shows sample pictures in one of two forms, depending on the layout: captioned cards that wrap on
 * wide screens, or a single strip of small squares on phones. Both forms use the same names, texts
 * and picture settings.
 */
import dragon from '@assets/examples/dragon.webp';
import fox from '@assets/examples/fox.webp';
import snail from '@assets/examples/snail.webp';
import whale from '@assets/examples/whale.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';

/**
 * The keys serve as translation names as well, so each one needs a text under
 * `imageGeneration.examples`.
 */
const PICTURES = { fox, whale, dragon, snail } as const;

/** Phones show only the pictures, to leave space for the form. */
export function GenerationExamples() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  return (
    <View style={isWideLayout ? styles.row : styles.strip}>
      {(Object.keys(PICTURES) as (keyof typeof PICTURES)[]).map(name => {
        // Serves as the caption on wide screens and as the alternative text on phones, where no
        // caption is visible.
        const words = t(`imageGeneration.examples.${name}`);
        // `as const` keeps "cover" a literal type; as a plain string it would not fit the prop
        // once spread.
        const picture = { source: PICTURES[name], contentFit: 'cover', transition: 300 } as const;
        if (!isWideLayout) return <Picture key={name} {...picture} alt={words} style={styles.small} />;
        return (
          <View key={name} style={styles.example}>
            <Picture {...picture} style={styles.picture} />
            <StyledText size="small" numberOfLines={3} style={styles.words}>
              {words}
            </StyledText>
          </View>
        );
      })}
    </View>
  );
}

/**
 * In `strip` the squares share the width equally: at 360, four of them with three gaps of 8 get
 * (360 − 24) / 4 = 84 each.
 */
const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: 720, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 14 },
  example: { flexBasis: 110, flexGrow: 1, maxWidth: 165, gap: 6 },
  picture: { width: '100%', aspectRatio: 7 / 9, borderRadius: 12, backgroundColor: palette.navy[650] },
  words: { textAlign: 'center' },
  strip: { flexDirection: 'row', gap: 8 },
  small: { flex: 1, aspectRatio: 1, borderRadius: 12, backgroundColor: palette.navy[650] },
});
