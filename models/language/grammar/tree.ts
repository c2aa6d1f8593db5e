/** A noun phrase with everything that belongs to it: "An old lighthouse keeper with a lamp". */
export interface NounPhrase {
  from: number;
  to: number;
  /** Example: "a", "the", "every", "no". */
  article?: string;
  /** Example: "my", "her". */
  possessive?: string;
  /** Example: "The pharaoh's daughter". */
  whose?: NounPhrase;
  count?: number | 'many';
  qualities: readonly string[];
  /** Dictionary forms; the last one is the main noun: "lighthouse", "keeper". */
  words: readonly string[];
  called?: string;
  /** Used instead of a noun: "she", "himself", "each other", "somebody". */
  pronoun?: string;
  isMany: boolean;
  leads: readonly PrepositionalPhrase[];
  /** Actions inside the phrase: "A girl holding a lantern", "a man who walks". */
  deeds: readonly VerbPhrase[];
  /** A second description of the same person: "Miss Pettigrew, the village librarian". */
  also?: NounPhrase;
  /** Further nouns of a list: "A man, a woman and their dog". */
  and?: NounPhrase;
}

/** A preposition with its noun: "Behind her". */
export interface PrepositionalPhrase {
  how: string;
  noun: NounPhrase;
}

export type VerbForm = 'do' | 'does' | 'did' | 'doing' | 'done';

/** A verb with everything that belongs to it. */
export interface VerbPhrase {
  from: number;
  to: number;
  verb: string;
  form: VerbForm;
  particle?: string;
  by?: NounPhrase;
  what?: NounPhrase;
  /** The second object: in "Hands him a letter", the letter. */
  second?: NounPhrase;
  /** Adjectives after the verb: "Is afraid", "looks worried". */
  qualities: readonly string[];
  leads: readonly PrepositionalPhrase[];
  how: readonly string[];
  says?: string;
  isNot?: boolean;
  /** The verb after this one: "Starts to dance", "is crying", "lets him go". */
  inner?: VerbPhrase;
  /** The next verb with the same subject: "And sits down". */
  next?: VerbPhrase;
  asides: readonly SubordinateClause[];
  /** In a relative clause ("a man who walks"), the part that the noun before it replaces. */
  gap?: 'by' | 'what' | 'where';
  gapLead?: string;
}

/** A subordinate clause or participle: "While she sings", ", holding a lantern". */
export interface SubordinateClause {
  link: string;
  deed: VerbPhrase;
}
