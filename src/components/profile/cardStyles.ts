/*
 * Gives cards one shared look with padding, rounded corners, a thin border and a faint background.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';

export const cardStyles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[5],
  },
});
