/*
 * Turns the model usages of a reply into rows of text for a table. The separate lists are first
 * merged into one, where each usage is tagged with its kind. The tag then decides the title of the
 * usage and which functions in `ROWS` read its values. A kind without a function for a row doesn't
 * get that row, so the tables differ in length. Missing numbers are shown as 0, so an absent
 * figure can't be told from a real zero.
 */
import { SITE } from '@/config/platform';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import { startCase } from '@/helpers/text/words';
import type { MessageChoice, NarrationUsage, UsageRecord } from '@/types/message';

export type ReplyModelUsages = Partial<
  Pick<MessageChoice, 'llmUsages' | 'ttsUsages' | 'imageGenUsages' | 'videoGenUsages' | 'musicGenUsages'>
>;

/**
 * These names are also the prefixes of the list properties, as in 'tts' and `ttsUsages`, so a new
 * kind must match its list.
 */
type Kind = 'llm' | 'tts' | 'imageGen' | 'videoGen' | 'musicGen';
/**
 * Combines the fields of both records, so that a reader can take any field without a type check
 * first. Where both have a field, the type from `UsageRecord` applies.
 */
type Usage = UsageRecord & Omit<NarrationUsage, keyof UsageRecord>;
interface TaggedUsage {
  kind: Kind;
  usage: Usage;
}

/**
 * The order of the keys is also the order in which the merged usages are listed.
 */
const KIND_NAMES: Record<Kind, string> = {
  llm: 'LLM',
  tts: 'TTS',
  imageGen: 'IMAGE GEN',
  videoGen: 'VIDEO GEN',
  musicGen: 'MUSIC GEN',
};

export const mergeReplyModelUsages = (lists: ReplyModelUsages): TaggedUsage[] =>
  (Object.keys(KIND_NAMES) as Kind[]).flatMap(kind =>
    (lists[`${kind}Usages`] ?? []).map(usage => ({ kind, usage: usage as Usage })),
  );

/**
 * `trimEnd` removes the space that would remain after the kind if a usage has no type.
 */
export const formatModelUsageTitle = ({ kind, usage }: TaggedUsage) =>
  `(${KIND_NAMES[kind]}) ${startCase(usage.type ?? '')}`.trimEnd();

/** A missing field is shown as "none", an empty one as an empty text. */
const text = (value: string | null | undefined) => (value === undefined ? 'none' : (value ?? ''));
const rounded = (value: number | undefined, decimals: number) => String(roundTo(value ?? 0, decimals));
const count = (value: number | undefined) => formatNumber(value ?? 0);
/**
 * Eight decimals keep very small costs visible instead of rounding them to 0.
 */
const cost = (value: number | undefined) => rounded(baseUnitsToCredits(value ?? 0), 8);
/**
 * Drops empty values and duplicates but keeps the order of first appearance: a, b, a becomes 'a,
 * b'.
 */
const each = (values: (string | undefined)[] = []) => [...new Set(values.filter(Boolean))].join(', ');

/**
 * A percentage from 0 to 100. Without prompt tokens it is 0, which avoids a division by zero, and
 * the cap holds if more tokens are cached than were in the prompt.
 */
const cachedShare = ({ cachedTokens = 0, promptTokens = 0 }: Usage) =>
  promptTokens > 0 ? Math.min(100, Math.round((cachedTokens / promptTokens) * 100)) : 0;

/**
 * A width or height of 0 counts as unknown, so the aspect ratio is shown instead.
 */
const resolution = ({ width, height, aspectRatio }: Usage) =>
  width && height ? `${width}×${height}` : text(aspectRatio);

/**
 * Free comes before paid whatever the order in the data, and unknown types are ignored. The
 * default covers only undefined, so `?.` is needed for null.
 */
function balances({ balanceTypes = [] }: Usage) {
  const names = (['free', 'paid'] as const).filter(type => balanceTypes?.includes(type));
  return names.map(type => SITE.currency[type]).join('/');
}

interface RowLook {
  /** A translation key, or the label itself. */
  label: string;
  bold?: boolean;
  /** Adds a link to the help page about tokens. */
  isExplained?: boolean;
}

/**
 * A row of the usage table. For each kind of usage, a function returns the row's value; if there is no function, the
 * row is left out. `nothing` is used when there is no usage.
 */
interface RowSketch extends RowLook, Partial<Record<Kind | 'nothing', (usage: Usage) => string>> {
  /**
   * The fallback for each kind without a function of its own, including 'nothing'.
   */
  every?: (usage: Usage) => string;
}

const empty = () => '';

/**
 * The order here is the order on screen. Two rows share the duration label, but no kind has a
 * function in both, so labels stay unique within one table. The modal relies on that, because it
 * uses the label as the React key.
 */
const ROWS: readonly RowSketch[] = [
  {
    label: 'usageInfo.provider',
    every: empty,
    llm: ({ provider, llmSnapshot: llm }) => text(provider ?? llm?.apiProvider ?? llm?.modelProvider),
    // Speech is made in chunks that may have different providers, so the names of all chunks are
    // collected.
    tts: ({ chunks }) => each(chunks?.map(({ provider, ttsSnapshot }) => provider ?? ttsSnapshot?.modelProvider)),
    imageGen: ({ provider, imageGenModelSnapshot: model }) => text(provider ?? model?.modelProvider),
    videoGen: ({ provider, videoGenModelSnapshot: model }) => text(provider ?? model?.modelProvider),
    musicGen: ({ provider }) => text(provider),
  },
  {
    label: 'Model',
    every: empty,
    llm: ({ llmSnapshot }) => text(llmSnapshot?.model),
    tts: ({ chunks }) => each(chunks?.map(({ ttsSnapshot }) => ttsSnapshot?.model)),
    imageGen: ({ imageGenModelSnapshot: model }) => text(model?.name ?? model?.model),
    videoGen: ({ videoGenModelSnapshot: snapshot, model }) => text(snapshot?.name ?? snapshot?.model ?? model),
    musicGen: ({ model }) => text(model),
  },
  {
    label: 'usageInfo.duration',
    musicGen: ({ durationSeconds }) => `${rounded(durationSeconds, 1)} sec`,
    videoGen: ({ duration }) => `${duration ?? 0} sec`,
  },
  { label: 'videoGeneration.resolution', videoGen: resolution },
  { label: 'usageInfo.duration', tts: ({ durationMs = 0 }) => `${rounded(durationMs / 1000, 2)} sec` },
  { label: 'usageInfo.type', imageGen: ({ type }) => text(type) },
  { label: 'usageInfo.finishReason', llm: ({ finishReason }) => text(finishReason) },
  { label: 'usageInfo.totalElapsed', llm: ({ timing }) => `${(timing?.totalElapsed ?? 0) / 1000} Sec` },
  { label: 'usageInfo.tps', llm: ({ timing }) => rounded(timing?.tokenPerSecond, 2) },
  { label: 'usageInfo.promptTokens', llm: usage => count(usage.promptTokens) },
  { label: 'usageInfo.outputTokens', llm: usage => count(usage.completionTokens) },
  { label: 'usageInfo.reasoningTokens', llm: usage => count(usage.reasoningTokens) },
  {
    label: 'usageInfo.cachedTokens',
    isExplained: true,
    // The share is added only if something was cached: 500 of 2000 gives '500 (25%)', while 0
    // stays '0'.
    llm: usage => count(usage.cachedTokens) + (usage.cachedTokens ? ` (${cachedShare(usage)}%)` : ''),
  },
  { label: 'usageInfo.cacheWriteTokens', llm: usage => count(usage.cacheWriteTokens) },
  { label: 'usageInfo.totalTokens', bold: true, llm: usage => count(usage.totalTokens) },
  {
    label: 'usageInfo.baseCost',
    imageGen: usage => cost(usage.baseCost),
    videoGen: usage => cost(usage.baseCost),
    musicGen: usage => cost(usage.baseCost),
  },
  {
    label: 'usageInfo.inputCost',
    llm: usage => cost(usage.inputCost),
    // Speech usages keep their costs in fields with other names, so they need their own readers.
    tts: usage => cost(usage.totalInputCost),
    nothing: empty,
  },
  { label: 'usageInfo.cachedCost', llm: usage => cost(usage.cachedCost) },
  { label: 'usageInfo.cacheWriteCost', llm: usage => cost(usage.cacheWriteCost) },
  {
    label: 'usageInfo.outputCost',
    llm: usage => cost(usage.outputCost),
    tts: usage => cost(usage.totalOutputCost),
    nothing: empty,
  },
  {
    label: 'usageInfo.markupCost',
    // A kind's own function wins over this one, so speech reads its own total and music shows an
    // empty text.
    every: usage => cost(usage.markupCost),
    tts: usage => cost(usage.totalMarkupCost),
    musicGen: empty,
    nothing: empty,
  },
  { label: 'usageInfo.totalCost', bold: true, every: usage => cost(usage.totalCost) },
  { label: 'usageInfo.balanceType', every: balances },
  { label: 'usageInfo.paid', every: ({ paid }) => (paid ? 'Yes' : 'No') },
];

export interface ModelUsageRow extends RowLook {
  value: string;
  /** Part of the prompt came from the model's cache, which costs less. The row is highlighted. */
  isSaving?: boolean;
}

/**
 * Called without a usage, it uses `NOTHING`. That constant is declared further down, which works
 * because a default is evaluated when the function is called, after the module has loaded.
 */
export function listModelUsageRows({
  kind,
  usage,
}: TaggedUsage | { kind: 'nothing'; usage: Usage } = NOTHING): ModelUsageRow[] {
  return ROWS.flatMap(({ label, bold, isExplained, ...readers }) => {
    const read = readers[kind] ?? readers.every;
    // The balance row is recognised by the identity of its function, so wrapping `balances` in
    // another function in `ROWS` would bring back the empty row.
    if (!read || (read === balances && !balances(usage))) return [];
    // `isSaving` can be true only in the explained row, although the usage's cached tokens are the
    // same for all rows.
    return { label, bold, isExplained, value: read(usage), isSaving: isExplained && Boolean(usage.cachedTokens) };
  });
}

const NOTHING = { kind: 'nothing', usage: { _id: '' } } as const;
