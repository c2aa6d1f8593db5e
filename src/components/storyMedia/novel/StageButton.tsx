/*
 * Draws a circular icon button with a translucent dark face for use over a picture. All behaviour,
 * including the handlers and the label, is handed on to Press, and only the size, colours and
 * touch area are set here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';

type Props = Pick<ComponentProps<typeof Press>, 'onPress' | 'onPressIn' | 'onPressOut' | 'accessibilityState'> & {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  /** Less prominent, so that it doesn't distract from the picture. */
  quiet?: boolean;
};

/**
 * The hitSlop widens the touch area by 4 px on each side, from 40 to 48 px, without changing the
 * drawn circle.
 */
export const StageButton = ({ icon, quiet = false, ...press }: Props) => (
  <Press {...press} hitSlop={4} style={[styles.button, quiet && styles.quiet]}>
    <Ionicons name={icon} size={20} color={palette.white} />
  </Press>
);

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: palette.blackAlpha[50],
  },
  quiet: { opacity: 0.3 },
});
