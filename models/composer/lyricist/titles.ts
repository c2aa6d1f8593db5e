/**
 * Capitalizes a title except for small words between the first and last, and turns "7pm" into "7
 * PM".
 */
const SMALL = /^(?:a|an|the|of|in|on|at|to|for|and|or|by|with|from|but)$/;

export const toTitleCase = (text: string) =>
  text
    .replace(/(?<=\d) ?([ap])m\b/gi, (_, half: string) => ` ${half.toUpperCase()}M`)
    .split(' ')
    .filter(Boolean)
    .map((word, i, all) =>
      i && i < all.length - 1 && SMALL.test(word) ? word : word.charAt(0).toUpperCase() + word.slice(1),
    )
    .join(' ');
