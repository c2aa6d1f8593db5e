/*
 * Creates chapter and arc summaries through server streams, one stream per summary, and mirrors
 * progress and results into the store. A run loops over its items: each opens a stream, folds the
 * incoming frames into the progress display and the stored list, and resolves when the stream
 * ends, after which the loop decides whether to go on. The SummaryKind passed along supplies field
 * names, texts and store actions, so both kinds share this code. One variable per generator holds
 * the active run, and a stop request only marks it.
 */
import { i18n } from '@/config/i18n';
import type { ApiError, StreamingClient, StreamOutcome } from '@/helpers/net/apiTypes';
import { addBranchToPath, isOtherBranchOpenError } from '@/helpers/net/chatBranches';
import { isConnectionLost } from '@/helpers/net/streamError';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { CHAPTER_SIZE } from '@/helpers/story/storyMemory';
import { type ChapterSummaryProgress, setToast } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { refreshProfile } from '@/services/profile/profile';
import { showRequestError } from '@/services/requestErrors';
import { ARC_SUMMARY_KIND, CHAPTER_SUMMARY_KIND, type ChatSummary, type SummaryKind } from './summaryKinds';
import { addSummaryToStore, createBranchStillOpenCheck } from './summaryStore';

interface RunOptions {
  chatId: string;
  count?: number;
  instruction?: string;
  messages?: {
    /** Message that is shown when the first summary is started. */
    building?: string;
    /** Returns the message at the end, with the number of summaries that were created. */
    createdCount?: (created: number) => string;
    /**
     * Suppresses only the closing message about created summaries; errors and the server's own
     * message still appear.
     */
    silent?: boolean;
  };
}

/**
 * created also counts summaries finished before a failure. stopped is true only if a stop request
 * left summaries unwritten, and it is never true together with failed.
 */
interface RunResult {
  created: number;
  failed: boolean;
  stopped: boolean;
}

/** Only one run can be active in the whole application; it ends with its last stream. */
export function createSummaryGenerator(server: StreamingClient) {
  let running: { kind: SummaryKind; stopRequested: boolean } | null = null;

  async function run(kind: SummaryKind, size: object, options: RunOptions): Promise<RunResult> {
    const { chatId, count = 1, instruction, messages = {} } = options;
    const result: RunResult = { created: 0, failed: false, stopped: false };
    // Rewriting a summary uses the same progress display, so it can't run at the same time.
    if (running || kind.isRunning()) {
      showMessage(i18n.t('chatCommands.summary.alreadyRunning'), 'warning');
      return result;
    }
    // mine and running become the same object, so the loop sees a flag set by
    // stopChapterSummarization. No await lies between the check above and the assignment, so two
    // calls can't both start.
    const mine = { kind, stopRequested: false };
    running = mine;
    // A count of 0 or less still gives one summary.
    const total = Math.max(1, count);
    kind.begin({ chatId, isRunning: true, total, phase: 'starting' });
    if (messages.building) showMessage(messages.building, 'info');

    const body = { ...size, ...(instruction && { instruction }) };
    // All summaries are written to the branch that is open now, even if the player opens another one meanwhile.
    const path = addBranchToPath(`chats/${chatId}/${kind.stream}`);
    for (let current = 0; current < total; current++) {
      const item = await writeOne(kind, { chatId, path, body, current, total });
      // A stream may finish a summary and fail afterwards, so the count is added before a failure
      // ends the loop.
      result.created += item.created;
      result.failed = item.failed;
      if (item.failed) break;
      if (!item.created) {
        if (item.message) showMessage(item.message, 'info');
        break;
      }
      // With a total of 5 and a stop during the second summary, 1 + 1 < 5 ends the loop as
      // stopped. During the fifth, 4 + 1 < 5 is false: nothing was skipped, so the run counts as
      // complete.
      result.stopped = mine.stopRequested && current + 1 < total;
      if (result.stopped) break;
    }

    running = null;
    kind.reset();
    const { created, failed } = result;
    if (created && !failed && !messages.silent) {
      showMessage(messages.createdCount?.(created) ?? i18n.t(kind.createdText, { count: created }));
    }
    void refreshProfile(server);
    return result;
  }

  function writeOne(kind: SummaryKind, { chatId, path, body, current, total }: Item): Promise<ItemResult> {
    const result: ItemResult = { created: 0, failed: false, message: '' };
    const isHere = createBranchStillOpenCheck(chatId);
    let summary = '';

    const read = (frame: Frame) => {
      const number = frame[kind.numberField] ?? null;
      if (frame.type === `${kind.name}_start`) {
        summary = '';
        const sourceTokens = frame[kind.sourceTokensField] ?? 0;
        const empty = { title: '', description: '', summary, summaryTokens: 0, phase: phaseNow() };
        kind.update({ ...empty, current, total, [kind.numberField]: number, [kind.sourceTokensField]: sourceTokens });
      } else if (frame.type === 'delta') {
        // summary is the whole text so far and replaces what is held, even if it is empty;
        // summaryAppend is only the next piece. Holding 'It ' and receiving the append 'rained.'
        // gives 'It rained.'.
        summary = frame.summary ?? summary + (frame.summaryAppend ?? '');
        const { title = '', description = '', summaryTokens = 0 } = frame;
        kind.update({ title, description, summary, summaryTokens, phase: phaseNow(), [kind.numberField]: number });
      } else if (frame.type === `${kind.name}_done`) {
        // The summary exists on the server wherever the player is now, so it is counted in any
        // case and only the store update depends on the open branch.
        result.created += 1;
        const entry = frame[kind.name];
        if (entry && isHere()) addSummaryToStore(kind, entry);
        kind.update({ current: current + 1, total });
        store.dispatch(setToast({ message: i18n.t(kind.readyText, { current: current + 1, total }) }));
      } else if (frame.type === 'done') {
        const list = frame[kind.list];
        if (Array.isArray(list) && isHere()) kind.keep(list);
        // Kept only if the stream reports no created summaries; run then shows it as the reason.
        if (!frame[kind.createdField]) result.message = frame.message ?? '';
      }
    };

    const fail = (error: ApiError) => {
      result.failed = true;
      if (isOtherBranchOpenError(error)) {
        // Summaries before current are finished: a failure at current 1 of 3 reports 2 missing.
        const text = i18n.t('chatSettings.memory.branchLeft', { missing: total - current, total });
        return showMessage(text, 'warning');
      }
      if (!isConnectionLost(error)) return showRequestError(error, { chatId, otherwise: i18n.t(kind.failedText) });
      showMessage(i18n.t('chatSettings.memory.summarizeConnectionLost'), 'error');
      // The server may have finished a summary whose frame was lost, so the list is fetched again.
      // The run doesn't wait for this, and a second failure stays silent because a message is
      // already shown.
      void loadSummaries(kind, chatId).catch(() => {});
    };

    return new Promise(resolve => {
      const onEnd = (end: StreamOutcome) => {
        if (end.how === 'failed') fail(end.error);
        resolve(result);
      };
      // The item resolves only through onEnd; until that is called, the run stays active and other
      // runs are refused.
      void server.stream<Frame>(path, { onFrame: read, onEnd }, { body }).start();
    });
  }

  async function loadSummaries(kind: SummaryKind, chatId: string) {
    const isHere = createBranchStillOpenCheck(chatId);
    const { data } = await server.get<{ chapters?: ChatSummary[]; arcs?: ChatSummary[] }>(
      `chats/${chatId}/${kind.list}`,
    );
    const list = data[kind.list] ?? [];
    // The caller gets the list even if it isn't stored because another branch is open.
    if (isHere()) kind.keep(list);
    return list;
  }

  // Rewrites one existing summary with a plain request instead of a stream. It leaves running
  // unset and claims the progress display through begin; an error goes on to the caller after the
  // display is cleared.
  async function regenerateSummary(kind: SummaryKind, chatId: string, { _id }: ChatSummary, instruction: string) {
    const isHere = createBranchStillOpenCheck(chatId);
    kind.begin({ chatId, isRunning: true, total: 1 });
    try {
      const body = instruction ? { instruction } : {};
      const { data } = await server.put<Frame>(`chats/${chatId}/${kind.list}/${_id}/regenerate`, body, {
        timeoutMs: LONG_REQUEST_TIMEOUT_MS,
      });
      const entry = data[kind.name];
      if (entry && isHere()) addSummaryToStore(kind, entry);
    } finally {
      kind.reset();
      void refreshProfile(server);
    }
  }

  // Evaluated anew for start and delta frames, so that text arriving after a stop request keeps
  // the stopping phase.
  const phaseNow = (): ChapterSummaryProgress['phase'] => (running?.stopRequested ? 'stopping' : 'generating');

  return {
    startChapterSummarization: (options: RunOptions) =>
      run(CHAPTER_SUMMARY_KIND, { chapterSize: CHAPTER_SIZE }, options),
    startArcSummarization: ({ arcSize, ...options }: RunOptions & { arcSize: number }) =>
      run(ARC_SUMMARY_KIND, { arcSize }, options),

    /** Finishes the current summary and skips the remaining ones. Returns false if the run was stopped before. */
    stopChapterSummarization(): boolean {
      if (!running || running.stopRequested) return false;
      running.stopRequested = true;
      running.kind.update({ phase: 'stopping' });
      showMessage(i18n.t('chatSettings.memory.stoppingAfterChapter'), 'info');
      return true;
    },
    isChapterSummarizationRunning: () => running !== null,
    loadSummaries,
    regenerateSummary,
  };
}

interface Item {
  chatId: string;
  path: string;
  body: object;
  /** Number of summaries that are already finished. */
  current: number;
  total: number;
}

interface ItemResult {
  created: number;
  failed: boolean;
  message: string;
}

/**
 * One shape for the stream frames and the regenerate response of both kinds. Everything is
 * optional because a frame carries only the fields of its type and kind, so the reader supplies
 * defaults.
 */
interface Frame {
  type?: string;
  error?: unknown;
  message?: string;
  title?: string;
  description?: string;
  summary?: string;
  summaryAppend?: string;
  summaryTokens?: number;
  chapterNumber?: number;
  arcNumber?: number;
  messagesTokens?: number;
  chaptersTokens?: number;
  chapter?: ChatSummary;
  arc?: ChatSummary;
  chapters?: ChatSummary[];
  arcs?: ChatSummary[];
  chaptersCreated?: number;
  arcsCreated?: number;
}
