import type { Common } from '../../../../world/story';

/** How a message in a language is taken apart, where the order of its words isn't. */
export interface Tongue {
  /** Where one thing that is said or done ends and another begins. */
  clauses: RegExp;
  /** "And", where the same person may go on doing. */
  joined: RegExp;
  /** What the player does themselves. */
  own: RegExp;
  asks: RegExp;
  /** Questions that want more than a yes or a no. */
  wonders: RegExp;
  /** "Shall we", "may I": as good as done. */
  proposes: RegExp;
  /** What somebody else is asked to do. */
  bids: RegExp;
  refuses: RegExp;
  /** What a deed is, by its verb; the first that fits counts. */
  deeds: readonly (readonly [Common, RegExp])[];
  /** The deed as the story tells it: "Du nimmst ihre Lupe." Undefined where that can't be said for certain. */
  told(clause: string, spelled: (word: string) => string | undefined): string | undefined;
}
