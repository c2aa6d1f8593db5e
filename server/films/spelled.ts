import { knowing } from '../../kit/knowing';
import { inEnglish } from '../../models/artist/abroad';
import { things } from '../../models/artist/nouns';
import { isKnownWord, isNoun, isPerson } from '../../models/artist/reading/naming';
import { corrected } from '../../models/artist/wording/spelling';
import { people, places } from '../../models/artist/words';
import { isEnglishWord, usesOf } from '../../models/language/wordClasses';
import { distanceOf, soundOf } from '../../models/storyteller/typing/slips';
import { thingFor } from './takes/things';

const isThing = (word: string) => isNoun(word) || isPerson(word);

let heard: Map<string, string[]> | undefined;
const hearable = () => {
  if (heard) return heard;
  heard = new Map();
  for (const word of [...things.keys(), ...people.keys(), ...places.keys()])
    if (word.length > 3 && isEnglishWord(word)) heard.set(keyOf(word), [...(heard.get(keyOf(word)) ?? []), word]);
  return heard;
};
/** What is left without the vowels, where most slips are. */
const keyOf = (word: string) => {
  const [first = '', ...others] = soundOf(word).replace(/gh/g, 'g');
  return (
    first +
    others
      .join('')
      .replace(/[aeiouyw_]/g, '')
      .replace(/(.)\1/g, '$1') +
    (/[aiouy]$|ee$|ey$/.test(word) ? '+' : '')
  );
};
/** So far from what was meant people write who go by the sound of it, by letters. */
const FAR = 0.29;

/** "Monky", "frisby" */
const byEar = knowing(2000, (typed: string): string => {
  const isMany = /[^s]s$/.test(typed);
  const one = isMany ? typed.slice(0, -1) : typed;
  const [best] = (hearable().get(keyOf(one)) ?? [])
    .map(word => ({ word, far: distanceOf(one, word, one.length * FAR) }))
    .filter(({ far }) => far <= one.length * FAR)
    .sort((a, b) => a.far - b.far);
  return best ? `${best.word}${isMany ? 's' : ''}` : typed;
});

/** "An elefant", as others write it. */
function fromAbroad(typed: string) {
  const known = inEnglish(typed).trim();
  const one = /s$/.test(typed) ? known : known.replace(/s$/, '');
  return / /.test(known) ? typed : [known, one].findLast(isThing);
}

/** "A knigt" is a knight: only who or what can be seen is guessed at, and no name, nor any word that exists. */
export const spelled = (wish: string) =>
  wish.replace(/(?<![\p{L}'’-])\p{Ll}{5,16}(?![\p{L}'’-])/gu, (typed, at: number) => {
    if (isKnownWord(typed) || isEnglishWord(typed) || thingFor(typed)?.as === typed) return typed;
    const isNumber = (word: string) => /s$/.test(word) === /s$/.test(typed);
    const meant = corrected(typed);
    if (meant !== typed && (isThing(meant) || (typed.length > 5 && isMostlyThing(meant))) && isNumber(meant))
      return meant;
    const known = fromAbroad(typed);
    if (known && known !== typed) return known;
    // Names aren't led in like that.
    return /\b(?:an?|the|two|three|some|many|of|with|on|in)(?: \p{L}+)? $/iu.test(wish.slice(Math.max(0, at - 24), at))
      ? byEar(typed)
      : typed;
  });

/** Hardly anybody means that something is done. */
const isMostlyThing = (word: string) => {
  const { noun = 0, verb = 0 } = usesOf(word);
  return noun > 2 * verb;
};
