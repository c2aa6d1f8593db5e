import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

export function ScrolledHeaderBackground({ isShown }: { isShown: boolean }) {
  const { top } = useSafeAreaInsets();
  const ground = palette.navy[750];
  return (
    <TransitionView
      style={[
        styles.shade,
        { height: top + 84, opacity: isShown ? 1 : 0 },
        gradientStyle('to bottom', `${ground} 72%`, `${ground}00`),
      ]}
    />
  );
}

export function useIsScrolledPast(distance: number) {
  const [isPast, setPast] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPast(nativeEvent.contentOffset.y > distance);
  return { isPast, onScroll };
}

const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: 200,
  } as object,
});
