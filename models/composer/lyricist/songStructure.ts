/*
 * Reads instructions about the structure of a song from a prompt. An explicit order of parts is
 * cut out first; the rest is then split into clauses, and those that describe a verse, chorus or
 * bridge become sections. What remains is returned as text for the other steps, so an instruction
 * isn't mistaken for content.
 */
import { removeFinalPunctuation } from './lines';

export type SongPartKind = 'verse' | 'chorus' | 'bridge' | 'intro' | 'outro' | 'solo';

export interface SongPart {
  kind: SongPartKind;
  /** Index of the verse, from 0. */
  which: number;
  about: string;
  /** Singer of the part, such as "he" or "Anna"; the name appears in the label of the part. */
  by?: string;
}

interface Form {
  order?: SongPartKind[];
  sections: SongPart[];
  rest: string;
}

const PART = '(?:pre-?chorus|verse|chorus|refrain|hook|bridge|intro|outro|solo)';
/**
 * At least three parts are needed: "verse, chorus, verse" is an order, but "verse and chorus" is
 * not.
 */
const ORDER = new RegExp(
  `\\b${PART}(?: \\d)?(?:(?:,? (?:and |then |and then )?|, ?| ?[-–/>→+] ?)${PART}(?: \\d)?){2,20}\\b`,
  'i',
);
/**
 * The position of an entry is the index of the verse, so "second", "2nd", "two" and "2" all give
 * 1.
 */
const NUMBERS = ['first|1st|one|1', 'second|2nd|two|2', 'third|3rd|three|3', 'fourth|4th|four|4'];
const ANY_NUMBER = NUMBERS.join('|');
/**
 * "Second verse is about the sea" fills the first group with "Second" and the last with "the sea".
 * Groups are read by position below, so a new group would shift them.
 */
const SECTION = new RegExp(
  `^(?:and |then |with |in )*(?:the |a )?(?:(${ANY_NUMBER}|last) (verse)|(verse) (${ANY_NUMBER})|(chorus|refrain|bridge))\\b(?: (?:is|should be|goes|tells|must be))?[: ]*(?:(?:about|of|where|when|in which|that|how) )?(.*)$`,
  'i',
);
const SPEAKS =
  /^(\S+(?: \S+)?) (?:speaks?|sings?|answers?|repl(?:y|ies)|talks?)\b(?: (?:about|of|that|back|to \S+))?(?: (.*))?$/i;
const SEEN =
  /^(?:sung |told )?(?:by|from) (?:the )?(?:(?:perspective|point of view|view|side) of )?(.+?)(?:['’]s?)?(?: (?:perspective|point of view|view|side))?$/i;

/**
 * "Pre-chorus" contains "chorus" but is treated as a verse.
 */
const kindOf = (word: string): SongPartKind => {
  const plain = word.toLowerCase().replace(/ \d$/, '');
  return /refrain|hook/.test(plain) ? 'chorus' : /pre/.test(plain) ? 'verse' : (plain as SongPartKind);
};

export function parseSongStructure(prompt: string): Form {
  const found = ORDER.exec(prompt)?.[0];
  const order = found?.match(new RegExp(PART, 'gi'))?.map(kindOf);
  const sections: SongPart[] = [];
  // The split keeps the punctuation with each clause, so joining restores the text. The filter
  // also collects the sections as it removes their clauses.
  const rest = (found ? prompt.replace(found, () => ' ') : prompt)
    .split(/(?<=[,.;\n])/)
    .filter(clause => {
      const said = removeFinalPunctuation(clause.trim()).trim();
      const [, ordinal, , , number, other, content = ''] = SECTION.exec(said) ?? [];
      const which = (ordinal ?? number)?.toLowerCase();
      if (!which && !other) return true;
      // "A chorus with choir" describes the sound, not the structure.
      if (other && !/\b(?:about|speaks?|sings?|answers?|perspective|where|when)\b/i.test(said)) return true;
      // "Anna answers about the storm" gives the singer "Anna" and the topic "the storm".
      const [, speaker, text = ''] = SPEAKS.exec(content) ?? [];
      const seen = speaker ? undefined : SEEN.exec(content)?.[1];
      // A chorus or bridge has no number; the search then gives -1, which is raised to 0.
      const at = NUMBERS.findIndex(names => names.split('|').includes(which ?? ''));
      sections.push({
        kind: other ? kindOf(other) : 'verse',
        which: Math.max(0, at),
        about: speaker ? text : seen ? '' : content,
        by: speaker ?? seen,
      });
      return false;
    })
    .join('');
  const opens = /\b(?:starts?|begins?|opens?|starting|beginning) with (?:the |a )?(?:chorus|refrain|hook)\b/i.test(
    rest,
  );
  const isWithoutChorus = /\b(?:no|without(?: an?)?) (?:chorus|refrain|hook)\b/i.test(rest);
  sections.splice(8);
  // An explicit order wins over "no chorus", which wins over "starts with the chorus". Without any
  // of them, the order is undefined.
  return {
    order:
      order ??
      (isWithoutChorus
        ? ['verse', 'verse', 'bridge', 'verse']
        : opens
          ? ['chorus', 'verse', 'chorus', 'verse', 'chorus']
          : undefined),
    sections,
    rest,
  };
}
