import { table } from '../../kit/table';

/** What opens speech, and what closes it then: the mark that ends English speech ends German speech begun low. */
const CLOSING: Readonly<Record<string, string>> = table({
  '“': '”',
  '„': '“”',
  '«': '»',
  '»': '«',
  '「': '」',
  '『': '』',
  '"': '"',
});
const OPENING = new RegExp(`[${Object.keys(CLOSING).join('')}]|^—`, 'gm');

/** Something that is said, or quoted. */
export interface Quotation {
  /** Where it stands, its marks included. */
  start: number;
  end: number;
  words: string;
  /** Its marks. */
  open: string;
  close: string;
  /** Speech that goes on in the next paragraph has no second mark. */
  isClosed: boolean;
}

/** What people say in a text, in whichever marks its language has. */
export function quotationsIn(text: string): Quotation[] {
  const found: Quotation[] = [];
  OPENING.lastIndex = 0;
  for (let mark = OPENING.exec(text); mark; mark = OPENING.exec(text)) {
    const start = mark.index;
    const open = mark[0];
    // 6" is a length.
    if (open === '"' && /\d/.test(text[start - 1] ?? '')) continue;
    if (open === '—') {
      const [line = ''] = text.slice(start).split('\n');
      found.push(...dashesIn(line, start));
      OPENING.lastIndex = start + line.length;
      continue;
    }
    const closing = CLOSING[open]!;
    let at = start + 1;
    while (at < text.length && !closing.includes(text[at]!) && !text.startsWith('\n\n', at)) at++;
    const isClosed = closing.includes(text[at] ?? '\n');
    const end = isClosed ? at + 1 : at;
    found.push({
      start,
      end,
      words: text.slice(start + 1, at),
      open,
      close: isClosed ? text[at]! : closing[0]!,
      isClosed,
    });
    OPENING.lastIndex = end;
  }
  return found;
}

/** In Spanish a line that begins with a dash is said until the next one, and so on: "—Llegas tarde —dice Amparo." */
function dashesIn(line: string, at: number): Quotation[] {
  const dashes = [...line.matchAll(/—/g)].map(({ index }) => index);
  return dashes.flatMap((start, i) => {
    const end = dashes[i + 1] ?? line.length;
    const words = line.slice(start + 1, end).trim();
    return i % 2 || !words ? [] : { start: at + start, end: at + end, words, open: '—', close: '', isClosed: true };
  });
}

export const hasSpeech = (text: string) => quotationsIn(text).length > 0;

/** A text without what is said in it; something else stands there instead. */
export function withoutSpeech(text: string, instead = ' … ') {
  let [told, at] = ['', 0];
  for (const { start, end } of quotationsIn(text)) {
    told += text.slice(at, start) + instead;
    at = end;
  }
  return told + text.slice(at);
}

/** Typed with curly marks or straight ones, words are the same. */
export const withStraightQuotes = (text: string) => text.replace(/[’‘`´]/g, "'").replace(/[“”„«»]/g, '"');
