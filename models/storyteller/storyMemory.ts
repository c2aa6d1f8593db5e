import type { Message } from '@/types/message';
import { upperFirst } from '../language/pronouns';
import { changeNarrationToPastTense, changeNarrativePerson } from './narrativePerson';
import type { SeededRandom } from './seededRandom';
import { textOfMessage } from './turn';

const REPLIES_BEFORE_REUSE = 30;

const OPENING = 16;
const persons = ['2nd', '1st', '3rd'] as const;

const MAX_REPLIES_LOOKED_BACK = 8;

/** The longest part of a phrase without placeholders, to find it whatever names were inserted. */
const marker = (text: string) =>
  text
    .split(/(?<!\{)\{+\w+\}+/)
    .reduce((longest, part) => (part.length > longest.length ? part : longest))
    .trim()
    .slice(0, 60);

function withoutChoices(text: string): string {
  const at = text.lastIndexOf('\n1. ');
  const choices = text.slice(at).trim().split('\n');
  return at >= 0 && choices.every(line => /^\d\. /.test(line)) ? text.slice(0, at).trimEnd() : text;
}

/** Replies outside the story don't count as time in it. */
const isAside = ({ type }: Message, text: string) => type === 'ooc' || text.startsWith('*(');

/** Reads from the messages what the story has told, so that branches, edits and deleted replies are respected. */
export function createStoryMemory(messages: Message[], player = '', others: readonly string[] = []) {
  const alternativeReplies = others.join('\n');
  const answers = messages.filter(({ role }) => role === 'assistant');
  const replies = answers.map(textOfMessage);
  const storyReplies = answers.map((message, i) => (isAside(message, replies[i]!) ? '' : replies[i]!)).filter(Boolean);
  const all = replies.join('\n');
  const recentReplies = replies.slice(-REPLIES_BEFORE_REUSE).join('\n');
  const used = new Set<string>();
  const markers = new Map<string, string[]>();
  /** A phrase may have been told in any grammatical person or tense. */
  const marksOf = (text: string) => {
    const known = markers.get(text);
    if (known) return known;
    const variants = [
      ...persons.map(person => changeNarrativePerson(text, person, player)),
      changeNarrationToPastTense(text),
    ];
    const marks = [...new Set(variants.map(marker))];
    markers.set(text, marks);
    return marks;
  };
  const isIn = (where: string, text: string) => marksOf(text).some(mark => where.includes(mark));
  const recentUses = new Map<string, boolean>();
  const isRecentlyUsed = (text: string) => {
    const known = recentUses.get(text) ?? (isIn(recentReplies, text) || isIn(alternativeReplies, text));
    recentUses.set(text, known);
    return known;
  };
  /** Most phrases begin a paragraph, so an index of paragraph openings saves most searches. */
  const openings = new Set(all.split('\n').map(paragraph => paragraph.slice(0, OPENING)));
  const mayBeTold = (text: string) =>
    text.slice(0, OPENING).includes('{') ||
    text.length < OPENING ||
    persons.some(person =>
      openings.has(upperFirst(changeNarrativePerson(text.split('\n')[0]!, person, player)).slice(0, OPENING)),
    );
  const positions = new Map<string, number>();
  const findPosition = (text: string) => {
    const known = positions.get(text);
    if (known !== undefined) return known;
    const found = mayBeTold(text) ? Math.max(...marksOf(text).map(mark => all.lastIndexOf(mark))) : -1;
    positions.set(text, found);
    return found;
  };
  const last = storyReplies.at(-1) ?? '';
  return {
    count: storyReplies.length,
    /** The last reply without the choices at its end, which may name characters who aren't present. */
    newestReply: withoutChoices(last),
    endsWithChoices: withoutChoices(last) !== last,
    hasTold: (text: string) => findPosition(text) >= 0,
    mentioned: (words: string) => all.includes(words),
    /** Whether a line has been told, in any grammatical person. */
    repeated: (text: string) => isIn(all, text),
    /** Whether an alternative reply to the same message tells it. */
    isInAlternativeReply: (text: string) => alternativeReplies !== '' && isIn(alternativeReplies, text),
    all,
    /** Position of the last occurrence of a line, or -1. */
    findPosition,
    /** Number of replies since one of these lines, or the opening, was told. */
    since(texts: readonly string[]) {
      const lately = storyReplies.slice(-MAX_REPLIES_LOOKED_BACK);
      const last = lately.findLastIndex(reply => texts.some(text => isIn(reply, text)));
      return lately.length - 1 - Math.max(0, last);
    },
    pickUnusedLine(pool: readonly string[] | undefined, random: SeededRandom): string | undefined {
      const open = (pool ?? []).filter(text => !used.has(text) && !isRecentlyUsed(text));
      if (!open.length) return undefined;
      const phrase = random.pick(open);
      used.add(phrase);
      return phrase;
    },
  };
}

export type StoryMemory = ReturnType<typeof createStoryMemory>;
