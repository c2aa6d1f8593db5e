import type { Chance } from '../../../assets/src/lib/random';
import { breaths, readSheet, type Sheet } from '../composer/lyricSheet';
import { BRIDGES } from './couplets';
import { capital, pen } from './lyricist';
import { subjectOf } from './subject';

const NAMES = { verse: 'Verse', chorus: 'Chorus', bridge: 'Bridge', solo: 'Instrumental' };

/**
 * Makes a song of words: their lines are cut to what can be sung, a chorus comes after each verse, and before the last
 * one stands a bridge. What somebody has written stays theirs; only a bridge that stands there already is written anew.
 */
export function refineLyrics(lyrics: string, prompt: string, random: Chance) {
  const sheets = readSheet(lyrics).map(sheet => ({ ...sheet, lines: sheet.lines.flatMap(sung) }));
  const words = sheets.flatMap(({ lines }) => lines).join('\n');
  const subject = subjectOf(prompt);
  const about = `${subject.about} ${words}`;
  const { next, nextOf } = pen(`${prompt} ${words}`, { ...subject, about }, random);
  const verses = sheets.filter(({ kind }) => kind === 'verse');
  const chorus = sheets.find(({ kind }) => kind === 'chorus') ?? hookOf(verses, next);
  const hadBridge = sheets.some(({ kind }) => kind === 'bridge');
  const bridge: Sheet = { kind: 'bridge', lines: hadBridge ? [...nextOf(BRIDGES), ...next()] : nextOf(BRIDGES) };
  const shown = verses.length ? verses : [{ kind: 'verse' as const, lines: [...next(), ...next()] }];
  const song = [...shown.flatMap(verse => [verse, chorus]), bridge, chorus];
  return song.map(({ kind, lines }) => [`[${NAMES[kind]}]`, ...lines].join('\n')).join('\n\n');
}

/** The line that says most, sung again and again. */
function hookOf(verses: readonly Sheet[], next: () => string[]): Sheet {
  const lines = verses.flatMap(verse => verse.lines);
  const hook = lines.at(-1) ?? next()[0]!;
  const [first, second] = next() as [string, string];
  return { kind: 'chorus', lines: [hook, first, hook, second] };
}

/** A line as it is written: with a capital, and no full stop. */
const sung = (line: string) =>
  breaths(line.replace(/\bi\b/g, 'I').replace(/(?<![.,;:])[.,;:]+$/, '')).map(part =>
    capital(part.replace(/(?<![.,;:])[.,;:]+$/, '')),
  );
