import type { CommonActionKind } from '../../../../world/story';

/** Patterns for a language whose sentences are not fully parsed. */
export interface SentencePatterns {
  /** Separates the parts of a message. */
  clauses: RegExp;
  /** Words for "and" that may continue with the same subject. */
  joined: RegExp;
  /** Marks actions of the player. */
  own: RegExp;
  asks: RegExp;
  /** "Shall we" and "may I" count as actions. */
  proposes: RegExp;
  /** Requests to a character. */
  bids: RegExp;
  refuses: RegExp;
  /** Kinds of actions by verb; the first match counts. */
  deeds: readonly (readonly [CommonActionKind, RegExp])[];
  /** Narrates the action: "Du nimmst ihre Lupe." Undefined if that can't be done reliably. */
  told(clause: string, spelled: (word: string) => string | undefined): string | undefined;
}
