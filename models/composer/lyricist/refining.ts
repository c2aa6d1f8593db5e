import type { Chance } from '../../../art/lib/random';
import { breaths, readSheet, type Sheet } from '../lyricSheet';
import { sungIn } from '../tongues';
import { penFor } from './answering';
import { capital, withoutEnd } from './lines';
import { songOf } from './song';
import { isTongue, spareIn } from './tongues';

const NAMES = { verse: 'Verse', chorus: 'Chorus', bridge: 'Bridge', solo: 'Instrumental' };

/**
 * Turns text into a song: cuts long lines, and adds a chorus after each verse and a bridge before the last. The user's
 * text is kept; only an existing bridge is replaced.
 */
export function refineLyrics(lyrics: string, prompt: string, random: Chance) {
  const sheets = readSheet(lyrics).map(sheet => ({ ...sheet, lines: sheet.lines.flatMap(sung) }));
  const verses = sheets.filter(({ kind }) => kind === 'verse');
  const own = prompt.trim() || (verses[0]?.lines[0] ?? '');
  const language = sungIn(lyrics);
  const { names, ...more } = isTongue(language) ? spareIn(language, own, random) : spare(own, random);
  const hook = verses.at(-1)?.lines.at(-1) ?? more.hook;
  const [first = hook, last = hook] = more.chorus ?? [];
  const chorus = sheets.find(({ kind }) => kind === 'chorus') ?? { kind: 'chorus', lines: [hook, first, hook, last] };
  const bridge: Sheet = { kind: 'bridge', lines: more.bridge ?? [hook] };
  const shown: Sheet[] = verses.length ? verses : [{ kind: 'verse', lines: more.verse ?? [hook] }];
  const whole = [...shown.flatMap(verse => [verse, chorus]), bridge, chorus];
  return whole.map(({ kind, lines }) => [`[${names[kind]}]`, ...lines].join('\n')).join('\n\n');
}

/** Lines for missing parts of the song. */
function spare(prompt: string, random: Chance) {
  const song = songOf(prompt, 'dancing in the rain');
  const pen = penFor(song, random);
  const { choruses, bridges, verses } = song.theme;
  return {
    names: NAMES,
    hook: song.hook,
    chorus: pen.next(choruses),
    bridge: pen.next(bridges),
    verse: pen.next(verses),
  };
}

/** Adds the capital letter and removes the full stop. */
const sung = (line: string) =>
  breaths(line.replace(/\bi\b/g, 'I').replace(/(?<![.,;:])[.,;:]+$/, '')).map(part => capital(withoutEnd(part)));
