import type { LyricFact } from './facts';
import type { NarrativeVoice } from './narrativeVoice';
import type { Theme } from './words/theme';

/** The content of a song: its main person, facts and chorus. */
export interface Song extends NarrativeVoice {
  facts: LyricFact[];
  /** Nouns without a statement: "yellow trams", "steep hills". */
  things: string[];
  theme: Theme;
  marks: string;
  hook: string;
  /** Conditions that some lines need, such as the gender or the occasion. */
  truths: ReadonlySet<string>;
  values: Readonly<Record<string, string | undefined>>;
}
