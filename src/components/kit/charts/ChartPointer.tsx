/*
 * Marks the selected point of a chart with a dot and a label, and keeps track of which point is
 * selected. The chart passes touches to `useChartPointer`, looks up the position for the `pointed`
 * index, and renders `ChartPointer` there. The label comes from `pointerLabelComponent`, or is the
 * formatted value if that is missing or returns nothing.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { ChartPosition } from './chartScale';

export type ChartPointerConfig<Item> = {
  pointerColor?: string;
  radius?: number;
  pointerLabelWidth?: number;
  pointerLabelHeight?: number;
  /** Time in ms for which the pointer stays visible after a touch. */
  pointerVanishDelay?: number;
  /** Renders the label above the pointer; the first item is the selected point. */
  pointerLabelComponent?: (items: Item[]) => ReactNode;
};

/**
 * `at` is measured from the upper left corner of the plot area, whose size is `width` by `height`.
 */
type Props<Item> = ChartPointerConfig<Item> & { at: ChartPosition; item: Item; width: number; height: number };

export function ChartPointer<Item extends { value?: number | null }>({
  at,
  item,
  width,
  height,
  pointerColor,
  radius = 5,
  pointerLabelWidth = 64,
  pointerLabelHeight = 36,
  pointerLabelComponent,
}: Props<Item>) {
  // Centred on the point, but kept inside the plot: at x = 10, a label 64 wide starts at 0 instead
  // of -22.
  const left = clamp(at.x - pointerLabelWidth / 2, 0, width - pointerLabelWidth);
  // Leaves 6 px between label and dot. Near the upper edge the label is pushed down over the dot:
  // at y = 20 the default sizes give 20 - 5 - 6 - 36 = -27, which becomes 0.
  const above = at.y - radius - 6 - pointerLabelHeight;
  const top = clamp(above, 0, height - pointerLabelHeight);
  return (
    <>
      <View
        style={[
          styles.dot,
          {
            left: at.x - radius,
            top: at.y - radius,
            width: radius * 2,
            height: radius * 2,
            backgroundColor: pointerColor,
          },
        ]}
      />
      <View style={[styles.label, { left, top, width: pointerLabelWidth, height: pointerLabelHeight }]}>
        {pointerLabelComponent?.([item]) ?? (
          <Text numberOfLines={1} style={styles.value}>
            {formatNumber(item.value ?? 0)}
          </Text>
        )}
      </View>
    </>
  );
}

/** Index of the touched point. It is kept for `vanishDelay` ms after the touch. */
export function useChartPointer(vanishDelay = 3000) {
  const [pointed, setPointed] = useState<number | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    pointed,
    point(index: number) {
      // Cancels a pending `leave`, which would otherwise hide the newly selected point.
      clearTimeout(timer.current);
      setPointed(index);
    },
    leave() {
      // Touch and pointer events can both report the end of one gesture; the delay then restarts,
      // and a single timer remains.
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setPointed(null), vanishDelay);
    },
  };
}

/**
 * `low` wins if `high` is below it, so a label wider than the plot starts at 0.
 */
const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    borderRadius: 99,
    borderWidth: 1.5,
    borderColor: palette.white,
    boxShadow: `0 0 10px ${palette.blueAlpha[80]}`,
  },
  label: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  value: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    borderRadius: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    backgroundColor: palette.blue[100],
    color: palette.navy[950],
    fontWeight: 'bold',
  },
});
