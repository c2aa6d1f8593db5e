/** Words that an answer may take up, where they were surely understood. */
export interface Slots {
  /** What was handled: "the lamp", "your hands". */
  thing?: string;
  /** The player's name, what they called a thing, or what a sum comes to. */
  said?: string;
  /** What a listener says back: "are you" to "I’m lost". */
  echo?: string;
}
