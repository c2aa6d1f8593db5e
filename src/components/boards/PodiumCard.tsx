/*
 * Draws one place of a ranking as a pressable card with a rank badge, a ringed portrait, a name
 * and a value. The rank decides the colour, the background fade, the portrait size and whether a
 * crown appears. Callers can insert content between name and value and below the value.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { getOrdinalSuffix } from '@/helpers/text/format';
import { getRankColor } from '@/helpers/text/markdownToPlainText';
import { type PortraitSource, RoundPortrait } from './RoundPortrait';

interface Props {
  /**
   * Counted from 1; it also indexes the fades below.
   */
  rank: number;
  /**
   * Width of the card without its side margins of 4.
   */
  width: number;
  portrait: PortraitSource;
  /** Author of the ranked work, shown as a small portrait beside the work's picture. */
  maker?: PortraitSource;
  name: string;
  value: string;
  /**
   * Draws an outline around the card of the current user's own entry.
   */
  isOwn?: boolean;
  label: string;
  hint?: string;
  disabled?: boolean;
  onPress: () => void;
  /** Shown between the name and the value. */
  about?: ReactNode;
  children?: ReactNode;
}

/**
 * In rank order from first to third; other ranks fall back to the default fade.
 */
const FADES = [gradients.podiumGoldFade, gradients.podiumSilverFade, gradients.podiumBronzeFade];
/**
 * Compared with the window width, not the card width.
 */
const NARROW = 380;

/**
 * `card` gathers the props not named here: `disabled`, `onPress`, `about` and `children`.
 */
export function PodiumCard({ rank, width, portrait, maker, name, value, isOwn, label, hint, ...card }: Props) {
  const isNarrow = useWindowDimensions().width < NARROW;
  const color = getRankColor(rank);
  const fade = FADES[rank - 1] ?? gradients.podiumDefaultFade;
  // First place gets 72, or 60 in a narrow window; the others get 56, or 48. The ring adds 8 to
  // the size and half of that to the radius, so 72 gives a circle 80 wide with a radius of 40.
  const size = (rank === 1 ? 72 : 56) - (isNarrow ? (rank === 1 ? 12 : 8) : 0);
  // The maker's portrait scales along: 72 gives 30 and 56 gives 24 after rounding.
  const small = Math.round(size * 0.42);
  return (
    <CardLink
      disabled={card.disabled}
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={card.onPress}
      style={[
        styles.card,
        gradientStyle('to bottom', ...fade),
        { width },
        rank === 1 && styles.first,
        isOwn && styles.own,
      ]}
    >
      <View style={styles.content}>
        {rank === 1 && <MaterialCommunityIcons name="crown" size={28} color={color} />}
        <View style={[styles.place, { backgroundColor: color }]}>
          <Text style={styles.placeText}>{`${rank}${getOrdinalSuffix(rank)}`}</Text>
        </View>
        <View
          style={[
            styles.ring,
            gradientStyle('135deg', color, `${color}66`),
            { width: size + 8, height: size + 8, borderRadius: size / 2 + 4 },
          ]}
        >
          <RoundPortrait portrait={portrait} size={size} letterSize={size * 0.36} />
          {maker && (
            <View style={styles.maker}>
              <RoundPortrait portrait={maker} size={small} letterSize={small * 0.45} />
            </View>
          )}
        </View>
        <Text numberOfLines={2} style={[styles.name, { maxWidth: isNarrow ? 84 : Math.max(100, width - 24) }]}>
          {name}
        </Text>
        {card.about}
        <Text style={[styles.value, { color }]}>{value}</Text>
        {card.children}
      </View>
    </CardLink>
  );
}

/**
 * `first` has a bottom margin, which raises the winner's card where a row aligns its cards at the
 * bottom. `maker` is positioned over the lower right edge of the ring, and its border separates
 * the two portraits.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 4, borderRadius: 16 },
  own: { boxShadow: `0 0 0 2px ${palette.blue[100]}` },
  content: { alignItems: 'center', gap: 6, paddingHorizontal: 4, paddingVertical: 12 },
  first: { marginBottom: 16 },
  place: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 8 },
  placeText: { ...TEXT_SIZES[12], color: palette.black, fontFamily: 'Poppins-Bold' },
  ring: { alignItems: 'center', justifyContent: 'center' },
  maker: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    borderWidth: 2,
    borderRadius: 99,
    borderColor: palette.navy[850],
  },
  name: { ...TEXT_SIZES[12], color: palette.white, fontFamily: 'Poppins-Medium', textAlign: 'center' },
  value: { ...TEXT_SIZES[14], fontFamily: 'Poppins-Bold' },
});
