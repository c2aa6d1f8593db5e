/** A letter pattern and its phonemes. */
export type Rule = readonly [letters: RegExp, sounds: string];

/** Pronunciation rules of a language. */
export interface PronunciationRules {
  /** One rule per line: a letter pattern without spaces, then its phonemes. The first match counts. */
  rules: string;
  /** Exceptions as "word=phonemes", with "_" between the phonemes. */
  known: string;
  /** Final consonants that are pronounced only before a vowel: "les enfants". */
  links?: Readonly<Record<string, string>>;
}
