import type { SongTheme } from '../words/theme';
import type { FactResponse } from './answers';
import { parseFrenchPrompt } from './french';
import { parseGermanPrompt } from './german';
import type { ForeignPromptFacts, ForeignSongSubject } from './promptFacts';
import { parseSpanishPrompt } from './spanish';
import { FRENCH_FACT_RESPONSES } from './words/frenchAnswers';
import { FRENCH_SONG_THEMES } from './words/frenchSongs';
import { GERMAN_FACT_RESPONSES } from './words/germanAnswers';
import { GERMAN_SONG_THEMES } from './words/germanSongs';
import { SPANISH_FACT_RESPONSES } from './words/spanishAnswers';
import { SPANISH_SONG_THEMES } from './words/spanishSongs';

export interface LyricsLanguage {
  /** Form of address for a person whose name is unknown. */
  dear: string;
  /** Phrase that the chorus repeats if the song has no topic. */
  again: string;
  and: string;
  always: string;
  read: (prompt: string) => ForeignPromptFacts;
  songs: readonly SongTheme[];
  answers: readonly FactResponse[];
  /** Writes a sentence with the new age, for birthdays: in the third person (`of`) and in the second (`to`). */
  turns: (age: number, he: ForeignSongSubject['he']) => { of: string; to: string };
  /** Names for verse, chorus and bridge. */
  parts: readonly [string, string, string];
  /** Words before which a line can be broken. */
  joints: RegExp;
  /** Object pronouns, for people whose name is unknown. */
  him: Record<ForeignSongSubject['he'], string>;
  pronoun: RegExp;
}

/** Word boundary for accented letters: "\\b" supports only ASCII, so it would miss the end of "murió". */
const EDGE = '(?:(?<![\\p{L}\\d])(?=[\\p{L}\\d])|(?<=[\\p{L}\\d])(?![\\p{L}\\d]))';
const withEdges = <Row extends { words: RegExp }>(rows: readonly Row[]): Row[] =>
  rows.map(row => ({ ...row, words: new RegExp(row.words.source.replaceAll('\\b', EDGE), 'iu') }));

export const LYRICS_LANGUAGES = new Map<string, LyricsLanguage>(
  Object.entries({
    de: {
      read: parseGermanPrompt,
      dear: 'mein Schatz',
      again: 'Noch einmal',
      and: 'und',
      always: 'immer wieder',
      songs: withEdges(GERMAN_SONG_THEMES),
      answers: withEdges(GERMAN_FACT_RESPONSES),
      turns: (age, he) => ({
        of: `${{ he: 'Er', she: 'Sie', it: 'Es', they: 'Sie' }[he]} ${he === 'they' ? 'werden' : 'wird'} heute ${age}`,
        to: `Du wirst heute ${age}`,
      }),
      parts: ['Strophe', 'Refrain', 'Bridge'],
      joints:
        /^(?:und|aber|in|im|am|auf|an|bei|beim|mit|von|vor|für|nach|zu|zum|durch|ohne|den|die|das|einen|seit|um|aus|als|wie)$/,
      him: { he: 'ihn', she: 'sie', it: 'es', they: 'sie' },
      pronoun: /^(?:Er|Sie|Es) /,
    },
    es: {
      read: parseSpanishPrompt,
      dear: 'mi amor',
      again: 'Otra vez',
      and: 'y',
      always: 'siempre',
      songs: withEdges(SPANISH_SONG_THEMES),
      answers: withEdges(SPANISH_FACT_RESPONSES),
      turns: (age, he) => ({
        of: `Hoy ${he === 'they' ? 'cumplen' : 'cumple'} ${age} años`,
        to: `Hoy cumples ${age} años`,
      }),
      parts: ['Estrofa', 'Estribillo', 'Puente'],
      joints: /^(?:y|pero|en|con|de|del|por|para|a|al|que|cuando|como|desde|hasta|sin|bajo|sobre)$/,
      him: { he: 'lo', she: 'la', it: 'lo', they: 'los' },
      pronoun: /^(?:Él|Ella) /,
    },
    fr: {
      read: parseFrenchPrompt,
      dear: 'mon amour',
      again: 'Encore une fois',
      and: 'et',
      always: 'toujours',
      songs: withEdges(FRENCH_SONG_THEMES),
      answers: withEdges(FRENCH_FACT_RESPONSES),
      turns: (age, he) => ({
        of: `${{ he: 'Il a', she: 'Elle a', it: 'Il a', they: 'Ils ont' }[he]} ${age} ans aujourd'hui`,
        to: `Tu as ${age} ans aujourd'hui`,
      }),
      parts: ['Couplet', 'Refrain', 'Pont'],
      joints:
        /^(?:et|mais|dans|sur|sous|avec|de|du|des|par|pour|à|au|aux|qui|que|quand|comme|depuis|sans|chez|jusqu'\S*)$/,
      him: { he: 'lui', she: 'elle', it: 'lui', they: 'eux' },
      pronoun: /^(?:Ils?|Elles?) /,
    },
  }),
);
