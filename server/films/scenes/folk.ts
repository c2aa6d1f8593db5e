import { BEASTS } from '../../drawing/upright';

/** Nobody does these on four legs. */
const HUMAN =
  /^(?: (?:in|wearing|with) [\p{L} -]{3,30}?)? (?:(?:is|are|starts|begins|to|then|secretly|proudly|happily) ){0,2}(?:rid(?:es?|ing)|driv(?:es?|ing)|read(?:s|ing)?|writ(?:es?|ing)|typ(?:es?|ing)|knit(?:s|ting)?|sew(?:s|ing)?|cook(?:s|ing)?|bak(?:es?|ing)|paint(?:s|ing)?|juggl(?:es?|ing)|danc(?:es?|ing)|waltz(?:es|ing)?|conduct(?:s|ing)?|serv(?:es?|ing)|(?:skateboard|snowboard|surf|ski|row)(?:s|ing)?|cycl(?:es?|ing)|sledding|(?:play(?:s|ing)?|drink(?:s|ing)?) (?:(?:an?|the|his|her|some) )?(?:[\p{L}-]{3,12} )?(?:piano|guitar|violin|drums?|flute|banjo|trumpet|saxophone|cello|accordion|harp|chess|cards|poker|coffee|tea|beer|wine|cocktail))\b/iu;
/** Nor is anybody dressed who stands on them. */
const DRESSED =
  /^ (?:in|wearing|with) (?:(?:an?|his|her|the|two|some) )?(?:[\p{L}-]{2,12} ){0,2}(?:sunglasses|glasses|suit|tuxedo|coat|jacket|dress|hoodie|uniform|robe|shirt|armou?r|hat|cap|helmet|cape|cloak|tie|apron|pyjamas|pajamas)\b/iu;

/** An animal that does what people do has the body of one, wherever it is named. */
export function asFolk(text: string): string {
  const beasts = [...text.matchAll(new RegExp(`\\b(${BEASTS})s?\\b(?!folk)`, 'gi'))];
  const acting = new Set(
    beasts.flatMap(({ 0: found, 1: beast = '', index }) => {
      const rest = text.slice(index + found.length, index + found.length + 90);
      return HUMAN.test(rest) || DRESSED.test(rest) ? beast.toLowerCase() : [];
    }),
  );
  return acting.size
    ? text.replace(new RegExp(`\\b(${BEASTS})(s?)\\b(?!folk)`, 'gi'), (found, beast: string, many: string) =>
        acting.has(beast.toLowerCase()) ? `${beast}folk${many}` : found,
      )
    : text;
}
