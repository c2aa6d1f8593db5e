/*
 * Draws a gifter's round avatar at the size the caller asks for. A cover with a URL is shown as a
 * picture; without one, the gifter's letter stands on a disc in their colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { gifterAt } from './gifter';

interface Props {
  gifter: ReturnType<typeof gifterAt>;
  size: number;
  letterSize: number;
}

/** The picture of a gifter, or the letter that their name begins with. */
export function Face({ gifter: { cover, letter, color }, size, letterSize }: Props) {
  // A radius of half the size makes a circle, 20 for a size of 40. Picture and disc share this
  // style, so both take up the same space.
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
