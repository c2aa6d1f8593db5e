import type { LyricFact } from './facts';
import type { NarrativeVoice } from './narrativeVoice';
import type { SongTheme } from './words/theme';

export interface SongContents extends NarrativeVoice {
  facts: LyricFact[];
  /** Nouns that the prompt mentions without a verb, such as "yellow trams" or "steep hills". */
  things: string[];
  theme: SongTheme;
  marks: string;
  hook: string;
  /** Conditions that are true for this song, such as its occasion; some lines need one of them. */
  truths: ReadonlySet<string>;
  values: Readonly<Record<string, string | undefined>>;
}
