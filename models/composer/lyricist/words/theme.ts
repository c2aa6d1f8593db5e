/** A kind of song, such as a birthday song, with its lines. */
export interface SongTheme {
  name: string;
  /**
   * Words in the prompt that select this kind of song. The pattern matches nothing if only the person can select it.
   */
  words: RegExp;
  isOccasion?: boolean;
  /** The song addresses the person whom it is about. */
  isSungTo?: boolean;
  /** The song tells a story about a stranger. */
  isTale?: boolean;
  /** Phrase that the chorus repeats, if it isn't the topic of the song. */
  hook?: string;
  /** Mood marks of lines that fit this kind of song, the most important first. */
  mood: string;
  /** Pairs of rhyming lines for the chorus. A pair with text after "|" is used only if this condition is true. */
  choruses: string;
  verses: string;
  bridges: string;
}
