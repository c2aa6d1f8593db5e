import type { Stanza } from './wordSetting';

export interface Sheet {
  kind: Stanza['kind'];
  lines: string[];
}

const KINDS: readonly (readonly [RegExp, Sheet['kind']])[] = [
  [/chorus|hook|refrain/i, 'chorus'],
  [/bridge|middle/i, 'bridge'],
  [/solo|instrumental|break|interlude/i, 'solo'],
];
const TAG =
  /^\s*(?:\[([^\]\n]{1,60})\]|\(([^)\n]{1,30})\)|((?:pre-?)?(?:verse|chorus|bridge|intro|outro|hook|refrain)(?: \d+)?) ?:?)\s*$/i;
/** More than any song has; what comes after them is sung with the last. */
const MOST = 40;

/** Takes lyrics apart: by their tags, or else by their blank lines. What comes twice without a tag is a chorus. */
export function readSheet(lyrics: string): Sheet[] {
  const sheets: (Sheet & { isTagged: boolean })[] = [];
  let isOpen = false;
  for (const line of lyrics.split(/\r?\n/)) {
    const tag = TAG.exec(line);
    const name = tag && (tag[1] ?? tag[2] ?? tag[3] ?? '');
    const last = sheets.at(-1);
    if (name && sheets.length < MOST) {
      const kind = /pre-?chorus/i.test(name) ? 'verse' : (KINDS.find(([words]) => words.test(name))?.[1] ?? 'verse');
      sheets.push({ kind, lines: [], isTagged: true });
      isOpen = true;
    } else if (!line.trim()) isOpen = Boolean(last?.isTagged && !last.lines.length);
    else if (!tag) {
      if (last && (isOpen || last.isTagged || sheets.length >= MOST)) last.lines.push(line.trim());
      else sheets.push({ kind: 'verse', lines: [line.trim()], isTagged: false });
      isOpen = true;
    }
  }
  const textOf = ({ lines }: Sheet) => lines.join('\n').toLowerCase();
  const isAgain = (sheet: Sheet) => sheets.filter(one => textOf(one) === textOf(sheet)).length > 1;
  return sheets
    .filter(({ kind, lines }) => kind === 'solo' || lines.length)
    .map(sheet => ({ kind: !sheet.isTagged && isAgain(sheet) ? 'chorus' : sheet.kind, lines: sheet.lines }));
}
