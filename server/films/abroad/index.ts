import { knowing } from '../../../kit/knowing';
import { table } from '../../../kit/table';
import { isEnglish, type Language, lookUp, inEnglish as read } from '../../../models/artist/abroad';
import { drawnAs, isNoun } from '../../../models/artist/reading';
import { WORDS } from '../../../models/composer/abroad/words';
import { bases } from '../../../models/language/inflect';
import { usesOf } from '../../../models/language/wordClasses';
import { isAlive } from '../doers';
import { fromJapanese } from './japanese';
import { type European, frenchDeeds, phrases } from './phrases';

/** Puts wishes for films in German, Spanish, French and Japanese into the words of this reader. */

/** What people say in a film stays in their language. */
export const SPOKEN = /(["“„«][^"“”„«»]{0,300}["“”»])/;

const EUROPEAN = ['de', 'es', 'fr'] as const;
const wordsOf = (text: string) => text.toLowerCase().match(/\p{L}+/gu) ?? [];

/** Words of songs serve here as well. */
const dictionaries = Object.fromEntries(
  EUROPEAN.map(language => [
    language,
    new Map(
      WORDS[language]!.trim()
        .split(/\s+/)
        .map((cell): [string, string] => {
          const [word = '', english = ''] = cell.split('=');
          return [word, english.split('/')[0]!.replaceAll('_', ' ')];
        })
        .reverse(),
    ),
  ]),
) as Record<European, Map<string, string>>;

export function languageIn(wish: string): Language | undefined {
  if (/[\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Han}]/u.test(wish)) return 'ja';
  const outside = wish.replace(SPOKEN, ' ').toLowerCase();
  const words = wordsOf(outside);
  const own = words.filter(isEnglish).length;
  const scores = EUROPEAN.map(language => {
    const told = phrases[language].reduce((text, [words]) => text.replace(words, ' ⟦⟧ '), outside);
    const left = wordsOf(told);
    const known = left.filter(word => lookUp(language, word) ?? dictionaries[language].has(word));
    // Words that English knows as well say nothing of the language.
    const isSure = known.some(word => !isEnglish(word)) || left.length < words.length;
    return { language, score: known.length + (words.length - left.length) * 1.01, isSure };
  });
  const [best] = scores.filter(({ isSure }) => isSure).sort((a, b) => b.score - a.score);
  return best && best.score >= Math.max(1, own) && best.score > own * 0.99 && best.score >= words.length * 0.4
    ? best.language
    : undefined;
}

/** A wish for a film in the words of this reader; what is not known stays as it is. */
export const inEnglish = (wish: string) => translated(wish).told;

/** What of a wish in another language nobody here understands. */
export const strangeIn = (wish: string) => translated(wish).strange;

/** A wish is asked for its mood, its pace, its medium and more, and each time in English. */
const translated = knowing(500, (wish): { told: string; strange: readonly string[] } => {
  const language = languageIn(wish);
  if (!language) return { told: wish, strange: [] };
  const strange: string[] = [];
  const told = wish
    .split(SPOKEN)
    .map((part, i) => {
      if (i % 2) return part;
      const english = language === 'ja' ? fromJapanese(part, strange) : fromEurope(part, language, strange);
      // What is said stands apart from it.
      return `${/^\s*/.exec(part)![0]}${english}${/\S(\s*)$/.exec(part)?.[1] ?? ''}`;
    })
    .join('');
  // "Diente de león" is known as a whole.
  return { told, strange: strange.filter(word => told.toLowerCase().includes(word.toLowerCase())) };
});

const ACCENTED = table<Record<string, string>>({ a: 'á', e: 'é', i: 'í', o: 'ó', u: 'ú' });
/** Every language has these. */
const OF_FILMS = /^(?:trailer|teaser|loop|video|film|clip|intro|zoom)s?$/;
const KNOWN = /⟦\d+⟧/;

function fromEurope(part: string, language: European, strange: string[]) {
  // Numbers stand for what is English by now: the reader passes over them.
  const known: string[] = [];
  const keep = (english: string) => ` ⟦${known.push(english) - 1}⟧ `;
  const marked = phrases[language].reduce(
    (text, [words, english]) =>
      text.replace(words, (_, between) => {
        // "Makes a rabbit disappear": a part of it stands behind what is between.
        const [first = '', last] = english.split('~');
        return `${keep(first)}${typeof between === 'string' ? between : ''}${last ? keep(last) : ''}`;
      }),
    part
      .replace(/’/g, "'")
      .replace(/\bl'(\p{L}+)/giu, (all, does: string) =>
        language === 'fr' && frenchDeeds.has(does.toLowerCase()) ? `${does} ça` : all,
      ),
  );
  const told = marked.replace(/(?<!\p{L})\p{L}{2,}(?!['\p{L}])/gu, word => {
    const small = word.toLowerCase();
    if (lookUp(language, small)) return word;
    // "Delfines" are more than one "delfín".
    const one = language === 'es' ? small.replace(/[aeiou]nes$/, end => `${ACCENTED[end[0]!]}n`) : small;
    if (one !== small && lookUp(language, one)) return one;
    const english = dictionaries[language].get(small);
    if (english) return keep(english);
    // Names stay names, though German writes every thing like one.
    if (!isEnglish(small) && !OF_FILMS.test(small) && (language === 'de' || word === small)) strange.push(word);
    return word;
  });
  return inOrder(
    read(told, language)
      .replace(new RegExp(KNOWN, 'g'), mark => ` ${known[Number(mark.slice(1, -1))]} `)
      .replace(/ +/g, ' ')
      .replace(/ (?=[,.;:!?])/g, '')
      .trim(),
  );
}

const HAPPENS =
  'appears?|disappears?|falls?|rises?|comes?(?: in| out)?|sinks?|explodes?|flies|fly|sets?|glows?|burns?|breaks?|lands?|dances?|sings?|sleeps?|runs?|walks?|swims?|begins? to (?:fall|snow|rain)|floats?|jumps?|sits?|stands?|lives?|blooms?|waits?|grows?|takes? off';
const ONE = '(?:(?:an?|the|his|her|some|two|three|many) [^,.;]{2,40}?)';
const UNTIL = '(?=$|[,.;]| (?:and|in|on|at|over|under|while|from|through|to|behind|with|before) )';
/** "Suddenly appears a dragon", and "in the forest dances a bear". */
const TURNED = new RegExp(
  `(^|[,.;:] ?|\\b(?:and|while|then|suddenly|slowly),? )((?:in|on|at|over|under|behind|before|beside) [^,.;]{2,30}? )?(${HAPPENS}) (?:(?:suddenly|slowly) )?(${ONE})${UNTIL}`,
  'g',
);
/** "Two knight": of several there are several words. */
const MANY = /\b(two|three|four|five|six|many) ((?:[a-z]+ )??)([a-z]+)(?=$|[^a-z])/g;
const severalOf = (noun: string) =>
  PEOPLE[noun] ??
  (/(?:s|sh|ch|x)$/.test(noun) ? noun : `${noun.replace(/(?<=[^aeiou])y$/, 'ie').replace(/fe?$/, 've')}s`);
const PEOPLE: Partial<Record<string, string>> = table({
  man: 'men',
  woman: 'women',
  child: 'children',
  mouse: 'mice',
  policeman: 'policemen',
  people: 'people',
  men: 'men',
  women: 'women',
  children: 'children',
});
/** "Runs" is done by one, "run" by many. */
const formOf = (word: string) => {
  if (!usesOf(word).verb || bases.has(word) || word.endsWith('ed')) return undefined;
  return word.endsWith('ing') ? 'ing' : /[^s]s$/.test(word) ? 'one' : 'many';
};
/** Whoever does it comes first in English. */
const inOrder = (text: string) =>
  text
    .replace(MANY, (all, count: string, how: string, noun: string) =>
      isNoun(noun) || PEOPLE[noun] ? `${count} ${how}${severalOf(noun)}` : all,
    )
    // "The firefighter come": there are several.
    .replace(/\b(?:the|some) ([a-z]+) ([a-z]+)\b/g, (all, noun: string, does: string) =>
      drawnAs(noun) === 'person' && formOf(does) === 'many' && !isNoun(does) ? `two ${severalOf(noun)} ${does}` : all,
    )
    .replace(/\b(falls?|jumps?|comes?|runs?|climbs?) of (?=(?:the|an?|his|her)\b)/g, '$1 off ')
    .replace(/\b(falls?|jumps?|climbs?) of (?=[a-z])/g, '$1 off the ')
    .replace(
      /\b((?:rescues?|saves?|steals?) (?:an?|the|his|her) [^,.;]{2,24}?) of (?=(?:an?|the|his|her) )/g,
      '$1 from ',
    )
    .replace(/\b(pulls?|takes?) out ((?:an?|the|his|her) [^,.;]{2,24}?) (?:of|from) /g, '$1 $2 out of ')
    .replace(/\b((?:turns?|changes?|transforms?) (?:an?|the) [^,.;]{2,24}?) in (?=an? )/g, '$1 into ')
    .replace(/\ban? (?=(?:his|her|the|an?)\b)/g, '')
    // "A falls in the water": one of them does.
    .replace(/\ban? ([a-z]+s)\b/g, (all, does: string) =>
      formOf(does) === 'one' && !isNoun(does) ? `one ${does}` : all,
    )
    // "A theatre empty"
    .replace(
      /\b(an?|the) ([a-z]+) (red|blue|green|yellow|white|black|golden|empty|abandoned|dark|lonely|frozen|ancient|huge|giant|burning)(?=$|[,.;]| (?:and|in|on|at|while|with)\b)/g,
      '$1 $3 $2',
    )
    .replace(/\b([a-z]{3,}s) (she|he)\b(?=$|[.,;]| (?:and|in|on|at|with)\b)/g, (all, does: string, who: string) =>
      formOf(does) === 'one' ? `${does} ${who === 'she' ? 'her' : 'him'}` : all,
    )
    // "Below wave children"
    .replace(
      /(^|[,.;] ?|\band )(wave|dance|cheer|play|laugh|sing|run|jump|cry|sleep|march|fight) ((?:many |two |three |some )?(?:children|people|women|men|dogs|birds|soldiers|wolves))\b/g,
      '$1$3 $2',
    )
    // "Then throw they snowballs", "then opens the woman the door"
    .replace(
      /\b(then|suddenly|finally|afterwards|meanwhile),? ([a-z]{3,}) (she|he|it|they|(?:an?|the|his|her) [a-z]{3,}) (?=(?:an?|the|his|her|its|some|two|three|up|down|out|into|from|in|on|away|with|to|at|[a-z]{3,}s)\b)/g,
      (all, when: string, does: string, who: string) => {
        const kind = formOf(does);
        const isSomebody = !/ /.test(who) || isAlive(drawnAs(who.split(' ')[1]!) ?? '');
        if (!kind || kind === 'ing' || isNoun(does) || !isSomebody) return all;
        return `${when} ${kind === 'many' && who === 'she' ? 'they' : who} ${does} `;
      },
    )
    .replace(/\b(sun|moon|earth|planet|fog|mist|storm|smoke) stands? up\b/g, '$1 rises')
    .replace(/\ba (?=[aeiou])/g, 'an ')
    .replace(TURNED, (all, before: string, where: string | undefined, does: string, who: string) =>
      // "And falls on the floor": somebody has been named before.
      /^(?:jumps?|runs?|walks?)$/.test(does) && !where
        ? all
        : `${before}${who} ${does}${where ? ` ${where.trim()}` : ''}`,
    );
