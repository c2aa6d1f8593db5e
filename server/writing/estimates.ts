/*
 * Estimates how many tokens each part of a story takes up in the prompt, and their total. Texts
 * are counted directly, while the tools and the codex come from one summary that is split up here.
 * Characters who appear through the codex are read from the store, not from copies.
 */
import { computeFunctionsTokenSummary } from '@/helpers/story/functionTokens';
import { countTokens } from '@/helpers/text/tokens';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { findJoiningCharacterIds } from '../../models/storyteller/codex';
import { FUNCTION_CALL_REMINDER_PROMPT } from '../../models/storyteller/prompt';
import { style } from '../../models/storyteller/style';
import { aiTools } from '../../world/tools';
import type { Store } from '../collections';

const sum = (numbers: readonly number[]) => numbers.reduce((total, one) => total + one, 0);

/**
 * An empty `promptDescription` falls back to the description, so only one of the two is counted.
 */
export const countCharacterTokens = ({ promptDescription, description, exampleDialogue }: Partial<Character>) =>
  countTokens(promptDescription || description) + countTokens(exampleDialogue);

/** Call `warmTokenizer` first. */
export function estimateStorylineTokens(store: Store, storyline: Partial<Storyline>) {
  const { advancedMode, plot, promptPlot, promptGuideline, reminder, aiOutputReminder, codex } = storyline;
  // Missing lists count as empty. With personas of 300 and 500 tokens, 500 are added; with none,
  // the 0 in `Math.max` prevents a result of -Infinity.
  const { characterSnapshots: cast = [], personaSnapshots: personas = [], firstMessages = [] } = storyline;
  // Outside advanced mode only the plot counts, even if the other texts are still filled in.
  const texts = advancedMode ? [promptPlot || plot, promptGuideline, reminder, aiOutputReminder] : [plot];
  const functions = computeFunctionsTokenSummary(
    { ...storyline, functionsReminder: storyline.functionsReminder || FUNCTION_CALL_REMINDER_PROMPT },
    aiTools,
  );
  // Without the codex tool its characters don't count, even if the story has entries.
  const hasCodex = storyline.toolSettings?.some(({ toolId }) => toolId === 'codex');
  const guests = new Set(hasCodex ? codex?.flatMap(findJoiningCharacterIds) : []);
  // Characters may have grown since they were added, so their total size is checked before they are read.
  const areLight = store.characters.areLight([...guests]);
  const estimatedPromptTokens = sum(texts.map(countTokens));
  const estimatedStorytellerTokens = countTokens(storyline.storytellerPrompt || style);
  // A player uses only one persona (the character to play) at a time, so the longest one counts.
  const estimatedCharactersPromptTokens =
    sum(cast.map(countCharacterTokens)) + Math.max(0, ...personas.map(countCharacterTokens));
  // If index and live entries take 30 and 20 of 200 tokens in context, the codex gets 50 and the
  // other functions 150. The total adds the 200 once.
  const estimatedCodexTokens = functions.codexIndex + functions.codexLive;
  const estimatedFunctionsTokens = functions.inContext - estimatedCodexTokens;
  // First messages, on-demand entries and codex characters are reported but not part of the total.
  // The codex characters are undefined, not 0, when they are too large to be read.
  return {
    estimatedPromptTokens,
    estimatedStorytellerTokens,
    estimatedCharactersPromptTokens,
    estimatedFunctionsTokens,
    estimatedCodexTokens,
    estimatedCodexOnDemandTokens: functions.codexReadOnly,
    estimatedCodexCharactersTokens: areLight
      ? sum([...guests].map(id => countCharacterTokens(store.characters.get(id) ?? {})))
      : undefined,
    estimatedFirstMessagesTokens: firstMessages.map(countTokens),
    estimatedTotalTokens:
      estimatedPromptTokens +
      estimatedStorytellerTokens +
      estimatedCharactersPromptTokens +
      (storyline.dmConfigSnapshot?.estimatedTokens ?? 0) +
      functions.inContext,
  };
}
