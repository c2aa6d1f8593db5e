import type { Stanza } from './wordSetting';

export interface LyricSection {
  kind: Stanza['kind'];
  lines: string[];
  /** Singer of this part, from a tag such as "[Verse: She]". */
  by?: Stanza['by'];
}

const KINDS: readonly (readonly [RegExp, LyricSection['kind']])[] = [
  [/chorus|hook|refrain|estribillo/i, 'chorus'],
  [/bridge|middle|^(?:puente|pont)$/i, 'bridge'],
  [/solo|instrumental|break|interlude/i, 'solo'],
];
const HE = /\b(?:he|him|man|male|boy|dad|father|grandpa|husband|groom|king|prince)\b/i;
const SHE = /\b(?:she|her|woman|female|girl|mum|mom|mother|grandma|wife|bride|queen|princess)\b/i;
const TAG =
  /^\s*(?:\[([^\]\n]{1,60})\]|\(([^)\n]{1,30})\)|((?:pre-?)?(?:verse|chorus|bridge|intro|outro|hook|refrain)(?: \d+)?) ?:?)\s*$/i;
/** Lines of further stanzas are added to the last one. */
const MAX_STANZAS = 40;

/** Maximum number of words in a sung line, and of characters in a word. */
const [LONGEST_LINE, LONGEST_WORD] = [12, 30];
const JOINTS = /^(?:and|but|or|that|when|where|while|who|because|like|to|in|on|with|for)$/i;

export function splitAtSingerPauses(line: string): string[] {
  const words = line.trim().split(/\s+/);
  if (words.length <= LONGEST_LINE) return [words.map(word => word.slice(0, LONGEST_WORD)).join(' ')];
  const middle = Math.ceil(words.length / 2);
  const near = (is: (i: number) => boolean) => [0, -1, 1, -2, 2, -3, 3].map(off => middle + off).find(is);
  const at = near(i => /[,;:.!?]$/.test(words[i - 1] ?? '')) ?? near(i => JOINTS.test(words[i] ?? '')) ?? middle;
  return [words.slice(0, at), words.slice(at)].flatMap(half => splitAtSingerPauses(half.join(' ')));
}

/**
 * Splits lyrics at tags such as "[Chorus]", or at blank lines if there are none. A repeated stanza without a tag is a
 * chorus.
 */
export function parseLyricSections(lyrics: string): LyricSection[] {
  const sheets: (LyricSection & { isTagged: boolean })[] = [];
  let isOpen = false;
  for (const line of lyrics.split(/\r?\n/)) {
    const tag = TAG.exec(line);
    const name = tag && (tag[1] ?? tag[2] ?? tag[3] ?? '');
    const last = sheets.at(-1);
    if (name && sheets.length < MAX_STANZAS) {
      const kind = /pre-?chorus/i.test(name) ? 'verse' : (KINDS.find(([words]) => words.test(name))?.[1] ?? 'verse');
      const by = SHE.test(name) ? 'female' : HE.test(name) ? 'male' : undefined;
      sheets.push({ kind, lines: [], isTagged: true, ...(by && { by }) });
      isOpen = true;
    } else if (!line.trim()) isOpen = Boolean(last?.isTagged && !last.lines.length);
    else if (!tag) {
      if (last && (isOpen || last.isTagged || sheets.length >= MAX_STANZAS)) last.lines.push(line.trim());
      else sheets.push({ kind: 'verse', lines: [line.trim()], isTagged: false });
      isOpen = true;
    }
  }
  const textOf = ({ lines }: LyricSection) => lines.join('\n').toLowerCase();
  const isAgain = (sheet: LyricSection) => sheets.filter(one => textOf(one) === textOf(sheet)).length > 1;
  return sheets
    .filter(({ kind, lines }) => kind === 'solo' || lines.length)
    .map(({ isTagged, ...sheet }) => (!isTagged && isAgain(sheet) ? { ...sheet, kind: 'chorus' } : sheet));
}
