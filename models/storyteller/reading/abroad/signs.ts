import type { Moment } from '../../../../world/story';

/** What gives away what is said or done, in the order in which it counts. */
export type Signs = readonly [Moment, RegExp][];

/** To a pattern, "ö" and "é" are no letters by themselves: here they are. */
const edge = String.raw`(?:(?<!\p{L})(?=\p{L})|(?<=\p{L})(?!\p{L}))`;

export const spelled = (sign: RegExp) =>
  new RegExp(
    sign.source.replaceAll(String.raw`\b`, () => edge).replaceAll(String.raw`\w`, () => String.raw`\p{L}`),
    'u',
  );
