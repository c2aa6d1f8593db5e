/** Patterns by which a wish is said otherwise before anybody reads it: what they find, and what stands there instead. */

export type Rule = readonly [RegExp, string];
export const rule = (pattern: string, instead = ''): Rule => [new RegExp(pattern, 'giu'), instead];

/** Where a sentence begins. */
export const START = '(?<=^|[.!?:;] )';

/** What would leave nothing of a wish is what it is about. */
export const isSaying = (wish: string) => /\p{L}{3}/u.test(wish);

/** "In the $1." */
export const filledWith = (instead: string, found: readonly unknown[]) =>
  instead
    .split(/\$(\d)/)
    .map((part, i) => (i % 2 ? String(found[Number(part) - 1] ?? '') : part))
    .join('');

export const resaid = (wish: string, rules: readonly Rule[]): string =>
  rules.reduce((told, [pattern, instead]) => {
    const left = told.replace(pattern, (_, ...found: unknown[]) => filledWith(instead, found)).trim();
    return isSaying(left) ? left : told;
  }, wish);
