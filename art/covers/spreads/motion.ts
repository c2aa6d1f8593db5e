import { smoothstep } from '../../lib/light';

/** From 0 to 1; the picture looks the same at both ends. */
export type LoopProgress = number;

/**
 * `text` is written as "time value, time value, …"; before the first and after the last time, the value is constant.
 */
export function createKeyframes(text: string): (time: LoopProgress) => number {
  const marks = text.split(',').map(mark => mark.trim().split(' ').map(Number) as [LoopProgress, number]);
  return time => {
    const next = marks.findIndex(([at]) => at > time);
    if (next <= 0) return marks.at(next ? -1 : 0)![1];
    const [[from, a], [to, b]] = [marks[next - 1]!, marks[next]!];
    return a + (b - a) * smoothstep(from, to, time);
  };
}

/** Value that swings between -1 and 1, `times` times per loop. */
export const computeSwayPosition = (time: LoopProgress, times = 1, ahead = 0) =>
  Math.sin((time * times + ahead) * Math.PI * 2);
