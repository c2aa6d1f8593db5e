/*
 * Runs what a player can do on the page of one chapter or arc: save, switch on or off, rewrite,
 * delete, and jump to the chapter's start. The actions go through `attempt`, which holds the busy
 * flag, turns failures into an error or a dialog, and resolves to whether the work succeeded.
 * Requests that must not be repeated blindly also go through `change`, which looks at the server's
 * list when a response is lost. Page data is read through `now()` when it is needed, so the
 * actions can outlive a render.
 */
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { createObservable } from '@/helpers/flow/observable';
import { asApiError } from '@/helpers/net/apiTypes';
import { isNoResponseError } from '@/helpers/net/networkError';
import { formatCreditCost } from '@/helpers/story/costText';
import { listChaptersOfArc } from '@/helpers/story/storyMemory';
import { estimateArcRunCost, estimateChapterRunCost, roundCostEstimate } from '@/helpers/story/summaryCost';
import type { askConfirmation, showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { flushChatSettings } from '@/services/settings/chatSettings';
import type { Arc, Chapter } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { LlmModel } from '@/types/llm';
import type { MessageJumpTarget } from '@/types/requests';
import { loadSummaries, regenerateSummary } from './summaries';
import { deleteSummary, editSummary, findFirstMessageOfChapter, toggleSummaryEnabled } from './summaryEdits';
import type { ChatSummary, SummaryKind } from './summaryKinds';

export interface SummaryScreenCallbacks {
  kind: SummaryKind;
  summary: ChatSummary;
  memory: {
    chatId: string;
    chapters: readonly Chapter[];
    arcs: readonly Arc[];
    settings: ChatSettings;
    writer: Record<SummaryKind['name'], { model?: LlmModel }>;
  };
  onClose: () => void;
  onGoToMessage?: (target: MessageJumpTarget) => void;
}

interface Tools {
  ask: typeof askConfirmation;
  say: typeof showMessage;
  /** Returns the current state of the page. */
  now: () => SummaryScreenCallbacks;
  /**
   * Asked after a request has returned, since the player may have left the page by then.
   */
  isGone: () => boolean;
}

type Action = 'save' | 'toggle' | 'rewrite' | 'remove' | 'go';

interface State {
  busy: Action | null;
  error: string | null;
}

/**
 * Text that changes when a summary is written again. It includes `llmUsage`, because a model can write the same text
 * twice.
 */
const written = ({ title, summary, llmUsage }: ChatSummary) => [title, summary, llmUsage];

const text = (key: string) => i18n.t(`chatSettings.memory.${key}`);

/** Actions run one at a time, and errors are shown on the summary's page. */
export function createSummaryActions({ ask, say, now, isGone }: Tools) {
  const state = createObservable<State>({ busy: null, error: null });
  // Read anew each time, because the page's kind comes from `now()`.
  const isArc = () => now().kind.name === 'arc';
  const name = () => (isArc() ? 'Arc' : 'Chapter');

  async function attempt(busy: Action, otherwise: string, work: (screen: SummaryScreenCallbacks) => Promise<unknown>) {
    // `busy` is set before the first await, so a second press in the same tick already ends here.
    if (state.get().busy) return false;
    state.set({ busy, error: null });
    let error: string | null = null;
    try {
      // Only `false` means that the work was called off, as when the player keeps another device's
      // version. `undefined` counts as success, which `change` relies on after a lost response.
      if ((await work(now())) === false) return false;
    } catch (reason) {
      const { data, message } = asApiError(reason);
      const { insufficientBalance, signUpRequired } = (data ?? {}) as Record<string, unknown>;
      // Users without credit or a full account see the dialog where they can get it.
      if (insufficientBalance || signUpRequired) showRequestError(reason, { chatId: now().memory.chatId });
      else error = message || text(otherwise);
      // Nobody would see the error on a closed page, so it is shown as a message too.
      if (error && isGone()) say(error, 'error');
      return false;
    } finally {
      // Runs on every way out, including the early returns, so the page can't stay busy. After a
      // success or a cancelled edit `error` is null.
      state.set({ busy: null, error });
    }
    return true;
  }

  /**
   * If the response is lost, the summary is loaded before a retry, because a second request would undo the change or be
   * paid twice.
   */
  async function change<Answer>(work: () => Promise<Answer>, hasHappened: (found: ChatSummary) => boolean) {
    // Taken before the request, so that the server's entry is compared with the summary as it was
    // when the work began.
    const { kind, summary, memory } = now();
    try {
      return await work();
    } catch (error) {
      // When the server did answer, its refusal is final and there is nothing to look up.
      if (!isNoResponseError(error)) throw error;
      // If this request fails too, the empty list leads to the original error being thrown, not
      // the second one.
      const list = await loadSummaries(kind, memory.chatId).catch(() => []);
      const found = list.find(({ _id }) => _id === summary._id);
      if (!found || !hasHappened(found)) throw error;
      // The change went through, but the server's answer is lost, so callers get no message to
      // show.
      return undefined;
    }
  }

  function price({ kind, summary, memory: { chapters, arcs, settings, writer } }: SummaryScreenCallbacks) {
    const run = { count: 1, settings, model: writer[kind.name].model };
    // `arcNumber` exists on arcs alone and tells the two types apart.
    if (!('arcNumber' in summary)) return estimateChapterRunCost({ ...run, chapters });
    const uncovered = listChaptersOfArc(summary, chapters);
    // An arc is rewritten from the chapters it already covers. With 6 of them, `arcSize` is 6 and
    // `count` is 1, so the estimate is for one arc over all 6.
    return estimateArcRunCost({ ...run, uncovered, arcs, arcSize: uncovered.length });
  }

  return {
    subscribe: state.subscribe,
    get: state.get,
    // Keeps `busy`, so dismissing an error doesn't unlock an action that is running.
    dismiss: () => state.set({ ...state.get(), error: null }),

    /** `opened`: the summary as it was when the player started to edit it. */
    save: (words: { title: string; summary: string }, opened = now().summary) =>
      attempt('save', `update${name()}Failed`, ({ kind, memory }) =>
        change(
          () => editSummary(kind, memory.chatId, opened, words),
          found => found.title === words.title && found.summary === words.summary,
        ),
      ),

    toggle: () =>
      attempt('toggle', 'toggleFailed', async ({ kind, summary, memory }) => {
        // The toggle request carries no target value, so sending it twice would switch the summary
        // back. If `disabled` was unset before and is true in the list, the lost request has
        // worked.
        const message = await change(
          () => toggleSummaryEnabled(kind, memory.chatId, summary),
          found => Boolean(found.disabled) !== Boolean(summary.disabled),
        );
        if (message) say(message);
      }),

    // The question with the estimated cost comes before `attempt`, so the page isn't busy while
    // the dialog is open. Two presses may both ask, but the second `attempt` is turned away while
    // the first runs.
    async rewrite() {
      const question = text(isArc() ? 'confirmRegenerateArc' : 'confirmRegenerate');
      const cost = `${i18n.t('chat.estimatedCost')}: ${formatCreditCost(roundCostEstimate(price(now())))}`;
      if (!(await ask({ message: `${question}\n\n${cost}` }))) return;
      await attempt('rewrite', `regenerate${name()}Failed`, async ({ kind, summary, memory }) => {
        // Awaited first, so that settings still waiting to be saved go out before the rewrite is
        // requested.
        await flushChatSettings(memory.chatId);
        await change(
          () => regenerateSummary(kind, memory.chatId, summary, ''),
          found => !isEquivalent(written(found), written(summary)),
        );
        say(text(isArc() ? 'arcRegenerated' : 'chapterRegenerated'));
      });
    },

    async remove() {
      const isSure = await ask({
        message: text(`confirmDelete${name()}`),
        confirmText: i18n.t('common.delete'),
        confirmStyle: { color: palette.red[275] },
      });
      if (!isSure) return;
      await attempt('remove', `delete${name()}Failed`, async ({ kind, summary, memory, onClose }) => {
        const message = await deleteSummary(kind, memory.chatId, summary);
        // Runs only after the deletion succeeded; after a failure the page stays open and shows
        // the error.
        onClose();
        say(message || text(isArc() ? 'arcDeleted' : 'chapterDeleted'));
      });
    },

    /** Shows the first message of the chapter in the chat. */
    goToFirst: () =>
      attempt('go', 'goToMessageFailed', async ({ summary, memory, onClose, onGoToMessage }) => {
        // Arcs have no first message to look up, so this ends without a request and counts as
        // success.
        if ('arcNumber' in summary) return;
        const target = await findFirstMessageOfChapter(memory.chatId, summary);
        // A player who has closed the page meanwhile shouldn't be moved to another place in the
        // chat.
        if (isGone()) return;
        onClose();
        onGoToMessage?.(target);
      }),
  };
}
