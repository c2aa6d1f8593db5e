import type { PlayerMessageKind } from '../../../../world/story';

/** The first pattern that matches counts. */
export type RemarkPatterns = readonly [PlayerMessageKind, RegExp][];

/** JavaScript's `\b` and `\w` don't support letters such as "ö" and "é". */
const edge = String.raw`(?:(?<!\p{L})(?=\p{L})|(?<=\p{L})(?!\p{L}))`;

export const withUnicodeWordBoundaries = (sign: RegExp) =>
  new RegExp(
    sign.source.replaceAll(String.raw`\b`, () => edge).replaceAll(String.raw`\w`, () => String.raw`\p{L}`),
    'u',
  );
