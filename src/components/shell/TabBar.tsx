/*
 * Draws the tab navigator's routes as a floating bar with a gradient rim. The navigator's state
 * says which routes exist and which one is focused, and `TABS` supplies the label and glyph. A
 * press is first announced to the navigator as an event; then it either refreshes the current tab
 * or moves to another one through the router.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { gradients, palette } from '@/constants/palette';
import { currentPlace } from '@/helpers/currentPlace';
import { webStyle } from '@/helpers/webStyle';
import { TABS } from './navigation';
import { useRefresh } from './RefreshProvider';
import { TabGlyph } from './TabGlyph';

/** The floating bar of phones and tablets. It lies over the screen and takes no room from it. */
export function TabBar({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const { triggerRefresh } = useRefresh();
  const { bottom } = useSafeAreaInsets();

  // The event goes out first, so that listeners can hold back the navigation with
  // `preventDefault`. Pressing the focused tab asks for a refresh whether or not a listener did
  // so. The route `index` has the address `/`, while a route `music` becomes `/music`.
  const press = (name: string, key: string, focused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (focused) triggerRefresh(name);
    else if (!event.defaultPrevented) router.navigate(name === 'index' ? '/' : `/${name}`);
  };

  // The outer box spans the full width, but `box-none` lets touches beside the bar reach the
  // screen below. The safe-area inset keeps the bar above the system's own controls.
  return (
    <View style={[styles.place, { bottom }]} pointerEvents="box-none">
      <LinearGradient colors={gradients.blueToSalmon} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.rim}>
        <View role="navigation" style={styles.bar}>
          {state.routes.map(({ key, name }, index) => {
            // A route without an entry still gets its button, but with neither label nor glyph.
            const tab = TABS.find(entry => entry.name === name);
            const focused = state.index === index;
            return (
              <Pressable
                key={key}
                accessibilityRole="button"
                {...currentPlace(focused)}
                accessibilityLabel={tab && t(tab.labelKey)}
                onPress={() => press(name, key, focused)}
                onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              >
                {tab && <TabGlyph name={tab.name} focused={focused} size={30} />}
              </Pressable>
            );
          })}
        </View>
      </LinearGradient>
    </View>
  );
}

/**
 * The rim is the gradient showing through a padding of 4 around the bar: 60 + 2 × 4 gives a height
 * of 68. A radius of 40 exceeds half of that, so the ends are round.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  rim: {
    width: '90%',
    marginBottom: 20,
    padding: 4,
    borderRadius: 40,
    boxShadow: `0 6px 28px ${palette.brandBlueAlpha[60]}`,
  },
  bar: { height: 60, flexDirection: 'row', paddingHorizontal: 6, borderRadius: 40, backgroundColor: palette.gray[775] },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    ...webStyle({ outlineOffset: -6 }),
  },
  pressed: { opacity: 0.7 },
});
