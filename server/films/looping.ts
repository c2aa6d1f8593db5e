import { inEnglish } from './abroad';
import { isStirred } from './cover';

/** "A seamless loop": it ends as it begins. */
export const isLooping = (wish: string) =>
  isStirred(wish) ||
  /\b(?:seamless(?:ly)?|perfect(?:ly)?|endless|infinite) loop\w*|^\s*(?:an? )?(?:\w+ )?loop\b|, (?:an? )?loop(?:ing|ed)?\b/i.test(
    inEnglish(wish),
  );
