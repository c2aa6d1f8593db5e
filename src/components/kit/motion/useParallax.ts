import { SensorType, useAnimatedSensor, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useAppSelector } from '@/redux/store';
import { PARALLAX_SCALE } from './parallax';

const INTERVAL_MS = 50;
/** Tilt angle in radians at which the art has moved to its maximum. */
const FULL_TILT = 0.5;
/** Usual tilt angle in radians of a phone while reading. */
const USUAL_PITCH = 0.7;

/** Moves two layers of art at different speeds when the device is tilted. */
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
  const share = (angle: number) => Math.max(-1, Math.min(1, angle / FULL_TILT));
  const duration = 2 * INTERVAL_MS;
  return [
    { translateX: withTiming(share(roll) * distance, { duration }) },
    { translateY: withTiming(share(pitch - USUAL_PITCH) * distance, { duration }) },
    { scale: PARALLAX_SCALE },
  ];
}
