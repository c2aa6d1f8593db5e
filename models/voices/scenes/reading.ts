import { findQuotations } from '../../language/quotes';
import { findSpeakerInClause } from './persons';
import { isStageDirection } from './stageDirections';

export interface SpokenPiece {
  /**
   * Speaker: a name, a description, or "@2" for the second voice that the user has selected. Empty for the first voice.
   */
  who: string;
  /** Text to speak; empty for a pause. */
  words: string;
  /** How to speak the text, from stage directions such as "(tired)". */
  manner: string;
}

export interface ParsedScript {
  spoken: SpokenPiece[];
  /** Text that isn't spoken, such as descriptions of the place and the people. */
  told: string;
}

type Turn = Pick<SpokenPiece, 'who' | 'manner'>;

const FIRST: Turn = { who: '', manner: '' };
const MAX_SPEAKER_NAME_LENGTH = 60;
const LONGEST_CLAUSE = 140;
const NAME = /^@?[\p{L}\d][\p{L}\d'’.&-]*(?: [\p{L}\d'’.&-]+){0,3}$/u;
const CHOSEN = /^@?(?:audio|voice|speaker) ?([1-9])$/i;
const MENTION = /@audio ?[1-9]/i;

/** Words before a colon that describe the scene and are not the name of a speaker, such as "Setting". */
const OF_THE_SCENE =
  /^(?:scene|setting|place|location|style|tone|mood|music|sounds?|sfx|ambience|atmosphere|background|emotion|directions?|characters?|cast|speakers|voices|context|plot|summary)$/i;
const NO_NAMES =
  /^(?:note|notes|warning|remember|tip|tips|example|ps|step \d+|chapter \w+|title|ingredients|method|time|date|subject|question|answer|first|second|third|finally|today|rule \w+|part \w+)$/i;

export function parseScript(text: string, hasVoices: boolean): ParsedScript {
  const lines = linesOf(text);
  const labels = lines.map(labelOf);
  if (hasSpeakers(lines, labels)) return played(lines, labels);
  // Whether only the quotations are spoken. If the user has selected a voice for a story, the whole text is read.
  const isCited =
    findQuotations(text).length > 0 && (!hasVoices || /^(?:say|read|whisper|shout|announce)\b/i.test(text));
  if (MENTION.test(text) || isCited || (!hasVoices && lines.some(announced))) return cited(lines);
  return readOut(text);
}

/** Finds an introduction before a spoken text, as in "A woman with a warm voice says: Welcome home." */
const announced = (line: string) =>
  /^(?:an?|the) [^:."“]{3,90} (?:says?|asks?|whispers?|shouts?|announces?|answers?)\b[^:."“]{0,30}: ?/i.exec(line);

export const splitScriptAtPauses = (text: string): SpokenPiece[] =>
  text
    .split(/\n\s*\n/)
    .map(part => ({ ...FIRST, words: part.replace(/\s+/g, ' ').trim() }))
    .filter(({ words }) => words);

/**
 * Splits a text into lines, with one turn per line, even if several stand on the same line: "@Audio1 Hello! @Audio2:
 * Hi."
 */
function linesOf(text: string): string[] {
  const lines = text
    .replace(/(@[Aa]udio ?[1-9])(?=(?: ?\([^()\n]{1,60}\))? ?[:：])/g, (_, who: string) => `\n${who}`)
    .replace(/(@[Aa]udio ?[1-9]) (?=["“]?\p{Lu})/gu, (_, who: string) => `\n${who}: `)
    .trim()
    .split(/\r?\n/)
    .map(line => line.trim())
    .reduce<string[]>(joinCues, []);
  const names = new Set(lines.map(line => labelOf(line)?.who));
  return lines.flatMap(line => {
    const parts = line.split(/(?<=[.!?…”"]) (?=[\p{L}][\p{L} .'’-]{0,40}(?:\([^()]{1,60}\))?:)/u);
    return parts.every(part => names.has(labelOf(part)?.who ?? '')) ? parts : [line];
  });
}

/** In screenplays, the speaker's name has its own line, in capital letters. */
function joinCues(lines: string[], line: string): string[] {
  const before = lines.at(-1) ?? '';
  const isCue = line && /^[\p{Lu}][\p{Lu}\d '’]{1,30}(?: ?\([^()]{1,30}\))?$/u.test(before);
  return isCue ? [...lines.slice(0, -1), `${before}: ${line}`] : [...lines, line];
}

type Label = SpokenPiece | null;

/** Reads a line that begins with its speaker, such as "**Mara** (tired): You are late." */
function labelOf(line: string): Label {
  const colon = line.search(/[:：]/);
  const [, chosen] = /^[*_>•\s-]{0,5}@audio ?([1-9])\b/i.exec(line) ?? [];
  // The speaker can be followed by a description, as in "@Audio1 whispers to @Audio2:".
  if (chosen && colon > 0 && colon < LONGEST_CLAUSE) {
    const manner = line.slice(0, colon).replace(/@audio ?[1-9]|[*_>•()[\]]/gi, ' ');
    return { who: `@${chosen}`, manner: manner.replace(/\s+/g, ' ').trim(), words: wordsAfter(line, colon) };
  }
  if (colon < 1 || colon > MAX_SPEAKER_NAME_LENGTH) return null;
  // The colon belongs to a time, such as 10:30.
  if (/\d/.test(line[colon - 1]!) && /\d/.test(line[colon + 1] ?? '')) return null;
  if (line[colon + 1] === '/') return null;
  const [named = '', manner = ''] = line
    .slice(0, colon)
    .replace(/[*_#>•]/g, '')
    .replace(/^\[([^[\]]*)\]$/, (_, who: string) => who)
    .split(/[([]/);
  const name = named.replace(/^[\s-]+/, '').trim();
  if (!NAME.test(name) || !/\p{L}/u.test(name) || NO_NAMES.test(name)) return null;
  const [, place] = CHOSEN.exec(name) ?? [];
  return {
    who: place ? `@${place}` : name,
    manner: manner.replace(/[)\]]/g, '').trim(),
    words: wordsAfter(line, colon),
  };
}

const wordsAfter = (line: string, colon: number) =>
  line
    .slice(colon + 1)
    .replace(/^(?:\*\*|__|\s)+/, '')
    .trim();

/** Whether the words before colons are speakers. A single "Remember: …" in a text, for example, is not. */
function hasSpeakers(lines: readonly string[], labels: readonly Label[]) {
  const names = labels.flatMap(label => (label && !OF_THE_SCENE.test(label.who) ? label.who.toLowerCase() : []));
  if (names.some(name => name.startsWith('@'))) return true;
  const isTalk = names.length * 2 >= lines.filter(Boolean).length;
  return new Set(names).size < names.length || (names.length > 1 && isTalk);
}

function played(lines: readonly string[], labels: readonly Label[]): ParsedScript {
  const spoken: SpokenPiece[] = [];
  const told: string[] = [];
  const speakers = new Set(labels.flatMap(label => (label && !OF_THE_SCENE.test(label.who) ? label.who : [])));
  let now: Turn | null = null;
  for (const [i, line] of lines.entries()) {
    const label = labels[i];
    // After an empty line, a text without a speaker is narration. If there is only one speaker, this speaker continues.
    if (!line) now = speakers.size > 1 ? null : now;
    else if (label && OF_THE_SCENE.test(label.who)) told.push(label.words);
    else if (label) {
      // If a line contains only "(mouth full)", this says how to speak the next line.
      const isHow = isAside(label.words);
      now = { who: label.who, manner: isHow ? label.words : label.manner };
      if (!isHow) spoken.push(...piecesOf(label.words, now));
    } else if (now && isAside(line) && isPause(line)) spoken.push({ who: now.who, words: '', manner: line });
    else if (now && !isAside(line)) spoken.push(...piecesOf(line, now));
    else told.push(line);
  }
  return { spoken, told: told.join('\n') };
}

const isPause = (text: string) => /\b(?:pause|beat|silence|waits?)\b/i.test(text);
const isAside = (line: string) => /^[[(]/.test(line) && /[\])]$/.test(line);

/** Reads narration with quotations, such as: @Audio1 whispers “Is it gone?” */
function cited(lines: readonly string[]): ParsedScript {
  const spoken: SpokenPiece[] = [];
  const told: string[] = [];
  let last = '';
  for (const line of lines) {
    const quotes = findQuotations(line);
    const [clause = ''] = quotes.length ? [] : (announced(line) ?? []);
    if (clause) {
      spoken.push(...piecesOf(line.slice(clause.length), { who: findSpeakerInClause(clause), manner: clause }));
      told.push(clause);
      continue;
    }
    let from = 0;
    for (const [i, { start, end, words }] of quotes.entries()) {
      const before = line.slice(from, start);
      const after = line.slice(end, quotes[i + 1]?.start);
      // The speaker can be named after the quotation, as in: “Come in,” says the keeper. “Mind the step.”
      const [said = ''] = after.split(/[.!?\n]/);
      const clause = before.split(/[.!?]\s/).at(-1) ?? '';
      const who = findSpeakerInClause(clause) || findSpeakerInClause(said) || last;
      spoken.push(...piecesOf(words, { who, manner: `${clause} ${said}`.replace(/\s+/g, ' ').trim() }));
      told.push(before);
      last = who;
      from = end;
    }
    told.push(line.slice(from));
  }
  return { spoken, told: told.filter(part => part.trim()).join('\n') };
}

function readOut(text: string): ParsedScript {
  const told: string[] = [];
  const spoken = splitScriptAtPauses(text).flatMap(({ words }) => {
    if (!isAside(words) || words.slice(1).search(/[[(]/) >= 0) return piecesOf(words, FIRST);
    told.push(words);
    return [];
  });
  return { spoken, told: told.join('\n') };
}

const ASIDE = /\[([^[\]]{1,120})\]|\(([^()]{1,120})\)|\*([^*\n]{1,120})\*/g;

/**
 * Splits the text of a speaker at its stage directions: "I know. (quietly) Run." has two parts. All other text in
 * brackets is spoken.
 */
function piecesOf(text: string, turn: Turn): SpokenPiece[] {
  const pieces: SpokenPiece[] = [];
  let { manner } = turn;
  let from = 0;
  const add = (end: number) => {
    const words = text.slice(from, end).trim();
    if (/[\p{L}\d]/u.test(words)) pieces.push({ who: turn.who, words, manner });
  };
  for (const { 0: match, 1: stage, 2: aside = '', 3: starred = '', index } of text.matchAll(ASIDE)) {
    if (!stage && !isStageDirection(aside || starred)) continue;
    add(index);
    const told = stage ?? (aside || starred);
    if (isPause(told)) pieces.push({ who: turn.who, words: '', manner: told });
    else manner = told;
    from = index + match.length;
  }
  add(text.length);
  return pieces;
}
