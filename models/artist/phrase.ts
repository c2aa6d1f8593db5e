export interface PromptPhrase {
  tokens: string[];
  /** Prepositions, articles and similar words before the phrase, such as "in" or "with". */
  opens: string[];
  isLess: boolean;
  /** Punctuation before the phrase: none, a comma or the end of a sentence. */
  after: '' | ',' | '.';
}
