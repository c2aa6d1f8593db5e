/**
 * Recognises short phrases that end in a piece of clothing. The words are kept as regular
 * expression source, so that they can be built into larger patterns.
 */
export const CLOTHES_PATTERN_SOURCE =
  'coat|hat|dress|jacket|cloak|shirt|scarf|shoes|boots|gloves|glasses|uniform|suit|cap|skirt|apron|hood|gown|robe|armou?r';

/**
 * Allows up to four words before the garment, which must come last: "a long green coat" fits,
 * "coat of arms" does not. The group around the source keeps ^ and $ valid for each alternative.
 */
const CLOTHING = new RegExp(`^(?:\\S+ ){0,4}(?:${CLOTHES_PATTERN_SOURCE})$`, 'i');

export const isClothingPhrase = (what: string) => CLOTHING.test(what);
