/*
 * Shows one tab as a button and decides what a press does: the open tab is refreshed, another one
 * is navigated to. Either way the navigator's own press event is emitted first, so that its
 * listeners hear of it.
 */
import { router } from 'expo-router';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { currentPageAccessibilityProps } from '@/helpers/device/currentPageProps';
import { webStyle } from '@/helpers/look/webStyle';
import { TAB_BAR_ENTRIES } from '../navigation';
import { TabGlyph } from './TabGlyph';

interface Props {
  name: string;
  routeKey: string;
  focused: boolean;
  navigation: BottomTabBarProps['navigation'];
  triggerRefresh: (name: string) => void;
}

/**
 * Memoized, so that a tab change renders only the buttons whose props differ, as long as the
 * functions passed in stay the same.
 */
export const TabButton = memo(function TabButton({ name, routeKey, focused, navigation, triggerRefresh }: Props) {
  const { t } = useTranslation();
  // A route without an entry still gets a button, but with no label or glyph, and its path is
  // derived from its name.
  const tab = TAB_BAR_ENTRIES.find(entry => entry.name === name);

  const press = () => {
    const event = navigation.emit({ type: 'tabPress', target: routeKey, canPreventDefault: true });
    // A listener that prevents the default stops the navigation, but not the refresh of the open
    // tab.
    if (focused) triggerRefresh(name);
    else if (!event.defaultPrevented) router.navigate(tab?.route ?? `/${name}`);
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tab && t(tab.labelKey)}
      {...currentPageAccessibilityProps(focused)}
      onPress={press}
      onLongPress={() => navigation.emit({ type: 'tabLongPress', target: routeKey })}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {tab && <TabGlyph name={tab.name} focused={focused} size={30} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    ...webStyle({ outlineOffset: -6 }),
  },
  pressed: { opacity: 0.7 },
});
