/** What there is to say in any song of a kind, and how its chorus goes. */
export interface Theme {
  name: string;
  /** How people ask for it: by nothing, where it goes by whom it is about. */
  words: RegExp;
  isOccasion?: boolean;
  /** Whoever it is about is sung to. */
  isSungTo?: boolean;
  /** It is told of somebody who isn't there. */
  isTale?: boolean;
  /** What the chorus calls, where it isn't what the song is about. */
  hook?: string;
  /** The marks of the lines that go with it, the most telling first. */
  mood: string;
  /** Pairs of lines that rhyme, and stand between the calls. What follows "|" has to be true of the song. */
  choruses: string;
  verses: string;
  bridges: string;
}
