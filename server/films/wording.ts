import { drawnAs } from '../drawing/reading';
import { places } from '../drawing/words';

/** What is left of a wish once its verbs are gone, in words that can be drawn. */

/** On a table somebody tiny walks between what lies there. */
const TINY = /\b(?:tiny|miniature|thumb-sized|inch-high|toy-sized)\b/i;
const ON_TABLE =
  /\b(?:across|on|over|along) (?:an?|the|his|her|my) (?:[\w-]+ )?(?:table|desk|counter|worktop|shelf|windowsill)\b/i;
function asTiny(text: string, isPerson: boolean) {
  if (!TINY.test(text) || !ON_TABLE.test(text)) return text;
  const near = text.replace(ON_TABLE, 'on the tabletop').replace(TINY, '');
  // Beside mice things are large anyway.
  return isPerson ? near.replace(/\band (an?|the|his|her) (?:giant |huge )?/g, 'and $1 colossal ') : near;
}

/** Where something is done that is no thing: "out of the sea" is in it. */
const LEADING =
  /\b(?:up |down |out )?(in front of|into|onto|from|off|out of|to|at|against|towards?|after|around|over|through|across|past) ((?:an?|the|his|her|its|their) (?:[\p{L}-]+ ){0,3}?)(\p{L}+)(?= (?:in|on|at|by|near|with|while|and|as|under|during|of)\b|[.,;]|$)/giu;
const placed = (seen: string) =>
  seen.replace(LEADING, (all, lead: string, before: string, noun: string) => {
    if (places.get(noun.toLowerCase()))
      return /^(?:into|onto|from|off|out of|to|across|through|after)$/i.test(lead) ? `in ${before}${noun}` : all;
    return drawnAs(noun.toLowerCase()) && !/^(?:over|around|through|across)$/i.test(lead)
      ? `and ${before}${noun}`
      : all;
  });

/** Whoever has a trade that nobody knows is a person. */
const known = (text: string, strangers: readonly string[]) =>
  strangers.length
    ? text.replace(/[\p{L}-]+/gu, word =>
        strangers.includes(word.toLowerCase()) ? (/[^s]s$/.test(word) ? 'people' : 'person') : word,
      )
    : text;

/** "A horse an apple" are two things. */
const apart = (text: string) =>
  text
    .split(/\s+/)
    .map((word, i, all) => (/^an?$/i.test(word) && drawnAs(all[i - 1]?.toLowerCase() ?? '') ? `and ${word}` : word))
    .join(' ');

/** Clouds alone are a sky; over a field they are seen above it. */
const CLOUDY = /^(?:[\w-]+ )?clouds?\b(?: (?:quickly|slowly|fast))? (?:over|above) ((?:an?|the) .*)$/i;

/** Steam is seen where it rises from. */
const RISING = /^(?:(?:the |hot |some )?(?:steam|smoke|wind|breeze)) (?:and|in|over|above|from|through) /i;

export const worded = (seen: string, isPerson: boolean, strangers: readonly string[] = []) =>
  asTiny(placed(apart(known(seen, strangers))), isPerson)
    .replace(/ ?\b(?:and )?to (?:hundreds|thousands|dozens|lots|many) of (?:others?|other \p{L}+)/giu, '')
    .replace(
      /\b(?:it|them|him|who|that|which|as (?:he|she|it|they)|when|while)(?= (?:and|in|on|back|with|an?|the)\b|[.,;]|$)/gi,
      '',
    )
    .replace(/['’]s (?:face|expression)\b/gi, '')
    .replace(RISING, '')
    .replace(/ with an? [\w-]+ in its (?:mouth|beak|claws)\b/gi, '')
    .replace(/ in (?:his|her|its|their) (?:mouths?|hands?|arms?|beak|paws?|teeth)\b/gi, '')
    .replace(CLOUDY, (_, where: string) => `${where} on a cloudy day`)
    .replace(/\b(?:everybody|everyone)\b/gi, 'two people')
    // What the waves break on stands in the sea.
    .replace(
      /\b(waves?\b.{0,20}?) and ((?:an?|the|some) )?(?:[\w-]+ )?(?:cliffs?|rocks?|shore|coast|rocky \w+)\b/i,
      '$1 and a huge rock in the sea',
    )
    .replace(/\b(?:and )+(?=(?:and|with|in|on)\b)/g, '')
    .replace(/(?: and)? (?=[.,;])|,? (?:and|as|while|then|until|when|who|that) ?$/g, '')
    .replace(/\s+/g, ' ')
    .trim();
