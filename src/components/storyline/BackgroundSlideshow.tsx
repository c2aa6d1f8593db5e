/*
 * Shows images one after another behind the page, each fading out over the next. Two layers are
 * enough: the front picture on top and its successor below. When a fade ends, `front` moves on,
 * which reruns the effect and starts the next round, so a change comes about every seven seconds.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/components/kit/motion/useReducedMotion';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';

interface Props {
  images?: readonly (string | { url?: string })[];
}

const SHOWN_MS = 5000;
const FADE_MS = 2000;

export function BackgroundSlideshow({ images = [] }: Props) {
  const urls = images.map(image => (typeof image === 'string' ? image : image.url));
  const isStill = useReducedMotion();
  // With reduced motion only the first image counts, so no timer starts.
  const count = isStill ? Math.min(1, urls.length) : urls.length;
  const [front, setFront] = useState(0);
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    if (count < 2) return;
    // The last fade left the top layer at 0; the new front picture must start opaque.
    opacity.setValue(1);
    const fade = Animated.timing(opacity, {
      toValue: 0,
      delay: SHOWN_MS,
      duration: FADE_MS,
      useNativeDriver: !IS_WEB,
    });
    fade.start(({ finished }) => {
      // Stopping the animation in the cleanup also calls this, with `finished` false, and must not
      // advance. After the last of three images, (2 + 1) % 3 gives 0.
      if (finished) setFront(shown => (shown + 1) % count);
    });
    return () => fade.stop();
  }, [count, front, opacity]);

  const picture = (index: number) =>
    urls[index] && (
      <Picture source={urls[index]} contentFit="cover" cachePolicy="memory-disk" style={StyleSheet.absoluteFill} />
    );
  return (
    <View style={styles.ground}>
      {count > 1 && picture((front + 1) % count)}
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        {picture(front % Math.max(1, count))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, backgroundColor: palette.black } });
