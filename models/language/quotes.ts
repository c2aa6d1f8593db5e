import { table } from '../../kit/table';

/** Closing quotation marks for each opening one. Speech that begins with „ can end with “ or ”. */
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

export interface Quotation {
  /** Position of the quotation, including its quotation marks. */
  start: number;
  end: number;
  words: string;
  open: string;
  close: string;
  /** Whether there is a closing mark. It is missing if the speech continues in the next paragraph. */
  isClosed: boolean;
}

export function findQuotations(text: string): Quotation[] {
  const found: Quotation[] = [];
  OPENING.lastIndex = 0;
  for (let mark = OPENING.exec(text); mark; mark = OPENING.exec(text)) {
    const start = mark.index;
    const open = mark[0];
    // After a number, the mark stands for inches, as in 6".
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

/** Finds speech in Spanish dialogue, where dashes separate speech from narration: "—Llegas tarde —dice Amparo." */
function dashesIn(line: string, at: number): Quotation[] {
  const dashes = [...line.matchAll(/—/g)].map(({ index }) => index);
  return dashes.flatMap((start, i) => {
    const end = dashes[i + 1] ?? line.length;
    const words = line.slice(start + 1, end).trim();
    return i % 2 || !words ? [] : { start: at + start, end: at + end, words, open: '—', close: '', isClosed: true };
  });
}

export const hasQuotedSpeech = (text: string) => findQuotations(text).length > 0;

export function replaceQuotedSpeech(text: string, instead = ' … ') {
  let [told, at] = ['', 0];
  for (const { start, end } of findQuotations(text)) {
    told += text.slice(at, start) + instead;
    at = end;
  }
  return told + text.slice(at);
}

export const replaceCurlyQuotes = (text: string) => text.replace(/[’‘`´]/g, "'").replace(/[“”„«»]/g, '"');
