/*
 * Recognises two who are in love, from an event of falling or being in love or, failing that, from
 * the words of the text. It gathers everyone and everything that can be half of the pair and
 * accepts only a total of two.
 */
import { idsOf, type Reader } from './reading';

/** "A zombie falls in love with a scarecrow." */
export const smitten: Reader = reading => {
  const falls = reading.event(/^(?:fall|be|stay)$/, one => /\bin love\b/i.test(one.told));
  if (!falls && !reading.says(/\b(?:falls?|falling|fell) in love\b|\blove at first sight\b|\bin love with\b/i))
    return undefined;
  // Whom or what somebody loves is drawn, whatever that is.
  const loved = falls
    ? [...falls.by, ...falls.what, ...falls.to, ...falls.where.map(({ id }) => id)]
    : reading.told.named.flatMap(({ bonds }) => bonds.filter(({ how }) => how === 'with').map(({ id }) => id));
  const all = reading.all.filter(
    one =>
      (one.isAlive && one.named.kind !== 'part') ||
      (one.named.kind === 'thing' && loved.includes(one.named.id)) ||
      /scarecrow|snowman|robot|statue|doll|teddybear|manikin/.test(one.name),
  );
  // Ids are counted, not members, so one member with two ids passes just as two with one each.
  if (all.flatMap(({ ids }) => ids).length !== 2) return undefined;
  const own = reading.events.filter(one => one === falls || /^(?:meet|see|look)$/.test(one.verb));
  // Spreading false adds nothing, so place is absent unless a washer is one of the two.
  return {
    pose: 'smitten',
    by: idsOf(all.slice(0, 1)),
    to: idsOf(all.slice(1)),
    events: own,
    shows: reading.called(/^(?:love|heart|sight)s?$/),
    ...(all.some(({ name }) => name === 'washer') && { place: 'laundromat' }),
  };
};
