import { table } from '../../../kit/table';
import { inEnglish as read } from '../../../models/artist/abroad';
import { japanese } from './phrases';

/** Japanese says who, where and what first, each with its mark, and then what is done. */

const ENDING = '[ぁ-ん]{0,8}$';
const deeds = japanese
  .filter(({ areDeeds }) => areDeeds)
  .map(deed => ({ ...deed, begun: deed.stem ? new RegExp(`${deed.stem}${ENDING}`, 'u') : undefined }));
const others = japanese.filter(({ areDeeds }) => !areDeeds);

function deedIn(clause: string) {
  const whole = deeds.toSorted((a, b) => b.words.length - a.words.length).find(({ words }) => clause.endsWith(words));
  if (whole) return { english: whole.english, before: clause.slice(0, -whole.words.length) };
  // 抜いた, 抜いている: of several that begin alike the simplest is meant.
  for (const { english, begun } of deeds) {
    const found = begun?.exec(clause);
    if (found) return { english, before: clause.slice(0, found.index) };
  }
  return undefined;
}

/** A thing and the mark behind it that says what it is in its sentence. */
const PARTS =
  /(.{1,14}?)(に乗って|の中で|の中を|の上で|の上に|の下で|から|まで|が|は|を|に|で|へ|と)(?=[^ぁ-ん]|$|[ぁ-ん]{2})/gu;
const LEADS = table<Record<string, string>>({
  に乗って: 'on',
  の中で: 'in',
  の中を: 'in',
  の上で: 'on',
  の上に: 'on',
  の下で: 'under',
  を: 'in',
  から: 'from',
  まで: 'to',
  に: 'in',
  で: 'in',
  へ: 'to',
  と: 'with',
});

/** Whom it is done to has the mark of a place, and where somebody flies that of a thing. */
const TO_SOMEBODY = /^(?:feeds|gives|waves|kisses|attacks|climbs|rides|jumps onto)\b/;
const ON_THE_WAY = /^(?:flies|runs(?! after)|walks|swims|drives|goes|comes)\b/;

const isKnown = (word: string) => !/[\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Han}]/u.test(word);

export function fromJapanese(part: string, strange: string[]): string {
  const named = (words: string) => {
    if (/^(?:二人|ふたり)$/.test(words)) return 'two people';
    const told = read(others.reduce((text, one) => text.replaceAll(one.words, () => ` ${one.english} `), words))
      .replace(/^[\s,]+|[\s,]+$/g, '')
      .replace(/\s+/g, ' ');
    const left = told.split(' ').filter(word => word && !isKnown(word));
    strange.push(...left);
    return told.split(' ').filter(isKnown).join(' ');
  };
  return (
    part
      // "When he waves it" is a sentence of its own.
      .replace(/(?<=[うくすつぬむるぐぶ])と(?=.{2})/gu, '、')
      .split(/[、。,.!！?？\n]+/u)
      .map(clause => clause.trim())
      .filter(Boolean)
      .map(clause => {
        const { english = '', before = clause } = deedIn(clause) ?? {};
        let [who, what, where] = ['', '', ''];
        let rest = before;
        for (const [all, words = '', mark = ''] of before.matchAll(PARTS)) {
          const thing = named(words);
          const one = /^(?:the|an?|two|three) /.test(thing) ? thing : `a ${thing}`;
          if (thing && (mark === 'が' || mark === 'は')) who ||= one;
          else if (thing && mark === (TO_SOMEBODY.test(english) ? 'に' : 'を') && !ON_THE_WAY.test(english)) what = one;
          else if (thing) where += ` ${LEADS[mark]} the ${thing}`;
          rest = rest.replace(all, '');
        }
        const left = rest && named(rest);
        return [who, english, what, where.trim(), left].filter(Boolean).join(' ');
      })
      .join(', ')
  );
}
