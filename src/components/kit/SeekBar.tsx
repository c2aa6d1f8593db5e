/*
 * A slider that turns touches, arrow keys and screen reader actions into positions. During a drag,
 * `dragged` overrides `progress` on the screen, and `onSeek` is called only at the release. Keys
 * and screen reader actions go through `step`, which seeks at once. The parent owns `progress` and
 * has to update it after `onSeek`, otherwise the knob returns to its old place.
 */
import { useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { capturePointerProps } from '@/helpers/device/touch/capturePointer';
import { webStyle } from '@/helpers/look/webStyle';
import { highContrastFillProps, highContrastKnobProps } from './look/highContrastMarkers';

interface Props {
  label: string;
  /** From 0 to 1, like all positions here. */
  progress: number;
  /**
   * Not called during a drag, nor when the system takes the gesture away.
   */
  onSeek: (fraction: number) => void;
  /** Called with the position during a drag, and with null at its end. */
  onDrag?: (fraction: number | null) => void;
  /** Called whenever the user touches the bar, so that the controls stay visible. */
  onActivity?: () => void;
  /** Positions of vertical lines on the track, such as the start of each chapter. */
  marks?: readonly number[];
  /** Share of the bar (0 to 1) by which an arrow key moves the position. */
  step?: number;
  /** Position for screen readers, if a percentage is not useful. */
  valueText?: string;
  /**
   * Refuses touches and steps, and takes the bar out of the tab order.
   */
  disabled?: boolean;
  colour?: string;
  knobSize?: number;
  style?: StyleProp<ViewStyle>;
}

export function SeekBar({
  label,
  progress,
  onSeek,
  onDrag,
  onActivity,
  marks = [],
  step: stride = STEP,
  valueText,
  disabled = false,
  colour = palette.white,
  knobSize = KNOB,
  style,
}: Props) {
  const [width, setWidth] = useState(0);
  // Null means that no drag is going on, so `progress` is shown.
  const [dragged, setDragged] = useState<number | null>(null);
  const shown = dragged ?? progress;

  // On a bar 200 points wide, a touch at 50 gives 0.25 and one at 230 gives 1. Before the first
  // layout the width is 0 and there is no position. Track and knob ignore touches, so `locationX`
  // is measured from the bar itself.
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
  // A simple tap ends here too, so it also seeks. If the release has no position, the last dragged
  // one counts. `onDrag` reports null before `onSeek` brings the new position.
  function release(event: GestureResponderEvent) {
    const fraction = fractionAt(event) ?? dragged;
    moveTo(null);
    onActivity?.();
    if (fraction !== null) onSeek(fraction);
  }
  // Counts from `progress`: with a stride of 0.05, 0.5 becomes 0.55, and 0.98 stops at 1.
  function step(direction: number) {
    if (disabled) return;
    onActivity?.();
    onSeek(clamp(progress + direction * stride));
  }

  // Requests to hand over the gesture are refused, so a scrolling parent cannot take over a drag.
  // If it is terminated anyway, the knob goes back without seeking.
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(shown * 100)}
      aria-valuetext={valueText}
      aria-disabled={disabled}
      tabIndex={disabled ? -1 : 0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...arrowKeys(step)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...capturePointerProps}
      onStartShouldSetResponder={() => !disabled}
      onMoveShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={drag}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={() => moveTo(null)}
      style={[styles.strip, style]}
    >
      <View pointerEvents="none" style={styles.track}>
        <View
          {...highContrastFillProps}
          style={[styles.filled, { width: `${shown * 100}%`, backgroundColor: colour }]}
        />
        {marks.map(mark => (
          <View key={mark} style={[styles.mark, { left: `${mark * 100}%` }]} />
        ))}
      </View>
      <View
        {...highContrastKnobProps}
        pointerEvents="none"
        style={[
          styles.knob,
          { left: `${shown * 100}%`, width: knobSize, height: knobSize, marginLeft: -knobSize / 2 },
          { backgroundColor: colour },
        ]}
      />
    </View>
  );
}

const STEP = 0.05;
const clamp = (fraction: number) => Math.min(Math.max(fraction, 0), 1);

const DIRECTIONS: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/**
 * Only browsers get the key handler. Keys outside `DIRECTIONS` keep their normal effect, while for
 * arrow keys `preventDefault` stops the page from scrolling.
 */
function arrowKeys(step: (direction: number) => void): object {
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = DIRECTIONS[event.key];
    if (!direction) return;
    event.preventDefault();
    step(direction);
  };
  return IS_WEB ? { onKeyDown } : {};
}

/**
 * Half of the size is subtracted as a margin, here 6 points, so that the knob's centre marks the
 * position.
 */
const KNOB = 12;

/**
 * The strip is 28 points high to be easy to hit, though the track has only 4. The track clips the
 * fill and the marks at its round ends, so the knob must stay outside it, or it would be cut off
 * too.
 */
const styles = StyleSheet.create({
  strip: {
    height: 28,
    justifyContent: 'center',
    cursor: 'pointer',
    ...webStyle({ touchAction: 'none', userSelect: 'none' }),
  },
  track: { height: 4, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[30] },
  filled: { height: '100%' },
  mark: { position: 'absolute', top: 0, bottom: 0, width: 2, marginLeft: -1, backgroundColor: palette.blackAlpha[60] },
  knob: { position: 'absolute', borderRadius: 99 },
});
