/*
 * Shows one count of a profile as a number above its label. With a handler the pair becomes
 * pressable, and without one it is a plain `View` with the same style, so both kinds line up in a
 * row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatMessageCount } from '@/helpers/text/format';

interface Props {
  value: number;
  label: string;
  /**
   * Applies only outside the desktop layout, where the parent picks one size for all its labels;
   * `largeLabel` replaces it on desktop.
   */
  labelSize: number;
  isDesktop?: boolean;
  onPress?: (() => void) | null;
}

export function StatItem({ value, label, labelSize, isDesktop = false, onPress }: Props) {
  const content = (
    <>
      <Text style={[styles.value, isDesktop && styles.largeValue]}>{formatMessageCount(value)}</Text>
      <Text numberOfLines={1} style={[styles.label, isDesktop ? styles.largeLabel : { fontSize: labelSize }]}>
        {label}
      </Text>
    </>
  );
  return onPress ? (
    <PressableElement onPress={onPress} style={styles.item}>
      {content}
    </PressableElement>
  ) : (
    <View style={styles.item}>{content}</View>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 44, flexShrink: 1, justifyContent: 'center' },
  value: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Poppins-Bold' },
  largeValue: TEXT_SIZES[22],
  label: { color: palette.whiteAlpha[80], lineHeight: 17 },
  largeLabel: TEXT_SIZES[14],
});
