/*
 * Draws one pressable card for a way to earn credits: a picture or icon on the left, title and
 * subtitle in the middle, and a state-dependent element on the right. It holds no state; the
 * parent passes disabled and loading and handles the press.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';
import { RewardTag } from '../RewardTag';

export interface EarnCardProps {
  /**
   * Used only if there is no image; with neither, the tinted square stays empty.
   */
  icon?: Glyph;
  image?: number;
  title: string;
  subtitle: string;
  /** Number of available tasks. */
  badge?: string;
  /**
   * Shown with a plus sign, so 50 becomes "+50". Only undefined counts as no reward and gives an
   * arrow instead; 0 would show "+0".
   */
  reward?: number | string;
  /**
   * Blocks presses and fades the icon and the reward.
   */
  disabled?: boolean;
  /**
   * Blocks presses too, but without fading, and puts a spinner in place of the reward or arrow.
   */
  loading?: boolean;
  /**
   * Enlarges the card, its icon and the square behind it; an image keeps its size.
   */
  isLarge?: boolean;
  onPress: () => void;
}

export function EarnCard({
  icon,
  image,
  title,
  subtitle,
  badge,
  reward,
  disabled,
  loading,
  isLarge,
  onPress,
}: EarnCardProps) {
  // The right end is chosen in a fixed order: the spinner wins over the reward, and the reward
  // over the arrow. The press lock and the accessibility state use the same condition, so screen
  // readers hear of a card that can't be pressed. The badge is hidden from them.
  return (
    <PressableElement
      disabled={disabled || loading}
      accessibilityState={{ disabled: disabled || loading, busy: loading }}
      onPress={onPress}
      style={[styles.card, isLarge && styles.large]}
    >
      <View style={[styles.sign, isLarge && styles.largeSign, disabled && styles.off]}>
        {image ? (
          <Picture source={image} contentFit="contain" style={styles.image} />
        ) : (
          icon && <GlyphIcon glyph={icon} size={isLarge ? 34 : 26} color={palette.blue[100]} />
        )}
      </View>
      <View style={styles.words}>
        <StyledText size="title" numberOfLines={2} style={disabled && styles.still}>
          {title}
        </StyledText>
        <StyledText size="note">{subtitle}</StyledText>
      </View>
      {loading ? (
        <Spinner />
      ) : reward === undefined ? (
        <Ionicons aria-hidden name="chevron-forward" size={20} color={palette.whiteAlpha[60]} />
      ) : (
        <RewardTag text={`+${reward}`} style={disabled && styles.off} />
      )}
      {badge && (
        <View aria-hidden style={styles.badge}>
          <StyledText style={styles.count}>{badge}</StyledText>
        </View>
      )}
    </PressableElement>
  );
}

/**
 * The badge lies outside the row's layout and sticks out 7 above the card's top edge, so a parent
 * that clips its content would cut it off. Its minimum width keeps a single digit in a pill, while
 * longer text widens it. A disabled title changes colour rather than opacity, which keeps it
 * easier to read than the faded icon.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 84,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.blueAlpha[20],
    backgroundColor: palette.navy[650],
  },
  sign: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.blueAlpha[15],
  },
  large: { gap: 20, minHeight: 116, paddingHorizontal: 24 },
  largeSign: { width: 68, height: 68, borderRadius: 20 },
  image: { width: 44, height: 44 },
  words: { flex: 1, gap: 2 },
  off: { opacity: 0.45 },
  still: { color: palette.whiteAlpha[70] },
  badge: {
    position: 'absolute',
    top: -7,
    right: 14,
    minWidth: 24,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderRadius: 99,
    backgroundColor: palette.pink[250],
  },
  count: { ...TEXT_SIZES[13], color: palette.navy[950], fontFamily: 'Roboto-Bold', fontWeight: 'bold' },
});
