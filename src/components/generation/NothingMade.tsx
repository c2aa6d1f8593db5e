/*
 * Shows a placeholder for a result that is still to come: the painter, a dashed frame with an
 * icon, a title and a hint. `Painter` is exported as well, and reaches over whatever is placed
 * after it because of its negative bottom margin.
 */
import painter from '@assets/vesk/renvi/renvi_excitement.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Words } from '@/components/kit/Words';
import { palette } from '@/constants/palette';
import { glowStyle } from '@/helpers/look/gradientStyle';

/**
 * The texts are displayed as passed in, so they must already be translated.
 */
interface Props {
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  hint: string;
}

/** Beside a form of which nothing has come yet: where it will be seen, and how to begin. */
export const NothingMade = ({ icon, title, hint }: Props) => (
  <View style={styles.words}>
    <Painter />
    <View style={styles.place}>
      <Ionicons aria-hidden name={icon} size={64} color={palette.blue[100]} />
    </View>
    <Words size="title">{title}</Words>
    <Words size="note" style={styles.hint}>
      {hint}
    </Words>
  </View>
);

/** She looks over the upper edge of whatever stands below her. */
export const Painter = () => <Picture source={painter} contentFit="contain" style={styles.painter} />;

/**
 * With the column's gap of 8, the margin of -48 makes the painter overlap the frame by 40. The
 * glow fades into the frame's own colour with "00" added as alpha, which works only while that
 * colour is written as six hex digits.
 */
const styles = StyleSheet.create({
  words: { width: '100%', alignItems: 'center', gap: 8 },
  place: {
    width: '70%',
    maxWidth: 240,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: palette.blueAlpha[45],
    backgroundColor: palette.navy[650],
    ...glowStyle('circle at 50% 50%', palette.brandBlueAlpha[50], `${palette.navy[650]}00`),
  },
  painter: { width: 170, height: 170, marginBottom: -48 },
  hint: { maxWidth: 320, textAlign: 'center' },
});
