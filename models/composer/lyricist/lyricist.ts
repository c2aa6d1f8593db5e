/*
 * Turns a prompt and an optional title into tagged lyrics and a song title. Lines that the prompt
 * dictates as the whole song, and languages with a writer of their own, leave writeLyrics early.
 * Otherwise it separates the requested structure from the topic, plans a song and has one pen
 * write the chorus, the verses and then the bridge. The facts still to be continued are in a queue
 * that distributeOverVerses and inOrder both empty through `more`, so the order of these calls
 * decides where a line ends up. inOrder finally arranges the parts, which are then tagged and
 * joined.
 */
import type { DrawingRandom } from '../../../art/lib/random';
import { translateOnlyReliableWords } from '../abroad';
import { parseRequestedSeconds } from '../musicPrompt';
import { lyricsLanguageForPrompt } from '../songLanguages';
import { removeNonSingerClauses, writeDuetVerses } from './duet';
import { findRequestedLesson } from './educationalSongs';
import { buildSongFromLines, extractGivenLyrics } from './givenLyrics';
import { shortenForChorus, withDefiniteArticles } from './hooks';
import { capitalizeLine, countSyllables, removeBreakMarks, removeFinalPunctuation, writeNumbersInWords } from './lines';
import type { Lyrics, LyricsRequest } from './lyrics';
import { createFactResponseWriter, type FactResponseWriter } from './responseLines';
import { planSong } from './song';
import { parseSongStructure, type SongPart, type SongPartKind } from './songStructure';
import { writeStanzasAboutTopic, writeStanzasForFacts } from './stanzas';
import { toTitleCase } from './titles';
import { getSongPartNames, isForeignLyricsLanguage, writeForeignLyrics } from './tongues';
import { findLyricsTopics } from './topics';
import type { SongContents } from './types';

/** `heard` contains lines of earlier songs, which are repeated only if there are no others. */
export function writeLyrics(
  { prompt: all = '', title = '' }: LyricsRequest,
  random: DrawingRandom,
  heard?: Set<string>,
): Lyrics {
  // Shortens extremely long words, which would make the regular expressions slow.
  const legible = all.replace(/\S{60,}/g, word => word.slice(0, 60));
  const language = lyricsLanguageForPrompt(legible || title);
  const { prompt: asIs, chorus: given, isOnly } = extractGivenLyrics(legible);
  // The prompt asks for these words and nothing else, so no line is written for the song.
  if (given && isOnly)
    return {
      lyrics: buildSongFromLines(given, getSongPartNames(language)),
      songTitle: title.trim() || toTitleCase(removeFinalPunctuation(given[0]!)),
    };
  if (isForeignLyricsLanguage(language))
    return writeForeignLyrics(language, { prompt: asIs, title, chorus: given }, random, heard);
  // Comes after the branch for foreign lyrics, which needs the prompt in its own words.
  const wish = translateOnlyReliableWords(asIs);
  const { rest: prompt, order, sections } = parseSongStructure(wish);
  const asked = sections.find(({ kind, about }) => kind === 'chorus' && about)?.about;
  const taught = findRequestedLesson(prompt);
  // The first name that isn't empty wins: the user's title, then that of a lesson, then the
  // subject requested for the chorus.
  const called =
    removeFinalPunctuation(title.trim()) || taught?.called || (asked && shortenForChorus(withDefiniteArticles(asked)));
  const text = sections.find(({ about }) => about)?.about;
  const song = planSong(prompt.trim() || title, text ?? elsewhere(prompt, random), called);
  // Numbers are written out before the first letter is capitalized, so that "2 hearts" becomes
  // "Two hearts". The title is made from `song.hook` instead and keeps its digits, as in "The
  // River Flood of 1998".
  const hook = removeBreakMarks(capitalizeLine(writeNumbersInWords(song.hook)));
  const pen = createFactResponseWriter(song, random, heard);
  // A song about a person doesn't become a lesson unless the lesson brings its own title.
  const lesson = song.hero?.isSomebody && !taught?.called ? undefined : taught;
  // The chorus is written before any verse, so it has the first choice of the pen's lines.
  const chorus = given ? repeatShortChorus(given) : writeChorus(song, pen, hook, prompt, lesson?.chorus);

  const topics = topicsFor(song, prompt);
  const [place] = song.hero?.isSomebody ? [] : song.things;
  // If the song isn't about a person, its first thing is queued as an extra fact, so that the pen
  // can continue that as well.
  const unfinished = [
    ...song.facts,
    ...(place ? [{ clause: { who: 'it', does: '' }, kinds: ['named'], x: place }] : []),
  ];
  // Supplies further lines for a verse that is too short, from the most specific source to the
  // most general: facts, topics, then the theme. Each fact leaves the queue even if the pen has no
  // lines for it, so it is tried only once. The result is undefined when nothing is left.
  const more = () => {
    while (unfinished.length) {
      const lines = pen.goOn(unfinished.shift()!);
      if (lines) return lines;
    }
    let known: string[] | undefined;
    for (const { lines } of topics) {
      const [first, second] = [pen.next(lines, true), pen.next(lines, true)];
      if (first && second) return [...first, ...second];
      known ??= first;
    }
    // If there are only two lines about the topic, two general lines for this kind of song follow.
    const rhyme = known && pen.next(song.theme.choruses);
    if (known && rhyme) return [...known, ...rhyme];
    return pen.next(song.theme.verses);
  };
  const turns = writeDuetVerses(song, prompt, pen);
  // Duet turns come first because later searches take the first match, so they win over a section
  // of the same kind and number.
  const own = [
    ...turns,
    ...sections.map(section => ({ ...section, lines: writeStanzasAboutTopic(section.about, song, pen).flat() })),
  ];
  const isLong = /\brap(?:s|ping|per)?\b|\bhip ?hop\b/i.test(prompt);
  const verses =
    lesson?.verses ??
    distributeOverVerses(writeStanzasForFacts(turns.length ? removeNonSingerClauses(song) : song, pen), more, {
      isLong,
      own,
    });
  const partOf = (kind: SongPartKind) => own.find(one => one.kind === kind);
  // The sources are tried from the most to the least specific. The topics are the exception to
  // stopping early: `map` asks the pen about each of them before `find` takes the first result.
  const bridge =
    partOf('bridge')?.lines ??
    lesson?.bridge ??
    topics.map(({ lines }) => pen.next(lines, true)).find(Boolean) ??
    pen.next(song.theme.bridges);
  const parts = inOrder(order ?? buildDefaultStructure(verses.length), {
    verses,
    chorus,
    bridge: bridge ?? [],
    hook,
    more,
  }).map(({ kind, which, lines }) => {
    // Verses are matched by number, so that "[Verse: He]" and "[Verse: She]" can differ. For other
    // kinds the first match gives the singer of each repetition.
    const by = own.find(one => one.kind === kind && (kind !== 'verse' || one.which === which))?.by;
    return [`[${capitalizeLine(kind)}${by ? `: ${capitalizeLine(by)}` : ''}]`, ...lines];
  });
  const seconds = parseRequestedSeconds(prompt.toLowerCase()) ?? Infinity;
  // Cuts the default structure for short songs: 60 seconds leave a verse and a chorus, 90 seconds
  // leave two of each. A structure that the prompt requests is kept whole.
  if (seconds < 130 && !order) parts.length = seconds < 80 ? 2 : 4;
  return {
    lyrics: parts.map(lines => lines.join('\n')).join('\n\n'),
    songTitle: title.trim() || toTitleCase(given ? removeFinalPunctuation(chorus[0]!) : song.hook),
  };
}

/**
 * Two verses give verse, chorus, verse, chorus, bridge, chorus.
 */
const buildDefaultStructure = (verses: number): SongPartKind[] => [
  ...Array.from({ length: verses }, (): SongPartKind[] => ['verse', 'chorus']).flat(),
  'bridge',
  'chorus',
];

/**
 * `verses` are used one after the other, while the chorus and bridge are the same each time they
 * occur.
 */
interface Parts {
  verses: readonly string[][];
  chorus: string[];
  bridge: string[];
  hook: string;
  more: () => string[] | undefined;
}

/**
 * Fills the requested order with lines. A verse beyond the written ones gets new lines from
 * `more`, or repeats the first verse if there are none. Parts without lines are left out, except a
 * solo, which consists of its tag alone.
 */
function inOrder(order: readonly SongPartKind[], { verses, chorus, bridge, hook, more }: Parts) {
  let sung = 0;
  const all = order.flatMap(kind => {
    const which = kind === 'verse' ? sung++ : 0;
    // These are functions so that only the one for this kind runs. Otherwise `more` could use up
    // facts for a chorus or an intro.
    const lines = {
      verse: () => verses[which] ?? more() ?? verses[0] ?? [],
      chorus: () => chorus,
      bridge: () => bridge,
      intro: () => [hook],
      outro: () => [hook, hook],
      solo: () => [],
    }[kind]();
    return lines.length || kind === 'solo' ? [{ kind, which, lines }] : [];
  });
  // Facts that are left over are added to the last verse, even if the prompt asks for fewer verses.
  const last = all.findLast(({ kind }) => kind === 'verse');
  // If three verses were written but the order has only one, `slice(1)` adds the other two to it.
  if (last) last.lines = [...last.lines, ...verses.slice(sung).flat()];
  return all;
}

/** Kinds of songs that have few lines of their own, so lines about their topic are added. */
const GENERAL = /^(?:trouble|own|thing|tale|quiet|away|party)$/;

const WORDS_FOR_QUIET_SONGS =
  /\b(?:slow(?:ly)?|gentl[ey]|hush|softly|quiet|yawn\w*|whisper\w*|asleep|sleepy|folded|hung its)\b/i;
const OF_US = /\b(?:I|you|my|your|I'\w+|you'\w+)\b/i;

/**
 * Matches people who are only mentioned in a story, such as the brother in "a man who betrayed his brother"; they are
 * not its topic.
 */
const TOLD_WITH =
  /\b(?:dreams?|wants?)\b|\b(?:his|her|their) (?:brothers?|sisters?|mother|father|wife|husband|sons?|daughters?|friends?|dog|cat|boss)\b/gi;

/** There are only prepared lines about things and actions, because people are described by the facts of the prompt. */
function topicsFor({ theme, hook, hero, facts, isSelf }: SongContents, prompt: string) {
  if (!GENERAL.test(theme.name)) return [];
  // The song is about a single event, such as "the day the cake fell at the wedding", so general lines about weddings
  // don't fit.
  if (/^was the /.test(facts[0]?.clause.does ?? '')) return [];
  const isTale = theme.name === 'tale';
  const isLoud = /\b(?:punk|metal|techno|hardstyle|fast|angry|party|disco)\b/i.test(prompt);
  // Drops prepared lines that clash with the song: quiet ones in loud styles, "I" and "you" in a
  // tale, and the wrong pronoun for the person. If the singer is that person, lines with "he" or
  // "she" both go. The result can be an empty string.
  const fitting = (lines = '') =>
    lines
      .split('\n')
      .filter(
        line =>
          !(isLoud && WORDS_FOR_QUIET_SONGS.test(line)) &&
          !(isTale && OF_US.test(line)) &&
          !(hero?.isSomebody && (isSelf ? /\b(?:he|she)\b/i : hero.he === 'she' ? /\bhe\b/i : /\bshe\b/i).test(line)),
      )
      .join('\n');
  const about = isTale
    ? [hook, hero?.text].map(one => one?.replace(TOLD_WITH, ''))
    : [hook, hero?.text, facts[0]?.clause.does];
  // In "my dad's old radio", only the radio is the topic.
  const text = about
    .join(' . ')
    .replace(/\b(?:my|our|his|her) \p{L}+['’]s (?=\p{Ll})/gu, '')
    .replace(/\b(?:Brother|Sister|Father|Mother) (?=\p{Lu})/gu, '');
  return findLyricsTopics(text).map(({ lines, chorus }) => ({
    lines: fitting(lines),
    chorus: fitting(chorus),
  }));
}

interface Building {
  isLong: boolean;
  /** Parts whose content the prompt describes, such as "second verse about the war". */
  own: readonly (SongPart & { lines: string[] })[];
}

/**
 * Spreads the stanzas over the verses, two to a verse if there are more than two: five stanzas
 * give three verses. Requested content follows the stanzas of its verse, and `more` fills up what
 * is still too short.
 */
function distributeOverVerses(
  stanzas: readonly string[][],
  more: () => string[] | undefined,
  { isLong, own }: Building,
) {
  const left = [...stanzas];
  const verses: string[][] = [];
  const size = left.length > 2 ? 2 : 1;
  const asked = own.filter(({ kind }) => kind === 'verse');
  // `which` counts from 0, so a request for a third verse has the value 2 and makes at least three
  // verses.
  const least = Math.max(2, ...asked.map(({ which }) => which + 1));
  while (left.length || verses.length < least) {
    const theirs = asked.find(({ which }) => which === verses.length)?.lines ?? [];
    const verse = [...left.splice(0, size).flat(), ...theirs];
    while (verse.length < (isLong || size > 1 ? 6 : 4)) {
      const lines = more();
      if (!lines) break;
      verse.push(...lines);
    }
    // Without stanzas, requested lines or anything from `more`, a further verse would be empty.
    if (!verse.length) break;
    verses.push(verse);
  }
  const [only = []] = verses;
  // A single long verse is split so that a chorus can come between its halves: eight lines become
  // four and four.
  return verses.length === 1 && only.length > 7 ? [only.slice(0, 4), only.slice(4)] : verses;
}

const CRIES: readonly (readonly [kind: RegExp, cry: string])[] = [
  [/\bshant(?:y|ies)\b/i, 'Heave away, boys, haul away'],
  [/\bpunk\b/i, 'Hey, hey, hey, hey'],
];

/**
 * In these songs only facts of the kinds in `isMeeting` can provide the refrain; other facts are
 * left to the verses.
 */
const OCCASIONS_WITH_INTRODUCTION =
  /^(?:birthday|wedding|golden wedding|apology|proposal|thanks|newborn|lullaby|christmas)$/;
const isMeeting = (kind: string) => /^(?:asleep|on the way)$/.test(kind);

const WITH_DETAILS =
  /^(?:birthday|wedding|golden wedding|mourning|farewell|thanks|friend|family|child|love|pet|christmas)$/;

const PLEASANT_HABITS = /^(?:gardens|knits|treats|the best|collects|plays|dances|fishes|sweets)$/;

/**
 * Builds a line such as "Fishing and bad jokes" from what the person loves or likes to do. An item
 * that already contains "and" is used alone, otherwise the first two are joined. With only one
 * simple item, or more than nine syllables, there is no line.
 */
function listDetailsInOneLine({ facts, isSungTo, hero }: SongContents) {
  const all = facts.flatMap(({ kinds, x, o }) =>
    kinds.some(kind => /^(?:loves|loved)$/.test(kind))
      ? (x ?? [])
      : kinds.some(kind => PLEASANT_HABITS.test(kind))
        ? (o ?? [])
        : [],
  );
  const [first = '', second] = [...new Set(all)].filter(
    one => one !== hero?.text && countSyllables(one) < 6 && !/ (?:black|white|hot|cold|first|alone)$/.test(one),
  );
  const both = / and /.test(first) ? first : second && !/ and /.test(second) ? `${first} and ${second}` : '';
  if (!both || countSyllables(both) > 9) return undefined;
  return capitalizeLine(isSungTo ? both.replace(/\b(?:his|her|their)\b/g, 'your') : both);
}

/**
 * Returns up to four lines: the hook, a line, a cry or details or the hook again, and a closing
 * line. The pair around the third line comes from the first source that has one: the lesson, the
 * topics, the facts, then the theme.
 */
function writeChorus(
  song: SongContents,
  pen: FactResponseWriter,
  hook: string,
  prompt: string,
  own?: readonly [string, string],
) {
  const known = topicsFor(song, prompt).flatMap(({ chorus }) => chorus || []);
  const [first = '', last = ''] =
    own ??
    known.map(row => pen.next(row, true)).find(Boolean) ??
    pen.refrainFor(
      OCCASIONS_WITH_INTRODUCTION.test(song.theme.name)
        ? song.facts.filter(({ kinds }) => kinds.some(isMeeting))
        : song.facts,
    ) ??
    pen.next(song.theme.choruses) ??
    [];
  // A hook below four syllables is too short for a line and is sung twice, as in "The robot, the
  // robot".
  const isWord = countSyllables(hook) < 4 && !/[,!]/.test(hook);
  const hookWithinLine = hook.charAt(0).toLowerCase() + hook.slice(1);
  // Decides whether the repeated hook loses its capital. Weekdays and the hero's name keep it, as
  // does a word that the prompt writes only with a capital: "Lisbon, Lisbon".
  const isPlain =
    !/^(?:mon|tues|wednes|thurs|fri|satur|sun)days?$/i.test(hook) &&
    hook !== song.hero?.name &&
    (/^(?:the|my|our|a|you|come|good|hold|one|let|once) /.test(hookWithinLine) || prompt.includes(hookWithinLine));
  const call = isWord ? `${hook}, ${isPlain ? hookWithinLine : hook}` : hook;
  const cry = CRIES.find(([kind]) => kind.test(prompt))?.[1];
  const details = cry || !WITH_DETAILS.test(song.theme.name) ? undefined : listDetailsInOneLine(song);
  return [call, first, cry ?? details ?? call, last].filter(Boolean);
}

const repeatShortChorus = (lines: readonly string[]) => (lines.length < 3 ? [...lines, ...lines] : [...lines]);

/**
 * The first matching row is used, so the order matters for prompts that match several. The last
 * row accepts any text.
 */
const DEFAULT_STORIES: readonly (readonly [kind: RegExp, stories: readonly string[]])[] = [
  [/\b(?:taverns?|inn|pub|drinking|ale)\b/i, ['the last round', 'the last round at the inn']],
  [/\bshant(?:y|ies)\b|\bsea\b|\bpirate/i, ['the last boat home', 'a captain who lost his hat']],
  [/\blullab(?:y|ies)\b/i, ['a sleepy moon']],
  [/\blove\b|\bromantic\b|\br&b\b|\bsoul\b/i, ['dancing in the kitchen']],
  [/\bsad\b|\bmelanchol|\bheartbr|\bblues\b/i, ['missing the last train home']],
  [/\btechno\b|\bhouse\b|\bedm\b|\bdisco\b|\bdance\b|\btrance\b|\bfunk\b/i, ['dancing until the morning']],
  [/\blo-?fi\b|\bchill|\bambient\b|\bjazz\b|\bcalm\b/i, ['rain on the window']],
  [/./, ['the first day of summer', 'dancing in the rain', 'a cat who missed the bus']],
];
/**
 * The fallback is for an empty prompt, in which even the pattern of the last row finds no
 * character.
 */
const elsewhere = (prompt: string, random: DrawingRandom) =>
  random.pick((DEFAULT_STORIES.find(([kind]) => kind.test(prompt)) ?? DEFAULT_STORIES.at(-1)!)[1]);
