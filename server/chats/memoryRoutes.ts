/*
 * Offers the API for a story's memory: listing, writing, editing, switching off, regenerating and
 * deleting chapters and arcs, and showing the messages behind a chapter. Handlers first get the
 * branch through requireUnchangedChat and leave the selection of sources and the paid writing to
 * the memory module. Generated summaries are complete and saved before their text is sent to the
 * client in small pieces. Handlers that wait between reading and saving have to check or find the
 * current list again, because other requests can change it in the meantime.
 */
import { CHAPTER_SIZE, CHAPTERS_PER_ARC } from '@/helpers/story/storyMemory';
import type { Message } from '@/types/message';
import { defineApiArea } from '../../kit/area';
import { newId } from '../../kit/collection';
import { badRequest } from '../../kit/errors';
import { count, type InputReader, instructionText, optional, shortText, textUpTo } from '../../kit/shape';
import { type StreamWriter, stream } from '../../kit/stream';
import { estimateTokens } from '../../models/storyteller/usage';
import {
  addArc,
  addChapter,
  estimateTokensOfMessages,
  findSummary,
  getChaptersForNextArc,
  getMessagesForNextChapter,
  messagesOfChapter,
  rewriteSummary,
} from './memory';
import { countMessages, requireUnchangedChat, selectedChoice } from './records';

/**
 * Must equal the default page size of the message list, or the page calculated for a chapter's
 * first message would be the wrong one.
 */
const PAGE_SIZE = 10;
/**
 * The maximum is ten times the length of a generated summary, because all summaries of a story are read and written
 * together.
 */
const typed = { title: shortText, summary: textUpTo(20_000) };

/**
 * Refuses text that consists only of white space. The text itself is not trimmed, so it is saved
 * as entered.
 */
function requireWords({ title, summary }: { title: string; summary: string }) {
  if (!title.trim() || !summary.trim()) throw badRequest('Please enter a title and a summary.');
}

const instruction = { instruction: optional(instructionText) };

/**
 * Maximum number of messages in a chapter; the application uses 20. All of them are read at once, which blocks the
 * server.
 */
const LONGEST_CHAPTER = 50;
/**
 * Applies the rules of count first and then the upper limit: 50 is accepted, 51 is refused.
 */
const size: InputReader<number> = (value, name) => {
  const read = count(value, name);
  if (read > LONGEST_CHAPTER) throw badRequest(`A chapter can cover at most ${LONGEST_CHAPTER} messages.`);
  return read;
};

export const chatMemoryRoutes = defineApiArea(({ get, post, put, delete: remove }) => {
  get('chats/:chatId/chapters', ({ params, ...call }) => ({
    chapters: requireUnchangedChat(call, params.chatId).branch.chapters,
  }));
  get('chats/:chatId/arcs', ({ params, ...call }) => ({ arcs: requireUnchangedChat(call, params.chatId).branch.arcs }));

  post(
    'chats/:chatId/summarize/stream',
    { once: 'meanwhile', body: { chapterSize: optional(size), ...instruction } },
    ({ params, body: { chapterSize = CHAPTER_SIZE, ...body }, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      return stream(async out => {
        // Resolves when the chapter is saved. Until then the client gets only the start frame,
        // which onStart sends before the storyteller begins.
        const { chapter, chapters } = await addChapter(call, branch._id, chapterSize, {
          ...body,
          onStart: begun => out.frame({ type: 'chapter_start', ...begun }),
        });
        // The request succeeds even without a new chapter; the final frame carries the reason and
        // the unchanged list.
        if (!chapter) {
          const message = `A chapter needs ${chapterSize} new messages.`;
          return out.frame({ type: 'done', chapters, chaptersCreated: 0, message });
        }
        // Only replays the saved text, so the chapter exists even if the client leaves during
        // these frames.
        await streamSummary(out, { ...chapter, chapterNumber: chapter.chapterNumber });
        out.frame({ type: 'chapter_done', chapter });
        out.frame({ type: 'done', chapters, chaptersCreated: 1 });
      });
    },
  );

  post(
    'chats/:chatId/arcs/summarize/stream',
    { once: 'meanwhile', body: { arcSize: count, ...instruction } },
    ({ params, body: { arcSize, ...body }, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      return stream(async out => {
        // As with chapters, the arc is saved before its text is sent, and the start frame is left
        // out if there are too few chapters.
        const { arc, arcs } = await addArc(call, branch._id, arcSize, {
          ...body,
          onStart: begun => out.frame({ type: 'arc_start', ...begun }),
        });
        if (!arc) {
          const message = `An arc needs ${CHAPTERS_PER_ARC.min} new chapters.`;
          return out.frame({ type: 'done', arcs, arcsCreated: 0, message });
        }
        await streamSummary(out, { ...arc, arcNumber: arc.arcNumber });
        out.frame({ type: 'arc_done', arc });
        out.frame({ type: 'done', arcs, arcsCreated: 1 });
      });
    },
  );

  post(
    'chats/:chatId/chapters',
    { body: { ...typed, chapterSize: optional(size) } },
    async ({ params, body, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      const { chapterSize = CHAPTER_SIZE, title, summary } = body;
      requireWords(body);
      // Reading the messages waits, so the branch read above may be out of date afterwards.
      const next = await getMessagesForNextChapter(call.store, branch, chapterSize);
      if (!next) throw badRequest(`A chapter needs ${chapterSize} new messages.`);
      const { source, ...range } = next;
      const chapter = {
        _id: newId(),
        chapterNumber: branch.chapters.length + 1,
        ...range,
        title,
        summary,
        summaryTokens: estimateTokens(summary),
        messagesTokens: estimateTokensOfMessages(source),
        manual: true,
      };
      const { chapters } = call.store.branches.change(branch._id, ({ chapters }) => {
        // Another request may have added a chapter during the wait, and this one would then cover
        // the same messages under the same number. Throwing here leaves the list as it is.
        if (chapters.length !== branch.chapters.length) throw badRequest('This chapter has already been created.');
        return { chapters: [...chapters, chapter] };
      });
      return { chapters, chapter };
    },
  );
  // Nothing in this handler waits between reading the branch and saving the arc, so unlike a
  // chapter it needs no second look at the list.
  post('chats/:chatId/arcs', { body: { ...typed, arcSize: count } }, ({ params, body, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    requireWords(body);
    const source = getChaptersForNextArc(branch, body.arcSize);
    if (!source) throw badRequest(`An arc needs ${CHAPTERS_PER_ARC.min} new chapters.`);
    const arc = {
      _id: newId(),
      arcNumber: branch.arcs.length + 1,
      chaptersFrom: source[0]!.chapterNumber,
      chaptersTo: source.at(-1)!.chapterNumber,
      title: body.title,
      summary: body.summary,
      summaryTokens: estimateTokens(body.summary),
      manual: true,
    };
    const arcs = [...branch.arcs, arc];
    call.store.branches.change(branch._id, { arcs });
    return { arcs, arc };
  });

  // Chapters and arcs share these routes. The singular form is the key of the entry in the answer,
  // so a chapter is returned as chapter and an arc as arc.
  for (const list of ['chapters', 'arcs'] as const) {
    const one = list === 'chapters' ? 'chapter' : 'arc';
    const name = list === 'chapters' ? 'Chapter' : 'Arc';

    put(`chats/:chatId/${list}/:id`, { body: typed }, ({ params, body, ...call }) => {
      const { change } = findSummary(call.store, requireUnchangedChat(call, params.chatId).branch, list, params.id);
      // The token count has to follow the new text, because later cost estimates add up these
      // numbers.
      return { [one]: change({ ...body, summaryTokens: estimateTokens(body.summary), manual: true }) };
    });

    put(`chats/:chatId/${list}/:id/toggle`, ({ params, ...call }) => {
      const { entry, change } = findSummary(
        call.store,
        requireUnchangedChat(call, params.chatId).branch,
        list,
        params.id,
      );
      // A new entry has no disabled value, which counts as on, so the first call switches it off.
      const changed = change({ disabled: !entry.disabled });
      return { [one]: changed, message: `${name} is ${changed.disabled ? 'off' : 'on'}.` };
    });

    put(
      `chats/:chatId/${list}/:id/regenerate`,
      { once: 'meanwhile', body: instruction },
      async ({ params, body, ...call }) => {
        const { branch } = requireUnchangedChat(call, params.chatId);
        const { entry } = findSummary(call.store, branch, list, params.id);
        // The callback runs after the storyteller has finished. If the entry was deleted by then,
        // findSummary throws instead of bringing it back.
        const changed = await rewriteSummary(call, branch, entry, body, written => {
          // The list may have changed while the text was written.
          const { change } = findSummary(call.store, call.store.branches.need(branch._id), list, params.id);
          // The text is the storyteller's again, even if the player had written the earlier one.
          // Number, range and the disabled state are not touched.
          return change({ ...written, manual: false });
        });
        return { [one]: changed };
      },
    );

    // The rules for what may be deleted are in remove of findSummary, which throws if the entry
    // has to stay.
    remove(`chats/:chatId/${list}/:id`, ({ params, ...call }) => {
      findSummary(call.store, requireUnchangedChat(call, params.chatId).branch, list, params.id).remove();
    });
  }

  // Shows what the next chapter would cover, with the same selection that creates it, so preview
  // and chapter agree if the size is the same and no messages change.
  get('chats/:chatId/chapters/next', { query: { chapterSize: optional(size) } }, async ({ params, query, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    const next = await getMessagesForNextChapter(call.store, branch, query.chapterSize ?? CHAPTER_SIZE);
    // Too few messages are not an error here. The range from 0 to -1 is empty by the same rule
    // that gives a chapter from 0 to 19 its 20 messages.
    return next ? withSource(next.source, next.messagesFrom) : { messages: [], messagesFrom: 0, messagesTo: -1 };
  });
  get('chats/:chatId/chapters/:id/source', async ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    const { entry } = findSummary(call.store, branch, 'chapters', params.id);
    return withSource(await messagesOfChapter(call.store, branch, entry), entry.messagesFrom);
  });
  /** In this path, `id` is the chapter's number. */
  get('chats/:chatId/chapters/:id/first-message', ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    // An id that isn't a number becomes NaN, which equals no chapter number, and ends in the error
    // below.
    const chapter = branch.chapters.find(({ chapterNumber }) => chapterNumber === Number(params.id));
    if (!chapter) throw badRequest('This chapter could not be found.');
    // Pages count from the newest message, chapters from the oldest. With 41 messages and a
    // chapter starting at 20, 20 messages are newer, which gives page 3 and index 0.
    const fromNewest = countMessages(call.store, branch) - 1 - chapter.messagesFrom;
    return { messagesPage: Math.floor(fromNewest / PAGE_SIZE) + 1, indexInPage: fromNewest % PAGE_SIZE };
  });
});

/**
 * Numbers the messages by their position in the branch instead of their place in this excerpt, so
 * the first one has the index messagesFrom.
 */
const withSource = (source: readonly Message[], messagesFrom: number) => ({
  messages: source.map((message, i) => ({
    index: messagesFrom + i,
    role: message.role,
    type: message.type,
    content: selectedChoice(message)?.content ?? '',
    characterName: selectedChoice(message)?.characterName,
  })),
  messagesFrom,
  messagesTo: messagesFrom + source.length - 1,
});

/**
 * Sends a finished summary as if it were being written. An empty summary sends no delta frame.
 */
async function streamSummary(
  out: StreamWriter,
  {
    title,
    description,
    summary = '',
    ...numbers
  }: { title?: string; description?: string; summary?: string; chapterNumber?: number; arcNumber?: number },
) {
  // The rest object also holds the other fields of the chapter or arc that was passed in, such as
  // its id and usage record. Picking the two numbers keeps those out of the frames.
  const number = { chapterNumber: numbers.chapterNumber, arcNumber: numbers.arcNumber };
  let text = '';
  // Takes up to four words at a time with the white space after them, so the pieces join without
  // changes: nine words give pieces of 4, 4 and 1.
  for (const summaryAppend of summary.match(/(?:\S+\s*){1,4}/g) ?? []) {
    text += summaryAppend;
    // The token count covers the text sent so far, not only this piece, so the client can show it
    // as it is.
    out.frame({ type: 'delta', ...number, title, description, summaryAppend, summaryTokens: estimateTokens(text) });
    await out.pause(80);
  }
}
