/*
 * Lets the user page through a list by index, with the position shown between two arrows.
 * PreviousNextButtons does the drawing when the control sits in the layout; with `isFloating`, an
 * absolutely positioned row replaces it. The parent owns both index and text and has to derive
 * them from the same value, as SplitPanel does.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { OverPictureButton } from '@/components/kit/OverPictureButton';
import { PreviousNextButtons } from '@/components/message/PreviousNextButtons';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

interface Props extends Omit<ComponentProps<typeof PreviousNextButtons>, 'children'> {
  /** Position of the current item, such as "2 / 5". */
  text: string;
  isFloating?: boolean;
  /**
   * Has to supply the offsets of the floating row, whose own style is absolute but sets none. The
   * inline form ignores it.
   */
  style?: StyleProp<ViewStyle>;
}

export function PreviousNextMediaButtons({ text, isFloating = false, style, ...stepper }: Props) {
  // Read from `stepper` and not in the parameter list, so that the object stays complete for the
  // spread below.
  const { index, count, previousLabel, nextLabel, onChange } = stepper;
  if (!isFloating) {
    return (
      <PreviousNextButtons {...stepper}>
        <Text style={styles.counter}>{text}</Text>
      </PreviousNextButtons>
    );
  }
  // `index` counts from 0: of 5 items, index 4 meets 4 >= 5 - 1 and disables forward. With a
  // single item both buttons are disabled.
  return (
    <View style={[styles.floating, style]}>
      <OverPictureButton
        icon="chevron-back"
        label={previousLabel}
        disabled={index <= 0}
        onPress={() => onChange(index - 1)}
      />
      <Text style={styles.badge}>{text}</Text>
      <OverPictureButton
        icon="chevron-forward"
        label={nextLabel}
        disabled={index >= count - 1}
        onPress={() => onChange(index + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { ...TEXT_STYLES.text, minWidth: 36, textAlign: 'center', fontVariant: ['tabular-nums'] },
  floating: { position: 'absolute', flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: palette.blackAlpha[60],
    color: palette.white,
    fontVariant: ['tabular-nums'],
  },
});
