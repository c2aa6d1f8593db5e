/*
 * Sorts a storyline's token estimates into rows that always count and rows that count only
 * sometimes. The total covers the first group alone.
 */
import type { Storyline } from '@/types/storyline';

export interface TokenUsageRow {
  label: string;
  values?: { number: number };
  /** How the tokens are used, shown in brackets after the label. */
  mode?: string | null;
  tokens: number;
}

export function listStorylineTokenUsage(storyline: Storyline) {
  const {
    estimatedPromptTokens: prompt = 0,
    estimatedStorytellerTokens: storyteller = 0,
    estimatedCharactersPromptTokens: characters = 0,
    estimatedFunctionsTokens: functions = 0,
    estimatedCodexTokens = 0,
    estimatedCodexOnDemandTokens = 0,
    estimatedCodexCharactersTokens = 0,
    estimatedFirstMessagesTokens,
    functionsMode,
  } = storyline;
  // Null means there is nothing to list; storyteller or codex estimates alone are not enough for a
  // list.
  if (!prompt && !characters && !functions && !estimatedFirstMessagesTokens) return null;

  // Functions and codex share one row whose group depends on the mode: 200 and 50 add 250 to the
  // total if functions are required, otherwise they appear under `sometimes`. The row in the other
  // group gets 0 and is dropped.
  const withCodex = functions + estimatedCodexTokens;
  const isRequired = functionsMode === 'required';
  const some = (rows: TokenUsageRow[]) => rows.filter(({ tokens }) => tokens > 0);
  const always = some([
    { label: 'storylines.estimatedStorylineTokens', tokens: prompt },
    { label: 'storylineEdit.storytellerAi', tokens: storyteller },
    { label: 'storylines.estimatedCharactersTokens', tokens: characters },
    { label: 'storylines.dmv2Title', tokens: isRequired ? withCodex : 0 },
  ]);
  // Scenario rows are not filtered, so [0, 40] still gives the numbers 1 and 2.
  return {
    always,
    total: always.reduce((sum, { tokens }) => sum + tokens, 0),
    sometimes: [
      ...some([
        { label: 'storylines.dmv2Title', mode: functionsMode ?? 'default-off', tokens: isRequired ? 0 : withCodex },
        { label: 'storylineEdit.codexOnDemand', tokens: estimatedCodexOnDemandTokens },
        { label: 'storylineEdit.codexCharacters', tokens: estimatedCodexCharactersTokens },
      ]),
      ...(estimatedFirstMessagesTokens ?? []).map((tokens, i) => ({
        label: 'storylines.scenarioTokens',
        values: { number: i + 1 },
        tokens,
      })),
    ],
  };
}
