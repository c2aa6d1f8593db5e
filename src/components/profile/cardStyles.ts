import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';

/** The face that every card of the profile tab has. */
export const cardStyles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[5],
  },
});
