/*
 * Gives the screens of a native stack their shared dark look, with a header that has no shadow and
 * uses the application's own back button.
 */
import type { NativeStackNavigationOptions } from 'expo-router';
import { palette } from '@/constants/palette';
import { HeaderBackButton } from './HeaderBackButton';

export const stackOptions: NativeStackNavigationOptions = {
  contentStyle: { backgroundColor: palette.navy[950] },
  headerStyle: { backgroundColor: palette.navy[750] },
  headerShadowVisible: false,
  headerTintColor: palette.white,
  headerTitleStyle: { color: palette.white, fontFamily: 'Poppins-Medium' },
  headerLeft: () => <HeaderBackButton />,
};
