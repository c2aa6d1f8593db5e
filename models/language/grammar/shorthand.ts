/**
 * Rewrites clipped wording as plain clauses, so that "cat vs dog" becomes "cat fights dog".
 */
const SHORT_FORMS: readonly (readonly [RegExp, string])[] = [
  [/(?<=\p{L}) (?:vs?\.?|versus) (?=\p{L})/giu, ' fights '],
  [/(?<=[\s,.]|^)(?:ka)?boom[,!.…]* (?:it(?:'s)? )?(?:on )?(?:fire|flames)\b/giu, 'it bursts into flames'],
  [/(?<=(?:then|and|,) )(?:ka)?(?:boom|bang)[!.…]*$/giu, 'it explodes'],
  [/(?<=(?:then|and|,) )(?:poof|puff)[!.…]*$/giu, 'it vanishes'],
  [/(?<=[\s,.]|^)(?:(?:ka)?boom|bang|wham|poof|bam|whoosh|tada)[!,.…]+ (?=\p{L})/giu, ''],
  // "One finger at a time" means "slowly".
  [/(?<=\p{L}),? (?:one|an?) \p{L}{2,14} at a time\b/giu, ' slowly'],
];

/**
 * Each rule sees the result of those before it, so "boom! on fire" becomes flames before bare
 * exclamations are dropped.
 */
export const expandShorthand = (text: string) =>
  SHORT_FORMS.reduce((told, [short, long]) => told.replace(short, () => long), text);
