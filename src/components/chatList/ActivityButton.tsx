/*
 * Draws an activity button in one of two layouts: on desktop a row with a framed thumbnail beside
 * the title, elsewhere a square picture with the title laid over its lower part. Both use the same
 * gradient text element, and the gradient's colours also paint the desktop frame. The press
 * handler and accessible label are shared by the two.
 */
import type { ImageSource } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  imageLink: ImageSource | number;
  onPress: () => void;
  title: string;
  fontSize: number;
  gradientColors: readonly string[];
  /**
   * Moves the caption sideways in the small layout only. It is applied as a transform, so the
   * picture and the button keep their place and size.
   */
  left?: number;
  isDesktop: boolean;
}

export function ActivityButton({ imageLink, onPress, title, fontSize, gradientColors, left = 0, isDesktop }: Props) {
  const { t } = useTranslation();
  // An empty title makes this `false`, which React renders as nothing, so the picture then stands
  // alone.
  const text = title !== '' && (
    <LinearGradientText
      text={title}
      fontSize={fontSize}
      segments={12}
      direction="vertical"
      colors={gradientColors}
      numberOfLines={1}
    />
  );
  return (
    <PressableElement
      label={t('activityCard.button', { title })}
      onPress={onPress}
      style={isDesktop ? styles.card : styles.tile}
    >
      {isDesktop ? (
        <>
          <View style={[styles.frame, gradientStyle('to bottom', ...gradientColors)]}>
            <View style={styles.window}>
              <Picture source={imageLink} contentFit="cover" contentPosition="top" style={styles.enlarged} />
            </View>
          </View>
          {text}
        </>
      ) : (
        <>
          <Picture source={imageLink} style={styles.picture} />
          <View style={[styles.caption, { transform: [{ translateX: left }] }]}>{text}</View>
        </>
      )}
    </PressableElement>
  );
}

/**
 * In a card 80 high with a border of 1, this leaves (80 - 2 - 66) / 2 = 6 above and below the
 * thumbnail, near the side padding of 7.
 */
const THUMB = 66;

/**
 * The frame's padding of 2 lets its gradient show as a ring around a window of 66 - 4 = 62, whose
 * radius of 12 - 2 = 10 keeps the corners parallel. The picture is about 87 × 99 in there, centred
 * horizontally and starting at the top, so the window cuts off its sides and bottom.
 */
const styles = StyleSheet.create({
  tile: { flexShrink: 1, width: 80, height: 80 },
  picture: { width: '100%', height: 80, borderRadius: 16 },
  caption: { position: 'absolute', right: 0, bottom: 12, left: 0, alignItems: 'center' },
  card: {
    flex: 1,
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 7,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[5],
  },
  frame: { width: THUMB, height: THUMB, padding: 2, borderRadius: 12 },
  window: { flex: 1, alignItems: 'center', overflow: 'hidden', borderRadius: 12 - 2 },
  enlarged: { width: '140%', height: '160%' },
});
