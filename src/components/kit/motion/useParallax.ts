/*
 * Shifts background and foreground in opposite directions as the device tilts, using its rotation
 * sensor. When parallax is disabled, the distance is 0 but the enlargement stays.
 */
import { SensorType, useAnimatedSensor, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useAppSelector } from '@/redux/store';
import { PARALLAX_SCALE } from './parallax';

const INTERVAL_MS = 50;
const MAX_TILT_RADIANS = 0.5;
const READING_TILT_RADIANS = 0.7;

export function useParallax() {
  const isOff = useAppSelector(({ setting }) => Boolean(setting.chat.disableParallax));
  const { sensor } = useAnimatedSensor(SensorType.ROTATION, { interval: INTERVAL_MS });
  return {
    bgParallaxStyle: useAnimatedStyle(() => ({ transform: shifted(sensor.value, isOff ? 0 : -6) })),
    fgParallaxStyle: useAnimatedStyle(() => ({ transform: shifted(sensor.value, isOff ? 0 : 10) })),
  };
}

function shifted({ roll, pitch }: { roll: number; pitch: number }, distance: number) {
  'worklet';
  // Limits the tilt to -1 to 1: 0.25 radians gives 0.5, so a distance of 10 shifts by 5.
  const share = (angle: number) => Math.max(-1, Math.min(1, angle / MAX_TILT_RADIANS));
  // Longer than the sensor interval, so the next reading arrives while the view still moves.
  const duration = 2 * INTERVAL_MS;
  return [
    { translateX: withTiming(share(roll) * distance, { duration }) },
    { translateY: withTiming(share(pitch - READING_TILT_RADIANS) * distance, { duration }) },
    { scale: PARALLAX_SCALE },
  ];
}
