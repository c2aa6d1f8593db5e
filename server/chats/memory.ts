import type { Arc, Chapter } from '@/types/chat';
import type { Message } from '@/types/message';
import type { Store } from '../collections';
import { newId } from '../kit/collection';
import { badRequest, notFound } from '../kit/errors';
import { summarise } from '../storyteller';
import { costOf, tokensIn } from '../storyteller/usage';
import { pay } from './paying';
import { type Branch, selectedChoice } from './records';

/** Summaries of the story: chapters cover messages, arcs cover chapters. */

export const ARC_MIN_CHAPTERS = 5;

const textTokens = (messages: readonly Message[]) =>
  messages.reduce((sum, message) => sum + tokensIn(selectedChoice(message)?.content), 0);

/** The messages of the next chapter; none while too few have come since the last one. */
export function nextChapterSource({ chapters, messages }: Branch, chapterSize: number) {
  const messagesFrom = Math.max(-1, ...chapters.map(({ messagesTo }) => messagesTo)) + 1;
  const source = messages.slice(messagesFrom, messagesFrom + chapterSize);
  return source.length < chapterSize ? null : { source, messagesFrom, messagesTo: messagesFrom + source.length - 1 };
}

/** The chapters of the next arc: those after the last one. */
export function nextArcSource({ arcs, chapters }: Branch, arcSize: number) {
  const last = Math.max(0, ...arcs.map(({ chaptersTo }) => chaptersTo));
  const source = chapters.filter(({ chapterNumber }) => chapterNumber > last).slice(0, arcSize);
  return source.length < Math.min(arcSize, ARC_MIN_CHAPTERS) ? null : source;
}

/** What a summary has cost, taken from the player's credit. */
function billed(store: Store, branch: Branch, sourceTokens: number, summary: string) {
  const model = store.llms.get(branch.play._llmId);
  const completionTokens = tokensIn(summary);
  const totalCost = costOf(model, sourceTokens, completionTokens);
  const balanceTypes = pay(store, branch, model, totalCost, 'chat-summary');
  const llmSnapshot = { name: model?.name, model: model?.model };
  return { llmSnapshot, promptTokens: sourceTokens, completionTokens, totalCost, balanceTypes };
}

export function writeChapter(
  store: Store,
  branch: Branch,
  { source, ...range }: NonNullable<ReturnType<typeof nextChapterSource>>,
): Chapter {
  const { title, summary } = summarise(source);
  const messagesTokens = textTokens(source);
  return {
    _id: newId(),
    chapterNumber: branch.chapters.length + 1,
    ...range,
    title,
    summary,
    description: firstSentence(summary),
    messagesTokens,
    summaryTokens: tokensIn(summary),
    llmUsage: billed(store, branch, messagesTokens, summary),
  };
}

export function writeArc(store: Store, branch: Branch, source: readonly Chapter[]): Arc {
  const told = source.map(({ summary = '' }) => summary).join(' ');
  const { title, summary } = summarise([{ _id: '', role: 'assistant', choices: [{ _id: '', content: told }] }], {
    most: 1,
  });
  const text = source.map(({ summary: chapter = '' }) => firstSentence(chapter)).join(' ') || summary;
  const chaptersTokens = tokensIn(told);
  return {
    _id: newId(),
    arcNumber: branch.arcs.length + 1,
    chaptersFrom: source[0]!.chapterNumber,
    chaptersTo: source.at(-1)!.chapterNumber,
    title,
    summary: text,
    description: firstSentence(text),
    chaptersTokens,
    summaryTokens: tokensIn(text),
    llmUsage: billed(store, branch, chaptersTokens, text),
  };
}

/** Writes a chapter or an arc anew from what it covers. */
export function rewrite(store: Store, branch: Branch, entry: Chapter | Arc): Chapter | Arc {
  if ('chapterNumber' in entry) {
    const { messagesFrom, messagesTo } = entry;
    const source = branch.messages.slice(messagesFrom, messagesTo + 1);
    return writeChapter(store, branch, { source, messagesFrom, messagesTo });
  }
  const covered = ({ chapterNumber }: Chapter) =>
    chapterNumber >= entry.chaptersFrom && chapterNumber <= entry.chaptersTo;
  return writeArc(store, branch, branch.chapters.filter(covered));
}

const firstSentence = (text: string) => /^.+?[.!?…]["”’»]?(?=\s|$)/s.exec(text)?.[0] ?? text;

/** The chapter or arc with this id, and a way to change it. */
export function memoryOf<Key extends 'chapters' | 'arcs'>(store: Store, branch: Branch, key: Key, id: string) {
  const list = branch[key] as Branch[Key][number][];
  const entry = list.find(({ _id }) => _id === id);
  if (!entry) throw notFound(key === 'chapters' ? 'This chapter' : 'This arc');
  const save = (next: Branch[Key][number][]) => store.branches.change(branch._id, { [key]: next } as Partial<Branch>);
  return {
    entry: entry as Branch[Key][number],
    change(change: Partial<Branch[Key][number]>) {
      const changed = { ...entry, ...change } as Branch[Key][number];
      save(list.map(one => (one === entry ? changed : one)));
      return changed;
    },
    /** Only the newest can go, and no chapter that an arc covers: the next ones stand on them. */
    remove() {
      if (list.at(-1) !== entry) throw badRequest('Only the newest one can be removed.');
      const number = 'chapterNumber' in entry ? entry.chapterNumber : Number.POSITIVE_INFINITY;
      if (branch.arcs.some(({ chaptersTo }) => chaptersTo >= number))
        throw badRequest('An arc stands on this chapter.');
      save(list.filter(one => one !== entry));
    },
  };
}
