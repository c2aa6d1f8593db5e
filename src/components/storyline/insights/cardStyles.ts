import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';

export const cardStyles = StyleSheet.create({
  card: { gap: 14, padding: IS_WEB ? 20 : 16, borderRadius: 16, backgroundColor: palette.whiteAlpha[8] },
  heading: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 16 },
});
