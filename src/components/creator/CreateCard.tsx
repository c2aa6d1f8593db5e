/*
 * Draws a pressable picture card with a sentence on it, in which the kind of thing to create
 * stands out in gradient colours. Two flags decide the look: whether the card is alone, and
 * whether the layout is wide. Together they choose the card's size, the text sizes and the way the
 * picture is laid behind the words.
 */
import type { ImageSource } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  picture: ImageSource | number;
  title: string;
  /** Text for screen readers. */
  label?: string;
  colors: readonly string[];
  onPress: () => void;
  /**
   * Without it the card has a fixed height of 80 and a shade over its picture.
   */
  isAlone?: boolean;
}

/** Darkens the picture behind long texts, which would otherwise be hard to read. */
const SHADE = [palette.blackAlpha[60], palette.transparent] as const;
/**
 * Gradient points are fractions of the card: the shade is darkest up to 20% of the width and has
 * gone at 90%.
 */
const LEFT = { x: 0.2, y: 0.5 };
const RIGHT = { x: 0.9, y: 0.5 };

export function CreateCard({ picture, title, label, colors, onPress, isAlone = false }: Props) {
  // The sentence is translated as a whole with a line break where the kind belongs, then cut
  // there: "Start \n now" gives "Start " and " now", and the title is drawn between them.
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  // A lone card on a narrow layout keeps the 3:1 shape instead of the minimum height of 200.
  const isLarge = isAlone && isWideLayout;
  // The second entry replaces the text size of `create`. For a card that is not alone it is false,
  // which React Native skips in a style list.
  const small = [styles.create, isAlone && TEXT_SIZES[isLarge ? 24 : 18]];
  // The title may be in the middle or at the end of the sentence.
  const [before, after = ''] = t('creation.createKind', { kind: '\n' }).split('\n');
  return (
    <PressableElement
      label={label}
      onPress={onPress}
      style={[styles.card, isLarge ? styles.large : isAlone ? styles.alone : styles.beside]}
    >
      {isWideLayout ? (
        <>
          <Picture source={picture} contentFit="cover" contentPosition="left" style={styles.sky} />
          <Picture source={picture} contentFit="cover" style={styles.whole} />
        </>
      ) : (
        <Picture
          source={picture}
          contentFit="cover"
          contentPosition="right"
          style={[StyleSheet.absoluteFill, !isAlone && styles.aside]}
        />
      )}
      {!isAlone && <LinearGradient colors={SHADE} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />}
      <View style={[styles.words, isLarge && styles.largeWords]}>
        {before && <Text style={small}>{before}</Text>}
        <LinearGradientText
          // A screen reader reads the words beside each other, so they need blanks between them.
          text={`${title} `}
          fontSize={isLarge ? 40 : isAlone ? 26 : isWideLayout ? 18 : fontSizeToFitLine(title, 8, 18)}
          colors={colors}
          segments={10}
          direction="vertical"
          numberOfLines={1}
        />
        {after && <Text style={small}>{after.trimStart()}</Text>}
      </View>
    </PressableElement>
  );
}

/**
 * `whole` reaches 6 beyond the card at the top and bottom, where the card cuts it off. On a card
 * 80 high it is 92 high and so 276 wide at 3:1. Its mask fades in over the left 40%, where `sky`
 * shows through from behind.
 */
const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'center', overflow: 'hidden', borderRadius: 16 },
  beside: { height: 80 },
  alone: { aspectRatio: 3 },
  large: { minHeight: 200, borderRadius: 20 },
  aside: { right: -48 },
  sky: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '200%' },
  whole: {
    position: 'absolute',
    top: -6,
    right: 0,
    bottom: -6,
    aspectRatio: 3,
    ...webStyle({ maskImage: 'linear-gradient(to right, transparent, black 40%)' }),
  },
  words: { alignItems: 'flex-start', paddingLeft: 16 },
  largeWords: { paddingLeft: 40 },
  create: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Poppins-Medium' },
});
