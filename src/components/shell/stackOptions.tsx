import type { NativeStackNavigationOptions } from 'expo-router';
import { palette } from '@/constants/palette';
import { HeaderBack } from './HeaderBack';

/** The look that every stack of the application shares. */
export const stackOptions: NativeStackNavigationOptions = {
  contentStyle: { backgroundColor: palette.navy[950] },
  headerStyle: { backgroundColor: palette.navy[750] },
  headerShadowVisible: false,
  headerTintColor: palette.white,
  headerTitleStyle: { color: palette.white, fontFamily: 'Poppins-Medium' },
  headerLeft: () => <HeaderBack />,
};
