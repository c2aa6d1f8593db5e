export type PronunciationRule = readonly [letters: RegExp, sounds: string];

export interface PronunciationRules {
  /** One rule per line: a pattern for letters, a space, then the phonemes. The first matching rule is used. */
  rules: string;
  /** Exceptions as "word=phonemes", with "_" between the phonemes. */
  known: string;
  /** Letters at the end of a word that are pronounced only before a vowel, as in "les enfants". */
  links?: Readonly<Record<string, string>>;
}
