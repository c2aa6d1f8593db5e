/*
 * Draws a ringed round portrait of a referred friend, with the first letter of the name, or a
 * question mark without one, as its letter.
 */
import { StyleSheet, View } from 'react-native';
import { RoundPortrait } from '@/components/boards/RoundPortrait';
import { palette } from '@/constants/palette';
import { getAvatarColor } from '@/helpers/text/markdownToPlainText';
import type { MediaRef } from '@/types/common';

interface Props {
  name: string | undefined;
  cover?: MediaRef | null;
  /** Position in the list. It determines the avatar's colour if the friend has no name. */
  index: number;
  size: number;
}

/**
 * The portrait is 4 smaller than `size` to leave room for the 2-wide border on both sides: at size
 * 40 it is 36 wide, and the ring has a radius of 20.
 */
export const ReferredFriendAvatar = ({ name, cover, index, size }: Props) => (
  <View aria-hidden style={[styles.ring, { borderRadius: size / 2 }]}>
    <RoundPortrait
      portrait={{ cover, letter: name?.[0]?.toUpperCase() ?? '?', color: getAvatarColor(name, index) }}
      size={size - 4}
      letterSize={size * 0.33}
    />
  </View>
);

const styles = StyleSheet.create({ ring: { borderWidth: 2, borderColor: palette.whiteAlpha[25] } });
