/*
 * Draws a round button that shows play, pause or a spinner and reports presses to its caller. It
 * keeps no state of its own: the caller passes in what is playing and changes that in response to
 * `onPress`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/kit/Press';
import { Spinner } from '@/components/kit/Spinner';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  /** What would be heard. */
  title?: string;
  isPlaying: boolean;
  /**
   * Swaps the icon for a spinner and marks the button as busy, but doesn't block presses; a caller
   * that can't take a second one must ignore it or set `disabled`.
   */
  isWaiting?: boolean;
  /** There is nothing to hear. */
  disabled?: boolean;
  onPress: () => void;
  /** Of the disc; what answers the finger is never smaller than that. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const FINGER = 44;

/** The shining disc that begins music and halts it. */
export function PlayDisc({ title, isPlaying, isWaiting = false, disabled = false, onPress, size = 36, style }: Props) {
  const { t } = useTranslation();
  // The default disc of 36 sits centred in a touch area of 44, while one of 60 fills its area
  // exactly.
  const side = Math.max(FINGER, size);
  // Names what a press will do, not the present state, so a playing song is labelled with "pause".
  const name = t(isPlaying ? 'common.pause' : 'common.play');
  return (
    <Press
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
            // The triangle's weight is on its left.
            style={!isPlaying && { marginLeft: size / 16 }}
          />
        )}
      </View>
    </Press>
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
