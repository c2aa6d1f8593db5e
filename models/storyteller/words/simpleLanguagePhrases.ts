/*
 * Expands the reduced phrase set of a language into the full StorytellerPhrases shape, by using
 * one flat list of thoughts wherever the full shape wants separate ones. The other phrases pass
 * through unchanged.
 */
import type { StorytellerPhrases } from './storytellerPhrases';

/**
 * Leaves out the top-level gone and away, which are optional in the full type, so callers have to
 * manage without them for these languages.
 */
interface PlainWords
  extends Pick<
    StorytellerPhrases,
    'plain' | 'changed' | 'moves' | 'talked' | 'decided' | 'ended' | 'skip' | 'cut' | 'improvise' | 'outside'
  > {
  thinks: string[];
}

export function createSimpleLanguagePhrases({ thinks, ...rest }: PlainWords): StorytellerPhrases {
  // The keys all refer to the same array, not to copies. Changing one list in place would change
  // the thoughts for each stance and stage.
  const aboutMessage = {
    question: thinks,
    agree: thinks,
    refuse: thinks,
    kind: thinks,
    threat: thinks,
    odd: thinks,
    wait: thinks,
    speech: thinks,
    act: thinks,
  };
  return {
    ...rest,
    thinks: { aboutMessage, next: thinks, choice: thinks, dice: thinks, end: thinks },
  };
}
