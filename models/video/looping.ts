import { inEnglish } from '../artist/abroad';

/** "A seamless loop": it ends as it begins. */
export const isLooping = (prompt: string) =>
  /\b(?:seamless(?:ly)?|perfect(?:ly)?|endless|infinite) loop\w*|^\s*(?:an? )?(?:\w+ )?loop\b|, (?:an? )?loop(?:ing|ed)?\b/i.test(
    inEnglish(prompt),
  );
