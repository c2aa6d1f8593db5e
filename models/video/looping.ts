/*
 * Recognises prompts that ask for a looping video; the patterns expect English words.
 */
import { translateToEnglish } from '../artist/translateToEnglish';

export const isLoopRequested = (prompt: string) =>
  /\b(?:seamless(?:ly)?|perfect(?:ly)?|endless|infinite) loop\w*|^\s*(?:an? )?(?:\w+ )?loop\b|, (?:an? )?loop(?:ing|ed)?\b/i.test(
    translateToEnglish(prompt),
  );
