/**
 * Rewrites phrases about cloths, and about things worn round the neck or on the back, into shorter
 * wording, and tests whether a word names such a cloth. One list feeds both the word test and the
 * first two patterns, so a cloth added here changes both. Its entries are alternatives of a
 * regular expression and need a group around them wherever they are inserted.
 */
const CLOTHS =
  'blankets?|shawls?|towels?|quilts?|duvets?|stoles?|wraps?|rugs?|plaids?|tartans?|bed ?sheets?|sheepskins?';
export const isWrappingCloth = (word: string) => WRAP.test(word);
/**
 * Matches whole words in lower case only: “rugs”, but not “Rugs” or “rugged”.
 */
const WRAP = new RegExp(`^(?:${CLOTHS})$`);

const WHOSE = '(?:his|her|their|its|my|your|our|the)';
const LED = '(?:(?:with|has|have|had|under|wearing) )?';
const LAID =
  '(?:(?:is |was )?(?:draped|wrapped|thrown|slung|hanging|lying|pulled|tucked|flung|hung|tied|wound) )?(?:tightly |loosely )?';

/**
 * $1 brings its own trailing space, so “with a red wool blanket draped around her shoulders”
 * becomes “wearing a red wool shawl”, and without adjectives “wearing a shawl”.
 */
export const WRAPPED_CLOTH_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  [
    new RegExp(
      `\\b${LED}(?:an?|the|his|her|their|some) ((?:[\\w-]{2,12} ){0,2})(?:${CLOTHS}) ${LAID}(?:a?round|over|about|on|across|upon) ${WHOSE} (?:[\\w-]{2,12} )?(?:shoulders?|necks?|backs?|armou?r|heads?|coat|uniform|clothes|dress|pyjamas)\\b`,
      'gi',
    ),
    'wearing a $1shawl',
  ],
  [
    new RegExp(
      `\\b(?:wrapped|huddled|bundled|swaddled|huddling|cocooned) (?:up )?(?:tightly )?(?:in|into|under) (?:an?|the|his|her|their) ((?:[\\w-]{2,12} ){0,2})(?:${CLOTHS})\\b`,
      'gi',
    ),
    'wearing a $1shawl',
  ],
  [/\b(?:with|under) (an?|her|his) ((?:[\w-]{2,12} )?shawl)\b/gi, 'wearing $1 $2'],
  [/\b(scarf|cloak|cape|coat|jacket) round (?=(?:his|her|their|my|the) )/gi, '$1 around '],
  [
    /\b(?:(?:an?|the|his|her) )?(camera|binoculars) (?:hanging )?(?:a?round|from) (?:his|her|their|my|the) necks?\b/gi,
    'a slung $1',
  ],
  [
    /\b((?:an?|the|his|her|their) )((?:[\w-]{2,12} ){0,2}[\w-]{3,14}) (?:hidden )?behind (?:his|her|their|my) backs?\b/gi,
    '$1backheld $2',
  ],
  [
    /\b(?:(?:an?|the|his|her) )?((?:[\w-]{2,12} )?[\w-]{3,14}) (?:slung |strapped |hanging |tied |carried )?(?:on|across|over|to) (?:his|her|their|my) backs?\b/gi,
    'a backborne $1',
  ],
];
