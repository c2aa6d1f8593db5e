/** How one sentence is built, before it is known who is who. */

/** "An old lighthouse keeper with a lamp": somebody or something that is named, with all that belongs to that. */
export interface Noun {
  from: number;
  to: number;
  /** "a", "the", "every", "no". */
  article?: string;
  /** "my", "her". */
  possessive?: string;
  /** "The pharaoh's daughter" */
  whose?: Noun;
  count?: number | 'many';
  qualities: readonly string[];
  /** As dictionaries have them, the last names it: "lighthouse", "keeper". */
  words: readonly string[];
  called?: string;
  /** "she", "himself", "each other", "somebody": nothing else names it then. */
  pronoun?: string;
  isMany: boolean;
  leads: readonly Lead[];
  /** "A girl holding a lantern", "a man who walks". */
  deeds: readonly Deed[];
  /** "Miss Pettigrew, the village librarian" */
  also?: Noun;
  /** "A man, a woman and their dog": the others. */
  and?: Noun;
}

/** "Behind her" */
export interface Lead {
  how: string;
  noun: Noun;
}

export type Form = 'do' | 'does' | 'did' | 'doing' | 'done';

/** What is done or happens: a verb with all that belongs to it. */
export interface Deed {
  from: number;
  to: number;
  verb: string;
  form: Form;
  particle?: string;
  by?: Noun;
  what?: Noun;
  /** "Hands him a letter": the letter is what is handed. */
  second?: Noun;
  /** "Is afraid", "looks worried". */
  qualities: readonly string[];
  leads: readonly Lead[];
  how: readonly string[];
  says?: string;
  isNot?: boolean;
  /** "Starts to dance", "is crying", "lets him go". */
  inner?: Deed;
  /** "And sits down" */
  next?: Deed;
  asides: readonly Aside[];
  /** What is told of somebody in "a man who walks", and where its own noun would stand. */
  gap?: 'by' | 'what' | 'where';
  gapLead?: string;
}

/** "While she sings", ", holding a lantern": what else is told of what happens. */
export interface Aside {
  link: string;
  deed: Deed;
}
