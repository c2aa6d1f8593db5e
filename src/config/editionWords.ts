import { table } from '@/constants/table';
import type { EditionProfile } from './editions';

type Pair = [pattern: RegExp, word: 'free' | 'paid' | 'assistant'];

// An article and what else Arabic writes in front belong to the word; "ضمانات" (guarantees) only has its letters.
const arabicWord = (word: string) =>
  new RegExp(`(?<=(?<!\\p{L})[وف]?(?:[بك]?ال|لل|[بكل])?)(?:${word})(?!\\p{L})`, 'gu');

// Texts name the currencies and the assistant in their own script in these languages.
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
      // "มานาน" is "for a long time".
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

// Accented letters belong to a word too ("émana"), letters of other scripts don't: "Zuzuを" names the currency.
const LATIN = 'A-Za-z0-9_À-ÖØ-öø-ɏḀ-ỿ';
const word = (pattern: string) => `(?<![${LATIN}])(?:${pattern})(?![${LATIN}])`;

const NAME = 'velmora[ -]?nuvo';
const WORDS = word('renvi|zuzu|mana|ruzizo|arcane');
// "mana" is an ordinary word in Indonesian and Malay: "di mana", "mana saja", "mana?".
const ORDINARY = `${word('(?:di|ke|dari|yang)\\s+mana(?:-mana)?')}|${word('mana(?:-mana|\\s+(?:saja|pun|yang))')}|(?<![${LATIN}])mana\\s*\\?`;

const anyLanguage = new RegExp(`${NAME}|${WORDS}`, 'gi');
const malayAndIndonesian = new RegExp(`${ORDINARY}|${NAME}|${WORDS}`, 'gi');

/** Rewrites texts written in the words of one edition into those of another. */
export function createEditionWords(from: EditionProfile, to: EditionProfile) {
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
    // "[mana]" and "[arcane]" stand for the currency's picture.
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
