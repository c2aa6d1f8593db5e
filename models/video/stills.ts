import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { parseEnglishText } from '../language/grammar';
import { pastOf, presentParticipleOf, thirdPersonSingularOf } from '../language/inflect';
import { canShowEventByMoving } from './motions';
import { canPortraitShowEvents } from './portraits';

/** Replaces the names of people by descriptions: "Rosa the pirate captain" becomes "a pirate captain". */
const described = (text: string) =>
  parseEnglishText(text).named.reduce((left, { called, name, told, sex }) => {
    if (!called) return left;
    const noun = name === called ? { she: 'woman', he: 'man' }[sex ?? 'he'] : name;
    return left.replace(told, () => `a ${noun}`);
  }, text);

const SOMEBODY = { had: { things: [], isHatted: false, isPatched: false, hasGlasses: false, isBearded: false } };

/**
 * Removes movements from a prompt, for a picture in which nothing has moved yet: "a car driving in a city" becomes "a
 * car in a city".
 */
function resting(text: string) {
  const { events } = parseEnglishText(text);
  return events
    .filter(
      one => !one.what.length && (canShowEventByMoving(one) || canPortraitShowEvents(one.told, [one.told], SOMEBODY)),
    )
    .reduce((left, { verb, particle = '', told }) => {
      const forms = [verb, thirdPersonSingularOf(verb), pastOf(verb), presentParticipleOf(verb)]
        .map(escapeRegExp)
        .join('|');
      const said = new RegExp(
        `(?:^| )(?:(?:is|are|slowly|suddenly|(?:starts?|begins?) to) )*(?:${forms})(?: ${escapeRegExp(particle)})?(?= |$)`,
        'i',
      );
      const rest = told
        .replace(said, '')
        .replace(/ (?:through|into|across|along|down|onto|past|up|from|out of) (?=\w+ )/i, ' in ');
      return left.replace(told, () => rest);
    }, text)
    .replace(/,? (?:while|as|and) it(?: is)? (rain|snow)(?:s|ing)\b/i, ' in the $1')
    .replace(/,?(?: and)?(?: then)?,?(?= ?(?:[.,;]|$))/g, '')
    .trim();
}

/** Returns several prompts for the same picture, the one nearest to the user's words first. */
export function stillPicturePromptsFor(text: string): string[] {
  const known = described(text);
  return [...new Set([text, known, resting(known)])].filter(Boolean);
}
