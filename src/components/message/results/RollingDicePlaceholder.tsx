import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { DieIcon } from './DieIcon';

/** Hides a result until the dice animation has ended. */
export const RollingDicePlaceholder = () => (
  <View style={styles.cover}>
    <DieIcon size={20} color={palette.whiteAlpha[60]} />
    <Text style={styles.text}>Rolling…</Text>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 14,
    backgroundColor: '#150E29',
  },
  text: { color: palette.whiteAlpha[70], fontSize: 14 },
});
