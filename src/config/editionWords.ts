import { table } from '@/constants/table';
import type { EditionProfile } from './editions';

type Pair = [pattern: RegExp, word: 'free' | 'paid' | 'assistant'];

// Arabic joins articles and other prefixes to the word, so a currency name is also found behind them. Longer words that
// merely contain it, such as "ضمانات" (guarantees), must stay.
const arabicWord = (word: string) =>
  new RegExp(`(?<=(?<!\\p{L})[وف]?(?:[بك]?ال|لل|[بكل])?)(?:${word})(?!\\p{L})`, 'gu');

// Languages in which the names of the currencies and the assistant are written in the local script.
const SCRIPT_WORDS: Record<string, { assistant?: string; pairs: Pair[] }> = table({
  ja: {
    assistant: 'ルマリ',
    pairs: [
      [/(?<![ァ-ヶー])マナ(?!ー)/g, 'free'],
      [/アーケイン|アルケイン/g, 'paid'],
      [/レンヴィ/g, 'assistant'],
    ],
  },
  ko: {
    assistant: '루마리',
    pairs: [
      [/(?<![가-힣])마나/g, 'free'],
      [/아케인/g, 'paid'],
      [/렌비/g, 'assistant'],
    ],
  },
  'zh-Hans': {
    pairs: [
      [/法力|魔力/g, 'free'],
      [/奥术|奥能/g, 'paid'],
    ],
  },
  'zh-Hant': {
    pairs: [
      [/法力|魔力/g, 'free'],
      [/奧術|奧能/g, 'paid'],
    ],
  },
  th: {
    assistant: 'ลูมาริ',
    pairs: [
      // "มานา" is a currency name, but "มานาน" means "for a long time" and must stay.
      [/มานา(?!น(?!ี้))/g, 'free'],
      [/อาร์เคน/g, 'paid'],
      [/เรนวี/g, 'assistant'],
    ],
  },
  ar: {
    assistant: 'لوماري',
    pairs: [
      [arabicWord('مانا'), 'free'],
      [arabicWord('أركان|آركين'), 'paid'],
      [/رينفي/g, 'assistant'],
    ],
  },
  ru: { assistant: 'Лумари', pairs: [[/Ренви/g, 'assistant']] },
});

// Latin letters, including accented ones, continue a word ("émana"). Characters of other scripts don't: in "Zuzuを",
// "Zuzu" is the currency.
const LATIN = 'A-Za-z0-9_À-ÖØ-öø-ɏḀ-ỿ';
const word = (pattern: string) => `(?<![${LATIN}])(?:${pattern})(?![${LATIN}])`;

const NAME = 'velmora[ -]?nuvo';
const WORDS = word('renvi|zuzu|mana|ruzizo|arcane');
// In Indonesian and Malay, "mana" is also a common word: "di mana", "mana saja", "mana?".
const ORDINARY = `${word('(?:di|ke|dari|yang)\\s+mana(?:-mana)?')}|${word('mana(?:-mana|\\s+(?:saja|pun|yang))')}|(?<![${LATIN}])mana\\s*\\?`;

const anyLanguage = new RegExp(`${NAME}|${WORDS}`, 'gi');
const malayAndIndonesian = new RegExp(`${ORDINARY}|${NAME}|${WORDS}`, 'gi');

export function createEditionTextConverter(from: EditionProfile, to: EditionProfile) {
  const { free, paid } = to.currency;
  const assistant = to.assistantName ?? 'Renvi';
  const exact = new Map([
    ['Renvi', assistant],
    ['Zuzu', free],
    ['ZUZU', free.toUpperCase()],
    ['MANA', free.toUpperCase()],
    ['Ruzizo', paid],
    ['RUZIZO', paid.toUpperCase()],
    ['ARCANE', paid.toUpperCase()],
  ]);
  const small = new Map([
    ['zuzu', free.toLowerCase()],
    ['mana', free.toLowerCase()],
    ['ruzizo', paid.toLowerCase()],
    ['arcane', paid.toLowerCase()],
  ]);
  const isName = new RegExp(`^${NAME}$`, 'i');

  const replaceWord = (match: string, offset: number, text: string) => {
    if (isName.test(match)) return to.name;
    // "[mana]" and "[arcane]" are placeholders for the currency's icon and must stay.
    const marker = text[offset - 1] === '[' || text[offset + match.length] === ']';
    return exact.get(match) ?? (marker ? undefined : small.get(match)) ?? match;
  };

  return (text: string, language: string) => {
    const ordinaryMana = /^(id|ms)\b/.test(language);
    const rewritten = text
      .replaceAll(from.url, () => to.url)
      .replaceAll(from.contactEmail, () => to.contactEmail)
      .replace(ordinaryMana ? malayAndIndonesian : anyLanguage, replaceWord);
    const script = SCRIPT_WORDS[language] ?? SCRIPT_WORDS[language.replace(/-.*/, '')];
    if (!script) return rewritten;
    const words = { free, paid, assistant: script.assistant ?? assistant };
    return script.pairs.reduce((result, [pattern, kind]) => result.replace(pattern, () => words[kind]), rewritten);
  };
}
