/** Some letters, where they stand in a word, and the sounds that they are said with. */
export type Rule = readonly [letters: RegExp, sounds: string];

export interface Pronouncing {
  /** The first one that fits counts. */
  rules: readonly Rule[];
  /** Words that are said as no rule would have it. */
  known: Readonly<Record<string, string>>;
  /** What is heard at the end of a word only before a vowel: "les enfants". */
  links?: Readonly<Record<string, string>>;
}

/** Rules as they are written down: "letters sounds", a line each, the letters as a pattern without spaces. */
export const rulesOf = (rows: string): Rule[] =>
  rows
    .trim()
    .split('\n')
    .map((row): Rule => {
      const [letters = '', ...sounds] = row.trim().split(/\s+/);
      return [new RegExp(letters, 'uy'), sounds.join(' ')];
    });

/** "word=sounds", with "_" between the sounds. */
export const knownOf = (rows: string): Record<string, string> =>
  Object.fromEntries(
    rows
      .trim()
      .split(/\s+/)
      .map(row => {
        const [word = '', sounds = ''] = row.split('=');
        return [word, sounds.replaceAll('_', ' ')];
      }),
  );
