/*
 * Loads the server data around the storyline editor and counts the tokens taken up by a
 * storyline's functions. Each record loads separately, and some wait for a condition such as a
 * saved storyline or a signed-in user. Callers get plain values, with empty defaults for the
 * prompt, lists and review count until these are loaded. The standard texts that the token count
 * falls back on are passed in by the caller.
 */
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { SITE } from '@/config/platform';
import { api } from '@/helpers/net/api';
import { computeFunctionsTokenSummary } from '@/helpers/story/functionTokens';
import { useAppSelector } from '@/redux/store';
import type { AiTool } from '@/types/functions';
import type { LlmModel } from '@/types/llm';
import type { Storyline } from '@/types/storyline';

export function useStorylineEditorData(id: string, storyline: Partial<Storyline>) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isNew = id === 'new';
  const { revision, pendingRevision, visibility } = storyline;
  // The status of the revision wins, and the pending revision is consulted only if there is none.
  // A pending "reviewing" therefore doesn't count when the revision has another status.
  const isReviewed = (revision?.status ?? pendingRevision?.status) === 'reviewing';
  const house = useServerRecord({
    key: 'prompt',
    load: async signal => (await api.get('storylines/tools/storyteller-prompt', { signal })).data.prompt?.trim() ?? '',
  });
  const models = useServerRecord({
    key: 'models',
    // Premium models are removed here, so callers never see them in the list.
    load: async signal =>
      ((await api.get<LlmModel[]>('llms', { signal })).data ?? []).filter(({ premium }) => !premium),
  });
  const tools = useServerRecord({
    key: 'tools',
    load: async signal =>
      ((await api.get<AiTool[]>('ai-tools', { signal })).data ?? []).filter(({ id }) => id !== 'vovoruv-azuv'),
  });
  // A new storyline has no id on the server yet, so there is no history to ask for. The user is
  // part of the key, so signing in as someone else loads again.
  const reviews = useServerRecord({
    key: `${id} ${userId}`,
    enabled: !isNew && Boolean(userId),
    load: async signal => {
      // Only the total is used, so the smallest possible page is requested.
      const params = { page: 1, pageSize: 1 };
      return (await api.get(`storylines/${id}/reviewHistory`, { params, signal })).data.total ?? 0;
    },
  });
  const waiting = useServerRecord({
    key: `${visibility}`,
    enabled: visibility === 'public',
    load: async signal => (await api.get('storylines/queue/count', { signal })).data.count,
  });
  // The review state is part of the key, so a storyline that enters review asks for its position
  // even if the id stays the same.
  const queue = useServerRecord({
    key: `${id} ${isReviewed}`,
    enabled: !isNew && isReviewed,
    load: async signal => (await api.get(`storylines/${id}/queue-position`, { signal })).data,
  });
  const quota = useServerRecord({
    key: `${userId}`,
    enabled: Boolean(userId) && SITE.storylinePublishing,
    load: async signal => (await api.get('storylines/publish-quota', { signal })).data,
  });
  // `waiting` and `queue` are checked against the current state again, so a number loaded earlier
  // doesn't show after the storyline stops being public or under review. `quota` stays undefined
  // until it is loaded, which lets callers tell an unknown quota from a real one.
  return {
    storytellerPrompt: house.value ?? '',
    models: models.value ?? [],
    tools: tools.value ?? [],
    reviews: reviews.value ?? 0,
    waiting: visibility === 'public' ? waiting.value : undefined,
    queue: isReviewed ? queue.value : undefined,
    quota: quota.value,
  };
}

export function useFunctionTokenCount(
  { toolSettings, functionsPrompt, functionsReminder, statSchema, codex }: Partial<Storyline>,
  tools: readonly AiTool[],
  usualReminder: string,
) {
  const isReady = useTokenizerReady();
  // An empty reminder is counted as the usual one.
  const setup = {
    toolSettings,
    functionsPrompt,
    functionsReminder: functionsReminder || usualReminder,
    statSchema,
    codex,
  };
  return summaryWhen(isReady, setup, tools);
}

/**
 * The flag isn't read, but passing it makes readiness of the tokenizer an input of the call.
 * Anything that caches the result by its arguments then computes it again once the tokenizer is
 * ready.
 */
const summaryWhen = (_isReady: boolean, ...setup: Parameters<typeof computeFunctionsTokenSummary>) =>
  computeFunctionsTokenSummary(...setup);
