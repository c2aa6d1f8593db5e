import type { Chance } from '../../../assets/src/lib/random';
import { inSongEnglish } from '../abroad';
import { moodOf, secondsIn } from '../composer/brief';
import {
  BETWEEN,
  BRIDGES,
  CHORUSES,
  CRIES,
  DEEDS,
  ELSEWHERE,
  FIELDS,
  LIVING,
  LULLED,
  LULLED_BY,
  LULLED_CALL,
  LULLED_CHORUS,
  LULLED_MANY,
  NAMED,
  OTHERS,
  PAIRED,
  QUIET_BRIDGES,
  YEARS,
} from './couplets';
import { AROUND, detailOf, inWords, saidToYou, TAGS } from './details';
import { rhymesWith } from './rhymes';
import { lowered, type Subject, subjectOf, titleOf } from './subject';
import { isKnown, topicsOf } from './topics';
import { givenIn } from './wish';

export interface LyricsWish {
  /** What the song should be like, and about. */
  prompt?: string;
  title?: string;
}

export interface Lyrics {
  lyrics: string;
  songTitle: string;
}

/**
 * Writes the words of a song: two verses that tell what was asked for, a chorus that sings its title, and a bridge. Lines
 * that were `heard` in other songs come back only where there are no others.
 */
export function writeLyrics({ prompt: all = '', title = '' }: LyricsWish, random: Chance, heard?: Set<string>): Lyrics {
  const { prompt, chorus: given } = givenIn(inSongEnglish(all));
  const wish = prompt.trim() || title;
  const theme = random.pick((ELSEWHERE.find(([kind]) => kind.test(wish)) ?? ELSEWHERE.at(-1)!)[1]);
  const subject = subjectOf(wish, theme);
  const givenLines = given && linesOf(given);
  const songTitle =
    title.trim() || (givenLines ? titleOf(givenLines[0]!.split(', ').at(-1)!.replace(/^but /, '')) : subject.title);
  const { next, nextOf, told, canRhyme, lighten, chorusLines, lulledBy, hasMore, pairOf } = pen(
    `${title}. ${prompt}`,
    subject,
    random,
    heard,
  );
  const isRap = /\brap(?:s|ping|per)?\b|\bhip ?hop\b/i.test(prompt);
  const isLullaby = /\blullab(?:y|ies)\b/i.test(prompt);
  // The blues say it twice before they say why.
  const isTwice = /\bblues\b/i.test(prompt);
  const sung = (lines: readonly string[]) => (isTwice && lines.length === 2 ? [lines[0]!, ...lines] : lines);
  const call = capital(inWords(title.trim() || subject.hook).replace(/(?<![.!?,;:])[.!?,;:]+$/, ''));
  const hook =
    syllablesIn(call) < 3 && !call.includes(' ') ? `${call}, ${subject.name ? call : call.toLowerCase()}` : call;
  const cry = CRIES.find(([kind]) => kind.test(prompt))?.[1];

  // "Paul snores" is short, and still says something of him.
  const isOfThem = (fact: string) => Boolean(subject.name && fact.startsWith(`${subject.name} `));
  const facts = subject.facts.filter(fact => (syllablesIn(fact) > 3 || isOfThem(fact)) && !/^\d+ years\b/.test(fact));
  const named = () => (subject.name ? nextOf(isLullaby ? LULLED : subject.pair ? PAIRED : NAMED) : undefined);
  // Every detail has its turn before anything else is sung.
  const waiting = isLullaby ? [] : [...facts];
  // Where several things are told, everybody sings one of them.
  const called = isLullaby ? lulledBy(0, true) : waiting.length > 1 && !givenLines ? pairOf(waiting, hook) : undefined;
  const take = (): string[] => {
    const fact = waiting.shift();
    return fact === undefined ? next() : (told(fact, hook, waiting) ?? take());
  };
  const verse = (first?: readonly string[]) => {
    const lines = [...sung(first ?? take())];
    while (lines.length < (isRap ? 8 : isTwice ? 6 : 4) && (lines.length < 4 || waiting.length || hasMore()))
      lines.push(...sung(take()));
    return lines;
  };
  const [know, hold] = called ?? chorusLines();
  const chorus = givenLines ?? [
    hook,
    know,
    cry ??
      (syllablesIn(hook) < 7
        ? `Oh, ${subject.name && hook.startsWith(subject.name) ? hook : lowered(hook, subject.about)}`
        : hook),
    hold,
  ];
  const verse1 = verse(isLullaby ? (lulledBy(0) ?? named()) : undefined);
  lighten();
  const fact = facts.find(canRhyme);
  const verse2 = verse(isLullaby ? (lulledBy(1) ?? (fact ? told(fact, hook) : named())) : undefined);
  const bridge = isLullaby ? nextOf(QUIET_BRIDGES) : waiting.length || hasMore() ? take() : nextOf(BRIDGES);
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
  const lyrics = parts.map(lines => lines.join('\n')).join('\n\n');
  return { lyrics: OUR_OWN.test(prompt) ? ofUs(lyrics) : lyrics, songTitle };
}

/** Two who sing at their own wedding don't tell each other what "you two" will do. */
const OUR_OWN =
  /\b(?:our (?:own )?(?:first dance|wedding|vows|engagement)|how we met|we(?:['’]re| are) getting married)\b/i;
const DOES =
  /\byou (?=(?:said|say|promised|do|did|have|had|know|knew|are|were|met|meet|will|can|could|danced?|love|loved|thought|never|always|always|find|found|need|want|wanted)\b)/gi;
const ofUs = (text: string) =>
  text
    .replace(/\byou(?='(?:re|ve|ll|d)\b)/gi, one => (one[0] === 'Y' ? 'We' : 'we'))
    .replace(DOES, one => (one[0] === 'Y' ? 'We ' : 'we '))
    .replace(/\byours\b/gi, 'ours')
    .replace(/\byour\b/gi, one => (one[0] === 'Y' ? 'Our' : 'our'))
    .replace(/^You\b/gm, 'We')
    .replace(/\byou\b/g, 'us');

/** Words that somebody has sent for the chorus, in lines that can be sung. */
function linesOf(text: string) {
  const lines: string[] = [];
  for (const part of text.split(/\s*(?:\n|\/|(?<=[,.;!?])\s)\s*/).filter(Boolean)) {
    const last = lines.at(-1);
    if (last !== undefined && /,$/.test(last) && syllablesIn(`${last} ${part}`) <= LONGEST - 2)
      lines.splice(-1, 1, `${last} ${part}`);
    else lines.push(part);
  }
  const sung = lines.map(line => capital(line.replace(/(?<![,.;])[,.;]+$/, '')));
  return sung.length < 3 ? [...sung, ...sung] : sung;
}

/** A line with what belongs in its gaps, taken apart. */
const filled = (line: string, values: Readonly<Record<string, unknown>>) =>
  line
    .replace(/^[-+~!]/, '')
    .replace(/\{([\w']+)\}/g, (_, name: string) => String(values[name]))
    .replace(/(?<=(?<!\.\p{L})[.!?] )\p{Ll}/gu, letter => letter.toUpperCase())
    .split(' / ')
    .map(capital);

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

const JOINTS =
  /^(?:across|through|in|on|at|to|from|with|without|for|and|but|while|when|because|under|over|after|before|until|into|like|than|by|behind|beyond|every|each|during)$/;

/** Without what is too much for one breath: "who write to each other" says it without "across the sea". */
function inOneBreath(line: string) {
  const words = line.split(' ');
  while (words.length > 3 && syllablesIn(words.join(' ')) > LONGEST) {
    const at = words.findLastIndex((word, i) => i > 2 && JOINTS.test(word));
    if (at < 0) break;
    words.length = at;
  }
  return words.join(' ');
}

/** What is too long for one line, in two that are about as long: cut before where, when or until when. */
function inTwo(said: string, line: string): [opening: string, rest: string] {
  if (line.length >= said.length) return [line, ''];
  const words = said.split(' ');
  const cuts = words.flatMap((word, i) => (i > 2 && i < words.length - 1 && JOINTS.test(word) ? i : []));
  const halves = cuts.map(at => [words.slice(0, at).join(' '), words.slice(at).join(' ')] as const);
  const apart = ([one, other]: readonly [string, string]) => Math.abs(syllablesIn(one) - syllablesIn(other));
  const [first, rest] = halves.toSorted((a, b) => apart(a) - apart(b))[0] ?? [
    line || said,
    line && said.slice(line.length).trim(),
  ];
  return [capital(first), rest];
}

/** Of these there is nothing to say but what they do. */
const PLAIN_ONE =
  /^(?:I|I'm|I've|we|you|they|he|she|it|everyone|everybody|nobody|somebody|someone|(?:the|two|my|a) (?:man|woman|boy|girl|guy|person|couple|people|kids?))$/i;

/** Finds lines for what a song is about, and none of them twice. */
export function pen(everything: string, subject: Subject, random: Chance, heard = new Set<string>()) {
  let mood = moodIn(everything);
  const used = new Set<string>();
  const taken = new Map<string, number>();
  // Nobody praises the friend who was the other one.
  const isBetrayed = /\b(?:cheat\w*|betray\w*|lied to)\b/i.test(subject.about);
  const topicsFor = [subject.about, subject.kind].map(text =>
    topicsOf(text).filter(({ isPerson, words }) => !isBetrayed || !(isPerson || words.test('friend'))),
  );
  const isLullaby = /\blullaby\b/.test(subject.kind);
  const topics = [...new Set((isLullaby ? topicsFor.toReversed() : topicsFor).flat())];
  const near = topics.map(({ lines }) => lines);
  if (subject.years) near.splice(1, 0, YEARS);
  const wide = FIELDS.slice(0, -1).flatMap(({ words, lines }) =>
    words.test(`${subject.about} ${subject.kind}`) ? [lines] : [],
  );
  const isShort = (text = '') => syllablesIn(text) < 8 && text;
  // "Give me after my rain" is no line.
  const isThing = /^(?:the|my|our) |^\S+$/.test(subject.it ?? '') && !/\b(?:first|last) day\b/.test(subject.it ?? '');
  const { years, age, name, pair } = subject;
  // Whom a song is sung to is no stranger in its next line, and nobody else walks in.
  const isSungTo =
    /^(?:You\b|Happy Birthday)/.test(subject.hook) ||
    (/\b(?:died|passed away)\b/.test(subject.about) && /^(?:my|our)\b/.test(subject.it ?? '')) ||
    isLullaby ||
    Boolean(pair) ||
    LOVED.test(subject.it ?? '') ||
    Boolean(name && subject.it === name);
  const values: Record<string, unknown> = {
    years: years && inWords(years),
    age,
    name,
    pair,
    doing: isShort(subject.doing),
    it: isThing && (isShort(subject.it) || (subject.it && isShort(`the ${subject.it.split(' ').slice(-2).join(' ')}`))),
    ...(isSungTo ? { he: 'you', him: 'you', his: 'your' } : subject.pronouns),
  };
  const others = subject.pronouns.he === 'it' ? OTHERS : LIVING;
  // The lonely satellite is a satellite first, and whatever nobody has written lines about is at least spoken of.
  const thing = subject.it?.split(' ').at(-1) ?? '';
  if (thing && !name && !pair && !PLAIN_ONE.test(subject.it!) && !isKnown(thing))
    near.splice(
      near.length && others === OTHERS ? near.length : 0,
      0,
      FIELDS.slice(0, -1).find(({ words }) => words.test(thing))?.lines ?? others,
    );
  const isOwnTale = !subject.doing && /^(?:I|we)$/.test(subject.pronouns.he);
  const own = isOwnTale ? [] : [subject.doing ? DEEDS : pair ? PAIRED : name ? (isSungTo ? NAMED : LIVING) : others];
  const isOfAnother = !isSungTo && subject.pronouns.he === 'I' && /\b(?:him|her)\b/.test(subject.about);
  const isStory = !isSungTo && !name && /^(?:the|two|three) /.test(subject.it ?? '') && / who /.test(subject.about);
  const isAddressed = (line: string) => {
    const plain = line.replace(/"[^"]*"|\{[^{}]*\}/g, '');
    // Nobody in a story is told how their laugh is.
    if (isStory && (/\byour\b/i.test(plain) || (/\bI\b/.test(plain) && /\byou\b/i.test(plain)))) return false;
    return isSungTo ? !/\b(?:he|him|his|she|her)\b/i.test(plain) : !isOfAnother || !/\byou/i.test(plain);
  };
  const needs = (line: string) => [...line.matchAll(/\{([\w']+)\}/g)].map(([, name]) => name!);
  const rowsOf = (lines: string | readonly string[], known = values) =>
    (typeof lines === 'string' ? lines.trim().split('\n') : lines).filter(
      line => !used.has(line) && needs(line).every(name => known[name]) && isAddressed(line),
    );
  const isHe = values.he === 'he' && /\b(?:cat|kitten)\b/i.test(subject.it ?? '');
  const recast = (lines: string[]) =>
    isHe
      ? lines.map(line =>
          line
            .replace(/\bshe\b/g, 'he')
            .replace(/\bShe\b/g, 'He')
            .replace(/\bher\b/gi, 'his'),
        )
      : lines;
  const unfit = paceUnfit(everything);
  const isFitting = (line: string) => (!/^[-+~!]/.test(line) || mood.includes(line[0]!)) && !unfit?.test(line);
  /** What has the mood of the song says more than what goes with all. */
  const pick = (all: readonly string[]) => {
    const fresh = all.filter(line => !heard.has(line));
    const rows = fresh.length ? fresh : all;
    const telling = rows.filter(line => line[0] === mood[0]);
    const line = random.pick(telling.length && (mood[0] === '!' || random.next() < 0.75) ? telling : rows);
    used.add(line);
    heard.add(line);
    return line;
  };

  /** What goes with the mood of the song, as long as there is any left. */
  function nextOf(lines: string): string[] {
    const free = rowsOf(lines);
    const known = free.filter(isFitting);
    const unheard = known.filter(line => !heard.has(line));
    const fitting = unheard.length ? unheard : known;
    const starts = used.size ? [] : fitting.filter(line => !/^[-+~!]?(?:And|But|So)\b/.test(line));
    const fits = starts.length ? starts : fitting;
    return recast(filled(pick(fits.length ? fits : free.length ? free : lines.trim().split('\n')), values));
  }
  /** What the song names first comes first; then what is near it, and at last what goes with all. */
  // What names the same thing in each of its lines is soon enough.
  const isLeft = (lines: string) =>
    rowsOf(lines).some(line => isFitting(line) && !heard.has(line)) &&
    ((lines !== OTHERS && lines !== DEEDS) || !taken.get(lines));
  /** Whether anything is left to be said that is of this song alone. */
  const hasMore = () => [near, wide, own].some(pool => pool.some(isLeft));
  function next(last = FIELDS.at(-1)!.lines): string[] {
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

  /** What else a lullaby is to be about: "the moon and a sleepy bear". Each has lines of its own, and the chorus has both. */
  function lulledBy(which: number, isChorus = false): string[] | undefined {
    const things = subject.others.map(one => lowered(one.replace(/^an? /i, 'the '), subject.about));
    const [a, b] = isChorus ? things : things.slice(which, which + 1);
    if (!a) return undefined;
    const gaps = { a, b, A: capital(a), B: b && capital(b) };
    const own = { ...values, ...gaps };
    const isOne = !/^(?:two|three|four|five|some) /.test(a);
    const lines = isChorus && b ? LULLED_CHORUS : !isOne ? LULLED_MANY : isChorus ? LULLED_CALL : LULLED_BY;
    return filled(pick(rowsOf(lines, own)), own);
  }

  const canRhyme = (fact: string) => rowsOf(rhymesWith(fact)).some(isFitting);

  /** As it is said to whoever the song is for. */
  const addressed = (fact: string) => {
    if (!isSungTo || /\b(?:died|passed away|is dead)\b/.test(fact)) return fact;
    const who = [subject.it, name, pair, 'he', 'she', 'they'].find(
      one => one && fact.toLowerCase().startsWith(`${one.toLowerCase()} `),
    );
    if (!who) return fact;
    const said = `you ${saidToYou(fact.slice(who.length + 1))}`.replace(/^you are /, "you're ");
    return name && !pair && used.size < 2 ? `${name}, ${said}` : said;
  };
  let isIntroduced = false;

  /** Says what somebody wants to hear: in lines that know how, in their own words where these rhyme, or in what is near. */
  function told(fact: string, hook = '', waiting: string[] = []): string[] | undefined {
    const detail = detailOf(fact, isSungTo ? { he: 'you', him: 'you', his: 'your' } : subject.pronouns);
    if (detail) {
      const own = { ...values, ...detail.values };
      const rows = rowsOf(detail.lines, own).filter(
        line => isFitting(line) && filled(line, own).every(part => syllablesIn(part) <= LONGEST + 1),
      );
      // Whoever a story is about is named before they are "he".
      const isTheirs = Boolean(thing) && fact.includes(thing);
      const isNew = !isIntroduced && !isSungTo && isTheirs && /^(?:he|she|they)$/.test(detail.values.he);
      isIntroduced = true;
      if (rows.length)
        return filled(pick(rows).replace('{he}', isNew ? '{it}' : '{he}'), isNew ? { ...own, it: subject.it } : own);
    }
    const spoken = inWords(addressed(fact));
    const line = capital(inOneBreath(spoken));
    // What is too long for one line goes on in the next: the whole of it was told to be sung.
    // So does what is named: "my van broke down in Portugal" is sung with Portugal.
    const isNamed = (spoken.slice(1).match(/\p{Lu}\p{Ll}{2,}/gu) ?? []).some(one => !hook.includes(one));
    const isLost = isNamed && !rowsOf(rhymesWith(line)).some(isFitting);
    const [opening, rest] = inTwo(spoken, isLost ? '' : line);
    const isInHook = hook.toLowerCase().includes(rest.toLowerCase());
    if (rest && !isInHook && syllablesIn(rest) > 2 && syllablesIn(rest) <= LONGEST) {
      const second = capital(rest.replace(/^(?:and|but) /, ''));
      const between = nextOf(BETWEEN)[0]!;
      const ends = rowsOf(rhymesWith(second)).filter(isFitting);
      if (ends.length) return [opening, second, between, ...filled(pick(ends), values)];
      const [tagged, end] = filled(pick(rowsOf(TAGS, { ...values, fact: second }).filter(isFitting)), {
        ...values,
        fact: second,
      }) as [string, string];
      return [opening, tagged, between, end];
    }
    // "I'm driving through the city" says no more than the chorus.
    const isSung =
      fact.toLowerCase() === hook.toLowerCase() ||
      (line.toLowerCase().endsWith(hook.toLowerCase()) && line.length - hook.length < 5);
    const known = topicsOf(fact).filter(({ isTurn, isPerson }) => isTurn && !isPerson);
    const rhymes = rowsOf(rhymesWith(line)).filter(isFitting);
    const rich = known.find(({ lines }) => rowsOf(lines).some(one => isFitting(one) && !heard.has(one)));
    if (rhymes.length && !isSung) return [line, ...filled(pick(rhymes), values)];
    if (rich && isSung) {
      taken.set(rich.lines, (taken.get(rich.lines) ?? 0) + 1);
      return nextOf(rich.lines);
    }
    if (isSung) return undefined;
    if (syllablesIn(line) > 9) {
      // Nothing rhymes with what was told: the lines between do.
      const [first, last] = filled(pick(rowsOf(AROUND).filter(isFitting)), values) as [string, string];
      const other = waiting.findIndex(one => !detailOf(one, subject.pronouns) && syllablesIn(one) <= LONGEST);
      const third = other < 0 ? nextOf(BETWEEN)[0]! : capital(inWords(addressed(waiting.splice(other, 1)[0]!)));
      return [line, first, third, last];
    }
    return filled(pick(rowsOf(TAGS, { ...values, fact: line }).filter(isFitting)), { ...values, fact: line });
  }

  /** Takes one of the things that are told for the chorus: two short lines, the last things first. */
  function pairOf(waiting: string[], hook: string): string[] | undefined {
    for (const fact of waiting.toReversed()) {
      if (/\b(?:died|passed away)\b/.test(fact)) continue;
      const isPlain = !detailOf(fact, subject.pronouns);
      if (isPlain && !(canRhyme(capital(inWords(addressed(fact)))) && syllablesIn(fact) <= LONGEST - 2)) continue;
      if (isPlain && syllablesIn(fact) < 5) continue;
      const lines = told(fact, hook);
      if (!lines) continue;
      waiting.splice(waiting.indexOf(fact), 1);
      if (lines.length === 2) return lines.map(line => capital(line.replace(`${name}, `, '')));
      break;
    }
    return undefined;
  }

  /** What stands between the calls of a chorus. */
  function chorusLines() {
    const known = topics.filter(({ chorus }) => chorus);
    const inTitle = known.filter(({ words, isTurn }) => isTurn && words.test(subject.title));
    const party = known.find(({ words }) => /^Happy Birthday/.test(subject.title) && words.test('birthday'));
    const golden = known.find(
      ({ words }) => /^the golden|\bgolden wedding/.test(subject.about) && words.test('golden wedding'),
    );
    const lines = [party, golden, ...inTitle, ...known]
      .map(topic => rowsOf(topic?.chorus ?? '').filter(line => line && isFitting(line) && !heard.has(line)))
      .find(rows => rows.length);
    return lines ? filled(pick(lines), values) : nextOf(CHORUSES);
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
  return { next, nextOf, told, canRhyme, lighten, chorusLines, lulledBy, hasMore, pairOf };
}

export const capital = (text: string) => text.replace(/^["“]?\p{Ll}/u, first => first.toUpperCase());

const LOVED =
  /^(?:my|our) .*\b(?:wife|husband|mother|mum|mom|father|dad|daughter|son|sister|brother|friend|teacher|colleague|grand\w+|granny|nan|uncle|aunt|girlfriend|boyfriend)\b/i;
/** Nobody is carried slowly through a fast song, nor shouted at in a tender one. */
function paceUnfit(wish: string) {
  if (/\b(?:lullab\w+|ballad|slow|gentle|soft|tender|calm|first dance)\b/i.test(wish))
    return /\b(?:shout\w*|scream\w*|louder|kick\w*|stamp|bang|hips?|wake the street)\b/i;
  if (
    /\b(?:fast|loud|punk|metal|techno|upbeat|energetic|salsa|ska|disco|workout|party|hard|schlager|happy|cheerful)\b/i.test(
      wish,
    )
  )
    return /\b(?:slow(?:ly|est)?|gentle|gently|hush|softly|quiet(?:ly)?|yawn\w*|whisper\w*|asleep)\b/i;
  return undefined;
}
const METAL = /\b(?:heavy|thrash|death|black|power|doom)? ?metal\b/i;
const ANGRY = /\b(?:angry|anger|furious|rage|fed up|diss track|(?:heavy|thrash|death|black) metal)\b/i;
/** What people don't want says nothing of what they do. */
const UNWANTED =
  /\b(?:not|no|nothing)(?: too| so| very)? (?:sad|gloomy|cheesy|scary|dark|funny|silly|corny|depressing)\b/gi;

const GRAVE =
  /\b(?:(?<!\b(?:phone|battery|car|laptop|computer|engine|plant|router|finally) )died|forgotten my name|dementia|in (?:the )?hospital|is dead|death|passed away|funeral|grie\w+|cancer|mourn\w*|(?:lost|losing) (?:my|her|his) (?:job|dad|mum|mom|father|mother|wife|husband|friend|dog|cat|son|daughter|brother|sister|home)|miss(?:ing)? (?:you|him|her|my)|goodbye to my|empty (?:chair|kitchen|house|room)|heart ?br\w+)\b/i;
const HOPEFUL =
  /\b(?:hopeful|uplifting|not (?:too |so )?(?:sad|gloomy|dark)|celebrat\w+ (?:his|her|their) life|comforting)\b/i;
const GLAD = /\b(?:birthday|wedding|newborn|graduat\w+|party|anniversary|celebrat\w+|in love)\b/i;
const FUNNY =
  /\b(?:funny|silly|joke|jokes|comic\w*|comedy|halloween|parking|tickets?|traffic|homework|printers?|boss|mondays?|laundry|chores|dishes|broken|toothache|tax(?:es)?|neighbou?rs?|wi-?fi|steals?|cats?|humou?r\w*|can't|won't|wont|broke|who never|birthday|punk|ska|shanty|better than my ex)\b/i;
const EARNEST =
  /\b(?:wife|husband|mother|mum|mom|father|dad|daughter|son|grand\w+|newborn|wedding|anniversary|love|lullaby|tender|romantic|ballad|gentle|dreamy|epic|battle|orchestra\w*|cinematic|serious|heartfelt|emotional|hymn|gospel|ambient|hopeful)\b/i;

/** The marks of the lines that go with a wish, the most telling first: nobody jokes at a grave, and nobody mourns at a wedding. */
function moodIn(wish: string) {
  const text = wish.replace(UNWANTED, '');
  const { light } = moodOf(text);
  if (/\blullab/i.test(text)) return '+';
  if (/\b(?:disco|funk|ska|polka|dance)\b/i.test(text) && !GRAVE.test(text)) return '+~';
  if (/\b(?:funny|silly|humou?r\w*|comedy)\b/i.test(text)) return '~+';
  if (METAL.test(text)) return '!';
  if (ANGRY.test(text)) return '!~';
  // The living aren't mourned.
  if (/\b(?:dementia|alzheimer\w*|in (?:the )?hospital)\b/i.test(text)) return '+';
  // Who wants it hopeful wants to remember, not to mourn.
  if (GRAVE.test(text)) return HOPEFUL.test(wish) ? '+' : '-';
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
