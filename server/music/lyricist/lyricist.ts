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
  // The blues say it twice before they say why.
  const told = ([first, second]: Couplet) => (/\bblues\b/i.test(prompt) ? [first, first, second] : [first, second]);
  const verse = () => [nextSaying() ?? next(), next(), ...(isRap ? [next(), next()] : [])].flatMap(told);
  const hook = capital(songTitle.replace(/(?<![.!?,;:])[.!?,;:]+$/, ''));
  const cry = CRIES.find(([kind]) => kind.test(prompt))?.[1];
  const chorus = [hook, know, cry ?? hook, hold];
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
  const mood = moodIn(everything);
  const used = new Set<string>();
  const taken = new Map<string, number>();
  const topics = topicsOf(withoutMusic(everything));
  const fields = FIELDS.slice(0, -1).filter(({ words }) => words.test(everything));
  const wide = fields.map(({ lines }) => lines);
  const { things: _, ...said } = subject;
  const values: Record<string, unknown> = { ...said, cake: /\bbirthday\b|\bturns \d/i.test(everything) && 'cake' };
  const needs = (line: string) => [...line.matchAll(/\{(\w+)\}/g)].map(([, name]) => name!);
  const rowsOf = (lines: string) =>
    lines
      .trim()
      .split('\n')
      .filter(line => !used.has(line) && needs(line).every(name => values[name]));
  const isFitting = (line: string) => !/^[-+~]/.test(line) || mood.includes(line[0]!);

  function sung(line: string): Couplet {
    used.add(line);
    const filled = line.replace(/^[-+~]/, '').replace(/\{(\w+)\}/g, (_, name: string) => String(values[name]));
    const [first = '', second = ''] = filled.split(' / ').map(capital);
    return [first, second];
  }

  /** What goes with the mood of the song, as long as there is any left. */
  function nextOf(lines: string): Couplet {
    const free = rowsOf(lines);
    const fits = free.filter(isFitting);
    return sung(random.pick(fits.length ? fits : free.length ? free : lines.trim().split('\n')));
  }
  /** What the song names first comes first; then what is near it, and at last what goes with all. */
  function next(last = FIELDS.at(-1)!.lines): Couplet {
    const isLeft = (lines: string) => rowsOf(lines).some(isFitting);
    for (const pool of [topics, wide]) {
      const rich = pool.filter(isLeft);
      // Everything that it names has its turn.
      const [lines] = rich.toSorted((a, b) => (taken.get(a) ?? 0) - (taken.get(b) ?? 0));
      if (!lines) continue;
      taken.set(lines, (taken.get(lines) ?? 0) + 1);
      return nextOf(lines);
    }
    return nextOf(last);
  }
  const sayings = SAYINGS.filter(lines => rowsOf(lines).some(isFitting));
  /** Something in the words of whoever asked, each time about another side of it. */
  const nextSaying = () => {
    const lines = sayings.shift();
    return lines ? nextOf(lines) : undefined;
  };
  return { next, nextOf, nextSaying, subject };
}

/** A guitar that accompanies a song isn't what it is about. */
const withoutMusic = (text: string) =>
  text
    .replace(/\b(?:kids|children)'?s? (?=song)/gi, '')
    .replace(new RegExp(MUSICAL, 'gi'), ' ')
    .replace(/\s+/g, ' ')
    .trim();

export const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const SMALL = /^(?:a|an|the|of|in|on|at|to|for|and|or)$/;
const WORDS_OF_TITLE = 6;

const GRAVE =
  /\b(?:died|dead|death|passed away|funeral|grie\w+|cancer|mourn\w*|(?:lost|losing) (?:my|her|his) (?:job|dad|mum|mom|father|mother|wife|husband|friend|dog|cat|son|daughter|brother|sister|home)|miss(?:ing)? (?:you|him|her|my)|goodbye to my|empty (?:chair|kitchen|house|room))\b/i;
const GLAD = /\b(?:birthday|wedding|newborn|graduat\w+|party|anniversary|celebrat\w+|in love)\b/i;
const FUNNY = /\b(?:funny|silly|joke|jokes|comic|humou?r\w*|can't|who never|birthday|punk|ska|shanty)\b/i;
const TENDER =
  /\b(?:wife|husband|mother|mum|mom|father|dad|daughter|son|grand\w+|newborn|wedding|anniversary|love|lullaby|tender|romantic|ballad|gentle)\b/i;

/** The marks of the lines that go with a wish: nobody jokes at a grave, and nobody mourns at a wedding. */
function moodIn(text: string) {
  const { light } = moodOf(text);
  if (GRAVE.test(text)) return '-';
  if (GLAD.test(text)) return FUNNY.test(text) || !TENDER.test(text) ? '+~' : '+';
  if (light < 0) return '-';
  return TENDER.test(text) && !FUNNY.test(text) ? '+' : '+~';
}

/** A title that says what the song is about. */
function nameOf({ it, whom, doing, name, pair, things }: Subject, prompt: string) {
  if (name && /\bbirthday\b/i.test(prompt)) return titleOf(`happy birthday, ${name}`);
  if (name && /\blullaby\b/i.test(prompt)) return titleOf(`sleep, ${name}`);
  if (pair ?? name) return (pair ?? name)!;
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
