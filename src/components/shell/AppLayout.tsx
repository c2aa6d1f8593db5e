/*
 * Draws the frame around every screen: a full-size gradient background with a centred column that
 * holds the screen stack. The current path and the layout mode decide whether that column is
 * capped in width. The portal host and the global overlays come after the column, outside its
 * width limit and its error boundary, so a crash caught in a screen leaves them mounted.
 */
import { DarkTheme, type Theme, ThemeProvider, usePathname } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { PortalHost } from '@/components/layout/Portal';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { AccountErrorNotice } from './AccountErrorNotice';
import { isPageLimitedToColumn } from './contentWidth';
import { DynamicTitle } from './DynamicTitle';
import { GlobalOverlays } from './GlobalOverlays';
import { ScreenStack } from './ScreenStack';
import { SkipLink } from './SkipLink';
import { AppErrorBoundary } from './start/AppErrorBoundary';
import { useAppBackgroundTasks } from './start/useAppBackgroundTasks';

export function AppLayout() {
  const path = usePathname();
  const { isWideLayout } = useLayoutContext();
  useAppBackgroundTasks(path);
  return (
    <View style={styles.frame}>
      <StatusBar hidden />
      <DynamicTitle />
      <SkipLink />
      <View style={[styles.column, isPageLimitedToColumn(path, isWideLayout) && styles.narrowed]}>
        <AccountErrorNotice />
        <AppErrorBoundary>
          <ThemeProvider value={theme}>
            <ScreenStack />
          </ThemeProvider>
        </AppErrorBoundary>
      </View>
      <PortalHost />
      <GlobalOverlays />
    </View>
  );
}

const ground = palette.navy[750];
/**
 * Built once at module level, so the provider gets the same object on each render and its
 * consumers don't update needlessly.
 */
const theme: Theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, background: ground, card: ground, border: ground, text: palette.white },
};

/**
 * The narrowed style only sets a maximum, so a window below CONSTRAINED_WIDTH is still filled
 * completely.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignItems: 'center',
    backgroundColor: ground,
    ...gradientStyle('to bottom', ...gradients.navyToDeepBlue),
  },
  column: { flex: 1, width: '100%' },
  narrowed: { maxWidth: CONSTRAINED_WIDTH },
});
