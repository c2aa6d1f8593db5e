import type { StoryContent } from '../../world/story';

const known = new WeakMap<StoryContent, Set<string>>();

/**
 * Returns a function that tells whether a word names a thing in this story: one that follows "the" or "a" and ends its
 * phrase.
 */
export function createStoryThingMatcher(storyContent: StoryContent): (word: string) => boolean {
  let words = known.get(storyContent);
  if (!words) {
    const texts = JSON.stringify(storyContent).toLowerCase();
    const found = texts.matchAll(
      /\b(?:the|an?) (?:[a-z]+ )?([a-z]{3,})(?=[,.;:!?”*]| (?:and|is|was|has|in|on|of|with|to)\b)/g,
    );
    words = new Set([...found].map(([, word]) => word!).filter(word => !/(?:[^s]s|ly|ing|ed|est)$/.test(word)));
    known.set(storyContent, words);
  }
  return word => words.has(word);
}
