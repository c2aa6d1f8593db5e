export interface NounPhrase {
  from: number;
  to: number;
  /** Article or a similar word, such as "a", "the", "every" or "no". */
  article?: string;
  possessive?: string;
  whose?: NounPhrase;
  count?: number | 'many';
  qualities: readonly string[];
  /** Nouns in their dictionary form, such as "lighthouse" and "keeper"; the last one is the main noun. */
  words: readonly string[];
  called?: string;
  pronoun?: string;
  isMany: boolean;
  leads: readonly PrepositionalPhrase[];
  /** Actions within the phrase, as in "a girl holding a lantern" or "a man who walks". */
  deeds: readonly VerbPhrase[];
  /** Second description of the same person, as in "Miss Pettigrew, the village librarian". */
  also?: NounPhrase;
  /** Next noun of a list, as in "a man, a woman and their dog". */
  and?: NounPhrase;
}

export interface PrepositionalPhrase {
  how: string;
  noun: NounPhrase;
}

export type VerbForm = 'do' | 'does' | 'did' | 'doing' | 'done';

export interface VerbPhrase {
  from: number;
  to: number;
  verb: string;
  form: VerbForm;
  particle?: string;
  by?: NounPhrase;
  what?: NounPhrase;
  /** Second object, such as the letter in "hands him a letter". */
  second?: NounPhrase;
  /** Adjectives after the verb, as in "is afraid" or "looks worried". */
  qualities: readonly string[];
  leads: readonly PrepositionalPhrase[];
  how: readonly string[];
  says?: string;
  isNot?: boolean;
  /** Verb that depends on this one, as in "starts to dance", "is crying" or "lets him go". */
  inner?: VerbPhrase;
  /** Next verb with the same subject, as in "stands up and sits down". */
  next?: VerbPhrase;
  asides: readonly SubordinateClause[];
  /**
   * Part that is missing in a relative clause, because the noun before the clause replaces it. In "a man who walks", it
   * is the subject (`by`).
   */
  gap?: 'by' | 'what' | 'where';
  gapLead?: string;
}

export interface SubordinateClause {
  link: string;
  deed: VerbPhrase;
}
