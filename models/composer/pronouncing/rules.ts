/** Some letters, where they stand in a word, and the sounds that they are said with. */
export type Rule = readonly [letters: RegExp, sounds: string];

/** How a language is said, as it is written down. */
export interface Spelling {
  /** "letters sounds", a line each, the letters as a pattern without spaces. The first one that fits counts. */
  rules: string;
  /** Words that are said as no rule would have it: "word=sounds", with "_" between the sounds. */
  known: string;
  /** What is heard at the end of a word only before a vowel: "les enfants". */
  links?: Readonly<Record<string, string>>;
}
