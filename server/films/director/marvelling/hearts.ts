/*
 * Recognises a tale of two in love and hands back the first member as `by` and the rest as `to`.
 */
import type { Find } from './find';

/** "A zombie falls in love with a scarecrow." */
export const smitten: Find = tale => {
  const falls = tale.event(/^(?:fall|be|stay)$/, one => /\bin love\b/i.test(one.told));
  if (!falls && !tale.says(/\b(?:falls?|falling|fell) in love\b|\blove at first sight\b/i)) return undefined;
  const all = tale.all.filter(
    one =>
      (one.isAlive && one.named.kind !== 'part') ||
      /scarecrow|snowman|robot|statue|doll|teddybear|manikin/.test(one.name),
  );
  // Counts ids, not members: one member with two ids passes as well, and `to` is then empty.
  if (all.flatMap(({ ids }) => ids).length !== 2) return undefined;
  const own = tale.events.filter(one => one === falls || /^(?:meet|see|look)$/.test(one.verb));
  return { as: 'smitten', by: all.slice(0, 1), to: all.slice(1), tells: own, draws: /^(?:love|heart|sight)s?$/ };
};
