/** What people write where others have a verb: "knight vs snake", "and then BOOM fire". */
const SHORT: readonly (readonly [RegExp, string])[] = [
  [/(?<=\p{L}) (?:vs?\.?|versus) (?=\p{L})/giu, ' fights '],
  [/(?<=[\s,.]|^)(?:ka)?boom[,!.…]* (?:it(?:'s)? )?(?:on )?(?:fire|flames)\b/giu, 'it bursts into flames'],
  [/(?<=(?:then|and|,) )(?:ka)?(?:boom|bang)[!.…]*$/giu, 'it explodes'],
  [/(?<=(?:then|and|,) )(?:poof|puff)[!.…]*$/giu, 'it vanishes'],
  [/(?<=[\s,.]|^)(?:(?:ka)?boom|bang|wham|poof|bam|whoosh|tada)[!,.…]+ (?=\p{L})/giu, ''],
  // "Takes off her gloves one finger at a time": no finger is there by itself.
  [/(?<=\p{L}),? (?:one|an?) \p{L}{2,14} at a time\b/giu, ' slowly'],
];

export const longhand = (text: string) => SHORT.reduce((told, [short, long]) => told.replace(short, () => long), text);
