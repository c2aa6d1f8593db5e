export interface SongTheme {
  name: string;
  /** Words in the prompt that select this kind of song. */
  words: RegExp;
  isOccasion?: boolean;
  /** The song addresses the person whom it is about. */
  isSungTo?: boolean;
  /** The song tells a story about a stranger. */
  isTale?: boolean;
  /** Phrase that the chorus repeats, if it isn't the topic of the song. */
  hook?: string;
  /** Marks for the moods that fit this kind of song, such as "-" for sad, the most important first. */
  mood: string;
  /** Pairs of rhyming lines for the chorus. Text after "|" is the condition under which a pair is used. */
  choruses: string;
  verses: string;
  bridges: string;
}
