/*
 * Draws a round button, 56 points wide and high, that shows a mail icon and no text. The label is
 * handed on to PressableElement together with the press handler, so it must still say what the
 * button does.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';

interface Props {
  label: string;
  onPress: () => void;
  /**
   * Left out means enabled; true also halves the opacity.
   */
  disabled?: boolean;
}

export const EmailButton = ({ disabled, ...rest }: Props) => (
  <PressableElement {...rest} disabled={disabled} style={[styles.button, disabled && styles.off]}>
    <Ionicons name="mail-outline" size={24} color={palette.white} />
  </PressableElement>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  off: { opacity: 0.5 },
});
