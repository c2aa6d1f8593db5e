/*
 * Shared frame and heading styles for profile panels, centred and at most 720 wide on large
 * windows.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export const panelStyles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 16, padding: 20 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
  subtitle: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80] },
});
