/*
 * Loads `LineChart` through a dynamic import and shows an empty box of the requested size until it
 * is ready, so the layout around it hardly moves.
 */
import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyComponent } from '../lazyComponent';
import type { ChartPoint, LineChartProps } from './LineChart';

/**
 * Only a type, so it doesn't load the module.
 */
type LineChartType = typeof import('./LineChart').LineChart;

// `lazyComponent` loses the component's type parameter, so the type is restored here.
const LineChart = lazyComponent(async () => (await import('./LineChart')).LineChart) as unknown as LineChartType;

export function LazyLineChart<Item extends ChartPoint>(props: LineChartProps<Item>) {
  return (
    <Suspense fallback={<View style={{ width: props.width, height: props.height }} />}>
      <LineChart {...props} />
    </Suspense>
  );
}
