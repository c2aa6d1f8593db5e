/** "An owl wearing glasses", "a boy wears a pirate hat and salutes": that is how they look, and nothing that they do. */

const CLOTHES =
  '(?:\\p{L}{0,9}hats?|caps?|crowns?|helmets?|glasses|sunglasses|goggles|scarf|scarves|\\p{L}{0,6}coats?|jackets?|cape|cloak|dress|suit|tuxedo|costume|onesie|pyjamas|pajamas|jumper|sweater|hoodie|boots|shoes|slippers|socks|trousers|shorts|shirt|t-shirt|jersey|apron|robe|tie|bow ?tie|headphones|tutu|uniform|armou?r|mask|beanie|gloves|mittens|wig|tiara)';
const DRESS = `((?:an? |the |his |her |their |my |two |some )?(?:[\\p{L}-]{2,12} ){0,3}?${CLOTHES})`;
/** Whose they are matters to nobody but them: they aren't there. */
const THEIRS = new RegExp(
  `(?<=\\b(?:wearing|wears?|in|with) )(?:my|the|his|her|their|our|an?) (?:[\\p{L}-]{2,12} ){0,2}?\\p{L}{2,12}['’]s? ((?:[\\p{L}-]{2,10} )?${CLOTHES})(?!\\p{L})`,
  'giu',
);
const WEARS = new RegExp(
  `(?<=\\p{L}{2})(?<![.!?;,] (?:he|she|they|it)(?: is| are)?) (?:(?:who|that) )?(?:(?:is|are) )?(?:wearing|wears?) ${DRESS}(?!\\p{L})( and (?=\\p{L}{2,12}s(?!\\p{L})))?`,
  'giu',
);
const ON_NOSE = /(?:glasses|goggles|headphones|mask|tie|tiara)$/i;

export const dressed = (wish: string): string =>
  wish
    .replace(THEIRS, (_, worn: string) => (/s$/i.test(worn) ? worn : `a ${worn}`))
    .replace(WEARS, (_, worn: string, and = '') => ` ${ON_NOSE.test(worn) ? 'with' : 'in'} ${worn}${and && ' '}`);
