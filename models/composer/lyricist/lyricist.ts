import type { Chance } from '../../../art/lib/random';
import { understoodOf } from '../abroad';
import { secondsIn } from '../brief';
import { tongueOf } from '../tongues';
import { type Pen, penFor } from './answering';
import { inTurns, withoutTurns } from './duet';
import { formIn, type Kind, type Section } from './form';
import { callable, definite } from './hooks';
import { lessonIn } from './lessons';
import { capital, inWords, loosened, syllablesIn, withoutEnd } from './lines';
import type { Lyrics, LyricsWish } from './lyrics';
import { givenIn, songOfWords } from './orders';
import { songOf } from './song';
import { stanzasAbout, stanzasOf } from './stanzas';
import { titleOf } from './titles';
import { isTongue, partsIn, writeIn } from './tongues';
import { topicsOf } from './topics';
import type { Song } from './types';

/**
 * Writes the words of a song. Everything that the wish tells is sung, in whole sentences: each has a stanza that answers
 * it. The chorus calls what the song is about. Lines that were `heard` in other songs come back only where there are no others.
 */
export function writeLyrics({ prompt: all = '', title = '' }: LyricsWish, random: Chance, heard?: Set<string>): Lyrics {
  // Nobody sings a word of a thousand letters.
  const legible = all.replace(/\S{60,}/g, word => word.slice(0, 60));
  const language = tongueOf(legible || title);
  const { prompt: asIs, chorus: given, isOnly } = givenIn(legible);
  if (given && isOnly)
    return { lyrics: songOfWords(given, partsIn(language)), songTitle: title.trim() || titleOf(withoutEnd(given[0]!)) };
  if (isTongue(language)) return writeIn(language, { prompt: asIs, title, chorus: given }, random, heard);
  const wish = understoodOf(asIs);
  const { rest: prompt, order, sections } = formIn(wish);
  const asked = sections.find(({ kind, about }) => kind === 'chorus' && about)?.about;
  const taught = lessonIn(prompt);
  const called = withoutEnd(title.trim()) || taught?.called || (asked && callable(definite(asked)));
  const told = sections.find(({ about }) => about)?.about;
  const song = songOf(prompt.trim() || title, told ?? elsewhere(prompt, random), called);
  const hook = loosened(capital(inWords(song.hook)));
  const pen = penFor(song, random, heard);
  const lesson = song.hero?.isSomebody && !taught?.called ? undefined : taught;
  const chorus = given ? sungTwice(given) : chorusOf(song, pen, hook, prompt, lesson?.chorus);

  const topics = topicsFor(song, prompt);
  // First comes what was told already, and what became of it.
  const [place] = song.hero?.isSomebody ? [] : song.things;
  const unfinished = [
    ...song.facts,
    ...(place ? [{ clause: { who: 'it', does: '' }, kinds: ['named'], x: place }] : []),
  ];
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
    // Two lines that know what it is about are worth more than four that don't.
    const rhyme = known && pen.next(song.theme.choruses);
    if (known && rhyme) return [...known, ...rhyme];
    return pen.next(song.theme.verses);
  };
  const turns = inTurns(song, prompt, pen);
  const own = [
    ...turns,
    ...sections.map(section => ({ ...section, lines: stanzasAbout(section.about, song, pen).flat() })),
  ];
  const isLong = /\brap(?:s|ping|per)?\b|\bhip ?hop\b/i.test(prompt);
  const verses =
    lesson?.verses ?? versesOf(stanzasOf(turns.length ? withoutTurns(song) : song, pen), more, { isLong, own });
  const partOf = (kind: Kind) => own.find(one => one.kind === kind);
  const bridge =
    partOf('bridge')?.lines ??
    lesson?.bridge ??
    topics.map(({ lines }) => pen.next(lines, true)).find(Boolean) ??
    pen.next(song.theme.bridges);
  const parts = inOrder(order ?? usual(verses.length), { verses, chorus, bridge: bridge ?? [], hook, more }).map(
    ({ kind, which, lines }) => {
      const by = own.find(one => one.kind === kind && (kind !== 'verse' || one.which === which))?.by;
      return [`[${capital(kind)}${by ? `: ${capital(by)}` : ''}]`, ...lines];
    },
  );
  const seconds = secondsIn(prompt.toLowerCase()) ?? Infinity;
  // A short song has no time for all of it.
  if (seconds < 130 && !order) parts.length = seconds < 80 ? 2 : 4;
  return {
    lyrics: parts.map(lines => lines.join('\n')).join('\n\n'),
    songTitle: title.trim() || titleOf(given ? withoutEnd(chorus[0]!) : song.hook),
  };
}

/** A chorus after each verse, and a bridge before the last one. */
const usual = (verses: number): Kind[] => [
  ...Array.from({ length: verses }, (): Kind[] => ['verse', 'chorus']).flat(),
  'bridge',
  'chorus',
];

interface Parts {
  verses: readonly string[][];
  chorus: string[];
  bridge: string[];
  hook: string;
  more: () => string[] | undefined;
}

function inOrder(order: readonly Kind[], { verses, chorus, bridge, hook, more }: Parts) {
  let sung = 0;
  const all = order.flatMap(kind => {
    const which = kind === 'verse' ? sung++ : 0;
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
  // Everything that was told is sung, however few verses were asked for.
  const last = all.findLast(({ kind }) => kind === 'verse');
  if (last) last.lines = [...last.lines, ...verses.slice(sung).flat()];
  return all;
}

/** Kinds of songs that say little by themselves. */
const GENERAL = /^(?:trouble|own|thing|tale|quiet|away|party)$/;

/** Nobody is carried slowly through a loud song. */
const QUIET = /\b(?:slow(?:ly)?|gentl[ey]|hush|softly|quiet|yawn\w*|whisper\w*|asleep|sleepy|folded|hung its)\b/i;
const OF_US = /\b(?:I|you|my|your|I'\w+|you'\w+)\b/i;

/** "A man who betrayed his brother" is no song about brothers. */
const TOLD_WITH =
  /\b(?:dreams?|wants?)\b|\b(?:his|her|their) (?:brothers?|sisters?|mother|father|wife|husband|sons?|daughters?|friends?|dog|cat|boss)\b/gi;

/** Of things and deeds there are lines that know them closely; of people nobody knows more than was told. */
function topicsFor({ theme, hook, hero, facts, isSelf }: Song, prompt: string) {
  if (!GENERAL.test(theme.name)) return [];
  // What happened one day at a wedding has little to do with weddings.
  if (/^was the /.test(facts[0]?.clause.does ?? '')) return [];
  const isTale = theme.name === 'tale';
  // Nobody in a tale is told how their laugh is.
  const isLoud = /\b(?:punk|metal|techno|hardstyle|fast|angry|party|disco)\b/i.test(prompt);
  const fitting = (lines = '') =>
    lines
      .split('\n')
      .filter(
        line =>
          !(isLoud && QUIET.test(line)) &&
          !(isTale && OF_US.test(line)) &&
          // Some of these lines know a he, and some a she.
          !(hero?.isSomebody && (isSelf ? /\b(?:he|she)\b/i : hero.he === 'she' ? /\bhe\b/i : /\bshe\b/i).test(line)),
      )
      .join('\n');
  const about = isTale
    ? [hook, hero?.text].map(one => one?.replace(TOLD_WITH, ''))
    : [hook, hero?.text, facts[0]?.clause.does];
  // "My dad's old radio" is a radio.
  const text = about
    .join(' . ')
    .replace(/\b(?:my|our|his|her) \p{L}+['’]s (?=\p{Ll})/gu, '')
    .replace(/\b(?:Brother|Sister|Father|Mother) (?=\p{Lu})/gu, '');
  return topicsOf(text).map(({ lines, chorus }) => ({
    lines: fitting(lines),
    chorus: fitting(chorus),
  }));
}

interface Building {
  isLong: boolean;
  /** What was asked for in one verse or the other. */
  own: readonly (Section & { lines: string[] })[];
}

/** Puts what is told into verses: one stanza each, or two where there is much. */
function versesOf(stanzas: readonly string[][], more: () => string[] | undefined, { isLong, own }: Building) {
  const left = [...stanzas];
  const verses: string[][] = [];
  const size = left.length > 2 ? 2 : 1;
  const asked = own.filter(({ kind }) => kind === 'verse');
  const least = Math.max(2, ...asked.map(({ which }) => which + 1));
  while (left.length || verses.length < least) {
    const theirs = asked.find(({ which }) => which === verses.length)?.lines ?? [];
    const verse = [...left.splice(0, size).flat(), ...theirs];
    while (verse.length < (isLong || size > 1 ? 6 : 4)) {
      const lines = more();
      if (!lines) break;
      verse.push(...lines);
    }
    if (!verse.length) break;
    verses.push(verse);
  }
  // Where nobody has more to say, it is said in two verses.
  const [only = []] = verses;
  return verses.length === 1 && only.length > 7 ? [only.slice(0, 4), only.slice(4)] : verses;
}

const CRIES: readonly (readonly [kind: RegExp, cry: string])[] = [
  [/\bshant(?:y|ies)\b/i, 'Heave away, boys, haul away'],
  [/\bpunk\b/i, 'Hey, hey, hey, hey'],
];

/** What is sung on such a day says more than anything that was told. */
const OF_THE_DAY = /^(?:birthday|wedding|golden wedding|apology|proposal|thanks|newborn|lullaby|christmas)$/;
const isMeeting = (kind: string) => /^(?:asleep|on the way)$/.test(kind);

const WITH_DETAILS =
  /^(?:birthday|wedding|golden wedding|mourning|farewell|thanks|friend|family|child|love|pet|christmas)$/;

/** Things that somebody is glad to be remembered by. */
const DEAR = /^(?:gardens|knits|treats|the best|collects|plays|dances|fishes|sweets)$/;

/** "Plum cake and cards": what somebody is remembered by, in one line. */
function detailsOf({ facts, isSungTo, hero }: Song) {
  const all = facts.flatMap(({ kinds, x, o }) =>
    kinds.some(kind => /^(?:loves|loved)$/.test(kind))
      ? (x ?? [])
      : kinds.some(kind => DEAR.test(kind))
        ? (o ?? [])
        : [],
  );
  const [first = '', second] = [...new Set(all)].filter(
    one => one !== hero?.text && syllablesIn(one) < 6 && !/ (?:black|white|hot|cold|first|alone)$/.test(one),
  );
  const both = / and /.test(first) ? first : second && !/ and /.test(second) ? `${first} and ${second}` : '';
  if (!both || syllablesIn(both) > 9) return undefined;
  return capital(isSungTo ? both.replace(/\b(?:his|her|their)\b/g, 'your') : both);
}

/** What everybody sings: the call, and between the calls two lines that rhyme. */
function chorusOf(song: Song, pen: Pen, hook: string, prompt: string, own?: readonly [string, string]) {
  const known = topicsFor(song, prompt).flatMap(({ chorus }) => chorus || []);
  const [first = '', last = ''] =
    own ??
    known.map(row => pen.next(row, true)).find(Boolean) ??
    pen.refrainFor(
      OF_THE_DAY.test(song.theme.name) ? song.facts.filter(({ kinds }) => kinds.some(isMeeting)) : song.facts,
    ) ??
    pen.next(song.theme.choruses) ??
    [];
  const isWord = syllablesIn(hook) < 4 && !/[,!]/.test(hook);
  // "Slow wifi, slow wifi": only a name keeps its capital.
  const plain = hook.charAt(0).toLowerCase() + hook.slice(1);
  const isPlain =
    !/^(?:mon|tues|wednes|thurs|fri|satur|sun)days?$/i.test(hook) &&
    hook !== song.hero?.name &&
    (/^(?:the|my|our|a|you|come|good|hold|one|let|once) /.test(plain) || prompt.includes(plain));
  const call = isWord ? `${hook}, ${isPlain ? plain : hook}` : hook;
  const cry = CRIES.find(([kind]) => kind.test(prompt))?.[1];
  const details = cry || !WITH_DETAILS.test(song.theme.name) ? undefined : detailsOf(song);
  return [call, first, cry ?? details ?? call, last].filter(Boolean);
}

/** A line or two alone are no chorus. */
const sungTwice = (lines: readonly string[]) => (lines.length < 3 ? [...lines, ...lines] : [...lines]);

/** What is sung of where nobody says anything. */
const ELSEWHERE: readonly (readonly [kind: RegExp, stories: readonly string[]])[] = [
  [/\b(?:taverns?|inn|pub|drinking|ale)\b/i, ['the last round', 'the last round at the inn']],
  [/\bshant(?:y|ies)\b|\bsea\b|\bpirate/i, ['the last boat home', 'a captain who lost his hat']],
  [/\blullab(?:y|ies)\b/i, ['a sleepy moon']],
  [/\blove\b|\bromantic\b|\br&b\b|\bsoul\b/i, ['dancing in the kitchen']],
  [/\bsad\b|\bmelanchol|\bheartbr|\bblues\b/i, ['missing the last train home']],
  [/\btechno\b|\bhouse\b|\bedm\b|\bdisco\b|\bdance\b|\btrance\b|\bfunk\b/i, ['dancing until the morning']],
  [/\blo-?fi\b|\bchill|\bambient\b|\bjazz\b|\bcalm\b/i, ['rain on the window']],
  [/./, ['the first day of summer', 'dancing in the rain', 'a cat who missed the bus']],
];
const elsewhere = (wish: string, random: Chance) =>
  random.pick((ELSEWHERE.find(([kind]) => kind.test(wish)) ?? ELSEWHERE.at(-1)!)[1]);
