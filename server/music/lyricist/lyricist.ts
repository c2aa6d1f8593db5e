import type { Chance } from '../../../assets/src/lib/random';
import { moodOf, secondsIn } from '../composer/brief';
import { BRIDGES, CHORUSES, FIELDS, SUBJECTS, THINGS } from './couplets';
import { subjectOf } from './subject';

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
  const { next, nextOf, it, things } = pen(`${title}. ${prompt}`, prompt, random);
  const songTitle = title.trim() || titleOf(it) || titleOf(things[0]) || 'Sing It Soft';
  const isRap = /\brap(?:s|ping|per)?\b|\bhip ?hop\b/i.test(prompt);
  const verse = (first?: Couplet) => [first ?? next(), next(), ...(isRap ? [next(), next()] : [])].flat();
  const [know, hold] = nextOf(CHORUSES);
  const hook = capital(songTitle.replace(/(?<![.!?,;:])[.!?,;:]+$/, ''));
  const chorus = [hook, know, hook, hold];
  const parts = [
    ['[Verse]', ...verse(it ? nextOf(SUBJECTS) : undefined)],
    ['[Chorus]', ...chorus],
    ['[Verse]', ...verse(things.length ? nextOf(THINGS) : undefined)],
    ['[Chorus]', ...chorus],
    ['[Bridge]', ...nextOf(BRIDGES)],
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
  const { it, things } = subjectOf(prompt);
  const { light } = moodOf(everything);
  const used = new Set<string>();
  const named = FIELDS.slice(0, -1).filter(({ words }) => words.test(everything));
  const pool = [...named.map(({ lines }) => lines), FIELDS.at(-1)!.lines];

  /** What goes with the mood of the song, as long as there is any left. */
  function nextOf(lines: string): Couplet {
    const all = lines.trim().split('\n');
    const free = all.filter(line => !used.has(line));
    const fits = free.filter(line => (line[0] === '+' ? light >= 0 : line[0] !== '-' || light <= 0));
    const line = random.pick(fits.length ? fits : free.length ? free : all);
    used.add(line);
    const [first = '', second = ''] = line
      .replace(/^[+-]/, '')
      .split(' / ')
      .map(half => filled(half, { it, thing: things[0] }));
    return [first, second];
  }
  let turn = 0;
  const next = () => {
    const isLeft = (lines: string) =>
      lines
        .trim()
        .split('\n')
        .some(line => !used.has(line) && fitsMood(line, light));
    const rich = pool.filter(isLeft);
    return nextOf((rich.length ? rich : pool)[turn++ % (rich.length || pool.length)]!);
  };
  return { next, nextOf, it, things };
}

const fitsMood = (line: string, light: number) => (line[0] === '+' ? light >= 0 : line[0] !== '-' || light <= 0);

const filled = (line: string, { it = '', thing = '' }: { it?: string; thing?: string }) =>
  capital(line.replace('{it}', () => it).replace('{thing}', () => thing));

export const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const SMALL = /^(?:a|an|the|of|in|on|at|to|for|and|or|my|your)$/;

function titleOf(name: string | undefined) {
  if (!name) return '';
  const words = name.split(' ').map((word, i) => (i && SMALL.test(word) ? word : capital(word)));
  return words.join(' ').slice(0, LONGEST_TITLE);
}
