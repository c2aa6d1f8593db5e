import type { CommonActionKind } from '../../../../world/story';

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
  /** The first pattern that matches counts. */
  deeds: readonly (readonly [CommonActionKind, RegExp])[];
  /** Narrates the action: "Du nimmst ihre Lupe." Undefined if that can't be done reliably. */
  narrate(clause: string, findNameSpelling: (word: string) => string | undefined): string | undefined;
}
