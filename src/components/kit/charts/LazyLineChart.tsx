import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyComponent } from '../lazyComponent';
import type { ChartPoint, LineChartProps } from './LineChart';

type LineChartType = typeof import('./LineChart').LineChart;

// `lazyPart` loses the component's own type parameter.
const LineChart = lazyComponent(async () => (await import('./LineChart')).LineChart) as unknown as LineChartType;

/** The line chart, whose drawing code comes with the first chart that is shown. Its place is kept meanwhile. */
export function LazyLineChart<Item extends ChartPoint>(props: LineChartProps<Item>) {
  return (
    <Suspense fallback={<View style={{ width: props.width, height: props.height }} />}>
      <LineChart {...props} />
    </Suspense>
  );
}
