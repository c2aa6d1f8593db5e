import type { Chance } from '../../../assets/src/lib/random';
import { breaths, readSheet, type Sheet } from '../composer/lyricSheet';
import { penFor } from './answering';
import { capital, withoutEnd } from './lines';
import { songOf } from './song';

const NAMES = { verse: 'Verse', chorus: 'Chorus', bridge: 'Bridge', solo: 'Instrumental' };

/**
 * Makes a song of words: their lines are cut to what can be sung, a chorus comes after each verse, and before the last
 * one stands a bridge. What somebody has written stays theirs; only a bridge that stands there already is written anew.
 */
export function refineLyrics(lyrics: string, prompt: string, random: Chance) {
  const sheets = readSheet(lyrics).map(sheet => ({ ...sheet, lines: sheet.lines.flatMap(sung) }));
  const verses = sheets.filter(({ kind }) => kind === 'verse');
  const song = songOf(prompt.trim() || (verses[0]?.lines[0] ?? ''), 'dancing in the rain');
  const pen = penFor(song, random);
  const { theme } = song;
  const hook = verses.at(-1)?.lines.at(-1) ?? song.hook;
  const [first = hook, last = hook] = pen.next(theme.choruses) ?? [];
  const chorus = sheets.find(({ kind }) => kind === 'chorus') ?? { kind: 'chorus', lines: [hook, first, hook, last] };
  const bridge: Sheet = { kind: 'bridge', lines: pen.next(theme.bridges) ?? [hook] };
  const shown: Sheet[] = verses.length ? verses : [{ kind: 'verse', lines: pen.next(theme.verses) ?? [hook] }];
  const whole = [...shown.flatMap(verse => [verse, chorus]), bridge, chorus];
  return whole.map(({ kind, lines }) => [`[${NAMES[kind]}]`, ...lines].join('\n')).join('\n\n');
}

/** A line as it is written: with a capital, and no full stop. */
const sung = (line: string) =>
  breaths(line.replace(/\bi\b/g, 'I').replace(/(?<![.,;:])[.,;:]+$/, '')).map(part => capital(withoutEnd(part)));
