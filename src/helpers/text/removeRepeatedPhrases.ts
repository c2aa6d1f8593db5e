/** Of "a cat" and "a cat sneezes", only the longer phrase stays. */
export const removeRepeatedPhrases = (phrases: readonly string[]): string[] =>
  [...new Set(phrases)].filter((one, _, all) => !all.some(other => other !== one && other.includes(one)));
