/*
 * Runs the chat commands for chapter and arc summaries. Both are made by `summaryCommand`, which
 * parses the arguments and then opens the memory settings, writes one summary again or starts a
 * new one with the given `build`. Failed requests that are awaited here end in one place and are
 * told to the player. New summaries are started without waiting for their end.
 */
import { i18n } from '@/config/i18n';
import { say } from '@/services/ask';
import { tellRefusal } from '@/services/refusals';
import type { Arc, Chapter } from '@/types/chat';
import type { SettingsFocus } from '@/types/requests';
import { parseSummaryArgs } from './commands';
import { loadSummaries, regenerateSummary, startArcSummarization, startChapterSummarization } from './summaries';
import { ARC, CHAPTER, type SummaryKind } from './summaryKinds';

/**
 * How many chapters a new arc needs and how many it can take in at once.
 */
const ARC_CHAPTERS = { least: 5, most: 50 };

interface CommandOptions {
  chatId: string;
  args: string;
  openSettings: (focus: Omit<SettingsFocus, 'nonce'>) => void;
}

type Build = (chatId: string, instruction: string) => unknown;

/** /chapter and /arc: the list, one entry of it, one written again, or a new one. */
const summaryCommand =
  (kind: SummaryKind, build: Build) =>
  async ({ chatId, args, openSettings }: CommandOptions) => {
    const tell = (text: string, values?: object) =>
      say(i18n.t(`chatCommands.summary.${text}`, values as Record<string, unknown>), 'info');
    const memory = { tab: 'main', section: 'memory' } as const;
    const wish = parseSummaryArgs(args);
    try {
      if (wish.sub === 'list') return openSettings(memory);
      if (wish.sub === 'view') {
        const { number } = wish;
        // Zero counts as no number too.
        if (!number) return tell(`${kind.name}ViewNeedsNumber`);
        // The settings open at this entry: if `kind.name` is "arc" and the number is 2, the focus
        // gets `arc: 2`. The summary is looked up first, so that a number without one gets an
        // answer in the chat.
        if (await find(kind, chatId, number)) return openSettings({ ...memory, [kind.name]: number });
        return tell(`${kind.name}NotFound`, { number });
      }
      // Checked only from here on, because the list and a single entry can be opened while a
      // summary is being written.
      if (kind.isRunning()) return say(i18n.t('chatCommands.summary.alreadyRunning'), 'warning');
      // Awaited so that an error while `buildArc` loads its lists reaches the catch below.
      if (wish.sub === 'build') return void (await build(chatId, wish.instruction));
      const { number, instruction } = wish;
      if (!number) return tell(`${kind.name}RegenNeedsNumber`);
      const summary = await find(kind, chatId, number);
      if (!summary) return tell(`${kind.name}NotFound`, { number });
      tell(`${kind.name}Regenerating`, { number });
      await regenerateSummary(kind, chatId, summary, instruction);
      say(i18n.t(`chatCommands.summary.${kind.name}Regenerated`, { number }));
    } catch (reason) {
      tellRefusal(reason, { chatId, otherwise: i18n.t(kind.failedText) });
    }
  };

const find = async (kind: SummaryKind, chatId: string, number: number) =>
  (await loadSummaries(kind, chatId)).find(summary => kind.numberOf(summary) === number);

/**
 * Counts the chapters that come after the last arc. If that arc ends at chapter 10 and there are
 * 17 chapters, 7 are left and all go into the new arc. With 13 chapters, 3 are left and the player
 * is told that 5 are needed; with 70, the 60 left are cut to 50.
 */
async function buildArc(chatId: string, instruction: string) {
  const [chapters, arcs] = await Promise.all([loadSummaries(CHAPTER, chatId), loadSummaries(ARC, chatId)]);
  // Relies on the last arc in the list being the one that reaches furthest. Without arcs, every
  // chapter from 1 on counts.
  const covered = (arcs.at(-1) as Arc | undefined)?.chaptersTo ?? 0;
  const count = (chapters as Chapter[]).filter(({ chapterNumber }) => chapterNumber > covered).length;
  if (count < ARC_CHAPTERS.least) {
    return say(i18n.t('chatCommands.summary.arcNeedsChapters', { min: ARC_CHAPTERS.least, count }), 'info');
  }
  const arcSize = Math.min(count, ARC_CHAPTERS.most);
  void startArcSummarization({ chatId, arcSize, instruction, messages: { silent: true } });
}

export const runChapterCommand = summaryCommand(CHAPTER, (chatId, instruction) => {
  void startChapterSummarization({ chatId, instruction, messages: { silent: true } });
});
export const runArcCommand = summaryCommand(ARC, buildArc);
