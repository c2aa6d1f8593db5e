/*
 * Stages weddings that are recognised by the whole text and not by a single event. A factory
 * builds one reader for each picture from a pose, a test of the text, the verbs worth seeing, a
 * place and perhaps an hour. A reader whose test fails returns undefined; otherwise it splits the
 * people into the couple and all the rest.
 */
import { besides, castOf, everybody, idOf, isAlive, isPerson, notIn, type Reader } from './reading';

/** Weddings that one knows by where they are: before a church, at a table under trees, on the moon. */

const WEDS = /\b(?:weddings?|married|marry(?:ing)?|brides?|grooms?|newly-?weds?)\b/i;
const picture =
  (
    pose: string,
    fits: (text: string) => boolean,
    seen: RegExp,
    place: string,
    hour?: 'day' | 'dusk' | 'night',
  ): Reader =>
  reading => {
    const { told, text } = reading;
    if (!fits(text)) return undefined;
    // The couple are at most two people whose own words in the cast speak of a wedding. There may
    // be none, and then everybody is merely drawn.
    const people = everybody(reading).filter(isPerson(reading));
    const by = people.filter(id => WEDS.test(reading.company.cast[id]!.told)).slice(0, 2);
    // Guests, family and "we" are let in here although they may be alive, because words for a
    // crowd are to be shown too.
    const shows = told.named
      .filter(one => !isAlive(one) || /^(?:guest|everybody|everyone|friend|family|I|we|us)$/i.test(one.noun))
      .map(idOf);
    return {
      pose,
      by,
      drawn: [...castOf(reading, shows), ...people].filter(notIn(by)),
      shows,
      events: besides(reading, [], seen),
      place,
      hour,
      isFixed: true,
      isOwn: true,
    };
  };

/**
 * One more word may stand before the table, in letters of any script: "long wooden table" fits,
 * "long old wooden table" does not.
 */
const TABLE = /\b(?:long|big|huge|endless) (?:\p{L}+ )?table\b/iu;
export const weddings: readonly Reader[] = [
  picture(
    'moonwedding',
    text =>
      /\bweddings?\b|\bget(?:s|ting)? married\b|\bbride\b/i.test(text) &&
      /\bon the moon\b|\bin (?:outer )?space\b/i.test(text),
    /^(?:float|marry|get|be|kiss|fly|dance|hover|say|laugh|wear|have|do|throw|celebrate)$/,
    'moon',
  ),
  picture(
    'longtable',
    text =>
      TABLE.test(text) &&
      /\b(?:trees?|olives?|garden|vineyard|orchard|candles?|lights|outside)\b/i.test(text) &&
      /\b(?:glass(?:es)?|toast\w*|guests|wedding|married|everybody|family|friends|eat\w*|dinner)\b/i.test(text),
    /^(?:raise|toast|drink|eat|sit|laugh|clink|be|get|marry|lift|celebrate|smile|glow|burn|talk|have|cheer)$/,
    'garden',
    'dusk',
  ),
  picture(
    'churchout',
    text =>
      /\b(?:bride|newly-?weds?|groom)\b/i.test(text) &&
      /\b(?:church|chapel|cathedral|altar|wedding)\b/i.test(text) &&
      /\b(?:runs?|running|comes? out|walks? out|leaves?|leaving|steps? out|flees?)\b/i.test(text) &&
      !/\b(?:ghost|zombie|motorbike|horse|car|dog|cat|sword)\b/i.test(text),
    /^(?:run|come|walk|leave|step|laugh|hold|carry|throw|cheer|clap|smile|wave|be|flee|escape|take|cry|go|rain)$/,
    'village',
    'day',
  ),
];
