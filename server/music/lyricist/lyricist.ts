import type { Chance } from '../../../assets/src/lib/random';
import { moodOf, secondsIn } from '../composer/brief';
import {
  BRIDGES,
  CHORUSES,
  CRIES,
  DEEDS,
  ELSEWHERE,
  FIELDS,
  LEFT,
  LIVING,
  LULLED,
  NAMED,
  OTHERS,
  PAIRED,
  PAUSES,
  QUIET_BRIDGES,
  TALES,
  YEARS,
} from './couplets';
import { rhymesWith } from './rhymes';
import { lowered, type Subject, subjectOf } from './subject';
import { isKnown, topicsOf } from './topics';

export interface LyricsWish {
  /** What the song should be like, and about. */
  prompt?: string;
  title?: string;
}

export interface Lyrics {
  lyrics: string;
  songTitle: string;
}

/** Writes the words of a song: two verses that tell what was asked for, a chorus that sings its title, and a bridge. */
export function writeLyrics({ prompt = '', title = '' }: LyricsWish, random: Chance): Lyrics {
  const wish = prompt.trim() || title;
  const theme = random.pick((ELSEWHERE.find(([kind]) => kind.test(wish)) ?? ELSEWHERE.at(-1)!)[1]);
  const subject = subjectOf(wish, theme);
  const songTitle = title.trim() || subject.title;
  const { next, nextOf, nearby, told, canRhyme, lighten, chorusLines } = pen(`${title}. ${prompt}`, subject, random);
  const isRap = /\brap(?:s|ping|per)?\b|\bhip ?hop\b/i.test(prompt);
  const isLullaby = /\blullab(?:y|ies)\b/i.test(prompt);
  // The blues say it twice before they say why.
  const isTwice = /\bblues\b/i.test(prompt);
  const sung = (lines: readonly string[]) => (isTwice && lines.length === 2 ? [lines[0]!, ...lines] : lines);
  const call = capital((title.trim() || subject.hook).replace(/(?<![.!?,;:])[.!?,;:]+$/, ''));
  const hook =
    syllablesIn(call) < 3 && !call.includes(' ') ? `${call}, ${subject.name ? call : call.toLowerCase()}` : call;
  const cry = CRIES.find(([kind]) => kind.test(prompt))?.[1];

  const facts = subject.facts.filter(fact => syllablesIn(fact) > 3 && !/^\d+ years\b/.test(fact));
  const named = () => (subject.name ? nextOf(isLullaby ? LULLED : subject.pair ? PAIRED : NAMED) : undefined);
  const verse = (first: readonly string[] | undefined) => {
    const lines = [...sung(first ?? next())];
    const more = isRap ? 3 : lines.length > 3 ? 0 : 1;
    return [...lines, ...Array.from({ length: more }, () => sung(next())).flat()];
  };
  const [know, hold] = chorusLines();
  const chorus = [hook, know, cry ?? (syllablesIn(hook) < 7 ? `Oh, ${lowered(hook, subject.about)}` : hook), hold];
  const hard = facts.filter(fact => !canRhyme(fact) && syllablesIn(fact) <= LONGEST);
  // What nothing rhymes with can take turns with lines that do.
  const [first, second] = hard.length > 1 ? hard : facts;
  const woven = () => {
    const [one = '', two = ''] = next();
    return [first!, one, second!, two].map(capital);
  };
  const isWoven = hard.length > 1;
  const opening = isLullaby ? named() : isWoven ? woven() : first ? told(first) : named();
  const verse1 = verse(opening);
  lighten();
  const rest = isWoven ? facts.find(fact => !hard.includes(fact)) : isLullaby ? first : second;
  const verse2 = verse(
    rest && (canRhyme(rest) || verse1.length < 4 || !isLullaby) ? told(rest) : isLullaby ? named() : undefined,
  );
  const left = leftOf(subject, [...verse1, ...verse2, hook].join(' '));
  const bridge = left
    ? filled(random.pick(LEFT.trim().split('\n')), { left })
    : subject.name && !isLullaby
      ? named()!
      : ((isLullaby ? undefined : nearby()) ?? nextOf(moodOf(prompt).energy < 0 ? QUIET_BRIDGES : BRIDGES));
  const parts = [
    ['[Verse]', ...verse1],
    ['[Chorus]', ...chorus],
    ['[Verse]', ...verse2],
    ['[Chorus]', ...chorus],
    [
      '[Bridge]',
      ...(cry && /\bshant/i.test(prompt) && bridge.length === 2 ? [cry, bridge[0]!, cry, bridge[1]!] : bridge),
    ],
    ['[Chorus]', ...chorus],
  ];
  const seconds = secondsIn(prompt.toLowerCase()) ?? Infinity;
  // A short song has no time for all of it.
  if (seconds < 130) parts.length = seconds < 80 ? 2 : 4;
  if (seconds < 45) parts[0]!.length = 3;
  return { lyrics: parts.map(lines => lines.join('\n')).join('\n\n'), songTitle };
}

/** A line with what belongs in its gaps, taken apart. */
const filled = (line: string, values: Readonly<Record<string, unknown>>) =>
  line
    .replace(/^[-+~]/, '')
    .replace(/\{(\w+)\}/g, (_, name: string) => String(values[name]))
    .split(' / ')
    .map(capital);

const PLAIN =
  /^(?:with|from|that|this|they|their|them|there|what|when|where|which|who|whose|about|into|over|under|after|before|because|while|each|other|your|have|been|were|will|just|still|always|never|very|really|some|than|then|gets?|goes|wants?|makes?|song|doesn't|didn't|won't|can't)$/;

/** A thing that was asked for and that no line has named. */
function leftOf({ about }: Subject, sung: string) {
  const heard = sung.toLowerCase();
  const words = about.split(/[^\p{L}\p{N}'-]+/u);
  const at = words.findIndex(
    (word, i) =>
      /^(?:an?|the|my|your|our|his|her|their)$/i.test(words[i - 1] ?? '') &&
      // "My little brother" is not left out where "my little" is.
      /^(?:|who|that|which|whose|in|on|at|of|for|to|with|from|and|is|was|has|by|under|over|after|before|through|across|without)$/i.test(
        words[i + 1] ?? '',
      ) &&
      !/'s$/.test(word) &&
      word.length > 3 &&
      !PLAIN.test(word) &&
      !heard.includes(word.toLowerCase().slice(0, 5)),
  );
  return at < 0 ? undefined : `${/^an?$/i.test(words[at - 1]!) ? 'the' : words[at - 1]!.toLowerCase()} ${words[at]}`;
}

/** More syllables than that are no single line. */
const LONGEST = 12;
const syllablesIn = (line: string) =>
  line
    .toLowerCase()
    .split(/\s+/)
    .reduce(
      (sum, word) =>
        sum +
        Math.max(
          1,
          (
            word
              .replace(/\d+/, 'ninety')
              .replace(/(?<=[^aeiouy])e$|(?<=[^aeiouytd])ed$/, '')
              .match(/[aeiouy]+/g) ?? []
          ).length,
        ),
      0,
    );

/** Where somebody breathes within a long line. */
function halvesOf(line: string): [string, string] | undefined {
  const words = line.split(' ');
  const middle = words.length / 2;
  const who = words.findIndex(
    (word, i) => i > 2 && i < words.length - 2 && /^(?:who|whose|who's|while|when|because|but)$/.test(word),
  );
  if (who > 0) return [words.slice(0, who).join(' '), words.slice(who).join(' ')];
  const joints = words.flatMap((word, i) =>
    i > 1 &&
    i < words.length - 1 &&
    /^(?:across|through|in|on|at|to|from|with|without|for|and|but|while|when|because|who|under|over|after|before|until|into|like|than|whose|by|behind|beyond)$/.test(
      word,
    )
      ? [i]
      : [],
  );
  const at = joints.sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle))[0];
  return at ? [words.slice(0, at).join(' '), words.slice(at).join(' ')] : undefined;
}

/** Of these there is nothing to say but what they do. */
const PLAIN_ONE =
  /^(?:I|we|you|they|he|she|it|everyone|everybody|nobody|somebody|someone|(?:the|two|my|a) (?:man|woman|boy|girl|guy|person|couple|people|kids?))$/i;

/** Finds lines for what a song is about, and none of them twice. */
export function pen(everything: string, subject: Subject, random: Chance) {
  let mood = moodIn(everything);
  const used = new Set<string>();
  const taken = new Map<string, number>();
  const topicsFor = [subject.about, subject.kind].map(topicsOf);
  const isLullaby = /\blullaby\b/.test(subject.kind);
  const topics = [...new Set((isLullaby ? topicsFor.toReversed() : topicsFor).flat())];
  const near = topics.map(({ lines }) => lines);
  if (subject.years) near.splice(1, 0, YEARS);
  const wide = FIELDS.slice(0, -1).flatMap(({ words, lines }) =>
    words.test(`${subject.about} ${subject.kind}`) ? [lines] : [],
  );
  const isShort = (text = '') => syllablesIn(text) < 8 && text;
  const { years, age, name, pair } = subject;
  const values: Record<string, unknown> = {
    years,
    age,
    name,
    pair,
    doing: isShort(subject.doing),
    it: isShort(subject.it) || (subject.it && isShort(`the ${subject.it.split(' ').slice(-2).join(' ')}`)),
    ...subject.pronouns,
  };
  const others = subject.pronouns.he === 'it' ? OTHERS : LIVING;
  // The lonely satellite is a satellite first, and whatever nobody has written lines about is at least spoken of.
  const thing = subject.it?.split(' ').at(-1) ?? '';
  if (thing && !name && !pair && !PLAIN_ONE.test(subject.it!) && !isKnown(thing))
    near.unshift(FIELDS.slice(0, -1).find(({ words }) => words.test(thing))?.lines ?? others);
  const own = [subject.doing ? DEEDS : pair ? PAIRED : name ? LIVING : others];
  const needs = (line: string) => [...line.matchAll(/\{(\w+)\}/g)].map(([, name]) => name!);
  const rowsOf = (lines: string | readonly string[]) =>
    (typeof lines === 'string' ? lines.trim().split('\n') : lines).filter(
      line => !used.has(line) && needs(line).every(name => values[name]),
    );
  const isFitting = (line: string) => !/^[-+~]/.test(line) || mood.includes(line[0]!);
  /** What has the mood of the song says more than what goes with all. */
  const pick = (rows: readonly string[]) => {
    const telling = rows.filter(line => line[0] === mood[0]);
    const line = random.pick(telling.length && random.next() < 0.75 ? telling : rows);
    used.add(line);
    return line;
  };

  /** What goes with the mood of the song, as long as there is any left. */
  function nextOf(lines: string): string[] {
    const free = rowsOf(lines);
    const fits = free.filter(isFitting);
    return filled(pick(fits.length ? fits : free.length ? free : lines.trim().split('\n')), values);
  }
  /** What the song names first comes first; then what is near it, and at last what goes with all. */
  function next(last = FIELDS.at(-1)!.lines): string[] {
    // What names the same thing in each of its lines is soon enough.
    const isLeft = (lines: string) =>
      rowsOf(lines).some(isFitting) && (lines !== OTHERS || (taken.get(lines) ?? 0) < 2);
    for (const pool of [near, wide, own]) {
      const rich = pool.filter(isLeft);
      // Everything that it names has its turn.
      const [lines] = rich.toSorted((a, b) => (taken.get(a) ?? 0) - (taken.get(b) ?? 0));
      if (!lines) continue;
      taken.set(lines, (taken.get(lines) ?? 0) + 1);
      return nextOf(lines);
    }
    return nextOf(last);
  }

  /** More of what the song names, where there is any left. */
  const nearby = () => (near.some(lines => rowsOf(lines).some(isFitting)) ? next() : undefined);
  const canRhyme = (fact: string) => rowsOf(rhymesWith(fact)).some(isFitting);

  /** A line that says in their own words what somebody wants to hear, and what goes with it. */
  function told(fact: string): string[] {
    const [first, second] = (syllablesIn(fact) > LONGEST && halvesOf(fact)) || [fact];
    // After a line of its own, half a sentence would hang in the air.
    const isWhole = (line: string) => !second || !/^[-+~]?(?:with|from|as|like|however)\b/i.test(line);
    const rhymes = rowsOf(rhymesWith(second ?? first)).filter(line => isFitting(line) && isWhole(line));
    const end = () => filled(pick(rhymes), values);
    if (second)
      return rhymes.length
        ? [first, second, ...nextOf(PAUSES), ...end()].map(capital)
        : [first, second, ...next()].map(capital);
    if (rhymes.length) return [fact, ...end()].map(capital);
    // Two lines that rhyme can wait for each other.
    const rich = near.flatMap(rowsOf).filter(isFitting).length > 3;
    const [one = '', two = ''] = rich ? next() : [];
    const isOwn = one && !/^(?:so|until|for|in case|except|of|or|like|that|who|with)\b/i.test(two);
    return (isOwn ? [fact, one, ...nextOf(PAUSES), two.replace(/^And /, '')] : [fact, ...nextOf(TALES)]).map(capital);
  }

  /** What stands between the calls of a chorus. */
  function chorusLines() {
    const known = topics.filter(({ chorus }) => chorus);
    const inTitle = known.filter(({ words, isTurn }) => isTurn && words.test(subject.title));
    const party = known.find(({ words }) => /^Happy Birthday/.test(subject.title) && words.test('birthday'));
    const lines = (party ?? inTitle[0] ?? known[0])?.chorus;
    return lines ? filled(lines, values) : nextOf(CHORUSES);
  }
  /** "Sad, but hopeful at the end": from here on the lines are bright. */
  const lighten = () => {
    if (
      /\b(?:hopeful|happy|happily|bright\w*|better) (?:at the end|ending|end|finish|in the end)\b|\bends? (?:\w+ )?(?:hopeful|happ\w+|bright\w*)\b/i.test(
        everything,
      )
    )
      mood = '+';
  };
  return { next, nextOf, nearby, told, canRhyme, lighten, chorusLines };
}

export const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const GRAVE =
  /\b(?:(?<!\b(?:phone|battery|car|laptop|computer|engine|plant|router|finally) )died|forgotten my name|dementia|in (?:the )?hospital|is dead|death|passed away|funeral|grie\w+|cancer|mourn\w*|(?:lost|losing) (?:my|her|his) (?:job|dad|mum|mom|father|mother|wife|husband|friend|dog|cat|son|daughter|brother|sister|home)|miss(?:ing)? (?:you|him|her|my)|goodbye to my|empty (?:chair|kitchen|house|room)|heart ?br\w+)\b/i;
const GLAD = /\b(?:birthday|wedding|newborn|graduat\w+|party|anniversary|celebrat\w+|in love)\b/i;
const FUNNY =
  /\b(?:funny|silly|joke|jokes|comic\w*|comedy|halloween|parking|tickets?|traffic|homework|printers?|boss|mondays?|laundry|chores|dishes|broken|toothache|tax(?:es)?|neighbou?rs?|wi-?fi|steals?|cats?|humou?r\w*|can't|won't|wont|broke|who never|birthday|punk|ska|shanty|better than my ex)\b/i;
const EARNEST =
  /\b(?:wife|husband|mother|mum|mom|father|dad|daughter|son|grand\w+|newborn|wedding|anniversary|love|lullaby|tender|romantic|ballad|gentle|dreamy|epic|battle|orchestra\w*|cinematic|serious|heartfelt|emotional|hymn|gospel|ambient|hopeful)\b/i;

/** The marks of the lines that go with a wish, the most telling first: nobody jokes at a grave, and nobody mourns at a wedding. */
function moodIn(text: string) {
  const { light } = moodOf(text);
  if (/\blullab/i.test(text)) return '+';
  if (/\b(?:disco|funk|ska|polka|dance)\b/i.test(text) && !GRAVE.test(text)) return '+~';
  if (/\b(?:funny|silly|humou?r\w*|comedy)\b/i.test(text)) return '~+';
  if (GRAVE.test(text)) return '-';
  if (
    /\b(?:sad|melanchol\w+|sorrow\w*|mournful|gloomy|wistful|left behind|never came back|melting ice(?! cream)|melting glacier|abandoned|extinct)\b/i.test(
      text,
    )
  )
    return '-';
  if (GLAD.test(text)) return FUNNY.test(text) || !EARNEST.test(text) ? '+~' : '+';
  if (EARNEST.test(text) && !FUNNY.test(text)) return light < -0.9 && !/\bepic|battle\b/i.test(text) ? '-' : '+';
  if (light < -0.9 && !FUNNY.test(text)) return '-';
  return FUNNY.test(text) ? '~+' : '+~';
}
