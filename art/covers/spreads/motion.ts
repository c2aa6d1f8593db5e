import { smoothstep } from '../../lib/light';

/** How far a film is, from 0 at its beginning to 1 at its end, which is its beginning again. */
export type Time = number;

/** What something measures at a time: "time value, time value, …", at rest in between and before the first and after the last. */
export function course(text: string): (time: Time) => number {
  const marks = text.split(',').map(mark => mark.trim().split(' ').map(Number) as [Time, number]);
  return time => {
    const next = marks.findIndex(([at]) => at > time);
    if (next <= 0) return marks.at(next ? -1 : 0)![1];
    const [[from, a], [to, b]] = [marks[next - 1]!, marks[next]!];
    return a + (b - a) * smoothstep(from, to, time);
  };
}

/** There and back, `times` in a film. */
export const sway = (time: Time, times = 1, ahead = 0) => Math.sin((time * times + ahead) * Math.PI * 2);
