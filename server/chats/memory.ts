/*
 * Turns the messages of a branch into chapters and its chapters into arcs, and charges for the
 * summaries that the storyteller writes. A new summary takes the sources after the last one, gets
 * a cost estimate, runs as a paid operation and is appended to the branch's list. Added chapters
 * and arcs take turns per branch, so the branch has to be read inside the turn. The selection
 * functions and findSummary also serve changes by hand, which don't wait for a turn; a finished
 * text is therefore compared with the current list before it is kept.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import { CHAPTERS_PER_ARC } from '@/helpers/story/storyMemory';
import {
  chooseSummaryModelKey,
  countArcSummaryInputTokens,
  countChapterSummaryInputTokens,
  estimateArcRunCost,
  estimateChapterRunCost,
  findSummaryModel,
  getSummaryDetailLevel,
} from '@/helpers/story/summaryCost';
import type { Arc, Chapter } from '@/types/chat';
import type { Message } from '@/types/message';
import { newId } from '../../kit/collection';
import { badRequest, notFound } from '../../kit/errors';
import { createMutex } from '../../kit/mutex';
import type { StorySummaryRequest, StorytellerService } from '../../models/storyteller';
import { estimateTokens } from '../../models/storyteller/usage';
import type { Store } from '../collections';
import { type PaidOperationPrice, runPaidOperation } from '../users/paidWork';
import { createTextUsageRecord, getBalanceTypeForModel } from './paying';
import { readMessageRange, selectedChoice } from './records';
import { createStorytellerInput } from './storytellerInput';
import type { Branch } from './types';

/**
 * Counts only the selected version of a message, so a reply with several versions isn't counted
 * several times.
 */
export const estimateTokensOfMessages = (messages: readonly Message[]) =>
  messages.reduce((sum, message) => sum + estimateTokens(selectedChoice(message)?.content), 0);

/** The result is empty if there are too few new messages for a chapter. */
export async function getMessagesForNextChapter(store: Store, branch: Branch, chapterSize: number) {
  // Positions start at 0, and both ends belong to the chapter. Without chapters the maximum is -1,
  // so the next one starts at 0. After chapters ending at 19 and 39 it starts at 40 and, with a
  // size of 20, ends at 59.
  const messagesFrom = Math.max(-1, ...branch.chapters.map(({ messagesTo }) => messagesTo)) + 1;
  const source = await readMessageRange(store, branch, { skip: messagesFrom, limit: chapterSize });
  return source.length < chapterSize ? null : { source, messagesFrom, messagesTo: messagesFrom + source.length - 1 };
}

/** An arc is a summary of several chapters. */
export function getChaptersForNextArc({ arcs, chapters }: Branch, arcSize: number) {
  // Chapter numbers start at 1, so 0 means that there is no arc yet. If the last arc ends at
  // chapter 5 and arcSize is 5, chapters 6 to 10 are candidates.
  const last = Math.max(0, ...arcs.map(({ chaptersTo }) => chaptersTo));
  const source = chapters.filter(({ chapterNumber }) => chapterNumber > last).slice(0, arcSize);
  // Fewer than arcSize chapters are enough once the minimum is reached. An arcSize below the
  // minimum only has to be met itself.
  return source.length < Math.min(arcSize, CHAPTERS_PER_ARC.min) ? null : source;
}

interface Writer {
  store: Store;
  teller: StorytellerService;
}

/**
 * onStart is called only if there is enough to summarise, and before the storyteller is asked, so
 * that a caller can report progress early.
 */
interface Wish<Begun> {
  instruction?: string;
  onStart?: (begun: Begun) => void;
}

/**
 * The part of a chapter or arc that comes from the written text. Number and range are settled
 * separately and stay the same when the text is rewritten.
 */
type Entry = Pick<Chapter, 'title' | 'summary' | 'description' | 'summaryTokens' | 'llmUsage'>;

/**
 * Prices a request before it runs. The messages of an arc request are chapter summaries, one per
 * chapter, so their number is the arc size. Besides the source, the input counts the summaries of
 * the same kind that the branch already has.
 */
function estimateSummary(
  store: Store,
  { play: { settings }, chapters, arcs }: Branch,
  { of, messages }: StorySummaryRequest,
) {
  const kind = of === 'arc' ? 'arc' : 'chapter';
  const models = store.llms.all();
  const model = findSummaryModel(models, chooseSummaryModelKey(kind, settings, models));
  const written = (list: readonly { summaryTokens?: number }[]) => list.map(({ summaryTokens = 0 }) => summaryTokens);
  const source = estimateTokensOfMessages(messages);
  const run = { count: 1, model, settings };
  const uncovered = messages.map(message => ({ summaryTokens: estimateTokensOfMessages([message]) }));
  return kind === 'arc'
    ? {
        model,
        credits: estimateArcRunCost({ ...run, arcSize: messages.length, uncovered, arcs }),
        input: countArcSummaryInputTokens(
          written(arcs).reduce((sum, tokens) => sum + tokens, 0),
          source,
        ),
      }
    : {
        model,
        credits: estimateChapterRunCost({ ...run, chapters }),
        input: countChapterSummaryInputTokens(written(chapters), source),
      };
}

/**
 * Lets the storyteller write a summary. If it isn't needed any more when it is finished, it costs nothing and the
 * result is null.
 */
function summarised<T>(
  { store, teller }: Writer,
  branch: Branch,
  ask: StorySummaryRequest,
  keep: (entry: Entry) => T,
  isWanted = () => true,
): Promise<T | null> {
  // The estimate is used twice: credits set the price at which the operation starts, and input
  // replaces the token count if the storyteller reports none.
  const { model, credits, input } = estimateSummary(store, branch, ask);
  const cost: PaidOperationPrice = {
    amount: credits / MANA_MULTIPLIER,
    purposeType: 'chat-summary',
    from: getBalanceTypeForModel(model),
    references: { _chatId: branch._chatId },
  };
  return runPaidOperation({ store, user: { _id: branch._userId } }, cost, async ({ book }) => {
    const detail = getSummaryDetailLevel(branch.play.settings);
    const { result, tokens } = await teller.summarise(
      { ...(await createStorytellerInput(store, branch)), model },
      { ...ask, detail },
    );
    // This is checked after the slow call and directly before booking. An await in between would
    // let the list change after the check.
    if (!isWanted()) return book(() => null, 0);
    const llmUsage = createTextUsageRecord(model, tokens ?? { input, output: estimateTokens(result.summary) });
    const { title, summary } = result;
    const entry = { title, summary, description: firstSentence(summary), summaryTokens: estimateTokens(summary) };
    // The amount booked is the cost in the usage record, not the estimate. The entry is completed
    // inside the callback because the balance types are known only there.
    return book(balanceTypes => keep({ ...entry, llmUsage: { ...llmUsage, balanceTypes } }), llmUsage.totalCost);
  });
}

/** Summaries of a branch are written one after another, because each starts where the last one ends. */
const inTurn = createMutex();

/** Writes the next chapter. Repeated calls at the same time write and charge it only once. */
export const addChapter = (
  writer: Writer,
  branchId: string,
  chapterSize: number,
  { instruction, onStart }: Wish<Pick<Chapter, 'chapterNumber' | 'messagesTokens'>>,
): Promise<{ chapter?: Chapter; chapters: Chapter[] }> =>
  inTurn(branchId, async () => {
    const { store } = writer;
    // Must be read inside the turn: a call that had to wait then sees the chapter added before it
    // and continues after that one.
    const branch = store.branches.need(branchId);
    const next = await getMessagesForNextChapter(store, branch, chapterSize);
    if (!next) return { chapters: branch.chapters };
    const { source, ...range } = next;
    // The count gives the next number because chapters can be removed only from the end, which
    // leaves no gaps: after two chapters comes number 3.
    const numbers = { chapterNumber: branch.chapters.length + 1, messagesTokens: estimateTokensOfMessages(source) };
    onStart?.(numbers);
    const keep = (entry: Entry) => {
      const chapter = { _id: newId(), ...numbers, ...range, ...entry };
      // Appends to the list as it is now, so edits made to earlier chapters while the text was
      // written are kept.
      const changed = store.branches.change(branchId, ({ chapters }) => ({ chapters: [...chapters, chapter] }));
      return { chapter, chapters: changed.chapters };
    };
    const chapters = () => store.branches.need(branchId).chapters;
    // The player may have added this chapter by hand in the meantime.
    const isWanted = () => chapters().length === branch.chapters.length;
    const ask = { of: 'chapter', messages: source, instruction } as const;
    return (await summarised(writer, branch, ask, keep, isWanted)) ?? { chapters: chapters() };
  });

/**
 * Works like addChapter and shares its queue, so it waits for a chapter that is being written in
 * the same branch and can then include it. With too few chapters it returns the existing arcs
 * before any paid work starts.
 */
export const addArc = (
  writer: Writer,
  branchId: string,
  arcSize: number,
  { instruction, onStart }: Wish<Pick<Arc, 'arcNumber' | 'chaptersTokens'>>,
): Promise<{ arc?: Arc; arcs: Arc[] }> =>
  inTurn(branchId, async () => {
    const { store } = writer;
    const branch = store.branches.need(branchId);
    const source = getChaptersForNextArc(branch, arcSize);
    if (!source) return { arcs: branch.arcs };
    const messages = asMessages(source);
    const numbers = { arcNumber: branch.arcs.length + 1, chaptersTokens: estimateTokensOfMessages(messages) };
    onStart?.(numbers);
    const range = { chaptersFrom: source[0]!.chapterNumber, chaptersTo: source.at(-1)!.chapterNumber };
    const keep = (entry: Entry) => {
      const arc = { _id: newId(), ...numbers, ...range, ...entry };
      return { arc, arcs: store.branches.change(branchId, ({ arcs }) => ({ arcs: [...arcs, arc] })).arcs };
    };
    const arcs = () => store.branches.need(branchId).arcs;
    // An arc added by hand in the meantime changes the length, and the written text is then
    // dropped.
    const isWanted = () => arcs().length === branch.arcs.length;
    const ask = { of: 'arc', messages, instruction } as const;
    return (await summarised(writer, branch, ask, keep, isWanted)) ?? { arcs: arcs() };
  });

/**
 * Writes the text of an existing chapter or arc again from the sources in its stored range. It
 * passes no isWanted, so the result is booked whenever the storyteller succeeds, and keep has to
 * find the right place to save it.
 */
export async function rewriteSummary<T>(
  writer: Writer,
  branch: Branch,
  entry: Chapter | Arc,
  wish: { instruction?: string },
  keep: (entry: Entry) => T,
) {
  const input: StorySummaryRequest =
    'chapterNumber' in entry
      ? { of: 'chapter', messages: await messagesOfChapter(writer.store, branch, entry) }
      : {
          of: 'arc',
          messages: asMessages(
            branch.chapters.filter(
              ({ chapterNumber }) => chapterNumber >= entry.chaptersFrom && chapterNumber <= entry.chaptersTo,
            ),
          ),
        };
  return summarised(writer, branch, { ...input, ...wish }, keep);
}

/**
 * Both ends are included, hence the + 1: positions 20 to 39 are 20 messages.
 */
export const messagesOfChapter = (store: Store, branch: Branch, { messagesFrom, messagesTo }: Chapter) =>
  readMessageRange(store, branch, { skip: messagesFrom, limit: messagesTo + 1 - messagesFrom });

/**
 * Gives chapter summaries the shape of messages, so that arcs can use the same token count and the
 * same request as chapters.
 */
const asMessages = (chapters: readonly Chapter[]) =>
  chapters.map(({ _id, summary }): Message => ({ _id, role: 'assistant', choices: [{ _id, content: summary }] }));

/**
 * A sentence mark ends the sentence only before white space or the end of the text, so "It cost
 * 3.50 coins. She left." gives "It cost 3.50 coins." Text without such a mark is returned whole.
 */
const firstSentence = (text: string) => /^.+?[.!?…]["”’»]?(?=\s|$)/s.exec(text)?.[0] ?? text;

/**
 * The returned functions work on the list as it was at this call and save it as a whole. Call them
 * right away and only once; after an await, find the entry again, or changes made in the meantime
 * are overwritten.
 */
export function findSummary<Key extends 'chapters' | 'arcs'>(store: Store, branch: Branch, key: Key, id: string) {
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
    /**
     * Only the newest summary can be removed, because later ones build on earlier ones. A chapter covered by an arc
     * can't be removed either.
     */
    remove() {
      if (list.at(-1) !== entry) throw badRequest('Only the latest chapter or arc can be deleted.');
      // Infinity lets an arc pass the next check, since no arc reaches that number. Chapter 5 is
      // refused as soon as an arc ends at chapter 5 or later.
      const number = 'chapterNumber' in entry ? entry.chapterNumber : Number.POSITIVE_INFINITY;
      if (branch.arcs.some(({ chaptersTo }) => chaptersTo >= number))
        throw badRequest('This chapter is part of an arc. Delete the arc first.');
      save(list.filter(one => one !== entry));
    },
  };
}
