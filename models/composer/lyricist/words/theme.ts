/** Lines for one kind of song. */
export interface Theme {
  name: string;
  /** Words that select this kind; a pattern without matches when the person decides. */
  words: RegExp;
  isOccasion?: boolean;
  /** The song addresses the person. */
  isSungTo?: boolean;
  /** The song tells a story about a stranger. */
  isTale?: boolean;
  /** The phrase for the chorus, if it isn't the topic. */
  hook?: string;
  /** Marks of fitting lines, the most important first. */
  mood: string;
  /** Rhyming pairs for the chorus. The text after "|" is a condition for using the pair. */
  choruses: string;
  verses: string;
  bridges: string;
}
