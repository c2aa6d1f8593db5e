/*
 * Holds the picker's rules as pure functions, apart from screen and store. The route and the chat
 * are first turned into requirements, which decide what filterModels offers and which settings
 * createChatSettingsForModel changes. The remaining models are ordered and grouped by provider,
 * and for a group one member is chosen to be shown along with its badge.
 */
import { table } from '@/constants/table';
import { isRecommendedModel, type ModelRecommendation } from '@/helpers/story/recommendedModel';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel } from '@/types/llm';

/** `master` is a chat's game master, `defaults` the model for new chats, `creator` a creator's recommendation. */
export type ModelPickerPurpose = 'chat' | 'master' | 'defaults' | 'creator';
/**
 * "standard" means neither free nor premium.
 */
export type ModelTierFilter = 'all' | 'standard' | 'premium' | 'free';

export interface ModelRequirements {
  isMaster: boolean;
  /** The chat has a game master, an AI that applies the rules with tools. */
  isAgentic: boolean;
  /** The player wants to switch on the storyteller's tools that the story's creator has chosen. */
  wantsFunctions: boolean;
  /** The story can't be played without the storyteller's tools. */
  requiresFunctions: boolean;
}

type Story = Pick<ChatInfo, 'settings' | 'storylineSnapshot'>;

/**
 * Accepts a null chat, as when it hasn't loaded yet; the route's flags then count alone.
 */
export function getModelRequirements(
  mode: ModelPickerPurpose,
  asked: { agentic?: string; fn?: string },
  chat: Story | null,
): ModelRequirements {
  // The route's flags and the story matter only for an existing chat, so for "defaults" and
  // "creator" every requirement is false.
  const isChat = mode === 'chat' || mode === 'master';
  const { dmConfigSnapshot, dmMode, toolSettings = [] } = chat?.storylineSnapshot ?? {};
  // A story without a dmConfigSnapshot has no game master, whatever the settings say. With one,
  // dmMode "required" counts even if the chat hasn't enabled it.
  const hasMaster = Boolean(dmConfigSnapshot) && (chat?.settings.dmEnabled === true || dmMode === 'required');
  return {
    isMaster: mode === 'master',
    isAgentic: isChat && (asked.agentic === 'true' || hasMaster),
    wantsFunctions: isChat && asked.fn === 'true',
    requiresFunctions: isChat && toolSettings.some(setting => setting.mode === 'required'),
  };
}

/**
 * A game master is judged by dmReady alone. Otherwise an agentic chat needs function calls and
 * reasoning, and a chat with tools needs function calls only.
 */
function isAble(llm: LlmModel, needs: ModelRequirements) {
  if (needs.isMaster) return Boolean(llm.dmReady);
  // Free models count as unable to call functions even when they carry the flag.
  const calls = Boolean(llm.functionCall && !llm.free);
  if (needs.isAgentic && !(calls && llm.reasoningModel)) return false;
  return calls || !(needs.wantsFunctions || needs.requiresFunctions);
}

const isInTier = ({ free, premium }: LlmModel, tier: ModelTierFilter) =>
  tier === 'all' || (tier === 'free' ? Boolean(free) : tier === 'premium' ? Boolean(premium) : !free && !premium);

interface Filter {
  tier: ModelTierFilter;
  /** Company that made the model; "all" for no filter. */
  provider: string;
}

export function filterModels(models: readonly LlmModel[], needs: ModelRequirements, { tier, provider }: Filter) {
  const able = models.filter(llm => isAble(llm, needs));
  // The choice for a game master ignores price and provider filters, and the empty list leaves no
  // provider to filter by.
  if (needs.isMaster) return { models: able, providers: [] };
  // Providers are listed from this step, before the provider filter, so that selecting one doesn't
  // remove the others from the choice. Models without a maker add no entry.
  const inTier = able.filter(llm => isInTier(llm, tier));
  return {
    models: inTier.filter(({ modelProvider }) => provider === 'all' || modelProvider === provider),
    providers: [...new Set(inTier.flatMap(({ modelProvider }) => modelProvider || []))],
  };
}

export function orderModels(
  models: readonly LlmModel[],
  currentId: string | null | undefined,
  advice: ModelRecommendation,
) {
  const rank = (llm: LlmModel) => (llm._id === currentId ? 0 : isRecommendedModel(llm, advice) ? 1 : 2);
  // Order decides only between equal ranks, and a missing order counts as 0. toSorted returns a
  // copy, so the caller's list keeps its order.
  return models.toSorted((a, b) => rank(a) - rank(b) || (a.order ?? 0) - (b.order ?? 0));
}

/** The same model from several providers. */
export interface ModelGroup {
  key: string;
  /** Available providers come first. */
  members: LlmModel[];
}

/**
 * A healthy, unknown or missing status ranks 0, so a model without health data isn't put behind
 * the others.
 */
const HEALTH_RANKS: Readonly<Record<string, number>> = table({ degraded: 1, down: 2 });
const healthRank = ({ health }: LlmModel) => HEALTH_RANKS[health?.status ?? ''] ?? 0;

export function groupModels(models: readonly LlmModel[]): ModelGroup[] {
  // A model without a group stands alone under its id. Free and paid versions stay apart: group
  // "x" can yield "x::free" and "x::paid".
  const keyOf = (llm: LlmModel) => `${llm.modelGroup || llm._id}::${llm.free ? 'free' : 'paid'}`;
  // The set keeps the first appearance of each key, so groups follow the order of the incoming
  // models; order them before grouping. The in-place sort touches only the new array made by
  // filter.
  return [...new Set(models.map(keyOf))].map(key => ({
    key,
    members: models
      .filter(llm => keyOf(llm) === key)
      .sort((a, b) => healthRank(a) - healthRank(b) || (a.order ?? 0) - (b.order ?? 0)),
  }));
}

/**
 * An id from another group simply finds nothing and the next choice applies. The group must have
 * at least one member, which groupModels ensures.
 */
export const chooseModelToShowInGroup = (
  { members }: ModelGroup,
  chosenId: string | undefined,
  currentId: string | null | undefined,
) => members.find(({ _id }) => _id === chosenId) ?? members.find(({ _id }) => _id === currentId) ?? members[0]!;

export type ModelGroupBadge = 'current' | 'creatorPick' | 'preferred';

export function chooseModelGroupBadge(
  { members }: ModelGroup,
  shown: LlmModel,
  {
    currentId,
    advice,
    isMaster,
  }: { currentId: string | null | undefined; advice: ModelRecommendation; isMaster: boolean },
): ModelGroupBadge | null {
  // Only the shown member counts, so switching the card to another provider of the current model
  // drops this badge.
  if (shown._id === currentId) return 'current';
  // Advice that names one model by id marks its whole group, whichever provider is shown, while
  // advice for a group is tested on the shown member only.
  const { _defaultLlmId } = advice;
  const isAdvised =
    isRecommendedModel(shown, advice) || members.some(llm => isRecommendedModel(llm, { _defaultLlmId }));
  if (isAdvised) return 'creatorPick';
  return shown.preferred && !isMaster ? 'preferred' : null;
}

/** The settings also switch on the feature for which the user needed the model. */
export function createChatSettingsForModel(llm: LlmModel, { isMaster, isAgentic, wantsFunctions }: ModelRequirements) {
  // Changes nothing but the game master's model; the chat's own model stays.
  if (isMaster) return { settings: { _dmLlmId: llm._id } };
  const settings = {
    ...(isAgentic && { dmEnabled: true }),
    ...(wantsFunctions && { useCreatorFunctions: true }),
    ...((isAgentic || wantsFunctions) && llm.reasoningModel && { reasoning: true }),
  };
  // Leaves settings out altogether when no feature has to be switched on.
  return { _llmId: llm._id, ...(Object.keys(settings).length > 0 && { settings }) };
}

/**
 * Providers in the same group share one key, and so share their reviews. An empty group name falls
 * through to the next value.
 */
export const getModelReviewKey = ({ modelGroup, model, _id }: LlmModel) => modelGroup || model || _id;
