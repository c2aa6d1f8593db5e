/*
 * Fills the place of an empty list with a picture or an icon, a text and optional children such as
 * a button. The text is split at its first line break into title and explanation. The large
 * variant enlarges picture and text, puts a glow behind the picture and moves the scene down on
 * high windows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import type { Glyph } from '@/types/glyph';
import { GlyphIcon } from './Glyph';
import { Picture } from './Picture';

/**
 * The `never` fields make the compiler demand either a picture or an icon, and refuse both
 * together.
 */
type Props = ({ picture: number; icon?: never } | { picture?: never; icon: Glyph }) & {
  /** The first line is shown as the title, the others as its explanation. */
  text: string;
  isLarge?: boolean;
  children?: ReactNode;
};

export function EmptyListMessage({ picture, icon, text, isLarge = false, children }: Props) {
  const { height } = useWindowDimensions();
  // Without a line break this is -1, and the whole text is shown without a title. For "None\nAdd
  // one" it is 4: "None" becomes the title, and the rest keeps its line break, which puts it on
  // the next line.
  const end = text.indexOf('\n');
  return (
    <View
      style={[
        styles.scene,
        icon && styles.small,
        isLarge && [styles.large, { paddingTop: 48 + Math.max(0, height - MIN_HEIGHT_FOR_CENTRING_PX) / 2 }],
      ]}
    >
      {icon ? (
        <GlyphIcon glyph={icon} size={48} color={palette.blueAlpha[45]} />
      ) : (
        <View style={isLarge && styles.light}>
          <Picture source={picture} contentFit="contain" style={[styles.picture, isLarge && styles.largePicture]} />
        </View>
      )}
      <Text role="status" style={[styles.text, isLarge && styles.largeText]}>
        {end > 0 && <Text style={[styles.title, isLarge && styles.largeTitle]}>{text.slice(0, end)}</Text>}
        {text.slice(Math.max(0, end))}
      </Text>
      {children}
    </View>
  );
}

/**
 * Half of the height above this is added to the top padding of the large variant: a window of 1000
 * pixels gets 48 + 50 = 98, one of 900 or less gets 48.
 */
const MIN_HEIGHT_FOR_CENTRING_PX = 900;

const styles = StyleSheet.create({
  scene: { alignItems: 'center', gap: 16, paddingVertical: 24 },
  small: { paddingVertical: 48, paddingHorizontal: 24 },
  large: { gap: 20, paddingVertical: 48 },
  picture: { width: 180, height: 180 },
  largePicture: { width: 280, height: 280 },
  light: {
    alignItems: 'center',
    width: 560,
    maxWidth: '100%',
    ...radialGradientStyle('closest-side at 50% 50%', palette.indigoLightAlpha[20], palette.indigoLightAlpha[0]),
  },
  text: {
    ...TEXT_SIZES[15],
    maxWidth: 340,
    color: palette.blueGray[200],
    fontFamily: 'Poppins-Regular',
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
  largeTitle: TEXT_SIZES[20],
  largeText: { ...TEXT_SIZES[18], maxWidth: 440 },
});
