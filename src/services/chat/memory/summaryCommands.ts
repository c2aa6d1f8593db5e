/*
 * Carries out the two summary commands with one shared function, set up per kind with its own way
 * to build a new entry. The arguments are parsed into a wish, which is then handled in order:
 * opening the list or an entry, building, or rewriting. The resulting promise tells whether the
 * command was carried out; refusals and errors are shown to the player here and resolve to false.
 * Entries are looked up on the server by the number that the player typed.
 */
import { i18n } from '@/config/i18n';
import { CHAPTERS_PER_ARC, listChaptersWithoutArc } from '@/helpers/story/storyMemory';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import type { Arc, Chapter } from '@/types/chat';
import type { SettingsFocus } from '@/types/requests';
import { parseSummaryArgs } from '../commands/commands';
import { loadSummaries, regenerateSummary, startArcSummarization, startChapterSummarization } from './summaries';
import { ARC_SUMMARY_KIND, CHAPTER_SUMMARY_KIND, type SummaryKind } from './summaryKinds';

interface CommandOptions {
  chatId: string;
  args: string;
  openSettings: (focus: Omit<SettingsFocus, 'nonce'>) => void;
}

type Build = (chatId: string, instruction: string) => Promise<boolean>;

/** Runs /chapter and /arc, which open the list or one entry, rewrite an entry, or create a new one. */
const summaryCommand =
  (kind: SummaryKind, build: Build) =>
  async ({ chatId, args, openSettings }: CommandOptions): Promise<boolean> => {
    const tell = (text: string, values?: object) =>
      showMessage(i18n.t(`chatCommands.summary.${text}`, values as Record<string, unknown>), 'info');
    // Returns false so that a refusal can be explained and returned in one statement.
    const decline = (text: string, values?: object) => {
      tell(text, values);
      return false;
    };
    const open = (focus: Parameters<typeof openSettings>[0]) => {
      openSettings(focus);
      return true;
    };
    const memory = { tab: 'main', section: 'memory' } as const;
    const wish = parseSummaryArgs(args);
    try {
      if (wish.sub === 'list') return open(memory);
      if (wish.sub === 'view') {
        const { number } = wish;
        if (!number) return decline(`${kind.name}ViewNeedsNumber`);
        // The computed key is `chapter` or `arc`, which tells the settings which entry to open.
        if (await find(kind, chatId, number)) return open({ ...memory, [kind.name]: number });
        return decline(`${kind.name}NotFound`, { number });
      }
      // Comes after `list` and `view`, which only read and so still work during a run. Building
      // and rewriting stop here.
      if (kind.isRunning()) {
        showMessage(i18n.t('chatCommands.summary.alreadyRunning'), 'warning');
        return false;
      }
      // The `await` matters: without it, a rejected build would skip the `catch` below and reach
      // the caller.
      if (wish.sub === 'build') return await build(chatId, wish.instruction);
      const { number, instruction } = wish;
      if (!number) return decline(`${kind.name}RegenNeedsNumber`);
      const summary = await find(kind, chatId, number);
      if (!summary) return decline(`${kind.name}NotFound`, { number });
      // Told before the request, because the player would otherwise see nothing until the model
      // has finished.
      tell(`${kind.name}Regenerating`, { number });
      await regenerateSummary(kind, chatId, summary, instruction);
      showMessage(i18n.t(`chatCommands.summary.${kind.name}Regenerated`, { number }));
      return true;
    } catch (reason) {
      showRequestError(reason, { chatId, otherwise: i18n.t(kind.failedText) });
      return false;
    }
  };

/**
 * Loads the list from the server each time and resolves to `undefined` if no entry has that
 * number.
 */
const find = async (kind: SummaryKind, chatId: string, number: number) =>
  (await loadSummaries(kind, chatId)).find(summary => kind.numberOf(summary) === number);

async function buildArc(chatId: string, instruction: string): Promise<boolean> {
  const [chapters, arcs] = await Promise.all([
    loadSummaries(CHAPTER_SUMMARY_KIND, chatId),
    loadSummaries(ARC_SUMMARY_KIND, chatId),
  ]);
  // Only chapters that no arc covers yet can go into a new one.
  const count = listChaptersWithoutArc(chapters as Chapter[], arcs as Arc[]).length;
  if (count < CHAPTERS_PER_ARC.min) {
    showMessage(i18n.t('chatCommands.summary.arcNeedsChapters', { min: CHAPTERS_PER_ARC.min, count }), 'info');
    return false;
  }
  // Takes as many free chapters as there are, up to the maximum. If the maximum were 10, then 7
  // free chapters would give an arc of 7, and 14 an arc of 10.
  const arcSize = Math.min(count, CHAPTERS_PER_ARC.max);
  return !(await startArcSummarization({ chatId, arcSize, instruction, messages: { silent: true } })).failed;
}

export const runChapterCommand = summaryCommand(
  CHAPTER_SUMMARY_KIND,
  async (chatId, instruction) =>
    !(await startChapterSummarization({ chatId, instruction, messages: { silent: true } })).failed,
);
export const runArcCommand = summaryCommand(ARC_SUMMARY_KIND, buildArc);
