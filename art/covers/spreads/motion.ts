import { smoothstep } from '../../lib/light';

/** Progress of a looping video: 0 is the beginning, and 1 is the end, which looks the same. */
export type LoopProgress = number;

/**
 * Eased animation curve, written as "time value, time value, …"; before the first and after the last time, the value is
 * constant.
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
export const swayAngle = (time: LoopProgress, times = 1, ahead = 0) => Math.sin((time * times + ahead) * Math.PI * 2);
