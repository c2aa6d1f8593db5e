/*
 * Shows a centred strip with an icon and one line of text. The icon depends on the purpose's type,
 * a person for a character and a book otherwise, while the caller supplies the finished,
 * translated text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import type { Purpose } from './usePurpose';

/** Says whom something is made for. */
export const Banner = ({ purpose, text }: { purpose: Purpose; text: string }) => (
  <View style={styles.banner}>
    <Ionicons
      aria-hidden
      name={purpose.type === 'character' ? 'person-outline' : 'book-outline'}
      size={17}
      color={palette.blue[100]}
    />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * `flexShrink` lets a long text give way and be cut off within its single line, instead of pushing
 * the icon out.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 9,
    backgroundColor: palette.blueAlpha[20],
  },
  text: { flexShrink: 1, color: palette.white, fontSize: 14, lineHeight: 20 },
});
