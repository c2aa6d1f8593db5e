/** One thing that a message does, says or asks: a message has as many as its writer put there. */
export interface Part {
  /** In small letters, without the name of whoever it is said to. */
  text: string;
  /** Whoever is called: "finn", "old man". */
  to?: string;
  /** "What's her name? Wren stay put": whoever is called first in a later sentence wasn't spoken to before. */
  isTurn?: true;
  /** Whether it stood in quotes, and is surely said. */
  isQuoted: boolean;
  isQuestion: boolean;
  /** "I don't", "not Odile", "never": what isn't to happen. */
  isRefused: boolean;
  /** "What if I", "if you": only thought of. */
  isSupposed: boolean;
  /** "Write back: who are you?": what follows is what is written. */
  isWording?: true;
  /** Which sentence it stood in, and whether it began it. */
  sentence: number;
  isFirst: boolean;
}
