import { useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';

interface Props {
  /** What a screen reader says. */
  label: string;
  /** A fraction from 0 to 1, as all positions here. */
  progress: number;
  onSeek: (fraction: number) => void;
  /** Where the finger is; null when it has gone. */
  onDrag?: (fraction: number | null) => void;
  /** The bar is being used. */
  onActivity?: () => void;
  /** Lines across the track, where one part ends and the next begins. */
  marks?: readonly number[];
  colour?: string;
  style?: StyleProp<ViewStyle>;
}

/** The position in a video or a sound, to be dragged by the finger or moved with the arrow keys. */
export function SeekBar({
  label,
  progress,
  onSeek,
  onDrag,
  onActivity,
  marks = [],
  colour = palette.white,
  style,
}: Props) {
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number | null>(null);
  const shown = dragged ?? progress;

  const fractionAt = ({ nativeEvent: { locationX } }: GestureResponderEvent) =>
    width > 0 ? clamp(locationX / width) : null;
  function moveTo(fraction: number | null) {
    setDragged(fraction);
    onDrag?.(fraction);
  }
  function drag(event: GestureResponderEvent) {
    onActivity?.();
    moveTo(fractionAt(event));
  }
  function release(event: GestureResponderEvent) {
    const fraction = fractionAt(event) ?? dragged;
    moveTo(null);
    onActivity?.();
    if (fraction !== null) onSeek(fraction);
  }
  function step(by: number) {
    onActivity?.();
    onSeek(clamp(progress + by));
  }

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(shown * 100)}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? STEP : -STEP)}
      {...arrowKeys(step)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={always}
      onMoveShouldSetResponder={always}
      onResponderGrant={drag}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={() => moveTo(null)}
      style={[styles.strip, style]}
    >
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.filled, { width: `${shown * 100}%`, backgroundColor: colour }]} />
        {marks.map(mark => (
          <View key={mark} style={[styles.mark, { left: `${mark * 100}%` }]} />
        ))}
      </View>
      <View pointerEvents="none" style={[styles.knob, { left: `${shown * 100}%`, backgroundColor: colour }]} />
    </View>
  );
}

const STEP = 0.05;
const always = () => true;
const clamp = (fraction: number) => Math.min(Math.max(fraction, 0), 1);

function arrowKeys(step: (by: number) => void): object {
  const steps: Record<string, number> = { ArrowRight: STEP, ArrowUp: STEP, ArrowLeft: -STEP, ArrowDown: -STEP };
  const onKeyDown = (event: KeyboardEvent) => {
    const by = steps[event.key];
    if (!by) return;
    event.preventDefault();
    step(by);
  };
  return IS_WEB ? { onKeyDown } : {};
}

const KNOB = 12;

const styles = StyleSheet.create({
  strip: { height: 28, justifyContent: 'center', cursor: 'pointer' },
  track: { height: 4, overflow: 'hidden', borderRadius: 2, backgroundColor: palette.whiteAlpha[30] },
  filled: { height: '100%' },
  mark: { position: 'absolute', top: 0, bottom: 0, width: 2, marginLeft: -1, backgroundColor: palette.blackAlpha[60] },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    marginLeft: -KNOB / 2,
    borderRadius: KNOB / 2,
  },
});
