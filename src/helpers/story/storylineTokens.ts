/*
 * Splits a storyline's token count into named parts and adds them up. The plain plot counts only
 * outside advanced mode, and the advanced texts only inside it, so text left over from the other
 * mode adds nothing. The caller supplies the fallback storyteller prompt and the tokens of the
 * functions.
 */
import { countTokens } from '@/helpers/text/tokens';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';

interface Beside {
  /** The built-in prompt, used if the story has none. */
  storytellerPrompt: string;
  functions: number;
}

const ofMember = ({ name, promptDescription, exampleDialogue }: Character) => ({
  name: name || 'Unknown',
  tokens: countTokens(promptDescription) + countTokens(exampleDialogue),
});

export function countStorylineTokens(storyline: Partial<Storyline>, { storytellerPrompt, functions }: Beside) {
  const { advancedMode: isAdvanced = false, characterSnapshots = [], personaSnapshots = [] } = storyline;
  const inAdvanced = (text: string | undefined) => (isAdvanced ? countTokens(text) : 0);
  const characters = characterSnapshots.map(ofMember);
  const personas = personaSnapshots.map(ofMember);
  const parts = {
    plot: isAdvanced ? 0 : countTokens(storyline.plot),
    promptPlot: inAdvanced(storyline.promptPlot),
    promptGuideline: inAdvanced(storyline.promptGuideline),
    reminder: inAdvanced(storyline.reminder),
    aiOutputReminder: inAdvanced(storyline.aiOutputReminder),
    storyteller: countTokens(storyline.storytellerPrompt || storytellerPrompt),
    cast: characters.reduce((sum, { tokens }) => sum + tokens, 0),
    /** The player chooses one persona, so only the longest counts. */
    persona: Math.max(0, ...personas.map(({ tokens }) => tokens)),
    gameMaster: storyline.dmConfigSnapshot?.estimatedTokens ?? 0,
    functions,
  };
  // Sums every value in `parts`, so each entry there must be a number that belongs in the total.
  // The per-member lists are therefore added only to the returned object.
  const total = Object.values(parts).reduce((sum, part) => sum + part, 0);
  return { ...parts, characters, personas, total };
}
