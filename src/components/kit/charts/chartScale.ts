export type ChartScale = { min: number; max: number; ticks: number[] };
export type ChartPosition = { x: number; y: number };

const NICE_STEPS = [1, 2, 2.5, 5, 10];

export function createChartScale(values: readonly number[], sections: number, onlyPositive = false): ChartScale {
  const low = onlyPositive ? 0 : Math.min(0, ...values);
  const high = Math.max(0, ...values);
  const rough = (high - low) / sections || 1 / sections;
  const magnitude = 10 ** Math.floor(Math.log10(rough));
  const sizes = [...NICE_STEPS.map(step => step * magnitude), 20 * magnitude];
  const fits = (step: number) => Math.floor(low / step) * step + sections * step >= high;
  const step = sizes.find(size => size >= rough && fits(size)) ?? 20 * magnitude;
  const min = Math.floor(low / step) * step;
  const ticks = Array.from({ length: sections + 1 }, (_, i) => Number((min + i * step).toPrecision(12)));
  return { min, max: min + sections * step, ticks };
}

export function interpolateMissingValues(values: readonly (number | null | undefined)[]): number[] {
  const known = values.flatMap((value, i) => (Number.isFinite(value) ? [i] : []));
  return values.map((value, i) => {
    if (Number.isFinite(value)) return value as number;
    const after = known.find(at => at > i);
    const before = known.findLast(at => at < i);
    const end = values[after ?? before ?? -1] ?? 0;
    if (before === undefined || after === undefined) return end;
    const start = values[before]!;
    return start + ((end - start) * (i - before)) / (after - before);
  });
}

/**
 * The curve stays between neighbouring values, so it never shows a value that doesn't exist (monotone cubic
 * interpolation).
 */
export function createChartLinePath(points: readonly ChartPosition[], curved: boolean): string {
  const [first, ...others] = points;
  if (!first) return '';
  const slopes = curved ? tangents(points) : [];
  return others.reduce(
    (path, to, i) => {
      if (!curved) return `${path}L${at(to)}`;
      const from = points[i]!;
      const third = (to.x - from.x) / 3;
      const leaving = { x: from.x + third, y: from.y + slopes[i]! * third };
      const arriving = { x: to.x - third, y: to.y - slopes[i + 1]! * third };
      return `${path}C${at(leaving)} ${at(arriving)} ${at(to)}`;
    },
    `M${at(first)}`,
  );
}

const at = ({ x, y }: ChartPosition) => `${round(x)},${round(y)}`;
const round = (value: number) => Math.round(value * 100) / 100;

function tangents(points: readonly ChartPosition[]) {
  const slopes = points.slice(1).map((to, i) => (to.y - points[i]!.y) / (to.x - points[i]!.x || 1));
  return points.map((_, i) => {
    const before = slopes[i - 1] ?? slopes[i] ?? 0;
    const after = slopes[i] ?? before;
    // The slope is 0 at a minimum or maximum; elsewhere the harmonic mean keeps the curve between its points.
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
  });
}

/** Minimum distance in pixels between two points, so that each can be touched and a week fits on a phone. */
const NARROWEST = 38;

/** `beside` is the space in pixels next to the line. */
export const computeChartWidth = (points: number, available: number, beside: number) =>
  Math.max(available, (points - 1) * NARROWEST + beside);
