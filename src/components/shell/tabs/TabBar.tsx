/*
 * Draws the floating tab bar: a pill with a gradient rim and one button per route, above a fade
 * that darkens the page behind it. The navigator's state decides which button is focused, and the
 * buttons get the navigation object and the refresh function to act on presses themselves. The
 * container lets touches beside the pill through to the page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { TabButton } from './TabButton';

export function TabBar({ state, navigation }: BottomTabBarProps) {
  const { triggerRefresh } = useRefresh();
  // Raises the bar above the safe area, while the fade gets the negative value to reach the
  // window's edge again. An inset of 34 puts the bar at 34 and the fade's end at -34 relative to
  // it.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { bottom }]} pointerEvents="box-none">
      <View
        style={[
          styles.fade,
          { bottom: -bottom },
          gradientStyle(
            'to bottom',
            `${palette.navy[750]}00`,
            `${palette.navy[750]}4D ${GRADIENT_HEIGHT_PX / 2}px`,
            `${palette.navy[750]}E6 ${GRADIENT_HEIGHT_PX}px`,
            `${palette.navy[750]} ${2 * GRADIENT_HEIGHT_PX}px`,
          ),
        ]}
      />
      <LinearGradient colors={gradients.blueToSalmon} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.rim}>
        <View role="navigation" style={styles.bar}>
          {state.routes.map(({ key, name }, index) => (
            <TabButton
              key={key}
              name={name}
              routeKey={key}
              focused={state.index === index}
              navigation={navigation}
              triggerRefresh={triggerRefresh}
            />
          ))}
        </View>
      </LinearGradient>
    </View>
  );
}

/**
 * The fade begins this far above the bar. Its opacity is about 30% after 14 px, about 90% after 28
 * px, level with the rim's top edge, and full from 56 px on.
 */
const GRADIENT_HEIGHT_PX = 28;

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, top: -GRADIENT_HEIGHT_PX, pointerEvents: 'none' },
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 1 },
  rim: {
    width: '90%',
    marginBottom: 20,
    padding: 4,
    borderRadius: 99,
    boxShadow: `0 4px 16px ${palette.blackAlpha[50]}`,
  },
  bar: { height: 60, flexDirection: 'row', paddingHorizontal: 6, borderRadius: 99, backgroundColor: palette.gray[775] },
});
