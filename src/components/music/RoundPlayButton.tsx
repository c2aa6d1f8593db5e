/*
 * Draws a gradient disc with a play icon, a pause icon or a spinner inside a touch area that may
 * be larger than the disc. What it shows follows entirely from its properties, so the icon changes
 * only when the caller passes a new `isPlaying`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  title?: string;
  isPlaying: boolean;
  /**
   * Takes precedence over the play and pause icons, yet the label still follows `isPlaying`.
   * Presses still reach `onPress` meanwhile.
   */
  isWaiting?: boolean;
  disabled?: boolean;
  onPress: () => void;
  /** Diameter in pixels of the visible button; the touch area has a minimum size. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const FINGER = 44;

export function RoundPlayButton({
  title,
  isPlaying,
  isWaiting = false,
  disabled = false,
  onPress,
  size = 36,
  style,
}: Props) {
  const { t } = useTranslation();
  // Small discs keep a touch area of 44: a size of 36 leaves 4 pixels free on each side.
  const side = Math.max(FINGER, size);
  const name = t(isPlaying ? 'common.pause' : 'common.play');
  // The play triangle is moved right by a sixteenth of the size, 4 pixels at 64, because it looks
  // off-centre otherwise. The symmetrical pause icon isn't moved.
  return (
    <PressableElement
      label={title ? `${name}: ${title}` : name}
      accessibilityState={{ busy: isWaiting }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.place, { width: side, height: side }, disabled && styles.silent, style]}
    >
      <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
        {isWaiting ? (
          <Spinner color={palette.navy[900]} />
        ) : (
          <Ionicons
            aria-hidden
            name={isPlaying ? 'pause' : 'play'}
            size={size * 0.5}
            color={palette.navy[900]}
            style={!isPlaying && { marginLeft: size / 16 }}
          />
        )}
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  silent: { opacity: 0.4 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    ...gradientStyle('135deg', ...gradients.blueToSalmon),
    boxShadow: `0 4px 14px ${palette.blackAlpha[45]}`,
  },
});
