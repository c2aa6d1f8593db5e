/** What many people do, and songs know more closely than others: how it is said, what answers it, and how it goes on. */
export interface Close {
  said: RegExp;
  /** As in `answersOfThem.ts`. */
  answers: string;
  /** As in `goingOn.ts`. */
  further?: string;
  /** Two lines for the chorus, as in `occasions.ts`. */
  chorus?: string;
  /** Answers where whoever it is about has died. */
  memory?: string;
}
