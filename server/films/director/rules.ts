/** Patterns by which a wish is said otherwise before anybody reads it: what they find, and what stands there instead. */

export type Rule = readonly [RegExp, string];
export const rule = (pattern: string, instead = ''): Rule => [new RegExp(pattern, 'giu'), instead];

/** Where a sentence begins. */
export const START = '(?<=^|[.!?:;] )';

/** What would leave nothing of a wish is what it is about. */
export const isSaying = (wish: string) => /\p{L}{3}/u.test(wish);

export const resaid = (wish: string, rules: readonly Rule[]): string =>
  rules.reduce((told, [pattern, instead]) => {
    const left = told.replace(pattern, instead).trim();
    return isSaying(left) ? left : told;
  }, wish);
