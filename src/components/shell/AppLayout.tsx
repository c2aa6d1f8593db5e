import { DarkTheme, type Theme, ThemeProvider, usePathname } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { PortalHost } from '@/components/layout/Portal';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { AccountNotice } from './AccountNotice';
import { isNarrowed } from './contentWidth';
import { DynamicTitle } from './DynamicTitle';
import { GlobalLayers } from './GlobalLayers';
import { ScreenStack } from './ScreenStack';
import { SkipLink } from './SkipLink';
import { AppErrorBoundary } from './start/AppErrorBoundary';
import { useRootHooks } from './start/rootHooks';

/** The frame of every screen: the screens in their column, and above them everything that floats. */
export function AppLayout() {
  const path = usePathname();
  const { isWideLayout } = useLayoutContext();
  useRootHooks(path);
  return (
    <View style={styles.frame}>
      <StatusBar hidden />
      <DynamicTitle />
      <SkipLink />
      <View style={[styles.column, isNarrowed(path, isWideLayout) && styles.narrowed]}>
        <AccountNotice />
        <AppErrorBoundary>
          <ThemeProvider value={theme}>
            <ScreenStack />
          </ThemeProvider>
        </AppErrorBoundary>
      </View>
      <PortalHost />
      <GlobalLayers />
    </View>
  );
}

const ground = palette.navy[750];
const theme: Theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, background: ground, card: ground, border: ground, text: palette.white },
};

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', backgroundColor: palette.navy[950] },
  column: { flex: 1, width: '100%' },
  // Its ground goes on beside it, as far as an upright tablet reaches, and then fades out.
  narrowed: { maxWidth: CONSTRAINED_WIDTH, boxShadow: `0 0 160px 190px ${ground}` },
});
