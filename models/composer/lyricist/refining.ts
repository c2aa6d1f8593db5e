/*
 * Rebuilds a lyric sheet as a full song. Parsed and tidied sections supply the verses and the
 * first chorus, while lines written in the detected language fill what is absent and give the
 * bridge. Two verses come out as verse, chorus, verse, chorus, bridge, chorus, joined as labelled
 * blocks with an empty line between them.
 */
import type { DrawingRandom } from '../../../art/lib/random';
import { type LyricSection, parseLyricSections, splitAtSingerPauses } from '../lyricSheet';
import { detectLyricsLanguage } from '../songLanguages';
import { capitalizeLine, removeFinalPunctuation } from './lines';
import { createFactResponseWriter } from './responseLines';
import { planSong } from './song';
import { isForeignLyricsLanguage, writeAdditionalForeignLines } from './tongues';

const NAMES = { verse: 'Verse', chorus: 'Chorus', bridge: 'Bridge', solo: 'Instrumental' };

/**
 * Turns a text by the user into a song: splits long lines, and adds a chorus after each verse and a bridge before the
 * last one. Only an existing bridge is replaced; the rest of the text stays as it is.
 */
export function refineLyrics(lyrics: string, prompt: string, random: DrawingRandom) {
  const sheets = parseLyricSections(lyrics).map(sheet => ({ ...sheet, lines: sheet.lines.flatMap(splitAndTidyLine) }));
  const verses = sheets.filter(({ kind }) => kind === 'verse');
  const own = prompt.trim() || (verses[0]?.lines[0] ?? '');
  const language = detectLyricsLanguage(lyrics);
  const { names, ...more } = isForeignLyricsLanguage(language)
    ? writeAdditionalForeignLines(language, own, random)
    : writeMissingLines(own, random);
  // The last line of the user's last verse becomes the hook; the generated hook is needed only if
  // there is no such line.
  const hook = verses.at(-1)?.lines.at(-1) ?? more.hook;
  // The hook pads a chorus that is missing or too short. Generated lines A and B are sung as hook,
  // A, hook, B.
  const [first = hook, last = hook] = more.chorus ?? [];
  const chorus = sheets.find(({ kind }) => kind === 'chorus') ?? { kind: 'chorus', lines: [hook, first, hook, last] };
  const bridge: LyricSection = { kind: 'bridge', lines: more.bridge ?? [hook] };
  const shown: LyricSection[] = verses.length ? verses : [{ kind: 'verse', lines: more.verse ?? [hook] }];
  const whole = [...shown.flatMap(verse => [verse, chorus]), bridge, chorus];
  return whole.map(({ kind, lines }) => [`[${names[kind]}]`, ...lines].join('\n')).join('\n\n');
}

function writeMissingLines(prompt: string, random: DrawingRandom) {
  const song = planSong(prompt, 'dancing in the rain');
  const pen = createFactResponseWriter(song, random);
  const { choruses, bridges, verses } = song.theme;
  return {
    names: NAMES,
    hook: song.hook,
    chorus: pen.next(choruses),
    bridge: pen.next(bridges),
    verse: pen.next(verses),
  };
}

/**
 * The closing marks go before the split, and the lookbehind lets a run of them match only from its
 * first mark. Each part is then capitalized by itself, because it becomes a line of its own.
 */
const splitAndTidyLine = (line: string) =>
  splitAtSingerPauses(line.replace(/\bi\b/g, 'I').replace(/(?<![.,;:])[.,;:]+$/, '')).map(part =>
    capitalizeLine(removeFinalPunctuation(part)),
  );
