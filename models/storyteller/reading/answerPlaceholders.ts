export interface AnswerPlaceholders {
  /** The thing that was used: "the lamp", "your hands". */
  thing?: string;
  /** The player's name, a name given to a thing, or the result of a calculation. */
  said?: string;
}
