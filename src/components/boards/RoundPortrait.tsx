/*
 * Draws a round portrait: the cover picture if it has a URL, otherwise a letter on a coloured
 * disc. Both variants share the same size, so the layout does not depend on which one is shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { MediaRef } from '@/types/common';

export interface PortraitSource {
  cover?: MediaRef | null;
  /** If there is no picture, this letter is shown on a disc in `color`. */
  letter: string;
  color: string;
}

interface Props {
  portrait: PortraitSource;
  size: number;
  /**
   * Used by the letter disc alone; a picture ignores it.
   */
  letterSize: number;
}

export function RoundPortrait({ portrait: { cover, letter, color }, size, letterSize }: Props) {
  // A radius of half the size makes the square a circle: 56 gives 28.
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (cover?.url) return <Picture source={coverCardUrl(cover)} style={round} />;
  return (
    <View style={[styles.disc, round, { backgroundColor: color }]}>
      <Text style={[styles.letter, { fontSize: letterSize }]}>{letter}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  letter: { color: palette.white, fontFamily: 'Poppins-Bold' },
});
