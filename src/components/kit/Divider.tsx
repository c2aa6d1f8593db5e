/*
 * Draws a text between two thin horizontal lines, which share the remaining width equally, so the
 * text stays in the middle.
 */
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export const Divider = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text style={styles.text}>{text}</Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 4 },
  line: { flex: 1, height: 1, backgroundColor: palette.whiteAlpha[12] },
  text: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
});
