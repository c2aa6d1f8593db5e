import type { Chance } from '../../../assets/src/lib/random';
import { moodOf, secondsIn } from '../composer/brief';
import { BRIDGES, CHORUSES, CRIES, FIELDS, SAYINGS } from './couplets';
import { MUSICAL, type Subject, subjectOf } from './subject';
import { topicsOf } from './topics';

export interface LyricsWish {
  /** What the song should be like, and about. */
  prompt?: string;
  title?: string;
}

export interface Lyrics {
  lyrics: string;
  songTitle: string;
}

type Couplet = [first: string, second: string];

const LONGEST_TITLE = 60;

/** Writes the words of a song: two verses about what was asked for, a chorus that sings its title, and a bridge. */
export function writeLyrics({ prompt = '', title = '' }: LyricsWish, random: Chance): Lyrics {
  const { next, nextSaying, subject } = pen(`${title}. ${prompt}`, prompt, random);
  const songTitle = title.trim() || nameOf(subject, prompt) || 'Sing It Soft';
  const isRap = /\brap(?:s|ping|per)?\b|\bhip ?hop\b/i.test(prompt);
  const [know, hold] = next(CHORUSES);
  const verse = () => [nextSaying() ?? next(), next(), ...(isRap ? [next(), next()] : [])].flat();
  const hook = capital(songTitle.replace(/(?<![.!?,;:])[.!?,;:]+$/, ''));
  const chorus = [hook, know, hook, hold];
  const cry = CRIES.find(([kind]) => kind.test(prompt))?.[1];
  const [verse1, verse2] = [verse(), verse()];
  const [far, near] = next(BRIDGES);
  const parts = [
    ['[Verse]', ...verse1],
    ['[Chorus]', ...chorus],
    ['[Verse]', ...verse2],
    ['[Chorus]', ...chorus],
    ['[Bridge]', ...(cry ? [cry, far, cry, near] : [far, near])],
    ['[Chorus]', ...chorus],
  ];
  const seconds = secondsIn(prompt.toLowerCase()) ?? Infinity;
  // A short song has no time for all of it.
  if (seconds < 130) parts.length = seconds < 80 ? 2 : 4;
  if (seconds < 45) parts[0]!.length = 3;
  return { lyrics: parts.map(lines => lines.join('\n')).join('\n\n'), songTitle };
}

/** Finds lines for what a song is about, and none of them twice. */
export function pen(everything: string, prompt: string, random: Chance) {
  const subject = subjectOf(prompt);
  const { light } = moodOf(everything);
  const used = new Set<string>();
  const topics = topicsOf(withoutMusic(everything));
  const fields = FIELDS.slice(0, -1).filter(({ words }) => words.test(everything));
  const wide = fields.map(({ lines }) => lines);
  const { it, whom, doing, name, age, town } = subject;
  const values: Record<string, string | undefined> = { it, whom, doing, name, age, town };
  const needs = (line: string) => [...line.matchAll(/\{(\w+)\}/g)].map(([, name]) => name!);
  const rowsOf = (lines: string) =>
    lines
      .trim()
      .split('\n')
      .filter(line => !used.has(line) && needs(line).every(name => values[name]));
  const isFitting = (line: string) => (line[0] === '+' ? light >= 0 : line[0] !== '-' || light <= 0);

  function taken(line: string): Couplet {
    used.add(line);
    const filled = line.replace(/^[+-]/, '').replace(/\{(\w+)\}/g, (_, name: string) => values[name]!);
    const [first = '', second = ''] = filled.split(' / ').map(capital);
    return [first, second];
  }

  /** What goes with the mood of the song, as long as there is any left. */
  function nextOf(lines: string): Couplet {
    const free = rowsOf(lines);
    const fits = free.filter(isFitting);
    return taken(random.pick(fits.length ? fits : free.length ? free : lines.trim().split('\n')));
  }
  let turn = 0;
  /** What is said of the song's own things comes first; then what is near them, and at last what goes with all. */
  function next(last = FIELDS.at(-1)!.lines): Couplet {
    const isLeft = (lines: string) => rowsOf(lines).some(isFitting);
    for (const pool of [topics, wide]) {
      const rich = pool.filter(isLeft);
      if (rich.length) return nextOf(rich[turn++ % rich.length]!);
    }
    return nextOf(last);
  }
  const sayings = SAYINGS.filter(lines => rowsOf(lines).some(isFitting));
  /** Something in the words of whoever asked, each time about another side of it. */
  const nextSaying = () => {
    const lines = sayings.shift();
    return lines && nextOf(lines);
  };
  return { next, nextOf, nextSaying, subject };
}

/** A guitar that accompanies a song isn't what it is about. */
const withoutMusic = (text: string) => text.replace(new RegExp(MUSICAL, 'gi'), ' ').replace(/\s+/g, ' ').trim();

export const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const SMALL = /^(?:a|an|the|of|in|on|at|to|for|and|or|my|your)$/;
const WORDS_OF_TITLE = 6;

/** A title that says what the song is about. */
function nameOf({ it, whom, doing, name, things }: Subject, prompt: string) {
  if (name && /\bbirthday\b/i.test(prompt)) return titleOf(`happy birthday, ${name}`);
  const long = it && whom ? `${it} ${whom}` : '';
  const told = long.split(' ').length <= WORDS_OF_TITLE && long ? long : (it ?? doing);
  const few = withoutMusic(prompt);
  return titleOf(told ?? things[0] ?? (few.split(' ').length <= WORDS_OF_TITLE && topicsOf(few).length ? few : ''));
}

function titleOf(name: string | undefined) {
  if (!name) return '';
  const words = name.split(' ').map((word, i) => (i && SMALL.test(word) ? word : capital(word)));
  return words.join(' ').slice(0, LONGEST_TITLE);
}
