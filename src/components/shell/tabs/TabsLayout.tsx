/*
 * Lays out the main tabs for all window sizes. A desktop layout has the sidebar beside the content
 * and no tab bar; other layouts have the tab bar instead. The tabs come from TAB_BAR_ENTRIES, and
 * each screen is wrapped in its placeholder, container and translations loader. RefreshProvider
 * surrounds everything, because the bar triggers refreshes that the screens read.
 */
import { Tabs } from 'expo-router/js-tabs';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { RefreshProvider } from '@/components/layout/RefreshProvider';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { DESKTOP_READY_ROUTES } from '@/constants/routes';
import type { MainTabName } from '@/constants/tabImages';
import { MAX_WIDTH } from '@/constants/window';
import { DesktopSidebar } from '../desktop/DesktopSidebar';
import { MainScreenPlaceholder } from '../MainScreenPlaceholder';
import { TAB_BAR_ENTRIES } from '../navigation';
import { ScreenContainer } from '../ScreenContainer';
import { ScreenPlaceholderContext } from '../ScreenPlaceholderContext';
import { wrapScreenInTranslationsLoader } from '../start/TranslationsLoader';
import { TabBar } from './TabBar';

/**
 * Created once outside the component, so that the layout function keeps its identity across
 * renders.
 */
const inTexts = wrapScreenInTranslationsLoader('index');
/**
 * The placeholder's context is outermost, so that the container and the translations loader can
 * read it as well as the screen.
 */
const screenLayout: typeof inTexts = screen => (
  <ScreenPlaceholderContext value={<MainScreenPlaceholder name={screen.route.name as MainTabName} />}>
    <ScreenContainer>{inTexts(screen)}</ScreenContainer>
  </ScreenPlaceholderContext>
);

export function TabsLayout() {
  const { isDesktopLayout, isTabletLayout } = useLayoutContext();
  // Applies only to tabs missing from DESKTOP_READY_ROUTES. The desktop layout takes precedence
  // over the tablet one, and in other windows undefined leaves the width unlimited.
  const narrow = isDesktopLayout ? MAX_WIDTH : isTabletLayout ? CONSTRAINED_WIDTH : undefined;
  return (
    <RefreshProvider>
      <View style={styles.window}>
        {isDesktopLayout && <DesktopSidebar />}
        <View style={styles.content}>
          <Tabs
            tabBar={props => !isDesktopLayout && <TabBar {...props} />}
            screenLayout={screenLayout}
            // The tab bar is displayed at the bottom, but comes first in the keyboard's focus order.
            screenOptions={{ headerShown: false, sceneStyle: styles.scene, tabBarPosition: 'top' }}
          >
            {TAB_BAR_ENTRIES.map(({ name }) => (
              <Tabs.Screen
                key={name}
                name={name}
                options={{ sceneStyle: [styles.scene, !DESKTOP_READY_ROUTES.includes(name) && { maxWidth: narrow }] }}
              />
            ))}
          </Tabs>
        </View>
      </View>
    </RefreshProvider>
  );
}

/**
 * A scene takes the full width up to its maximum, and alignSelf centers it in the space that
 * remains.
 */
const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: 'row', backgroundColor: palette.navy[950] },
  content: { flex: 1 },
  scene: { width: '100%', alignSelf: 'center', backgroundColor: palette.navy[950] },
});
