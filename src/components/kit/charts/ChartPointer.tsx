import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import type { Point } from './chartScale';

export type PointerConfig<Item> = {
  pointerColor?: string;
  radius?: number;
  pointerLabelWidth?: number;
  pointerLabelHeight?: number;
  /** Milliseconds the pointer stays after the finger has gone. */
  pointerVanishDelay?: number;
  /** Draws what stands above the pointer; the first item is the point under it. */
  pointerLabelComponent?: (items: Item[]) => ReactNode;
};

type Props<Item> = PointerConfig<Item> & { at: Point; item: Item; width: number; height: number };

/** Marks one point of a chart and names its value, inside the chart's bounds. */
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
  const left = clamp(at.x - pointerLabelWidth / 2, 0, width - pointerLabelWidth);
  const above = at.y - radius - 6 - pointerLabelHeight;
  // Near the top there is no room above, and the finger hides what is below.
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

/** The number of the point under the finger; it stays a while after the finger has gone. */
export function useChartPointer(vanishDelay = 3000) {
  const [pointed, setPointed] = useState<number | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    pointed,
    point(index: number) {
      clearTimeout(timer.current);
      setPointed(index);
    },
    leave() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setPointed(null), vanishDelay);
    },
  };
}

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
    overflow: 'hidden',
    borderRadius: 10,
    paddingHorizontal: 10,
    paddingVertical: 4,
    backgroundColor: palette.blue[100],
    color: palette.navy[950],
    fontSize: 12,
    fontWeight: 'bold',
  },
});
