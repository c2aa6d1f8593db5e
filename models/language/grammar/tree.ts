/** A noun phrase with everything that belongs to it: "An old lighthouse keeper with a lamp". */
export interface Noun {
  from: number;
  to: number;
  /** Example: "a", "the", "every", "no". */
  article?: string;
  /** Example: "my", "her". */
  possessive?: string;
  /** Example: "The pharaoh's daughter". */
  whose?: Noun;
  count?: number | 'many';
  qualities: readonly string[];
  /** Dictionary forms; the last one is the main noun: "lighthouse", "keeper". */
  words: readonly string[];
  called?: string;
  /** Used instead of a noun: "she", "himself", "each other", "somebody". */
  pronoun?: string;
  isMany: boolean;
  leads: readonly Lead[];
  /** Actions inside the phrase: "A girl holding a lantern", "a man who walks". */
  deeds: readonly Deed[];
  /** A second description of the same person: "Miss Pettigrew, the village librarian". */
  also?: Noun;
  /** Further nouns of a list: "A man, a woman and their dog". */
  and?: Noun;
}

/** A preposition with its noun: "Behind her". */
export interface Lead {
  how: string;
  noun: Noun;
}

export type Form = 'do' | 'does' | 'did' | 'doing' | 'done';

/** A verb with everything that belongs to it. */
export interface Deed {
  from: number;
  to: number;
  verb: string;
  form: Form;
  particle?: string;
  by?: Noun;
  what?: Noun;
  /** The second object: in "Hands him a letter", the letter. */
  second?: Noun;
  /** Adjectives after the verb: "Is afraid", "looks worried". */
  qualities: readonly string[];
  leads: readonly Lead[];
  how: readonly string[];
  says?: string;
  isNot?: boolean;
  /** The verb after this one: "Starts to dance", "is crying", "lets him go". */
  inner?: Deed;
  /** The next verb with the same subject: "And sits down". */
  next?: Deed;
  asides: readonly Aside[];
  /** In a relative clause ("a man who walks"), the part that the noun before it replaces. */
  gap?: 'by' | 'what' | 'where';
  gapLead?: string;
}

/** A subordinate clause or participle: "While she sings", ", holding a lantern". */
export interface Aside {
  link: string;
  deed: Deed;
}
