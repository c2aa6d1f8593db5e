/*
 * Shows sample pictures, each with the words that belong to it, in a centred grid that wraps on
 * narrow screens. Pictures and translated words are joined by the same name.
 */
import dragon from '@assets/examples/dragon.webp';
import fox from '@assets/examples/fox.webp';
import snail from '@assets/examples/snail.webp';
import whale from '@assets/examples/whale.webp';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Words } from '@/components/kit/Words';
import { palette } from '@/constants/palette';

/**
 * Each key also ends the translation key `imageGeneration.examples.<name>`, so a new picture needs
 * a text there. The order of the keys is the order on screen.
 */
const PICTURES = { fox, whale, dragon, snail } as const;

/** What a few words can become, for whoever has made nothing yet. */
export function Examples() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {(Object.keys(PICTURES) as (keyof typeof PICTURES)[]).map(name => (
        <View key={name} style={styles.example}>
          <Picture source={PICTURES[name]} contentFit="cover" transition={300} style={styles.picture} />
          <Words size="small" numberOfLines={3} style={styles.words}>
            {t(`imageGeneration.examples.${name}`)}
          </Words>
        </View>
      ))}
    </View>
  );
}

/**
 * One row of four needs 4 × 110 + 3 × 14 = 482. At their full width of 165 they take 702 of the
 * 720 allowed.
 */
const styles = StyleSheet.create({
  // Four side by side, or two above two.
  row: { width: '100%', maxWidth: 720, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 14 },
  example: { flexBasis: 110, flexGrow: 1, maxWidth: 165, gap: 6 },
  picture: { width: '100%', aspectRatio: 7 / 9, borderRadius: 12, backgroundColor: palette.navy[650] },
  words: { textAlign: 'center' },
});
