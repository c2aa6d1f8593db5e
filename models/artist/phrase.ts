/** Words that belong together: "an old library", "with long red hair". */
export interface Phrase {
  tokens: string[];
  /** The words that lead to it: "in", "a", "with". */
  opens: string[];
  isLess: boolean;
  /** What stood before: nothing, a comma or the end of a sentence. */
  after: '' | ',' | '.';
}
