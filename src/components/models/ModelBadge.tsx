/*
 * Draws a short text in a rounded outline, using one color for both the text and the border so
 * that they match.
 */
import { StyleSheet, Text } from 'react-native';
import { TEXT_SIZES } from '@/constants/textSizes';

export const ModelBadge = ({ color, text }: { color: string; text: string }) => (
  <Text style={[styles.badge, { color, borderColor: color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  badge: {
    ...TEXT_SIZES[12],
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 8,
    borderWidth: 1,
    fontFamily: 'Roboto-Medium',
  },
});
