/*
 * Draws a back button, a position text and a forward button in one of two forms. Inline, the
 * stepper props go to Stepper with the text as its child; floating, the row is built here from two
 * OverPictureButtons. The index is not kept here: a press calls `onChange` with the neighbouring
 * index, and the parent has to pass the new one back.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Stepper } from '@/components/message/Stepper';
import { palette } from '@/constants/palette';
import { OverPictureButton } from './OverPictureButton';

/**
 * `children` is left out because the counter text takes that place.
 */
interface Props extends Omit<ComponentProps<typeof Stepper>, 'children'> {
  /** Where one is. */
  text: string;
  /** Lies over the picture, where `style` puts it. */
  isFloating?: boolean;
  /**
   * Has an effect in the floating form alone.
   */
  style?: StyleProp<ViewStyle>;
}

/** Goes through the pictures, clips or scenes of a reply, under them or over them. */
export function MediaStepper({ text, isFloating = false, style, ...stepper }: Props) {
  const { index, count, previousLabel, nextLabel, onChange } = stepper;
  if (!isFloating) {
    return (
      <Stepper {...stepper}>
        <Text style={styles.counter}>{text}</Text>
      </Stepper>
    );
  }
  // The end checks keep `onChange` within the list: with a count of 3, index 0 disables back and
  // index 2 disables forward. A count of 0 disables both.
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
  counter: {
    minWidth: 36,
    textAlign: 'center',
    color: palette.whiteAlpha[80],
    fontSize: 14,
    fontVariant: ['tabular-nums'],
  },
  floating: { position: 'absolute', flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: palette.blackAlpha[60],
    color: palette.white,
    fontSize: 13,
    fontVariant: ['tabular-nums'],
  },
});
