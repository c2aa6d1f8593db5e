import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';

export const panelStyles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 16, padding: 20 },
  title: { color: palette.white, fontFamily: 'Poppins-Bold', fontSize: 22 },
  subtitle: { color: palette.whiteAlpha[80], fontSize: 15, lineHeight: 21 },
});
