export interface MessagePart {
  /** In lowercase, without the name of the person addressed. */
  text: string;
  /** The person addressed: "finn", "old man". */
  to?: string;
  /**
   * The address begins a new sentence, so earlier parts were for another listener: "What's her name? Wren stay put".
   */
  isTurn?: true;
  isQuoted: boolean;
  isQuestion: boolean;
  /** Negated: "I don't", "not Odile", "never". */
  isRefused: boolean;
  /** Only imagined: "What if I", "if you". */
  isSupposed: boolean;
  /** The text after it is written, not spoken: "Write back: who are you?" */
  isWording?: true;
  /** Index of the sentence that contains this part of the message. */
  sentence: number;
  isFirst: boolean;
}
