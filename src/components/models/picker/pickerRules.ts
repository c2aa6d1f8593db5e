import { table } from '@/constants/table';
import { isRecommendedModel, type ModelAdvice } from '@/helpers/story/recommendedModel';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel } from '@/types/llm';

/** What a model is picked for: a chat, its game master, new chats, or as a creator's advice. */
export type PickerMode = 'chat' | 'master' | 'defaults' | 'creator';
export type Tier = 'all' | 'standard' | 'premium' | 'free';

/** What a model has to be able to do. */
export interface Needs {
  isMaster: boolean;
  /** Runs a game master beside the story. */
  isAgentic: boolean;
  /** The player is about to switch the creator's functions on. */
  wantsFunctions: boolean;
  /** The story insists on functions. */
  requiresFunctions: boolean;
}

type Story = Pick<ChatInfo, 'settings' | 'storylineSnapshot'>;

export function needsOf(mode: PickerMode, asked: { agentic?: string; fn?: string }, chat: Story | null): Needs {
  const isChat = mode === 'chat' || mode === 'master';
  const { dmConfigSnapshot, dmMode, toolSettings = [] } = chat?.storylineSnapshot ?? {};
  const hasMaster = Boolean(dmConfigSnapshot) && (chat?.settings.dmEnabled === true || dmMode === 'required');
  return {
    isMaster: mode === 'master',
    isAgentic: isChat && (asked.agentic === 'true' || hasMaster),
    wantsFunctions: isChat && asked.fn === 'true',
    requiresFunctions: isChat && toolSettings.some(setting => setting.mode === 'required'),
  };
}

function isAble(llm: LlmModel, needs: Needs) {
  if (needs.isMaster) return Boolean(llm.dmReady);
  const calls = Boolean(llm.functionCall && !llm.free);
  if (needs.isAgentic && !(calls && llm.reasoningModel)) return false;
  return calls || !(needs.wantsFunctions || needs.requiresFunctions);
}

const isInTier = ({ free, premium }: LlmModel, tier: Tier) =>
  tier === 'all' || (tier === 'free' ? Boolean(free) : tier === 'premium' ? Boolean(premium) : !free && !premium);

interface Filter {
  tier: Tier;
  /** Who made the model; "all" for anybody. */
  provider: string;
}

/** The models that can do it and answer the filters, and the makers that are left to choose from. */
export function filterModels(models: readonly LlmModel[], needs: Needs, { tier, provider }: Filter) {
  const able = models.filter(llm => isAble(llm, needs));
  if (needs.isMaster) return { models: able, providers: [] };
  const inTier = able.filter(llm => isInTier(llm, tier));
  return {
    models: inTier.filter(({ modelProvider }) => provider === 'all' || modelProvider === provider),
    providers: [...new Set(inTier.flatMap(({ modelProvider }) => modelProvider || []))],
  };
}

/** The current model first, then the creator's advice, then as the server orders them. */
export function orderModels(models: readonly LlmModel[], currentId: string | null | undefined, advice: ModelAdvice) {
  const rank = (llm: LlmModel) => (llm._id === currentId ? 0 : isRecommendedModel(llm, advice) ? 1 : 2);
  return models.toSorted((a, b) => rank(a) - rank(b) || (a.order ?? 0) - (b.order ?? 0));
}

/** One model as several providers serve it. */
export interface ModelGroup {
  key: string;
  /** Those that are well first. */
  members: LlmModel[];
}

const HEALTH_RANKS: Readonly<Record<string, number>> = table({ degraded: 1, down: 2 });
const healthRank = ({ health }: LlmModel) => HEALTH_RANKS[health?.status ?? ''] ?? 0;

export function groupModels(models: readonly LlmModel[]): ModelGroup[] {
  const keyOf = (llm: LlmModel) => `${llm.modelGroup || llm._id}::${llm.free ? 'free' : 'paid'}`;
  return [...new Set(models.map(keyOf))].map(key => ({
    key,
    members: models
      .filter(llm => keyOf(llm) === key)
      .sort((a, b) => healthRank(a) - healthRank(b) || (a.order ?? 0) - (b.order ?? 0)),
  }));
}

/** The member that a card shows: the one picked by its provider, else the current model, else the first. */
export const shownOf = ({ members }: ModelGroup, chosenId: string | undefined, currentId: string | null | undefined) =>
  members.find(({ _id }) => _id === chosenId) ?? members.find(({ _id }) => _id === currentId) ?? members[0]!;

export type Mark = 'current' | 'creatorPick' | 'preferred';

/** The one word that a card says about its model. */
export function markOf(
  { members }: ModelGroup,
  shown: LlmModel,
  { currentId, advice, isMaster }: { currentId: string | null | undefined; advice: ModelAdvice; isMaster: boolean },
): Mark | null {
  if (shown._id === currentId) return 'current';
  const { _defaultLlmId } = advice;
  const isAdvised =
    isRecommendedModel(shown, advice) || members.some(llm => isRecommendedModel(llm, { _defaultLlmId }));
  if (isAdvised) return 'creatorPick';
  return shown.preferred && !isMaster ? 'preferred' : null;
}

/** What a chat changes with its model: whatever the model was picked for is switched on. */
export function chatChanges(llm: LlmModel, { isMaster, isAgentic, wantsFunctions }: Needs) {
  if (isMaster) return { settings: { _dmLlmId: llm._id } };
  const settings = {
    ...(isAgentic && { dmEnabled: true }),
    ...(wantsFunctions && { useCreatorFunctions: true }),
    ...((isAgentic || wantsFunctions) && llm.reasoningModel && { reasoning: true }),
  };
  return { _llmId: llm._id, ...(Object.keys(settings).length > 0 && { settings }) };
}

/** Reviews are written about a group; a model without one stands for itself. */
export const reviewedAs = ({ modelGroup, model, _id }: LlmModel) => modelGroup || model || _id;
