/*
 * A pressable option with a look of its own for chosen and disabled. It keeps no state: the parent
 * decides through `isChosen` and handles the press through the passed-on props.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from '../PressableElement';

interface Props extends ComponentProps<typeof PressableElement> {
  /**
   * Shown after `children`, so an icon passed as a child stands before the text.
   */
  text?: string;
  textSize?: number;
  isChosen: boolean;
}

/**
 * `disabled` is taken out of the props because it is needed twice, for the press and for the look.
 * The caller's `style` comes last and wins.
 */
export const OptionButton = ({ text, textSize = 15, isChosen, disabled, style, children, ...press }: Props) => (
  <PressableElement
    {...press}
    disabled={disabled}
    style={[styles.option, isChosen && styles.chosen, disabled && styles.off, style]}
  >
    {children as React.ReactNode}
    {text !== undefined && <Text style={[styles.text, { fontSize: textSize }]}>{text}</Text>}
  </PressableElement>
);

/**
 * `off` changes only the opacity, so a disabled option still shows whether it is chosen.
 */
const styles = StyleSheet.create({
  option: {
    minWidth: 50,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  chosen: { borderColor: palette.blue[100], backgroundColor: palette.blue[375] },
  off: { opacity: 0.45 },
  text: { flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium', textAlign: 'center' },
});
