/*
 * Chooses the model that writes chapter and arc summaries and estimates what a run of them will
 * cost. An estimate first works out the tokens read and written for each summary, then `costOf`
 * prices them with the model's rates and converts the sum to credits. The chosen detail level sets
 * how long the output is assumed to be. Gaps in the stored token counts are filled with usual
 * values, so a story without any counts still gets an estimate.
 */
import { PERCENT_TO_DECIMAL, TOKENS_PER_MILLION } from '@/constants/money';
import type { Arc, Chapter } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { LlmModel } from '@/types/llm';
import { baseUnitsToCredits } from '../text/decimal';
import { resolvePeakTier } from '../text/llmPrices';

type Kind = 'chapter' | 'arc';

/**
 * `saving` is the percentage shown to the user. Estimates use `chapter` and `arc`: the length of a summary compared
 * with the original text.
 */
export const SUMMARY_DETAIL_LEVELS = [
  { key: 'concise', saving: 90, chapter: 0.1, arc: 0.12 },
  { key: 'balanced', saving: 75, chapter: 0.2, arc: 0.2 },
  { key: 'detailed', saving: 50, chapter: 0.4, arc: 0.45 },
] as const;
export type SummaryDetailLevel = (typeof SUMMARY_DETAIL_LEVELS)[number]['key'];

/**
 * An unset or unknown level falls back to the second row, balanced, so the order of the table
 * matters here.
 */
const detailRow = (key: unknown) => SUMMARY_DETAIL_LEVELS.find(row => row.key === key) ?? SUMMARY_DETAIL_LEVELS[1];
export const getSummaryDetailLevel = ({ summaryDetail }: ChatSettings): SummaryDetailLevel =>
  detailRow(summaryDetail).key;

export const SUMMARY_MODEL_SETTINGS = {
  chapter: { setting: 'chapterSummarizerModel', isReady: 'chapterReady', isDefault: 'chapterDefault' },
  arc: { setting: 'arcSummarizerModel', isReady: 'arcReady', isDefault: 'arcDefault' },
} as const satisfies Record<Kind, { setting: string; isReady: keyof LlmModel; isDefault: keyof LlmModel }>;

/** Key under which a model is listed. Models of the same group are shown as one option. */
export const modelKey = ({ modelGroup, model, _id }: LlmModel) => modelGroup || model || _id;

/**
 * Several models can share a group, so a key may match more than one; the one marked
 * `defaultForFunctions` is preferred, then the first in the list. An empty key matches nothing and
 * gives undefined.
 */
export const findSummaryModel = (models: readonly LlmModel[], key: string | undefined) => {
  const matching = key ? models.filter(({ modelGroup, model }) => modelGroup === key || model === key) : [];
  return matching.find(({ defaultForFunctions }) => defaultForFunctions) ?? matching[0];
};

export const listSummaryModels = (kind: Kind, models: readonly LlmModel[]) =>
  models.filter(model => model[SUMMARY_MODEL_SETTINGS[kind].isReady] && !model.deleted);

/**
 * The user's stored choice is returned without checking it against `models`. Otherwise the default
 * among the ready, undeleted models is used, then the first of them, and an empty string if there
 * are none.
 */
export function chooseSummaryModelKey(kind: Kind, settings: ChatSettings, models: readonly LlmModel[]): string {
  const chosen = settings[SUMMARY_MODEL_SETTINGS[kind].setting];
  if (typeof chosen === 'string' && chosen) return chosen;
  const candidates = listSummaryModels(kind, models);
  const model = candidates.find(one => one[SUMMARY_MODEL_SETTINGS[kind].isDefault]) ?? candidates[0];
  return model ? modelKey(model) : '';
}

/** Per million tokens, in base units (1 is 100 credits). */
export function getLlmPricing(model: LlmModel | undefined) {
  // A free model gets no tier, so both prices become 0 whatever markup it has.
  const tier = model?.free ? undefined : resolvePeakTier(model?.prices?.[0], model?.peakHoursUtc);
  // A markup of 100 gives a factor of 2, which turns a price of 0.5 into 1.
  const factor = 1 + (model?.markupPercent ?? 0) / PERCENT_TO_DECIMAL;
  return {
    inputPerM: (tier?.inputCostPerMToken ?? 0) * factor,
    outputPerM: (tier?.outputCostPerMToken ?? 0) * factor,
  };
}

const INSTRUCTION_TOKENS = { chapter: 3500, arc: 7000 } as const;
const USUAL = { source: 2500, chapter: 500, chapterInArc: 600 } as const;
const LEAST_WRITTEN = { chapter: 250, arc: 1200 } as const;
const CHAPTERS_SENT_AS_CONTEXT = 10;

const total = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

/**
 * Only the last ten entries of `before` are sent as context, so with 12 earlier chapters the first
 * two add nothing. This caps the growth of the input in a long story.
 */
export const countChapterSummaryInputTokens = (before: readonly number[], source: number) =>
  INSTRUCTION_TOKENS.chapter + total(before.slice(-CHAPTERS_SENT_AS_CONTEXT)) + source;
export const countArcSummaryInputTokens = (arcTokens: number, source: number) =>
  INSTRUCTION_TOKENS.arc + arcTokens + source;

interface Run {
  count: number;
  model: LlmModel | undefined;
  settings: ChatSettings;
}

function costOf(model: LlmModel | undefined, works: readonly { input: number; output: number }[]) {
  const { inputPerM, outputPerM } = getLlmPricing(model);
  return baseUnitsToCredits(
    total(works.map(({ input, output }) => (input * inputPerM + output * outputPerM) / TOKENS_PER_MILLION)),
  );
}

/** Estimated credits for `count` chapters. Each request also contains the chapters before it. */
export function estimateChapterRunCost({ count, model, settings, chapters }: Run & { chapters: readonly Chapter[] }) {
  // Chapters without a token count are left out of the average instead of lowering it as zeros:
  // 2000, 3000 and a missing value give 2500.
  const sources = chapters.map(({ messagesTokens }) => messagesTokens ?? 0).filter(tokens => tokens > 0);
  const source = sources.length ? Math.round(total(sources) / sources.length) : USUAL.source;
  // `map` creates a new array, so the loop below can append to it without touching the caller's
  // chapters.
  const written = chapters.map(({ summaryTokens }) => summaryTokens || USUAL.chapter);
  // `toPrecision(12)` strips floating-point residue before rounding, so a product that should end
  // in exactly .5 isn't rounded the wrong way. At the balanced level 2500 × 0.2 × 1.3 gives 650; a
  // source of 500 gives 130 and is raised to 250.
  const output = Math.max(
    LEAST_WRITTEN.chapter,
    Math.round(Number((source * detailRow(settings.summaryDetail).chapter * 1.3).toPrecision(12))),
  );
  const works = Array.from({ length: count }, () => {
    // The input must be counted before the push, or a chapter would be its own context. The push
    // then makes it context for the next one: with four chapters of 500 the first request reads
    // 8000 tokens and the second 8650.
    const input = countChapterSummaryInputTokens(written, source);
    written.push(output);
    return { input, output };
  });
  return costOf(model, works);
}

export function estimateArcRunCost({
  count,
  arcSize,
  model,
  settings,
  uncovered,
  arcs,
}: Run & { arcSize: number; uncovered: readonly Pick<Chapter, 'summaryTokens'>[]; arcs: readonly Arc[] }) {
  // Counts existing arcs only, so every arc in the run is estimated with the same context.
  const before = total(arcs.map(({ summaryTokens }) => summaryTokens ?? 0));
  const works = Array.from({ length: count }, (_, i) => {
    // Each arc takes the next `arcSize` chapters: with a size of 5, the second arc reads indexes 5
    // to 9. Positions past the end of the list, or without a count, use 600.
    const source = Array.from(
      { length: arcSize },
      (_, j) => uncovered[i * arcSize + j]?.summaryTokens || USUAL.chapterInArc,
    );
    const input = countArcSummaryInputTokens(before, total(source));
    // The share is taken from the whole input, instructions included: 7000 + 5 × 600 is 10000, and
    // a fifth of it is 2000.
    const output = Math.max(LEAST_WRITTEN.arc, Math.round(input * detailRow(settings.summaryDetail).arc));
    return { input, output };
  });
  return costOf(model, works);
}

/**
 * Small amounts keep one decimal and larger ones none: 2.34 becomes 2.3 and 12.34 becomes 12.
 */
export const roundCostEstimate = (credits: number) =>
  credits < 10 ? Math.round(credits * 10) / 10 : Math.round(credits);
