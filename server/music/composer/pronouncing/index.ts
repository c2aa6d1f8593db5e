import { FRENCH } from './french';
import { GERMAN } from './german';
import { numbersSaid } from './numbers';
import type { Pronouncing } from './rules';
import { SPANISH } from './spanish';

const TONGUES: Readonly<Partial<Record<string, Pronouncing>>> = { de: GERMAN, es: SPANISH, fr: FRENCH };

const VOWEL = /^[aeiouàâéèêîôœu]/;

/**
 * The sounds of a line in a language that the engine can't read, in those that its English voices have: they sing it with
 * an accent. Nothing for English, which it reads by itself.
 */
export function soundsOf(line: string, language: string): string[] | undefined {
  const tongue = TONGUES[language];
  if (!tongue) return undefined;
  const words =
    numbersSaid(line, language)
      .toLowerCase()
      .match(/\p{L}+/gu) ?? [];
  return words.flatMap((word, i) => {
    const link = VOWEL.test(words[i + 1] ?? '') ? tongue.links?.[word] : undefined;
    return [...spoken(word, tongue), ...(link ? [link] : [])];
  });
}

function spoken(word: string, { rules, known }: Pronouncing): string[] {
  const own = Object.hasOwn(known, word) ? known[word] : undefined;
  if (own !== undefined) return own.split(' ').filter(Boolean);
  const sounds: string[] = [];
  for (let at = 0; at < word.length; ) {
    const rule = rules.find(([letters]) => {
      letters.lastIndex = at;
      return letters.test(word) && letters.lastIndex > at;
    });
    // Of a letter that nobody here knows, what it is without its accent.
    const plain = word[at]!.normalize('NFD')[0]!;
    if (!rule && plain !== word[at]) sounds.push(...spoken(plain, { rules, known: {} }));
    if (rule) sounds.push(...rule[1].split(' ').filter(Boolean));
    at = rule ? rule[0].lastIndex : at + 1;
  }
  return sounds;
}
