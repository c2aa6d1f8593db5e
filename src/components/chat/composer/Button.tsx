/*
 * Draws a pill-shaped button with an icon, a text or both. The outer element takes the press and
 * the inner view carries the look, so the area to press is 44 high although the pill is 36.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  children?: ReactNode;
  icon?: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /**
   * Needed when the children are not a plain string, as with an icon alone, because no label can
   * be derived then.
   */
  accessibilityLabel?: string;
}

/**
 * Without children the pill becomes a circle of 36 by 36. The caller's `style` comes last and so
 * overrides the round and disabled looks.
 */
export function Button({ children, icon, onPress, style, textStyle, disabled = false, accessibilityLabel }: Props) {
  return (
    <PressableElement
      {...keepFieldFocusProps}
      label={accessibilityLabel ?? (typeof children === 'string' ? children : undefined)}
      disabled={disabled}
      onPress={onPress}
      style={styles.area}
    >
      <View style={[styles.pill, !children && styles.round, disabled && styles.off, style]}>
        {icon}
        {children && <Text style={[styles.text, textStyle]}>{children}</Text>}
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 44, height: 44, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[30],
    backgroundColor: palette.whiteAlpha[6],
  },
  round: { width: 36, paddingHorizontal: 0, alignSelf: 'center' },
  off: { opacity: 0.4 },
  text: { ...TEXT_SIZES[14], color: palette.white, fontWeight: '600' },
});
