/** Replaces shorthand by verbs: "knight vs snake", "and then BOOM fire". */
const SHORT: readonly (readonly [RegExp, string])[] = [
  [/(?<=\p{L}) (?:vs?\.?|versus) (?=\p{L})/giu, ' fights '],
  [/(?<=[\s,.]|^)(?:ka)?boom[,!.…]* (?:it(?:'s)? )?(?:on )?(?:fire|flames)\b/giu, 'it bursts into flames'],
  [/(?<=(?:then|and|,) )(?:ka)?(?:boom|bang)[!.…]*$/giu, 'it explodes'],
  [/(?<=(?:then|and|,) )(?:poof|puff)[!.…]*$/giu, 'it vanishes'],
  [/(?<=[\s,.]|^)(?:(?:ka)?boom|bang|wham|poof|bam|whoosh|tada)[!,.…]+ (?=\p{L})/giu, ''],
  // "One finger at a time" describes how, not a thing in the scene.
  [/(?<=\p{L}),? (?:one|an?) \p{L}{2,14} at a time\b/giu, ' slowly'],
];

export const expandShorthand = (text: string) =>
  SHORT.reduce((told, [short, long]) => told.replace(short, () => long), text);
