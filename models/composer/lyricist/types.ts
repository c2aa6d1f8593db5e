import type { Fact } from './facts';
import type { Voice } from './voice';
import type { Theme } from './words/theme';

/** What a song is to be: whom it is about, what is told of them, and what its chorus calls. */
export interface Song extends Voice {
  facts: Fact[];
  /** What is only named: "yellow trams", "steep hills". */
  things: string[];
  theme: Theme;
  marks: string;
  hook: string;
  /** What can be said of this song, for lines that need it. */
  truths: ReadonlySet<string>;
  values: Readonly<Record<string, string | undefined>>;
}
