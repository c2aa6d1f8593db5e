/*
 * Holds the card and heading looks that the insight cards share, with slightly more padding on the
 * web than on native.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';

export const cardStyles = StyleSheet.create({
  card: { gap: 14, padding: IS_WEB ? 20 : 16, borderRadius: 16, backgroundColor: palette.whiteAlpha[8] },
  heading: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
});
